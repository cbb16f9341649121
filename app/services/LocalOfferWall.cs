using VantorGames.Art.Cinema;
using VantorGames.Core.Loca;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.World.Features;

namespace VantorGames.App.LocalServices;

/// <summary>The offer wall of the local world. Its tasks are the shops' commercials, which run in the game's own video player.</summary>
/// <param name="token">Whoever starts it must know this.</param>
internal sealed class LocalOfferWall(Films films, RewardDesk world, string token, Func<bool> isAtHome) : IOfferWall
{
    private static readonly Sign[] Signs = [Sign.WeaponShop, Sign.MagicShop, Sign.Stable];

    private bool _isStarted;
    private Action? _reward;

    public event Action<Action?>? AdChanged;
    public event Action? AdFinished;
    public event Action<string>? Failed;

    public void Start(string securityToken) => _isStarted = securityToken == token;

    public void RequestOffers(string userID)
    {
        if (_isStarted) AdChanged?.Invoke(isAtHome() ? () => Open(userID) : null);
        else Failed?.Invoke("It has not been started with its token.");
    }

    /// <returns>False in a world for which it has no offers.</returns>
    public bool Open(string userID)
    {
        if (!isAtHome()) return false;
        var sheet = new Sheet(() => AdFinished?.Invoke());
        Advertiser[] shops = Enum.GetValues<Advertiser>(), unseen = Array.FindAll(shops, shop => world.IsOffered(userID, (int)shop));
        Node[] offers = [.. shops.Select(shop => Offer(shop, unseen.Contains(shop), () => Watch(shop)))];
        // Most players begin at the top, so that film is painted while they read.
        if (unseen is [var first, ..]) films.Prepare(first, static () => { });
        sheet.Show(Dialog.Middle("dealer_offer_wall", [new Paragraph("offer_wall_text"), new Tray().Holding(offers)],
            new WoodButton("offer_wall_leave").OnClick(sheet.Leave)).About(Sign.Video));
        return true;

        void Watch(Advertiser shop)
        {
            // The wall stays, and can be left, until the film is painted.
            films.Prepare(shop, () => sheet.End(() =>
            {
                AdFinished?.Invoke();
                Play(shop, userID);
            }));
        }
    }

    private static Line Offer(Advertiser shop, bool isOffered, Action watch)
    {
        var button = new WoodButton(isOffered ? "offer_wall_watch" : "offer_wall_seen")
        {
            Hindrance = isOffered ? "" : LocaProvider.Localize("offer_wall_tomorrow")
        };
        return new Line(
            new Icon(Signs[(int)shop], 84),
            new Label(Films.TextID(shop, "name")).Grows(),
            new Caption { Text = $"{Artwork.InText(Sign.Mushroom)} {VideoRules.MushroomsOfOffer}" }.Wide(110),
            button.Sized(240, 100).OnClick(() =>
            {
                (button.TextID, button.Interactable) = ("offer_wall_loading", false);
                watch();
            }));
    }

    /// <summary>Only a film that runs to its end counts.</summary>
    private void Play(Advertiser shop, string userID)
    {
        var (player, address) = (ScreenManager.Instance!.VideoPlayerUI!.Player, Films.AddressOf(shop));
        player.Ended -= _reward;
        _reward = () =>
        {
            if (player.Address.StartsWith(address, StringComparison.Ordinal)) world.RewardOffer(userID, (int)shop);
        };
        player.Ended += _reward;
        new PlayVideoAction(address, new ExecuteActionAction(static () =>
        {
            PollingSystem.Poll(force: true);
            // At once and with the catalog that is known: a request might get lost, and leave the player before an empty screen.
            new OpenScreenAction<NullScreenProperties>(ScreenType.InAppPurchase, NullScreenProperties.Properties, position: ScreenPosition.Left)
                .Execute();
        })).Execute();
    }
}
