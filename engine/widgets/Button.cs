namespace VantorGames.Engine.Widgets;

/// <summary>Is clicked with the left button, or with Return or Space while it is selected.</summary>
public class Button : Selectable, IPointerClick
{
    private double _lastKey = double.NegativeInfinity;

    public Signal Clicked { get; } = new();

    /// <summary>Somebody acts on a press.</summary>
    public virtual bool IsHeard => Clicked.IsHeard;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) Click();
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key.Key is not (Key.Return or Key.Space) || key.Modifiers != KeyModifiers.None) return false;
        if (!key.IsRepeat) ClickByKey();
        return true;
    }

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        if (IsShown && IsInteractable) OnClicked();
    }

    protected virtual void OnClicked() => Clicked.Raise();

    /// <summary>Two quick presses are a double click, too.</summary>
    private void ClickByKey()
    {
        var (pointer, now) = (GameLoop.Current.Pointer, Clock.RealTime);
        pointer.IsDoubleClick = now - _lastKey < PointerEvents.DoubleClickSeconds;
        _lastKey = now;
        Click();
        pointer.IsDoubleClick = false;
    }
}

public static class ButtonExtensions
{
    /// <summary>Binds a handler where the layout is built.</summary>
    public static T OnClick<T>(this T button, Action handler) where T : Button
    {
        button.Clicked.Bind(handler);
        return button;
    }
}
