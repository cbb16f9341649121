using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Tells whether a screen may react to the keys now.</summary>
public static class InputHandler
{
    /// <summary>So many times the answer is still no: what opened a screen must not also press something on it.</summary>
    public static int IgnoreKeysTimer { get; set; }
    public static bool BlockKeyInputs { get; set; }

    /// <summary>Return then switches to the full screen, and means nothing else.</summary>
    public static bool IsAltHeld => GameLoop.Current.Input.IsHeld(Key.LeftAlt) || GameLoop.Current.Input.IsHeld(Key.RightAlt);

    public static bool ListenToKeys(AScreen? screen)
    {
        if (IgnoreKeysTimer > 0)
        {
            IgnoreKeysTimer--;
            return false;
        }
        return !BlockKeyInputs && ScreenManager.Instance is not { IsStillWriting: true } && screen != null && IsInFront(screen)
            && VantorInputField.ActiveInputField == null && !IsMenuOpen
            && PanelManager.Instance?.ChatPanel is not { IsVisible: true }
            // Nor does a key act on what the pointer is just changing.
            && GameLoop.Current.Pointer.Dragged == null;
    }

    private static bool IsMenuOpen => VantorContextMenu.IsOpen || ItemCompareMenu.IsVisible
        || ScreenManager.IsPortrait && PanelManager.Instance?.FramePanel is { ButtonPanelVisible: true };

    private static bool IsInFront(AScreen screen)
    {
        var (current, dialog) = (ScreenManager.Instance?.CurrentScreen, ScreenManager.Instance?.CurrentDialog);
        if (dialog != null) return dialog == screen;
        return screen.IsDialog || current == null || current == screen || current.Subscreens.Contains(screen);
    }
}
