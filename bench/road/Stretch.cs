using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.TavernModel;

namespace VantorGames.Bench.Road;

/// <summary>What heroes of one level have seen.</summary>
internal sealed class Stretch
{
    private readonly List<(double Seconds, double Silver, double Points, double Wares)> _offers = [];
    private readonly List<(int Rounds, bool Won, double Blow)> _quests = [];
    private readonly List<bool> _arena = [];
    private readonly List<(double Days, double Hours)> _arrivals = [];
    private readonly List<int> _tries = [];
    private readonly List<double> _freshWares = [];

    public double Days => Average(_arrivals, arrival => arrival.Days);
    public double Hours => Average(_arrivals, arrival => arrival.Hours);
    public double Quests => (double)_quests.Count / _arrivals.Count;

    /// <summary>What is offered, on the average of all quests.</summary>
    public double Seconds => Average(_offers, offer => offer.Seconds);
    public double Gold => Average(_offers, offer => offer.Silver) / Money.SilverOfGold;
    public double Points => Average(_offers, offer => offer.Points);
    public double Wares => Average(_offers, offer => offer.Wares);

    /// <summary>In percent of those in the shops, as are the others.</summary>
    public double FreshWares => Average(_freshWares, percent => percent);

    public double Rounds => Average(_quests, quest => quest.Rounds);
    public double ThreeToSevenRounds => Average(_quests, quest => quest.Rounds is >= 3 and <= 7 ? 100 : 0);
    /// <summary>A plain one of a quest's foe, in percent of the hero's life.</summary>
    public double LargestBlow => _quests.Select(quest => quest.Blow).DefaultIfEmpty(double.NaN).Max();
    public double QuestsLost => Average(_quests, quest => quest.Won ? 0 : 100);
    public double ArenaLost => Average(_arena, won => won ? 0 : 100);

    /// <summary>How many foes in dungeons a hero of this level has beaten with so many tries.</summary>
    public double GetBeaten(int tries) => (double)_tries.Count(needed => needed <= tries) / _arrivals.Count;

    /// <summary>The fights of some levels as if they were one.</summary>
    public static Stretch Join(IEnumerable<Stretch> levels)
    {
        var all = new Stretch();
        foreach (var level in levels)
        {
            all._quests.AddRange(level._quests);
            all._arena.AddRange(level._arena);
        }
        return all;
    }

    public void Arrive(double days, double hours) => _arrivals.Add((days, hours));

    /// <param name="point">The price of the next point of the attribute that counts most.</param>
    /// <param name="ware">The price of a simple ware.</param>
    public void NoteOffers(Quest[] quests, double point, double ware) =>
        _offers.AddRange(quests.Select(quest => ((double)quest.Duration, (double)quest.Gold, quest.Gold / point, quest.Gold / ware)));

    public void NoteWares(double freshPercent) => _freshWares.Add(freshPercent);
    /// <summary>A song is no round.</summary>
    public void NoteQuest(Battle battle) =>
        _quests.Add((battle.LastFight!.Rounds.Count(round => round.AttackType != AttackType.BardSong), battle.Won, Blows.GetLargest(battle)));
    public void NoteArena(Battle battle) => _arena.Add(battle.Won);
    public void NoteFoe(int tries) => _tries.Add(tries);

    private static double Average<T>(List<T> all, Func<T, double> value) => all.Count == 0 ? double.NaN : all.Average(value);
}
