namespace VantorGames.HarnockAndZindle.View;

/// <summary>The name of a thing, cut by hand. On parchment it is plain ink in wine.</summary>
public class Caption : LocaText
{
    public static readonly SKColor Cream = new(0xFFFBEBC6);

    public Caption(string textID = "", float size = Sizes.Heading)
    {
        (Style, Color, Size, MinSize, Wraps, EndsInDots) = (FontProvider.ReadableStyle, Cream, size, Sizes.Note, false, true);
        (Align, VerticalAlign) = (TextAlign.Center, VerticalAlign.Middle);
        TextID = textID;
        Node.Add(new WholeText(this));
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<IGround>()?.Roles != Roles.OnParchment) return;
        (Style, Color) = (TextStyle.Heading, Dye.Wine);
    }
}
