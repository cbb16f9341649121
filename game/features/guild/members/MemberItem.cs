/*
 * Fills one row of the guild list from the place at a given index and reports clicks on it.
 * UpdateItem first decides whether the place is open, taken or empty, then lets ShowJoinSlot or
 * ShowMember fill the matching half, and calls Place last because the layout depends on what was
 * shown. Rows can be filled again for another place, so each call sets the state that decides what
 * a click does: _slotIndex for an open place, Name for a member. MemberClicked and SlotRemoved
 * carry the result to the screen.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One place of a guild: a member, somebody who has been invited, or a place that is open for whoever comes.</summary>
public sealed partial class MemberItem : Row
{
    private const double InactiveDays = 3, ActiveMinutes = 5;

    /// <summary>
    /// The guild's slot number while the row shows an open place, otherwise -1.
    /// </summary>
    private int _slotIndex = -1;

    /// <summary>Whom the row shows; nobody, where a place is open.</summary>
    public string Name { get; private set; } = "";
    public Action<string>? MemberClicked { get; set; }
    public Action<int>? SlotRemoved { get; set; }

    public override void OnClick()
    {
        base.OnClick();
        // Open and empty places have no name here, so a click on them reports nobody.
        if (_slotIndex < 0 && Name.Length > 0) MemberClicked?.Invoke(Name);
    }

    public void UpdateItem(int index, Guild guild)
    {
        // May be null; then both halves are hidden and the row is blank.
        var member = guild.Item(index);
        bool isOwn = guild.IsOwnGuild, isFree = member?.IsOpenJoinSlot == true;
        // The index counts rows, but requests need the guild's own slot number, so it is
        // translated here.
        _slotIndex = isFree ? guild.GetSlotNumber(index) : -1;
        _slot.Shown = isFree;
        _member.Shown = member is { IsOpenJoinSlot: false, IsEmpty: false };
        // Somebody who is invited but has not joined is drawn at half strength.
        _canvasGroup.Alpha = member?.Rank == GuildRankType.Invited ? 0.5f : 1;
        _tooltip.Enabled = isOwn && _member.Shown;
        Name = _member.Shown ? member!.Name : "";
        if (isFree) ShowJoinSlot(member!, isOwn && guild.OwnMember?.Rank == GuildRankType.Leader);
        else if (_member.Shown) ShowMember(member!, guild);
        Place();
    }

    public void OnRemoveClicked()
    {
        if (_slotIndex >= 0) SlotRemoved?.Invoke(_slotIndex);
    }

    private void ShowJoinSlot(GuildMember slot, bool isLeader)
    {
        _slotText.SetValues($"{slot.Level}");
        // For an open place OnlineStatus holds the number of a language; for a member it is a
        // time, as ShowActivity uses it.
        _slotFlagIcon.Sprite = LanguagePicker.FlagOf(GameModelManager.CurrentGameModel.Server.GetLanguageStringCode((int)slot.OnlineStatus),
            noFallback: false);
        _removeSlotButton.Shown = isLeader;
    }

    private void ShowMember(GuildMember member, Guild guild)
    {
        var own = guild.Root.Players.Own;
        bool isSelf = member.ID == own.ID, isOwn = guild.IsOwnGuild;
        var icons = ContentManager.GetContent<GuildSprites>();
        _rankIcon.Sprite = icons?.GetRankSprite(member.Rank);
        _nameText.Text = $"{member.Name} ({member.Level})";
        // Left empty for other guilds and for negative counts, which also hides the icon through
        // the next line.
        _knightsText.Text = isOwn && member.Knights >= 0 ? $"{member.Knights}" : "";
        _knightsIcon.Shown = _knightsText.Text.Length > 0;
        // The own skills come from the own player's data, those of others from the member entry.
        var (gold, xp, pet) = isSelf ? (own.GoldSkill, own.XPSkill, own.OwnPetLevel) : (member.GoldSkill, member.XPSkill, member.PetSkill);
        // The three values are fixed now, while portrait mode is read when the text is asked for.
        _tooltip.GetText = () => GuildLocaHelper.GetMemberSkillTooltip(gold, xp, pet, ScreenManager.IsPortrait);
        // Comes before the colours, because they depend on whether the member is active.
        bool isActive = ShowActivity(member, guild, isSelf);
        (_nameText.Role, _knightsText.Role) = isSelf ? (Role.Link, Role.Link) : isActive ? (Role.Good, Role.Good) : (Role.Text, Role.Quiet);

        // Potions are shown for the own guild only, and an unused place among the three hides its
        // icon.
        Potion?[] potions = [member.Potion1, member.Potion2, member.Potion3];
        for (int i = 0; i < potions.Length; i++)
        {
            _potionIcons[i].Shown = isOwn && potions[i] != null;
            _potionIcons[i].Sprite = icons?.GetPotionSprite(potions[i]);
        }
        // Must come before the rank, which is shown only if neither the attack nor the defense
        // icon is.
        ShowFights(member, guild, icons);
        // Where there is nothing else to tell.
        _rankText.Shown = member.Rank is GuildRankType.Leader or GuildRankType.Officier && !_attackIcon.Shown && !_defenseIcon.Shown;
        if (_rankText.Shown) _rankText.TextID = member.Rank == GuildRankType.Leader ? "guild_rank_leader" : "guild_rank_officer";
    }

    /// <summary>True for who is here at this moment.</summary>
    private bool ShowActivity(GuildMember member, Guild guild, bool isSelf)
    {
        _activityText.Role = Role.Quiet;
        _activityText.Shown = guild.IsOwnGuild || member.Rank == GuildRankType.Invited;
        // In another guild the line is visible just for the invited; for its other members this
        // text is set but stays hidden.
        if (member.Rank == GuildRankType.Invited || !guild.IsOwnGuild)
        {
            _activityText.TextID = "member_invited";
            return false;
        }
        // The server time is an estimate and may lie before the stored time; the lower limit of 0
        // keeps the span from going negative.
        var since = TimeSpan.FromSeconds(Math.Max(0, guild.Root.Server.EstimatedServerTime - member.OnlineStatus));
        _activityText.SetValues($"{GuildLocaHelper.GetActivityValue(since, isSelf)}");
        _activityText.TextID = GuildLocaHelper.GetActivityTextID(since, isSelf);
        bool isActive = isSelf || since.TotalMinutes < ActiveMinutes;
        // For others, 4 minutes ago is Good, 2 hours ago is Quiet and 4 days ago is Disabled.
        // Exactly 3 days still counts as Quiet. The own row is always Link.
        _activityText.Role = since.TotalDays > InactiveDays && !isSelf ? Role.Disabled : isSelf ? Role.Link : isActive ? Role.Good : Role.Quiet;
        return isActive;
    }

    private void ShowFights(GuildMember member, Guild guild, GuildSprites? icons)
    {
        var (own, server) = (guild.Root.Guilds.Own, guild.Root.Server);
        bool isBlue = guild.Root.Settings.RedGreenAccessibility;
        // Another guild gets this icon if the own guild defends against it, and the defense icon
        // below if the own guild attacks it.
        Show(_attackIcon, GuildListIconType.Attack, guild.IsOwnGuild || own?.DefenseTarget == guild.ID, guild.IsOnRaid || guild.IsAttacking,
            member.JoinsAttack);
        Show(_defenseIcon, GuildListIconType.Defense, guild.IsOwnGuild || own?.AttackTarget == guild.ID, guild.IsDefending, member.JoinsDefense);
        // Compares calendar days of the server, not a span of 24 hours.
        bool foughtToday = Server.UnixTimeStampToDateTime(member.LastFightDate).Date == server.EstimatedServerDateTime.Date;
        // Here "ready" means that the member has already fought today. The icon goes once the
        // portal is completed, and is missing below the level that opens it.
        Show(_portalIcon, GuildListIconType.Portal, guild is { IsOwnGuild: true, PortalCompleted: false } && member.Level >= OpensAt.Portal,
            guild.HasPortal, foughtToday);

        void Show(Image icon, GuildListIconType type, bool isShown, bool isOn, bool isReady)
        {
            icon.Shown = isShown;
            // Without a fight under way the status is None, whatever the member has done.
            icon.Sprite = icons?.GetGuildIconSprite(type,
                !isOn ? GuildFightStatus.None : isReady ? GuildFightStatus.Ready : GuildFightStatus.NotReady, isBlue);
        }
    }
}
