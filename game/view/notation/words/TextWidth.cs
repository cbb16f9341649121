using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Makes its object as wide as a text on it needs, with the room around.</summary>
internal sealed class TextWidth(VantorText text, float around, float atLeast = 0, float atMost = float.MaxValue)
    : Component, ILayoutGroup, ILayoutElement
{
    public float Preferred(Axis axis) => axis == Axis.Horizontal ? Math.Clamp(text.PreferredSize.X + around, atLeast, atMost) : -1;

    public void Place(Axis axis) { }

    protected override void OnCreated() => Node.Add(new ContentSize { Vertical = false });
}
