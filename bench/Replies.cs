/*
 * Measures how long a poll takes from its execution until a prepared reply has been handled,
 * without any network. The instance installs itself as the transport of all requests: Send only
 * keeps the callback, and Measure calls it at once with the reply. The constructor sets static
 * state of the client, such as the transport and the log, so it has to run before Measure.
 */
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Bench;

/// <summary>From the bytes of a reply to a model that has told its listeners.</summary>
internal sealed class Replies : IWebTransport, IWebCall
{
    private static readonly string Save = $"timestamp:1700000000&ownplayersave.playersave:{Numbers(749)}";

    private Action<WebReply>? _completed;

    private Replies()
    {
        _ = new GameLoop(TimeProvider.System, new BitmapDisplay(64, 36));
        Log.Enabled = false;
        ARequest.Transport = this;
        Server.AesDefaultKey = Server.AesDefaultIV = new byte[16];
        GameModelManager.CurrentGameModel.Server.CurrentServerDomain = "s1.game.net";
    }

    public static Figure OwnPlayer() => new Replies().Measure(Save);

    public static Figure Login() => new Replies().Measure(
        $"{Save}&owntower.towersave:{Numbers(476)}&ownpets.petssave:{Numbers(265)}&owngroupsave.groupsave:{Numbers(489)}"
        + $"&witch.witchdata:{Numbers(35)}");

    public static Figure HundredPolls() => new Replies().Measure("timestamp:1700000000", times: 100);

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        // Measure calls this right after Execute, so Execute must have reached Send by the time it
        // returns.
        _completed = completed;
        return this;
    }

    public void Abort() { }

    private Figure Measure(string text, int times = 1)
    {
        // Built once outside the measured action, so that encoding the text does not count.
        var reply = new WebReply(WebOutcome.Answered, 200, System.Text.Encoding.UTF8.GetBytes(text), new Dictionary<string, string>(), "");
        var figure = Figure.Milliseconds(() =>
        {
            for (int i = 0; i < times; i++)
            {
                new PollRequest().Execute();
                _completed!(reply);
            }
        });
        Log.Enabled = true;
        return figure;
    }

    /// <summary>
    /// Multiples of 7919 joined by slashes: a count of 3 gives 7919/15838/23757. The same count
    /// gives the same text in each run, which keeps the figures comparable.
    /// </summary>
    private static string Numbers(int count) => string.Join('/', Enumerable.Range(1, count).Select(i => i * 7919L));
}
