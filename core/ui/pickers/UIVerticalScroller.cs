/*
 * Keeps the wheel as a fractional place among _items, and the chosen index in _current. Pulling,
 * scrolling and the buttons move only the place, through Turn. Once no drag holds it, Frame draws
 * it to the nearest entry and hands a new one to SnapToElement, which sets both and raises
 * IndexChanged. AddItem only adds nodes, so InitElements has to run before they count.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>
/// A wheel with entries, of which the one in the middle is chosen. Those further away are smaller. It can be pulled, scrolled and stepped,
/// and comes to rest on the nearest. Only the gallery uses it.
/// </summary>
public sealed class UIVerticalScroller(Func<VerticalScrollerItem> itemTemplate) : Component, IFrameStep, IHitArea, IPointerDrag, IPointerScroll
{
    private const float SmallestScale = 0.7f, HalfSizeDistance = 200, Near = 0.1f, Step = 1.2f;

    private List<VerticalScrollerItem> _items = [];
    private int _current;
    // In entries; between two of them while it turns.
    private float _place;
    private bool _isDragged;

    public Signal<int> ItemClicked { get; } = new();
    public Signal<int> IndexChanged { get; } = new();
    public Button? ScrollUpButton { get; init; }
    public Button? ScrollDownButton { get; init; }

    /// <summary>
    /// Past the end the last entry is taken; a negative value, or any on an empty list, does
    /// nothing.
    /// </summary>
    public int CurrentIndex { get => _current; set => SnapToElement(Math.Min(value, _items.Count - 1)); }

    private float ItemHeight => _items[0].Rect.Height;

    public void ClearItems()
    {
        _items = [];
        Node.DestroyChildren();
    }

    /// <summary>It takes part after the next <see cref="InitElements"/>.</summary>
    public VerticalScrollerItem AddItem(string textID, params string[] values)
    {
        var item = itemTemplate();
        item.SetTextID(textID, values);
        // The index is looked up at the click, since InitElements fills the list later; before
        // that it is -1 and Click ignores it.
        Node.AddChild(item.OnClick(() => Click(_items.IndexOf(item))));
        return item;
    }

    public void InitElements()
    {
        _items = Node.GetAllBelow<VerticalScrollerItem>(hidden: true);
        (_place, _current) = (0, 0);
        if (_items.Count == 0) Log.Info("No child content found, exiting..");
        Show();
    }

    public void SnapToElement(int element)
    {
        if (element < 0 || element >= _items.Count) return;
        (_place, _current) = (element, element);
        IndexChanged.Raise(element);
        Show();
    }

    /// <summary>
    /// One press moves 1 / 1.2 = 0.83 of an entry, and Frame glides the rest: from 2 to 1.17, then
    /// to 1.
    /// </summary>
    public void ScrollUp() => Turn(-1 / Step);
    public void ScrollDown() => Turn(1 / Step);

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);
    public bool TakesDrag(Axis axis) => axis == Axis.Vertical && _items.Count > 0;
    public void OnBeginDrag(PointerEvent pointer) => _isDragged = true;
    public void OnEndDrag(PointerEvent pointer) => _isDragged = false;
    public void OnScroll(PointerEvent pointer) => Turn(-pointer.Wheel.Y);

    public void OnDrag(PointerEvent pointer)
    {
        if (_items.Count > 0) Turn(pointer.Delta.Y / ItemHeight);
    }

    public void Frame()
    {
        if (_items.Count == 0 || _isDragged || _place == _current) return;
        int nearest = (int)MathF.Round(_place);
        // Closes a share of the gap equal to the seconds passed, at most all of it, so a long
        // frame can't overshoot.
        _place += (nearest - _place) * Math.Clamp(Clock.Delta, 0, 1);
        if (MathF.Abs(nearest - _place) * ItemHeight <= Near)
        {
            // Back on the same entry nothing has changed, so IndexChanged is not raised.
            if (nearest == _current) _place = nearest;
            else SnapToElement(nearest);
        }
        Show();
    }

    protected override void OnCreated()
    {
        Node.GetOrAdd<Mask>();
        ScrollUpButton?.OnClick(ScrollUp);
        ScrollDownButton?.OnClick(ScrollDown);
    }

    /// <summary>
    /// Otherwise a drag cut off by hiding would keep Frame from settling the wheel.
    /// </summary>
    protected override void OnHidden() => _isDragged = false;

    private void Click(int index)
    {
        if (index < 0) return;
        // IndexChanged comes before ItemClicked, and also when the chosen entry is clicked again.
        SnapToElement(index);
        ItemClicked.Raise(index);
    }

    private void Turn(float entries)
    {
        _place = Math.Clamp(_place + entries, 0, Math.Max(0, _items.Count - 1));
        Show();
    }

    private void Show()
    {
        for (int i = 0; i < _items.Count; i++)
        {
            float away = (_place - i) * ItemHeight;
            _items[i].Rect.Position = new(0, away);
            // At 50 from the middle the scale is 1 / (0.25 + 1) = 0.8; from about 86 on it stays
            // at 0.7.
            _items[i].Rect.Scale = new(Math.Max(SmallestScale, 1 / (MathF.Abs(away) / HalfSizeDistance + 1)));
        }
    }
}

/// <summary>An entry of a <see cref="UIVerticalScroller"/>.</summary>
public sealed class VerticalScrollerItem : TextButton
{
    public void SetTextID(string textID, params string[] values)
    {
        Text?.Values = [values];
        TextID = textID;
    }

    public void SetText(string text)
    {
        TextID = "";
        Text?.Text = text;
    }
}
