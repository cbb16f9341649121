/*
 * Looks up a named event in the configuration's tracking table, reports it through
 * TrackAttributionCommand and then requests the address listed for it, if there is one to call.
 * For that, Call finds the number of the current server, lets Replace fill in the placeholders and
 * sends the request without handling a result. An unset or unknown event is only logged.
 */
using System.Runtime.InteropServices;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Reports an event that the server has named, and calls the address that the configuration has for it.</summary>
public sealed class TrackingCommand : AGameAction
{
    public string TrackingEvent { get; init; } = "";

    protected override void DoExecute()
    {
        if (TrackingEvent.Length == 0) Log.Error("Tracking Command: Can't execute, TrackingEvent not set.");
        else if (GameModel.Config is not { } config || !config.tracking.TryGetValue(TrackingEvent, out var data))
            Log.Error($"Unknown tracking event: '{TrackingEvent}'");
        else
        {
            // A known event is reported even when it has no address or one for Steam; only the
            // call below depends on that.
            new TrackAttributionCommand(TrackingEvent).Execute();
            if (data.TryGetValue("url", out string? url) && !url.Contains("platform=steam", StringComparison.Ordinal)) Call(url, config);
        }
    }

    /// <summary>Fills the placeholders of an address.</summary>
    public string Replace(string link, string playerID, int serverID)
    {
        var (clock, screen) = (GameLoop.Current.Clock, GameLoop.Current.Window.DisplaySize);
        (string Name, string Value)[] values =
        [
            ("%server_domain%", GameModel.Server.CurrentServerDomain),
            // It comes from outside, and must not add anything to the address.
            ("%cid%", Uri.EscapeDataString(GameModel.Tracking.CID)),
            ("%player_id%", playerID),
            ("%server_id%", RequestHelper.AsString(serverID)),
            ("%screen%", FormattableString.Invariant($"{screen.Width}x{screen.Height}")),
            ("%os%", Uri.EscapeDataString(RuntimeInformation.OSDescription)),
            ("%language%", Uri.EscapeDataString(GameModel.Settings.Language)),
            ("%timezone%", RequestHelper.AsString((int)Math.Round((clock.LocalNow - clock.UtcNow).TotalMinutes))),
        ];
        // Each step works on the result of the one before, and a placeholder that the link lacks
        // changes nothing. The time zone is in minutes, so UTC+2 gives 120. It is rounded because
        // the two clock readings can lie a moment apart, and a bare cast would turn 119.99 into
        // 119.
        return values.Aggregate(link, static (filled, next) => filled.Replace(next.Name, next.Value));
    }

    private void Call(string url, Config config)
    {
        if (!config.GameWorldIDs.TryGetValue(GameModel.Server.CurrentServerDomain, out int serverID))
        {
            Log.Warning("No server ID found for current server, can't track.");
            return;
        }
        // Player 17 on server 3 is sent as 17_3, which keeps equal player numbers on different
        // servers apart.
        string address = Replace(url, FormattableString.Invariant($"{GameModel.Players.Own.ID}_{serverID}"), serverID);
        new CustomRequestBinary("Tracking", address, onSuccess: null, acceptEmptyResponses: true).Send();
    }
}
