/*
 * Counts the pictures a GameLoop hands to its display, to show that a change leads to exactly one
 * new picture and that an unchanged scene leads to none. CountingDisplay stands in for the window:
 * the loop draws on its surface and calls End when a picture is done. A second test runs the
 * effects and takes an empty log as proof that they work.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Drawing;

/// <summary>When something is drawn anew, and when not.</summary>
public sealed class ChangeTests
{
    private sealed class CountingDisplay : IDisplay
    {
        private readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(50, 40, SKColorType.Bgra8888, SKAlphaType.Premul));

        public int Pictures { get; private set; }
        public SKSizeI PixelSize => new(50, 40);
        /// <summary>
        /// Asks for the first picture only; after that a new one has to come from a change in the
        /// scene.
        /// </summary>
        public bool NeedsPicture => Pictures == 0;
        public SKCanvas Begin() => _surface.Canvas;
        public void End(ReadOnlySpan<SKRectI> changed) => Pictures++;
        public SKColor Middle => _surface.PeekPixels().GetPixelColor(25, 20);
    }

    /// <summary>
    /// Each change must alter the pixel in the middle. The image is 1440 wide and reaches 720 to
    /// either side, so a shift by 800 is enough to uncover it.
    /// </summary>
    public static TheoryData<string, Action<Image>> Changes => new()
    {
        { "colour", image => image.Color = SKColors.Red },
        { "place", image => image.Rect.Position += new System.Numerics.Vector2(800, 0) },
        { "material", image => image.Material.Set("_Val", 0.5f) },
        { "pixels", image => Repaint((PixelTexture)image.Sprite!.Texture, SKColors.Red) },
        { "hidden", image => image.Node.SetActive(false) }
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void Every_change_shows_and_nothing_else_is_drawn(string what, Action<Image> change)
    {
        var display = new CountingDisplay();
        using var loop = new GameLoop(TimeProvider.System, display);
        var texture = new PixelTexture("white", 8, 8);
        Repaint(texture, SKColors.White);
        var image = new Image(new Sprite(texture)) { Material = new Material("light", Effects.Hsv) };
        image.Rect.Size = new(1440);
        // The same has to hold for what is kept as a picture.
        var kept = new Node(image);
        kept.Add(new PictureCache());
        loop.Scene.Root.AddChild(kept);
        // Marking the scene forces three pictures, which gives the cache time to settle before the
        // counting starts.
        for (int i = 0; i < 3; i++)
        {
            loop.Scene.MarkPicture();
            loop.Frame();
        }
        var (before, drawn) = (display.Middle, display.Pictures);
        loop.Frame();
        loop.Frame();
        Assert.Equal(drawn, display.Pictures);

        change(image);
        loop.Frame();
        loop.Frame();
        // Two frames but one picture: the first frame draws the change and the second must find
        // nothing left to do. The name of the change stands in both tuples only to appear in the
        // message of a failure.
        Assert.Equal((what, drawn + 1), (what, display.Pictures));
        Assert.NotEqual(before, display.Middle);
    }

    [Fact]
    public void Every_effect_runs_on_this_machine()
    {
        using var stage = new TestStage();
        // Reads the public fields by reflection, so a new effect is tested without being listed
        // here. A public field of another type would make the cast fail.
        foreach (var field in typeof(Effects).GetFields())
        {
            var material = new Material(field.Name, (Effect)field.GetValue(null)!);
            foreach (string value in new[] { "_Value", "_Val", "_ShineLocation" }) material.Set(value, 0.5f);
            stage.Show(new Image(Mosaic.Sprite("AB/CD")) { Material = material });
        }
        Assert.Empty(stage.LogLines);
    }

    private static void Repaint(PixelTexture texture, SKColor color)
    {
        texture.Fill(color);
        texture.Apply();
    }
}
