namespace VantorGames.HarnockAndZindle.View;

/// <summary>A sign that explains itself, 60 to 96 large. One with the bin is wine red.</summary>
public class Tool : FramedButton
{
    private const float SignShare = 0.56f;

    public Tool(Sign sign, float size = 88) : base("small", size)
    {
        Face.AddChild(Icon = new Icon(sign, size * SignShare));
        Destroys = sign == Sign.Bin;
    }
}
