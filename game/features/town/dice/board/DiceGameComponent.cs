/*
 * Draws the board and its five dice, plays a throw on it and lets the player set dice aside. A
 * die's index ties its state together: the first DiceCount dice are the thrown ones, and those
 * kept from before follow them. SimulateDiceRoll fills _diceResults, _ends and _topFaces, which
 * ToggleKept needs later to give a die back. Frame advances the recording while IsPlaying; clicks
 * change the kept dice only once it has ended. Whatever moves dice finishes with SortByDistance,
 * so that nearer ones are drawn over farther ones.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The board with its five dice. Values count from 0. Dice that the player keeps lie in a row above the board.</summary>
public sealed partial class DiceGameComponent : Component, IGround, IFrameStep
{
    public const int MaxDiceCount = 5;
    public const float DiceSize = 0.1f;

    /// <summary>
    /// UpFaceDirIndex points at +Y in FaceDirs, the side of a kept die that KeepRot tilts only
    /// slightly from upright.
    /// </summary>
    private const int NotKept = -1, UpFaceDirIndex = 2, FireStepsPerSecond = 8;
    private const float KeepSize = 0.051f, KeepPadding = KeepSize * 1.05f;

    /// <summary>Where the face of each value looks before the pips are turned.</summary>
    public static readonly Vector3[] FaceDirs = [-Vector3.UnitX, -Vector3.UnitY, Vector3.UnitY, -Vector3.UnitZ, Vector3.UnitX, Vector3.UnitZ];

    // Near the eye, and turned to face it.
    private static readonly Vector3 KeepPos = new(0.0255f, 0.95f, -0.0395f);
    private static readonly Quaternion KeepRot = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-15));

    private readonly DiceGameDiceComponent[] _dice = [.. Enumerable.Range(0, MaxDiceCount).Select(_ => new DiceGameDiceComponent().Hidden())];
    /// <summary>
    /// The same dice in drawing order. Sorting _dice itself would break the indices shared with
    /// _keepFace, _diceResults and _ends.
    /// </summary>
    private readonly DiceGameDiceComponent[] _farthestFirst;
    /// <summary>
    /// By die, the value it is kept with, or NotKept.
    /// </summary>
    private readonly int[] _keepFace = [.. Enumerable.Repeat(NotKept, MaxDiceCount)];
    private readonly Image _board = new(), _candlelight = new(Artwork.Particle("glow")) { Color = Dye.Ochre };

    public DiceGameComponent()
    {
        _farthestFirst = [.. _dice];
        var air = new Group().Fill();
        air.Node.Add(new Mask());
        this.Sized(DiceCamera.Width, DiceCamera.Height).With(_board.Fill(), air.With(_candlelight.Around(84, 44, 340)));
        // All shadows are added before the first die, so no shadow covers a die; SortByDistance
        // later brings only dice to the front.
        foreach (var die in _dice) air.With(die.Shadow);
        foreach (var die in _dice) air.With(die);
        Pace.Add(Node, FireStepsPerSecond, new DiceGameFireComponent(Shine));
        Shine(DiceGameFireComponent.StartPos, 1);
    }

    /// <summary>Upright the board is drawn smaller, but not the words on it.</summary>
    public static float WordScale => ScreenManager.IsPortrait ? 1.43f : 1;

    public Roles Roles => Roles.OnWood;
    public SpecialSubEvent DisplayedSubEvents { get; private set; }
    public int KeepCount => MaxDiceCount - _keepFace.AsSpan().Count(NotKept);

    /// <summary>They darken towards the colour of the candle; grey dice would look switched off.</summary>
    public float DiceBrightness
    {
        set
        {
            // Blue falls most and red least: 1 leaves the picture's colours as they are, 0 gives
            // (0.7, 0.5, 0).
            foreach (var die in _dice) die.Picture.Color = new(0.7f + 0.3f * value, 0.5f + 0.5f * value, value);
        }
    }

    public void Paint(GamblingSprites pictures)
    {
        _board.Sprite = pictures.DiceBoard;
        foreach (var die in _dice) die.Shadow.Sprite = pictures.Shadow;
    }

    public void Frame()
    {
        if (IsPlaying) Replay(Clock.Delta);
    }

    public void UpdateSpecialEvent(SpecialSubEvent subEvents)
    {
        DisplayedSubEvents = subEvents;
        foreach (var die in _dice) die.SetSubEvents(subEvents);
    }

    public void HideDice()
    {
        foreach (var die in _dice) die.Hide();
    }

    public int[] GetKeptResults() => [.. _keepFace.Where(face => face != NotKept)];

    /// <summary>Skips a throw, or keeps the die at this point of the view, or gives it back.</summary>
    public void OnClick(Vector2 position, bool allowDiceInteraction)
    {
        // A click during a throw skips it even when interaction is not allowed. Dice from
        // DiceCount on were kept before this throw and cannot be given back.
        if (IsPlaying) SkipPlayback();
        else if (allowDiceInteraction && GetHoveredDice(position) is >= 0 and var index && index < DiceCount) ToggleKept(index);
    }

    /// <returns>-1 where there is none.</returns>
    public int GetHoveredDice(Vector2 position)
    {
        var ray = DiceCamera.RayThrough(position);
        var (hit, nearest) = (-1, float.MaxValue);
        // Dice can overlap in the view, so the nearest hit wins; a hidden die returns null and is
        // passed over.
        for (int i = 0; i < _dice.Length; i++)
            if (_dice[i].Raycast(ray) is { } distance && distance < nearest) (hit, nearest) = (i, distance);
        return hit;
    }

    public void UpdateDiceHoverState(int hoverIndex)
    {
        for (int i = 0; i < _dice.Length; i++) _dice[i].IsHovered = i == hoverIndex;
    }

    private void ToggleKept(int index)
    {
        var die = _dice[index];
        bool keeps = _keepFace[index] == NotKept;
        _keepFace[index] = keeps ? _diceResults[index] : NotKept;
        // The die returns to where the throw left it, with its pips turned for that top side
        // again. All this must be set before Glide, which reads its goal at once.
        if (!keeps)
        {
            ((die.Body.Position, die.Body.Rotation), die.Size, die.IsInGame) = (_ends[index], DiceSize, true);
            die.SetResultFace(_topFaces[index], _diceResults[index]);
            die.Glide();
        }
        PlayImpact(keeps ? 1 : 0);
        UpdateKeptDice();
    }

    private void UpdateKeptDice()
    {
        // Starting half a row to the left keeps the row centred for any count. With two kept, X
        // starts at 0.0255 - 0.05355 = -0.02805 and the second die lies at 0.0255.
        var place = KeepPos with { X = KeepPos.X - KeepPadding * KeepCount / 2 };
        foreach (var (i, die) in _dice.Index())
        {
            if (_keepFace[i] == NotKept) continue;
            (die.Body.Position, die.Body.Rotation, die.Size, die.IsInGame) = (place, KeepRot, KeepSize, false);
            die.SetResultFace(UpFaceDirIndex, _keepFace[i]);
            // A hidden die has no visible place to glide from, so it appears in the row directly.
            if (die.Shown) die.Glide();
            else die.Show();
            place.X += KeepPadding;
        }
        SortByDistance();
    }

    private void SortByDistance()
    {
        // Compares where the bodies are, which for a gliding die is already its goal. Each ToFront
        // covers the previous one, so the nearest die ends on top.
        Array.Sort(_farthestFirst, static (one, other) => Distance(other).CompareTo(Distance(one)));
        foreach (var die in _farthestFirst) die.Node.ToFront();

        static float Distance(DiceGameDiceComponent die) => Vector3.DistanceSquared(die.Body.Position, DiceCamera.Eye);
    }

    private void Shine(Vector3 position, float intensity)
    {
        _candlelight.SetAlpha(0.4f * intensity);
        foreach (var die in _dice) die.SetLight(position);
    }
}
