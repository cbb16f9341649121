namespace VantorGames.HarnockAndZindle.View;

/// <summary>Things below each other under a heading at the left.</summary>
public sealed class Section : Column
{
    public Section(string headingID, params ReadOnlySpan<Node> children)
    {
        Spacing = Gap.Sign;
        this.With(Heading = new Caption(headingID).ToLeft()).With(children);
    }

    public Caption Heading { get; }
}
