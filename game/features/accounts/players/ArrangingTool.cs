namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A small sign on a face that is being arranged. A finger may miss it by a little.</summary>
internal sealed class ArrangingTool : VantorButton
{
    private const float Seen = 52;

    private readonly Image _plate;

    public ArrangingTool(Sign sign, float size)
    {
        _plate = sign == Sign.Bin ? Artwork.Frame("plate", Dye.Wine) : Artwork.Frame("plate");
        // It is the plate that lights up, and the whole square that is pressed.
        (Target, Transition) = (_plate, Transition.Tint);
        this.Sized(size, size).With(_plate.Sized(Seen, Seen).With(new Icon(sign, 30)));
    }
}
