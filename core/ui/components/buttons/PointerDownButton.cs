using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>Acts when it is pressed, not when it is let go.</summary>
public sealed class PointerDownButton : Component, IHitArea, IPointerPress
{
    public Signal OnPress { get; } = new();
    /// <summary>Answers the right button.</summary>
    public Signal OnRightPress { get; } = new();

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Node.Get<VantorButton>() is { IsInteractable: false }) return;
        if (pointer.Button == PointerButton.Left) OnPress.Raise();
        else if (pointer.Button == PointerButton.Right) OnRightPress.Raise();
    }
}
