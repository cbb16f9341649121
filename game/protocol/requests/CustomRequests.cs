using SkiaSharp;
using VantorGames.Engine.Drawing;

namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Fetches something that is no question to the game server: a page, a file or a picture.</summary>
/// <param name="requestName">For the log. Addresses and contents can hold secrets and stay out of it.</param>
public abstract class ACustomRequest<T>(string requestName, string requestUrl, Action<T>? onSuccess, Action<string>? onError) where T : class
{
    protected string RequestName { get; } = requestName;
    /// <summary>Sent as a form when there is one.</summary>
    public IReadOnlyDictionary<string, string>? PostData { get; init; }
    /// <summary>Nothing is an answer too.</summary>
    public bool AcceptEmptyResponses { get; init; }

    public void Send()
    {
        Log.Info($"{RequestName} request");
        if (Uri.TryCreate(requestUrl, UriKind.Absolute, out var address))
            ARequest.Transport!.Send(new WebRequest(address) { Form = PostData }, OnCompleted);
        else Fail("no valid address");
    }

    /// <summary>Nothing when the body is none of this kind.</summary>
    protected abstract T? Read(byte[] body);

    /// <summary>Some servers say in words why they refuse.</summary>
    protected virtual string? ReadError(byte[] body) => null;

    private void OnCompleted(WebReply reply)
    {
        if (reply.Outcome == WebOutcome.Refused) Fail($"HTTP error: {reply.Error}", ReadError(reply.Body));
        else if (reply.Outcome != WebOutcome.Answered) Fail($"network error: {reply.Error}");
        else if ((reply.Body.Length > 0 || AcceptEmptyResponses) && Read(reply.Body) is { } content)
        {
            Log.Info($"{RequestName} response: {reply.Body.Length} bytes");
            Response.Guarded(() => onSuccess?.Invoke(content));
        }
        else Fail("response is empty");
    }

    private void Fail(string reason, string? words = null)
    {
        Log.Warning($"{RequestName} {reason}");
        Response.Guarded(() => onError?.Invoke(words ?? $"{RequestName} {reason}"));
    }
}

public sealed class CustomRequest(string requestName, string requestUrl, Action<string>? onSuccess, Action<string>? onError = null)
    : ACustomRequest<string>(requestName, requestUrl, onSuccess, onError)
{
    protected override string Read(byte[] body) => Encoding.UTF8.GetString(body);
    protected override string? ReadError(byte[] body) => body.Length > 0 ? Read(body) : null;
}

public sealed class CustomRequestBinary(string requestName, string requestUrl, Action<byte[]>? onSuccess, Action<string>? onError = null)
    : ACustomRequest<byte[]>(requestName, requestUrl, onSuccess, onError)
{
    protected override byte[] Read(byte[] body) => body;
}

public sealed class CustomRequestSprite(string requestName, string requestUrl, Action<Sprite>? onSuccess, Action<string>? onError = null)
    : ACustomRequest<Sprite>(requestName, requestUrl, onSuccess, onError)
{
    protected override Sprite? Read(byte[] body) =>
        SKImage.FromEncodedData(body) is { } image ? new Sprite(new Texture(RequestName, image)) : null;
}
