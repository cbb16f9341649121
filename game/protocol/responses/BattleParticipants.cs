using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>The two rows of fighters beside a battle: whoever wins stays, whoever loses makes room for the next.</summary>
internal static class BattleParticipants
{
    public static void Add(Battle battle, Fight fight, Fight? last)
    {
        Add(battle.FightersLeft, fight.LeftCombatant, fight.RightCombatant, last?.LeftCombatant, hasLost: last is { HasRightWon: true });
        Add(battle.FightersRight, fight.RightCombatant, fight.LeftCombatant, last?.RightCombatant, hasLost: last is { HasRightWon: false });
    }

    /// <summary>Those on the winner's side who had nothing left to do.</summary>
    public static void AddOthers(Battle battle, string[] entries)
    {
        var side = battle.LastFight is { HasRightWon: true } ? battle.FightersRight : battle.FightersLeft;
        Fighter[] others = [.. entries.Where(entry => entry.Length > 0).Select(GetFighter)];
        // Some battles name the last fighter once more.
        bool repeatsLast = battle[0] is { Kind.RepeatsLastFighter: true } && others.Length > 0 && side.Count > 0 && IsSame(side[^1], others[0]);
        side.AddRange(repeatsLast ? others[1..] : others);
    }

    /// <param name="before">Who fought on this side in the fight before, if there was one.</param>
    private static void Add(List<Fighter> side, Combatant fighter, Combatant opponent, Combatant? before, bool hasLost)
    {
        bool stays = before != null && !hasLost && before.ID == fighter.ID && before.Portrait.Mouth == fighter.Portrait.Mouth
            && opponent.LifeStart >= opponent.LifeMax && fighter.LifeStart <= before.LifeStart;
        if (!stays) side.Add(GetFighter(fighter, isFirstRound: before == null || hasLost));
    }

    private static bool IsSame(Fighter one, Fighter other) => other.ID != 0 ? one.ID == other.ID : one.Name == other.Name;

    // The portrait of a monster tells which one it is, and its number out of how many.
    private static Fighter GetFighter(Combatant combatant, bool isFirstRound)
    {
        var face = combatant.Portrait;
        bool isMonster = face.Mouth < 0;
        return new Fighter
        {
            ID = isMonster ? -face.Mouth : (int)Math.Abs((long)(int)combatant.ID),
            Name = isMonster ? "" : combatant.Name,
            Number = face.Hair,
            Total = isMonster ? face.Brows : 0,
            IsFirstRound = isFirstRound,
        };
    }

    /// <summary>Reads "id_number_total", or a name.</summary>
    private static Fighter GetFighter(string entry)
    {
        string[] parts = entry.Split('_');
        bool hasID = int.TryParse(parts[0], NumberStyles.Integer, CultureInfo.InvariantCulture, out int id);
        return new Fighter
        {
            ID = hasID ? (int)Math.Abs((long)id) : 0,
            Name = hasID ? "" : entry,
            Number = (int)WireNumber.Whole(parts.ElementAtOrDefault(1)),
            Total = (int)WireNumber.Whole(parts.ElementAtOrDefault(2)),
            IsFirstRound = true,
            IsAdditional = true,
        };
    }
}
