namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What costs the same for everybody.</summary>
public static class Prices
{
    /// <summary>In mushrooms.</summary>
    public const int GoldFrame = 1000;
    /// <summary>In lucky coins.</summary>
    public const int WheelTurn = 10;
}
