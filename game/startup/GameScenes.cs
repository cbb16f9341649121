namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The scenes of the game by their numbers.</summary>
public static class GameScenes
{
    public const int First = 0, Landscape = 1, Portrait = 2, Restart = 4;

    /// <summary>Begins the game.</summary>
    public static void Open(Scenes scenes)
    {
        scenes.Add(First, static () => new SceneLoader());
        scenes.Add(Landscape, static () => Game(ScreenManagerMode.Landscape));
        scenes.Add(Portrait, static () => Game(ScreenManagerMode.Portrait));
        scenes.Add(Restart, static () => new GameRestarter());
        scenes.Load(First);
    }

    /// <summary>Layouts ask for the mode while they are built, so it is set before the first of them.</summary>
    private static GameRoot Game(ScreenManagerMode mode)
    {
        ScreenManager.Mode = mode;
        return new GameRoot();
    }
}
