/*
 * Sets the current server's times around its estimated present, then runs a command that finds the
 * start still ahead.
 */
using VantorGames.Core.Commands;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

/// <summary>Worlds that have not opened yet; the local one always has.</summary>
internal static class TourWorlds
{
    private const int Day = 86_400;

    public static void WaitBefore(ACommand command)
    {
        var server = GameModelManager.CurrentGameModel.Server;
        // The start lies 2 days, 1 hour, 2 minutes and 5 seconds after this.
        long now = (long)server.EstimatedServerTime;
        (server.PreRegistrationTime, server.ServerStartTime) = (now - Day, now + 2 * Day + 3725);
        command.Execute();
    }

    /// <summary>
    /// Leaves the start time as it is.
    /// </summary>
    public static void Begin() => GameModelManager.CurrentGameModel.Server.PreRegistrationTime = 0;
}
