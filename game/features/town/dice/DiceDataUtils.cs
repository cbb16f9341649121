namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What five dice are worth, and which of them are thrown again.</summary>
public static class DiceDataUtils
{
    public const int Dice = 5, Sides = 6;
    private const int Needed = 3;

    /// <summary>The side that enough dice show, and how many show it; (0, 0) when the throw wins nothing.</summary>
    public static (int Side, int Count) Read(long[] roll)
    {
        for (int side = 1; side <= Sides; side++)
            if (roll.Count(die => die == side) is var count and >= Needed) return (side, count);
        return default;
    }

    /// <summary>The first roll with nothing where a die is thrown again.</summary>
    public static long[] ToSecondDiceRollRequestData(long[] firstRoll, long[] kept)
    {
        List<long> left = [.. kept];
        return [.. firstRoll.Select(die => left.Remove(die) ? die : 0)];
    }

    /// <summary>What the dice show that were thrown again.</summary>
    public static long[] ToDiceDataWithoutKept(long[] roll, long[] kept)
    {
        List<long> left = [.. kept];
        return [.. roll.Where(die => !left.Remove(die)).Take(Dice - kept.Length)];
    }
}
