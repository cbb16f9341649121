namespace VantorGames.World.Players;

/// <summary>How heroes grow, and what quests are worth on the way.</summary>
internal static class Growth
{
    public const int HighestLevel = 600;
    /// <summary>Until here a newcomer's short quests and good pay glide over to what holds for everybody else.</summary>
    public const int GrownLevel = 25;
    /// <summary>Until here all levels of a grown hero take the same time.</summary>
    private const int SteadyLevel = 50;
    /// <summary>With the level that opens the post come the dungeons, and each of them has windows of its own.</summary>
    private const int LevelOfPostNews = OpensAt.Mail + 1;

    /// <summary>By the same part with every level, from what holds for the first to what holds for a grown hero.</summary>
    public static double Glide((double First, double Grown) value, long level) =>
        value.First * Math.Pow(value.Grown / value.First, Math.Min(1, (level - 1) / (GrownLevel - 1.0)));

    /// <summary>From a level to the next.</summary>
    public static long ExpNext(long level) => (long)(100 * Math.Pow(level, 1.7));

    /// <summary>The experience of an average quest.</summary>
    public static long ExpOfQuest(long level) => (long)(ExpNext(level) / GetQuests(level));

    /// <summary>Hardly more than one fills the first level, and four a later one. After the steady levels, each takes a little longer.</summary>
    private static double GetQuests(long level) => Math.Min(4, 1.2 * Math.Pow(1.125, level - 1)) + Math.Max(0, level - SteadyLevel) / 4.0;

    /// <summary>The silver of a grown hero's average quest: about a point of an attribute, or a simple ware.</summary>
    public static long SilverOfQuest(long level) => 15 + PriceCalculations.GoldCurve(level + 1);

    public static void GainExp(Hero hero, long experience)
    {
        hero.Exp += Math.Max(0, experience);
        while (hero.Exp >= hero.ExpNext && hero.Level < HighestLevel)
        {
            hero.Exp -= hero.ExpNext;
            hero.Level++;
            if (hero.Level == LevelOfPostNews) MailRules.Welcome(hero, hero.LastSeen);
            if (hero.Level == OpensAt.Portal) hero.AddUnlock(UnlockType.SinglePortal, 0);
            hero.ExpNext = ExpNext(hero.Level);
        }
        hero.Exp = Math.Min(hero.Exp, hero.ExpNext);
    }
}
