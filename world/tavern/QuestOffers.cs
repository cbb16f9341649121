using VantorGames.HarnockAndZindle.Common;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Models.Questing;
using VantorGames.HarnockAndZindle.TavernModel;
using static VantorGames.World.Players.Growth;

namespace VantorGames.World.Features;

/// <summary>What the quest giver has to offer. A newcomer's quests are short and paid well.</summary>
internal static class QuestOffers
{
    // At first, and for a grown hero: the points of an attribute that a quest pays, and by what part one lasts longer or shorter than others.
    private static readonly (double First, double Grown) Pay = (3, 1), Spread = (0.15, 0.75);
    /// <summary>Of an average quest at first. The more the later ones pay, the longer they last, but a minute pays a little more each time.</summary>
    private const int FirstSeconds = 25;
    private const double SecondsForPay = 0.85;
    private const int ShortestRide = 15;
    private const int Step = 5;

    // So many hits a monster stands, and so many the hero. It takes a newcomer as he is, but later it helps to have spent one's gold well.
    private static readonly (double First, double Grown) MonsterStands = (2.6, 2.9), HeroStands = (10, 3.9), Regard = (1, 0.9);

    // A hero's luck and runes go on growing, and the odds do not know them. So from one of these levels to the other, foes learn to stand longer.
    private const int LuckyLevel = 50, LuckiestLevel = 150;
    private const double LuckOfFoes = 0.14;

    /// <summary>Before he is used to winning, a newcomer meets somebody who sends him to the shops.</summary>
    private const int LevelOfCloseCall = 4;
    private static readonly Odds CloseCall = new(3.4, 5, 0.9);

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
    private const int LeastShareForWords = 20;
    /// <summary>There are more beasts to chase away than things to carry, so that is asked for more often.</summary>
    private static readonly QuestType[] Types =
    [
        QuestType.Scout, QuestType.Collect, QuestType.Fetch, QuestType.Kill, QuestType.Kill, QuestType.Kill, QuestType.Transport, QuestType.Escort,
    ];
    private static readonly int[] Places = [.. Enumerable.Range(0, QuestScenes.Offers)];
    private const int ItemPercent = 25, HourglassPercent = 5, FruitPercent = 5;

    // Each of the three is good at something else, so that there is something to choose.
    private static readonly (double Experience, double Silver)[] Leanings = [(1.3, 0.7), (0.9, 0.9), (0.8, 1.4)];

    public static void Make(Hero hero, Realm realm)
    {
        string[] before = hero.QuestLevel[0] > 0 ? [.. Places.SelectMany(i => Tell(hero, i)).Distinct()] : [];
        Throw(hero, realm.Chance);
        CountPay(hero, realm);
        ChooseStories(hero, Places, before, realm.Chance);
    }

    /// <param name="before">What he has just read.</param>
    private static void ChooseStories(Hero hero, int[] places, string[] before, Random chance)
    {
        hero.QuestTexts = [.. hero.QuestTexts.Except(before).Concat(before).TakeLast(TextsInMind)];
        var told = hero.QuestTexts.Reverse().Index().ToDictionary(text => text.Item, text => 1 - (double)text.Index / TextsInMind);
        foreach (string text in before) told[text] = JustTold;
        long errand = TaskRules.GetErrand(hero);
        if (Places.Except(places).Any(i => hero.QuestLocation[i] == errand)) errand = 0;
        foreach (int i in places)
        {
            // One of the three leads to where the cat wants him.
            if (errand > 0 && TryChooseStory(hero, i, errand, told, chance)) errand = 0;
            else TryChooseStory(hero, i, place: 0, told, chance);
            foreach (string text in Tell(hero, i)) told[text] = JustTold;
        }
        TellApart(hero, places);
    }

    /// <summary>The client tells a quest by its numbers, so foe and place are those that bring the texts he has not heard for longest.</summary>
    /// <param name="place">0 for any. Otherwise there may be no words left for it.</param>
    private static bool TryChooseStory(Hero hero, int i, long place, Dictionary<string, double> told, Random chance)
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

    private static void Throw(Hero hero, Random chance)
    {
        (double Experience, double Silver)[] leanings = [.. Leanings];
        chance.Shuffle(leanings);
        int[] lengths = [.. Enumerable.Range(0, QuestScenes.Offers)];
        chance.Shuffle(lengths);
        for (int i = 0; i < QuestScenes.Offers; i++)
        {
            var (seconds, experience, silver) = GetTerms(hero.Level, (lengths[i] + chance.NextDouble()) / QuestScenes.Offers);
            hero.QuestLevel[i] = hero.Level;
            hero.QuestTyp[i] = (long)Types[chance.Next(Types.Length)];
            long[] plain = [seconds, (long)(experience * leanings[i].Experience), (long)(silver * leanings[i].Silver)];
            plain.CopyTo(hero.PlainQuest(i));
            hero.QuestReward(i).Put(FindThing(hero, chance));
        }
    }

    /// <summary>
    /// Works out again what he gets and how long he rides, for he may have found a faster mount, or a guild that teaches. What he has read on the
    /// board stays there, unless a quest pays something else altogether.
    /// </summary>
    public static void Count(Hero hero, Realm realm)
    {
        if (hero.ActionStatus == ActionStatus.Questing) return;
        string[] before = [.. Places.SelectMany(i => Tell(hero, i)).Distinct()];
        long[] sums = [.. Places.Select(i => GetSum(hero, i))];
        CountPay(hero, realm);
        int[] others = [.. Places.Where(i => !TryKeepSum(hero, i, sums[i]))];
        if (others.Length > 0) ChooseStories(hero, others, before, realm.Chance);
    }

    private static long GetSum(Hero hero, int i) => hero.QuestDuration[i] + hero.QuestExp[i] + hero.QuestSilver[i];

    /// <summary>The client chooses the words by the sum of a quest's numbers, so a little more or less of what it pays most keeps them.</summary>
    private static bool TryKeepSum(Hero hero, int i, long sum)
    {
        long difference = sum - GetSum(hero, i);
        ref long most = ref (hero.QuestExp[i] > hero.QuestSilver[i] ? ref hero.QuestExp[i] : ref hero.QuestSilver[i]);
        if (Math.Abs(difference) > Math.Max(MostSilverForWords, most / LeastShareForWords)) return false;
        most += difference;
        return true;
    }

    private static void CountPay(Hero hero, Realm realm)
    {
        var guild = hero.GroupID > 0 ? realm.Guilds.Find(hero.GroupID) : null;
        var (instructor, treasure) = guild == null ? (0, 0) : (GetPercent(guild, guild.Instructor), GetPercent(guild, guild.Treasure));
        // The client hears of whole percents only.
        (hero.QuestExpOfGuild, hero.QuestSilverOfGuild) = ((long)Math.Round(instructor), (long)Math.Round(treasure));
        var worn = hero.GetWorn();
        double album = AlbumCounts.GetPercent(hero.AlbumEntries, AlbumRules.Entries);
        double experience = instructor + album + CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureXpBonus);
        double silver = treasure + hero.Tower.TowerLevel + CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureGoldBonus);
        for (int i = 0; i < QuestScenes.Offers; i++)
        {
            if (hero.PlainQuest(i) is not [> 0 and var seconds, var plainExperience, var plainSilver]) continue;
            hero.QuestDuration[i] = realm.Settings.QuestSeconds ?? Ride(hero, worn, seconds, realm.Now);
            hero.QuestExp[i] = (long)(plainExperience * (100 + experience) / 100) * hero.GetFactor(SpecialSubEvent.XP);
            hero.QuestSilver[i] = (long)(plainSilver * (100 + silver) / 100) * hero.GetFactor(SpecialSubEvent.Gold);
        }

        static double GetPercent(GuildRecord guild, long skill) => GuildSkills.GetPercent(GuildSkills.GetPoints(guild.RaidLevel, skill));
    }

    public static Duelist GetMonster(Hero hero, int quest)
    {
        long level = hero.QuestLevel[quest];
        double luck = 1 + LuckOfFoes * Math.Clamp((level - LuckyLevel) / (double)(LuckiestLevel - LuckyLevel), 0, 1);
        var odds = level == LevelOfCloseCall ? CloseCall
            : new Odds(Glide((MonsterStands.First, MonsterStands.Grown * GetEase(hero.Class)), level) * luck,
                Glide(HeroStands, level), Glide(Regard, level));
        return Monsters.For(hero, hero.QuestEnemy[quest], level, odds);
    }

    /// <summary>Who blocks, evades or strikes again gets more out of the same odds, so a grown one's foes stand longer by this factor.</summary>
    private static double GetEase(Class type) => type switch
    {
        Class.Warrior => 1.03,
        Class.Mage => 0.91,
        Class.Scout => 1.09,
        Class.Assassin => 1.06,
        Class.Warlock => 0.85,
        Class.Berserker => 1.25,
        Class.DemonHunter => 0.97,
        Class.Druid => 1.12,
        Class.Bard => 0.87,
        _ => 1,
    };

    /// <param name="length">From 0 for the shortest to 1 for the longest. Every board has a short one, a long one and one between.</param>
    private static (int Seconds, double Experience, double Silver) GetTerms(long level, double length)
    {
        double worth = 1 + Glide(Spread, level) * (2 * length - 1);
        double seconds = worth * FirstSeconds * Math.Pow(GetPay(Math.Min(level, GrownLevel)) / GetPay(1), SecondsForPay);
        return ((int)Math.Round(seconds / Step) * Step, worth * ExpOfQuest(level), worth * GetPay(level));
    }

    private static double GetPay(long level) => Glide(Pay, level) * SilverOfQuest(level);

    private static long Ride(Hero hero, Item[] worn, long seconds, long now)
    {
        int speed = StableRules.GetSpeed(hero, now);
        int saved = speed > 0 && hero.Enjoys(SpecialSubEvent.PetDay) ? SpecialEventProvider.GetMountQuestTimeReduction((int)hero.Mount) : 0;
        return Math.Max(ShortestRide, seconds * (100 - speed) / 100 - saved - CalculatedStats.GetTravelDurationBonus(worn));
    }

    /// <summary>Often it is nothing, but never on the very first quest, and less often with an enchanted talisman.</summary>
    private static Slot FindThing(Hero hero, Random chance)
    {
        int luck = chance.Next(100);
        if (luck < ItemPercent || hero.Level == 1) return FindWare();
        if (luck < ItemPercent + HourglassPercent * hero.GetFactor(SpecialSubEvent.Hourglass))
            return new Slot { Type = ItemType.Hourglass, PicIndex = 1 };
        if (hero.Pets.PetCount > 0 && luck >= 100 - FruitPercent * hero.GetFactor(SpecialSubEvent.PetDay))
            return new Slot { Type = ItemType.Egg, PicIndex = ItemPictures.FirstFruit + luck % 5 };
        return chance.Next(100) < Hero.GetEnchantment(hero.GetWorn(), ItemType.Talisman) ? FindWare() : new Slot();

        Slot FindWare() => Wares.Find(hero, Wares.GetQuality(hero, chance, SpecialSubEvent.EpicAdventure), chance);
    }
}
