/*
 * Chooses what the barkeeper says on a visit. On the first one of a session with an event or an
 * open dungeon, Speak returns the news as a sequence, which does nothing until the caller runs it;
 * otherwise it plays one comment at once and returns null. _lastSaid keeps him from commenting on
 * the same state twice in a row.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the barkeeper says aloud. He does not repeat how things stand.</summary>
internal static class BarkeeperVoice
{
    /// <summary>
    /// In seconds: the interval for checking the voice, and the longest wait for it to start.
    /// </summary>
    private const float Pause = 0.2f, Patience = 2;

    /// <summary>
    /// Static, so it lasts from one visit to the next.
    /// </summary>
    private static BarkeeperState _lastSaid;

    /// <returns>More of it, said one after the other by whoever runs it; nothing when all has been said.</returns>
    public static IEnumerator<Wait>? Speak(GameModel model, BarkeeperState state, BarkeeperLine line, bool canEnterDungeon)
    {
        if (!SoundPlayer.CanPlayVoice()) return null;
        bool hasEvent = line.Event != SpecialEvent.None;
        if (hasEvent || canEnterDungeon)
            if (!OpenBarkeeperCommand.HasBeenExecutedThisSession) return TellNews(model, state, line, canEnterDungeon);
        Comment(model, state, hasEvent);
        return null;
    }

    private static void Comment(GameModel model, BarkeeperState state, bool hasEvent)
    {
        // IsNew also records the state, so it must stay last in each condition; asked earlier, it
        // would mark states that are never spoken of. Once a beer has been bought and he could
        // sell another, he just greets.
        if (hasEvent) Greet();
        else if (state == BarkeeperState.Depleted && IsNew(state)) new PlayVoiceAction("barkeeper/depleted", "depleted").Execute();
        else if (state == BarkeeperState.Busy && IsNew(state)) Standard("busy");
        else if (state == BarkeeperState.TooHealthy && IsNew(state)) Standard("too_healthy");
        else if (model.Tavern.BeerBought == 0 && IsNew(state)) Standard("can_buy");
        else Greet();
    }

    private static IEnumerator<Wait> TellNews(GameModel model, BarkeeperState state, BarkeeperLine line, bool canEnterDungeon)
    {
        bool hasEvent = line.Event != SpecialEvent.None, hasBeer = model.Tavern.BeerBought < model.Tavern.MaxBeer;
        // Checked from the top: 100 and above share one text with numbered variants, 5 to 99 have
        // a voice line of their own, such as for event 7, and without an event he comments on the
        // state.
        if ((int)line.Event >= 100) Numbered("barkeeper_text_event_generic", line.Text);
        else if ((int)line.Event >= 5)
        {
            string word = $"special{TavernLocaHelper.GetEventID(line.Event)}";
            new PlayVoiceAction($"barkeeper/{word}", $"barkeeper_text_{word}").Execute();
        }
        else if (!hasEvent) Comment(model, state, hasEvent: false);

        if (hasEvent)
        {
            // The voice may not start at once. If it has not begun when Patience is used up, the
            // rest is dropped, the dungeon hint included.
            for (float waited = 0; !SoundPlayer.IsVoicePlaying; waited += Pause)
            {
                if (waited > Patience) yield break;
                yield return Wait.RealSeconds(Pause);
            }
            while (SoundPlayer.IsVoicePlaying) yield return Wait.RealSeconds(Pause);
            yield return Wait.RealSeconds(Pause);
            // Says how things stand after the event's line. If Busy was the last state said, he
            // stays silent here.
            if (state == BarkeeperState.Busy && IsNew(state)) Standard("busy");
            else if (state == BarkeeperState.Depleted) new PlayVoiceAction("barkeeper/depleted", "depleted", index: 0).Execute();
            else if (state == BarkeeperState.TooHealthy) Numbered("barkeeper_text_too_healthy_event", line.TooHealthy);
            else if (hasBeer) Numbered("barkeeper_text_can_buy_event", line.CanBuy);
        }
        // A busy hero gets no hint, as he could not set out anyway.
        if (!canEnterDungeon || state == BarkeeperState.Busy) yield break;
        // Gives the line before time to start, so that the loop below finds it playing and waits
        // for its end.
        yield return Wait.RealSeconds(Pause);
        while (SoundPlayer.IsVoicePlaying) yield return Wait.RealSeconds(Pause);
        new PlayVoiceAction("barkeeper/dot_hint", hasBeer ? "barkeeper_dot_hint" : "barkeeper_dot_hint_depleted").Execute();
    }

    /// <summary>
    /// Both asks and remembers: a second call with the same state returns false until another state
    /// has come between.
    /// </summary>
    private static bool IsNew(BarkeeperState state)
    {
        if (_lastSaid == state) return false;
        _lastSaid = state;
        return true;
    }

    private static void Greet() => new PlayGreetingVoiceAction("barkeeper/standard", "barkeeper").Execute();
    private static void Standard(string line) => new PlayVoiceAction("barkeeper/standard", line, variantCount: 0).Execute();
    /// <summary>
    /// Lines are numbered from 1 and the index counts from 0, so number 3 plays index 2.
    /// </summary>
    private static void Numbered(string line, int number) => new PlayVoiceAction($"barkeeper/{line}", line, index: number - 1).Execute();
}
