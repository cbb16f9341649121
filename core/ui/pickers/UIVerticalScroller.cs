using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>
/// A wheel with entries, of which the one in the middle is chosen. Those further away are smaller, and the wheel comes to rest on the
/// nearest.
/// </summary>
public sealed class UIVerticalScroller(Func<string, string[], Component> makeItem) : Component, IFrameStep
{
    private const float SmallestScale = 0.7f, HalfSizeDistance = 200, Near = 0.1f, Step = 1.2f;

    private readonly List<Component> _items = [];
    private int _current;
    // In entries; between two of them while it turns.
    private float _place;

    public Signal<int> ItemClicked { get; } = new();
    public Signal<int> IndexChanged { get; } = new();
    public float ItemHeight { get; init; } = 100;

    public int CurrentIndex { get => _current; set => SnapToElement(Math.Min(value, _items.Count - 1)); }

    public void ClearItems()
    {
        foreach (var item in _items) item.Node.Destroy();
        _items.Clear();
    }

    public void AddItem(string textID, params string[] values)
    {
        var item = makeItem(textID, values);
        int index = _items.Count;
        _items.Add(item);
        if (item is VantorButton button) button.Clicked.Bind(() => Click(index));
        Node.AddChild(item);
        Show();
    }

    public void SnapToElement(int element)
    {
        if (element < 0 || element >= _items.Count) return;
        (_place, _current) = (element, element);
        IndexChanged.Raise(element);
        Show();
    }

    public void ScrollUp() => Turn(-1 / Step);
    public void ScrollDown() => Turn(1 / Step);

    public void Frame()
    {
        int nearest = (int)MathF.Round(_place);
        if (_items.Count == 0 || _place == nearest) return;
        _place += (nearest - _place) * Math.Clamp(Clock.Delta, 0, 1);
        if (MathF.Abs(nearest - _place) * ItemHeight <= Near) SnapToElement(nearest);
        else Show();
    }

    private void Click(int index)
    {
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
            _items[i].Rect.Scale = new(Math.Max(SmallestScale, 1 / (MathF.Abs(away) / HalfSizeDistance + 1)));
        }
    }
}
