/*
 * Runs a hero's band, whose state is all in his IdleRecord. PassTime pays the cycles that have
 * ended and receives the merchant; Build, StartOver and BuyFromMerchant change levels, runes and
 * upgrades. UpdateBand then works out income, timer ends, prices and the runes to be had. PassTime
 * pays by that stored income and StartOver by those stored runes, so whoever changes what they
 * rest on must call UpdateBand afterwards. Money comes in through Earn, which keeps it below a
 * ceiling.
 */
using VantorGames.HarnockAndZindle.ArenaModel;

namespace VantorGames.World.Features;

/// <summary>The idle game, which earns while nobody looks.</summary>
internal static class IdleRules
{
    private const int MerchantPeriod = 8 * Hour;
    private const int MerchantStay = 2 * Hour;
    /// <summary>
    /// Each level costs 7 percent more than the one before.
    /// </summary>
    private const double PriceOfLevel = 1.07;
    /// <summary>
    /// The first level costs 10 in the first building, 120 in the second and 1440 in the third.
    /// </summary>
    private const double PriceOfBuilding = 12;
    private const double FirstPrice = 10;
    /// <summary>The first level of a building earns its price back in so many seconds.</summary>
    private const double PayOff = 120;
    /// <summary>
    /// Only whole runes count: 2.5 million earned since the last new start make 2.
    /// </summary>
    private const double MoneyOfRune = 1e6;
    private const double RuneBonus = 0.01;
    // What a golden and a platinum jacket add to the income.
    private const int Gold = 1, Platinum = 3;
    /// <summary>
    /// Ceiling for money, runes and income per cycle, which keeps the doubles far from infinity.
    /// GetPrice answers 0 for a price above it.
    /// </summary>
    private const double Most = 1e160;
    private const int ShortestCycle = 1;

    /// <summary>
    /// Seconds per cycle before any speed upgrade, by building. There must be one for each
    /// musician.
    /// </summary>
    private static readonly int[] Cycles = [5, 10, 20, 40, 90, 180, 360, 720, 1500, 3000];

    public static RequestTable Requests { get; } = new()
    {
        ["IdleIncrease"] = Build,
        ["IdlePrestige"] = StartOver,
        ["IdleMercantBuy"] = BuyFromMerchant,
        ["IdleCheat"] = call =>
        {
            call.Need(call.Realm.Settings.IsDeveloperWorld);
            Earn(call.Hero.Idle, call.Hero.Idle.Money * 1000);
        },
    };

    public static Report[] Reports { get; } = [(_, hero) => hero.Level < OpensAt.IdleGame ? null : $"idle.idlesave:{hero.Idle}"];

    /// <summary>A band that has been playing for a while.</summary>
    public static void Found(Hero hero, ReadOnlySpan<long> levels, double notes)
    {
        // Also marks the record as begun, so that PassTime does not put the first building back to
        // level 1.
        hero.Idle.PlayerID = hero.PlayerID;
        levels.CopyTo(hero.Idle.Level);
        // Counts as earned in this session, and so towards runes.
        Earn(hero.Idle, notes);
    }

    /// <summary>Collects every cycle that has ended.</summary>
    public static void PassTime(Hero hero, Realm realm)
    {
        if (hero.Level < OpensAt.IdleGame) return;
        var idle = hero.Idle;
        // A PlayerID of 0 means that the game has not begun. The first building is given, as
        // otherwise nothing would earn.
        if (idle.PlayerID == 0) (idle.PlayerID, idle.Level[0]) = (hero.PlayerID, 1);
        for (int i = 0; i < BandMilestones.Musicians; i++)
        {
            if (idle.Level[i] == 0) continue;
            // A timer at 0 has not started. Starting it now makes the ended cycles 0, instead of
            // counting them from the beginning of the clock.
            if (idle.TimerStart[i] == 0) idle.TimerStart[i] = realm.Now;
            int cycle = GetCycle(idle, i);
            // With a start at 100, a cycle of 10 and the time 137, 3 cycles are paid and the start
            // moves to 130. The 7 seconds left over count for the next cycle; a start moved to now
            // would lose them.
            double ended = Math.Floor((realm.Now - idle.TimerStart[i]) / cycle);
            Earn(idle, ended * idle.MoneyPerCycle[i]);
            idle.TimerStart[i] += ended * cycle;
        }
        if (realm.Now >= idle.MerchantNextAppear) ReceiveMerchant(idle, realm);
        UpdateBand(idle);
    }

    /// <summary>
    /// Each speed upgrade halves the cycle: 3000 becomes 375 after three, while 5 would become 0
    /// and is held at 1. The shift is capped because an int shift uses only the low five bits, so
    /// 32 would give the full cycle again.
    /// </summary>
    private static int GetCycle(IdleRecord idle, int building) =>
        Math.Max(ShortestCycle, Cycles[building] >> (int)Math.Min(20, idle.SpeedUpgrade[building]));

    /// <summary>0 for more than anybody can own.</summary>
    private static double GetPrice(IdleRecord idle, int building, int levels)
    {
        double next = FirstPrice * Math.Pow(PriceOfBuilding, building) * Math.Pow(PriceOfLevel, idle.Level[building]);
        // Sum of a geometric series, rounded up once at the end. From level 0 of the first
        // building, 1 level costs 10 and 10 levels cost 139.
        double price = Math.Ceiling(next * ((Math.Pow(PriceOfLevel, levels) - 1) / (PriceOfLevel - 1)));
        return price <= Most ? price : 0;
    }

    private static void Earn(IdleRecord idle, double money)
    {
        idle.Money = Math.Min(Most, idle.Money + money);
        // StartOver leaves this total alone, but empties the session's sum, from which runes are
        // made.
        idle.MoneyTotalGained = Math.Min(Most, idle.MoneyTotalGained + money);
        idle.MoneyGainedThisSession = Math.Min(Most, idle.MoneyGainedThisSession + money);
    }

    /// <summary>What follows from levels and runes.</summary>
    private static void UpdateBand(IdleRecord idle)
    {
        for (int i = 0; i < BandMilestones.Musicians; i++)
        {
            long level = idle.Level[i];
            // Uses the full cycle, not the shortened one, so a speed upgrade raises the income
            // instead of cutting the pay per cycle. The first building gets 10 * 5 / 120, about
            // 0.42 every 5 seconds, which makes 10 in 120 seconds.
            double first = FirstPrice * Math.Pow(PriceOfBuilding, i) * Cycles[i] / PayOff;
            // Each milestone doubles the pay, jackets make it 2 or 4 times as much, and 50 runes
            // add half.
            idle.MoneyPerCycle[i] = Math.Min(Most,
                level * first * Math.Pow(2, BandMilestones.Count(level)) * (1 + idle.MoneyUpgrade[i])
                    * (1 + RuneBonus * idle.RunesTotal));
            idle.TimerEnd[i] = level == 0 ? 0 : idle.TimerStart[i] + GetCycle(idle, i);
            (idle.PriceNext1[i], idle.PriceNext10[i]) = (GetPrice(idle, i, 1), GetPrice(idle, i, 10));
            (idle.PriceNext25[i], idle.PriceNext100[i]) = (GetPrice(idle, i, 25), GetPrice(idle, i, 100));
        }
        idle.RunesGainedWhenUpgradingNow = Math.Floor(idle.MoneyGainedThisSession / MoneyOfRune);
    }

    private static void Build(Call call)
    {
        var idle = call.Hero.Idle;
        int building = call.Number(0, 1, BandMilestones.Musicians) - 1, levels = call.Number(1, ArenaManager.MaxMultiplier, 100);
        call.Need(call.Hero.Level >= OpensAt.IdleGame && levels is ArenaManager.MaxMultiplier or 1 or 10 or 25 or 100);
        if (call.Refusal != null) return;
        // Adds levels while one more can still be paid. With 30 notes and an empty first building,
        // 2 levels cost 21 and 3 cost 33, so it stops at 2. It starts at 1 even if that is too
        // dear, which the check below refuses.
        if (levels == ArenaManager.MaxMultiplier)
            for (levels = 1; GetPrice(idle, building, levels + 1) is > 0 and var more && more <= idle.Money; levels++) { }
        double price = GetPrice(idle, building, levels);
        // A price of 0 stands for one above the ceiling, not for a gift.
        call.Need(price > 0);
        call.Need(idle.Money >= price, "need more notes");
        idle.Money = Math.Max(0, idle.Money - price);
        // UpdateBand reckons the timer's end from this start, so it has to be set first.
        if (idle.Level[building] == 0) idle.TimerStart[building] = call.Now;
        idle.Level[building] += levels;
        UpdateBand(idle);
    }

    /// <summary>Everything for runes, and runes make everything faster.</summary>
    private static void StartOver(Call call)
    {
        var idle = call.Hero.Idle;
        call.Need(call.Hero.Level >= OpensAt.IdleGame && idle.RunesGainedWhenUpgradingNow > 0);
        // Has to come before UpdateBand, which sets the runes to be had to 0 once the session's
        // money is gone.
        idle.RunesTotal = Math.Min(Most, idle.RunesTotal + idle.RunesGainedWhenUpgradingNow);
        idle.PrestigeCount++;
        idle.Money = idle.MoneyGainedThisSession = 0;
        // Speed and money upgrades are not touched and work on in the new start.
        idle.Level.Clear();
        idle.TimerStart.Clear();
        (idle.Level[0], idle.TimerStart[0]) = (1, call.Now);
        UpdateBand(idle);
    }

    private static void ReceiveMerchant(IdleRecord idle, Realm realm)
    {
        // Visits begin at whole multiples of the period, not when the hero comes. At 19:30 the
        // visit began at 16:00 and ended at 18:00, and the next begins at midnight.
        long start = realm.Now / MerchantPeriod * MerchantPeriod;
        (idle.MerchantUntil, idle.MerchantNextAppear) = (start + MerchantStay, start + MerchantPeriod);
        idle.MerchantItem[0] = Choose(MerchantItemType.SpeedUpgrade1, building => GetCycle(idle, building) > ShortestCycle);
        idle.MerchantItem[1] = Choose(MerchantItemType.MoneyUpgrade11, building => idle.MoneyUpgrade[building] < Platinum);
        idle.MerchantItem[2] = (long)MerchantItemType.Jump24Hours + realm.Chance.Next(3);
        (idle.MerchantPrice[0], idle.MerchantPrice[1], idle.MerchantPrice[2]) = (10, 10, 5);

        // Nothing when nobody in the band can use it.
        long Choose(MerchantItemType first, Func<int, bool> isOfUse)
        {
            int[] buildings = [.. Enumerable.Range(0, BandMilestones.Musicians).Where(building => idle.Level[building] > 0 && isOfUse(building))];
            // The upgrades must be numbered in the order of the buildings, as the index is added
            // to the first one.
            return buildings.Length == 0 ? 0 : (long)first + buildings[realm.Chance.Next(buildings.Length)];
        }
    }

    private static void BuyFromMerchant(Call call)
    {
        var idle = call.Hero.Idle;
        int offer = call.Number(0, 1, 3) - 1;
        var item = (MerchantItemType)idle.MerchantItem[offer];
        // The call names the item as well as the offer, so nobody pays for something else if the
        // merchant has changed his goods meanwhile.
        call.Need(call.Now < idle.MerchantUntil && item != MerchantItemType.None && call.Number(1, 1, 23) == (int)item);
        call.Pay(Resource.Mushrooms, idle.MerchantPrice[offer]);
        // Each offer can be bought once per visit.
        idle.MerchantItem[offer] = 0;
        switch (item)
        {
            case <= MerchantItemType.SpeedUpgrade10:
                idle.SpeedUpgrade[Math.Max(0, item - MerchantItemType.SpeedUpgrade1)]++;
                break;
            case <= MerchantItemType.MoneyUpgrade20:
                // By reference, so that the new value lands in the record. It goes from 0 to 1 and
                // then to 3.
                ref long jacket = ref idle.MoneyUpgrade[item - MerchantItemType.MoneyUpgrade11];
                jacket = jacket < Gold ? Gold : Platinum;
                break;
            default:
                int days = item switch { MerchantItemType.Jump24Hours => 1, MerchantItemType.Jump3Days => 3, _ => 7 };
                // Pays whole cycles and leaves the timers alone: a day holds 17280 cycles of 5
                // seconds. Buildings at level 0 have an income of 0 and add nothing.
                for (int i = 0; i < BandMilestones.Musicians; i++) Earn(idle, days * Day / GetCycle(idle, i) * idle.MoneyPerCycle[i]);
                break;
        }
        UpdateBand(idle);
    }
}
