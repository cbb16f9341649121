using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

/// <summary>Lets a finger leaf through whatever its object shows.</summary>
/// <param name="leaf">Gets 1 for the next one, which is pulled in from the right, and -1 for the one before.</param>
public sealed class Swipe(Action<int> leaf) : Component, IPointerDrag
{
    private const float LeastWay = 50;

    /// <summary>Hears how far to the right the finger has pulled, and 0 when it lets go.</summary>
    public Action<float>? Pulled { get; init; }

    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal;
    public void OnBeginDrag(PointerEvent pointer) { }
    public void OnDrag(PointerEvent pointer) => Pulled?.Invoke(pointer.Position.X - pointer.PressPosition.X);

    public void OnEndDrag(PointerEvent pointer)
    {
        Pulled?.Invoke(0);
        if (pointer.IsCancelled) return;
        var way = pointer.Position - pointer.PressPosition;
        if (Math.Abs(way.X) > Math.Max(LeastWay, Math.Abs(way.Y))) leaf(way.X > 0 ? -1 : 1);
    }
}
