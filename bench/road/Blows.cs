using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.Bench.Road;

internal static class Blows
{
    /// <summary>What the largest plain blow of the hero's foe took, in percent of his whole life.</summary>
    public static double GetLargest(Battle battle, AttackType kind = AttackType.NormalHit)
    {
        var fight = battle.LastFight!;
        var hero = fight.LeftCombatant;
        long life = hero.LifeStart, largest = 0;
        foreach (var round in fight.Rounds.Where(round => round.AttackerID != hero.ID))
        {
            if (round.AttackType == kind) largest = Math.Max(largest, life - round.DefenderLife);
            life = round.DefenderLife;
        }
        return 100.0 * largest / hero.LifeMax;
    }
}
