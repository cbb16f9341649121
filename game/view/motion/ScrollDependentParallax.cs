using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shifts its object as a view is scrolled. Only the gallery uses it.</summary>
public sealed class ScrollDependentParallax(ScrollView scrollRect) : Component, ILateStep
{
    private Vector2 _startPosition;

    /// <summary>The places of the content at which the shift begins and at which it is complete.</summary>
    public (float From, float To) ReferenceAreaHorizontal { get; init; }
    public (float From, float To) ReferenceAreaVertical { get; init; }
    public Vector2 MaxOffset { get; init; }

    public void LateFrame()
    {
        var content = scrollRect.Content.Rect.Position;
        if (scrollRect.Horizontal) Rect.SetX(_startPosition.X + MaxOffset.X * Share(content.X, ReferenceAreaHorizontal));
        if (scrollRect.Vertical) Rect.SetY(_startPosition.Y + MaxOffset.Y * Share(content.Y, ReferenceAreaVertical));
    }

    protected override void OnCreated() => _startPosition = Rect.Position;

    private static float Share(float place, (float From, float To) area) =>
        area.From == area.To ? 0 : Math.Clamp((place - area.From) / (area.To - area.From), 0, 1);
}
