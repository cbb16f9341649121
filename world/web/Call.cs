namespace VantorGames.World.Web;

/// <summary>
/// One request of a player. It works on a copy of him and runs to its end even after a refusal: then nothing that it did counts.
/// </summary>
internal sealed class Call(Realm realm, Hero hero, string[] arguments)
{
    private readonly List<Action> _afterwards = [];

    public Realm Realm => realm;
    public Hero Hero => hero;
    public long Now { get; } = realm.Now;
    public Random Chance => realm.Chance;
    /// <summary>Why it is refused, in words that the client knows.</summary>
    public string? Refusal { get; private set; }
    /// <summary>Who enters the world with it.</summary>
    public Hero? Entering { get; set; }
    /// <summary>Messages of the reply, ahead of what has changed.</summary>
    public List<(string Header, string Content)> Messages { get; } = [];

    public void Need(bool condition, string refusal = Refusals.NotNow)
    {
        if (!condition) Refusal ??= refusal;
    }

    public void Pay(Resource resource, long amount) => Need(hero.TrySpend(resource, amount), Refusals.Missing(resource));

    /// <summary>A number of the request. One that is missing or out of its range is refused, and counts as the nearest that is allowed.</summary>
    public int Number(int index, long least, long most)
    {
        bool isNumber = long.TryParse(Text(index), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number);
        Need(isNumber && number >= least && number <= most, Refusals.Nonsense);
        return (int)Math.Clamp(number, least, most);
    }

    public bool Flag(int index) => Number(index, 0, 1) == 1;

    public string Text(int index) => index < arguments.Length ? arguments[index] : "";

    public void Say(string header, object content) => Messages.Add((header, string.Create(CultureInfo.InvariantCulture, $"{content}")));

    /// <summary>For what concerns others: it happens when nothing has been refused.</summary>
    public void Afterwards(Action act) => _afterwards.Add(act);

    public void End() => _afterwards.ForEach(static act => act());
}
