using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Requests;

public abstract partial class ARequest
{
    private const string NoSessionID = "00000000000000000000000000000000";
    private const string DefaultCryptoID = "0-00000000000000";
    private static readonly TimeSpan TimeOut = TimeSpan.FromSeconds(30);

    private static bool _missedAnswer;

    private IWebCall? _call;

    /// <summary>Carries every request. The start sets it.</summary>
    public static IWebTransport? Transport { get; set; }
    /// <summary>Hears of each request that got no answer, and of nothing after each one that did.</summary>
    public static Action<WebReply?>? OnNetworkError { get; set; }

    protected override void DoExecute()
    {
        string wire = ToWire();
        Log.Info($"Send Request: {(HasSecrets ? RequestName : wire)}");
        var request = new WebRequest(GetAddress(wire)) { Headers = GetHeaders(), TimeOut = TimeOut };
        GameModel.Server.RequestCount++;
        _call = Transport!.Send(request, OnRequestCompleted);
        _startTime = GameLoop.Current.Clock.RealTime;
        InFlight.Add(this);
    }

    /// <summary>A request whose reply is no list of messages reads it itself.</summary>
    protected virtual void OnResponse(string text) => HandleResponse(Response.Parse(text, Group));

    /// <summary>Runs at every ending, when the reply is in the model and before whoever waits hears of it.</summary>
    protected virtual void OnAfterResponseHandled(Response response) { }

    protected void HandleResponse(Response response)
    {
        ResponseHandling.HandleResponse(GameModel, response, handlePostponement: true);
        End(response);
        if (!response.ErrorHandled) Response.Guarded(() => ErrorHandling.HandleError(GameModel, response));
        response.HandleDirtyModels();
        OnNetworkError?.Invoke(null);
    }

    private void End(Response response)
    {
        Response.Guarded(() => OnAfterResponseHandled(response));
        Response.Guarded(() => ResponseAction?.Invoke(response));
    }

    private void OnRequestCompleted(WebReply reply)
    {
        if (!InFlight.Remove(this)) return;
        _missedAnswer = reply.Outcome != WebOutcome.Answered;
        if (!_missedAnswer)
        {
            if (reply.Status == 200) GameModel.Server.CurrentGSNode = reply.Headers.GetValueOrDefault("vt-node", "");
            OnResponse(reply.Text);
            return;
        }
        Log.Warning($"Network/HTTP Error: {reply.Error}");
        OnNetworkError?.Invoke(reply);
        End(Response.CreateLostResponse(Group));
    }

    private Uri GetAddress(string wire)
    {
        var server = GameModel.Server;
        bool hasKey = server.CryptoKey.Length > 0;
        byte[] cipher = AESUtils.EncryptStringToBytes(
            $"{(NeedsSessionID ? server.SessionID : NoSessionID)}|{wire}",
            hasKey ? server.CryptoKey : Server.AesDefaultKey,
            Server.AesDefaultIV);
        string query = (hasKey ? server.CryptoIDString : DefaultCryptoID) + Convert.ToBase64String(cipher).Replace('+', '-').Replace('/', '_');
        // A number that is never the same twice keeps caches out.
        return new Uri(string.Create(CultureInfo.InvariantCulture,
            $"https://{server.CurrentServerDomain}/req.php?req={query}&rnd={Random.Shared.NextSingle()}&c={server.RequestCount}"));
    }

    private Dictionary<string, string> GetHeaders()
    {
        var headers = new Dictionary<string, string>();
        if (RequestAuthorization.AuthString is { Length: > 0 } credentials) headers["AUTHORIZATION"] = credentials;
        if (GameModel.Server.SessionID is { Length: > 0 } session) headers["VT-Session"] = session;
        if (GameModel.Players.Own.ID is > 0 and var player) headers["VT-Player"] = RequestHelper.AsString(player);
        // The world tells each change once. What was in a lost answer it tells again when it hears of the loss.
        if (_missedAnswer) headers["VT-Missed"] = "1";
        return headers;
    }
}
