/*
 * Four rings grow and fade in turn, each at a new spot once it has faded out. Show gives them
 * their sprite or hides them all, and Frame derives place, size and alpha from the clock, so
 * nothing is kept between frames.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Rings that spread on the ground of a flooded floor.</summary>
internal sealed class DotRipples : Component, IFrameStep
{
    private const int Count = 4, StepsPerSecond = 20;
    private const float Seconds = 2.6f, Left = 560, Width = 1440, Top = 1040, Depth = 150, Golden = 0.618034f;

    private readonly Image[] _rings = [.. Enumerable.Range(0, Count).Select(_ => new Image().Sized(300, 60))];

    public DotRipples()
    {
        foreach (var ring in _rings) Node.AddChild(ring);
    }

    /// <param name="ring">Nothing on a dry floor.</param>
    public void Show(Sprite? ring)
    {
        foreach (var image in _rings) image.Sprite = ring;
        Shown = ring != null;
    }

    public void Frame()
    {
        if (Pace.IsCovered(this)) return;
        for (int i = 0; i < Count; i++)
        {
            // The rings are a quarter of a life apart. The drop number holds for one life: ring 1
            // in life 2 is drop 9, at x 1370 and y 1131.5.
            double time = Math.Floor(Clock.GameTime * StepsPerSecond) / StepsPerSecond / Seconds + i / (double)Count,
                drop = Math.Floor(time) * Count + i;
            float age = (float)(time % 1);
            _rings[i].Rect.Position = Marker.FromMiddle(Left + Width * (float)(drop * Golden % 1), Top + Depth * (float)(drop * 0.29 % 1));
            _rings[i].Rect.Scale = new(Ease.OutQuad(age));
            _rings[i].SetAlpha(1 - age);
        }
    }
}
