/*
 * Raises EnterEvent once a dragged object has stayed over the rectangle for TriggerDelay seconds;
 * a pointer that drags nothing is ignored, and leaving cancels the wait.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>Notices when something that is dragged rests over it. Only the gallery uses it.</summary>
public sealed class ButtonHoverComponent : Component, IHitArea, IPointerOver
{
    public Signal EnterEvent { get; } = new();
    public float TriggerDelay { get; set; }

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (pointer.Dragged == null) return;
        // A new entry drops a wait still running, so one stay does not raise the event twice.
        StopRoutines();
        Run(Wait());

        IEnumerator<Wait> Wait()
        {
            if (TriggerDelay > 0) yield return Engine.Scene.Wait.RealSeconds(TriggerDelay);
            EnterEvent.Raise();
        }
    }

    public void OnPointerExit(PointerEvent pointer) => StopRoutines();
}
