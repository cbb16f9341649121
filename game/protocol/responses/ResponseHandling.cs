namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Writes one message into the model.</summary>
internal delegate void MessageHandler(GameModel model, ADataType message, Response response);

/// <summary>Hands the messages of a reply, in their order, to what knows them.</summary>
internal static class ResponseHandling
{
    private static readonly Dictionary<string, MessageHandler> Handlers = [];

    /// <param name="handlePostponement">Messages that a screen wants later are held back.</param>
    public static void HandleResponse(GameModel model, Response response, bool handlePostponement)
    {
        foreach (var (name, message) in response.Messages)
        {
            if (handlePostponement && model.PostponedResponses.TryHold(response, name)) continue;
            if (Handlers.TryGetValue(name, out var handle)) Response.Guarded(() => handle(model, message, response));
            else Log.Info($"Unhandled message type: {name}\n{response.GetContent(name)}");
        }
    }
}
