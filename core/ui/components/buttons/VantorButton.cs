using VantorGames.Core.Helper;
using VantorGames.Core.Sounds;
using VantorGames.Engine.Input;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>The game's button: it clicks, knows its label and its icon, and may answer the right mouse button too.</summary>
public class VantorButton : Button
{
    public const float UsualClickVolume = 0.45f;

    private const float DisabledAlpha = 0.3f;

    private readonly VantorSelectableCursorHelper<VantorButton> _cursor;

    public VantorButton() => _cursor = new(this);

    public static SoundClip? ClickSound { get; set; }
    /// <summary>Colour of the label while the button can be pressed, and while it cannot.</summary>
    public static SKColorF StandardColor { get; set; } = SKColors.White;
    public static SKColorF DisabledColor { get; set; } = SKColors.LightGray;

    /// <summary>For a label with a colour of its own, in place of the standard one.</summary>
    public SKColorF? LabelTint { get; set; }
    public bool PlayClickSound { get; set; } = true;
    /// <summary>Label and icon look the same when the button cannot be pressed.</summary>
    public bool NoChildDisabledState { get; set; }
    public Sprite? IconEnabledSprite { get; set; }
    public Sprite? IconDisabledSprite { get; set; }
    public Signal OnRightClick { get; } = new();
    public Action? OnEnterAction { get; set; }
    public Action? OnExitAction { get; set; }

    public LocaText? Text { get => field ??= Node.GetBelow<LocaText>(hidden: true); set; }
    public Image? Icon { get => field ??= Node.GetComponentInChildrenOnly<Image>(includeInactive: true); set; }

    /// <summary>Of the sound when it is let go.</summary>
    protected virtual float ClickVolume => UsualClickVolume;

    /// <summary>Shows at once whether it can be pressed.</summary>
    public void ForceStateUpdate() => OnStateChanged(IsInteractable ? WidgetState.Normal : WidgetState.Disabled, atOnce: true);

    public override void OnPointerEnter(PointerEvent pointer)
    {
        _cursor.OnPointerEnter();
        base.OnPointerEnter(pointer);
        OnEnterAction?.Invoke();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        _cursor.OnPointerExit();
        base.OnPointerExit(pointer);
        OnExitAction?.Invoke();
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (IsInteractable) PlayClick(ClickVolume);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Right && OnRightClick.IsHeard) OnRightClick.Raise();
        else base.OnPointerClick(pointer);
    }

    /// <summary>One that was only clicked leaves Return to the screen.</summary>
    public override bool OnKey(RawInput.KeyDown key) => GameLoop.Current.Focus.IsVisible && base.OnKey(key);

    protected void PlayClick(float volume)
    {
        if (PlayClickSound && ClickSound != null && volume > 0) SoundPlayer.Play(ClickSound, SoundType.Effect, volume);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _cursor.OnPointerExit();
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        _cursor.Refresh();
        if (Transition == Transition.None) return;
        bool looksEnabled = state != WidgetState.Disabled || NoChildDisabledState;
        if (Text != null) Text.Tint = looksEnabled ? LabelTint ?? StandardColor : DisabledColor;
        if (Icon == null) return;
        if (IconEnabledSprite != null && IconDisabledSprite != null) Icon.Sprite = looksEnabled ? IconEnabledSprite : IconDisabledSprite;
        else Icon.Tint = new(1, 1, 1, looksEnabled ? 1 : DisabledAlpha);
    }
}
