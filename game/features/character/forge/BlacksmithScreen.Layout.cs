/*
 * Builds the forge's stage: the painted scene behind, the two purses at the right, and a panel
 * with the six places for work. The parts are fields because the painting and the answers to a
 * changed item go on altering them after BuildLayout has placed them.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BlacksmithScreen
{
    private readonly Backdrop _scene;
    private readonly Panel _works = new();
    private readonly FlipBook _fire = new(0.12f);
    private readonly Image _sword = new(), _swordGlow = new();
    private readonly Image _bracelet = new(), _beardRing = new(), _noseRing = new(), _goldenHammer = new(), _crystals = new(), _hat = new();
    private readonly Purse _metal = new(Sign.Metal), _arcane = new(Sign.Splinter);
    private readonly Card _actionHint = new(new Label("smith_hint", Sizes.Note) { Wraps = true }.Centered().Fill(24, 6, 24, 10));
    /// <summary>
    /// Six slots fill only four places: socket and extract lie on one spot, look and runes on
    /// another. OnActiveItemChanged keeps one of each pair hidden, and without that they would
    /// cover each other.
    /// </summary>
    private readonly BlacksmithSlot _upgradeSlot = new(SmithWork.Upgrade), _dismantleSlot = new(SmithWork.Dismantle),
        _socketSlot = new(SmithWork.Socket), _extractSlot = new(SmithWork.Extract),
        _changeLookSlot = new(SmithWork.Look), _switchRunesSlot = new(SmithWork.Runes);

    /// <summary>
    /// A field initializer cannot read other instance fields, so the scene is put together here.
    /// </summary>
    public BlacksmithScreen() => _scene = new Backdrop(_fire, _sword, _swordGlow, _beardRing, _noseRing, _bracelet, _goldenHammer, _crystals, _hat);

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Smithy, "smith_name"),
        _metal.At(1580, 160).Tip("metal"),
        _arcane.At(1580, 228).Tip("arcane"),
        _actionHint.At(1572, 30, 440, 104).Hidden(),
        new WoodButton("smith_to_shop", Sign.WeaponShop).At(2056, 32, 350, 100).OnClick(GoToShop).WideOnly(),
        _works.With(
            _upgradeSlot.At(52, 52), _dismantleSlot.At(480, 52),
            _socketSlot.At(52, 238), _extractSlot.At(52, 238),
            _changeLookSlot.At(480, 238), _switchRunesSlot.At(480, 238)).OnColumns(6, 6, top: 554, bottom: 1022),
        new ExitButton());
}
