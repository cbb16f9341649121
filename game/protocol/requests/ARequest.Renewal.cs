namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>
/// The world tells each change once, so what stood in a lost reply never comes again. Only a login brings the whole state: after a loss
/// the next requests wait while the player is logged in anew, unseen, and then go out with the new session.
/// </summary>
public abstract partial class ARequest
{
    private bool MustWait => NeedsSessionID && GameModel.Server is { HasMissedReply: true, RenewSession: not null };

    /// <summary>A login ends the old session, so it waits for all that is still on its way, an earlier login too.</summary>
    private void RenewSessionIfDue()
    {
        if (InFlight.Count > 0 && InFlight.TrueForAll(static request => request._call == null)) GameModel.Server.RenewSession?.Invoke(OnRenewed);
    }

    private void OnRenewed(Response login)
    {
        if (login.Success) GameModel.Server.HasMissedReply = false;
        else if (!login.IsLost)
        {
            ErrorHandling.EndSession(login.ErrorMessage);
            return;
        }
        foreach (var request in InFlight.FindAll(static request => request._call == null))
        {
            if (login.Success) request.SendRequest();
            else request.Abort(ignoreResult: true);
        }
    }
}
