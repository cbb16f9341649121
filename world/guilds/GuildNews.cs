using static VantorGames.World.Features.GuildNewsKind;

namespace VantorGames.World.Features;

/// <summary>What has happened, in the letters by which the client knows it. It has the words for each.</summary>
internal static class GuildNewsKind
{
    public const string Joined = "in", Left = "out", Ranked = "ra", Overthrown = "rv", GaveSilver = "dg", GaveMushrooms = "dm";
    public const string AttackWon = "a+", AttackLost = "a-", DefenseWon = "d+", DefenseLost = "d-", Threatened = "f+";
    public const string RaidWon = "r+", RaidLost = "r-";
    public const string BeatDemon = "pw", HurtDemon = "po", BeatHydra = "p+", BeatFoe = "du", NewLevel = "lu", NewPlace = "bd";
}

/// <summary>What one member does to the rank of another.</summary>
internal enum RankAction { ThrowOut, MakeLeader, MakeOfficer, MakeMember, Invite }

/// <summary>News that the chat of a guild tells by itself.</summary>
internal static class GuildNews
{
    private const int TowerNumber = 100;
    private const int RoundLevel = 10;

    private static readonly (string Name, Predicate<Hero> Has)[] Places =
    [
        ("fortress", hero => hero.GetBuilding(BuildingType.Fortress) > 0),
        ("album", hero => hero.HasAlbum),
        ("mirror", hero => hero.Mirror),
        ("witch", hero => hero.Level >= OpensAt.Witch),
        ("pets", hero => hero.Pets.PetCount > 0),
        ("blacksmith", hero => hero.Level >= OpensAt.Blacksmith),
        ("portal", hero => hero.Level >= OpensAt.Portal),
        ("toilet", hero => hero.Aura > 0),
        ("underworld", hero => hero.Tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) > 0),
        ("tower", TowerRules.IsOpen),
    ];

    /// <summary>Of the guild itself.</summary>
    public static void Tell(Realm realm, long guild, string kind, long date, params ReadOnlySpan<object> parts)
    {
        string line = $"#{kind}";
        foreach (object part in parts) line += $"#{Clean(part)}";
        ChatRules.Add(realm, guild, line, date);
    }

    /// <summary>Of a member, who did it at this time.</summary>
    public static void TellOf(Realm realm, long guild, string kind, string member, long date, params ReadOnlySpan<object> more) =>
        Tell(realm, guild, kind, date, [$"{ChatRules.WriteTime(realm, date)} {member}", .. more]);

    /// <summary>Of the hero who asks, if he is not refused.</summary>
    public static void Tell(Call call, string kind, params object[] more)
    {
        long guild = call.Guild.GroupID;
        call.Afterwards(() => TellOf(call.Realm, guild, kind, call.Hero.Name, call.Now, more));
    }

    /// <summary>How far a hero has come with a request.</summary>
    public static void Compare(Call call, Hero before)
    {
        var hero = call.Hero;
        if (hero.GroupID == 0 || before.GroupID != hero.GroupID) return;
        if (FindRoundLevel(before.Level, hero.Level) is > 0 and var round) Tell(call, NewLevel, round);
        foreach (var (name, has) in Places)
            if (has(hero) && !has(before)) Tell(call, NewPlace, name);
        foreach (bool isShadow in (ReadOnlySpan<bool>)[false, true])
        {
            long[] floors = hero.GetProgress(isShadow), known = before.GetProgress(isShadow);
            for (int dungeon = 0; dungeon < DungeonMap.Count; dungeon++)
                if (floors[dungeon] > Math.Max(0, known[dungeon]))
                    Tell(call, BeatFoe, !isShadow && dungeon == (int)DungeonType.Tower ? TowerNumber : dungeon + 1, floors[dungeon]);
        }
    }

    /// <summary>There are many members, and only each tenth level is news. 0 where none was reached.</summary>
    public static long FindRoundLevel(long before, long level) => level / RoundLevel > before / RoundLevel ? level / RoundLevel * RoundLevel : 0;

    /// <summary>The client reads these lines as they are, so a name must not hold what separates them.</summary>
    private static string Clean(object part) =>
        string.Create(CultureInfo.InvariantCulture, $"{part}").Replace('&', '+').Replace('#', ' ').Replace('/', ' ');
}
