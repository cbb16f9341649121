/*
 * Tests of looking up players and their ranks. TryGetPlayer returns true with the player if the
 * stored data will do; otherwise it returns false, sends a request and calls back once the answer
 * is there. The tests play the server: Report stores a player, and then the transport answers.
 * Ranks go the same way, but are told through a callback even when they are known at once.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class PlayerLookUpTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<Player?> _found = [];
    private readonly Players _players;

    public PlayerLookUpTests()
    {
        _players = _world.Model.Players;
        _players.Own.ID = 1;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_player_is_asked_for_once_and_again_when_he_is_old()
    {
        // The own player is returned directly and nothing is sent. The callback is not used
        // either, as found later holds just the other player.
        Assert.True(_players.TryGetPlayer(1, _found.Add, out var own));
        Assert.Same(_players.Own, own);

        Assert.False(_players.TryGetPlayer(5, _found.Add, out _));
        Assert.False(_players.TryGetPlayer(5, _found.Add, out _));
        Assert.Equal(1, _world.Transport.Waiting);
        var player = Report(5, "Bo");
        _world.Transport.Answer("");
        Assert.Equal([player], _found);

        Assert.True(_players.TryGetPlayer(5, null, out _, useUpToDatePlayerData: true));
        // After 6 seconds the data still serves a plain look-up, but not one that asks for
        // up-to-date values. That one returns false and hands out the old player all the same.
        _world.Pass(seconds: 6);
        Assert.True(_players.TryGetPlayer(5, null, out _));
        Assert.False(_players.TryGetPlayer(5, null, out var old, useUpToDatePlayerData: true));
        Assert.Same(player, old);
    }

    [Fact]
    public void A_lost_or_refused_answer_lets_the_next_question_through()
    {
        _players.TryGetPlayer(5, _found.Add, out _);
        _world.Transport.Fail();
        Assert.Empty(_found);

        // A refusal reaches the callback as null because this call asked for it. The single entry
        // also shows that the callback of the lost request was dropped.
        _players.TryGetPlayer(5, _found.Add, out _, invokeWithNullOnError: true);
        _world.Transport.Answer("Error:player not found");
        Assert.Equal([null], _found);

        _players.TryGetPlayer("Di", _found.Add, out _, alwaysSend: true);
        _world.Transport.Fail();
        Assert.False(_players.TryGetPlayer("Di", _found.Add, out _));
        // The lost request by name no longer counts as under way, so the second call has sent its
        // own.
        Assert.Equal(1, _world.Transport.Waiting);
    }

    [Fact]
    public void A_name_is_found_however_it_is_written()
    {
        _players.TryGetPlayer("bo", _found.Add, out _);
        var player = Report(5, "Bo");
        // The player is stored as Bo, not as bo, so it is the name in the answer that leads to
        // him.
        _world.Transport.Answer("otherplayername.r:Bo");
        Assert.Equal([player], _found);
    }

    [Fact]
    public void A_place_in_the_hall_of_fame_is_told_once_and_kept_for_the_own_player()
    {
        var (own, ranking, now) = (_players.Own, _players.Root.Ranking, (long)_players.Root.Server.EstimatedServerTime);
        (own.Character.Name, own.GuildRank) = ("Bo", 0);            // a logout keeps the rank
        ranking.Hero.AddRank(new HeroRank(42, "Bo", "", 10, 100, Class.Mage, "eu", now));
        ranking.GlobalHero.AddRank(new HeroRank(7, "Bo", "s9.game.net", 10, 100, Class.Mage, "eu", now));
        List<(RankingType, long)> told = [];

        own.DynamicHeroRank(Tell);
        own.DynamicGuildRank(Tell);                                 // no guild
        own.DynamicGlobalHeroRank(Tell, "s1.game.net");             // another Bo
        own.DynamicPetsRank(Tell);
        // The hero rank is known and told at once. Without a guild, or with a namesake from
        // another server, the answer is 1, and the pets rank is still missing because it has to be
        // fetched.
        Assert.Equal([(RankingType.Heroes, 42), (RankingType.Guilds, 1), (RankingType.GlobalHeroes, 1)], told);
        ranking.Pets.AddRank(new PetsRank(3, "Bo", "", 5, 50, now));
        _world.Transport.Answer("");
        Assert.Equal((RankingType.Pets, 3), told[^1]);
        // Ranks that were found are kept on the player, while the 1 told for the missing guild is
        // not stored.
        Assert.Equal((42, 3, 0), (own.HeroRank, own.PetsRank, own.GuildRank));

        void Tell(RankingType type, long rank) => told.Add((type, rank));
    }

    /// <summary>
    /// Stores a player under ID and name, as an answer would. It has to run before
    /// Transport.Answer, since the callbacks search the store at that moment.
    /// </summary>
    private Player Report(long id, string name)
    {
        var player = new Player(_players.Root) { ID = id, TimeStamp = 1000, Character = { Name = name } };
        _players.AddPlayer(player);
        _players.AddPlayer(name, player);
        return player;
    }
}
