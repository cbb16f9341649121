using VantorGames.HarnockAndZindle.Common;

namespace VantorGames.World.Features;

/// <summary>What the quest giver has to offer. A beginner's quests are short and safe, and each brings a level and the price of a ware.</summary>
internal static class QuestOffers
{
    /// <summary>Here the key of the first dungeon is found.</summary>
    private const int FirstOrdinaryLevel = 10;
    private const int LongestMinutes = 10;
    private const int ShortestSeconds = 15, SecondsOfBeginnerStep = 3;
    private const int Types = 6;
    private const int Locations = 21;
    private const int Enemies = 163;
    private const int ItemPercent = 25, HourglassPercent = 5, FruitPercent = 5;

    // Each of the three is good at something else, so that there is something to choose.
    private static readonly (double Experience, double Silver)[] Leanings = [(1.3, 0.7), (0.9, 0.9), (0.8, 1.4)];

    public static void Make(Hero hero, Realm realm)
    {
        var chance = realm.Chance;
        (double Experience, double Silver)[] leanings = [.. Leanings];
        chance.Shuffle(leanings);
        for (int i = 0; i < Hero.Quests; i++)
        {
            int length = chance.Next(LongestMinutes) + 1;
            var (seconds, experience, silver) = GetTerms(hero.Level, length, chance);
            hero.QuestLevel[i] = hero.Level;
            hero.QuestTyp[i] = chance.Next(Types) + 1;
            hero.QuestEnemy[i] = chance.Next(Enemies) + 1;
            hero.QuestLocation[i] = chance.Next(Locations) + 1;
            long[] plain = [seconds, (long)(experience * leanings[i].Experience), (long)(silver * leanings[i].Silver)];
            plain.CopyTo(hero.PlainQuest(i));
            hero.QuestReward(i).Put(FindThing(hero, chance));
        }
        Count(hero, realm);
    }

    /// <summary>Works out again what he gets and how long he rides, for he may have found a faster mount, or a guild that teaches.</summary>
    public static void Count(Hero hero, Realm realm)
    {
        if (hero.ActionStatus == ActionStatus.Questing) return;
        var guild = hero.GroupID > 0 ? realm.Guilds.Find(hero.GroupID) : null;
        hero.QuestExpOfGuild = guild == null ? 0 : GetPercent(guild, guild.Instructor);
        hero.QuestSilverOfGuild = guild == null ? 0 : GetPercent(guild, guild.Treasure);
        var worn = hero.GetWorn();
        double album = Math.Min(100, 100.0 * hero.AlbumEntries / AlbumRules.Entries);
        double experience = hero.QuestExpOfGuild + album + CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureXpBonus);
        double silver = hero.QuestSilverOfGuild + hero.Tower.TowerLevel + CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureGoldBonus);
        for (int i = 0; i < Hero.Quests; i++)
        {
            if (hero.PlainQuest(i) is not [> 0 and var seconds, var plainExperience, var plainSilver]) continue;
            hero.QuestDuration[i] = realm.Settings.QuestSeconds ?? Ride(hero, worn, seconds, realm.Now);
            hero.QuestExp[i] = (long)(plainExperience * (100 + experience) / 100) * hero.GetFactor(SpecialSubEvent.XP);
            hero.QuestSilver[i] = (long)(plainSilver * (100 + silver) / 100) * hero.GetFactor(SpecialSubEvent.Gold);
        }

        static long GetPercent(GuildRecord guild, long skill) => (long)GuildSkills.GetPercent(GuildSkills.GetPoints(guild.RaidLevel, skill));
    }

    public static Duelist GetMonster(Hero hero, int quest) => hero.QuestLevel[quest] is var level && level < FirstOrdinaryLevel
        ? Monsters.Of(hero.QuestEnemy[quest], 1 + level / 4, Monsters.Harmless)
        : Monsters.Of(hero.QuestEnemy[quest], level, Monsters.Tame);

    private static (int Seconds, double Experience, double Silver) GetTerms(long level, int length, Random chance)
    {
        double luck = chance.NextDouble();
        // Even the poorest leaning of these fills a level and buys a good ware.
        if (level < FirstOrdinaryLevel)
            return (ShortestSeconds + SecondsOfBeginnerStep * length, 1.3 * Growth.ExpNext(level), (9 + luck) * Growth.SilverOfQuest(level));
        double worth = length / 5.0 * (0.9 + 0.2 * luck);
        return (60 * length, worth * Growth.ExpOfQuest(level), worth * Growth.SilverOfQuest(level));
    }

    private static long Ride(Hero hero, Item[] worn, long seconds, long now)
    {
        int speed = StableRules.GetSpeed(hero, now);
        int saved = speed > 0 && hero.Enjoys(SpecialSubEvent.PetDay) ? SpecialEventProvider.GetMountQuestTimeReduction((int)hero.Mount) : 0;
        return Math.Max(ShortestSeconds, seconds * (100 - speed) / 100 - saved - CalculatedStats.GetTravelDurationBonus(worn));
    }

    /// <summary>Often it is nothing, but never on the very first quest.</summary>
    private static Slot FindThing(Hero hero, Random chance)
    {
        int luck = chance.Next(100);
        if (luck < ItemPercent || hero.Level == 1) return Wares.Find(hero, Wares.GetQuality(hero, chance, SpecialSubEvent.EpicAdventure), chance);
        if (luck < ItemPercent + HourglassPercent * hero.GetFactor(SpecialSubEvent.Hourglass))
            return new Slot { Type = ItemType.Hourglass, PicIndex = 1 };
        return hero.Pets.PetCount > 0 && luck >= 100 - FruitPercent * hero.GetFactor(SpecialSubEvent.PetDay)
            ? new Slot { Type = ItemType.Egg, PicIndex = ItemPictures.FirstFruit + luck % 5 }
            : new Slot();
    }
}
