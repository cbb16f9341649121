namespace VantorGames.HarnockAndZindle.View;

/// <summary>How much there is of something, in a hollow of its own, 264 x 132: its sign, its name and the number.</summary>
public sealed class Amount : Component, IGround
{
    private const float BesideSign = 102;

    private readonly Icon _icon;
    private readonly Note _name;
    private readonly Caption _value = new Caption().ToLeft();

    public Amount(Sign sign, string textID = "")
    {
        (_icon, _name) = (new Icon(sign, 64), new Note());
        this.Sized(264, 132).With(
            new DyedWood("tray").Fill(), _icon.At(24, 34), _name.Fill(BesideSign, 20, 12, 72), _value);
        NameID = textID;
        Node.Add(ToolTip);
    }

    public Roles Roles => Roles.OnWood;
    public ToolTip ToolTip { get; } = new() { Enabled = false };
    public Sign Sign { set => _icon.Sign = value; }

    /// <summary>Without a name the number stands in the middle.</summary>
    public string NameID
    {
        set
        {
            _name.TextID = value;
            _value.Fill(BesideSign, value.Length > 0 ? 60 : 20, 12, 20);
        }
    }

    public string Value { set => _value.Text = value; }
    /// <summary>Of the number: an event or something worn makes it more.</summary>
    public SKColorF Color { set => _value.Color = value; }
}
