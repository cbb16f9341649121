namespace VantorGames.World.Players;

/// <summary>A hall of fame: the heroes of the world among everybody else, by their honour.</summary>
/// <param name="block">So many neighbours of the crowd change places every day.</param>
/// <param name="opensAt">The level from which on the crowd takes part.</param>
/// <param name="getHonor">0 for whoever does not take part.</param>
internal sealed class Standings(int block, int opensAt, Func<Hero, long> getHonor)
{
    private readonly int[] _order = Mix(block);
    /// <summary>So many of the crowd, in whole blocks.</summary>
    public int CrowdCount { get; } = opensAt > 1 ? (Crowd.FindLevel(opensAt - 1) - 1) / block * block : Crowd.Count;

    /// <summary>As much as the last of the crowd has. Whoever is in it has no less.</summary>
    public long LeastHonor => CrowdCount < Crowd.Count ? Crowd.GetHonor(CrowdCount) : 1;

    public long GetHonor(Hero hero) => getHonor(hero);

    public long GetRank(Hero hero, Realm realm) =>
        GetAhead(getHonor(hero)) + 1 + realm.Heroes.Values.Count(other => other.PlayerID != hero.PlayerID && IsAhead(other, hero));

    /// <summary>How many are in it.</summary>
    public long GetLength(Realm realm) => CrowdCount + realm.Heroes.Values.Count(hero => getHonor(hero) > 0);

    /// <summary>Whoever has these ranks: a hero, or a number of the crowd.</summary>
    public IEnumerable<(long Rank, Hero? Hero, int Number)> GetWindow(Realm realm, long first, long last)
    {
        var heroes = realm.Heroes.Values.Where(hero => getHonor(hero) > 0).Select(hero => (Hero: hero, Rank: GetRank(hero, realm))).ToArray();
        for (long rank = Math.Max(1, first); rank <= Math.Min(last, CrowdCount + heroes.Length); rank++)
        {
            if (Array.Find(heroes, hero => hero.Rank == rank).Hero is { } found) yield return (rank, found, 0);
            else yield return (rank, null, Swap((int)rank - heroes.Count(hero => hero.Rank < rank), realm));
        }
    }

    /// <summary>0 for whoever is not in it.</summary>
    public long GetCrowdRank(int number, Realm realm)
    {
        if (number > CrowdCount) return 0;
        int place = Swap(number, realm);
        return place + realm.Heroes.Values.Count(hero => getHonor(hero) > Crowd.GetHonor(place));
    }

    public long GetCrowdHonor(int number, Realm realm) => Crowd.GetHonor(Swap(number, realm));

    private bool IsAhead(Hero other, Hero hero) =>
        getHonor(other) > getHonor(hero) || (getHonor(other) == getHonor(hero) && other.PlayerID < hero.PlayerID);

    /// <summary>How many of the crowd have at least so much honour.</summary>
    private int GetAhead(long honor)
    {
        int ahead = 0;
        for (int step = 4096; step > 0; step /= 2)
            if (ahead + step <= CrowdCount && Crowd.GetHonor(ahead + step) >= honor) ahead += step;
        return ahead;
    }

    /// <summary>Who has a place, and which place somebody has: they are mirrored, so the way back is the same.</summary>
    private int Swap(int number, Realm realm)
    {
        var (before, place) = Math.DivRem(number - 1, block);
        return before * block + _order[(realm.Now / Day + block - Array.IndexOf(_order, place)) % block] + 1;
    }

    /// <summary>The names of the crowd follow the alphabet by turns, and nobody should read it down the hall.</summary>
    private static int[] Mix(int block)
    {
        int[] order = [.. Enumerable.Range(0, block)];
        new Random(block).Shuffle(order);
        return order;
    }
}
