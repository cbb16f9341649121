using VantorGames.HarnockAndZindle.Common;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Models.Questing;
using VantorGames.HarnockAndZindle.TavernModel;

namespace VantorGames.World.Features;

/// <summary>
/// What is told of the quests on the board. The client makes the words from a quest's numbers, so these are chosen to bring what the hero has not
/// heard for long.
/// </summary>
internal static class QuestStories
{
    /// <summary>A foe and a place each, among which a quest finds its story.</summary>
    private const int StoriesToChooseFrom = 64;
    /// <summary>Enough for an evening: then all that is told of a quest comes round again, except some foes.</summary>
    private const int TextsInMind = 500;
    /// <summary>More than all that was told some time ago together.</summary>
    private const double JustTold = 10;
    /// <summary>Among the texts of a quest: a title is remembered best.</summary>
    private const int WeightOfTitle = 3;
    private const int MostSilverForWords = 20;
    /// <summary>One part of so many.</summary>
    private const int LeastShareForWords = 10;

    private static readonly int[] Places = [.. Enumerable.Range(0, QuestScenes.Offers)];

    /// <param name="before">What he has just read.</param>
    public static void Choose(Hero hero, string[] before, Random chance) => Choose(hero, Places, before, chance);

    /// <summary>The pay has been updated. Where it is still much the same, a little more or less of it brings back what he has read.</summary>
    /// <param name="sums">As <see cref="GetSums"/> told them before.</param>
    /// <returns>The quests that pay something else altogether.</returns>
    public static int[] KeepWords(Hero hero, long[] sums) => [.. Places.Where(i => !TryKeepWords(hero, i, sums[i]))];

    public static void Choose(Hero hero, int[] places, string[] before, Random chance)
    {
        hero.QuestTexts = [.. hero.QuestTexts.Except(before).Concat(before).TakeLast(TextsInMind)];
        var told = hero.QuestTexts.Reverse().Index().ToDictionary(text => text.Item, text => 1 - (double)text.Index / TextsInMind);
        foreach (string text in before) told[text] = JustTold;
        long errand = TaskRules.GetErrand(hero);
        if (Places.Except(places).Any(i => hero.QuestLocation[i] == errand)) errand = 0;
        foreach (int i in places)
        {
            // One of the three leads to where the cat wants him.
            if (errand > 0 && TryChoose(hero, i, errand, told, chance)) errand = 0;
            else TryChoose(hero, i, place: 0, told, chance);
            foreach (string text in Tell(hero, i)) told[text] = JustTold;
        }
        TellApart(hero, places);
    }

    /// <summary>The client tells a quest by its numbers, so foe and place are those that bring the texts he has not heard for longest.</summary>
    /// <param name="place">0 for any. Otherwise there may be no words left for it.</param>
    private static bool TryChoose(Hero hero, int i, long place, Dictionary<string, double> told, Random chance)
    {
        var plain = GetQuest(hero, i);
        var best = Enumerable.Range(0, StoriesToChooseFrom)
            .Select(_ => plain with { Enemy = chance.Next(QuestScenes.Foes) + 1, Location = place > 0 ? place : chance.Next(QuestScenes.Places) + 1 })
            .MinBy(Weigh)!;
        if (place > 0 && Weigh(best) >= JustTold) return false;
        (hero.QuestEnemy[i], hero.QuestLocation[i]) = (best.Enemy, best.Location);
        return true;

        double Weigh(Quest quest)
        {
            string[] texts = Tell(quest, isFirst: i == 0);
            return (WeightOfTitle - 1) * told.GetValueOrDefault(texts[0]) + texts.Sum(text => told.GetValueOrDefault(text));
        }
    }

    private static Quest GetQuest(Hero hero, int i) =>
        new(hero.QuestDuration[i], hero.QuestEnemy[i], hero.QuestExp[i], hero.QuestSilver[i], hero.QuestLevel[i],
            hero.QuestLocation[i], hero.QuestReward(i).ToItem(), (QuestType)hero.QuestTyp[i]);

    /// <summary>All that the three quests say.</summary>
    public static string[] TellAll(Hero hero) => [.. Places.SelectMany(i => Tell(hero, i)).Distinct()];

    private static string[] Tell(Hero hero, int i) => Tell(GetQuest(hero, i), isFirst: i == 0);

    /// <summary>The title and the sentences. The first quest also decides who tells them all.</summary>
    private static string[] Tell(Quest quest, bool isFirst)
    {
        string[] story = [QuestLocaHelper.QuestTitleTextID(quest), .. QuestLocaHelper.GetSentenceTextIDs(quest)];
        return isFirst ? [.. story, QuestLocaHelper.QuestGiverTextTextID(QuestLocaHelper.QuestGiverIndex([quest]))] : story;
    }

    /// <summary>A few silver more let the client choose other words than for the other quests.</summary>
    private static void TellApart(Hero hero, int[] places)
    {
        string[] others = [.. Places.Except(places).SelectMany(i => Tell(hero, i))];
        foreach (int i in places)
        {
            for (int more = 0; more < MostSilverForWords && others.Intersect(Tell(hero, i)).Any(); more++) hero.QuestSilver[i]++;
            others = [.. others, .. Tell(hero, i)];
        }
    }

    public static long[] GetSums(Hero hero) => [.. Places.Select(i => GetSum(hero, i))];

    private static long GetSum(Hero hero, int i) => hero.QuestDuration[i] + hero.QuestExp[i] + hero.QuestSilver[i];

    /// <summary>The client chooses the words by the sum of a quest's numbers, so a little more or less of what it pays most keeps them.</summary>
    private static bool TryKeepWords(Hero hero, int i, long sum)
    {
        long round = QuestLocaHelper.GetRound((QuestType)hero.QuestTyp[i]), difference = (sum - GetSum(hero, i)) % round;
        if (Math.Abs(difference) > round / 2) difference -= Math.Sign(difference) * round;
        ref long most = ref (hero.QuestExp[i] > hero.QuestSilver[i] ? ref hero.QuestExp[i] : ref hero.QuestSilver[i]);
        if (Math.Abs(difference) > Math.Max(MostSilverForWords, most / LeastShareForWords)) return false;
        most += difference;
        return true;
    }
}
