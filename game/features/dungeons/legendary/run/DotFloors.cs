namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class DotFloors
{
    // The party has two last floors, and the boss or the look tells which one this is.
    private const int OtherPartyBoss = -5147, OtherPartyFloor = 5, LastFloor = 3, CakeLook = 2;

    /// <param name="floor">From 0.</param>
    public static string GetNameID(Dungeons dungeons, int floor)
    {
        bool isOther = dungeons.DungeonType == IADungeonType.Birthday
            && (dungeons.Floors.ElementAtOrDefault(floor)?.BossFaceID == OtherPartyBoss || (floor == LastFloor && dungeons.Look == CakeLook));
        return DotLocaHelper.GetFloorBaseName(dungeons.DungeonType) + (isOther ? OtherPartyFloor : floor + 1);
    }
}
