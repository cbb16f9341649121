/*
 * Takes the stake first and then gives back double or nothing, with both requests going through
 * Bet in their own resource and under their own answer.
 */
namespace VantorGames.World.Features;

/// <summary>The shell game: a bet on one of three cups.</summary>
internal static class GambleRules
{
    private const int Cups = 3;

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerGambleGold"] = call => Bet(call, Resource.Silver, "gamblegoldvalue"),
        ["PlayerGambleCoins"] = BetMushrooms,
    };

    private static void BetMushrooms(Call call)
    {
        call.Need(call.Hero.MushroomsBought > 0, "you cannot gamble for coins until your first payment");
        Bet(call, Resource.Mushrooms, "gamblecoinvalue");
    }

    private static void Bet(Call call, Resource resource, string answer)
    {
        long stake = call.Amount(0);
        call.Need(stake > 0);
        call.Pay(resource, stake);
        // One draw in three wins. A stake of 90 brings 180 or 0, so on average 60 come back.
        long back = call.Chance.Next(Cups) == 0 ? 2 * stake : 0;
        call.Hero.Gain(resource, back);
        if (back > 0) AchievementRules.Advance(call.Hero, AchievementType.PLAYER);
        call.Say(answer, back);
    }
}
