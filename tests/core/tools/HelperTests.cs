/*
 * Covers four separate helpers: an object pool, a clamped range conversion, the placing of a
 * sprite on a sheet, and the scroll goal of a list. Each test builds its own small objects and
 * needs no running stage.
 */
using SkiaSharp;
using VantorGames.Core.Helper;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.Tests.Helper;

public sealed class HelperTests
{
    [Fact]
    public void A_pool_gives_back_what_came_home()
    {
        int made = 0, returned = 0;
        var pool = new Pool<object>(() => made++, onReturn: _ => returned++);
        object first = pool.Get();
        pool.Return(first);
        // The second return of the same object is ignored: one callback here and two from
        // ReturnAll make the three expected below.
        pool.Return(first);
        Assert.Same(first, pool.Get());
        pool.Get();
        pool.ReturnAll();
        Assert.Equal((2, 3, false), (made, returned, pool.HasInstancesInUse));
        // Nothing is in use any more, yet the callback runs again for both objects, which takes
        // the count from 3 to 5.
        pool.ReturnAll(onlyCallOnReturn: true);
        Assert.Equal(5, returned);
    }

    [Theory]
    [InlineData(150, 1)]
    [InlineData(25, 0.25f)]
    [InlineData(-5, 0)]
    public void A_value_is_carried_over_to_another_range(float value, float expected) => Assert.Equal(expected, MathHelper.Map(value, 0, 100, 0, 1));

    /// <summary>
    /// The sheet shows 2000 units on 1000, so 200 pixels become 100. A name ending in _sd75 or _sd
    /// marks a picture stored at 75 or 50 percent, hence 200 / 0.75 / 2 = 133.33 and 200 / 0.5 / 2
    /// = 200.
    /// </summary>
    [Theory]
    [InlineData("guard", 100)]
    [InlineData("guard_sd75", 133.3334f)]
    [InlineData("guard_sd", 200)]
    public void A_sprite_keeps_its_place_on_the_sheet_when_the_sheet_grows(string texture, float width)
    {
        using var pixels = SKImage.Create(new SKImageInfo(200, 100));
        var image = new Image();
        var sheet = new Node(new Node(image)) { Rect = { Size = new(1000, 700) } };
        sheet.Children[0].Rect.Stretch();
        image.AdjustToFitRect(new Sprite("guard", new Texture(texture, pixels)) { Pivot = new(0, 0.5f) }, 2000, 1400);
        Assert.Equal(width, image.Rect.Width, 0.01f);
        Assert.Equal(width / 2, image.Rect.Height, 0.01f);
        Assert.Equal(0, image.Rect.WorldPosition.X, 0.01f);
        // The sprite is not adjusted again, so its place must be held relative to the sheet for it
        // to double too.
        sheet.Rect.Size *= 2;
        Assert.Equal(width * 2, image.Rect.Width, 0.01f);
        Assert.Equal(width, image.Rect.Height, 0.01f);
    }

    /// <summary>
    /// The goal is the child's place less half the view, kept between 0 and 1000 - 200: 500 gives
    /// 400, 50 gives 0 and 980 gives 800.
    /// </summary>
    [Theory]
    [InlineData(50, 0)]
    [InlineData(500, 400)]
    [InlineData(980, 800)]
    public void Lists_and_strips_scroll_until_a_child_is_in_the_middle(float place, float goal)
    {
        var child = new Node { Rect = { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Position = new(place, -place) } };
        var content = new Node(child) { Rect = { Pivot = new(0, 1), Size = new(1000) } };
        var view = new ScrollView(new Node(content) { Rect = { Size = new(200) } }, content) { Horizontal = true };
        Assert.Equal(new System.Numerics.Vector2(-goal, goal), view.GetContentScrollGoal(child));
    }
}
