namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The numbers of a pet, and its habitat. Upright this is a page of its own, which has the nest too.</summary>
public sealed partial class CharacterStatsScreen
{
    private PetPage? _petPage;

    /// <summary>Upright, the way back leads to the other pets.</summary>
    public override ACommand? AfterCloseClickedAction =>
        ShowsPet && ScreenManager.IsPortrait ? new OpenPetsCommand(Properties.Pet) : base.AfterCloseClickedAction;

    private bool ShowsPet => Properties is { Mode: CharacterScreenMode.Pets };

    public void SetPet(Pet pet)
    {
        Properties.Pet = pet;
        OnPetsChanged();
    }

    /// <summary>The page is built when it is first needed.</summary>
    private void OnPetsChanged()
    {
        if (ShowsPet && _petPage == null) _pane.Node.Parent!.AddChild(_petPage = new PetPage(SetPet));
        _petPage?.Shown = ShowsPet;
        if (ShowsPet && Properties.Pet is { } pet) _petPage!.SetPet(pet);
    }

    private void ShowWhoEats(Item item)
    {
        if (ShowsPet) _petPage?.ShowWhoEats(item);
    }

    private void SetPetsBottomContent(FramePanel bar)
    {
        bar.AddBottomSwitch(IconProvider.StableIcon, IconProvider.PetIcon, DualButton.Side.Right, new OpenStableCommand(forceStable: true).Execute,
            () => new OpenPetsCommand(Properties.Pet).Execute());
        bar.AddBottomButton(IconProvider.PetOpponentAttackIcon, () => new OpenPetsCommand(Properties.Pet, showPortraitAttackOverlay: true).Execute());
        bar.AddBottomButton(IconProvider.AttributesIcon, null);
    }
}
