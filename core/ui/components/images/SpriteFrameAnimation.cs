using VantorGames.Core.Helper;

namespace VantorGames.Core.UI.Components;

/// <summary>Shows one picture after the other on the image of its object.</summary>
public sealed class SpriteFrameAnimation : Component, IFrameStep
{
    private const float MinFrameRate = 1 / 30f;

    private double _lastSwap, _delayedStart;

    public SpriteFrameAnimation(params Sprite[] frames) => AnimationSprites = frames;

    public Sprite[] AnimationSprites { get; set; }
    /// <summary>Seconds for one picture, before <see cref="SpeedModifier"/>.</summary>
    public float TimePerSprite { get; set; } = 0.03f;
    public float SpeedModifier { get; set; } = 1.25f;
    public bool Loop { get; set; } = true;
    public bool AutoPlay { get; set; } = true;
    public bool StartAtRandomFrame { get; set; }
    public bool HideWhileNotPlaying { get; set; }
    /// <summary>In place of vanishing at once, it rests on its last picture and fades.</summary>
    public bool SoftFadeOut { get; set; }
    public float SoftFadeOutSpeed { get; set; } = 5;
    /// <summary>Seconds of rest before each run, anything between the two.</summary>
    public (float Min, float Max) Delay { get; set; }
    /// <summary>The pictures were cut from a sheet of this size and are placed on it; nothing is placed without one.</summary>
    public Vector2 FitRes { get; set; }

    public event Action? OnAnimationEnded;

    public bool PlayForward { get; private set; } = true;
    public bool HasAnimationSprites => AnimationSprites.Length > 0;
    public int FrameCount => AnimationSprites.Length;

    public bool IsPlaying
    {
        get;
        set
        {
            field = value;
            if (Image is not { } image) return;
            if (value)
            {
                image.Enabled = true;
                if (SoftFadeOut) image.SetAlpha(1);
            }
            else if (HideWhileNotPlaying && !SoftFadeOut) image.Enabled = false;
        }
    }

    public int CurrentAnimationFrame
    {
        get;
        set
        {
            if (!HasAnimationSprites) return;
            field = Math.Clamp(value, 0, FrameCount - 1);
            UpdateFrame();
        }
    }

    public Image? Image => field ??= Node.Get<Image>();

    /// <summary>Takes its pictures, unless it has some.</summary>
    /// <param name="seconds">How long one run takes; as before when it is 0.</param>
    public void LoadAnimation(Sprite[] animationSprites, bool play, float seconds = 0)
    {
        if (HasAnimationSprites) return;
        AnimationSprites = animationSprites;
        if (HasAnimationSprites && seconds > 0) TimePerSprite = seconds / FrameCount;
        if (play) PlayFromStart();
        else IsPlaying = false;
    }

    public void PlayFromStart()
    {
        if (!HasAnimationSprites)
        {
            Log.Warning($"Can't play SpriteFrameAnimation '{Node.Name}' - no sprite frames assigned!");
            return;
        }
        CurrentAnimationFrame = StartAtRandomFrame ? GameLoop.Current.Chance.Next(FrameCount) : 0;
        Resume(forward: true);
    }

    /// <summary>Goes on from the picture that is shown.</summary>
    public void Resume(bool forward)
    {
        (_lastSwap, PlayForward) = (Clock.GameTime, forward);
        IsPlaying = true;
    }

    public void Stop() => IsPlaying = false;

    /// <summary>Shows the current picture again, for example after the pictures were exchanged.</summary>
    public void UpdateFrame()
    {
        if (!HasAnimationSprites) return;
        Image?.Sprite = AnimationSprites[Math.Min(CurrentAnimationFrame, FrameCount - 1)];
        FitTexture();
    }

    public void Frame()
    {
        if (!HasAnimationSprites) return;
        if (!IsPlaying) Rest();
        else if (Clock.GameTime - _lastSwap >= Math.Max(TimePerSprite / SpeedModifier, MinFrameRate) - 0.001) Step();
    }

    protected override void OnStarted()
    {
        if (Image == null)
        {
            Log.Warning($"SpriteFrameAnimation '{Node.Name}' has no image component!");
            Enabled = false;
            return;
        }
        if (AutoPlay && HasAnimationSprites && !WaitRandomDelay()) PlayFromStart();
        if (!IsPlaying && HideWhileNotPlaying) Image.Enabled = false;
    }

    private void FitTexture()
    {
        if (FitRes.X > 0) Image.AdjustToFitRect(Image?.Sprite, FitRes.X, FitRes.Y);
    }

    private void Step()
    {
        _lastSwap = Clock.GameTime;
        int next = CurrentAnimationFrame + (PlayForward ? 1 : -1);
        if (next >= 0 && next < FrameCount)
        {
            CurrentAnimationFrame = next;
            return;
        }
        CurrentAnimationFrame = SoftFadeOut == PlayForward ? FrameCount - 1 : 0;
        if (!Loop || _delayedStart > 0)
        {
            IsPlaying = false;
            WaitRandomDelay();
        }
        OnAnimationEnded?.Invoke();
    }

    private void Rest()
    {
        if (HideWhileNotPlaying && SoftFadeOut && Image is { Enabled: true } image)
        {
            image.SetAlpha(Math.Max(0, image.Color.Alpha - SoftFadeOutSpeed * Clock.SmoothDelta));
            image.Enabled = image.Color.Alpha > 0;
        }
        if (_delayedStart > 0 && Clock.GameTime >= _delayedStart) PlayFromStart();
    }

    /// <summary>False when there is nothing to wait for.</summary>
    private bool WaitRandomDelay()
    {
        _delayedStart = Delay.Max > 0 ? Clock.GameTime + Delay.Min + GameLoop.Current.Chance.NextDouble() * (Delay.Max - Delay.Min) : 0;
        return _delayedStart > 0;
    }
}
