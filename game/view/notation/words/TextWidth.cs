using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Makes its object as wide as a text on it needs, with the room around.</summary>
internal sealed class TextWidth(VantorText text, float around, float atLeast = 0) : Component, ILayoutGroup, ILayoutElement
{
    public float Preferred(Axis axis) => axis == Axis.Horizontal ? Math.Max(atLeast, text.PreferredSize.X + around) : -1;

    public void Place(Axis axis) { }

    protected override void OnCreated() => Node.Add(new ContentSize { Vertical = false });
}
