using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two tools beside the hands, and a board that unfolds below the face. Its buttons lie like the keys of the keypad.</summary>
internal sealed partial class CharacterActionButtons
{
    private const float PaneWidth = 948;

    private readonly Tool _attack = ToolOf(Sign.Attack), _expand = ToolOf(Sign.List), _leaveGuild = ToolOf(Sign.Leave),
        _findGuild = ToolOf(Sign.Search);
    private readonly Caption _attackTime = new("", Sizes.Note);
    private readonly Board _board = new();
    private readonly ActionTile
        _collapse = new(Sign.Back, "action_back", "action_back_hint"),
        _message = new(Sign.Write, "action_write", "compose"),
        _compare = new(Sign.Compare, "action_compare", "character_compare"),
        _description = new(Sign.Info, "action_about", "character_about_other"),
        _friend = new(Sign.Friend, "action_friend", "other_player_button_friend"),
        _ignore = new(Sign.Ignore, "action_ignore", "other_player_button_ignore"),
        _lure = new(Sign.Lure, "underworld_lure", "lure_hero_button"),
        _invite = new(Sign.Guild, "action_invite", "other_player_button_invite"),
        _promote = new(Sign.Level, "action_promote", "other_player_button_setofficer"),
        _demote = new(Sign.Leave, "action_kick", "other_player_button_kick");
    private readonly (Key Key, ActionTile Tile)[] _keypad;

    public CharacterActionButtons()
    {
        _keypad =
        [
            (Key.Keypad7, _collapse.OnClick(OnCollapseClicked)), (Key.Keypad8, _message.OnClick(OnMessageClicked)),
            (Key.Keypad9, _compare.OnClick(OnCompareClicked)), (Key.Keypad4, _description.OnClick(OnDescriptionClicked)),
            (Key.Keypad5, _friend.OnClick(OnFriendClicked)), (Key.Keypad6, _ignore.OnClick(OnIgnoreClicked)),
            (Key.Keypad1, _invite.OnClick(OnInviteClicked)), (Key.Keypad1, _promote.OnClick(OnPromoteClicked)),
            (Key.Keypad2, _demote.OnClick(OnDemoteClicked)), (Key.Keypad3, _lure.OnClick(OnLureClicked))
        ];
        var (width, height) = (ActionTile.Size.Width, ActionTile.Size.Height);
        // Upright the frame of the board covers the letter below it on all sides.
        var (inset, spacing) = ScreenManager.IsPortrait ? (30, 8) : (5, 3);
        foreach (var (key, tile) in _keypad)
        {
            var (rowFromBelow, column) = Math.DivRem(key - Key.Keypad1, 3);
            float left = inset + column * (width + spacing), top = inset + (2 - rowFromBelow) * (height + spacing);
            _board.With(new Tray().At(left, top, width, height));
            tile.At(left, top, width, height);
        }
        _board.Sized(2 * (inset + spacing) + 3 * width, 2 * (inset + spacing) + 3 * height);
        foreach (var (_, tile) in _keypad) _board.With(tile);
        if (ScreenManager.IsPortrait) _description.Show(Sign.Strength, "attributes", "attributes");
        this.With(
            Beside(_attack, 264).Tip("attack_player").OnClick(OnFightClicked), _attackTime.At(198, 658, 132, 36),
            Beside(_expand, 684).Tip("character_more").OnClick(Toggle),
            Beside(_leaveGuild, 264).Tip("guild_leave").OnClick(OnLeaveGuildClicked),
            Beside(_findGuild, 684).Tip("guild_find_other").OnClick(OnFindGuildClicked),
            // A wide window shows the attributes below it, which may be compared. Upright it covers the words of the player.
            _board.At((PaneWidth - _board.Rect.Width) / 2, ScreenManager.IsPortrait ? 762 : 474).Hidden());

        static Tool Beside(Tool tool, float x) => tool.Around(x, 612, tool.Rect.Width);
    }

    private static Tool ToolOf(Sign sign) => new(sign, ScreenManager.IsPortrait ? 96 : 84);
}
