/*
 * Checks the sounds and room pictures of the dungeon, and then the movements of its camera, its
 * scrolling text and its stepped animations. The first class sets up a run in the model and asks
 * the static helpers what belongs to it. The second puts a camera over a painting twice as wide as
 * its window, and lets the stage's time pass between a call and its check.
 */
using System.Numerics;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Screens;
using VantorGames.Tests;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class DotAmbienceTests : IDisposable
{
    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A boss door comes before low life, and so does the loop of a special room. A special room
    /// behind a door is not heard until the player is inside: at the decision the base loop plays.
    /// Life 10 of 100 counts as low, 11 does not.
    /// </summary>
    [Theory]
    [InlineData(DungeonStatus.Decision, DungeonStep.Monster, Boss, 5, 1, "dot_bossdoor", 5)]
    [InlineData(DungeonStatus.Step1, Boss, DungeonStep.None, 10, 1, "dot_life_low", 4.5f)]
    [InlineData(DungeonStatus.Step1, Special_Narrator, DungeonStep.None, 5, 1, "dot_special_narrator", 4.5f)]
    [InlineData(DungeonStatus.Step2, Special_Sewer, LootGold, 80, 1, "dot_special_sewer", 1)]
    [InlineData(DungeonStatus.Decision, Special_Sewer, Dark, 11, 1, "dot_base_gloria_01", 1)]
    [InlineData(DungeonStatus.Decision, Dark, Dark, 100, 80, "dot_base_gloria_02", 1)]
    public void The_loop_follows_doors_room_life_and_floor(
        DungeonStatus status, DungeonStep first, DungeonStep second, int life, int room, string loop, float volume)
    {
        var run = _world.Model.Dungeons;
        (run.DungeonType, run.Status, run.StepType, run.Room) = (IADungeonType.Gloria, status, [first, second], room);
        (run.PlayerHealth, run.PlayerHealthMax) = (life, 100);
        // Four floors of 25 rooms: 1 to 25, 26 to 50, 51 to 75 and 76 to 100. Room 80 is thus on
        // the last one, which has the second base loop.
        run.Floors = [.. Enumerable.Range(0, 4).Select(floor => new DungeonFloorData(25 * floor + 1, 25 * floor + 25, 0, 0))];
        Assert.Equal((loop, volume), (DotSounds.GetAmbientSound(_world.Model), DotSounds.GetAmbientVolume(run)));
    }

    [Theory]
    [InlineData(DungeonTrap.Spear, "sounds/dot/trap/trap_08")]
    [InlineData(DungeonTrap.Pendulum, "sounds/dot/trap/trap_02")]
    [InlineData(DungeonTrap.Shark, "sounds/dot/trap/trap_09")]
    [InlineData(DungeonTrap.None, null)]
    [InlineData((DungeonTrap)10, null)]
    public void A_trap_has_its_sound(DungeonTrap trap, string? path) => Assert.Equal(path, DotSounds.GetTrapSound(trap));

    /// <summary>
    /// The level gives the number in the name. The look matters only on floor 4 of the birthday,
    /// where 2 leads to "a" and 1 to "b".
    /// </summary>
    [Theory]
    [InlineData(IADungeonType.None, 1, 1, "dot/rooms01")]
    [InlineData(IADungeonType.Gloria, 4, 2, "dot/gloria_rooms04")]
    [InlineData(IADungeonType.Birthday, 3, 2, "dot/birthday_rooms03")]
    [InlineData(IADungeonType.Birthday, 4, 2, "dot/birthday_rooms04a")]
    [InlineData(IADungeonType.Birthday, 4, 1, "dot/birthday_rooms04b")]
    public void Only_the_party_has_two_last_floors(IADungeonType theme, int level, int look, string bundle)
    {
        _world.Model.Settings.SdGraphics = false;
        Assert.Equal(bundle, DotRoomSprites.GetContentIdentifier(theme, level, look).AssetBundle);
    }
}

/// <summary>
/// The painting is 2000 wide and the window 1000, so at scale 1 the view can slide 500 to either
/// side. Only the left side fades.
/// </summary>
public sealed class DotCameraTests : IDisposable
{
    private readonly TestStage _stage = new();
    private readonly Image _painting = new Image().Sized(2000, 1000);
    private readonly DotCamera _camera;

    public DotCameraTests()
    {
        _camera = _stage.Show(new DotCamera(_painting.Rect, new Image()) { Window = new(1000, 1000) });
        _camera.ResetToSwipeMode();
        (_camera.TargetLeft, _camera.TargetRight, _camera.LeftFade) = (new Marker(1080, 720), new Marker(2480, 720), true);
    }

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The value is limited to -1 and 1, and half of it goes half the way: 150 of 300, 1.25 of 1.5,
    /// 0.85 of 0.7. To the right, 1.5 makes the painting 3000 wide, which leaves 1500 - 500 = 1000
    /// until its edge.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 1)]
    [InlineData(-0.5f, 150, 1.25f, 0.85f)]
    [InlineData(-3, 300, 1.5f, 0.7f)]
    [InlineData(1, -1000, 1.5f, 1)]    // it stops at the edge of the painting
    public void One_number_moves_enlarges_and_dims_the_view(float value, float x, float scale, float alpha)
    {
        _camera.DoUpdate(value);
        _stage.Frame();
        Assert.Equal((new Vector2(x, 0), new Vector2(scale)), (_painting.Rect.Position, _painting.Rect.Scale));
        Assert.Equal(alpha, _camera.Alpha, 0.001f);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void What_follows_a_glide_runs_at_its_end_and_never_in_the_next_room(bool isLeft, int runs)
    {
        int count = 0;
        _camera.DoUpdate(-1);
        _camera.AfterResetAction = () => count++;
        _camera.Reset(smooth: true);
        _stage.Frame();
        Assert.Equal(0, count);
        // Hiding the camera in the middle of the glide drops the action for good.
        _camera.Shown = !isLeft;
        _stage.Advance(1);
        _camera.Shown = true;
        // This reset would run an action that was left over, or run a finished one twice.
        _camera.Reset(smooth: false);
        Assert.Equal(runs, count);
    }

    [Fact]
    public void A_walk_begins_where_the_view_is_and_ends_at_its_target()
    {
        _camera.Run(_camera.ZoomTo(_camera.TargetLeft, 0.5f, _camera.TargetRight, alpha: false, targetScale: 5, startScale: 1.5f));
        // The walk has begun but no time has passed: the view stays at scale 1 although startScale
        // is 1.5.
        _camera.LateFrame();
        Assert.Equal((Vector2.Zero, Vector2.One), (_painting.Rect.Position, _painting.Rect.Scale));
        _stage.Advance(1);
        Assert.Equal(5, _painting.Rect.Scale.X, 0.1f);
    }

    [Fact]
    public void A_text_that_was_started_while_hidden_rolls_once_when_it_is_shown()
    {
        var view = _stage.Show(new ScrollView(new Image().Sized(400, 2000)).Sized(400, 400));
        var scroller = _stage.Show(new TextScroller(view) { Duration = 2 });
        scroller.Shown = false;
        scroller.StartScrolling();
        // The start was only noted while hidden; the two seconds count from here. The position
        // runs from 1 at the top to 0 at the bottom.
        scroller.Shown = true;
        _stage.Advance(1);
        Assert.Equal(0.5f, view.VerticalNormalizedPosition, 0.05f);
        _stage.Advance(1.5);
        (scroller.Shown, scroller.Shown) = (false, true);
        // A second roll would stand near 0.5 by now.
        _stage.Advance(1);
        Assert.Equal(0, view.VerticalNormalizedPosition, 0.05f);
    }

    /// <summary>
    /// A begun step counts as a whole one: 0.25 seconds are 7.5 steps and give 8. As floats, 0.1
    /// and 0.2 lie a hair above the tenths, and they give 4 and 7, not 3 and 6.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 4)]
    [InlineData(0.2f, 7)]
    [InlineData(0.25f, 8)]
    [InlineData(1, 30)]
    public void A_movement_takes_thirty_steps_a_second(float seconds, int steps) => Assert.Equal(steps, DotAnimations.Phases(seconds).Count());
}
