namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The server counts the faces of a die from 1, the board from 0.</summary>
public static class DiceDataUtils
{
    public const int Sides = DiceThrows.Sides;

    private const int Dice = DiceGameComponent.MaxDiceCount;

    public static int[] ToLocalDiceData(long[] netData) => [.. netData.Take(Dice).Select(ToLocal)];

    /// <summary>What the dice show that were thrown again. A roll that lacks the kept ones gives no more than there is room for.</summary>
    public static int[] ToLocalDiceDataWithoutKept(long[] netData, int[] keptDice)
    {
        List<int> left = [.. keptDice];
        return [.. netData.Select(ToLocal).Where(die => !left.Remove(die)).Take(Dice - keptDice.Length)];
    }

    /// <summary>The first roll with 0 where a die is thrown again.</summary>
    public static long[] ToSecondDiceRollRequestData(long[] netDataFirstRoll, int[] keptDice)
    {
        List<int> left = [.. keptDice];
        return [.. netDataFirstRoll.Select(die => left.Remove(ToLocal(die)) ? die : 0)];
    }

    public static int[] GetRandomRiceData() => [.. Enumerable.Range(0, Dice).Select(_ => GameLoop.Current.Chance.Next(Sides))];

    private static int ToLocal(long die) => (int)Math.Clamp(die - 1, 0, Sides - 1);
}
