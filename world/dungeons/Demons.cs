namespace VantorGames.World.Features;

/// <summary>Those who wait behind a portal, be it a hero's own or that of his guild.</summary>
internal static class Demons
{
    private const double Stands = 5;
    private static readonly (double First, double Later) HeroStands = (9, 6);
    /// <summary>
    /// Demons of a fixed strength would never beat a hero who is played much, and every other time one who is not. So they are measured mostly by
    /// the hero himself. The rest is what his gold and his potions are for.
    /// </summary>
    private const double Regard = 0.8;

    /// <summary>
    /// The first is as the portal finds a hero when it opens, and beaten by nearly all. The others come closer to his own level, until from the
    /// second act on about one fight in ten is lost with potions, and one in six without.
    /// </summary>
    public static Duelist For(Hero hero, int first, long floor)
    {
        double approach = Math.Min(1, floor / (double)Portals.LevelsOfAct);
        return Monsters.For(hero, first + floor, (long)double.Lerp(OpensAt.Portal, hero.Level, approach),
            new(Stands, double.Lerp(HeroStands.First, HeroStands.Later, approach), Regard) { IsFair = true });
    }
}
