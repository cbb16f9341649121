namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>
/// The world tells each change once, so what stood in a lost reply never comes again. Only a login brings the whole state: after a loss
/// the next requests wait while the player is logged in anew, unseen, and then go out with the new session. So they do after two replies have
/// overtaken one another.
/// </summary>
public abstract partial class ARequest
{
    private const string NotNow = "cannot do this right now";

    /// <summary>By the name of a message: which request's reply has told it, the latest in the order of their sending.</summary>
    private static readonly Dictionary<string, long> LastTold = [];
    private static long _lastNumber;

    private long _number;
    // The same was asked before, and its answer was lost.
    private bool _isRepeated;

    /// <summary>For what a repetition would undo or do twice: it has been done since the request was made.</summary>
    protected virtual bool HasHappened => false;
    /// <summary>Each of many quick clicks counts, so the same once more is no repetition.</summary>
    protected virtual bool IsMeantAgain => false;

    private bool MustWait => IsBeforeItsTurn || (NeedsSessionID && GameModel.Server is { HasMissedReply: true, RenewSession: not null });

    /// <summary>Each reply tells whole amounts, so one that comes after the reply to a later request puts older ones in their place.</summary>
    private void NoteOrder(Response response)
    {
        foreach (string name in PostponedResponses.Numbers)
        {
            if (!response.HasMessage(name)) continue;
            if (LastTold.GetValueOrDefault(name) > _number) GameModel.Server.UnheardRequests.Add("Poll:");
            else LastTold[name] = _number;
        }
    }

    /// <summary>What the world has done already it cannot do again, and the login has shown that it is done.</summary>
    private bool IsRefusedRepetition(Response response) => _isRepeated && response.ErrorMessage == NotNow;

    /// <summary>A login ends the old session, so it waits for all that is still on its way, an earlier login too.</summary>
    private void RenewSessionIfDue()
    {
        // Those that only wait for their turn need none.
        if (!GameModel.Server.HasMissedReply || InFlight.Count == 0 || InFlight.Exists(static request => request._call != null)) return;
        var own = GameModel.Ressources;
        long[] purse = [own.Mushrooms, own.Coins, own.LuckyCoins, own.HourGlassCount, own.Wood, own.SecretWood, own.Stone, own.SecretStone,
            own.Metal, own.Arcane, own.Souls];
        GameModel.Server.RenewSession?.Invoke(login => OnRenewed(login, purse));
    }

    private void OnRenewed(Response login, long[] purseBefore)
    {
        if (!login.Success && !login.IsLost)
        {
            ErrorHandling.EndSession(login);
            return;
        }
        var server = GameModel.Server;
        // Who has clicked again, because nothing was to be seen, does not pay a second time for what has happened after all. Only the reply tells
        // what he has left: the screen may hold his purse back.
        bool hasPaid = login.Messages.GetValueOrDefault("resources")?.AsLongArray() is [_, .. var purse]
            && purseBefore.Zip(purse).Any(static amount => amount.Second < amount.First);
        string[] unheard = [.. server.UnheardRequests];
        if (login.Success) server.UnheardRequests.Clear();
        foreach (var request in InFlight.FindAll(static request => request._call == null))
        {
            request._isRepeated = unheard.Contains(request.ToString());
            bool isDone = request._isRepeated && (request.HasHappened || hasPaid && !request.IsMeantAgain);
            if (!login.Success || isDone) request.Abort(ignoreResult: true);
            else if (!request.IsBeforeItsTurn) request.SendRequest();
        }
    }
}
