using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Running text. A long one uses its room, then shrinks a little, then ends in dots.</summary>
public class Label : LocaText
{
    public Label(string textID = "", float size = Sizes.Body)
    {
        (Size, MinSize, EndsInDots) = (size, Sizes.Note, true);
        TextID = textID;
    }

    public Role Role { get; set { field = value; TakeColor(); } }

    protected override void OnCreated() => TakeColor();

    private void TakeColor() => Color = (Node.GetAbove<IGround>()?.Roles ?? Roles.OnWood)[Role];
}

/// <summary>A label below or beside something: smaller and quieter.</summary>
public sealed class Note : Label
{
    public Note(string textID = "") : base(textID, Sizes.Note) => Role = Role.Quiet;
}

/// <summary>The name of a thing, cut by hand. On parchment it is plain ink in wine.</summary>
public sealed class Caption : LocaText
{
    private static readonly SKColor Cream = new(0xFFFBEBC6);

    public Caption(string textID = "", float size = Sizes.Heading)
    {
        (Style, Color, Size, MinSize, Wraps, EndsInDots) = (TextStyle.Caption, Cream, size, Sizes.Note, false, true);
        (Align, VerticalAlign) = (TextAlign.Center, VerticalAlign.Middle);
        TextID = textID;
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<IGround>()?.Roles != Roles.OnParchment) return;
        (Style, Color) = (TextStyle.Heading, Dye.Wine);
    }
}
