/*
 * Checks when the routines of a component go on and what ends them. A routine is an iterator that
 * yields what it waits for; Run takes it up to its first wait at once, and the frames of the stage
 * carry it further. Hiding the node ends its routines for good, so showing it again does not bring
 * them back. Notes written between the waits tell how far a routine has come.
 */
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Scene;

public sealed class RoutineTests
{
    private sealed class Worker : Component
    {
        public List<string> Notes { get; } = [];

        public void Note(string note) => Notes.Add(note);

        /// <summary>
        /// Never ends by itself; only hiding the worker stops it.
        /// </summary>
        public IEnumerator<Wait> Tick(double seconds)
        {
            while (true)
            {
                Note("tick");
                yield return Wait.Seconds(seconds);
            }
        }
    }

    [Fact]
    public void A_late_frame_makes_up_for_missed_steps_and_hiding_ends_the_work()
    {
        using var stage = new TestStage();
        var worker = stage.Show(new Worker());
        worker.Run(worker.Tick(0.1));
        Assert.Single(worker.Notes);

        stage.Frame(0.25);
        // One tick came with Run, and those due at 0.1 and 0.2 are both made up for in a single
        // frame of 0.25.
        Assert.Equal(3, worker.Notes.Count);

        worker.Node.SetActive(false);
        worker.Node.SetActive(true);
        stage.Frame(0.25);
        Assert.Equal(3, worker.Notes.Count);

        worker.Node.SetActive(false);
        // On a hidden worker not even the first step is run.
        worker.Run(worker.Tick(0.1));
        Assert.Equal(3, worker.Notes.Count);
    }

    [Fact]
    public void Each_wait_goes_on_where_it_belongs()
    {
        using var stage = new TestStage();
        var worker = stage.Show(new Worker());
        bool isOpen = false;
        worker.Run(Steps());
        stage.Frame();
        stage.Frame();
        stage.Frame();
        // The third frame finds the condition unmet, so the routine stays where it is.
        Assert.Equal(["begun", "next frame", "drawn", "drawn again"], worker.Notes);
        isOpen = true;
        stage.Frame();
        Assert.Equal("open", worker.Notes[^1]);

        IEnumerator<Wait> Steps()
        {
            worker.Note("begun");
            yield return Wait.Frame;
            worker.Note("next frame");
            yield return Wait.EndOfFrame;
            worker.Note("drawn");
            yield return Wait.EndOfFrame;
            worker.Note("drawn again");
            // The variable is shared with the test, so a change made outside is seen the next time
            // the condition is asked.
            yield return Wait.Until(() => isOpen);
            worker.Note("open");
        }
    }

    [Fact]
    public void Hiding_itself_in_the_first_step_ends_a_routine()
    {
        using var stage = new TestStage();
        var worker = stage.Show(new Worker());
        worker.Run(Steps());
        // Shown again before any frame, so the node looks untouched. The routine must have been
        // dropped although it was hidden while Run was still in its first step.
        worker.Node.SetActive(true);
        stage.Frame();
        Assert.Empty(worker.Notes);

        IEnumerator<Wait> Steps()
        {
            worker.Node.SetActive(false);
            yield return Wait.Frame;
            worker.Note("still there");
        }
    }
}
