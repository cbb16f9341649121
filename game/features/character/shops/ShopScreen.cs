/*
 * Runs the weapon shop and the magic shop as one screen, with Properties.ShopType deciding between
 * them. Opening greets the player, paints the scene and fills the slots through
 * OnShopInventoryChanged, which runs again when either shop's stock changes. Changed resources
 * refresh the prices, and a new companion refreshes the comparisons. Frame keeps the picture up to
 * date, lets epic wares sparkle and wobbles those missing from the album. Things dropped on the
 * tray go to Sell.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Both item shops: Harnock sells weapons and armour, Zindle jewellery and potions. The forge and the witch are next door.</summary>
public sealed partial class ShopScreen : AInventoryScreen<ShopScreenProperties>
{
    private const int EpicEventLevel = 50, Sayings = 4, FlyingCoins = 6;
    private const float SparkleSeconds = 0.4f, SparkleSpread = 0.7f;

    /// <summary>
    /// The occasion last painted; a difference from Occasion makes Frame repaint.
    /// </summary>
    private (Daytime Time, SpecialSubEvent Events) _painted;
    private double _nextSparkle;
    /// <summary>
    /// The wares and prices last shown, in slot order, kept to tell a real change from a repeated
    /// reply.
    /// </summary>
    private (ItemIdentifier Ware, long Price)[] _shownOffer = [];

    public override ScreenType Type => ScreenType.Shop;
    protected override StagePage UprightPage => StagePage.Right;
    protected override NavigationSection NavigationSection => IsMagic ? NavigationSection.MagicShop : NavigationSection.WeaponShop;
    protected override string AmbientSound => IsMagic ? "magicshop" : "weaponshop";
    protected override TutorialCategory Tip => IsMagic ? TutorialCategory.MagicShop : TutorialCategory.WeaponShop;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(ShopSprites))];
    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(ShopType, GameModel)];

    private ShopType ShopType => Properties.ShopType;
    private bool IsMagic => ShopType == ShopType.Magic;
    /// <summary>
    /// Names the shop as a place for items. The slots are set up with it, and Sell uses it as the
    /// target of the move.
    /// </summary>
    private DragDropArea Area => IsMagic ? DragDropArea.MagicShop : DragDropArea.WeaponShop;
    private (Daytime Time, SpecialSubEvent Events) Occasion => (GameModel.Server.GetDaytime(eventOverride: false), GameModel.Tavern.SpecialSub);
    /// <summary>
    /// The event counts for heroes from level 50 on; at 49 neither shop shows the epic sign.
    /// </summary>
    private bool IsEpicEvent => GameModel.Tavern.IsEpicShopEvent && GameModel.Players.Own.Character.Level >= EpicEventLevel;

    protected override void RegisterEvents()
    {
        Listen(GameModel.MagicShop, OnShopInventoryChanged);
        Listen(GameModel.WeaponShop, OnShopInventoryChanged);
        Listen(GameModel.Ressources, ShowPrices);
        EventBus.Instance?.OnCompanionChangedEvent += OnCompanionChanged;
        EventBus.Instance?.OnActiveItemChangedEvent += OnActiveItemChanged;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnCompanionChangedEvent -= OnCompanionChanged;
        EventBus.Instance?.OnActiveItemChangedEvent -= OnActiveItemChanged;
    }

    public override void OnOpenScreen()
    {
        // A rest cut short by leaving would otherwise keep the button off. It is cleared before
        // OnShopInventoryChanged, which sets the button's state.
        _isNewGoodsButtonHeld = false;
        ShowOwnHero();
        if (!IsMagic) ItemSprites.PreloadClassItems(GameModel.Players.Own.Character.Class);
        ItemSprites.PreloadEquipmentItems();
        ItemSprites.PreloadMiscItems();
        Greet();
        UpdateSprites();
        OnShopInventoryChanged();
        OpenBackpackPanel();
        // Upright, the bar at the foot leads next door, and no hero beside the shop keeps the album up to date.
        _book.Shown = ScreenManager.IsLandscape && IsMagic && Restrictions.WitchUnlocked(GameModel);
        _lever.Shown = ScreenManager.IsLandscape && !IsMagic && Restrictions.BlacksmithUnlocked(GameModel);
        if (ScreenManager.IsPortrait && GameModel.Album is { HasAlbumHelper: true, NeedsUpdate: true }) new PlayerPollScrapbookRequest().Execute();
    }

    public override void OnRefocusScreen() => OpenBackpackPanel();

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void Frame()
    {
        if (_painted != Occasion) UpdateSprites();
        // The time is compared on each frame, but Sparkle moves it 0.4 seconds ahead, so the
        // sparks come at that pace at most.
        if (Clock.GameTime >= _nextSparkle) Sparkle();
        Wobble();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        // Goes through the click handler, so the key gets the same check and the same question
        // about epics.
        if (IsConfirmedFor(NewGoodsButton)) OnNewGoodsClicked();
    }

    private void Greet()
    {
        (_title.Text.TextID, _title.Sign) = IsMagic ? ("shop_magic_name", Sign.MagicShop) : ("shop_weapon_name", Sign.WeaponShop);
        // Next(4) gives 0 to 3, so the key ends in 1 to 4. The magic shop with a roll of 2 takes
        // shop_magic_words_3.
        _words.TextID = $"shop_{(IsMagic ? "magic" : "weapon")}_words_{GameLoop.Current.Chance.Next(Sayings) + 1}";
        // The spoken greeting gives way to a waiting tutorial, while title and words are already
        // set.
        if (GameModel.Tutorial.HasTutorial(Tip)) return;
        var greeting = IsMagic ? new PlayGreetingVoiceAction("zindle", "zindle") : new PlayGreetingVoiceAction("harnock/greeting", "harnock");
        // The last generic greeting is for heroes of the keeper's own class.
        if (GameModel.Players.Own.Character.Class != (IsMagic ? Class.Mage : Class.Warrior) && greeting.GenericVariants > 0)
            greeting.GenericVariants--;
        greeting.Execute();
    }

    private static void OnBookClicked() => new OpenShopCommand(ShopType.Magic).Execute();
    private static void OnLeverClicked() => new OpenShopCommand(ShopType.Weapon).Execute();

    /// <summary>
    /// Handles the stock of both shops but shows that of the open one, so a change next door just
    /// sets up the same wares again.
    /// </summary>
    private void OnShopInventoryChanged()
    {
        var items = IsMagic ? GameModel.MagicShop.Items : GameModel.WeaponShop.Items;
        // Most replies name the same wares again, and must not take away the tooltip that the player is reading.
        (ItemIdentifier, long)[] offer = [.. items.Select(item => (item.Identifier, item.Coins))];
        // Order matters in this comparison, so two wares that trade places also count as a new
        // offer.
        if (!offer.SequenceEqual(_shownOffer)) ToolTip.CloseAll();
        _shownOffer = offer;
        // Slots count from 1 and wares from 0. When the shop has fewer than six items, the
        // remaining slots are set up with null and stay empty.
        foreach (var (i, ware) in _wares.Index()) ware.Slot.Setup(i + 1, items.ElementAtOrDefault(i), Area);
        // Comes after the slots have been set up, so that the prices belong to the new wares.
        ShowPrices();
        SetNewGoodsButtonState();
    }

    private void ShowPrices()
    {
        foreach (var ware in _wares) ware.ShowPrice(GameModel.Ressources);
    }

    /// <summary>
    /// The item is known to be there, because OnDrop passes on things that hold one and can be
    /// dragged. The coins fly once the move has worked.
    /// </summary>
    private void Sell(DraggableItem source) => new MoveItemAction(source.Area, source.SlotNumber, source.Item!, Area)
    {
        MoveAction = () => Flight.Reward(Sign.Gold, _dropSlot, FlyingCoins)
    }.Execute();

    private void OnCompanionChanged(CompanionType companion)
    {
        foreach (var ware in _wares) ware.Slot.CompareAgain();
    }

    private void OnActiveItemChanged(Item? item, DragDropArea origin, int slotNumber)
    {
        // Compares by reference, so an equal twin in another slot is not lit. A null item puts out
        // the highlight everywhere.
        foreach (var ware in _wares) ware.Slot.Highlighted = item != null && ReferenceEquals(ware.Slot.Item, item);
    }

    private void Sparkle()
    {
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        var chance = GameLoop.Current.Chance;
        foreach (var ware in _wares)
        {
            // Plain and empty slots are skipped.
            if (ware.Slot is not { Item: { IsEpic: true } or { IsLegendary: true } } slot) continue;
            // NextSingle minus 0.5 lies between -0.5 and 0.5, and the spread of 0.7 narrows that
            // to 0.35 of the slot's size to either side. In a slot 200 wide a spark is at most 70
            // from the middle.
            var shift = new System.Numerics.Vector2(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f) * SparkleSpread * slot.Rect.Size;
            UIParticleManager.SpawnSparkle(slot, slot.Rect.WorldCenter + shift);
        }
    }

    /// <summary>Wares that the album still lacks call for attention.</summary>
    private void Wobble()
    {
        // Without an album and its helper no ware is marked as missing.
        bool isCollecting = GameModel.Players.Own.HasAlbum && GameModel.Album.HasAlbumHelper;
        for (int i = 0; i < _wares.Length; i++)
        {
            var slot = _wares[i].Slot;
            // Legendary wares are left out even if the album lacks them.
            bool isMissing = isCollecting && slot.Item is { IsLegendary: false } item && !Album.HasFoundItem(item.Identifier);
            // A scale of 1 brings a ware back to rest once it has been found or replaced.
            var scale = isMissing ? Vector3Helper.Wobble(i) : new(1);
            // Runs on each frame, so the scale is written only when it differs.
            if (slot.DragItem.Image.Rect.Scale != scale) slot.DragItem.Image.Rect.Scale = scale;
        }
    }
}
