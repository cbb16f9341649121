namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WheelScreen
{
    private const float WheelX = 1010, WheelY = 640, WheelSize = 900, PrizeDistance = 296, PrizeSize = 118;

    private readonly Image _tent = new(), _disc = new(), _bird = new(), _host = new(), _table = new(), _chicken = new();
    private readonly WheelSpinner _spinner = new();
    private readonly Image[] _prizes = [.. Enumerable.Range(0, 10).Select(_ => new Image { PreserveAspect = true })];
    private readonly Badge[] _bonuses = [.. Enumerable.Range(0, 10).Select(_ => new Badge(Dye.Fir))];
    private readonly Node _prizeSpawn = new() { Name = "prize" };
    private readonly Purse _coins = new(Sign.LuckyCoin);
    private readonly Tool _calendar = new(Sign.Calendar, 96);
    private readonly Label _count = new();
    private readonly MainButton _spin = new();
    private readonly Label _tomorrow = new("wheel_tomorrow");

    /// <summary>The wheel and its owner, as they stand in the tent, and a board with what a turn costs.</summary>
    protected override Node BuildLayout()
    {
        _spinner.With(_disc.Fill());
        for (int i = 0; i < _prizes.Length; i++)
        {
            // Each lies upright on its field.
            float angle = WheelSpinner.GetWheelEndPosition(i) * MathF.PI / 180;
            float x = WheelSize / 2 + MathF.Sin(angle) * PrizeDistance, y = WheelSize / 2 - MathF.Cos(angle) * PrizeDistance;
            _spinner.With(_prizes[i].At(x - PrizeSize / 2, y - PrizeSize / 2, PrizeSize, PrizeSize).With(_bonuses[i].At(70, 74)));
            _prizes[i].Rect.Turn = -WheelSpinner.GetWheelEndPosition(i);
        }
        _bird.Node.Name = "bird";
        _spinner.Stopper = _bird;
        _prizeSpawn.Rect.PlaceAt(WheelX, WheelY - 300, 0, 0);
        return new Stage(
            new Backdrop(_tent.Fill(), _spinner.At(WheelX - WheelSize / 2, WheelY - WheelSize / 2, WheelSize, WheelSize), _host, _table, _chicken,
                _bird, _prizeSpawn),
            new Signboard(Sign.Wheel, "wheel_title"), new CloseButton().OnClick(OnCloseClicked),
            _calendar.At(2304, 36).Tip("tavern_calendar").OnClick(OpenCalendar),
            new Board(
                _coins.At(44, 48, 290, 60), _count.Centered().At(360, 48, 300, 60),
                _spin.At(690, 20, 560, 120).OnClick(OnSpinClicked), _tomorrow.Centered().At(690, 30, 560, 100)).At(913, 1226, 1294, 160));
    }

    /// <summary>The page shows the left of the tent, where the wheel is.</summary>
    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        stage.GetBelow<Backdrop>()!.Aim = -0.96f;
        _calendar.Hidden();
    }

    protected override void SetBottomContent(FramePanel framePanel) =>
        framePanel.AddBottomSwitch(IconProvider.WheelIcon, IconProvider.CalendarIcon, DualButton.Side.Left, null, OpenCalendar);
}
