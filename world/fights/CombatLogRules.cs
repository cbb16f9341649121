namespace VantorGames.World.Features;

/// <summary>The fights of the last days, to be watched again.</summary>
internal static class CombatLogRules
{
    /// <summary>Besides those that the hero has pinned.</summary>
    private const int Most = 50;
    /// <summary>The last fight, which is forgotten unless the hero keeps it.</summary>
    private const int NotKept = 0;

    private static readonly Report WriteList = (_, hero) =>
        "combatloglist.s:" + string.Concat(hero.Fights.Where(fight => fight.ID != NotKept).OrderByDescending(fight => fight.Date).Select(fight =>
        $"{fight.ID},{Translate(fight).EscapeString()},{(fight.Won ? 1 : 0)},{(int)fight.Type},{fight.Date},{(int)fight.Status};"));

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerCombatLogView"] = View,
        ["PlayerCombatLogMark"] = Mark,
        ["PlayerCombatLogDelete"] = call => call.Hero.Fights.RemoveAt(Find(call)),
        ["PlayerLastFightStore"] = KeepLast,
    };

    public static Report[] Reports { get; } = [WriteList];

    public static void Add(Hero hero, string enemy, bool won, FightType type, long now, List<string> messages)
    {
        hero.Fights.RemoveAll(fight => fight.ID == NotKept);
        Note(hero, enemy, won, type, now, messages);
    }

    /// <summary>A fight that he has not watched, so his last one is still that before.</summary>
    public static void Note(Hero hero, string enemy, bool won, FightType type, long now, List<string> messages)
    {
        string story = string.Join('&', messages);
        // Who meets monsters decides himself which fights are worth remembering.
        bool isKept = FightKind.Of(type).Opponent == FightOpponent.Player;
        hero.Fights.Insert(0, new PastFight(isKept ? NextID(hero) : NotKept, enemy, won, type, now, CombatLogStatus.UnmarkedUnread, story));
        int passing = 0;
        hero.Fights.RemoveAll(fight => !IsMarked(fight) && fight.ID != NotKept && ++passing > Most);
    }

    private static string Translate(PastFight fight) =>
        fight.Type == FightType.Battle ? AllGuilds.Translate(fight.Enemy) : Crowd.Translate(fight.Enemy);

    private static void View(Call call)
    {
        int place = Find(call);
        var fight = call.Hero.Fights[place];
        call.Hero.Fights[place] = fight with { Status = IsMarked(fight) ? CombatLogStatus.MarkedRead : CombatLogStatus.UnmarkedRead };
        call.Messages.Add(fight.Story);
    }

    private static void Mark(Call call)
    {
        int place = Find(call);
        bool isMarked = call.Flag(1);
        var fight = call.Hero.Fights[place];
        bool isRead = fight.Status is CombatLogStatus.MarkedRead or CombatLogStatus.UnmarkedRead;
        call.Hero.Fights[place] = fight with
        {
            Status = (isMarked, isRead) switch
            {
                (true, true) => CombatLogStatus.MarkedRead,
                (true, false) => CombatLogStatus.MarkedUnread,
                (false, true) => CombatLogStatus.UnmarkedRead,
                _ => CombatLogStatus.UnmarkedUnread,
            }
        };
        // The client moves the entry itself, and a new list would move it back.
        call.Untold = WriteList;
    }

    private static void KeepLast(Call call)
    {
        var fights = call.Hero.Fights;
        int last = fights.FindIndex(fight => fight.ID == NotKept);
        // Fights against other players are kept anyway, and whoever missed the answer asks once more.
        call.Need(fights.Count > 0);
        if (last >= 0) fights[last] = fights[last] with { ID = NextID(call.Hero) };
    }

    /// <summary>The place of the fight that the request names. Without one it is refused, and there is always something in that place.</summary>
    private static int Find(Call call)
    {
        long id = call.Amount(0);
        int place = id == NotKept ? -1 : call.Hero.Fights.FindIndex(fight => fight.ID == id);
        call.Need(place >= 0, "fight not found");
        if (call.Hero.Fights.Count == 0) Add(call.Hero, "", false, FightType.None, 0, []);
        return Math.Max(0, place);
    }

    private static long NextID(Hero hero) => hero.Fights.Select(fight => fight.ID).DefaultIfEmpty().Max() + 1;

    private static bool IsMarked(PastFight fight) => fight.Status is CombatLogStatus.MarkedRead or CombatLogStatus.MarkedUnread;
}
