/*
 * Opens a GameWindow on SDL's dummy video driver and checks its size, its closing and the way of
 * events into the game. The constructor and Dispose surround each test with a fresh window. Events
 * are pushed into SDL's own queue; Collect, or Run with its frames, takes them out and hands them
 * to the loop's input or to the window's listeners. Two tests need no such window: one computes a
 * size, the other asks a HeadlessWindow which address it would open.
 */
using SDL;
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Window;
using static SDL.SDL3;

namespace VantorGames.Engine.Tests.Window;

/// <summary>A real window, of a driver that shows it nowhere.</summary>
public sealed class WindowTests : IDisposable
{
    private readonly GameWindow _window;

    public WindowTests()
    {
        // SDL reads the hint when its video part starts, so it has to be set before the window is
        // opened.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        _window = GameWindow.Open("Test", new SKSizeI(640, 360), new SKSizeI(320, 180))!;
    }

    public void Dispose()
    {
        // The window goes first, while the driver it was opened with is still the chosen one.
        _window.Dispose();
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
    }

    [Fact]
    public void Without_a_driver_for_the_graphics_card_the_game_is_drawn_all_the_same()
    {
        using var display = new WindowDisplay(_window);
        using var loop = new GameLoop(TimeProvider.System, display, _window);
        loop.Scene.Root.AddChild(new Image());
        // The size changes after the display was made, so PixelSize has to follow the window and
        // not keep the 640 by 360 of the start.
        _window.SetMode(new(800, 500), fullScreen: false);
        loop.Frame();
        Assert.False(display.UsesGraphicsCard);
        Assert.False(display.NeedsPicture);
        Assert.Equal(new SKSizeI(800, 500), display.PixelSize);
    }

    /// <summary>
    /// The size is multiplied by the scale and then shrunk, in proportion, to nine tenths of the
    /// room. For 1.5 that is 1920 by 1080 in a room of 1920 by 1040: the height may be 936, so the
    /// width becomes 936 * 16 / 9 = 1664. A scale of 0 counts as 1, and a room of 0 sets no limit.
    /// </summary>
    [Theory]
    [InlineData(1, 2560, 1400, 1280, 720)]
    [InlineData(2, 3840, 2160, 2560, 1440)]
    [InlineData(1.5f, 1920, 1040, 1664, 936)]   // the display has less room than it shows things large
    [InlineData(1, 1366, 768, 1229, 691)]
    [InlineData(0, 0, 0, 1280, 720)]            // the system knows neither
    public void A_window_opens_as_large_as_the_display_shows_other_things(float scale, int width, int height, int openWidth, int openHeight) =>
        Assert.Equal(new SKSizeI(openWidth, openHeight), GameWindow.FitDisplay(new(1280, 720), scale, new(width, height)));

    [Fact]
    public void A_window_that_is_too_large_for_the_display_opens_smaller_unless_its_size_was_asked_for()
    {
        var display = _window.DisplaySize;
        // Twice as wide as the display. To fit 0.9 of its width the size shrinks by 0.45, and the
        // height with it.
        SKSizeI size = new(2 * display.Width, display.Height);
        using (var asked = GameWindow.Open("Asked", size, size, DrawingPath.Memory)) Assert.Equal(size, asked!.Size);
        using var fitting = GameWindow.Open("Fitting", size, size, DrawingPath.Memory, fitsDisplay: true);
        Assert.Equal(new SKSizeI((int)MathF.Round(0.9f * display.Width), (int)MathF.Round(0.45f * display.Height)), fitting!.Size);
    }

    [Fact]
    public void The_window_closes_when_the_game_agrees()
    {
        using var display = new WindowDisplay(_window);
        using var loop = new GameLoop(TimeProvider.System, display, _window);
        int asked = 0;
        // Keeps the waits between frames short, as Run needs several rounds.
        _window.FrameRate = 1000;
        // Each refusal sends the next request itself: the quit event brings the first question,
        // the close requests the second and third. Run returns once the answer is true, and would
        // go on for good without it.
        _window.MayClose = () =>
        {
            asked++;
            Send(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
            return asked == 3;
        };
        Send(SDL_EventType.SDL_EVENT_QUIT);
        _window.Run(loop);
        Assert.Equal(3, asked);
    }

    [Fact]
    public unsafe void Keys_and_the_mouse_reach_the_game()
    {
        using var display = new WindowDisplay(_window);
        using var loop = new GameLoop(TimeProvider.System, display, _window);
        var key = new SDL_Event
        {
            key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = SDL_Keycode.SDLK_KP_7, mod = SDL_Keymod.SDL_KMOD_RALT }
        };
        var click = new SDL_Event { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 3, x = 12, y = 34 } };
        // SDL copies the event into its queue, so the address of a local is enough.
        SDL_PushEvent(&key);
        SDL_PushEvent(&click);
        // Collect fills the input, and the frame after it makes the events visible in Input.Frame.
        // SDL's button 3 is the right one, and the right Alt key counts as plain Alt.
        _window.Collect(loop.Input);
        loop.Frame();
        // Time differs from run to run and is taken out before comparing. Other kinds of events in
        // the same frame are passed over.
        Assert.Equal(
            [new RawInput.KeyDown(Key.Keypad7, KeyModifiers.Alt), new RawInput.Pressed(new(12, 34), PointerButton.Right)],
            loop.Input.Frame.Where(one => one is RawInput.KeyDown or RawInput.Pressed).Select(one => one with { Time = null }));
    }

    [Fact]
    public void A_listener_that_fails_does_not_end_the_game()
    {
        using var display = new WindowDisplay(_window);
        using var loop = new GameLoop(TimeProvider.System, display, _window);
        bool hasHeard = false;
        _window.FocusChanged += _ =>
        {
            // Set before the throw, so the test tells a swallowed exception from a listener that
            // was not called.
            hasHeard = true;
            throw new InvalidOperationException("This listener fails.");
        };
        Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        _window.Collect(loop.Input);
        Assert.True(hasHeard);
    }

    [Theory]
    [InlineData("https://example.net/?link=guild", true)]
    [InlineData("/home/anna/guild", false)]
    public unsafe void A_link_reaches_the_game_and_a_dropped_file_does_not(string dropped, bool isLink)
    {
        using var display = new WindowDisplay(_window);
        using var loop = new GameLoop(TimeProvider.System, display, _window);
        string? opened = null;
        _window.LinkOpened += link => opened = link;
        // The event carries only a pointer. The bytes must stay pinned until Collect has read
        // them, and end with a zero as C strings do.
        fixed (byte* data = System.Text.Encoding.UTF8.GetBytes($"{dropped}\0"))
        {
            var drop = new SDL_Event { drop = new() { type = SDL_EventType.SDL_EVENT_DROP_FILE, data = data } };
            SDL_PushEvent(&drop);
            _window.Collect(loop.Input);
        }
        Assert.Equal(isLink ? dropped : null, opened);
    }

    [Theory]
    [InlineData("https://example.net/a?b=c", true)]
    [InlineData("mailto:help@example.net", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("javascript:alert(1)", false)]
    public void Only_the_web_and_mail_are_opened(string address, bool isOpened)
    {
        using var display = new BitmapDisplay(64, 36);
        var window = new HeadlessWindow(display);
        window.OpenAddress(address);
        // A refused address leaves OpenedAddress at null and throws nothing.
        Assert.Equal(isOpened ? address : null, window.OpenedAddress);
    }

    private static unsafe void Send(SDL_EventType type)
    {
        var happened = new SDL_Event { type = (uint)type };
        SDL_PushEvent(&happened);
    }
}
