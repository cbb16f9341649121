using VantorGames.Core.Helper;

namespace VantorGames.Core.UI.Components;

/// <summary>A small picture that flies, turns and fades.</summary>
public sealed class UIParticle : Image
{
    public static readonly Vector2 DefaultGravity = new(0.75f, 2);

    private IReadOnlyList<Sprite> _frames = [];

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; set; }
    public float AlphaFadeoutSpeed { get; set; } = 1;
    public bool Gravity { get; set; }
    /// <summary>How the air brakes it sidewards and the earth pulls it down, in units of <see cref="UIParticleManager.World"/>.</summary>
    public Vector2 GravityFactors { get; set; } = DefaultGravity;
    /// <summary>Units that it grows in a second.</summary>
    public float ScaleSpeed { get; set; }
    public float FrameDuration { get; set; }
    /// <summary>Seconds since the last picture.</summary>
    public float Timer { get; private set; }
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
            Timer = FrameDuration;
        }
    }

    /// <summary>False once it has ended.</summary>
    public bool DoUpdate(float seconds)
    {
        if (Gravity)
        {
            var pull = GravityFactors * UIParticleManager.World * seconds;
            Velocity -= new Vector2(Math.Clamp(Velocity.X, -pull.X, pull.X), pull.Y);
        }
        Rect.WorldPosition += Velocity * seconds;
        Rect.Turn += RotationSpeed * seconds;
        if (ScaleSpeed != 0) Rect.SizeDelta = Vector2.Max(Vector2.Zero, Rect.SizeDelta + new Vector2(ScaleSpeed * seconds));
        this.SetAlpha(Color.Alpha - AlphaFadeoutSpeed * seconds);
        return Color.Alpha > 0 && (_frames.Count == 0 || ShowFrame(seconds));
    }

    private bool ShowFrame(float seconds)
    {
        Timer += seconds;
        if (Timer < FrameDuration) return true;
        Timer = Math.Min(Timer - FrameDuration, FrameDuration);
        if (++CurrentFrame >= _frames.Count) return false;
        Node.SetActive(CurrentFrame >= 0);
        if (CurrentFrame >= 0) Sprite = _frames[CurrentFrame];
        return true;
    }
}
