/*
 * Asks PaintedAssets for pictures by bundle and name and examines their pixels: that they are not
 * blank, come out the same twice, join without a seam and are not cut at the edge. Further tests
 * check what a name says about size and how a whole class of pictures is filled. Nearly all go
 * through the helper Sprite, which fails when something other than a sprite comes back.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;

namespace VantorGames.Art.Tests;

public sealed class PaintedAssetsTests
{
    private readonly PaintedAssets _assets = new();

    /// <summary>So many bytes has the picture of a part that a set does without.</summary>
    private const int Nothing = 4 * 64;

    /// <summary>So many of each kind of bundle, evenly spread; the contact sheets show the rest.</summary>
    private const int Samples = 16;

    [Fact]
    public void Every_name_has_a_picture_that_is_not_blank_and_never_changes()
    {
        // The kind is the first part of the bundle's path. A kind with 100 names has a step of 1 +
        // 100 / 16 = 7 and gives 15 samples; one with 10 has a step of 1 and gives all 10. There
        // are never more than 16.
        var names = from name in PaintedAssets.Pictures.SelectMany(bundle => _assets.AssetsOf(bundle).Select(asset => (bundle, asset)))
                    group name by name.bundle.Split('/')[0] into kind
                    from sample in kind.Where((_, i) => i % (1 + kind.Count() / Samples) == 0)
                    where sample.asset != "pixel" // it is plain on purpose
                    select sample;
        // A second painter, so that a picture kept by the first cannot pass for one painted again.
        var again = new PaintedAssets();
        Parallel.ForEach(names, name =>
        {
            var pixels = Pixels(Sprite(_assets, name.bundle, name.asset).Texture.Image);
            // Blank means that all bytes equal the first, as in a wholly transparent picture. The
            // small picture of a missing part is let through by its length.
            Assert.True(pixels.Length == Nothing || pixels.AsSpan().ContainsAnyExcept(pixels[0]), $"{name} is blank");
            Assert.True(pixels.AsSpan().SequenceEqual(Pixels(Sprite(again, name.bundle, name.asset).Texture.Image)), $"{name} changes");
        });
    }

    /// <summary>In a high window the parts of a scene lie side by side.</summary>
    [Theory]
    [InlineData("town/townsprites", "day/background")]
    [InlineData("tavern/basetavern", "background_image")]
    [InlineData("locations/fortress", "bg_fort_night")]
    [InlineData("underworld", "bg_underworld")]
    [InlineData("locations/calendar", "bg_calendar")]
    [InlineData("wheel/wheelsprites", "background")]      // cloth over boards
    [InlineData("tavern/toiletsprites", "background")]    // beams over tiles
    [InlineData("stable/stablegood", "background")]       // straw
    [InlineData("witchsprites", "background")]            // a cave
    [InlineData("rooms", "hall_of_fame")]                 // a vault
    [InlineData("dot/ui", "gem_of_fate_selection_background")]
    public void What_is_painted_above_and_below_a_scene_goes_on_without_a_seam(string bundle, string asset)
    {
        // The full name is needed because Sprite alone means the helper method here.
        const int overlap = Engine.Drawing.Sprite.Overlap, visible = 24;
        var scene = Sprite(_assets, bundle, asset);
        using SKBitmap whole = SKBitmap.FromImage(scene.Texture.Image), above = SKBitmap.FromImage(scene.Above!.Texture.Image),
            below = SKBitmap.FromImage(scene.Below!.Texture.Image);
        // The last rows of the upper part repeat the first rows of the scene, and the first rows
        // of the lower part its last ones. Each entry holds a part, where its shared rows begin,
        // and where they begin in the scene.
        foreach (var (part, top, at) in new[] { (above, above.Height - overlap, 0), (below, 0, whole.Height - overlap) })
        {
            var pixels = from y in Enumerable.Range(0, overlap) from x in Enumerable.Range(0, whole.Width) select (x, y);
            // Up to 20 pixels of the shared rows may differ visibly.
            Assert.InRange(pixels.Count(p => Difference(part.GetPixel(p.x, top + p.y), whole.GetPixel(p.x, at + p.y)) > visible), 0, 20);
        }

        // The sum over three channels: 8 off in each makes 24 and passes, one more in any of them
        // counts as visible. Opacity is left out.
        static int Difference(SKColor one, SKColor other) =>
            Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
    }

    [Fact]
    public void Every_piece_of_equipment_is_painted_whole_inside_its_picture()
    {
        // A piece is named by type, picture, colour and calling; its other colours have the same outline.
        var names = from bundle in PaintedAssets.Pictures
                    where bundle.StartsWith("items/", StringComparison.Ordinal)
                    from asset in _assets.AssetsOf(bundle)
                    where asset.Split('_') is [['i', 't', 'm', ..], _, "1", _]
                    select (bundle, asset);
        // Without names the loop below would check nothing and pass.
        Assert.NotEmpty(names);
        Parallel.ForEach(names, name =>
        {
            const int Side = 96;
            using var bitmap = SKBitmap.FromImage(Sprite(_assets, name.bundle, $"{name.asset}@{Side}").Texture.Image);
            // Keeps the places of fully opaque pixels only, so soft edges and shadows do not
            // count. Pixels are numbered row by row.
            var solid = bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha == 255).Select(pixel => pixel.Index).ToList();
            // More than 96 * 96 / 12 = 768 pixels must be solid.
            Assert.True(solid.Count > Side * Side / 12, $"{name} is hardly there");
            // The remainder is the column and the quotient the row: 95 ends the first row, 96
            // begins the second, and both lie on the edge.
            Assert.False(solid.Any(i => i % Side is 0 or Side - 1 || i / Side is 0 or Side - 1), $"{name} is cut");
        });
    }

    [Fact]
    public void No_sign_is_cut_by_the_edge_of_its_picture()
    {
        Assert.DoesNotContain(_assets.AssetsOf("icons"), IsCut);

        bool IsCut(string name)
        {
            using var bitmap = SKBitmap.FromImage(Sprite(_assets, "icons", name).Texture.Image);
            var (width, height) = (bitmap.Width, bitmap.Height);
            // The four conditions are the left and right columns and the top and bottom rows. At
            // 128 by 128 the bottom row begins at 128 * 127 = 16256.
            return bitmap.Pixels.Index().Any(pixel => pixel.Item.Alpha == 255
                && (pixel.Index % width == 0 || pixel.Index % width == width - 1 || pixel.Index < width || pixel.Index >= width * (height - 1)));
        }
    }

    [Theory]
    [InlineData("monster251")]          // a spider beside its mirror
    [InlineData("monster203")]          // an ogre, large, under a high hat
    [InlineData("monster1337")]         // a tombstone with moss at its foot
    [InlineData("monster1169+angry")]
    [InlineData("monster5160")]
    [InlineData("monster1319+beaten")]
    public void Monsters_are_not_cut_by_the_edge_of_their_picture(string asset)
    {
        using var pixels = Sprite(_assets, "monsters/m0001", asset).Texture.Image.PeekPixels();
        // It serves as the last row too, so the picture has to be square.
        int last = pixels.Width - 1;
        // Walks along all four sides at once; the corners come up twice, which does no harm.
        var rim = Enumerable.Range(0, pixels.Width).SelectMany(i => new (int X, int Y)[] { (i, 0), (i, last), (0, i), (last, i) });
        // The soft shadow on the ground may run out over the edge.
        Assert.All(rim, at => Assert.True(pixels.GetPixelColor(at.X, at.Y).Alpha < 230));
    }

    [Theory]
    [InlineData("ui", "panel", 280, 280)]
    [InlineData("ui", "slot#F2B632", 160, 160)]
    [InlineData("ui_sd", "slot_sd", 160, 160)]
    [InlineData("icons", "weapon_shop", 128, 128)]
    [InlineData("icons", "weapon_shop@44", 44, 44)]
    [InlineData("nobody/painted", "this", 256, 256)]
    public void Names_carry_colour_size_and_quality(string bundle, string asset, int width, int height)
    {
        var texture = Sprite(_assets, bundle, asset).Texture;
        Assert.Equal((width, height), (texture.Width, texture.Height));
    }

    /// <summary>
    /// A set made for the test, with a private setter, init setters, an array and a member that is
    /// no picture.
    /// </summary>
    private sealed class Signs
    {
        public Sprite? WeaponShopSprite { get; private set; }
        public Sprite? Gold { get; init; }
        public Sprite[]? Sprites { get; init; }
        /// <summary>
        /// Must keep its own value when the set is filled.
        /// </summary>
        public string Note { get; init; } = "kept";
    }

    [Fact]
    public void Sets_are_filled_by_the_names_of_their_members()
    {
        var signs = Assert.IsType<Signs>(_assets.Make("icons", "signs", typeof(Signs)));
        // WeaponShopSprite loses its ending and becomes "weapon_shop"; Gold becomes "gold".
        Assert.Equal(("weapon_shop", "gold", "kept"), (signs.WeaponShopSprite?.Name, signs.Gold?.Name, signs.Note));
        // The array called Sprites receives every picture of the bundle, in the order of AssetsOf.
        Assert.Equal(_assets.AssetsOf("icons"), signs.Sprites?.Select(sprite => sprite.Name));
        // A type that is neither a picture nor a set of them yields null instead of an exception.
        Assert.Null(_assets.Make("icons", "signs", typeof(List<string>)));
    }

    private static Sprite Sprite(PaintedAssets assets, string bundle, string asset) =>
        Assert.IsType<Sprite>(assets.Make(bundle, asset, typeof(Sprite)));

    private static byte[] Pixels(SKImage image)
    {
        using var bitmap = SKBitmap.FromImage(image);
        // Bytes hands out a copy, which stays valid after the bitmap is disposed of.
        return bitmap.Bytes;
    }
}
