namespace VantorGames.World.Players;

/// <summary>How heroes grow, and what quests are worth on the way.</summary>
internal static class Growth
{
    public const int HighestLevel = 600;

    /// <summary>From a level to the next.</summary>
    public static long ExpNext(long level) => (long)(100 * Math.Pow(level, 1.7));

    /// <summary>The experience of an average quest: two of them fill the first level, and every further level takes a little longer.</summary>
    public static long ExpOfQuest(long level) => (long)(ExpNext(level) / (1.8 + level / 4.0));

    /// <summary>The silver of an average quest: about a point of an attribute.</summary>
    public static long SilverOfQuest(long level) => 15 + PriceCalculations.GoldCurve(level + 1);

    public static void GainExp(Hero hero, long experience)
    {
        hero.Exp += Math.Max(0, experience);
        while (hero.Exp >= hero.ExpNext && hero.Level < HighestLevel)
        {
            hero.Exp -= hero.ExpNext;
            hero.Level++;
            if (hero.Level == OpensAt.Mail) MailRules.Welcome(hero, hero.LastSeen);
            hero.ExpNext = ExpNext(hero.Level);
        }
        hero.Exp = Math.Min(hero.Exp, hero.ExpNext);
    }
}
