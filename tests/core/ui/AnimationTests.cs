/*
 * Drives animations by advancing a stage's time and looks at the state in between. The constructor
 * shows two views and a controller that ties their queues together, which the first two tests use.
 * The other tests play a sequence by hand or through an animator's trigger.
 */
using System.Numerics;
using VantorGames.Core.UI.Animations;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class AnimationTests : IDisposable
{
    private sealed class Thing : Component;

    private readonly TestStage _stage = new();
    private readonly AnimationView _first = new(), _second = new();
    private readonly AnimationController _controller;

    public AnimationTests()
    {
        _stage.Show(_first);
        _stage.Show(_second);
        _controller = _stage.Show(new AnimationController { AnimationViews = [_first, _second] });
    }

    [Fact]
    public void Nobody_goes_on_before_all_are_ready()
    {
        // 100 units at 200 a second take half a second, so the checks at 0.45 and 0.6 seconds lie
        // on either side of the end. The second view is done hiding long before but has to wait
        // for the first.
        _first.AddMoveAnimation(new(100, 0), 200);
        _first.AddMoveAnimation(new(0, 0), 10000);
        _second.AddHideAnimation();
        _second.AddShowAtAnimation(new(10, 99));
        _stage.Advance(0.45);
        Assert.False(_second.Node.ActiveSelf);
        _stage.Advance(0.15);
        Assert.True(_second.Node.ActiveSelf);
        // The x of 10 is taken over and the y of 99 is not.
        Assert.Equal(new Vector2(10, 0), _second.Rect.LocalPosition);
    }

    [Fact]
    public void The_end_is_told_until_somebody_has_more_to_do()
    {
        int told = 0;
        _controller.AllAnimationsEnded += () => told++;
        _first.AddMoveAndWaitAnimation(new(10, 0), 1000);
        // This view's own move must not hold back the end.
        _second.DontWaitForFinish = true;
        _second.AddMoveAnimation(new(0, 5000), 1);
        _stage.Advance(0.2);
        Assert.Equal(0, told);
        _stage.Advance(0.3);
        // The event is raised again and again while nobody has a new animation; the range leaves
        // room for the number of frames.
        Assert.InRange(told, 2, 10);
    }

    [Fact]
    public void A_sequence_shows_everything_at_its_time_even_in_one_long_frame()
    {
        List<string> calls = [];
        float height = 4;
        // Two changes of the same value follow each other, and the second takes its start from
        // what the first left behind: 4 to 8, then 8 to 0.
        var sequence = new Sequence()
            .Call(0, () => calls.Add("begins"))
            .Change(0, 0.2f, passed => passed, () => height, value => height = value, 8)
            .Change(0.2f, 0.4f, passed => passed, () => height, value => height = value, 0)
            .Call(0.5f, () => calls.Add("ends"));
        // At double speed the frames of 0.05, 0.1 and 0.2 seconds reach the times 0.1, 0.3 and
        // 0.7. The second frame crosses the border at 0.2, so the first change must be finished at
        // 8 before the second is half done at 4.
        sequence.TimeScale = 2;
        sequence.Play(_first);
        _stage.Frame(0.05);
        Assert.Equal(6, height, 3);
        _stage.Frame(0.1);
        Assert.Equal((4f, 1, true), (MathF.Round(height, 3), calls.Count, sequence.IsPlaying));
        _stage.Frame(0.2);
        Assert.Equal((0f, "ends", false), (height, calls[^1], sequence.IsPlaying));

        sequence.Play(_first);
        // Completing runs the calls still outstanding, so none is lost when a sequence is cut
        // short.
        sequence.Complete();
        Assert.Equal(["begins", "ends", "begins", "ends"], calls);
    }

    [Fact]
    public void Clips_end_when_their_element_is_hidden()
    {
        var animator = _stage.Show(new Animator().With("Play", new Sequence().Wait(1)));
        animator.SetTrigger("Play");
        Assert.Equal("Play", animator.State);
        animator.Node.SetActive(false);
        Assert.Equal(Animator.Idle, animator.State);
        animator.Node.SetActive(true);
        animator.SetTrigger("Play");
        animator.Speed = 4;
        // At speed 4 the clip of one second is over after 0.25 seconds.
        _stage.Advance(0.3);
        Assert.Equal(Animator.Idle, animator.State);
    }

    public void Dispose() => _stage.Dispose();
}
