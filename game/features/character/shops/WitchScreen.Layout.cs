/*
 * Builds the parts of the witch's screen and places them on the stage. The constructor creates the
 * parts that need methods of the screen, such as the tray with Take and the scrolls with Read;
 * BuildLayout then arranges them. The other halves of the class fill them later: Paint sets the
 * pictures, Refresh the texts, counts and visibility.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WitchScreen
{
    private const int ScrollCount = 9;

    private readonly Backdrop _scene;
    private readonly FlipBook _fire = new(0.12f), _bubbles = new(0.2f);
    private readonly Image _glow = new();
    private readonly Paragraph _words = new("", Sizes.Note);
    private readonly Bar _progress = new(Dye.Leaf);
    private readonly DropTray _kettle;
    private readonly WitchScroll[] _scrolls;
    private readonly SmallButton[] _fruits;
    private readonly Caption[] _fruitCounts = [.. Enumerable.Range(0, 5).Select(_ => new Caption("", 28).ToRight())];

    public WitchScreen()
    {
        _scene = new Backdrop(_glow, _fire, _bubbles) { Zoom = 1.2f, Shift = new(30, 40) };
        _kettle = new DropTray(Sign.Witch, "witch_drop_here", Take);
        // Scrolls are numbered from 1, and Read passes that number on to the command, while the
        // array itself counts from 0.
        _scrolls = [.. Enumerable.Range(1, ScrollCount).Select(i => new WitchScroll(i, Read))];
        _fruits = [.. Enumerable.Range(0, 5).Select(i => new SmallButton())];
    }

    protected override Node BuildLayout()
    {
        var panel = new Panel(
            _kettle.At(50, 50, 410, 110), _progress.At(490, 76, 408, 58),
            new Note("witch_scrolls").At(52, 182, 600, 40));
        // Nine scrolls of 92 at steps of 94.5 end at 50 + 8 * 94.5 + 92 = 898, level with the
        // right edge of the progress bar.
        for (int i = 0; i < _scrolls.Length; i++) panel.With(_scrolls[i].At(50 + i * 94.5f, 228));
        // The fruit buttons lie over the place of the progress bar; Refresh shows one or the
        // other.
        for (int i = 0; i < _fruits.Length; i++)
        {
            // A fresh variable for each round, since the click handler would otherwise share i and
            // see its last value, 5.
            var (fruit, picture) = ((PetType)i, new Image { PreserveAspect = true });
            ItemSprites.LoadItem(picture, new ItemIdentifier(ItemType.Egg, FirstFruit + i));
            panel.With(_fruits[i].With(picture.At(10, 6, 56, 54), _fruitCounts[i].At(4, 34, 74, 32)).Tip("witch_brew").At(490 + i * 83, 68, 80, 76)
                .OnClick(() => Brew(fruit)));
        }
        return new Stage(
            _scene,
            new Signboard(Sign.Witch, "witch_name"),
            new Card(_words.Fill(28, 18, 22, 14)).At(1580, 170, 380, 230),
            new WoodButton("witch_to_shop", Sign.MagicShop).At(1580, 446, 330, 100).OnClick(GoToShop).WideOnly(),
            panel.At(StageGrid.X(6), 560, StageGrid.Span(6), 430),
            new CloseButton().OnClick(OnCloseClicked));
    }
}
