/*
 * Runs rewarded videos from request to reward. Start names the user and the listener, Request has
 * a film prepared and marks the placement ready, and Show plays it and reports how it ended. The
 * ready placements share one film, which NextShop picks from the number of films shown so far.
 * Outcomes reach the game through the listener, by way of Tell.
 */
using VantorGames.Art.Cinema;
using VantorGames.Core.Loca;
using VantorGames.Core.Sounds;
using VantorGames.Engine.Video;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.World.Features;

namespace VantorGames.App.LocalServices;

/// <summary>Rewarded videos for the local world: the town's shops advertise in turn, and now and then nobody does.</summary>
internal sealed class LocalVideos(GameLoop game, Films films, RewardDesk world, Func<bool> isAtHome) : IRewardedVideos
{
    private const int OneUnfilledIn = 7;

    private static readonly Advertiser[] Shops = Enum.GetValues<Advertiser>();
    private static readonly PlacementType[] Placements = Enum.GetValues<PlacementType>()[1..];

    private readonly HashSet<string> _loading = [], _ready = [];
    private Action<VideoEvent, string>? _listener;
    private string _userID = "";
    private int _requests, _shown;

    public bool HasConsent { private get; set; }
    public bool ServesWorld => isAtHome();

    /// <summary>
    /// With three shops and four films shown, 4 % 3 picks the second shop. The choice moves on with
    /// Show, not with Request.
    /// </summary>
    private Advertiser NextShop => Shops[_shown % Shops.Length];

    public void Start(string userID, Action<VideoEvent, string> listener)
    {
        // What was ready had been checked against the former user's rewards, so it does not pass
        // to the new one.
        if (userID != _userID) _ready.Clear();
        (_userID, _listener) = (userID, listener);
    }

    public bool IsAvailable(string placementID) => _ready.Contains(placementID) && HasConsent && ServesWorld;

    public void Request(string placementID)
    {
        if (_loading.Contains(placementID)) return;
        Tell(VideoEvent.RequestStart, placementID);
        // The count comes last and rises only if the other conditions hold. Of the requests that
        // could be filled, the 7th and the 14th thus find nothing.
        if (!HasConsent || !ServesWorld || !world.WouldRewardVideo(_userID, TypeOf(placementID)) || ++_requests % OneUnfilledIn == 0)
        {
            Tell(VideoEvent.Unavailable, placementID);
            return;
        }
        // Entered before Prepare, so the callback finds it to remove even if it were to run at
        // once.
        _loading.Add(placementID);
        films.Prepare(NextShop, () =>
        {
            _loading.Remove(placementID);
            _ready.Add(placementID);
            Tell(VideoEvent.Available, placementID);
        });
    }

    public void Show(string placementID)
    {
        if (!IsAvailable(placementID))
        {
            Tell(VideoEvent.ShowFailure, placementID);
            return;
        }
        // All placements have waited for this one film.
        _ready.Clear();
        // Held fast before _shown changes NextShop, and so that the reward goes to the viewer who
        // started the film, even if Start names another meanwhile.
        var (shop, viewer, player) = (NextShop, _userID, new VideoPlayer { Volume = SoundPlayer.MainVolume });
        _shown++;
        // The film has three ways to end: leaving reports Aborted, a player error ShowFailure, and
        // running to the end Rewarded.
        var sheet = new Sheet(() => End(VideoEvent.Aborted, placementID));
        player.Prepared += player.Play;
        player.Failed += _ => sheet.End(() => End(VideoEvent.ShowFailure, placementID));
        player.Ended += () => sheet.End(() =>
        {
            // Granted before the listener hears of it and before End asks for a poll.
            world.RewardVideo(viewer, TypeOf(placementID));
            End(VideoEvent.Rewarded, placementID);
        });
        sheet.Show(CommercialView.Around(player, sheet.Leave));
        // Comes after the handlers are attached, so that neither Prepared nor Failed is missed.
        films.Prepare(shop, () => player.Prepare(Films.AddressOf(shop)));
        Tell(VideoEvent.Show, placementID);
    }

    public void ShowTestSuite()
    {
        var sheet = new Sheet();
        Node[] rows =
        [
            .. Placements.Select(placement => Sheet.Row($"{placement}",
                LocaProvider.Localize(IsAvailable(AdNetworkConfig.GetPlacementID(placement)) ? "commercial_ready" : "commercial_none")))
        ];
        sheet.Show(Dialog.Small("commercial_title", [new Tray().Holding(rows)], new MainButton("ok").OnClick(sheet.Leave)));
    }

    /// <summary>
    /// An ID that matches no placement gives the enum's default value.
    /// </summary>
    private static PlacementType TypeOf(string placementID) =>
        Array.Find(Placements, placement => AdNetworkConfig.GetPlacementID(placement) == placementID);

    /// <summary>
    /// Hide follows the outcome in each case, so a listener can rely on it to resume the game.
    /// </summary>
    private void End(VideoEvent outcome, string placementID)
    {
        Tell(outcome, placementID);
        Tell(VideoEvent.Hide, placementID);
        // The game has the focus again, as it would after an advertiser's own window.
        game.Post(static () => PollingSystem.Poll(force: true));
    }

    private void Tell(VideoEvent what, string placementID) => _listener?.Invoke(what, placementID);
}
