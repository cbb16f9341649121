using System.Collections.Concurrent;

namespace VantorGames.Engine.Scene;

/// <summary>
/// The one thread of the game. Whatever is finished elsewhere is posted here and runs between two frames.
/// </summary>
public sealed partial class GameLoop : IDisposable
{
    private static GameLoop? _current;

    private readonly ConcurrentQueue<Action> _posted = new();
    private readonly IDisplay _display;
    private readonly bool _ownsTextures;
    private int _awaited;

    /// <param name="textures">For pictures that outlive this game.</param>
    public GameLoop(TimeProvider wall, IDisplay display, IWindow? window = null, TextureStore? textures = null)
    {
        (Textures, _ownsTextures) = (textures ?? new(), textures == null);
        Clock = new GameClock(wall);
        _display = display;
        Presenter = new Presenter(display);
        Window = window ?? new HeadlessWindow(display);
        Scene = new GameScene(0);
        Scenes = new Scenes(this);
        // One game runs at a time; a new one ends the last.
        _current?.Scene.Root.Destroy();
        _current = this;
        FitWindow();
        Scene.Open(null);
    }

    public static GameLoop Current => _current ?? throw new InvalidOperationException("No game is running.");

    public GameClock Clock { get; }
    public GameScene Scene { get; private set; }
    public Scenes Scenes { get; }
    public InputState Input { get; } = new();
    public PointerEvents Pointer { get; } = new();
    public Focus Focus { get; } = new();
    public IWindow Window { get; }
    public Presenter Presenter { get; }
    public FramePace Pace { get; } = new();
    public TextureStore Textures { get; }
    public SoundMixer Sound { get; } = new();
    /// <summary>Everything that the game leaves to chance.</summary>
    public Random Chance { get; set; } = new();
    /// <summary>Reaches nobody, until whoever starts the game puts another one here.</summary>
    public IWebTransport Web { get; set; } = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>());
    /// <summary>Forgotten with the program, unless whoever starts the game puts a file here.</summary>
    public IPreferences Preferences { get; set; } = new Preferences();
    /// <summary>For passwords and tokens, kept apart from what the player may show to others.</summary>
    public IPreferences Secrets { get; set; } = new Preferences();
    /// <summary>Where their files are, if they have any.</summary>
    public SettingsFolder? SettingsFolder { get; set; }
    /// <summary>Why the settings folder cannot be used. The game says so instead of beginning.</summary>
    public SettingsException? SettingsError { get; set; }

    /// <summary>Pixels for one layout unit in a window of so many pixels.</summary>
    public Func<SKSizeI, float> Fit
    {
        get; set
        {
            field = value;
            FitWindow();
        }
    } = size => size.Height / 1440f;
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>A pixel of the window in layout units, y upwards from its middle.</summary>
    public Vector2 InScene(Vector2 pixel) => (pixel / PixelsPerUnit - Scene.Root.Rect.Size / 2) * new Vector2(1, -1);

    /// <summary>Runs an action on the game's thread before the next frame. May be called from any thread.</summary>
    public void Post(Action action) => _posted.Enqueue(action);

    /// <summary>
    /// The game's thread waits for whatever runs elsewhere, so that the same input always brings the same frames. For a game that is not
    /// played in real time.
    /// </summary>
    public bool WaitsForWork { get; set; }

    /// <summary>Hands the end of something that runs elsewhere (painting, reading, a request) to the game's thread.</summary>
    public void Await<T>(T work, Action<T> completed) where T : Task
    {
        if (WaitsForWork)
        {
            Task.WaitAny(work);
            Post(() => completed(work));
            return;
        }
        Interlocked.Increment(ref _awaited);
        work.ContinueWith(_ => Post(() =>
        {
            Interlocked.Decrement(ref _awaited);
            completed(work);
        }), TaskScheduler.Default);
    }

    /// <summary>Something runs elsewhere and has not been heard of.</summary>
    public bool IsAwaiting => _awaited > 0 && _posted.IsEmpty;
    /// <summary>The next frame will bring what nobody has touched: ended work, another scene, a new layout.</summary>
    public bool IsBusy => _awaited > 0 || !_posted.IsEmpty || _unstarted.Count > 0 || Scenes.IsLoading || Scene.Layout.IsNeeded;

    public void Frame()
    {
        Clock.NextFrame();
        Sound.NextFrame(Clock.UnscaledDelta);
        RunPosted();
        Guarded(Scenes, static scenes => scenes.Advance());
        Input.NextFrame(Clock.RealTime);
        FitWindow();
        Guarded(this, static game => game.Pointer.Dispatch(game));
        Guarded(this, static game => game.Focus.Dispatch(game));
        StartNew();
        for (int i = 0, count = _steps.Count; i < count; i++)
            if (_steps[i] is { } step) Guarded(step, static step => step.Frame());
        _steps.Close();
        AdvanceRoutines(atEndOfFrame: false);
        Scene.Layout.Run();
        for (int i = 0, count = _lateSteps.Count; i < count; i++)
            if (_lateSteps[i] is { } step) Guarded(step, static step => step.LateFrame());
        _lateSteps.Close();
        if (Scene.Layout.IsNeeded) Scene.Layout.Run();
        Focus.PlaceRing(Scene.Root);
        Presenter.Present(Scene, PixelsPerUnit, Clock.RealTime);
        Textures.Tidy(Scene.Root);
        AdvanceRoutines(atEndOfFrame: true);
    }

    internal void Open(GameScene scene)
    {
        var before = Scene;
        Scene = scene;
        FitWindow();
        scene.Open(before);
        Pointer.Reset();
    }

    /// <summary>Ends the game: everything in it is destroyed.</summary>
    public void Dispose()
    {
        Scene.Root.Destroy();
        Presenter.Dispose();
        if (_ownsTextures) Textures.FreeAll();
    }

    private void RunPosted()
    {
        for (int count = _posted.Count; count > 0 && _posted.TryDequeue(out var action); count--) Guarded(action, static action => action());
    }

    private void FitWindow()
    {
        var pixels = _display.PixelSize;
        Textures.Detail = PixelsPerUnit = Fit(pixels);
        Scene.Root.Rect.SizeDelta = new Vector2(pixels.Width, pixels.Height) / PixelsPerUnit;
    }
}
