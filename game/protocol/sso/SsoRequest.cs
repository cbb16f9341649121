/*
 * Asks the sign-on server about accounts and hands its answer to a callback. The static methods
 * pair a sign-on method with a procedure and pass the session to Send, which builds the address
 * from the token and the optional codes and gives it to a CustomRequest. A reply comes back
 * through OnAnswered, which lets the sign-on method handle each message before it parses account
 * lists itself; a loss goes through OnLost. Init has to run first, because Url starts the address
 * and is empty until then.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>One question to the sign-on server. It answers as a game server does.</summary>
public sealed class SsoRequest
{
    public const string ProcedureAccountList = "account/list", ProcedureAccountStatus = "account/status",
        ProcedureAccountConnect = "account/connect", ProcedureAccountDisconnect = "account/disconnect", ProcedureAccountLogin = "account/login";

    /// <summary>
    /// Printable, yet escaped by Encode, so that a name with "&amp;" or "=" in it does not begin a
    /// new parameter: "a&amp;b" becomes "a%26b".
    /// </summary>
    private const string Reserved = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";

    private readonly ASsoMethod _method;
    private readonly string _procedure;
    private readonly Action<Response>? _onResponse;

    private SsoRequest(ASsoMethod method, string procedure, Action<Response>? onResponse) =>
        (_method, _procedure, _onResponse) = (method, procedure, onResponse);

    /// <summary>Of the sign-on server, with its scheme and without a slash at the end.</summary>
    public static string Url { get; private set; } = "";

    public static void Init(string serverUrl)
    {
        // All slashes at the end go, because Send puts one of its own between Url and the
        // procedure.
        Url = serverUrl.TrimEnd('/');
        Log.Info($"SSO| Set SSO Server to: {Url}");
    }

    public static void GetAccountList(ASsoMethod method, string sessionID, Action<Response>? onResponse) =>
        new SsoRequest(method, ProcedureAccountList, onResponse).Send(sessionID);

    public static void GetAccountStatus(ASsoMethod method, string sessionID, Action<Response>? onResponse) =>
        new SsoRequest(method, ProcedureAccountStatus, onResponse).Send(sessionID);

    /// <summary>
    /// Shares its procedure with GetAccountStatus; the account parameters alone make it a question
    /// about one account.
    /// </summary>
    public static void CheckAccount(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string name, int playerID) =>
        new SsoRequest(method, ProcedureAccountStatus, onResponse).Send(sessionID, Account(serverID, name, playerID));

    public static void ConnectAccount(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string name, int playerID) =>
        new SsoRequest(method, ProcedureAccountConnect, onResponse).Send(sessionID, Account(serverID, name, playerID));

    public static void DisconnectAccount(
        ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string name, int playerID) =>
        new SsoRequest(method, ProcedureAccountDisconnect, onResponse).Send(sessionID, Account(serverID, name, playerID));

    /// <summary>The reply has a "sessionid" with which the hero enters his world.</summary>
    public static void Login(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string name, int playerID) =>
        new SsoRequest(method, ProcedureAccountLogin, onResponse).Send(sessionID, Account(serverID, name, playerID));

    public static string ToRequestMethodString(ASsoMethod method) => method.NormalizedName;

    /// <summary>A blank travels as an escaped plus sign. The server tells it from a real one by the capital.</summary>
    public static string Encode(string text) => string.Concat(Encoding.UTF8.GetBytes(text).Select(static code => (char)code switch
    {
        ' ' => "%2B",
        > ' ' and <= '~' and var letter when !Reserved.Contains(letter) => letter.ToString(),
        _ => $"%{code:x2}",
    }));

    /// <summary>
    /// Starts with "&amp;" because Send appends it to a query that has already begun. Server 3, a
    /// name whose original is "Jo Li" and player 7 give
    /// "&amp;serverid=3&amp;accountname=Jo%2BLi&amp;playerid=7".
    /// </summary>
    private static string Account(int serverID, string name, int playerID) =>
        string.Create(CultureInfo.InvariantCulture, $"&serverid={serverID}&accountname={Encode(PlainText.Original(name))}&playerid={playerID}");

    /// <summary>
    /// An empty value drops its key too, whereas sessionid is sent even when it is empty.
    /// </summary>
    private static string Optional(string key, string value) => value.Length == 0 ? "" : $"&{key}={Encode(value)}";

    private static bool IsAccountList(string message) => message.EndsWith(SsoAccount.MessageSuffix, StringComparison.Ordinal);

    private void Send(string sessionID, string account = "")
    {
        // Without a token nothing is sent, and the callback gets its error before Send returns, so
        // a caller must be ready for it within its own call.
        if (_method.Token is not { Length: > 0 } token)
        {
            string error = $"{_method.MethodName} token is null/empty, can't send request (procedure '{_procedure}')";
            _onResponse?.Invoke(Response.CreateErrorResponse(error, group: ""));
            return;
        }
        // The account goes in as it is, because its name is escaped already; encoding it again
        // would turn its "&" and "=" into plain text.
        string address = $"{Url}/{_procedure}?method={ToRequestMethodString(_method)}&sessionid={Encode(sessionID)}&token={Encode(token)}"
            + Optional("authcode", _method.AuthorizationCode) + Optional("externalid", _method.ExternalID) + account;
        new CustomRequest($"SSO[{_method.MethodName}]:{_procedure}", address, OnAnswered, OnLost).Send();
    }

    private void OnAnswered(string text)
    {
        var response = Response.Parse(text, group: "");
        // A reply needs to be of the world or to hold at least one account list. Otherwise it
        // counts as lost, and the return keeps the callback from running a second time.
        if (!response.IsOfWorld && !response.Messages.Keys.Any(IsAccountList))
        {
            OnLost($"SSO[{_method.MethodName}]:{_procedure} response makes no sense");
            return;
        }
        foreach (string name in response.Messages.Keys)
        {
            // The sign-on method comes first. For a message it handles, this loop neither parses
            // accounts nor ends the loading sign.
            if (_method.HandleSsoServerResponse(response, _procedure, name)) continue;
            if (!response.Success || !IsAccountList(name)) continue;
            SsoAccount.Parse(response, name);
            EventBus.Instance?.OnIsLoading(false);
        }
        // After the loop, so that the callback finds the account lists parsed.
        _onResponse?.Invoke(response);
    }

    private void OnLost(string error) => _onResponse?.Invoke(Response.CreateLostResponse(group: "", PlainText.From(error)));
}
