namespace VantorGames.World.Features;

/// <summary>What happens by itself: things get ready, and at midnight a new day begins.</summary>
internal static class Days
{
    /// <summary>When the next day begins.</summary>
    public static long GetEnd(long now) => (now / Day + 1) * Day;

    public static void Pass(Hero hero, Realm realm)
    {
        var guild = realm.Guilds.Find(hero.GroupID);
        Diary.Follow(hero, guild, realm.Now);
        EventRules.Pass(hero, realm);
        ChatRules.Pass(realm, hero.GroupID);
        GuildFightRules.Pass(realm);
        if (hero.GroupID > 0) GuildLife.Pass(realm, hero.GroupID);
        if (realm.Guilds.Find(hero.GroupID) is { } own) GuildMonsterRules.ShowTrophies(hero, own);
        PotionRules.Pass(hero, realm.Now);
        StableRules.Pass(hero, realm.Now);
        WitchRules.Pass(hero, realm);
        IdleRules.Pass(hero, realm);
        FortressRules.Pass(hero, realm.Now);
        PetRules.Pass(hero, realm);
        TowerRules.Pass(hero);
        KeyRules.Earn(hero);
        LegendaryRules.Pass(hero, realm);
        TournamentRules.Pass(hero, realm);
        CalendarRules.Pass(hero, realm.Now);
        AchievementRules.Pass(hero, realm.Now);
        long lastSeen = hero.LastSeen, nights = lastSeen == 0 ? 1 : realm.Now / Day - lastSeen / Day;
        hero.LastSeen = realm.Now;
        if (nights <= 0 || Diary.TryReopen(hero, guild, realm.Now)) return;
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
