/*
 * Checks moving parts of the view: flying images, timed effects, accordion tabs, pooled materials,
 * the drawer on its rope, and what they allocate while running. Each test shows its own tree on a
 * TestStage and moves time on by Advance or Frame, so the seconds in the tests are those of the
 * stage. Several tests also check that a pooled object is given back and lent again.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class EffectTests : IDisposable
{
    private readonly TestStage _stage;

    public EffectTests()
    {
        Artwork.Source = new BlankArtwork();
        _stage = new TestStage();
    }

    [Theory]
    [InlineData(400, 200, false, 1)]
    [InlineData(0, 1, false, 1)] // is there already
    [InlineData(400, 200, true, 0)]
    public void What_flies_arrives_once_unless_its_screen_is_left(float x, float y, bool isLeft, int arrivals)
    {
        var screen = new Image().Fill();
        _stage.Show(new Image().With(screen, new FlyingImageManager { Screen = screen.Node }));
        // The goal is given in world coordinates, so the offset is added to the centre of the
        // screen after conversion. An offset of 0, 1 starts practically at the goal and must still
        // report its arrival.
        var goal = screen.Rect.LocalToWorld(screen.Rect.Center) + new Vector2(x, y);
        int arrived = 0;
        var image = FlyingImageManager.Create(goal, 15, 180, () => arrived++)!;
        _stage.Frame();
        // Leaving after one frame catches the image on its way: its callback must not run, and it
        // must not end up at the goal.
        if (isLeft) screen.Node.SetActive(false);
        _stage.Advance(3);
        Assert.Equal(arrivals, arrived);
        Assert.Equal(!isLeft, Vector2.Distance(goal, image.Rect.WorldPosition) < 2);
        screen.Node.SetActive(true);
        // Getting the same image again shows that it went back to the pool, whether it arrived or
        // its screen was left.
        Assert.Same(image, FlyingImageManager.Create(goal, 15, 180));
    }

    [Fact]
    public void Effects_come_late_and_go_again_and_can_be_cleared()
    {
        var (place, effects) = (new Image(), new ParticleEffectManager());
        _stage.Show(new Image().With(place, effects));
        // It exists from second 1 to second 3: nothing at 0, one effect at 1.5, none at 3.5.
        var late = new EffectObject([place], [() => new Image()]) { Delay = 1, Lifetime = 2 };
        effects.Spawn(late);
        Assert.False(effects.HasEffects);
        _stage.Advance(1.5);
        Assert.Equal(1, effects.NumberOfEffects);
        _stage.Advance(2);
        Assert.False(effects.HasEffects);

        // Only the delay of the copy is changed, so the effect would be running at 1.5 seconds had
        // CleanUp not removed it.
        effects.Spawn(late with { Delay = 0 });
        effects.CleanUp();
        _stage.Advance(1.5);
        Assert.False(effects.HasEffects);
    }

    [Fact]
    public void Tabs_make_room_for_the_one_that_opens()
    {
        const float Closed = AccordionTab.HeaderHeight + AccordionTab.Padding;
        var menu = _stage.Show(new PoolingAccordionMenu());
        foreach (float height in new[] { 100, 0, 40 }) menu.CreateTab().Content.Rect.SizeDelta = new(0, height);
        menu.SetAccordionState(AccordionState.FirstOpen);
        // Positions count downwards from 0. Only the first tab is open, so its 100 units push both
        // others down, and the height is three closed tabs plus 100.
        Assert.Equal([0, -Closed - 100, -2 * Closed - 100], menu.Tabs.Select(tab => tab.Rect.Position.Y));
        Assert.Equal(3 * Closed + 100, menu.Rect.Height);

        // The second click comes while the tab is still moving.
        menu.Tabs[2].Toggle();
        _stage.Frame();
        menu.Tabs[2].Toggle();
        menu.Tabs[2].Toggle();
        _stage.Advance(0.5);
        // Three toggles leave the third tab open while the first stays open too, which adds 100 +
        // 40 = 140 to the closed height.
        Assert.Equal(3 * Closed + 140, menu.Rect.Height);

        var first = menu.Tabs[0];
        menu.RemoveTab(first);
        Assert.Equal((0, 2 * Closed + 40), (menu.Tabs[0].Rect.Position.Y, menu.Rect.Height));
        var last = menu.Tabs[^1];
        menu.ReleaseAll();
        Assert.Empty(menu.Tabs);
        Assert.Same(last, menu.CreateTab());
        // The tab was open when it was released, so the pool has to close it before lending it
        // again.
        Assert.False(last.IsExpanded);
    }

    [Fact]
    public void A_pooled_glint_is_lent_once_sweeps_again_after_a_pause_and_is_given_back()
    {
        var (pool, first, second) = (_stage.Show(new MaterialPool(MaterialProvider.Glint)), new Image(), new Image());
        first.Material = MaterialProvider.GrayScale;
        pool.GetMaterial(first);
        var lent = first.Material;
        // Asking twice must not lend a second material, nor take the lent one for the image's own.
        pool.GetMaterial(first);
        Assert.Same(lent, first.Material);
        _stage.Advance(4.5);
        Assert.True(lent.GetFloat(MaterialPool.GlintOffsetProperty) > GlintHelper.Past);
        float lowest = float.MaxValue;
        // Looks every 0.1 seconds for six seconds and keeps the lowest offset, since a single look
        // could miss the moment when the sweep starts again below 0.
        for (int i = 0; i < 60; i++)
        {
            _stage.Advance(0.1);
            lowest = Math.Min(lowest, lent.GetFloat(MaterialPool.GlintOffsetProperty));
        }
        Assert.True(lowest < 0);

        // This image has borrowed nothing, so returning it must not disturb the pool. The first
        // then gets its grey material back, and the second is lent the same glint.
        pool.ReturnMaterial(second);
        pool.ReturnMaterial(first);
        pool.GetMaterial(second);
        Assert.Equal((MaterialProvider.GrayScale, lent), (first.Material, second.Material));
    }

    [Theory]
    [InlineData(1, 0)] // has no rope
    [InlineData(2, 100)]
    [InlineData(4, 300)]
    public void A_drawer_follows_its_rope_as_far_as_it_has_rows(int rows, float way)
    {
        // The drawer reports its distance through this callback. The way is one row less than it
        // has: 4 rows of 100 give 300.
        float pulledUp = 0;
        var drawer = _stage.Show(new SlidablePanel(rowHeight: 100, distance => pulledUp = distance) { ShowSlider = true, SlotRows = rows });
        drawer.With(drawer.Rope.With(new Image { TakesHits = true }.Fill()).Sized(160, 44));
        Assert.Equal(rows > 1, drawer.Rope.Shown);
        if (rows == 1) return;
        // The first click pulls the drawer fully up, the second lets it down again.
        foreach (float expected in new[] { way, 0 })
        {
            _stage.Click(drawer.Rope);
            _stage.Advance(0.5);
            Assert.Equal(expected, pulledUp, 0.01);
        }
        // 600 units are more than any of these drawers can move, so the drag has to stop at the
        // same way as the click.
        _stage.Drag(drawer.Rope, new Vector2(0, 600));
        _stage.Advance(0.5);
        Assert.Equal(way, pulledUp, 0.01);
    }

    [Fact]
    public void Effects_that_run_allocate_nothing()
    {
        var bar = new Bar(Dye.Leaf) { Value = 0.5f }.WithEffects(ParticleEffects.Bubbles, ParticleEffects.Embers, ParticleEffects.Smoke);
        var (pool, pooled) = (new MaterialPool(MaterialProvider.Glint), new Icon(Sign.Gem));
        pool.GetMaterial(pooled);
        _stage.Show(Sparks.Manager().With(bar, pool, pooled, new Icon(Sign.Gold).SetGlint(), new Firelight(300, 0.3f)));
        // Until the pool of particles has its size.
        _stage.Advance(60);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 300; i++) _stage.Frame();
        // 6000 bytes over 300 frames are 20 a frame, less than the 24 bytes of the smallest object
        // in a 64-bit process. A single object made in each frame would fail the test, while a
        // rare allocation may pass.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 6000);
    }

    public void Dispose() => _stage.Dispose();
}
