/*
 * Puts two instances of one singleton component into a scene and checks that the first stays in
 * charge until its node is destroyed, after which a new one can take over.
 */
using VantorGames.Core.Tools;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.Tools;

public sealed class SingletonBehaviourTests
{
    private sealed class Hub : SingletonBehaviour<Hub>;
    private sealed class Neighbour : Component
    {
        public bool Created { get; private set; }
        protected override void OnCreated() => Created = true;
    }

    [Fact]
    public void The_first_one_stays_until_its_object_is_destroyed()
    {
        using var game = new TestStage();
        // Each component converts to the node that carries it, so both variables hold nodes.
        Node first = new Hub(), second = new Hub { Node = { Name = "other" } };
        var neighbour = second.Add<Neighbour>();
        List<string> errors = [];
        Log.Written += Listen;
        game.Loop.Scene.Root.AddChild(first);
        game.Loop.Scene.Root.AddChild(second);
        // The event is static and would otherwise keep calling this test's listener.
        Log.Written -= Listen;

        Assert.Same(first, Hub.Instance?.Node);
        Assert.Equal(["An instance ('Hub') of the singleton 'other' already exists."], errors);
        Assert.Null(second.Get<Hub>());
        // Just the surplus component is removed; its node and the other component on it live on.
        Assert.True(neighbour is { Created: true, IsShown: true });

        first.Destroy();
        Assert.False(Hub.IsInitialized);
        var third = game.Loop.Scene.Root.AddChild(new Hub().Node);
        Assert.Same(third, Hub.Instance?.Node);

        void Listen(LogLevel level, string line) => errors.Add(line);
    }
}
