namespace VantorGames.World.Features;

/// <summary>The keys of the classic dungeons come from where the map says, once the hero has done his part.</summary>
internal static class KeyRules
{
    /// <summary>Keys for which nobody has to search: the last foe of a dungeon has them, or they come with a level.</summary>
    public static void Earn(Hero hero)
    {
        foreach (var key in GetReady(hero, KeyPlace.Earned, null)) hero.AddUnlock(key.Type, key.ID);
    }

    /// <summary>A finished search of the gem mine digs up the next, if there is one.</summary>
    public static bool TryDig(Hero hero)
    {
        if (GetReady(hero, KeyPlace.GemMine).FirstOrDefault() is not { ID: > 0 } key) return false;
        hero.AddUnlock(key.Type, key.ID);
        return true;
    }

    public static IEnumerable<(UnlockType Type, long ID)> GetOnQuests(Hero hero) =>
        GetReady(hero, KeyPlace.Quest, KeyPlace.QuestOrMagicShop, KeyPlace.QuestOrWeaponShop);

    /// <summary>The key that a shop has for the hero, if he needs it.</summary>
    public static Slot? GetWare(Hero hero, ShopType shop) =>
        GetReady(hero, shop == ShopType.Magic ? KeyPlace.QuestOrMagicShop : KeyPlace.QuestOrWeaponShop).FirstOrDefault() is { ID: > 0 } key
            ? new Slot { Type = ItemType.Key, PicIndex = DungeonHelper.DungeonTypeToKeyIndex((DungeonType)(key.ID - 1), isShadow: false) }
            : null;

    /// <summary>A bought one waits like one that was found, until the hero puts it into its lock.</summary>
    public static void Use(Call call, Slot key)
    {
        long id = (long)DungeonHelper.KeyIndexToDungeonType((int)key.PicIndex) + 1;
        call.Need(GetOnQuests(call.Hero).Contains((UnlockType.Dungeon, id)));
        if (call.Refusal == null) call.Hero.AddUnlock(UnlockType.Dungeon, id);
    }

    /// <summary>Whether the last foe of a dungeon has the key of another.</summary>
    public static bool IsGuarded(Hero hero, DungeonType dungeon, bool isShadow)
    {
        var beaten = hero.GetProgress(isShadow);
        return GetClosed(hero, isShadow).Any(type => type.IsOnMap() && DungeonKeys.PlaceOf(type, isShadow) == KeyPlace.Earned
            && DungeonKeys.TaskFor(type, isShadow) is { } task && dungeon >= task.First && dungeon <= task.Last
            && task.IsDone(hero.Level, other => other == dungeon ? DungeonKeys.Foes : beaten[(int)other]));
    }

    private static IEnumerable<(UnlockType Type, long ID)> GetReady(Hero hero, params KeyPlace?[] places) =>
        from isShadow in (bool[])[false, true]
        where !isShadow || TowerRules.IsOpen(hero)
        from type in GetClosed(hero, isShadow)
        where places.Contains(DungeonKeys.PlaceOf(type, isShadow)) && DungeonKeys.TaskFor(type, isShadow) is { } task
            && task.IsDone(hero.Level, other => hero.GetProgress(isShadow)[(int)other])
        let key = (isShadow ? UnlockType.ShadowDungeon : UnlockType.Dungeon, (int)type + 1L)
        where !hero.Unlocks.Contains(key)
        select key;

    private static IEnumerable<DungeonType> GetClosed(Hero hero, bool isShadow) =>
        from dungeon in hero.GetProgress(isShadow).Take(DungeonMap.Count).Index()
        where dungeon.Item == DungeonKeys.Closed
        select (DungeonType)dungeon.Index;
}
