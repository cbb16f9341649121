/*
 * Connects one building of the fortress with the player's clicks and tooltips. A click is tried as
 * a harvest first, then as a look into a running gem search, and otherwise opens the building's
 * dialog. Harvest sends the gather command through the screen and gives sound and floating text
 * only if that was accepted. Level and building state come from the current fortress, not from
 * copies kept here.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building of the fortress. A click brings in what it has made, or tells about it.</summary>
public sealed class BuildingComponent(FortressScreen screen, BuildingType building, BuildingPlace place)
    : ABuildingComponent(FortressLocaHelper.GetBuildingNameTextID(building), place)
{
    public BuildingType BuildingType => building;
    public override int Number => (int)building;
    /// <summary>
    /// The fortress has a single BuildIndex, so at most one building is under construction at a
    /// time.
    /// </summary>
    public override bool IsBuilding => Fortress.BuildIndex == building;
    public override string CostText => FortressLocaHelper.GetBuildCostText(Fortress, building);
    public override ContentIdentifier Plot => FortressContentHelper.GetPlot(building);

    private static OwnFortress Fortress => GameModel.Fortresses.Own;

    public override void ShowInfo() => new OpenFortressBuildingInfoDialog(screen, building, Level).Execute();

    protected override ContentIdentifier GetPicture(int level) => FortressContentHelper.GetBuildingIdentifier(level, building, screen.IsNight);

    protected override void OnBuildingClicked()
    {
        if (Fortress.CanGather(building)) Harvest();
        else if (building == BuildingType.GemMine && Fortress.IsHarvestingGems)
            new OpenDialogAction<NullScreenProperties>(ScreenType.MineSearchDialog, NullScreenProperties.Properties).Execute();
        else
        {
            // This point is reached only when gathering was refused, so a full storage is
            // mentioned here, and the dialog opens all the same.
            if (Fortress.StorageFull(building)) FloatStorageFull();
            ShowInfo();
        }
    }

    /// <summary>
    /// Construction or an empty site comes before the store: an Academy being enlarged tells its
    /// state, not its experience.
    /// </summary>
    protected override string GetToolTip() => IsBuilding || Level == 0 ? TellState() : building switch
    {
        BuildingType.Academy => TellStore("fort_building_popup_harvesting_exp", Sign.Experience, Fortress.XPInStoreCalculated, Fortress.XPInStoreMax),
        BuildingType.Quarry =>
            TellStore("fort_building_popup_harvesting_stone", Sign.Stone, Fortress.StoneInStoreCalculated, Fortress.StoneInStoreMax),
        BuildingType.WoodCuttersHut =>
            TellStore("fort_building_popup_harvesting_wood", Sign.Wood, Fortress.WoodInStoreCalculated, Fortress.WoodInStoreMax),
        _ => TellState()
    };

    private void Harvest()
    {
        // The amounts are read before the command goes out, so the floating text tells what lay in
        // the store at the click. Experience is worked out for any building but used only for the
        // Academy.
        long experience = WithEvent(Fortress.XPInStoreCalculated, GameModel.Tavern.IsXPEvent, SpecialSubEvent.XP);
        // The last arm stands for the WoodCuttersHut. Another building that could be gathered
        // would sound and read as wood until it got its own arm.
        var (sound, amount) = building switch
        {
            BuildingType.Academy => (SoundPaths.HarvestExperience, ResourceLocaHelper.LocalizeXP(experience)),
            BuildingType.Quarry => (SoundPaths.HarvestStone, ResourceLocaHelper.LocalizeStoneSmall(Fortress.StoneInStoreCalculated)),
            _ => (SoundPaths.HarvestWood, ResourceLocaHelper.LocalizeWoodSmall(Fortress.WoodInStoreCalculated))
        };
        if (!screen.Gather(this, new FortressGatherCommand(building))) return;
        SoundPlayer.LoadAndPlay(sound, SoundType.Effect);
        Float(amount);
        if (building == BuildingType.Academy)
            HZAnalyticsHelper.XPGainedEvent(XPSourceType.Academy, GameModel.Players.Own.Character.Level, experience);
    }
}
