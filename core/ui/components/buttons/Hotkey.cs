/*
 * Polls the input in each frame step and clicks the button found on the same node when the key
 * goes down, provided that button is both interactable and shown.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A key that clicks the button of its object. Only the gallery uses it.</summary>
public sealed class Hotkey(Key key) : Component, IFrameStep
{
    private Button? _button;

    public void Frame()
    {
        // The pattern also fails for null, so a missing button ends here.
        if (_button is not { IsInteractable: true, IsShown: true } || !GameLoop.Current.Input.WentDown(key)) return;
        Log.Warning($"HOTKEY COMPONENT: triggerd click on '{Node.Name}' via key {key}");
        _button.Click();
    }

    protected override void OnCreated()
    {
        _button = Node.Get<Button>();
        if (_button != null) return;
        Log.Error("Hotkey failed to find button component");
        Enabled = false;
    }
}
