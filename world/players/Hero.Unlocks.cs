/*
 * Keeps unlocks as pairs of type and ID in one row of 400 numbers, and rewrites the whole row to
 * add or remove one.
 */
namespace VantorGames.World.Players;

/// <summary>Keys, eggs and other things that wait to be opened. The newest stands first, because a fight shows it.</summary>
internal sealed partial class Hero
{
    private const int MostUnlocks = 200;

    /// <summary>
    /// Reading ends at the first type of 0, so the pairs must stand without gaps.
    /// </summary>
    public IEnumerable<(UnlockType Type, long ID)> Unlocks =>
        Row("unlocks", 2 * MostUnlocks).Chunk(2).TakeWhile(pair => pair[0] > 0).Select(pair => ((UnlockType)pair[0], pair[1]));

    public void AddUnlock(UnlockType type, long id)
    {
        if (!Unlocks.Contains((type, id))) SetUnlocks([(type, id), .. Unlocks]);
    }

    public bool TryUseUnlock(UnlockType type, long id)
    {
        bool isThere = Unlocks.Contains((type, id));
        if (isThere) SetUnlocks([.. Unlocks.Where(unlock => unlock != (type, id))]);
        return isThere;
    }

    private void SetUnlocks((UnlockType Type, long ID)[] unlocks)
    {
        long[] row = Row("unlocks", 2 * MostUnlocks);
        // Without this a shorter list would leave old pairs behind it.
        Array.Clear(row);
        // Beyond 200 the oldest, at the end, fall away.
        foreach (var (i, unlock) in unlocks.Take(MostUnlocks).Index()) (row[2 * i], row[2 * i + 1]) = ((long)unlock.Type, unlock.ID);
    }
}
