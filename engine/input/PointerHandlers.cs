namespace VantorGames.Engine.Input;

// Components take part in what the pointer does by these interfaces. An event goes to the nearest object, from the one under
// the pointer upwards, that has a handler for it; entering and leaving reach all objects from there to the root.

public interface IPointerOver
{
    void OnPointerEnter(PointerEvent pointer);
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerPress
{
    void OnPointerDown(PointerEvent pointer);
    /// <summary>Reaches the object that was pressed, wherever the pointer is by then.</summary>
    void OnPointerUp(PointerEvent pointer) { }
}

/// <summary>Pressed and released over the same object.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerDrag
{
    /// <summary>Pressed; it becomes a drag when the pointer moves on.</summary>
    void OnInitializePotentialDrag(PointerEvent pointer) { }
    /// <summary>A finger that sets out in another direction means what lies round this, such as the list that a slider is in.</summary>
    bool TakesDrag(Axis axis) => true;
    void OnBeginDrag(PointerEvent pointer);
    void OnDrag(PointerEvent pointer);
    void OnEndDrag(PointerEvent pointer);
}

/// <summary>Something dragged is let go over it. The source hears of the end of its drag afterwards.</summary>
public interface IPointerDrop
{
    void OnDrop(PointerEvent pointer);
}

public interface IPointerScroll
{
    void OnScroll(PointerEvent pointer);
}

/// <summary>Makes pointers meet an object without any picture.</summary>
public interface IHitArea
{
    bool IsHit(Vector2 worldPoint);
}
