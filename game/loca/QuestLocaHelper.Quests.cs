namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// The server sends quests as numbers. Their own values choose the parts of their story, so that a quest reads the same every time.
/// </summary>
public static partial class QuestLocaHelper
{
    private static readonly int[] HighStakesEnemies = [139, 145, 148, 152, 155, 157];

    public static bool IsHighStakesQuest(Quest quest) => HighStakesEnemies.Contains(Size(quest.Enemy));

    public static int QuestGiverIndex(Quest[] quests) => quests is [var first, ..] ? GetQuestRandom(first, 10, 0) : 0;
    public static string QuestGiverTitleTextID(int index) => Text($"quest_giver_title_{index + 1}");
    public static string QuestGiverTextTextID(int index) => Text($"quest_giver_text_{index + 1}");

    public static string QuestTitleTextID(Quest quest) => Text($"quest_title_{GetQuestTypePrefix(quest.Type)}{quest.Type switch
    {
        QuestType.Kill => Size(quest.Enemy),
        QuestType.Transport => GetQuestRandom(quest, 21, 0) + 1,
        QuestType.Escort => GetQuestRandom(quest, 23, 0) + 1,
        QuestType.Scout or QuestType.Collect or QuestType.Fetch => GetQuestRandom(quest, 20, 0) + 1,
        _ => 0,
    }}");

    /// <param name="whiteReplacementHex">The colour of what is white otherwise.</param>
    public static string QuestDescription(Quest? quest, string whiteReplacementHex = "")
    {
        if (quest == null) return "";
        string amount = $"{GetQuestRandom(quest, 10, 2) + 2}";
        string story = string.Join(' ', GetSentenceTextIDs(quest).Select(sentence => LocaProvider.Localize(sentence, amount)));
        return whiteReplacementHex.Length == 0
            ? story
            : story.Replace("<color=\"white\">", $"<color=#{whiteReplacementHex}>", StringComparison.Ordinal);
    }

    /// <summary>What tells a quest, in its order.</summary>
    public static string[] GetSentenceTextIDs(Quest quest)
    {
        string prefix = GetQuestTypePrefix(quest.Type), place = Shared("location", quest.Location), ownPlace = Own("location", quest.Location);
        string[] task = quest.Type switch
        {
            QuestType.Scout => [place, Pick("first_task", 20, 0), Pick("second_task", 10, 1)],
            QuestType.Collect => [Pick("what", 20, 0), place, Pick("amount", 11, 1)],
            QuestType.Fetch => [Pick("what", 20, 0), place, Pick("from", 15, 1), Pick("pre_closer", 20, 0)],
            QuestType.Kill => [ownPlace, Own("enemy", Size(quest.Enemy)), Pick("pre_closer", 10, 0)],
            QuestType.Transport => [Pick("what", 21, 0), ownPlace, Pick("pre_closer", 10, 0)],
            QuestType.Escort => [Pick("whom", 23, 0), ownPlace, Pick("pre_closer", 23, 0)],
            _ => [],
        };
        return [Shared("opener", GetQuestRandom(quest, 10, 3) + 1), .. task, Shared("closer", GetQuestRandom(quest, 17, 4) + 1)];

        string Pick(string part, int count, int variant) => Own(part, GetQuestRandom(quest, count, variant) + 1);
        string Own(string part, long number) => Text($"quest_text_{prefix}{part}_{number}");
        static string Shared(string part, long number) => Text($"quest_text_{part}_{number}");
    }

    /// <summary>When the values of a quest grow by so much together, it is told in the same words again: all its counts above divide this.</summary>
    public static int GetRound(QuestType type) => type switch
    {
        QuestType.Scout => 20 * 17,
        QuestType.Collect => 20 * 11 * 17,
        QuestType.Fetch => 20 * 3 * 17,
        QuestType.Kill => 10 * 17,
        QuestType.Transport => 10 * 21 * 17,
        QuestType.Escort => 10 * 23 * 17,
        _ => 1,
    };

    public static string GetQuestTypePrefix(QuestType type) => type switch
    {
        QuestType.Scout => "scout_",
        QuestType.Collect => "collect_",
        QuestType.Fetch => "fetch_",
        QuestType.Kill => "kill_",
        QuestType.Transport => "transport_",
        QuestType.Escort => "escort_",
        _ => "",
    };

    /// <summary>A number below the range, made of the values of a quest.</summary>
    /// <param name="randomMod">1 leaves out the level, 2 the type and 3 the enemy, so that one quest gives several numbers.</param>
    public static int GetQuestRandom(Quest quest, int randomRange, int randomMod)
    {
        int sum = unchecked(Size(quest.Location) + Size(quest.Duration) + Size(quest.XP) + Size(quest.Gold)
            + Size((long)(quest.Reward?.Type ?? ItemType.None)) + Size(quest.Reward?.Index ?? 0)
            + (randomMod == 1 ? 0 : Size(quest.Level)) + (randomMod == 2 ? 0 : Size((long)quest.Type)) + (randomMod == 3 ? 0 : Size(quest.Enemy)));
        // Great rewards let the sum overflow; it counts without its sign then.
        return randomRange switch { 0 => sum, -1 => 0, _ => (int)((uint)sum % (uint)randomRange) };
    }

    private static int Size(long value) => unchecked((int)value is < 0 and var negative ? -negative : (int)value);
}
