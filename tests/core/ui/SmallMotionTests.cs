/*
 * Checks, in simulated time, how flip books pass and pause and how UI particles are lent out and
 * reused. The tests put their objects on a TestStage, move time on with Frame or Advance and then
 * read the objects' state. The spawn methods are static, so a UIParticleManager has to be shown on
 * the stage before one of them is called.
 */
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class SmallMotionTests : IDisposable
{
    private readonly TestStage _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(true, false, 3, 0)]  // goes on
    [InlineData(false, false, 1, 0)] // back to its first picture
    [InlineData(false, true, 1, 9)]  // rests on its last one
    public void A_flip_book_tells_the_end_of_each_pass(bool loops, bool fades, int passes, int restsOn)
    {
        int ended = 0;
        var animation = new SpriteFrameAnimation(Pictures(10)) { Loop = loops, SoftFadeOut = fades };
        animation.OnAnimationEnded += () => ended++;
        animation.Node.Add(new Image());
        _game.Show(animation);
        // Thirty steps of 0.04 s give ten pictures three passes, one picture a step. Without Loop
        // the pass is over after ten steps, and the other twenty show that it neither starts again
        // nor tells its end twice.
        for (int i = 0; i < 30; i++) _game.Frame(0.04);
        Assert.Equal((passes, loops, restsOn), (ended, animation.IsPlaying, animation.CurrentAnimationFrame));
    }

    [Fact]
    public void A_flip_book_with_a_pause_waits_before_every_pass()
    {
        // Nine pictures of 0.04 s take 0.36 s. The first pass runs from 1 to 1.36 s, so 1.6 s
        // falls into the next pause, and 2.4 s just after the second start at 2.36 s.
        var animation = new SpriteFrameAnimation(Pictures(9)) { Delay = (1, 1) };
        animation.Node.Add(new Image());
        _game.Show(animation);
        _game.Advance(0.9);
        Assert.False(animation.IsPlaying);
        _game.Advance(0.2);
        Assert.True(animation.IsPlaying);
        _game.Advance(0.5);
        Assert.False(animation.IsPlaying);
        _game.Advance(0.8);
        Assert.True(animation.IsPlaying);
    }

    [Fact]
    public void A_faded_particle_outlives_its_last_parent()
    {
        _game.Show(new UIParticleManager { Dust = Pictures(1)[0], Glow = Pictures(1)[0], Sparkle = Pictures(4), Stars = Pictures(1) });
        var (closed, next) = (_game.Show(new Image()), _game.Show(new Image()));
        UIParticleManager.SpawnSparkle(closed, default);
        _game.Advance(1);
        // The order matters: the sparkle has already faded when its last parent goes, so it is the
        // resting particle that must survive the parent and be usable under another one.
        closed.Node.Destroy();
        _game.Frame();
        Assert.True(UIParticleManager.SpawnGlow(next, default)!.IsShown);
    }

    [Fact]
    public void Particles_fade_and_are_lent_out_again_as_new()
    {
        var (sky, cloud) = (new Node(), new Node());
        _game.Show(new UIParticleManager { Dust = Pictures(1)[0], Glow = Pictures(1)[0], Sparkle = Pictures(4), Stars = Pictures(1) });
        _game.Loop.Scene.Root.AddChild(sky);
        _game.Loop.Scene.Root.AddChild(cloud);

        var sparkle = UIParticleManager.SpawnSparkle(sky, new(30, 40))!;
        _game.Advance(0.5);
        Assert.False(sparkle.Node.ActiveSelf);

        var rock = UIParticleManager.SpawnFallingRocks(sky, new(30, 40))!;
        Assert.Same(sparkle, rock);
        _game.Advance(0.3);
        // At a steady 2 * World a second the rock would be 0.6 * World above its start at 40 after
        // 0.3 s; it has to be lower than that.
        Assert.True(rock.Rect.WorldPosition.Y < 40 + 0.3f * 2 * UIParticleManager.World);

        // Its screen may be gone before it is.
        sky.Destroy();
        _game.Frame();
        Assert.NotSame(rock, UIParticleManager.SpawnDust(cloud, default));
    }

    private static Sprite[] Pictures(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new Sprite($"picture {i}", new Texture("blank", SkiaSharp.SKImage.Create(new(4, 4)))))];
}
