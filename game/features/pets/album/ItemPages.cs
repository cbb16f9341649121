/*
 * Fills the item pages of the album in three layouts: two large items, two items in five colours
 * each, and legendary ones under a title. Each constructor lays out a fixed set of places;
 * FillPage later puts the items of Page into them and hides the places left over. SetPage must
 * come before that, since a page without a number is not filled. AItemPage holds what the layouts
 * share: ShowItem sets the picture and reports whether the item was found, and ShowName uses that
 * answer to write the name or scramble it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A page of items. Of what has not been found it shows the shadow, and a name that nobody can read.</summary>
public abstract class AItemPage : AlbumPage
{
    protected const int LettersBesidePicture = 11;

    private const int LargeItem = 360, MostLineBreaks = 3;

    // Somebody has seen it once, and taken notes on horseback.
    private static readonly TextStyle Scrawl = new(Fonts.Text) { Scrawl = 0.06f };
    private static readonly SKColor GreyedOut = new(40, 20, 8, 90);

    protected Page Page { get; private set; } = new(PageType.None, []);

    /// <summary>
    /// Setting PageNumber also marks the page as not yet filled, so a page given new contents is
    /// filled again.
    /// </summary>
    public AItemPage SetPage(Page page, int pageNumber)
    {
        (Page, PageNumber) = (page, pageNumber);
        return this;
    }

    protected static string NameOf(ItemIdentifier id) => LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(id), LocaSettings.FirstPart);

    /// <summary>Tells whether it has been found.</summary>
    /// <param name="large">For a place where the picture of a slot would be blurred.</param>
    protected static bool ShowItem(Place place, ItemIdentifier id, bool large = false)
    {
        bool isFound = Album.HasFoundItem(id);
        (place.Mount.IsFilled, place.Item.Sprite, place.Item.Color) = (isFound, SpriteProvider.DefaultSprite, isFound ? SKColors.White : GreyedOut);
        // Items not found load their picture too, as the shadow is that picture in a dark,
        // see-through tint. The default sprite holds the place until the callback of LoadItem
        // brings the real one.
        if (large) place.Item.Sprite = ItemSprites.Large(id, LargeItem);
        else ItemSprites.LoadItem(sprite => (place.Item.Sprite = sprite).Texture.Prepare(), id);
        return isFound;
    }

    protected static void ShowName(LocaText text, string id, string name, bool isFound, int maxCharsInLine)
    {
        // Developers can read each name, while the picture still shows whether the item was found.
        isFound |= DebugPanel.IsEnabled;
        (text.Style, text.Color) = isFound ? (TextStyle.Heading, Dye.Wine) : (Scrawl, Roles.OnParchment[Role.Disabled]);
        text.Text = isFound ? Marked(id, name) : Scramble(name, maxCharsInLine);
    }

    private static string Scramble(string name, int maxCharsInLine)
    {
        // The hash code of a text is another one in every run, and a page should look the same tomorrow.
        int seed = name.Aggregate(0, (hash, letter) => hash * 31 + letter);
        // The seed is worked out from the letters, "ab" giving 97 * 31 + 98 = 3105, so one name
        // leads to the same scrawl each time.
        return RandomStringGenerator.GetRandomString(seed, name.Length, maxCharsInLine, MostLineBreaks);
    }

    protected static LocaText NameText(float size = Sizes.Heading) =>
        new() { Size = size, MinSize = 20, Wraps = true, Align = TextAlign.Center, VerticalAlign = VerticalAlign.Middle };

    /// <summary>Where one item belongs.</summary>
    protected sealed class Place
    {
        /// <summary>
        /// Item is made by its initializer, which runs before this body, so it can go into the
        /// mount here.
        /// </summary>
        public Place(SKColor wash, float inset) => Mount = new(Item.Fill(inset), wash);

        public AlbumMount Mount { get; }

        public Image Item { get; } = new() { PreserveAspect = true };
    }
}

/// <summary>Two items that come in one colour only: epic ones and talismans.</summary>
public sealed class EpicItemPage : AItemPage
{
    private readonly Place[] _items = [new(Rarity.Epic, 36), new(Rarity.Epic, 36)];
    private readonly LocaText[] _texts = [NameText(), NameText()];

    public EpicItemPage()
    {
        for (int row = 0; row < _items.Length; row++) PasteLarge(row, _items[row].Mount, _texts[row]);
    }

    protected override void FillPage()
    {
        for (int i = 0; i < _items.Length; i++) SetItem(i, _items[i], _texts[i]);
    }

    private void SetItem(int index, Place place, LocaText text)
    {
        text.Shown = place.Mount.Shown = index < Page.Items.Count;
        if (!text.Shown) return;
        var item = Page.Items[index];
        // ShowItem runs as an argument: it sets the picture and hands on whether the item was
        // found.
        ShowName(text, $"{item}", NameOf(item), ShowItem(place, item, large: true), LettersBesidePicture);
    }
}

/// <summary>Two items in their five colours, three above two. It also stands for a page that is left empty.</summary>
public sealed class ItemsPage : AItemPage
{
    private const int LettersInLine = 35;
    private const float Size = 182, Step = 204, RowHeight = 464;

    /// <summary>Behind the five colours, so that they are told apart at a glance.</summary>
    private static readonly SKColor[] Washes = [Dye.Ochre, Dye.Brick, Dye.Leaf, Dye.Denim, Dye.Plum];

    /// <summary>
    /// Places 0 to 4 are for the upper item and 5 to 9 for the lower, one for each colour.
    /// Page.Colors must equal the number of washes.
    /// </summary>
    private readonly Place[] _items = [.. Washes.Concat(Washes).Select(wash => new Place(wash, 14))];
    private readonly LocaText[] _texts = [NameText(), NameText()];
    private readonly Group _keepsake = Keepsake();

    public ItemsPage()
    {
        foreach (var (row, text) in _texts.Index()) Content.With(text.At(24, 18 + row * RowHeight, InnerWidth - 48, 56));
        foreach (var (i, item) in _items.Index())
        {
            var (row, colour) = Math.DivRem(i, Page.Colors);
            // Colours 0 to 2 start at 67, 271 and 475; 3 and 4 are centred below them at 169 and
            // 373.
            float left = (InnerWidth - Size) / 2 + (colour < 3 ? colour - 1 : colour - 3.5f) * Step;
            // The whole-number division colour / 3 is 1 only for the last two colours, which puts
            // them 196 lower.
            Content.With(item.Mount.At(left, 78 + row * RowHeight + colour / 3 * (Size + 14), Size, Size));
            item.Mount.Rect.Turn = (colour + row) % 3 * 2 - 2;
        }
        Content.With(_keepsake);
    }

    protected override void FillPage()
    {
        _keepsake.Shown = Page.IsEmpty;
        for (int row = 0; row < _texts.Length; row++) SetItems(row * Page.Colors, _texts[row]);
    }

    private void SetItems(int startIndex, LocaText text)
    {
        bool isFound = false;
        // All five colours or none: the lower item needs at least ten entries in the page.
        text.Shown = Page.Items.Count >= startIndex + Page.Colors;
        for (int i = startIndex; i < startIndex + Page.Colors; i++)
        {
            _items[i].Mount.Shown = text.Shown;
            // One colour found is enough to make the shared name readable, and |= still calls
            // ShowItem for the others.
            if (text.Shown) isFound |= ShowItem(_items[i], Page.Items[i]);
        }
        if (!text.Shown) return;
        var first = Page.Items[startIndex];
        ShowName(text, $"itm{(int)first.Type}_{first.Index}_[1-5]_{(int)first.Class}", NameOf(first), isFound, LettersInLine);
    }
}

/// <summary>Legendary items under the name of the dungeon that they come from: six, or two in an upright window.</summary>
public sealed class LegendaryItemPage : AItemPage
{
    private const int LettersInLine = 20;
    private const float Size = 204, RowHeight = 286;

    private static readonly string[] Titles = ["dot_album_title_treat", "dot_album_title_gloria", "dot_album_title_wizard", "dot_album_title_bd"];

    private readonly Caption _titleText = new();
    private readonly (Place Place, LocaText Text)[] _items;

    public LegendaryItemPage()
    {
        bool isLarge = ScreenManager.IsPortrait;
        _items = [.. Enumerable.Range(0, isLarge ? 2 : 6)
            .Select(_ => (new Place(Rarity.Legendary, isLarge ? 36 : 14), NameText(isLarge ? Sizes.Heading : Sizes.Note)))];
        Content.With(_titleText.At(60, 0, InnerWidth - 120, 52));
        foreach (var (i, (place, text)) in _items.Index())
        {
            // The two columns have their middles near 199 and 525; the rows of the small layout
            // start at 70, 356 and 642.
            float middle = InnerWidth * (i % 2 == 0 ? 0.275f : 0.725f), top = 70 + i / 2 * RowHeight;
            if (isLarge) PasteLarge(i, place.Mount, text);
            else
            {
                Content.With(place.Mount.At(middle - Size / 2, top, Size, Size), text.At(middle - 156, top + Size, 312, RowHeight - Size));
                place.Mount.Rect.Turn = i % 3 * 2 - 2;
            }
        }
    }

    /// <summary>
    /// Index 100 and 104 both leave remainder 0 and so get the first title, 103 and 107 the last.
    /// Other numbers, or an empty page, leave the title as it is.
    /// </summary>
    protected override void FillPage()
    {
        // Each dungeon has two pictures of every item, four numbers apart.
        if (Page.Items is [{ Index: >= 100 and <= 107 } first, ..]) _titleText.TextID = Titles[first.Index % Titles.Length];
        // Past the end of the list the id is only a default, which SetItem does not look at.
        foreach (var (i, (place, text)) in _items.Index()) SetItem(i < Page.Items.Count, Page.Items.ElementAtOrDefault(i), place, text);
    }

    private static void SetItem(bool itemEnabled, ItemIdentifier id, Place place, LocaText text)
    {
        text.Shown = place.Mount.Shown = itemEnabled;
        if (!itemEnabled) return;
        string name = GetItemText(id);
        // An item that has no name text and was not found gets the help sign and a readable text
        // for unknown items, which is why isFound is passed as true there. A found item without a
        // name text still gets its own picture.
        if (name.Length > 0 || Album.HasFoundItem(id))
        {
            bool isLarge = ScreenManager.IsPortrait;
            ShowName(text, $"{id}", name, ShowItem(place, id, isLarge), isLarge ? LettersBesidePicture : LettersInLine);
            return;
        }
        (place.Mount.IsFilled, place.Item.Sprite, place.Item.Color) = (false, Artwork.Of(Sign.Help), SKColors.White.WithAlpha(80));
        ShowName(text, $"{id}", LocaProvider.Localize("item_unknown"), isFound: true, maxCharsInLine: 0);
    }

    private static string GetItemText(ItemIdentifier id) => LocaProvider.HasLoca(ItemLocaHelper.ItemNameTextID(id)) ? NameOf(id) : "";
}
