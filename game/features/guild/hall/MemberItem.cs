/*
 * Draws one row of a guild's member list and reports clicks on it. UpdateItem is the way in: it
 * picks one of two layers, free chair or member, fills it, and leaves both hidden for a missing or
 * empty entry. The state it keeps, _slotIndex and Name, decides what a later click reports, so a
 * row can be given another index or guild at any time. Place only positions the parts and depends
 * on the width, not on the member.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One place of a guild: a member, somebody who has been invited, or a chair that is free for whoever comes.</summary>
public sealed class MemberItem : Row
{
    private const float Height = 92;
    private const double InactiveDays = 3, ActiveMinutes = 5;
    private const int PortalLevel = 99;

    private readonly Group _canvasGroup;
    private readonly Image _slot = new() { Enabled = false }, _member = new() { Enabled = false };
    private readonly Label _slotText = new("", 30), _nameText = new("", 32);
    private readonly Image _slotFlagIcon = new() { PreserveAspect = true }, _rankIcon = new() { PreserveAspect = true };
    private readonly Tool _removeSlotButton = new(Sign.Close, 60);
    private readonly Note _activityText = new(), _knightsText = new();
    private readonly Icon _knightsIcon = new(Sign.Soldier, 38);
    private readonly Image[] _potionIcons = [NewIcon(), NewIcon(), NewIcon()];
    private readonly Image _attackIcon = NewIcon(), _defenseIcon = NewIcon(), _portalIcon = NewIcon();
    private readonly ToolTip _tooltip = new() { Enabled = false };

    /// <summary>
    /// The index of the free chair, or -1 when the row shows none; the close button passes it on as
    /// it is at the click.
    /// </summary>
    private int _slotIndex = -1;

    public MemberItem() : base(Height)
    {
        _canvasGroup = Node.Add(new Group());
        Node.Add(_tooltip);
        _slot.With(_slotFlagIcon, _slotText, _removeSlotButton.Tip("guild_close_place").OnClick(() => SlotRemoved?.Invoke(_slotIndex)));
        _member.With(_rankIcon.At(14, 20, 52, 52), _nameText, _activityText, _knightsIcon, _knightsText, _attackIcon, _defenseIcon, _portalIcon);
        foreach (var potion in _potionIcons) _member.With(potion);
        this.With(_slot.Fill(), _member.Fill());
    }

    /// <summary>Whom the row shows; nobody, where a chair is free.</summary>
    public string Name { get; private set; } = "";
    public Action<string>? MemberClicked { get; set; }
    public Action<int>? SlotRemoved { get; set; }

    public override void OnClick()
    {
        base.OnClick();
        if (_slotIndex < 0 && Name.Length > 0) MemberClicked?.Invoke(Name);
    }

    public void UpdateItem(int index, Guild guild)
    {
        var member = guild.Item(index);
        bool isOwn = guild.IsOwnGuild, isFree = member?.IsOpenJoinSlot == true;
        _slotIndex = isFree ? index : -1;
        _slot.Shown = isFree;
        // Shown has to be set before the lines below, which read ActiveSelf of this layer; a null
        // entry fails the pattern and hides it.
        _member.Shown = member is { IsOpenJoinSlot: false, IsEmpty: false };
        _canvasGroup.Alpha = member?.Rank == GuildRankType.Invited ? 0.5f : 1;
        _tooltip.Enabled = isOwn && _member.Node.ActiveSelf;
        Name = _member.Node.ActiveSelf ? member!.Name : "";
        if (isFree) ShowFreeChair(member!, isOwn && guild.OwnMember?.Rank == GuildRankType.Leader);
        else if (_member.Node.ActiveSelf) ShowMember(member!, guild);
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    private void Place()
    {
        float end = Rect.Width;
        _slotFlagIcon.At(18, 26, 56, 40);
        _slotText.At(92, 0, end - 180, Height - 4);
        _removeSlotButton.At(end - 74, 14);
        // At a width of 900 the columns start at 590: the name ends at 584, the potions fill 590
        // to 702, and the fight icons start at 716, 774 and 832.
        float columns = end - 310;
        _nameText.At(76, 6, columns - 82, 44);
        _activityText.At(76, 46, columns - 82, 38);
        for (int i = 0; i < _potionIcons.Length; i++) _potionIcons[i].At(columns + i * 38, 8, 36, 36);
        _knightsIcon.At(columns, 48);
        _knightsText.At(columns + 42, 46, 80, 38);
        _attackIcon.At(end - 184, 20, 50, 50);
        _defenseIcon.At(end - 126, 20, 50, 50);
        _portalIcon.At(end - 68, 20, 50, 50);
    }

    private static Image NewIcon() => new() { PreserveAspect = true };

    private void ShowFreeChair(GuildMember slot, bool isLeader)
    {
        // A free chair uses the member's fields differently: Level is the number in its text, and
        // OnlineStatus is the language of the flag, not a time.
        _slotText.SetValues($"{slot.Level}");
        _slotText.TextID = "guild_join_slot";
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
        // A negative count, or a foreign guild, leaves the text empty, and the icon goes with it.
        _knightsText.Text = isOwn && member.Knights >= 0 ? $"{member.Knights}" : "";
        _knightsIcon.Shown = _knightsText.Text.Length > 0;
        // For oneself the skills come from the player's own data, for others from the guild's
        // entry.
        var (gold, xp, pet) = isSelf ? (own.GoldSkill, own.XPSkill, own.OwnPetLevel) : (member.GoldSkill, member.XPSkill, member.PetSkill);
        _tooltip.GetText = () => GuildLocaHelper.GetMemberSkillTooltip(gold, xp, pet, ScreenManager.IsPortrait);
        bool isActive = ShowActivity(member, guild, isSelf);
        (_nameText.Role, _knightsText.Role) = isSelf ? (Role.Link, Role.Link) : isActive ? (Role.Good, Role.Good) : (Role.Text, Role.Quiet);

        Potion?[] potions = [member.Potion1, member.Potion2, member.Potion3];
        for (int i = 0; i < potions.Length; i++)
        {
            _potionIcons[i].Shown = isOwn && potions[i] != null;
            _potionIcons[i].Sprite = icons?.GetPotionSprite(potions[i]);
        }
        ShowFights(member, guild, icons);
    }

    /// <summary>True for who is here at this moment.</summary>
    private bool ShowActivity(GuildMember member, Guild guild, bool isSelf)
    {
        // Set first because invited members and foreign guilds return early and keep this role.
        _activityText.Role = Role.Quiet;
        if (member.Rank == GuildRankType.Invited || !guild.IsOwnGuild)
        {
            _activityText.TextID = member.Rank == GuildRankType.Invited ? "member_invited" : "";
            return false;
        }
        // OnlineStatus is a time in seconds here; one ahead of the estimated server time counts as
        // zero, not as a negative span.
        var since = TimeSpan.FromSeconds(Math.Max(0, guild.Root.Server.EstimatedServerTime - member.OnlineStatus));
        _activityText.SetValues($"{GuildLocaHelper.GetActivityValue(since, isSelf)}");
        _activityText.TextID = GuildLocaHelper.GetActivityTextID(since, isSelf);
        bool isActive = isSelf || since.TotalMinutes < ActiveMinutes;
        // Four minutes give Good, two hours Quiet, exactly three days still Quiet and four days
        // Disabled; one's own row is Link whatever the span.
        _activityText.Role = since.TotalDays > InactiveDays && !isSelf ? Role.Disabled : isSelf ? Role.Link : isActive ? Role.Good : Role.Quiet;
        return isActive;
    }

    private void ShowFights(GuildMember member, Guild guild, GuildSprites? icons)
    {
        var (own, server) = (guild.Root.Guilds.Own, guild.Root.Server);
        bool isBlue = guild.Root.Settings.RedGreenAccessibility;
        // In a foreign guild these two icons appear only where the guilds meet: attack when it is
        // the own guild's DefenseTarget, defense when it is the AttackTarget.
        Show(_attackIcon, GuildListIconType.Attack, guild.IsOwnGuild || own?.DefenseTarget == guild.ID, guild.IsOnRaid || guild.IsAttacking,
            member.JoinsAttack);
        Show(_defenseIcon, GuildListIconType.Defense, guild.IsOwnGuild || own?.AttackTarget == guild.ID, guild.IsDefending, member.JoinsDefense);
        // Compares calendar days, not 24 hours: a fight at 23:50 no longer counts at 00:10.
        bool foughtToday = Server.UnixTimeStampToDateTime(member.LastFightDate).Date == server.EstimatedServerDateTime.Date;
        Show(_portalIcon, GuildListIconType.Portal, guild is { IsOwnGuild: true, PortalCompleted: false } && member.Level >= PortalLevel,
            guild.HasPortal, foughtToday);

        // isOn outranks isReady: without a fight the status is None even for a member who has
        // joined.
        void Show(Image icon, GuildListIconType type, bool isShown, bool isOn, bool isReady)
        {
            icon.Shown = isShown;
            icon.Sprite = icons?.GetGuildIconSprite(type,
                !isOn ? GuildFightStatus.None : isReady ? GuildFightStatus.Ready : GuildFightStatus.NotReady, isBlue);
        }
    }
}
