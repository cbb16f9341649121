/*
 * Checks what is derived from a screen's size, density and memory, and how window changes are
 * handled. The first test needs plain numbers alone, while the others run a stage and act on its
 * window through static members.
 */
using SkiaSharp;
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class DeviceTests
{
    /// <summary>
    /// 1920 by 1080 pixels at 300 dpi measure about 7.3 inches across and count as a tablet; at 400
    /// dpi they measure 5.5 and do not. Two rows differ in memory alone: 512 forbids HD, 0 allows
    /// it.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 300, 2048, true, false, true)]
    [InlineData(1080, 1920, 400, 2048, false, false, true)]
    [InlineData(1280, 720, 300, 2048, false, true, true)]
    [InlineData(2400, 1080, 400, 512, false, true, false)]
    [InlineData(2400, 1080, 400, 0, false, true, true)]
    [InlineData(1024, 768, 100, 2048, true, true, false)]
    public void The_screen_decides_over_layout_and_pictures(int width, int height, float dpi, int memory, bool isTablet, bool isSd, bool allowsHd)
    {
        var screen = new ScreenFacts(new SKSizeI(width, height), dpi, memory);
        Assert.Equal((isTablet, isSd, allowsHd), (screen.IsTablet, screen.IsSdDevice, screen.AllowHD));
    }

    [Fact]
    public void Full_screen_gives_back_the_window_that_was_there()
    {
        using var game = new TestStage();
        var window = game.Loop.Window;
        var before = window.Size;
        FullScreenToggler.Toggle();
        Assert.Equal((true, window.DisplaySize), (window.IsFullScreen, window.Size));
        // Asking for full screen twice must not store the display size as the size to go back to.
        FullScreenToggler.SetFullScreen();
        FullScreenToggler.Toggle();
        Assert.Equal((false, before), (window.IsFullScreen, window.Size));
    }

    [Fact]
    public void A_new_window_size_is_noticed_within_half_a_second()
    {
        using var game = new TestStage();
        List<float> widths = [];
        DeviceChange.OnResolutionChange += Note;
        game.Loop.Scene.Root.AddChild(new DeviceChange());
        game.Frame();
        game.Loop.Window.SetMode(new SKSizeI(128, 72), false);
        game.Frame(0.6);
        // The size is unchanged since the last frame, so a second report would show up in the
        // list.
        game.Frame(0.6);
        DeviceChange.OnResolutionChange -= Note;
        Assert.Equal([128], widths);

        void Note(System.Numerics.Vector2 size) => widths.Add(size.X);
    }
}
