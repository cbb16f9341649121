/*
 * WindowFit and Backdrop are laid out on stages of given sizes, and the tests check where the
 * stage, the scene and its painting end up. The window takes the Stage in its Screens before it is
 * shown.
 */
namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class WindowFitTests
{
    [Fact]
    public void A_painting_that_goes_on_keeps_its_size_in_a_high_window()
    {
        Artwork.Source = new BlankArtwork();
        using var stage = new TestStage(1070, 1100);
        var (window, scene) = (new WindowFit(), new Backdrop());
        window.Screens.AddChild(new Stage(scene));
        stage.Show(window);
        // Without a continuation the painting must grow to fill the height, here to about 1.53
        // times its size.
        Assert.Equal(2200 / 1440f, scene.Cover, 0.01f);

        var more = new Sprite("more", new Texture("more", SKImage.Create(new(2560, 400))));
        // With pictures to go on above and below, the painting keeps the factor 1 once the next
        // frame has laid it out, and the added parts have to reach both edges of the scene.
        scene.Picture.Sprite = new Sprite("place", Artwork.Part("pixel").Texture) { Above = more, Below = more };
        stage.Frame();
        Assert.Equal(1, scene.Cover);
        var parts = scene.Picture.Node.GetAllBelow<Image>().Where(part => part.Sprite == more).Select(part => part.Rect).ToList();
        Assert.True(parts.Max(part => part.LocalToWorld(part.Max).Y) >= scene.Rect.LocalToWorld(scene.Rect.Max).Y);
        Assert.True(parts.Min(part => part.LocalToWorld(part.Min).Y) <= scene.Rect.LocalToWorld(scene.Rect.Min).Y);
    }

    /// <summary>
    /// The numbers are window width and height, then the left edges of stage and scene in pixels.
    /// In the wide window the scene starts at 560 and is 2880 wide; a stage of 2000 centred in it
    /// has 440 at each side and starts at 1000.
    /// </summary>
    [Theory]
    [InlineData(2560, 1440, 560, 560)]  // 16:9, the cabinet is open
    [InlineData(1280, 720, 280, 280)]
    [InlineData(3440, 1440, 1000, 560)] // wide: room at both sides of the stage
    [InlineData(1600, 1200, 105, 105)]  // high and narrow: the cabinet is folded
    [InlineData(1024, 640, 99, 62)]
    public void The_stage_has_room_beside_the_cabinet_and_the_scene_covers_what_is_free(int width, int height, int stageLeft, int sceneLeft)
    {
        Artwork.Source = new BlankArtwork();
        using var stage = new TestStage(width, height);
        // Zoom and shift move the painting out of its plain place, which makes it harder to cover
        // the scene without a gap.
        var (window, scene) = (new WindowFit(), new Backdrop { Zoom = 1.2f, Shift = new(-600, 144) });
        var screen = new Image().At(StageGrid.Left, 0, StageGrid.Width, StageGrid.Height);
        window.Screens.AddChild(new Stage(scene, screen));
        stage.Show(window);

        Assert.Equal(stageLeft, Pixels(screen).Left);
        // A rectangle that equals its own intersection with the window lies wholly inside it.
        Assert.Equal(Pixels(screen), SKRectI.Intersect(Pixels(screen), new(0, 0, width, height)));
        Assert.Equal(new(sceneLeft, 0, width, height), Pixels(scene));
        var painting = Pixels(scene.Picture);
        Assert.True(painting.Contains(Pixels(scene)));
        Assert.Equal(2560 / 1440f, (float)painting.Width / painting.Height, 0.01f);

        // The scene has its origin in the middle with Y going up, while pixels count from the top
        // left with Y going down. So the largest Y becomes the top edge: at half the height it
        // gives 0.
        SKRectI Pixels(Component part)
        {
            var (half, scale) = (stage.Loop.Scene.Root.Rect.Size / 2, stage.Loop.PixelsPerUnit);
            var (min, max) = (part.Rect.LocalToWorld(part.Rect.Min), part.Rect.LocalToWorld(part.Rect.Max));
            return SKRectI.Round(new((min.X + half.X) * scale, (half.Y - max.Y) * scale, (max.X + half.X) * scale, (half.Y - min.Y) * scale));
        }
    }
}
