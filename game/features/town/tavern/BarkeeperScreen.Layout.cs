using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BarkeeperScreen
{
    private const int MostBeers = 11;

    private readonly Image _face = new();
    private readonly Caption _title = new Caption("", 46).ToLeft(), _eventName = new Caption("", 42).ToLeft();
    private readonly Paragraph _words = new("", 32), _eventText = new();
    private readonly Scroller _wordsView, _eventView;
    private readonly Icon[] _beers = [.. Enumerable.Range(0, MostBeers).Select(_ => new Icon(Sign.Tavern, 54))];
    private readonly Note _count = new();
    private readonly MainButton _drink = new("", Sign.Tavern), _ok = new("ok");
    private readonly IngameEventPanel _events = new();
    private readonly RewardTrackPanel _track = new();
    private readonly Tool _close = new(Sign.Close);
    private readonly Node _news = new() { Name = "news" };

    private BarkeeperLine _line = new(SpecialEvent.None, 1, 1, 1, 1);
    private PlacedDialog _dialog = null!;

    public BarkeeperScreen() => (_wordsView, _eventView) = (new Scroller(_words), new Scroller(_eventText));

    /// <summary>He and his beer at the left. While something is on, there is a second half that tells of it.</summary>
    protected override Node BuildLayout()
    {
        var parchment = new Parchment(
            new PictureFrame(_face).At(66, 66, 250, 250), _title.At(352, 66, 470, 60), _wordsView.At(352, 132, 470, 400),
            _count.At(66, 580, 400, 44), _drink.At(66, 700, 756, 116).OnClick(Drink), _ok.At(66, 700, 756, 116).OnClick(OnCloseClicked));
        for (int i = 0; i < MostBeers; i++) parchment.With(_beers[i].At(66 + i * 64, 624));
        _news.AddChild(new Image { Color = Dye.Brass.WithAlpha(130) }.At(868, 66, 3, 748));
        _news.AddChild(_events.At(914, 66, 740, 104));
        _news.AddChild(_eventName.At(914, 196, 740, 56));
        _news.AddChild(_eventView.At(914, 262, 724, 552));
        _news.AddChild(_track.At(914, 262, 740, 560));
        _news.Rect.Stretch();
        _events.OnChoice = ShowEvent;
        _track.Shown = false;
        return _dialog = Dialog.Large(parchment.With(_news, _close.OnClick(OnCloseClicked))).OfScene();
    }

    private void ShowFace() => _face.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.BarkeeperPortraitSprite;

    private void Arrange(bool hasNews)
    {
        _news.SetActive(hasNews);
        float width = hasNews ? 1720 : 888;
        _dialog.Widen(width);
        _close.At(width - 60, -30);
        ShowEvent(EventIconType.None);
    }

    private void ShowBeer()
    {
        bool canDrink = Tavern.CanDrink, isFree = Tavern.MaxBeer >= MostBeers && Tavern.BeerBought == 0 || Tavern.IsFreeBeerEvent;
        _drink.TextID = isFree ? "buy_beer_ok_free" : "buy_beer_ok_paid";
        _drink.Interactable = !IsAsking;
        _drink.Shown = canDrink;
        _ok.Shown = !canDrink;
        _count.Values = [[Tavern.BeerBought.ToNumberString(), ((long)Tavern.MaxBeer).ToNumberString()]];
        _count.TextID = "beer_offer_bottom_line";
        for (int i = 0; i < MostBeers; i++)
        {
            _beers[i].Shown = i < Tavern.MaxBeer;
            // What has been drunk is gone.
            _beers[i].IsFaded = i < Tavern.BeerBought;
        }
        _title.TextID = _line.TitleID(GameModel, State);
        _words.Text = _line.Words(GameModel, State, Hint);
    }

    private string Hint => !CanEnterSpecialDungeon ? ""
        : Tavern.BeerBought >= Tavern.MaxBeer ? LocaProvider.Localize("barkeeper_dot_hint_depleted")
        : GameModel.Dungeons.Status is DungeonStatus.None or DungeonStatus.DungeonCompleted
            && State != BarkeeperState.Busy ? LocaProvider.Localize("barkeeper_dot_hint") : "";

    private void ShowEvent(EventIconType type)
    {
        bool isNone = type == EventIconType.None;
        bool isTrack = type is EventIconType.RewardTrackSummer || type is EventIconType.RewardTrackEaster && Restrictions.HasPets(GameModel);
        _eventName.TextID = isNone ? "barkeeper_news" : IngameEventLocaHelper.GetEventNameKey(type);
        _eventText.Text = isNone ? LocaProvider.Localize("barkeeper_news_text") : DescribeEvent(type);
        _eventView.Shown = !isTrack;
        _track.Shown = isTrack;
        ShowTrack();
    }

    private void ShowTrack()
    {
        if (_track.Node.ActiveSelf) _track.Setup(GameModel.RewardTrack, GameModel.Players.Own);
    }
}
