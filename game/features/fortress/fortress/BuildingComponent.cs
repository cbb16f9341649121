using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building of the fortress. A click brings in what it has made, or tells about it.</summary>
public sealed class BuildingComponent(FortressScreen screen, BuildingType building)
    : ABuildingComponent(FortressLocaHelper.GetBuildingNameTextID(building))
{
    private FortressBuildingIdentifier? _shown;
    private bool _isGathering;

    public BuildingType BuildingType => building;
    public override int Level => Fortress.GetBuildingLevel(building);
    public override bool IsBuilding => Fortress.BuildIndex == building;

    private static OwnFortress Fortress => GameModel.Fortresses.Own;

    /// <summary>Takes the picture of its level. A building that has grown while somebody watched raises some dust.</summary>
    public void Show(Daytime daytime)
    {
        var look = new FortressBuildingIdentifier(building, Level, daytime);
        if (_shown != look) Load(look);
        Refresh(daytime);
    }

    protected override void OnBuildingClicked()
    {
        HZScreenScroller.Stop(this);
        if (Fortress.CanGather(building)) Gather();
        else if (building == BuildingType.GemMine && Fortress.IsHarvestingGems)
            new OpenDialogAction<NullScreenProperties>(ScreenType.MineSearchDialog, NullScreenProperties.Properties).Execute();
        else
        {
            if (Fortress.StorageFull(building)) Float(LocaProvider.Localize("floating_text_storage_full").MakeRed());
            new OpenFortressBuildingInfoDialog(screen, building, Level).Execute();
        }
    }

    protected override string GetToolTip()
    {
        string textID = IsBuilding ? Level < 1 ? "fort_building_popup_building" : "fort_building_popup_improving"
            : Level == 0 ? "fort_building_popup_not_built"
            : building switch
            {
                BuildingType.Academy => "fort_building_popup_harvesting_exp",
                BuildingType.Quarry => "fort_building_popup_harvesting_stone",
                BuildingType.WoodCuttersHut => "fort_building_popup_harvesting_wood",
                _ => "fort_building_popup_built"
            };
        string text = LocaProvider.Localize(textID, LocaProvider.Localize(Name), Level.ToNumberString());
        return !IsBuilding && Level > 0 && Store is { Max: > 0 } store
            ? $"{text}\n{Artwork.InText(store.Sign)} {store.Amount.ToNumberString()} / {store.Max.ToNumberString()}"
            : text;
    }

    private (Sign Sign, long Amount, long Max) Store => building switch
    {
        BuildingType.Academy => (Sign.Experience, Fortress.XPInStoreCalculated, Fortress.XPInStoreMax),
        BuildingType.Quarry => (Sign.Stone, Fortress.StoneInStoreCalculated, Fortress.StoneInStoreMax),
        BuildingType.WoodCuttersHut => (Sign.Wood, Fortress.WoodInStoreCalculated, Fortress.WoodInStoreMax),
        _ => default
    };

    private void Load(FortressBuildingIdentifier look)
    {
        bool hasGrown = _shown is { } before && before.Level < look.Level;
        _shown = look;
        var picture = FortressContentHelper.GetBuildingIdentifier(look.Level, building);
        ContentManager.LoadContent(picture, () =>
        {
            if (IsGone || _shown != look) return;
            var sprite = ContentManager.GetContent<Sprite>(picture);
            if (sprite == null) Log.Warning($"Can't show {look}: No asset found");
            var place = FortressPlan.Of(building);
            Stand(sprite, place.X, place.Foot, place.Scale);
            if (hasGrown && IsShown) Dust.Raise(Node);
        });
    }

    private void Gather()
    {
        if (_isGathering) return;
        _isGathering = true;
        screen.Work(building);
        SoundPlayer.LoadAndPlay(HarvestSound, SoundType.Effect);
        new FortressGatherCommand(building, _ => _isGathering = false).Execute();
        long xp = Store.Amount * (GameModel.Tavern.IsXPEvent ? SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP) : 1);
        if (building == BuildingType.Academy) HZAnalyticsHelper.XPGainedEvent(XPSourceType.Academy, GameModel.Players.Own.Character.Level, xp);
        Float(building switch
        {
            BuildingType.Academy => ResourceLocaHelper.LocalizeXP(xp),
            BuildingType.Quarry => ResourceLocaHelper.LocalizeStoneSmall(Store.Amount),
            _ => ResourceLocaHelper.LocalizeWoodSmall(Store.Amount)
        });
    }

    private string HarvestSound => building switch
    {
        BuildingType.Academy => SoundPaths.HarvestExperience,
        BuildingType.Quarry => SoundPaths.HarvestStone,
        _ => SoundPaths.HarvestWood
    };
}
