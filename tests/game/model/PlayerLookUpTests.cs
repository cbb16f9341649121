namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class PlayerLookUpTests : IDisposable
{
    private readonly TestLoop _game = new();
    private readonly TestTransport _server = new();
    private readonly List<Player?> _found = [];
    private readonly Players _players = GameModelManager.CurrentGameModel.Players;

    public PlayerLookUpTests()
    {
        var model = _players.Root;
        model.ResetModel();
        (model.Server.CurrentServerDomain, model.Server.LastTimeStamp) = ("s1.game.net", 1000);
        Server.AesDefaultKey = Server.AesDefaultIV = new byte[16];
        ARequest.Transport = _server;
        _players.Own.ID = 1;
    }

    public void Dispose()
    {
        ARequest.AbortRequests(ignoreResult: true);
        _game.Dispose();
    }

    [Fact]
    public void A_player_is_asked_for_once_and_again_when_he_is_old()
    {
        Assert.True(_players.TryGetPlayer(1, _found.Add, out var own));
        Assert.Same(_players.Own, own);

        Assert.False(_players.TryGetPlayer(5, _found.Add, out _));
        Assert.False(_players.TryGetPlayer(5, _found.Add, out _));
        Assert.Equal(1, _server.Waiting);
        var player = Report(5, "Bo");
        _server.Answer("");
        Assert.Equal([player], _found);

        Assert.True(_players.TryGetPlayer(5, null, out _, useUpToDatePlayerData: true));
        _game.Frame(seconds: 6);
        Assert.True(_players.TryGetPlayer(5, null, out _));
        Assert.False(_players.TryGetPlayer(5, null, out var old, useUpToDatePlayerData: true));
        Assert.Same(player, old);
    }

    [Fact]
    public void A_lost_or_refused_answer_lets_the_next_question_through()
    {
        _players.TryGetPlayer(5, _found.Add, out _);
        _server.Fail();
        Assert.Empty(_found);

        _players.TryGetPlayer(5, _found.Add, out _, invokeWithNullOnError: true);
        _server.Answer("Error:player not found");
        Assert.Equal([null], _found);

        _players.TryGetPlayer("Bo", _found.Add, out _, alwaysSend: true);
        _server.Fail();
        Assert.False(_players.TryGetPlayer("Bo", _found.Add, out _));
        Assert.Equal(1, _server.Waiting);
    }

    [Fact]
    public void A_name_is_found_however_it_is_written()
    {
        _players.TryGetPlayer("bo", _found.Add, out _);
        var player = Report(5, "Bo");
        _server.Answer("otherplayername.r:Bo");
        Assert.Equal([player], _found);
    }

    private Player Report(long id, string name)
    {
        var player = new Player(_players.Root) { ID = id, TimeStamp = 1000, Character = { Name = name } };
        _players.AddPlayer(player);
        _players.AddPlayer(name, player);
        return player;
    }
}
