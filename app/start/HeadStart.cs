using System.Reflection;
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
        CompilePixelLoops,
        static () => Config.Parse("{}"),
        // The first use of JSON by reflection costs many times what each file does then.
        static () => JsonSerializer.Deserialize<Installation>(JsonSerializer.Serialize(Installation.Make()))
    ];

    public static void Begin()
    {
        foreach (var load in Loads) Task.Run(load);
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
