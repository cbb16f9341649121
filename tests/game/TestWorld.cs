namespace VantorGames.HarnockAndZindle.Tests;

/// <summary>A fresh game model beside a server that answers when the test says so. Server time begins at 1000 seconds.</summary>
internal sealed class TestWorld : IDisposable
{
    public TestStage Stage { get; } = FreshProcess.With(() => new TestStage());

    public TestWorld()
    {
        (Model.Server.CurrentServerDomain, Model.Server.LastTimeStamp) = ("s1.game.net", 1000);
        Server.AesDefaultKey = Server.AesDefaultIV = new byte[16];
        ARequest.Transport = Transport;
    }

    public GameModel Model { get; } = GameModelManager.CurrentGameModel;
    public TestTransport Transport { get; } = new();

    public void Pass(double seconds) => Stage.Frame(seconds);

    public void Dispose()
    {
        Stage.Dispose();
        Statics.Reset();
    }
}
