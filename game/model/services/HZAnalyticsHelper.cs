/*
 * Turns moments of play into analytics events and sends them through HZAnalytics. Onboarding
 * screens and some tutorial steps go out as timed events; level-ups, account steps and the other
 * tutorial steps pass through WithLevel, which sends the own hero's level as the value. Experience
 * gains carry the amount as their value and put the level into the event name instead. Numbers
 * that come in are looked up in tables that count from 1, and one without an entry sends no event
 * or, when the tutorial is switched off, a general one.
 */
using static VantorGames.Core.Tools.GAConstants;

namespace VantorGames.HarnockAndZindle.Common.Helper;

/// <summary>
/// XPGainedEvent uses these numbers, less one, as places in XPSources. A new source therefore needs
/// the next number here and a name at the end of that table, or its gains go unreported.
/// </summary>
public enum XPSourceType
{
    /// <summary>
    /// Becomes index -1 in the lookup, which finds no name, so nothing is sent for it.
    /// </summary>
    None = 0, Quest = 1, QuestTimeMachine = 2, Dungeon = 3, Arena = 4, PetDungeon = 5, GuildRaid = 6, GuildFight = 7, DailyQuest = 8, Academy = 9,
    Wheel = 10,
}

/// <summary>The game's own reports. The first steps of a player are measured in seconds since the start, all later ones in levels.</summary>
public static class HZAnalyticsHelper
{
    /// <summary>
    /// Step numbers as TutorialEvent gets them, not indices: step 6 is timed, while step 7 is sent
    /// with the level.
    /// </summary>
    private static readonly int[] TimedTutorialSteps = [1, 2, 3, 4, 5, 6, 8, 9, 11, 13, 19, 25, 26];

    // Both in the order of their enumerations, from 1.
    private static readonly string[] XPSources =
    [
        xp_source_quest, xp_source_quest_timemachine, xp_source_dungeon, xp_source_arena, xp_source_petdungeon, xp_source_guildraid,
        xp_source_guildfight, xp_source_dailyquest, xp_source_academy, xp_source_wheel
    ];
    private static readonly string[] ClassNames =
        ["Warrior", "Mage", "Scout", "Assassin", "Battle Mage", "Berserker", "Demon Hunter", "Druid", "Bard"];

    /// <summary>
    /// The onboarding events take no model, so they need no hero whose level could be read.
    /// </summary>
    public static void OnboardingFirstScreenStart() => HZAnalytics.NewTimedEvent(onboarding_first_screen_start);
    public static void OnboardingFirstScreenLogin() => HZAnalytics.NewTimedEvent(onboarding_first_screen_login);
    public static void OnboardingFirstScreenNavi() => HZAnalytics.NewTimedEvent(onboarding_first_screen_navi);
    public static void OnboardingFirstScreenContinue() => HZAnalytics.NewTimedEvent(onboarding_first_screen_continue);

    public static void OnboardingSecondScreenStart() => HZAnalytics.NewTimedEvent(onboarding_second_screen_start);
    public static void OnboardingSecondScreenLogin() => HZAnalytics.NewTimedEvent(onboarding_second_screen_login);
    public static void OnboardingSecondScreenNavi() => HZAnalytics.NewTimedEvent(onboarding_second_screen_navi);
    public static void OnboardingSecondScreenCreate() => HZAnalytics.NewTimedEvent(onboarding_second_screen_create);
    public static void OnboardingSecondScreenContinue() => HZAnalytics.NewTimedEvent(onboarding_second_screen_continue);
    public static void OnboardingSecondScreenWorldSelect() => HZAnalytics.NewTimedEvent(onboarding_second_screen_worldselect);

    public static void OnboardingThirdScreenStart() => HZAnalytics.NewTimedEvent(onboarding_third_screen_start);
    public static void OnboardingThirdScreenLogin() => HZAnalytics.NewTimedEvent(onboarding_third_screen_login);
    public static void OnboardingThirdScreenNavi() => HZAnalytics.NewTimedEvent(onboarding_third_screen_navi);
    public static void OnboardingThirdScreenCreate() => HZAnalytics.NewTimedEvent(onboarding_third_screen_create);
    public static void OnboardingThirdScreenWorldSelect() => HZAnalytics.NewTimedEvent(onboarding_third_screen_worldselect);

    /// <summary>
    /// Call it once the model holds the new level, since the level is read during the call.
    /// </summary>
    public static void LevelUpEvent(GameModel model) => WithLevel(model, gameplay_character_level_up);

    public static void MailAttempt(GameModel model) => WithLevel(model, account_mail_attempt);
    public static void MailSuccess(GameModel model) => WithLevel(model, account_mail_success);
    public static void MailError(GameModel model) => WithLevel(model, account_mail_error);

    public static void SSOAttempt(GameModel model) => WithLevel(model, account_sso_attempt);
    public static void SSOSuccess(GameModel model) => WithLevel(model, account_sso_success);
    public static void SSOError(GameModel model) => WithLevel(model, account_sso_error);

    public static void TutorialReactivated(GameModel model) => WithLevel(model, tut_reactivated);

    /// <param name="step">The hint that was closed. Without one the player has done it in the options.</param>
    public static void TutorialDeactivated(GameModel model, int step) =>
        WithLevel(model, tut_steps.ElementAtOrDefault(step - 1) is { } hint ? tut_deactivated + hint : tut_deactivated_settings);

    public static void TutorialEvent(GameModel model, int step)
    {
        // Steps count from 1, so step 0 or one past the last hint finds nothing and is dropped.
        if (tut_steps.ElementAtOrDefault(step - 1) is not { } hint) return;
        if (TimedTutorialSteps.Contains(step)) HZAnalytics.NewTimedEvent(tut + hint);
        else WithLevel(model, tut + hint);
    }

    /// <summary>
    /// The start of the level's group ends the event name: a quest at level 237 is reported under
    /// xp_source_quest followed by 230, one at level 360 under 350, and below 100 each level stands
    /// for itself.
    /// </summary>
    public static void XPGainedEvent(XPSourceType type, int level, long xp)
    {
        if (XPSources.ElementAtOrDefault((int)type - 1) is { } source)
            HZAnalytics.NewDesignEvent(source + RequestHelper.AsString(PlayerLevelRange(level)), xp);
    }

    /// <summary>
    /// The time machine matters only for quests; any other fight keeps the source of its kind even
    /// when the flag is set.
    /// </summary>
    public static XPSourceType GetXPSourceType(FightType fightType, bool isTimeMachineBattle) =>
        fightType == FightType.Quest && isTimeMachineBattle ? XPSourceType.QuestTimeMachine : FightKind.Of(fightType).XPSource;

    /// <summary>High levels are reported in groups.</summary>
    public static int PlayerLevelRange(int level) => level - level % (level < 100 ? 1 : level < 350 ? 10 : 25);

    /// <summary>
    /// A class number outside the table leaves the dimension as it was; number 3 sets "Scout".
    /// </summary>
    public static void SetPlayerClass(Class playerClass)
    {
        if (ClassNames.ElementAtOrDefault((int)playerClass - 1) is { } name) HZAnalytics.SetCustomDimension01(name);
    }

    /// <summary>
    /// Reads the level through the player's own character, which must be in the model by then.
    /// </summary>
    private static void WithLevel(GameModel model, string eventName) => HZAnalytics.NewDesignEvent(eventName, model.Players.Own.Character.Level);
}
