namespace VantorGames.HarnockAndZindle.View;

/// <summary>A sign that explains itself, 60 to 96 large. One with the bin is wine red.</summary>
public class Tool : FramedButton
{
    // For a finger. Smaller ones than these stand in rows and would reach into each other.
    private const float SignShare = 0.56f, LeastField = 88, LeastSize = 60, LeastTile = 110;

    public Tool(Sign sign, float size = 88) : base(size < LeastTile ? "small" : "tile", size)
    {
        Face.AddChild(Icon = new Icon(sign, size * SignShare));
        Destroys = sign == Sign.Bin;
        if (DeviceInfo.IsMobile && size is >= LeastSize and < LeastField) WidenField((LeastField - size) / 2, (LeastField - size) / 2);
    }

    /// <summary>It can be pressed so far beside its picture, too.</summary>
    public void WidenField(float left, float around) =>
        this.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill(-left, -around, -around, -around));
}
