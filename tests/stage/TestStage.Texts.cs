using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;

namespace VantorGames.Tests;

public sealed partial class TestStage
{
    private const string PictureInText = "\uFFFC";

    /// <summary>All texts that are shown, as the player reads them, from the back to the front.</summary>
    public IReadOnlyList<string> Texts => [.. Blocks().Select(Words)];

    /// <summary>The object of a text that is shown: the whole text counts before a part of one, and what lies in front before the rest.</summary>
    public Node Find(string text)
    {
        var blocks = Blocks();
        var found = blocks.LastOrDefault(block => Words(block) == text)
            ?? blocks.LastOrDefault(block => Words(block).Contains(text, StringComparison.Ordinal));
        return found?.Node ?? throw new InvalidOperationException($"No text says \"{text}\". There is: {string.Join(" | ", Texts)}");
    }

    private static string Words(TextBlock block) => block.Letters.Replace(PictureInText, "", StringComparison.Ordinal).Trim();

    private List<TextBlock> Blocks()
    {
        List<TextBlock> blocks = [];
        Collect(Loop.Scene.Root);
        return blocks;

        void Collect(Node node)
        {
            if (!node.ActiveSelf || node.Get<Group>() is { Enabled: true, Alpha: <= 0 }) return;
            blocks.AddRange(node.Components.OfType<TextBlock>().Where(block => block is { Enabled: true, Value: not "" }));
            foreach (var child in node.Children) Collect(child);
        }
    }
}
