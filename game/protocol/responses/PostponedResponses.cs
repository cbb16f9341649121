namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>
/// Messages that wait until a screen has shown how things came about, so that the gold of a fight does not arrive before
/// its last blow.
/// </summary>
public sealed class PostponedResponses(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The hero and his purse.</summary>
    public static readonly string[] Numbers = ["ownplayersave", "resources"];
    /// <summary>All that a game of chance or a fight may change.</summary>
    public static readonly string[] Outcome = ["ownplayersave", "achievement", "resources"];

    private readonly HashSet<string> _postponedMessageTypes = [];

    /// <summary>One message each, in the order of their arrival.</summary>
    internal List<Response> Responses { get; } = [];

    public IReadOnlyCollection<string> PostponedMessageTypes => _postponedMessageTypes;

    /// <summary>Holds messages of these names back, until somebody releases them. What it gives back does so.</summary>
    public Action Hold(params string[] names)
    {
        foreach (string name in names) AddPostponedMessageType(name);
        return () => Release(names);
    }

    /// <summary>Applies the messages of these names that were held back, whoever has held them.</summary>
    public void Release(params string[] names)
    {
        foreach (string name in names) RemovePostponedMessageType(name, handlePostponedMessages: true);
    }

    public void AddPostponedMessageType(string name) => _postponedMessageTypes.Add(name);

    /// <param name="handlePostponedMessages">Applies the messages of that name that were held back.</param>
    public void RemovePostponedMessageType(string name, bool handlePostponedMessages)
    {
        _postponedMessageTypes.Remove(name);
        if (handlePostponedMessages) ResponsePostponement.HandlePostponedResponses(Root, name);
    }

    /// <param name="handlePostponedMessages">Applies everything that was held back.</param>
    public void ClearPostponedMessageTypes(bool handlePostponedMessages)
    {
        _postponedMessageTypes.Clear();
        if (handlePostponedMessages) ResponsePostponement.HandleAllPostponedResponses(Root);
    }

    public bool IsPostponed(string name) => _postponedMessageTypes.Contains(name);

    public override void ResetModel()
    {
        _postponedMessageTypes.Clear();
        Responses.Clear();
    }
}

/// <summary>Puts messages aside, and applies them later.</summary>
public static class ResponsePostponement
{
    /// <summary>A release that a handler starts meanwhile does nothing.</summary>
    public static bool IsCurrentlyHandlingAllPostponements { get; private set; }

    /// <summary>Keeps a message of the reply for later when its name is postponed, and tells whether it did.</summary>
    public static bool HandlePostponement(GameModel model, string name, Response response)
    {
        if (!model.PostponedResponses.IsPostponed(name)) return false;
        model.PostponedResponses.Responses.Add(new Response(name, response.Messages[name], response.Group,
            response.RawMessages.GetValueOrDefault(name)));
        Log.Info($"Postponed: {name}");
        return true;
    }

    public static bool HasPostponedResponse(GameModel model, string name) =>
        model.PostponedResponses.Responses.Exists(response => response.HasMessage(name));

    public static void HandlePostponedResponses(GameModel model, params string[] names)
    {
        if (IsCurrentlyHandlingAllPostponements) return;
        var held = model.PostponedResponses.Responses;
        foreach (var response in held.FindAll(response => names.Any(response.HasMessage)))
        {
            // A handler may have released it already, or logged out.
            if (!held.Remove(response)) continue;
            Log.Info($"Handling postponed: {response.GetMessageType()}");
            Apply(model, response);
        }
    }

    public static void HandleAllPostponedResponses(GameModel model)
    {
        if (IsCurrentlyHandlingAllPostponements) return;
        IsCurrentlyHandlingAllPostponements = true;
        var held = model.PostponedResponses.Responses;
        // Applying one may bring further ones.
        for (int i = 0; i < held.Count; i++)
        {
            Log.Info($"Handling postponed response: {held[i].GetMessageType()}");
            Apply(model, held[i]);
        }
        held.Clear();
        IsCurrentlyHandlingAllPostponements = false;
    }

    private static void Apply(GameModel model, Response response)
    {
        ResponseHandling.HandleResponse(model, response, handlePostponement: false);
        response.HandleDirtyModels();
    }
}
