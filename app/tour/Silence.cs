using VantorGames.Engine.Web;

namespace VantorGames.App.Tour;

/// <summary>A web that hears questions and answers none.</summary>
internal sealed class Silence : IWebTransport, IWebCall
{
    public IWebCall Send(WebRequest request, Action<WebReply> completed) => this;

    public void Abort() { }
}
