namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the current world says about a name.</summary>
public enum NameAnswer { None, Free, Taken, Refused, WorldClosed }

/// <summary>Asks the world whether it knows the name that the player writes, each name once, as soon as he pauses.</summary>
/// <param name="onAnswer">Something new is known.</param>
public sealed class NameCheck(Action onAnswer)
{
    private const double PauseSeconds = 1.5;

    private double? _lastChange;
    private string _nameToBeChecked = "";
    private NameAnswer _answer;
    private bool _isOld;

    private static double Now => GameLoop.Current.Clock.RealTime;
    private static string World => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;

    /// <summary>The name that the last answer was about.</summary>
    public string CheckedName { get; private set; } = "";

    /// <summary>Holds for every name, until the world answers otherwise.</summary>
    public bool ServerNotAvailable => _answer == NameAnswer.WorldClosed;

    public NameAnswer AnswerFor(string name) => name.Length > 0 && name == CheckedName ? _answer : NameAnswer.None;

    /// <summary>The player has written something.</summary>
    public void Wait() => _lastChange = Now;

    /// <summary>Another world, another answer.</summary>
    public void ResetNameCheckState() => (_nameToBeChecked, CheckedName, _answer, _isOld, _lastChange) = ("", "", NameAnswer.None, false, null);

    /// <summary>Runs every frame.</summary>
    public void Update(string name)
    {
        if (!(Now - _lastChange > PauseSeconds)) return;
        _lastChange = null;
        CheckAccount(name);
    }

    /// <summary>The world may have changed its mind. Until it answers again, what it has said holds.</summary>
    public void CheckAnew(string name)
    {
        _isOld = true;
        CheckAccount(name);
    }

    public void CheckAccount(string name)
    {
        if (name.Length == 0 || name == _nameToBeChecked || name == CheckedName && !_isOld) return;
        _nameToBeChecked = name;
        string world = World;
        new AccountCheckRequest(name)
        {
            ResponseAction = response =>
            {
                // What the world before has to say is of no interest.
                if (world == World) OnAccountCheckResponse(name, response);
                else response.ErrorHandled = true;
            }
        }.Execute();
    }

    /// <summary>The reply to a check of this name, whoever has asked.</summary>
    public void OnAccountCheckResponse(string name, Response response)
    {
        if (_nameToBeChecked == name) _nameToBeChecked = "";
        if (response.IsLost)
        {
            Wait();
            return;
        }
        (_isOld, CheckedName, _answer) = (false, name, response.ErrorMessage switch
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
