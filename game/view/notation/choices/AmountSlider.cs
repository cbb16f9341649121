namespace VantorGames.HarnockAndZindle.View;

/// <summary>An amount between two others, 60 high.</summary>
public sealed class AmountSlider : VantorSlider
{
    private const float HalfKnob = 28;

    public AmountSlider()
    {
        Transition = Transition.None;
        var liquid = Artwork.Frame("small_fill", Dye.Ochre);
        var knob = new Image(Artwork.Part("knob")).Sized(2 * HalfKnob, 60);
        var (channel, track) = (new Node(liquid), new Node(knob));
        this.With(Artwork.Frame("rail").Fill(0, 14, 0, 14), channel, track).Sized(400, 60);
        channel.Rect.Stretch(9, 24, HalfKnob, 24);
        track.Rect.Stretch(HalfKnob, 0, HalfKnob, 0);
        (Fill, Handle) = (liquid.Fill(), knob);
    }

    public AmountSlider OnChange(Action<float> handler)
    {
        Changed.Bind(handler);
        return this;
    }
}
