using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateEffect;

namespace VantorGames.World.Legendary;

/// <summary>The legendary dungeon: a hundred rooms, and a month to get through them.</summary>
internal static class LegendaryRules
{
    private const int OpeningDay = 17, RestingDays = 12;
    private const int GraceDays = 2;
    private const int PartialLifePrice = 10;
    private const int PartialLife = Day * DungeonRuns.FlaskPercent / 100;
    private const int TrapPercent = 6;
    private const int Prizes = 3;
    private const int Themes = 4;

    /// <summary>By the month in which it closes.</summary>
    private static readonly IADungeonType[] ThemesOfYear =
    [
        IADungeonType.Birthday, IADungeonType.Gloria, IADungeonType.Wizard, IADungeonType.Treat, IADungeonType.Wizard, IADungeonType.Birthday,
        IADungeonType.Treat, IADungeonType.Wizard, IADungeonType.Birthday, IADungeonType.Treat, IADungeonType.Wizard, IADungeonType.Gloria,
    ];

    public static RequestTable Requests { get; } = new()
    {
        ["IADungeonStart"] = WhileOpen(Start),
        ["IADungeonGetLife"] = WhileOpen(DrinkLife),
        ["IADungeonInteract"] = WhileOpen(Interact),
        ["IADungeonMerchantBuy"] = WhileOpen(call => Trade(call, DungeonStep.Special_Merchant)),
        ["IADungeonDebuffMerchantBuy"] = WhileOpen(call => Trade(call, DungeonStep.Special_DebuffMerchant)),
        ["IADungeonSelectSoulStone"] = WhileOpen(ChooseGem),
    };

    public static Report[] Reports { get; } =
    [
        (realm, hero) => GetEvent(hero, realm.Now) is var (theme, open, close, end) ? $"iadungeontime:{(int)theme}/{open}/{close}/{end}" : null,
        (_, hero) => hero.Legendary.Run.Status != DungeonStatus.None
            ? $"iamap:{LegendaryFloors.Describe(hero.Legendary)}&iadungeonsoulstones:{hero.Legendary.Gems}"
                + $"&iadungeon20cost:{PartialLifePrice}" : null,
        // A run that is gone is told as an empty one, to whoever has left the game open all the time.
        (_, hero) => hero.Legendary is { Opened: > 0 } all ? $"iadungeon.iadungeonsave:{all.Run}"
            + $"&iadungeonstats:{string.Join('/', all.Found)}&iadungeonstatstotal:{string.Join('/', all.Total)}" : null,
        (_, hero) => hero.Legendary.WriteMerchant(),
        (_, hero) => hero.Legendary.WriteRewards(),
        (_, hero) => AlbumRules.ReportLegendaries(hero),
    ];

    /// <summary>When the dungeon opens anew, the old run is gone. What it has brought stays.</summary>
    public static void PassTime(Hero hero, Realm realm)
    {
        var all = hero.Legendary;
        // The portal calls whoever has his strength for it. Nobody has that before the level at which he is let in.
        if (all.Opened == 0) hero.LegendaryLastTry = hero.Level < OpensAt.LegendaryDungeon ? Days.GetEnd(realm.Now) : 0;
        if (all.Run.Status == DungeonStatus.None || all.Opened == GetEvent(hero, realm.Now).Open) return;
        all.Run.Numbers.Clear();
    }

    /// <summary>The computer's clock was set back. A run that he had then goes on, and so does one that he has begun since.</summary>
    /// <param name="then">The hero before the clock was wrong, if that is known.</param>
    public static void TurnBack(Hero hero, Hero? then, long now)
    {
        var all = hero.Legendary;
        if (all.Run.Status == DungeonStatus.None && then != null) then.Legendary.Run.Numbers.CopyTo(all.Run.Numbers);
        if (all.Opened > now) all.Opened = GetEvent(hero, now).Open;
    }

    /// <summary>The clock was behind, and is right again. His run goes on in the dungeon that was open when it went wrong.</summary>
    public static void PutRight(Hero hero, Hero then, long wentWrong)
    {
        TurnBack(hero, then, wentWrong);
        if (hero.Legendary.Run.Status != DungeonStatus.None) hero.Legendary.Opened = GetEvent(hero, wentWrong).Open;
    }

    private static Action<Call> WhileOpen(Action<Call> rule) => call =>
    {
        call.Need(call.Now <= GetEvent(call.Hero, call.Now).Close, "dungeon is closed");
        if (call.Refusal == null) rule(call);
    };

    /// <summary>
    /// It opens anew each month, as another dungeon than the last time. In between it leaves the portal to the tournament. Whoever is on a run
    /// is not thrown out when it closes: from an hour before on, he is told the end of the days in which others only fetch their finds. His run
    /// stays in the dungeon in which he has begun it, whatever the clock says, because each knows only its own guards.
    /// </summary>
    private static (IADungeonType Theme, long Open, long Close, long End) GetEvent(Hero hero, long now)
    {
        var month = DateTimeOffset.FromUnixTimeSeconds(now).AddDays(1 - OpeningDay);
        var open = new DateTimeOffset(month.Year, month.Month, OpeningDay, 0, 0, 0, TimeSpan.Zero);
        var close = open.AddMonths(1).AddDays(-RestingDays);
        var all = hero.Legendary;
        var theme = all.IsOnRun ? all.Theme : all.OwnTheme != IADungeonType.None ? all.OwnTheme : ThemesOfYear[close.Month - 1];
        long last = close.ToUnixTimeSeconds() - 1, end = last + GraceDays * Day;
        bool isInside = all.Run.Status is not (DungeonStatus.None or DungeonStatus.DungeonCompleted);
        return (theme, open.ToUnixTimeSeconds(), isInside && now > last - Hour ? end : last, end);
    }

    private static void Start(Call call)
    {
        var (hero, all) = (call.Hero, call.Hero.Legendary);
        var theme = GetEvent(hero, call.Now).Theme;
        bool isUltimate = call.Flag(1);
        call.Need(hero.Level >= OpensAt.LegendaryDungeon && call.Number(0, 1, 4) == (int)theme);
        if (all.Run.Status == DungeonStatus.Dead)
        {
            Rise(call, all.Run);
            return;
        }
        call.Need(all.Run.Status is DungeonStatus.None or DungeonStatus.DungeonCompleted && all.HasTakenAll);
        if (isUltimate) call.Pay(Resource.Mushrooms, DungeonRuns.UltimateMushrooms);
        if (call.Refusal != null) return;
        Begin(hero, call.Now, isUltimate, call.Chance);
    }

    public static void Begin(Hero hero, long now, bool isUltimate, Random chance)
    {
        var (all, run) = (hero.Legendary, hero.Legendary.Run);
        // The last one has nothing to say about where this one leads.
        run.Numbers.Clear();
        var (theme, open, _, _) = GetEvent(hero, now);
        all.Begin(theme, open);
        (run.Look, run.IsUltimate, run.RoomsTotal) = (1, isUltimate, DungeonRuns.Rooms);
        run.PlayerHealth = run.PlayerHealthLast = run.PlayerHealthMax = Math.Max(100, hero.Life);
        hero.LegendaryLastTry = now;
        LegendaryFloors.ShowDoors(run, all.Gems, chance);
    }

    /// <summary>Life comes back in a day, and a fifth of it is enough to go on.</summary>
    private static void Rise(Call call, LegendaryRun run)
    {
        long rest = Math.Clamp(call.Now - call.Hero.LegendaryLastTry, 0, Day);
        call.Need(rest * 100 >= Day * DungeonRuns.LeastPercent, "not enough life");
        run.PlayerHealth = run.PlayerHealthLast = Math.Max(1, run.PlayerHealthMax * rest / Day);
        LegendaryFloors.ShowDoors(run, call.Hero.Legendary.Gems, call.Chance);
        call.Hero.Legendary.Attempts++;
        call.Hero.Legendary.LastDeath = run.Room + 1;
        call.Hero.LegendaryLastTry = call.Now;
    }

    private static void DrinkLife(Call call)
    {
        var hero = call.Hero;
        bool isFull = call.Number(1, 1, 2) == (int)IADungeonGetLifeType.LifeFull;
        long missing = Math.Clamp(hero.LegendaryLastTry + Day - call.Now, 0, Day);
        call.Need(hero.Legendary.Run.Status == DungeonStatus.Dead && missing > 0);
        call.Pay(Resource.Mushrooms, isFull ? DungeonRuns.GetLifePrice(Day - missing) : PartialLifePrice);
        hero.LegendaryLastTry -= isFull ? missing : Math.Min(missing, PartialLife);
    }

    private static void Interact(Call call)
    {
        var (all, run) = (call.Hero.Legendary, call.Hero.Legendary.Run);
        var act = (DungeonInteractionType)call.Number(0, 1, (int)DungeonInteractionType.RPSShowScissors);
        call.Need(run.Status is not (DungeonStatus.None or DungeonStatus.Dead or DungeonStatus.DungeonCompleted));
        if (call.Refusal != null) return;
        (run.PlayerHealthLast, run.LatestBuff) = (run.PlayerHealth, DungeonBuffType.None);
        if (run.Status == DungeonStatus.Decision) GoThrough(call, act);
        else if (run.Status != DungeonStatus.RoomCompleted) new LegendaryRoom(call).Act(act);
        else if (act != DungeonInteractionType.Proceed) call.Need(false);
        else if (run.Room < DungeonRuns.Rooms) GoOn(call);
        else all.Finish();

        if (run.PlayerHealth > 0) return;
        (run.PlayerHealth, run.Status) = (0, DungeonStatus.Dead);
        run.Room--;
        call.Hero.LegendaryLastTry = call.Now;
    }

    /// <summary>Poison and soup work on the way to the next doors. Nobody dies between two rooms.</summary>
    private static void GoOn(Call call)
    {
        var run = call.Hero.Legendary.Run;
        run.PlayerHealthLast = run.PlayerHealth;
        SayUsed(call, [.. new LegendaryRoom(call).PassTime()]);
        run.PlayerHealth = Math.Max(1, run.PlayerHealth);
        LegendaryFloors.ShowDoors(run, call.Hero.Legendary.Gems, call.Chance);
    }

    private static void SayUsed(Call call, List<DungeonBuffType> used)
    {
        if (used.Count > 0) call.Say($"usedbuffs({used.Count})", string.Join('/', used.Select(buff => (int)buff)));
    }

    private static void GoThrough(Call call, DungeonInteractionType act)
    {
        var (all, run) = (call.Hero.Legendary, call.Hero.Legendary.Run);
        int side = ((int)act & 3) - 1;
        call.Need(act <= DungeonInteractionType.GoRightWithKey && side is 0 or 1);
        if (call.Refusal != null) return;
        var door = (DungeonStep)run.StepType[side];
        int keys = door switch { DungeonStep.DoorLocked or DungeonStep.DoorLockedEpic => 1, DungeonStep.DoorLockedDouble => 2, _ => 0 };
        if (run.Has(DungeonBuffType.TwoLeftHands)) keys *= 2;
        bool hasCrowbar = keys > 0 && run.Has(DungeonBuffType.Crowbar);
        call.Need(door != DungeonStep.Blocked && (keys == 0 || (act >= DungeonInteractionType.GoLeftWithKey && (hasCrowbar || run.Keys >= keys))));
        if (call.Refusal != null) return;
        List<DungeonBuffType> used = [];
        if (hasCrowbar && run.Spend(DungeonBuffType.Crowbar)) used.Add(DungeonBuffType.Crowbar);
        else run.Keys -= keys;

        long trap = run.DoorTrap[side];
        run.DoorTrap.Clear();
        run.DoorTrap[0] = trap;
        LegendaryFloors.ChooseWay(all, side);
        run.Room++;
        var room = new LegendaryRoom(call);
        if (trap > 0 && run.Spend(DungeonBuffType.TrapDefuser)) used.Add(DungeonBuffType.TrapDefuser);
        else if (trap > 0) room.Hurt(TrapPercent, TrapDamage);
        if (door == DungeonStep.DoorHP) room.Hurt(2 * TrapPercent, HPDoorDamage);
        if (door == DungeonStep.DoorCurse) room.Curse();
        SayUsed(call, used);
        Enter(all, door, call.Chance);
    }

    /// <summary>Furnishes the room behind a door, and puts the hero into it.</summary>
    public static void Enter(LegendaryState all, DungeonStep door, Random chance)
    {
        var (type, value) = LegendaryFloors.Open(door, all, chance);
        all.EnterRoom();
        all.Run.StepType.Clear();
        all.Run.StepValue.Clear();
        all.Run.EnterStep(0, type, value);
        if (type is DungeonStep.Special_Merchant or DungeonStep.Special_DebuffMerchant) all.FillMerchant(type, chance);
    }

    /// <summary>One sells help for keys, the other pays for taking a curse off his hands.</summary>
    private static void Trade(Call call, DungeonStep merchant)
    {
        var (all, run) = (call.Hero.Legendary, call.Hero.Legendary.Run);
        var type = (DungeonBuffType)call.Number(0, 1, 255);
        call.Need(run.Status == DungeonStatus.Step1 && run.CurrentStep == merchant);
        var offer = all.FindOffer(type);
        call.Need(offer.Type == type && call.Number(1, 0, 100) == offer.Keys);
        bool isCurse = merchant == DungeonStep.Special_DebuffMerchant;
        call.Need(isCurse || run.Keys >= offer.Keys);
        if (call.Refusal != null) return;
        (run.PlayerHealthLast, run.LatestBuff) = (run.PlayerHealth, DungeonBuffType.None);
        run.Keys += isCurse ? offer.Keys : -offer.Keys;
        new LegendaryRoom(call).Receive(offer.Type, offer.Duration, offer.Power);
        run.Status = DungeonStatus.RoomCompleted;
    }

    private static void ChooseGem(Call call)
    {
        var (all, run) = (call.Hero.Legendary, call.Hero.Legendary.Run);
        int type = call.Number(0, 1, (int)DungeonGemOfFate.GemOfFate23);
        call.Need(run.Step >= 0 && run.Status <= DungeonStatus.Step3 && run.CurrentStep == DungeonStep.LootGemOfFate && all.Gems.IsOffered(type));
        if (call.Refusal != null) return;
        all.Gems.Take(type);
        GoOn(call);
    }

    /// <summary>
    /// Each guard leaves one thing more than the one before. The last has the legendary ones, of which each theme and mode has its own.
    /// </summary>
    public static void Reward(Hero hero, Random chance)
    {
        var (all, run) = (hero.Legendary, hero.Legendary.Run);
        if (!all.HasTakenAll) return;
        int legend = (int)all.Theme - 1 + (run.IsUltimate ? Themes : 0);
        all.Promise(run.Room == DungeonRuns.Rooms
            ? Enumerable.InfiniteSequence(0, 1).Select(_ => Wares.FindLegendary(hero, legend, chance)).DistinctBy(thing => thing.Type)
                .Take(run.IsUltimate ? Prizes : 1)
            : Enumerable.Range(0, run.IsUltimate ? Prizes : (int)run.Level + 1)
                .Select(place => Wares.Find(hero, place == 1 ? Quality.Epic : Quality.Good, chance)));
    }
}
