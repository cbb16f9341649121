/*
 * Lifts a sheet with a red front and a blue back, pulls it part of the way and reads four points
 * across the double page. A point becomes F for the front, B for the back or a dot where the sheet
 * is not.
 */
using System.Numerics;
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Tests;

namespace VantorGames.Engine.Tests.Drawing;

public sealed class PageCurlTests
{
    private const int Page = 816, Height = 1076;

    [Theory]
    [InlineData(1, 0, "..FF")]
    [InlineData(1, 0.3f, "..FB")]       // the flap comes back over its own page
    [InlineData(1, 1, "BB..")]
    [InlineData(-1, 0, "FF..")]
    [InlineData(-1, 0.3f, "BF..")]
    [InlineData(-1, 1, "..BB")]
    public void A_sheet_shows_its_front_then_its_back_and_nothing_where_it_is_not(int side, float way, string seen)
    {
        using var stage = new TestStage();
        var (front, back) = (stage.Show(new Image { Color = SKColors.Red }), stage.Show(new Image { Color = SKColors.Blue }));
        var curl = stage.Show(new PageCurl());
        (front.Rect.SizeDelta, back.Rect.SizeDelta, curl.Rect.SizeDelta) = (new(Page, Height), new(Page, Height), new(2 * Page, Height));
        curl.Lift(front, back, side, 0.5f);
        curl.Pull(1, new Vector2(way, 0));

        // Only the curl is in the snapshot, so the two page images on the stage cannot be mistaken
        // for the sheet.
        using var picture = Snapshot.Of(curl, 0.5f);
        using var pixels = SKBitmap.FromImage(picture);
        // At half scale the 1632 units become 816 pixels, the value of Page, so the numbers are
        // shares of the whole width. They give 187, 342, 473 and 628, two points on either side of
        // the middle at 408. Height / 4 is half the height of the snapshot.
        Assert.Equal(seen, string.Concat(((float[])[0.23f, 0.42f, 0.58f, 0.77f]).Select(x => pixels.GetPixel((int)(x * Page), Height / 4) switch
        {
            { Alpha: < 128 } => '.',
            var color => color.Red > color.Blue ? 'F' : 'B'
        })));
    }
}
