/*
 * Chooses the beginner's hint for a door or for the current step of a room, and keeps two lists of
 * hint keys in the preferences: those seen and those switched off. TryGetStepKeys finds the hint
 * that fits, and CanShow drops it if it is switched off. At two doors TryGetDecisionData weighs
 * both sides and returns one hint. Being seen only lowers a hint's claim against the other door,
 * while being switched off removes it. The callers do the marking; choosing a hint writes nothing.
 */
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A few words for beginners on a door or on what stands in a room.</summary>
/// <param name="PrefKey">What it is remembered by.</param>
public sealed record DotHint(string PrefKey, string Word)
{
    /// <summary>
    /// Title, text and voice are all built from Word, so changing it needs matching entries for all
    /// three. PrefKey is separate: changing that makes devices forget what was stored for the hint.
    /// </summary>
    public string TitleID => $"dot_tutorial_{Word}_title";
    public string TextID => $"dot_tutorial_{Word}_text";
    public string Voice => $"tutorial_{Word}";
}

/// <summary>Which hint a beginner gets. What has been seen or switched off is remembered on this device.</summary>
public static class DotTutorial
{
    private const string PrefKeyNotAgain = "dott_na", PrefKeySeen = "dott_seen";
    /// <summary>
    /// A trap ranks after special and locked doors (0 and 1) and before monsters (4), so the
    /// numbers in DoorPrio must keep a gap at 3.
    /// </summary>
    private const int TrapPrio = 3, LowestPrio = 10;

    private static readonly DotHint Trap = new("dTrap", "door_trap");

    /// <summary>For developers: everybody is a beginner, and no hint is switched off.</summary>
    public static bool ShowAll { get; set; }

    private static IPreferences Preferences => GameLoop.Current.Preferences;

    /// <summary>
    /// One legendary in the album ends the hints for good, unless ShowAll is on.
    /// </summary>
    public static bool IsNewbie(GameModel model) => ShowAll || !model.Album.HasAnyLegendary;

    /// <summary>The hint on one of the doors, or in a room on its current step.</summary>
    public static DotHint? TryGetStepKeys(Dungeons dungeons, bool left)
    {
        if (!IsNewbie(dungeons.Root)) return null;
        // At a decision the first two steps stand for the left and right door. Inside a room the
        // current step is used instead, and left has no effect.
        if (dungeons.Status == DungeonStatus.Decision) return OfDoor(StepOf(dungeons, left));
        if (!dungeons.IsStep) return null;
        // A monster in a room has another key than a monster behind a door ("mnstr" and "dMnstr"),
        // so switching off one leaves the other. Bosses, darkness and the door merchant are
        // explained at the door only, and have to be caught here before the last arm passes the
        // step to OfDoor.
        return dungeons.StepType.ElementAtOrDefault(dungeons.CurrentStep) switch
        {
            DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => new("mnstr", "monster"),
            DungeonStep.Container => OfContainer((int)dungeons.StepValue.ElementAtOrDefault(dungeons.CurrentStep)),
            DungeonStep.MiniBoss or DungeonStep.Boss or DungeonStep.Dark or DungeonStep.DoorMerchant => null,
            var step => OfDoor(step),
        };
    }

    /// <summary>The same, unless it has been switched off.</summary>
    public static DotHint? CanShow(Dungeons dungeons, bool left) =>
        TryGetStepKeys(dungeons, left) is { } hint && !IsMarkedAsNotAgain(hint.PrefKey) ? hint : null;

    public static DotHint? TryGetRoomData(Dungeons dungeons) => CanShow(dungeons, left: true);

    /// <summary>Of two doors only one is explained: what is new comes first, then what matters more, then the right one.</summary>
    public static DotHint? TryGetDecisionData(Dungeons dungeons, out bool isLeft)
    {
        // False is also the answer when there is no hint at all, so the caller must look at the
        // result before it trusts the side.
        isLeft = false;
        if (dungeons.Status != DungeonStatus.Decision || !IsNewbie(dungeons.Root)) return null;
        var (left, leftPrio) = Weigh(dungeons, left: true);
        var (right, rightPrio) = Weigh(dungeons, left: false);
        // A side without a hint gives way to the other. If just one of two has been seen, the
        // unseen one wins whatever its rank. Otherwise left needs the strictly lower number, so a
        // tie goes right: an unseen monster on the left (4) loses to an unseen trap on the right
        // (3).
        if (left == null || right == null) isLeft = left != null;
        else isLeft = IsSeen(left) != IsSeen(right) ? IsSeen(right) : leftPrio < rightPrio;
        return isLeft ? left : right;
    }

    /// <summary>
    /// ShowAll overrules the stored list without changing it, so the old choices return when it is
    /// turned off.
    /// </summary>
    public static bool IsMarkedAsNotAgain(string key) => !ShowAll && LoadPrefs(PrefKeyNotAgain).Contains(key);
    public static void MarkAsSeen(string key) => Mark(PrefKeySeen, key);
    public static void MarkAsNotAgain(string key) => Mark(PrefKeyNotAgain, key);

    public static void ResetPrefs()
    {
        Preferences.Delete(PrefKeyNotAgain);
        Preferences.Delete(PrefKeySeen);
        Preferences.Save();
    }

    private static (DotHint? Hint, int Prio) Weigh(Dungeons dungeons, bool left)
    {
        // The trap's hint replaces the door's own only where the door matters less. A trapped
        // monster door (4) becomes the trap with 3, while a trapped locked door (1) keeps its own
        // hint. With the trap hint switched off the door is judged as if it had no trap.
        int prio = DoorPrio(StepOf(dungeons, left));
        bool warnsOfTrap = dungeons.DoorTrap.ElementAtOrDefault(left ? 0 : 1) > 0 && prio > TrapPrio && !IsMarkedAsNotAgain(Trap.PrefKey);
        return warnsOfTrap ? (Trap, TrapPrio) : (CanShow(dungeons, left), prio);
    }

    /// <summary>The lower one wins.</summary>
    private static int DoorPrio(DungeonStep step) => step switch
    {
        DungeonStep.Special => 0,
        DungeonStep.DoorCurse or DungeonStep.DoorHP or DungeonStep.DoorLocked or DungeonStep.DoorLockedDouble or DungeonStep.DoorLockedEpic
            or DungeonStep.DoorLockedHalf => 1,
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => 4,
        DungeonStep.Dark or DungeonStep.Container => 5,
        _ => LowestPrio,
    };

    /// <summary>
    /// It also serves steps inside a room that TryGetStepKeys does not name itself. A step without
    /// an entry has no hint.
    /// </summary>
    private static DotHint? OfDoor(DungeonStep step) => step switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => new("dMnstr", "door_monster"),
        DungeonStep.MiniBoss or DungeonStep.Boss => new("dBss", "door_boss"),
        DungeonStep.Dark => new("dDrk", "door_dark"),
        DungeonStep.DoorLocked => new("dLck", "door_locked"),
        DungeonStep.DoorLockedHalf => new("dLckHlf", "door_unlocked"),
        DungeonStep.DoorLockedEpic => new("dLckEpic", "door_locked_epic"),
        DungeonStep.DoorLockedDouble => new("dLckDble", "door_locked_double"),
        DungeonStep.Special => new("dSpcl", "door_special"),
        DungeonStep.DoorHP => new("dHp", "door_hp"),
        DungeonStep.DoorCurse => new("dCrs", "door_curse"),
        DungeonStep.DoorMerchant => new("dMrchnt", "door_merchant"),
        _ => null,
    };

    private static DotHint? OfContainer(int kind) => (ContainerType)kind switch
    {
        ContainerType.ChestBronze or ContainerType.ChestSilver => new("cChst", "container_chest"),
        ContainerType.ChestGold => new("cChstEpic", "container_chest_epic"),
        ContainerType.Box1 or ContainerType.Box2 or ContainerType.Box3 => new("cBx", "container_box"),
        ContainerType.Corpse1 or ContainerType.Corpse2 => new("cCrps", "container_corpse"),
        ContainerType.BuffBarrel => new("cBff", "container_buff"),
        ContainerType.ChestHP => new("cHp", "container_hp"),
        ContainerType.ChestCurse => new("cCrse", "container_curse"),
        _ => null,
    };

    private static DungeonStep StepOf(Dungeons dungeons, bool left) => dungeons.StepType.ElementAtOrDefault(left ? 0 : 1);
    private static bool IsSeen(DotHint hint) => LoadPrefs(PrefKeySeen).Contains(hint.PrefKey);
    /// <summary>
    /// Commas separate the keys, so a key must not contain one. Dropping empty entries takes care
    /// of the comma that SavePrefs leaves at the end.
    /// </summary>
    private static string[] LoadPrefs(string list) => Preferences.Get(list, "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    private static void Mark(string list, string key)
    {
        // The whole list is read and written back with the key at its end. An empty key or one
        // already listed causes no write.
        string[] keys = LoadPrefs(list);
        if (key.Length > 0 && !keys.Contains(key)) SavePrefs(list, [.. keys, key]);
    }

    private static void SavePrefs(string list, string[] keys)
    {
        // Two keys are stored as "dMnstr,dTrap,".
        Preferences.Set(list, string.Concat(keys.Select(key => key + ",")));
        Preferences.Save();
    }
}
