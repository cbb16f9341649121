/*
 * Checks when NameCheck asks the server whether a name is taken, and which answers it accepts.
 * Time passes only through the test world, so each pause is exact.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class NameCheckTests : IDisposable
{
    private const string Name = "Anna";

    private readonly TestWorld _world = new();
    private readonly NameCheck _check = new(() => { });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_name_is_asked_for_once_and_only_after_a_pause()
    {
        // The pause needed lies between 1.4 and 1.6 seconds. Neither an open request nor a known
        // answer is asked for again.
        TypeAndPause(1.4);
        Assert.Equal(0, _world.Transport.Waiting);
        TypeAndPause(1.6);
        TypeAndPause(1.6);
        Assert.Equal(1, ARequest.RequestCount);
        _world.Transport.Answer("error:character exists");
        TypeAndPause(1.6);
        // Answers belong to the exact spelling: "anna" has none.
        Assert.Equal((0, NameAnswer.Taken, NameAnswer.None), (ARequest.RequestCount, _check.AnswerFor(Name), _check.AnswerFor("anna")));
    }

    [Fact]
    public void The_late_answer_of_the_world_before_does_not_count()
    {
        _check.CheckAccount(Name);
        _world.Model.Server.CurrentServerDomain = "s2.game.net";
        // The request is still open here; its answer arrives after the reset and is dropped.
        _check.ResetNameCheckState();
        _world.Transport.Answer("error:character exists");
        Assert.Equal(NameAnswer.None, _check.AnswerFor(Name));
    }

    private void TypeAndPause(double seconds)
    {
        _check.Wait();
        _world.Pass(seconds);
        _check.Update(Name);
    }
}
