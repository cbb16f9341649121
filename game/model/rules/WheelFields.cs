using VantorGames.HarnockAndZindle.WheelModel;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The fields of the wheel of fortune, numbered from 0.</summary>
public static class WheelFields
{
    public const int Count = 10;
    public const int Fruit = 3;
    /// <summary>Stands for the same field when it is told which fruit it was.</summary>
    public const int KnownFruit = 21;
    /// <summary>The one with the larger heap of gold.</summary>
    public const int MuchGold = 4;

    private static readonly string[] Old =
        ["mushroom", "wood_small", "exp_large", "stones_small", "gold_large", "surprise", "wood_large", "exp_small", "stones_large", "gold_small"];

    /// <summary>The name of what lies on a field; empty for one that there is not.</summary>
    public static string GetPrize(int field, WheelType type) => (type, field) switch
    {
        (WheelType.Normal, _) => Old.ElementAtOrDefault(field) ?? "",
        (_, KnownFruit) => "petfoodnew",
        (_, 1) => "arcane",
        (WheelType.New, Fruit) => "petfood",
        (_, Fruit) => "petfoodnew",
        (_, 9) => "souls",
        _ => Old.ElementAtOrDefault(field) ?? ""
    };
}
