using VantorGames.Engine.Storage;

namespace VantorGames.World;

/// <summary>What outlives the program.</summary>
/// <param name="Salt">The passwords of the heroes can only be checked with it. Older files lack it.</param>
/// <param name="SecondsAhead">By this much the time of an older world had run away from that of the computer.</param>
/// <param name="HasSharpWeapons">The weapons of an older world do half of the damage.</param>
/// <param name="LastHero">The highest number that a hero has had. Older worlds have not forgotten the heroes who were gone.</param>
/// <param name="LastGuild">The highest number that a guild has had.</param>
/// <param name="Talks">What the guilds have said last, by their ids.</param>
/// <param name="Grown">By how many levels those of the crowd have grown in the guilds of heroes, by their numbers.</param>
/// <param name="AheadOfUtc">By so many seconds its clock is. Older worlds live in UTC.</param>
internal sealed record StoredWorld(
    List<StoredHero> Heroes, List<StoredGuild> Guilds, string? Salt = null, long SecondsAhead = 0, bool HasSharpWeapons = false,
    long LastHero = 0, long LastGuild = 0, StoredTournaments? Tournaments = null, Dictionary<long, Talk>? Talks = null,
    Dictionary<int, long>? Grown = null, long AheadOfUtc = 0);

/// <summary>The file of the world. It is written beside the game, one state after the other.</summary>
internal sealed class WorldFile(KeptFile? file)
{
    /// <summary>Ends when the last state has been written.</summary>
    public Task Writing { get; private set; } = Task.CompletedTask;

    public StoredWorld Read()
    {
        var world = file?.Read<StoredWorld>(FindMistake) ?? new([], []);
        if (world is { SecondsAhead: 0, HasSharpWeapons: true, LastHero: > 0 }) return world;
        List<Hero> heroes = [.. world.Heroes.Select(hero => new Hero(hero))];
        var guilds = new AllGuilds(world.Guilds, world.LastGuild);
        foreach (var hero in heroes)
        {
            if (world.SecondsAhead != 0) ClockRepair.TurnBack(hero, guilds.Find(hero.GroupID), hero.LastSeen - world.SecondsAhead);
            if (!world.HasSharpWeapons) Sharpen(hero);
        }
        if (world.LastHero == 0)
        {
            foreach (var hero in heroes) guilds.TakeInheritedPlaces(hero);
            Realm.Forget(heroes, guilds, id => Crowd.GetNumber(id) == 0 && !heroes.Exists(hero => hero.PlayerID == id));
        }
        return world with { Heroes = [.. heroes.Select(hero => hero.Store())], Guilds = [.. guilds.Store()], LastGuild = guilds.LastID };
    }

    public void Write(Realm realm)
    {
        if (file == null) return;
        var world = realm.Store();
        Writing = Writing.ContinueWith(_ => file.Write(world, indented: false), TaskScheduler.Default);
    }

    /// <summary>Waits until all is written. False when the disk has refused it.</summary>
    public bool Flush()
    {
        Writing.Wait();
        return file is not { IsFailing: true };
    }

    private static void Sharpen(Hero hero)
    {
        foreach (var thing in hero.GetThings())
            if (thing.Type == ItemType.Weapon) (thing.DamageMin, thing.DamageMax) = (2 * thing.DamageMin, 2 * thing.DamageMax);
        HeroStats.Update(hero);
    }

    private static string? FindMistake(StoredWorld world)
    {
        HashSet<long> heroes = [], guilds = [];
        return FindMistake(nameof(world.Heroes), world.Heroes, hero => IsWhole(hero) && heroes.Add(new Hero(hero).PlayerID))
            ?? FindMistake(nameof(world.Guilds), world.Guilds, guild => IsWhole(guild) && guilds.Add(new GuildRecord(guild.Numbers, "", "").GroupID))
            ?? FindMistake(nameof(world.Talks), world.Talks?.Values.ToList() ?? [],
                talk => talk is { Lines: not null, Dates: not null, Speakers: not null }
                    && !talk.Lines.Contains(null!) && talk.Dates.Count <= talk.Lines.Count);
    }

    private static string? FindMistake<T>(string field, List<T>? entries, Predicate<T> isRight) =>
        entries == null ? field : entries.FindIndex(entry => !isRight(entry)) is >= 0 and var wrong ? $"{field}[{wrong}]" : null;

    private static bool IsWhole(StoredHero? hero) =>
        hero is { Rows: not null, Texts: not null, Letters: not null, Fights: not null }
        && hero.Rows.Values.Concat<object>(hero.Texts.Values).Concat(hero.Letters).Concat(hero.Fights).All(part => part != null)
        && new Hero(hero) is { PlayerID: > 0, Name: not "" };

    private static bool IsWhole(StoredGuild? guild) =>
        guild is { Numbers: not null, Name: not null, Words: not null } && guild.Numbers.Length >= GuildRecord.Size;
}
