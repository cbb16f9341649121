namespace VantorGames.HarnockAndZindle.Models;

public static class GameModelManager
{
    /// <summary>The one model of the run, made for whoever asks first.</summary>
    public static GameModel CurrentGameModel => field ??= new GameModel();

    public static GameModel GetCurrentGameModel() => CurrentGameModel;
}
