using VantorGames.HarnockAndZindle.Common.Models;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The tasks of a season. One number tells what is to be done and how hard it is.</summary>
public static class SeasonTasks
{
    public const int Tiers = 3;

    private const int OfTier = 1000;

    public static long Write(RewardTrackTaskType type, int tier) => (long)type + (tier - 1) * OfTier;
    public static RewardTrackTaskType TypeOf(long task) => (RewardTrackTaskType)(task - (TierOf(task) - 1) * OfTier);
    public static int TierOf(long task) => (int)Math.Clamp(task / OfTier + 1, 1, Tiers);
}
