/*
 * Builds one hero's plate and places its parts. The constructor makes the parts once and ties
 * their clicks to the screen; Arrange then stores the size and Place reckons all positions from
 * it. Place also reads _isInEditMode, so the setter of IsInEditMode calls it again when the mode
 * is set. The face is a square, and name, world, badges and action plate are placed from its
 * edges, so a change to the face moves them too.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PlayerSelectButton
{
    private const float Edge = 14, Large = 400, FlagWidth = 44, PlayHeight = 92;

    private readonly PortraitComponent _portrait = new();
    private readonly SsoComponent _sso = new();
    private readonly WorldFlag _flag = new();
    private readonly SideBySide _home = new() { Spacing = Gap.Sign };
    private readonly Image _selection = Artwork.Frame("row_selected").Fill().Hidden();
    private readonly Caption _name = new() { MayEndInDots = true };
    private readonly Note _world = new Note().Centered(), _lastLogin = new Note().Centered();
    private readonly Badge _level = new(Dye.Royal);
    private readonly Icon _calling = new(Sign.Warrior, 48), _actionIcon = new(Sign.Clock, 40);
    private readonly Image _action = Artwork.Frame("plate");
    private readonly Group _actionLight = new();
    private readonly Caption _actionTime = new("", Sizes.Number);
    private readonly PlayButton _play = new();
    private readonly Group _editButtons = new Group().Hidden();
    private readonly SideBySide _arrows = new() { Spacing = 0 };
    private readonly Tool _unsaved = new(Sign.Warning, ToolSize);
    private readonly Tool _delete = new(Sign.Bin, ToolSize), _moveLeft = new(Sign.Previous, ToolSize),
        _moveRight = new(Sign.Next, ToolSize), _moveUp = new(Sign.Previous, ToolSize), _moveDown = new(Sign.Next, ToolSize);
    /// <summary>
    /// Kept because the setter of IsInEditMode places anew without knowing the size. It is zero
    /// until Arrange has run, so Arrange has to come first.
    /// </summary>
    private SKSize _plate;

    /// <param name="parent">Does what is clicked.</param>
    public PlayerSelectButton(PlayerSelectScreen parent)
    {
        var look = Artwork.Frame("row");
        (Target, Transition, Sprites, NoChildDisabledState) = (look, Transition.SpriteSwap, new() { Highlighted = Artwork.Part("row_hover") }, true);
        Node.Add(new ToolTip { GetText = () => PlayerSelectTooltipHelper.GetPlayerTooltip(_player) });
        _action.Node.Add(_actionLight);
        // Arrows for up and down are those for left and right, turned.
        foreach (var (tool, degrees) in new[] { (_moveUp, -90f), (_moveDown, -90f) }) tool.Icon!.Rect.Turn = degrees;
        // The handlers read _player when the click comes, not now. That lets the screen give a
        // button another hero through Init without binding anything again.
        this.With(
            look.Fill(), _selection, _portrait, _sso, _level, _calling, _name, _home.With(_flag.Sized(FlagWidth, 32), _world), _lastLogin,
            _action.With(_actionIcon, _actionTime),
            _play.OnClick(() => parent.OnPlayerClicked(_player)),
            _unsaved.OnClick(() => parent.OnUnsavedPlayerClicked(_player)),
            _editButtons.Fill().With(_delete.OnClick(() => parent.OnDeleteClicked(_player)), _arrows.With(
                _moveLeft.OnClick(() => parent.OnMoveLeftClicked(_player)), _moveUp.OnClick(() => parent.OnMoveUpClicked(_player)),
                _moveDown.OnClick(() => parent.OnMoveDownClicked(_player)), _moveRight.OnClick(() => parent.OnMoveRightClicked(_player)))));
        // The plate does the same as the play button. While heroes are being arranged the screen
        // ignores both.
        Clicked.Bind(() => parent.OnPlayerClicked(_player));
    }

    /// <summary>Upright they are for a finger, as far as four beside each other have room.</summary>
    private static float ToolSize => ScreenManager.IsPortrait ? 88 : 60;

    /// <summary>The plates are the smaller the more heroes there are. A large one says what a press does.</summary>
    public void Arrange(float width, float height)
    {
        _plate = new(width, height);
        Place();
    }

    /// <summary>Tools take the room of the button, or some of the face.</summary>
    private void Place()
    {
        var (width, height) = (_plate.Width, _plate.Height);
        bool isLarge = width > Large;
        // Four arrows must fit beside each other with 4 left at either side: a plate 300 wide
        // allows 73, so upright 88 shrinks to 73, while 60 stays. Only a small plate gives up
        // height for them; on a large one they take the place of the play button, which is hidden
        // meanwhile.
        float tool = Math.Min(ToolSize, (width - 8) / 4), tools = _isInEditMode && !isLarge ? tool : 0;
        // The smaller of free width and free height wins. A plate of 300 by 400 with tools of 60
        // gets min(272, 216) = 216 while arranging, and min(272, 276) = 272 otherwise.
        float face = Math.Min(width - 2 * Edge, height - (isLarge ? 196 + PlayHeight : 124) - tools);
        float left = (width - face) / 2, below = Edge + face;
        _portrait.At(left, Edge, face, face);
        _sso.At(left, Edge, face, face);
        _level.At(left - 8, below - 48);
        _calling.At(left + face - 36, below - 46);
        _name.Size = isLarge ? Sizes.Ribbon : 32;
        float line = _name.Size * 1.3f;
        _name.At(4, below + 8, width - 8, line);
        _home.At(12, below + 12 + line, width - 24, 36);
        _lastLogin.At(12, below + 54 + line, width - 24, 36).Shown = isLarge;
        _play.At(2 * Edge, height - PlayHeight - Edge, width - 4 * Edge, PlayHeight).Shown = isLarge && !_isInEditMode;
        _action.At(left + 46, below - 52, face - 92, 48);
        _actionIcon.At(6, 4).Shown = isLarge;
        _actionTime.Fill(isLarge ? 44 : 4, 0, 4, 2);
        foreach (var arrow in (Tool[])[_moveLeft, _moveUp, _moveDown, _moveRight]) arrow.Sized(tool, tool);
        _arrows.At(4, height - tool - (isLarge ? Edge : 4), width - 8, tool);
        // Away from the tool that closes, which lies over the last hero's right corner.
        _delete.At(20, 8);
        // Warning and bin share this corner. They don't meet, as the warning is hidden in edit
        // mode and the bin is shown only there.
        _unsaved.At(20, 8);
    }

    private sealed class PlayButton() : WordButton("main", "player_select_play", null, Sizes.Button, PlayHeight, narrowest: 200);
}
