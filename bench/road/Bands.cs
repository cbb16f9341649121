/*
 * Holds a travelled journey against fixed limits and prints one row for each measure. The three
 * printing methods gather pairs of a level and a value, and Show reduces them to the lowest and
 * the highest and marks the row if either lies outside. Values that are not finite stand for
 * levels of which nothing is known and are left out. The journey should be complete before Print
 * is called, and some limits depend on whether the habits are careful.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Bench.Road;

/// <summary>What a good road keeps to, and where a journey has left it.</summary>
internal sealed class Bands(Journey road, Habits habits, TextWriter to)
{
    /// <summary>
    /// Fights are judged from level 3 on in groups of 21 levels: 3 to 23, 24 to 44 and so on, with
    /// 108 to 124 as a shorter last one.
    /// </summary>
    private const int FirstFight = 3, StretchOfFights = 21, LastOfFirstHour = 15;
    /// <summary>Chance has a hand in every level, so that some are counted with so many before and after them.</summary>
    private const int Neighbours = 3;

    /// <summary>
    /// Ends at 124, because the time for a level is read from the arrival at the next. For level
    /// 125 the journey would answer with the same stretch twice, and the time would be zero.
    /// </summary>
    private static readonly int[] Levels = [.. Enumerable.Range(1, Journey.LastLevel - 1)];

    public void Print()
    {
        to.WriteLine("\nBand                                                  wanted        from           to");
        PrintPace();
        PrintFights();
        PrintPlaces();
    }

    private void PrintPace()
    {
        // Gold per second, smoothed over the neighbours. The wage of a level stands at the index
        // one below it.
        double[] wages = [.. Levels.Select(level => Around(level, near => road[near].Gold / road[near].Seconds))];
        Show("Length of a quest against the level before", 0, 4 / 3.0, GetSteps(level => road[level].Seconds));
        // Level 5 compares wages[4] with the largest of wages[0] to wages[3], the levels 1 to 4.
        // Measuring against the best so far also shows a slow decline that no single step would
        // reveal.
        Show("Gold a minute against the best before", 0.9, 2, Levels[1..].Select(level => (level, wages[level - 1] / wages[..(level - 1)].Max())));
        Show("Quests in each of the first three levels", 0, 2, Levels[..3].Select(level => (level, road[level].Quests)));
        Show("Time for a level against the one before", 0, 1.25,
            GetSteps(level => Around(level, near => road[near + 1].Hours - road[near].Hours)));
        Show("Wares of the hero's level, %", 50, 100, Levels.Select(level => (level, road[level].FreshWares)));
    }

    private void PrintFights()
    {
        (int Level, Stretch At)[] fights = [.. Levels[(FirstFight - 1)..].Chunk(StretchOfFights).Select(some => (some[0], Join(some)))];
        // Index 0 holds level 1, so the first range includes the level that opens the dungeons,
        // while the second begins one level after the fortress opens.
        var (beginner, grown) = (Join(Levels[..OpensAt.Dungeons]), Join(Levels[OpensAt.Fortress..]));
        Show("Quest fights of three to seven rounds, %", 80, 100, fights.Select(some => (some.Level, some.At.ThreeToSevenRounds)));
        Show("Quest fights won, %", habits.IsCareful ? 95 : 80, 100, fights.Select(some => (some.Level, 100 - some.At.QuestsLost)));
        var blows = Levels.Select(level => (level, road[level].LargestBlow));
        Show("Largest blow of a quest's foe in the first hour, %", 0, habits.IsCareful ? 28 : 35, blows.Take(LastOfFirstHour));
        Show("Largest blow of a quest's foe later, %", 0, habits.IsCareful ? 45 : 60, blows.Skip(LastOfFirstHour));
        Show("Largest blow of the first foes in a dungeon, %", 0, habits.IsCareful ? 33 : 45, [(OpensAt.Dungeons, road.LargestBlowInDungeon)]);
        Show("Arena fights that a beginner wins, %", 75, 100, [(1, 100 - beginner.ArenaLost)]);
        Show("Arena fights won later, %", habits.IsCareful ? 75 : 40, habits.IsCareful ? 85 : 60, [(OpensAt.Fortress, 100 - grown.ArenaLost)]);
        // Those who are not careful are not held to the pace at which dungeons fall.
        if (!habits.IsCareful) return;
        Show("Third foe of a dungeon falls at its level times", 1, 4 / 3.0, road.GetFalls(foe: 3));
        Show("Last foe of a dungeon falls at its level times", 1, 2.1, road.GetFalls(DungeonKeys.Foes));
    }

    private void PrintPlaces()
    {
        Show("Minutes until the first dungeon", 0, 40, [(OpensAt.Dungeons, road[OpensAt.Dungeons].Hours * 60)]);
        foreach (var (place, level, days) in ((string, int, int)[])
            [("fortress", OpensAt.Fortress, 7), ("pets' nest", OpensAt.Pets, 42), ("underworld", OpensAt.Underworld, 120)])
            Show($"Days until the {place}", 0, days, [(level, road[level].Days)]);
        Show("Days without anything new in the first fortnight", 0, 3, road.GetWaits(isEarly: true));
        Show("Days without anything new later", 0, 10, road.GetWaits(isEarly: false));
    }

    /// <summary>The lowest and the highest value, and at which levels they were found.</summary>
    private void Show(string what, double least, double most, IEnumerable<(int Level, double Value)> values)
    {
        // A measure without any known value, such as a foe that nobody has beaten, gets no row at
        // all instead of a false verdict.
        var known = values.Where(at => double.IsFinite(at.Value)).ToArray();
        if (known.Length == 0) return;
        var (lowest, highest) = (known.MinBy(at => at.Value), known.MaxBy(at => at.Value));
        // The limits themselves are allowed. Values are compared before rounding: 1.251 against a
        // limit of 1.25 is printed as 1.25 and still marked.
        string verdict = lowest.Value < least || highest.Value > most ? "  BROKEN" : "";
        to.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{what,-50}{least,5:0.##} -{most,5:0.##}{lowest.Value,8:0.##} @{lowest.Level,-3}{highest.Value,8:0.##} @{highest.Level,-3}{verdict}"));
    }

    private Stretch Join(IEnumerable<int> levels) => Stretch.Join(levels.Select(level => road[level]));

    /// <summary>
    /// Averages up to seven levels, fewer at the ends: level 1 uses 1 to 4. At least one of them
    /// must have a finite value, since an empty average throws.
    /// </summary>
    private static double Around(int level, Func<int, double> getValue) =>
        Levels.Where(near => Math.Abs(near - level) <= Neighbours).Select(getValue).Where(double.IsFinite).Average();

    /// <summary>Each level against the last before it of which something is known.</summary>
    private static IEnumerable<(int Level, double Value)> GetSteps(Func<int, double> getValue)
    {
        // Unknown levels are dropped before pairing: if 4 and 6 are known but 5 is not, the value
        // of 6 is divided by that of 4 and shown at level 6.
        var known = Levels.Select(level => (Level: level, Value: getValue(level))).Where(at => double.IsFinite(at.Value)).ToArray();
        return known.Zip(known.Skip(1), (before, at) => (at.Level, at.Value / before.Value));
    }
}
