/*
 * Sends requests through one shared HttpClient and turns their results, failures included, into a
 * WebReply. Send runs Ask in a task and passes its reply to the call by way of the game loop. Ask
 * writes a message, follows redirects by its own rules, downloads the body up to the request's
 * limit and lets Read build the reply. One token, cancelled by the call or by the time limit, runs
 * through all these waits.
 */
using System.Net;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace VantorGames.Engine.Web;

/// <summary>The web beyond this computer. Every server must prove who it is.</summary>
/// <param name="trust">Whose signature counts as proof; that of the system's authorities when nothing is given.</param>
public sealed class HttpTransport(X509ChainPolicy? trust = null) : IWebTransport, IDisposable
{
    private const int MostRedirects = 5;

    /// <summary>
    /// The handler must not follow redirects, or the rules in Redirect would be passed over. The
    /// client's own timeout is off because each request brings its TimeOut; the default of 100
    /// seconds would cut longer ones short.
    /// </summary>
    private readonly HttpClient _client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        AllowAutoRedirect = false,
        SslOptions = { CertificateChainPolicy = trust },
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
        // Set once, before the loop: redirects and download share this time, and a redirect does
        // not start it anew.
        patience.CancelAfter(request.TimeOut);
        try
        {
            for (int redirects = 0; ; redirects++)
            {
                // Written anew on each round, since HttpClient refuses to send the same message
                // twice.
                using var message = Write(request);
                // Returns once the headers are there, so that Download can count the body as it
                // comes and stop early.
                using var response = await _client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, patience.Token).ConfigureAwait(false);
                // Five redirects are followed. A sixth, or one that Redirect turns down, is
                // downloaded like any other reply, and Read makes it Refused because its status is
                // no success.
                if (redirects < MostRedirects && Redirect(request, response) is { } next) request = next;
                else if (await Download(response.Content, request.MostBytes, call, patience.Token).ConfigureAwait(false) is { } body)
                    return Read(response, body);
                else return WebReply.None(WebOutcome.Unusable, $"{request.Address.Host} sends more than {request.MostBytes} bytes.");
            }
        }
        catch (Exception) when (patience.IsCancellationRequested)
        {
            // The token is asked, not the type of the exception, since a cancelled wait can
            // surface in several forms. This case must stand first, or the general one would
            // report Failed.
            return WebReply.None(WebOutcome.TimedOut, $"{request.Address.Host} did not answer in time.");
        }
        catch (HttpRequestException error) when (error.InnerException is AuthenticationException reason)
        {
            return WebReply.None(WebOutcome.Untrusted, $"{request.Address.Host} is not trusted: {reason.Message}");
        }
        catch (Exception error)
        {
            return WebReply.None(WebOutcome.Failed, $"{request.Address.Host}: {error.GetBaseException().Message}");
        }
    }

    private static HttpRequestMessage Write(WebRequest request)
    {
        var message = new HttpRequestMessage(request.Form == null ? HttpMethod.Get : HttpMethod.Post, request.Address);
        if (request.Form != null) message.Content = new FormUrlEncodedContent(request.Form);
        foreach (var (name, value) in request.Headers) message.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    /// <summary>The request that a redirect asks for. Nothing for any other reply, and for a redirect that is not to be followed.</summary>
    private static WebRequest? Redirect(WebRequest request, HttpResponseMessage response)
    {
        int status = (int)response.StatusCode;
        if (status is not (301 or 302 or 303 or 307 or 308) || response.Headers.Location is not { } location) return null;
        // Location may be relative: "/b" is resolved against the address just asked.
        var target = new Uri(request.Address, location);
        // A redirect may go to https from anywhere, but to another scheme only from that same
        // scheme, so never from https down to http.
        if (target.Scheme != Uri.UriSchemeHttps && target.Scheme != request.Address.Scheme) return null;
        // Authority includes a port that is not the default, so another port counts as another
        // host.
        if (request.StaysOnHost && target.Authority != request.Address.Authority) return null;
        // 307 and 308 repeat the form; 301, 302 and 303 drop it, which makes Write choose GET.
        return request with { Address = target, Form = status >= 307 ? request.Form : null };
    }

    /// <summary>Nothing when there is more than was asked for.</summary>
    private static async Task<byte[]?> Download(HttpContent content, int mostBytes, WebCall call, CancellationToken patience)
    {
        using var stream = await content.ReadAsStreamAsync(patience).ConfigureAwait(false);
        using var body = new MemoryStream();
        byte[] buffer = new byte[16 * 1024];
        while (await stream.ReadAsync(buffer, patience).ConfigureAwait(false) is > 0 and var count)
        {
            // Tested before writing, so the body never outgrows the limit: with 90 of 100 bytes
            // held, 10 more fit and 11 end the download. What counts is the size after
            // decompression.
            if (body.Length + count > mostBytes) return null;
            body.Write(buffer, 0, count);
            // Without a stated length, Progress stays as it was.
            if (content.Headers.ContentLength is > 0 and var length) call.Progress = Math.Min(1, (float)body.Length / length);
        }
        return body.ToArray();
    }

    private static WebReply Read(HttpResponseMessage response, byte[] body)
    {
        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        // A refused reply keeps its body and headers, so the caller can still read what the server
        // said.
        return response.IsSuccessStatusCode
            ? new WebReply(WebOutcome.Answered, (int)response.StatusCode, body, headers, "")
            : new WebReply(WebOutcome.Refused, (int)response.StatusCode, body, headers, $"{(int)response.StatusCode} {response.ReasonPhrase}");
    }
}
