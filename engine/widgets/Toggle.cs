namespace VantorGames.Engine.Widgets;

/// <summary>Is on or off, and changes with every click.</summary>
public class Toggle : Selectable, IPointerClick
{
    private bool _isOn;

    public Signal<bool> Changed { get; } = new();
    public bool IsOn { get => _isOn; set => Set(value, sendCallback: true); }

    /// <summary>Shown while it is on.</summary>
    public Node? Mark
    {
        get;
        set
        {
            field = value;
            field?.SetActive(IsOn);
        }
    }

    public void SetIsOnSilently(bool isOn) => Set(isOn, sendCallback: false);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) Flip();
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key.Key is not (Key.Return or Key.Space) || key.Modifiers != KeyModifiers.None) return false;
        if (!key.IsRepeat) Flip();
        return true;
    }

    /// <summary>Every change passes here.</summary>
    protected virtual void Set(bool isOn, bool sendCallback)
    {
        if (isOn == _isOn) return;
        _isOn = isOn;
        Mark?.SetActive(isOn);
        if (isOn) Node.GetAbove<ToggleGroup>()?.Choose(this, sendCallback);
        if (sendCallback) Changed.Raise(isOn);
    }

    private void Flip()
    {
        if (!IsShown || !IsInteractable) return;
        if (IsOn && Node.GetAbove<ToggleGroup>() is { Enabled: true, MayBeNone: false }) return;
        IsOn = !IsOn;
    }
}

/// <summary>Of the toggles below it, one is on. Only the gallery uses it.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>A click may switch the last one off.</summary>
    public bool MayBeNone { get; set; }

    internal void Choose(Toggle chosen, bool sendCallback)
    {
        if (!Enabled) return;
        foreach (var toggle in Node.GetAllBelow<Toggle>(hidden: true))
        {
            if (toggle == chosen) continue;
            if (sendCallback) toggle.IsOn = false;
            else toggle.SetIsOnSilently(false);
        }
    }
}
