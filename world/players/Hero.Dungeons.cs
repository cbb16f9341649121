namespace VantorGames.World.Players;

internal sealed partial class Hero
{
    public long DungeonNextFreeTry { get => Get("dungeonquestnextfreetry"); set => Set(value, "dungeonquestnextfreetry"); }
    public long PetDungeonNextFreeTry { get => Get("dungeonpetnextfreetry"); set => Set(value, "dungeonpetnextfreetry"); }
    /// <summary>Demons beaten, the wounds of the next in percent, and the day of the last fight.</summary>
    public long[] Portal => Row("portal", 3);

    /// <summary>Since when his life in the legendary dungeon has been coming back.</summary>
    public long LegendaryLastTry { get => Get("iadungeontries"); set => Set(value, "iadungeontries"); }
    public LegendaryState Legendary => new(this);

    /// <summary>Floors beaten in each dungeon, or -1 while it is closed.</summary>
    public long[] GetProgress(bool isShadow)
    {
        long[] row = Row(isShadow ? "dungeonprogressshadow" : "dungeonprogresslight", DungeonMap.Count + 1);
        // The last number tells that the dungeons have been closed once.
        if (row[^1] == 0) Array.Fill(row, DungeonKeys.Closed, 0, DungeonMap.Count);
        row[^1] = 1;
        return row;
    }
}
