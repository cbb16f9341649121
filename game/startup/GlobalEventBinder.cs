namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What happens to the player anywhere in the game and is celebrated, or told, on the spot.</summary>
public static class GlobalEventBinder
{
    public static bool IsLoggedIn => GameModelManager.CurrentGameModel.Server.IsConnected;

    public static void BindGlobalEvents()
    {
        if (EventBus.Instance is not { } events) return;
        events.OnPlayerLevelUpEvent -= OnPlayerLevelUp;
        events.OnPlayerLevelUpEvent += OnPlayerLevelUp;
        events.OnAchievementUnlockedEvent -= OnAchievementUnlocked;
        events.OnAchievementUnlockedEvent += OnAchievementUnlocked;
        events.MountEndedEvent -= OnMountEnded;
        events.MountEndedEvent += OnMountEnded;
        events.NewSystemMessageEvent -= OnNewSystemMessage;
        events.NewSystemMessageEvent += OnNewSystemMessage;
        events.RewardReceivedEvent -= OnRewardReceived;
        events.RewardReceivedEvent += OnRewardReceived;
        events.OnNewFeatureUnlockedEvent -= OnNewFeatureUnlock;
        events.OnNewFeatureUnlockedEvent += OnNewFeatureUnlock;
    }

    private static void OnPlayerLevelUp()
    {
        if (IsLoggedIn) new OpenPlayerLevelUpCommand().Execute();
    }

    private static void OnAchievementUnlocked(int achievement)
    {
        if (IsLoggedIn) new OpenAchievementUnlockedCommand(achievement).Execute();
    }

    private static void OnMountEnded()
    {
        // The notice leads to the stables, which would still have the mount until the next poll.
        new PollAction().Execute();
        new OpenMountEndedCommand().Execute();
    }

    private static void OnNewSystemMessage(long messageID)
    {
        if (ScreenManager.Instance == null || InboxScreen.IsOpen) return;
        if (NewSystemMessageDialog.IsOpen) NewSystemMessageDialog.AddMessageID(messageID);
        else new ReadMessageCommand(messageID, new OpenNewSystemMessageCommand(messageID)).Execute();
    }

    private static void OnRewardReceived(long[] rewardData)
    {
        if (IsLoggedIn) new OpenRewardCommand(rewardData).Execute();
    }

    /// <summary>Neither a fight nor a new level may be covered. Both lead on to what has come meanwhile.</summary>
    private static void OnNewFeatureUnlock(Unlock[] unlocks)
    {
        if (IsLoggedIn && ScreenManager.Instance is { CurrentScreenType: not ScreenType.Fight, CurrentDialogType: not ScreenType.LevelUp }
            && OpenFeatureUnlockedCommand.TryCreate(unlocks, GameModelManager.CurrentGameModel, out var command)) command.Execute();
    }
}
