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

/// <summary>One thing that was found and is brought to its place.</summary>
public sealed record ElementUnlockScreenProperties : SpecialScreenProperties
{
    public ElementUnlockScreenProperties(Unlock unlock)
    {
        Unlock = unlock;
        (UnlockedFeature, UnlockIndex) = (unlock.Type, unlock.ID);
    }

    public Unlock Unlock { get; }
    /// <summary>Gets the place on the screen from which the thing flies.</summary>
    public Action<Engine.Layout.LayoutRect>? OnElementClicked { get; init; }
    /// <summary>The server knows of it.</summary>
    public Action? OnElementUnlocked { get; init; }
    public Action? OnAfterElementUnlockScreen { get; init; }
}
