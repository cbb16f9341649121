namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The fields of the wheel of fortune, numbered from 0.</summary>
public static class WheelFields
{
    public const int Count = 10;
    public const int Fruit = 3;
    /// <summary>Stands for the same field when it is told which fruit it was.</summary>
    public const int KnownFruit = 21;
}
