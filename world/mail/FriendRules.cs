/*
 * Keeps a hero's friends and the people he ignores as pairs of id and status in one flat row of
 * numbers, and reports them to the client. A request reaches the private Set, which checks the
 * target and passes it to the public Set, where the row is written; Forget clears entries through
 * that same method. Readers go through GetAll, which skips free pairs. Mail asks Ignores before a
 * hero's letter is delivered, and NeighbourRules asks GetStatus before somebody of the crowd
 * writes.
 */
namespace VantorGames.World.Features;

/// <summary>Whom a hero likes, and whom he does not want to hear.</summary>
internal static class FriendRules
{
    /// <summary>
    /// Friends and ignored people share these places. A pair takes two numbers, so the row is 100
    /// long.
    /// </summary>
    private const int Most = 50;
    private const string Row = "friends";

    public static RequestTable Requests { get; } = new() { ["PlayerFriendSet"] = Set };

    public static Report[] Reports { get; } =
    [
        (realm, hero) => "friendlist.s:" + string.Concat(GetAll(hero).Select(friend => Describe(realm, friend.ID, friend.Status))),
    ];

    public static long CountFriends(Hero hero) => GetAll(hero).Count(friend => friend.Status == FriendStatus.Friend);

    /// <summary>
    /// Somebody who is not in the row yields the default pair, so his status is the one with the
    /// value 0.
    /// </summary>
    public static FriendStatus GetStatus(Hero hero, long id) => GetAll(hero).FirstOrDefault(friend => friend.ID == id).Status;

    /// <summary>Whether a hero wants neither letters nor whispers from somebody. Who sends them does not hear of it.</summary>
    public static bool Ignores(Realm realm, long hero, long sender) =>
        realm.Heroes.TryGetValue(hero, out var receiver) && GetStatus(receiver, sender) == FriendStatus.Ignore;

    /// <summary>To meet somebody of the crowd would make up all of him, with his items and his fortress.</summary>
    private static string Describe(Realm realm, long id, FriendStatus status)
    {
        var (hero, number) = (realm.Heroes.GetValueOrDefault(id), Crowd.GetNumber(id));
        // An id that is neither a hero nor one of the crowd is left out of the report, but its
        // pair stays in the row.
        if (hero == null && number == 0) return "";
        var (guild, level) = hero != null ? (hero.GroupID, hero.Level) : (realm.Guilds.GetGuildOf(number), realm.Guilds.GetLevel(number));
        return $"{id},{realm.GetName(id).EscapeString()},{realm.Guilds.GetName(guild).EscapeString()},{level},{(int)status};";
    }

    private static void Set(Call call)
    {
        long id = call.Amount(0);
        var status = (FriendStatus)call.Number(1, -1, 1);
        call.Need(id != call.Hero.PlayerID && call.Realm.Meet(id) != null, "player not found");
        call.Need(Set(call.Hero, id, status), "too many friends");
    }

    /// <summary>
    /// False means that the id is not in the row and no place is free, even for Neutral. The id
    /// must be above 0, because 0 marks a free pair.
    /// </summary>
    public static bool Set(Hero hero, long id, FriendStatus status)
    {
        long[] row = hero.Row(Row, 2 * Most);
        // Looking for the id first keeps it to one pair when its status changes. The default is -1
        // because 0 is a real place.
        int place = Enumerable.Range(0, Most).FirstOrDefault(i => row[2 * i] == id, -1);
        if (place < 0) place = Enumerable.Range(0, Most).FirstOrDefault(i => row[2 * i] == 0, -1);
        // Place 3 is row[6] and row[7]. Neutral empties the pair, which frees the place for the
        // next id without moving the others.
        if (place >= 0) (row[2 * place], row[2 * place + 1]) = status == FriendStatus.Neutral ? (0, 0) : (id, (long)status);
        return place >= 0;
    }

    public static void Forget(Hero hero, Predicate<long> isGone)
    {
        // Set writes into the row during the loop, so the entries are copied before the first one
        // is cleared.
        foreach (var (id, _) in GetAll(hero).ToArray())
            if (isGone(id)) Set(hero, id, FriendStatus.Neutral);
    }

    private static IEnumerable<(long ID, FriendStatus Status)> GetAll(Hero hero) =>
        hero.Row(Row, 2 * Most).Chunk(2).Where(friend => friend[0] > 0).Select(friend => (friend[0], (FriendStatus)friend[1]));
}
