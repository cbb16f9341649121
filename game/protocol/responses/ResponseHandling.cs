namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Writes one message into the model.</summary>
internal delegate void MessageHandler(GameModel model, ADataType message, Response response);

/// <summary>What to do with a message, by its name. Nothing, when the handler of another message reads it.</summary>
internal sealed class MessageTable : Dictionary<string, MessageHandler?>
{
    /// <summary>For messages that write themselves into the model.</summary>
    public static MessageHandler Complex(bool isOwn) => (model, message, response) =>
    {
        if (message is not AComplexDataType complex) return;
        complex.IsOwn = isOwn;
        complex.Handle(model, response);
    };

    /// <summary>For messages that the model has no place for.</summary>
    public static MessageHandler NotHandled(string name) => (_, _, _) => Log.Warning($"{name} not handled!");
}

/// <summary>Hands the messages of a reply, in their order, to what knows them.</summary>
internal static class ResponseHandling
{
    private static readonly Dictionary<string, MessageHandler?> Handlers = new(
        from table in (MessageTable[])
        [
            SessionResponseHandler.Messages, PlayerResponseHandler.Messages, TavernResponseHandler.Messages, TownResponseHandler.Messages,
            FightResponseHandler.Messages, GuildResponseHandler.Messages, GroupTournamentResponseHandler.Messages,
            FortressResponseHandler.Messages, DungeonResponseHandler.Messages, LegendaryDungeonResponseHandler.Messages,
            PetsResponseHandler.Messages, AlbumResponseHandler.Messages, MessagesResponseHandler.Messages, RankingResponseHandler.Messages,
        ]
        from row in table
        select row);

    public static bool Knows(string name) => Handlers.ContainsKey(name);

    /// <param name="handlePostponement">Messages that a screen wants later are held back.</param>
    public static void HandleResponse(GameModel model, Response response, bool handlePostponement)
    {
        // Later messages already count for this session.
        if (response.TryGetMessage("sessionid", out var session)) model.Server.SessionID = session.AsString() ?? "";
        foreach (var (name, message) in response.Messages)
        {
            if (handlePostponement && ResponsePostponement.HandlePostponement(model, name, response)) continue;
            if (!Handlers.TryGetValue(name, out var handle))
            {
                if (!FightResponseHandler.IsPartOfBattle(name)) Log.Info($"Unhandled message type: {name}\n{response.GetContent(name)}");
            }
            else if (handle != null)
            {
                Response.Guarded(() => handle(model, message, response));
            }
        }
    }
}
