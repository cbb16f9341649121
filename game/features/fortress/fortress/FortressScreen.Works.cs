/*
 * Keeps the building info boxes current and turns finished work into commands. SetBuildingInfo
 * runs on each frame and after each change of resources: it first closes a finished build and a
 * finished gem search, then refreshes the boxes. Show picks what a box tells, with building work
 * before gem mining and gem mining before stores. Finds from the mine come in separately, through
 * OnGemFound and OnUnlockItemFound, and both end in ShowFound.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What goes on in the buildings, and what comes out of them.</summary>
public sealed partial class FortressScreen
{
    private const int Sparkles = 10;

    private void SetBuildingInfo()
    {
        // This runs on each frame, so TryBeginFinishRequest has to agree before the command goes
        // out.
        if (Fortress is { BuildIndex: not BuildingType.None, BuildFinished: true } && TryBeginFinishRequest())
            new FortressFinishBuildCommand(Fortress.BuildIndex).Execute();
        FinishSearch();
        foreach (var (number, box) in BuildingInfoBoxes) Show(box, (BuildingType)number);
    }

    private void Show(BuildingInfoComponent box, BuildingType building)
    {
        // The box under construction is matched first, so a mine being upgraded shows the hammer
        // even if gems are being harvested.
        box.UpgradePossible = Restrictions.CanUpgradeBuilding(Fortress, building);
        if (building == Fortress.BuildIndex)
        {
            (box.Tool, box.InProgress, box.IsWorking) = (ToolType.Hammer, true, true);
            box.SetTimeProgress(Fortress.BuildTimePassed, Fortress.BuildDuration);
        }
        else if (building == BuildingType.GemMine && Fortress.IsHarvestingGems)
        {
            (box.Tool, box.InProgress, box.IsWorking) = (ToolType.Pickaxe, true, true);
            if (Fortress.HarvestingTimeLeft <= 0) box.SetTextID("finished", Sign.Gem);
            else box.SetTimeProgress(Fortress.HarvestingTimePassed, Fortress.HarvestingDuration, Sign.Gem);
        }
        else ShowStore(box, building);
    }

    private void ShowStore(BuildingInfoComponent box, BuildingType building)
    {
        var (tool, resource, amount, max) = building switch
        {
            BuildingType.Academy => (ToolType.Books, ResourceType.XP, Fortress.XPInStoreCalculated, Fortress.XPInStoreMax),
            BuildingType.Quarry => (ToolType.Pickaxe, ResourceType.Stone, Fortress.StoneInStoreCalculated, Fortress.StoneInStoreMax),
            BuildingType.WoodCuttersHut => (ToolType.Axe, ResourceType.Wood, Fortress.WoodInStoreCalculated, Fortress.WoodInStoreMax),
            _ => default
        };
        // A full store stays in progress but stops working: 50 of 50 still shows its bar, while 49
        // of 50 also counts as working.
        box.InProgress = resource != ResourceType.None && Fortress.HasBuilding(building);
        (box.Tool, box.IsWorking) = (tool, box.InProgress && amount < max);
        if (box.InProgress) box.SetProgress(amount, max, resource);
    }

    private void FinishSearch()
    {
        bool isDone = Fortress.IsHarvestingGems && Fortress.HarvestingDuration > 0 && Fortress.HarvestingTimeLeft <= 0
            && Fortress.HasBuilding(BuildingType.GemMine);
        // _triedHarvestingGems lets one attempt through per finished search. Without it a full
        // backpack would raise the floating text on each frame. It falls back to false once the
        // search is no longer done, or when the screen is opened again.
        if (isDone && !_triedHarvestingGems)
        {
            if (GameModel.Players.Own.OwnInventory.InventoryFull)
            {
                _scroller.FocusChild(Mine, immediately: true);
                FloatingTextManager.Create(Mine, LocaProvider.Localize("floating_error_no_backspace_free").MakeRed());
            }
            else new FortressFinishMiningCommand().Execute();
        }
        _triedHarvestingGems = isDone;
    }

    private BuildingComponent Mine => Array.Find(_buildings, building => building.BuildingType == BuildingType.GemMine)!;

    private void OnGemFound(int gemSlotIndex)
    {
        // A slot index outside the backpack yields null, and then nothing is shown.
        if (GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault(gemSlotIndex) is { } gem) ShowFound(gem);
    }

    private void OnUnlockItemFound(Unlock unlock)
    {
        if (ItemHelper.UnlockToItem(unlock) is { } item) ShowFound(item);
    }

    private void ShowFound(Item item)
    {
        _scroller.FocusChild(Mine, immediately: true);
        SoundPlayer.LoadAndPlay(SoundPaths.GemFound, SoundType.Effect);
        ItemSprites.LoadItem(picture =>
        {
            // The picture may arrive after the screen has gone, so visibility is checked here and
            // not before loading.
            if (!Visible) return;
            FloatingTextManager.Create(Mine, picture);
            for (int i = 0; i < Sparkles; i++)
            {
                var aside = new System.Numerics.Vector2(Scatter.Around(0.4f), Scatter.Around(0.3f));
                UIParticleManager.SpawnRisingSparkle(_scene, Mine.Rect.WorldCenter + UIParticleManager.World * aside);
            }
        }, item.Identifier);
    }
}
