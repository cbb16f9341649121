/*
 * Shows one of the blacksmith's works as a tray with sign, title, text and counter, and starts
 * that work when an item is dropped on it. The drop area given to the constructor fixes which work
 * it is, and Action translates it for the texts and the check. Show repaints the tray for the item
 * looked at, Frame lights it during a drag, and OnDrop hands the item on to OpenBlacksmith. All
 * three ask CanTake, so paint, light and drop follow the same rule.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// One of the blacksmith's works. It tells what he would do to the thing that the player looks at, and takes what is dropped on it.
/// </summary>
internal sealed class SmithPlace : Component, IPointerDrop, IHitArea, IFrameStep
{
    private const float Width = 414, Height = 170;

    private readonly Caption _title = new Caption("", 34).ToLeft();
    private readonly Note _text = new() { Wraps = true, VerticalAlign = VerticalAlign.Top };
    private readonly Caption _counter = new Caption("", 28).ToRight();
    private readonly Icon _sign;
    private readonly Image _light = Artwork.Frame("focus").Fill(-6).Hidden();
    private readonly DragDropArea _area;

    public SmithPlace(DragDropArea area, Sign sign)
    {
        (_area, _sign) = (area, new Icon(sign, 72));
        this.With(new Tray(_sign.At(18, 22), _title.At(106, 16, 296, 48), _text.At(106, 66, 296, 94), _counter.At(250, 124, 148, 36)).Fill(), _light)
            .Sized(Width, Height);
    }

    /// <summary>
    /// An area that is not named here falls through to SwitchRunes, so a new kind of place needs
    /// its own arm.
    /// </summary>
    private BlacksmithAction Action => _area switch
    {
        DragDropArea.BlacksmithAddSocket => BlacksmithAction.SocketUpgrade,
        DragDropArea.BlacksmithRemoveStone => BlacksmithAction.GemExtraction,
        DragDropArea.BlacksmithUpgradeItem => BlacksmithAction.AttributeUpgrade,
        DragDropArea.BlacksmithDismantle => BlacksmithAction.Dismantling,
        DragDropArea.BlacksmithLook => BlacksmithAction.ChangeLook,
        _ => BlacksmithAction.SwitchRunes
    };

    private static GameModel Model => GameModelManager.CurrentGameModel;

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    /// <summary>What he would do to it, and for how much.</summary>
    public void Show(Item? item)
    {
        bool can = CanTake(item);
        _sign.IsFaded = !can;
        _title.Color = can ? Caption.Cream : ColorProvider.FontColors.Disabled;
        // Only the first line break splits: three lines give one line of title and two of note,
        // and a text without a break empties the note.
        string[] lines = SmithTexts.Describe(Action, item, Model).Split('\n', 2);
        (_title.Text, _text.Text) = (lines[0], lines.Length > 1 ? lines[1] : "");
        _counter.Text = SmithTexts.GetCounter(Action, item, Model);
    }

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItemHelper.GetDraggableItem(pointer) is not { Item: { } item } thing || !thing.Area.IsOwnedByPlayer() || !CanTake(item)) return;
        // The item is already in a local variable, so the reset cannot lose it; Area and
        // SlotNumber are read afterwards and must outlast the reset.
        thing.ResetItem();
        ItemActionHelper.OpenBlacksmith(item, thing.Area, thing.SlotNumber, _area);
    }

    public void Frame() => _light.Shown = GameLoop.Current.Pointer.Dragged?.Get<DraggableItem>() is { IsDragged: true } thing
        && thing.Area.IsOwnedByPlayer() && CanTake(thing.Item);

    private bool CanTake(Item? item) => Model.Blacksmith.CanPerformAction(item, Action);
}
