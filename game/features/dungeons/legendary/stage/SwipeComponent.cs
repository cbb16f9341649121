using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Turns a drag over the room into a value: towards 1 when the finger goes left, towards -1 when it goes right.
/// It also gets the drags that begin on its children.
/// </summary>
public sealed class SwipeComponent : Component, IPointerPress, IPointerDrag, IHitArea, IFrameStep
{
    // A sixth of the width is a full swing, and a full swing glides back in a fifth of a second.
    private const float Swings = 6, GlideSpeed = 5, Rest = 0.0001f;

    private bool _smoothReset;

    public float Value { get; private set; }
    public float TriggerPercent { get; set; } = 0.5f;
    public bool DoZoomUpdates { get; set; } = true;
    /// <summary>Drags count. The screens also take it for "a choice may be made".</summary>
    public bool IsActive { get; set; }
    public Action<float>? ValueChangedAction { get; set; }
    public Action? LeftAction { get; set; }
    public Action? RightAction { get; set; }

    /// <summary>Only a glide tells <see cref="ValueChangedAction"/>.</summary>
    public void Reset(bool smooth)
    {
        _smoothReset = smooth;
        if (!smooth) Value = 0;
    }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);
    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal;
    public void OnPointerDown(PointerEvent pointer) => Reset(smooth: false);
    public void OnBeginDrag(PointerEvent pointer) => _smoothReset = false;

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsActive || Rect.Width <= 0) return;
        float way = Rect.WorldToLocal(pointer.PressPosition).X - Rect.WorldToLocal(pointer.Position).X;
        Tell(Math.Clamp(way / Rect.Width * Swings, -1, 1));
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!IsActive || pointer.IsCancelled || MathF.Abs(Value) <= TriggerPercent) _smoothReset = true;
        else (Value > 0 ? RightAction : LeftAction)?.Invoke();
    }

    public void Frame()
    {
        if (!_smoothReset) return;
        Tell(MathF.CopySign(Math.Max(0, MathF.Abs(Value) - Clock.Delta * GlideSpeed), Value));
        _smoothReset = MathF.Abs(Value) >= Rest;
    }

    private void Tell(float value)
    {
        Value = value;
        ValueChangedAction?.Invoke(value);
    }
}
