/*
 * Turns a battle reply into one Battle with numbered fights. The "fightresult" message drives
 * everything: its handler fetches the battle by the instance ID of the response, then searches the
 * same response for rounds, headers, guilds and further players. Rounds are read in a pass of
 * their own before the headers, since adding the participants of a fight needs the winners. Both
 * passes reach a fight through GetFight, so they fill the same object.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>
/// A reply can tell of many fights at once. Its result starts the record of the battle; then come the rounds, then who met
/// whom, because that depends on who has won before.
/// </summary>
internal static class FightResponseHandler
{
    private const string Rounds = "fight";
    private const string Header = "fightheader";
    private const string Winner = "winnerid";

    /// <summary>
    /// The entries with null have no handler of their own; HandleBattle or AddRounds takes these
    /// messages from the response.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["fightresult"] = HandleBattle,
        ["fightgroups"] = null,
        ["fightadditionalplayers"] = null,
        ["fightversion"] = null,
    };

    /// <summary>One of the numbered messages that the result takes care of.</summary>
    public static bool IsPartOfBattle(string name) =>
        name.Contains(Rounds, StringComparison.Ordinal) || name.Contains(Winner, StringComparison.Ordinal);

    private static void HandleBattle(GameModel model, ADataType result, Response response)
    {
        var battle = model.Battles.GetBattle(response.InstanceID);
        model.Battles.CurrentBattleID = response.InstanceID;
        response.AddDirtyModel(model.Battles);
        (result as AComplexDataType)?.Handle(model, response);
        // Headers also start with "fight", but "header1" is no number, so TryGetNumber turns them
        // down here.
        foreach (var (name, rounds) in response.Messages)
            if (TryGetNumber(name, Rounds, out int number)) AddRounds(GetFight(battle, number), rounds, number, response);
        // This must stay a second loop: in a single one, a header could come before the rounds
        // that set the winner of an earlier fight.
        foreach (var (name, message) in response.Messages)
            if (message is fightersDataType fighters && TryGetNumber(name, Header, out int number)) AddFighters(battle, number, fighters);
        if (response.TryGetMessage("fightgroups", out var groups)) SetGuilds(battle, groups.AsList());
        if (response.TryGetMessage("fightadditionalplayers", out var others)) BattleParticipants.AddOthers(battle, others.AsList());
    }

    /// <summary>The first fight may go without its number.</summary>
    private static bool TryGetNumber(string name, string prefix, out int number)
    {
        // Holds for a name equal to the prefix. Otherwise TryParse overwrites it: "fight12" gives
        // 12, and a failed parse gives false. NumberStyles.None admits digits only, with no sign
        // or spaces.
        number = 1;
        return name == prefix || name.StartsWith(prefix, StringComparison.Ordinal)
            && int.TryParse(name.AsSpan(prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out number);
    }

    /// <summary>
    /// Numbers start at 1 and places at 0. The first access creates the fight, whichever message
    /// asks for it.
    /// </summary>
    private static Fight GetFight(Battle battle, int number) => battle[number - 1] ??= new Fight();

    private static void AddRounds(Fight fight, ADataType rounds, int number, Response response)
    {
        if (rounds.AsString() is not { } text) return;
        // The winner of fight 3 stands in "winnerid3". If that is no whole number, WinnerID stays
        // as it was.
        if (int.TryParse(response.GetContent($"{Winner}{number}"), NumberStyles.Integer, CultureInfo.InvariantCulture, out int winner))
            fight.WinnerID = winner;
        if (response.TryGetMessage("fightversion", out var version)) fight.FightVersion = (int)version.AsLong();
        fight.AddRounds(text);
    }

    private static void AddFighters(Battle battle, int number, fightersDataType fighters)
    {
        var fight = GetFight(battle, number);
        fighters.WriteTo(fight);
        // Participants need the fight before as well. For fight 1 the index is -1, which the
        // indexer of Battle has to accept.
        if (fighters.header != null) BattleParticipants.Add(battle, fight, battle[number - 2]);
    }

    private static void SetGuilds(Battle battle, string[] groups)
    {
        // The order is left ID, right ID, left name, right name. A list that is too short gives
        // null for the missing places, and names then become empty.
        battle.LeftGuildID = WireNumber.Whole(groups.ElementAtOrDefault(0));
        battle.RightGuildID = WireNumber.Whole(groups.ElementAtOrDefault(1));
        battle.LeftGuildName = groups.ElementAtOrDefault(2) ?? "";
        battle.RightGuildName = groups.ElementAtOrDefault(3) ?? "";
    }
}
