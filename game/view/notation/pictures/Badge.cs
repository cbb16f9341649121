namespace VantorGames.HarnockAndZindle.View;

/// <summary>A count on a corner of something. It grows in width, and a count of nothing is not shown.</summary>
public sealed class Badge : Component, IGround
{
    private readonly Caption _text = new("", Sizes.Number);

    public Badge(SKColor? enamel = null)
    {
        Node.Add(Artwork.Frame("badge", enamel ?? Dye.Brick));
        Node.Add(new TextWidth(_text, around: 28, atLeast: 52));
        this.With(_text.Fill(0, 0, 0, 2)).Sized(52, 52);
    }

    public Roles Roles => Roles.OnWood;
    public string Text { set => _text.Text = value; }

    public int Count
    {
        set
        {
            Text = value.ToString(LocaProvider.CurrentCultureInfo);
            Node.SetActive(value > 0);
        }
    }
}
