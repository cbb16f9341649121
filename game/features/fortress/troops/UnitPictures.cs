namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Troops as they stand on the walls, and how they are counted.</summary>
internal static class UnitPictures
{
    private const int Soldier = 710, Mage = 720, Archer = 730, Wall = 739;
    private const float LevelsOfPicture = 80;

    /// <summary>The number of the figure. Those who have learnt more are better dressed.</summary>
    public static int Of(UnitType unit, long level)
    {
        int rank = (int)MathF.Round(Math.Max(0, level - 1) / LevelsOfPicture);
        return rank + unit switch { UnitType.Soldier => Soldier, UnitType.Mage => Mage, _ => Archer };
    }

    public static int OfWall(int level) => Wall + level;

    public static Sign SignOf(UnitType unit) => unit switch { UnitType.Soldier => Sign.Soldier, UnitType.Mage => Sign.Mage, _ => Sign.Archer };

    public static string Count(UnitType unit, long count) =>
        LocaProvider.Localize($"units_{(int)unit}_{(count == 1 ? "singular" : "plural")}", count.ToNumberString());
}
