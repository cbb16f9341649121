/*
 * Builds the member page of a guild and computes where its parts stand from the panel's current
 * size. BuildLayout joins the nodes, ties the invite controls to their handlers and returns a full
 * stage in portrait mode or the bare panel otherwise. Place can run again at any time, but it
 * reads which parts are shown and how many places the guild has, so visibility has to be settled
 * before the call. The column headers take their measures from MemberItem, which keeps them above
 * the icons in the rows.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildMemberListScreen
{
    private const float Left = 52, ListTop = 196, FootHeight = 112, ArmsSize = 136;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Panel _panel = new();
    private readonly Caption _guildNameText = new Caption("", 40).ToLeft();
    private readonly Note _headerText = new();
    private readonly COAView _arms = new(new Caption());
    private readonly Group _headers = new();
    private readonly Note _potionsHeader = new Note("guild_members_potions").Centered(), _fightsHeader = new Note("guild_members_fights").Centered();
    private readonly RowList<MemberItem> _memberList = new(makesRoomForRail: true);
    private readonly EmptyNote _alone = new(new PictureFrame(new Image(Artwork.Get("guildhall", "empty"))).Sized(744, 384), "guild_members_alone");
    private readonly Group _inviteControls = new();
    private readonly Field _inviteMinLevelInput = new("guild_place_level") { MaxLength = 3, Accepts = char.IsAsciiDigit, WaitsForButton = true };
    private readonly LanguagePicker _language = new(AnyLanguage, opensLeft: true);
    private readonly WoodButton _addInviteButton = new("guild_open_place", Sign.Plus);

    protected override Node BuildLayout()
    {
        _headers.With(new Note("guild_members_names").At(MemberItem.NameLeft, 0, 260, 40), _potionsHeader, _fightsHeader);
        _inviteControls.With(new Note("guild_open_places").At(0, 0, 300, 92),
            _inviteMinLevelInput.OnSubmit(_ => OnLevelSubmitted()).At(308, 0, 140, 92), _language.At(460, -4),
            _addInviteButton.OnClick(OnAddInviteSlotClicked));
        _panel.With(_guildNameText, _headerText, _arms, _headers, _memberList, _alone, _inviteControls).OnColumns(0, 6);
        // In a wide window it lies on the scene of another screen.
        return ScreenManager.IsPortrait ? new Stage(_scene, new Signboard(Sign.Members, "guild_members"), _panel) : _panel;
    }

    private void Place()
    {
        float width = _panel.Rect.Width - 2 * Left, bottom = _panel.Rect.Height - 48;
        // In a wide window they hang beside the list, and a further column needs their room.
        _arms.Shown = ScreenManager.IsPortrait && !_fightsHeader.Shown;
        // With the arms shown the name gives up their 136 and a group gap; without them it gets
        // the full width less 12. That is why Shown is decided first.
        float nameWidth = width - 12 - (_arms.Shown ? ArmsSize + Gap.Group : 0);
        _arms.At(Left + width - ArmsSize, 50, ArmsSize, ArmsSize);
        _guildNameText.At(Left + 6, 50, nameWidth, 54);
        _headerText.At(Left + 6, 102, nameWidth, 42);
        _headers.At(Left, 152, width, 40);
        // The foot is subtracted only while the invite controls are shown; without them the list
        // gains those 112.
        _memberList.At(Left, ListTop, width, bottom - ListTop - (_inviteControls.Shown ? FootHeight : 0));
        // The rows are narrower beside a rail, and their columns move with them.
        bool hasRail = Guild?.SlotCount * (MemberItem.Height + Row.RowGap) > _memberList.Rect.Height;
        // Without a guild the comparison above is false, so the columns use the full width.
        float end = hasRail ? width - ScrollRail.Room : width;
        // Measured from the right edge, the same way MemberItem.Place finds its columns.
        _potionsHeader.At(end - MemberItem.PotionsRight, 0, MemberItem.PotionsWidth, 40);
        _fightsHeader.At(end - MemberItem.FightsRight, 0, MemberItem.FightsWidth, 40);
        // Starts one row below the top of the list, so the row of the single member stays visible
        // above it.
        _alone.At(Left, ListTop + MemberItem.Height, width, bottom - ListTop - MemberItem.Height - FootHeight);
        _inviteControls.At(Left + 6, bottom - FootHeight + 20, width - 12, FootHeight - 20);
        _addInviteButton.At(592, -4, width - 604, 100);
    }
}
