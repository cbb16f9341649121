/*
 * Draws one member of the own guild and keeps the tooltip of a member without contribution up to
 * date. UpdateItem binds the row to a member and switches the tooltip on only if the points do not
 * count. From then on Frame looks again at intervals, and either renews the remaining time or,
 * once the points count, has the screen redraw the list.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A member of the own guild with floor and points. One whose points do not count is pale, and the tooltip tells for how long.</summary>
public sealed class GuildTournamentMemberItem : AStandingRow, IFrameStep
{
    private const int FramesPerTooltip = 10;

    private readonly Label _memberText = new(), _levelText = new();
    private readonly Note _playerLevelText = new(), _levelBestText = new();
    private readonly ToolTip _toolTip = new();
    /// <summary>
    /// Null until the first UpdateItem, which sets it together with _screen; Frame tests only this
    /// one and relies on that.
    /// </summary>
    private GuildTournamentMember? _member;
    private GuildTournamentRankingScreen? _screen;
    private int _frames;

    public GuildTournamentMemberItem() : base(84, rankWidth: 52)
    {
        Node.Add(_toolTip);
        this.With(_memberText.At(84, 4, 340, 42), _playerLevelText.At(84, 42, 340, 36),
            _levelText.At(440, 4, 190, 42), _levelBestText.At(440, 42, 190, 36));
    }

    public static string GetTooltipText(GuildTournamentMember member)
    {
        // Comes first, as a permanent lock has no end to count down to.
        if (member.IsAccountPermanentlyLocked) return LocaProvider.Localize("gt_tooltip_lock_permanent");
        var (locked, waiting) = (member.AccountLockSecondsRemaining, member.GuildSwapLockSecondsRemaining);
        // The lock that lasts longer is named. Locked 600 and waiting 200 tells of the account
        // lock with 600; locked 200 and waiting 600 tells of the missing contribution with 600.
        // With less than a second of waiting left, a locked account is named in any case.
        return member.IsAccountLocked && (waiting < locked || waiting < 1)
            ? LocaProvider.Localize("gt_tooltip_lock", Duration(locked))
            : LocaProvider.Localize("gt_tooltip_no_contribution", Duration(waiting));

        static string Duration(long seconds) => TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true, showReadyText: false);
    }

    public void UpdateItem(int rank, GuildTournamentMember member, GuildTournamentRankingScreen screen)
    {
        (_member, _screen) = (member, screen);
        bool isOwn = member.Name == screen.GameModel.Players.Own.Name, counts = member.GuildTournamentDoesContribute;
        // Not counting goes before being the own player: such a row is still lit, but its text is
        // pale.
        var role = !counts ? Role.Disabled : isOwn ? Role.Link : Role.Text;
        ShowStanding(rank.ToNumberString(), WithSign(member.Points, counts ? Sign.Tournament : Sign.Lock), role, isOwn);
        (_memberText.Text, _memberText.Role) = (member.Name, role);
        (_levelText.Text, _levelText.Role) = (LocaProvider.Localize("gt_member_floor", Floor(member.CurrentLevel)), role);
        _playerLevelText.Text = LocaProvider.Localize("level", member.PlayerLevel.ToNumberString());
        _levelBestText.Text = LocaProvider.Localize("gt_best_floor", Floor(member.HighestLevelReached));
        _playerLevelText.Role = _levelBestText.Role = counts ? Role.Quiet : Role.Disabled;
        (_toolTip.Enabled, _toolTip.GetText) = (!counts, () => GetTooltipText(member));
    }

    public void Frame()
    {
        // The counter moves only while the tooltip is enabled, because the tests before it end the
        // line early. The rest runs on every tenth such frame.
        if (!_toolTip.Enabled || _member == null || ++_frames % FramesPerTooltip != 0) return;
        // The wait can run out while the row is on show. Redrawing the list calls UpdateItem
        // again, which restores the colours and disables the tooltip.
        if (_member.GuildTournamentDoesContribute) _screen!.UpdateOwnGuildList();
        else _toolTip.UpdateText();
    }

    /// <summary>Who has won the last floor is counted one further.</summary>
    private static string Floor(long level) => Math.Min(level, GuildTournament.MaxLevels).ToNumberString();
}
