using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A heading that stays, and what it opens below itself.</summary>
public abstract class AAccordionTab : Component
{
    public const float HeaderHeight = 84, Padding = 5;

    private const float Seconds = 0.2f;

    private Sequence? _resizing;

    protected AAccordionTab(float titleLeft)
    {
        var header = new Hotspot().OnClick(Toggle);
        this.With(Background, Title.At(titleLeft, 12, 900, 60), Arrow, header, Content);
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

    protected Image Background { get; } = Artwork.Frame("row");
    protected Icon Arrow { get; } = new(Sign.Next, 44);

    public void Toggle()
    {
        if (IsExpanded) Collapse();
        else Expand();
    }

    public void Collapse(bool instantly = false) => Change(isExpanded: false, HeaderHeight + Padding, Ease.OutCubic, instantly);

    public void Expand(bool instantly = false) => Change(isExpanded: true, HeaderHeight + Content.Rect.Height + Padding, Ease.InCubic, instantly);

    /// <summary>A change that still runs is completed first.</summary>
    public void ChangeVerticalSize(float sizeGoal, float duration, Func<float, float> ease, bool instantly = false)
    {
        _resizing?.Complete();
        float from = Rect.Height;
        if (instantly) Resize(sizeGoal);
        else _resizing = this.Move(duration, ease, passed => Resize(float.Lerp(from, sizeGoal, passed)));
    }

    protected abstract void ShowState();
    protected abstract void OnHeightChanged();

    protected static void PlaceBelow(LayoutRect part, float above, float height)
    {
        part.SetAnchors(new(0, 1), new(1, 1));
        (part.Pivot, part.Position, part.SizeDelta) = (new(0.5f, 1), new(0, -above), new(0, height));
    }

    private void Change(bool isExpanded, float height, Func<float, float> ease, bool instantly)
    {
        IsExpanded = isExpanded;
        Content.SetActive(isExpanded);
        ShowState();
        ChangeVerticalSize(height, Seconds, ease, instantly);
    }

    private void Resize(float height)
    {
        Rect.SetHeight(height);
        OnHeightChanged();
    }
}
