/*
 * Turns game events such as hits, deaths, opened containers, doors, traps and escapes into a clip
 * path, and sends it through Play as an effect. Bosses of a theme that has a name get clips by
 * their number from the bundle of GetBossBundle; other enemies, and bosses of a nameless theme, go
 * through PlayEnemy, which builds the path from their type. Many clips get a random volume or
 * pitch, so that repeats differ. GetTrapSound and GetLegendaryJingle only return a path and leave
 * the playing to the caller.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the monsters, containers, doors and traps of the legendary dungeon sound like.</summary>
public static partial class DotSounds
{
    private const float MonsterHitVolume = 0.75f, MonsterDeathVolume = 0.75f;

    /// <summary>
    /// A theme without bosses of its own is known by its empty name.
    /// </summary>
    private static bool HasBosses(IADungeonType theme) => DotTools.GetName(theme).Length > 0;
    /// <summary>
    /// A new random value at each read, so two sounds in a row differ slightly.
    /// </summary>
    private static float LowPitch => Scatter.Between(0.9f, 1);

    /// <summary>An effect that never plays over itself.</summary>
    public static void Play(string? path, float volume = 1, float pitch = 1, bool restart = false) =>
        SoundPlayer.LoadAndPlay(path, SoundType.Effect, volume, singleInstance: true, restart, pitch);

    /// <summary>Steps, which are never quite the same.</summary>
    public static void PlayWalk() => Play(DoorWalk, Scatter.Between(0.35f, 0.5f), Scatter.Between(0.9f, 1.1f), restart: true);

    /// <summary>
    /// The number matters only for a boss with clips of his own; otherwise the type alone chooses
    /// the sound.
    /// </summary>
    public static void PlayMonsterHit(int monsterID, DungeonEnemyType enemyType, IADungeonType dungeonType)
    {
        if (enemyType == DungeonEnemyType.Boss && HasBosses(dungeonType))
            Play($"{GetBossBundle(dungeonType)}/boss_hit_{monsterID}", Scatter.Between(0.95f, 1), LowPitch);
        else PlayEnemy(enemyType, "hit", MonsterHitVolume);
    }

    public static void PlayMonsterDead(int monsterID, DungeonEnemyType enemyType, IADungeonType dungeonType)
    {
        if (enemyType == DungeonEnemyType.Boss && HasBosses(dungeonType)) Play($"{GetBossBundle(dungeonType)}/boss_death_{monsterID}");
        else PlayEnemy(enemyType, "death", MonsterDeathVolume);
    }

    /// <summary>
    /// Unlike hits and deaths this has no general clip to fall back on, so a nameless theme stays
    /// silent.
    /// </summary>
    public static void PlayBossIntro(IADungeonType dungeonType, int monsterID)
    {
        if (HasBosses(dungeonType)) Play($"{GetBossBundle(dungeonType)}/boss_intro_{monsterID}");
    }

    /// <summary>
    /// Treat and nameless themes share the diablo folder. DotPreloader asks without checking for
    /// bosses first, so there must be an answer for every theme.
    /// </summary>
    public static string GetBossBundle(IADungeonType dungeonType) =>
        "sounds/dot/boss/" + (dungeonType != IADungeonType.Treat && HasBosses(dungeonType) ? DotTools.GetName(dungeonType) : "diablo");

    /// <summary>
    /// Any theme not listed gets the Halloween jingle.
    /// </summary>
    public static string GetLegendaryJingle(IADungeonType dungeonType) => dungeonType switch
    {
        IADungeonType.Gloria => "sounds/jingles/jingle_xmas",
        IADungeonType.Wizard => "sounds/jingles/jingle_easter",
        IADungeonType.Birthday => "sounds/jingles/jingle_birthday",
        _ => "sounds/jingles/jingle_halloween",
    };

    /// <summary>
    /// Kinds without a sound pass a null path on to Play.
    /// </summary>
    public static void PlayContainerSound(ContainerType type) => Play(type switch
    {
        ContainerType.ChestBronze or ContainerType.ChestSilver or ContainerType.ChestGold or ContainerType.ChestHP or ContainerType.ChestCurse =>
            "sounds/dot/container/container_chest",
        ContainerType.Box1 or ContainerType.Box2 => "sounds/dot/container/container_box",
        ContainerType.Box3 or ContainerType.Barrel1 or ContainerType.Barrel2 or ContainerType.Barrel3 => ContainerBreak,
        ContainerType.Corpse1 or ContainerType.Corpse2 => "sounds/dot/container/container_corpse",
        ContainerType.BuffBarrel => SoundPaths.Drink,
        _ => null,
    });

    /// <returns>A lock is heard, which is worth waiting for.</returns>
    public static bool PlayUnlockDoor(DungeonStep doorType, bool crowbarBuffUsed)
    {
        // With effects off there is nothing to wait for, so the caller is told false.
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return false;
        // The crowbar breaks the door whatever its lock, so this comes before the choice by door.
        // It returns false although a sound plays, because no lock is heard.
        if (crowbarBuffUsed)
        {
            Play(ContainerBreak, pitch: 0.85f);
            return false;
        }
        // Each kind of lock has its clip; any other door gives null, and the result is then false.
        string? sound = doorType switch
        {
            DungeonStep.DoorLocked or DungeonStep.DoorLockedEpic => DoorUnlock,
            DungeonStep.DoorLockedDouble => "sounds/dot/door/door_unlock_doublelocked",
            DungeonStep.DoorHP => DoorUnlockSacrifice,
            _ => null,
        };
        Play(sound, 0.7f);
        return sound != null;
    }

    public static void PlayOpenDoor(DungeonStep doorType)
    {
        // The boss is tested first, since his door sounds of metal at a fixed low pitch, while the
        // others vary by 5 percent around the normal one.
        if (DotTools.HasBoss(doorType)) Play("sounds/dot/door/door_open_metal", pitch: 0.7f);
        else Play(doorType == DungeonStep.DoorHP ? "sounds/dot/door/door_open_stone" : DoorOpenWood, 0.8f, Scatter.Between(0.95f, 1.05f));
    }

    /// <summary>
    /// Spear borrows the clip of Woodspear, which must stay within the range below or there would
    /// be no sound. The others are numbered by their enum value, 3 giving trap_03, so reordering
    /// the enum would swap the clips.
    /// </summary>
    public static string? GetTrapSound(DungeonTrap type) => type switch
    {
        DungeonTrap.Spear => GetTrapSound(DungeonTrap.Woodspear),
        > DungeonTrap.Spear and <= DungeonTrap.Shark => $"sounds/dot/trap/trap_0{(int)type}",
        _ => null,
    };

    public static void PlayFleeSucceededSound(Gender gender) => PlayFlee("succeeded", gender, 0.8f);
    public static void PlayFleeFailedSound(Gender gender) => PlayFlee("failed", gender, 0.9f);

    /// <summary>
    /// Any gender but Female gets the male voice. The restart lets a second attempt cut off the
    /// first.
    /// </summary>
    private static void PlayFlee(string outcome, Gender gender, float volume) =>
        Play($"sounds/dot/flee/flee_{outcome}_{(gender == Gender.Female ? "female" : "male")}", volume, restart: true);

    private static void PlayEnemy(DungeonEnemyType type, string what, float volume)
    {
        // Only names that differ from the enum are spelled out, such as demon for Deamon. The rest
        // are put in lower case, so a Skeleton that is hit plays enemy_skeleton_hit; a value
        // without a name becomes monster.
        string name = type switch
        {
            DungeonEnemyType.BlackWarrior => "black_warrior",
            DungeonEnemyType.Deamon => "demon",
            DungeonEnemyType.Generic or DungeonEnemyType.Boss or DungeonEnemyType.None => "monster",
            _ => Enum.GetName(type)?.ToLowerInvariant() ?? "monster",
        };
        // Pixies ignore the given volume and play at 1, where the others get 0.75.
        Play($"sounds/dot/monster/enemy_{name}_{what}", type == DungeonEnemyType.Pixie ? 1 : volume, LowPitch);
    }
}
