namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The film about the legendary dungeon, if the configuration names one.</summary>
public static class DotVideo
{
    /// <summary>Empty unless it is a secure address of the web.</summary>
    public static string GetURL() => GameModelManager.CurrentGameModel.Config?.dungeon_video_url is { } address
        && Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps ? address : "";

    public static bool HasVideo(IADungeonType dungeonType) =>
        dungeonType is >= IADungeonType.Treat and <= IADungeonType.Birthday && GetURL().Length > 0;

    /// <param name="afterwards">Leads back from the film.</param>
    public static void Play(AUIAction afterwards)
    {
        if (GetURL() is { Length: > 0 } address) new PlayVideoAction(address, afterwards).Execute();
    }

    public static void Play(ScreenType from) => Play(new OpenScreenAction<NullScreenProperties>(from, NullScreenProperties.Properties));
}
