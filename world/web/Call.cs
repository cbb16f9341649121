namespace VantorGames.World.Web;

/// <summary>
/// One request of a player. It works on a copy of him and runs to its end even after a refusal: then nothing that it did counts.
/// </summary>
internal sealed class Call(Realm realm, Hero hero, string[] arguments)
{
    private readonly List<Action> _afterwards = [];
    private GuildRecord? _guild;

    public Realm Realm => realm;
    public Hero Hero => hero;
    public long Now { get; } = realm.Now;
    public Random Chance => realm.Chance;
    /// <summary>Why it is refused, in words that the client knows.</summary>
    public string? Refusal { get; private set; }
    /// <summary>A report that changes without being told.</summary>
    public Report? Untold { get; set; }
    /// <summary>A document in place of messages.</summary>
    public string? Page { get; set; }
    /// <summary>The client throws its proof away on the answer, so the world has to be on the disk before.</summary>
    public bool MustBeKept { get; set; }
    /// <summary>Who enters the world with it.</summary>
    public Hero? Entering { get; set; }
    /// <summary>Messages of the reply, ahead of what has changed.</summary>
    public List<string> Messages { get; } = [];

    public void Need(bool condition, string refusal = Refusals.NotNow)
    {
        if (!condition) Refusal ??= refusal;
    }

    /// <summary>His guild. Who has none is refused.</summary>
    public GuildRecord Guild
    {
        get
        {
            if (_guild != null) return _guild;
            var own = realm.Guilds.Find(hero.GroupID);
            Need(own != null, "group not found");
            return _guild = own?.Copy() ?? new GuildRecord(new long[GuildRecord.Size], "", "");
        }
        set => _guild = value;
    }

    public void NeedRank(GuildRankType least) => Need(Guild.GetRank(hero.PlayerID) is var rank && rank != GuildRankType.None && rank <= least);

    public void Pay(Resource resource, long amount) => Need(hero.TrySpend(resource, amount), Refusals.Missing(resource));

    /// <summary>Finishes at once.</summary>
    public void PaySkip(long finishTime) => Pay(Resource.Mushrooms, Prices.GetSkip(finishTime - Now));

    /// <summary>A number of the request. One that is missing or out of its range is refused, and counts as the nearest that is allowed.</summary>
    public int Number(int index, long least, long most)
    {
        bool isNumber = long.TryParse(Text(index), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number);
        Need(isNumber && number >= least && number <= most, Refusals.Nonsense);
        return (int)Math.Clamp(number, least, most);
    }

    /// <summary>The same for numbers that can be large: ids and sums.</summary>
    public long Amount(int index)
    {
        bool isNumber = long.TryParse(Text(index), NumberStyles.None, CultureInfo.InvariantCulture, out long amount);
        Need(isNumber, Refusals.Nonsense);
        return amount;
    }

    public bool Flag(int index) => Number(index, 0, 1) == 1;

    public string Text(int index) => index < arguments.Length ? arguments[index] : "";

    /// <summary>A last parameter that may hold slashes.</summary>
    public string Rest(int index) => string.Join('/', arguments.Skip(index));

    public void Say(string header, object content) => Messages.Add(string.Create(CultureInfo.InvariantCulture, $"{header}:{content}"));

    /// <summary>For what concerns others: it happens when nothing has been refused.</summary>
    public void Afterwards(Action act) => _afterwards.Add(act);

    /// <summary>Nothing was refused, so all of it counts.</summary>
    public void Commit()
    {
        if (_guild != null) realm.Guilds.Keep(_guild);
        if (hero.PlayerID > 0) realm.Heroes[hero.PlayerID] = hero;
        _afterwards.ForEach(static act => act());
    }
}
