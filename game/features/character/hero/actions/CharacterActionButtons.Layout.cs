using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two tools beside the hands, and a board that unfolds below the face. Its buttons lie like the keys of the keypad.</summary>
internal sealed partial class CharacterActionButtons
{
    private const float PaneWidth = 948;

    private readonly Tool _attack = ToolOf(Sign.Attack), _expand = ToolOf(Sign.List), _leaveGuild = ToolOf(Sign.Leave),
        _findGuild = ToolOf(Sign.Search);
    private readonly Caption _attackTime = new("", Sizes.Note);
    private readonly Ground _board = ScreenManager.IsPortrait ? new Board() : new Tray();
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
    // Upright the board covers the letter below it on all sides. In a wide window it just fits between the things that the hero wears,
    // so the shadows of its buttons lie on each other.
    private readonly (float Inset, float Spacing) _gaps = ScreenManager.IsPortrait ? (38, 8) : (5, -6);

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
        var (inset, spacing) = _gaps;
        _board.Sized(2 * inset + 3 * ActionTile.Size.Width + 2 * spacing, 2 * inset + 3 * ActionTile.Size.Height + 2 * spacing);
        foreach (var (_, tile) in _keypad) _board.With(tile);
        if (ScreenManager.IsPortrait) _description.Show(Sign.Strength, "attributes", "attributes");
        this.With(
            Beside(_attack, 264).Tip("attack_player").OnClick(OnFightClicked), _attackTime.At(198, 658, 132, 36),
            Beside(_expand, 684).Tip("character_more").OnClick(Toggle),
            Beside(_leaveGuild, 264).Tip("guild_leave").OnClick(OnLeaveGuildClicked),
            Beside(_findGuild, 684).Tip("guild_find_other").OnClick(OnFindGuildClicked),
            // A wide window shows the attributes below it, which may be compared. Upright it covers the words of the player.
            _board.At((PaneWidth - _board.Rect.Width) / 2, ScreenManager.IsPortrait ? 762 : 488).Hidden());

        static Tool Beside(Tool tool, float x) => tool.Around(x, 612, tool.Rect.Width);
    }

    /// <summary>The buttons of a row share its width, so that none leaves a gap.</summary>
    private void LayRows()
    {
        var (inset, spacing) = _gaps;
        float full = _board.Rect.Width - 2 * inset;
        foreach (var row in _keypad.Where(entry => entry.Tile.Shown).OrderBy(entry => entry.Key).GroupBy(entry => (entry.Key - Key.Keypad1) / 3))
        {
            float width = (full - (row.Count() - 1) * spacing) / row.Count(), top = inset + (2 - row.Key) * (ActionTile.Size.Height + spacing);
            foreach (var (column, (_, tile)) in row.Index())
                tile.At(inset + column * (width + spacing), top, width, ActionTile.Size.Height);
        }
    }

    private static Tool ToolOf(Sign sign) => new(sign, ScreenManager.IsPortrait ? 96 : 84);
}
