/*
 * Brings the tower message into the model. Handle writes the tower only when the message is about
 * the own player, then the underworld, and on worlds with the old resources the souls in the
 * purse. The array of companions is used twice: WriteTower passes each entry to WriteTo for the
 * companion itself, and WriteUnderworld calls GetUnit on the same entry for the unit with that
 * index. Null means not sent throughout, so the old value stays.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class towersaveDataType
{
    /// <summary>
    /// From this many completed levels on the tower counts as done: 99 leaves it open, 100 closes
    /// it.
    /// </summary>
    private const int TowerLevels = 100;

    public override void Handle(GameModel model, Response response)
    {
        // A missing or foreign id skips only the tower; the steps after it run all the same.
        if (playerid == null) Log.Error("Can not handle towersaveDataType if playerID is missing!");
        else if (playerid == model.Players.Own.ID) WriteTower(model.Towers.Own, response);
        WriteUnderworld(model.Underworld);
        response.AddDirtyModel(model.Underworld);
        if (!model.Server.UseOldRessources) return;
        model.Ressources.Souls = underworldsouls ?? model.Ressources.Souls;
        response.AddDirtyModel(model.Ressources);
    }

    private void WriteTower(OwnTower tower, Response response)
    {
        tower.PlayerID = playerid ?? tower.PlayerID;
        tower.CompletedLevels = towerlevel ?? tower.CompletedLevels;
        // Derived anew from the merged level, so it is also right when the message brought no
        // towerlevel.
        tower.State = tower.CompletedLevels >= TowerLevels ? DungeonState.Done : DungeonState.Open;
        tower.LastTryDate = lasttrydate ?? tower.LastTryDate;
        // Only another number of companions replaces the objects, and the new ones start without
        // the old values. Otherwise they stay and take the delta. Either way both arrays have the
        // same length afterwards, on which the loop relies.
        if (companion != null && tower.Companions.Length != companion.Length)
            tower.Companions = [.. companion.Select(_ => new Companion(tower.Root))];
        // Without companions the comparison with null is false and the loop does not run. A null
        // entry leaves its companion as it is.
        for (int i = 0; i < companion?.Length; i++) companion[i]?.WriteTo(tower.Companions[i], response);
        response.AddDirtyModel(tower);
    }

    private void WriteUnderworld(Underworld underworld)
    {
        underworld.BuildingLevel = underworld.BuildingLevel.AddDelta(underworldbuildinglevel);
        underworld.BuildIndex = underworldbuildindex is { } building
            ? ModelEnumExtensions.ToUnderworldBuildingType(building) : underworld.BuildIndex;
        underworld.BuildStartTime = underworldbuildstarttime ?? underworld.BuildStartTime;
        underworld.BuildFinishTime = underworldbuildfinishtime ?? underworld.BuildFinishTime;
        underworld.SoulsInStore = underworldsoulsinstore ?? underworld.SoulsInStore;
        underworld.SoulsInStoreMax = underworldsoulsinstoremax ?? underworld.SoulsInStoreMax;
        underworld.SoulsMax = underworldsoulsmax ?? underworld.SoulsMax;
        underworld.SoulsMaxNext = underworldsoulsmaxnext ?? underworld.SoulsMaxNext;
        underworld.SoulsPerHour = underworldsoulsperhour ?? underworld.SoulsPerHour;
        underworld.GoldInStore = underworldgoldinstore ?? underworld.GoldInStore;
        underworld.GoldInStoreMax = underworldgoldinstoremax ?? underworld.GoldInStoreMax;
        underworld.GoldPerHour = underworldgoldperhour ?? underworld.GoldPerHour;
        underworld.ResourceTimestamp = underworldresourcetimestamp ?? underworld.ResourceTimestamp;
        underworld.EnemyLevel = underworldenemylevel ?? underworld.EnemyLevel;
        underworld.BattlesToday = underworldbattlestoday ?? underworld.BattlesToday;
        underworld.AdventureTimeInStore = underworldadventuretimeinstore ?? underworld.AdventureTimeInStore;
        underworld.AdventureTimeInStoreMax = underworldadventuretimeinstoremax ?? underworld.AdventureTimeInStoreMax;
        underworld.AdventureTimeperDayMax = underworldadventuretimeperdaymax ?? underworld.AdventureTimeperDayMax;
        if (companion == null) return;
        // Holds the old units, since both fallbacks below need them while the new list is built.
        var units = underworld.Units;
        underworld.Units = [.. companion.Select((sent, i) => sent?.GetUnit(units.ElementAtOrDefault(i)) ?? units.ElementAtOrDefault(i))];
    }
}

public sealed partial class companionDataType
{
    public void WriteTo(Companion companion, Response response)
    {
        companion.Level = (int?)level ?? companion.Level;
        if (_class is { } type) companion.Class = ModelEnumExtensions.ToClass(type);
        companion.XP = exp ?? companion.XP;
        companion.XPNext = expnext ?? companion.XPNext;
        // Both places get the same number. The old one is taken from the companion, so a differing
        // value in the stats is overwritten even when no armor was sent.
        companion.Armor = companion.Stats.Armor = armor ?? companion.Armor;
        companion.Price = (int?)price ?? companion.Price;
        companion.Stats.AddDelta(attribut, attributbonus);
        companion.Stats.DamageMin = (int?)damagemin ?? companion.Stats.DamageMin;
        companion.Stats.DamageMax = (int?)damagemax ?? companion.Stats.DamageMax;
        companion.Inventory.ItemsEquipped = itemDataType.FromDataType(item_equip, companion.Inventory.ItemsEquipped);
        response.AddDirtyModel(companion.Stats);
    }

    /// <summary>
    /// Makes a new unit instead of changing the old one. The old unit is read only for values that
    /// were not sent.
    /// </summary>
    public UnderworldUnit GetUnit(UnderworldUnit old) => new(
        (int?)underworldunitupgradelevel ?? old.UpgradeLevel,
        (int?)underworldunitlevel ?? old.Level,
        (int?)underworldunitattribut ?? old.Attribute,
        (int?)underworldunitcount ?? old.Count);
}
