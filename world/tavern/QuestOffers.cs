using VantorGames.HarnockAndZindle.Common;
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

    /// <summary>There are more beasts to chase away than things to carry, so that is asked for more often.</summary>
    private static readonly QuestType[] Types =
    [
        QuestType.Scout, QuestType.Collect, QuestType.Fetch, QuestType.Kill, QuestType.Kill, QuestType.Kill, QuestType.Transport, QuestType.Escort,
    ];
    private const int ItemPercent = 25, HourglassPercent = 5, FruitPercent = 5;

    // Each of the three is good at something else, so that there is something to choose.
    private static readonly (double Experience, double Silver)[] Leanings = [(1.3, 0.7), (0.9, 0.9), (0.8, 1.4)];

    public static void Make(Hero hero, Realm realm)
    {
        string[] before = hero.QuestLevel[0] > 0 ? QuestStories.TellAll(hero) : [];
        Invent(hero, realm.Chance);
        hero.QuestBonuses.Fill((long)hero.Bonuses);
        UpdatePay(hero, realm);
        QuestStories.Choose(hero, before, realm.Chance);
    }

    private static void Invent(Hero hero, Random chance)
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
    /// board stays there; only a quest that pays something else altogether makes way for another. A quest goes on paying as much when a festival is
    /// over. When one begins, a quest that would have to be told in other words pays more only in the end.
    /// </summary>
    public static void Update(Hero hero, Realm realm)
    {
        if (hero.ActionStatus == ActionStatus.Questing) return;
        string[] before = QuestStories.TellAll(hero);
        long[] sums = QuestStories.GetSums(hero), promised = [.. hero.QuestBonuses];
        foreach (ref long bonuses in hero.QuestBonuses) bonuses |= (long)hero.Bonuses;
        UpdatePay(hero, realm);
        int[] others = QuestStories.KeepWords(hero, sums);
        if (Array.Exists(others, i => hero.QuestBonuses[i] != promised[i]))
        {
            foreach (int i in others) hero.QuestBonuses[i] = promised[i];
            UpdatePay(hero, realm);
            others = QuestStories.KeepWords(hero, sums);
        }
        if (others.Length > 0) QuestStories.Choose(hero, others, before, realm.Chance);
    }

    private static void UpdatePay(Hero hero, Realm realm)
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
            hero.QuestDuration[i] = realm.Settings.QuestSeconds ?? Ride(hero, worn, seconds, realm.Now, hero.GetQuestBonuses(i));
            hero.QuestExp[i] = (long)(plainExperience * (100 + experience) / 100) * GetFactor(i, SpecialSubEvent.XP);
            hero.QuestSilver[i] = (long)(plainSilver * (100 + silver) / 100) * GetFactor(i, SpecialSubEvent.Gold);
        }

        int GetFactor(int quest, SpecialSubEvent bonus) =>
            hero.GetQuestBonuses(quest).HasFlag(bonus) ? SpecialEventProvider.GetSubEventMultiplicator(bonus) : 1;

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

    private static long Ride(Hero hero, Item[] worn, long seconds, long now, SpecialSubEvent bonuses)
    {
        int speed = StableRules.GetSpeed(hero, now);
        int saved = speed > 0 && bonuses.HasFlag(SpecialSubEvent.PetDay) ? SpecialEventProvider.GetMountQuestTimeReduction((int)hero.Mount) : 0;
        return Math.Max(ShortestRide, seconds * (100 - speed) / 100 - saved - CalculatedStats.GetTravelDurationBonus(worn));
    }

    /// <summary>Often it is nothing, but never on the very first quest, and less often with an enchanted talisman.</summary>
    private static Slot FindThing(Hero hero, Random chance)
    {
        int luck = chance.Next(100);
        if (luck < ItemPercent || hero.Level == 1) return FindWare();
        if (luck < ItemPercent + HourglassPercent * hero.GetFactor(SpecialSubEvent.Hourglass))
            return new Slot { Type = ItemType.Hourglass, PicIndex = 1 };
        if (hero.Level >= OpensAt.Pets && hero.Pets.PetCount > 0 && luck >= 100 - FruitPercent * hero.GetFactor(SpecialSubEvent.PetDay))
            return new Slot { Type = ItemType.Egg, PicIndex = ItemPictures.FirstFruit + luck % 5 };
        return chance.Next(100) < Hero.GetEnchantment(hero.GetWorn(), ItemType.Talisman) ? FindWare() : new Slot();

        Slot FindWare() => Wares.Find(hero, Wares.GetQuality(hero, chance, SpecialSubEvent.EpicAdventure), chance);
    }
}
