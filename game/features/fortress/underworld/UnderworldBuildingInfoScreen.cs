/*
 * Fills the common building dialog with the data of one underworld building: its picture, report,
 * running work and the commands to build, stop and finish. The base class asks for these through
 * overrides, which read the model anew each time by way of Building and Level. The time machine
 * also gets an extra button that fills it for a mushroom. GetHindranceReason is static and public,
 * so it can be used without an open dialog.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One building of the underworld. The time machine can be filled here as well.</summary>
public sealed class UnderworldBuildingInfoScreen : ABuildingInfoScreen<UnderworldBuildingInfoScreenProperties>
{
    public override ScreenType Type => ScreenType.UnderworldBuildingInfoDialog;

    protected override ContentIdentifier Ground => UnderworldContentHelper.Ledge;
    protected override ContentIdentifier Picture => UnderworldContentHelper.GetBuildingIdentifier(Level, Building);
    /// <summary>
    /// Null unless this very building is under construction; work on another one doesn't count
    /// here.
    /// </summary>
    protected override Construction? Work => Underworld.BuildIndex != Building ? null
        : new(Underworld.BuildTimePassed, Underworld.BuildDuration, Underworld.BuildFinishTime, Costs.UnderworldBuildSkipCost(GameModel, Building));
    protected override ACommand BuildCommand => new UnderworldBuildCommand(Building);
    protected override ACommand StopBuildCommand => new UnderworldStopBuildCommand(Building);
    protected override ACommand FinishBuildCommand => new UnderworldFinishBuildCommand(Building);

    private Underworld Underworld => GameModel.Underworld;
    private UnderworldBuildingType Building => Properties.UnderworldBuildingType;
    private int Level => Underworld.GetBuildingLevel(Building);

    /// <summary>Empty when the builders can begin, and when there is nothing left to build.</summary>
    public static string GetHindranceReason(Underworld underworld, UnderworldBuildingType building)
    {
        // The checks run from lasting obstacles to passing ones, and only the first that applies
        // is told. A building with nothing left to build leaves at once, so that no later check
        // can name a reason for it.
        if (Restrictions.IsMaxedOut(underworld, building)) return "";
        if (Restrictions.WaitsForAllOthers(underworld, building)) return LocaProvider.Localize("fort_building_hindrance_not_all_maxed_out");
        // The heart is exempt from the demand on its own level. The check also hands back the
        // level needed, which goes into the text.
        if (building != UnderworldBuildingType.HeartOfDarkness && !Restrictions.HasHeartLevel(underworld, building, out int needed))
            return LocaProvider.Localize("fort_building_hindrance_heart_level_too_low", needed.ToNumberString());
        if (!Restrictions.HasEnoughResources(underworld, building)) return LocaProvider.Localize("fort_building_hindrance_cost_too_high");
        // Busy builders come last: who also lacks gold or souls reads about the cost first.
        return underworld.IsBuilding ? LocaProvider.Localize("fort_building_hindrance_worker_is_busy") : "";
    }

    protected override void RegisterEvents() => Listen(Underworld, SetText);
    protected override void UnregisterEvents() { }
    protected override void OnAskingChanged() => SetText();

    protected override BuildingReport GetReport()
    {
        var price = Underworld.GetUnderworldBuildingPrice(Building);
        // CanBuild and Hindrance come from separate checks, so a new building rule has to go into
        // both or the dialog will contradict itself.
        return new(UnderworldLocaHelper.GetBuildingNameTextID(Building), UnderworldLocaHelper.GetBuildingDescriptionTextID(Building), Level)
        {
            Capabilities = UnderworldCapabilities.Describe(GameModel, Building),
            EventText = UnderworldCapabilities.DescribeEvent(GameModel, Building),
            IsMaxedOut = Restrictions.IsMaxedOut(Underworld, Building),
            CanBuild = Restrictions.CanUpgradeBuilding(Underworld, Building),
            Hindrance = GetHindranceReason(Underworld, Building),
            Price = Price.Coins(price.Gold) + Price.Souls(price.Souls),
            Seconds = price.Time
        };
    }

    protected override void SetOwnButton()
    {
        // Filling is offered only for a time machine that stands and isn't being worked on.
        OwnButton.Shown = Building == UnderworldBuildingType.TimeMachine && Level > 0 && Work == null;
        OwnButton.Show("fill_paid", "");
        (OwnButton.Price, OwnButton.Interactable) = (Price.OneMushroom, !IsAsking);
    }

    protected override void OnOwnButtonClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Drink, SoundType.Effect);
        // The amount of 1 has to match the single mushroom shown as the button's price.
        Ask(new UnderworldLoadTimeMachineRequest(coinAmount: 1));
    }
}
