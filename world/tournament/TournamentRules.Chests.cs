namespace VantorGames.World.Tournament;

/// <summary>The chests that a guild earns with the points of one day.</summary>
internal static partial class TournamentRules
{
    private static readonly int[] PointsOfChests = [50, 150, 300, 500, 750, 1050, 1400, 1800, 2250, 2750];

    // What can be in a chest, as the client numbers it.
    private const int OfSilver = 0, OfFortress = 1, OfSmith = 2, Kinds = 3;

    /// <summary>They take turns. Silver takes the place of what a hero has no use for yet.</summary>
    private static int GetKind(Hero hero, long chest) => (chest % Kinds) switch
    {
        OfFortress when hero.HasUseFor(Resource.Wood) => OfFortress,
        OfSmith when hero.HasUseFor(Resource.Metal) => OfSmith,
        _ => OfSilver,
    };

    private static int GetChests(long points) => PointsOfChests.Count(needed => points >= needed);

    public static TournamentDay CloseDay(Realm realm, long day) => new(day, realm.Heroes.Values.ToDictionary(hero => hero.PlayerID,
        hero => realm.Guilds.Find(hero.GroupID) is { } guild ? GetChests(TournamentScores.OfDay(realm, guild, day)) : 0));

    /// <summary>Of the guild that he was in. Who has joined the tournament today has no share in them.</summary>
    public static int GetChestsOfYesterday(Realm realm, Hero hero) =>
        hero.Tournament.Since / Day >= realm.Now / Day ? 0 : realm.Tournaments.GetYesterday(realm).Chests.GetValueOrDefault(hero.PlayerID);

    private static string DescribeChests(Realm realm, Hero hero, GuildRecord guild)
    {
        var own = hero.Tournament;
        long today = realm.Now / Day, points = TournamentScores.OfDay(realm, guild, today);
        int reached = GetChests(points);
        return $"gtchest:{string.Join('/', PointsOfChests.Select((needed, i) => $"{needed}/{GetKind(hero, i)}"))}&gtdailypoints:{points}"
            + $"&gtdailyreward:{Fill(hero, own.ClaimedToday, reached)}"
            + $"&gtdailyrewardnext:{Fill(hero, reached, Math.Min(PointsOfChests.Length, reached + 1))}"
            + $"&gtdailyrewardyesterday:{Fill(hero, own.ClaimedYesterday, GetChestsOfYesterday(realm, hero))}";
    }

    /// <summary>What is in the chests after the first number up to the second: silver, building material or that of the smith.</summary>
    private static ChestContent Fill(Hero hero, long from, long to)
    {
        long[] chests = new long[Kinds];
        for (long chest = from; chest < to; chest++) chests[GetKind(hero, chest)]++;
        return new(from + 1, to, chests[OfSilver], chests[OfFortress], chests[OfSmith],
            chests[OfSilver] * RoundGold(Growth.SilverOfQuest(hero.Level)),
            chests[OfFortress] * 20 * hero.Level, chests[OfFortress] * 8 * hero.Level,
            chests[OfSmith] * 2 * hero.Level, chests[OfSmith] * 4 * hero.Level);
    }

    private static void ClaimChests(Call call, bool isYesterday)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        call.Need(hero.GroupID > 0 && own.Floor > 0);
        if (call.Refusal != null) return;
        long reached = isYesterday
            ? GetChestsOfYesterday(call.Realm, hero)
            : GetChests(TournamentScores.OfDay(call.Realm, call.Guild, call.Now / Day));
        ref long claimed = ref isYesterday ? ref own.ClaimedYesterday : ref own.ClaimedToday;
        call.Need(claimed < reached);
        if (call.Refusal != null) return;
        var content = Fill(hero, claimed, reached);
        claimed = reached;
        hero.Gain(Resource.Silver, content.Silver);
        hero.Gain(Resource.Wood, content.Wood);
        hero.Gain(Resource.Stone, content.Stone);
        hero.Gain(Resource.Arcane, content.Arcane);
        hero.Gain(Resource.Metal, content.Metal);
        call.Say("gtdailyrewardclaimed", content);
    }

    private readonly record struct ChestContent(
        long From, long To, long SilverChests, long FortressChests, long SmithChests, long Silver, long Wood, long Stone, long Arcane, long Metal)
    {
        public override string ToString() =>
            $"{From}/{To}/{SilverChests}/{FortressChests}/{SmithChests}/{Silver}/{Wood}/{Stone}/{Arcane}/{Metal}";
    }
}
