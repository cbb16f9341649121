namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>How far the player has come in a whole world.</summary>
public static partial class DungeonHelper
{
    public static IReadOnlyList<DungeonType> MapTypes { get; } = [.. Enum.GetValues<DungeonType>().Where(type => type.IsOnMap())];

    public static DungeonState GetWorldState(GameModel model, DungeonCardType card) => card switch
    {
        DungeonCardType.Light => GetMapState(model, isShadow: false),
        DungeonCardType.Shadow => GetMapState(model, isShadow: true),
        DungeonCardType.SinglePortal => GetDungeonState(model, DungeonType.SinglePortal, isShadow: false),
        DungeonCardType.Tower => GetDungeonState(model, DungeonType.Tower, isShadow: false),
        DungeonCardType.Twister => GetDungeonState(model, DungeonType.Twister, isShadow: true),
        DungeonCardType.YTDungeon => GetDungeonState(model, DungeonType.YTDungeon, isShadow: true),
        _ => DungeonState.None
    };

    private static DungeonState GetMapState(GameModel model, bool isShadow)
    {
        var states = MapTypes.Select(type => GetDungeonState(model, type, isShadow)).Where(state => state != DungeonState.Unavailable).ToArray();
        return Array.TrueForAll(states, state => state == DungeonState.Done) ? DungeonState.Done
            : Array.TrueForAll(states, state => state is DungeonState.None or DungeonState.Closed or DungeonState.ComingSoon) ? DungeonState.Closed
            : DungeonState.Open;
    }
}
