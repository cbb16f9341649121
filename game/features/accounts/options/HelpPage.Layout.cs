/*
 * Lays out the help page: a parchment with the text and the access fields, a panel of shortcut
 * keys, and below them a board of doors to manual, support, forum and networks. The constructor
 * builds everything in its landscape places, and StandUpright rearranges it for portrait. Refresh
 * decides which doors are shown and ends in FitSheet, which places board and parchment by those
 * flags, so the flags must be set first.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class HelpPage
{
    private const int InColumn = 8;
    /// <summary>
    /// The constructor and FitText both use these, so that the text ends above the access fields.
    /// </summary>
    private const float AccessHeight = 84, Foot = 56;

    private static readonly (string Key, string TextID)[] Keys =
    [
        ("T", "nav_tavern"), ("A", "nav_arena"), ("W", "nav_weapon_shop"), ("M", "nav_magic_shop"), ("S", "nav_stable"), ("D", "nav_dungeons"),
        ("F", "nav_fortress"), ("I", "nav_mail"), ("G", "nav_guild"), ("H", "nav_hall_of_fame"), ("R", "nav_wheel"), ("C", "help_key_hero"),
        ("K", "help_key_pets"), ("Z", "help_key_guard"), ("↵", "help_key_yes"), ("Esc", "help_key_back")
    ];

    private readonly WoodButton _manual = new("help_manual"), _support = new("help_support"), _forum = new("help_forum");
    private readonly AccessFields _access = new();
    private readonly Scroller _text = new(new Paragraph("help_text", 34));
    private readonly Columns _networks = new() { Narrowest = 260, Spacing = Gap.Sign };
    private readonly Board _doors;
    private readonly Panel _keys;

    public HelpPage()
    {
        (_access.Rect.AnchorMin, _access.Rect.AnchorMax, _access.Rect.Pivot) = (default, default, default);
        (_access.Rect.Position, _access.Rect.SizeDelta) = (new(66, Foot), new(816, AccessHeight));
        _keys = new Panel(new Heading("help_keys").At(54, 52));
        // Keys fill a column of eight before the next one starts. Entry 9 has column 9 / 8 = 1 and
        // row 9 % 8 = 1, so it lies at 484, 227.
        for (int i = 0; i < Keys.Length; i++)
            _keys.With(new KeyRow(Keys[i].Key, Keys[i].TextID).At(54 + i / InColumn * 430, 134 + i % InColumn * 93));
        _doors = new Board(new SideBySide(
            _manual.OnClick(Support.OpenManual),
            _support.OnClick(Support.Contact),
            _forum.OnClick(() => LinkHandler.HandleLinkClick("forum", ""))).At(36, 36, 1000, 100), _networks);
        // Buttons are added in the order of Networks, because Refresh pairs the two by position.
        // The page is looked up at the click, so a config that arrives later counts.
        foreach (string network in Networks)
            _networks.With(new SmallButton($"social_network_{network}").OnClick(() => JavaScriptCalls.OpenURL(PageAt(network))));
        this.Fill().With(
            new Parchment(
                new Caption("help_title", 46).At(66, 60, 816, 70),
                new VantorButton { Transition = Transition.None, PlayClickSound = false }.OnClick(Knock).At(66, 60, 816, 70),
                _text, _access).OnColumns(0, 6, top: 248, bottom: 1176),
            _keys.OnColumns(6, 6, top: 248, bottom: 1176),
            _doors.OnColumns(0, 12, top: 1200));
    }

    /// <summary>Who holds the game in his hand has no keys to learn.</summary>
    public void StandUpright()
    {
        const float inset = 36, inner = Upright.Pane - 2 * inset;
        _keys.Hidden();
        _text.Node.GetBelow<Paragraph>()!.Size = 38;
        _manual.Node.Parent!.Rect.PlaceAt(inset, 30, inner, 100);
        foreach (var door in (WoodButton[])[_manual, _support, _forum]) door.Sized(276, 100);
        _networks.At(inset, 140, inner, 152);
    }

    private void FitSheet()
    {
        FitText();
        if (ScreenManager.IsLandscape)
        {
            // The helpers end at 36 + 1000 = 1036, so the networks start beside them at 1060;
            // without helpers they take the whole width.
            if (HasHelpers) _networks.At(1060, 22, 824, 152);
            else _networks.At(36, 60, 1848, 72);
            return;
        }
        // In portrait the networks stand below the helpers, hence 310 instead of 150 above the
        // bottom. The parchment ends just above the board, or runs to the bottom when no door is
        // shown.
        float doors = StageGrid.Bottom - (_networks.Shown ? 310 : 150);
        _doors.OnPage(doors, StageGrid.Bottom + 12);
        Node.GetBelow<Parchment>()!.OnPage(248, _doors.Shown ? doors - Gap.Sign : StageGrid.Bottom);
    }

    /// <summary>It leaves room for the fields at its foot.</summary>
    private void FitText() => _text.Fill(66, 146, 66, _access.Shown ? Foot + AccessHeight + Gap.Sign : Foot);

    private sealed class KeyRow : Component
    {
        public KeyRow(string key, string textID) => this.With(
            Artwork.Frame("small").At(0, 0, 100, 76), new Caption("", 34) { Text = key }.At(6, 0, 88, 64), new Label(textID).At(122, 0, 290, 70))
            .Sized(420, 78);
    }
}
