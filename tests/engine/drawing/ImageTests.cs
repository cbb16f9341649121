/*
 * Shows images, masks, canvases and groups on a small stage and reads the result back as text or
 * as single pixels. Place puts a thing at a spot counted from the upper left corner, and See draws
 * a frame and lets Mosaic turn it into letters. The stage has 50 by 40 pixels and one unit is one
 * pixel, so a seen text has four rows of five letters. Later checks in a test often build on the
 * state that earlier ones left.
 */
using System.Numerics;
using VantorGames.Engine.Drawing;

namespace VantorGames.Engine.Tests.Drawing;

public sealed class ImageTests : IDisposable
{
    private readonly TestStage _stage = new(50, 40);

    public ImageTests() => _stage.Loop.Fit = _ => 1;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Rows hold the expected text, the size of the image and the image. Sliced: edges of 10 stay
    /// as they are in 50x40, so the middle E grows to 30x20. Tiled: a sprite of 20 in 30x30 fits
    /// one and a half times, which gives ABA. With a multiplier of 2 a sprite of 40 shrinks to 20
    /// and fits twice into a width of 40. Clockwise by 0.75 starts at the top and leaves out the
    /// last quarter, A.
    /// </summary>
    public static TheoryData<string, string, Image> Images => new()
    {
        { "AABB./AABB./CCDD./CCDD.", "40x40", new Image(Mosaic.Sprite("AB/CD")) },
        { "BA.../DC.../...../.....", "20x20", new Image(Mosaic.Sprite("AB/CD")) { IsMirrored = true } },
        { "GH.../...../...../.....", "20x10", new Image(Mosaic.Sprite("AB/CD")) { OverrideSprite = Mosaic.Sprite("GH") } },
        { "ABBBC/DEEEF/DEEEF/GHHHI", "50x40", new Image(Mosaic.Sprite("ABC/DEF/GHI", new(10, 10, 10, 10))) { Kind = ImageKind.Sliced } },
        { "ABA../CDC../ABA../.....", "30x30", new Image(Mosaic.Sprite("AB/CD")) { Kind = ImageKind.Tiled } },
        { "ABAB./CDCD./...../.....", "40x20", new Image(Mosaic.Sprite("AABB/AABB/CCDD/CCDD"))
        {
            Kind = ImageKind.Tiled, PixelsPerUnitMultiplier = 2
        } },
        { "A..../C..../...../.....", "20x20", Filled(FillDirection.FromLeft, 0.5f) },
        { "...../CD.../...../.....", "20x20", Filled(FillDirection.FromBottom, 0.5f) },
        { ".B.../CD.../...../.....", "20x20", Filled(FillDirection.Clockwise, 0.75f) },
        { "A..../...../...../.....", "30x10", new Image(Mosaic.Sprite("A")) { PreserveAspect = true } }
    };

    [Theory]
    [MemberData(nameof(Images))]
    public void Sprites_fill_their_images(string seen, string size, Image image)
    {
        float[] sides = [.. size.Split('x').Select(float.Parse)];
        Place(image, 0, 0, sides[0], sides[1]);
        Assert.Equal(seen, See());
    }

    [Fact]
    public void Masks_cut_what_is_below()
    {
        var mask = new Mask();
        Place(mask, 10, 10, 20, 20);
        var all = new Image(Mosaic.Sprite("A"));
        // Negative insets let the image reach beyond its mask: 10 + 20 + 20 is the whole width of
        // 50 and 10 + 20 + 10 the whole height of 40.
        all.Rect.Stretch(-10, -10, -20, -10);
        mask.Node.AddChild(all);
        Assert.Equal("...../.AA../.AA../.....", See());
        mask.Inverted = true;
        Assert.Equal("AAAAA/A..AA/A..AA/AAAAA", See());
        mask.Inverted = false;
        mask.Sprite = Mosaic.Sprite("B./.B");
        Assert.Equal("...../.A.../..A../.....", See());
        // The mask still has its diagonal sprite; the image now shows just where that sprite lets
        // nothing through.
        all.Masking = Masking.Outside;
        Assert.Equal("AAAAA/A.AAA/AA.AA/AAAAA", See());
        all.Masking = Masking.None;
        Assert.Equal("AAAAA/AAAAA/AAAAA/AAAAA", See());
    }

    [Fact]
    public void Canvases_are_drawn_by_their_numbers_and_stay_in_their_masks()
    {
        var screen = new CanvasOrder();
        Place(screen, 0, 0, 50, 40);
        // The padding of 10 cuts off the last column. C alone reaches it, from 20 to 50, so the
        // expected text has a dot there instead of a C.
        var mask = new Mask { Padding = new(0, 0, 10, 0) };
        mask.Rect.Stretch();
        screen.Node.AddChild(mask);
        // A is added first but has the highest number, so the order of adding would give another
        // picture than the numbers do.
        foreach (var (letter, order, x) in new[] { ("A", 3, 0), ("B", 2, 10), ("C", 0, 20) })
        {
            var box = Place(new Image(Mosaic.Sprite(letter)), x, 0, 30, 20, mask.Node);
            box.Node.Add(new CanvasOrder { Order = order });
        }
        Assert.Equal("AAAB./AAAB./...../.....", See());
        // Numbers count within a canvas only, so whatever lies above the screen covers them all.
        Place(new Image(Mosaic.Sprite("D")), 0, 0, 20, 10);
        Assert.Equal("DDAB./AAAB./...../.....", See());
    }

    [Fact]
    public void A_fading_group_does_not_let_its_lower_pictures_shine_through()
    {
        var group = new Group { Alpha = 0.5f };
        Place(group, 0, 0, 50, 40);
        Place(new Image { Color = new(1, 0, 0) }, 0, 0, 20, 20, group.Node);
        Place(new Image { Color = new(0, 0, 1) }, 10, 0, 20, 20, group.Node);
        _stage.Frame();
        using var picture = _stage.Picture();
        using var pixels = picture.PeekPixels();
        // The two squares overlap at (15, 5). Faded as one, the blue one hides the red and gives
        // half of 255; faded one by one, red would still shine through with about 64.
        Assert.Equal(0, pixels.GetPixelColor(15, 5).Red);
        Assert.InRange(pixels.GetPixelColor(15, 5).Blue, 126, 129);
    }

    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(15, 5, false)]     // nothing is painted there
    [InlineData(5, 15, false)]     // outside the shape
    public void Pointers_meet_what_is_painted_and_within_the_shape(float x, float y, bool isHit)
    {
        var image = new Image(Mosaic.Sprite("A./AA")) { HitAlpha = 0.5f, RaycastFilter = [new(0, 0), new(1, 0), new(1, 1)] };
        image.Rect.Size = new(20);
        // Here y runs downwards. The shape is bounded by the diagonal, on which (5, 5) would lie
        // exactly; one less puts it inside. (15, 4) is within the shape but on the empty square,
        // and (5, 14) is painted but beyond the diagonal, so each miss has a single cause.
        Assert.Equal(isHit, image.IsHit(new Vector2(x, y - 1)));
    }

    private static Image Filled(FillDirection direction, float amount) =>
        new(Mosaic.Sprite("AB/CD")) { Kind = ImageKind.Filled, FillDirection = direction, FillAmount = amount };

    /// <summary>From the upper left corner of the parent, y downwards.</summary>
    private T Place<T>(T thing, float x, float y, float width, float height, Engine.Scene.Node? parent = null) where T : Engine.Scene.Component
    {
        (thing.Rect.AnchorMin, thing.Rect.AnchorMax, thing.Rect.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        (thing.Rect.Position, thing.Rect.SizeDelta) = (new(x, -y), new(width, height));
        (parent ?? _stage.Loop.Scene.Root).AddChild(thing);
        return thing;
    }

    private string See()
    {
        _stage.Frame();
        using var picture = _stage.Picture();
        return Mosaic.Read(picture);
    }
}
