namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a celebration is about.</summary>
public record SpecialScreenProperties : IScreenProperties
{
    public static SpecialScreenProperties Properties { get; } = new();

    public UnlockType UnlockedFeature { get; init; }
    public int UnlockIndex { get; init; }
    public int AchievementIndex { get; init; }
    public long[] RewardData { get; init; } = [];
}

public sealed record NewSystemMessageProperties(long ID) : IScreenProperties;
