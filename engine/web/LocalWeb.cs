namespace VantorGames.Engine.Web;

/// <summary>Answers the requests to chosen hosts inside the process, by their names, and passes all others on.</summary>
public sealed class LocalWeb(IReadOnlyDictionary<string, Func<WebRequest, WebReply>> hosts, IWebTransport? beyond = null) : IWebTransport
{
    /// <summary>Comes before a local host is asked, and calls back when what is wanted has been made.</summary>
    public Action<WebRequest, Action> Prepare { get; init; } = static (_, ready) => ready();

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        var host = hosts.GetValueOrDefault(request.Address.Authority);
        if (host == null && beyond != null) return beyond.Send(request, completed);
        var call = new WebCall(completed);
        Prepare(request, () => GameLoop.Current.Post(() => call.End(() => host != null
            ? Ask(host, request)
            : WebReply.None(WebOutcome.Failed, $"{request.Address.Host} cannot be reached."))));
        return call;
    }

    private static WebReply Ask(Func<WebRequest, WebReply> host, WebRequest request)
    {
        try
        {
            return host(request);
        }
        catch (Exception error)
        {
            Faults.Report(error);
            return WebReply.None(WebOutcome.Failed, error.Message);
        }
    }
}
