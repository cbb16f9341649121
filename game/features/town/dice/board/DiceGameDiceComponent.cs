using System.Numerics;
using VantorGames.Core.Helper;
using static VantorGames.HarnockAndZindle.View.Screens.DiceGameComponent;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One die: a body that is thrown, and pips that can be turned on it without moving it.</summary>
public sealed class DiceGameDiceComponent : Component
{
    private const float FlatDegrees = 5, GlideSeconds = 0.2f;
    // In edges of the die.
    private const float Room = 2.1f, ShadowSize = 1.9f;

    private readonly Badge _multiplier = new Badge(Dye.Fir) { Rect = { Scale = new(WordScale) } }.Hidden();
    private readonly string[] _multipliers = [.. FaceDirs.Select(_ => "")];
    private Quaternion _faceRotation = Quaternion.Identity;
    private Vector3 _light = Vector3.UnitY;
    private int _moves;

    public DiceGameDiceComponent() => this.With(Picture.Fill(), _multiplier);

    public DieBody Body { get; } = new();
    public DiePicture Picture { get; } = new() { TakesHits = true };
    /// <summary>It belongs on the board, below all dice.</summary>
    public Image Shadow { get; } = new Image().Hidden();
    public float Size { get; set; } = DiceSize;
    public bool IsIdle => Body.IsAsleep;
    public bool IsHovered { set => Picture.IsLit = value; }

    /// <summary>It is on the board or above it, and casts a shadow there.</summary>
    public bool IsInGame { set => Shadow.Shown = value && Shown; }

    /// <summary>The side of the body that is on top; 0 when it does not lie flat.</summary>
    public int TopFace
    {
        get
        {
            var up = Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(Body.Rotation));
            return Math.Max(0, Array.FindIndex(FaceDirs, face => Vector3.Dot(face, up) >= MathF.Cos(float.DegreesToRadians(FlatDegrees))));
        }
    }

    /// <summary>The value, from 0, that the player sees best.</summary>
    public int ShownFace
    {
        get
        {
            int best = 0;
            for (int face = 1; face < FaceDirs.Length; face++)
                if (Picture.NormalOf(face).Y > Picture.NormalOf(best).Y) best = face;
            return best;
        }
    }

    private DiePose Pose => new(Body.Position, Body.Rotation * _faceRotation, Size);

    public void StartThrow(Vector3 pos, Quaternion rot, Vector3 force, Vector3 torque)
    {
        (Body.Position, Body.Rotation, Size, IsHovered) = (pos, rot, DiceSize, false);
        Body.Launch(force, torque);
    }

    /// <summary>Turns the pips so that those of the wanted value lie on that side of the body.</summary>
    public void SetResultFace(int actualTopFace, int wantedTopFace) => _faceRotation = TurnBetween(FaceDirs[wantedTopFace], FaceDirs[actualTopFace]);

    /// <summary>The shortest turn from one direction of a face to another.</summary>
    public static Quaternion TurnBetween(Vector3 from, Vector3 to) =>
        from == to ? Quaternion.Identity
        : from == -to ? Quaternion.CreateFromAxisAngle(new(from.Y, from.Z, from.X), MathF.PI)
        : Quaternion.CreateFromAxisAngle(Vector3.Cross(from, to), MathF.PI / 2);

    public void SetSubEvents(SpecialSubEvent subEvents)
    {
        Picture.IsEpic = subEvents.HasFlag(SpecialSubEvent.EpicGamble);
        for (int face = 0; face < _multipliers.Length; face++)
            _multipliers[face] = DiceRewards.GetEventMultiplier(face, subEvents) is > 0 and var factor ? $"{factor}x" : "";
        if (Shown) ShowMultiplier();
    }

    public void SetLight(Vector3 position)
    {
        _light = position;
        if (Shown) Draw(Picture.Pose);
    }

    /// <summary>Draws it where its body is.</summary>
    public void Show()
    {
        _moves++;
        Shown = true;
        Draw(Pose);
    }

    /// <summary>The same, with a short way there.</summary>
    public void Glide()
    {
        var (from, to, move) = (Picture.Pose, Pose, ++_moves);
        if (from == to) return;
        this.Move(GlideSeconds, Ease.OutCubic, passed =>
        {
            if (move == _moves) Draw(passed < 1 ? DiePose.Between(from, to, passed) : to);
        });
    }

    public void Hide() => Shown = IsInGame = false;

    /// <summary>How far along a ray from the eye it is met, if at all.</summary>
    public float? Raycast(Vector3 direction)
    {
        var back = Quaternion.Conjugate(Body.Rotation);
        var (start, way) = (Vector3.Transform(DiceCamera.Eye - Body.Position, back), Vector3.Transform(direction, back));
        var (one, other) = ((new Vector3(-Size / 2) - start) / way, (new Vector3(Size / 2) - start) / way);
        var (near, far) = (Vector3.Min(one, other), Vector3.Max(one, other));
        float enters = Math.Max(near.X, Math.Max(near.Y, near.Z));
        return Shown && enters <= Math.Min(far.X, Math.Min(far.Y, far.Z)) ? enters : null;
    }

    private void Draw(DiePose pose)
    {
        var (middle, toLight) = (DiceCamera.See(pose.Centre), Vector3.Normalize(_light - pose.Centre with { Y = 0 }));
        float edge = pose.Size * DiceCamera.ScaleAt(pose.Centre);
        (Picture.Pose, Picture.Light) = (pose, toLight);
        this.Around(middle.X, middle.Y, Room * edge);
        _multiplier.Rect.Position = new(0.45f * edge, -0.45f * edge);
        ShowMultiplier();

        var ground = pose.Centre - toLight * (pose.Centre.Y / toLight.Y) * new Vector3(0.5f, 1, 0.5f);
        var seen = DiceCamera.See(ground);
        Shadow.Around(seen.X, seen.Y, ShadowSize * DiceSize * DiceCamera.ScaleAt(ground));
        Shadow.SetAlpha(Math.Clamp(1.15f - 3 * pose.Centre.Y, 0, 1));
    }

    private void ShowMultiplier()
    {
        string multiplier = _multipliers[ShownFace];
        _multiplier.Shown = multiplier.Length > 0;
        if (_multiplier.Shown) _multiplier.Text = multiplier;
    }
}
