namespace VantorGames.World.Players;

/// <summary>A hero as others see him.</summary>
internal sealed class LookAtRecord : Record<playerlookatDataType>
{
    // The first attack of a day takes so much, and each later one a part of that before. The neighbours have been warned.
    private const double FirstLoot = 0.25, LaterLoot = 0.8;

    public LookAtRecord(Hero hero, Hero viewer) : base(new long[Size])
    {
        Take(hero);
        Set(GetLoot(hero, viewer, Resource.Wood), "fortresswood");
        Set(GetLoot(hero, viewer, Resource.Stone), "fortressstone");
        // Nobody is called away from his guild by another.
        if (hero.GroupID != 0 && viewer.GroupID != 0 && hero.GroupID != viewer.GroupID) Set(1, "nogroupinvite");
    }

    public static long GetLoot(Hero hero, Hero attacker, Resource resource) =>
        (long)(hero[resource] * FirstLoot * Math.Pow(LaterLoot, attacker.RaidsToday));
}
