/*
 * Keeps the guild tournament in the model up to date: the own state, rewards, brackets, members
 * and ranking. Each message name in the table leads to a handler, and most of them write to the
 * one GuildTournament object; ranks go to the ranking model instead. Handlers wrapped by Changes,
 * and some others, also mark what they wrote as dirty on the response. Bracket rewards can be
 * stored only once the bracket list is there, because they are looked up by bracket number.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class GroupTournamentResponseHandler
{
    /// <summary>
    /// GetDailyReward turns down a message with fewer numbers than this.
    /// </summary>
    private const int DailyRewardValues = 10;
    /// <summary>More guilds than a world has. The client counts through all of them.</summary>
    private const int MostRanks = 100_000;

    public static MessageTable Messages { get; } = new()
    {
        ["gttime"] = (model, times, _) =>
        {
            // Four numbers are needed, or all the times stay as they were.
            if (times.AsLongArray() is not [var start, var end, var type, var claim, ..]) return;
            var tournament = model.GuildTournament;
            (tournament.StartTime, tournament.EndTime, tournament.Type, tournament.ClaimTime) = (start, end, (GuildTournamentType)type, claim);
        },
        ["gtsave"] = SetSave,
        ["gtmonster"] = SetMonster,
        ["gtmonsterreward"] = (model, _, response) => SetRewards(model.GuildTournament.MonsterRewards, response.GetContent("gtmonsterreward")),
        ["gtreward"] = (model, _, response) => SetRewards(model.GuildTournament.ReceivedRewards, response.GetContent("gtreward")),
        ["gtpreviewreward"] = SetBracketRewards,
        ["gtinternal"] = SetMembers,
        ["gtranking"] = AddRanks,
        ["gtrankingmax"] = (model, max, response) =>
        {
            (model.Ranking.GuildTournament.MaxRank, model.Ranking.GuildTournament.HasForeignSize) = (max.AsLong(), false);
            response.AddDirtyModel(model.Ranking.GuildTournament);
        },
        ["gtbracketlist"] = SetBrackets,
        ["gtrank"] = (model, rank, _) => model.GuildTournament.Rank = rank.AsLong(),
        ["gtchest"] = (model, message, _) =>
        {
            // Points and type come in pairs, and an incomplete last pair is dropped. The two
            // arrays below therefore have equal length and belong together by index: [100, 1, 250,
            // 2] gives points [100, 250] and types [1, 2].
            long[][] chests = [.. (message.AsLongArray() ?? []).Chunk(2).Where(chest => chest.Length == 2)];
            model.GuildTournament.ChestRequiredPoints = [.. chests.Select(chest => chest[0])];
            model.GuildTournament.ChestType = [.. chests.Select(chest => (int)chest[1])];
        },
        ["gtdailyreward"] = Changes((tournament, reward) =>
        {
            tournament.DailyReward = GetDailyReward(reward);
            tournament.DailyRewardLevel = (int)tournament.DailyReward.EndLevel;
        }),
        ["gtdailyrewardnext"] = Changes((tournament, reward) =>
        {
            tournament.DailyRewardNext = GetDailyReward(reward);
            tournament.DailyRewardNextLevel = (int)tournament.DailyRewardNext.EndLevel;
        }),
        ["gtdailyrewardyesterday"] = Changes((tournament, reward) => tournament.DailyRewardYesterday = GetDailyReward(reward)),
        ["gtdailyrewardclaimed"] = Changes((tournament, reward) => tournament.DailyRewardClaimed = GetDailyReward(reward)),
        ["gtbonus"] = Changes((tournament, bonus) =>
        {
            // A message that is too short keeps the old bonus, but Changes marks the tournament as
            // dirty all the same.
            if (bonus.AsLongArray() is [var type, var power, ..])
                (tournament.BonusEffectType, tournament.BonusEffectPower) = ((GuildTournamentSnackType)type, (int)power);
        }),
        ["gtdailypoints"] = Changes((tournament, points) =>
        {
            int now = (int)points.AsLong();
            // Only a rise moves the old points to the previous ones. From 300 to 450 the previous
            // value becomes 300; if 0 comes next, it stays 300 while the current value drops to 0.
            if (now > tournament.DailyGroupPoints) tournament.DailyGroupPointsPrevious = tournament.DailyGroupPoints;
            tournament.DailyGroupPoints = now;
        }),
    };

    /// <summary>
    /// Wraps a writer that needs only the tournament and the message, and marks the tournament as
    /// dirty after it has run.
    /// </summary>
    private static MessageHandler Changes(Action<GuildTournament, ADataType> write) => (model, message, response) =>
    {
        write(model.GuildTournament, message);
        response.AddDirtyModel(model.GuildTournament);
    };

    private static void SetSave(GameModel model, ADataType message, Response response)
    {
        // Older worlds tell nothing of single days.
        if (message.AsLongArray() is not { Length: >= 27 and var length } numbers) return;
        // Fills a short message with zeros up to the size of TournamentSave. The variable length
        // keeps the count that really came, which the checks further down rely on.
        Array.Resize(ref numbers, Math.Max(length, TournamentSave.Size));
        var (tournament, save) = (model.GuildTournament, new TournamentSave(numbers));
        (tournament.Tickets, tournament.NextTicketDate, tournament.NextResetDate) = (save.Tickets, save.NextTicket, save.NextFall);
        // The level also carries whether the final reward has been claimed: ClaimFlag + 7 means
        // claimed at level 7, a plain 7 means not claimed. The flag has to be taken off before the
        // level is stored.
        tournament.IsFinalRewardClaimed = save.Level >= GuildTournamentMember.ClaimFlag;
        tournament.Level = tournament.IsFinalRewardClaimed ? save.Level - GuildTournamentMember.ClaimFlag : save.Level;
        (tournament.Points, tournament.StartContributingDate, tournament.FinalRewardPlayerLevel) = (save.Points, save.Since, save.LevelOfReward);
        // The offers are built anew each time, so without this they would pile up with every
        // message.
        tournament.SnackPurchaseData.Clear();
        for (int i = 0; i < TournamentSave.Offers; i++)
        {
            var (type, rarity, cost, amount, power) = save[i];
            tournament.SnackPurchaseData.Add(new(GetSnack((type, rarity, amount, power)), Cost: cost));
        }
        tournament.ActiveSnack = GetSnack(save.Eaten);
        // With 27 to 30 numbers the values of today and yesterday would only be the zeros filled
        // in above, so the model keeps what it has.
        if (length >= 31)
        {
            (tournament.PointsToday, tournament.ClaimedDailyRewardLevel) = (save.PointsToday, (int)save.ClaimedToday);
            (tournament.PointsYesterday, tournament.LevelStartToday) = (save.PointsYesterday, save.LevelAtDawn);
        }
        // This value is one number further on than those above, so it has a check of its own.
        if (length >= 32) tournament.ClaimedDailyRewardLevelYesterday = (int)save.ClaimedYesterday;
        response.AddDirtyModel(tournament);
    }

    private static GuildTournamentSnack GetSnack((long Type, long Rarity, long Amount, long Power) snack) =>
        new((GuildTournamentSnackType)snack.Type, (GuildTournamentSnackRarity)snack.Rarity, snack.Amount, snack.Power);

    /// <summary>
    /// Too few numbers give the default, which replaces an earlier reward.
    /// </summary>
    private static GuildTournamentDailyReward GetDailyReward(ADataType message) =>
        message.AsLongArray() is { Length: >= DailyRewardValues } values ? new GuildTournamentDailyReward(values) : default;

    private static void SetMonster(GameModel model, ADataType message, Response response)
    {
        // Face and level are required. The element is optional, and without it the model keeps the
        // element it had.
        if (message.AsLongArray() is not [var face, var level, .. var element]) return;
        (model.GuildTournament.NextMonsterFace, model.GuildTournament.NextMonsterLevel) = (face, level);
        if (element.Length > 0) model.GuildTournament.NextMonsterElementalType = (ElementalType)element[0];
    }

    /// <summary>Reads "type/kind of amount/amount" again and again.</summary>
    private static void SetRewards(List<GuildTournamentReward> rewards, string content)
    {
        // Clearing comes first, so empty content, or content without one complete reward, leaves
        // the list empty.
        rewards.Clear();
        foreach (long[] reward in WireNumber.List(content, WireNumber.Whole).Chunk(3))
        {
            // An incomplete group of three at the end is skipped.
            if (reward is not [var type, var amountType, var amount]) continue;
            // Type 0 is logged and left out; other types are cast without a check.
            if (type == 0) Log.Warning($"received unexpected/unknown reward type {type}");
            else rewards.Add(new((GuildTournamentRewardType)type, (GuildTournamentAmountType)amountType, amount));
        }
    }

    /// <summary>What a bracket brings is told on request only, so one that is told again keeps it.</summary>
    private static void SetBrackets(GameModel model, ADataType message, Response response)
    {
        var brackets = model.GuildTournament.Brackets;
        // The copy is needed because the list is cleared next, while the old brackets are still
        // searched below.
        var known = brackets.ToArray();
        brackets.Clear();
        int rank = 0;
        foreach (long size in message.AsLongArray() ?? [])
        {
            // Sizes that are not positive or would pass MostRanks are skipped and use up no
            // bracket number. Subtracting from the limit, rather than adding to the rank, keeps a
            // huge size from overflowing.
            if (size <= 0 || size > MostRanks - rank) continue;
            // A bracket starts right after the end of the last one. Sizes [10, 0, 20] give bracket
            // 1 with ranks 1 to 10 and bracket 2 with ranks 11 to 30, so the highest rank is 30.
            var (number, start, end) = (brackets.Count + 1, rank + 1, rank + (int)size);
            // The old object, with its rewards, is used again only if number, start and end are
            // all equal. When one size changes, the brackets after it shift and start without
            // rewards.
            brackets.Add(Array.Find(known, bracket => (bracket.Number, bracket.RankStart, bracket.RankEnd) == (number, start, end))
                ?? new GuildTournamentBracket(number, start, end));
            rank = end;
        }
        model.GuildTournament.HighestBracketRank = rank;
    }

    /// <summary>Reads "bracket:rewards", separated by commas.</summary>
    private static void SetBracketRewards(GameModel model, ADataType message, Response response)
    {
        var brackets = model.GuildTournament.Brackets;
        // "2:1/1/50" gives bracket 2 one reward. Entries without a colon or with an unknown
        // bracket number are passed over, and brackets not named keep their rewards.
        foreach (string entry in response.GetContent("gtpreviewreward").Split(','))
            if (entry.Split(':', 2) is [var number, var rewards]
                && brackets.Find(bracket => bracket.Number == WireNumber.Whole(number)) is { } bracket)
                SetRewards(bracket.Rewards, rewards);
    }

    private static void SetMembers(GameModel model, ADataType message, Response response)
    {
        // An entry needs three parts. Without a fourth the name is "#" and the first number, and
        // the five values after the name count as 0 unless all of them are there. The second
        // number sorts the members, highest first.
        var members = from entry in message.AsEntries()
                      where entry.Length >= 3
                      let numbers = entry.Select(part => WireNumber.Whole(part)).ToArray()
                      let more = numbers.Length >= 9 ? numbers[4..9] : new long[5]
                      let name = entry.Length > 3 ? entry[3] : $"#{numbers[0]}"
                      orderby numbers[1] descending
                      select new GuildTournamentMember(numbers[0], numbers[1], numbers[2], name, more[0], more[1], more[2], more[3], more[4]);
        model.GuildTournament.OwnGuildMembers.Clear();
        // The query runs only now, after the clearing, which works because it reads from the
        // message and not from the list.
        model.GuildTournament.OwnGuildMembers.AddRange(members);
    }

    private static void AddRanks(GameModel model, ADataType message, Response response)
    {
        // Nothing is cleared here; ranks are handed over one by one, and entries with fewer than
        // three parts are skipped.
        foreach (string[] entry in message.AsEntries())
            if (entry is [var rank, var guild, var points, ..])
                model.Ranking.GuildTournament.AddRank(
                    new GuildTournamentRank(WireNumber.Whole(rank), guild, (int)WireNumber.Whole(points), response.GetTimeStamp(model)));
    }
}
