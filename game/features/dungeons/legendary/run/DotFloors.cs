namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class DotFloors
{
    // The party has two last floors, and the boss or the look tells which one this is.
    private const int OtherPartyBoss = -5147, OtherPartyFloor = 5, LastFloor = 3;

    /// <summary>From 1, for a floor that is counted from 0.</summary>
    public static int GetNumber(Dungeons dungeons, int floor)
    {
        bool isOther = dungeons.DungeonType == IADungeonType.Birthday
            && (dungeons.Floors.ElementAtOrDefault(floor)?.BossFaceID == OtherPartyBoss
                || (floor == LastFloor && dungeons.Look == DungeonRuns.CakeLook));
        return isOther ? OtherPartyFloor : floor + 1;
    }

    public static string GetNameID(Dungeons dungeons, int floor) => DotLocaHelper.GetFloorBaseName(dungeons.DungeonType) + GetNumber(dungeons, floor);
}
