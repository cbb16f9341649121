namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The scenes of the game by their numbers.</summary>
public static class GameScenes
{
    public const int First = 0, Game = 1, Restart = 4;

    /// <summary>Begins the game.</summary>
    public static void Open(Scenes scenes)
    {
        scenes.Add(First, static () => new SceneLoader());
        scenes.Add(Game, static () => new GameRoot());
        scenes.Add(Restart, static () => new GameRestarter());
        scenes.Load(First);
    }
}
