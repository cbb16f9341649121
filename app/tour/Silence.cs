using VantorGames.Engine.Web;

namespace VantorGames.App.Tour;

/// <summary>A web that at times answers nothing, so that a screen stays that would give way to the answer.</summary>
internal sealed class Silence(IWebTransport web, Func<bool> isSilent) : IWebTransport, IWebCall
{
    public IWebCall Send(WebRequest request, Action<WebReply> completed) => isSilent() ? this : web.Send(request, completed);

    public void Abort() { }
}
