namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What goes on in the buildings, and what comes out of them.</summary>
public sealed partial class FortressScreen
{
    private const int Sparkles = 10;

    private void SetBuildingInfo()
    {
        FinishBuilding();
        FinishSearch();
        foreach (var (number, box) in BuildingInfoBoxes) Show(box, (BuildingType)number);
    }

    private void Show(BuildingInfoComponent box, BuildingType building)
    {
        box.UpgradePossible = Restrictions.CanUpgradeBuilding(Fortress, building);
        bool isWorked = true;
        if (building == Fortress.BuildIndex)
        {
            box.Tool = ToolType.Hammer;
            box.SetTimeProgress(Fortress.BuildTimePassed, Fortress.BuildDuration);
        }
        else if (building == BuildingType.GemMine && Fortress.IsHarvestingGems)
        {
            box.Tool = ToolType.Pickaxe;
            if (Fortress.HarvestingTimeLeft <= 0) box.SetTextID("finished");
            else box.SetTimeProgress(Fortress.HarvestingTimePassed, Fortress.HarvestingDuration);
        }
        else isWorked = Fortress.HasBuilding(building) && ShowStore(box, building);
        box.InProgress = isWorked;
    }

    private bool ShowStore(BuildingInfoComponent box, BuildingType building)
    {
        var (tool, amount, max) = building switch
        {
            BuildingType.Academy => (ToolType.Books, Fortress.XPInStoreCalculated, Fortress.XPInStoreMax),
            BuildingType.Quarry => (ToolType.Pickaxe, Fortress.StoneInStoreCalculated, Fortress.StoneInStoreMax),
            BuildingType.WoodCuttersHut => (ToolType.Axe, Fortress.WoodInStoreCalculated, Fortress.WoodInStoreMax),
            _ => default
        };
        if (tool == ToolType.None) return false;
        box.Tool = tool;
        box.SetProgress(amount, max);
        box.IsWorking = amount < max;
        return true;
    }

    /// <summary>The last nail costs nothing.</summary>
    private void FinishBuilding()
    {
        if (!Fortress.BuildFinished || Fortress.BuildIndex == BuildingType.None
            || Math.Abs(Clock.RealTime - _lastFinishRequest) <= SecondsBetweenFinishes) return;
        _lastFinishRequest = Clock.RealTime;
        new FortressFinishBuildCommand(Fortress.BuildIndex).Execute();
    }

    private void FinishSearch()
    {
        bool isDone = Fortress.IsHarvestingGems && Fortress.HarvestingDuration > 0 && Fortress.HarvestingTimeLeft <= 0
            && Fortress.HasBuilding(BuildingType.GemMine);
        if (isDone && !_triedHarvestingGems)
        {
            if (GameModel.Players.Own.OwnInventory.InventoryFull)
                FloatingTextManager.Create(Mine, LocaProvider.Localize("floating_error_no_backspace_free").MakeRed());
            else new FortressFinishMiningCommand().Execute();
        }
        _triedHarvestingGems = isDone;
    }

    private BuildingComponent Mine => Array.Find(_buildings, building => building.BuildingType == BuildingType.GemMine)!;

    private void OnGemFound(int gemSlotIndex)
    {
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
            if (!Visible) return;
            FloatingTextManager.Create(Mine, picture);
            var (chance, place) = (GameLoop.Current.Chance, Mine.Rect.LocalToWorld(Mine.Rect.Center));
            for (int i = 0; i < Sparkles; i++)
                UIParticleManager.SpawnRisingSparkle(_scene,
                    place + UIParticleManager.World
                        * new System.Numerics.Vector2(0.8f * chance.NextSingle() - 0.4f, 0.6f * chance.NextSingle() - 0.3f));
        }, item.Identifier);
    }
}
