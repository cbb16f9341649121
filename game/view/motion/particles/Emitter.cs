namespace VantorGames.HarnockAndZindle.View;

/// <summary>Makes particles at a steady rate while it is shown.</summary>
/// <param name="emit">Makes one, below the object that it gets.</param>
public sealed class Emitter(float perSecond, Action<Node> emit) : Component, IFrameStep
{
    private float _due;
    private int _made;

    /// <summary>It ends after so many.</summary>
    public int Count { get; init; } = int.MaxValue;

    public void Frame()
    {
        for (_due += perSecond * Clock.Delta; _due >= 1 && _made < Count; _due--, _made++) emit(Node);
    }
}
