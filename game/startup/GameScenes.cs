namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The scenes of the game by their numbers.</summary>
public static class GameScenes
{
    public const int First = 0;

    /// <summary>Begins the game.</summary>
    public static void Open(Scenes scenes)
    {
        scenes.Add(First, () => new GameRoot());
        scenes.Load(First);
    }
}
