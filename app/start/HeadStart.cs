using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using VantorGames.Art;
using VantorGames.Engine.Text;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>Lets two other cores load what the start needs a moment later, while this one opens the window and reads the settings.</summary>
internal static class HeadStart
{
    /// <summary>In the order in which they are needed. None of them touches the state of a game.</summary>
    private static readonly Action[] Loads =
    [
        // The first use of JSON by reflection costs many times what each file does then.
        static () => JsonSerializer.Deserialize<Installation>(JsonSerializer.Serialize(Installation.Make())),
        CompilePixelLoops,
        static () => _ = PaintedAssets.Pictures,
        LocalWorld.LoadRules,
        static () => Config.Parse("{}")
    ];

    public static void Begin()
    {
        // Skia looks through all installed fonts before it does anything else.
        Task.Run(static () => RuntimeHelpers.RunClassConstructor(typeof(Fonts).TypeHandle));
        // One after the other: threads that load code wait for each other, and the game's own thread would wait with them.
        Task.Run(static () => Array.ForEach(Loads, static load => load()));
    }

    /// <summary>What asks for the best code is never compiled ahead, and would hold up the first frame that needs it.</summary>
    private static void CompilePixelLoops()
    {
        const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic
            | BindingFlags.Instance | BindingFlags.Static;
        foreach (var method in typeof(Presenter).Assembly.GetTypes().SelectMany(type => type.GetMethods(Own)))
            if (method.MethodImplementationFlags.HasFlag(MethodImplAttributes.AggressiveOptimization) && !method.ContainsGenericParameters)
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
