/*
 * Supplies the building dialog with what is particular to one fortress building: its picture,
 * running work, commands, report and an optional further dialog. The building comes from
 * Properties, and its state is read from the own fortress at each use, so nothing is stored here.
 * GetHindranceReason decides whether work can begin; CanBuild and GetReport both rest on it. Way
 * decides whether there is a further dialog, and the bottom switch, the own button and its click
 * handler all ask it.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One building of the fortress, and the way to the dialog of its own that some have.</summary>
public sealed class FortressBuildingInfoScreen : ABuildingInfoScreen<FortressBuildingInfoScreenProperties>
{
    public override ScreenType Type => ScreenType.FortressBuildingInfoDialog;

    protected override ContentIdentifier Ground => FortressContentHelper.Meadow;
    protected override ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(Level, Building);
    /// <summary>
    /// The fortress has one BuildIndex, so this is null for each building except the one under
    /// construction.
    /// </summary>
    protected override Construction? Work => Fortress.BuildIndex != Building ? null
        : new(Fortress.BuildTimePassed, Fortress.BuildDuration, Fortress.BuildFinishTime, Costs.FortressBuildSkipCost(GameModel, Building));
    protected override ACommand BuildCommand => new FortressBuildCommand(Building);
    protected override ACommand StopBuildCommand => new FortressStopBuildCommand(Building);
    protected override ACommand FinishBuildCommand => new FortressFinishBuildCommand(Building);

    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private BuildingType Building => Properties.BuildingType;
    private int Level => Fortress.GetBuildingLevel(Building);

    /// <summary>
    /// Null means the building has no further dialog at the moment. Mine, keep and treasury must
    /// have reached level 1; the smithy only must not be under construction.
    /// </summary>
    private (string TextID, Sign Sign, ScreenType Dialog)? Way => Building switch
    {
        BuildingType.GemMine when Level > 0 && !Fortress.IsMineClosedForWorks => ("fort_open_mine", Sign.Gem, ScreenType.MineSearchDialog),
        BuildingType.Fortress when Level > 0 => ("fort_open_hall", Sign.HallOfFame, ScreenType.HallOfKnightsDialog),
        BuildingType.Smithy when Work == null => ("fort_open_smithy", Sign.Hammer, ScreenType.FortressUnitUpgradeDialog),
        BuildingType.Treasury when Level > 0 => ("fort_secret_resource_depot_title", Sign.Lock, ScreenType.SecretResourceDepotDialog),
        _ => null
    };

    /// <summary>
    /// The test for the highest level is needed here as well, because GetHindranceReason also
    /// returns an empty text for a finished building.
    /// </summary>
    public static bool CanBuild(GameModel model, BuildingType building) =>
        !Restrictions.IsMaxedOut(model.Fortresses.Own, building) && GetHindranceReason(model, building).Length == 0;

    /// <summary>Empty when the builders can begin, and when there is nothing left to build.</summary>
    public static string GetHindranceReason(GameModel model, BuildingType building)
    {
        // The first reason that applies wins, so the order decides what the player reads. Someone
        // who lacks both wood and a free builder is told about the cost, and hears of the busy
        // builder only once the cost is covered.
        var fortress = model.Fortresses.Own;
        bool isKeep = building == BuildingType.Fortress;
        if (isKeep && !Restrictions.CanBuildFortress(model)) return LocaProvider.Localize("fort_building_hindrance_own_level_too_low");
        if (Restrictions.IsMaxedOut(fortress, building)) return "";
        // The keep is left out because the other buildings are measured against its level.
        if (!isKeep && !Restrictions.HasFortressLevel(fortress, building, out int needed))
            return LocaProvider.Localize("fort_building_hindrance_fort_level_too_low", needed.ToNumberString());
        if (!Restrictions.HasEnoughResources(fortress, building)) return LocaProvider.Localize("fort_building_hindrance_cost_too_high");
        if (fortress.IsBuilding) return LocaProvider.Localize("fort_building_hindrance_worker_is_busy");
        // When a guard fails, the mine and the smithy fall to the last arm, where IsTraining is
        // false for both, so the result is empty.
        return building switch
        {
            BuildingType.GemMine when fortress is { IsHarvestingGems: true, CanImproveMineWhileSearching: false } =>
                LocaProvider.Localize("fort_building_hindrance_harvesting_gems"),
            BuildingType.Smithy when !Restrictions.CanBuildBlacksmith(fortress) =>
                LocaProvider.Localize("fort_building_hindrance_blacksmith_requirements"),
            _ => IsTraining(fortress, building) ? LocaProvider.Localize("fort_building_hindrance_creating_unit") : ""
        };
    }

    protected override void RegisterEvents() => Listen(Fortress, SetText);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        // Without a Way the comparison with null is false, so the switch appears only for a
        // treasury of level 1 or more.
        if (Way?.Dialog == ScreenType.SecretResourceDepotDialog)
            framePanel.AddBottomSwitch(IconProvider.FortressTreasuryIcon, IconProvider.FortressSecretDepotIcon, DualButton.Side.Left,
                null, OnOwnButtonClicked);
    }

    protected override BuildingReport GetReport()
    {
        // One price record serves both the bill and the building time. A building of level 0 is
        // not reported as maxed out, whatever Restrictions says.
        var price = Fortress.GetFortressPrices(Building);
        return new(FortressLocaHelper.GetBuildingNameTextID(Building), FortressLocaHelper.GetBuildingDescriptionTextID(Building), Level)
        {
            Capabilities = BuildingCapabilities.Describe(GameModel, Building),
            EventText = BuildingCapabilities.DescribeEvent(GameModel, Building),
            IsMaxedOut = Level > 0 && Restrictions.IsMaxedOut(Fortress, Building),
            CanBuild = CanBuild(GameModel, Building),
            Hindrance = GetHindranceReason(GameModel, Building),
            Price = Price.Of(price),
            Seconds = price.Time
        };
    }

    protected override void SetOwnButton()
    {
        OwnButton.Shown = Way != null;
        // Without a Way the button is hidden and simply keeps its former text and sign.
        if (Way is { } way) (OwnButton.TextID, OwnButton.Sign) = (way.TextID, way.Sign);
    }

    protected override void OnOwnButtonClicked()
    {
        // The target is read before Close, so it does not depend on the state of a closed dialog.
        // The depot needs properties of its own, because it is given the fortress screen; the
        // others take none.
        if (Way is not { Dialog: var dialog }) return;
        Close();
        if (dialog == ScreenType.SecretResourceDepotDialog)
            new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(dialog, new(Properties.FortressScreen)).Execute();
        else new OpenDialogAction<NullScreenProperties>(dialog, NullScreenProperties.Properties).Execute();
    }

    /// <summary>
    /// Only the queue of the unit that a building trains holds up work on it: waiting archers block
    /// the archery, but not the barracks.
    /// </summary>
    private static bool IsTraining(OwnFortress fortress, BuildingType building) => building switch
    {
        BuildingType.Archery => fortress.ArchersInQueue > 0,
        BuildingType.Barracks => fortress.SoldiersInQueue > 0,
        BuildingType.MagesTower => fortress.MagesInQueue > 0,
        _ => false
    };
}
