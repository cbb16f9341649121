namespace VantorGames.HarnockAndZindle.View;

/// <param name="AfterScreenOpenedAction">The town tries it first.</param>
public sealed record TownScreenProperties(AUIAction? AfterScreenOpenedAction = null) : IScreenProperties;

/// <param name="FollowAction">Where the player goes when he leaves the calendar.</param>
public sealed record CalendarScreenProperties(AUIAction? FollowAction = null) : IScreenProperties;

public sealed record ShopScreenProperties(ShopType ShopType) : IScreenProperties;

/// <summary>Whom the player wants to see in the tavern.</summary>
public sealed record TavernScreenProperties : IScreenProperties
{
    public static TavernScreenProperties NoPopups { get; } = new();
    public static TavernScreenProperties WithCityGuard { get; } = new() { OpenCityGuardScreen = true };
    public static TavernScreenProperties WithQuestGiver { get; } = new() { OpenQuestGiverScreen = true };
    public static TavernScreenProperties WithBarkeeper { get; } = new() { OpenBarkeeperScreen = true };
    public static TavernScreenProperties WithShellGamer { get; } = new() { OpenShellgamerScreen = true };

    public bool OpenQuestGiverScreen { get; private init; }
    public bool OpenCityGuardScreen { get; private init; }
    public bool OpenBarkeeperScreen { get; private init; }
    public bool OpenShellgamerScreen { get; private init; }
}

/// <param name="ForceStandardView">The track of rewards stays closed.</param>
public sealed record BarkeeperScreenProperties(bool ForceStandardView) : IScreenProperties;

public enum InboxScreenMode { None = 0, Inbox = 1, Battles = 2, Friends = 3, ToggleBattlesAndFriends = 4 }

public sealed record InboxScreenProperties(InboxScreenMode Mode) : IScreenProperties;

public enum MailScreenMode { None = 0, Create = 1, Reply = 2, Read = 3, Sent = 4, Empty = 5 }

public sealed record MailScreenProperties(MailScreenMode Mode, Message? Message) : IScreenProperties;

/// <summary>A page from the web, another one if there is none, or a text.</summary>
public sealed record HTMLDialogProperties(string URL = "", string FallbackURL = "", string PlainText = "") : IScreenProperties;

public sealed record VideoPlayerProperties(string VideoAssetPath, AUIAction? FollowAction) : IScreenProperties;

/// <summary>A thing on its way to the anvil.</summary>
/// <param name="TargetArea">What the blacksmith shall do.</param>
public sealed record BlackSmithActionDialogScreenProperties(Item Item, DragDropArea SourceArea, int SourceSlot, DragDropArea TargetArea) : IScreenProperties
{
    public Action? OnSuccess { get; init; }
}
