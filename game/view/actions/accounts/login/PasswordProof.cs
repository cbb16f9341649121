using System.Globalization;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>
/// Sends a request that proves a password. The world counts these proofs, and takes each number once; when it names another one the
/// request goes out again with that. Accounts from the first years wrote their passwords in ASCII, so that is tried before UTF-8. Whoever
/// knows the stored password may also come with a newer one, of which the world has never said whether it counts.
/// </summary>
/// <param name="make">Makes the request from the proof and its number.</param>
/// <param name="onEnd">Hears of the last answer only.</param>
internal sealed class PasswordProof(string playerName, string world, string password, Func<string, int, ARequest> make, Action<Response> onEnd)
{
    public const int MostCorrections = 3;
    public const string WrongPassword = "wrong pass";

    private readonly Queue<(string Password, Encoding Encoding)> _ways = new();

    private int _corrections;
    private (string Password, Encoding Encoding) _way;

    /// <summary>Passwords that may have taken the place of this one, besides those that are stored.</summary>
    public IEnumerable<string> Newer { get; init; } = [];

    /// <summary>Hears which password was right, before the end.</summary>
    public Action<string>? Proven { get; init; }

    private static Server Server => GameModelManager.CurrentGameModel.Server;

    public static bool IsCountTooLow(Response response) => response.ErrorMessage?.Replace(' ', '_') == "login_count_to_low";

    public void Send()
    {
        foreach (var way in FindWays()) _ways.Enqueue(way);
        _way = _ways.Dequeue();
        Send(NextNumber());
    }

    private void Send(long number)
    {
        var request = make(RequestHelper.HashPassword(_way.Password, number, _way.Encoding, world), (int)number);
        request.ResponseAction = response => OnResponse(response, number);
        request.World = world;
        request.Execute();
    }

    private void OnResponse(Response response, long number)
    {
        if (CorrectNumber(response, number) is { } other && _corrections++ < MostCorrections)
        {
            response.ErrorHandled = true;
            Send(other);
        }
        else if (!response.Success && !response.IsLost && _ways.TryPeek(out var next)
            && (next.Password == _way.Password || response.ErrorMessage == WrongPassword))
        {
            response.ErrorHandled = true;
            _way = _ways.Dequeue();
            Send(number);
        }
        else
        {
            if (response.Success) Proven?.Invoke(_way.Password);
            onEnd(response);
        }
    }

    private IEnumerable<(string Password, Encoding Encoding)> FindWays()
    {
        var stored = PlayerPrefHandling.FindPlayer(playerName, world);
        return from way in Newer.Concat(stored?.Password == password ? stored.ChosenPasswords : []).Prepend(password).Distinct()
               from encoding in way.All(char.IsAscii) ? (Encoding[])[Encoding.UTF8] : [Encoding.ASCII, Encoding.UTF8]
               select (way, encoding);
    }

    private long NextNumber()
    {
        var model = GameModelManager.CurrentGameModel;
        bool isPlaying = Server.IsConnected && Server.CurrentServerDomain == world && model.Players.Own.Name == playerName;
        return 1 + (isPlaying ? Server.LoginCount : PlayerPrefHandling.GetPlayerInt(playerName, world, "logincount"));
    }

    /// <summary>The number that the world names, or the next one when it only says that this was too low.</summary>
    private static long? CorrectNumber(Response response, long sent) =>
        !response.Success && long.TryParse(response.GetContent(response.HasMessage("logincount") ? "logincount" : "login count"),
            CultureInfo.InvariantCulture, out long number) ? number
        : IsCountTooLow(response) ? sent + 1 : null;
}
