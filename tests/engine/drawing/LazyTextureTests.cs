/*
 * Checks how the game loop deals with textures whose pixels are made on another thread: holding a
 * picture back, remaking pixels for another scale, freeing and restoring them. RedTexture blocks
 * in Make until its Painter is released, WatchedDisplay records what was shown, and HandClock
 * moves only when a test says so. This makes a race between painter and loop repeatable. Tests
 * call Show to place a texture, then Paint to release it and run frames until nothing is waited
 * for.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Drawing;

/// <summary>Pictures whose pixels are made beside the game.</summary>
public sealed class LazyTextureTests : IDisposable
{
    private readonly WatchedDisplay _display = new();
    private readonly HandClock _clock = new();
    private readonly GameLoop _loop;

    /// <summary>
    /// At a fit of 0.5 a texture of 400 units covers the 200 pixels of the window, so the pixel in
    /// the middle always tells whether it is drawn.
    /// </summary>
    public LazyTextureTests() => _loop = new GameLoop(_clock, _display) { Fit = _ => 0.5f };

    private sealed class HandClock : TimeProvider
    {
        public long Seconds { get; set; }
        /// <summary>
        /// One tick is one second, so Seconds can be handed out as the timestamp unchanged.
        /// </summary>
        public override long TimestampFrequency => 1;
        public override long GetTimestamp() => Seconds;
    }

    private sealed class WatchedDisplay : IDisplay
    {
        private readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(200, 200, SKColorType.Bgra8888, SKAlphaType.Premul));

        /// <summary>The middle of each picture that was shown.</summary>
        public List<SKColor> Shown { get; } = [];
        /// <summary>What the last picture has changed.</summary>
        public SKRectI[] Changed { get; private set; } = [];
        public SKSizeI PixelSize { get; private set; } = new(200, 200);
        public bool IsWatched => true;
        public bool NeedsPicture { get; private set; } = true;
        public SKCanvas Begin() => _surface.Canvas;

        /// <summary>
        /// Only the reported size changes; the surface keeps its 200 by 200 pixels, so a test may
        /// only make the window smaller.
        /// </summary>
        public void Resize(int width, int height) => (PixelSize, NeedsPicture) = (new(width, height), true);

        public void End(ReadOnlySpan<SKRectI> changed)
        {
            (Changed, NeedsPicture) = (changed.ToArray(), false);
            Shown.Add(_surface.PeekPixels().GetPixelColor(100, 100));
        }
    }

    private sealed class RedTexture(TextureStore store) : LazyTexture("red", store)
    {
        public TaskCompletionSource Painter { get; } = new();
        public List<int> Shrinks { get; } = [];
        public override int Width => 400;
        public override int Height => 400;

        protected override SKImage Make(int shrink)
        {
            // Blocks the thread that makes the pixels. If the loop called this itself, Frame would
            // never return.
            Painter.Task.Wait();
            Shrinks.Add(shrink);
            using var surface = SKSurface.Create(new SKImageInfo(Width / shrink, Height / shrink));
            surface.Canvas.Clear(SKColors.Red);
            return surface.Snapshot();
        }
    }

    public void Dispose() => _loop.Dispose();

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)] // a painter that takes too long does not freeze the window
    public void A_picture_with_a_gap_is_held_back_while_the_game_goes_on(int seconds, bool showsGap)
    {
        _loop.Frame();
        var texture = new RedTexture(_loop.Textures);
        Show(texture);
        _loop.Frame();
        // With no time gone by, the second frame is held back too and black is shown once. After
        // two seconds the loop gives up waiting and shows the gap, which adds a second black
        // picture.
        _clock.Seconds += seconds;
        _loop.Frame();
        Paint(texture);
        Assert.Equal(showsGap ? [SKColors.Black, SKColors.Black, SKColors.Red] : [SKColors.Black, SKColors.Red], _display.Shown);
        Assert.Equal(0, _loop.Textures.MadeOnGameThread);
    }

    [Fact]
    public void A_picture_that_was_held_back_for_a_larger_window_fits_the_smaller_one()
    {
        _loop.Frame();
        var texture = new RedTexture(_loop.Textures);
        Show(texture);
        _loop.Frame();
        _display.Resize(150, 120);
        _loop.Frame();
        // The whole new window counts as changed, and nothing of the old 200 by 200 may reach
        // beyond it.
        Assert.Equal([new SKRectI(0, 0, 150, 120)], _display.Changed);
        // Releases the painter, whose thread would otherwise stay blocked after the test.
        Paint(texture);
    }

    [Theory]
    [InlineData(false, new[] { 2, 1 })]
    [InlineData(true, new[] { 2 })]
    public void Pixels_follow_the_window_and_the_size_in_the_layout_does_not(bool isReduced, int[] shrinks)
    {
        var texture = new RedTexture(_loop.Textures) { IsReduced = isReduced };
        var image = Show(texture);
        Paint(texture);
        // The texture now needs 400 pixels instead of 200, so it is made again with a shrink of 1,
        // unless it is reduced and stays at 2. The native size is 400 units either way.
        _loop.Fit = _ => 1;
        Paint(texture);
        image.SetNativeSize();
        Assert.Equal(shrinks, texture.Shrinks);
        Assert.Equal((new(400), SKColors.Red), (image.Rect.Size, _display.Shown[^1]));
    }

    [Fact]
    public void Only_what_is_not_shown_is_freed_and_it_comes_back()
    {
        RedTexture shown = new(_loop.Textures), hidden = new(_loop.Textures);
        var (other, image) = (Show(shown), Show(hidden));
        Paint(shown, hidden);
        image.Shown = false;
        _loop.Textures.FreeUnseen(_loop.Scene.Root);
        // What remains is the shown texture at half size: 200 by 200 pixels of four bytes.
        Assert.Equal((true, false, 200 * 200 * 4), (shown.IsReady, hidden.IsReady, _loop.Textures.Bytes));

        (other.Shown, image.Shown) = (false, true);
        Paint(hidden);
        Assert.Equal(SKColors.Red, _display.Shown[^1]);
    }

    [Fact]
    public void An_image_without_a_picture_draws_nothing()
    {
        var emptied = new Image(Mosaic.Sprite("A")) { Color = SKColors.Red };
        emptied.Sprite = null;
        // All three cover the window, so one that painted anything would change the black in the
        // middle.
        foreach (var image in new[] { new Image(), new Image { Color = SKColors.White.WithAlpha(128), Tint = SKColors.Red }, emptied })
            _loop.Scene.Root.AddChild(image).Rect.Stretch();
        _loop.Frame();
        Assert.Equal([SKColors.Black], _display.Shown);
    }

    private Image Show(Texture texture)
    {
        var image = new Image(new Sprite(texture));
        image.SetNativeSize();
        _loop.Scene.Root.AddChild(image);
        return image;
    }

    private void Paint(params RedTexture[] textures)
    {
        // TrySetResult allows a second release of the same texture, where SetResult would throw.
        // The texture that the picture waits for must be among those given, as the clock stands
        // still and no time limit ends the waiting.
        foreach (var texture in textures) texture.Painter.TrySetResult();
        do _loop.Frame();
        while (_loop.Presenter.IsWaiting);
    }
}
