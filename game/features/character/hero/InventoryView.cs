/*
 * Shows the worn items of a player, companion or doll in slots around the portrait, one slot for
 * each place of the inventory, with the slot's index equal to the place. SetInventory comes first:
 * it stores wearer and class, on which ShowPlaces, Frame and the art of the empty hand depend.
 * ShowPlaces and HidePlaces only light and darken slots afterwards. Frame runs apart from these
 * and makes items wobble that are missing in the player's album.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// What somebody wears, round his portrait. The player takes his own things off and on here; while he looks at a thing elsewhere, the places
/// where it could go light up.
/// </summary>
internal sealed class InventoryView : Component, IFrameStep
{
    private const float SlotSize = 136, Pitch = 148, Top = 60, HandsTop = 548;
    private const float Left = 54, Right = 758, Middle = 406, MainHand = 332, OtherHand = 480;
    private const int PlacesOfSide = 4;

    private static readonly SKColorF Shadow = new(0, 0, 0, 0.6f);
    // What stands in an empty other hand tells how these fight.
    private static readonly Dictionary<Class, string> Arts = new()
    {
        [Class.Warlock] = "battle_mage_attack_info", [Class.Berserker] = "berserker_rage_attack_popup",
        [Class.DemonHunter] = "demonhunter_revival_potion_info",
        [Class.Druid] = "class_info_8", [Class.Bard] = "bard_instrument_title"
    };

    /// <summary>
    /// The second weapon has the highest place, so its index plus one is the number of slots.
    /// </summary>
    private readonly Slot[] _slots = [.. Enumerable.Range(0, Inventory.SecondWeaponIndex + 1).Select(_ => new Slot(SlotSize))];
    private readonly Hotspot _art = new Hotspot().Hidden();
    private Player? _player;
    private Class _class;

    public InventoryView()
    {
        // The first four places go down the left side and the rest down the right. Place 5 is on
        // the right at 60 + 5 % 4 * 148 = 208.
        for (int place = 0; place < Inventory.WeaponIndex; place++)
            this.With(_slots[place].At(place < PlacesOfSide ? Left : Right, Top + place % PlacesOfSide * Pitch));
        // The main weapon gets no position yet, since SetInventory moves it according to the
        // number of hands.
        this.With(_slots[Inventory.WeaponIndex], _slots[Inventory.SecondWeaponIndex].At(OtherHand, HandsTop));
        foreach (var slot in _slots) slot.Empty.Color = Shadow;
        OtherSlot.DragItem.With(_art.Fill().OnClick(OnShieldProjectileClicked).With(new Icon(Sign.Info, 48).At(SlotSize - 50, 2)));
    }

    private Slot MainSlot => _slots[Inventory.WeaponIndex];
    private Slot OtherSlot => _slots[Inventory.SecondWeaponIndex];

    /// <param name="canDrag">The player may take it off.</param>
    /// <param name="player">Whose it is; nobody for companions and the doll.</param>
    public void SetInventory(Inventory inventory, Class wearer, DragDropArea area, bool canDrag, bool hasTwoHands, Player? player = null)
    {
        (_player, _class) = (player, wearer);
        for (int place = 0; place < _slots.Length; place++)
        {
            var slot = _slots[place];
            // Depends on the class as well as the place; None means that this wearer can put
            // nothing here.
            slot.ItemType = Inventory.Takes(place, wearer);
            slot.Setup(place + 1, inventory.ItemsEquipped.ElementAtOrDefault(place), area, wearer, showPrice: canDrag);
            // Narrows what Setup decided and doesn't replace it: a slot that refuses dragging by
            // itself still does so when canDrag is true.
            slot.DragItem.CanDrag &= canDrag;
            slot.CanDrop = canDrag;
            if (slot.ItemType != ItemType.None)
                ItemSprites.LoadItem(slot.Empty, new ItemIdentifier(slot.ItemType, 1, 1, MakerOf(slot.ItemType, wearer)));
        }
        OtherSlot.Shown = hasTwoHands;
        // With two hands the weapons stand at 332 and 480, one pitch apart; a single one stands
        // between them at (332 + 480) / 2 = 406.
        MainSlot.At(hasTwoHands ? MainHand : Middle, HandsTop);
        // Only for an other hand that is empty and can take nothing. An empty hand that could hold
        // a thing keeps the picture of that kind, loaded in the loop above.
        if (OtherSlot is { Item: null, ItemType: ItemType.None }) ShowArt();
        // The way to the class info is offered for the own player, companions and the doll, while
        // the other hand is empty and the class has an info type.
        _art.Shown = player is null or OwnPlayer && OtherSlot.Item == null && OpenInfoCommand.ConvertClassToInfoType(wearer) != InfoType.None;
    }

    /// <summary>Where a thing could go.</summary>
    public void ShowPlaces(Item thing)
    {
        HidePlaces();
        // A thing that is already worn here has no other place to go, so all slots stay dark.
        if (Array.Exists(_slots, slot => ReferenceEquals(slot.Item, thing))) return;
        // Things bound to a class must suit the wearer. A gem is judged apart from this, by
        // whether the slot holds an item with a socket.
        bool fits = !thing.Type.IsClassSpecific() || thing.IsEquippableByClass(_class);
        foreach (var slot in _slots)
            slot.Highlighted = slot.CanDrop && slot.Node.ActiveSelf
                && (thing.Type == ItemType.Gem ? slot.Item is { HasSocket: true } : fits && slot.ItemType == thing.Type);
    }

    public void HidePlaces()
    {
        foreach (var slot in _slots) slot.Highlighted = false;
    }

    /// <summary>What others wear and the player has never had calls for his album.</summary>
    public void Frame()
    {
        var model = GameModelManager.CurrentGameModel;
        // Wobbling needs a known player other than the own one, an own album and the album helper.
        // Companions and the doll have a null player and so never count as foreign.
        bool isForeign = _player is not (null or OwnPlayer) && model is { Players.Own.HasAlbum: true, Album.HasAlbumHelper: true };
        for (int i = 0; i < _slots.Length; i++)
        {
            bool calls = isForeign && _slots[i].Item is { IsLegendary: false } item && !Album.HasFoundItem(item.Identifier);
            var scale = calls ? Vector3Helper.Wobble(i) : new(1);
            // Written only on a change, as this runs again and again. The scale of 1 also passes
            // here and brings a slot to rest once its item no longer calls.
            if (_slots[i].Rect.Scale != scale) _slots[i].Rect.Scale = scale;
        }
    }

    private void OnShieldProjectileClicked() =>
        new OpenInfoCommand(_player ?? GameModelManager.CurrentGameModel.Players.Own, _class, PopupType.UserTriggered, AccordionState.FirstOpen)
            .Execute();

    /// <summary>
    /// Weapons and armor are drawn in the style of a class that may differ from the wearer's; for
    /// the other kinds Warrior is passed whatever the wearer is.
    /// </summary>
    private static Class MakerOf(ItemType type, Class wearer) => type switch
    {
        ItemType.Weapon => ClassValues.Get(wearer).WeaponClass,
        >= ItemType.Armor and <= ItemType.Belt => ClassValues.Get(wearer).ArmorClass,
        _ => Class.Warrior
    };

    /// <summary>A hand that takes nothing shows what its owner fights with: a spell, an arrow, or his special art.</summary>
    private void ShowArt()
    {
        var tip = OtherSlot.DragItem.ToolTip;
        // The result of this lookup steers the rest: for a class missing in Arts textID is null
        // and the tooltip is switched off.
        tip.Enabled = Arts.TryGetValue(_class, out string? textID);
        // Classes in Arts show their sign. The others show the hit or shot that goes with the main
        // weapon, and fall back to the sign when they hold no weapon.
        if (textID != null)
        {
            (tip.ToolTipTextID, tip.IndexSelection, tip.GetValues) = (textID, null, null);
            OtherSlot.Empty.Sprite = Artwork.Of(Signs.Of(_class));
        }
        else if (MainSlot.Item is not { } weapon) OtherSlot.Empty.Sprite = Artwork.Of(Signs.Of(_class));
        else if (_class == Class.Mage) FightSprites.LoadMageHit(OtherSlot.Empty, weapon.Index);
        else ShotSprites.LoadShot(OtherSlot.Empty, Class.Scout, weapon.Index, weapon.Color);
        // The picture of a hit or shot keeps its full colors, while a sign is darkened to a shadow
        // like the other empty places.
        OtherSlot.Empty.Color = textID == null && MainSlot.Item != null ? SKColors.White : Shadow;
    }
}
