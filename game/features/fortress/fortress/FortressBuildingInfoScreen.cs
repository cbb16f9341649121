using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One building of the fortress: what it does, what it could do, and what that costs.</summary>
public sealed partial class FortressBuildingInfoScreen : AHZScreen<FortressBuildingInfoScreenProperties>
{
    public override ScreenType Type => ScreenType.FortressBuildingInfoDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Picture];

    private ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(Level, Building);
    private BuildingType Building => Properties.BuildingType;
    // It may grow while somebody reads about it.
    private int Level => Fortress.GetBuildingLevel(Building);
    private bool IsBuilt => Level > 0;
    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private bool IsBuilding => Fortress.BuildIndex == Building;
    private int SkipCost => Costs.FortressBuildSkipCost(GameModel, Building);

    /// <summary>Some buildings have a counter of their own.</summary>
    private (string TextID, ScreenType Screen)? Way => Building switch
    {
        BuildingType.GemMine when IsBuilt && !Fortress.IsMineClosedForWorks => ("fort_open_mine", ScreenType.MineSearchDialog),
        BuildingType.Fortress when IsBuilt => ("fort_open_hall", ScreenType.HallOfKnightsDialog),
        BuildingType.Smithy when IsBuilt && !IsBuilding => ("fort_open_smithy", ScreenType.FortressUnitUpgradeDialog),
        BuildingType.Treasury when IsBuilt => ("fort_secret_resource_depot_title", ScreenType.SecretResourceDepotDialog),
        _ => null
    };

    protected override void RegisterEvents() => Fortress.Register(OnOpenScreen);
    protected override void UnregisterEvents() => Fortress.Unregister(OnOpenScreen);

    public override void OnOpenScreen()
    {
        string name = LocaProvider.Localize(FortressLocaHelper.GetBuildingNameTextID(Building));
        _title.Text.Text = IsBuilt ? LocaProvider.Localize("fort_building_title", name, Level.ToNumberString()) : name;
        _picture.Show(Picture);
        SetText();
    }

    public override void OnRefocusScreen() => OnOpenScreen();

    private void SetText()
    {
        _description.TextID = FortressLocaHelper.GetBuildingDescriptionTextID(Building);
        _capabilities.Text = BuildingCapabilities.Describe(GameModel, Building);
        ShowCosts();
        bool canBuild = BuildingHindrance.CanBuild(GameModel, Building);
        var hindrance = IsBuilding ? null : BuildingHindrance.Of(GameModel, Building);
        _hindrance.Text = hindrance is { } reason ? LocaProvider.Localize(reason.TextID, reason.Value.ToNumberString()) : "";
        _build.Show(IsBuilt ? "improve" : "build", "");
        _build.Shown = canBuild;
        _stop.Shown = IsBuilding;
        _finish.Shown = IsBuilding;
        _close.Shown = !canBuild && !IsBuilding;
        (_finish.TextID, _finish.Price, _finish.NeedsConfirmation) = ("finish_paid", Price.Mushrooms(SkipCost), SkipCost > 0);
        _way.Shown = Way != null;
        if (Way is { } way) _way.TextID = way.TextID;
    }

    private void ShowCosts()
    {
        bool isMaxedOut = Restrictions.IsMaxedOut(Fortress, Building);
        var price = Fortress.GetFortressPrices(Building);
        _bill.Shown = !isMaxedOut;
        _bill.Heading.Text = LocaProvider.Localize(IsBuilding ? "fort_level_paid" : "fort_level_costs", (Level + 1).ToNumberString());
        _costs.Price = IsBuilding ? Price.Of(price).NotOwed : Price.Of(price);
        _build.Price = Price.Time(price.Time);
        _progress.Shown = isMaxedOut || !BuildingHindrance.CanBuild(GameModel, Building);
        _progress.Text = isMaxedOut ? LocaProvider.Localize("maximum_level_reached")
            : IsBuilding ? LocaProvider.Localize("fort_ready_at", FortressLocaHelper.GetFinishText(GameModel, Fortress.BuildFinishTime))
            : LocaProvider.Localize("duration_label", $"{_build.Price}");
    }

    private void OnBuildClicked()
    {
        OnCloseClicked();
        SoundPlayer.LoadAndPlay(SoundPaths.BuildingStart, SoundType.Effect);
        new FortressBuildCommand(Building).Execute();
    }

    private void OnStopBuildClicked()
    {
        var building = Building;
        OnCloseClicked();
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "build_cancel_confirmation_title", ContentTextID = "build_cancel_confirmation_text", ForceShowCancelButton = true,
            Sign = Sign.Hammer,
            OkTextID = "fort_stop_building", Destroys = true,
            OKAction = () =>
            {
                SoundPlayer.LoadAndPlay(SoundPaths.BuildingCancel, SoundType.Effect);
                new FortressStopBuildCommand(building).Execute();
            }
        }).Execute();
    }

    private void OnFinishBuildClicked()
    {
        OnCloseClicked();
        SoundPlayer.LoadAndPlay(SoundPaths.BuildingFinish, SoundType.Effect);
        new FortressFinishBuildCommand(Building).Execute();
    }

    private void OnWayClicked()
    {
        if (Way is not { } way) return;
        OnCloseClicked();
        if (way.Screen == ScreenType.SecretResourceDepotDialog)
            new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(way.Screen,
                new FortressSecretResourceDepotScreenProperties(Properties.FortressScreen)).Execute();
        else new OpenDialogAction<NullScreenProperties>(way.Screen, NullScreenProperties.Properties).Execute();
    }
}
