namespace VantorGames.World.Players;

internal enum GiftSource { Unknown = 0, RewardTrack = 2 }

/// <summary>Something that is handed over with a celebration.</summary>
/// <param name="Amount">Of <see cref="Resource.Fruit"/>: so many of each kind.</param>
internal readonly record struct Gift(Resource Resource, long Amount)
{
    public const int PetEgg = 13;

    private const int Fruits = 5;

    // The numbers by which the client knows them.
    private static readonly Dictionary<Resource, int> Types = new()
    {
        [Resource.HourGlasses] = 1, [Resource.LuckyCoins] = 3, [Resource.Mushrooms] = 4, [Resource.Silver] = 5, [Resource.Fruit] = 12,
    };

    public void Give(Call call, GiftSource source)
    {
        for (int kind = 0; kind < (Resource == Resource.Fruit ? Fruits : 1); kind++) call.Hero.Gain(Resource + kind, Amount);
        Tell(call, source, Types[Resource], Amount);
    }

    public static void Tell(Call call, GiftSource source, int type, long amount) => call.Say("reward", $"{(int)source}/{type}/{amount}");
}
