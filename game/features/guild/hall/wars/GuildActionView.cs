/*
 * Shows what one guild is doing: its attack, defence and raid, and either the catapult of the own
 * guild or a summary of another. SetGuild stores the guild, chooses the visible plates, has the
 * Show methods fill them and places them last. The war and raid methods turn a state into a text
 * with its values, then set whether the plate can be pressed, calls for a click or carries a
 * check. Names and ranks delivered through callbacks redraw their plate only while the view exists
 * and still shows the same guild.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a guild does together: wars, raids and the catapult. Other guilds can be joined here, or attacked.</summary>
public sealed partial class GuildActionView : Component
{
    private const string Unspecified = "...";
    private const string CatapultQuestion = "guild_catapult_confirmation_label";

    /// <summary>
    /// Null until the first SetGuild, which therefore has to come before any click or redraw.
    /// </summary>
    private Guild _guild = null!;
    private HZSourceScreenInfo? _source;
    /// <summary>
    /// Raid level whose monster is on the plate; -1 while none has been loaded.
    /// </summary>
    private long _shownRaid = -1;

    private static GameModel GameModel => GameModelManager.CurrentGameModel;
    private static Guild? Own => GameModel.Guilds.Own;
    /// <summary>
    /// The dots stand in when the declarer is not found among the members of the shown guild.
    /// </summary>
    private string Declarer => _guild.GetMember(_guild.AttackDeclarer)?.Name.ToPlayerNameLink() ?? Unspecified;

    public void SetGuild(Guild guild, HZSourceScreenInfo? source)
    {
        (_guild, _source) = (guild, source);
        bool canJoin = guild.CanBeJoinedByOwnPlayer;
        _join.Shown = canJoin;
        _join.Interactable = true;
        _attack.Shown = _defense.Shown = !canJoin;
        if (!canJoin)
        {
            ShowAttack();
            ShowDefense();
        }
        ShowRaid();
        _catapult.Shown = guild.IsOwnGuild;
        _about.Shown = !guild.IsOwnGuild;
        if (guild.IsOwnGuild) ShowCatapult();
        else ShowAbout();
        // Comes after the visibility is set, because Place reads the Shown values of _catapult and
        // _about.
        Place();
    }

    private void ShowAttack()
    {
        // Without an own guild or membership this is false, so the player counts as not joined.
        bool hasJoined = Own?.OwnMember?.JoinsAttack == true;
        var state = GuildAttackLocaHelper.GetGuildAttackState(_guild, GameModel);
        // Completes the text ID: attacking_ok or attacking_not_joined, and likewise
        // attacking_this_ok or attacking_this_not_joined.
        string joined = hasJoined ? "ok" : "not_joined";
        (string ID, string[] Values) label = state switch
        {
            GuildAttackState.OwnGuild => ("can_attack_others", []),
            GuildAttackState.MembershipTooShort => ("no_hop_delay", []),
            GuildAttackState.OwnIsOnRaid => ("upcoming_raid", []),
            GuildAttackState.OwnIsAttacking =>
                ($"attacking_{joined}", [NameOf(_guild.AttackTarget, ShowAttack), TimeOf(_guild.AttackTime), Declarer]),
            GuildAttackState.OwnCoolingDown => ("cooldown_time_own_guild", [TimeOf(_guild.AttackTime)]),
            GuildAttackState.OwnNormalMember => ("no_attack", []),
            GuildAttackState.OtherIsAttacked => ($"attacking_this_{joined}", [TimeOf(Own!.AttackTime)]),
            GuildAttackState.OtherIsAttackedByDifferent => ("not_possible", []),
            GuildAttackState.OtherCanNotFightWith => ("3000_points", []),
            GuildAttackState.OtherAlreadyUnderAttack =>
                ("already_under_attack", [NameOf(_guild.DefenseTarget, ShowAttack), TimeOf(_guild.DefenseTime)]),
            GuildAttackState.OtherCoolingDown => ("cooldown_time_target_guild", [TimeOf(Own!.AttackTime)]),
            GuildAttackState.OtherNormalMember => ("officer_can_attack_this", []),
            _ => ("can_attack_this", [ResourceLocaHelper.LocalizeCoinsIconFirst(_guild.FightCost, showSilver: true)])
        };
        _attack.Show("guild_attack_label_" + label.ID, label.Values);
        // The word "or" belongs to the pattern, so !hasJoined applies to both states. A player who
        // has joined is not called again.
        bool isCalling = !hasJoined && state is GuildAttackState.OwnIsAttacking or GuildAttackState.OtherIsAttacked;
        // The plate can be pressed to join, and also in the two states without a war to join,
        // where a click leads elsewhere. The check needs the shown guild itself to be attacking.
        _attack.SetState(isCalling || state is GuildAttackState.OwnGuild or GuildAttackState.OtherGuild, isCalling, hasJoined && _guild.IsAttacking);
    }

    private void ShowDefense()
    {
        bool hasJoined = Own?.OwnMember?.JoinsDefense == true;
        // Labels without a guild name pass an empty first value, which keeps the time in second
        // place as in the labels that have one. The arm with "when hasJoined" must stay ahead of
        // the plain one for the same state, which would otherwise take every case.
        var state = GuildAttackLocaHelper.GetGuildDefenseState(_guild, GameModel);
        (string ID, string[] Values) label = state switch
        {
            GuildDefenseState.MembershipTooShort => ("no_hop_delay", []),
            GuildDefenseState.OwnIsDefending =>
                (hasJoined ? "defending_ok" : "defending_not_joined", [NameOf(_guild.DefenseTarget, ShowDefense), TimeOf(_guild.DefenseTime)]),
            GuildDefenseState.OwnCoolingDown => ("cooldown_time", ["", TimeOf(_guild.DefenseTime)]),
            GuildDefenseState.OwnGuild => ("no_attack", []),
            GuildDefenseState.OtherDefendingAgainst when hasJoined => ("attacking_own_guild_ok", ["", TimeOf(_guild.AttackTime)]),
            GuildDefenseState.OtherDefendingAgainst => ("defending_not_joined", [_guild.Name, TimeOf(_guild.AttackTime)]),
            GuildDefenseState.OtherCoolingDown => ("cooldown_time_other_guild", ["", TimeOf(Own!.DefenseTime)]),
            GuildDefenseState.OtherIsAttacking => ("attacking_other", [NameOf(_guild.AttackTarget, ShowDefense), TimeOf(_guild.AttackTime)]),
            _ => ("not_attacking", [])
        };
        _defense.Show("guild_defense_label_" + label.ID, label.Values);
        bool isOurs = state is GuildDefenseState.OwnIsDefending or GuildDefenseState.OtherDefendingAgainst;
        // In a defence of ours the plate calls until the player joins, then turns off and gets its
        // check. A membership that is too short leaves it off and grey, while the remaining states
        // are mere news and keep their colour.
        if (isOurs || state == GuildDefenseState.MembershipTooShort)
            _defense.SetState(isOurs && !hasJoined, isOurs && !hasJoined, isOurs && hasJoined);
        else _defense.SetNews();
    }

    private void ShowRaid()
    {
        var label = _raid.Text;
        bool hasJoined = Own?.OwnMember?.JoinsAttack == true;
        var state = RaidLocaHelper.GetRaidState(_guild, GameModel);
        ShowRaidMonster();
        // A line of the narrow plate can end before the difficulty.
        string name = RaidLocaHelper.NextRaidName(_guild).Replace("(", " (", StringComparison.Ordinal), last = $"{_guild.RaidLevel}",
            next = $"{_guild.NextRaidLevel}", time = TimeOf(_guild.AttackTime);
        // The same label serves every state, so a PostProcess left by an earlier one must be gone
        // before the helpers fill it.
        label.PostProcess = null;
        switch (state)
        {
            case GuildRaidState.OtherGuild: RaidLocaHelper.SetOtherGuildRaid(label, name, last); break;
            case GuildRaidState.AllCompleted: RaidLocaHelper.SetOwnGuildAllRaidsCompleted(label); break;
            case GuildRaidState.CoolingDown: RaidLocaHelper.SetOwnGuildRaidCoolingDown(label, name, last, time); break;
            case GuildRaidState.MembershipTooShort: RaidLocaHelper.SetOwnGuildRaidMembershipTooShort(label); break;
            case GuildRaidState.IsOnRaid: RaidLocaHelper.SetOwnGuildIsOnRaid(label, _guild, hasJoined, name, next, time); break;
            case GuildRaidState.IsAttacking: RaidLocaHelper.SetOwnGuildRaidIsAttacking(label, name, last); break;
            case GuildRaidState.CanStart: RaidLocaHelper.SetOwnGuildCanStartRaid(label, name, next); break;
            default: RaidLocaHelper.SetOwnGuildNoRaid(label, name, last); break;
        }
        // The helpers write straight into the plate's Text instead of going through Show. Without
        // this call the name and the lines below it would stay as they were.
        _raid.Refresh();
        if (state is GuildRaidState.OtherGuild or GuildRaidState.AllCompleted)
        {
            // SetNews has set the whole state already; going on to SetState would turn the plate
            // grey.
            _raid.SetNews();
            return;
        }
        bool isCalling = state == GuildRaidState.IsOnRaid && !hasJoined;
        _raid.SetState(isCalling || state == GuildRaidState.CanStart, isCalling, hasJoined && _guild.IsOnRaid);
    }

    /// <summary>Once all are won, the last one stays.</summary>
    private void ShowRaidMonster()
    {
        // Only the level is compared, so another guild at the same level keeps the loaded picture.
        // If the first guild shown has won every raid, nothing is loaded and the plate keeps its
        // plain sign without a frame.
        if (_guild.RaidLevel >= GuildFights.Raids || _shownRaid == _guild.RaidLevel) return;
        _shownRaid = _guild.RaidLevel;
        _raid.FramePicture();
        MonsterSprites.Load(_raid.Picture, _guild.NextRaidMonsterIndex);
        MonsterBackgroundSprites.Load(_raid.Backdrop, _guild.NextRaidMonsterIndex, GameModel, _guild.NextRaidVariant, FightType.None,
            0, isReplay: false);
    }

    private void ShowCatapult()
    {
        // A count above the size is shown as exactly full, in the text and on the badge.
        int loaded = Math.Min((int)_guild.CatapultMushrooms, GuildFights.CatapultSize);
        bool hasRoom = loaded < GuildFights.CatapultSize;
        // This also takes back a pending question: after a redraw the text is no longer
        // CatapultQuestion, so the next click asks again instead of sending.
        _catapult.Show(hasRoom ? "guild_catapult_label" : "guild_catapult_full_label", $"{loaded}", $"{GuildFights.CatapultSize}");
        _catapult.SetState(hasRoom && _guild.OwnMember?.HasJoined == true);
        _mushrooms.Count = loaded;
    }

    private void ShowAbout()
    {
        // Kept in a local because _guild may have changed by the time the rank arrives; the
        // callback compares the two.
        var shown = _guild;
        // Draws at once with rank 0, which leaves the comparison out. The rank fills it in when it
        // comes, and without an own guild the plate stays this way.
        Show(0);
        if (Own != null) GameModel.Players.Own.DynamicGuildRank((_, rank) =>
        {
            if (!IsGone && _guild == shown) Show(rank);
        });

        void Show(long ownRank)
        {
            long difference = Math.Abs(ownRank - shown.Rank);
            string ranks = LocaProvider.Localize(difference == 1 ? "rank_singular" : "rank_plural", difference.ToNumberString());
            // A smaller rank is the better one: own rank 12 against 15 gives a difference of 3 and
            // the text for a worse guild. Equal ranks give no comparison.
            string comparison = ownRank == 0 || difference == 0
                ? ""
                : LocaProvider.Localize(ownRank < shown.Rank ? "guild_rank_comparison_worse" : "guild_rank_comparison_better", ranks);
            _about.Show("guild_about", LocaProvider.Localize(GuildLocaHelper.GetMembersTextID(shown), $"{shown.RealMembers}"),
                shown.Leader?.Name.ToPlayerNameLink() ?? Unspecified, $"{shown.Leader?.Level ?? 0}", comparison, $"{shown.AverageMemberLevel}");
            _about.SetState(isOn: true);
        }
    }

    /// <summary>Of a guild that may have to be asked for; then the text is shown again.</summary>
    private string NameOf(long guildID, Action showAgain)
    {
        var asking = _guild;
        // While the guild is not at hand the caller shows dots. The callback then runs the
        // caller's whole Show method again, which comes back here for the name.
        GameModel.Guilds.TryGetGuild(guildID, _ =>
        {
            if (!IsGone && asking == _guild) showAgain();
        }, out var guild);
        return guild?.Name.ToGuildNameLink() ?? Unspecified;
    }

    private static string TimeOf(long serverTime) =>
        TimeLocaHelper.LocalizeGuildFightTime(GameModel.Server.ToWallClock(serverTime));
}
