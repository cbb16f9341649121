namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the guild and its tournament.</summary>
internal static class GuildScreens
{
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.GuildInfo] = () => new GuildInfoScreen(),
        [ScreenType.GuildFound] = () => new GuildFoundScreen(),
        [ScreenType.GuildPetSelect] = () => new GuildPetSelectDialog(),
        [ScreenType.GuildMemberList] = () => new GuildMemberListScreen(),
    };
}
