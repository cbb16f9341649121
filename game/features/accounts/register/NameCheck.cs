namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the current world says about a name.</summary>
public enum NameAnswer { None, Free, Taken, Refused, WorldClosed }

/// <summary>Asks the world whether it knows the name that the player writes, each name once, as soon as he pauses.</summary>
/// <param name="onAnswer">Something new is known.</param>
internal sealed class NameCheck(Action onAnswer)
{
    private const double PauseSeconds = 1.5;

    private double? _lastChange;
    private string _asked = "", _answered = "";
    private NameAnswer _answer;

    private static double Now => GameLoop.Current.Clock.RealTime;

    public NameAnswer AnswerFor(string name) => name.Length > 0 && name == _answered ? _answer : NameAnswer.None;

    /// <summary>The player has written something.</summary>
    public void Wait() => _lastChange = Now;

    /// <summary>Another world, another answer.</summary>
    public void Forget() => (_asked, _answered, _answer, _lastChange) = ("", "", NameAnswer.None, null);

    /// <summary>Runs every frame.</summary>
    public void Update(string name)
    {
        if (!(Now - _lastChange > PauseSeconds)) return;
        _lastChange = null;
        Ask(name);
    }

    public void Ask(string name)
    {
        if (name.Length == 0 || name == _asked || name == _answered || NameRules.FindFault(name).Length > 0) return;
        _asked = name;
        new AccountCheckRequest(name) { ResponseAction = response => Take(name, response) }.Execute();
    }

    /// <summary>The reply to a check of this name, whoever has asked.</summary>
    public void Take(string name, Response response)
    {
        if (_asked == name) _asked = "";
        if (response.IsLost)
        {
            Wait();
            return;
        }
        (_answered, _answer) = (name, response.ErrorMessage switch
        {
            null or "" => NameAnswer.Free,
            "name is not available" => NameAnswer.Refused,
            "server not available" => NameAnswer.WorldClosed,
            _ => NameAnswer.Taken,
        });
        response.ErrorHandled = true;
        onAnswer();
    }
}
