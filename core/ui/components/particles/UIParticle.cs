using VantorGames.Core.Helper;

namespace VantorGames.Core.UI.Components;

/// <summary>A small picture that flies, turns and fades.</summary>
public sealed class UIParticle : Image
{
    // Sidewards the air brakes, downwards the earth pulls; both a second.
    private static readonly Vector2 Earth = new Vector2(0.75f, 2) * UIParticleManager.World;

    private IReadOnlyList<Sprite> _frames = [];
    private float _timer;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; set; }
    public float AlphaFadeoutSpeed { get; set; } = 1;
    public bool Gravity { get; set; }
    /// <summary>Units that it grows in a second.</summary>
    public float ScaleSpeed { get; set; }
    public float FrameDuration { get; set; }
    /// <summary>Below 0 it is not to be seen yet.</summary>
    public int CurrentFrame { get; set; }

    /// <summary>It ends with the last of them.</summary>
    public IReadOnlyList<Sprite> Frames
    {
        get => _frames;
        set
        {
            _frames = value;
            (CurrentFrame, FrameDuration) = (0, 1 / 30f);
            // The first step already shows the next picture.
            _timer = FrameDuration;
        }
    }

    /// <summary>False once it has ended.</summary>
    public bool DoUpdate(float seconds)
    {
        if (Gravity)
        {
            float brake = Math.Min(Math.Abs(Velocity.X), Earth.X * seconds);
            Velocity -= new Vector2(MathF.CopySign(brake, Velocity.X), Earth.Y * seconds);
        }
        Rect.WorldPosition += Velocity * seconds;
        Rect.Turn += RotationSpeed * seconds;
        if (ScaleSpeed != 0) Rect.SizeDelta = Vector2.Max(Vector2.Zero, Rect.SizeDelta + new Vector2(ScaleSpeed * seconds));
        this.SetAlpha(Color.Alpha - AlphaFadeoutSpeed * seconds);
        return Color.Alpha > 0 && (_frames.Count == 0 || ShowFrame(seconds));
    }

    private bool ShowFrame(float seconds)
    {
        _timer += seconds;
        if (_timer < FrameDuration) return true;
        _timer = Math.Min(_timer - FrameDuration, FrameDuration);
        if (++CurrentFrame >= _frames.Count) return false;
        Node.SetActive(CurrentFrame >= 0);
        if (CurrentFrame >= 0) Sprite = _frames[CurrentFrame];
        return true;
    }
}
