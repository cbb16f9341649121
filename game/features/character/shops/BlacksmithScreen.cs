/*
 * Runs the forge screen: it shows the player's resources and offers the kinds of work that suit
 * the thing being looked at. A change of the active item arrives through the event bus at LookAt,
 * and Show then updates the places. Changes of the resources or of the smith go to ShowResources.
 * Opening paints the scene, opens the backpack and starts with no thing selected.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Next door to the weapon shop things are made better, or made into other things.</summary>
public sealed partial class BlacksmithScreen : AInventoryScreen<NullScreenProperties>
{
    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Blacksmith;
    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;
    protected override string AmbientSound => "blacksmith";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(BlacksmithSprites))];

    /// <summary>
    /// Needs both the idle game and at least one rune, so a player with 0 runes sees the place for
    /// looks unless the thing itself allows a swap.
    /// </summary>
    private bool ShowsRunes => Restrictions.HasIdleGame(GameModel) && GameModel.ArenaManager.RunesTotal > 0;

    protected override void RegisterEvents()
    {
        GameModel.Ressources.Register(ShowResources);
        GameModel.Blacksmith.Register(ShowResources);
        EventBus.Instance?.OnActiveItemChangedEvent += LookAt;
    }

    /// <summary>
    /// Has to mirror RegisterEvents. A handler left behind would go on updating this screen after
    /// it was unregistered.
    /// </summary>
    protected override void UnregisterEvents()
    {
        GameModel.Ressources.Unregister(ShowResources);
        GameModel.Blacksmith.Unregister(ShowResources);
        EventBus.Instance?.OnActiveItemChangedEvent -= LookAt;
    }

    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(ShopType.Weapon, GameModel)];

    public override void OnOpenScreen()
    {
        Paint();
        ShowOwnHero();
        OpenBackpackPanel();
        ShowResources();
        Show(null);
    }

    /// <summary>
    /// The selected thing is left alone here, unlike on opening.
    /// </summary>
    public override void OnRefocusScreen()
    {
        OpenBackpackPanel();
        ShowResources();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // The greeting is spoken when no tutorial was started, so the two do not talk over each
        // other.
        if (!new ShowTutorialAction(TutorialCategory.Blacksmith).TryExecute()) new PlayGreetingVoiceAction("blacksmith", "blacksmith").Execute();
    }

    private void ShowResources()
    {
        (_metal.Amount, _arcane.Amount) = (GameModel.Ressources.Metal.ToNumberString(), GameModel.Ressources.Arcane.ToNumberString());
    }

    private void LookAt(Item? item, DragDropArea area, int slot) => Show(item);

    /// <summary>Two places change with the thing: a gem comes out where a socket would go in.</summary>
    private void Show(Item? item)
    {
        // With no item hasGem is false, so the socket place is shown and the extract place hidden.
        bool hasGem = item is { HasGem: true }, hasRune = ShowsRunes || GameModel.Blacksmith.CanPerformAction(item, BlacksmithAction.SwitchRunes);
        _extract.Shown = hasGem;
        _socket.Shown = !hasGem;
        _runes.Shown = hasRune;
        _look.Shown = !hasRune;
        // Hidden places get the thing as well, so none of them holds on to an earlier one.
        foreach (var place in new[] { _socket, _extract, _upgrade, _dismantle, _look, _runes }) place.Show(item);
    }

    private static void GoToShop() => new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute();
}
