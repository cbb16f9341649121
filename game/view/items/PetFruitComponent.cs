/*
 * Shows how many of one fruit the hero has and lets it be dragged or used. SetFruitType has to run
 * first, and again when the inventory changes: it copies count, item and place out of the model,
 * and until then Fruit is None and there is no slot. The pointer and key handlers work on that
 * copy and hand this component to the callback.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>All the hero's fruit of one kind, on a plate. One is taken in the hand, from the backpack first; a double click uses it.</summary>
public sealed class PetFruitComponent : DraggableItem
{
    private const int Ten = 10;
    private const float Rim = 6;

    private static readonly SKColorF InActiveColor = new(0.5f, 0.5f, 0.5f, 0.5f);

    private readonly Caption _fruitAmountText = new Caption("", Sizes.Body).ToRight();
    private readonly Image _selection = Artwork.Frame("focus").Fill(-8).Hidden();
    private readonly Action<PetFruitComponent> _use;
    private (DragDropArea Area, int Slot) _place = (DragDropArea.None, -1);

    /// <param name="use">Does what a drag would do.</param>
    public PetFruitComponent(float width, float height, Action<PetFruitComponent> use)
        : this(new SlotFrame(height - Rim) { Tint = SKColors.Transparent }, width, height, use) { }

    /// <summary>
    /// Takes the frame as a parameter because the base constructor and the body need the same
    /// instance.
    /// </summary>
    private PetFruitComponent(SlotFrame frame, float width, float height, Action<PetFruitComponent> use) : base(frame, height)
    {
        _use = use;
        this.With(Artwork.Frame("plate").Fill(), frame.At(Rim, Rim / 2), _fruitAmountText.Fill(height - 10, 0, 16, 0), _selection)
            .Sized(width, height);
        ToolTip.GetText = Describe;
    }

    public PetType Fruit { get; private set; } = PetType.None;
    /// <summary>Ten are taken at once, or none.</summary>
    public bool OnlyShowTen { get; init; }
    /// <summary>It is the one that matters now.</summary>
    public bool Active { get => _selection.Shown; set => _selection.Shown = value; }

    public override DragDropArea Area => _place.Area;
    public override int SlotNumber => _place.Slot;

    public void SetFruitType(PetType type, GameModel model)
    {
        var (inventory, fruit) = (model.Players.Own.OwnInventory, PetHelper.FruitOf(type));
        Fruit = type;
        ItemCount = (int)PetHelper.CountFruit(model, type);
        // Without any fruit a new item stands in, so Item is set even at a count of 0.
        Item = inventory.GetItemOfType(fruit) ?? new Item(fruit);
        // The extension is searched first: index 3 there and 5 in the backpack give FortressChest
        // 3. An index of 0 or less counts as not found.
        _place = inventory.GetIndexOfItemInBackpackExtension(fruit) is > 0 and var chest ? (DragDropArea.FortressChest, chest)
            : inventory.GetIndexOfItemInItemsBaseBackpack(fruit) is > 0 and var backpack ? (DragDropArea.Backpack, backpack)
            : (DragDropArea.None, -1);
        // With 7 fruits and OnlyShowTen it cannot be dragged: the picture keeps its full colour,
        // but the number gets the disabled one.
        CanDrag = ItemCount >= (OnlyShowTen ? Ten : 1);
        Image.Color = ItemCount > 0 ? SKColors.White : InActiveColor;
        _fruitAmountText.Text = $"{ItemCount}x";
        _fruitAmountText.Color = CanDrag ? Caption.Cream : ColorProvider.FontColors.Disabled;
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        // In landscape the item is announced even when it cannot be dragged.
        if (pointer.Button == PointerButton.Left && Item != null && (CanDrag || ScreenManager.IsLandscape)) EventBus.Instance?.OnItemStartDrag(Item);
        base.OnPointerDown(pointer);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        // Every second click counts, so four quick clicks use it twice.
        if (pointer.Button == PointerButton.Left && pointer.ClickCount % 2 == 0) _use(this);
    }

    /// <summary>It has no menu; the key that would open one uses it.</summary>
    protected override void OpenMenu()
    {
        // A key has no pointer press before it, so the item is announced here before the callback
        // runs.
        EventBus.Instance?.OnItemStartDrag(Item!);
        _use(this);
    }

    protected override void AddAdditionalDragItems(Node hand)
    {
        if (OnlyShowTen) hand.AddChild(new Caption { Text = $"{Ten}x" }.Fill(hand.Rect.Width / 2, hand.Rect.Height / 2, 0, 0));
    }

    private string Describe() => LocaProvider.Localize(OnlyShowTen ? "witch_brew" : "pets_fruit_popup",
        LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(PetHelper.FruitOf(Fruit)), LocaSettings.FirstPart), PetsLocaHelper.GetPetTabName(Fruit));
}
