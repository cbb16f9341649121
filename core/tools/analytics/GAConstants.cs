/*
 * Collects the fixed texts from which reports are named; it has no logic. Colons divide a name
 * into levels, from the general to the particular. A text that ends in a colon is an opening and
 * one that starts with a colon is an ending, so the caller has to join it to something; the others
 * can be sent as they stand. The compiler builds the values of constants into the assemblies that
 * use them, so after a change those have to be compiled again too.
 */
namespace VantorGames.Core.Tools;

/// <summary>The names of what is reported. Reports of many years are compared by them, so they never change.</summary>
public static class GAConstants
{
    /// <summary>
    /// Plain words instead of levels. NewErrorEvent and NewWarningEvent in HZAnalytics take two
    /// texts and join them with a space, so one of these can be followed by a detail.
    /// </summary>
    public const string error_failed_to_load_config = "failed to load config";
    public const string error_failed_to_load_lang = "failed to load loca file";
    public const string error_failed_to_load_server_version = "failed to loadserver version";
    public const string warning_start_game_without_language_data = "start game without language data";
    public const string warning_low_memory = "lowmemory";

    /// <summary>
    /// InitAnalytics sends this one itself once tracking is allowed, with the time since the start
    /// as its value.
    /// </summary>
    public const string appstart_start = "appstart:start";
    /// <summary>
    /// The loading steps come in pairs of start and finish with the same ending. Sent as timed
    /// events, their difference is the duration: 2.0 at the start and 3.5 at the finish make 1.5.
    /// </summary>
    public const string appstart_startmanifestload = "appstart:startmanifestload";
    public const string appstart_finishmanifestload = "appstart:finishmanifestload";
    public const string appstart_startgamesceneload = "appstart:startgamesceneload";
    public const string appstart_finishgamesceneload = "appstart:finishgamesceneload";
    public const string appstart_startconfigload = "appstart:startconfigload";
    public const string appstart_finishconfigload = "appstart:finishconfigload";
    public const string appstart_startlangload = "appstart:startlangload";
    public const string appstart_finishlangload = "appstart:finishlangload";
    public const string appstart_startserverversionload = "appstart:startserverversionload";
    public const string appstart_finishserverversionload = "appstart:finishserverversionload";
    public const string appstart_openscreen = "appstart:openscreen";
    public const string appstart_version = "version";

    /// <summary>
    /// The value carries the onboarding level that the name of the constant leaves out, so it is
    /// counted with the screens below.
    /// </summary>
    public const string gameworldchanged = "onboarding:gameworldchanged";
    /// <summary>
    /// Three levels: onboarding, the screen, the action. The screens do not share one set of
    /// actions: the first has no create or worldselect, and the third has no continue.
    /// </summary>
    public const string onboarding_first_screen_start = "onboarding:first_screen:start";
    public const string onboarding_first_screen_login = "onboarding:first_screen:login";
    public const string onboarding_first_screen_continue = "onboarding:first_screen:continue";
    public const string onboarding_first_screen_navi = "onboarding:first_screen:navi";
    public const string onboarding_second_screen_start = "onboarding:second_screen:start";
    public const string onboarding_second_screen_login = "onboarding:second_screen:login";
    public const string onboarding_second_screen_create = "onboarding:second_screen:create";
    public const string onboarding_second_screen_continue = "onboarding:second_screen:continue";
    public const string onboarding_second_screen_navi = "onboarding:second_screen:navi";
    public const string onboarding_second_screen_worldselect = "onboarding:second_screen:worldselect";
    public const string onboarding_third_screen_start = "onboarding:third_screen:start";
    public const string onboarding_third_screen_login = "onboarding:third_screen:login";
    public const string onboarding_third_screen_create = "onboarding:third_screen:create";
    public const string onboarding_third_screen_navi = "onboarding:third_screen:navi";
    public const string onboarding_third_screen_worldselect = "onboarding:third_screen:worldselect";

    /// <summary>
    /// Login has no error name, unlike the two account ways, so among these names a failed login
    /// shows only as an attempt without a success.
    /// </summary>
    public const string login_attempt = "login:attempt";
    public const string login_success = "login:success";
    public const string account_mail_attempt = "account:mail:attempt";
    public const string account_mail_success = "account:mail:success";
    public const string account_mail_error = "account:mail:error";
    public const string account_sso_attempt = "account:sso:attempt";
    public const string account_sso_success = "account:sso:success";
    public const string account_sso_error = "account:sso:error";
    public const string gameplay_character_level_up = "gameplay:character:level_up";

    /// <summary>
    /// The bare word can stand before an entry of tut_steps: with the first it gives
    /// "tut:step01_town".
    /// </summary>
    public const string tut = "tut";
    public const string tut_reactivated = "tut:reactivated";
    public const string tut_deactivated_settings = "tut:deactivated_settings";
    public const string tut_deactivated = "tut:deactivated";
    /// <summary>
    /// These three are endings and already contain tut. They need another text in front; behind the
    /// bare tut the word would stand there twice.
    /// </summary>
    public const string tut_duration_first_time = ":tut:first_time_duration";
    public const string tut_duration_complete = ":tut:duration_complete";
    public const string tut_duration_cancel = ":tut:duration_cancel";

    /// <summary>The ends of the tutorial's reports, step by step from the first.</summary>
    public static readonly IReadOnlyList<string> tut_steps =
    [
        ":step01_town", ":step02_tavern", ":step03_quest", ":step04_weapon_shop", ":step05_tavern", ":step06_arena", ":step07_witch",
        ":step08_dungeons", ":step09_fortress", ":step10_tower", ":step11_rezurid", ":step12_pets", ":step13_town", ":steps14_achievement",
        ":step15_holy_grail", ":step16_mirror", ":step17_underworld", ":step18_time_machine", ":step19_guild", ":step20_blacksmith",
        ":step21_fortress", ":step22_shadow_dungeon", ":step23_toilet", ":step24_arena_manager", ":step25_doll", ":step26_stable"
    ];

    /// <summary>
    /// Both a name of its own and the first level of those below. Each choice has a separate name,
    /// such as hd and sd, instead of one name with a value. The mode names and the switch_to names
    /// are different reports as well.
    /// </summary>
    public const string settings = "settings";
    public const string settings_hd = "settings:hd";
    public const string settings_sd = "settings:sd";
    public const string settings_dotlessanim_off = "settings:dotlessanim:off";
    public const string settings_dotlessanim_on = "settings:dotlessanim:on";
    public const string settings_landscape_mode = "settings:landscape_mode";
    public const string settings_portrait_mode = "settings:portrait_mode";
    public const string settings_switch_to_landscape = "settings:switch_to_landscape";
    public const string settings_switch_to_portrait = "settings:switch_to_portrait";

    /// <summary>
    /// Open at the end: the caller adds the last level. The two ignore names below are these
    /// openings with that level already filled in.
    /// </summary>
    public const string buff_merchant = "dot:buffmerchant:";
    public const string debuff_merchant = "dot:debuffmerchant:";
    public const string buff_merchant_ignore = "dot:buffmerchant:ignore";
    public const string debuff_merchant_ignore = "dot:debuffmerchant:ignore";
    /// <summary>
    /// Also open at the end, but outside the dot level that its neighbours share, so a filter on
    /// "dot:" does not find it.
    /// </summary>
    public const string run_completed = "soulstone_runcompleted:";
    public const string life_refill_partial = "dot:life_refill_partial";
    public const string life_refill_full = "dot:life_refill_full";
    /// <summary>
    /// The leading colon brings its own divider, so an ending fits behind a name that does not
    /// close with one.
    /// </summary>
    public const string standard = ":standard";
    public const string ultimate = ":ultimate";
    public const string normal = ":normal";
    public const string epic = ":ultimate";
    /// <summary>
    /// Complete names, one for each decision. The forms for all items are names of their own, so a
    /// total for selling has to add up sell, sellall and sellallcauldron.
    /// </summary>
    public const string button_decision_pocket = "dot:pocket";
    public const string button_decision_sell = "dot:sell";
    public const string button_decision_cauldron = "dot:cauldron";
    public const string button_decision_pocketall = "dot:pocketall";
    public const string button_decision_sellall = "dot:sellall";
    public const string button_decision_sellallcauldron = "dot:sellallcauldron";
    public const string new_run_immediately = "dot:immediately";
    public const string new_run_delayed = "dot:delayed";

    /// <summary>
    /// The sources of xp are openings that still need a last level; sent alone they would end in a
    /// colon.
    /// </summary>
    public const string xp_source_quest = "xp:quest:";
    /// <summary>
    /// Not below "xp:quest:" despite the name of the constant, so sums over that opening leave it
    /// out.
    /// </summary>
    public const string xp_source_quest_timemachine = "xp:timemachine:";
    public const string xp_source_dungeon = "xp:dungeon:";
    public const string xp_source_arena = "xp:arena:";
    public const string xp_source_petdungeon = "xp:petdungeon:";
    public const string xp_source_guildraid = "xp:guildraid:";
    public const string xp_source_guildfight = "xp:guildfight:";
    public const string xp_source_dailyquest = "xp:dailyquest:";
    public const string xp_source_academy = "xp:academy:";
    public const string xp_source_wheel = "xp:wheel:";
    /// <summary>
    /// Compare from the start of the name when filtering: "shadowdungeon_unlock:" contains this
    /// text too.
    /// </summary>
    public const string dungeon_unlock = "dungeon_unlock:";
    public const string shadowdungeon_unlock = "shadowdungeon_unlock:";
}
