using VantorGames.HarnockAndZindle.StableModel;

namespace VantorGames.World.Features;

/// <summary>Mounts, which make quests shorter.</summary>
internal static class StableRules
{
    private const int Best = (int)MountType.GriffinDragon;

    public static RequestTable Requests { get; } = new() { ["PlayerMountBuy"] = Buy };

    /// <summary>The part of every way that the mount saves, in percent.</summary>
    public static int GetSpeed(Hero hero, long now) => hero.Mount > 0 && hero.MountDurationTo > now ? -Find(hero.Mount).TravelDurationModfier : 0;

    /// <summary>A mount whose time is up goes home. Its date stays for this session, because by that the client tells the player.</summary>
    public static void PassTime(Hero hero, long now)
    {
        if (hero.MountDurationTo > 0 && hero.MountDurationTo <= now) hero.Mount = 0;
    }

    /// <summary>Of a mount that went home in an earlier session the player has heard already.</summary>
    public static void BeginSession(Hero hero)
    {
        if (hero.Mount == 0) hero.MountDurationTo = 0;
    }

    public static void LendBest(Hero hero, long now, int days) => Lend(hero, Find(Best), now, days);

    private static void Buy(Call call)
    {
        var hero = call.Hero;
        var mount = Find(call.Number(0, 1, Best));
        call.Need(GetSpeed(hero, call.Now) <= -mount.TravelDurationModfier);
        call.Pay(Resource.Silver, mount.PriceCoins);
        call.Pay(Resource.Mushrooms, mount.PriceMushrooms);
        if (mount.HasEnvironmentReward) hero.Gain(Resource.Silver, Mounts.GetPresent((int)hero.Level));
        Lend(hero, mount, call.Now, Mounts.LeaseDays);
    }

    /// <summary>
    /// The same mount once more stays longer. The day of the hire does not count, so that the client, which tells full days, begins with all.
    /// </summary>
    private static void Lend(Hero hero, Mount mount, long now, int days)
    {
        long start = hero.Mount == (long)mount.Type ? Math.Max(now, hero.MountDurationTo) : Days.GetEnd(now);
        hero.MountDurationTo = start + (long)days * Day;
        hero.Mount = (long)mount.Type;
    }

    // Good and evil mounts are equally fast.
    private static Mount Find(long type) => MountData.GetMount((MountType)type, Attitude.Good)!;
}
