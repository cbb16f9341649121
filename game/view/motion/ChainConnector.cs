using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Stretches its object, a chain or a rope lying on its side, between two points that move. Only the gallery uses it.</summary>
public sealed class ChainConnector(LayoutRect anchor1, LayoutRect anchor2) : Component, ILateStep
{
    public void LateFrame()
    {
        var parent = Node.Parent!.Rect;
        var (from, to) = (parent.WorldToLocal(anchor1.WorldPosition), parent.WorldToLocal(anchor2.WorldPosition));
        var way = to - from;
        (Rect.Pivot, Rect.Width) = (new(0.5f), way.Length());
        (Rect.LocalPosition, Rect.Turn) = ((from + to) / 2, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
