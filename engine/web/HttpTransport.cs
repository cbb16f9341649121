namespace VantorGames.Engine.Web;

/// <summary>The web beyond this computer.</summary>
public sealed class HttpTransport : IWebTransport, IDisposable
{
    private readonly HttpClient _client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = System.Net.DecompressionMethods.All,
        // Hosts may move while the game is open.
        PooledConnectionLifetime = TimeSpan.FromMinutes(10)
    }) { Timeout = Timeout.InfiniteTimeSpan };

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        var call = new WebCall(completed);
        Task.Run(async () =>
        {
            var reply = await Ask(request, call.Aborted).ConfigureAwait(false);
            call.End(() => reply);
        });
        return call;
    }

    public void Dispose() => _client.Dispose();

    private async Task<WebReply> Ask(WebRequest request, CancellationToken aborted)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(aborted);
        patience.CancelAfter(request.TimeOut);
        try
        {
            using var message = Write(request);
            using var response = await _client.SendAsync(message, patience.Token).ConfigureAwait(false);
            return await Read(response).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            return WebReply.None(WebOutcome.TimedOut, $"{request.Address.Host} did not answer in time.");
        }
        catch (Exception error)
        {
            return WebReply.None(WebOutcome.Failed, error.Message);
        }
    }

    private static HttpRequestMessage Write(WebRequest request)
    {
        var message = new HttpRequestMessage(request.Form == null ? HttpMethod.Get : HttpMethod.Post, request.Address);
        if (request.Form != null) message.Content = new FormUrlEncodedContent(request.Form);
        foreach (var (name, value) in request.Headers) message.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    private static async Task<WebReply> Read(HttpResponseMessage response)
    {
        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        byte[] body = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
        return response.IsSuccessStatusCode
            ? new WebReply(WebOutcome.Answered, (int)response.StatusCode, body, headers, "")
            : new WebReply(WebOutcome.Refused, (int)response.StatusCode, body, headers, $"{(int)response.StatusCode} {response.ReasonPhrase}");
    }
}
