namespace VantorGames.Engine.Text;

/// <summary>A part of a text that can be clicked: what it leads to, what is shown, and the first of its letters.</summary>
public sealed record TextLink(string Id, string Text, int First)
{
    public int Length => Text.Length;
}
