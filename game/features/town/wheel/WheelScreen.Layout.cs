/*
 * Builds the wheel's tent and the board below it, and holds the helpers that keep the moving parts
 * in place. BuildLayout sets the wide arrangement, and LayOutUpright moves or hides parts of it
 * for a portrait page. Prize icons are children of the wheel and turn with it, while the bird and
 * the host stand beside it. KeepLabelsUpright and SlideHost make one correction or step per call,
 * so they have to be called again and again while something moves.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WheelScreen
{
    private const float WheelX = 1010, WheelY = 716, WheelSize = 900, PrizeDistance = 300, PrizeSize = 168;
    // Upright the host looks out beside the wheel, and gets out of its way while it turns.
    private const float HostWay = 650, HostLeavingSpeed = 1000, HostReturningSpeed = 2500;

    private readonly Image _disc = new() { TakesHits = true }, _bird = new(), _host = new(), _table = new(), _candles = new();
    private readonly Image[] _chickens = [new() { IsMirrored = true }, new()];
    private readonly Group _hostPlace = new();
    private readonly WheelSpinner _wheel = new();
    private readonly Image[] _wheelIcons = [.. Enumerable.Range(0, WheelSpinner.FieldCount).Select(_ => new Image { PreserveAspect = true })];
    /// <summary>
    /// One badge per field, at the same index as its icon in _wheelIcons.
    /// </summary>
    private readonly Badge[] _eventBonusLabels = [.. Enumerable.Range(0, WheelSpinner.FieldCount).Select(_ => new Badge(Dye.Fir))];
    private readonly Node _prizeSpawn = new() { Name = "prize" };
    private readonly Purse _luckyCoins = new(Sign.LuckyCoin);
    private readonly Note _luckyCoinCost = new Note().Centered();
    private readonly WoodButton _calendar = new("calendar_name", Sign.Calendar);
    private readonly Label _countText = new Label().Centered(), _noMoreSpins = new Paragraph("wheel_tomorrow").Centered();
    private readonly MainButton _spinButton = new();
    private readonly ToolTip _spinToolTip = new() { ToolTipTextID = "wheel_turns_info", Updateable = true };
    private readonly Board _foot = new();
    private Backdrop _tent = null!;

    /// <summary>The wheel and its owner, as they stand in the tent, and a board with what a turn costs.</summary>
    protected override Node BuildLayout()
    {
        _wheel.With(_disc.Fill());
        foreach (var (field, icon) in _wheelIcons.Index())
        {
            // Each is upright when its field is at the top.
            float end = WheelSpinner.GetWheelEndPosition(field);
            // Places the icon on a circle around the wheel's centre, with the angle counted from
            // the top. For 90 degrees, sine 1 and cosine 0 give x = 450 + 300 = 750 and y = 450,
            // straight to the right.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(end));
            _wheel.With(icon.Around(WheelSize / 2 + sin * PrizeDistance, WheelSize / 2 - cos * PrizeDistance, PrizeSize)
                .With(_eventBonusLabels[field].At(PrizeSize / 2 - 26, PrizeSize - 20)));
            // Cancels the wheel's own turn when it stops at this field's end position: end - end =
            // 0.
            icon.Rect.Turn = -end;
        }
        // The bird is the wheel's stopper but not its child, or it would turn along with it.
        _wheel.SetStopper(_bird.At(WheelX - 90, 140, 180, 240).Rect);
        // Below the field that has won, and the badge on it.
        _prizeSpawn.Rect.PlaceAt(WheelX, WheelY - 116, 0, 0);
        _spinButton.Node.Add(_spinToolTip);
        _luckyCoins.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize("promo_coins_plural", LuckyCoinsSprite) });
        _noMoreSpins.VerticalAlign = VerticalAlign.Middle;
        _tent = new Backdrop(_candles, _wheel.Around(WheelX, WheelY, WheelSize), _bird, _hostPlace.Fill().With(_host), _table,
            _chickens[0].At(470, 1120, 200, 240), _chickens[1].At(2110, 1090, 170, 204), _prizeSpawn)
        { KeepsSizeUpright = true };
        // The spin button and the note that there are no more spins take the same spot on the
        // board, so only one should be visible at a time.
        return new Stage(
            _tent,
            new Signboard(Sign.Wheel, "wheel_title"), new ExitButton(),
            _calendar.At(2090, 38, 310, 96).OnClick(OnCalendarClicked),
            _foot.At(1090, 1238, 1220, 160).With(
                _luckyCoins.At(44, 28, 270, 60), _luckyCoinCost.At(34, 87, 290, 40), _countText.At(340, 50, 290, 60),
                _spinButton.At(650, 20, 530, 120).OnClick(OnSpinClicked), _noMoreSpins.At(650, 30, 530, 100)));
    }

    /// <summary>The page shows the left of the tent, where the wheel is. The switch in the bar leads to the calendar.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _tent.Aim = -0.96f;
        // These have no room on the narrow page, and SetBottomContent already offers the way to
        // the calendar.
        _calendar.Shown = _candles.Shown = _chickens[0].Shown = false;
        _chickens[1].At(1290, 1040, 190, 228);
        _foot.AboveBar(1248);
        _luckyCoins.At(32, 24, 220, 60);
        _luckyCoinCost.At(262, 36, 230, 40);
        _countText.At(40, 82, 440, 48).ToLeft();
        _spinButton.At(500, 20, 420, 120);
        _noMoreSpins.At(500, 30, 420, 100);
    }

    protected override void SetBottomContent(FramePanel framePanel) =>
        framePanel.AddBottomSwitch(IconProvider.WheelIcon, IconProvider.CalendarIcon, DualButton.Side.Left, null, OnCalendarClicked);

    private void ShowHost(Sprite? picture)
    {
        _host.Sprite = picture;
        // In portrait he stands on the other side of the picture, so he is mirrored and gets a
        // fixed place; in landscape AsPainted sets it.
        _host.IsMirrored = ScreenManager.IsPortrait;
        if (ScreenManager.IsPortrait) _host.At(419, 841, 426, 535);
        else _host.AsPainted();
    }

    /// <summary>
    /// A badge inherits the turns of its icon and of the wheel, so it takes the opposite of both.
    /// With the wheel at 30 and the icon at -90 it gets -30 + 90 = 60, and the three add up to 0.
    /// As the wheel's turn changes, this must be repeated; hidden badges are skipped.
    /// </summary>
    private void KeepLabelsUpright()
    {
        for (int field = 0; field < WheelSpinner.FieldCount; field++)
            if (_eventBonusLabels[field].Shown) _eventBonusLabels[field].Rect.Turn = -_wheel.Rect.Turn - _wheelIcons[field].Rect.Turn;
    }

    private void SlideHost()
    {
        // Negative while the wheel spins, positive otherwise, and scaled by the frame's time. The
        // way of 650 takes about 0.65 s going and 0.26 s coming back.
        float step = (_wheel.IsSpinning ? -HostLeavingSpeed : HostReturningSpeed) * Clock.SmoothDelta;
        _hostPlace.Rect.Position = new Vector2(Math.Clamp(_hostPlace.Rect.Position.X + step, -HostWay, 0));
    }
}
