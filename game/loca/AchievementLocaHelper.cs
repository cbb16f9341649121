namespace VantorGames.HarnockAndZindle.Loca;

public static class AchievementLocaHelper
{
    /// <summary>How many runes an achievement of the idle game asks for. The texts of all others need no value.</summary>
    public static string[]? GetAchievementValues(AchievementType type)
    {
        double runes = type switch
        {
            >= AchievementType.IDLERUNES1 and <= AchievementType.IDLERUNES5 => BandMilestones.Runes[type - AchievementType.IDLERUNES1],
            AchievementType.IDLECOMPLETED => ArenaManager.RunesAbsoluteMax,
            _ => 0,
        };
        return runes > 0 ? [ResourceLocaHelper.LocalizeRunes(runes)] : null;
    }
}
