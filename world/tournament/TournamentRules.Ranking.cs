namespace VantorGames.World.Tournament;

/// <summary>How the guilds stand, and what their places bring in the end.</summary>
internal static partial class TournamentRules
{
    // How many guilds share each final reward.
    private static readonly int[] Brackets = [1, 2, 7, 15, 25];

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
        var rows = from id in call.Guild.Members
                   let points = TournamentScores.Of(call.Realm, id, calendar)
                   let hero = call.Realm.Heroes.GetValueOrDefault(id)
                   let own = hero?.Tournament
                   let floor = own?.Level ?? Math.Min(GuildTournament.MaxLevels, points / 6 + 1)
                   let best = own?.BestLevel ?? floor
                   let locked = TournamentScores.IsLocked(Crowd.GetNumber(id)) ? $"1,{calendar.End}" : "0,0"
                   select $"{id},{points},{hero?.NewInGuildUntil ?? 0},{call.Realm.GetName(id).EscapeString()},{call.Realm.Meet(id)?.Level ?? 0},"
                       + $"{best},{floor},{locked}";
        call.Say("gtinternal.s", string.Join(';', rows));
        SayRank(call, TournamentScores.Rank(call.Realm, calendar));
    }

    private static void ListGuilds(Call call)
    {
        var ranking = TournamentScores.Rank(call.Realm, TournamentCalendar.At(call.Now));
        string name = call.Text(1);
        long rank = name.Length > 0
            ? ranking.FindIndex(guild => call.Realm.Guilds.IsCalled(guild.ID, name)) + 1
            : Math.Max(1, call.Amount(0));
        long first = rank - call.Number(2, 0, 50), last = rank + call.Number(3, 0, 50);
        var rows = from entry in ranking.Index()
                   where rank > 0 && entry.Index + 1 >= first && entry.Index + 1 <= last
                   select $"{entry.Index + 1},{call.Realm.Guilds.GetName(entry.Item.ID).EscapeString()},{entry.Item.Points}";
        call.Say("gtranking.s", string.Join(';', rows));
        call.Say("gtrankingmax", ranking.Count);
        SayRank(call, ranking);
    }

    private static void SayRank(Call call, List<(long ID, long Points)> ranking)
    {
        call.Say("gtbracketlist", string.Join('/', Brackets));
        call.Say("gtrank", GetRank(ranking, call.Hero));
    }

    private static void Preview(Call call)
    {
        SayRank(call, TournamentScores.Rank(call.Realm, TournamentCalendar.At(call.Now)));
        call.Say("gtpreviewreward.s", string.Join(',', Brackets.Select((_, i) => $"{i + 1}:{DescribeFinal(call.Hero, i)}")));
    }

    /// <summary>The town reminds of a reward before anybody has asked for the ranking.</summary>
    private static string? DescribeFinalRank(Realm realm, Hero hero) =>
        TournamentCalendar.At(realm.Now) is var calendar && calendar.IsClaiming(realm.Now)
        ? $"gtbracketlist:{string.Join('/', Brackets)}&gtrank:{GetRank(TournamentScores.Rank(realm, calendar), hero)}"
        : null;

    private static int GetRank(List<(long ID, long Points)> ranking, Hero hero) => ranking.FindIndex(guild => guild.ID == hero.GroupID) + 1;

    private static string DescribeFinal(Hero hero, int bracket) => Describe(
    [
        (GuildTournamentRewardType.Mushrooms, GetMushrooms(bracket)), (GuildTournamentRewardType.Gold, GetSilver(hero, bracket)),
        (GuildTournamentRewardType.LuckyCoins, GetLuckyCoins(bracket)), .. Prizes.Skip(bracket).Take(1).Select(prize => (prize.Reward, 1L))
    ]);

    private static int GetMushrooms(int bracket) => 80 >> bracket;
    private static int GetLuckyCoins(int bracket) => 160 >> bracket;
    private static long GetSilver(Hero hero, int bracket) => (32 >> bracket) * RoundGold(Growth.SilverOfQuest(hero.Level));

    /// <summary>Every member has a share, also one who never went down.</summary>
    private static void ClaimFinal(Call call)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        var calendar = TournamentCalendar.At(call.Now);
        int rank = GetRank(TournamentScores.Rank(call.Realm, calendar), hero), bracket = 0;
        call.Need(calendar.IsClaiming(call.Now) && own.Level < GuildTournamentMember.ClaimFlag && rank >= 1 && rank <= Brackets.Sum());
        if (call.Refusal != null) return;
        for (int last = Brackets[0]; rank > last; last += Brackets[bracket]) bracket++;
        (own.Level, own.LevelOfReward, own.Since) = (own.Level + GuildTournamentMember.ClaimFlag, hero.Level, Math.Max(own.Since, calendar.Start));
        hero.Gain(Resource.Mushrooms, GetMushrooms(bracket));
        hero.Gain(Resource.Silver, GetSilver(hero, bracket));
        hero.Gain(Resource.LuckyCoins, GetLuckyCoins(bracket));
        call.Say("gtreward", DescribeFinal(hero, bracket));
        if (bracket >= Prizes.Length) return;
        hero.SpecialFlags = WithPrize(hero.SpecialFlags, bracket);
        hero.TournamentPrizeUntil = call.Now + GuildTournament.PortraitRewardDuration * Day;
        call.Guild.SpecialFlags = WithPrize(call.Guild.SpecialFlags, bracket);
    }

    private static long WithPrize(long flags, int bracket) => WithoutPrize(flags) | (long)Prizes[bracket].Flag;
    private static long WithoutPrize(long flags) => flags & ~Prizes.Sum(prize => (long)prize.Flag);
}
