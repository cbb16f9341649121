using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Road.Tests;

/// <summary>From its making on, the world gets every request at once, but its answers wait until the test lets them through.</summary>
public sealed class SlowLine : IWebTransport
{
    private readonly Road _road;
    private readonly List<Action> _waiting = [];
    private bool _isOpen;

    public SlowLine(Road road)
    {
        _road = road;
        ARequest.Transport = this;
    }

    public IWebCall Send(WebRequest request, Action<WebReply> completed) => _road.Outage.Send(request, reply =>
    {
        if (_isOpen) completed(reply);
        else _waiting.Add(() => completed(reply));
    });

    /// <summary>Delivers what has waited, and all that follows.</summary>
    public void Open(bool lastFirst = false)
    {
        _isOpen = true;
        if (lastFirst) _waiting.Reverse();
        _waiting.ForEach(deliver => deliver());
        _road.Stage.Settle();
    }
}
