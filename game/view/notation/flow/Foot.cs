/*
 * Lays buttons out in one row, or in two when their preferred widths and gaps exceed the width at
 * hand. Wish collects the placed buttons into the list that the placing reads, so it has to run
 * before Place. The horizontal pass sets lefts and widths, the vertical one tops and heights, and
 * both derive the split into rows from the current width.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// The buttons at the foot of a dialog or pane, on one centre line: the last at the right, the others from the left.
/// Where they do not fit into one row, the last gets a row of its own below the others.
/// </summary>
public sealed class Foot(params ReadOnlySpan<Node> buttons) : LayoutGroup(buttons)
{
    private const float ComfortableWidth = 380;

    private readonly List<Node> _buttons = [];

    /// <summary>A button that is alone stands in the middle.</summary>
    public bool CentersSingle { get; init; }

    /// <summary>
    /// Worked out anew from Rect.Width at each call, so the width must be settled before a height
    /// is wished for. A single button never wraps.
    /// </summary>
    private bool HasTwoRows => _buttons.Count > 1 && WidthOf(_buttons.Count) > Rect.Width;
    private int InFirstRow => HasTwoRows ? _buttons.Count - 1 : _buttons.Count;

    public override void Place(Axis axis)
    {
        if (_buttons.Count == 0) return;
        if (axis == Axis.Vertical) PlaceRows();
        else if (HasTwoRows) FillRows();
        else SpreadRow();
    }

    protected override LayoutWish Wish(Axis axis)
    {
        ListPlaced(_buttons);
        if (axis == Axis.Horizontal) return new(0, WidthOf(_buttons.Count), 1);
        float height = HeightOf(InFirstRow) + (HasTwoRows ? Gap.Sign + Wanted(_buttons.Count - 1, axis) : 0);
        return new(height, height, 0);
    }

    private void SpreadRow()
    {
        // With 1000 of room and buttons wanting 200 and 300, spare is (1000 - 516) / 2 = 242; both
        // widths stop at 380, and the last starts at 620. For a lone button wider than the room,
        // spare is negative and shrinks it to fit.
        float spare = (Rect.Width - WidthOf(_buttons.Count)) / _buttons.Count, left = 0;
        for (int i = 0; i < _buttons.Count; i++)
        {
            float wanted = Wanted(i, Axis.Horizontal), width = Math.Min(wanted + spare, Math.Max(wanted, ComfortableWidth));
            if (i == _buttons.Count - 1) left = (Rect.Width - width) / (i == 0 && CentersSingle ? 2 : 1);
            _buttons[i].Rect.Put(Axis.Horizontal, left, width);
            left += width + Gap.Row;
        }
    }

    private void FillRows()
    {
        int others = _buttons.Count - 1;
        // There is at least one other here, since two rows need two buttons. Where even the others
        // are too wide together, spare is negative and narrows each by the same amount.
        float spare = (Rect.Width - WidthOf(others)) / others, left = 0;
        for (int i = 0; i < others; i++)
        {
            float width = Wanted(i, Axis.Horizontal) + spare;
            _buttons[i].Rect.Put(Axis.Horizontal, left, width);
            left += width + Gap.Row;
        }
        _buttons[others].Rect.Put(Axis.Horizontal, 0, Rect.Width);
    }

    private void PlaceRows()
    {
        int inFirstRow = InFirstRow;
        float row = HeightOf(inFirstRow);
        for (int i = 0; i < _buttons.Count; i++)
        {
            float height = Wanted(i, Axis.Vertical);
            _buttons[i].Rect.Put(Axis.Vertical, i < inFirstRow ? (row - height) / 2 : row + Gap.Sign, height);
        }
    }

    private float Wanted(int button, Axis axis) => LayoutWish.Of(_buttons[button], axis).Preferred;

    private float WidthOf(int count)
    {
        float width = 0;
        for (int i = 0; i < count; i++) width += Wanted(i, Axis.Horizontal) + (i > 0 ? Gap.Row : 0);
        return width;
    }

    private float HeightOf(int count)
    {
        float height = 0;
        for (int i = 0; i < count; i++) height = Math.Max(height, Wanted(i, Axis.Vertical));
        return height;
    }
}
