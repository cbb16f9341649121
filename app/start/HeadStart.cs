using System.Runtime.CompilerServices;
using System.Text.Json;
using VantorGames.Art;
using VantorGames.Engine.Text;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>Lets the other cores load what the start needs a moment later, while this one opens the window and reads the settings.</summary>
internal static class HeadStart
{
    /// <summary>None of them touches the state of a game, and none needs another.</summary>
    private static readonly Action[] Loads =
    [
        // Skia looks through all installed fonts before it does anything else.
        static () => RuntimeHelpers.RunClassConstructor(typeof(Fonts).TypeHandle),
        static () => _ = PaintedAssets.Pictures,
        LocalWorld.LoadRules,
        static () => Config.Parse("{}"),
        // The first use of JSON by reflection costs many times what each file does then.
        static () => JsonSerializer.Deserialize<Installation>(JsonSerializer.Serialize(Installation.Make()))
    ];

    public static void Begin()
    {
        foreach (var load in Loads) Task.Run(load);
    }
}
