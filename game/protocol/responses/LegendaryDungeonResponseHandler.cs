/*
 * Writes the state of the legendary dungeon into the model: opening times, run statistics,
 * merchant offers, buffs, gems, the map and items still to be collected. Each message name in the
 * table leads to its handler, and nearly all of them store into model.Dungeons. Lists of plain
 * numbers are cut into groups of fixed size, except for the map, whose floors vary in length and
 * are read one after another.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class LegendaryDungeonResponseHandler
{
    /// <summary>
    /// The lowest number that SetUsedBuffs counts as a debuff.
    /// </summary>
    private const int FirstDebuff = 101;

    /// <summary>
    /// Merchant offers are groups of three. One whose type has a low byte of 0 becomes a default
    /// entry instead of being dropped, so the offers after it keep their places.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["iadungeon"] = MessageTable.Complex(isOwn: true),
        ["iadungeontime"] = (model, times, _) =>
        {
            if (times.AsLongArray() is not [var type, var open, var close, var grace, ..]) return;
            var dungeons = model.Dungeons;
            dungeons.DungeonType = ModelEnumExtensions.ToIADungeonType(type);
            (dungeons.OpenTime, dungeons.CloseTime, dungeons.CloseTimeWithGracePeriod) = (open, close, grace);
        },
        ["iadungeonstats"] = (model, stats, _) =>
        {
            if (stats.AsLongArray() is not [var items, var epics, var keys, var gold, var attempts, ..]) return;
            var dungeons = model.Dungeons;
            (dungeons.RunItemsFound, dungeons.RunEpicsFound, dungeons.RunKeysFound, dungeons.RunGoldFound) = (items, epics, keys, gold);
            dungeons.Attempts = attempts;
        },
        ["iadungeonstatstotal"] = (model, stats, _) =>
        {
            if (stats.AsLongArray() is not [var runs, var best, var monsters, var epics, var gold, var room, ..]) return;
            var dungeons = model.Dungeons;
            (dungeons.CompleteRuns, dungeons.AttemptsBest, dungeons.RunRoomPrev) = (runs, best, room);
            (dungeons.TotalMonstersKilled, dungeons.TotalEpicsFound, dungeons.TotalGoldFound) = (monsters, epics, gold);
        },
        ["iadungeon20cost"] = (model, cost, _) => model.Dungeons.DotPartialLifeMushroomCost = (int)cost.AsLong(),
        ["iamerchant"] = (model, offers, _) => model.Dungeons.MerchantItems =
        [
            .. from offer in (offers.AsLongArray() ?? []).Chunk(3)
               where offer.Length == 3
               select (byte)offer[0] == 0 ? default : new DungeonMerchantItem((DungeonBuffType)offer[0], (int)offer[1], (int)offer[2]),
        ],
        ["usedbuffs"] = SetUsedBuffs,
        ["iadungeonsoulstones"] = SetGems,
        ["iamap"] = SetMap,
        ["tempitems"] = SetPendingItems,
    };

    private static void SetUsedBuffs(GameModel model, ADataType message, Response response)
    {
        DungeonBuffType[] used = [.. (message.AsLongArray() ?? []).Select(type => (DungeonBuffType)type)];
        // Buffs and debuffs arrive in one list and are told apart by number. A number above
        // HealOverTime but below FirstDebuff goes into neither array.
        model.Dungeons.UsedBuffs = [.. used.Where(type => type <= DungeonBuffType.HealOverTime)];
        model.Dungeons.UsedDebuffs = [.. used.Where(type => (int)type >= FirstDebuff)];
        // Runs after both arrays are stored, and only if at least one of them has an element.
        if (model.Dungeons is { UsedBuffs.Length: > 0 } or { UsedDebuffs.Length: > 0 })
            new HighlightUsedBuffsCommand().Execute();
    }

    /// <summary>Three gems that the player has, and three to choose from.</summary>
    private static void SetGems(GameModel model, ADataType message, Response response)
    {
        GemOfFateData[] gems =
        [
            .. from gem in (message.AsLongArray() ?? []).Chunk(GemOfFateData.Size)
               where gem.Length == GemOfFateData.Size
               select GemOfFateData.Read(gem),
        ];
        // Both sets have to be complete, or the model keeps the gems it had. The first set is what
        // the player has, the second what is offered.
        if (gems.Length < 2 * GemOfFateData.Places) return;
        model.Dungeons.GemsOfFate = gems[..GemOfFateData.Places];
        model.Dungeons.OfferedGemsOfFate = gems[GemOfFateData.Places..(2 * GemOfFateData.Places)];
    }

    /// <summary>Each floor tells its rooms, its boss and how many special rooms follow. A special room not visited yet is below 0.</summary>
    private static void SetMap(GameModel model, ADataType message, Response response)
    {
        if (message.AsLongArray() is not { } values)
        {
            Log.Warning("Failed to convert dungeon map data to array");
            return;
        }
        var floors = new List<DungeonFloorData>();
        int room = 1;
        // Each round cuts one floor off the front. [3, 7, 2, -4, 5, 2, 9, 0] gives rooms 1 to 3
        // with boss 7 and special rooms 4, not visited, and 5, visited; then rooms 4 to 5 with
        // boss 9 and no special rooms.
        for (var rest = values.AsSpan(); !rest.IsEmpty;)
        {
            // A broken floor ends the reading, since the start of the next one cannot be found.
            // Floors read before it are still stored.
            if (rest is not [var rooms, var boss, var extras, ..] || extras < 0)
            {
                Log.Error(rest.Length < 3 ? "Incomplete map data (floor level)" : "Broken map data (extra count is negative)");
                break;
            }
            rest = rest[3..];
            // Limits the count to what is left, so the loop and the cut below stay within the
            // message. A floor cut short keeps the special rooms that did arrive.
            int count = (int)Math.Min(extras, rest.Length);
            if (count < extras) Log.Error("Incomplete map data (extra level)");
            var floor = new DungeonFloorData(room, room + (int)rooms - 1, (int)boss, count);
            // The sign tells whether the room was visited and is removed to get the step. 0 counts
            // as visited.
            for (int i = 0; i < count; i++) floor.Extra[i] = new DungeonFloorExtraData((DungeonStep)(rest[i] < 0 ? -rest[i] : rest[i]), rest[i] >= 0);
            floors.Add(floor);
            // Rooms are numbered on through all floors, so the next floor starts after the last
            // room of this one.
            room += (int)rooms;
            rest = rest[count..];
        }
        model.Dungeons.Floors = [.. floors];
    }

    private static void SetPendingItems(GameModel model, ADataType message, Response response)
    {
        var rewards = model.Dungeons.PendingItemRewards;
        // The message replaces the whole list; one of another type leaves it empty.
        rewards.Clear();
        foreach (var pending in (message as ComplexDataTypeArray<pendingItemType>)?.Value ?? [])
            rewards.Add(new PendingItemReward((int)(pending.slot ?? 0), itemDataType.FromDataType(pending.item, null)));
        response.AddDirtyModel(model.Dungeons);
    }
}
