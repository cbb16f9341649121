using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>The pointer over a control tells whether it can be used.</summary>
public sealed class VantorSelectableCursorHelper<T>(T instance) where T : Selectable
{
    public void OnPointerEnter()
    {
        if (instance.IsInteractable) CursorManager.SetHand();
        else CursorManager.SetNotAllowed();
    }

    public void OnPointerExit() => CursorManager.SetDefault();
}
