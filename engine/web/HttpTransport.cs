namespace VantorGames.Engine.Web;

/// <summary>The web beyond this computer.</summary>
public sealed class HttpTransport : IWebTransport, IDisposable
{
    private readonly HttpClient _client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = System.Net.DecompressionMethods.All,
        // Hosts may move while the game is open.
        PooledConnectionLifetime = TimeSpan.FromMinutes(10)
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        var call = new WebCall(completed);
        GameLoop.Current.Await(Task.Run(() => Ask(request, call)), reply => call.End(() => reply.Result));
        return call;
    }

    public void Dispose() => _client.Dispose();

    private async Task<WebReply> Ask(WebRequest request, WebCall call)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(call.Aborted);
        patience.CancelAfter(request.TimeOut);
        try
        {
            using var message = Write(request);
            using var response = await _client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, patience.Token).ConfigureAwait(false);
            return Read(response, await Download(response.Content, call, patience.Token).ConfigureAwait(false));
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

    private static async Task<byte[]> Download(HttpContent content, WebCall call, CancellationToken patience)
    {
        using var stream = await content.ReadAsStreamAsync(patience).ConfigureAwait(false);
        using var body = new MemoryStream();
        byte[] buffer = new byte[16 * 1024];
        while (await stream.ReadAsync(buffer, patience).ConfigureAwait(false) is > 0 and var count)
        {
            body.Write(buffer, 0, count);
            if (content.Headers.ContentLength is > 0 and var length) call.Progress = Math.Min(1, (float)body.Length / length);
        }
        return body.ToArray();
    }

    private static WebReply Read(HttpResponseMessage response, byte[] body)
    {
        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        return response.IsSuccessStatusCode
            ? new WebReply(WebOutcome.Answered, (int)response.StatusCode, body, headers, "")
            : new WebReply(WebOutcome.Refused, (int)response.StatusCode, body, headers, $"{(int)response.StatusCode} {response.ReasonPhrase}");
    }
}
