using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

public partial class DraggableItem : IPointerDrag
{
    private const int HandOrder = 35;

    private Node? _hand;

    /// <summary>A finger covers more of it than a mouse does.</summary>
    private static float HandSize => ScreenManager.IsPortrait ? 220 : 180;

    /// <summary>The last one that was dragged, for what there is to say about it. Messages stand over its place.</summary>
    public static Node? MostRecentlyDraggedTransform => MostRecentlyDragged.Alive() is { } item ? item.Slot?.Node ?? item.Node : null;

    private static DraggableItem? MostRecentlyDragged { get; set; }

    public bool IsDragged => _hand != null;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanDrag || Item == null) return;
        StopRoutines();
        ToolTip.CloseAll();
        _hand = MakeHand();
        GameLoop.Current.Scene.Root.AddChild(_hand);
        _hand.Rect.Position = pointer.Position;
        MostRecentlyDragged = this;
        CursorManager.StartDragAndDrop();
        ShowPlace();
        EventBus.Instance?.OnItemStartDrag(Item);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_hand == null) return;
        // It hangs behind the hand that pulls it.
        _hand.Rect.Turn = Math.Clamp(_hand.Rect.Turn * 0.8f - pointer.Delta.X * 0.15f, -14, 14);
        _hand.Rect.Position = pointer.Position;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (_hand == null) return;
        ResetItem();
        PointerExit();
    }

    /// <summary>Whatever has become of the drag, the thing lies in its place until the server says otherwise.</summary>
    public void ResetItem()
    {
        if (_hand == null) return;
        _hand.Destroy();
        _hand = null;
        CursorManager.EndDragAndDrop();
        ShowPlace();
    }

    /// <summary>More that hangs on the thing in the hand.</summary>
    protected virtual void AddAdditionalDragItems(Node hand) { }

    private Node MakeHand()
    {
        var hand = new Node { Name = "dragAndDropGO" };
        hand.Add(new CanvasOrder { Order = HandOrder });
        hand.Add(new Group { TakesHits = false });
        hand.Rect.SizeDelta = new(HandSize);
        float mark = HandSize * MarkShare;
        hand.AddChild(new Image(_frame.Picture.Sprite) { PreserveAspect = true }.Fill());
        if (Item!.HasSocket) hand.AddChild(new Image(_socket.Sprite).At(HandSize - mark, HandSize - mark, mark, mark));
        if (Item.HasGem) hand.AddChild(new Image(_gem.Sprite) { PreserveAspect = true }.At(HandSize - mark, HandSize - mark, mark, mark));
        if (Item.HasRune) hand.AddChild(new Image(_rune.Sprite) { PreserveAspect = true }.At(0, HandSize - mark, mark, mark));
        AddAdditionalDragItems(hand);
        return hand;
    }
}

public static class DraggableItemHelper
{
    public static DraggableItem? GetDraggableItem(PointerEvent pointer) => pointer.Dragged?.Get<DraggableItem>();
}
