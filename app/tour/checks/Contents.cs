using System.Text.RegularExpressions;
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>What a player finds on a screen: its texts, and the controls that can be used. Two visits are compared by it.</summary>
internal sealed partial class Contents
{
    private const int MostNamed = 5, LevelsNamed = 3;

    // What moves may come and go by itself.
    private readonly HashSet<string> _steady, _all;

    /// <param name="later">The same texts a moment later.</param>
    public Contents(Node root, TextCheck texts, TextCheck later)
    {
        string[] controls = [.. root.GetAllBelow<Selectable>().Where(IsUsable).Select(NameOf)];
        _steady = [.. texts.Resting(later).Where(text => !IsHint(text)).Select(NameOf), .. controls];
        _all = [.. texts.Texts.Select(NameOf), .. controls];
    }

    /// <summary>In words; nothing, when it is the same.</summary>
    public string DifferenceTo(Contents again) =>
        string.Join("; ", new[] { List("missing", _steady.Except(again._all)), List("new", again._steady.Except(_all)) }.Where(list => list != ""));

    private static bool IsUsable(Selectable control) => control is { IsShown: true, IsInteractable: true }
        && (control.Node.GetAbove<AScreen>() is not { } screen || TourGame.IsInFront(screen));

    /// <summary>A beginner is told everything once.</summary>
    private static bool IsHint(ShownText text) => text.Block.Node.GetAbove<TutorialBox>() != null;

    private static string NameOf(Selectable control) => NameOf(control.Node, ButtonCheck.TextOf(control)) + " (control)";

    private static string NameOf(ShownText text) => NameOf(text.Block.Node, (text.Block as LocaText)?.TextID);

    /// <summary>Times, amounts and people change, so of what has no id only the place counts. Numbered ids are a choice of words.</summary>
    private static string NameOf(Node node, string? id) => ShownText.OwnerOf(node) + ": "
        + (string.IsNullOrEmpty(id) ? string.Join('/', node.Path.Split('/').TakeLast(LevelsNamed)) : Digits().Replace(id, "#"));

    private static string List(string title, IEnumerable<string> names) => names.Order(StringComparer.Ordinal).ToArray() is { Length: > 0 } all
        ? $"{title}: {string.Join(", ", all.Take(MostNamed))}{(all.Length > MostNamed ? $" and {all.Length - MostNamed} more" : "")}" : "";

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
