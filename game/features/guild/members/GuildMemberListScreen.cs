/*
 * Shows the places of one guild as a list and lets the leader of the own guild open and close
 * places for new members. News of the guild or of the own hero, and the start or end of a request,
 * all lead to Refresh, which sets visibility, lays the page out, and then fills the header and the
 * rows. Clicks in a row come back through the callbacks that Refresh hands to each MemberItem.
 * Changes to places go through SetSlot, and the list follows from the guild's data rather than
 * from the click. The selection is carried by name and the wish to scroll by a flag, because both
 * must outlive a refill.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Everybody in a guild. Its leader also decides here who may walk in without being asked.</summary>
public sealed partial class GuildMemberListScreen : AHZScreen<GuildScreenProperties>
{
    /// <summary>
    /// Sent in place of a slot number when a place is to be opened rather than changed.
    /// </summary>
    private const int NewSlot = -1;
    /// <summary>
    /// Two spaces, not an empty string: OnOpenScreen takes an empty Language to mean that nothing
    /// has been chosen yet.
    /// </summary>
    private const string AnyLanguage = "  ";

    /// <summary>
    /// Written on closing and compared on the next opening, to tell a return to the same guild from
    /// a visit to another.
    /// </summary>
    private string _lastDisplayedGuild = "";
    /// <summary>
    /// The names by row as of the last Refresh; KeepChosen needs them to know who stood at the
    /// selected index.
    /// </summary>
    private string[] _names = [];
    /// <summary>
    /// Set when a place is opened or closed, and used up by the first Refresh that runs with no
    /// request pending.
    /// </summary>
    private bool _jumpToBottom;

    protected override StagePage UprightPage => StagePage.Left;
    public override ScreenType Type => ScreenType.GuildMemberList;
    protected override NavigationSection NavigationSection => NavigationSection.Guild;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(GuildSprites)), ContentManager.IdentifierHelper(typeof(FlagSprites)), Background
    ];

    public override ACommand? AfterCloseClickedAction
    {
        get
        {
            // OnMemberClicked stores the guild here. It is cleared before the source is asked for
            // the next action, so the answer does not depend on that guild.
            Properties?.SourceScreenInfo?.Guild = null;
            return HZSourceScreenInfo.GetAfterCloseAction(Properties?.SourceScreenInfo) ?? base.AfterCloseClickedAction;
        }
    }

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Guild, 1);
    private Guild? Guild => Properties?.Guild;
    private bool IsLeader => Guild is { IsOwnGuild: true, OwnMember.Rank: GuildRankType.Leader };
    /// <summary>
    /// The leader may open places only while the guild has fewer than GuildPlaces.Count; open
    /// places and invitations take up slots too.
    /// </summary>
    private bool CanAddInviteSlot => IsLeader && Guild!.SlotCount < GuildPlaces.Count;
    /// <summary>Two worlds may have a guild of the same name.</summary>
    private string GuildServerID => $"{Guild?.Name}@{GameModel.Server.CurrentServerDomain}";

    public void DeselectAll() => _memberList.Deselect(silently: true);

    /// <summary>On the page of a guild it waits beneath the own hero, who is put there for a comparison.</summary>
    protected override bool StandsWith(ScreenType other) =>
        ScreenManager.IsOpen(ScreenType.GuildInfo) && other is ScreenType.CharacterPortrait or ScreenType.CharacterStats;

    protected override void RegisterEvents()
    {
        Listen(Guild, Refresh);
        // The hero may be thrown out, and then no more news of the guild comes.
        Listen(GameModel.Players.Own, Refresh);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        string domain = GameModel.Server.CurrentServerDomain;
        bool isInternational = domain.Length == 0 || domain.Contains(".net", StringComparison.Ordinal);
        // Filled only while empty, so a language picked earlier survives closing and reopening.
        if (_language.Language.Length == 0) _language.Language = isInternational ? AnyLanguage : GameModel.Settings.Language;
        _language.Close();
        // In portrait mode, coming back to the same guild keeps scroll position and selection. In
        // a wide window each opening starts from the top.
        if (!ScreenManager.IsPortrait || GuildServerID != _lastDisplayedGuild)
        {
            _memberList.ScrollToTop();
            DeselectAll();
            _jumpToBottom = false;
        }
        // Refresh returns early without a guild, so this call makes sure that the page is laid out
        // in that case too.
        Place();
        Refresh();
    }

    public override void OnCloseScreen() => _lastDisplayedGuild = GuildServerID;

    protected override void HandleKeyInput()
    {
        // While the language picker is open, the arrow keys do not move the selection in the list.
        if (_language.IsOpen) return;
        if (Keys.WentUp(Key.Up)) _memberList.SelectPrevious(clickOnEntry: true);
        else if (Keys.WentUp(Key.Down)) _memberList.SelectNext(clickOnEntry: true);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Guild),
            () => new OpenGuildCommand(Guild, showMembers: false, Properties?.SourceScreenInfo).Execute());
        framePanel.AddBottomButton(Artwork.Of(Sign.Members), null);
    }

    protected override void OnAskingChanged() => Refresh();

    private void Refresh()
    {
        if (Guild is not { } guild) return;
        // From here to SetHeader the visible parts are decided. Place reads those flags, so it has
        // to come after them and before the rows are filled.
        _inviteControls.Shown = IsLeader;
        _alone.Shown = IsLeader && guild.SlotCount == 1;
        _inviteMinLevelInput.Interactable = _language.Interactable = CanAddInviteSlot;
        // Also off while a request is under way; OnAskingChanged calls Refresh, which turns it on
        // again afterwards.
        _addInviteButton.Interactable = CanAddInviteSlot && !IsAsking;
        SetHeader(guild);
        Place();
        // The own guild's rank is taken from the own player, another guild's from the guild
        // itself. A rank of zero or less leaves the name alone.
        long rank = guild.IsOwnGuild ? GameModel.Players.Own.GuildRank : guild.Rank;
        _guildNameText.Text = rank > 0 ? $"{guild.Name} {$"#{rank}".Colorize(ColorProvider.FontColors.Disabled)}" : guild.Name;
        _arms.SetCOA(guild.COA);
        KeepChosen(guild);
        _memberList.Show(guild.SlotCount, (row, index) =>
        {
            (row.MemberClicked, row.SlotRemoved) = (OnMemberClicked, OnSlotRemoveClicked);
            row.UpdateItem(index, guild);
        });
        // A Refresh during the request leaves the flag standing, so the scroll waits for the rows
        // that come with the answer.
        if (!_jumpToBottom || IsAsking) return;
        _memberList.ScrollToBottom();
        _jumpToBottom = false;
    }

    /// <summary>Whoever comes or goes moves the others to other rows.</summary>
    private void KeepChosen(Guild guild)
    {
        // The old names must be read before they are replaced. If B is chosen in A, B, C and the
        // new order is D, A, B, C, the index moves from 1 to 2. With nothing chosen the lookup
        // gives an empty name and the selection is left alone; a name that has gone gives -1.
        string chosen = _names.ElementAtOrDefault(_memberList.SelectedIndex) ?? "";
        _names = [.. Enumerable.Range(0, guild.SlotCount).Select(place => guild.Item(place)?.Name ?? "")];
        if (chosen.Length > 0) _memberList.SelectIndexSilently(Array.IndexOf(_names, chosen));
    }

    private void SetHeader(Guild guild)
    {
        string members = LocaProvider.Localize(GuildLocaHelper.GetMembersTextID(guild), $"{guild.RealMembers}");
        _headerText.Values =
        [
            [members, $"{guild.AverageMemberLevel}", $"{guild.MinMemberLevel}", $"{guild.MaxMemberLevel}"],
            [$"{(guild.IsOwnGuild ? guild.Knights : guild.HallOfKnightsLevel)}"]
        ];
        // The text with a range is used only if the lowest and highest level differ.
        _headerText.SetTextIDs(guild.MinMemberLevel < guild.MaxMemberLevel ? "guild_members_levels" : "guild_members_level", "guild_members_knights");
        var own = GameModel.Guilds.Own;
        _potionsHeader.Shown = guild.IsOwnGuild;
        // Fights are shown for the own guild and for a guild that it attacks or defends against.
        _fightsHeader.Shown = guild.IsOwnGuild || own?.AttackTarget == guild.ID || own?.DefenseTarget == guild.ID;
    }

    private void OnMemberClicked(string playerName)
    {
        // A missing source is created and kept in the properties, so that the player's screen can
        // be given the guild it was opened from.
        var source = Properties.SourceScreenInfo ??= new HZSourceScreenInfo();
        source.Guild = Guild;
        new ShowPlayerCommand(playerName, ScreenPosition.Right, CharacterScreenMode.Guild, sourceScreenInfo: source).Execute();
    }

    /// <summary>Without a level of its own a place is for those who are like the others.</summary>
    private void OnAddInviteSlotClicked()
    {
        if (!CanAddInviteSlot) return;
        // "45" gives 45, while an empty field or "0" falls back to the average level of the guild.
        int level = int.TryParse(_inviteMinLevelInput.Value, out int wanted) && wanted > 0 ? wanted : Guild!.AverageMemberLevel;
        SetSlot(new GroupSetJoinSlotRequest(NewSlot, level, _language.Language));
    }

    /// <summary>The second of two quick Returns opens no other place. Nor does it begin the fight on the page beside this.</summary>
    private void OnLevelSubmitted()
    {
        _inviteMinLevelInput.Focus();
        if (!_addInviteButton.TakesKey()) return;
        _addInviteButton.HoldKeys();
        OnAddInviteSlotClicked();
    }

    /// <summary>
    /// A request that names an existing slot with level 0 closes that place.
    /// </summary>
    private void OnSlotRemoveClicked(int slot) => SetSlot(new GroupSetJoinSlotRequest(slot, 0));

    private void SetSlot(GroupSetJoinSlotRequest request)
    {
        // Set before asking, because Ask can cause a Refresh, and that one must already find the
        // flag.
        _jumpToBottom = true;
        Ask(request);
    }
}
