/*
 * Keeps one tab open by index across parallel lists of texts, buttons, pages and icons. A click
 * goes through SetTab, which refuses tabs that are not interactable, to the Tab setter, which
 * redraws every tab and then raises OnTabChanged. The lists may differ in length, since Show skips
 * what an index lacks. Apart from TabSprites, assigning a list or option redraws nothing, so set
 * them before Tab.
 */
using VantorGames.Core.Helper;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A bar of tabs, of which one is open and shows its page.</summary>
public class TabController : Component
{
    public static SKColorF ActiveTabTextColor { get; set; } = SKColors.White;
    public static SKColorF InActiveTabTextColor { get; set; } = SKColors.White;
    /// <summary>For tabs that call for attention.</summary>
    public static SKColorF HighlightedColor { get; set; } = SKColors.White;

    private int _tab = -1;

    public IReadOnlyList<LocaText> TabTexts { get; set; } = [];

    public IReadOnlyList<VantorButton> TabButtons
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < value.Count; i++)
            {
                // Each handler needs its own copy; capturing i itself would give all of them the
                // value it has after the loop.
                int index = i;
                value[i].Clicked.Bind(() => SetTab(index));
            }
        }
    } = [];

    /// <summary>The pages, one for each tab.</summary>
    public IReadOnlyList<Node> TabContent { get; set; } = [];
    /// <summary>Shows the picture of the open tab.</summary>
    public Image? TabImage { get; set; }
    public IReadOnlyList<Sprite> TabActiveIcons { get; set; } = [];
    public IReadOnlyList<Sprite> TabInactiveIcons { get; set; } = [];
    /// <summary>Pages that are not shown go on running.</summary>
    public bool UseScaleForHiding { get; set; }
    public bool UseColorForButtonIcons { get; set; }
    public bool ChangeButtonIcons { get; set; }
    public Signal<int> OnTabChanged { get; } = new();

    public int TabCount => TabTexts.Count;
    public bool HasInteractable => TabButtons.Any(button => button.IsInteractable);

    public IReadOnlyList<Sprite> TabSprites
    {
        get;
        set
        {
            field = value;
            ShowPicture();
        }
    } = [];

    /// <summary>-1 before one is chosen.</summary>
    public int Tab
    {
        get => _tab;
        set
        {
            _tab = value;
            // Setting Tab directly skips the check in SetTab, so code can open a tab whose button
            // is disabled, and -1 closes all of them. The same value again still redraws and
            // raises the event.
            for (int i = 0; i < Math.Max(TabTexts.Count, TabButtons.Count); i++) Show(i, isActive: i == value);
            ShowPicture();
            OnTabChanged.Raise(value);
        }
    }

    public void SetTab(int index)
    {
        if (IsInteractable(index)) Tab = index;
    }

    public bool IsInteractable(int index) => index >= 0 && index < TabButtons.Count && TabButtons[index].IsInteractable;

    public void SetTabInteractable(int index, bool interactable)
    {
        // Without a button in the list, the one above the tab's text is used; if neither exists,
        // nothing happens.
        var button = index < TabButtons.Count ? TabButtons[index] : index < TabTexts.Count ? TabTexts[index].Node.GetAbove<VantorButton>() : null;
        if (button == null) return;
        button.Interactable = interactable;
        button.ForceStateUpdate();
    }

    public void SetTabTextAlpha(int index, float alpha) => TabTexts.ElementAtOrDefault(index)?.SetAlpha(alpha);

    public void SetTabTextColor(int index, SKColorF color)
    {
        if (TabTexts.ElementAtOrDefault(index) is { } text) text.Color = color;
    }

    protected virtual void Show(int index, bool isActive)
    {
        var color = isActive ? ActiveTabTextColor : InActiveTabTextColor;
        if (TabTexts.ElementAtOrDefault(index) is { } text) text.Tint = color;
        if (TabButtons.ElementAtOrDefault(index)?.Icon is { } icon)
        {
            if (UseColorForButtonIcons) icon.Color = color;
            // Both icon lists must reach this index, otherwise the icon stays as it is.
            if (ChangeButtonIcons && index < TabActiveIcons.Count && index < TabInactiveIcons.Count)
                icon.Sprite = (isActive ? TabActiveIcons : TabInactiveIcons)[index];
        }
        if (TabContent.ElementAtOrDefault(index) is not { } page) return;
        // With UseScaleForHiding every page stays active and a closed one is shrunk to zero
        // instead.
        page.SetActive(isActive || UseScaleForHiding);
        if (UseScaleForHiding) page.Rect.Scale = isActive ? Vector2.One : Vector2.Zero;
    }

    private void ShowPicture()
    {
        // The clamp lets -1 show the first picture, and tab 4 with three pictures shows the last,
        // index 2.
        if (TabImage != null && TabSprites.Count > 0) TabImage.Sprite = TabSprites[Math.Clamp(_tab, 0, TabSprites.Count - 1)];
    }
}
