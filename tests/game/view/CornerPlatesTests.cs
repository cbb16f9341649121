/*
 * Checks which panels show brass plates when they stand close together or apart. It lays out two
 * stacked panels and one beside them, moves or hides the lower one, and reads the plates back by
 * sprite name.
 */
namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class CornerPlatesTests
{
    [Fact]
    public void Panels_that_stand_on_each_other_have_brass_on_their_outer_corners_only()
    {
        Artwork.Source = new BlankArtwork();
        using var stage = new TestStage(1280, 720);
        // The gaps are 24 units wide: the upper panel ends at 400 and the lower begins at 424.
        var (upper, lower, beside) = (new Panel().At(0, 0, 900, 400), new Parchment().At(0, 424, 900, 400), new Panel().At(924, 0, 900, 824));
        stage.Show(new Stage(upper, lower, beside));
        Assert.Equal("head / foot / head foot", Plates());

        lower.At(0, 600);
        Assert.Equal("head foot / head foot / head foot", Plates());
        lower.Hidden().At(0, 424);
        Assert.Equal("head foot /  / head foot", Plates());

        // Settles the layout first, so that a move has taken effect. A panel without plates, such
        // as a hidden one, gives an empty part.
        string Plates()
        {
            stage.Settle();
            return string.Join(" / ", new Component[] { upper, lower, beside }.Select(panel => string.Join(' ', panel.Node.GetAllBelow<Image>()
                .Select(image => image.Sprite!.Name).Where(name => name is "panel_head" or "panel_foot").Select(name => name["panel_".Length..]))));
        }
    }
}
