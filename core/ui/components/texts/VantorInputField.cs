using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A text that the player writes. It marks itself while it is edited, and Tab leads from one field to the next.</summary>
public class VantorInputField : TextInput
{
    private static readonly List<VantorInputField> ActiveInputFields = [];

    private bool _focusOnEnable;

    public VantorInputField()
    {
        CaretWidth = 4;
        Selected.Bind(() => ShowFocus(true));
        Deselected.Bind(() => ShowFocus(false));
        Changed.Bind(_ => UpdateVerticalScrollbarVisibility());
    }

    /// <summary>Follows a link in the text of any field.</summary>
    public static Action<string, string>? HandleLinkClick { get; set; }
    /// <summary>The one that the player writes in. Meanwhile keys are letters and open no screens.</summary>
    public static VantorInputField? ActiveInputField => ActiveInputFields.Find(static input => input.IsEditing);

    public Image? BackgroundImage { get; set; }
    public Sprite? NormalSprite { get; set; }
    /// <summary>Of the background while the field is edited.</summary>
    public Sprite? HoveredSprite { get; set; }
    public bool ForceShowScrollbar { get; set; }
    /// <summary>"Done" on a touch keyboard only ends the writing here: what follows cannot be taken back, or more is to be chosen first.</summary>
    public bool WaitsForButton { get; init; }

    /// <summary>Lets the player write here, at once or when it is shown. On phones he has to ask for the keyboard himself.</summary>
    public void Focus()
    {
        if (DeviceInfo.HasSoftwareKeyboard) return;
        if (IsShown) FocusInstantly();
        else _focusOnEnable = true;
    }

    public void FocusInstantly()
    {
        if (!IsShown) return;
        GameLoop.Current.Focus.Select(this);
        MoveCaretToEnd();
    }

    /// <summary>Leads on to what is still empty in a dialog, or lets the player mend what he has written here.</summary>
    public void GoOn()
    {
        // On a full screen the other fields belong to something else.
        bool leadsOn = Value.Length > 0 && GameLoop.Current.Focus.Area != null;
        (leadsOn && Fields.Find(input => input.Value.Length == 0) is { } empty ? empty : this).Focus();
    }

    /// <summary>The next letter takes the place of all that is written here.</summary>
    public void WriteAnew()
    {
        Focus();
        if (IsEditing) ChooseAll();
    }

    public void ResetScrollPosition() => ResetScroll();

    /// <summary>As if the player had finished writing.</summary>
    public void TriggerEndEdit() => EndedEdit.Raise(Value);

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        if (IsInteractable) CursorManager.SetText();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        CursorManager.SetDefault();
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        if (pointer.Button == PointerButton.Left && Label.LinkAt(pointer.Position) is { } link) HandleLinkClick?.Invoke(link.Id, link.Text);
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key is not { Key: Key.Tab, Modifiers: KeyModifiers.None } || IsMultiLine || NextField() is not { } next) return base.OnKey(key);
        next.FocusInstantly();
        return true;
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (!ActiveInputFields.Contains(this)) ActiveInputFields.Add(this);
        UpdateVerticalScrollbarVisibility();
        if (_focusOnEnable) Run(FocusWhenShown());
        _focusOnEnable = false;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        VerticalBar?.Node.SetActive(false);
    }

    protected override void OnResized()
    {
        base.OnResized();
        UpdateVerticalScrollbarVisibility();
    }

    protected override void OnDestroyed() => ActiveInputFields.Remove(this);

    /// <summary>Those of this screen that the player can write in. What lies behind a dialog or on the page beside it waits.</summary>
    private List<VantorInputField> Fields
    {
        get
        {
            var (targets, screen) = (FocusOrder.Targets(GameLoop.Current.Focus.Area), Node.GetAbove<AScreen>());
            return ActiveInputFields.FindAll(input => input is { IsShown: true, IsReadOnly: false, IsInteractable: true }
                && targets.Contains(input) && input.Node.GetAbove<AScreen>() == screen);
        }
    }

    private VantorInputField? NextField()
    {
        var fields = Fields;
        return fields.Count > 1 ? fields[(fields.IndexOf(this) + 1) % fields.Count] : null;
    }

    private void ShowFocus(bool hasFocus)
    {
        if (BackgroundImage != null && (hasFocus ? HoveredSprite : NormalSprite) is { } sprite) BackgroundImage.Sprite = sprite;
    }

    private void UpdateVerticalScrollbarVisibility()
    {
        if (VerticalBar is not { } bar || !IsShown) return;
        bool isNeeded = ForceShowScrollbar || bar.Size < 1;
        if (ForceShowScrollbar ? !IsEditing : !isNeeded && bar.Node.ActiveSelf) ResetScroll();
        bar.Shown = isNeeded;
    }

    private IEnumerator<Wait> FocusWhenShown()
    {
        yield return Wait.EndOfFrame;
        FocusInstantly();
    }
}
