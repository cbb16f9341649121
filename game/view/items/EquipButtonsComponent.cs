using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A row of buttons for one item: the hero wears it, or the doll, or a companion; or the player finds its place by hand.</summary>
public sealed class EquipButtonsComponent : Line
{
    private const float ButtonSize = 104, FaceSize = 80;

    public EquipButtonsComponent() => Spacing = Gap.Sign;

    private static GameModel Model => GameModelManager.CurrentGameModel;

    public EquipButtonsComponent Setup(DragDropArea area, int slot, Item item)
    {
        Node.DestroyChildren();
        var wearers = ItemContextMenuHelper.GetWearers(Model, item).ToList();
        if (wearers.Remove(CompanionType.None))
            this.With(new MainButton("wear").High(ButtonSize).Grows().OnClick(() => Equip(DragDropArea.Inventory)));
        else this.With(new Caption("wear").Grows());
        foreach (var wearer in wearers) this.With(ButtonOf(wearer).OnClick(() => Equip(wearer.GetDragDropArea())));
        return this.With(new Tool(Sign.Next, ButtonSize).Tip("item_wear_by_hand").OnClick(OnEquipManuallyClicked));

        void Equip(DragDropArea targetArea)
        {
            new MoveItemAction(area, slot, item, targetArea).Execute();
            CloseMenus();
        }

        void OnEquipManuallyClicked()
        {
            CloseMenus();
            ItemContextMenuHelper.OpenInventoryToUseItem(Model, area, slot, item, checkCompanions: true);
        }
    }

    private static Tool ButtonOf(CompanionType wearer)
    {
        var button = new Tool(Sign.Hero, ButtonSize).Tip($"tower_goto_{(int)wearer}");
        var face = button.Icon!.Sized(FaceSize, FaceSize);
        face.PreserveAspect = true;
        ContentManager.LoadContent(ContentManager.IdentifierHelper(typeof(CompanionSprites)), () =>
        {
            if (!face.IsGone && ContentManager.GetContent<CompanionSprites>() is { } sprites) face.Sprite = sprites.Of(wearer);
        });
        return button;
    }

    private static void CloseMenus()
    {
        VantorContextMenu.Close();
        ItemCompareMenu.Close();
    }
}
