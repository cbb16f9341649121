/*
 * Sends one hero through sixty arena fights at levels below and above the best of the crowd.
 * Before a fight he looks up one of the three offered enemies and then attacks by the name he has
 * seen, so the level and life on show must be those of the foe in the battle.
 */
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class ArenaTests : IDisposable
{
    private readonly PlayedWorld _game = new PlayedWorld().Begin();

    public void Dispose() => _game.Dispose();

    /// <summary>The best of the crowd has level 350.</summary>
    [Theory]
    [InlineData(250)]
    [InlineData(360)]
    [InlineData(500)]
    [InlineData(600)]
    public void Whoever_has_outgrown_everybody_still_wins_and_loses_and_sees_whom_he_fights(int level)
    {
        const int Fights = 60;
        var hero = _game.World.Realm.Find("Anna")!;
        hero.Level = level;
        Beginnings.Raise(hero, new Random(1));
        _game.Do(new PlayerArenaEnemyRequest());
        int won = 0;
        for (int fight = 0; fight < Fights; fight++)
        {
            _game.Pass(3600);
            long id = _game.Model.Arena.Enemies[fight % 3];
            _game.Do(new PlayerLookAtRequest($"{id}"));
            var seen = _game.Model.Players.GetPlayer(id)!;
            _game.Do(new PlayerArenaFightRequest(seen.Name, SkipFlag.None));
            var battle = _game.Model.Battles.CurrentBattle!;
            var foe = battle[0]!.RightCombatant;
            Assert.Equal((seen.Character.Level, seen.LifeBarValue), (foe.Level, foe.LifeMax));
            if (battle.Won) won++;
        }
        // Of 60 fights he must win at least 20 and lose at least one: 59 wins pass, 60 fail.
        Assert.InRange(won, Fights / 3, Fights - 1);
    }
}
