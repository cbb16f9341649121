namespace VantorGames.HarnockAndZindle.View.UIActions;

public sealed class OpenPlayerLevelUpCommand : AUIAction
{
    /// <summary>Also over a fight, which is about to close.</summary>
    public bool ForceOpen { get; init; }

    public override bool CanExecute => base.CanExecute && (ForceOpen || !IsOpen(ScreenType.Fight)) && !DebugPanel.SuppressesPopups(GameModel);

    protected override void DoExecute() =>
        new OpenDialogAction<SpecialScreenProperties>(ScreenType.LevelUp, SpecialScreenProperties.Properties, PopupType.Automatic).Execute();
}

public sealed class OpenAchievementUnlockedCommand(int achievement) : OpenDialogAction<SpecialScreenProperties>(
    ScreenType.Achievement, new SpecialScreenProperties { AchievementIndex = achievement }, PopupType.Queueable, hideChat: false)
{
    public override bool CanExecute => base.CanExecute && !DebugPanel.SuppressesPopups(GameModel);
}

/// <summary>No world sends for it, and the game has no such dialog.</summary>
public sealed class OpenCalendarDoorCommand()
    : OpenDialogAction<SpecialScreenProperties>(ScreenType.CalendarDoor, SpecialScreenProperties.Properties, PopupType.Automatic);

/// <summary>That a mount has gone home is told after what is being celebrated.</summary>
public sealed class OpenMountEndedCommand()
    : OpenDialogAction<NullScreenProperties>(ScreenType.MountEnded, NullScreenProperties.Properties, PopupType.Queueable);

public sealed class OpenNewSystemMessageCommand(long id)
    : OpenDialogAction<NewSystemMessageProperties>(ScreenType.NewSystemMessage, new NewSystemMessageProperties(id), PopupType.Automatic);

/// <summary>A reward may come with a new level, and waits until the player has seen that.</summary>
/// <param name="rewardData">A head of two values, and behind it the rewards. Without any there is nothing to show.</param>
public sealed class OpenRewardCommand(long[] rewardData) : OpenDialogAction<SpecialScreenProperties>(
    ScreenType.Reward, new SpecialScreenProperties { RewardData = rewardData }, PopupType.Queueable, hideChat: false)
{
    private const int Head = 2;

    public override bool CanExecute => base.CanExecute && rewardData.Length > Head;
}

/// <param name="onElementClicked">Brings the thing from its place on the screen to where it belongs.</param>
public sealed class OpenElementUnlockScreenCommand(
    Unlock unlock, Action<Engine.Layout.LayoutRect>? onElementClicked, Action? onAfterElementUnlockScreen = null, Action? onElementUnlocked = null)
    : OpenDialogAction<ElementUnlockScreenProperties>(ScreenType.ElementUnlock, new ElementUnlockScreenProperties(unlock)
    {
        OnElementClicked = onElementClicked, OnAfterElementUnlockScreen = onAfterElementUnlockScreen, OnElementUnlocked = onElementUnlocked
    }, PopupType.Automatic);

/// <param name="index">Which dungeon, for example; -1 for a feature that is the only one of its kind.</param>
public sealed class OpenFeatureUnlockedCommand(UnlockType type, int index) : OpenDialogAction<SpecialScreenProperties>(
    ScreenType.FeatureUnlock, new SpecialScreenProperties { UnlockedFeature = type, UnlockIndex = index }, PopupType.Automatic)
{
    public override bool CanExecute =>
        base.CanExecute && !IsShown && !WasShown(new(type, index)) && ScreenManager.CurrentDialogType != ScreenType.LevelUp;

    private bool IsShown => ScreenManager.CurrentDialog is AScreen<SpecialScreenProperties> { Type: ScreenType.FeatureUnlock, Properties: var shown }
        && shown.UnlockedFeature == type && shown.UnlockIndex == index;

    /// <summary>Without its celebration the server still hears of it.</summary>
    protected override void DoExecute()
    {
        if (DebugPanel.SuppressesPopups(GameModel)) FeatureUnlockScreen.UnlockFeature(GameModel, type, index, postUnlockAction: null);
        else base.DoExecute();
    }

    /// <summary>For the first of the unlocks that is celebrated.</summary>
    /// <param name="onlyAllow">All kinds, when nothing is given.</param>
    public static bool TryCreate(
        IEnumerable<Unlock> unlocks, GameModel model, [NotNullWhen(true)] out OpenFeatureUnlockedCommand? command, params UnlockType[] onlyAllow)
    {
        var first = unlocks.FirstOrDefault(unlock =>
            (onlyAllow.Length == 0 || onlyAllow.Contains(unlock.Type)) && CanUnlock(unlock, model) && !WasShown(unlock));
        command = first == null ? null : new OpenFeatureUnlockedCommand(first.Type, first.ID);
        return command != null;
    }

    public static bool CanUnlock(Unlock unlock, GameModel model) => unlock.Type switch
    {
        // Only the first shard is news.
        UnlockType.MirrorShards => model.Players.Own.MirrorPieces == MirrorTiles.None,
        UnlockType.Dungeon => unlock.ID is 1 or 15,
        UnlockType.ShadowDungeon => unlock.ID is 1 or 15 or 18,
        UnlockType.Pet => false,
        _ => true,
    };

    /// <summary>It stays among the news until the world has heard that the player knows of it.</summary>
    private static bool WasShown(Unlock unlock) => ARequest.Requests.Any(request => request is UnlockFeatureRequest told && told.Unlock == unlock);
}

/// <summary>What a celebration is about.</summary>
public record SpecialScreenProperties : IScreenProperties
{
    public static SpecialScreenProperties Properties { get; } = new();

    public UnlockType UnlockedFeature { get; init; }
    public int UnlockIndex { get; init; }
    public int AchievementIndex { get; init; }
    public long[] RewardData { get; init; } = [];
    public ScreenType SourceScreenType { get; init; }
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
