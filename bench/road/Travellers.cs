using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Bench.Road;

/// <summary>Who goes the road: some of every class for every way to play.</summary>
internal static class Travellers
{
    /// <summary>With a single one, chance alone would now and then push a value out of its band.</summary>
    private const int OfEachClass = 2;

    public static void Follow(string word)
    {
        Log.Enabled = false;
        foreach (var habits in Habits.All.Where(habits => habits.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        {
            var journey = new Journey();
            var classes = Enum.GetValues<Class>().Except([Class.None]);
            foreach (var (number, type) in Enumerable.Repeat(classes, OfEachClass).SelectMany(types => types).Index())
            {
                using var life = new Life(habits, type, number, journey);
                life.Live();
            }
            Console.WriteLine($"\n{habits.Name}\n");
            journey.Print(Console.Out);
            new Bands(journey, habits, Console.Out).Print();
        }
    }
}
