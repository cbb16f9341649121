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
    // Where the hands are while something else needs their room.
    private const float BesideFace = 229, FaceMiddle = 474, HeightOfFace = 300, SmallHand = 0.72f;
    private const int PlacesOfSide = 4;
    // As long as the tooltip of the item under the pointer takes.
    private const double ToolTipDelaySeconds = 0.35;

    /// <summary>Of what belongs in an empty place.</summary>
    private static readonly SKColorF Ghost = new(1, 1, 1, 0.38f);
    // What stands in an empty other hand tells how these fight.
    private static readonly Dictionary<Class, string> Arts = new()
    {
        [Class.Warlock] = "battle_mage_attack_info", [Class.Berserker] = "berserker_rage_attack_popup",
        [Class.DemonHunter] = "demonhunter_revival_potion_info",
        [Class.Druid] = "class_info_8", [Class.Bard] = "bard_instrument_title"
    };

    private readonly Slot[] _slots = [.. Enumerable.Range(0, Inventory.SecondWeaponIndex + 1).Select(_ => new Slot(SlotSize))];
    private readonly Hotspot _art = new Hotspot().Hidden();
    private Player? _player;
    private Class _class;
    private double _toolTipsDue = double.MaxValue;

    public InventoryView()
    {
        for (int place = 0; place < Inventory.WeaponIndex; place++)
            this.With(_slots[place].At(place < PlacesOfSide ? Left : Right, Top + place % PlacesOfSide * Pitch));
        this.With(MainSlot, OtherSlot);
        OtherSlot.DragItem.With(_art.Fill().OnClick(OnShieldProjectileClicked).With(new Icon(Sign.Info, 48).At(SlotSize - 50, 2)));
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private Slot MainSlot => _slots[Inventory.WeaponIndex];
    private Slot OtherSlot => _slots[Inventory.SecondWeaponIndex];

    /// <summary>What he holds is shown smaller beside his face, and the room below his name is free.</summary>
    public bool HoldsHandsUp
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            PlaceHands();
        }
    }

    /// <param name="canDrag">The player may take it off.</param>
    public void SetInventory(Player player, bool canDrag)
    {
        (_player, _class) = (player, player.Character.Class);
        SetItemSlots(player.Inventory, DragDropArea.Inventory, canDrag, showPrice: player is OwnPlayer, hasTwoWeaponSlots: true);
    }

    public void SetInventory(Inventory inventory, CompanionType companion)
    {
        (_player, _class) = (null, ItemCompareHelper.GetDisplayedClass(Model, companion));
        SetItemSlots(inventory, companion.GetDragDropArea(), canDrag: true, showPrice: true, HasTwoWeaponSlots(companion));
    }

    /// <summary>A warrior holds his weapon with both hands when he fights for somebody else.</summary>
    public static bool HasTwoWeaponSlots(CompanionType companion) =>
        companion == CompanionType.Doll ? InventoryHelper.HasDollSecondarySlot(Model.Players.Own.Character.Class) : companion != CompanionType.Vida;

    public void SetGoldenOverlay(bool isGolden)
    {
        foreach (var slot in _slots) slot.IsGolden = isGolden;
    }

    /// <summary>Lights the places where an item could go, and lets what is worn there tell about itself.</summary>
    public void ShowToolTip(Item item)
    {
        HideToolTips();
        if (item.Type == ItemType.Gem) HighlightSocketItems();
        if (item.Type == ItemType.Gem || Array.Exists(_slots, slot => ReferenceEquals(slot.Item, item))) return;
        var displayedClass = _player is null or OwnPlayer ? _class : Model.Players.Own.Character.Class;
        if (item.Type.IsClassSpecific() && !item.IsEquippableByClass(displayedClass)) return;
        foreach (var slot in _slots) slot.Highlighted = slot.Shown && slot.ItemType == item.Type && item.Type != ItemType.None;
        // Upright they would cover the very places that the finger is looking for.
        if (ScreenManager.IsLandscape) _toolTipsDue = Clock.RealTime + ToolTipDelaySeconds;
    }

    public void HighlightSocketItems()
    {
        foreach (var slot in _slots) slot.Highlighted = slot.Item is { HasSocket: true };
    }

    public void HideToolTips()
    {
        _toolTipsDue = double.MaxValue;
        foreach (var slot in _slots) slot.Highlighted = slot.DragItem.ToolTip.ForceShow = false;
    }

    public void Frame()
    {
        if (Clock.RealTime >= _toolTipsDue) OpenToolTips();
        // What others wear and the player has never had calls for his album.
        bool isForeign = _player is not (null or OwnPlayer) && Model is { Players.Own.HasAlbum: true, Album.HasAlbumHelper: true };
        for (int i = 0; i < _slots.Length; i++)
        {
            bool calls = isForeign && _slots[i].Item is { IsLegendary: false } item && !Album.HasFoundItem(item.Identifier);
            var scale = calls ? Vector3Helper.Wobble(i) : new(1);
            if (HoldsHandsUp && i >= Inventory.WeaponIndex) scale *= SmallHand;
            if (_slots[i].Rect.Scale != scale) _slots[i].Rect.Scale = scale;
        }
    }

    protected override void OnHidden() => HideToolTips();

    private void OpenToolTips()
    {
        _toolTipsDue = double.MaxValue;
        if (GameLoop.Current.Pointer.Dragged != null) return;
        foreach (var slot in _slots) slot.DragItem.ToolTip.ForceShow = slot is { Highlighted: true, Item: not null };
    }

    private void SetItemSlots(Inventory inventory, DragDropArea area, bool canDrag, bool showPrice, bool hasTwoWeaponSlots)
    {
        for (int place = 0; place < _slots.Length; place++)
        {
            var slot = _slots[place];
            slot.ItemType = Inventory.Takes(place, _class);
            slot.Setup(place + 1, inventory.ItemsEquipped.ElementAtOrDefault(place), area, _class, showPrice);
            slot.DragItem.CanDrag &= canDrag;
            slot.DragItem.IsBetter &= canDrag;
            (slot.CanDrop, slot.Empty.Color) = (canDrag, Ghost);
            if (slot.ItemType == ItemType.None) continue;
            // The first armour is a barrel and the first helmet a saucepan, so their places show the second one.
            int picture = slot.ItemType is ItemType.Armor or ItemType.Helmet ? 2 : 1;
            ItemSprites.LoadItem(slot.Empty, new ItemIdentifier(slot.ItemType, picture, 1, MakerOf(slot.ItemType, _class)));
        }
        OtherSlot.Shown = hasTwoWeaponSlots;
        PlaceHands();
        if (OtherSlot is { Item: null, ItemType: ItemType.None }) ShowArt();
        _art.Shown = _player is null or OwnPlayer && OtherSlot.Item == null && OpenInfoCommand.ConvertClassToInfoType(_class) != InfoType.None;
        SetupTooltips();
    }

    private void PlaceHands()
    {
        if (HoldsHandsUp)
        {
            MainSlot.Around(FaceMiddle - BesideFace, HeightOfFace, SlotSize);
            OtherSlot.Around(FaceMiddle + BesideFace, HeightOfFace, SlotSize);
            return;
        }
        MainSlot.At(OtherSlot.Shown ? MainHand : Middle, HandsTop);
        OtherSlot.At(OtherHand, HandsTop);
    }

    /// <summary>They open over the portrait, clear of the tooltip of a ware or of a thing in the backpack. Of two weapons one opens below.</summary>
    private void SetupTooltips()
    {
        const float beside = SlotSize / 2 + 12, aside = 1;
        for (int place = 0; place < Inventory.WeaponIndex; place++)
            _slots[place].DragItem.PlaceToolTip(new(place < PlacesOfSide ? beside : -beside, place % PlacesOfSide < 2 ? 0 : aside));
        bool hasTwoWeapons = OtherSlot.ItemType == ItemType.Weapon;
        MainSlot.DragItem.PlaceToolTip(new(hasTwoWeapons ? -aside : 0, beside));
        OtherSlot.DragItem.PlaceToolTip(hasTwoWeapons ? new(-aside, -beside) : new(0, beside));
    }

    private void OnShieldProjectileClicked() =>
        new OpenInfoCommand(_player ?? Model.Players.Own, _class, PopupType.UserTriggered, AccordionState.FirstOpen).Execute();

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
        tip.Enabled = Arts.TryGetValue(_class, out string? textID);
        if (textID != null)
        {
            (tip.ToolTipTextID, tip.IndexSelection, tip.GetValues) = (textID, null, null);
            OtherSlot.Empty.Sprite = Artwork.Of(Signs.Of(_class));
        }
        else if (MainSlot.Item is not { } weapon) OtherSlot.Empty.Sprite = Artwork.Of(Signs.Of(_class));
        else if (_class == Class.Mage) FightSprites.LoadMageHit(OtherSlot.Empty, weapon.Index);
        else ShotSprites.LoadShot(OtherSlot.Empty, Class.Scout, weapon.Index, weapon.Color);
        OtherSlot.Empty.Color = textID == null && MainSlot.Item != null ? SKColors.White : Ghost;
    }
}
