namespace VantorGames.Engine.Widgets;

/// <summary>Is clicked with the left button, or with Return or Space while it has the focus.</summary>
public class Button : Selectable, IPointerClick
{
    public Signal Clicked { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) Press();
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key.Key is not (Key.Return or Key.Space)) return false;
        if (!key.IsRepeat) Press();
        return true;
    }

    private void Press()
    {
        if (IsShown && IsInteractable) Clicked.Raise();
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
