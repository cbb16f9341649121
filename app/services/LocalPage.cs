/*
 * Answers the calls that the game makes to its surrounding web page. Invoke matches a function
 * name together with its arguments: calls that need a result are settled there, and the rest go to
 * Perform, after which the result is 0. Stored values and the consent live in the preferences, and
 * a change is saved at once. A loaded value comes back through LocalStorageLoaded and not as a
 * result, so the listener must be attached before the load.
 */
using System.Text.Json;
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World.Web;

namespace VantorGames.App.LocalServices;

/// <summary>
/// Stands for the web page round the game. Its address carries the game's start parameters, its storage is a file, and its videos,
/// offer wall and support chat are the local ones.
/// </summary>
internal sealed class LocalPage(GameLoop game, IPreferences memory, LocalReports reports, LocalVideos videos, LocalOfferWall wall,
    LocalSupportChat chat)
    : IHostingPage
{
    /// <summary>
    /// The prefix keeps keys chosen by the game apart from other preferences, the consent among
    /// them.
    /// </summary>
    private const string StoragePrefix = "page.storage.", ConsentKey = "page.consent";

    public event Action<string>? LocalStorageLoaded;

    /// <summary>
    /// Worked out once, when the page is made, so a start parameter that is removed after that
    /// still stands here. With no matching parameter the address ends in "/?".
    /// </summary>
    public string Address { get; } = $"{WebConstants.Https}{Installation.LocalContentHost}/?" + string.Join('&',
        from parameter in AppParameters.Parameters
        where CommandLine.GameParameters.Contains(parameter.Key)
        select $"{parameter.Key}={Uri.EscapeDataString(parameter.Value)}");

    public string UserAgent => $"{AppInfo.ShortName} local page";

    /// <summary>The page's server tells which version of the game it has. Nothing for any other address.</summary>
    public static WebReply? Answer(WebRequest request) => request.Address.AbsolutePath == "/js/config1.php"
        ? WebReply.Answer(JsonSerializer.Serialize(new { productVersion = AppInfo.BaseVersion }))
        : null;

    public int Invoke(string name, params string[] arguments)
    {
        switch (name, arguments)
        {
            case ("hasConsent", [JavaScriptCalls.AnalyticsSection]):
                // Consent counts as given until DeleteCookie stores 0.
                return memory.Get(ConsentKey, 1);
            // Further arguments are tolerated here, while the offer wall's case wants exactly one.
            // A call with too few falls through to Perform and gets 0.
            case (ConfigHost.VideoFunction, [var mode, var userID, ..]):
                return Advertise(mode, userID) ? 1 : 0;
            case (ConfigHost.OfferWallFunction, [var userID]):
                return wall.Open(userID) ? 1 : 0;
            case (nameof(JavaScriptCalls.InitLocalStorage), _):
                return 1;
            default:
                Perform(name, arguments);
                return 0;
        }
    }

    private void Perform(string name, string[] arguments)
    {
        switch (name, arguments)
        {
            case (nameof(JavaScriptCalls.LoadFromLocalStorage), [var key]):
                // A key that was never set is answered with an empty text, so the listener hears
                // something in either case.
                game.Post(() => LocalStorageLoaded?.Invoke(memory.Get(StoragePrefix + key, "")));
                break;
            case (nameof(JavaScriptCalls.SetLocalStorage), [var key, var value]):
                memory.Set(StoragePrefix + key, value);
                memory.Save();
                break;
            case (nameof(JavaScriptCalls.UnsetLocalStorage), [var key]):
                memory.Delete(StoragePrefix + key);
                memory.Save();
                break;
            case (nameof(JavaScriptCalls.DeleteCookie), _):
                memory.Set(ConsentKey, 0);
                memory.Save();
                break;
            case (nameof(JavaScriptCalls.SetTitle), [var title]):
                game.Window.Title = title;
                break;
            case (nameof(JavaScriptCalls.PaymentRedirect), [var address]):
                game.Window.OpenAddress(address);
                break;
            case (nameof(JavaScriptCalls.ShowTextOverlay), [var text]):
                ShowText(text.Replace("<br>", "\n"));
                break;
            // Needs at least eight arguments; with fewer the call drops to the default case, and
            // no chat opens.
            case (nameof(JavaScriptCalls.ShowSupportChat), [_, var hero, var language, _, var heroID, var world, var worldID, var verified, ..]):
                chat.ShowConversation(language,
                [
                    new("player_id", "number", heroID), new("character_name", "singleline", hero), new("server_name", "singleline", world),
                    new("server_id", "number", worldID), new("language", "singleline", language), new("verified", "checkbox", verified)
                ]);
                break;
            default:
                // Arguments may be secrets.
                reports.Write("page", name);
                break;
        }
    }

    /// <summary>The game asks for videos only with the player's consent.</summary>
    private bool Advertise(string mode, string userID)
    {
        string placementID = AdNetworkConfig.GetPlacementID(PlacementType.LuckyCoins);
        // Without consent IsAvailable is false, so this has to come first.
        videos.HasConsent = true;
        // Start replaces the listener and, for another user, empties the set of ready videos. It
        // must therefore precede the question whether one is available.
        videos.Start(userID, (what, _) => reports.Write("page", $"video {what}"));
        // Asked before Show, which empties the ready videos and would turn the answer into false.
        bool isAvailable = videos.IsAvailable(placementID);
        // With "showtv" Show is called even if nothing is ready, and then reports a failure. Other
        // modes request a video when none is ready, but the result tells the state before that: a
        // first call may give 0 and a later one 1.
        if (mode == "showtv") videos.Show(placementID);
        else if (!isAvailable) videos.Request(placementID);
        return isAvailable;
    }

    private void ShowText(string text)
    {
        var sheet = new Sheet();
        sheet.Show(Dialog.Middle("page_text_title", [new Scroller(new Paragraph { Text = PlainText.From(PlainText.Original(text)) })],
            new WoodButton("cancel").OnClick(sheet.Leave),
            new MainButton("page_text_copy").OnClick(() => sheet.End(() => game.Window.Clipboard.Text = PlainText.Original(text)))));
    }
}
