/*
 * Prepares the static state that the protocol tests share, namely the current model, the server
 * keys and the transport, and cleans up in Dispose. The test framework creates a new instance for
 * each test, and the stage, transport and event bus are created before the constructor body
 * touches the model.
 */
namespace VantorGames.HarnockAndZindle.Tests.Protocol;

/// <summary>A player in a session, and a server that the test answers for.</summary>
public abstract class ProtocolTest : IDisposable
{
    private protected ProtocolTest()
    {
        Log.Enabled = false;
        Model.ResetModel();
        (Model.Server.CurrentServerDomain, Model.Server.SessionID) = ("s1.game.net", "0123456789abcdef0123456789abcdef");
        Server.AesDefaultKey = "DefaultKey012345"u8.ToArray();
        Server.AesDefaultIV = "DefaultVector012"u8.ToArray();
        ARequest.Transport = Web;
        // Replies that name the player start with this ID; resources for another ID are not taken
        // over.
        Model.Players.Own.ID = 7;
        Model.Server.UseOldRessources = false;
        Game.Loop.Scene.Root.Add(Events);
    }

    private protected TestStage Game { get; } = new();
    private protected TestTransport Web { get; } = new();
    private protected EventBus Events { get; } = new();
    private protected static GameModel Model => GameModelManager.CurrentGameModel;

    public virtual void Dispose()
    {
        // The transport and the request list are static, so open requests would otherwise reach
        // into the next test.
        ARequest.AbortRequests(ignoreResult: true);
        ARequest.OnNetworkError = null;
        Log.Enabled = true;
        Game.Dispose();
    }

    /// <summary>Lets the server say something.</summary>
    private protected Response Reply(string text)
    {
        Response? reply = null;
        // The callback fills reply while Web.Answer runs, so the result is there only after that
        // call.
        new PollRequest { ResponseAction = response => reply = response }.Execute();
        Web.Answer(text);
        return reply!;
    }
}
