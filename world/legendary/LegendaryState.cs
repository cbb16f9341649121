namespace VantorGames.World.Legendary;

/// <summary>All that the world remembers of a hero in the legendary dungeon.</summary>
internal sealed class LegendaryState(Hero hero)
{
    private const int Prizes = 12;
    private const int Offers = 3;
    private const int Parts = 3;

    private static readonly (DungeonBuffType Type, int Duration, int Power, int Keys)[] Buffs =
    [
        (DungeonBuffType.Greed, 10, 50, 2), (DungeonBuffType.OneHitWonder, 6, 0, 4), (DungeonBuffType.Masquerade, 5, 50, 3),
        (DungeonBuffType.TrapDefuser, 4, 0, 2),
        (DungeonBuffType.Crowbar, 3, 0, 3), (DungeonBuffType.Magnet, 5, 75, 2), (DungeonBuffType.Potion, 1, 30, 3),
        (DungeonBuffType.HealOverTime, 8, 4, 4),
    ];

    private static readonly (DungeonBuffType Type, int Duration, int Power, int Keys)[] Curses =
    [
        (DungeonBuffType.BrokenArmor, 6, 30, 3), (DungeonBuffType.Poisoned, 5, 3, 3), (DungeonBuffType.OpenShoelace, 8, 50, 1),
        (DungeonBuffType.Modesty, 8, 50, 1),
        (DungeonBuffType.TwoLeftHands, 8, 0, 2),
    ];

    public LegendaryRun Run { get; } = new(hero.Row("iadungeon", LegendaryRun.Size));
    public GemsOfFate Gems { get; } = new(hero.Row("iagems", GemsOfFate.Size));
    /// <summary>In this run: items, epic ones, keys, silver and attempts.</summary>
    public long[] Found { get; } = hero.Row("iafound", 5);
    /// <summary>For each of the merchant's regular stands: 1 once he has been visited there.</summary>
    public long[] Markets { get; } = hero.Row("iamarkets", LegendaryFloors.Markets.Length);
    /// <summary>In all runs: how many, the fewest attempts, monsters, epic items and silver. Then the room of the last death in this one.</summary>
    public long[] Total { get; } = hero.Row("iatotal", 6);

    /// <summary>When the dungeon of this run has opened.</summary>
    public long Opened { get => hero.Row("iaopened", 1)[0]; set => hero.Row("iaopened", 1)[0] = value; }
    /// <summary>That of this run.</summary>
    public IADungeonType Theme
    {
        get => (IADungeonType)Math.Max(1, hero.Row("iatheme", 2)[0]); private set => hero.Row("iatheme", 2)[0] = (long)value;
    }
    /// <summary>The dungeon that is open for him whatever the season; none for most heroes.</summary>
    public IADungeonType OwnTheme { get => (IADungeonType)hero.Row("iatheme", 2)[1]; set => hero.Row("iatheme", 2)[1] = (long)value; }
    public ref long Attempts => ref Found[4];
    /// <summary>Told only when he has risen again: the map shows how far he has come since then.</summary>
    public ref long LastDeath => ref Total[5];
    /// <summary>Until the last chest is empty.</summary>
    public bool IsOnRun => Run.Status != DungeonStatus.None && !(Run.Status == DungeonStatus.DungeonCompleted && HasTakenAll);
    public bool HasTakenAll => Enumerable.Range(0, Prizes).All(place => hero.Waiting(place).IsEmpty);

    /// <summary>Nobody finds souls or splinters before he can do something with them.</summary>
    public bool IsOfUse(DungeonStep room) => room switch
    {
        DungeonStep.Special_Souls => hero.HasUseFor(Resource.Souls),
        DungeonStep.Special_Arcane => hero.HasUseFor(Resource.Arcane),
        _ => true,
    };

    /// <summary>What he has got in this room, a bit for each kind.</summary>
    private ref long Fresh => ref hero.Row("iafresh", 1)[0];

    private long[] Merchant => hero.Row("iamerchant", Offers * Parts);

    private long[] Planned => hero.Row("iaplanned", 3);

    public void SetFresh(DungeonBuffType type) => Fresh |= BitOf(type);
    public bool IsFresh(DungeonBuffType type) => (Fresh & BitOf(type)) != 0;
    /// <summary>Whatever he has now counts from this room on.</summary>
    public void EnterRoom() => Fresh = 0;

    /// <summary>The next door leads into this room, whatever stands on it.</summary>
    /// <param name="value">Who or what is in it; without one, chance decides.</param>
    public void PlanRoom(DungeonStep room, long? value) => (Planned[0], Planned[1], Planned[2]) = ((long)room, value == null ? 0 : 1, value ?? 0);

    public (DungeonStep Room, long? Value) TakePlannedRoom()
    {
        (DungeonStep, long?) planned = ((DungeonStep)Planned[0], Planned[1] == 0 ? null : Planned[2]);
        Planned.AsSpan().Clear();
        return planned;
    }

    public void Begin(IADungeonType theme, long opened)
    {
        Run.Numbers.Clear();
        Gems.Clear();
        Found.AsSpan().Clear();
        Markets.AsSpan().Clear();
        Promise([]);
        (Theme, Opened, Attempts, LastDeath) = (theme, opened, 1, 0);
    }

    public void Finish()
    {
        Run.Status = DungeonStatus.DungeonCompleted;
        Total[0]++;
        Total[1] = Total[1] == 0 ? Attempts : Math.Min(Total[1], Attempts);
    }

    public static (DungeonBuffType Type, int Duration, int Power, int Keys) PickBuff(Random chance) => chance.GetItems(Buffs, 1)[0];
    public static (DungeonBuffType Type, int Duration, int Power, int Keys) PickCurse(Random chance) => chance.GetItems(Curses, 1)[0];

    public void FillMerchant(DungeonStep merchant, Random chance)
    {
        (DungeonBuffType Type, int Duration, int Power, int Keys)[] wares = [.. merchant == DungeonStep.Special_Merchant ? Buffs : Curses];
        chance.Shuffle(wares);
        // The first one is on the house.
        bool isFree = merchant == DungeonStep.Special_Merchant && Total[0] == 0 && hero.Row("iamet", 1)[0]++ == 0;
        for (int i = 0; i < Offers; i++)
        {
            var (duration, power) = Gems.Bend(wares[i].Type, wares[i].Duration, wares[i].Power);
            long[] offer = [(long)wares[i].Type, duration * Dungeons.BuffDurationMultiplier + power, isFree ? 0 : wares[i].Keys];
            offer.CopyTo(Merchant, i * Parts);
        }
    }

    /// <summary>Of type none when he has no such thing.</summary>
    public (DungeonBuffType Type, int Duration, int Power, int Keys) FindOffer(DungeonBuffType type)
    {
        long[]? offer = Merchant.Chunk(Parts).FirstOrDefault(parts => parts[0] == (long)type);
        return offer == null ? default
            : (type, (int)(offer[1] / Dungeons.BuffDurationMultiplier), (int)(offer[1] % Dungeons.BuffDurationMultiplier), (int)offer[2]);
    }

    public static (DungeonBuffType Type, int Duration, int Power, int Keys) GetWare(DungeonBuffType type) =>
        Buffs.Concat(Curses).FirstOrDefault(ware => ware.Type == type);

    private static long BitOf(DungeonBuffType type) => 1L << (int)type % 63;

    public string? WriteMerchant() => Merchant[0] == 0 ? null : $"iamerchant:{string.Join('/', Merchant)}";

    /// <summary>Prizes wait until the hero takes them along. They take the place of those that he has taken.</summary>
    public void Promise(IEnumerable<Slot> prizes)
    {
        for (int place = 0; place < Prizes; place++) Promised(place).Clear();
        foreach (var (place, prize) in prizes.Index())
        {
            Promised(place).Put(prize);
            hero.Waiting(place).Put(prize);
            Found[0]++;
            if (prize.ToItem() is { IsEpic: true } or { IsLegendary: true }) (Found[1], Total[3]) = (Found[1] + 1, Total[3] + 1);
        }
    }

    /// <summary>What he has taken is told again, without a place.</summary>
    public string? WriteRewards()
    {
        int count = Enumerable.Range(0, Prizes).Count(place => !Promised(place).IsEmpty);
        if (count == 0) return Run.Status == DungeonStatus.None ? null : "tempitems:";
        var prizes = Enumerable.Range(0, count).Select(place => $"{(hero.Waiting(place).IsEmpty ? -1 : place + 1)}/{Promised(place)}");
        return $"tempitems({count}):{string.Join('/', prizes)}";
    }

    /// <summary>What he has found and not taken yet, and what is told of it.</summary>
    public IEnumerable<Slot> GetThings() => Enumerable.Range(0, Prizes).Select(Promised).Prepend(Run.Loot);

    private Slot Promised(int place) => new(hero.Row("promised", Prizes * Slot.Size), place * Slot.Size);
}
