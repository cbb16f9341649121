namespace VantorGames.World;

/// <summary>The world itself: its players, its time and its chance.</summary>
internal sealed class Realm(WorldSettings settings, StoredWorld stored)
{
    private const long FirstID = 100_001;

    private long _lastID = Math.Max(FirstID - 1, stored.LastHero);

    private readonly WorldClock _clock = new(settings.Clock, stored);

    public WorldSettings Settings => settings;
    public string PasswordSalt { get; } = stored.Salt ?? settings.PasswordSalt;
    /// <summary>By their ids.</summary>
    public Dictionary<long, Hero> Heroes { get; } = stored.Heroes.Select(hero => new Hero(hero)).ToDictionary(hero => hero.PlayerID);
    public Random Chance { get; } = settings.Seed is { } seed ? new Random(seed) : new Random();
    /// <summary>In seconds since 1970 by the world's own clock, whose days are those of the player.</summary>
    public long Now => _clock.Read();
    /// <summary>Whatever lies outside of the world reckons in Unix seconds.</summary>
    public long ToUtc(long time) => time - _clock.AheadOfUtc;
    public long FromUtc(long time) => time + _clock.AheadOfUtc;
    /// <summary>The highest that a hero has had. None is given twice, so that nothing of a hero who is gone falls to another.</summary>
    public long LastID => Math.Max(_lastID, Heroes.Keys.DefaultIfEmpty().Max());

    public StoredWorld Store() => new([.. Heroes.Values.Select(hero => hero.Store())], [.. Guilds.Store()], PasswordSalt, HasSharpWeapons: true,
        LastHero: LastID, LastGuild: Guilds.LastID, Tournaments: Tournaments.Store(),
        Talks: Talks.ToDictionary(talk => talk.Key, talk => talk.Value.Copy()), Grown: Guilds.StoreGrown(),
        AheadOfUtc: _clock.AheadOfUtc);

    public AllGuilds Guilds { get; } = new(stored.Guilds, stored.LastGuild, stored.Grown);
    public TournamentBook Tournaments { get; } = new(stored.Tournaments);
    /// <summary>By the ids of the guilds.</summary>
    public Dictionary<long, Talk> Talks { get; } = stored.Talks ?? [];
    /// <summary>What has been whispered and not yet heard. Nobody hears it before its time.</summary>
    public List<(long Receiver, long Date, string Line)> Whispers { get; } = [];
    /// <summary>By the ids of the heroes. Each is good for one login.</summary>
    public Dictionary<long, string> SignOnTickets { get; } = [];

    /// <summary>He is gone for good.</summary>
    public void Remove(long id)
    {
        _lastID = LastID;
        Heroes.Remove(id);
        Forget(Heroes.Values, Guilds, other => other == id);
    }

    /// <summary>Whoever is gone leads no guild, is in none and invited to none, and on nobody's list.</summary>
    public static void Forget(IEnumerable<Hero> heroes, AllGuilds guilds, Predicate<long> isGone)
    {
        guilds.Forget(isGone);
        foreach (var hero in heroes) FriendRules.Forget(hero, isGone);
    }

    public string GetName(long id) =>
        Heroes.TryGetValue(id, out var hero) ? hero.Name : Crowd.GetNumber(id) is > 0 and var number ? Crowd.GetName(number) : "";

    /// <summary>Somebody of the crowd comes and goes as he always does, but whoever has just talked in his guild is there.</summary>
    public long GetLastSeen(int number)
    {
        long seen = Crowd.GetLastSeen(number, Now);
        long spoke = Talks.GetValueOrDefault(Guilds.GetGuildOf(number))?.Speakers.GetValueOrDefault(number) ?? 0;
        return spoke <= Now ? Math.Max(seen, spoke) : seen;
    }

    public bool IsHere(int number) => Crowd.IsRecent(GetLastSeen(number), Now);

    /// <summary>Anybody by his name, or by his id in digits.</summary>
    public Hero? Meet(string who)
    {
        bool isID = long.TryParse(who, NumberStyles.None, CultureInfo.InvariantCulture, out long id);
        if (isID) return Meet(id);
        return Find(who) ?? (Crowd.GetNumber(who) is > 0 and var number ? MeetInCrowd(number) : null);
    }

    public Hero? Meet(long id) => Heroes.GetValueOrDefault(id) ?? (Crowd.GetNumber(id) is > 0 and var number ? MeetInCrowd(number) : null);

    /// <summary>A hero as outside services name him: his id comes first, before an underscore.</summary>
    public Hero? FindCustomer(string userID) =>
        long.TryParse(userID.Split('_')[0], NumberStyles.None, CultureInfo.InvariantCulture, out long id) ? Heroes.GetValueOrDefault(id) : null;

    public Hero? Find(string name) => Heroes.Values.FirstOrDefault(hero => hero.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>The heroes of the world stand between those of the crowd, so a number is not yet a rank.</summary>
    public Hero MeetInCrowd(int number)
    {
        var hero = Crowd.Meet(number, Guilds.GetLevel(number));
        hero.GroupID = Guilds.GetGuildOf(number);
        var standings = Features.ArenaRules.Standings;
        (hero.Rank, hero.Honor) = (standings.GetCrowdRank(number, this), standings.GetCrowdHonor(number, this));
        if (hero.FortressRank > 0) hero.FortressRank = Features.HallOfFameRules.Fortresses.GetCrowdRank(number, this);
        hero.PortalDamageBonus = Guilds.GetPortalLevel(hero.GroupID);
        return hero;
    }
}
