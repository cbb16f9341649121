/*
 * Arranges the shop, which serves for both keepers with one set of controls. Overlays of the two
 * shops sit in separate groups, so UpdateSprites can switch a whole set with one flag. The shelf
 * holds six wares in a grid, and below them the button for new wares and the tray for selling.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShopScreen
{
    private const int WareCount = 6, WareColumns = 3;

    private readonly Backdrop _scene;
    private readonly Blinker _keeper = new(), _mask = new(), _bat = new(), _hat = new(), _slimeLeft = new(), _slimeRight = new(), _slimeTop = new();
    private readonly FlipBook _bubbles = new(0.12f), _pages = new(1f / 6), _eyes = new(1f / 6);
    private readonly Image _jarGlow = new(), _eventSign = new() { PreserveAspect = true };
    private readonly Group _weaponShopOverlays = new(), _magicShopOverlays = new();
    private readonly Signboard _title = new(Sign.WeaponShop);
    private readonly Paragraph _words = new("", Sizes.Note);
    private readonly WoodButton _lever = new("shop_to_smith", Sign.Smithy), _book = new("shop_to_witch", Sign.Witch);
    private readonly Ware[] _wares = [.. Enumerable.Range(0, WareCount).Select(_ => new Ware())];
    private readonly DropTray _dropSlot;

    public ShopScreen()
    {
        // Made in the constructor because Sell belongs to this instance and a field initializer
        // cannot refer to it.
        _dropSlot = new DropTray(Sign.Sell, "shop_sell_here", Sell);
        _scene = new Backdrop(
            _keeper,
            _weaponShopOverlays.With(_mask),
            _magicShopOverlays.With(_jarGlow, _bubbles, _pages, _eyes, _bat, _hat, _slimeLeft, _slimeRight, _slimeTop));
    }

    /// <summary>
    /// Created once and kept, so the layout, the key handling and the state updates work on the
    /// same button.
    /// </summary>
    private WoodButton NewGoodsButton { get; } = new("shop_new_wares") { Price = Price.OneMushroom };

    protected override Node BuildLayout()
    {
        var shelf = new Panel(new Line(NewGoodsButton.OnClick(OnNewGoodsClicked), _dropSlot.Grows().High(100)).Apart(Gap.Group)
            .At(50, 354, 848, 100));
        // Fills row by row with three columns. Ware 4 lands in column 4 % 3 = 1 and row 4 / 3 = 1,
        // the middle of the lower row.
        foreach (var (i, ware) in _wares.Index()) shelf.With(ware.At(50 + i % WareColumns * Ware.Width, 52 + i / WareColumns * Ware.Height));
        return new Stage(
            _scene,
            _title,
            new Column(new Card().Holding(new Edges(28, 18, 22, 20), _words)).At(1580, 160, 380, 200),
            _eventSign.At(ScreenManager.IsPortrait ? 2360 : 1860, 12, 160, 150),
            _lever.At(2056, 32, 350, 100).OnClick(OnLeverClicked),
            _book.At(2056, 32, 350, 100).OnClick(OnBookClicked),
            shelf.OnColumns(6, 6, top: 516, bottom: 1022),
            new ExitButton());
    }
}
