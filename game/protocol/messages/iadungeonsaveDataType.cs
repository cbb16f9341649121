/*
 * Copies a legendary dungeon message onto the model's dungeon data, keeping the current value
 * wherever nothing was sent. Handle writes the plain values first, then has Join combine the
 * separate arrays of types, powers and durations into buffs and debuffs. The previous key count
 * and the previous debuffs are saved before they are replaced.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class iadungeonsaveDataType
{
    private const int Ultimate = 1;
    /// <summary>
    /// Slots for buffs and for debuffs alike. It has to match the count of 3 in the layout, as Join
    /// indexes the sent arrays up to it.
    /// </summary>
    private const int Effects = 3;

    public override void Handle(GameModel model, Response response)
    {
        var dungeons = model.Dungeons;
        if (dungeonmode is { } mode) dungeons.IsUltimate = mode == Ultimate;
        if (keys is { } held)
        {
            // Must come before Keys is overwritten. With 2 keys held and 3 sent, KeysLast becomes
            // 2 and Keys 3.
            dungeons.KeysLast = dungeons.Keys;
            dungeons.Keys = (int)held;
        }
        dungeons.Look = (int?)look ?? dungeons.Look;
        dungeons.Level = (int?)level ?? dungeons.Level;
        dungeons.Room = (int?)room ?? dungeons.Room;
        dungeons.RoomsTotal = (int?)roomstotal ?? dungeons.RoomsTotal;
        dungeons.Status = (DungeonStatus?)status ?? dungeons.Status;
        dungeons.PlayerHealth = playerhealth ?? dungeons.PlayerHealth;
        dungeons.PlayerHealthLast = playerhealthlast ?? dungeons.PlayerHealthLast;
        dungeons.PlayerHealthMax = playerhealthmax ?? dungeons.PlayerHealthMax;
        dungeons.LatestBuffType = (DungeonBuffType?)latestbufftype ?? dungeons.LatestBuffType;
        // FromDataType would turn two nulls into its empty item, so the check lets a missing
        // LootItem stay null.
        dungeons.LootItem = lootitem == null ? dungeons.LootItem : itemDataType.FromDataType(lootitem, dungeons.LootItem);
        dungeons.DoorTrap = dungeons.DoorTrap.AddDelta(doortrap, static (long trap) => (DungeonTrap)trap);
        dungeons.StepType = dungeons.StepType.AddDelta(steptype, static (long step) => (DungeonStep)step);
        dungeons.StepValue = dungeons.StepValue.AddDelta(stepvalue);
        dungeons.Buffs = Join(dungeons.Buffs, playerbuff, playerbuffpower, playerbufforigduration);
        // Gathers the three debuff powers from two properties into one array for Join. It stays
        // null if neither was sent, so that Join can tell that nothing changed.
        long?[]? powers = playerdebuffpower == null && playerdebuffpower2 == null
            ? null : [playerdebuffpower, playerdebuffpower2?[0], playerdebuffpower2?[1]];
        var debuffs = Join(dungeons.Debuffs, playerdebuff, powers, playerdebufforigduration);
        // Join hands back the same array when nothing was sent, and this compares references. Any
        // sent debuff data therefore counts as a change, even with equal values.
        if (debuffs != dungeons.Debuffs && dungeons.Debuffs.Length > 0) dungeons.PreviousDebuffs = dungeons.Debuffs;
        dungeons.Debuffs = debuffs;
        response.AddDirtyModel(dungeons);
    }

    private static DungeonBuff[] Join(DungeonBuff[] old, long?[]? types, long?[]? powers, long?[]? durations)
    {
        if (types == null && powers == null && durations == null) return old;
        var joined = new DungeonBuff[Effects];
        for (int i = 0; i < Effects; i++)
        {
            var buff = old.ElementAtOrDefault(i);
            // Power and duration travel as one number, which the constructor takes whole. If no
            // power was sent, the old pair is packed again: duration 4 and power 20 give 4 times
            // the multiplier plus 20.
            long combined = powers?[i] ?? buff.Duration * Dungeons.BuffDurationMultiplier + buff.Power;
            joined[i] = new DungeonBuff((DungeonBuffType?)types?[i] ?? buff.Type, (int)combined, (int?)durations?[i] ?? buff.OriginalDuration);
        }
        return joined;
    }
}
