namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What open screens do about errors of the server, by the server's own words.</summary>
public sealed class ErrorHandlers(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<string, Action<GameModel, Response>> _handlers = [];

    public void Register(string error, Action<GameModel, Response> handler) =>
        _handlers[error] = _handlers.GetValueOrDefault(error) + handler;

    public void Unregister(string error, Action<GameModel, Response> handler)
    {
        if (_handlers.GetValueOrDefault(error) - handler is { } others) _handlers[error] = others;
        else _handlers.Remove(error);
    }

    /// <summary>Tells whether somebody took care of it.</summary>
    public bool HandleError(GameModel gameModel, Response response)
    {
        if (response.ErrorMessage is not { } error || !_handlers.TryGetValue(error, out var handler)) return false;
        handler(gameModel, response);
        return true;
    }

    public override void ResetModel() => _handlers.Clear();
}
