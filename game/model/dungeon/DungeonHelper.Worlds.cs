/*
 * Sums up the dungeons of a map into one state for the world. GetWorldState sends the two map
 * cards to GetMapState, which asks IsWorldInState about all of MapTypes, while the other known
 * cards stand for a single dungeon and take its state directly.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>How far the player has come in a whole world.</summary>
public static partial class DungeonHelper
{
    /// <summary>
    /// Built once from the enum, so a new dungeon type that IsOnMap accepts joins the world checks
    /// by itself.
    /// </summary>
    public static IReadOnlyList<DungeonType> MapTypes { get; } = [.. Enum.GetValues<DungeonType>().Where(type => type.IsOnMap())];

    /// <summary>
    /// Twister and YTDungeon are read with isShadow true, so their maximum levels are 1000 and 21.
    /// </summary>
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

    /// <summary>Every dungeon on its map is open, done or closed, as asked. One that is not available decides nothing.</summary>
    public static bool IsWorldInState(GameModel model, DungeonState state, bool isShadow) => MapTypes.All(type =>
        state == GetDungeonState(model, type, isShadow) switch
        {
            DungeonState.Open or DungeonState.ClosedForToday or DungeonState.Opening => DungeonState.Open,
            DungeonState.None or DungeonState.Closed or DungeonState.ComingSoon => DungeonState.Closed,
            DungeonState.Done => DungeonState.Done,
            _ => state
        });

    /// <summary>
    /// Done is asked first, because a map where no dungeon decides passes both questions. A mix
    /// passes neither: one done and one closed dungeon make the map open.
    /// </summary>
    private static DungeonState GetMapState(GameModel model, bool isShadow) =>
        IsWorldInState(model, DungeonState.Done, isShadow) ? DungeonState.Done
        : IsWorldInState(model, DungeonState.Closed, isShadow) ? DungeonState.Closed
        : DungeonState.Open;
}
