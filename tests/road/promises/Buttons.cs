using VantorGames.Engine.Scene;

namespace VantorGames.Road.Tests;

/// <summary>Buttons by a part of their captions. What lies in front counts.</summary>
internal static class Buttons
{
    public static WordButton Find(string caption) => All(caption).Last();
    public static bool Has(string caption) => All(caption).Any();
    public static string Caption(string caption) => string.Join(' ', Read.Texts(Find(caption)));
    /// <summary>The price in it.</summary>
    public static long Number(string caption) => Read.Number(Caption(caption));

    /// <summary>Clicks, and once more where the button asks whether that was meant.</summary>
    public static void Confirm(Road game, string caption)
    {
        var button = Find(caption);
        game.Click(button);
        if (button.Node is { IsGone: false, ActiveInTree: true } && (button.IsAsking || !Says(button, caption))) game.Click(button);
    }

    private static IEnumerable<WordButton> All(string caption) => GameLoop.Current.Scene.Root.GetAllBelow<WordButton>()
        .Where(button => button.Node.ActiveInTree && Says(button, caption));

    private static bool Says(WordButton button, string caption) =>
        Read.Texts(button).Any(text => text.Contains(caption, StringComparison.Ordinal));
}
