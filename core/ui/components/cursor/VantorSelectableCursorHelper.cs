using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>The pointer over a control tells whether it can be used.</summary>
public sealed class VantorSelectableCursorHelper<T>(T instance) where T : Selectable
{
    private bool _isUnderPointer;

    public void OnPointerEnter()
    {
        _isUnderPointer = true;
        if (DeviceInfo.IsStandalone) GameLoop.Current.Window.IsCursorVisible = true;
        Refresh();
    }

    /// <summary>Also for a control that is hidden, which hears nothing of the pointer any more.</summary>
    public void OnPointerExit()
    {
        if (_isUnderPointer) CursorManager.SetDefault();
        _isUnderPointer = false;
    }

    /// <summary>A control may be switched on or off while the pointer rests on it.</summary>
    public void Refresh()
    {
        if (!_isUnderPointer) return;
        if (instance.IsInteractable) CursorManager.SetHand();
        else CursorManager.SetNotAllowed();
    }
}
