using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Bench.Road;

/// <summary>Who goes the road: one of every class for every way to play.</summary>
internal static class Travellers
{
    public static void Follow(string word)
    {
        Log.Enabled = false;
        foreach (var habits in Habits.All.Where(habits => habits.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        {
            var journey = new Journey();
            foreach (var type in Enum.GetValues<Class>().Except([Class.None]))
            {
                using var life = new Life(habits, type, journey);
                life.Live();
            }
            Console.WriteLine($"\n{habits.Name}\n");
            journey.Print(Console.Out);
            new Bands(journey, habits, Console.Out).Print();
        }
    }
}
