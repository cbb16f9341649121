using static VantorGames.HarnockAndZindle.Common.Models.RewardTrackTaskType;

namespace VantorGames.World.Features;

/// <summary>What the day and the season ask of a hero. Other features tell what he has done.</summary>
internal static class TaskRules
{
    private const int PointsOfTier = 10;
    private const int SeasonDays = 21, DaysBeforeEaster = 4;
    private const int SilverOfReward = 3;
    private const int PointsOfPet = 500;
    private const int EasterPet = Pet.FirstMonster + 55;
    /// <summary>The pet of a guild adds a step to the reward of the day, and one more for so many hydras that it has beaten.</summary>
    private const int HydrasOfStep = 10;

    // What everybody can do, and how often on an easy day.
    private static readonly (RewardTrackTaskType Type, int Times)[] Tasks =
        [(QuestsDone, 4), (ArenaFights, 3), (ShopReRolls, 1), (WheelTurns, 1), (WorkedHours, 1), (AttributeIncreases, 5), (DrinkBeer, 1)];

    /// <summary>A newcomer is seldom thirsty, and has better things to do than to stand guard.</summary>
    private static (RewardTrackTaskType Type, int Times)[] GetTasks(Hero hero) =>
        hero.Level >= Growth.GrownLevel ? [.. Tasks] : [.. Tasks.Where(task => task.Type is not (WorkedHours or DrinkBeer))];

    /// <summary>Who has the pet of a season already gets something for those that he has, and who cannot have any yet gets gold.</summary>
    private static RewardTrackReward[] RewardsOf(RewardTrackType season, Hero hero) =>
    [
        new(RewardTrackRewardType.Gold, SilverOfReward, 50), new(RewardTrackRewardType.Hourglass, 5, 150),
        new(RewardTrackRewardType.Gold, 3 * SilverOfReward, 300),
        GetLastReward(season, hero),
    ];

    private static RewardTrackReward GetLastReward(RewardTrackType season, Hero hero)
    {
        if (hero.Level < OpensAt.Pets) return new(RewardTrackRewardType.Gold, 5 * SilverOfReward, PointsOfPet);
        bool hasPet = hero.TrackClaimed < PointsOfPet && hero.Pets.PetLevel[EasterPet - Pet.FirstMonster] > 0;
        return season == RewardTrackType.Easter && !hasPet
            ? new(RewardTrackRewardType.PetEgg, EasterPet, PointsOfPet)
            : new(RewardTrackRewardType.PetMixedFruits, 5, PointsOfPet);
    }

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerCollectDailyQuest"] = CollectDailyQuest,
        ["RewardTrackClaim"] = ClaimReward,
    };

    public static Report[] Reports { get; } =
    [
        (realm, hero) => GetSeason(hero, realm.Now) is var (open, close, type) && type != RewardTrackType.None
            ? $"rewardtrack:{open}/{close}/{(int)type}&rewardpreview:"
                + $"{string.Join('/', RewardsOf(type, hero).Select(reward => $"{(int)reward.Type}/{reward.Identifier}/{reward.RequiredPoints}"))}"
            : "rewardtrack:0/0/0",
    ];

    public static void BeginDay(Hero hero, Realm realm)
    {
        // Nobody loses what he has earned shortly before midnight.
        hero.HasTaskAhead = CanCollect(hero);
        if (hero.Level >= OpensAt.DailyQuest && !hero.HasTaskAhead) GiveDailyQuest(hero, realm.Chance, realm.Guilds.Find(hero.GroupID));
        GiveSeasonTasks(hero, realm);
    }

    private static void GiveSeasonTasks(Hero hero, Realm realm)
    {
        var (chance, season) = (realm.Chance, GetSeason(hero, realm.Now));
        if (hero.TrackSeason != season.Open) (hero.TrackSeason, hero.TrackPoints, hero.TrackClaimed) = (season.Open, 0, 0);
        var tasks = GetTasks(hero);
        chance.Shuffle(tasks);
        for (int i = 0; i < hero.TrackTasks.Length; i++)
        {
            int tier = chance.Next(SeasonTasks.Tiers) + 1;
            hero.TrackTasks[i] = season.Open == 0 ? 0 : SeasonTasks.Write(tasks[i].Type, tier);
            (hero.TrackProgress[i], hero.TrackNeeded[i], hero.TrackScore[i]) = (0, tier * tasks[i].Times, tier * PointsOfTier);
        }
    }

    /// <summary>Nobody waits for his first until the next day, nor for those of a season that opens with a level.</summary>
    public static void GiveFirstTasks(Hero hero, Realm realm)
    {
        if (hero.Level >= OpensAt.DailyQuest && hero.DailyQuestTarget == 0) GiveDailyQuest(hero, realm.Chance);
        // A clock that was set back to an older season brings none: its rewards are his already.
        if (hero.TrackTasks[0] == 0 && GetSeason(hero, realm.Now).Open > 0) GiveSeasonTasks(hero, realm);
    }

    private static void GiveDailyQuest(Hero hero, Random chance, GuildRecord? guild = null)
    {
        var tasks = GetTasks(hero);
        // Any place is one kind more.
        var (type, times) = chance.Next(tasks.Length + 1) is var kind && kind < tasks.Length
            ? tasks[kind]
            : ((RewardTrackTaskType)DailyTasks.At(chance.Next(QuestScenes.Places) + 1), 1);
        long steps = guild is { PetID: > 0 } ? 1 + guild.HydraMaxLevel / HydrasOfStep : 0;
        long exp = 2 * Growth.ExpOfQuest(hero.Level) * hero.GetFactor(SpecialSubEvent.XP);
        (hero.DailyQuestType, hero.DailyQuestTarget, hero.DailyQuestCounter) = (type, 2 * times, 0);
        (hero.DailyQuestHydraBonus, hero.DailyQuestExp) = (steps, exp * (100 + DailyTasks.PercentOfStep * steps) / 100);
    }

    /// <summary>Where the task of the day still sends him; 0 when that is nowhere.</summary>
    public static long GetErrand(Hero hero) =>
        hero.DailyQuestCounter < hero.DailyQuestTarget ? DailyTasks.PlaceOf((long)hero.DailyQuestType) : 0;

    public static void Count(Hero hero, RewardTrackTaskType done, long times = 1)
    {
        if (hero.DailyQuestType == done) hero.DailyQuestCounter = Math.Min(hero.DailyQuestTarget, hero.DailyQuestCounter + times);
        for (int i = 0; i < hero.TrackTasks.Length; i++)
        {
            if (SeasonTasks.TypeOf(hero.TrackTasks[i]) != done || hero.TrackProgress[i] >= hero.TrackNeeded[i]) continue;
            hero.TrackProgress[i] = Math.Min(hero.TrackNeeded[i], hero.TrackProgress[i] + times);
            if (hero.TrackProgress[i] == hero.TrackNeeded[i]) hero.TrackPoints += hero.TrackScore[i];
        }
    }

    private static bool CanCollect(Hero hero) => hero.DailyQuestType != None && hero.DailyQuestCounter >= hero.DailyQuestTarget;

    private static void CollectDailyQuest(Call call)
    {
        var hero = call.Hero;
        call.Need(CanCollect(hero));
        Growth.GainExp(hero, hero.DailyQuestExp);
        AchievementRules.Advance(hero, AchievementType.DAILYRUSH);
        new Gift(Resource.LuckyCoins, Prices.WheelTurn).Give(call, RewardSource.Unknown);
        hero.DailyQuestType = None;
        if (hero.HasTaskAhead) GiveDailyQuest(hero, call.Chance, call.Realm.Guilds.Find(hero.GroupID));
        hero.HasTaskAhead = false;
    }

    private static void ClaimReward(Call call)
    {
        var hero = call.Hero;
        var season = GetSeason(hero, call.Now);
        var reward = RewardsOf(season.Type, hero).FirstOrDefault(reward => reward.RequiredPoints > hero.TrackClaimed);
        call.Need(reward.RequiredPoints > 0 && hero.TrackPoints >= reward.RequiredPoints && season.Open == hero.TrackSeason);
        hero.TrackClaimed = reward.RequiredPoints;
        if (reward.Type == RewardTrackRewardType.PetEgg)
        {
            PetRules.Hatch(call, reward.Identifier - Pet.FirstMonster + 1);
            Gift.Tell(call, RewardSource.RewardTrack, RewardType.PetEgg, reward.Identifier);
            return;
        }
        Gift gift = reward.Type switch
        {
            RewardTrackRewardType.Gold => new(Resource.Silver, SeasonRewards.GetSilver(hero.Level, reward.Identifier)),
            RewardTrackRewardType.Hourglass => new(Resource.HourGlasses, reward.Identifier),
            _ => new(Resource.Fruit, reward.Identifier),
        };
        gift.Give(call, RewardSource.RewardTrack);
    }

    /// <summary>Three weeks of every summer month, and three around Easter for those who can have pets.</summary>
    private static (long Open, long Close, RewardTrackType Type) GetSeason(Hero hero, long now)
    {
        var today = EventCalendar.GetDay(now);
        bool isSummer = today.Month is >= 6 and <= 8;
        var first = isSummer ? new DateOnly(today.Year, today.Month, 1) : EventCalendar.GetEaster(today.Year).AddDays(-DaysBeforeEaster);
        int passed = today.DayNumber - first.DayNumber;
        if (passed is < 0 or >= SeasonDays || (!isSummer && hero.Level < OpensAt.Pets)) return (0, 0, RewardTrackType.None);
        long open = (now / Day - passed) * Day;
        return (open, open + SeasonDays * Day, isSummer ? RewardTrackType.Summer : RewardTrackType.Easter);
    }
}
