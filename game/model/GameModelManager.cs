namespace VantorGames.HarnockAndZindle.Models;

public static class GameModelManager
{
    private static GameModel? _currentGameModel;

    /// <summary>The one model of the run, made for whoever asks first.</summary>
    public static GameModel CurrentGameModel => _currentGameModel ?? Create();

    public static GameModel GetCurrentGameModel() => CurrentGameModel;

    private static GameModel Create()
    {
        _currentGameModel = new GameModel();
        // The settings choose the language, and the texts that follow already ask for this model.
        _currentGameModel.Settings.LoadFromPreferences();
        return _currentGameModel;
    }
}
