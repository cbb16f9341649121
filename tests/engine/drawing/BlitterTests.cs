/*
 * Draws the same scene twice, once in the quick way and once forced through Skia, and compares the
 * bytes. The tests build images that are turned, tinted, sliced, tiled, grouped or recoloured and
 * hand them to AssertLooksAsBySkia, which does both drawings. The halo test stands apart: it reads
 * single pixels from the stage and compares them with known colours.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Drawing;

/// <summary>The quick way to draw a picture gives what Skia gives.</summary>
public sealed class BlitterTests
{
    [Theory]
    [InlineData(0, 1f, false, false)]
    [InlineData(0, 0.55f, true, false)]
    [InlineData(0, 3.3f, false, true)]
    [InlineData(30, 1.7f, false, false)]
    [InlineData(200, 0.6f, true, false)]
    [InlineData(77, 5f, false, true)] // larger than the canvas
    public void Turned_scaled_and_tinted_pictures_look_the_same(float degrees, float scale, bool isMirrored, bool glows)
    {
        using var stage = new TestStage(101, 80);
        using var texture = Blob();
        var image = new Image(new Sprite(texture)) { Color = new(1, 0.6f, 0.3f, 0.8f), IsMirrored = isMirrored };
        if (glows) image.Material = new Material("glow", Effects.Glow);
        (image.Rect.Size, image.Rect.Turn, image.Rect.Position) = (new(48 * scale), degrees, new(7.3f, -4.6f));
        AssertLooksAsBySkia(stage, image);
    }

    [Theory]
    [InlineData(ImageKind.Sliced, 1)]
    [InlineData(ImageKind.Tiled, 1)]
    [InlineData(ImageKind.Sliced, 0.4f)]
    public void Frames_and_tiles_look_the_same_also_in_groups_that_fade(ImageKind kind, float alpha)
    {
        using var stage = new TestStage(101, 80);
        using var texture = Blob();
        var sprite = new Sprite(texture) { Edges = new(15, 15, 15, 15) };
        // The alphas of nested groups multiply: for 0.4 the outer group has about 0.63, so the
        // inner pictures end at about 0.25. With 1 both groups are opaque. The pictures overlap,
        // so a group that faded them one by one would look different.
        var inner = new Group { Alpha = alpha };
        inner.Node.AddChild(Framed(70.4f));
        inner.Node.AddChild(Framed(55));
        var outer = new Group { Alpha = MathF.Sqrt(alpha) };
        outer.Node.AddChild(Framed(90.7f));
        outer.Node.AddChild(inner);
        AssertLooksAsBySkia(stage, outer);

        Image Framed(float width) => new(sprite) { Kind = kind, Rect = { Size = new(width, 61.3f), Position = new(width / 20, -2.6f) } };
    }

    [Theory]
    [InlineData(false, 0.4f, 1, 1)]
    [InlineData(false, -0.15f, 0.6f, 1.1f)]
    [InlineData(true, 0, 0, 1.75f)]
    public void Recoloured_pictures_look_as_their_effect_draws_them(bool isGrey, float hue, float saturation, float brightness)
    {
        using var stage = new TestStage(101, 80);
        using var texture = Blob();
        // The brightness goes in under two names, so that one row of numbers serves whichever
        // effect is chosen.
        var material = new Material("recoloured", isGrey ? Effects.Grey : Effects.Hsv).Set("_HueShift", hue).Set("_Sat", saturation)
            .Set("_Val", brightness).Set("_BrightnessAmount", brightness).Set("_Color", new SKColorF(1, 0.7f, 0.9f, 0.8f));
        AssertLooksAsBySkia(stage, new Image(new Sprite(texture)) { Material = material, Rect = { Size = new(60) } });
    }

    private static void AssertLooksAsBySkia(TestStage stage, Component shown)
    {
        // The opaque ground gives translucent pixels something to blend with, so errors in
        // blending reach the bytes too.
        var ground = new Node(new Image { Color = SKColors.SteelBlue }, shown) { Rect = { Size = new(101, 80) } };
        ground.Children[0].Rect.Stretch();
        stage.Loop.Scene.Root.AddChild(ground);
        stage.Frame();
        byte[] quick = Bytes(ground);
        // A mask with a picture needs a layer, and in layers Skia draws.
        ground.Add(new Mask { Sprite = Mosaic.Sprite("A") });
        // Rounding may differ between the two ways, so a byte may be off by up to 5 of 255.
        Assert.InRange(quick.Zip(Bytes(ground), (one, other) => Math.Abs(one - other)).Max(), 0, 5);
    }

    [Fact]
    public void A_halo_is_a_line_round_the_shape_and_goes_with_its_material()
    {
        using var stage = new TestStage(100, 100);
        // One unit is one pixel here, which lets the test name exact places.
        stage.Loop.Fit = _ => 1;
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        using var paint = new SKPaint { Color = new(0, 0, 100) };
        surface.Canvas.DrawRect(30, 30, 40, 40, paint);
        using var texture = new Texture("square", surface.Snapshot());
        var halo = new Material("halo", Effects.Halo).Set("_Width", 6).Set("_Val", 2).Set("_Color", SKColors.Red);
        var image = stage.Show(new Image(new Sprite(texture)) { Material = halo, Rect = { Size = new(100) } });
        // The square covers pixels 30 to 69. A halo of 6 adds 24 to 29 and 70 to 75, so 23 and 76
        // are the first black ones outside. The value 2 doubles the blue of 100 to 200.
        Assert.Equal([SKColors.Black, SKColors.Red, new(0, 0, 200), SKColors.Red, SKColors.Black], Across());
        image.Material = Material.Plain;
        stage.Frame();
        Assert.Equal([SKColors.Black, SKColors.Black, new(0, 0, 100), SKColors.Black, SKColors.Black], Across());

        SKColor[] Across()
        {
            using var picture = stage.Picture();
            using var bitmap = SKBitmap.FromImage(picture);
            return [.. ((int[])[23, 24, 50, 75, 76]).Select(place => bitmap.GetPixel(place, 50))];
        }
    }

    private static Texture Blob()
    {
        using var surface = SKSurface.Create(new SKImageInfo(48, 48, SKColorType.Bgra8888, SKAlphaType.Premul));
        // The centre (22, 26) lies off the middle of the 48 pixels, so a wrong mirroring or turn
        // is visible, and the colour runs out to nothing before most of the edge.
        using var shader = SKShader.CreateRadialGradient(new(22, 26), 20, [SKColors.White, SKColors.Lime, SKColors.Empty], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawPaint(paint);
        return new Texture("blob", surface.Snapshot());
    }

    private static byte[] Bytes(Node node)
    {
        using var picture = Snapshot.Of(node);
        using var bitmap = SKBitmap.FromImage(picture);
        return bitmap.Bytes;
    }
}
