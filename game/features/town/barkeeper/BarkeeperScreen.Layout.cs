namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BarkeeperScreen
{
    private const int MostBeers = 11;

    private readonly Image _face = new();
    private readonly Ribbon _title = new();
    private readonly Caption _eventName = new Caption().ToLeft();
    private readonly Paragraph _words = new("", ScreenManager.IsPortrait ? Sizes.Note : Sizes.Body), _eventText = new("", 30);
    private readonly Icon[] _beers = [.. Enumerable.Range(0, MostBeers).Select(_ => new Icon(Sign.Tavern, ScreenManager.IsPortrait ? 40 : 56))];
    private readonly Note _count = new();
    private readonly MainButton _drink = new("", Sign.Tavern) { WorksWhenTooDear = true }, _ok = new("ok");
    private readonly IngameEventPanel _eventPanel = new();
    private readonly RewardTrackPanel _rewardTrackPanel = new RewardTrackPanel().Hidden();
    private readonly Column _news = new Column().Apart(Gap.Sign);
    private readonly Line _talk = new Line().Apart(Gap.Group).AtTop();
    private Dialog _dialog = null!;

    /// <summary>He and his beer in one half. While something is on, a second half tells of it.</summary>
    protected override Node BuildLayout()
    {
        float face = ScreenManager.IsPortrait ? 190 : 280;
        var mugs = new Line([.. _beers]).Apart(ScreenManager.IsPortrait ? 0 : Gap.Sign);
        _talk.With(new PictureFrame(_face).Sized(face, face), new Scroller(_words).Grows());
        var beer = new Column(_talk.Grows(), new Tray().Holding(Pair(_count, mugs)));
        _news.With(_eventPanel, _eventName, new Scroller(new Column(_eventText, _rewardTrackPanel).Apart(Gap.Sign)));
        return _dialog = Dialog.Large(_title, [new Halves(beer, _news)], _drink.OnClick(OnDrinkClicked), _ok.OnClick(OnCloseClicked)).OfScene();
    }

    /// <summary>A name above its signs, or before them where height is scarce.</summary>
    private static Component Pair(Component name, Component signs) =>
        ScreenManager.IsPortrait ? new Line(name, signs.Grows()) : new Column(name, signs);
}
