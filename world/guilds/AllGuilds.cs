using System.Runtime.InteropServices;

namespace VantorGames.World.Guilds;

/// <summary>All guilds. Those of the crowd are made from their numbers until a hero takes part in them.</summary>
/// <param name="lastID">The highest that was ever given. None is given twice, so that nothing of a guild that is gone falls to another.</param>
/// <param name="grown">By how many levels those of the crowd have grown in the guilds of heroes, by their numbers.</param>
internal sealed class AllGuilds(IEnumerable<StoredGuild> stored, long lastID = 0, IReadOnlyDictionary<int, long>? grown = null)
{
    private const long FirstID = 50_000;
    private const long FirstFounded = 60_000;
    // Without a common factor with the count of guilds, so that no name comes twice.
    private const int NameStep = 37;

    private static readonly Lazy<Dictionary<string, int>> Numbers = new(() => Words.Languages
        .SelectMany(words => Enumerable.Range(1, Crowd.Guilds).Select(number => (Name: GetName(number, words), Number: number)))
        .ToDictionary(named => named.Name, named => named.Number, StringComparer.OrdinalIgnoreCase));

    private readonly Dictionary<long, GuildRecord> _guilds = stored.Select(Read).ToDictionary(guild => guild.GroupID);
    private readonly Dictionary<int, long> _grown = new(grown ?? new Dictionary<int, long>());

    /// <summary>The members of the kept guilds with the ids of these, until one of them changes.</summary>
    private Dictionary<long, long>? _members;

    public long LastID => Math.Max(Math.Max(lastID, FirstFounded), _guilds.Keys.DefaultIfEmpty().Max());

    public GuildRecord? Find(long id) => _guilds.GetValueOrDefault(id) ?? (GetNumber(id) is > 0 and var number ? Gather(number) : null);

    /// <summary>By its name, or by its id in digits.</summary>
    public GuildRecord? Find(string guild) => long.TryParse(guild, NumberStyles.None, CultureInfo.InvariantCulture, out long id)
        ? Find(id)
        : GetIDs().FirstOrDefault(known => IsCalled(known, guild)) is > 0 and var found ? Find(found) : null;

    public string GetName(long id) => GetCrowdName(id) ?? _guilds.GetValueOrDefault(id)?.Name ?? "";

    /// <summary>A guild of the crowd is found by its name in any language.</summary>
    public bool IsCalled(long id, string name) => GetNumber(id) is > 0 and var number
        ? Numbers.Value.GetValueOrDefault(name) == number
        : GetName(id).Equals(name, StringComparison.OrdinalIgnoreCase);

    /// <summary>What a guild is called in the language of the game. Names are kept as they were when something happened.</summary>
    public static string Translate(string name) => Numbers.Value.TryGetValue(name, out int number) ? GetName(number, Words.Spoken) : name;

    /// <summary>Nothing for a guild that heroes have founded.</summary>
    public static string? GetCrowdName(long id) => GetNumber(id) is > 0 and var number ? GetName(number, Words.Spoken) : null;

    /// <summary>Coat of arms and description, as they travel. What nobody has rewritten follows the language.</summary>
    public static string GetWords(GuildRecord guild)
    {
        if (GetNumber(guild.GroupID) is not (> 0 and var number)) return guild.Words;
        int lot = new Random(number).Next();
        return Array.Exists(Words.Languages, words => GetWords(lot, words) == guild.Words) ? GetWords(lot, Words.Spoken) : guild.Words;
    }

    /// <summary>Without gathering a guild of the crowd, which takes too long for a whole ranking.</summary>
    public IEnumerable<long> GetMembers(long id) => _guilds.TryGetValue(id, out var guild)
        ? guild.Members
        : GetCrowd((int)(id - FirstID)).Select(Crowd.GetID);

    /// <summary>Where somebody of the crowd is a member, or 0. Heroes change who is in their guilds, and all others stay where they are.</summary>
    public long GetGuildOf(int number)
    {
        if (_members == null)
        {
            _members = [];
            foreach (var kept in _guilds.Values)
                foreach (long member in kept.Members) _members[member] = kept.GroupID;
        }
        if (_members.TryGetValue(Crowd.GetID(number), out long guild)) return guild;
        long home = GetID(Crowd.GetGuild(number));
        return _guilds.ContainsKey(home) ? 0 : home;
    }

    /// <summary>One of so many neighbours of the crowd, but nobody of the hero's own guild as long as there is another.</summary>
    public int ChooseStranger(Hero hero, int first, int count, Random chance)
    {
        int[] strangers = [.. Enumerable.Range(first, count).Where(number => hero.GroupID == 0 || GetGuildOf(number) != hero.GroupID)];
        return strangers.Length > 0 ? strangers[chance.Next(strangers.Length)] : first + chance.Next(count);
    }

    public long GetLevel(int number) => Crowd.GetLevel(number) + _grown.GetValueOrDefault(number);

    public void Raise(int number, long levels) => _grown[number] = _grown.GetValueOrDefault(number) + levels;

    public Dictionary<int, long> StoreGrown() => new(_grown);

    public static long GetID(int number) => number > 0 ? FirstID + number : 0;
    private static int GetNumber(long id) => id is > FirstID and <= FirstID + Crowd.Guilds ? (int)(id - FirstID) : 0;

    /// <summary>Those that heroes take part in, or once did.</summary>
    public IReadOnlyCollection<GuildRecord> Kept => _guilds.Values;

    public void Keep(GuildRecord guild) => (_guilds[guild.GroupID], _members) = (guild, null);

    public void Dissolve(long id)
    {
        (lastID, _members) = (LastID, null);
        _guilds.Remove(id);
    }

    public IEnumerable<StoredGuild> Store() =>
        _guilds.Values.Select(guild => new StoredGuild(guild.Numbers.ToArray(), guild.Name, guild.Words, guild.Story, guild.Battle, guild.Days));

    /// <summary>Differs when one of those does that heroes take part in.</summary>
    public int GetFingerprint()
    {
        var hash = new HashCode();
        foreach (var guild in _guilds.Values)
        {
            hash.AddBytes(MemoryMarshal.AsBytes(guild.Numbers));
            hash.Add((guild.Name, guild.Words));
        }
        return hash.ToHashCode();
    }

    /// <summary>A guild that has nobody else ends with him.</summary>
    public void Forget(Predicate<long> isGone)
    {
        _members = null;
        foreach (var guild in _guilds.Values.ToArray())
        {
            foreach (long id in guild.MemberID.ToArray().Where(id => id > 0 && isGone(id)))
            {
                int place = guild.FindMember(id);
                if (guild.HasMember(place)) guild.Vacate(place);
                else guild.Remove(place);
            }
            if (!guild.Members.Any()) Dissolve(guild.GroupID);
        }
    }

    /// <summary>In older worlds a new hero had the number of one who was gone, and with it his place in a guild.</summary>
    public void TakeInheritedPlaces(Hero hero)
    {
        foreach (var guild in _guilds.Values)
            if (guild.GroupID != hero.GroupID && guild.Members.Contains(hero.PlayerID)) guild.Remove(guild.FindMember(hero.PlayerID));
    }

    /// <summary>The best first.</summary>
    public List<(long ID, long Honor)> GetRanking() =>
        [.. GetIDs().Select(id => (ID: id, Honor: _guilds.TryGetValue(id, out var guild) ? guild.Honor : GetHonor((int)(id - FirstID))))
            .OrderByDescending(guild => guild.Honor)];

    public long GetRank(long id) => GetRanking().FindIndex(guild => guild.ID == id) + 1;

    private IEnumerable<long> GetIDs() => Enumerable.Range(1, Crowd.Guilds).Select(GetID).Union(_guilds.Keys);

    /// <summary>How many demons its portal has lost.</summary>
    public long GetPortalLevel(long id) => _guilds.TryGetValue(id, out var guild)
        ? guild.PortalLevel
        : GetNumber(id) is > 0 and var number ? GetPortalLevel(number) : 0;

    private static string GetName(int number, Words words)
    {
        var (first, second) = Math.DivRem(number * NameStep % Crowd.Guilds, words.GuildNouns.Length);
        var (form, other) = (number % 3) switch
        {
            0 => (words.GuildForms.AtHome, words.GuildHomes[first]),
            1 => (words.GuildForms.TheOnly, words.GuildAdjectives[first]),
            _ => (words.GuildForms.OneOfMany, words.GuildAdjectives[first]),
        };
        return string.Format(CultureInfo.InvariantCulture, form, other, words.GuildNouns[second]);
    }

    /// <summary>What stands before the three strokes is for members only.</summary>
    private static string GetWords(int lot, Words words)
    {
        string rule = words.GuildRules[lot % words.GuildRules.Length], motto = words.GuildMottos[lot / 16 % words.GuildMottos.Length];
        return $"§{$"{rule}\n///\n{motto}".EscapeString()}";
    }

    private static long GetHonor(int number) => (Crowd.Guilds + 1 - number) * 200L + number * number * 31 % 199;
    private static int GetPortalLevel(int number) => (Crowd.Guilds - number) / 5;

    private IEnumerable<int> GetCrowd(int guild) => Crowd.GetMembers(guild).Where(member => GetGuildOf(member) == GetID(guild));

    private GuildRecord Gather(int number)
    {
        var chance = new Random(number);
        var guild = new GuildRecord(new long[GuildRecord.Size], GetName(number, Words.Spoken), GetWords(chance.Next(), Words.Spoken))
        {
            GroupID = GetID(number),
            Honor = GetHonor(number),
            RaidLevel = (Crowd.Guilds - number) / 4,
            PortalLevel = GetPortalLevel(number),
            PortalEnemyLife = 100,
        };
        foreach (int member in GetCrowd(number))
            guild.TryAdd(Crowd.GetID(member), GetLevel(member), guild.MemberCount switch
            {
                0 => GuildRankType.Leader,
                < 4 => GuildRankType.Officier,
                _ => GuildRankType.Member
            }, 0);
        for (int place = 0; place < guild.MemberCount; place++) Train(guild, place, chance);
        if (GuildPets.CanHaveOne(guild.GetLevel(0), guild.MemberCount)) GuildMonsterRules.Adopt(guild, 1 + chance.Next(100), PetLevels.Grown);
        InviteStrangers(guild);
        return guild;
    }

    private static GuildRecord Read(StoredGuild stored)
    {
        var guild = new GuildRecord(stored.Numbers, stored.Name, stored.Words, stored.Story, stored.Battle, stored.Days);
        // In older worlds nobody could come back to a guild that its heroes had left.
        if (guild.JoinSlots == 0 && Crowd.GetNumber(guild.Leader) > 0) InviteStrangers(guild);
        return guild;
    }

    /// <summary>Whoever half keeps up with the last of them is welcome.</summary>
    public static void InviteStrangers(GuildRecord guild)
    {
        int last = Enumerable.Range(0, GuildPlaces.Count).Last(guild.HasMember);
        guild.TryOpenPlace(Math.Max(1, guild.GetLevel(last) / 2));
    }

    /// <summary>What somebody of the crowd has done for the guild.</summary>
    public static void Train(GuildRecord guild, int place, Random chance)
    {
        int most = 2 + (int)guild.GetLevel(place) / 40;
        guild.MemberGoldSkill[place] = chance.Next(most);
        guild.MemberExpSkill[place] = chance.Next(most);
        guild.MemberPetSkill[place] = guild.GetLevel(place) < PetLevels.Grown ? 0 : chance.Next(PetLevels.Grown);
        guild.Count();
    }
}

internal sealed record StoredGuild(
    long[] Numbers, string Name, string Words, string Story, GuildBattle? Battle = null, long[]? Days = null);

/// <summary>What a combat log says of a battle.</summary>
/// <param name="Enemy">The name of a guild, or the number of a raid.</param>
/// <param name="Fighters">Heroes of this world who have fought for the guild and not looked back at it yet, in this battle or one before.</param>
internal sealed record GuildBattle(string Enemy, bool Won, FightType Type, long Date, long[]? Fighters = null);
