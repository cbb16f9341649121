/*
 * Toggles the window's mode and remembers its size on the way into full screen, so that SetWindow
 * can restore it.
 */
namespace VantorGames.Core.Tools;

/// <summary>Switches between full screen and the window as the player last had it.</summary>
public static class FullScreenToggler
{
    private const float WindowSizePercentage = 0.75f;

    private static SKSizeI _windowResolution;

    public static void Toggle()
    {
        if (GameLoop.Current.Window.IsFullScreen) SetWindow();
        else SetFullScreen();
    }

    public static void SetFullScreen()
    {
        var window = GameLoop.Current.Window;
        // Without this, a second call would store the full-screen size as the window's.
        if (window.IsFullScreen) return;
        _windowResolution = window.Size;
        window.SetMode(window.DisplaySize, true);
    }

    public static void SetWindow()
    {
        var window = GameLoop.Current.Window;
        if (!window.IsFullScreen) return;
        // Without a remembered size, as after a start in full screen, the window gets three
        // quarters of the display: 1920 by 1080 gives 1440 by 810.
        window.SetMode(_windowResolution is { Width: > 0, Height: > 0 } ? _windowResolution : Part(window.DisplaySize), false);
    }

    private static SKSizeI Part(SKSizeI display) =>
        new((int)MathF.Round(display.Width * WindowSizePercentage), (int)MathF.Round(display.Height * WindowSizePercentage));
}
