using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A strip of elements, one of which is in front. A swipe or a click brings another one there. Only the gallery uses it.</summary>
public sealed class Carousel(Func<CarouselElement> template) : Component, IFrameStep, IPointerDrag, IHitArea
{
    private const float SwipeThreshold = 30, Gap = 30, GlideSeconds = 1 / 3f;

    private List<CarouselElement> _elements = [];
    private int _page;
    private float _place, _from;
    private double _glideStart;
    private bool _canSwipe;

    public int ChildCount => _elements.Count;

    /// <summary>The one in front. An index without an element is ignored.</summary>
    public int SelectedElementIndex { get => _page; set => Selected = GetChild(value); }

    public CarouselElement? Selected
    {
        get => GetChild(_page);
        set
        {
            if (value != null) ElementClicked(value);
        }
    }

    private float Step => _elements.Count > 0 ? _elements[0].Rect.Width + Gap : 0;

    public CarouselElement? GetChild(int index) => _elements.ElementAtOrDefault(index);

    /// <summary>It takes part after the next <see cref="InitChildren"/>.</summary>
    public CarouselElement AddElement(int index)
    {
        var element = template();
        Node.AddChild(element).SiblingIndex = index;
        return element;
    }

    public void InitChildren()
    {
        _elements = [.. Node.Children.Where(child => child.ActiveSelf).Select(child => child.Get<CarouselElement>()).OfType<CarouselElement>()];
        foreach (var (index, element) in _elements.Index()) element.Join(this, index);
        GlideTo(_page);
        Place();
    }

    /// <summary>Those that always belong to it stay on its object.</summary>
    public void ClearElements()
    {
        foreach (var element in _elements.Where(element => !element.IsStatic)) element.Node.Destroy();
        _elements = [];
    }

    public void ElementClicked(CarouselElement element) => GlideTo(element.Index);

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);
    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal;
    public void OnBeginDrag(PointerEvent pointer) => (_canSwipe, _from) = (true, _place);

    /// <summary>The page turns as soon as the way is long enough, and the rest of the drag does nothing.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (!_canSwipe) return;
        float way = pointer.Position.X - pointer.PressPosition.X;
        _place = _from - way;
        if (Math.Abs(way) > SwipeThreshold) GlideTo(_page - Math.Sign(way));
    }

    /// <summary>A short way springs back.</summary>
    public void OnEndDrag(PointerEvent pointer)
    {
        if (_canSwipe) GlideTo(_page);
    }

    public void Frame()
    {
        float passed = Math.Min(1, (float)(Clock.GameTime - _glideStart) / GlideSeconds);
        if (!_canSwipe) _place = float.Lerp(_from, _page * Step, 1 - MathF.Pow(1 - passed, 3));
        Place();
        foreach (var element in _elements) element.Show(isSelected: element.Index == _page);
    }

    protected override void OnStarted() => InitChildren();

    private void GlideTo(int index)
    {
        _page = Math.Clamp(index, 0, Math.Max(0, _elements.Count - 1));
        (_from, _glideStart, _canSwipe) = (_place, Clock.GameTime, false);
    }

    private void Place()
    {
        foreach (var element in _elements) element.Rect.Position = new(Step * element.Index - _place, 0);
    }
}

/// <summary>One element of a carousel.</summary>
public sealed class CarouselElement : VantorButton
{
    private const float GrowSpeed = 5, Behind = 0.5f;

    private readonly Group _group = new();

    public CarouselElement()
    {
        Transition = Transition.None;
        Node.Add(_group);
        Clicked.Bind(OnElementClicked);
    }

    /// <summary>Stays when the others are cleared.</summary>
    public bool IsStatic { get; init; }
    /// <summary>Only seen while the element is in front.</summary>
    public Node? ElementContent { get; set; }
    public int Index { get; private set; }
    public Carousel? Carousel { get; private set; }
    public bool Selected { get; private set; }

    public void OnElementClicked() => Carousel?.ElementClicked(this);

    internal void Join(Carousel carousel, int index) => (Carousel, Index, Rect.Scale) = (carousel, index, new(Behind));

    internal void Show(bool isSelected)
    {
        float goal = isSelected ? 1 : Behind, step = GrowSpeed * Clock.Delta;
        (Selected, _group.Alpha, Rect.Scale) = (isSelected, goal, new(Math.Clamp(goal, Rect.Scale.X - step, Rect.Scale.X + step)));
        ElementContent?.SetActive(isSelected);
    }
}
