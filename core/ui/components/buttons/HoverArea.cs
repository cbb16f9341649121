using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>Notices the pointer over whatever takes hits on its object.</summary>
public class MouseOverComponent : Component, IPointerOver
{
    public Signal PointerEntered { get; } = new();
    public Signal PointerExited { get; } = new();

    public virtual void OnPointerEnter(PointerEvent pointer) => PointerEntered.Raise();
    public virtual void OnPointerExit(PointerEvent pointer) => PointerExited.Raise();
}

/// <summary>A place without a picture that notices the pointer. Only the gallery uses it.</summary>
public class HoverArea : MouseOverComponent, IHitArea
{
    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);
}

/// <summary>A place without a picture that can be clicked.</summary>
public sealed class ClickArea : HoverArea, IPointerClick
{
    public Signal Clicked { get; } = new();

    public override void OnPointerEnter(PointerEvent pointer)
    {
        CursorManager.SetHand();
        base.OnPointerEnter(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        CursorManager.SetDefault();
        base.OnPointerExit(pointer);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) Clicked.Raise();
    }
}
