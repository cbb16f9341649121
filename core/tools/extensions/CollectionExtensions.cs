/*
 * Small helpers for sequences, and for lists used as stacks whose top is the end, so that Push and
 * Pop shift no other elements.
 */
using System.Diagnostics.CodeAnalysis;

namespace VantorGames.Core.Helper;

public static class CollectionExtensions
{
    public static void ForEach<T>(this IEnumerable<T> source, Action<T, int> action, int startIndex = 0)
    {
        foreach (var element in source) action(element, startIndex++);
    }

    /// <summary>
    /// Asking for the first element starts a lazy sequence, and a later loop starts it again.
    /// </summary>
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? source) => source == null || source.None();

    public static bool None<T>(this IEnumerable<T> source) => !source.Any();
}

/// <summary>A list as a stack. A list that is missing or empty gives the default.</summary>
public static class ListExtensions
{
    public static void Push<T>(this List<T>? list, T element) => list?.Add(element);

    public static T? Peek<T>(this List<T>? list) => list is [.., var last] ? last : default;

    public static T? Pop<T>(this List<T>? list)
    {
        // An empty list of int gives 0, which looks the same as a stored 0.
        if (list is not [.., var last]) return default;
        list.RemoveAt(list.Count - 1);
        return last;
    }
}
