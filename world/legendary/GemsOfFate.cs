using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateEffect;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateGenerationEffect;

namespace VantorGames.World.Legendary;

/// <summary>Three gems bend the rules of a run, each for better and for worse. The guard of a floor offers three to choose from.</summary>
internal sealed class GemsOfFate(long[] numbers)
{
    private const int Places = GemOfFateData.Places, Parts = GemOfFateData.Size;
    public const int Size = 2 * Places * Parts;

    // What each gem gives, what it takes, both in percent, and what one meets more often with it.
    private static readonly (DungeonGemOfFateEffect Good, int Gift, DungeonGemOfFateEffect Bad, int Price,
        DungeonGemOfFateGenerationEffect Way)[] Kinds =
    [
        (KeyChance, 20, HPChestDamage, 30, default), (MonsterDamage, 15, KeyChance, 15, default), (HealingPower, 30, BuffDuration, 25, default),
        (BuffDuration, 50, MonsterDamage, 10, default), (TrapDamage, 50, default, 0, AlwaysTraps), (HPDoorDamage, 50, default, 0, MoreHpDoors),
        (HPChestDamage, 50, HealingPower, 20, default), (DebuffDuration, 40, ItemChance, 20, default), (ItemChance, 25, MonsterDamage, 15, default),
        (KeyChance, 30, default, 0, DoubleLockedDoors), (HealingPower, 50, HPDoorDamage, 40, default), (default, 0, HealingPower, 20, AjarDoors),
        (default, 0, KeyChance, 20, EpicDoors), (MonsterDamage, 25, default, 0, MonsterDoors), (ItemChance, 40, default, 0, MoreDebuffDoors),
        (TrapDamage, 40, BuffDuration, 30, default), (HPDoorDamage, 40, KeyChance, 10, default), (BuffDuration, 100, DebuffDuration, 50, default),
        (KeyChance, 25, HPDoorDamage, 50, default), (MonsterDamage, 20, HPChestDamage, 50, default),
        (default, 0, MonsterDamage, 10, LessUnknownRooms),
        (DebuffDuration, 50, default, 0, MoreUnknownRooms), (HealingPower, 40, ItemChance, 25, default),
    ];

    /// <summary>By how many percent the gems change something for the better.</summary>
    public int this[DungeonGemOfFateEffect effect]
    {
        get
        {
            int percent = 0;
            for (int place = 0; place < Places; place++)
            {
                if (Get(place) is not { } gem) continue;
                if (gem.Good == effect) percent += gem.Gift;
                if (gem.Bad == effect) percent -= gem.Price;
            }
            return percent;
        }
    }

    /// <summary>
    /// What lasts and what heals is told with the gems in it, before anybody takes it. Whatever they say, it lasts for several rooms: at least two.
    /// </summary>
    public (int Duration, int Power) Bend(DungeonBuffType type, int duration, int power) => (
        Math.Max(Math.Min(duration, 2), duration * (100 + (DotTools.IsDebuff(type) ? -this[DebuffDuration] : this[BuffDuration])) / 100),
        type is DungeonBuffType.Potion or DungeonBuffType.HealOverTime ? power * (100 + this[HealingPower]) / 100 : power);

    public bool Leads(DungeonGemOfFateGenerationEffect way) =>
        way != default && Enumerable.Range(0, Places).Any(place => Get(place)?.Way == way);

    public void Clear() => numbers.AsSpan().Clear();

    public void Offer(Random chance)
    {
        int[] fresh = [.. Enumerable.Range(1, Kinds.Length).Where(type => !IsHeld(type) && !IsPointless(Kinds[type - 1].Way))];
        chance.Shuffle(fresh);
        for (int place = 0; place < Places; place++) Put(Places + place, fresh[place]);
    }

    public bool IsOffered(int type) => Enumerable.Range(Places, Places).Any(place => numbers[place * Parts] == type);

    /// <summary>The last floor has no gem, so there is always a place.</summary>
    public void Take(int type)
    {
        Put(Enumerable.Range(0, Places).First(place => numbers[place * Parts] == 0), type);
        numbers.AsSpan(Places * Parts).Clear();
    }

    public override string ToString() => string.Join('/', numbers);

    private bool IsHeld(int type) => Enumerable.Range(0, Places).Any(place => numbers[place * Parts] == type);

    /// <summary>Where every door hides a monster, there cannot be more doors of another kind.</summary>
    private bool IsPointless(DungeonGemOfFateGenerationEffect way) => ChoosesDoors(way)
        && (Leads(MonsterDoors) || (way == MonsterDoors && Enumerable.Range(0, Places).Any(place => Get(place) is { } gem && ChoosesDoors(gem.Way))));

    private static bool ChoosesDoors(DungeonGemOfFateGenerationEffect way) => way is not (default(DungeonGemOfFateGenerationEffect) or AlwaysTraps);

    private (DungeonGemOfFateEffect Good, int Gift, DungeonGemOfFateEffect Bad, int Price, DungeonGemOfFateGenerationEffect Way)? Get(int place) =>
        numbers[place * Parts] is > 0 and var type ? Kinds[type - 1] : null;

    private void Put(int place, int type)
    {
        var (good, gift, bad, price, way) = Kinds[type - 1];
        new GemOfFateData((DungeonGemOfFate)type, good, gift, bad, price, way).Write().CopyTo(numbers, place * Parts);
    }
}
