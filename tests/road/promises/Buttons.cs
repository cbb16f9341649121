using VantorGames.Engine.Scene;

namespace VantorGames.Road.Tests;

/// <summary>Buttons by a part of their captions, which no other button of the same place may have.</summary>
internal static class Buttons
{
    public static WordButton Find(string caption, Component? place = null) => Read.Only(caption, All(caption, place));
    public static bool Has(string caption) => All(caption, place: null).Any();
    public static string Caption(string caption, Component? place = null) => string.Join(' ', Read.Texts(Find(caption, place)));
    /// <summary>The price in it.</summary>
    public static long Number(string caption) => Read.Number(Caption(caption));

    /// <summary>Clicks, and once more where the button asks whether that was meant.</summary>
    public static void Confirm(Road game, string caption, Component? place = null)
    {
        var button = Find(caption, place);
        game.Click(button);
        if (button.Node is { IsGone: false, ActiveInTree: true } && (button.IsAsking || !Says(button, caption))) game.Confirm(button);
    }

    private static IEnumerable<WordButton> All(string caption, Component? place) =>
        (place?.Node ?? GameLoop.Current.Scene.Root).GetAllBelow<WordButton>().Where(button => button.Node.ActiveInTree && Says(button, caption));

    private static bool Says(WordButton button, string caption) =>
        Read.Texts(button).Any(text => text.Contains(caption, StringComparison.Ordinal));
}
