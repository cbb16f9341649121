/*
 * Builds a row of sign, name and number in a tray, and a set of five such rows for the totals of a
 * hero. The owner of a row writes its number through Value, as ShowStats does here with figures
 * read from the dungeons at the time of the call.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A count in a low tray: its sign, its name and the number.</summary>
internal sealed class Statistic : Column
{
    /// <summary>
    /// Value can be used here because property initializers run before the body of the constructor.
    /// </summary>
    public Statistic(Sign sign, string nameID) => this.With(new Tray().Holding(new Edges(16, 12, 24, 12),
        new Line(new Icon(sign, 60), new Note(nameID), Value.Grows()) { Spacing = Gap.Sign, Across = Align.Center }.High(60)));

    public Caption Value { get; } = new Caption().ToRight();
}

/// <summary>What all runs of a hero add up to.</summary>
internal sealed class DungeonStats : Columns
{
    private const long HugeSilver = 100_000_000_000_000;

    private readonly Statistic _legendaries = new(Sign.HallOfFame, "dot_stats_runs"), _deathWin = new(Sign.Raid, "dot_stats_best"),
        _monsters = new(Sign.Attack, "dot_stats_monsters"), _epics = new(Sign.Chest, "dot_stats_epics"), _gold = new(Sign.Gold, "dot_stats_gold");

    public DungeonStats()
    {
        Narrowest = 480;
        this.With(_legendaries, _deathWin, _monsters, _epics, _gold);
    }

    public void ShowStats(Dungeons dungeons)
    {
        _legendaries.Value.Text = dungeons.CompleteRuns.ToNumberString();
        _deathWin.Value.Text = dungeons.AttemptsBest.ToNumberString();
        _monsters.Value.Text = dungeons.TotalMonstersKilled.ToNumberString();
        _epics.Value.Text = dungeons.TotalEpicsFound.ToNumberString();
        // The limit for the short form counts silver, so it is compared with the undivided total,
        // while both forms print whole gold with the rest cut off.
        long gold = dungeons.TotalGoldFound / Money.SilverOfGold;
        _gold.Value.Text = dungeons.TotalGoldFound < HugeSilver ? gold.ToNumberString() : ResourceLocaHelper.LocalizeHugeNumber(gold);
    }
}
