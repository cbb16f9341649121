/*
 * Builds the panel's nodes in the constructor and leaves their places to Fit, which takes them
 * from the window's measures. Two branches start hidden: the column of texts, whose own visibility
 * is what IsActive reads, and the group of buttons, which UpdateVisibilities shows only while the
 * texts are active and the world permits buttons. The fold state lives in _isFoldedOut; a click on
 * the tab and Fit both go through SetFoldoutState, which turns it into what is seen.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class DebugPanel : IFitsWindow
{
    // Over dialogs and the upright menu, under tooltips.
    private const int Order = Upright.CoverOrder + 2;
    private const float TextWidth = 900, BoardWidth = 860, BoardHeight = 1230, TabSize = 88, UprightTexts = 470;

    private readonly Paragraph _debugInfoText = new("", Sizes.Note), _screenInfoText = new("", Sizes.Note), _hasConsentText = new("", Sizes.Note);
    private readonly SmallButton _allItems = new("debug_all_items_on"), _lessPopups = new("debug_less_popups");
    private readonly SmallButton[] _popupButtons;
    private readonly Tool _foldout = new Tool(Sign.Previous, TabSize).Tip("debug_fold");
    private readonly Column _texts;
    private readonly Board _board;
    private readonly Engine.Drawing.Group _debugButtons = new();

    public DebugPanel()
    {
        _popupButtons =
        [
            new SmallButton("debug_fake_level").OnClick(FakeLevelUp), new SmallButton("debug_fake_achievement").OnClick(FakeAchievement),
            new SmallButton("debug_fake_unlock").OnClick(FakeUnlock)
        ];
        SmallButton[] buttons =
        [
            .. Actions.Select(action => new SmallButton(action.TextID).OnClick(action.Click)), _allItems.OnClick(ToggleAllItems),
            new SmallButton("debug_delete_preferences") { Destroys = true, NeedsConfirmation = true }.OnClick(DeletePreferences),
            _lessPopups.OnClick(ToggleLessPopups), .. _popupButtons
        ];
        // The height is chosen once, here; Fit does not revisit it.
        if (ScreenManager.IsPortrait)
            foreach (var button in buttons) button.High(TabSize);
        var grid = new Columns([.. buttons.Select(button => button.Node)]) { Narrowest = 340 };
        _board = new Board(new Scroller(new Column(grid)).Fill(36, 36, 36, 36));
        _texts = new Column(Shaded(_screenInfoText, _hasConsentText), Shaded(_debugInfoText));
        // Board and tab share one group, so that moving the group folds both together.
        _debugButtons.With(_board, _foldout.OnClick(() => SetFoldoutState(!_isFoldedOut)));
        Node.Add(new CanvasOrder { Order = Order });
        this.Fill().With(_texts.Hidden(), _debugButtons.Fill().Hidden());
    }

    public void Fit(WindowFit window)
    {
        var (width, height) = (window.Rect.Width, window.Rect.Height);
        bool isUpright = ScreenManager.IsPortrait;
        // These are edges, not sizes: bottom is measured from the top of the window, so heights
        // below are differences such as bottom - top.
        float top = (isUpright ? Upright.TopBar : 0) + Gap.Group, bottom = height - (isUpright ? Upright.BottomBar : 0) - Gap.Group;
        float left = (isUpright ? 0 : window.Cabinet) + Gap.Group, boardTop = isUpright ? top + UprightTexts : 150;
        _texts.Rect.PlaceAt(left, top, TextWidth, bottom - top);
        // The board shrinks in a low window. In a wide one 1000 high it gets 850 less Gap.Group,
        // which is under the limit of 1230.
        _board.Rect.PlaceAt(width - BoardWidth, boardTop, BoardWidth, Math.Min(BoardHeight, bottom - boardTop));
        _foldout.Rect.PlaceAt(width - BoardWidth - TabSize - Gap.Sign, boardTop + Gap.Group, TabSize, TabSize);
        // The constructor sets no fold state on the nodes, so this call is what first brings the
        // initial value of _isFoldedOut into effect.
        SetFoldoutState(_isFoldedOut);
    }

    /// <summary>Folded, only its tab is left at the edge of the window.</summary>
    private void SetFoldoutState(bool value)
    {
        _isFoldedOut = value;
        _foldout.Icon!.Rect.Scale = new(value ? -1 : 1, 1);
        _board.Shown = value;
        // Shifted by 860, the tab's left edge goes from width - 948 - Gap.Sign to width - 88 -
        // Gap.Sign, just inside the window.
        _debugButtons.Rect.Position = new(value ? 0 : BoardWidth, 0);
    }

    /// <summary>Readable over any screen, and no obstacle to a click.</summary>
    private static Column Shaded(params ReadOnlySpan<Node> texts) =>
        new([new Image { Color = Veil.Color(0.85f) }.Fill().Floating(), .. texts]) { Padding = new(Gap.Row, Gap.Row, Gap.Row, Gap.Row) };
}
