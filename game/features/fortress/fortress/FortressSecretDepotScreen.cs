/*
 * Places one amount selection for wood and one for stone in a dialog and connects them to the
 * model and the server. Each change in the fortress or the resources pushes current amounts and
 * capacities into both through UpdateUI. A confirmed amount comes back through Collect, which
 * sends the request and refreshes the two when the answer arrives.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Brings wood and stone out of the secret depot.</summary>
public sealed class FortressSecretDepotScreen : AHZScreen<FortressSecretResourceDepotScreenProperties>
{
    private readonly FortressSecretDepotAmountSelection _wood, _stone;

    /// <summary>
    /// Both selections share Collect, which tells them apart by the resource they hand over.
    /// </summary>
    public FortressSecretDepotScreen() => (_wood, _stone) = (new(ResourceType.Wood, Collect), new(ResourceType.Stone, Collect));

    public override ScreenType Type => ScreenType.SecretResourceDepotDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override Node BuildLayout() => Dialog.Middle("fort_secret_resource_depot_title",
        [new Paragraph("fort_secret_resource_depot_description"), new Columns(_wood, _stone) { Narrowest = 380 }])
        .About(Sign.Chest).OfScene();

    protected override void RegisterEvents()
    {
        // The same method is registered with both models, and UnregisterEvents has to take it off
        // both again.
        Fortress.Register(UpdateUI);
        GameModel.Ressources.Register(UpdateUI);
    }

    protected override void UnregisterEvents()
    {
        Fortress.Unregister(UpdateUI);
        GameModel.Ressources.Unregister(UpdateUI);
    }

    public override void OnOpenScreen()
    {
        // The figures go in before the reset, because the reset weighs its amount against them. It
        // then clears what was left from an earlier visit.
        UpdateUI();
        _wood.ResetEnteredAmount();
        _stone.ResetEnteredAmount();
    }

    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomButton(IconProvider.FortressTreasuryIcon,
        () => new OpenFortressBuildingInfoDialog(Properties.FortressScreen, BuildingType.Treasury, Fortress.GetBuildingLevel(BuildingType.Treasury))
            .Execute());

    private void UpdateUI()
    {
        var own = GameModel.Ressources;
        _wood.Show((own.SecretWood, Fortress.SecretWoodMax), (own.Wood, Fortress.WoodMax));
        _stone.Show((own.SecretStone, Fortress.SecretStoneMax), (own.Stone, Fortress.StoneMax));
    }

    /// <summary>What has been brought up does not wait in the field for a second click.</summary>
    private void Collect(ResourceType resource, long amount) => Ask(new FortressSecretDepotCollectRequest(resource, amount), response =>
    {
        // Only the side that was collected from is emptied, and only on success; after a failure
        // the amount stays for another try. UpdateUI follows in both cases, as it also gives the
        // collect button its proper state back.
        if (response.Success) (resource == ResourceType.Wood ? _wood : _stone).ResetEnteredAmount();
        UpdateUI();
    });
}
