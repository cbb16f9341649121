using VantorGames.Core.Helper;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Both shops: Harnock sells what cuts and covers, Zindle what glitters and bubbles. Whoever stands next door works for them.</summary>
public sealed partial class ShopScreen : AInventoryScreen<ShopScreenProperties>
{
    private const int EpicEventLevel = 50, Lines = 4, Coins = 6;
    private const double SparkleSeconds = 0.4, AdmiringSeconds = 2, DoubleClickSeconds = 0.5;

    private Daytime? _daytime;
    private double _nextSparkle, _admiredUntil;

    public override ScreenType Type => ScreenType.Shop;
    protected override NavigationSection NavigationSection => IsMagic ? NavigationSection.MagicShop : NavigationSection.WeaponShop;
    protected override string AmbientSound => IsMagic ? "magicshop" : "weaponshop";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(ShopSprites))];

    private bool IsMagic => Properties.ShopType == ShopType.Magic;
    private DragDropArea Area => IsMagic ? DragDropArea.MagicShop : DragDropArea.WeaponShop;
    private Item[] Wares => IsMagic ? GameModel.MagicShop.Items : GameModel.WeaponShop.Items;
    private bool HasAnyEpics => IsMagic ? GameModel.MagicShop.HasAnyEpics : GameModel.WeaponShop.HasAnyEpics;
    private bool IsEpicEvent => GameModel.Tavern.IsEpicShopEvent && GameModel.Players.Own.Character.Level >= EpicEventLevel;
    private TutorialCategory Tutorial => IsMagic ? TutorialCategory.MagicShop : TutorialCategory.WeaponShop;

    protected override void RegisterEvents()
    {
        GameModel.MagicShop.Register(ShowWares);
        GameModel.WeaponShop.Register(ShowWares);
        GameModel.Ressources.Register(ShowWares);
        EventBus.Instance?.OnCompanionChangedEvent += CompareAgain;
        EventBus.Instance?.OnActiveItemChangedEvent += Highlight;
    }

    protected override void UnregisterEvents()
    {
        GameModel.MagicShop.Unregister(ShowWares);
        GameModel.WeaponShop.Unregister(ShowWares);
        GameModel.Ressources.Unregister(ShowWares);
        EventBus.Instance?.OnCompanionChangedEvent -= CompareAgain;
        EventBus.Instance?.OnActiveItemChangedEvent -= Highlight;
    }

    public override void OnOpenScreen()
    {
        var own = GameModel.Players.Own;
        ShowOwnHero();
        if (!IsMagic) ItemSprites.PreloadClassItems(own.Character.Class);
        ItemSprites.PreloadEquipmentItems();
        ItemSprites.PreloadMiscItems();
        _admiredUntil = 0;
        _daytime = null;
        FollowTheSun();
        Greet();
        ShowWares();
        OpenBackpackPanel();
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel();
        ShowWares();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!new ShowTutorialAction(Tutorial).TryExecute())
            new PlayGreetingVoiceAction(IsMagic ? "zindle" : "harnock/greeting", IsMagic ? "zindle" : "harnock").Execute();
    }

    public override void Frame()
    {
        FollowTheSun();
        if (Clock.GameTime >= _nextSparkle) Sparkle();
        Wobble();
        if (_admiredUntil > 0 && Clock.GameTime >= _admiredUntil) ShowRenewal();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) AskForNewWares();
    }

    private void FollowTheSun()
    {
        var now = GameModel.Server.GetDaytime(eventOverride: false);
        if (now == _daytime) return;
        _daytime = now;
        Paint(isNight: now == Daytime.Night);
    }

    /// <summary>Nobody who comes every day hears the same each time.</summary>
    private void Greet()
    {
        _title.Text.TextID = IsMagic ? "shop_magic_name" : "shop_weapon_name";
        _title.Sign = IsMagic ? Sign.MagicShop : Sign.WeaponShop;
        _words.TextID = $"shop_{(IsMagic ? "magic" : "weapon")}_words_{GameLoop.Current.Chance.Next(Lines) + 1}";
        (_nextDoor.TextID, _nextDoor.Sign) = IsMagic ? ("shop_to_witch", Sign.Witch) : ("shop_to_smith", Sign.Smithy);
        _nextDoor.Shown = !ScreenManager.IsPortrait && (IsMagic ? Restrictions.WitchUnlocked(GameModel) : Restrictions.BlacksmithUnlocked(GameModel));
    }

    private void GoNextDoor() => new OpenShopCommand(Properties.ShopType).Execute();

    private void ShowWares()
    {
        var wares = Wares;
        for (int i = 0; i < _wares.Length; i++)
        {
            _wares[i].Shown = i < wares.Length;
            if (i < wares.Length) _wares[i].Show(i + 1, wares[i], Area, GameModel.Ressources);
        }
        ShowRenewal();
    }

    private void ShowRenewal()
    {
        if (Clock.GameTime < _admiredUntil) return;
        _admiredUntil = 0;
        _renew.Price = Price.OneMushroom;
        _renew.Interactable = !IsAsking;
    }

    private void AskForNewWares()
    {
        if (!_renew.IsInteractable) return;
        if (!HasAnyEpics)
        {
            GetNewWares();
            return;
        }
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "shop_reroll_title", ContentTextID = "shop_reroll_text", OkTextID = _renew.TextID, Price = Price.OneMushroom,
            Sign = Sign.Renew,
            ForceShowCancelButton = true, OKAction = GetNewWares
        }).Execute();
    }

    protected override void OnAskingChanged() => ShowRenewal();

    private void GetNewWares() => Ask(new ShopGetNewWaresCommand(Properties.ShopType), response =>
    {
        if (response.Success) Admire();
    });

    /// <summary>The second of two quick clicks must neither pay again nor clear something special away.</summary>
    private void Admire()
    {
        var special = _wares.Where(ware => ware.Slot.Item is { } item && IsSpecial(item)).ToList();
        foreach (var ware in special) FloatingTextManager.CreateLocalized(ware.Slot, "special_item_hint");
        if (special.Count > 0) SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        _admiredUntil = Clock.GameTime + (special.Count > 0 ? AdmiringSeconds : DoubleClickSeconds);
        _renew.Interactable = false;
    }

    private static bool IsSpecial(Item item) => item.Type switch
    {
        ItemType.Key or ItemType.Album or ItemType.Egg or ItemType.Doll => true,
        ItemType.Hourglass => item.Index is 2 or 5,
        _ => item.IsEpic
    };

    private void Sell(DraggableItem thing) => new MoveItemAction(thing.Area, thing.SlotNumber, thing.Item!, Area) { MoveAction = GetPaid }.Execute();

    private void GetPaid() => Flight.Reward(Sign.Gold, _till, Coins);

    private void CompareAgain(CompanionType companion)
    {
        foreach (var ware in _wares) ware.Slot.CompareAgain();
    }

    private void Highlight(Item? item, DragDropArea area, int slotNumber)
    {
        foreach (var ware in _wares) ware.Slot.Highlighted = item != null && ReferenceEquals(ware.Slot.Item, item);
    }

    private void Sparkle()
    {
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        var chance = GameLoop.Current.Chance;
        foreach (var ware in _wares)
            if (ware.Slot is { Item: { IsEpic: true } or { IsLegendary: true } } slot)
                UIParticleManager.SpawnSparkle(slot, slot.Rect.WorldCenter + new System.Numerics.Vector2(Shift(), Shift()));

        float Shift() => (chance.NextSingle() - 0.5f) * 100;
    }

    /// <summary>What the album still lacks calls for attention.</summary>
    private void Wobble()
    {
        bool isCollecting = GameModel.Players.Own.HasAlbum && GameModel.Album.HasAlbumHelper;
        for (int i = 0; i < _wares.Length; i++)
        {
            bool calls = isCollecting && _wares[i].Slot.Item is { IsLegendary: false } item && !Album.HasFoundItem(item.Identifier);
            var scale = calls ? Vector3Helper.Wobble(i) : new(1);
            if (_wares[i].Slot.Rect.Scale != scale) _wares[i].Slot.Rect.Scale = scale;
        }
    }
}
