namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the slots of a thing raise: 1 to 5 are the attributes in their order, and runes lie above 30.</summary>
public static class AttributeCodes
{
    public const int All = 6;
}
