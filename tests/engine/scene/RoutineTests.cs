using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Scene;

public sealed class RoutineTests
{
    private sealed class Worker : Component;

    private sealed class HandClock : TimeProvider
    {
        private long _ticks;
        public override long TimestampFrequency => 1000;
        public override long GetTimestamp() => _ticks;
        public void Advance(int milliseconds) => _ticks += milliseconds;
    }

    [Fact]
    public void A_late_frame_makes_up_for_missed_steps_and_hiding_ends_the_work()
    {
        var time = new HandClock();
        using var display = new BitmapDisplay(64, 36);
        var loop = new GameLoop(time, display);
        var worker = new Worker();
        loop.Scene.Root.AddChild(worker);
        int steps = 0;
        worker.Run(Steps());
        Assert.Equal(1, steps);

        time.Advance(250);
        loop.Frame();
        Assert.Equal(3, steps);

        worker.Node.SetActive(false);
        time.Advance(250);
        loop.Frame();
        Assert.Equal(3, steps);

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                steps++;
                yield return Wait.Seconds(0.1);
            }
        }
    }
}
