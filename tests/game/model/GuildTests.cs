/*
 * Tests of guilds: how they are looked up, and the rules a guild derives from its members. The
 * look-ups run against a test transport, where a request waits until the test answers it or lets
 * it fail, and a clock that the test moves. The guild itself is added to the model by the test
 * before it answers, because the callbacks look for it when the answer arrives.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class GuildTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Guilds Guilds => _world.Model.Guilds;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_guild_is_looked_up_once_at_a_time_and_when_it_is_old()
    {
        var found = new List<Guild>();
        Assert.False(Guilds.TryGetGuild(7, found.Add, out _));
        Assert.False(Guilds.TryGetGuild(7, found.Add, out _));
        Assert.Equal(1, _world.Transport.Waiting);
        _world.Transport.Fail();

        // The failed request no longer blocks the guild, and its callbacks are gone: found ends up
        // with one entry although three calls passed found.Add.
        Assert.False(Guilds.TryGetGuild(7, found.Add, out _));
        var guild = new Guild(_world.Model) { ID = 7, Name = "Seven", TimeStamp = 1000 };
        Guilds.AddGuild(guild);
        _world.Transport.Answer("");
        Assert.Equal([guild], found);

        // At exactly 5 seconds the guild still counts as fresh, and 0.01 more makes it old. An old
        // guild gives false but is handed out all the same, so a caller has something to show
        // meanwhile.
        _world.Pass(seconds: 5);
        Assert.True(Guilds.TryGetGuild(7, null, out _));
        _world.Pass(seconds: 0.01);
        Assert.False(Guilds.TryGetGuild("Seven", null, out var old));
        Assert.Same(guild, old);
        // The player's own guild is exempt from the age limit: the same old guild now gives true.
        _world.Model.Players.Own.GuildID = 7;
        Assert.True(Guilds.TryGetGuild(7, null, out _));
    }

    [Fact]
    public void A_guild_is_found_by_a_name_from_another_language()
    {
        var found = new List<Guild>();
        Guilds.TryGetGuild("Sieben", found.Add, out _);
        Guilds.AddGuild(new Guild(_world.Model) { ID = 7, Name = "Seven" });
        // The guild is stored as Seven, so the name that was asked for would not find it. The name
        // in the answer links the two.
        _world.Transport.Answer("othergroupname.r:Seven");
        Assert.Equal([7], found.Select(guild => guild.ID));
    }

    /// <summary>
    /// The thousands of the raw level are marks, 1000 for attack and 2000 for defence, and the rest
    /// is the level. So 3099 is 1000 + 2000 + 99: both fights, at level 99.
    /// </summary>
    [Theory]
    [InlineData(150, 150, false, false)]
    [InlineData(1150, 150, true, false)]
    [InlineData(2000, 0, false, true)]
    [InlineData(3099, 99, true, true)]
    public void A_level_tells_where_a_member_fights(int raw, int level, bool attacks, bool defends)
    {
        var member = new GuildMember(1) { RawLevel = raw };
        Assert.Equal((level, attacks, defends), (member.Level, member.JoinsAttack, member.JoinsDefense));
    }

    [Theory]
    [InlineData(GuildRankType.Officier, 20.9, false)]
    [InlineData(GuildRankType.Officier, 21, true)]
    [InlineData(GuildRankType.Member, 355, false)]
    [InlineData(GuildRankType.Member, 356, true)]
    [InlineData(GuildRankType.Leader, 999, false)]
    public void A_leader_who_stays_away_is_replaced(GuildRankType own, double days, bool canRevolt)
    {
        // OnlineStatus is a time in seconds here, counted back from 1000. An officer has to wait
        // 21 days and a member 356, while the leader cannot revolt against himself.
        var leader = new GuildMember(1) { Rank = GuildRankType.Leader, OnlineStatus = 1000 - (long)(days * 86_400) };
        Assert.Equal(canRevolt, leader.CanBeRevoltedAgainst(own));
        leader.Rank = GuildRankType.Officier;
        Assert.False(leader.CanBeRevoltedAgainst(own));
    }

    /// <summary>
    /// An open slot is a member with the ID -1 whose fields are reused: the raw level is the lowest
    /// level admitted, and the online status is a language code, where 0 admits the player whatever
    /// his language. He is level 30, so 31 keeps him out, and a level of 0 opens nothing. An
    /// invitation goes by the ID, as 13 fails in spite of the right name.
    /// </summary>
    [Theory]
    [InlineData(-1, "", 30, 0, true)]
    [InlineData(-1, "", 31, 0, false)]
    [InlineData(-1, "", 0, 0, false)]
    [InlineData(-1, "", 30, 4, true)]          // the own language
    [InlineData(-1, "", 30, 5, false)]
    [InlineData(12, "Me", 30, 5, true)]        // an invitation
    [InlineData(13, "Me", 30, 5, false)]
    public void A_slot_or_an_invitation_opens_a_guild(long id, string name, int level, int language, bool canJoin)
    {
        var own = _world.Model.Players.Own;
        (own.ID, own.Character.Name, own.Character.Level, own.GuildLanguage) = (12, "Me", 30, "de");
        _world.Model.Server.LanguageCodeMapping[4] = "de";
        var guild = new Guild(_world.Model) { ID = 7 };
        guild.AddMember(3, new GuildMember(id) { Name = name, RawLevel = level, OnlineStatus = language });
        Assert.Equal(canJoin, guild.CanBeJoinedByOwnPlayer);
        own.GuildID = 8;
        Assert.False(guild.CanBeJoinedByOwnPlayer);
    }

    [Theory]
    [InlineData("2026-03-31", "2026-04-01", true)]
    [InlineData("2026-04-01", "2026-04-01", false)]
    [InlineData("2025-04-01", "2026-04-01", true)]     // a year ago is not today
    public void The_portal_waits_for_every_member_each_day(string lastFight, string today, bool isWaiting)
    {
        var own = _world.Model.Players.Own;
        (own.ID, own.GuildID, own.Character.Level) = (12, 7, 99);
        _world.Model.Server.LastTimeStamp = Seconds(today);
        var guild = new Guild(_world.Model) { ID = 7, GuildPortalLevel = 49 };
        guild.AddMember(0, new GuildMember(12) { RawLevel = 1099, LastFightDate = Seconds(lastFight) });
        Assert.Equal((isWaiting, !isWaiting), (guild.IsPortalFightNotJoined, guild.FoughtPortalToday));
        // At level 50 the portal waits for nobody, whether he fought today or not.
        guild.GuildPortalLevel = 50;
        Assert.False(guild.IsPortalFightNotJoined);
    }

    [Fact]
    public void Invited_players_do_not_lead_a_guild_to_its_pet()
    {
        var guild = new Guild(_world.Model) { MemberCount = 10 };
        guild.AddMember(0, new GuildMember(1) { RawLevel = 150, Rank = GuildRankType.Leader });
        guild.AddMember(1, new GuildMember(2) { RawLevel = 1021, Rank = GuildRankType.Member });
        guild.AddMember(2, new GuildMember(3) { RawLevel = 5, Rank = GuildRankType.Invited });
        Assert.True(guild.CanHaveGuildPet);
        // One invitee among ten leaves nine, too few for a pet. The levels leave out the invited
        // player as well: (150 + 21) / 2 is 85.5, cut to 85.
        guild.Invitees = 1;
        Assert.False(guild.CanHaveGuildPet);
        Assert.Equal((21, 150, 85), (guild.MinMemberLevel, guild.MaxMemberLevel, guild.AverageMemberLevel));
    }

    /// <summary>
    /// The public part follows the first mark, and a later one belongs to the text. Without a mark
    /// the whole description is public.
    /// </summary>
    [Theory]
    [InlineData("for us///for all///too", "for all///too")]
    [InlineData("for us///", "")]
    [InlineData("for all", "for all")]
    public void A_mark_divides_the_description(string description, string shown) =>
        Assert.Equal(shown, new Guild(_world.Model) { Description = description }.PublicDescription);

    private static long Seconds(string date) =>
        (long)Server.DateTimeToUnixTimestamp(DateTime.Parse(date, System.Globalization.CultureInfo.InvariantCulture));
}
