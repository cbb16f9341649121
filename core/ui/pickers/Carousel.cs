using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A strip of elements, one of which is in front. A swipe or a click brings another one there.</summary>
public sealed class Carousel : Component, IFrameStep, IPointerDrag, IHitArea
{
    private const float SwipeThreshold = 30, Gap = 30, GlideSeconds = 1 / 3f, GrowSpeed = 5, Behind = 0.5f;

    private readonly List<CarouselElement> _elements = [];
    private float _place, _from, _dragged;
    private double _glideStart;

    public float ElementWidth { get; init; } = 400;
    public int ChildCount => _elements.Count;
    /// <summary>The one in front.</summary>
    public int SelectedElementIndex { get; private set; }
    public CarouselElement? Selected => GetChild(SelectedElementIndex);

    private float Step => ElementWidth + Gap;

    public CarouselElement? GetChild(int index) => _elements.ElementAtOrDefault(index);

    public void AddElement(CarouselElement element)
    {
        _elements.Add(element);
        element.Node.Add(new VantorButton { Transition = Transition.None }.OnClick(() => ElementClicked(element)));
        Node.AddChild(element);
        Place();
    }

    /// <summary>Those that always belong to it stay.</summary>
    public void ClearElements()
    {
        foreach (var element in _elements.FindAll(element => !element.IsStatic))
        {
            _elements.Remove(element);
            element.Node.Destroy();
        }
        GlideTo(0);
    }

    public void ElementClicked(CarouselElement element) => GlideTo(_elements.IndexOf(element));

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnBeginDrag(PointerEvent pointer) => _dragged = 0;

    public void OnDrag(PointerEvent pointer)
    {
        _dragged += pointer.Delta.X;
        _place -= pointer.Delta.X;
    }

    /// <summary>A short way springs back.</summary>
    public void OnEndDrag(PointerEvent pointer) =>
        GlideTo(SelectedElementIndex + (Math.Abs(_dragged) <= SwipeThreshold ? 0 : _dragged < 0 ? 1 : -1));

    public void Frame()
    {
        float passed = (float)(Clock.GameTime - _glideStart) / GlideSeconds;
        if (passed < 1) _place = float.Lerp(_from, SelectedElementIndex * Step, 1 - MathF.Pow(1 - passed, 3));
        else if (_dragged == 0) _place = SelectedElementIndex * Step;
        Place();
        float grown = Math.Clamp(GrowSpeed * Clock.Delta, 0, 1);
        for (int i = 0; i < _elements.Count; i++) _elements[i].Show(i == SelectedElementIndex, grown, Behind);
    }

    private void GlideTo(int index)
    {
        SelectedElementIndex = Math.Clamp(index, 0, Math.Max(0, _elements.Count - 1));
        (_from, _glideStart, _dragged) = (_place, Clock.GameTime, 0);
    }

    private void Place()
    {
        for (int i = 0; i < _elements.Count; i++) _elements[i].Rect.Position = new(Step * i - _place, 0);
    }
}

/// <summary>One element of a carousel.</summary>
/// <param name="content">Only seen while the element is in front.</param>
public sealed class CarouselElement(Node? content = null) : Component
{
    private Group? _group;

    /// <summary>Stays when the others are cleared.</summary>
    public bool IsStatic { get; init; }

    internal void Show(bool isInFront, float step, float behind)
    {
        float scale = Rect.Scale.X, goal = isInFront ? 1 : behind;
        Rect.Scale = new(scale < goal ? Math.Min(goal, scale + step) : Math.Max(goal, scale - step));
        (_group ??= Node.GetOrAdd<Group>()).Alpha = isInFront ? 1 : behind;
        content?.SetActive(isInFront);
        if (isInFront) Node.ToFront();
    }
}
