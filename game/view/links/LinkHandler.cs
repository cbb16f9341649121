using System.Text;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Where the links in the texts of the game lead. Each has an id, which is a word or a kind with its target, as in "showplayer:Anna".
/// </summary>
public static class LinkHandler
{
    private const string PageFolder = "/legal" + WebConstants.DirInApp;
    private const int LongestAddressInLine = 50, LineLength = 45;

    // They get what is written on the link.
    private static readonly Dictionary<string, Action<string>> Words = new()
    {
        ["passwordrecovery"] = _ => new ForgotPasswordCommand(Forgetful, showForgotDirectly: true).Execute(),
        ["importcharacters"] = _ => new ImportVantorStorageAccountsAction(StartSsoAccountImport, importSilently: false).Execute(),
        ["questing"] = _ =>
        {
            if (Model.GameStateMachine.ActionStatus == ActionStatus.Questing) new OpenAdventureCommand().Execute();
        },
        ["work"] = _ => new OpenCityGuardCommand().Execute(),
        ["manual"] = _ => OpenInLanguage(Model.Config?.link_manual),
        ["forum"] = _ => OpenInLanguage(Model.Config?.link_forum),
        ["support"] = _ => Support.Contact(),
        ["cookie"] = _ => OpenCookieDialog(),
        ["server"] = VisitWorld,
        ["privacy"] = _ => OpenLegalUrl("privacy"),
        ["tos"] = _ => OpenLegalUrl("terms"),
        ["imprint"] = _ => OpenLegalUrl("imprint"),
        ["cancellation"] = _ => OpenLegalUrl("cancellation"),
    };

    // They get what follows the kind.
    private static readonly Dictionary<string, Action<string>> Kinds = new()
    {
        ["url"] = JavaScriptCalls.OpenURL,
        ["urlc"] = OpenUrlWithConfirmation,
        ["id"] = index => Follow(LinkCreator.GetIndexedLink(index), JavaScriptCalls.OpenURL),
        ["idc"] = index => Follow(LinkCreator.GetIndexedLink(index), OpenUrlWithConfirmation),
        ["showplayer"] = name => ShowPlayer(FirstPart(name)),
        ["sendpm"] = name => WriteTo(FirstPart(name)),
        ["showguild"] = name => new ShowGuildCommand(FirstPart(name)).Execute(),
        ["showcoa"] = arms => new OpenOwnGuildCommand { SuggestedCOA = new COA(FirstPart(arms)) }.Execute(),
    };

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>Who is about to be removed, else whoever plays or has just been sent out.</summary>
    private static PlayerData? Forgetful =>
        ScreenManager.Instance is { CurrentDialogType: ScreenType.RemoveLoginDialog } ? PlayerSelectScreen.LastClickedPlayer
        : Model.Server.IsConnected ? new() { Name = Model.Players.Own.Name, Server = Model.Server.CurrentServerDomain }
        : PlayerPrefHandling.FindAutoLoginPlayer() ?? PlayerSelectScreen.LastClickedPlayer;

    /// <param name="payload">What is written on the link.</param>
    public static void HandleLinkClick(string linkID, string payload)
    {
        if (Words.TryGetValue(linkID, out var open)) open(payload);
        else HandleMultiPartLinkClick(linkID.Split(':'), linkID);
    }

    public static void HandleMultiPartLinkClick(string[] parts, string fullLink)
    {
        if (!Kinds.TryGetValue(parts[0], out var open)) Log.Warning($"Unhandled multipart link type: {parts[0]}");
        else if (parts is [_, { Length: > 0 }, ..]) open(fullLink[(parts[0].Length + 1)..]);
    }

    public static void StartSsoAccountImport(int importableAccountsInVantorStorage) =>
        new SsoImportAccountsAction(importSilently: false, connectedMethodsOnly: false, null, importableAccountsInVantorStorage).Execute();

    /// <summary>The page on every device: the chats know only players who have got in.</summary>
    public static void OpenSupport() => Follow(Support.SupportAddress, JavaScriptCalls.OpenURL);

    public static void OpenCookieDialog() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "cookie_delete_title",
        ContentTextID = "cookie_delete_text",
        ForceShowCancelButton = true,
        OKAction = JavaScriptCalls.DeleteCookie,
    }).Execute();

    /// <summary>A page of the operator in the player's language, or else in English.</summary>
    public static void OpenLegalUrl(string type)
    {
        string language = LocaProvider.CurrentLanguage switch
        {
            "" => "en",
            not "de" when type == "privacy" => "en",
            "pt-br" => "pt",
            var spoken => spoken,
        };
        string page = $"{Model.Config?.resource_directory}{PageFolder}{type}_";
        new OpenHTMLDialogAction($"{page}{language}.html", $"{page}en.html").Execute();
    }

    /// <summary>Shows an address from a stranger whole before it is opened.</summary>
    public static void OpenUrlWithConfirmation(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || HostOf(address) is not { } host) return;
        if (WebConstants.IsOnlyInGame(url))
        {
            JavaScriptCalls.OpenURL(url);
            return;
        }
        // Capitals tell apart what looks alike in small letters.
        string opened = address.Scheme is not ("http" or "https")
            ? host == address.Host ? address.AbsoluteUri : address.AbsoluteUri.Replace(address.Host, host)
            : $"{address.Scheme}://{host.ToUpperInvariant()}{(address.IsDefaultPort ? "" : $":{address.Port}")}{address.PathAndQuery}"
                + $"{address.Fragment}";
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "open_link_confirmation_title",
            Sign = Sign.World,
            ContentTextID = "open_link_confirmation_text",
            ContentTextValues = [LinkCreator.ToLinkText(InLines(opened))],
            ForceShowCancelButton = true,
            OKPointerDownAction = () => JavaScriptCalls.OpenURL(opened),
        }).Execute();
    }

    /// <summary>Foreign letters can look like others, so they are written as the network writes them. Nothing for a host that cannot exist.</summary>
    private static string? HostOf(Uri address)
    {
        try
        {
            string host = Ascii.IsValid(address.Host) ? address.Host : address.IdnHost;
            if (Ascii.IsValid(host)) return host;
        }
        catch (UriFormatException)
        {
            // It has letters that no name may have.
        }
        Log.Warning("A link leads to a host that cannot exist.");
        return null;
    }

    private static string InLines(string address) =>
        address.Length <= LongestAddressInLine ? address : string.Join('\n', address.Chunk(LineLength).Select(line => new string(line)));

    private static string FirstPart(string target) => target.Split(':')[0];

    private static void Follow(string target, Action<string> open)
    {
        if (target.Length > 0) open(target);
    }

    private static void OpenInLanguage(string? address) =>
        Follow(address?.Replace("%language%", LocaProvider.CurrentLanguage) ?? "", JavaScriptCalls.OpenURL);

    /// <summary>A second click on the same name leads to its bearer.</summary>
    private static void WriteTo(string name)
    {
        if (PanelManager.Instance?.ChatPanel is not { } chat) return;
        string address = $"@{name} ";
        if (chat.Input == address)
        {
            ShowPlayer(ChatPanel.DecodeSpaces(name));
            chat.Input = "";
            return;
        }
        chat.IsVisible = true;
        chat.Input = address;
    }

    private static void ShowPlayer(string name) => new OpenRankingForPlayerCommand(name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();

    /// <summary>Texts of players may hold such a link too, so it leads only to worlds that the configuration knows.</summary>
    private static void VisitWorld(string domain)
    {
        // A second click would take the visited world for the home to come back to.
        if (ARequest.IsRequestInProgress(RequestNames.GetServerVersion)) return;
        domain = domain.Replace("https://", "");
        if (Model.Config?.GameWorldIDs.ContainsKey(domain) != true)
        {
            Log.Warning($"Nobody knows a world at '{domain}'.");
            return;
        }
        // A temporary server would end the session in the world that one plays in.
        if (domain == Model.Server.CurrentServerDomain) Model.Server.RemoveTempServer();
        else Model.Server.SetTempServerValues(new ServerParams([], "", "", domain));
        new GetServerVersionRequest { ResponseAction = OnGotServerVersion }.Execute();
    }

    private static void OnGotServerVersion(Response response)
    {
        if (!response.Success) Model.Server.RestoreLastServerValues();
        else if (Model.Server.IsPreLaunch) new OpenServerStartOverlayScreen().Execute();
        else new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
