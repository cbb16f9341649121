namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Something that the player does and the server decides.</summary>
public abstract class AGameAction : ACommand<GameModel>
{
    protected override GameModel GameModel => GameModelManager.CurrentGameModel;
}

/// <summary>Sends one request, made when the command runs.</summary>
/// <param name="onResponse">Hears how it ended. The model has the reply by then.</param>
public abstract class ARequestCommand(Func<GameModel, ARequest> getRequest, Action<Response>? onResponse = null) : AGameAction
{
    protected override void DoExecute()
    {
        var request = getRequest(GameModel);
        request.ResponseAction = OnResponse;
        request.Execute();
    }

    protected virtual void OnResponse(Response response) => onResponse?.Invoke(response);

    /// <summary>Goes on with one command when the server agrees, and with the other when not.</summary>
    protected static Action<Response> Then(ACommand? followCommand, ACommand? failedFollowCommand = null) =>
        response => (response.Success ? followCommand : failedFollowCommand)?.Execute();
}
