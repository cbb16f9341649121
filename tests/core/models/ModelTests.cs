/*
 * Tests the two duties of a model through a small one that counts its steps: updating at intervals
 * of game time, and calling its listeners. Update is called after every frame, and the model
 * itself decides whether a step is due.
 */
using VantorGames.Core.Models;

namespace VantorGames.Core.Tests.Models;

public sealed class ModelTests
{
    private sealed class Clockwork() : AUpdatableModel<Clockwork>(null)
    {
        public int Steps { get; private set; }
        protected override void DoUpdate() => Steps++;
        public override void ResetModel() { }
    }

    [Fact]
    public void A_periodic_model_steps_once_after_more_than_its_interval()
    {
        using var game = new TestStage();
        var model = new Clockwork();
        int[] steps = [.. new[] { 0.25, 0.25, 0.25, 0.25, 0.25, 0.25 }.Select(seconds =>
        {
            game.Frame(seconds);
            model.Update();
            return model.Steps;
        })];
        // After four frames exactly one second has passed, which is not yet enough; the fifth
        // makes it 1.25 and gives the step. Quarters add up without rounding, so the limit is met
        // exactly.
        Assert.Equal([0, 0, 0, 0, 1, 1], steps);
    }

    [Fact]
    public void Listeners_are_called_in_order_once_for_each_registration()
    {
        var model = new Clockwork();
        string heard = "";
        model.Register(First);
        model.Register(Second);
        model.Register(First);
        model.Changed();
        // Takes away only the later of First's two registrations: "ab" is left, not "ba".
        model.Unregister(First);
        model.Changed();
        model.SaveUnregisterAll();
        model.Changed();
        Assert.Equal("aba" + "ab", heard);

        void First() => heard += "a";
        void Second() => heard += "b";
    }
}
