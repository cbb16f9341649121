/*
 * Nine images drift over the painting, and their places are worked out from the game clock alone,
 * so no mote stores a position. Show picks the motion and the sprites for a floor, then Frame has
 * Place move the motes, at most 20 times a second.
 */
using VantorGames.Core.Helper;
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What drifts through the rooms of a floor: crumbs, drops, sparks, loose pages or confetti.</summary>
internal sealed class DotAir : Component, IFrameStep
{
    private const int Count = 9, StepsPerSecond = 20;
    private const float Left = 380, Width = 1800, Top = 140, Height = 1000, Golden = 0.618034f;

    /// <param name="Seconds">For the whole way; below 0 it rises.</param>
    /// <param name="Sway">To both sides.</param>
    /// <param name="Turn">Degrees to both sides.</param>
    private readonly record struct Drift(float Seconds, float Sway, float Turn);

    private static readonly Drift Dust = new(26, 50, 90), Drops = new(2.2f, 0, 0), Sparks = new(-8, 40, 20), Motes = new(-20, 70, 30),
        Leaves = new(14, 110, 70);

    // By theme and floor.
    private static readonly Drift[][] Drifts =
        [[Dust, Motes, Drops, Sparks], [Dust, Drops, Motes, Sparks], [Motes, Leaves, Leaves, Motes], [Dust, Leaves, Motes, Leaves]];

    private readonly Image[] _motes = [.. Enumerable.Range(0, Count).Select(_ => new Image())];
    private Drift _drift = Dust;
    private long _step;

    public DotAir()
    {
        foreach (var mote in _motes) Node.AddChild(mote);
    }

    public void Show(DotRoomSprites? floor, Dungeons dungeons)
    {
        // Both indices are clamped, so type 0 takes the first row and level 7 the last column.
        _drift = Drifts[Math.Clamp((int)dungeons.DungeonType, 1, 4) - 1][Math.Clamp(dungeons.Level, 0, 3)];
        for (int i = 0; i < Count; i++)
        {
            _motes[i].Sprite = floor is { Motes.Length: > 0 } ? floor.Motes[i % floor.Motes.Length] : null;
            _motes[i].Rect.SizeDelta = new(34 + i * 7 % 26);
        }
        // No clock step equals -1, so the next Frame places the motes even while the view is
        // covered.
        _step = -1;
    }

    public void Frame()
    {
        long step = (long)(Clock.GameTime * StepsPerSecond);
        if (step == _step || _step >= 0 && Pace.IsCovered(this)) return;
        _step = step;
        for (int i = 0; i < Count; i++) Place(_motes[i], i);
    }

    private void Place(Image mote, int number)
    {
        // The whole part numbers the trip and the fraction is the way through it. Mote 0 of Dust
        // takes 26 * 0.8 = 20.8 seconds for a trip, mote 1 takes 24.44.
        double journey = Clock.GameTime / (MathF.Abs(_drift.Seconds) * (0.8f + number % 4 * 0.14f)) + number * 0.37;
        // The lane changes only between trips: mote 0 goes from 0 to 0.31 * 0.618 = 0.19, which is
        // x 725 before the sway.
        float way = (float)(journey % 1), lane = (float)((number + Math.Floor(journey) * 0.31) * Golden % 1);
        float x = Left + lane * Width + _drift.Sway * Wave.Sine(0.9f, number * 2);
        Vector2 place = Marker.FromMiddle(x, Top + (_drift.Seconds < 0 ? 1 - way : way) * Height);
        (mote.Rect.Position, mote.Rect.Turn) = (place, _drift.Turn * Wave.Sine(1.3f, number));
        mote.SetAlpha(Math.Min(1, 2.5f * Ease.Arc(way)));
    }
}
