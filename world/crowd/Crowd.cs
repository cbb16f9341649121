namespace VantorGames.World.Players;

/// <summary>
/// The other players of the world, whom nobody plays. Each is made from his number whenever somebody looks at him, and that number is his
/// place in the hall of fame.
/// </summary>
internal static class Crowd
{
    public const int Count = 5000;
    public const int Guilds = Count / GuildSize;
    private const int FirstID = 10_000;
    private const int GuildSize = 50, SmallestGuild = 9;
    // So many guilds take their members by turns from one stretch of the hall of fame, so that neighbours there differ.
    private const int Rivals = 4, Stretch = Rivals * GuildSize;
    private const int PotionLevel = 10;
    private const int HighestLevel = 350;
    private const int Classes = 9;
    // How well they have spent their gold. Among the young there are many who have not.
    private const double Best = 0.83, WorstBeginner = 0.3, WorstVeteran = 0.69;
    private const double VeteranLevel = 125;
    private const int LevelsOfBuilding = 14;
    // Without a common factor with the count of names, so that no name comes twice.
    private const int NameStep = 1801;

    private static readonly Lazy<Dictionary<string, int>> Numbers = new(() => Words.Languages
        .SelectMany(words => Enumerable.Range(1, Count).Select(number => (Name: GetName(number, words), Number: number)))
        .ToDictionary(named => named.Name, named => named.Number, StringComparer.OrdinalIgnoreCase));

    public static long GetID(int number) => FirstID + number;

    /// <summary>0 for somebody else.</summary>
    public static int GetNumber(long id) => id is > FirstID and <= FirstID + Count ? (int)(id - FirstID) : 0;
    /// <param name="name">In any language, because old letters still have the name of another one.</param>
    public static int GetNumber(string name) => Numbers.Value.GetValueOrDefault(name);

    public static string GetName(int number) => GetName(number, Words.Spoken);

    /// <summary>What somebody is called in the language of the game. Names are kept as they were when something happened.</summary>
    public static string Translate(string name) => GetNumber(name) is > 0 and var number ? GetName(number) : name;

    private static string GetName(int number, Words words)
    {
        int name = GetNameNumber(number);
        return $"{Words.FirstNames[name % Words.FirstNames.Length]} {words.Bynames[name / Words.FirstNames.Length]}";
    }

    private static int GetNameNumber(int number) => number * NameStep % (Words.FirstNames.Length * Words.English.Bynames.Length);

    /// <summary>Uneven, as if it had been fought for, but nobody has as much as the one above him.</summary>
    public static long GetHonor(int number)
    {
        long below = Count + 1 - number;
        return below * 2 + below * below / 2000 + number * number / 3 % (2 + below / 1000);
    }

    public static long GetLevel(int number)
    {
        double strength = (double)(Count + 1 - number) / Count;
        return (long)Math.Ceiling(HighestLevel * Math.Pow(strength, 1.8) * (1 - 0.15 * (number * 31 % 100) / 100));
    }

    /// <summary>The first in the hall of fame who has not grown further than this.</summary>
    public static int FindLevel(long level) => Enumerable.Range(1, Count).FirstOrDefault(number => GetLevel(number) <= level, Count);

    public static Class GetClass(int number) => (Class)(number * 7 / 3 % Classes + 1);

    /// <summary>The number of his guild, or 0. Some walk alone, and more so near some guilds than near others.</summary>
    public static int GetGuild(int number)
    {
        var (place, turn) = Math.DivRem((number - 1) % Stretch, Rivals);
        int before = (number - 1) / Stretch * Rivals + turn;
        int members = SmallestGuild + (before + 1) * 23 % (GuildSize - SmallestGuild - 1);
        return (place * 13 + turn * 17) % GuildSize < members ? before + 1 : 0;
    }

    /// <summary>
    /// He comes and goes by the clock: some look in every hour or two, others once or twice a day, and some only now and then.
    /// Whoever is here was last seen a few minutes ago at most, so that nothing changes with every second.
    /// </summary>
    public static long GetLastSeen(int number, long now)
    {
        const int Step = 4 * Minute;
        now = now / Step * Step;
        long pause = (number % 3) switch
        {
            0 => Hour + number % 100 * Minute,
            1 => 9 * Hour + number % 700 * Minute,
            _ => 2 * Day + number % 150 * Hour
        };
        long stay = (20 + number % 41) * Minute, sinceComing = (now + number * 7919L * Minute) % (stay + pause);
        return Math.Min(now, now - sinceComing + stay);
    }

    public static bool IsHere(int number, long now) => IsRecent(GetLastSeen(number, now), now);

    /// <summary>As the list of a guild shows it.</summary>
    public static bool IsRecent(long seen, long now) => now - seen < 5 * Minute;

    public static long GetKnights(int number, long level) => Math.Max(0, GetFortressSize(level) - number % 5);

    /// <summary>What he has drunk. A type of 0 is an empty place.</summary>
    public static (long Type, long Power) GetPotion(int number, int place)
    {
        if (GetLevel(number) < PotionLevel || place >= number % (PotionEffects.AtOnce + 2)) return default;
        int size = (number / 3 + place) % Trinkets.Powers.Length;
        return (size * Trinkets.PotionKinds + (number / 5 + place) % Trinkets.PotionKinds + 1, Trinkets.Powers[size]);
    }

    public static IEnumerable<int> GetMembers(int guild) =>
        Enumerable.Range((guild - 1) / Rivals * Stretch + 1, Stretch).Where(number => GetGuild(number) == guild);

    public static Hero Meet(int number) => Meet(number, GetLevel(number));

    /// <param name="level">He may have grown among heroes.</param>
    public static Hero Meet(int number, long level)
    {
        var chance = new Random(number);
        var hero = new Hero
        {
            PlayerID = GetID(number),
            Name = GetName(number),
            Description = Words.Spoken.Moods[chance.Next(Words.Spoken.Moods.Length)],
            Level = level,
            Honor = GetHonor(number),
            Rank = number,
            GroupID = AllGuilds.GetID(GetGuild(number)),
            Class = GetClass(number),
            Race = (Race)chance.Next(1, 9),
            Gender = GetNameNumber(number) % Words.FirstNames.Length < Words.WomensNames.Length ? Gender.Female : Gender.Male,
            HallOfKnights = GetKnights(number, level),
        };
        Looks.Invent(hero, chance);
        for (int i = 0; i < PotionEffects.AtOnce; i++) (hero.PotionTyp[i], hero.PotionPower[i]) = GetPotion(number, i);
        Beginnings.Raise(hero, chance, GetSkill(hero.Level, chance));
        if (hero.Level >= OpensAt.Fortress) Fortify(hero, number, chance);
        return hero;
    }

    /// <summary>He has grown as far as that, and is as good as the best of his level. His fortress stays as it is.</summary>
    public static void Train(Hero hero, long level)
    {
        hero.Level = Math.Min(Growth.HighestLevel, level);
        // Where no level is left, he is the better for it.
        Beginnings.Raise(hero, new Random(GetNumber(hero.PlayerID)), Best * level / hero.Level);
    }

    private static double GetSkill(long level, Random chance) =>
        double.Lerp(double.Lerp(WorstBeginner, WorstVeteran, Math.Min(1, level / VeteranLevel)), Best, chance.NextDouble());

    public static long GetFortressSize(long level) => level < OpensAt.Fortress ? 0 : Math.Min(20, 1 + (level - OpensAt.Fortress) / LevelsOfBuilding);

    /// <summary>The levels of all that stands in his fortress. The young have none.</summary>
    public static long[] GetBuildings(int number, long level)
    {
        var chance = new Random(number);
        long size = GetFortressSize(level);
        return [size, .. Enumerable.Range(1, FortressWorks.Buildings - 1).Select(_ => Math.Max(0, size - chance.Next(4)))];
    }

    private static void Fortify(Hero hero, int number, Random chance)
    {
        long size = GetFortressSize(hero.Level);
        GetBuildings(number, hero.Level).CopyTo(hero.BuildingLevel);
        hero.FortressRank = number;
        hero.SetUnits(UnitType.Soldier, chance.Next(3 * (int)hero.GetBuilding(BuildingType.Barracks) + 1));
        // Some keep a full and well-taught wall and others hardly any, so that nobody is too weak or too strong for all of them.
        double care = chance.NextDouble();
        hero.SetUnits(UnitType.Archer, GetPart(FortressWorks.GetBeds(UnitType.Archer, hero.GetBuilding(BuildingType.Archery))));
        hero.SetUnits(UnitType.Mage, GetPart(FortressWorks.GetBeds(UnitType.Mage, hero.GetBuilding(BuildingType.MagesTower))));
        // A smithy needs all the homes of the troops, and nobody has lessons before a hero can.
        if (size >= FortressWorks.GetNeededLevel(BuildingType.MagesTower, 0)) hero.UnitUpgrade.Fill(GetPart(hero.GetBuilding(BuildingType.Smithy)));
        hero.Gain(Resource.Wood, 100 * (size + 1) * (size + 1) + chance.Next(4000));
        hero.Gain(Resource.Stone, 50 * (size + 1) * (size + 1) + chance.Next(1500));

        long GetPart(long most) => (long)(care * (most + 1));
    }
}
