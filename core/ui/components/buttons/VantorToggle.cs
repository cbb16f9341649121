/*
 * Extends the toggle with a label tinted by its on or off state and a pointer picture that follows
 * whether it can be used. Two overloads of OnStateChanged share the work: the bool one sets the
 * label's tint after each Set and at creation, the WidgetState one sets its alpha and refreshes
 * the pointer.
 */
using VantorGames.Core.Helper;
using VantorGames.Core.Loca;
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components.Controls;

/// <summary>Something that is switched on and off, with its label.</summary>
public class VantorToggle : Toggle
{
    private const float HoverAlpha = 0.7f;

    private readonly VantorSelectableCursorHelper<VantorToggle> _cursor;

    public VantorToggle() => _cursor = new(this);

    /// <summary>Colour of the label.</summary>
    public static SKColorF ToggleOnColor { get; set; } = SKColors.White;
    public static SKColorF ToggleOffColor { get; set; } = SKColors.White;

    /// <summary>Free for the owner.</summary>
    public float Value { get; set; }
    /// <summary>
    /// Looked up on first read and then kept; while none is found, each read searches again.
    /// </summary>
    public VantorText? Text { get => field ??= Node.GetBelow<VantorText>(hidden: true); set; }

    public string TextID
    {
        set
        {
            // A LocaText receives the id itself, while a plain label gets the text translated at
            // this moment.
            if (Text is LocaText label) label.TextID = value;
            else if (Text != null) Text.Text = LocaProvider.Localize(value);
        }
    }

    public void SetTextAlpha(float alpha) => Text?.SetAlpha(alpha);

    /// <summary>Shows on the label whether it is on.</summary>
    public virtual void OnStateChanged(bool on)
    {
        if (Text != null) Text.Tint = on ? ToggleOnColor : ToggleOffColor;
    }

    /// <summary>One that was only clicked leaves Return to the screen.</summary>
    public override bool OnKey(RawInput.KeyDown key) => GameLoop.Current.Focus.IsVisible && base.OnKey(key);

    public override void OnPointerEnter(PointerEvent pointer)
    {
        _cursor.OnPointerEnter();
        base.OnPointerEnter(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        _cursor.OnPointerExit();
        base.OnPointerExit(pointer);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        // Gives back the default pointer if the toggle is hidden while the pointer rests on it.
        _cursor.OnPointerExit();
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        _cursor.Refresh();
        SetTextAlpha(state == WidgetState.Highlighted ? HoverAlpha : 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Tints the label for the starting state, before any Set has run.
        OnStateChanged(IsOn);
    }

    protected override void Set(bool isOn, bool sendCallback)
    {
        base.Set(isOn, sendCallback);
        // Reads IsOn after the base call, so the label shows the state the toggle really ended in.
        OnStateChanged(IsOn);
    }
}
