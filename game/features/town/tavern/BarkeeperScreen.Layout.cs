/*
 * Builds the barkeeper's dialog: the talk and the mugs in one half, the events in the other. The
 * orientation is read while the controls and the layout are made. BuildLayout also sets _dialog,
 * so it must run before the dialog's width can be changed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BarkeeperScreen
{
    /// <summary>
    /// Limits the mugs that can be drawn, and also serves ShowBeer as the MaxBeer from which the
    /// first beer is free, so a change here touches the price too.
    /// </summary>
    private const int MostBeers = 11;

    private readonly Image _face = new();
    private readonly Ribbon _title = new();
    private readonly Caption _eventName = new Caption().ToLeft();
    private readonly Paragraph _words = new("", ScreenManager.IsPortrait ? Sizes.Note : Sizes.Body), _eventText = new();
    private readonly Icon[] _beers = [.. Enumerable.Range(0, MostBeers).Select(_ => new Icon(Sign.Tavern, ScreenManager.IsPortrait ? 40 : 56))];
    private readonly Note _count = new();
    /// <summary>
    /// ShowBeer shows just one of the two, depending on whether another beer can be drunk.
    /// </summary>
    private readonly MainButton _drink = new("", Sign.Tavern) { WorksWhenTooDear = true }, _ok = new("ok");
    private readonly IngameEventPanel _events = new();
    private readonly RewardTrackPanel _track = new RewardTrackPanel().Hidden();
    private readonly Column _news = new();
    private Dialog _dialog = null!;

    /// <summary>He and his beer in one half. While something is on, a second half tells of it.</summary>
    protected override Node BuildLayout()
    {
        _events.OnChoice = ShowEvent;
        float face = ScreenManager.IsPortrait ? 190 : 340;
        var mugs = new Line([.. _beers]).Apart(ScreenManager.IsPortrait ? 0 : Gap.Sign);
        var talk = new Line(new PictureFrame(_face).Sized(face, face), new Scroller(_words).Grows()).Apart(Gap.Group).AtTop();
        var beer = new Column(talk.Grows(), new Tray().Holding(Pair(_count, mugs)));
        // Pair would set the name above the signs when not upright; here the signs come first.
        Node[] head = ScreenManager.IsPortrait ? [Pair(_eventName.Wide(380), _events)] : [_events, _eventName];
        // The text and the track share this place, and ShowEvent shows one of them at a time.
        _news.With(head).With(new Scroller(new Column(_eventText, _track)));
        return _dialog = Dialog.Large(_title, [new Halves(beer, _news)], _drink.OnClick(Drink), _ok.OnClick(OnCloseClicked)).OfScene();
    }

    /// <summary>A name above its signs, or before them where height is scarce.</summary>
    private static Component Pair(Component name, Component signs) =>
        ScreenManager.IsPortrait ? new Line(name, signs.Grows()) : new Column(name, signs);
}
