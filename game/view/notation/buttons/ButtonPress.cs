namespace VantorGames.HarnockAndZindle.View;

public static class ButtonPress
{
    /// <summary>For what must not wait until the button is let go.</summary>
    public static T OnPress<T>(this T button, Action handler) where T : VantorButton
    {
        button.Node.GetOrAdd<PointerDownButton>().OnPress.Bind(handler);
        return button;
    }
}
