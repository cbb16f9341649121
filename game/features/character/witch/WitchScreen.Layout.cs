/*
 * Builds the witch's screen as it lies in landscape and fills it with pictures. The constructor
 * makes the parts that depend on others: cards around their texts, the rack around the shelf, and
 * one view for each scroll. BuildLayout then places them on the stage, and Paint gives them
 * sprites once the content is there. Several parts share one place, such as the fruit view and the
 * first card, and rely on SetScreen to show only one of them. Whatever stands elsewhere in
 * portrait is placed anew by LayOutUpright.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Right of the hero and above the backpack: the witch at her cauldron, her words and the rack of scrolls.</summary>
public sealed partial class WitchScreen
{
    private const int RackColumns = 3;
    private const float PotWidth = 600, PotHeight = 880, RackWidth = 396, RackLeft = StageGrid.Right - StageGrid.Margin - RackWidth;
    /// <summary>
    /// Share of a slot's size over which sparkles scatter. At 0.7 they stay within 0.35 of the
    /// width and height on either side of the middle.
    /// </summary>
    private const float SparkleSpread = 0.7f;
    private const string WantedInk = "8A1E2EFF";

    // The picture that stands for each kind of item.
    private static readonly Dictionary<ItemType, int> Examples = new()
    {
        [ItemType.Weapon] = 19, [ItemType.Shield] = 4, [ItemType.Armor] = 6, [ItemType.Shoes] = 4, [ItemType.Gloves] = 6,
        [ItemType.Helmet] = 5, [ItemType.Belt] = 5, [ItemType.Necklace] = 6, [ItemType.Ring] = 6, [ItemType.Talisman] = 5
    };

    private static readonly SKColor[] BubbleColors = [new(0xFFA6DB55), new(0xFFD4F09C)];

    /// <summary>
    /// The position in the array is the number of the PetType, because GetFruitColors looks it up
    /// by that number. A new row put in between would recolour the fruits after it.
    /// </summary>
    private static readonly SKColor[][] FruitColors =
    [
        [new(0xFF5A3A98), new(0xFF8A4AC8), new(0xFF3C2C70)], [new(0xFFC8A820), new(0xFFD8C860), new(0xFFC88A18)],
        [new(0xFF4C9A28), new(0xFF8AB030), new(0xFF2C7A40)], [new(0xFFC8281C), new(0xFFD85A24), new(0xFFA81840)],
        [new(0xFF2C54C0), new(0xFF3888C8), new(0xFF4C40B0)]
    ];

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Group _pot = new(), _wish = new(), _shelf = new();
    private readonly Image _witch = new(), _cauldron = new(), _witchOverlay = new(), _wantedItem = new() { PreserveAspect = true };
    private readonly Image[] _wishBubbles = [new(), new(), new()];
    private readonly FlipBook _fire = new(0.14f), _bubbles = new(1f / 6);
    private readonly Material _hsvFireMaterial = new Material("witch fire", Effects.Hsv).Set("_HueShift", 0.72f);
    private readonly Kettle _kettle = new();
    private readonly Caption _hint = new("", 34), _fruitHint = new("witch_ten_fruits", 32), _heading = new("witch_scrolls", 34);
    private readonly Bar _progress = new(Dye.Leaf);
    private readonly Paragraph _witchText = new("", ScreenManager.IsPortrait ? 35 : Sizes.Body), _witchText2 = new("", Sizes.Body);
    private readonly Note _price = new Note().Centered();
    private readonly SmallButton _switchCompanionButton = new();
    private readonly Image _wearerFace = new() { PreserveAspect = true };
    private readonly Caption _wearerName = new("", Sizes.Button);
    private readonly Card _card, _card2;
    private readonly Board _rack;
    private readonly PetFruitsView _fruitView;
    private readonly WitchScrollView[] _scrolls;

    public WitchScreen()
    {
        _card = new Card(_witchText.Fill(32, 26, 24, 18));
        _card2 = new Card(_witchText2.Fill(28, 12, 22, 8));
        _rack = new Board(_heading, _price, _shelf);
        _fruitView = new PetFruitsView(_kettle.Take, columns: 2, onlyShowTen: true);
        // The views count from 1, while the array and Shop.Scrolls count from 0. The view at
        // position 0 therefore reports 1 when it is clicked.
        _scrolls = [.. Enumerable.Range(1, Cauldron.Scrolls).Select(index => new WitchScrollView(ScrollSize) { Index = index })];
        foreach (var scroll in _scrolls) scroll.OnClickedEvent += EnchantItem;
    }

    /// <summary>
    /// Depends on how the screen is held. The constructor sizes the views by it and BuildLayout
    /// spaces the cells by it, so both must see the same orientation to fit together.
    /// </summary>
    private static float ScrollSize => ScreenManager.IsPortrait ? 136 : 114;

    /// <summary>
    /// A type without an entry in Examples gets picture 1. SetWantedItem checks for the entry
    /// beforehand, so that fallback serves the scrolls.
    /// </summary>
    internal static ItemIdentifier ExampleOf(ItemType type) => new Item(type, Examples.GetValueOrDefault(type, 1), 1, Class.Warrior).Identifier;

    /// <summary>
    /// A fruit whose number lies outside the array gets the bubble colours instead of an exception.
    /// </summary>
    private static SKColor[] GetFruitColors(PetType fruit) => FruitColors.ElementAtOrDefault((int)fruit) ?? BubbleColors;

    protected override Node BuildLayout()
    {
        _wish.With(_wishBubbles[0].At(92, 250, 36, 36), _wishBubbles[1].At(60, 182, 54, 54), _wishBubbles[2].At(0, 0, 170, 170),
            _wantedItem.At(20, 20, 130, 130));
        // The progress bar and the fruit hint overlap at the foot of the pot. SetScreen shows the
        // hint while fruits are brewed and the bar only when they are not.
        _pot.With(
            _witch.Fill(), _witchOverlay.At(-40, 330, 680, 550).Hidden(), _cauldron.Fill(),
            new Group().With(_bubbles).At(0, 500, PotWidth, 200), new Group().With(_fire).At(0, 700, PotWidth, 180),
            _wish.At(24, 240, 170, 290),
            _hint.At(80, 672, 440, 48), _progress.At(130, 722, 340, 58), _fruitHint.At(90, 720, 420, 46),
            _kettle.At(20, 240, PotWidth - 40, PotHeight - 260));
        _heading.At(24, 30, RackWidth - 48, 46);
        _price.At(24, 76, RackWidth - 48, 40);
        // Centres the columns in the rack: three of 114 take 342 of the 396, which leaves 27 on
        // either side. The division for the rows is a whole-number one, so the height counts full
        // rows only.
        _shelf.At((RackWidth - RackColumns * ScrollSize) / 2, 122, RackColumns * ScrollSize, Cauldron.Scrolls / RackColumns * ScrollSize);
        // In portrait there are as many columns as scrolls, so i / columns is 0 for each one and
        // they all stand in a single row.
        int columns = ScreenManager.IsPortrait ? Cauldron.Scrolls : RackColumns;
        // With three columns, scroll 4 has column 1 and row 1 and lands at (114, 114). Both
        // operations on i must stay in whole numbers, or the row offset would become a fraction.
        foreach (var (i, scroll) in _scrolls.Index())
            _shelf.With(new Group().With(new DyedWood("tray").Fill(3), scroll.Fill())
                .At(i % columns * ScrollSize, i / columns * ScrollSize, ScrollSize, ScrollSize));
        // The button gets its contents here but no place; only LayOutUpright gives it one. It
        // starts hidden, and UpdateCompanionButton shows it in portrait only.
        _switchCompanionButton.With(_wearerFace.At(22, 12, 92, 92), _wearerName.Fill(118, 0, 84, 8), new Icon(Sign.Next, 56).At(346, 30));
        return new Stage(
            _scene,
            new Signboard(Sign.Witch, "witch_name"),
            _pot.At(1536, 130, PotWidth, PotHeight),
            _card.At(RackLeft, 176, RackWidth, 288),
            _card2.At(1120, 22, 900, 112),
            _fruitView.At(RackLeft + 15, 164),
            _rack.At(RackLeft, 488, RackWidth, 496),
            _switchCompanionButton.Tip("witch_switch_wearer").OnClick(OnCompanionButtonClicked).Hidden(),
            new WoodButton("witch_to_shop", Sign.MagicShop).At(2056, 32, 350, 100).OnClick(GoToShop).WideOnly(),
            new ExitButton());
    }

    private void Paint()
    {
        // Without the loaded sprites nothing is painted and the screen stays usable. PreloadList
        // asks for them in advance, and the next opening calls Paint again.
        if (ContentManager.GetContent<WitchSprites>() is not { } sprites) return;
        _scene.Picture.Sprite = sprites.Background;
        (_witch.Sprite, _cauldron.Sprite, _witchOverlay.Sprite) = (sprites.Witch, sprites.Cauldron, sprites.GlowOverlay);
        _fire.Show(sprites.Fire);
        _bubbles.Show(sprites.Bubbles);
        _fire.Fill();
        _bubbles.Fill();
        foreach (var bubble in _wishBubbles) bubble.Sprite = sprites.Bubble;
        foreach (var scroll in _scrolls) scroll.Sprite = sprites.Paper;
    }
}
