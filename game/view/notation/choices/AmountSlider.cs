/*
 * Builds a slider from rail, fill, tick row and knob, and hands fill, knob and tick pictures to
 * the base slider. New values pass through Set, which redraws the ticks only when the range
 * differs from the one kept in _ticked. A change of state only tints the pictures.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>An amount between two others, 60 high. Whole numbers have a stud each below the rail.</summary>
public sealed class AmountSlider : VantorSlider
{
    private const float HalfKnob = 28, TickSize = 16, TickDrop = 20;

    private static readonly SKColorF InShade = new(0.5f, 0.5f, 0.5f);

    private (float Min, float Max) _ticked;

    public AmountSlider()
    {
        Transition = Transition.None;
        var liquid = Artwork.Frame("small_fill", Dye.Ochre);
        var knob = new Image(Artwork.Part("knob")).Sized(2 * HalfKnob, 60);
        var (channel, track) = (new Node(liquid), new Node(knob));
        TickContainer = new Node { Name = "ticks" };
        (ActiveTick, InActiveTick, TickTemplate) = (Artwork.Part("tick_on"), Artwork.Part("tick_off"), () => new Image().Sized(TickSize, TickSize));
        this.With(Artwork.Frame("rail").Fill(0, 14, 0, 14), channel, TickContainer, track).Sized(400, 60);
        channel.Rect.Stretch(9, 24, HalfKnob, 24);
        TickContainer.Rect.Stretch(HalfKnob, TickDrop, HalfKnob, -TickDrop);
        // Half a knob stays free at both ends: at a width of 400 the track is 344 wide, and the
        // knob does not stick out beyond the rail.
        track.Rect.Stretch(HalfKnob, 0, HalfKnob, 0);
        (Fill, Handle) = (liquid.Fill(), knob);
    }

    public AmountSlider OnChange(Action<float> handler)
    {
        Changed.Bind(handler);
        return this;
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        foreach (var image in Node.GetAllBelow<Image>()) image.Tint = state == WidgetState.Disabled ? InShade : SKColors.White;
    }

    /// <summary>A change of the range passes here too.</summary>
    protected override void Set(float input, bool sendCallback = true)
    {
        base.Set(input, sendCallback);
        if (!WholeNumbers || _ticked == (Min, Max)) return;
        // Kept only when ticks are drawn, so a range first set without whole numbers does not
        // count as ticked.
        _ticked = (Min, Max);
        UpdateTicks();
    }
}
