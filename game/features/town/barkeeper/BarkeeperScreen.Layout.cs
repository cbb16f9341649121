using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BarkeeperScreen
{
    private const int MostBeers = 11;
    private const float SealSize = 76, ButtonHeight = 120;
    private const float DialogHeightNoEvent = 560, DialogHeightEvent = 740, DialogHeightEventUpright = 880;
    private const float CounterHeight = 300, LowCounterHeight = 260;
    private const float CloseWidth = 250, CloseRim = 12, LeftOfMiddle = 22;
    // The painting of him and his counter, so large that his face fills a narrow frame.
    private static readonly SKSize CloseSize = new(1057, 370);

    private readonly Image _face = new(), _closeFace = new();
    private readonly PictureFrame _counter;
    private readonly Group _close = new Group().Hidden();
    private readonly Ribbon _title = new();
    private readonly Caption _eventName = new Caption().ToLeft();
    private readonly Paragraph _words = new("", 30), _eventText = new("", 30);
    private readonly Icon[] _beers = [.. Enumerable.Range(0, MostBeers).Select(_ => new Icon(Sign.Tavern, 40))];
    private readonly Note _count = new();
    private readonly Tray _beer = new();
    private readonly MainButton _drink = new("", Sign.Tavern) { WorksWhenTooDear = true }, _ok = new("ok");
    private readonly IngameEventPanel _eventPanel = new();
    private readonly RewardTrackPanel _rewardTrackPanel = new RewardTrackPanel().Hidden();
    private readonly Column _body = new(), _newsHalf = new Column().Apart(Gap.Sign), _news = new Column().Apart(Gap.Sign);
    private readonly Label _invitation = new("barkeeper_news_text");
    private readonly Column _talk = new(), _allNews = new Column().Apart(Gap.Group);
    private Dialog _dialog = null!;

    public BarkeeperScreen() => _counter = new(_face);

    /// <summary>
    /// He and his beer in one half; while something is on, a second half tells of it. Upright, the two take turns below the signs.
    /// The height stays the same, so that no sign moves away from under the pointer.
    /// </summary>
    protected override Node BuildLayout()
    {
        _beer.Holding(new Line(_count.Wide(0).Grows(), new Line([.. _beers]).Apart(0)));
        _closeFace.Rect.Position = new(LeftOfMiddle, 0);
        _close.With(new Mask().Fill(CloseRim).With(_closeFace.Sized(CloseSize.Width, CloseSize.Height)), Artwork.Frame("rim").Fill());
        _talk.With(_counter.High(CounterHeight), _close.Wide(CloseWidth), new Scroller(_words).Grows()).Grows();
        _news.With(_eventName, new Scroller(new Column(_eventText, _allNews, _rewardTrackPanel)).Grows()).Grows();
        if (ScreenManager.IsPortrait) _body.With(_eventPanel, _invitation, _news, _talk, _beer);
        else _body.With(new Halves(new Column(_talk, _beer), _newsHalf.With(_eventPanel, _news)).Grows());
        _body.With(_rewardTrackPanel.Way, _rewardTrackPanel.Finale);
        return _dialog = Dialog.Large(_title, [_body], _rewardTrackPanel.Points, _rewardTrackPanel.ClaimButton, _drink.OnClick(OnDrinkClicked),
            _ok.OnClick(OnCloseClicked)).OfScene();
    }

    private void SetDialogFormat(bool useEventFormat)
    {
        (_newsHalf.Shown, _dialog.Width) = (useEventFormat, useEventFormat ? Dialog.LargeWidth : Dialog.SmallWidth);
        SetHeight();
    }

    /// <summary>Where there is no button, the body takes its room.</summary>
    private void SetHeight()
    {
        float height = !_newsHalf.Shown ? DialogHeightNoEvent : ScreenManager.IsPortrait ? DialogHeightEventUpright : DialogHeightEvent;
        bool isOver = _rewardTrackPanel.Finale.Shown;
        _body.High(height + (isOver ? ButtonHeight : 0));
        // On special days he has a remark more.
        _counter.High(_newsHalf.Shown ? LowCounterHeight : CounterHeight);
        if (ScreenManager.IsPortrait) return;
        // The painting at the end of a season leaves no room below him, so what he says stands beside him.
        (_counter.Shown, _close.Shown, _talk.Axis) = (!isOver, isOver, isOver ? Axis.Horizontal : Axis.Vertical);
    }

    private void ShowNews(string heading, string text, bool isChosen)
    {
        (_eventName.Text, _eventText.Text, _eventText.Shown, _allNews.Shown) = (heading, text, text.Length > 0, !isChosen);
        if (ScreenManager.IsPortrait)
            (_news.Shown, _talk.Shown, _invitation.Shown) = (isChosen, !isChosen, !isChosen && _eventPanel.Node.ActiveSelf);
    }

    /// <summary>The seal tells which of the signs above it is.</summary>
    private static Line NewsOf(Sprite? seal, string name, string text) => new Line(
        new Image(seal) { PreserveAspect = true }.Sized(SealSize, SealSize),
        new Paragraph("", 30) { Text = $"{name.Bold()}\n{text}".TrimEnd() }.Grows()).AtTop();
}
