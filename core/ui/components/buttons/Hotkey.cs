using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>A key that clicks a button.</summary>
public sealed class Hotkey(VantorButton button, Key key) : Component, IFrameStep
{
    public void Frame()
    {
        if (!button.IsInteractable || !button.IsShown || !GameLoop.Current.Input.WentDown(key)) return;
        button.Clicked.Raise();
    }
}
