/*
 * Carries a request from the click to its end. DoExecute lists it in InFlight and sends it at once
 * unless it must wait; SendRequest builds the address and hands it to Transport, which must be set
 * by then. OnRequestCompleted takes the reply, brings it into the model or treats it as a loss,
 * and then lets the next request or a renewal of the session go ahead. In InFlight, a request
 * whose _call is null is still waiting, and the queue and the renewal rely on that.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Requests;

public abstract partial class ARequest
{
    public const char Separator = '|';
    public const string NoSessionID = "00000000000000000000000000000000";
    public const string RequestPrefix = "/req.php?req=";
    public const string CryptoPrefixNoAes = "0-000000000000-0";
    public const string CryptoPrefixAesDefaultKey = "0-00000000000000";
    public const string GameServerNodeKey = "vt-node";
    /// <summary>In seconds.</summary>
    public const int RequestTimeout = 30;

    /// <summary>
    /// 4 &lt;&lt; 20 is 4,194,304 bytes, the most that a reply may have.
    /// </summary>
    private const int LargestReply = 4 << 20;

    private IWebCall? _call;
    /// <summary>
    /// Kept in a field because the request may have to wait before it is sent. Null means that
    /// there is no form.
    /// </summary>
    private IReadOnlyDictionary<string, string>? _form;

    /// <summary>Carries every request. The start sets it.</summary>
    public static IWebTransport? Transport { get; set; }
    /// <summary>Hears of each request that got no answer, and of nothing after each one that did.</summary>
    public static Action<WebReply?>? OnNetworkError { get; set; }
    public static bool UseEncryption { get; set; } = true;

    public void Send() => Execute();

    /// <summary>Sends it as a POST that carries a form.</summary>
    public void SendPost(IReadOnlyDictionary<string, string> form)
    {
        _form = form;
        Send();
    }

    protected override void DoExecute()
    {
        // Raised before the decision to wait, so SentBy also gets a request that is not sent yet.
        Sending?.Invoke(this);
        _startTime = GameLoop.Current.Clock.RealTime;
        if (!MustWait) SendRequest();
        // Listed only after sending, so the transport must not answer before Send returns:
        // OnRequestCompleted ignores a request that is not in the list.
        InFlight.Add(this);
        // If a lost reply makes this request wait and nothing else is on its way, no reply will
        // come to start the renewal, so it has to start here.
        RenewSessionIfDue();
    }

    /// <summary>A request whose reply is no list of messages reads it itself.</summary>
    protected virtual void OnResponse(string text) => HandleResponse(Response.Parse(text, Group));

    /// <summary>Runs at every ending, when the reply is in the model and before whoever waits hears of it.</summary>
    protected virtual void OnAfterResponseHandled(Response response) { }

    protected void HandleResponse(Response response)
    {
        if (!response.IsOfWorld)
        {
            HandleLoss(WebReply.None(WebOutcome.Unusable, "The reply makes no sense."));
            return;
        }
        // The model would not have let the player ask, so an earlier answer has told less than has happened.
        if (response.ErrorMessage == NotNow && !_isRepeated) NoteUnheard();
        if (NeedsSessionID) NoteOrder(response);
        ResponseHandling.HandleResponse(GameModel, response, handlePostponement: true);
        // The model is up to date by now. ErrorHandled is read only after this, so that whoever
        // waited has had the chance to set it.
        End(response);
        if (!response.ErrorHandled && !IsRefusedRepetition(response)) Response.Guarded(() => ErrorHandling.HandleError(GameModel, response));
        response.HandleDirtyModels();
        OnNetworkError?.Invoke(null);
    }

    /// <summary>Ends it without an answer that could be used.</summary>
    protected void HandleLoss(WebReply reply)
    {
        Log.Warning($"Network/HTTP Error: {reply.Error}");
        NoteUnheard();
        OnNetworkError?.Invoke(reply);
        End(Response.CreateLostResponse(Group));
    }

    private void NoteUnheard()
    {
        // The whole text is kept, since OnRenewed compares it with the waiting requests to
        // recognise a repetition.
        if (NeedsSessionID) GameModel.Server.UnheardRequests.Add(ToString());
    }

    private void End(Response response)
    {
        Response.Guarded(() => OnAfterResponseHandled(response));
        Response.Guarded(() => ResponseAction?.Invoke(response));
    }

    private void SendRequest()
    {
        var (server, world) = (GameModel.Server, World);
        // The session and its key belong to the current server. A request to another world goes
        // out with NoSessionID and the default key.
        bool isAtHome = world == server.CurrentServerDomain;
        string plain = $"{(NeedsSessionID && isAtHome ? server.SessionID : NoSessionID)}{Separator}{this}";
        string query = UseEncryption ? Encrypt(plain, server, isAtHome) : CryptoPrefixNoAes + Uri.EscapeDataString(plain);
        Dictionary<string, string> headers = [];
        RequestAuthorization.AddAuthHeader(headers);
        if (isAtHome) RequestHelper.AddSessionHeaders(headers, GameModel);
        Log.Info($"Send Request: {LogText}");
        var request = new WebRequest(new Uri($"{WebConstants.Https}{world}{RequestPrefix}{query}"))
        {
            Form = _form, Headers = headers, TimeOut = TimeSpan.FromSeconds(RequestTimeout), MostBytes = LargestReply, StaysOnHost = true,
        };
        server.RequestCount++;
        // Counts in the order of sending, not of creation. If the reply to 8 is handled before
        // that to 7 and both tell the same message, NoteOrder sees 8 > 7 and asks for a renewal.
        _number = ++_lastNumber;
        _call = Transport!.Send(request, OnRequestCompleted);
    }

    private static string Encrypt(string plain, Server server, bool usesSessionKey)
    {
        var (cryptoID, key) = usesSessionKey && server.CryptoKey.Length > 0
            ? (Uri.EscapeDataString(server.CryptoIDString), server.CryptoKey)
            : (CryptoPrefixAesDefaultKey, Server.AesDefaultKey);
        // In a query a plus sign can be read as a space, and a slash is a separator in addresses,
        // so both are replaced.
        string cipher = Convert.ToBase64String(AESUtils.EncryptStringToBytes(plain, key, Server.AesDefaultIV)).Replace('+', '-').Replace('/', '_');
#pragma warning disable RS0030 // This number only keeps caches out. The game's own chance must not depend on how often it polls.
        float noise = Random.Shared.NextSingle();
#pragma warning restore RS0030
        // The invariant culture keeps the decimal point; elsewhere 0.5 could become 0,5. The count
        // is raised only after this, so the first request carries c=0.
        return string.Create(CultureInfo.InvariantCulture, $"{cryptoID}{cipher}&rnd={noise}&c={server.RequestCount}");
    }

    private void OnRequestCompleted(WebReply reply)
    {
        // Abort may have removed and ended the request already. Its late completion stops here, so
        // the end is not told twice.
        if (!InFlight.Remove(this)) return;
        if (reply.Outcome == WebOutcome.Answered)
        {
            if (reply.Status == 200) GameModel.Server.CurrentGSNode = reply.Headers.GetValueOrDefault(GameServerNodeKey, "");
            Log.Info($"Request: {LogText}");
            OnResponse(reply.Text);
        }
        else HandleLoss(reply);
        // The queue goes first: if it sends something, the renewal below waits for that reply.
        SendNextInTurn();
        RenewSessionIfDue();
    }
}
