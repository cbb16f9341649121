namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>A mount of the stables.</summary>
/// <param name="TravelDurationModfier">The change of the time that quests take, in percent.</param>
/// <param name="PriceCoins">0 for none.</param>
/// <param name="HasEnvironmentReward">Whoever buys it gets a reward in coins on top.</param>
public sealed record Mount(
    MountType Type, Attitude Attitude, int TravelDurationModfier, int PriceCoins, int PriceMushrooms, bool HasEnvironmentReward);

public static class MountData
{
    private static readonly Mount[] Mounts = [.. Stable(Attitude.Good), .. Stable(Attitude.Evil)];

    public static Mount? GetMount(MountType type, Attitude attitude) => Array.Find(Mounts, mount => mount.Type == type && mount.Attitude == attitude);

    // Good and evil riders pay the same for different animals.
    private static Mount[] Stable(Attitude attitude) =>
    [
        new(MountType.Cow, attitude, -10, 100, 0, false),
        new(MountType.Horse, attitude, -20, 500, 0, false),
        new(MountType.Tiger, attitude, -30, 1000, 1, false),
        new(MountType.GriffinDragon, attitude, -50, 0, 25, true),
    ];
}
