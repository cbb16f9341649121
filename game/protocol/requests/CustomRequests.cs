/*
 * Downloads text, raw bytes or pictures over the transport that the game requests use as well.
 * Send checks the address and passes OnCompleted as the callback, which sorts the reply by its
 * outcome. For an answer, the subclass turns the body into content with Read and words it for the
 * log with Describe. Whatever goes wrong ends in Fail, so a completed reply leads to either
 * onSuccess or onError, both run through Response.Guarded.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Fetches something that is no question to the game server: a page, a file or a picture.</summary>
/// <param name="requestName">For the log.</param>
/// <param name="acceptEmptyResponses">Nothing is an answer too.</param>
/// <param name="postData">Sent as a form when there is one.</param>
public abstract class ACustomRequest<T>(
    string requestName, string requestUrl, Action<T>? onSuccess, Action<string>? onError,
    bool acceptEmptyResponses = false, IReadOnlyDictionary<string, string>? postData = null) where T : class
{
    protected string RequestName { get; } = requestName;

    public void Send()
    {
        // On a bad address onError runs inside this call, before Send returns, and nothing reaches
        // the transport.
        if (!Uri.TryCreate(requestUrl, UriKind.Absolute, out var address))
        {
            Fail("has no valid address");
            return;
        }
        // Queries and credentials can be secrets.
        Log.Info($"{RequestName} request: {address.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped)}");
        // The transport is static and must be set before the first Send. Without postData the form
        // stays null.
        ARequest.Transport!.Send(new WebRequest(address) { Form = postData }, OnCompleted);
    }

    /// <summary>Nothing when the body is none of this kind.</summary>
    protected abstract T? Read(byte[] body);

    /// <summary>For the log.</summary>
    protected abstract string Describe(T content);

    /// <summary>Some servers say in words why they refuse.</summary>
    protected virtual string? ReadError(byte[] body) => null;

    private void OnCompleted(WebReply reply)
    {
        // Only a refusal has a body worth reading for words; the other failures report just the
        // transport's error.
        if (reply.Outcome == WebOutcome.Refused) Fail($"HTTP error: {reply.Error}", ReadError(reply.Body));
        else if (reply.Outcome != WebOutcome.Answered) Fail($"network error: {reply.Error}");
        else if ((reply.Body.Length > 0 || acceptEmptyResponses) && Read(reply.Body) is { } content)
        {
            Log.Info($"{RequestName} response: {Describe(content)}");
            Response.Guarded(() => onSuccess?.Invoke(content));
        }
        else Fail("response is empty");
    }

    private void Fail(string reason, string? words = null)
    {
        Log.Warning($"{RequestName} {reason}");
        if (words != null) Log.Info($"{RequestName} response: {CustomRequest.ForLog(words)}");
        // The server's own words win over the reason. Only null falls back, which is why ReadError
        // must not return an empty text for an empty body.
        Response.Guarded(() => onError?.Invoke(words ?? $"{RequestName} {reason}"));
    }
}

public sealed class CustomRequest(
    string requestName, string requestUrl, Action<string>? onSuccess, Action<string>? onError = null,
    bool acceptEmptyResponses = false, IReadOnlyDictionary<string, string>? postData = null)
    : ACustomRequest<string>(requestName, requestUrl, onSuccess, onError, acceptEmptyResponses, postData)
{
    private const int LongestLogged = 2000;

    /// <summary>
    /// A text of 2000 characters is still logged, without its secrets; one of 2001 leaves only its
    /// length.
    /// </summary>
    internal static string ForLog(string text) => text.Length > LongestLogged ? $"LONG CONTENT [{text.Length} CHARS]" : Response.WithoutSecrets(text);

    protected override string Read(byte[] body) => Encoding.UTF8.GetString(body);
    protected override string Describe(string content) => ForLog(content);
    protected override string? ReadError(byte[] body) => body.Length > 0 ? Read(body) : null;
}

public sealed class CustomRequestBinary(
    string requestName, string requestUrl, Action<byte[]>? onSuccess, Action<string>? onError = null, bool acceptEmptyResponses = false)
    : ACustomRequest<byte[]>(requestName, requestUrl, onSuccess, onError, acceptEmptyResponses)
{
    protected override byte[] Read(byte[] body) => body;
    protected override string Describe(byte[] content) => $"{content.Length} bytes";
}

public sealed class CustomRequestSprite(string requestName, string requestUrl, Action<Sprite>? onSuccess, Action<string>? onError = null)
    : ACustomRequest<Sprite>(requestName, requestUrl, onSuccess, onError)
{
    /// <summary>
    /// Set by Read and used by Describe, so Read has to come first, as it does in OnCompleted.
    /// </summary>
    private SKImageInfo _picture;

    internal static Sprite? Decode(byte[] body, string name)
    {
        using var image = SKImage.FromEncodedData(body);
        // An encoded image decodes lazily. The pixels are forced out here because the image is
        // disposed on return, while the texture lives on.
        return image?.ToRasterImage(ensurePixelData: true) is { } pixels ? new Sprite(new Texture(name, pixels)) : null;
    }

    protected override Sprite? Read(byte[] body)
    {
        _picture = SKBitmap.DecodeBounds(body);
        return Decode(body, RequestName);
    }

    protected override string Describe(Sprite content) => $"texture {_picture.Width}x{_picture.Height}, {_picture.ColorType}";
}
