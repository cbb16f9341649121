namespace VantorGames.HarnockAndZindle.View;

/// <summary>Why something cannot be done now, after a warning sign. Without words it takes no room.</summary>
public sealed class Hindrance : Line
{
    private readonly Paragraph _words = new() { Role = Role.Bad, VerticalAlign = VerticalAlign.Middle };

    public Hindrance() => this.With(new Icon(Sign.Warning, 60), _words.Grows()).Hidden();

    public string Text { set => (_words.Text, Shown) = (value, value.Length > 0); }
}
