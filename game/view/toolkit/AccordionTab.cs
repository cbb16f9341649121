/*
 * Keeps a heading in place and changes its own height to show or hide the Content node under it.
 * Toggle, Expand and Collapse all end in Change, which switches the look at once and then brings
 * the height to its goal through Resize, in one step or over a fifth of a second. Each Resize
 * raises OnSizeChange, on which AccordionMenu stacks its tabs anew.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A heading that stays, and what it opens below itself.</summary>
public sealed class AccordionTab : Component
{
    public const float HeaderHeight = 84, Padding = 5;
    private const float Seconds = 0.2f;

    private readonly Image _background = Artwork.Frame("row");
    private readonly Icon _arrow = new(Sign.Next, 44);
    private Action? _finish;

    public AccordionTab()
    {
        var header = new Hotspot().OnClick(Toggle);
        this.With(_background, Icon.At(16, 10, 64, 64), Title.At(96, 12, 900, 60), _arrow, header, Content);
        (_arrow.Rect.AnchorMin, _arrow.Rect.AnchorMax, _arrow.Rect.Position) = (new(1), new(1), new(-44, -HeaderHeight / 2));
        foreach (var part in new[] { _background.Rect, header.Rect }) PlaceBelow(part, 0, HeaderHeight);
        PlaceBelow(Content.Rect, HeaderHeight, 0);
        PlaceBelow(Rect, 0, HeaderHeight + Padding);
        Content.SetActive(false);
    }

    public Image Icon { get; } = new() { PreserveAspect = true };
    public Caption Title { get; } = new Caption("", 40).ToLeft();
    /// <summary>Has the height that it needs.</summary>
    public Node Content { get; } = new();
    public bool IsExpanded { get; private set; }

    /// <summary>At every step of its way to another height.</summary>
    public event Action<AccordionTab>? OnSizeChange;

    public void Toggle()
    {
        if (IsExpanded) Collapse(instantly: false);
        else Expand(instantly: false);
    }

    public void Collapse(bool instantly) => Change(isExpanded: false, HeaderHeight + Padding, Ease.OutCubic, instantly);

    /// <summary>
    /// The goal is worked out at the call: content 200 high gives 84 + 200 + 5 = 289, against 89
    /// when closed. Content must have its height by then, since later growth does not move the tab
    /// until the next call.
    /// </summary>
    public void Expand(bool instantly) => Change(isExpanded: true, HeaderHeight + Content.Rect.Height + Padding, Ease.InCubic, instantly);

    private void Change(bool isExpanded, float height, Func<float, float> curve, bool instantly)
    {
        IsExpanded = isExpanded;
        Content.SetActive(isExpanded);
        _arrow.Rect.Turn = isExpanded ? -90 : 0;
        _background.Sprite = Artwork.Part(isExpanded ? "row_selected" : "row");
        // A movement that still runs is over at once.
        _finish?.Invoke();
        StopRoutines();
        // Read only after the old goal has been applied: a tab closed halfway through opening to
        // 289 jumps to 289 and glides from there to 89.
        float from = Rect.Height;
        _finish = () => Resize(height);
        if (instantly) _finish();
        else this.Move(Seconds, curve, passed => Resize(float.Lerp(from, height, passed)));
    }

    private void Resize(float height)
    {
        // Listeners read the height from Rect, so it is set before they are called.
        Rect.SizeDelta = Rect.SizeDelta with { Y = height };
        OnSizeChange?.Invoke(this);
    }

    private static void PlaceBelow(LayoutRect part, float above, float height) =>
        (part.AnchorMin, part.AnchorMax, part.Pivot, part.Position, part.SizeDelta) =
            (new(0, 1), new(1, 1), new(0.5f, 1), new(0, -above), new(0, height));
}
