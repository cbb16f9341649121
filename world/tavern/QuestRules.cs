namespace VantorGames.World.Features;

/// <summary>The three quests of the tavern, and the beer between them.</summary>
internal static class QuestRules
{
    private const int FullThirst = 6000;
    private const int LongestThirst = 4800;
    private const int Beer = 1200;
    private const int BeersOfDay = 10;
    private const int BeltPlace = 5;
    private const int LongestMinutes = 10;
    private const int Types = 6;
    private const int Locations = 21;
    private const int Enemies = 163;
    private const int ItemPercent = 25;

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerAdventureStart"] = Start,
        ["PlayerAdventureStop"] = Stop,
        ["PlayerAdventureFinished"] = Finish,
        ["PlayerBeerBuy"] = BuyBeer,
    };

    public static void BeginDay(Hero hero) => (hero.Thirst, hero.Beers) = (FullThirst, 0);

    /// <summary>Three new quests. Each is good at something else, so that there is something to choose.</summary>
    public static void Offer(Hero hero, Realm realm)
    {
        var chance = realm.Chance;
        double[] experience = [1.3, 0.9, 0.8], silver = [0.7, 0.9, 1.4];
        int[] order = [0, 1, 2];
        chance.Shuffle(order);
        for (int i = 0; i < Hero.Quests; i++)
        {
            int minutes = chance.Next(LongestMinutes) + 1;
            double worth = minutes / 5.0 * (0.9 + 0.2 * chance.NextDouble());
            hero.QuestLevel[i] = hero.Level;
            hero.QuestTyp[i] = chance.Next(Types) + 1;
            hero.QuestEnemy[i] = chance.Next(Enemies) + 1;
            hero.QuestLocation[i] = chance.Next(Locations) + 1;
            hero.QuestDuration[i] = realm.Settings.QuestSeconds ?? 60 * minutes * (100 - StableRules.GetSpeed(hero, realm.Now)) / 100;
            hero.QuestExp[i] = (long)(worth * experience[order[i]] * Growth.ExpOfQuest(hero.Level));
            hero.QuestSilver[i] = (long)(worth * silver[order[i]] * Growth.SilverOfQuest(hero.Level));
            hero.QuestReward(i).Clear();
            if (chance.Next(100) < ItemPercent) hero.QuestReward(i).Put(Wares.Find(hero, chance));
        }
    }

    private static void Start(Call call)
    {
        var hero = call.Hero;
        int quest = call.Number(0, 1, Hero.Quests);
        bool ignoresFullBackpack = call.Flag(1);
        call.Need(hero.ActionStatus == ActionStatus.None && hero.Thirst > 0);
        call.Need(ignoresFullBackpack || hero.HasRoom, Refusals.BackpackFull);
        long seconds = hero.QuestDuration[quest - 1];
        hero.Thirst = Math.Max(0, hero.Thirst - seconds);
        hero.BeginAction(ActionStatus.Questing, quest, call.Now, seconds);
    }

    /// <summary>The thirst that is left of the quest comes back.</summary>
    private static void Stop(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.ActionStatus == ActionStatus.Questing);
        hero.Thirst = Math.Min(FullThirst, hero.Thirst + Math.Max(0, hero.ActionEndTime - call.Now));
        hero.EndAction();
    }

    private static void Finish(Call call)
    {
        var hero = call.Hero;
        var skip = (SkipFlag)call.Number(0, 0, (int)SkipFlag.HourGlass);
        call.Need(hero.ActionStatus == ActionStatus.Questing);
        if (skip != SkipFlag.None) call.Pay(skip == SkipFlag.Paid ? Resource.Mushrooms : Resource.HourGlasses, 1);
        else call.Need(call.Now >= hero.ActionEndTime);

        int quest = (int)Math.Clamp(hero.ActionIndex, 1, Hero.Quests) - 1;
        var battle = new BattleReport(FightType.Quest, hero.QuestLocation[quest]);
        var me = Duelist.Of(hero);
        bool won = battle.Fight(me, Monsters.Of(hero.QuestEnemy[quest], hero.QuestLevel[quest], Monsters.Tame), call.Chance) == me;
        var reward = new Reward();
        if (won) reward = new(hero.QuestSilver[quest], hero.QuestExp[quest], hero.QuestReward(quest));
        reward.Give(call, battle, won, $"{hero.QuestEnemy[quest]}");
        hero.EndAction();
        Offer(hero, call.Realm);
    }

    private static void BuyBeer(Call call)
    {
        var hero = call.Hero;
        // An enchanted belt holds one more.
        int most = hero.Worn(BeltPlace).EnchantmentTyp > 0 ? BeersOfDay + 1 : BeersOfDay;
        call.Need(hero.ActionStatus == ActionStatus.None && hero.Beers < most && hero.Thirst <= LongestThirst);
        call.Pay(Resource.Mushrooms, 1);
        hero.Beers++;
        TaskRules.Count(hero, RewardTrackTaskType.DrinkBeer);
        hero.Thirst = Math.Min(FullThirst, hero.Thirst + Beer);
    }
}
