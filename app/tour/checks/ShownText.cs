using System.Text.RegularExpressions;
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>A text where the player sees it.</summary>
internal sealed partial class ShownText
{
    // Shares of a line's height that most letters leave empty.
    private const float AirAbove = 0.3f, AirBelow = 0.25f;
    private const int LongestName = 40;

    public ShownText(TextBlock block, int order)
    {
        (Block, Order, Sight) = (block, order, Areas.InSight(block.Node));
        var boxes = Word().Matches(block.Letters).SelectMany(word => block.BoxesOf(word.Index, word.Length));
        Words = [.. boxes.Select(box => Areas.Of(block.Node, Inked(box)))];
        Area = Words.Length == 0 ? SKRect.Empty : Words.Aggregate(SKRect.Union);
    }

    public TextBlock Block { get; }
    /// <summary>Higher numbers are drawn later.</summary>
    public int Order { get; }
    public SKRect[] Words { get; }
    /// <summary>Around all its words.</summary>
    public SKRect Area { get; }
    /// <summary>What the window and its masks show.</summary>
    public SKRect Sight { get; }

    public string Owner => OwnerOf(Block.Node);

    /// <summary>Its id, or else its first words without their numbers, which change with every balance of the game.</summary>
    public string Name => Block is LocaText { TextID: not "" and var id } ? id : $"\"{Digits().Replace(Beginning, "#")}\"";

    public string Beginning => string.Concat(string.Join(' ', Word().Matches(Block.Letters.Replace('\uFFFC', ' '))).Take(LongestName)).TrimEnd();

    /// <summary>The screen or the panel that something is part of.</summary>
    public static string OwnerOf(Node node) => node.GetAbove<AScreen>()?.Type.ToString() ?? node.GetAbove<APanel>()?.GetType().Name ?? "Overlay";

    private static SKRect Inked(SKRect line) => line with { Top = line.Top + AirAbove * line.Height, Bottom = line.Bottom - AirBelow * line.Height };

    [GeneratedRegex(@"\S+")]
    private static partial Regex Word();

    [GeneratedRegex(@"\d([\d.,:]*\d)?")]
    private static partial Regex Digits();
}
