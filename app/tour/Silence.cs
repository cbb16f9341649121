using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.App.Tour;

/// <summary>While it lasts, the game server hears questions and answers none.</summary>
internal sealed class Silence : IWebTransport, IWebCall, IDisposable
{
    private readonly IWebTransport? _usual = ARequest.Transport;

    public Silence() => ARequest.Transport = this;

    public IWebCall Send(WebRequest request, Action<WebReply> completed) => this;

    public void Abort() { }

    public void Dispose()
    {
        ARequest.Transport = _usual;
        ARequest.AbortRequests(ignoreResult: true);
    }
}
