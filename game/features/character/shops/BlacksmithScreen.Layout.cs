/*
 * Lays out the forge: the painted scene, the two purses, the way to the shop and the panel of
 * places where things are dropped. The fields made here are filled by the other parts of the
 * class, the images by Paint, the purses by ShowResources and the places by Show.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BlacksmithScreen
{
    private readonly Backdrop _scene;
    private readonly FlipBook _fire = new(0.12f);
    private readonly Image _bracelet = new(), _beardRing = new(), _noseRing = new(), _hammer = new(), _crystals = new(), _hat = new();
    /// <summary>
    /// Shown as plain amounts; ShowResources writes both whenever the resources or the smith
    /// change.
    /// </summary>
    private readonly Purse _metal = new(Sign.Metal), _arcane = new(Sign.Splinter);
    private readonly SmithPlace _upgrade = new(DragDropArea.BlacksmithUpgradeItem, Sign.Hammer),
        _dismantle = new(DragDropArea.BlacksmithDismantle, Sign.Metal),
        _socket = new(DragDropArea.BlacksmithAddSocket, Sign.Gem), _extract = new(DragDropArea.BlacksmithRemoveStone, Sign.Gem),
        _look = new(DragDropArea.BlacksmithLook, Sign.Brush), _runes = new(DragDropArea.BlacksmithRunes, Sign.Swap);

    // He stands where the panels are, so the painting comes nearer and is pushed up.
    public BlacksmithScreen() =>
        _scene = new Backdrop(_fire, _beardRing, _noseRing, _bracelet, _hammer, _crystals, _hat) { Zoom = 1.2f, Shift = new(-330, 144) };

    /// <summary>
    /// Socket and extract share one spot, and so do look and runes. Show keeps one of each pair
    /// visible, and a change to that rule would let them cover each other.
    /// </summary>
    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Smithy, "smith_name"),
        _metal.At(1580, 170).Tip("metal"), _arcane.At(1580, 240).Tip("arcane"),
        new WoodButton("smith_to_shop", Sign.WeaponShop).At(1580, 446, 330, 100).OnClick(GoToShop).WideOnly(),
        new Panel(
            _upgrade.At(50, 50), _dismantle.At(484, 50),
            _socket.At(50, 230), _extract.At(50, 230), _look.At(484, 230), _runes.At(484, 230)).At(StageGrid.X(6), 548, StageGrid.Span(6), 450),
        new ExitButton().OnClick(OnCloseClicked));
}
