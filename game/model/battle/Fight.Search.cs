/*
 * Finds rounds before or after a given index in Rounds, by position, by a condition, or by
 * attacker and attack. Each search walks away from the given round without testing it and stops at
 * the first match, so the nearest one wins. Null means that nothing was found.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The replay looks back and ahead from the round that it shows.</summary>
public sealed partial class Fight
{
    /// <summary>
    /// AttackType.None has the same number, so a search for it matches any attack as well.
    /// </summary>
    private const int AnyAttack = -1;

    public FightRound? GetPreviousRound(int roundNumber) => Rounds.ElementAtOrDefault(roundNumber - 1);
    public FightRound? GetNextRound(int roundNumber) => Rounds.ElementAtOrDefault(roundNumber + 1);

    public FightRound? GetPrevRound(int roundNumber, Func<FightRound, bool> condition)
    {
        // A number past the end counts as the last round: with 5 rounds, 9 becomes 4 and the
        // search starts at 3.
        for (int i = Math.Min(roundNumber, Rounds.Length - 1) - 1; i >= 0; i--)
            if (condition(Rounds[i])) return Rounds[i];
        return null;
    }

    public FightRound? GetNextRound(int roundNumber, Func<FightRound, bool> condition)
    {
        for (int i = Math.Max(0, roundNumber) + 1; i < Rounds.Length; i++)
            if (condition(Rounds[i])) return Rounds[i];
        return null;
    }

    /// <param name="attack">The number of an attack, or -1 for any.</param>
    /// <param name="maxRoundDelta">How many rounds to look at; 0 for all.</param>
    public FightRound? GetPrevRoundOfAttacker(int roundNumber, long attackerID, int attack, int maxRoundDelta)
    {
        int start = Math.Min(roundNumber, Rounds.Length - 1);
        // From round 6 with a delta of 2, end is 4, so rounds 5 and 4 are tested.
        int end = maxRoundDelta > 0 ? Math.Max(0, start - maxRoundDelta) : 0;
        for (int i = start - 1; i >= end; i--)
            if (IsAttack(Rounds[i], attackerID, attack)) return Rounds[i];
        return null;
    }

    /// <inheritdoc cref="GetPrevRoundOfAttacker"/>
    public FightRound? GetNextRoundOfAttacker(int roundNumber, long attackerID, int attack, int maxRoundDelta)
    {
        int start = Math.Max(0, roundNumber);
        int end = maxRoundDelta > 0 ? Math.Min(Rounds.Length - 1, start + maxRoundDelta) : Rounds.Length - 1;
        for (int i = start + 1; i <= end; i++)
            if (IsAttack(Rounds[i], attackerID, attack)) return Rounds[i];
        return null;
    }

    private static bool IsAttack(FightRound round, long attackerID, int attack) =>
        round.AttackerID == attackerID && (attack == AnyAttack || (int)round.AttackType == attack);
}
