/*
 * Brings new parts of the game to a hero in two ways. Find runs after a won quest, takes the first
 * candidate of GetReady that is not yet waiting and, if the roll succeeds, adds it to
 * hero.Unlocks, where it stays until an UnlockFeature request reaches Unlock. Use handles a bought
 * item and opens it within the same call. Both ways end in Open, which makes the lasting change to
 * the hero.
 */
namespace VantorGames.World.Features;

/// <summary>What opens a part of the game: bought, or found after a fight by those who are ready for it.</summary>
internal static class UnlockRules
{
    /// <summary>
    /// Out of a hundred: the rolls 0 to 34 find something, 35 to 99 do not.
    /// </summary>
    private const int FindPercent = 35;
    /// <summary>Who is older than this has to buy his album.</summary>
    private const int LastLevelOfAlbum = 9;
    private const int HighestID = 200;
    /// <summary>
    /// Given as lucky coins, that is, this number times the price of one turn.
    /// </summary>
    private const int SpinsOfNewWheel = 3;

    public static RequestTable Requests { get; } = new() { ["UnlockFeature"] = Unlock };

    /// <summary>
    /// Type and ID of each waiting unlock, all joined by slashes, so the client has to read the
    /// numbers in pairs.
    /// </summary>
    public static Report[] Reports { get; } =
    [
        (_, hero) => $"unlockfeature:{string.Join('/', hero.Unlocks.Select(unlock => $"{(int)unlock.Type}/{unlock.ID}"))}",
    ];

    /// <summary>After a quest that was won.</summary>
    public static void Find(Hero hero, Random chance)
    {
        KeyRules.Earn(hero);
        // Needs no roll and does not end the method, so the same quest can still bring a second
        // unlock below.
        if (hero.Level is >= OpensAt.Album and <= LastLevelOfAlbum && !hero.HasAlbum) hero.AddUnlock(UnlockType.Album, 0);
        // Only the first candidate that is not waiting gets a roll, so the order in GetReady
        // decides what comes first. With none left, the default tuple comes back, whose type is
        // tested as None.
        var found = GetReady(hero).FirstOrDefault(find => !hero.Unlocks.Contains(find));
        if (found.Type == UnlockType.None || chance.Next(100) >= FindPercent) return;
        hero.AddUnlock(found.Type, found.ID);
        if (found.Type == UnlockType.Dungeon) ShopRules.WithdrawKeys(hero, chance);
    }

    /// <summary>
    /// An album counts as used even while it still waits to be opened. The last arm answers for the
    /// wheel whatever the type is, so callers must sort out other items themselves, as Use does.
    /// </summary>
    public static bool IsUsed(Hero hero, ItemType item) => item switch
    {
        ItemType.Album => hero.HasAlbum || hero.Unlocks.Contains((UnlockType.Album, 0)),
        ItemType.Doll => hero.HasDoll,
        _ => hero.WheelType != WheelType.Normal,
    };

    /// <summary>Opens what a bought thing stands for. The client celebrates every unlock that it hears of.</summary>
    public static void Use(Call call, Slot item)
    {
        // Asked before the general test for keys, so that whatever IsKey accepts goes to
        // ToiletRules whatever its type.
        if (ToiletRules.IsKey(item))
        {
            ToiletRules.Open(call);
            return;
        }
        if (item.Type == ItemType.Key)
        {
            KeyRules.Use(call, item);
            return;
        }
        var type = item.Type switch
        {
            ItemType.Album => UnlockType.Album,
            ItemType.Doll => UnlockType.Doll,
            ItemType.NewWheel => UnlockType.WheelOfFortune,
            _ => UnlockType.None,
        };
        // The type is tested first, because IsUsed would answer for the wheel if it were given an
        // unknown item.
        call.Need(type != UnlockType.None && !IsUsed(call.Hero, item.Type));
        if (call.Refusal != null) return;
        call.Hero.AddUnlock(type, 0);
        if (type == UnlockType.WheelOfFortune) call.Hero.Gain(Resource.LuckyCoins, SpinsOfNewWheel * Prices.WheelTurn);
        Open(call, type, 0);
    }

    private static void Unlock(Call call)
    {
        var type = (UnlockType)call.Number(0, 1, (int)UnlockType.SinglePortal);
        int id = call.Number(1, 0, HighestID);
        // Only what the hero has waiting can be opened; the numbers of the request alone open
        // nothing.
        call.Need(call.Hero.TryUseUnlock(type, id));
        if (call.Refusal == null) Open(call, type, id);
    }

    /// <summary>
    /// Runs lazily, and Find stops at the first match, so later conditions are often not even
    /// tested. What is put higher up is found earlier.
    /// </summary>
    private static IEnumerable<(UnlockType Type, long ID)> GetReady(Hero hero)
    {
        foreach (var key in KeyRules.GetOnQuests(hero)) yield return key;
        foreach (int pet in EventRules.GetPets(hero)) yield return (UnlockType.Pet, pet);
        if (hero.Level >= OpensAt.Underworld && TowerRules.IsOpen(hero) && hero.Tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) == 0)
            yield return (UnlockType.Underworld, 0);
        // Offers the lowest shard still missing: with 1 and 2 in place it is 3. A shard counts
        // only once opened, so while 3 waits, it is offered again and Find passes over it; no
        // second shard can wait beside it.
        if (hero.Level >= OpensAt.Mirror && !hero.Mirror)
            yield return (UnlockType.MirrorShards,
                Enumerable.Range(1, MirrorShards.Count).FirstOrDefault(shard => !HasShard(hero, shard), MirrorShards.Count));
        if (hero.Level >= OpensAt.HolyGrail && hero.AlbumEntries >= AlbumCounts.OfGrail
            && hero.GetBuilding(BuildingType.GemMine) > 0 && !hero.HasGrail)
            yield return (UnlockType.HolyGrail, 0);
    }

    private static void Open(Call call, UnlockType type, int id)
    {
        var hero = call.Hero;
        switch (type)
        {
            case UnlockType.Dungeon or UnlockType.ShadowDungeon:
                // The IDs of dungeon unlocks count from 1 and DungeonType from 0, so ID 1 opens
                // the dungeon of value 0.
                DungeonRules.Open(hero, (DungeonType)(id - 1), type == UnlockType.ShadowDungeon);
                break;
            case UnlockType.Pet:
                PetRules.Hatch(call, id);
                break;
            case UnlockType.Underworld:
                UnderworldRules.Open(hero, call.Now);
                break;
            case UnlockType.MirrorShards:
                hero.MirrorPiece |= GetTile(id);
                // Must follow the line that adds the new tile, or the last shard would not
                // complete the mirror.
                hero.Mirror = Enumerable.Range(1, MirrorShards.Count).All(shard => HasShard(hero, shard));
                break;
            case UnlockType.Album:
                AlbumRules.Open(hero);
                break;
            case UnlockType.HolyGrail:
                hero.HasGrail = true;
                break;
            case UnlockType.Doll:
                hero.ReceiveDoll();
                break;
            case UnlockType.WheelOfFortune:
                hero.WheelType = WheelType.New;
                break;
        }
    }

    private static bool HasShard(Hero hero, int shard) => (hero.MirrorPiece & GetTile(shard)) != 0;
    /// <summary>
    /// Shards count from 1. Shard 1 is Tile1 itself, and each further one lies one bit lower, so
    /// shard 3 is Tile1 moved right by two.
    /// </summary>
    public static long GetTile(int shard) => (long)MirrorTiles.Tile1 >> (shard - 1);
}
