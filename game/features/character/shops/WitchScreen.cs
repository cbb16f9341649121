/*
 * Runs the witch's screen: it shows what she wants today, how far the cauldron is, which scrolls
 * can be read and which fruits can be brewed. Changes of the shop, inventory, towers or resources
 * call Refresh, which repaints from the model, and a change of companion repaints the scrolls
 * alone. Frame renews the words and the sparkles every half second. The player's acts go out
 * through Read, Take and Brew as requests, and the screen does not change the model itself.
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
    /// Gathering is compared with the status of the shop, Done with both its status and its NextXP.
    /// </summary>
    private const int Gathering = 0, Done = -1;

    private double _nextSparkle;

    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Witch;
    protected override NavigationSection NavigationSection => NavigationSection.MagicShop;
    protected override string AmbientSound => "witch";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(WitchSprites))];

    private MagicShop Shop => GameModel.MagicShop;
    private static CompanionType Wearer => ItemActionHelper.ShownCompanion;

    protected override void RegisterEvents()
    {
        Shop.Register(Refresh);
        GameModel.Players.Own.OwnInventory.Register(Refresh);
        GameModel.Towers.Own.Register(Refresh);
        GameModel.Ressources.Register(Refresh);
        EventBus.Instance?.OnCompanionChangedEvent += ShowScrollsOf;
    }

    /// <summary>
    /// Mirrors RegisterEvents entry by entry. The handlers are named methods, because a lambda
    /// written anew here would not remove the one that was added.
    /// </summary>
    protected override void UnregisterEvents()
    {
        Shop.Unregister(Refresh);
        GameModel.Players.Own.OwnInventory.Unregister(Refresh);
        GameModel.Towers.Own.Unregister(Refresh);
        GameModel.Ressources.Unregister(Refresh);
        EventBus.Instance?.OnCompanionChangedEvent -= ShowScrollsOf;
    }

    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(ShopType.Magic, GameModel)];

    public override void OnOpenScreen()
    {
        Paint();
        ShowOwnHero();
        OpenBackpackPanel();
        Refresh();
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel();
        Refresh();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!new ShowTutorialAction(TutorialCategory.Witch).TryExecute()) new PlayGreetingVoiceAction("witch/greetings", "witch").Execute();
    }

    public override void Frame()
    {
        base.Frame();
        // The first frame passes if the game time has reached zero, as _nextSparkle starts there;
        // after that the rest runs at most once in 0.5 seconds.
        if (Clock.GameTime < _nextSparkle) return;
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        // The cauldron fills and the time passes while one looks.
        ShowWords();
        if (Shop.Status == Gathering || Shop.NextXP == Done) LetWantedThingsSparkle();
    }

    private void Refresh()
    {
        ShowWords();
        ShowScrolls(Wearer);
        // Potions come only after the scrolls: all must be there, the list must not be empty, and
        // the player must have pets. Otherwise the fruit buttons are hidden and the progress bar
        // may take their place.
        bool brews = Shop.HasAllScrolls && Shop.Scrolls.Length > 0 && Restrictions.HasPets(GameModel);
        for (int i = 0; i < _fruits.Length; i++)
        {
            long count = CountFruit((PetType)i);
            _fruits[i].Shown = brews;
            // With 10 fruits the button works, with 9 it does not; Brew checks both conditions
            // again before it asks.
            _fruits[i].Interactable = count >= FruitOfPotion && !IsBrewing;
            _fruitCounts[i].Text = count.ToNumberString();
        }
        _progress.Shown = !brews && Shop.Status == Gathering && Shop.NextXP > 0;
    }

    private void ShowWords()
    {
        string wanted = LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(Shop.TodayItemType));
        // The first match wins: the event hides every other state, then comes the end of
        // gathering, also when the status is still Gathering but NextXP is below 1. Any status
        // besides 0 and -1 counts as cooking and shows the time of completion, shifted by the
        // server's time delta.
        _words.Text = GameModel.Tavern.IsWitchEventAvailable ? LocaProvider.Localize("witch_no_more_scrolls_event")
            : Shop.Status == Done || (Shop.Status == Gathering && Shop.NextXP < 1) ? LocaProvider.Localize("witch_no_more_scrolls", wanted)
            : Shop.Status == Gathering ? LocaProvider.Localize("witch_gathering_items", wanted, Shop.Completion.ToNumberStringOptionalDecimals())
            : LocaProvider.Localize("witch_cooking", "",
                TimeLocaHelper.LocalizeListTime(Server.UnixTimeStampToDateTime(Shop.CookingCompletDate + GameModel.Server.ServerTimeDelta)));
        _progress.Value = Shop.Completion;
        _progress.Text.Text = $"{Shop.XP} / {Shop.NextXP}";
    }

    private void ShowScrollsOf(CompanionType wearer) => ShowScrolls(wearer);

    private void ShowScrolls(CompanionType wearer)
    {
        // Without an active inventory for this wearer the scrolls stay as they were painted
        // before.
        if (PlayerHelper.GetActiveInventory(GameModel, wearer.GetDragDropArea()) is not { } worn) return;
        for (int i = 0; i < _scrolls.Length; i++)
        {
            _scrolls[i].Shown = i < Shop.Scrolls.Length;
            // There are nine buttons but perhaps fewer scrolls: with three, the buttons 3 to 8 are
            // hidden and must not reach into the list.
            if (i >= Shop.Scrolls.Length) continue;
            var type = Shop.Scrolls[i].Type;
            // None and Doll may have any type enchanted; for other wearers only weapon and gloves
            // pass.
            _scrolls[i].Show(Shop.Scrolls[i], worn,
                canWear: wearer is CompanionType.None or CompanionType.Doll || type is ItemType.Weapon or ItemType.Gloves);
        }
    }

    /// <summary>
    /// Gets the number from 1, not the array index. Success only plays a voice here; the scrolls
    /// are repainted through the registered Refresh when the model reports a change.
    /// </summary>
    private void Read(int scroll) => Ask(new WitchEnchantItemCommand(scroll, Wearer.GetDragDropArea(), response =>
    {
        if (response.Success) new PlayVoiceAction("witch/status", "enchanted", variantCount: 0).Execute();
    }));

    private void Take(DraggableItem thing)
    {
        var item = thing.Item!;
        // Fruits have the item indices from 31 on, so 31 becomes fruit 0 and 35 fruit 4. They go
        // to Brew, everything else into the cauldron as an ingredient.
        if (item.IsFruit) Brew((PetType)(item.Index - FirstFruit));
        else
            ItemActionHelper.ThrowIntoCauldron(thing.Area, thing.SlotNumber, response =>
            {
                if (!response.Success) new PlayVoiceAction("witch/status", "ingredient_wrong", variantCount: 0).Execute();
            });
    }

    /// <summary>
    /// Walks through the slots of the open backpack and scatters a sparkle up to about 50 units
    /// around the centre of each wanted item.
    /// </summary>
    private void LetWantedThingsSparkle()
    {
        if (PanelManager.Instance?.BackpackPanel is not { IsShown: true } backpack) return;
        foreach (var slot in backpack.Node.GetAllBelow<Slot>())
            if (slot.Item is { } item && ItemHelper.IsCurrentWitchItemType(item.Type, item.Coins, GameModel))
                UIParticleManager.SpawnSparkle(slot,
                    slot.Rect.LocalToWorld(slot.Rect.Center)
                        + new System.Numerics.Vector2(GameLoop.Current.Chance.Next(-50, 50), GameLoop.Current.Chance.Next(-50, 50)));
    }

    private void Paint()
    {
        // Without the sprites nothing is painted, and the screen still opens; PreloadList names
        // them so that they are loaded beforehand.
        if (ContentManager.GetContent<WitchSprites>() is not { } sprites) return;
        _scene.Picture.Sprite = sprites.Background;
        _fire.Show(sprites.Fire);
        _bubbles.Show(sprites.Bubbles);
        _glow.Sprite = sprites.GlowOverlay;
        _glow.AsPainted();
    }

    private static void GoToShop() => new OpenShopCommand(ShopType.Magic, shopOnly: true).Execute();
}
