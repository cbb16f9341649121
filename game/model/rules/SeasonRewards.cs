namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the presents on the way of a season are worth.</summary>
public static class SeasonRewards
{
    /// <param name="factor">The present's own number.</param>
    public static long GetSilver(long level, int factor) => (long)Math.Ceiling(PriceCalculations.GoldCurve(level) * 3.0 / 5 * factor);
}
