using System.Globalization;
using System.Reflection;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Bench.Road;

/// <summary>The road from the first level to the last, as those saw it who play in one way.</summary>
internal sealed class Journey
{
    public const int LastLevel = 125;
    private const int Fortnight = 14;
    private const int FirstFoes = 3;

    private readonly Stretch[] _stretches = [.. Enumerable.Range(0, LastLevel + 1).Select(_ => new Stretch())];
    private readonly List<(string What, double Day)> _openings = [];
    private readonly List<(DungeonType Dungeon, int Foe, int Level)> _foes = [];

    public Stretch this[int level] => _stretches[Math.Min(level, LastLevel)];

    /// <summary>A plain one of the first foes of the first dungeon, in percent of the hero's life.</summary>
    public double LargestBlowInDungeon { get; private set; }

    public void NoteOpening(string what, double day) => _openings.Add((what, day));

    public void NoteFightInDungeon(DungeonType dungeon, int foe, Battle battle)
    {
        if (dungeon == DungeonType.DesecratedCatacombs && foe <= FirstFoes)
            LargestBlowInDungeon = Math.Max(LargestBlowInDungeon, Blows.GetLargest(battle));
    }

    /// <summary>One that was beaten, after so many tries.</summary>
    public void NoteFoe(DungeonType dungeon, int foe, int level, int tries)
    {
        _foes.Add((dungeon, foe, level));
        this[level].NoteFoe(tries);
    }

    public void Print(TextWriter to)
    {
        to.WriteLine("""
                                      |             a quest offers           |       its fights        | arena | foes beaten at
            level   day  hours quests | seconds  gold  a minute points wares | rounds  3-7   lost blow |  lost | 1st, 3rd try
            """);
        for (int level = 1; level <= LastLevel; level++)
        {
            var at = this[level];
            to.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{level,5}{at.Days,6:0.0}{at.Hours,7:0.0}{at.Quests,7:0.0} |{at.Seconds,6:0}{at.Gold,9:0.0}{at.Gold / at.Seconds * 60,9:0.0}"
                + $"{at.Points,7:0.0}{at.Wares,6:0.0} |{at.Rounds,6:0.0}{at.ThreeToSevenRounds,5:0}%{at.QuestsLost,6:0}%{at.LargestBlow,4:0}% |"
                + $"{at.ArenaLost,5:0}% |{at.GetBeaten(1),4:0.0}{at.GetBeaten(3),5:0.0}"));
        }
        PrintDungeons(to);
        PrintOpenings(to);
    }

    /// <summary>For each dungeon the level of its first foe, and at how many times this level a later one fell.</summary>
    public IEnumerable<(int Level, double Value)> GetFalls(int foe) =>
        from dungeon in _foes.GroupBy(one => one.Dungeon)
        let opens = DungeonKeys.TaskFor(dungeon.Key, isShadow: false)?.Level ?? 0
        where opens > 0 && dungeon.Any(one => one.Foe == foe)
        select (opens, dungeon.Where(one => one.Foe == foe).Average(one => one.Level) / opens);

    /// <summary>The days from each opening of something new to the next, with the level that was reached by then.</summary>
    public IEnumerable<(int Level, double Value)> GetWaits(bool isEarly)
    {
        var all = GetOpenings();
        return all.Zip(all.Skip(1), (last, next) => (last.Day, Wait: next.Day - last.Day)).Where(wait => wait.Day < Fortnight == isEarly)
            .Select(wait => (Array.FindLastIndex(_stretches, at => at.Days <= wait.Day), wait.Wait));
    }

    private void PrintDungeons(TextWriter to)
    {
        to.WriteLine("\nThe level of the hero when each foe of a dungeon fell");
        foreach (var dungeon in _foes.GroupBy(foe => foe.Dungeon).OrderBy(dungeon => dungeon.Key))
            to.WriteLine($"{dungeon.Key,-22}" + string.Concat(dungeon.GroupBy(foe => foe.Foe).OrderBy(foe => foe.Key)
                .Select(foe => string.Create(CultureInfo.InvariantCulture, $"{foe.Average(one => one.Level),5:0}"))));
    }

    private void PrintOpenings(TextWriter to)
    {
        to.WriteLine("\nThe day on which something opens");
        foreach (var (what, day) in GetOpenings()) to.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{day,6:0.0}  {what}"));
    }

    private (string What, double Day)[] GetOpenings()
    {
        // Every level in this table opens a place.
        var places = typeof(OpensAt).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(place => (What: place.Name, Level: (int)place.GetRawConstantValue()!)).Where(place => place.Level <= LastLevel)
            .Select(place => (place.What, Day: this[place.Level].Days));
        var found = _openings.GroupBy(opening => opening.What).Select(times => (What: times.Key, Day: times.Average(opening => opening.Day)));
        return [.. places.Concat(found).OrderBy(opening => opening.Day)];
    }
}
