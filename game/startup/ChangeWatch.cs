namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Quests, wages and offers are those of a day or an event. When one of them is over, the world is asked at once, however seldom it is asked
/// while the player rests, so that he finds the new ones before he taps on anything.
/// </summary>
internal sealed class ChangeWatch
{
    private double _lastTime;
    private bool _isDue;

    /// <summary>Every frame.</summary>
    public void Follow(GameModel model)
    {
        double now = model.Server.EstimatedServerTime;
        int eventEnd = model.Tavern.SpecialEnd;
        _isDue |= (long)now / Periods.Day != (long)_lastTime / Periods.Day || (_lastTime < eventEnd && now >= eventEnd);
        _lastTime = now;
        // An answer that is on its way may still tell of what was before.
        if (!_isDue || ARequest.IsRequestInProgress(RequestNames.Poll)) return;
        _isDue = false;
        PollingSystem.Poll(force: true);
    }
}
