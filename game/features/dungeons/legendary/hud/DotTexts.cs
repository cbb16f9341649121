/*
 * Picks the narrator's line for a room, a pair of doors or an event, and writes its key into the
 * LocaText that the caller passes in. SetRoomText and CommentOnDoors both go through
 * SetRoomTextID, which only chooses, and then hand the sample to DotSounds. The event methods go
 * through Say, which writes the text and plays the voice itself. The sets of used indices are
 * static and shared by all callers, so they last from one run to the next until Reset is called.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Chooses what the narrator says about doors and rooms. He says all that he knows of a subject before he repeats himself.</summary>
public static class DotTexts
{
    /// <summary>
    /// Draws counts the last, unchecked draw too, so GetRandomInfo makes nine tries at an unused
    /// sample and then a tenth that is taken as it comes. FirstSpecial is both the start of the
    /// special range and the offset that is subtracted for the text key.
    /// </summary>
    private const int Draws = 10, FirstSpecial = 300, LastSpecial = 399;
    private const double LowLife = 0.1;

    /// <summary>
    /// They hold positions in the sample arrays, not the Id of a sample. A set must therefore stay
    /// with one array; used with another it would block the wrong entries.
    /// </summary>
    private static readonly HashSet<int> UsedLowHealthSamples = [], UsedMiscSamples = [], UsedLockedSamples = [], UsedDarkSamples = [],
        UsedBlockedSamples = [], UsedMonsterSamples = [], UsedRespawnSamples = [], UsedEmptyContainerSamples = [];

    /// <summary>By floor: the bosses who get its first line, and those who get its second.</summary>
    private static readonly long[][][] Bosses =
    [
        [[5045, 5141, 5159, 5197], [5142, 5214, 5226, 5236]],
        [[5072, 5143, 5160, 5198], [5144, 5215, 5227, 5237]],
        [[5044, 5145, 5172, 5199], [5146, 5216, 5228, 5238]],
        [[5073, 5147, 5168, 5200], [5148, 5217, 5229, 5239]],
    ];

    private static Random Chance => GameLoop.Current.Chance;

    /// <returns>Whether there is a line.</returns>
    public static bool SetRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons)
    {
        var step = dungeons.StepType.ElementAtOrDefault(0);
        // Ordinary rooms get a line only when their number is even, which keeps him quiet in every
        // other one. Special rooms and bosses are exempt. Whatever the room, he speaks on its
        // first step only.
        bool isWorthWords = dungeons.Room % 2 == 0 || IsSpecial(step) || DotTools.HasBoss(step);
        if (!isWorthWords || dungeons.CurrentStep != 0) return false;
        // The sign of the step value is dropped before it serves as an id, so -3 looks up the same
        // trap or boss as 3.
        var sample = SetRoomTextID(mapping, text, step, Math.Abs(dungeons.StepValue.ElementAtOrDefault(0)));
        DotSounds.PlayRoomSounds(step, dungeons, sample);
        // A special room with a fixed text yields no sample although its text has been set, so
        // null alone does not mean silence here.
        return sample != null || IsSpecial(step);
    }

    /// <returns>Whether there is a line.</returns>
    public static bool SetDoorRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons, bool isRespawn)
    {
        var (left, right) = (dungeons.StepType.ElementAtOrDefault(0), dungeons.StepType.ElementAtOrDefault(1));
        // The order decides. A respawn line beats everything, and a boss behind either door
        // silences him even when life is low. The low life line comes before the test for odd
        // rooms, so it can be heard in any room: with a maximum of 500 it needs 50 or less, and
        // then a coin toss. When the toss fails, the remaining tests go on as if life were high.
        if (isRespawn) Respawn(text, mapping);
        else if (DotTools.HasBoss(left, right)) return false;
        else if (dungeons.PlayerHealthMax * LowLife >= dungeons.SavePlayerHealth && IsHeads()) LowHealth(text, mapping);
        else if (IsSpecial(left) || IsSpecial(right) || dungeons.Room % 2 != 0) return false;
        else return CommentOnDoors(text, mapping, dungeons);
        return true;
    }

    /// <summary>Sets the line for one step without speaking it.</summary>
    /// <returns>Nothing for special rooms, which have voices of their own, and where the theme has no line.</returns>
    public static DotVoiceInfo? SetRoomTextID(DotVoiceMapping mapping, LocaText text, DungeonStep step, long id)
    {
        // The text is already set when this returns null. Callers that need to know whether there
        // is a line must ask IsSpecial as well.
        if (GetSpecialTextID(step) is { } fixedID)
        {
            text.TextID = fixedID;
            return null;
        }
        // Only bosses and traps look at the id. The other kinds draw from their array and mark
        // what they used, and a step that is not named here gets a miscellaneous line.
        var sample = step switch
        {
            DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => GetRandomInfo(mapping.MonsterSamples, UsedMonsterSamples),
            DungeonStep.MiniBoss or DungeonStep.Boss => GetBossInfo(mapping, id),
            DungeonStep.Trap => GetInfoByID(mapping.TrapSamples, id),
            DungeonStep.Dark => GetRandomInfo(mapping.DarkSamples, UsedDarkSamples),
            _ => GetRandomInfo(mapping.MiscSamples, UsedMiscSamples),
        };
        // Without a sample the text keeps whatever key it had before.
        if (sample != null) text.TextID = sample.LocaKey;
        return sample;
    }

    public static void LowHealth(LocaText text, DotVoiceMapping mapping) => Say(text, mapping.LowHealthSamples, UsedLowHealthSamples);
    public static void Respawn(LocaText text, DotVoiceMapping mapping) => Say(text, mapping.RespawnSamples, UsedRespawnSamples);
    public static void Blocked(LocaText text, DotVoiceMapping mapping) => Say(text, mapping.BlockedSamples, UsedBlockedSamples);
    public static void Locked(LocaText text, DotVoiceMapping mapping) => Say(text, mapping.LockedSamples, UsedLockedSamples);

    /// <summary>
    /// Unlike the four above, it hands the sample back to the caller. The voice has already been
    /// started by then.
    /// </summary>
    public static DotVoiceInfo SetEmptyContainerText(LocaText text, DotVoiceMapping mapping) =>
        Say(text, mapping.EmptyContainer, UsedEmptyContainerSamples);

    /// <summary>Draws until it meets a sample that has not been used. The last draw counts whatever it is.</summary>
    public static DotVoiceInfo GetRandomInfo(DotVoiceInfo[] infos, HashSet<int> used)
    {
        // Once every index has been used the round starts afresh. The array must not be empty:
        // Next(0) gives 0, and reading entry 0 would throw.
        if (used.Count >= infos.Length) used.Clear();
        for (int draw = 1; draw < Draws; draw++)
        {
            int index = Chance.Next(infos.Length);
            if (used.Add(index)) return infos[index];
        }
        // This draw is not entered in the set. With 19 of 20 used, nine tries can easily miss the
        // last free one, and then an old line is repeated while the free one stays free.
        return GetRandomInfo(infos);
    }

    public static DotVoiceInfo GetRandomInfo(DotVoiceInfo[] infos) => infos[Chance.Next(infos.Length)];

    /// <param name="id">From 1.</param>
    public static DotVoiceInfo? GetInfoByID(DotVoiceInfo[] infos, long id) => Array.Find(infos, info => info.Id == id - 1);

    /// <summary>
    /// A new set of used samples has to be listed here too, or it would keep its memory when the
    /// others are cleared.
    /// </summary>
    public static void Reset()
    {
        foreach (var used in new[]
        {
            UsedLowHealthSamples, UsedMiscSamples, UsedLockedSamples, UsedDarkSamples, UsedBlockedSamples, UsedMonsterSamples, UsedRespawnSamples,
            UsedEmptyContainerSamples,
        }) used.Clear();
    }

    /// <summary>Half the time he warns of a trap, if there is one.</summary>
    private static bool CommentOnDoors(LocaText text, DotVoiceMapping mapping, Dungeons dungeons)
    {
        var (left, right) = (dungeons.DoorTrap.ElementAtOrDefault(0), dungeons.DoorTrap.ElementAtOrDefault(1));
        bool isWarning = (left > 0 || right > 0) && IsHeads();
        // With one trapped door that door is named, and with two a second toss decides. Left 2 and
        // right 0 gives left; left 0 and right 3 gives right.
        var trap = !isWarning ? DungeonTrap.None : right <= 0 || left > 0 && IsHeads() ? left : right;
        var step = isWarning ? DungeonStep.Trap : DungeonStep.None;
        // The trap's number serves as the id, which GetInfoByID lowers by one: trap 3 finds the
        // sample with Id 2. Without a warning the step is None and he makes a miscellaneous
        // remark. A sample with a negative Id is not spoken, though its key is in the text by
        // then.
        if (SetRoomTextID(mapping, text, step, (long)trap) is not { Id: >= 0 } sample) return false;
        DotSounds.PlayRoomSounds(step, dungeons, sample);
        return true;
    }

    /// <summary>
    /// The arms are tried from the top, so the merchant and Karvossa must stand before the ranges.
    /// The merchant has the tutorial line while his first two items cost no keys, which also holds
    /// when he has no items; otherwise he goes on to the ranges. There the key is the distance from
    /// 300, so a value of 305 would give dot_special_5.
    /// </summary>
    private static string? GetSpecialTextID(DungeonStep step) => step switch
    {
        DungeonStep.Special_Merchant when GameModelManager.CurrentGameModel.Dungeons.MerchantItems.Take(2).All(item => item.KeyPrice == 0) =>
            "dot_tutorial_shop",
        DungeonStep.Special_Karvossa => "dot_misc_9",
        >= DungeonStep.Special_Life_Fountain and <= DungeonStep.Special_Spider or >= DungeonStep.Special_Beta and <= DungeonStep.Special_Auction =>
            $"dot_special_{(int)step - FirstSpecial}",
        _ => null,
    };

    private static DotVoiceInfo? GetBossInfo(DotVoiceMapping mapping, long id)
    {
        // The order must match the floors in Bosses, since one index serves both.
        DotVoiceInfo[][] floors =
            [mapping.FirstLevelBossSamples, mapping.SecondLevelBossSamples, mapping.ThirdLevelBossSamples, mapping.FourthLevelBossSamples];
        // The inner position picks the sample: 5215 stands in the second group of the second floor
        // and gets SecondLevelBossSamples[1]. If that floor has too few samples the result is
        // null, not a general line.
        for (int floor = 0; floor < Bosses.Length; floor++)
            if (Array.FindIndex(Bosses[floor], ids => ids.Contains(id)) is >= 0 and var line) return floors[floor].ElementAtOrDefault(line);
        // Bosses missing from the table share these lines. No set is kept for them, so the same
        // one may come twice running.
        return GetRandomInfo(mapping.BossGeneralSamples);
    }

    private static DotVoiceInfo Say(LocaText text, DotVoiceInfo[] samples, HashSet<int> used)
    {
        var sample = GetRandomInfo(samples, used);
        text.TextID = sample.LocaKey;
        new PlayVoiceAction(sample.BundleName, sample.VariantName, index: sample.Id).Execute();
        return sample;
    }

    private static bool IsSpecial(DungeonStep step) => (int)step is >= FirstSpecial and <= LastSpecial;
    private static bool IsHeads() => Chance.NextDouble() >= 0.5;
}
