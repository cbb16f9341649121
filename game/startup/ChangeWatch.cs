namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Quests, wages and offers are those of a day or an event. When one of them is over, the world is asked at once, however seldom it is asked
/// while the player rests, so that he finds the new ones before he taps on anything.
/// </summary>
internal sealed class ChangeWatch
{
    // Each answer sets the clock of the world anew, and its machines may disagree by some seconds: midnight can come more than once.
    private const double SecondsBetween = 60;

    private double _lastTime, _lastPoll = double.NegativeInfinity;
    private bool _isDue;

    /// <summary>Every frame.</summary>
    public void Follow(GameModel model)
    {
        double now = model.Server.EstimatedServerTime, realNow = GameLoop.Current.Clock.RealTime;
        int eventEnd = model.Tavern.SpecialEnd;
        _isDue |= (long)now / Periods.Day != (long)_lastTime / Periods.Day || (_lastTime < eventEnd && now >= eventEnd);
        _lastTime = now;
        // An answer that is on its way may still tell of what was before.
        if (!_isDue || realNow - _lastPoll < SecondsBetween || ARequest.IsRequestInProgress(RequestNames.Poll)) return;
        (_isDue, _lastPoll) = (false, realNow);
        PollingSystem.Poll(force: true);
    }
}
