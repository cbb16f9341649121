using VantorGames.Engine.Scene;

namespace VantorGames.Tests;

/// <summary>For whatever runs beside the game but lives in the time of its stage, such as a world.</summary>
public sealed class StageTime : TimeProvider
{
    public override TimeZoneInfo LocalTimeZone =>
        TimeZoneInfo.CreateCustomTimeZone("stage", GameLoop.Current.Clock.LocalNow - GameLoop.Current.Clock.UtcNow, null, null);

    public override DateTimeOffset GetUtcNow() => new(GameLoop.Current.Clock.UtcNow, TimeSpan.Zero);
}
