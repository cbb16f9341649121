using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The name of a group in a panel, with a line at both sides.</summary>
public sealed class Heading : Stack
{
    public Heading(string textID = "") : base(Axis.Horizontal)
    {
        Spacing = 20;
        this.With(Line(), Text = new Caption(textID), Line()).Sized(840, 50);
    }

    public Caption Text { get; }

    private static Image Line()
    {
        var line = new Image { Color = Dye.Brass.WithAlpha(190) };
        line.Node.Add(new LayoutSize { Preferred = new(0, 3), Flexible = new(1, 0) });
        return line;
    }
}
