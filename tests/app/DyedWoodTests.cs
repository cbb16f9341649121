/*
 * Paints a panel and a board beside a place with a given accent colour and measures the wood in
 * the finished picture. One test goes through many accents and demands readable texts on each; the
 * other shows that a hidden place has no influence. Both make PaintedAssets the source of Artwork
 * before anything is built, and let the stage settle before each picture.
 */
using SkiaSharp;
using VantorGames.Art;
using VantorGames.Engine.Drawing;
using VantorGames.Tests;

namespace VantorGames.App.Tests;

public sealed class DyedWoodTests
{
    private const double LeastContrast = 7;

    private static readonly Role[] Texts = [Role.Text, Role.Quiet, Role.Good, Role.Bad, Role.Link];

    [Fact]
    public void Panels_take_on_the_colour_of_their_place_and_texts_on_them_can_be_read_whatever_it_is()
    {
        var art = new PaintedAssets();
        Artwork.Source = art;
        using var stage = new TestStage(800, 400);
        var (place, panel, board) = (new Backdrop(), new Panel(), new Board());
        stage.Show(new Stage(place, panel.At(0, 0, 1440, 1440), board.At(1440, 0, 1440, 1080)));
        var woods = new HashSet<SKColor>();
        // The digits of i to the base of three choose red, green and blue from 0, 127 and 254. So
        // 14 gives 254, 127, 127.
        for (int i = 0; i < 27; i++)
        {
            var accent = new SKColor((byte)(i % 3 * 127), (byte)(i / 3 % 3 * 127), (byte)(i / 9 * 127));
            place.Picture.Sprite = new Sprite("place", Artwork.Part("pixel").Texture) { Accent = accent };
            stage.Settle();
            using var picture = stage.Picture();
            // In a picture of 800 by 400 the panel fills the left 400 by 400 and the board 400 by
            // 300 beside it; these are their middles.
            foreach (var wood in new[] { MeanAround(picture, 200, 200), MeanAround(picture, 600, 150) })
            {
                woods.Add(wood);
                Assert.All(Texts, text => Assert.True(Contrast(Roles.OnWood[text], wood) >= LeastContrast, $"{text} on {wood}, beside {accent}"));
            }
        }
        // Wood that ignored the accent would give two colours at most, one for the panel and one
        // for the board.
        Assert.InRange(woods.Count, 20, int.MaxValue);
    }

    [Fact]
    public void No_place_leaves_its_colour_to_a_screen_that_shows_none()
    {
        var art = new PaintedAssets();
        Artwork.Source = art;
        using var stage = new TestStage(400, 400);
        var place = new Backdrop().Hidden();
        place.Picture.Sprite = new Sprite("place", Artwork.Part("pixel").Texture) { Accent = SKColors.Blue };
        stage.Show(new Stage(place, new Panel().At(0, 0, 1440, 1440)));

        // The blue accent is already set here, but its place is hidden, so this is the wood
        // without any influence.
        var oak = Look();
        place.Shown = true;
        Assert.NotEqual(oak, Look());
        place.Shown = false;
        Assert.Equal(oak, Look());

        SKColor Look()
        {
            stage.Settle();
            using var picture = stage.Picture();
            return MeanAround(picture, 200, 200);
        }
    }

    private static SKColor MeanAround(SKImage picture, int x, int y)
    {
        // Shrinking a square of 32 by 32 to a single pixel gives its mean, so that no single vein
        // of the wood decides. The point must lie at least 16 pixels inside the picture.
        using var pixel = new SKBitmap(1, 1);
        using var around = picture.Subset(SKRectI.Create(x - 16, y - 16, 32, 32)).ToRasterImage(ensurePixelData: true);
        around.ScalePixels(pixel.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return pixel.GetPixel(0, 0);
    }

    /// <summary>
    /// The text has to be the lighter of the two: white on black gives 1.05 / 0.05 = 21, black on
    /// white less than 1.
    /// </summary>
    private static double Contrast(SKColor text, SKColor ground) => (Luminance(text) + 0.05) / (Luminance(ground) + 0.05);

    private static double Luminance(SKColor color) => 0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);

    /// <summary>
    /// Undoes the curve of sRGB, which is straight for the darkest steps: 10 / 255 is 0.039 and
    /// still belongs to that part, 11 / 255 does not.
    /// </summary>
    private static double Linear(byte channel) => channel <= 10 ? channel / 255.0 / 12.92 : Math.Pow((channel / 255.0 + 0.055) / 1.055, 2.4);
}
