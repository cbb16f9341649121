using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where things of the player can be dropped. It lights up while he has one in his hand.</summary>
internal class DropPlace : Component, IPointerDrop, IHitArea, IFrameStep
{
    private readonly Action<DraggableItem> _take;

    public DropPlace(Action<DraggableItem> take)
    {
        _take = take;
        this.With(Light);
    }

    protected Image Light { get; } = Artwork.Frame("focus").Fill(-6).Hidden();

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItemHelper.GetDraggableItem(pointer) is { Item: not null, CanDrag: true } thing && thing.Area.IsOwnedByPlayer()) _take(thing);
    }

    public void Frame() =>
        Light.Shown = GameLoop.Current.Pointer.Dragged?.Get<DraggableItem>() is { IsDragged: true } thing && thing.Area.IsOwnedByPlayer();
}
