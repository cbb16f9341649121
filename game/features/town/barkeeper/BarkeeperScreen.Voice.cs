/*
 * Chooses the recordings that play once the screen has opened. PlayBarkeeperVoice starts a
 * sequence of lines if there is an event or an open portal and the session flag is not yet set;
 * otherwise it plays a single line. The sequence puts WaitForVoice between its lines so that they
 * do not talk over each other. VoiceLine tells which state to speak of, and _line holds the
 * numbers of the variants.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the barkeeper says aloud. He does not repeat how things stand.</summary>
public sealed partial class BarkeeperScreen
{
    private const float Pause = 0.2f, Patience = 2;

    /// <summary>
    /// Static, so it outlives the screen and a state can be recognised as just told when he is
    /// visited again.
    /// </summary>
    private static BarkeeperVoice _lastPlayedSoundVariant;

    private void PlayBarkeeperVoice()
    {
        if (!SoundPlayer.CanPlayVoice()) return;
        if ((_line.HasEvent || CanEnterLegendaryDungeon) && !OpenBarkeeperCommand.HasBeenExecutedThisSession) Run(PlayBarkeeperEventVoice());
        else PlayBarkeeperNoEventVoice();
    }

    private void PlayBarkeeperNoEventVoice()
    {
        // CanPlayVariant stands last in each condition because asking it also records the state.
        // If Busy was the last state recorded, a second visit while busy falls through to the
        // greeting.
        var state = VoiceLine;
        if (_line.HasEvent) PlayBarkeeperGreetingVoice();
        else if (state == BarkeeperVoice.Depleted && CanPlayVariant(state)) new PlayVoiceAction("barkeeper/depleted", "depleted").Execute();
        else if (state == BarkeeperVoice.Busy && CanPlayVariant(state)) PlayStandard("busy");
        else if (state == BarkeeperVoice.TooHealthy && CanPlayVariant(state)) PlayStandard("too_healthy");
        else if (Tavern.BeerBought == 0 && CanPlayVariant(state)) PlayStandard("can_buy");
        else PlayBarkeeperGreetingVoice();
    }

    /// <summary>The event, how things stand, and the open portal, one after the other.</summary>
    private IEnumerator<Wait> PlayBarkeeperEventVoice()
    {
        PlayFirstLine();
        // Null ends the whole sequence: if the first line never began, nothing more is said.
        foreach (var wait in WaitForVoice())
            if (wait is { } pause) yield return pause;
            else yield break;
        // Without an event the first line has already told the state or greeted, so a state line
        // and a wait for it are needed only with one.
        if (_line.HasEvent) PlayStateLine();
        if (!CanEnterLegendaryDungeon || VoiceLine == BarkeeperVoice.Busy) yield break;
        if (_line.HasEvent)
            foreach (var wait in WaitForVoice())
                if (wait is { } pause) yield return pause;
                else yield break;
        new PlayVoiceAction("barkeeper/dot_hint", HasBeerLeft ? "barkeeper_dot_hint" : "barkeeper_dot_hint_depleted").Execute();
    }

    private void PlayFirstLine()
    {
        if (!_line.HasEvent) PlayBarkeeperNoEventVoice();
        else if (_line.IsGeneric) PlayNumbered("barkeeper_text_event_generic", _line.Text);
        else if (_line.IsSpecial)
        {
            string word = $"special{TavernLocaHelper.GetEventID(_line.Event)}";
            new PlayVoiceAction($"barkeeper/{word}", $"barkeeper_text_{word}").Execute();
        }
    }

    private void PlayStateLine()
    {
        var state = VoiceLine;
        if (state == BarkeeperVoice.Busy && CanPlayVariant(state)) PlayStandard("busy");
        else if (state == BarkeeperVoice.Depleted) new PlayVoiceAction("barkeeper/depleted", "depleted", index: 0).Execute();
        else if (state == BarkeeperVoice.TooHealthy) PlayNumbered("barkeeper_text_too_healthy_event", _line.TooHealthy);
        else if (HasBeerLeft) PlayNumbered("barkeeper_text_can_buy_event", _line.CanBuy);
    }

    /// <summary>The pauses until a line has been said. Null means that it never began.</summary>
    private static IEnumerable<Wait?> WaitForVoice()
    {
        // Gives pauses of 0.2 seconds until sound is heard, and null once more than 2 seconds have
        // been counted. The caller must stop at null, since this loop would go on giving it.
        for (float waited = 0; !SoundPlayer.IsVoicePlaying; waited += Pause) yield return waited > Patience ? null : Wait.RealSeconds(Pause);
        while (SoundPlayer.IsVoicePlaying) yield return Wait.RealSeconds(Pause);
        // One pause more keeps the next line from following without a breath.
        yield return Wait.RealSeconds(Pause);
    }

    private static bool CanPlayVariant(BarkeeperVoice variant)
    {
        // A refusal leaves the record as it is, so the same state is refused until another one has
        // been recorded.
        if (_lastPlayedSoundVariant == variant) return false;
        _lastPlayedSoundVariant = variant;
        return true;
    }

    private static void PlayBarkeeperGreetingVoice() =>
        new PlayGreetingVoiceAction("barkeeper/standard", "barkeeper") { DayEnd = 17, NightStart = 0, NightEnd = 3 }.Execute();

    private static void PlayStandard(string line) => new PlayVoiceAction("barkeeper/standard", line, variantCount: 0).Execute();
    /// <summary>
    /// The numbers count from 1 and the index from 0, so number 3 plays index 2.
    /// </summary>
    private static void PlayNumbered(string line, int number) => new PlayVoiceAction($"barkeeper/{line}", line, index: number - 1).Execute();
}
