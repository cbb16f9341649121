using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>Rules of the legendary dungeon that several of its screens need. What it shows and opens is added where the screens are.</summary>
public static class DotTools
{
    private const int LastBuff = 100;

    public static bool Any(DungeonStep step1, DungeonStep step2, DungeonStep value) => step1 == value || step2 == value;

    public static bool HasBoss(DungeonStep type) => type is MiniBoss or Boss;
    public static bool HasBoss(DungeonStep leftType, DungeonStep rightType) => HasBoss(leftType) || HasBoss(rightType);

    /// <summary>Bosses do not count.</summary>
    public static bool HasMonster(DungeonStep type) => type is DungeonStep.Monster or MonsterWeak or MonsterStrong
        or Special_Lantern_Monster or Special_Balrog or Special_Beta or Special_TV or Special_Pigs or Special_Karvossa;

    /// <summary>An item may come of it, so the backpack needs room.</summary>
    public static bool CanGetLoot(DungeonStep type, Dungeons dungeons) => type switch
    {
        Container => (ContainerType)(int)dungeons.StepValue.ElementAtOrDefault(0) != ContainerType.BuffBarrel,
        MiniBoss or Boss or Special_Wishing_Well or Special_Rock_Paper_Scissors or Special_Sewer or Special_Changing_Room => true,
        _ => type is Special_Souls or Special_Arcane or Special_Auction or LootItem,
    };

    public static bool IsLockedDoor(DungeonStep type) => type is DoorLocked or DoorLockedEpic or DoorLockedDouble;

    /// <summary>Whoever has two left hands needs twice the keys.</summary>
    public static int KeysFor(Dungeons dungeons, DungeonStep type) =>
        (type == DoorLockedDouble ? 2 : IsLockedDoor(type) ? 1 : 0) * (HasDebuff(dungeons, DungeonBuffType.TwoLeftHands) ? 2 : 1);

    public static bool CanOpenDoor(Dungeons dungeons, DungeonStep type) =>
        HasBuff(dungeons, DungeonBuffType.Crowbar) || dungeons.Keys >= Math.Max(1, KeysFor(dungeons, type));

    public static bool HasBuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Buffs, type);
    public static bool HasDebuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Debuffs, type);
    public static bool WasBuffUsed(Dungeons dungeons, DungeonBuffType type) => Array.IndexOf(dungeons.UsedBuffs, type) >= 0;
    public static bool WasDebuffUsed(Dungeons dungeons, DungeonBuffType type) => Array.IndexOf(dungeons.UsedDebuffs, type) >= 0;
    public static bool IsDebuff(DungeonBuffType type) => (int)type > LastBuff;
    public static int GetBuffIndex(DungeonBuffType type, DungeonBuff[] buffs) => Array.FindIndex(buffs, buff => buff.Type == type);

    /// <summary>The theme of the dungeon, as files are named after it.</summary>
    public static string GetName(IADungeonType type) =>
        type is >= IADungeonType.Treat and <= IADungeonType.Birthday ? type.ToString().ToLowerInvariant() : "";

    public static string GetSubtitleTextID(GameModel model) =>
        "dot_subtitle_" + (model.Dungeons.DungeonType is var type and not IADungeonType.Birthday ? type.ToString().ToLowerInvariant() : "bd");

    /// <summary>The last rewards may be taken for a while after the dungeon has closed.</summary>
    public static bool LegendariesLeftAndAllowToClaim(GameModel model) =>
        model.Dungeons.LegendariesToClaim && model.Dungeons.DotSecondsLeftWithGracePeriod > 0;

    /// <summary>Sorts them, the smallest first.</summary>
    public static void OrderGemOfFateTypes(ref int type01, ref int type02, ref int type03)
    {
        if (type01 > type03) (type01, type03) = (type03, type01);
        if (type01 > type02) (type01, type02) = (type02, type01);
        if (type02 > type03) (type02, type03) = (type03, type02);
    }

    private static bool IsActive(DungeonBuff[] buffs, DungeonBuffType type)
    {
        foreach (var buff in buffs)
            if (buff.Type == type && buff.Duration > 0) return true;
        return false;
    }
}
