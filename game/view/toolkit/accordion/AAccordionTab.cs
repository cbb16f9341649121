/*
 * Base for tabs whose content opens under a fixed heading. Toggle, Expand and Collapse go through
 * Change, which records the state, switches Content, lets the subclass restyle itself in ShowState
 * and hands the new height to ChangeVerticalSize. Resize applies each step and then calls
 * OnHeightChanged, where a subclass can react to it. A page given to Hold is watched by Measure,
 * which passes its height on to Content and expands an open tab again.
 */
using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A heading that stays, and what it opens below itself.</summary>
public abstract class AAccordionTab : Component
{
    public const float HeaderHeight = 84, Padding = 5;

    private const float Seconds = 0.2f;

    private Sequence? _resizing;
    /// <summary>
    /// How the last change was made, so that a page measured afterwards lets the tab go on in the
    /// same way.
    /// </summary>
    private bool _isInstant;

    protected AAccordionTab(float titleLeft)
    {
        var header = new Hotspot().OnClick(Toggle);
        header.Node.Add(new Wood());
        this.With(Background, header.With(Title.At(titleLeft, 12, 900, 60)), Arrow, Content);
        Node.Add(new Mask());
        Title.Rect.SetAnchors(new(0, 1), new(1, 1));
        Title.Rect.SetPadding(titleLeft, 12, HeaderHeight, 12 - HeaderHeight);
        (Arrow.Rect.AnchorMin, Arrow.Rect.AnchorMax, Arrow.Rect.Position) = (new(1), new(1), new(-44, -HeaderHeight / 2));
        PlaceBelow(Background.Rect, 0, HeaderHeight);
        PlaceBelow(Header = header.Rect, 0, HeaderHeight);
        PlaceBelow(Content.Rect, HeaderHeight, 0);
        PlaceBelow(Rect, 0, HeaderHeight + Padding);
        Content.SetActive(false);
    }

    public LayoutRect Header { get; }
    public Caption Title { get; } = new Caption("", 40).ToLeft();
    /// <summary>Whoever fills it gives it its height.</summary>
    public Node Content { get; } = new();
    public bool IsExpanded { get; private set; }

    private float OpenHeight => HeaderHeight + Content.Rect.Height + Padding;
    protected Image Background { get; } = Artwork.Frame("drawer");
    protected Icon Arrow { get; } = new(Sign.Next, 44);

    /// <summary>For content that finds its height itself. It takes the place of what was there.</summary>
    public void Hold(Column page)
    {
        // Destroying a child may alter the list of children, so the loop runs over a copy.
        foreach (var old in Content.Children.ToArray()) old.Destroy();
        Content.AddChild(page);
        PlaceBelow(page.Rect, 0, 0);
        page.Node.Add(new ContentSize { Horizontal = false });
        page.Node.Add(new Measure(this));
    }

    public void Toggle()
    {
        if (IsExpanded) Collapse();
        else Expand();
    }

    public void Collapse(bool instantly = false) => Change(isExpanded: false, HeaderHeight + Padding, Ease.OutCubic, instantly);

    public void Expand(bool instantly = false) => Change(isExpanded: true, OpenHeight, Ease.InCubic, instantly);

    /// <summary>A change that still runs is completed first.</summary>
    public void ChangeVerticalSize(float sizeGoal, float duration, Func<float, float> ease, bool instantly = false)
    {
        _resizing?.Complete();
        // Taken after the completion, so that the new movement starts at the old goal and not
        // midway.
        float from = Rect.Height;
        if (instantly) Resize(sizeGoal);
        else _resizing = this.Move(duration, ease, passed => Resize(float.Lerp(from, sizeGoal, passed)));
    }

    /// <summary>
    /// Runs when IsExpanded already has its new value, but before the height moves towards it.
    /// </summary>
    protected abstract void ShowState();
    protected abstract void OnHeightChanged();

    protected static void PlaceBelow(LayoutRect part, float above, float height)
    {
        part.SetAnchors(new(0, 1), new(1, 1));
        (part.Pivot, part.Position, part.SizeDelta) = (new(0.5f, 1), new(0, -above), new(0, height));
    }

    private void Change(bool isExpanded, float height, Func<float, float> ease, bool instantly)
    {
        (IsExpanded, _isInstant) = (isExpanded, instantly);
        // On closing, the content vanishes at once, even when the height takes its time to shrink.
        Content.SetActive(isExpanded);
        ShowState();
        ChangeVerticalSize(height, Seconds, ease, instantly);
    }

    private void Resize(float height)
    {
        Rect.SetHeight(height);
        OnHeightChanged();
    }

    /// <summary>The title lies on a plank, whatever the tab lies on.</summary>
    private sealed class Wood : Component, IGround
    {
        public Roles Roles => Roles.OnWood;
    }

    /// <summary>A page knows its height only once it is shown, and the tab goes on to that.</summary>
    private sealed class Measure(AAccordionTab tab) : Component
    {
        protected override void OnResized()
        {
            // The same height again must not start another movement.
            if (tab.Content.Rect.Height == Rect.Height) return;
            // Stored before expanding, because OpenHeight reads it. A page measured at 300 after
            // the tab has set out for 84 + 0 + 5 = 89 sends it on to 389, while a closed tab only
            // keeps the number for its next opening.
            tab.Content.Rect.SetHeight(Rect.Height);
            if (tab.IsExpanded) tab.Expand(instantly: tab._isInstant);
        }
    }
}
