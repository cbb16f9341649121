using VantorGames.HarnockAndZindle.FortressModel;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The monsters whose figures the troops and walls of a fortress have.</summary>
public static class UnitPictures
{
    private const int Soldier = 710, Mage = 720, Archer = 730, Wall = 739;
    private const float LevelsOfPicture = 80;

    /// <summary>Those who have learnt more are better dressed.</summary>
    public static int Of(UnitType unit, long level) =>
        RankOf(level) + unit switch { UnitType.Soldier => Soldier, UnitType.Mage => Mage, _ => Archer };

    public static int RankOf(long level) => (int)MathF.Round(Math.Max(0, level - 1) / LevelsOfPicture);

    /// <summary>Not those of walls.</summary>
    public static bool IsOfTroops(int monster) => monster is >= Soldier and <= Wall;

    public static int OfWall(int level) => Wall + level;
}
