using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Screens;

/// <summary>Keeps Tab and the arrows within a dialog, and lets them start on the screen before they come to what stands around it.</summary>
internal sealed class KeyboardGuide
{
    private Node? _area;
    private IFocusTarget? _opener;
    private AScreen? _screen;
    private VantorInputField? _writer;
    private Glance _interruption = new(Glance.AtScene);

    /// <summary>The player was writing when something else came, and has not looked up yet.</summary>
    public bool IsStillWriting => !_interruption.IsOver;

    /// <summary>Something opens. While it still loads, the field may be gone already.</summary>
    public void Interrupt()
    {
        if (VantorInputField.ActiveInputField != null && !GameLoop.Current.Input.WentUp(Key.Escape)) _interruption.Begin();
    }

    public void Follow(AScreen? screen, AScreen? dialog)
    {
        var focus = GameLoop.Current.Focus;
        focus.MovesByArrows = screen is not { KeepsArrows: true };
        if (_screen != screen) Forget(focus, dialog);
        (_screen, focus.Entrance) = (screen, screen?.Entrance);
        var writer = _writer;
        _writer = VantorInputField.ActiveInputField ?? KeepWriting(writer, dialog);
        if (IsStillWriting && GameLoop.Current.Input.Frame.Any(IsWriting)) _interruption.Begin();
        // Tab and what follows it would press the buttons of the dialog.
        focus.MovesByKeys = !IsStillWriting;
        // A menu that lies over the dialog has asked for the keys itself.
        if (focus.Area is { IsGone: false } area && area != _area) return;
        if (focus.Area == dialog?.Node && _area == dialog?.Node) return;
        focus.Area = _area = dialog?.Node;
        if (dialog != null && writer != null && !IsIn(writer.Node, dialog.Node) && (!writer.IsShown || focus.Selected == writer))
            _interruption.Begin();
        if (dialog == null) Return(focus);
        else if (focus.Selected is { } chosen && !IsIn(chosen.Node, dialog.Node)) Leave(focus, chosen);
    }

    /// <summary>Whoever clicks beside the field in a dialog goes on writing there. His letters would lead him out of it, and to the chat.</summary>
    private static VantorInputField? KeepWriting(VantorInputField? writer, AScreen? dialog)
    {
        if (writer is not { TakesFocus: true } || dialog == null || DeviceInfo.HasSoftwareKeyboard) return null;
        // Any button of the mouse takes the caret away.
        bool isClick = GameLoop.Current.Input.Frame.Any(static input => input is RawInput.Pressed);
        if (!isClick || !IsThere(writer) || !IsIn(writer.Node, dialog.Node)) return null;
        writer.Resume();
        return writer;
    }

    /// <summary>Return is meant for the new screen, and not for what stands around it since an earlier walk. Only a text is written on.</summary>
    private void Forget(Focus focus, AScreen? dialog)
    {
        if (_opener is not VantorInputField) _opener = null;
        if (focus.Selected is { } chosen and not VantorInputField && !(dialog != null && IsIn(chosen.Node, dialog.Node))) focus.Select(null);
    }

    /// <summary>What lies behind the dialog must not answer to the keys.</summary>
    private void Leave(Focus focus, IFocusTarget chosen)
    {
        // After one dialog comes another, and the button that has closed the first is still chosen.
        if (IsThere(chosen)) _opener = chosen;
        focus.Select(null);
    }

    private void Return(Focus focus)
    {
        bool goesOn = focus.IsVisible || _opener is VantorInputField { IsReadOnly: false } && !DeviceInfo.HasSoftwareKeyboard;
        if (goesOn && !IsThere(focus.Selected) && IsThere(_opener))
        {
            if (_opener is VantorInputField text) text.Resume();
            else focus.Select(_opener);
        }
        _opener = null;
    }

    /// <summary>Whoever goes on pressing Return means the dialog.</summary>
    private static bool IsWriting(RawInput input) => input is RawInput.KeyDown { Key: not Key.Return } or RawInput.KeyUp { Key: not Key.Return };

    private static bool IsThere(IFocusTarget? target) => target is { Node: { IsGone: false, ActiveInTree: true } };

    private static bool IsIn(Node node, Node area)
    {
        for (var above = node; above != null; above = above.Parent)
            if (above == area) return true;
        return false;
    }
}
