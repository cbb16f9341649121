namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>
/// Messages that wait until a screen has shown how things came about, so that the gold of a fight does not arrive before
/// its last blow.
/// </summary>
public sealed class PostponedResponses(GameModel root) : AModel<GameModel>(root)
{
    private readonly HashSet<string> _types = [];
    private readonly List<Response> _held = [];
    private bool _isReleasingAll;

    public void AddPostponedMessageType(string name) => _types.Add(name);

    /// <param name="handlePostponedMessages">Applies the messages of that name that were held back.</param>
    public void RemovePostponedMessageType(string name, bool handlePostponedMessages)
    {
        _types.Remove(name);
        if (handlePostponedMessages) Release(name);
    }

    /// <param name="handlePostponedMessages">Applies everything that was held back.</param>
    public void ClearPostponedMessageTypes(bool handlePostponedMessages)
    {
        _types.Clear();
        if (handlePostponedMessages) ReleaseAll();
    }

    public bool IsPostponed(string name) => _types.Contains(name);

    public bool HasPostponedResponse(string name) => _held.Any(response => response.HasMessage(name));

    public override void ResetModel()
    {
        _types.Clear();
        _held.Clear();
    }

    /// <summary>Keeps a message for later when its name is postponed.</summary>
    internal bool TryHold(Response response, string name)
    {
        if (!IsPostponed(name)) return false;
        _held.Add(new Response(name, response.Messages[name], response.Group, response.RawMessages.GetValueOrDefault(name)));
        Log.Info($"Postponed: {name}");
        return true;
    }

    private void Release(string name)
    {
        if (_isReleasingAll) return;
        Response[] due = [.. _held.Where(response => response.HasMessage(name))];
        _held.RemoveAll(due.Contains);
        foreach (var response in due) Apply(response);
    }

    private void ReleaseAll()
    {
        if (_isReleasingAll) return;
        _isReleasingAll = true;
        // Applying one may bring further ones.
        for (int i = 0; i < _held.Count; i++) Apply(_held[i]);
        _held.Clear();
        _isReleasingAll = false;
    }

    private void Apply(Response response)
    {
        Log.Info($"Handling postponed: {response.GetMessageType()}");
        ResponseHandling.HandleResponse(Root, response, handlePostponement: false);
        response.HandleDirtyModels();
    }
}
