/*
 * Holds the pieces of the arena screen and places them on the stage for the wide layout. The
 * constructor finishes the pieces that are built out of other fields, then BuildLayout sets
 * background, waiting time, fight counter, coin and the three cards in their places. The rest of
 * the class fills these same fields with data and moves some of them for an upright window.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ArenaScreen
{
    private const int StarSize = 36, CounterWidth = 500, CounterHeight = 104;

    private readonly Image _place = new();
    private readonly Node _overlays = new() { Name = "overlays" };
    private readonly EventOverlay _festival = new();
    private readonly OpponentComponent[] _opponents = [new(Dye.Royal), new(Dye.Wine), new(Dye.Fir)];
    private readonly Caption _premiumText = new("", 34), _fightsText = new("", Sizes.Note);
    private readonly Icon[] _stars = [.. Enumerable.Range(0, Arena.MaxDailyPVPFightsXP).Select(_ => new Icon(Sign.Experience, StarSize))];
    private readonly Component _wait;
    private readonly Tool _coin = new(Sign.LuckyCoin);
    private readonly SpriteFrameAnimation _coinAnimator = new() { AutoPlay = false };

    public ArenaScreen()
    {
        // A field initializer may not read another instance field, so the plate around
        // _premiumText is made here. It is kept in _wait because the upright layout moves it to
        // the bottom bar.
        _wait = Counter(_premiumText.Fill(64, 0, 16, 4), new Icon(Sign.Clock, 46).At(18, 15));
        _coin.Icon!.Sized(72, 72).Node.Add(_coinAnimator);
    }

    protected override Node BuildLayout() => new Stage(
        Ground(),
        new Signboard(Sign.Arena, "arena_title"),
        _wait.At(1254, 46, 500, 78), Fights().At(1778, 34, CounterWidth, CounterHeight),
        _coin.Tip("arena_coin").OnClick(OnCoinClicked).At(2304, 40),
        new ExitButton(),
        _opponents[0].OnColumns(0, 4, top: 180), _opponents[1].OnColumns(4, 4, top: 180), _opponents[2].OnColumns(8, 4, top: 180));

    private Backdrop Ground()
    {
        _overlays.Rect.Stretch();
        _place.Node.Add(new PictureCache());
        return new Backdrop(_place.Fill(), _overlays, _festival) { Picture = { Color = SKColors.Transparent }, Shade = 0.12f };
    }

    /// <summary>A star for each fight that has taught something today.</summary>
    private Component Fights()
    {
        var counter = Counter(_fightsText.Fill(20, 10, 20, 54));
        // Star i starts at 34 + 44 * i and is 36 wide: a tenth ends at 466 on the plate of 500, an
        // eleventh would end at 510.
        for (int i = 0; i < _stars.Length; i++) counter.With(_stars[i].At(34 + i * 44, 52));
        return counter.Tip("arena_fights_hint");
    }

    private static Component Counter(params ReadOnlySpan<Node> parts) =>
        new Image(Artwork.Part("plate")) { Kind = ImageKind.Sliced, TakesHits = true }.With(parts);
}
