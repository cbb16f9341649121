using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace VantorGames.Engine.Scene;

/// <summary>
/// Puts the static state of the game back to what a fresh process has, so that a test or a stop of the tour meets nothing that another
/// has left. It finds the fields itself: every one that can be written, and every collection that begins empty.
/// </summary>
public static class Statics
{
    private const BindingFlags Declared = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly List<Action> Steps = [];
    private static readonly HashSet<Type> Remembered = [];

    /// <summary>Notes how things stand in the assemblies of these types. The first call counts, and must come before any game has run.</summary>
    public static void Remember(params Type[] oneOfEachAssembly)
    {
        var fields = oneOfEachAssembly.SelectMany(type => type.Assembly.GetTypes()).Where(IsWrittenByHand)
            // All that the game sets in the engine. The engine's other statics are caches.
            .Append(typeof(TextBlock)).Where(Remembered.Add)
            .SelectMany(type => type.GetFields(Declared)).Where(CanChange).ToList();
        // One class may set up another, so all are set up before any is read.
        foreach (var field in fields) RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
        foreach (var field in fields)
        {
            object? first = field.GetValue(null);
            if (!field.IsInitOnly) Steps.Add(() => field.SetValue(null, first));
            if (first is IEnumerable items && !items.GetEnumerator().MoveNext() && ClearOf(first.GetType()) is { } clear)
                Steps.Add(() => clear.Invoke(first, null));
        }
    }

    public static void Reset()
    {
        if (Steps.Count == 0) throw new InvalidOperationException("Nothing was remembered.");
        foreach (var step in Steps) step();
    }

    private static bool IsWrittenByHand(Type type) => !type.ContainsGenericParameters && !type.FullName!.Contains('<', StringComparison.Ordinal);

    private static bool CanChange(FieldInfo field) => !field.IsLiteral && (!field.IsInitOnly || ClearOf(field.FieldType) != null);

    private static MethodInfo? ClearOf(Type type) => type.GetMethod("Clear", BindingFlags.Instance | BindingFlags.Public, []);
}
