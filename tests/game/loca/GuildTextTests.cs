/*
 * Checks the guild screens' texts and states: whether a guild can be attacked, how far its raids
 * have got and when a member was last seen. The constructor sets up a player as officer of guild 7
 * and a rival guild 8, which is passed to the helpers directly and never added to the model. The
 * attack and raid tests change these shared objects step by step, so their lines depend on the
 * order in which they stand.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class GuildTextTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly Guild _own, _other;

    public GuildTextTests()
    {
        _ = new TestTexts(("guild_raid_label_cooldown_time", "%1\nat %2: %3 of %4"), ("difficulty_nightmare", "hard"));
        // The join date lies exactly one day before 1000, which is just long enough for an attack;
        // a single second less already counts as too short.
        var player = _world.Model.Players.Own;
        (player.ID, player.GuildID, player.Character.Level, player.GuildJoinDate) = (12, 7, 50, 1000 - 86_400);
        _own = new Guild(_world.Model) { ID = 7, Rank = 40 };
        _own.AddMember(0, new GuildMember(12) { Rank = GuildRankType.Officier });
        _other = new Guild(_world.Model) { ID = 8, Rank = 30 };
        _world.Model.Guilds.AddGuild(_own);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_first_reason_decides_about_an_attack()
    {
        // Works from the weakest reason to the strongest: each step adds one that outranks those
        // before it, and the earlier ones stay in force underneath. Moving a step would therefore
        // change the states expected after it.
        Check(GuildAttackState.OwnGuild, GuildAttackState.OtherGuild);
        _own.OwnMember!.Update(new GuildMember(12) { Rank = GuildRankType.Member });
        Check(GuildAttackState.OwnNormalMember, GuildAttackState.OtherNormalMember);
        // -1 stands for the pause after an attack, not for a guild.
        _own.AttackTarget = -1;
        Check(GuildAttackState.OwnCoolingDown, GuildAttackState.OtherCoolingDown);
        _other.DefenseTarget = 3;
        Check(GuildAttackState.OwnCoolingDown, GuildAttackState.OtherAlreadyUnderAttack);
        (_other.Rank, _other.Honor) = (19, 3001);
        Check(GuildAttackState.OwnCoolingDown, GuildAttackState.OtherCanNotFightWith);
        // 8 is the other guild's ID, so it is the target itself; the 9 further down is some third
        // guild.
        _own.AttackTarget = 8;
        Check(GuildAttackState.OwnIsAttacking, GuildAttackState.OtherIsAttacked);
        _own.AttackTarget = 9;
        Check(GuildAttackState.OwnIsAttacking, GuildAttackState.OtherIsAttackedByDifferent);
        _world.Model.Players.Own.GuildJoinDate++;
        Check(GuildAttackState.MembershipTooShort, GuildAttackState.MembershipTooShort);
        // A target this high means a raid, and it outranks even a membership that is too short.
        _own.AttackTarget = 1_000_000;
        Check(GuildAttackState.OwnIsOnRaid, GuildAttackState.OwnIsOnRaid);
        // Without a guild the player is treated like a normal member towards both guilds.
        _world.Model.Players.Own.GuildID = 0;
        Check(GuildAttackState.OtherNormalMember, GuildAttackState.OtherNormalMember);

        void Check(GuildAttackState own, GuildAttackState other) =>
            Assert.Equal((own, other),
                (GuildAttackLocaHelper.GetGuildAttackState(_own, _world.Model), GuildAttackLocaHelper.GetGuildAttackState(_other, _world.Model)));
    }

    [Fact]
    public void Raids_go_on_until_all_are_done()
    {
        Assert.Equal(GuildRaidState.CanStart, RaidLocaHelper.GetRaidState(_own, _world.Model));
        // Level 50 is the least at which a raid can be started. The completed state further down
        // no longer asks for it, as it is reached with level 49.
        _world.Model.Players.Own.Character.Level = 49;
        Assert.Equal(GuildRaidState.None, RaidLocaHelper.GetRaidState(_own, _world.Model));
        _own.RaidLevel = 150;
        Assert.Equal(GuildRaidState.AllCompleted, RaidLocaHelper.GetRaidState(_own, _world.Model));
        Assert.Equal(GuildRaidState.OtherGuild, RaidLocaHelper.GetRaidState(_other, _world.Model));
        _own.RaidLevel = 56;
        // The next raid is 57, the seventh of the second fifty, hence name 007 with the harder
        // difficulty. In the same way 100 gives 050.
        Assert.Equal("[guild_raid_name_007](hard)", RaidLocaHelper.NextRaidName(_own));
        Assert.Equal("guild_raid_name_050", RaidLocaHelper.RaidTitleTextID(100));

        var label = new LocaText();
        RaidLocaHelper.SetOwnGuildRaidCoolingDown(label, "Rats", "56", "noon");
        // The line break in the text has become a blank, and 150 is the total number of raids.
        Assert.Equal("Rats at noon: 56 of 150", label.Text);
    }

    /// <summary>
    /// Minutes are rounded to tens, so 34 gives 30 and 35 gives 40; 55 would round to 60 and
    /// therefore moves to the hour text. Hours and days are cut off instead: 119 minutes are 1 hour
    /// and 47 hours are 1 day. After 21 days a member counts as inactive.
    /// </summary>
    [Theory]
    [InlineData(5, "member_activity_now", 0)]
    [InlineData(34, "member_activity_min", 30)]
    [InlineData(35, "member_activity_min", 40)]
    [InlineData(55, "member_activity_1_hour", 0)]
    [InlineData(119, "member_activity_1_hour", 1)]
    [InlineData(23 * 60, "member_activity_hours", 23)]
    [InlineData(47 * 60, "member_activity_1_day", 1)]
    [InlineData(21 * 24 * 60, "member_activity_days", 21)]
    [InlineData(22 * 24 * 60, "member_inactive", 0)]
    public void Members_were_seen_some_time_ago(int minutes, string textID, int value)
    {
        var since = TimeSpan.FromMinutes(minutes);
        Assert.Equal((textID, value),
            (GuildLocaHelper.GetActivityTextID(since, isOwn: false), GuildLocaHelper.GetActivityValue(since, isOwn: false)));
    }
}
