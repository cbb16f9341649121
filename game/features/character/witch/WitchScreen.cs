/*
 * Keeps the witch's screen in step with the game model. Opening it paints the pictures, shows the
 * hero and the backpack, refreshes everything and lets her speak. After that, each change in a
 * model that RegisterEvents listens to runs Refresh, and SetScreen derives all visible state anew
 * from the shop and the tavern. Frame handles what depends on time: the brewing, the glow and the
 * sparkles on wanted items. The texts, the bar and the voice follow the same few states, tested in
 * the order event, gathering, cooking and the rest.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The witch behind the magic shop. She wants one kind of thing a day for her cauldron, and writes scrolls that enchant what heroes wear.
/// </summary>
public sealed partial class WitchScreen : AInventoryScreen<NullScreenProperties>
{
    private const double SparkleSeconds = 0.5;

    /// <summary>
    /// Game time before which LetWitchItemsSparkle does nothing.
    /// </summary>
    private double _nextSparkle;

    public override ScreenType Type => ScreenType.Witch;
    protected override NavigationSection NavigationSection => NavigationSection.MagicShop;
    protected override string AmbientSound => "witch";
    protected override TutorialCategory Tip => TutorialCategory.Witch;
    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(ShopType.Magic, GameModel)];

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(WitchSprites)), CompanionPortrait.Sprites];

    private MagicShop Shop => GameModel.MagicShop;
    private bool IsWitchEvent => GameModel.Tavern.IsWitchEventAvailable;
    /// <summary>
    /// A next goal of 0 means that there is nothing to gather for. The screen is then neither
    /// gathering nor cooking, and WitchTextID falls through to the last text.
    /// </summary>
    private bool IsGathering => Shop is { Status: Cauldron.Gathering, NextXP: > 0 };
    /// <summary>
    /// Whatever is neither gathering nor done counts as cooking, so a further status would be
    /// treated as cooking too.
    /// </summary>
    private bool IsCooking => Shop.Status is not (Cauldron.Gathering or Cauldron.Done);

    private string WitchTextID => IsWitchEvent ? "witch_no_more_scrolls_event"
        : IsGathering ? "witch_gathering_items"
        : IsCooking ? "witch_cooking"
        : "witch_no_more_scrolls";

    private string WantedName => LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(Shop.TodayItemType));

    protected override void RegisterEvents()
    {
        _kettle.OnStartBrewEvent += OnStartBrew;
        Listen(Shop, Refresh);
        Listen(GameModel.Players.Own.OwnInventory, Refresh);
        Listen(GameModel.Towers.Own, Refresh);
        Listen(GameModel.Ressources, Refresh);
        Listen(GameModel.Tavern, Refresh);
        EventBus.Instance?.OnCompanionChangedEvent += OnCompanionChanged;
    }

    protected override void UnregisterEvents()
    {
        // Takes back the two handlers that were added with +=. The event bus is shared, and a
        // handler left on it would go on calling this screen.
        _kettle.OnStartBrewEvent -= OnStartBrew;
        EventBus.Instance?.OnCompanionChangedEvent -= OnCompanionChanged;
    }

    public override void OnOpenScreen()
    {
        ResetBrewing();
        Paint();
        ShowOwnHero();
        OpenBackpackPanel();
        Refresh();
        // She speaks on opening only. OnRefocusScreen leaves this out, so closing a dialog does
        // not make her start again.
        WitchSoundHelper.PlayVoice(GameModel, WitchTextID);
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel();
        Refresh();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    /// <summary>
    /// The choice of wearer is kept between openings, so it has to be reset here, or the next
    /// player would begin with it.
    /// </summary>
    public override void OnPlayerLogout() => _currentCompanionType = CompanionType.Player;

    public override void Frame()
    {
        base.Frame();
        UpdateBrewing();
        _witchOverlay.Shown = Kettle.IsOffered;
        LetWitchItemsSparkle();
    }

    private void Refresh() => SetScreen(IsWitchEvent);

    private void SetScreen(bool isWitchEvent)
    {
        // Fruits are brewed only when all scrolls are written and the player has pets. The fruit
        // view then takes the place of the first card, and the second card carries her words in
        // landscape.
        bool brews = Shop.Scrolls.Length > 0 && Shop.HasAllScrolls && Restrictions.HasPets(GameModel);
        (_fruitView.Shown, _card.Shown, _card2.Shown) = (brews, !brews, brews && ScreenManager.IsLandscape);
        if (brews) _fruitView.SetFruits(GameModel);
        SetWitchText();
        _fire.Material = isWitchEvent ? _hsvFireMaterial : MaterialProvider.DefaultUI;
        if (isWitchEvent) _wish.Shown = false;
        else SetWantedItem();
        _hint.Text = LocaProvider.Localize(isWitchEvent ? "witch_drop_anything" : IsCooking ? "witch_simmering" : "witch_drop_here", WantedName);
        _fruitHint.Shown = brews;
        _progress.Shown = !brews && (IsGathering || IsCooking);
        // Completion counts in percent, so 45 fills 0.45 of the bar. While she cooks the bar is
        // full, and its text shows the goal on both sides, such as 500 / 500.
        _progress.Value = IsCooking ? 1 : Shop.Completion / 100;
        _progress.Text.Text = $"{(IsCooking ? Shop.NextXP : Shop.XP).ToNumberString()} / {Shop.NextXP.ToNumberString()}";
        // Passing the current wearer changes nobody, but it reads the portrait again and redraws
        // the button and the scrolls with new prices and items.
        OnCompanionChanged(_currentCompanionType);
    }

    private void SetWitchText()
    {
        // The same place in the text takes the time when cooking ends, or else the percentage
        // gathered.
        string detail = IsCooking
            ? TimeLocaHelper.LocalizeListTime(GameModel.Server.ToWallClock(Shop.CookingCompletDate))
            : Shop.Completion.ToNumberStringOptionalDecimals();
        _witchText.Text = _witchText2.Text = LocaProvider.Localize(WitchTextID, CurrentWitchItemLoca(), detail);
    }

    private string CurrentWitchItemLoca() => $"<color=#{WantedInk}>{WantedName}</color>";

    private void SetWantedItem()
    {
        // A type without an example picture hides the whole wish, since the bubble would otherwise
        // show the picture of the fallback.
        bool hasPicture = Examples.ContainsKey(Shop.TodayItemType);
        _wish.Shown = hasPicture;
        if (hasPicture) ItemSprites.LoadItem(_wantedItem, ExampleOf(Shop.TodayItemType));
    }

    private void LetWitchItemsSparkle()
    {
        if (Clock.GameTime < _nextSparkle) return;
        // Counts from now and not from the last due time, so a long pause is followed by one round
        // of sparkles and not by several at once.
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        // The time of the next scroll is written otherwise once its day has come.
        if (IsCooking) SetWitchText();
        if (Shop.Status != Cauldron.Gathering && Shop.NextXP != Cauldron.Done) return;
        var chance = GameLoop.Current.Chance;
        // The slots are copied into an array first, so the walk through the tree is over before
        // any sparkle is spawned.
        foreach (var slot in GameLoop.Current.Scene.Root.GetAllBelow<Slot>().ToArray())
        {
            if (!slot.Node.ActiveInTree || slot.Item is not { } item) continue;
            if (!ItemHelper.IsCurrentWitchItemType(item.Type, item.Coins, GameModel)) continue;
            // Each part lies between -0.35 and 0.35 of the slot. In a slot 100 wide the sparkle
            // appears between 15 and 85.
            var shift = new System.Numerics.Vector2(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f) * SparkleSpread;
            UIParticleManager.SpawnSparkle(slot, slot.Rect.LocalToWorld(slot.Rect.Center + shift * slot.Rect.Size));
        }
    }

    private static void GoToShop() => new OpenShopCommand(ShopType.Magic, shopOnly: true).Execute();
}
