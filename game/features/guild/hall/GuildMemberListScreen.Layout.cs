/*
 * Builds the member list with its headings and, at its foot, the controls for opening places to
 * new members. BuildLayout fixes what does not depend on the width; Place does the rest and has to
 * run again when the needed width changes or the foot is shown or hidden.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildMemberListScreen
{
    private const float Left = 52, ListTop = 198, FootHeight = 170;

    private readonly Panel _panel = new();
    private readonly Caption _guildNameText = new Caption("", 40).ToLeft();
    private readonly Note _headerText = new();
    private readonly Image _headers = new() { Enabled = false };
    private readonly Group _ownGuildHeaders = new();
    private readonly Note _potionsHeader = new("guild_members_potions"), _fightsHeader = new Note("guild_members_fights").ToRight();
    private readonly RowList<MemberItem> _memberList = new();
    private readonly Image _inviteControls = new() { Enabled = false };
    private readonly Field _inviteMinLevelInput = new("guild_place_level") { MaxLength = 3 };
    private readonly LanguagePicker _language = new(AnyLanguage);
    private readonly WoodButton _addInviteButton = new("guild_open_place", Sign.Plus);

    /// <summary>
    /// Holds the width chosen by the last Place. NeedsToBeNarrow is worked out afresh on each read,
    /// so the two can differ until Place runs again.
    /// </summary>
    private bool _isNarrow;

    /// <summary>The page of the own guild needs more room than a member who is looked at.</summary>
    private static bool NeedsToBeNarrow => ScreenManager.CurrentScreen is GuildInfoScreen { ShowsMember: false, Guild.IsOwnGuild: true };

    protected override Node BuildLayout()
    {
        _headers.Node.Add(_ownGuildHeaders);
        _headers.With(_potionsHeader, _fightsHeader);
        return _panel.With(_guildNameText, _headerText, _headers, _memberList, _inviteControls.With(new Note("guild_open_places").At(0, 0, 670, 40),
            _inviteMinLevelInput.At(0, 48, 170, 92), _language.At(186, 44), _addInviteButton.OnClick(OnAddInviteSlotClicked))).OnColumns(0, 5);
    }

    private void Place()
    {
        _isNarrow = NeedsToBeNarrow;
        // The columns must be set before the panel's size is read below, since everything else is
        // measured from it.
        _panel.OnColumns(0, _isNarrow ? 5 : 6);
        // With the foot hidden the list gets its 170 as well.
        float width = _panel.Rect.Width - 2 * Left, foot = _inviteControls.Node.ActiveSelf ? FootHeight : 0;
        _guildNameText.At(Left + 6, 52, width - 12, 54);
        _headerText.At(Left + 6, 104, width - 12, 42);
        _headers.At(Left, 152, width, 40);
        // Measured inside _headers from its right edge: with a width of 800 the potions begin at
        // 490 and the fights end at 784.
        _potionsHeader.At(width - 310, 0, 150, 40);
        _fightsHeader.At(width - 184, 0, 168, 40);
        _memberList.At(Left, ListTop, width, _panel.Rect.Height - ListTop - 48 - foot);
        // In a panel 1000 high the list ends at 782 and these controls reach from 800 to 952.
        _inviteControls.At(Left + 6, _panel.Rect.Height - 48 - FootHeight + 18, width - 12, FootHeight - 18);
        // Its parent is only width - 12 wide, so this ends flush with the parent's right edge.
        _addInviteButton.At(width - 12 - 300, 44, 300, 100);
    }
}
