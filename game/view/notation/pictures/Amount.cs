namespace VantorGames.HarnockAndZindle.View;

/// <summary>How much there is of something, in a hollow of its own, 264 x 132: its sign, its name and the number.</summary>
public sealed class Amount : Component, IGround
{
    private readonly Caption _value = new Caption().ToLeft();

    public Amount(Sign sign, string textID = "")
    {
        this.With(Artwork.Frame("tray").Fill(), new Icon(sign, 64).At(24, 34), new Note(textID).At(102, 20, 144, 40), _value.At(102, 60, 148, 52))
            .Sized(264, 132);
        Node.Add(ToolTip);
    }

    public Roles Roles => Roles.OnWood;
    public ToolTip ToolTip { get; } = new() { Enabled = false };
    public string Value { set => _value.Text = value; }
    /// <summary>Of the number: an event or something worn makes it more.</summary>
    public SKColorF Color { set => _value.Color = value; }
}
