namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What a run of the legendary dungeon costs, and what the dead need to go on with theirs.</summary>
public static class DungeonRuns
{
    public const int Floors = 4, RoomsOfFloor = 25, Rooms = Floors * RoomsOfFloor;
    public const int UltimateMushrooms = 650;
    /// <summary>Of a whole life: with less nobody is let in.</summary>
    public const int LeastPercent = 20;
    /// <summary>Of a whole life: what a small flask brings.</summary>
    public const int FlaskPercent = 20;
    /// <summary>The party ends in the cake, and not in the wine cellar.</summary>
    public const int CakeLook = 2;
    /// <summary>Of the two graves, the one that takes a key.</summary>
    public const int LockedGrave = 2;

    private const int MushroomsOfLife = 48;

    /// <summary>For all the life that has not come back by itself, which takes a day.</summary>
    /// <param name="secondsDead">Since it was gone.</param>
    public static int GetLifePrice(long secondsDead) =>
        MushroomsOfLife - (int)(Math.Clamp(secondsDead, 0, Periods.Day) * MushroomsOfLife / Periods.Day);
}
