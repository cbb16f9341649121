using System.Globalization;

namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>Asks the server for players that are unknown or out of date. One question for a player is enough at a time.</summary>
public sealed partial class Players
{
    private const int FreshSeconds = 5;

    private readonly HashSet<long> _askedIDs = [];
    private readonly HashSet<string> _askedNames = [];

    /// <summary>
    /// True with a player who is at hand. Otherwise the server is asked, <paramref name="onGotPlayer"/> gets the answer, and
    /// <paramref name="player"/> is what the client knew before.
    /// </summary>
    public bool TryGetPlayer(
        long id, Action<Player?>? onGotPlayer, [NotNullWhen(true)] out Player? player,
        bool dontShowErrors = false, bool invokeWithNullOnError = false, bool useUpToDatePlayerData = false)
    {
        player = id == Own.ID ? Own : GetPlayer(id);
        if (player != null && (player == Own || !useUpToDatePlayerData || IsFresh(player))) return true;
        if (!_askedIDs.Add(id)) return false;

        new PlayerLookAtRequest(id.ToString(CultureInfo.InvariantCulture))
        {
            ResponseAction = response =>
            {
                _askedIDs.Remove(id);
                if (dontShowErrors || invokeWithNullOnError) response.ErrorHandled = true;
                if (response.Success) onGotPlayer?.Invoke(GetPlayer(id));
                else if (invokeWithNullOnError) onGotPlayer?.Invoke(null);
            },
        }.Execute();
        return false;
    }

    /// <summary>The same by name. Known players always have to be up to date.</summary>
    /// <param name="alwaysSend">Even while another question for this name is on its way.</param>
    public bool TryGetPlayer(
        string name, Action<Player?>? onGotPlayer, [NotNullWhen(true)] out Player? player,
        bool invokeWithNullOnError = false, bool alwaysSend = false)
    {
        player = name == Own.Name ? Own : GetPlayer(name);
        if (player != null && (player == Own || IsFresh(player))) return true;
        if (!_askedNames.Add(name) && !alwaysSend) return false;

        new PlayerLookAtRequest(name)
        {
            ResponseAction = response =>
            {
                _askedNames.Remove(name);
                response.ErrorHandled = true;
                // The server knows how the name is really written.
                string found = response.Messages.GetValueOrDefault("otherplayername").AsString() ?? name;
                if (response.Success) onGotPlayer?.Invoke(GetPlayer(found));
                else if (invokeWithNullOnError) onGotPlayer?.Invoke(null);
            },
        }.Execute();
        return false;
    }

    /// <summary>Lets the next look-up ask again.</summary>
    public void ClearPlayerRequest(long id) => _askedIDs.Remove(id);

    private bool IsFresh(Player player) => Math.Abs(Root.Server.EstimatedServerTime - player.TimeStamp) <= FreshSeconds;
}
