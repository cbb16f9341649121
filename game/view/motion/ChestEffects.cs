/*
 * Shakes a closed chest by a clock that ClosedChestShake moves on at each call for a shown chest.
 * The clock is static, so chests shaken in the same frame share it and speed it up; Reset starts
 * the wave anew, and ResetImage stands an image upright.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A closed chest trembles in waves, and rumbles at the beginning of each.</summary>
public static class ChestEffects
{
    private const float Speed = 1.2f, Calm = 0.1f, LeastPause = 1.5f;

    private static float _rumbleTime, _rumbleLastPlay;

    public static ContentIdentifier LootRumbleId { get; } = new(typeof(SoundClip), "sounds/dot/win", "loot_rumble");

    public static SoundClip? GetRumbleSound() => ContentManager.GetContent<SoundClip>(LootRumbleId);

    public static void Reset() => _rumbleTime = 0;

    public static void ResetImage(Image chest) => (chest.Rect.Scale, chest.Rect.Turn) = (new(1), 0);

    /// <summary>For every frame in which the chest waits to be opened.</summary>
    public static void ClosedChestShake(Image chest, SoundClip? rumbleSound)
    {
        if (!chest.IsShown) return;
        float strength = MathF.Abs(MathF.Sin(_rumbleTime));
        // Strength is at most 0.1 for a while around each multiple of pi, so the pause lets one
        // rumble through: at about 3.04, but not again at 3.2. A clock at zero needs no pause.
        bool beginsWave = _rumbleTime <= 0 || strength <= Calm && _rumbleTime - _rumbleLastPlay > LeastPause;
        if (beginsWave && rumbleSound != null && SoundPlayer.IsEffectEnabled)
        {
            _rumbleLastPlay = _rumbleTime;
            SoundPlayer.PlaySingleInstance(rumbleSound, SoundType.Effect, Scatter.Between(0.35f, 0.6f), pitch: Scatter.Between(0.85f, 1.15f));
        }
        // Strength scales both swings, to at most 5% of the height and 3 degrees.
        chest.Rect.Scale = new(1, 1 + strength * MathF.Cos(10 * _rumbleTime) * 0.05f);
        chest.Rect.Turn = strength * MathF.Sin(15 * _rumbleTime) * 3;
        _rumbleTime += GameLoop.Current.Clock.Delta * Speed;
    }
}
