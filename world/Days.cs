/*
 * Brings a hero up to the world's present time. PassTime first runs its row of catch-up calls,
 * whatever the hour, then counts the midnights since hero.LastSeen. Without a new one, or when
 * ClockRepair.TryReopenDay answers true, it stops there. Otherwise the BeginDay calls run once for
 * the whole absence, however many nights it lasted.
 */
namespace VantorGames.World.Features;

/// <summary>What happens by itself: things get ready, and at midnight a new day begins.</summary>
internal static class Days
{
    /// <summary>When the next day begins.</summary>
    public static long GetEnd(long now) => (now / Day + 1) * Day;

    public static void PassTime(Hero hero, Realm realm)
    {
        var guild = realm.Guilds.Find(hero.GroupID);
        ClockRepair.Check(hero, guild, realm.Now);
        EventRules.PassTime(hero, realm);
        ChatRules.PassTime(realm, hero.GroupID);
        GuildFightRules.PassTime(realm);
        if (hero.GroupID > 0) GuildLife.PassTime(realm, hero.GroupID);
        if (realm.Guilds.Find(hero.GroupID) is { } own) GuildMonsterRules.ShowTrophies(hero, own);
        PotionRules.PassTime(hero, realm.Now);
        StableRules.PassTime(hero, realm.Now);
        WitchRules.PassTime(hero, realm);
        IdleRules.PassTime(hero, realm);
        FortressRules.PassTime(hero, realm.Now);
        PetRules.PassTime(hero, realm);
        TowerRules.OpenForUnderworld(hero);
        KeyRules.Earn(hero);
        LegendaryRules.PassTime(hero, realm);
        TournamentRules.PassTime(hero, realm);
        CalendarRules.PassTime(hero, realm.Now);
        AchievementRules.PassTime(hero, realm.Now);
        // Midnights count, not hours: from 172_700 to 172_900 only 200 seconds pass, but the day
        // number goes from 1 to 2, so nights is 1. A hero never seen before has 0 and gets one
        // night. The old value stays in lastSeen because the next line overwrites it and BeginDay
        // calls further down still need it.
        long lastSeen = hero.LastSeen, nights = lastSeen == 0 ? 1 : realm.Now / Day - lastSeen / Day;
        hero.LastSeen = realm.Now;
        if (nights <= 0 || ClockRepair.TryReopenDay(hero, guild, realm.Now)) return;
        NeighbourRules.BeginDay(hero, realm, lastSeen, nights);
        MailRules.BeginDay(hero);
        // Before his thirst is back.
        UnderworldRules.BeginDay(hero, lastSeen, nights);
        QuestRules.BeginDay(hero);
        ArenaRules.BeginDay(hero);
        GuildMonsterRules.BeginDay(hero);
        FortressAttackRules.BeginDay(hero);
        PetRules.BeginDay(hero);
        ShopRules.BeginDay(hero, realm.Chance);
        WitchRules.BeginDay(hero, realm);
        SmithRules.BeginDay(hero);
        WheelRules.BeginDay(hero);
        DiceRules.BeginDay(hero);
        VideoRules.BeginDay(hero);
        TaskRules.BeginDay(hero, realm);
        TournamentRules.BeginDay(hero, wasHereYesterday: nights == 1);
    }
}
