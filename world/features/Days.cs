namespace VantorGames.World.Features;

/// <summary>What happens by itself: things get ready, and at midnight, UTC, a new day begins.</summary>
internal static class Days
{
    private const int Seconds = 86_400;

    public static void Pass(Hero hero, Realm realm)
    {
        if (hero.GroupID > 0) GuildFightRules.Pass(realm, hero.GroupID);
        FortressRules.Pass(hero, realm.Now);
        PetRules.Pass(hero, realm);
        bool isNewDay = realm.Now / Seconds > hero.LastSeen / Seconds;
        hero.LastSeen = realm.Now;
        if (!isNewDay) return;
        QuestRules.BeginDay(hero);
        ArenaRules.BeginDay(hero);
        GuildFightRules.BeginDay(hero);
        UnderworldRules.BeginDay(hero);
        PetRules.BeginDay(hero);
    }
}
