namespace VantorGames.Engine.Drawing;

/// <summary>
/// Brings the scene onto the display. A picture with gaps is held back for a moment, so that nothing pops in; the game goes on meanwhile.
/// </summary>
public sealed class Presenter : IDisposable
{
    private const double NewScreenSeconds = 0.8, LoadingSeconds = 0.35, SmallChangeSeconds = 0.1;

    private readonly IDisplay _display;
    private readonly AwaitedPixels _awaited = new();
    private readonly ChangedAreas _unshown = new();
    private readonly SceneRenderer _renderer;
    private double? _heldSince;
    private bool _hasNewScreen;

    internal Presenter(IDisplay display) => (_display, _renderer) = (display, new SceneRenderer(_awaited));

    /// <summary>How many pictures have been shown.</summary>
    public long Pictures { get; private set; }
    /// <summary>The changed shares of the window in all of them, added up.</summary>
    public double ChangedWindows { get; private set; }
    /// <summary>How often a <see cref="PictureCache"/> has been filled.</summary>
    public int Recordings => _renderer.Recordings;
    /// <summary>The last picture waits for pixels.</summary>
    public bool IsWaiting => !_awaited.IsEmpty || _heldSince != null;

    /// <summary>Tells whether pictures are being loaded that images will show.</summary>
    public Func<bool> IsLoadingPictures { get; set; } = static () => false;

    /// <summary>The next picture waits longer, and also for what is still being loaded.</summary>
    public void ExpectNewScreen() => _hasNewScreen = true;

    public void Dispose() => _renderer.Dispose();

    internal void Present(GameScene scene, float pixelsPerUnit, double now)
    {
        _awaited.RedrawArrived();
        if (!_display.IsVisible)
        {
            ForgetVacated(scene);
            return;
        }
        if (IsHeld(now) && !_display.NeedsPicture) return;
        Draw(scene, pixelsPerUnit, _display.NeedsPicture);
        // A display that nobody watches gets whole pictures only, however long they take.
        while (!_display.IsWatched && !_awaited.IsEmpty)
        {
            _awaited.WaitForAll();
            Draw(scene, pixelsPerUnit, isLost: false);
        }
        if (!HasGap) (_heldSince, _hasNewScreen) = (null, false);
        else _heldSince ??= now;
        if (_unshown.Count == 0 || IsHeld(now) && !_display.NeedsPicture) return;
        _display.End(_unshown.Areas);
        Pictures++;
        ChangedWindows += _unshown.ShareOf(_display.PixelSize);
        _unshown.Clear();
    }

    private bool HasGap => _awaited.HasGap || _hasNewScreen && _display.IsWatched && IsLoadingPictures();

    private bool IsHeld(double now) =>
        HasGap && now - _heldSince < (!_hasNewScreen ? SmallChangeSeconds : _awaited.HasGap ? NewScreenSeconds : LoadingSeconds);

    private void Draw(GameScene scene, float pixelsPerUnit, bool isLost)
    {
        if (!scene.IsPictureOld && !isLost) return;
        scene.PictureDrawn();
        _renderer.Draw(_display.Begin(), scene, _display.PixelSize, pixelsPerUnit, isLost, _unshown);
    }

    /// <summary>A game that is minimised all day must not collect the places of all that has left meanwhile.</summary>
    private static void ForgetVacated(GameScene scene)
    {
        for (; scene.Vacated.Count > 1; scene.Vacated.RemoveAt(scene.Vacated.Count - 1))
            scene.Vacated[0] = scene.Vacated[0].With(scene.Vacated[^1]);
    }
}
