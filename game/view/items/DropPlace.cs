/*
 * Base for places that take a dragged item: the light and the drop both ask Accepts, so a place
 * lights up by the same rule by which it takes. Subclasses narrow CanDrop and do the work in Take.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the player's own items can be dropped. It lights up while one that it would take is dragged.</summary>
internal abstract class DropPlace : Component, IPointerDrop, IHitArea, IFrameStep
{
    protected DropPlace() => this.With(Light);

    protected Image Light { get; } = Artwork.Frame("focus").Fill(-6).Hidden();

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public virtual bool CanDrop(Item? item) => item != null;

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItemHelper.GetDraggableItem(pointer) is { CanDrag: true } dropped && Accepts(dropped)) Take(dropped);
    }

    /// <summary>
    /// Asked anew each frame, so the light also goes out when a drag is cancelled without a drop.
    /// </summary>
    public void Frame() => Light.Shown = GameLoop.Current.Pointer.Dragged?.Get<DraggableItem>() is { IsDragged: true } dragged && Accepts(dragged);

    protected abstract void Take(DraggableItem source);

    private bool Accepts(DraggableItem source) => source.Area.IsOwnedByPlayer() && CanDrop(source.Item);
}
