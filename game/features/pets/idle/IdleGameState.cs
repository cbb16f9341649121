namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Whether the idle game has come to its end.</summary>
public readonly record struct IdleGameState(ArenaManager ArenaManager, Achievements Achievements, Player Player)
{
    public bool HasCompletedAchievement => Achievements.IsFinished((int)AchievementType.IDLECOMPLETED);

    public bool IsFinished => ArenaManager.IsCompleted || HasCompletedAchievement;

    /// <summary>Who has finished before he had an album gets his achievement with one more sacrifice.</summary>
    public bool ShouldTrySacrifice => ArenaManager.IsCompleted && Player.HasAlbum && !HasCompletedAchievement;

    public bool NextSacrificeWillReachMax => ArenaManager.RunesTotal + ArenaManager.RunesGainedWhenUpgradingNow > ArenaManager.RunesAbsoluteMax;
}
