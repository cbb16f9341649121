/*
 * Builds a row or grid of buttons for the possible wearers of one item. Setup asks
 * ItemContextMenuHelper who can wear it, lays out the buttons, and each of them either moves the
 * item at once or opens the inventory to place it by hand. Both ways close the menus.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Buttons for one item: the hero wears it, or the doll, or a companion; or the player finds its place by hand.</summary>
/// <param name="isRoomy">The others stand below the hero's button with their names, instead of beside it.</param>
public sealed class EquipButtonsComponent(bool isRoomy = false) : Column
{
    private const float ButtonSize = 104, FaceSize = 80;

    private static GameModel Model => GameModelManager.CurrentGameModel;

    public EquipButtonsComponent Setup(DragDropArea area, int slot, Item item)
    {
        // Setup can be called again for another item; without this the new buttons would join the
        // old ones.
        Node.DestroyChildren();
        var wearers = ItemContextMenuHelper.GetWearers(Model, item).ToList();
        // None stands for the hero. Remove both tells whether he can wear it and takes him off the
        // list, leaving only companions for the small buttons; if he cannot, a plain caption takes
        // the place of his button.
        Component wear = wearers.Remove(CompanionType.None)
            ? new MainButton("wear").High(ButtonSize).OnClick(() => Equip(DragDropArea.Inventory))
            : new Caption("wear");
        var byHand = new Tool(Sign.Next, ButtonSize).Tip("item_wear_by_hand").OnClick(OnEquipManuallyClicked);
        // With no companion left there is nothing to set below, so the roomy form also uses the
        // single line.
        if (!isRoomy || wearers.Count == 0)
            return this.With(new Line([wear.Grows(), .. wearers.Select(ButtonOf), byHand]).Apart(Gap.Sign));
        return this.With(wear, new Columns([.. wearers.Select(wearer => Named(ButtonOf(wearer), NameOf(wearer))), Named(byHand, "wear_by_hand")])
        { Spacing = 0, Narrowest = 140 });

        Node ButtonOf(CompanionType wearer) => FaceOf(wearer).OnClick(() => Equip(wearer.GetDragDropArea()));

        void Equip(DragDropArea targetArea)
        {
            new MoveItemAction(area, slot, item, targetArea).Execute();
            CloseMenus();
        }

        void OnEquipManuallyClicked()
        {
            // Closed first, so that this cannot close what the next call opens.
            CloseMenus();
            ItemContextMenuHelper.OpenInventoryToUseItem(Model, area, slot, item, checkCompanions: true);
        }
    }

    /// <summary>
    /// The text ID ends in the number of the enum member, so those values must keep matching the
    /// texts.
    /// </summary>
    private static string NameOf(CompanionType wearer) => $"tower_goto_{(int)wearer}";

    private static Column Named(Node button, string textID) => new Column(new SideBySide(button), new Note(textID).Centered()).Apart(0);

    private static Tool FaceOf(CompanionType wearer)
    {
        var button = new Tool(Sign.Hero, ButtonSize).Tip(NameOf(wearer));
        var face = button.Icon!.Sized(FaceSize, FaceSize);
        face.PreserveAspect = true;
        // The button is returned at once with the hero's sign; the face replaces it when the
        // sprites have come. By then the menu may be closed, hence the check for IsGone.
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
