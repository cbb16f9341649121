namespace VantorGames.HarnockAndZindle.Loca;

public static class AchievementLocaHelper
{
    /// <summary>How many runes an achievement of the idle game asks for. The texts of all others need no value.</summary>
    public static string[]? GetAchievementValues(AchievementType type)
    {
        double runes = type switch
        {
            AchievementType.IDLERUNES1 => 1e6,
            AchievementType.IDLERUNES2 => 1e12,
            AchievementType.IDLERUNES3 => 1e18,
            AchievementType.IDLERUNES4 => 1e24,
            AchievementType.IDLERUNES5 => 1e33,
            AchievementType.IDLECOMPLETED => ArenaManager.RunesAbsoluteMax,
            _ => 0,
        };
        return runes > 0 ? [ResourceLocaHelper.LocalizeRunes(runes)] : null;
    }
}
