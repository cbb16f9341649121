namespace VantorGames.World.Players;

/// <summary>A hero as others see him.</summary>
internal sealed class LookAtRecord : Record<playerlookatDataType>
{
    // An attack takes no more than that.
    private const int LootShare = 4;

    public LookAtRecord(Hero hero) : base(new long[Size])
    {
        Take(hero);
        Set(GetLoot(hero, Resource.Wood), "fortresswood");
        Set(GetLoot(hero, Resource.Stone), "fortressstone");
    }

    public static long GetLoot(Hero hero, Resource resource) => hero[resource] / LootShare;
}
