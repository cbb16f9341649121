namespace VantorGames.World.Fights;

/// <summary>The honour that a fight is about.</summary>
internal static class Stakes
{
    private const int OfEquals = 10;
    /// <summary>One part of so many of what lies between two heroes changes hands.</summary>
    private const int PartOfLead = 10;

    /// <summary>
    /// What a fight brings a hero, or takes from him. The better the other one is, the more there is to win and the less to lose, so that after
    /// some weeks everybody stands among his equals.
    /// </summary>
    public static long Settle(Realm realm, Standings hall, Hero hero, Hero other, bool won)
    {
        long own = hall.GetHonor(hero);
        long his = Crowd.GetNumber(other.PlayerID) is > 0 and var number ? hall.GetCrowdHonor(number, realm) : hall.GetHonor(other);
        long stake = Get(own, his, won, OfEquals, PartOfLead);
        // Whoever has no honour at all is in no hall.
        return Math.Max(Math.Clamp(own, 1, hall.LeastHonor), won ? own + stake : own - stake) - own;
    }

    /// <param name="partOfLead">One part of so many of what lies between the two changes hands beside the stake of equals.</param>
    public static long Get(long own, long his, bool won, int ofEquals, int partOfLead) =>
        Math.Max(1, ofEquals + (his - own) / partOfLead * (won ? 1 : -1));
}
