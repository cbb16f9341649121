using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The classes side by side in a row without an end. It can be pulled and turned, and the chosen one comes to the middle.</summary>
internal sealed class ClassRing : Component, IFrameStep, IPointerDrag, IPointerScroll, IHitArea
{
    // A button fades out before the edge, so that nobody sees it leave.
    private const float Pitch = 148, FadeShare = 0.95f, Pull = 9, Friction = 2.4f;

    private readonly Action<Class> _select;
    private readonly List<ClassButton> _buttons = [];
    private float _position, _speed, _shown = float.NaN;
    private float? _target;

    public ClassRing(Action<Class> select)
    {
        _select = select;
        Node.Add(new Mask());
    }

    public void Show(IReadOnlyList<Class> classes)
    {
        Node.DestroyChildren();
        _buttons.Clear();
        foreach (var character in classes)
        {
            var button = new ClassButton(character);
            this.With(button.OnClick(() => _select(character)));
            _buttons.Add(button);
        }
        _shown = float.NaN;
    }

    /// <summary>The chosen one takes the shorter way to the middle.</summary>
    public void Select(Class character)
    {
        foreach (var button in _buttons) button.IsChosen = button.Class == character;
        int index = _buttons.FindIndex(button => button.Class == character);
        _target = _position + Nearest(index - _position);
        _speed = 0;
    }

    /// <summary>Is where it was going.</summary>
    public void Settle()
    {
        _position = _target ?? _position;
        _target = null;
        Place();
    }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnBeginDrag(PointerEvent pointer) => (_target, _speed) = (null, 0);

    public void OnDrag(PointerEvent pointer)
    {
        float step = -pointer.Delta.X / Pitch;
        _position += step;
        if (Clock.UnscaledDelta > 0) _speed = float.Lerp(_speed, step / Clock.UnscaledDelta, 0.4f);
    }

    public void OnEndDrag(PointerEvent pointer) { }

    public void OnScroll(PointerEvent pointer) =>
        (_target, _speed) = (MathF.Round(_target ?? _position) - MathF.Sign(pointer.Wheel.X + pointer.Wheel.Y), 0);

    public void Frame()
    {
        if (_target is { } target)
        {
            _position = float.Lerp(_position, target, 1 - MathF.Exp(-Pull * Clock.UnscaledDelta));
            if (Math.Abs(target - _position) < 0.002f) Settle();
        }
        else if (_speed != 0 && GameLoop.Current.Pointer.Dragged != Node)
        {
            _position += _speed * Clock.UnscaledDelta;
            _speed *= MathF.Exp(-Friction * Clock.UnscaledDelta);
            if (Math.Abs(_speed) < 0.05f) (_speed, _target) = (0, MathF.Round(_position));
        }
        if (_position != _shown) Place();
    }

    private float Nearest(float distance) => distance - MathF.Round(distance / _buttons.Count) * _buttons.Count;

    private void Place()
    {
        _shown = _position;
        float half = Rect.Width / 2;
        for (int i = 0; i < _buttons.Count; i++)
        {
            float x = Nearest(i - _position) * Pitch;
            _buttons[i].Rect.Position = new(x, 0);
            _buttons[i].Alpha = ScreenManager.IsPortrait ? 1 : 1 - Math.Clamp(MathF.Pow(Math.Abs(x) / (half * FadeShare), 4), 0, 1);
        }
    }
}
