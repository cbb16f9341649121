namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What a link from outside the game opens. Most places need a player.</summary>
public sealed record DeepLinkAction(Func<string, ACommand?> CommandFunc, bool IsLoginRequired);

/// <summary>Links from outside the game ("./play --link=guild") name a place in it. Each waits until the player can go there.</summary>
public static class DeepLinkHandler
{
    private const string DeepLinkQueryVar = "link";

    private static Uri? _deepLink;

    /// <summary>The first key that the link begins with counts.</summary>
    public static OrderedDictionary<string, DeepLinkAction> LinkActions { get; } = new()
    {
        ["deal"] = ForPlayers(() => new OpenDealerCommand()),
        ["town"] = ForPlayers(() => new OpenTownCommand()),
        ["tavern"] = ForPlayers(() => new OpenTavernCommand(forceOpenTavern: true)),
        ["barkeeper"] = ForPlayers(() => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false))),
        ["arena"] = ForPlayers(() => new OpenArenaCommand(ScreenType.Arena)),
        ["weaponshop"] = ForPlayers(() => new OpenShopCommand(ShopType.Weapon, shopOnly: true)),
        ["magicshop"] = ForPlayers(() => new OpenShopCommand(ShopType.Magic, shopOnly: true)),
        ["stable"] = ForPlayers(() => new OpenStableCommand(forceStable: true)),
        ["dungeon"] = ForPlayers(() => new OpenDungeonsOverviewCommand()),
        ["fortress"] = ForPlayers(() => new OpenFortressCommand(forceFortress: true)),
        ["guild"] = ForPlayers(() => new OpenOwnGuildCommand()),
        ["mail"] = ForPlayers(() => new OpenInboxCommand { ForceInbox = true }),
        ["wheel"] = ForPlayers(() => new OpenWheelCommand(ScreenType.Wheel)),
        ["speed"] = new(_ => BeginOnSpeedWorld(), IsLoginRequired: false),
    };

    public static bool HasDeepLink => Link != null;

    private static Uri? Link => PushServiceManager.DynamicLink ?? _deepLink;
    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>Takes the link that the game was started with, and on a mobile device those that come later.</summary>
    public static void Setup()
    {
        Log.Info("DeepLinkHandler INIT!");
        var window = GameLoop.Current.Window;
        window.LinkOpened -= OnDynamicLink;
        if (DeviceInfo.IsMobile) window.LinkOpened += OnDynamicLink;
        if (!AppParameters.HasParam(DeepLinkQueryVar)) return;
        // The server is told the whole address of a page, with the campaign that it may name.
        bool isInAddress = URLInfo.PageAddress.Contains($"{DeepLinkQueryVar}=", StringComparison.Ordinal);
        string place = AppParameters.GetString(DeepLinkQueryVar, "");
        OnDynamicLink(isInAddress ? URLInfo.PageAddress : $"{WebConstants.ContentPath}?{DeepLinkQueryVar}={place}");
        // Once: a restart of the game does not follow it again.
        AppParameters.Remove(DeepLinkQueryVar);
    }

    /// <summary>The game was opened with a link. What is no address changes nothing.</summary>
    public static void OnDynamicLink(string url)
    {
        Log.Info($"DeepLink received: '{url}'");
        if (Uri.TryCreate(url, UriKind.Absolute, out var link)) _deepLink = link;
        else Log.Warning($"Ignoring non absolute DeepLink '{url}'");
    }

    public static void ResetDeepLink() => _deepLink = PushServiceManager.DynamicLink = null;

    /// <summary>Where the link leads, if there is one that can be followed now.</summary>
    public static ACommand? GetDeepLinkCommand(ACommand? defaultCommand)
    {
        if (Link is not { } link) return defaultCommand;
        Log.Info($"Try to find DeepLink action for '{link.OriginalString}'...");
        string? content = link.IsAbsoluteUri ? GetContent(link) : null;
        if (content != null) Log.Info($"{(link.Query.Length == 0 ? "Deeplink (from URL)" : "DeepLink (from query)")} is '{content}'");
        bool hasPlayer = Model.Server.IsConnected && Model.Players.Own.ID > 0;
        if (hasPlayer && content != null) new AccountDeepLinkRequest(link.OriginalString).Execute();
        if (string.IsNullOrEmpty(content))
        {
            Log.Warning("DeepLink: Failed to extract content!");
            ResetDeepLink();
            return defaultCommand;
        }
        bool staysPending = false;
        foreach (var (key, action) in LinkActions)
        {
            if (!content.StartsWith(key, StringComparison.OrdinalIgnoreCase)) continue;
            staysPending = true;
            if (action.IsLoginRequired && !(hasPlayer && Model.Server.AllowsGameplay)) break;
            Log.Info($"DeepLink: Found key '{key}'. Execute action...");
            if (action.CommandFunc(content) is not { } command) continue;
            ResetDeepLink();
            // At the login the link leads into the game, and whoever the arena turns away would stay outside.
            return command is OpenArenaCommand { TurnsAway: true } ? defaultCommand ?? command : command;
        }
        Log.Info("DeepLink: No matching action found");
        if (!staysPending) ResetDeepLink();
        return defaultCommand;
    }

    /// <summary>
    /// What follows the last slash ("harnock://guild" has no path), or in a query what stands behind "link=". Nothing for a query without it.
    /// </summary>
    private static string? GetContent(Uri link)
    {
        if (link.Query.Length == 0) return link.OriginalString[(link.OriginalString.LastIndexOf('/') + 1)..];
        foreach (string part in link.Query.TrimStart('?').Split('&'))
            if (part.HasPrefix($"{DeepLinkQueryVar}=")) return Uri.UnescapeDataString(part[(DeepLinkQueryVar.Length + 1)..]);
        return null;
    }

    private static RegisterNewPlayerCommand? BeginOnSpeedWorld() =>
        Array.Find(Model.Config?.servers ?? [], world => world.t == GameWorldType.Speed) is { } world
            ? new RegisterNewPlayerCommand("deeplink:speed", randomize: true, setNameTo: "", world.d) : null;

    private static DeepLinkAction ForPlayers(Func<ACommand> make) => new(_ => make(), IsLoginRequired: true);
}
