using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Screens;

/// <summary>Keeps Tab and the arrows within a dialog, and lets them start on the screen before they come to what stands around it.</summary>
internal sealed class KeyboardGuide
{
    private Node? _area;
    private IFocusTarget? _opener;

    public void Follow(AScreen? screen, AScreen? dialog)
    {
        var focus = GameLoop.Current.Focus;
        focus.Entrance = screen?.Node;
        // A menu that lies over the dialog has asked for the keys itself.
        if (focus.Area is { IsGone: false } area && area != _area) return;
        if (focus.Area == dialog?.Node && _area == dialog?.Node) return;
        focus.Area = _area = dialog?.Node;
        if (dialog == null) Return(focus);
        else if (focus.Selected is { } chosen && !IsIn(chosen.Node, dialog.Node)) Leave(focus, chosen);
    }

    /// <summary>What lies behind the dialog must not answer to the keys.</summary>
    private void Leave(Focus focus, IFocusTarget chosen)
    {
        _opener = chosen;
        focus.Select(null);
    }

    private void Return(Focus focus)
    {
        if (focus is { IsVisible: true, Selected: null } && _opener is { Node: { IsGone: false, ActiveInTree: true } }) focus.Select(_opener);
        _opener = null;
    }

    private static bool IsIn(Node node, Node area)
    {
        for (var above = node; above != null; above = above.Parent)
            if (above == area) return true;
        return false;
    }
}
