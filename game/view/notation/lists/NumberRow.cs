namespace VantorGames.HarnockAndZindle.View;

/// <summary>A number of a hero with its sign and name, 62 high.</summary>
public sealed class NumberRow : Component, IGround
{
    private const float DifferenceWidth = 132;

    private readonly Label _value = new Label().ToRight(), _difference = new Label("", Sizes.Note).ToRight();
    private readonly Note _name;

    public NumberRow(Sign sign, string textID = "")
    {
        Node.Add(Artwork.Frame("row"));
        _name = new Note(textID);
        this.With(new Icon(sign, 44).At(12, 9), _name.Fill(64, 0, 18, 0), _value.Fill(64, 0, 18, 0), _difference.Fill(64, 0, 18, 0)).Sized(340, 62);
    }

    public Roles Roles => Roles.OnWood;

    public string Value
    {
        set
        {
            _value.Text = value;
            Place(_difference.Text.Length > 0 ? DifferenceWidth : 0);
        }
    }

    /// <summary>Against another hero or another thing: what is more is good.</summary>
    public void Compare(long difference)
    {
        (_difference.Text, _difference.Role) =
            (difference.ToString("+#,0;-#,0;0", LocaProvider.CurrentCultureInfo), difference < 0 ? Role.Bad : Role.Good);
        Place(DifferenceWidth);
    }

    /// <summary>The name gives way to the number.</summary>
    private void Place(float difference)
    {
        _value.Fill(64, 0, 18 + difference, 0);
        _name.Fill(64, 0, 26 + difference + _value.PreferredSize.X, 0);
    }
}
