/*
 * Joins a wood panel and a stone panel to the game model. Changes in the fortress or the resources
 * run UpdateUI, which hands fresh storage values to the panels, and they check and draw
 * themselves. A panel's collect event becomes a request, and a successful answer clears that
 * panel. In portrait mode the screen borrows the resource bars of the fortress screen while it is
 * open and gives them back on closing.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Brings wood and stone out of the secret depot.</summary>
public sealed class FortressSecretDepotScreen : AHZScreen<FortressSecretResourceDepotScreenProperties>
{
    public override ScreenType Type => ScreenType.SecretResourceDepotDialog;
    public FortressSecretDepotAmountSelection WoodPanel { get; } = new(ResourceType.Wood);
    public FortressSecretDepotAmountSelection StonePanel { get; } = new(ResourceType.Stone);
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override Node BuildLayout() => Dialog.Middle("fort_secret_resource_depot_title",
            [new Paragraph("fort_secret_resource_depot_description"), new Columns(WoodPanel, StonePanel) { Narrowest = 380 }])
        .About(new PictureFrame(new Image(Artwork.Get("fortress/depot", "picture")))).OfScene();

    protected override void RegisterEvents()
    {
        Listen(Fortress, UpdateUI);
        Listen(GameModel.Ressources, UpdateUI);
        WoodPanel.CollectClickedEvent += Collect;
        StonePanel.CollectClickedEvent += Collect;
    }

    protected override void UnregisterEvents()
    {
        // The panels live as long as the screen, so a handler left behind would make Collect run
        // twice per click after the next registration, with two requests.
        WoodPanel.CollectClickedEvent -= Collect;
        StonePanel.CollectClickedEvent -= Collect;
    }

    public override void OnOpenScreen()
    {
        // The bars must be borrowed before UpdateUI, which fills them through the panels.
        if (ScreenManager.IsPortrait && Properties.FortressScreen is FortressScreen fortress)
        {
            (WoodPanel.PublicBar, StonePanel.PublicBar) = (fortress.WoodResourceBar, fortress.StoneResourceBar);
            WoodPanel.PublicBar.AmountTextDisplayOrigin = StonePanel.PublicBar.AmountTextDisplayOrigin = BarType.Secondary;
        }
        UpdateUI();
        // UpdateUI keeps the typed amount, so what was left from an earlier opening has to be
        // cleared here.
        WoodPanel.ResetEnteredAmount();
        StonePanel.ResetEnteredAmount();
    }

    public override void OnCloseScreen()
    {
        foreach (var panel in (ReadOnlySpan<FortressSecretDepotAmountSelection>)[WoodPanel, StonePanel])
        {
            // The borrowed bars still belong to the fortress screen, so the preview is taken off
            // them.
            if (panel.PublicBar is { } bar) (bar.SecondaryAmount, bar.AmountTextDisplayOrigin) = (0, BarType.Primary);
            // Without this, a later storage update would go on writing into the borrowed bar.
            panel.PublicBar = null;
        }
    }

    protected override void SetBottomContent(FramePanel framePanel) =>
        framePanel.AddBottomSwitch(IconProvider.FortressTreasuryIcon, IconProvider.FortressSecretDepotIcon, DualButton.Side.Right,
            OpenTreasury, null);

    private void OpenTreasury() =>
        new OpenFortressBuildingInfoDialog(Properties.FortressScreen, BuildingType.Treasury, Fortress.GetBuildingLevel(BuildingType.Treasury))
            .Execute();

    private void UpdateUI()
    {
        // This may run while somebody is typing. The amount survives unless the secret store is
        // now empty or the public one full.
        var own = GameModel.Ressources;
        (WoodPanel.SecretStorage, WoodPanel.PublicStorage) = ((own.SecretWood, Fortress.SecretWoodMax), (own.Wood, Fortress.WoodMax));
        (StonePanel.SecretStorage, StonePanel.PublicStorage) = ((own.SecretStone, Fortress.SecretStoneMax), (own.Stone, Fortress.StoneMax));
    }

    /// <summary>What has been brought up does not wait in the field for a second click.</summary>
    private void Collect(ResourceType resource, long amount) => AskAbout(resource, new FortressSecretDepotCollectRequest(resource, amount)
    {
        ResponseAction = response =>
        {
            // The answer may come after the screen has been hidden. After a failure the amount
            // stays in the field for another try.
            if (response.Success && Visible) (resource == ResourceType.Wood ? WoodPanel : StonePanel).ResetEnteredAmount();
        }
    });
}
