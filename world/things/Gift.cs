/*
 * Adds a resource to the hero and has the client show it as a reward; Tell alone only announces
 * what was handed over in another way.
 */
namespace VantorGames.World.Players;

/// <summary>Something that is handed over with a celebration.</summary>
/// <param name="Amount">Of <see cref="Resource.Fruit"/>: so many of each kind.</param>
internal readonly record struct Gift(Resource Resource, long Amount)
{
    private const int Fruits = 5;

    /// <summary>
    /// Give looks up its resource here, and the lookup throws for one without an entry.
    /// </summary>
    private static readonly Dictionary<Resource, RewardType> Types = new()
    {
        [Resource.HourGlasses] = RewardType.Hourglasses, [Resource.LuckyCoins] = RewardType.LuckyCoins, [Resource.Mushrooms] = RewardType.Mushrooms,
        [Resource.Silver] = RewardType.Gold, [Resource.Fruit] = RewardType.PetFruitBasket,
    };

    public void Give(Call call, RewardSource source)
    {
        // The kinds of fruit follow one another from Resource.Fruit, so an Amount of 5 brings 25
        // fruits, while the client is told 5.
        for (int kind = 0; kind < (Resource == Resource.Fruit ? Fruits : 1); kind++) call.Hero.Gain(Resource + kind, Amount);
        Tell(call, source, Types[Resource], Amount);
    }

    public static void Tell(Call call, RewardSource source, RewardType type, long amount) =>
        call.Say("reward", $"{(int)source}/{(int)type}/{amount}");
}
