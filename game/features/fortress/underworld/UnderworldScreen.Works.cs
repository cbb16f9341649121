/*
 * Keeps the info boxes over the underworld buildings in step with the model. SetBuildingInfo first
 * asks for a finished construction to be completed, then lets Show fill each box with either the
 * progress of the works or the contents of the store.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What goes on in the buildings.</summary>
public sealed partial class UnderworldScreen
{
    private void SetBuildingInfo()
    {
        // TryBeginFinishRequest stands last so that it is only called when a construction is
        // really finished; if it refuses, no command is sent.
        if (Underworld is { BuildIndex: not UnderworldBuildingType.None, BuildFinished: true } && TryBeginFinishRequest())
            new UnderworldFinishBuildCommand(Underworld.BuildIndex).Execute();
        foreach (var (number, box) in BuildingInfoBoxes) Show(box, (UnderworldBuildingType)number);
    }

    private void Show(BuildingInfoComponent box, UnderworldBuildingType building)
    {
        box.UpgradePossible = Restrictions.CanUpgradeBuilding(Underworld, building);
        // Construction takes precedence: the box shows the time of the works and returns before
        // the store is looked at.
        if (building == Underworld.BuildIndex)
        {
            (box.Tool, box.InProgress, box.IsWorking) = (ToolType.Hammer, true, true);
            box.SetTimeProgress(Underworld.BuildTimePassed, Underworld.BuildDuration);
            return;
        }
        // Buildings without a store get the default tuple, which relies on None being the zero
        // value of the resource type.
        var (tool, resource, amount, max) = building switch
        {
            UnderworldBuildingType.TimeMachine =>
                (ToolType.None, UnderworldResourceType.AdventureTime, Underworld.AdventureTimeInStore, Underworld.AdventureTimeInStoreMax),
            UnderworldBuildingType.SoulExtractor =>
                (ToolType.Scythe, UnderworldResourceType.Souls, Underworld.SoulsInStoreCalculated, Underworld.SoulsInStoreMax),
            UnderworldBuildingType.GoldPit =>
                (ToolType.Pickaxe, UnderworldResourceType.Gold, Underworld.GoldInStoreCalculated, Underworld.GoldInStoreMax),
            _ => default
        };
        // A store appears only once the building stands. At 50 of 50 the progress stays visible,
        // but IsWorking turns false because nothing more fits in.
        box.InProgress = resource != UnderworldResourceType.None && Underworld.HasBuilding(building);
        (box.Tool, box.IsWorking) = (tool, box.InProgress && amount < max);
        if (box.InProgress) box.SetProgress(amount, max, resource);
    }
}
