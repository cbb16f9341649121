namespace VantorGames.World.Features;

/// <summary>Fights against other players, for honour.</summary>
internal static class ArenaRules
{
    private const int OffersSeconds = Hour;
    /// <summary>In places of the hall of fame: between the three, and around each.</summary>
    private const int Step = 100, Reach = 10;
    /// <summary>From here on a hero finds hardly anybody in the crowd who has grown as far as he.</summary>
    private const int LastOfCrowd = 290;

    public static Standings Standings { get; } = new(10, opensAt: 1, hero => hero.Honor);

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerArenaEnemy"] = call => FindOpponents(call, force: false),
        ["PlayerArenaFight"] = Fight,
    };

    public static void BeginDay(Hero hero) => hero.PvpBattleWithExpCount = 0;

    private static void FindOpponents(Call call, bool force)
    {
        var hero = call.Hero;
        if (!force && hero.ArenaEnemyID[0] != 0 && call.Now < hero.ArenaEnemyNextReroll) return;
        hero.ArenaEnemyNextReroll = call.Now + OffersSeconds;
        // One from above, one from beside and one from below.
        for (int i = 0; i < hero.ArenaEnemyID.Length; i++) hero.ArenaEnemyID[i] = Crowd.GetID(FindEqual(hero, i - 1, call.Realm));
    }

    /// <summary>Somebody of the crowd who has grown about as far as the hero.</summary>
    /// <param name="side">-1 for those above him, and 1 for those below.</param>
    public static int FindEqual(Hero hero, int side, Realm realm)
    {
        // Among those of his level, a little above the middle.
        int middle = (3 * Crowd.FindLevel(hero.Level) + 2 * Crowd.FindLevel(hero.Level - 1)) / 5;
        int first = Math.Clamp(middle, Step + Reach + 1, Crowd.Count - Step - Reach) + side * Step - Reach;
        return realm.Guilds.ChooseStranger(hero, first, 2 * Reach, realm.Chance);
    }

    /// <summary>Somebody as the hero meets him in the arena. Where the crowd ends, its best have trained for him.</summary>
    public static Hero Prepare(Hero hero, Hero rival)
    {
        if (hero.Level > LastOfCrowd && Crowd.GetNumber(rival.PlayerID) > 0) Crowd.Train(rival, rival.Level * hero.Level / LastOfCrowd);
        return rival;
    }

    /// <summary>Anybody as the hero sees him: those whom the arena offers him as they will fight.</summary>
    public static Hero? Meet(Hero hero, string who, Realm realm)
    {
        var other = realm.Meet(who);
        return other != null && hero.ArenaEnemyID.Contains(other.PlayerID) ? Prepare(hero, other) : other;
    }

    private static void Fight(Call call)
    {
        var hero = call.Hero;
        var other = Meet(hero, call.Text(0), call.Realm);
        var skip = (SkipFlag)call.Number(1, 0, (int)SkipFlag.VideoAd);
        call.Need(other != null && other.PlayerID != hero.PlayerID, "player not found");
        call.Need(hero.ActionStatus == ActionStatus.None || hero.Mirror);
        if (skip == SkipFlag.Paid) call.Pay(Resource.Mushrooms, 1);
        else if (skip == SkipFlag.VideoAd) VideoRules.UseSkip(call, PlacementType.SkipArena);
        else call.Need(call.Now >= hero.PvpNextFreeFight);
        if (call.Refusal != null) return;

        var battle = new BattleReport(FightType.PVP);
        var me = Duelist.Of(hero);
        bool won = battle.Fight(me, Duelist.Of(other!), call.Chance) == me;
        // The better the other one is, the more there is to win, within reason.
        long level = Math.Min(other!.Level, hero.Level * 5 / 4);
        bool teaches = won && hero.PvpBattleWithExpCount < Arena.MaxDailyPVPFightsXP;
        if (teaches) hero.PvpBattleWithExpCount++;
        if (skip == SkipFlag.None) hero.PvpNextFreeFight = call.Now + Pauses.Arena;
        TaskRules.Count(hero, RewardTrackTaskType.ArenaFights);
        AchievementRules.AdvanceOrBreak(hero, AchievementType.UNBEATABLE, won);
        new Reward(
            Silver: won ? Growth.SilverOfQuest(level) / 4 : 0,
            Exp: teaches ? Growth.ExpOfQuest(level) / 4 * hero.GetFactor(SpecialSubEvent.XP) : 0,
            Honor: Stakes.Settle(call.Realm, Standings, hero, other, won)).Give(call, battle, won, other.Name);
        FindOpponents(call, force: true);
    }
}
