namespace VantorGames.World.Legendary;

/// <summary>A hero's way through the legendary dungeon.</summary>
internal sealed class LegendaryRun(long[] numbers) : Record<iadungeonsaveDataType>(numbers)
{
    private const int Places = 3;

    public long Look { get => Get(); set => Set(value); }
    public bool IsUltimate { get => Get("dungeonmode") > 0; set => Set(value ? 1 : 0, "dungeonmode"); }
    public DungeonStatus Status { get => (DungeonStatus)Get(); set => Set((long)value); }
    /// <summary>The floor, from 0.</summary>
    public long Level { get => Get(); set => Set(value); }
    /// <summary>The room in which he is, or which he has left.</summary>
    public long Room { get => Get(); set => Set(value); }
    public long RoomsTotal { get => Get(); set => Set(value); }
    public long Keys { get => Get(); set => Set(value); }

    public long PlayerHealth { get => Get(); set => Set(value); }
    public long PlayerHealthLast { get => Get(); set => Set(value); }
    public long PlayerHealthMax { get => Get(); set => Set(value); }

    /// <summary>What is behind both doors; in a room, its steps.</summary>
    public Span<long> StepType => All();
    public Span<long> StepValue => All();
    public Span<long> DoorTrap => All();
    public Slot Loot => Inner(0, static (numbers, first) => new Slot(numbers, first), "lootitem");

    /// <summary>What the last action has brought him.</summary>
    public DungeonBuffType LatestBuff { get => (DungeonBuffType)Get("latestbufftype"); set => Set((long)value, "latestbufftype"); }

    public int Step => (int)Status - (int)DungeonStatus.Step1;
    public DungeonStep CurrentStep => (DungeonStep)StepType[Step];

    public void EnterStep(int step, DungeonStep type, long value)
    {
        Status = DungeonStatus.Step1 + step;
        (StepType[step], StepValue[step]) = ((long)type, value);
    }

    public bool Has(DungeonBuffType type) => Find(type) >= 0;

    /// <summary>The power of something active, else 0.</summary>
    public long GetPower(DungeonBuffType type) => Find(type) is var place and >= 0 ? Power(type, place) % Dungeons.BuffDurationMultiplier : 0;

    /// <summary>Takes the place of its own kind, then an empty one, then the one of what ends first.</summary>
    public void Receive(DungeonBuffType type, int duration, int power)
    {
        var types = Types(type);
        int place = Find(type);
        if (place < 0) place = types.IndexOf(0);
        if (place < 0) place = Enumerable.Range(0, Places).MinBy(i => Power(type, i));
        types[place] = (long)type;
        Power(type, place) = duration * Dungeons.BuffDurationMultiplier + power;
        (DotTools.IsDebuff(type) ? All("playerdebufforigduration") : All("playerbufforigduration"))[place] = duration;
        LatestBuff = type;
    }

    /// <summary>Uses up one part of it, if he has it.</summary>
    public bool Spend(DungeonBuffType type)
    {
        int place = Find(type);
        if (place < 0) return false;
        Power(type, place) -= Dungeons.BuffDurationMultiplier;
        if (Power(type, place) < Dungeons.BuffDurationMultiplier) Types(type)[place] = Power(type, place) = 0;
        return true;
    }

    private int Find(DungeonBuffType type) => Types(type).IndexOf((long)type);

    private Span<long> Types(DungeonBuffType type) => DotTools.IsDebuff(type) ? All("playerdebuff") : All("playerbuff");

    private ref long Power(DungeonBuffType type, int place)
    {
        if (!DotTools.IsDebuff(type)) return ref All("playerbuffpower")[place];
        return ref place == 0 ? ref All("playerdebuffpower")[0] : ref All("playerdebuffpower2")[place - 1];
    }
}
