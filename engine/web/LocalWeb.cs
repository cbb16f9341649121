namespace VantorGames.Engine.Web;

/// <summary>Answers the requests to chosen hosts inside the process, by their names, and passes all others on.</summary>
public sealed class LocalWeb(IReadOnlyDictionary<string, Func<WebRequest, WebReply>> hosts, IWebTransport? beyond = null) : IWebTransport
{
    private readonly Queue<(WebCall Call, WebReply Reply, Task Saving)> _held = [];

    /// <summary>Comes before a local host is asked, and calls back when what is wanted has been made.</summary>
    public Action<WebRequest, Action> Prepare { get; init; } = static (_, ready) => ready();
    /// <summary>Ends when what the hosts have done so far is on the disk. Replies wait for it, so a kill takes back nothing seen.</summary>
    public Func<Task> WhenSaved { get; init; } = static () => Task.CompletedTask;

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        var host = hosts.GetValueOrDefault(request.Address.Authority);
        if (host == null && beyond != null) return beyond.Send(request, completed);
        var call = new WebCall(completed);
        Prepare(request, () => GameLoop.Current.Post(() =>
        {
            var unreached = WebReply.None(WebOutcome.Failed, $"{request.Address.Host} cannot be reached.");
            Hold(call, host == null || call.Aborted.IsCancellationRequested ? unreached : Ask(host, request));
        }));
        return call;
    }

    private void Hold(WebCall call, WebReply reply)
    {
        var saving = WhenSaved();
        _held.Enqueue((call, reply, saving));
        if (saving.IsCompleted) Release();
        else GameLoop.Current.Await(saving, _ => Release());
    }

    /// <summary>Replies are heard in the order in which they were given.</summary>
    private void Release()
    {
        while (_held.TryPeek(out var next) && next.Saving.IsCompleted)
        {
            _held.Dequeue();
            next.Call.End(() => next.Reply);
        }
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
