using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>Brings what happens to the window into the game, frame by frame.</summary>
public sealed unsafe partial class GameWindow
{
    private volatile bool _isClosed;
    private ulong _due;

    public event Action<bool>? FocusChanged;
    public event Action? LowMemory;
    public event Action<string>? LinkOpened;
    /// <summary>The window shows another size or has lost its picture.</summary>
    internal event Action? Exposed;

    public Func<bool> MayClose { get; set; } = () => true;

    public void Close() => _isClosed = true;

    /// <summary>Runs the game until the window closes.</summary>
    public void Run(GameLoop loop)
    {
        // The system or the shell ends the program: it still leaves in good order.
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseOnSignal);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseOnSignal);
        var collector = new IdleCollector();
        while (!_isClosed)
        {
            if (Collect(loop.Input)) loop.Pace.Stir(loop.Clock.RealTime);
            loop.Frame();
            if (loop.Clock.Frame == 1)
                Log.Info($"First picture after {ProgramAge.Milliseconds:0} ms.");
            collector.Collect(loop.Pace.IdleSeconds(loop.Clock.RealTime));
            Sleep(loop, HasFocus);
        }
    }

    private void CloseOnSignal(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Close();
    }

    /// <summary>
    /// Waits for the next frame. Each is due one step after the last, however long that one took, unless the game is far behind.
    /// A slow pace ends with the first thing that the player does.
    /// </summary>
    public void Sleep(GameLoop loop, bool hasFocus)
    {
        float rate = RateOf(loop, hasFocus);
        ulong now = SDL_GetTicksNS(), soonest = _due + Step(FrameRate);
        _due = Math.Max(_due + Step(rate), now);
        if (soonest > now) SDL_DelayNS(soonest - now);
        now = SDL_GetTicksNS();
        if (_due > now && SDL_WaitEventTimeout(null, (int)((_due - now) / 1_000_000))) _due = SDL_GetTicksNS();

        static ulong Step(float rate) => (ulong)(1e9 / Math.Clamp(rate, 1, 1000));
    }

    /// <summary>The frames a second that the game is worth just now.</summary>
    public float RateOf(GameLoop loop, bool hasFocus) =>
        loop.Pace.RateAt(loop.Clock.RealTime, FrameRate, hasFocus, IsMinimized, isLoading: loop.IsBusy || loop.Presenter.IsWaiting);

    /// <summary>
    /// All that has happened since the last frame. False, when the player has done nothing. Nothing above this would catch an exception of
    /// those who listen, so each of them is guarded.
    /// </summary>
    public bool Collect(InputState input)
    {
        SDL_Event happened;
        bool wantsToClose = false, hasInput = false;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    wantsToClose = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    Exposed?.Invoke();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    bool hasFocus = happened.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED;
                    input.Add(new RawInput.FocusChanged(hasFocus));
                    Faults.Guard(this, hasFocus, static (window, hasFocus) => window.FocusChanged?.Invoke(hasFocus));
                    break;
                case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                    Faults.Guard(this, static window => window.LowMemory?.Invoke());
                    break;
                // The system's links come as dropped files; real files are none.
                case SDL_EventType.SDL_EVENT_DROP_FILE or SDL_EventType.SDL_EVENT_DROP_TEXT:
                    if (Uri.TryCreate(happened.drop.GetData(), UriKind.Absolute, out var link) && !link.IsFile)
                        Faults.Guard(this, link, static (window, link) => window.LinkOpened?.Invoke(link.OriginalString));
                    break;
                default:
                    if (Translate(happened) is not { } translated) break;
                    input.Add(translated with { Time = happened.common.timestamp / 1e9 });
                    hasInput = true;
                    break;
            }
        }
        if (wantsToClose && MayClose()) Close();
        return hasInput;
    }

    private RawInput? Translate(in SDL_Event happened) => happened.Type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION => new RawInput.Moved(Point(happened.motion.x, happened.motion.y)),
        // Outside the window the pointer is over nothing.
        SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE => new RawInput.Moved(new(-1)),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when Button(happened.button) is { } button =>
            new RawInput.Pressed(Point(happened.button.x, happened.button.y), button, happened.button.which == SDL_TOUCH_MOUSEID),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when Button(happened.button) is { } button =>
            new RawInput.Released(Point(happened.button.x, happened.button.y), button, happened.button.which == SDL_TOUCH_MOUSEID),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => new RawInput.Wheel(new Vector2(happened.wheel.x, happened.wheel.y)
            * (happened.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1)),
        SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION => Touch(happened.tfinger, isDown: true),
        SDL_EventType.SDL_EVENT_FINGER_UP => Touch(happened.tfinger, isDown: false),
        SDL_EventType.SDL_EVENT_FINGER_CANCELED => Touch(happened.tfinger, isDown: false) with { IsCancelled = true },
        SDL_EventType.SDL_EVENT_KEY_DOWN =>
            new RawInput.KeyDown(KeyMap.Find(happened.key.key), KeyMap.Modifiers(happened.key.mod), happened.key.repeat),
        SDL_EventType.SDL_EVENT_KEY_UP => new RawInput.KeyUp(KeyMap.Find(happened.key.key), KeyMap.Modifiers(happened.key.mod)),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => new RawInput.Typed(happened.text.GetText() ?? ""),
        SDL_EventType.SDL_EVENT_TEXT_EDITING => new RawInput.Composing(happened.edit.GetText() ?? "", Math.Max(happened.edit.start, 0)),
        _ => null
    };

    private Vector2 Point(float x, float y) => new Vector2(x, y) * Density;

    private RawInput.Touch Touch(in SDL_TouchFingerEvent finger, bool isDown)
    {
        var size = Size;
        return new((long)(ulong)finger.fingerID, new(finger.x * size.Width, finger.y * size.Height), isDown);
    }

    private static PointerButton? Button(in SDL_MouseButtonEvent button) => button.Button switch
    {
        SDLButton.SDL_BUTTON_LEFT => PointerButton.Left,
        SDLButton.SDL_BUTTON_RIGHT => PointerButton.Right,
        SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
        _ => null
    };
}
