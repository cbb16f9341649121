/*
 * Runs the forge screen: it shows the player's metal and splinters and tells the six work slots
 * which item is active. A changed item arrives through the event bus and goes to
 * OnActiveItemChanged, which picks the visible slots and has each describe its work. Opening
 * paints the scene, shows the hero and then takes the same path as coming back, so both start with
 * no active item.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The forge next door to the weapon shop, where items are improved and taken apart. Its dialogs do the work.</summary>
public sealed partial class BlacksmithScreen : AInventoryScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.Blacksmith;
    protected override StagePage UprightPage => StagePage.Right;
    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;
    protected override string AmbientSound => "blacksmith";
    protected override TutorialCategory Tip => TutorialCategory.Blacksmith;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(BlacksmithSprites))];
    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(ShopType.Weapon, GameModel)];

    protected override void RegisterEvents()
    {
        Listen(GameModel.Ressources, UpdateResources);
        EventBus.Instance?.OnActiveItemChangedEvent += OnActiveItemChanged;
    }

    protected override void UnregisterEvents() => EventBus.Instance?.OnActiveItemChangedEvent -= OnActiveItemChanged;

    public override void OnOpenScreen()
    {
        Paint();
        ShowOwnHero();
        // Opening borrows the steps of refocusing: backpack, purses and empty slots.
        OnRefocusScreen();
        new PlayGreetingVoiceAction("blacksmith", "blacksmith").Execute();
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel();
        UpdateResources();
        // No item is at hand after coming back, so the slots return to their inviting words
        // instead of describing an item that a dialog may have changed.
        OnActiveItemChanged(null, DragDropArea.None, 0);
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    private void UpdateResources() =>
        (_metal.Amount, _arcane.Amount) = (GameModel.Ressources.Metal.ToNumberString(), GameModel.Ressources.Arcane.ToNumberString());

    private void OnActiveItemChanged(Item? item, DragDropArea origin, int slotNumber)
    {
        // Runes count only for a player who has both the idle game and at least one rune there.
        bool hasRunes = Restrictions.HasIdleGame(GameModel) && GameModel.ArenaManager.RunesTotal > 0;
        _upgradeSlot.SetForItem(item, GameModel);
        _dismantleSlot.SetForItem(item, GameModel);
        // An item with a gem can only have it taken out, so extraction replaces the socket. With
        // no item the socket shows.
        ShowOneOf(_extractSlot, _socketSlot, showsFirst: item is { HasGem: true });
        // A player without runes of his own still sees the rune slot while the item at hand can be
        // dropped there. Only the visible slot of a pair is refreshed; the hidden one keeps old
        // words until its turn.
        ShowOneOf(_switchRunesSlot, _changeLookSlot, showsFirst: hasRunes || _switchRunesSlot.CanDrop(item));
        _actionHint.Shown = item != null && ScreenManager.IsLandscape;
        // In portrait the tooltips would cover the slots, so they are lifted above the panel.
        if (item != null && ScreenManager.IsPortrait) PanelManager.Instance?.BackpackPanel.LiftToolTipsAbove(_works.Rect);

        // Two works share one place.
        void ShowOneOf(BlacksmithSlot first, BlacksmithSlot second, bool showsFirst)
        {
            (first.Shown, second.Shown) = (showsFirst, !showsFirst);
            (showsFirst ? first : second).SetForItem(item, GameModel);
        }
    }

    private static void GoToShop() => new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute();
}
