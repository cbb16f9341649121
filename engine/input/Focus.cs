namespace VantorGames.Engine.Input;

/// <summary>A component that can be chosen, and then hears the keys.</summary>
public interface IFocusTarget
{
    /// <summary>Tab and the arrows stop here.</summary>
    bool TakesFocus { get; }
    void OnSelect();
    void OnDeselect();
    /// <summary>True when it has used the key; otherwise the key may move the focus.</summary>
    bool OnKey(RawInput.KeyDown key);
    /// <summary>Finished text.</summary>
    void OnText(string text) { }
    /// <summary>Text that the input method is still working on.</summary>
    void OnComposing(string text, int caret) { }
}

/// <summary>The one component that is selected.</summary>
public sealed class Focus
{
    public IFocusTarget? Selected { get; private set; }

    public void Select(IFocusTarget? target)
    {
        if (target == Selected) return;
        var before = Selected;
        Selected = target;
        before?.OnDeselect();
        if (Selected == target) target?.OnSelect();
    }
}
