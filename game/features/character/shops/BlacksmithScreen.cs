using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Next door to the weapon shop things are made better, or made into other things.</summary>
public sealed partial class BlacksmithScreen : AHZScreen<NullScreenProperties>
{
    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Blacksmith;
    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;
    protected override string AmbientSound => "blacksmith";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(BlacksmithSprites))];

    private bool ShowsRunes => Restrictions.HasIdleGame(GameModel) && GameModel.ArenaManager.RunesTotal > 0;

    protected override void RegisterEvents()
    {
        GameModel.Ressources.Register(ShowResources);
        GameModel.Blacksmith.Register(ShowResources);
        EventBus.Instance?.OnActiveItemChangedEvent += LookAt;
    }

    protected override void UnregisterEvents()
    {
        GameModel.Ressources.Unregister(ShowResources);
        GameModel.Blacksmith.Unregister(ShowResources);
        EventBus.Instance?.OnActiveItemChangedEvent -= LookAt;
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomSwitch(IconProvider.WeaponShopIcon, IconProvider.BlacksmithIcon, DualButton.Side.Right,
            new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute, null);
        HeroBar.Add(framePanel, GameModel, hasBackpack: false);
    }

    public override void OnOpenScreen()
    {
        Paint();
        if (!ScreenManager.IsPortrait) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
        OpenBackpack();
        ShowResources();
        Show(null);
    }

    public override void OnRefocusScreen()
    {
        OpenBackpack();
        ShowResources();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!new ShowTutorialAction(TutorialCategory.Blacksmith).TryExecute()) new PlayGreetingVoiceAction("blacksmith", "blacksmith").Execute();
    }

    private static void OpenBackpack()
    {
        if (PanelManager.Instance?.BackpackPanel is not { } backpack) return;
        backpack.ShowRope = true;
        backpack.OpenPanel();
    }

    private void ShowResources()
    {
        (_metal.Amount, _arcane.Amount) = (GameModel.Ressources.Metal.ToNumberString(), GameModel.Ressources.Arcane.ToNumberString());
    }

    private void LookAt(Item? item, DragDropArea area, int slot) => Show(item);

    /// <summary>Two places change with the thing: a gem comes out where a socket would go in.</summary>
    private void Show(Item? item)
    {
        bool hasGem = item is { HasGem: true }, hasRune = ShowsRunes || GameModel.Blacksmith.CanPerformAction(item, BlacksmithAction.SwitchRunes);
        _extract.Shown = hasGem;
        _socket.Shown = !hasGem;
        _runes.Shown = hasRune;
        _look.Shown = !hasRune;
        foreach (var place in new[] { _socket, _extract, _upgrade, _dismantle, _look, _runes }) place.Show(item);
    }

    private static void GoToShop() => new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute();
}
