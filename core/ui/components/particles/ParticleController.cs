using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>For trying out a kind of particle: the A key makes ten. Only the gallery uses it.</summary>
public sealed class ParticleController(Action<Node> emit) : Component, IFrameStep
{
    private const int Count = 10;

    public void Frame()
    {
        if (!GameLoop.Current.Input.WentDown(Key.A)) return;
        for (int i = 0; i < Count; i++) emit(Node);
    }
}
