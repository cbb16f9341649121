namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What a quest pays beyond what its offer was made with.</summary>
public static class QuestPay
{
    private const float EnchantedFactor = 1.1f;

    /// <summary>An enchanted ring adds a tenth to the gold, and an enchanted helmet to the experience.</summary>
    public static long Enchant(long amount, bool isEnchanted) =>
        isEnchanted ? (long)MathF.Round(amount * EnchantedFactor, MidpointRounding.AwayFromZero) : amount;
}
