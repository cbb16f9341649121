/*
 * Compares a tapped item with the equipped items it could replace, and offers what can be done
 * with it. Open leads to Show, which stores the tapped item and the list of worn ones, then draws
 * buttons, both descriptions and the bar at the foot. The bar's buttons and SwitchCompareItem come
 * back to SetItemDetails with another index, and that redraws everything depending on the choice.
 * The buttons are made from the entries of ItemContextMenuHelper, and most close this menu before
 * they act.
 */
using VantorGames.Core.Content;
using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Upright, the item that was tapped over the one that it would replace. The bar at the foot, or a swipe, chooses whose that is.
/// </summary>
public sealed partial class ItemCompareMenu : SingletonBehaviour<ItemCompareMenu>
{
    private const string AssassinLeftLabel = "L", AssassinRightLabel = "R";
    /// <summary>
    /// Counts worn items, not persons: the hero's two weapons take two of the four places, and
    /// whatever comes later in the order of Wearers is cut off.
    /// </summary>
    private const int MostWearers = 4;

    /// <summary>
    /// The order is that of the buttons in the bar; the first wearer with a matching item is shown
    /// when the menu opens.
    /// </summary>
    private static readonly CompanionType[] Wearers =
        [CompanionType.None, CompanionType.Vida, CompanionType.Reza, CompanionType.Dozozizaz, CompanionType.Doll];

    private (DragDropArea Area, int Slot, Item Item) _tapped;
    private List<(CompanionType Wearer, Item Item)> _worn = [];
    /// <summary>
    /// Index into _worn. It is 0 after opening, even when _worn is empty.
    /// </summary>
    private int _chosen;

    public static bool IsVisible => Instance is { Node.ActiveSelf: true };

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static OwnPlayer Own => Model.Players.Own;
    /// <summary>
    /// Goods in a shop are not owned yet, and an item from no area has no place to be moved from.
    /// </summary>
    private bool AreItemsSwappable => _tapped.Area is not (DragDropArea.None or DragDropArea.WeaponShop or DragDropArea.MagicShop);

    /// <param name="area">None for an item that is only looked at, such as a reward.</param>
    public static void Open(DragDropArea area, int slot, Item item) => Instance?.Show(area, slot, item);

    /// <summary>The screen below gets the bar at the foot back.</summary>
    public static void Close()
    {
        // Without this, a call while the menu is hidden would refocus the screen below for
        // nothing. The dialog is refocused after the screen, so that it has the last word.
        if (!IsVisible) return;
        Instance!.Shown = false;
        ScreenHelper.RefocusScreen(ScreenManager.Instance?.CurrentScreen);
        ScreenHelper.RefocusScreen(ScreenManager.Instance?.CurrentDialog);
    }

    protected override void OnHidden()
    {
        // The focus is given up only while it is still here; another area that has taken it
        // meanwhile keeps it.
        if (GameLoop.Current.Focus.Area == Node) GameLoop.Current.Focus.Area = null;
    }

    private void Show(DragDropArea area, int slot, Item item)
    {
        // The order counts: the swap button and SetButton read _tapped, SetItemDetails reads
        // _worn, and SetBottomContent does nothing until Shown is true.
        _tapped = (area, slot, item);
        _worn = [.. GetCompareItems(item).Take(MostWearers)];
        _swap.Shown = AreItemsSwappable;
        Shown = true;
        GameLoop.Current.Focus.Area = Node;
        ToolTip.CloseAll();
        SetButton();
        SetItemDetails(0);
    }

    /// <summary>Only the hero himself is offered with two weapons.</summary>
    private static IEnumerable<(CompanionType, Item)> GetCompareItems(Item item) =>
        from wearer in Wearers
        from worn in ItemCompareHelper.GetCompareItems(item, Model, wearer).Take(wearer == CompanionType.None ? 2 : 1)
        where worn.Type != ItemType.None
        select (wearer, worn);

    private void SetItemDetails(int index)
    {
        _chosen = index;
        // With nothing worn to compare, the list is empty and worn becomes null: the tapped item
        // is then described alone and the lower part hidden.
        var (wearer, worn) = _worn.ElementAtOrDefault(index);
        SetClickedItemDetails(worn);
        // The worn item's text is made without a comparison, yet laid out as compared, so that its
        // numbers stand in the same column as those above.
        if (worn != null)
            _bottom.Show(Worn(wearer, worn), worn, ItemToolTipHelper.GetItemInfo(Model, worn, ItemCompareHelper.GetDisplayedClass(Model, wearer),
                showPrice: true, compare: false), isCompared: true);
        ShowLowerPart(worn != null);
        SetBottomContent();
    }

    private void SetClickedItemDetails(Item? compareItem)
    {
        var (area, _, item) = _tapped;
        // Finds nothing for a backpack or shop, and then yields the enum's default value; it is
        // therefore used below only where the area is equipment.
        var wearer = Array.Find(Wearers, type => type.GetDragDropArea() == area);
        string place = area switch
        {
            DragDropArea.Backpack or DragDropArea.FortressChest => LocaProvider.Localize("item_subscreen_hint_backpack"),
            DragDropArea.WeaponShop or DragDropArea.MagicShop => LocaProvider.Localize("item_subscreen_hint_merchandise"),
            _ => area.IsEquipment() ? Worn(wearer, item) : ""
        };
        var calling = area.IsEquipment() && area != DragDropArea.Doll ? ItemCompareHelper.GetDisplayedClass(Model, wearer) : Class.None;
        bool isCompared = compareItem != null;
        _top.Show(place, item, ItemToolTipHelper.GetItemInfo(Model, item, calling, showPrice: true, isCompared, compareItem), isCompared);
    }

    private static string Worn(CompanionType wearer, Item item) =>
        LocaProvider.Localize("item_subscreen_hint_inventory") + GetOwnerName(wearer, item);

    /// <summary>" (name, hand)", as far as there is anybody or any hand to tell it from.</summary>
    private static string GetOwnerName(CompanionType wearer, Item item)
    {
        // The doll is named in any case, the hero only once there are companions to tell him from.
        string name = wearer == CompanionType.Doll ? LocaProvider.Localize("tower_goto_4")
            : !Restrictions.HasCompanions(Model) ? ""
            : wearer == CompanionType.None ? Own.Name : LocaProvider.Localize($"companion_name_{(int)wearer}");
        // Empty parts drop out before joining: name and hand give " (Name, L)", a hand alone "
        // (L)", and neither gives an empty string without brackets.
        string owner = string.Join(", ", new[] { name, HandOf(item) }.Where(part => part.Length > 0));
        return owner.Length == 0 ? "" : " " + $"({owner})".MakeGreen();
    }

    /// <summary>
    /// Only an assassin's own weapons get a letter. A companion's item is not found among the
    /// hero's equipment, so PlaceOf returns -1 and no case fits.
    /// </summary>
    private static string HandOf(Item item) => Own.Character.Class != Class.Assassin ? "" : PlaceOf(item) switch
    {
        Inventory.WeaponIndex => AssassinLeftLabel,
        Inventory.SecondWeaponIndex => AssassinRightLabel,
        _ => ""
    };

    /// <summary>
    /// Compares references, so that of two weapons with equal values the very one shown is found.
    /// Returns -1 when the hero does not wear it.
    /// </summary>
    private static int PlaceOf(Item item) => Array.FindIndex(Own.Inventory.ItemsEquipped, worn => ReferenceEquals(worn, item));

    /// <summary>One or two things that can be done stand here; more are left to the item's menu.</summary>
    private void SetButton()
    {
        var (area, slot, item) = _tapped;
        // All flags are set, so the number of entries depends on the item and its place alone. The
        // patterns below run from the top, and the first that fits wins.
        ContextEntry[] entries = [.. new ItemContextMenuHelper(area, slot, item, ItemContextMenuFlags.All).GetItemActions()];
        var makeRoom = new ContextEntry(LocaProvider.Localize("backpack_full"),
            new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true }.Execute, ColorProvider.FontColors.Red);
        // Without room, ShopOptions yields "buy" with a null action and a second line; that pair
        // must be caught before the case for two entries, which would make two dead buttons of it.
        // Worn items without entries get the same way to the backpack. Three or more entries, or a
        // pair with an equip entry, leave one button that opens the whole menu.
        ShowButtons(entries switch
        {
            [{ EquipItem: not null }] => [new EquipButtonsComponent().Setup(area, slot, item)],
            [var only] => [ButtonOf(new MainButton(), only)],
            [] when area.IsEquipment() => [ButtonOf(new WoodButton(), makeRoom)],
            [{ Action: null }, ..] when area is DragDropArea.WeaponShop or DragDropArea.MagicShop => [ButtonOf(new WoodButton(), makeRoom)],
            [] => [],
            [{ EquipItem: null } left, { EquipItem: null } right] =>
                [ButtonOf(new MainButton(), InTwoLines(left)), ButtonOf(new WoodButton(), InTwoLines(right))],
            _ => [ButtonOf(new MainButton(), new(LocaProvider.Localize("use") + "...", new OpenItemContextMenuAction(area, slot, item).Execute))]
        });
    }

    /// <summary>
    /// Close runs before the entry's action, so a screen or dialog opened by the action comes after
    /// the refocusing. An entry that needs confirmation closes nothing on its first click.
    /// </summary>
    private static WordButton ButtonOf(WordButton button, ContextEntry entry) =>
        ItemContextMenuHelper.SetButtonValues(button, entry, null, Close);

    private static ContextEntry InTwoLines(ContextEntry entry) =>
        entry.Price.Length == 0 ? entry : entry with { Price = "\n" + entry.Price.TrimStart() };

    private void SetBottomContent()
    {
        // Also the callback of LoadContent below, so the menu may have been closed by the time it
        // runs; the bar then belongs to another screen.
        if (!Shown || PanelManager.Instance?.FramePanel is not { } bar) return;
        bar.ClearBottomButtons();
        var sprites = ContentManager.GetContent<CompanionSprites>();
        // The sprites are needed only for wearers other than the hero. With hero items alone the
        // loop never touches them, so a missing set is not loaded.
        if (sprites == null && _worn.Exists(worn => worn.Wearer != CompanionType.None))
        {
            ContentManager.LoadContent(ContentManager.IdentifierHelper(typeof(CompanionSprites)), SetBottomContent);
            return;
        }
        bool hasTwoHands = _worn.Count(worn => worn.Wearer == CompanionType.None) > 1;
        // The chosen item gets a null action, as there is nothing to switch to. Each pass has its
        // own i, so every button keeps its own index.
        foreach (var (i, (wearer, item)) in _worn.Index())
            bar.AddBottomButton(wearer == CompanionType.None ? IconProvider.CharacterIcon : sprites!.Of(wearer),
                i == _chosen ? null : () => SetItemDetails(i), hasTwoHands ? HandOf(item) : "");
    }

    private void SwitchCompareItem(int direction)
    {
        if (_worn.Count < 2) return;
        // Adding the count keeps the remainder from going negative: from 0 with direction -1 and
        // three items, (0 - 1 + 3) % 3 gives 2, the last.
        SetItemDetails((_chosen + direction + _worn.Count) % _worn.Count);
        SlideIn(direction);
    }

    /// <summary>A weapon goes into the very hand that is shown; for all else the server finds the place.</summary>
    private void OnSwapItemsClicked()
    {
        var ((area, slot, item), (wearer, worn)) = (_tapped, _worn[_chosen]);
        // Slots in a move count from 1 while PlaceOf counts from 0, hence the + 1; 0 names no
        // slot. Needs a worn item, since _worn is indexed directly.
        int hand = wearer == CompanionType.None && item.Type == ItemType.Weapon ? PlaceOf(worn) + 1 : 0;
        new MoveItemAction(area, slot, item, wearer.GetDragDropArea(), hand).Execute();
        Close();
    }
}
