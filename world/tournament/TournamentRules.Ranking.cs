/*
 * Ranks the guilds, lists them and their members, and turns a place into a final reward. While a
 * tournament is open GetRanking counts the points afresh; once it is over, places, shares and
 * levels come from the stored TournamentResult, so that later changes do not move them. A place
 * goes through GetRank to GetBracket, and the bracket decides on mushrooms, silver, lucky coins
 * and perhaps a portrait prize. ClaimFinal hands these over, and TakeBackPrizes, which PassTime
 * calls, ends the portrait prizes again.
 */
namespace VantorGames.World.Tournament;

/// <summary>How the guilds stand, and what their places bring in the end.</summary>
internal static partial class TournamentRules
{
    // How many guilds share each final reward.
    private static readonly int[] Brackets = [1, 2, 7, 15, 25];
    /// <summary>
    /// Brackets has to stay above this, because static fields of a file are filled in the order in
    /// which they stand.
    /// </summary>
    private static readonly string BracketList = $"gtbracketlist:{string.Join('/', Brackets)}";

    // What shines behind the portraits of the best.
    private static readonly (GuildTournamentRewardType Reward, PlayerSpecialFlags Flag)[] Prizes =
    [
        (GuildTournamentRewardType.ShadowGold, PlayerSpecialFlags.GuildTournamentGold),
        (GuildTournamentRewardType.ShadowSilver, PlayerSpecialFlags.GuildTournamentSilver),
        (GuildTournamentRewardType.ShadowBronze, PlayerSpecialFlags.GuildTournamentBronze)
    ];

    private static void ListMembers(Call call)
    {
        var calendar = TournamentCalendar.At(call.Now);
        // Ids without a name are left out. For an id that has no hero in the realm the floor is
        // guessed from the points: 60 points give 60 / 6 + 1 = 11, and the best floor is taken to
        // be the same.
        var rows = from id in GetTeam(call)
                   let name = call.Realm.GetName(id)
                   where name.Length > 0
                   let points = TournamentScores.Of(call.Realm, id, calendar)
                   let hero = call.Realm.Heroes.GetValueOrDefault(id)
                   let own = hero?.Tournament
                   let floor = own?.Level ?? Math.Min(GuildTournament.MaxLevels, points / 6 + 1)
                   let best = own?.BestLevel ?? floor
                   let locked = TournamentScores.IsLocked(Crowd.GetNumber(id)) ? $"1,{calendar.End}" : "0,0"
                   select $"{id},{points},{hero?.NewInGuildUntil ?? 0},{name.EscapeString()},{call.Realm.Meet(id)?.Level ?? 0},"
                       + $"{best},{floor},{locked}";
        call.Say("gtinternal.s", string.Join(';', rows));
        SayRank(call, GetRanking(call.Realm));
    }

    /// <summary>The members of his guild. After the tournament these are those who were with him at its end.</summary>
    private static IEnumerable<long> GetTeam(Call call)
    {
        if (call.Realm.Tournaments.GetResult(call.Realm) is not { } result) return call.Guild.Members;
        long guild = result.GetShare(call.Hero).Guild;
        call.Need(guild > 0, "group not found");
        // The hero is added to the stored members because GetShare can count him in by his join
        // date although he was not on the list. A guild that was not stored is asked for its
        // present members instead.
        return guild == 0 ? []
            : result.FindTeam(guild) is { } team ? team.Members.Union([call.Hero.PlayerID]) : call.Realm.Guilds.GetMembers(guild);
    }

    private static void ListGuilds(Call call)
    {
        var ranking = GetRanking(call.Realm);
        string name = call.Text(1);
        // A name that no ranked guild bears gives -1 + 1 = 0, and the condition on rank below then
        // leaves the list empty. Without a name the wanted place counts, at least 1.
        long rank = name.Length > 0
            ? ranking.FindIndex(guild =>
                call.Realm.Guilds.IsCalled(guild.ID, name) || name.Equals(GetName(guild.ID), StringComparison.OrdinalIgnoreCase)) + 1
            : Math.Max(1, call.Amount(0));
        // Place 10 with 3 before and 2 after shows 7 to 12. A first below 1 does no harm, as no
        // entry has such a place.
        long first = rank - call.Number(2, 0, 50), last = rank + call.Number(3, 0, 50);
        var rows = from entry in ranking.Index()
                   where rank > 0 && entry.Index + 1 >= first && entry.Index + 1 <= last
                   select $"{entry.Index + 1},{GetName(entry.Item.ID).EscapeString()},{entry.Item.Points}";
        call.Say("gtranking.s", string.Join(';', rows));
        call.Say("gtrankingmax", ranking.Count);
        SayRank(call, ranking);

        // A guild may have been dissolved since.
        string GetName(long id) => call.Realm.Guilds.GetName(id) is { Length: > 0 } known ? known
            : call.Realm.Tournaments.GetResult(call.Realm)?.FindTeam(id)?.Name ?? "";
    }

    private static void SayRank(Call call, List<(long ID, long Points)> ranking)
    {
        call.Messages.Add(BracketList);
        call.Say("gtrank", GetRank(ranking, call.Realm, call.Hero));
    }

    private static void Preview(Call call)
    {
        SayRank(call, GetRanking(call.Realm));
        // After the end the level from the result counts, as in ClaimFinal, so the preview shows
        // what will be paid even if the hero has risen since.
        long level = call.Realm.Tournaments.GetResult(call.Realm)?.GetShare(call.Hero).Level ?? call.Hero.Level;
        call.Say("gtpreviewreward.s", string.Join(',', Brackets.Select((_, i) => $"{i + 1}:{DescribeFinal(level, i)}")));
    }

    /// <summary>
    /// The town reminds of a reward before anybody has asked for the ranking. Whoever waits for the end asks in the last second already.
    /// </summary>
    private static string? DescribeFinalRank(Realm realm, Hero hero) =>
        TournamentCalendar.At(realm.Now) is var calendar && realm.Now >= calendar.End && realm.Now <= calendar.LastClaim
            ? $"gtrank:{GetRank(GetRanking(realm), realm, hero)}"
            : null;

    /// <summary>How the guilds stand, or stood in the end.</summary>
    private static List<(long ID, long Points)> GetRanking(Realm realm) =>
        realm.Tournaments.GetResult(realm)?.GetRanking() ?? TournamentScores.Rank(realm, TournamentCalendar.At(realm.Now));

    private static int GetRank(List<(long ID, long Points)> ranking, Realm realm, Hero hero)
    {
        // A guild that is not in the ranking gives 0, which GetBracket takes for no reward.
        long own = realm.Tournaments.GetResult(realm)?.GetShare(hero).Guild ?? hero.GroupID;
        return ranking.FindIndex(guild => guild.ID == own) + 1;
    }

    /// <summary>-1 for places that bring nothing.</summary>
    private static int GetBracket(int rank)
    {
        // Grows to 1, 3, 10, 25 and 50 while FindIndex goes through the brackets in order. Place 4
        // is beyond 1 and 3 but within 10, so it gets bracket 2; place 51 gets -1. Places below 1
        // must be sorted out first, or 0 would count as the best.
        int last = 0;
        return rank < 1 ? -1 : Array.FindIndex(Brackets, guilds => rank <= (last += guilds));
    }

    /// <summary>What stands on the page of a guild until the next tournament begins.</summary>
    public static long GetPrizeOf(Realm realm, GuildRecord guild) => realm.Tournaments.GetResult(realm) is { } result
        && GetBracket(Array.IndexOf(result.Guilds, guild.GroupID) + 1) is >= 0 and var bracket && bracket < Prizes.Length
            ? (long)Prizes[bracket].Flag : 0;

    /// <summary>
    /// Skip and Take give one prize for brackets 0 to 2 and none for 3 and 4, so no index can run
    /// over the end of Prizes.
    /// </summary>
    private static string DescribeFinal(long level, int bracket) => Describe(
    [
        (GuildTournamentRewardType.Mushrooms, GetMushrooms(bracket)), (GuildTournamentRewardType.Gold, GetSilver(level, bracket)),
        (GuildTournamentRewardType.LuckyCoins, GetLuckyCoins(bracket)), .. Prizes.Skip(bracket).Take(1).Select(prize => (prize.Reward, 1L))
    ]);

    /// <summary>
    /// Each bracket brings half of the one before: 80, 40, 20, 10, 5. The lucky coins and the heaps
    /// of silver below are halved in the same way, and with five brackets none of them comes down
    /// to 0.
    /// </summary>
    private static int GetMushrooms(int bracket) => 80 >> bracket;
    private static int GetLuckyCoins(int bracket) => 160 >> bracket;
    private static long GetSilver(long level, int bracket) => (32 >> bracket) * RoundGold(Growth.SilverOfQuest(level));

    /// <summary>Every member has a share, also one who never went down.</summary>
    private static void ClaimFinal(Call call)
    {
        var (hero, own, calendar) = (call.Hero, call.Hero.Tournament, TournamentCalendar.At(call.Now));
        int bracket = GetBracket(GetRank(GetRanking(call.Realm), call.Realm, hero));
        // The flag that is added to Level below makes a second claim fail here.
        call.Need(calendar.IsClaiming(call.Now) && own.Level < GuildTournamentMember.ClaimFlag && bracket >= 0);
        if (call.Refusal != null || call.Realm.Tournaments.GetResult(call.Realm) is not { } result) return;
        // Adding the flag leaves Floor as it was, since that is the remainder. Since is lifted to
        // the start of this tournament because PassTime clears a record that is older; for a
        // member who never went down that would wipe out the flag, and he could claim again.
        long level = result.GetShare(hero).Level;
        (own.Level, own.LevelOfReward, own.Since) = (own.Level + GuildTournamentMember.ClaimFlag, level, Math.Max(own.Since, calendar.Start));
        hero.Gain(Resource.Mushrooms, GetMushrooms(bracket));
        hero.Gain(Resource.Silver, GetSilver(level, bracket));
        hero.Gain(Resource.LuckyCoins, GetLuckyCoins(bracket));
        call.Say("gtreward", DescribeFinal(level, bracket));
        if (bracket >= Prizes.Length) return;
        HandOverPrize(hero, bracket, call.Now + GuildTournament.PortraitRewardDuration * Day);
    }

    /// <summary>Each shines for its own time. The client shows the best.</summary>
    private static void HandOverPrize(Hero hero, int prize, long until)
    {
        // TournamentPrizeUntil is the latest end, and the array tells how much earlier each prize
        // ends. Moving the latest end must not move the others: with gold until 1000 and a new
        // silver until 1500, gold gets 0 + 500, and 1500 - 500 is still 1000. So this has to run
        // before TournamentPrizeUntil is overwritten.
        foreach (ref long earlier in hero.TournamentPrizeEndsEarlier.AsSpan()) earlier += until - hero.TournamentPrizeUntil;
        (hero.TournamentPrizeEndsEarlier[prize], hero.TournamentPrizeUntil) = (0, until);
        hero.SpecialFlags |= (long)Prizes[prize].Flag;
    }

    private static void TakeBackPrizes(Hero hero, long now)
    {
        if (hero.TournamentPrizeUntil == 0) return;
        foreach (var (i, prize) in Prizes.Index())
            if (hero.TournamentPrizeUntil - hero.TournamentPrizeEndsEarlier[i] <= now) hero.SpecialFlags &= ~(long)prize.Flag;
        // Only after the loop, which still reckons each end from this number.
        if (hero.TournamentPrizeUntil <= now) hero.TournamentPrizeUntil = 0;
    }
}
