namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShopScreen
{
    private const int WareCount = 6;

    private readonly Backdrop _scene;
    private readonly Blinker _keeper = new(), _mask = new(), _bat = new(), _slimeLeft = new(), _slimeRight = new(), _slimeTop = new();
    private readonly FlipBook _bubbles = new(0.12f), _book = new(0.12f), _eyes = new(0.12f);
    private readonly Image _counter = new(), _bowl = new(), _glow = new(), _lamp = new(), _candle = new(), _event = new();
    private readonly Group _weaponThings = new(), _magicThings = new();
    private readonly Signboard _title = new(Sign.WeaponShop);
    private readonly Paragraph _words = new("", Sizes.Note);
    private readonly WoodButton _nextDoor = new(), _renew = new("shop_new_wares");
    private readonly Ware[] _wares = [.. Enumerable.Range(0, WareCount).Select(_ => new Ware())];
    private readonly DropTray _till;

    public ShopScreen()
    {
        _till = new DropTray(Sign.Sell, "shop_sell_here", Sell);
        _scene = new Backdrop(
            _keeper, _counter,
            _weaponThings.With(_bowl, _mask),
            _magicThings.With(_lamp, _glow, _bubbles, _book, _eyes, _bat, _slimeLeft, _slimeRight, _slimeTop, _candle),
            _event);
    }

    protected override Node BuildLayout()
    {
        var shelf = new Panel(
            _renew.At(50, 328, 400, 100).OnClick(AskForNewWares),
            _till.At(530, 328));
        for (int i = 0; i < _wares.Length; i++) shelf.With(_wares[i].At(52 + i % 3 * Ware.Width, 52 + i / 3 * Ware.Height));
        return new Stage(
            _scene,
            _title,
            new Card(_words.Fill(28, 18, 22, 14)).At(1580, 170, 370, 190),
            _nextDoor.At(1580, 384, 390, 100).OnClick(GoNextDoor),
            shelf.At(StageGrid.X(6), 516, StageGrid.Span(6), 478),
            new ExitButton().OnClick(OnCloseClicked));
    }
}
