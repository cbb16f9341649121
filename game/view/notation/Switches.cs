/*
 * A switch and a slider in the game's look, on top of the toolkit's toggle and slider. The classes
 * here arrange the pictures, and the switch also changes its sprite with its state; handlers are
 * bound through OnChange, which returns the control for chaining.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>On or off, at once. The words at its right belong to it.</summary>
public sealed class Switch : VantorToggle
{
    private const float Width = 112, Gap = 16;

    private readonly Image _look = new();

    public Switch(string textID = "")
    {
        Text = Label = new Label(textID);
        Transition = Transition.None;
        Rect.Pivot = new(0, 0.5f);
        Node.Add(new TextWidth(Label, around: Width + Gap));
        this.With(_look.At(0, 0, Width, 60), Label.Fill(Width + Gap, 0, 0, 0)).Sized(Width, 60);
        // Gives _look its first sprite, before anybody has switched.
        OnStateChanged(IsOn);
    }

    public Label Label { get; }

    public Switch OnChange(Action<bool> handler)
    {
        Changed.Bind(handler);
        return this;
    }

    public override void OnStateChanged(bool on)
    {
        base.OnStateChanged(on);
        _look.Sprite = Artwork.Part(on ? "switch_on" : "switch_off");
    }
}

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
        // Inset by half a knob on both sides, so at the full width of 400 the knob's middle runs
        // from 28 to 372 and the knob stays inside. The channel ends at 372 too, under the knob's
        // middle.
        track.Rect.Stretch(HalfKnob, 0, HalfKnob, 0);
        (Fill, Handle) = (liquid.Fill(), knob);
    }

    public AmountSlider OnChange(Action<float> handler)
    {
        Changed.Bind(handler);
        return this;
    }
}
