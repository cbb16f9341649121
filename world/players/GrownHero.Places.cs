/*
 * Gives a hero the progress of somebody who has played up to his level: dungeons won, companions
 * equipped, and a fortress and an underworld that are built and stocked. Explore, Build and Dig
 * each write straight to the hero. Explore uses fixed progress where IsGrown holds and otherwise
 * plays the dungeons through by level. Build and Dig do nothing below the level at which their
 * place opens, and raise the buildings before they derive anything from them.
 */
namespace VantorGames.World.Players;

/// <summary>Dungeons, fortress and underworld, as far as he has come there.</summary>
internal static partial class GrownHero
{
    private static void Explore(Hero hero, Random chance)
    {
        if (IsGrown(hero)) OpenAll(hero);
        else
        {
            Explore(hero, isShadow: false);
            if (TowerRules.IsOpen(hero)) Explore(hero, isShadow: true);
        }
        if (TowerRules.IsOpen(hero)) Equip(hero, chance);
    }

    /// <summary>
    /// Opens all normal dungeons, but of the shadow ones only those before Easteros, and Twister.
    /// Progress is set for nine normal dungeons: 10 for indexes 0 to 4, then one less each time,
    /// down to 6 at index 8.
    /// </summary>
    private static void OpenAll(Hero hero)
    {
        for (var dungeon = DungeonType.DesecratedCatacombs; (int)dungeon < DungeonMap.Count; dungeon++)
            DungeonRules.Open(hero, dungeon, isShadow: false);
        for (var dungeon = DungeonType.DesecratedCatacombs; dungeon < DungeonType.Easteros; dungeon++)
            DungeonRules.Open(hero, dungeon, isShadow: true);
        DungeonRules.Open(hero, DungeonType.Twister, isShadow: true);
        // The first dungeons are behind him, and he has begun the next.
        for (int dungeon = 0; dungeon < 9; dungeon++) hero.GetProgress(isShadow: false)[dungeon] = Math.Min(10, 14 - dungeon);
    }

    /// <summary>He has every key that he could have, and has beaten whoever is not as strong as he.</summary>
    private static void Explore(Hero hero, bool isShadow)
    {
        var progress = hero.GetProgress(isShadow);
        // Goes upwards once, so progress made in an earlier dungeon can fulfil the task of a later
        // one in the same pass.
        for (var dungeon = DungeonType.DesecratedCatacombs; (int)dungeon < DungeonMap.Count; dungeon++)
        {
            // A dungeon without a task is skipped and stays closed, like one whose task is not
            // done.
            if (DungeonKeys.TaskFor(dungeon, isShadow) is not { } task || !task.IsDone(hero.Level, other => hero.GetProgress(isShadow)[(int)other]))
                continue;
            DungeonRules.Open(hero, dungeon, isShadow);
            // Those that are not on the map are opened but get no progress.
            if (!dungeon.IsOnMap()) continue;
            // Stops at the first foe above the hero's level, even if weaker ones stand behind him.
            while (progress[(int)dungeon] < DungeonKeys.Foes && DungeonMap.GetLevel(dungeon, isShadow, (int)progress[(int)dungeon]) <= hero.Level)
                progress[(int)dungeon]++;
        }
    }

    /// <summary>Those who fight beside him wear what somebody of their calling wears.</summary>
    private static void Equip(Hero hero, Random chance)
    {
        for (int i = 0; i < TowerRecord.Companions; i++)
        {
            var companion = hero.Tower.Companion(i);
            // The wares are made for a hero with the companion's class and level, so that they fit
            // the companion and not his master.
            var model = new Hero { Class = companion.Class, Level = companion.Level };
            for (int place = 0; place < Hero.Places; place++)
                if (Inventory.Takes(place, companion.Class) is not ItemType.None and var type)
                    companion.Worn(place).Put(Wares.Make(model, type, Quality.Good, chance).ToOwned());
        }
        // Comes after the loop, when all companions wear their equipment.
        TowerRules.UpdateCompanions(hero);
    }

    private static void Build(Hero hero, long now)
    {
        if (hero.Level < OpensAt.Fortress) return;
        long size = Crowd.GetFortressSize(hero.Level);
        for (var building = BuildingType.Fortress; building <= BuildingType.Fortifications; building++)
        {
            // With a size of 10 the fortress gets 10, the quarry 9 and the others 22 / 3 = 7.
            long wanted = building switch
            {
                BuildingType.Fortress => size,
                BuildingType.Quarry => size - 1,
                _ => (size + 1) * 2 / 3
            };
            // There is nobody to be taught in a smithy before the last of the soldiers' homes stands.
            var first = building == BuildingType.Smithy ? BuildingType.MagesTower : building;
            // What the fortress is too small for is left as it is. The rest gets at least level 1,
            // since a quarry at size 1 would come out as 0.
            if (size >= FortressWorks.GetNeededLevel(first, 0)) hero.BuildingLevel[(int)building - 1] = Math.Max(1, wanted);
        }
        // The beds depend on the levels just set, so the units come after the buildings and never
        // outnumber their beds.
        foreach (var (unit, home, count) in ((UnitType, BuildingType, int)[])
            [(UnitType.Soldier, BuildingType.Barracks, 14), (UnitType.Mage, BuildingType.MagesTower, 4), (UnitType.Archer, BuildingType.Archery, 12)])
            hero.SetUnits(unit, Math.Min(Part(hero, OpensAt.Fortress, count), FortressWorks.GetBeds(unit, hero.GetBuilding(home))));
        (hero.FortressHonor, hero.HallOfKnights) = (Part(hero, OpensAt.Fortress, 9000), Part(hero, OpensAt.Fortress, 5));
        // Has to precede the gifts below, which are measured by the limits of the stores.
        FortressRules.UpdateFortress(hero, now);
        // Half full, and so there is enough for the next level of his fortress.
        hero.Gain(Resource.Wood, hero.WoodMax / 2);
        hero.Gain(Resource.Stone, hero.StoneMax / 2);
        if (hero.GetBuilding(BuildingType.Treasury) > 0)
        {
            hero.Gain(Resource.SafeWood, hero.SafeWoodLimit / 2);
            hero.Gain(Resource.SafeStone, hero.SafeStoneLimit / 2);
        }
        // The stores have been filling since the morning.
        hero.StoresUpdated = now - 4 * Hour;
    }

    private static void Dig(Hero hero, long now)
    {
        if (hero.Level < OpensAt.Underworld) return;
        var tower = hero.Tower;
        // The heart has at least level 1 and decides which of the other buildings can stand.
        long heart = Math.Max(1, Part(hero, OpensAt.Underworld, 9));
        for (var building = UnderworldBuildingType.HeartOfDarkness; (int)building <= UnderworldWorks.Buildings; building++)
            if (heart >= UnderworldWorks.GetNeededLevel(building, 0))
                tower.BuildingLevel[(int)building - 1] = Part(hero, OpensAt.Underworld, building == UnderworldBuildingType.UnderworldGate ? 5 : 7);
        // Written after the loop, so that the heart's own level replaces whatever the loop has put
        // in this slot.
        tower.BuildingLevel[0] = heart;
        UnderworldRules.Open(hero, now);
        // As in Build, the stores count as last updated four hours ago.
        tower.StoresUpdated = now - 4 * Hour;
    }
}
