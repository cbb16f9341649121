namespace VantorGames.HarnockAndZindle.Network.Requests;

public abstract partial class ARequest
{
    private static readonly List<ARequest> InFlight = [];

    private static event Action<ARequest>? Sending;

    private double _startTime;

    /// <summary>Sent and not yet answered.</summary>
    public static IReadOnlyList<ARequest> Requests => InFlight;
    public static int RequestCount => InFlight.Count;

    /// <summary>The reply to a request that is sent during a logout would bring the old player back.</summary>
    public override bool CanExecute => base.CanExecute && !GameModel.Server.IsLoggingOut;

    public static int GetRequestCount(string requestName) => InFlight.Count(request => request.RequestName == requestName);

    public static bool IsRequestInProgress(string requestName) => GetRequestCount(requestName) > 0;

    private bool IsBeforeItsTurn => this is AQueuedRequest && FirstInQueue is { } first && first != this;
    private static ARequest? FirstInQueue => InFlight.Find(static request => request is AQueuedRequest);

    /// <summary>Does something, and returns the first request that it has sent; nothing when there was no reason to.</summary>
    public static ARequest? SentBy(Action act)
    {
        ARequest? first = null;
        Sending += Note;
        try
        {
            act();
        }
        finally
        {
            Sending -= Note;
        }
        return first;

        void Note(ARequest request) => first ??= request;
    }

    /// <summary>Ends all requests without an answer.</summary>
    /// <param name="ignoreResult">The player is not told of a lost connection.</param>
    public static void AbortRequests(bool ignoreResult)
    {
        foreach (var request in InFlight.ToArray()) request.Abort(ignoreResult);
    }

    /// <summary>The same for those of one name.</summary>
    public static void AbortRequests(string requestName, bool ignoreResult)
    {
        foreach (var request in InFlight.FindAll(request => request.RequestName == requestName)) request.Abort(ignoreResult);
    }

    /// <param name="ignoreResult">The player is not told of a lost connection.</param>
    public void Abort(bool ignoreResult)
    {
        if (ignoreResult && InFlight.Remove(this)) End(Response.CreateLostResponse(Group));
        if (_call != null) _call.Abort();
        else OnRequestCompleted(WebReply.None(WebOutcome.Aborted, "The request was aborted."));
    }

    private static void SendNextInTurn()
    {
        if (FirstInQueue is { _call: null, MustWait: false } next) next.SendRequest();
    }

    /// <summary>The request and for how long it has been on its way.</summary>
    public string GetDebugString() =>
        $"{RequestName}{(Group.Length > 0 ? $" ({Group})" : "")} - {(int)(GameLoop.Current.Clock.RealTime - _startTime)}s";
}
