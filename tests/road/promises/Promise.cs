using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World.Players;
using Realm = VantorGames.World.Realm;

namespace VantorGames.Road.Tests;

/// <summary>
/// A place where the game names what something gives, costs or takes. What is read there before the click is held against what the hero
/// of the world has more or less of after it.
/// </summary>
/// <param name="Place">The name of the row.</param>
internal sealed record Promise(string Place)
{
    /// <summary>What he begins with.</summary>
    public int Start { get; init; } = HeroStart.Grown;
    /// <summary>Noon of a day in March when nothing is said.</summary>
    public DateTimeOffset? Date { get; init; }
    public string Device { get; init; } = "desktop";
    /// <summary>What must have happened to the hero before.</summary>
    public Action<Hero, Realm>? Arranged { get; init; }
    /// <summary>Opens the place where it stands.</summary>
    public required Action<Road> Opened { get; init; }
    /// <summary>What the caption, the tooltip or the preview says, as the player reads it.</summary>
    public required Func<Road, Dictionary<Good, long>> Said { get; init; }
    /// <summary>It is chance that decides, so the game only tells what it has given.</summary>
    public bool IsToldAfterwards { get; init; }
    /// <summary>The click that takes the game at its word, and whatever it needs until all has arrived.</summary>
    public required Action<Road> Taken { get; init; }
}

/// <summary>Something that a hero can have more or less of, as the world counts it.</summary>
internal sealed record Good(string Name, Func<Hero, long> Of)
{
    private const long MostWithSilver = 99_999;

    public static readonly Good Silver = new(nameof(Silver), hero => hero[Resource.Silver]) { Told = ToldSilver };
    public static readonly Good Mushrooms = new(nameof(Mushrooms), hero => hero[Resource.Mushrooms]);
    public static readonly Good LuckyCoins = new(nameof(LuckyCoins), hero => hero[Resource.LuckyCoins]);
    public static readonly Good Hourglasses = new(nameof(Hourglasses), hero => hero[Resource.HourGlasses]);
    public static readonly Good Wood = new(nameof(Wood), hero => hero[Resource.Wood]);
    public static readonly Good Stone = new(nameof(Stone), hero => hero[Resource.Stone]);
    public static readonly Good Metal = new(nameof(Metal), hero => hero[Resource.Metal]);
    public static readonly Good Splinters = new(nameof(Splinters), hero => hero[Resource.Arcane]);
    public static readonly Good Souls = new(nameof(Souls), hero => hero[Resource.Souls]);
    public static readonly Good Fruit = new(nameof(Fruit), hero => Enumerable.Range(0, 5).Sum(hero.GetFruit));
    public static readonly Good Honor = new(nameof(Honor), hero => hero.Honor);
    public static readonly Good Level = new(nameof(Level), hero => hero.Level);
    /// <summary>All that he has ever gained.</summary>
    public static readonly Good Experience = new(nameof(Experience),
        hero => hero.Exp + Enumerable.Range(1, (int)hero.Level - 1).Sum(level => Growth.ExpNext(level)));
    /// <summary>In backpack and chest.</summary>
    public static readonly Good Things = new(nameof(Things),
        hero => Enumerable.Range(0, hero.StorageSize).Count(place => !hero.Stored(place).IsEmpty));
    public static Good Attribute(int index) => new($"Attribute {index}", hero => hero.Attribut[index] + hero.AttributBonus[index]);

    /// <summary>How a change of so many is told: great sums leave their silver out.</summary>
    public Func<long, long> Told { get; init; } = change => change;

    /// <summary>Where only the kind is named: 1 for more, and -1 for less.</summary>
    public Good Some => this with { Told = static change => Math.Sign(change) };

    public override string ToString() => Name;

    private static long ToldSilver(long change) => Math.Abs(change) > MostWithSilver ? change - change % Money.SilverOfGold : change;
}
