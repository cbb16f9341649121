/*
 * Stands for one building in the underworld scene and supplies its picture, texts and click
 * behaviour to the base class. A click first asks the model whether something can be gathered. If
 * so, the request goes through the screen's Gather, for the time machine with a quest fight to
 * follow; if not, the info dialog opens. The tooltip tells of the store only while the building
 * produces.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building of the underworld. A click brings in what it has made, or tells about it.</summary>
public sealed class UnderworldBuildingComponent(UnderworldScreen screen, UnderworldBuildingType building, BuildingPlace place)
    : ABuildingComponent(UnderworldLocaHelper.GetBuildingNameTextID(building), place)
{
    public UnderworldBuildingType BuildingType => building;
    public override int Number => (int)building;
    public override bool IsBuilding => Underworld.BuildIndex == building;
    public override string CostText => UnderworldLocaHelper.GetBuildCostText(Underworld, building);
    public override ContentIdentifier Plot => UnderworldContentHelper.GetPlot(building);

    private static Underworld Underworld => GameModel.Underworld;

    public override void ShowInfo() => new OpenUnderworldBuildingInfoDialogCommand(building, Level).Execute();

    protected override ContentIdentifier GetPicture(int level) => UnderworldContentHelper.GetBuildingIdentifier(level, building);

    protected override void OnBuildingClicked()
    {
        // Nothing to gather is no dead end: the info dialog opens, and a full storage is announced
        // as well.
        if (!Underworld.CanGather(building))
        {
            if (Underworld.StorageFull(building)) FloatStorageFull();
            ShowInfo();
        }
        else if (building == UnderworldBuildingType.TimeMachine)
            screen.Gather(this,
                new UnderworldGatherCommand(building, new OpenFightScreenCommand(FightType.Quest, FightOrigin.TimeMachine) { UserTriggered = true }));
        else Harvest();
    }

    protected override string GetToolTip()
    {
        // A building at level 0 makes nothing, and one under construction only if it stays open
        // during the works. Otherwise just the state is told, without store figures.
        bool isProducing = Level > 0 && (!IsBuilding || Underworld.IsOpenDuringWorks(building));
        return !isProducing ? TellState() : building switch
        {
            UnderworldBuildingType.GoldPit => TellStore("fort_building_popup_harvesting_gold", Sign.Gold,
                Underworld.GoldInStoreCalculated / Money.SilverOfGold, Underworld.GoldInStoreMax / Money.SilverOfGold),
            UnderworldBuildingType.SoulExtractor =>
                TellStore("fort_building_popup_harvesting_souls", Sign.Soul, Underworld.SoulsInStoreCalculated, Underworld.SoulsInStoreMax),
            UnderworldBuildingType.TimeMachine => $"{TellState()}\n" + LocaProvider.Localize("thirst_for_adventure_caption",
                $"{Underworld.AdventureTimeInStore.ToNumberString()} / {Underworld.AdventureTimeInStoreMax.ToNumberString()}"),
            _ => TellState()
        };
    }

    private void Harvest()
    {
        var tavern = GameModel.Tavern;
        // Sound and amount are fixed before the request, which is meant to empty the store.
        // Whatever isn't the SoulExtractor counts as gold here, so another building that can be
        // gathered would need a case of its own.
        var (sound, amount) = building == UnderworldBuildingType.SoulExtractor
            ? (SoundPaths.HarvestSouls,
                ResourceLocaHelper.LocalizeSouls(WithEvent(Underworld.SoulsInStoreCalculated, tavern.IsUnderworldEvent, SpecialSubEvent.Underworld)))
            : (SoundPaths.HarvestGold, ResourceLocaHelper.LocalizeCoinsIconFirst(
                tavern.IsGoldEvent ? Underworld.GoldInStoreCalculatedGoldEvent : Underworld.GoldInStoreCalculated));
        // When Gather refuses, neither sound nor floating amount may suggest that something was
        // brought in.
        if (!screen.Gather(this, new UnderworldGatherCommand(building))) return;
        SoundPlayer.LoadAndPlay(sound, SoundType.Effect);
        Float(amount);
    }
}
