/*
 * A toggle made of a picture with its label at the right. Two overloads of OnStateChanged share
 * the work: the one for on and off picks the sprite, the one for the widget's state sets tint and
 * material. Neither touches what the other sets, so they may come in any order.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>On or off, at once. The words at its right belong to it.</summary>
public sealed class Switch : VantorToggle
{
    private const float Width = 112, Gap = 16;

    private static readonly SKColorF InShadow = new(0.8f, 0.8f, 0.8f);
    /// <summary>
    /// Shared by all switches, so a value changed here would show on each highlighted one.
    /// </summary>
    private static readonly Material Lit = new Material("lit switch", Effects.Hsv).Set("_Val", 1.2f);

    private readonly Image _look = new();

    public Switch(string textID = "")
    {
        Text = Label = new Label(textID);
        Transition = Transition.None;
        Rect.Pivot = new(0, 0.5f);
        Node.Add(new TextWidth(Label, around: Width + Gap));
        this.With(_look.At(0, 0, Width, 60), Label.Fill(Width + Gap, 0, 0, 0)).Sized(Width, 60);
        // Gives the picture its first sprite, as _look starts without one.
        OnStateChanged(IsOn);
    }

    public Label Label { get; }

    public Switch OnChange(Action<bool> handler)
    {
        Changed.Bind(handler);
        return this;
    }

    /// <summary>The words keep their colour: paler ones would say that it cannot be switched.</summary>
    public override void OnStateChanged(bool on) => _look.Sprite = Artwork.Part(on ? "switch_on" : "switch_off");

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        // Tint and material are both set for each state, so nothing of the last state remains.
        _look.Tint = state == WidgetState.Pressed ? InShadow : SKColors.White;
        _look.Material = state == WidgetState.Highlighted ? Lit : state == WidgetState.Disabled ? MaterialProvider.GrayScale : Material.Plain;
    }
}
