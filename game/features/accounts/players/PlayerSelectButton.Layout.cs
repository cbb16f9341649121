using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PlayerSelectButton
{
    private const float Edge = 14, ToolSize = 60, Roomy = 260, Large = 400;

    private readonly PortraitComponent _portrait = new();
    private readonly Image _selection = Artwork.Frame("row_selected").Fill().Hidden();
    private readonly Caption _name = new() { MayEndInDots = true };
    private readonly Note _world = new Note().Centered(), _lastLogin = new Note().Centered();
    private readonly Badge _level = new(Dye.Royal);
    private readonly Icon _calling = new(Sign.Warrior, 48), _actionIcon = new(Sign.Clock, 40);
    private readonly Image _action = Artwork.Frame("plate");
    private readonly Group _actionLight = new();
    private readonly Caption _actionTime = new("", Sizes.Number);
    private readonly Component _editButtons = new Image { Color = Veil.Color(0.5f) }.Fill(6).Hidden();
    private readonly Tool _unsaved = new(Sign.Warning, ToolSize), _delete = new(Sign.Bin, ToolSize), _moveLeft = new(Sign.Previous, ToolSize),
        _moveRight = new(Sign.Next, ToolSize), _moveUp = new(Sign.Previous, ToolSize), _moveDown = new(Sign.Next, ToolSize);

    /// <param name="parent">Does what is clicked.</param>
    public PlayerSelectButton(PlayerSelectScreen parent)
    {
        var look = Artwork.Frame("row");
        (Target, Transition, Sprites, NoChildDisabledState) = (look, Transition.SpriteSwap, new() { Highlighted = Artwork.Part("row_hover") }, true);
        Node.Add(new ToolTip { GetText = () => PlayerSelectTooltipHelper.GetPlayerTooltip(_player) });
        _action.Node.Add(_actionLight);
        // Arrows for up and down are those for left and right, turned.
        foreach (var (tool, degrees) in new[] { (_moveUp, -90f), (_moveDown, -90f) }) tool.Rect.Turn = degrees;
        this.With(
            look.Fill(), _selection, _portrait, _level, _calling, _name, _world, _lastLogin, _action.With(_actionIcon, _actionTime),
            _unsaved.Tip("character_not_saved_yet").OnClick(() => parent.OnUnsavedPlayerClicked(_player)),
            _editButtons.With(
                _delete.OnClick(() => parent.OnDeleteClicked(_player)),
                _moveLeft.OnClick(() => parent.OnMoveClicked(_player, _grid.Left)),
                _moveRight.OnClick(() => parent.OnMoveClicked(_player, _grid.Right)),
                _moveUp.OnClick(() => parent.OnMoveClicked(_player, _grid.Up)),
                _moveDown.OnClick(() => parent.OnMoveClicked(_player, _grid.Down))));
        Clicked.Bind(() => parent.OnPlayerClicked(_player));
    }

    protected override void OnResized()
    {
        base.OnResized();
        var (width, height) = (Rect.Width, Rect.Height);
        float face = width * (width > Large ? 0.9f : 0.62f), left = (width - face) / 2, below = Edge + face;
        _portrait.At(left, Edge, face, face);
        _level.At(left - 14, below - 48);
        _calling.At(left + face - 36, below - 46);
        _name.Size = width > Large ? Sizes.Ribbon : width > Roomy ? 34 : Sizes.Note;
        float line = _name.Size * 1.3f;
        _name.At(12, below + 6, width - 24, line);
        _world.At(12, below + 8 + line, width - 24, 36).Shown = width > Roomy;
        _lastLogin.At(12, below + 46 + line, width - 24, 36).Shown = width > Large;
        _action.At(left + 6, width > Large ? below - 112 : 2, face - 12, 48);
        _actionIcon.At(6, 4).Shown = width > Roomy;
        _actionTime.Fill(width > Roomy ? 44 : 4, 0, 4, 2);
        _unsaved.At(width - ToolSize - 8, 8);
        float far = width - ToolSize - 20, middle = (width - ToolSize) / 2 - 6, half = (height - ToolSize) / 2 - 6;
        _delete.At(middle, half);
        _moveLeft.At(8, half);
        _moveRight.At(far, half);
        _moveUp.At(middle, 8);
        _moveDown.At(middle, height - ToolSize - 20);
    }

    private void Show(PlayerData player, bool canMoveSideways, bool canMoveUp)
    {
        _portrait.Character = player;
        _portrait.ShowGoldFrame = player.ShowGoldFrame;
        _name.Text = player.Name;
        _world.Text = WorldSelectLocaHelper.GetShortWorldName(player.Server, out _);
        _lastLogin.Text = PlayerSelectTooltipHelper.GetLastLogin(player);
        _level.Count = player.Level;
        _calling.Sign = Signs.Of(player.Class);
        _unsaved.Shown = player.Unsaved;
        if (player.ActionType.GetIcon() is { } action) _actionIcon.Sign = action;
        foreach (var tool in new[] { _moveLeft, _moveRight }) tool.Shown = canMoveSideways;
        foreach (var tool in new[] { _moveUp, _moveDown }) tool.Shown = canMoveUp;
    }
}
