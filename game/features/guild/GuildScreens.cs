/*
 * Maps the screen types of the guild and its tournament to functions that build the matching
 * screens, so a screen can be created from its ScreenType alone.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the guild and its tournament.</summary>
internal static class GuildScreens
{
    /// <summary>
    /// The values are functions, so filling the table builds no screen and each call yields a new
    /// one. A key should equal the Type its screen reports, as with GuildFound. Writing the same
    /// key twice would not fail: the later entry would silently replace the earlier one.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.GuildInfo] = () => new GuildInfoScreen(),
        [ScreenType.GuildFound] = () => new GuildFoundScreen(),
        [ScreenType.GuildPetSelect] = () => new GuildPetSelectDialog(),
        [ScreenType.GuildMemberList] = () => new GuildMemberListScreen(),
        [ScreenType.GuildTournamentIntro] = () => new GuildTournamentIntroScreen(),
        [ScreenType.GuildTournamentRanking] = () => new GuildTournamentRankingScreen(),
        [ScreenType.GuildTournamentInteractionFrame] = () => new GuildTournamentInteractionFrameScreen(),
        [ScreenType.GuildTournamentMonster] = () => new GuildTournamentMonsterScreen(),
        [ScreenType.GuildTournamentShop] = () => new GuildTournamentShopScreen(),
        [ScreenType.GuildTournamentShopPurchaseDialog] = () => new GuildTournamentShopPurchaseDialog(),
        [ScreenType.GuildTournamentAreaSwitch] = () => new GuildTournamentAreaSwitchScreen(),
        [ScreenType.GuildTournamentRewardPreview] = () => new GuildTournamentRewardPreviewScreen(),
        [ScreenType.GuildTournamentDailyDialog] = () => new GuildTournamentDailyScreen(),
        [ScreenType.GuildTournamentDailyLevelUpDialog] = () => new GuildTournamentDailyLevelUpScreen(),
    };
}
