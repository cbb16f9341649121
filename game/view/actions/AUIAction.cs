namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Where a click, a key or a link leads: it looks at the model, asks the server if it must, and opens a screen or says why not.</summary>
public abstract class AUIAction : ACommand<GameModel>
{
    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected static ScreenManager ScreenManager => ScreenManager.Instance!;
}

/// <summary>Lets a plain callback stand where a command is wanted.</summary>
public sealed class ExecuteActionAction(Action? action) : AUIAction
{
    protected override void DoExecute() => action?.Invoke();
}
