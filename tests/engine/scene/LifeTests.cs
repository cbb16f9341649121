/*
 * Checks the life of objects in a scene: in which order they are created, shown, started, stepped,
 * hidden and destroyed, and how whole scenes take turns. Witness writes each hook and step into a
 * shared list, and its two actions let a test interfere in the middle of a hook. Showing an object
 * on the stage also runs a frame, so the first steps are noted by the time Show returns. Tests
 * clear the list when only what follows matters.
 */
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Scene;

public sealed class LifeTests
{
    /// <summary>Writes down its hooks and steps.</summary>
    private sealed class Witness(string name, List<string> notes) : Component, IFrameStep, ILateStep
    {
        /// <summary>
        /// Runs after the note is written, so whatever it sets off is noted behind it.
        /// </summary>
        public Action? WhenCreated { get; init; }
        public Action? WhenStarted { get; init; }

        protected override void OnCreated()
        {
            notes.Add($"{name} created");
            WhenCreated?.Invoke();
        }

        protected override void OnStarted()
        {
            notes.Add($"{name} started");
            WhenStarted?.Invoke();
        }

        protected override void OnShown() => notes.Add($"{name} shown");
        protected override void OnHidden() => notes.Add($"{name} hidden");
        protected override void OnDestroyed() => notes.Add($"{name} destroyed");
        public void Frame() => notes.Add($"{name} frame");
        public void LateFrame() => notes.Add($"{name} late");
    }

    [Fact]
    public void All_objects_are_created_before_any_is_shown_or_started()
    {
        using var stage = new TestStage();
        List<string> notes = [];
        // Declared ahead of its value because the action refers to the object it belongs to. The
        // action runs only in Show, when the variable is set.
        Witness? outer = null;
        outer = new Witness("outer", notes) { WhenCreated = () => outer!.Node.AddChild(new Witness("late child", notes).Node) };
        outer.Node.AddChild(new Witness("inner", notes).Node);
        stage.Show(outer);
        // The late child is created at once, inside the hook of its parent and so before inner.
        // From then on the order of the children counts, and inner, which was added first, goes
        // ahead.
        Assert.Equal(
        [
            "outer created", "late child created", "inner created", "outer shown", "inner shown", "late child shown",
            "outer started", "inner started", "late child started", "outer frame", "inner frame", "late child frame",
            "outer late", "inner late", "late child late"
        ], notes);
    }

    [Fact]
    public void What_enters_during_a_frame_starts_before_its_first_step()
    {
        using var stage = new TestStage();
        List<string> notes = [];
        // The second object enters while the first is being started, in the midst of a frame.
        stage.Show(new Witness("first", notes) { WhenStarted = () => stage.Loop.Scene.Root.AddChild(new Witness("second", notes).Node) });
        var second = notes.Where(note => note.Contains("second")).ToList();
        // A note that is missing has the index -1, so this also asks that the step has been taken
        // by the time Show returns.
        Assert.True(second.IndexOf("second started") < second.IndexOf("second frame"), string.Join(", ", second));
        Assert.True(second.IndexOf("second started") < second.IndexOf("second late"), string.Join(", ", second));
    }

    [Fact]
    public void A_destroyed_object_is_gone_at_once_with_all_below_and_ignores_what_is_done_to_it()
    {
        using var stage = new TestStage();
        List<string> notes = [];
        var parent = stage.Show(new Witness("parent", notes));
        var child = new Witness("child", notes);
        parent.Node.AddChild(child.Node);
        notes.Clear();
        parent.Node.Destroy();
        // Children go before their parent, and each is hidden before it is destroyed. No frame is
        // run in between, so all of it happens within Destroy.
        Assert.Equal(["child hidden", "child destroyed", "parent hidden", "parent destroyed"], notes);
        Assert.True(child.IsGone);
        Assert.Null(child.Alive());

        notes.Clear();
        child.Node.SetActive(false);
        child.Node.SetParent(stage.Loop.Scene.Root);
        // Calls on destroyed nodes must neither throw nor set off a hook, even when a parent that
        // is gone is given a new child.
        parent.Node.AddChild(new Node());
        parent.Node.Destroy();
        stage.Frame();
        Assert.Empty(notes);
    }

    [Fact]
    public void A_component_that_throws_does_not_stop_the_others()
    {
        using var stage = new TestStage { AllowsFaults = true };
        List<string> notes = [];
        stage.Show(new Witness("broken", notes) { WhenStarted = () => throw new InvalidOperationException("No sail.") });
        stage.Show(new Witness("sound", notes));
        Assert.Contains("sound frame", notes);
        // The exception ends up in the log with its message, in exactly one line, and the object
        // shown afterwards still gets its frame.
        Assert.Contains("No sail.", Assert.Single(stage.LogLines, line => line.Contains("Error:")));
    }

    [Fact]
    public void Scenes_replace_each_other_and_what_is_kept_goes_on_undisturbed()
    {
        using var stage = new TestStage();
        List<string> notes = [];
        // Scenes are given as functions, not as objects, so that each load can make new ones.
        stage.Loop.Scenes.Add(0, () => new Witness("harbour", notes));
        stage.Loop.Scenes.Add(2, () => new Witness("ship", notes), () => new Witness("sea", notes));
        stage.Loop.Scenes.Load(0);
        var splash = new Witness("splash", notes);
        splash.Node.IsKept = true;
        stage.Show(splash);
        notes.Clear();

        var load = stage.Loop.Scenes.LoadInBackground(2);
        stage.Frame();
        // The scene has two functions, and after one frame half of the work is done. None of it
        // has entered yet: the old scene goes on until the new one is complete.
        Assert.Equal(0.5f, load.Progress);
        Assert.DoesNotContain("ship created", notes);
        stage.Settle();
        Assert.True(load.IsDone);
        Assert.Equal(2, stage.Loop.Scenes.Active);
        // The old scene is cleared away before the first object of the new one is created.
        Assert.True(notes.IndexOf("harbour destroyed") < notes.IndexOf("ship created"));
        Assert.DoesNotContain("splash hidden", notes);
        // What is kept is never hidden and belongs to the new scene afterwards.
        Assert.Equal(stage.Loop.Scene, splash.Node.Scene);

        notes.Clear();
        stage.Loop.Scenes.ReloadActive();
        stage.Settle();
        // Taken down in reverse order and built up in the given one. The kept splash is missing
        // here, since a reload does not touch it either.
        Assert.Equal(["sea destroyed", "ship destroyed", "ship created", "sea created"],
            notes.Where(note => note.Contains("created") || note.Contains("destroyed")));
    }
}
