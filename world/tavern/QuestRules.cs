/*
 * Runs one quest at a time from start to reward and sells the beer that refills thirst. Start uses
 * up thirst and begins the action, which then ends in Stop, where unused thirst returns, or in
 * Finish, where the fight decides the reward. Finish also makes the next offers, win or lose. The
 * quest number is kept from 1 in ActionIndex, but the hero's quest arrays count from 0. An item
 * that finds no room waits in hero.LeftBehind for a later quest.
 */
namespace VantorGames.World.Features;

/// <summary>The three quests of the tavern, and the beer between them.</summary>
internal static class QuestRules
{
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerAdventureStart"] = Start,
        ["PlayerAdventureStop"] = Stop,
        ["PlayerAdventureFinished"] = Finish,
        ["PlayerBeerBuy"] = BuyBeer,
    };

    public static void BeginDay(Hero hero) => (hero.Thirst, hero.Beers) = (Thirst.OfDay, 0);

    private static void Start(Call call)
    {
        var hero = call.Hero;
        int quest = call.Number(0, 1, QuestScenes.Offers);
        bool ignoresFullBackpack = call.Flag(1);
        // Any thirst above zero is enough, even for a quest that lasts longer.
        call.Need(hero.ActionStatus == ActionStatus.None && hero.Thirst > 0);
        call.Need(ignoresFullBackpack || hero.HasRoom, Refusals.BackpackFull);
        long seconds = hero.QuestDuration[quest - 1];
        // Must come before thirst is lowered. With 400 left and a quest of 600, 200 are missing
        // and thirst falls to 0.
        hero.ThirstMissing = Math.Max(0, seconds - hero.Thirst);
        hero.Thirst = Math.Max(0, hero.Thirst - seconds);
        hero.BeginAction(ActionStatus.Questing, quest, call.Now, seconds);
    }

    /// <summary>The thirst that is left of the quest comes back.</summary>
    private static void Stop(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.ActionStatus == ActionStatus.Questing);
        // Seconds that thirst did not cover are not given back. With 200 missing and 500 still to
        // go he gets 300, and with 150 to go nothing.
        hero.Thirst = Math.Min(Thirst.OfDay, hero.Thirst + Math.Max(0, hero.ActionEndTime - call.Now - hero.ThirstMissing));
        hero.EndAction();
    }

    private static void Finish(Call call)
    {
        var hero = call.Hero;
        var skip = (SkipFlag)call.Number(0, 0, (int)SkipFlag.VideoAd);
        call.Need(hero.ActionStatus == ActionStatus.Questing);
        // Three ways to end it: an advert, one mushroom or hourglass, or waiting. Only waiting
        // needs the end time to have passed, unless the event lifts that.
        if (skip == SkipFlag.VideoAd) VideoRules.UseSkip(call, PlacementType.SkipAdventure);
        else if (skip != SkipFlag.None) call.Pay(skip == SkipFlag.Paid ? Resource.Mushrooms : Resource.HourGlasses, 1);
        else call.Need(call.Now >= hero.ActionEndTime || hero.Enjoys(SpecialSubEvent.SkipAdventure));
        // On some days they grow along the way, but only for those who go it.
        bool picksMushroom = hero.Enjoys(SpecialSubEvent.SeasonalSale) && call.Now >= hero.ActionEndTime;

        int quest = (int)Math.Clamp(hero.ActionIndex, 1, QuestScenes.Offers) - 1;
        var battle = new BattleReport(FightType.Quest, hero.QuestLocation[quest]);
        var me = Duelist.Of(hero);
        bool won = battle.Fight(me, QuestOffers.GetMonster(hero, quest), call.Chance) == me;
        // Something left behind returns only when this quest has no item of its own and there is
        // room for it.
        bool findsOld = won && hero.QuestReward(quest).IsEmpty && hero.HasRoom;
        var prize = findsOld ? hero.LeftBehind : hero.QuestReward(quest);
        // This needs a full backpack and findsOld needs room, so the two are never true together.
        bool staysBehind = won && !hero.HasRoom && prize is { IsEmpty: false, Type: not ItemType.Hourglass };
        var reward = new Reward();
        if (won)
        {
            // An enchanted amulet smells mushrooms.
            bool smellsMushroom = call.Chance.Next(100) < Hero.GetEnchantment(hero.GetWorn(), ItemType.Necklace);
            // GetRise multiplies only if the quest does not already carry that bonus, so an event
            // is not counted twice.
            reward = new(QuestPay.Enchant(hero.QuestSilver[quest] * GetRise(SpecialSubEvent.Gold), hero.IsEnchanted(ItemType.Ring)),
                QuestPay.Enchant(hero.QuestExp[quest] * GetRise(SpecialSubEvent.XP), hero.IsEnchanted(ItemType.Helmet)), prize,
                (picksMushroom ? 1 : 0) + (smellsMushroom ? 1 : 0));
        }
        // A loser hands over the empty reward. The prize may be the LeftBehind slot itself, so
        // that slot is cleared only after this.
        reward.Give(call, battle, won, $"{hero.QuestEnemy[quest]}");
        // There is room for one thing only, so the better one stays.
        if (staysBehind && GetWorth(prize).CompareTo(GetWorth(hero.LeftBehind)) >= 0) hero.LeftBehind.Put(prize);
        else if (findsOld) hero.LeftBehind.Clear();
        if (won)
        {
            UnlockRules.Find(hero, call.Chance);
            TaskRules.Count(hero, RewardTrackTaskType.QuestsDone);
            TaskRules.Count(hero, (RewardTrackTaskType)DailyTasks.At(hero.QuestLocation[quest]));
        }
        AchievementRules.Advance(hero, AchievementType.LUCKYMUSHROOM, reward.Mushrooms);
        hero.EndAction();
        // Comes last, because new offers replace the reward, enemy and place that the lines above
        // still read.
        QuestOffers.Make(hero, call.Realm);

        // It keeps what it promised, and on a day that pays more it brings more.
        int GetRise(SpecialSubEvent bonus) => (hero.GetQuestBonuses(quest) & bonus) == 0 ? hero.GetFactor(bonus) : 1;

        // Epic counts before gold: an epic thing worth 10 beats a plain one worth 1000. On a tie
        // the new one replaces the old.
        static (bool IsEpic, long Gold) GetWorth(Slot thing) => (thing.ToItem().IsEpic, thing.Gold);
    }

    private static void BuyBeer(Call call)
    {
        var hero = call.Hero;
        int most = Thirst.GetBeers(hero.IsEnchanted(ItemType.Belt));
        call.Need(hero.ActionStatus == ActionStatus.None && hero.Beers < most && Thirst.AllowsBeer(hero.Thirst));
        // The one more that an enchanted belt holds is free.
        bool isFree = hero.Enjoys(SpecialSubEvent.FreeBeer) || (most > Thirst.BeersOfDay && hero.Beers == 0);
        // A free beer still counts below. With the belt it is the first of the day that is free.
        if (!isFree) call.Need(hero.TrySpend(Resource.Mushrooms, 1), "cannot afford beer");
        hero.Beers++;
        TaskRules.Count(hero, RewardTrackTaskType.DrinkBeer);
        // Thirst above the day's measure is lost.
        hero.Thirst = Math.Min(Thirst.OfDay, hero.Thirst + Thirst.OfBeer);
    }
}
