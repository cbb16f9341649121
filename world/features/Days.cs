namespace VantorGames.World.Features;

/// <summary>What begins anew at midnight, UTC.</summary>
internal static class Days
{
    private const int Seconds = 86_400;

    public static void Pass(Hero hero, Realm realm)
    {
        bool isNewDay = realm.Now / Seconds > hero.LastSeen / Seconds;
        hero.LastSeen = realm.Now;
        if (!isNewDay) return;
        Quests.BeginDay(hero);
    }
}
