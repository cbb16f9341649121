namespace VantorGames.HarnockAndZindle.View;

/// <summary>A sign that hops over somebody who has news.</summary>
internal sealed class Beckoning : Component, IFrameStep
{
    private const float Size = 76, Hop = 14;

    private readonly Icon _sign;

    public Beckoning(Sign sign)
    {
        _sign = new Icon(sign, Size);
        this.With(_sign).Sized(Size, Size);
    }

    public void Frame() => _sign.Rect.Position = new(0, Hop * Wave.Hop(3.2f));
}
