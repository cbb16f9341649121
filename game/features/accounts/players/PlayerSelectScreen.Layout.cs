/*
 * Lays out the screen of stored heroes and fits it to their number. BuildLayout gives the wide
 * arrangement, and LayOutUpright moves the same parts for portrait. ShowWhole chooses between room
 * and floating dialog. At each refresh ShowGrid takes the measures from Arrangement, lets FitPanel
 * size the panel, and brings the buttons in line with the heroes.
 */
using VantorGames.Engine.Layout;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PlayerSelectScreen
{
    /// <summary>
    /// The icon and text for an empty list are centred by hand in a panel of 1476 + 2 * 60 = 1596,
    /// hence the icon's 668 = (1596 - 260) / 2. Whoever changes the width must move them too.
    /// </summary>
    private const float GridWidth = 1476, GridHeight = 860, EmptyHeight = 520;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _sign = new(Sign.Hero, "player_select_title");
    private readonly Ribbon _ribbon = new("player_select_title");
    private readonly Veil _veil = new();
    private readonly Tool _close = new(Sign.Close);
    private readonly Grid _grid = new() { Spacing = new(PlayerGrid.Gap), Align = Align.Center };
    private readonly Component _noAccountsFound = new Image { Enabled = false }.Fill().Hidden();
    private readonly WoodButton _manage = new("arrange_accounts", Sign.Swap), _logout = new("player_select_logout", Sign.Leave),
        _manualLogin = new("player_select_login", Sign.Key), _guest = new("guest_login", Sign.Hero),
        _new = new("player_select_new", Sign.Plus);
    private readonly Paragraph _empty = new("player_select_empty", 36);
    private readonly Panel _panel = new();
    private readonly Board _foot = new();
    /// <summary>
    /// Button i shows hero i; InitPlayers relies on that when it sets selection and mode.
    /// </summary>
    private readonly List<PlayerSelectButton> _buttons = [];
    private readonly Scroller _view;

    /// <summary>
    /// Made here because a field initializer cannot use another field of the same object.
    /// </summary>
    public PlayerSelectScreen() => _view = new Scroller(_grid);

    protected override Node BuildLayout() => new Stage(
        _scene, _sign, _veil,
        _panel.With(
            _view,
            _noAccountsFound.With(new Icon(Sign.Hero, 260) { IsFaded = true }.At(668, 110),
                _empty.Centered().At(198, 400, 1200, 130)),
            _ribbon, _close.OnCorner().OnClick(OnCloseClicked)),
        _foot.With(
            _manage.At(30, 50, 300, 100).OnClick(OnManageClicked), _logout.At(340, 50, 332, 100).OnClick(OnLogoutClicked),
            _guest.At(682, 50, 350, 100).OnClick(OnLogInAsGuestClicked), _manualLogin.At(1042, 50, 478, 100).OnClick(OnManualLoginClicked),
            _new.At(1530, 50, 360, 100).OnClick(OnRegisterNewPlayerClicked))
            .OnColumns(0, 12, top: 1184, bottom: 1384));

    protected override void LayOutUpright(Node stage)
    {
        // Two halves and a gap of 16 fill the pane between the insets. A pane of 1000 would give
        // 456 each: 36 to 492 and 508 to 964.
        const float inset = 36, half = (Upright.Pane - 2 * inset - 16) / 2;
        _noAccountsFound.Node.GetBelow<Icon>(hidden: true)!.At((Upright.Pane - 260) / 2, 120);
        _empty.At(80, 420, Upright.Pane - 160, 200);
        _foot.OnPage(1136, StageGrid.Bottom + 12);
        _manualLogin.At(inset, 32, Upright.Pane - 2 * inset, 100);
        _guest.At(inset, 144, half, 100);
        _manage.At(Upright.Pane - inset - half, 144, half, 100);
        // In portrait SetBottomContent offers the logout in the frame instead, and takes the
        // button for a new hero there as well.
        _logout.Hidden();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (IsLoggedIn) framePanel.AddBottomButton(IconProvider.LogoutIcon, OnLogoutClicked);
        framePanel.AddBottomObject(_new, width: IsLoggedIn ? 736 : 960);
    }

    /// <summary>Over the game it is a dialog. At the start it has a room of its own, and upright the room is always there.</summary>
    private void ShowWhole(bool isDialog, Sprite? room)
    {
        _scene.Picture.Sprite = room;
        // Only a dialog in landscape floats over the game, with veil and closing tool. In portrait
        // a dialog has the room behind it but keeps the ribbon.
        bool floats = isDialog && ScreenManager.IsLandscape;
        (_scene.Shown, _veil.Shown, _close.Shown) = (!floats, floats, floats);
        (_sign.Shown, _ribbon.Shown) = (!isDialog, isDialog);
    }

    /// <summary>Few heroes have a small panel, so that the room is seen round them.</summary>
    private void FitPanel(PlayerGrid grid)
    {
        const float wideEdge = 60, uprightEdge = 56, ribbonWidth = 640;
        bool isWide = ScreenManager.IsLandscape;
        float height = grid.Count > 0 ? Math.Min(GridHeight, grid.Height) : EmptyHeight, edge = isWide ? wideEdge : uprightEdge;
        // One to three heroes get just the width of their grid; none, or more than three, get the
        // full one.
        float width = !isWide ? Upright.Pane - 2 * edge : grid.Count is 0 or > 3 ? GridWidth : grid.Width;
        float whole = width + 2 * edge, foot = isWide ? 1160 : 1128;
        // The foot stays where it is and the panel grows upwards. In landscape an empty list gives
        // a top of 1160 - 520 - 120 = 520, a full one 1160 - 860 - 120 = 180.
        _panel.At(StageGrid.Middle - whole / 2, foot - height - 2 * edge, whole, height + 2 * edge);
        _view.At(edge, edge, width, height);
        _ribbon.At((whole - ribbonWidth) / 2, -48, ribbonWidth, 104);
    }

    private void ShowGrid(IReadOnlyList<PlayerData> players)
    {
        // Arrangement counts _players, so InitPlayers must have stored the new list before it
        // calls this.
        var grid = Arrangement;
        (_grid.Columns, _grid.CellSize) = (grid.PlayersPerRow, grid.CellSize);
        FitPanel(grid);
        // Buttons are reused. From five heroes to three, the last two go, from the end, so that
        // the others keep their index.
        while (_buttons.Count > players.Count)
        {
            _buttons[^1].Node.Destroy();
            _buttons.RemoveAt(_buttons.Count - 1);
        }
        for (int i = 0; i < players.Count; i++)
        {
            if (i == _buttons.Count)
            {
                _buttons.Add(new PlayerSelectButton(this));
                _grid.With(_buttons[i]);
            }
            _buttons[i].Arrange(grid.CellSize.X, grid.CellSize.Y);
            _buttons[i].Init(players[i]);
            _buttons[i].SetMovementButtons(hasMultipleColumns: grid.Count > 1, hasMultipleRows: grid.Rows > 1);
        }
        _noAccountsFound.Shown = players.Count == 0;
    }
}
