/*
 * Flies a key along a bent path to a node and then calls back. Send creates it and hangs it over
 * the screens; from there Frame moves it by the game clock until it destroys itself.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A key on the way to its lock, over all screens.</summary>
internal sealed class FlyingKey : Image, IFrameStep
{
    private const float Seconds = 0.8f, Size = 180, SizeInLock = 60, Rise = 240;

    private readonly Vector2 _from;
    private readonly Node _goal;
    private readonly Action _onArrival;
    private readonly double _start;

    private FlyingKey(Vector2 from, Node goal, Action onArrival)
    {
        (_from, _goal, _onArrival, _start) = (from, goal, onArrival, Clock.GameTime);
        (PreserveAspect, Rect.SizeDelta) = (true, new(Size));
    }

    /// <param name="from">On the screen.</param>
    public static FlyingKey? Send(ItemIdentifier key, Vector2 from, Node goal, Action onArrival)
    {
        if (FloatingTextManager.Instance?.Screen is not { } sky)
        {
            // With nothing to fly over, the arrival is reported at once, so whatever waits for it
            // still happens.
            onArrival();
            return null;
        }
        var flying = new FlyingKey(from, goal, onArrival);
        ItemSprites.LoadItem(flying, key);
        sky.AddChild(flying);
        flying.Rect.WorldPosition = from;
        return flying;
    }

    public void Frame()
    {
        // Starts and ends softly: a quarter of the time gives about 0.16 of the way, half gives
        // 0.5.
        float passed = Math.Min(1, (float)(Clock.GameTime - _start) / Seconds), eased = passed * passed * (3 - 2 * passed);
        // Read in each frame, so the key still meets a lock that moves.
        var to = _goal.Rect.WorldPosition;
        var over = Vector2.Lerp(_from, to, 0.4f) + new Vector2(0, Rise);
        Rect.WorldPosition = Vector2.Lerp(Vector2.Lerp(_from, over, eased), Vector2.Lerp(over, to, eased), eased);
        Rect.Scale = new(float.Lerp(1, SizeInLock / Size, eased));
        Rect.Turn = -360 * eased;
        // Sparkles in every other twentieth of the flight, which is 0.04 seconds long.
        if ((int)(passed * 20) % 2 == 0 && passed < 1) UIParticleManager.SpawnSparkle(Node.Parent!, Rect.WorldPosition);
        if (passed < 1) return;
        Node.Destroy();
        _onArrival();
    }
}
