using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Features;

/// <summary>A hollow in which things are dropped that the player wants to part with. It lights up while he has one in his hand.</summary>
internal sealed class DropTray : Component, IPointerDrop, IHitArea, IFrameStep
{
    private readonly Image _light = Artwork.Frame("focus").Fill(-6).Hidden();
    private readonly Action<DraggableItem> _take;

    public DropTray(Sign sign, string textID, Action<DraggableItem> take)
    {
        _take = take;
        this.With(new Tray(new Icon(sign, 56).At(18, 22), new Label(textID).Fill(88, 0, 16, 0)).Fill(), _light).Sized(368, 100);
    }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItem.Of(pointer) is { Item: not null, CanDrag: true } thing && thing.Area.IsOwnedByPlayer()) _take(thing);
    }

    public void Frame() =>
        _light.Node.SetActive(GameLoop.Current.Pointer.Dragged?.Get<DraggableItem>() is { IsDragged: true } thing && thing.Area.IsOwnedByPlayer());
}
