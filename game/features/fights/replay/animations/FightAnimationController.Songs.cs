/*
 * Queues the songs of bards and restores their notes when a fight does not start from silence.
 * AddSongs looks one round ahead and AddSong adds the clips to the bard's side. ResetBardNotes
 * gets its numbers from SongBefore, which replays the earlier fights of the battle without showing
 * them. The notes themselves live in BardNotes on each side and outlast a single round.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The songs of bards, which go on through rounds and fights.</summary>
public sealed partial class FightAnimationController
{
    /// <summary>A song sounds in the round before it counts, and the first one at once.</summary>
    private void AddSongs(Fight fight, int roundNumber, Combatant[] combatants)
    {
        var next = fight.GetNextRound(roundNumber);
        // A revival potion takes up a round of its own, so the song behind it is looked for one
        // round further on.
        if (next?.AttackType == AttackType.DemonHunterRevivalPotion) next = fight.GetNextRound(roundNumber + 1);
        // No round comes before the first to announce its song, so it is queued here along with
        // the next one.
        if (roundNumber == 0) AddSong(fight.Rounds[0], combatants);
        AddSong(next, combatants);
    }

    private void AddSong(FightRound? round, Combatant[] combatants)
    {
        if (round is not { AttackType: AttackType.BardSong, BardSongDuration: var duration, BardSongQuality: var quality }) return;
        var bard = _sides[round.AttackerID == combatants[LeftIndex].ID ? LeftIndex : RightIndex];
        // Fewer notes than the round calls for means a new song, which is played and spawns its
        // notes. A song that goes on skips this and just plays its next note below.
        if (bard.BardNotes.NoteCount < duration)
        {
            AddClip(bard.Dummy, () =>
            {
                BardHelper.PlayInstrument(quality);
                bard.BardNotes.PlaySpawnNotes(duration, quality);
            });
            FillAnimationViewsWithWaitAnimations();
        }
        if (duration >= 1) AddClip(bard.Dummy, () => bard.BardNotes.TryPlay(duration));
    }

    /// <summary>Shows what is left of the songs that were sung before this fight.</summary>
    private void ResetBardNotes(Fight fight, Combatant[] combatants)
    {
        if (GameModel?.Battles.CurrentBattle is not { } battle) return;
        for (int i = 0; i < combatants.Length; i++)
        {
            if (combatants[i].Class != Class.Bard) continue;
            var (notes, (duration, remaining, quality)) = (_sides[i].BardNotes, SongBefore(battle, fight, combatants[i].ID));
            // Notes that already fit are left alone. Quality is not compared while the shown song
            // has no duration, as there is nothing to colour.
            if (notes.NoteCount != remaining || notes.OriginalSongDuration != duration
                || (notes.NoteQuality != quality && notes.OriginalSongDuration >= 1))
                notes.SetNotesInstantly(duration, remaining, quality);
        }
    }

    /// <summary>
    /// Durations of 3, 2 and 1 in turn give (3, 2), (3, 1) and (3, 0) for duration and remaining,
    /// as 2 is not longer than the 2 that were left. A duration of 0 clears both. Counting stops at
    /// the given fight, and fights without this bard are passed over.
    /// </summary>
    private static (int Duration, int Remaining, int Quality) SongBefore(Battle battle, Fight fight, long bard)
    {
        int duration = 0, remaining = 0, quality = 0;
        for (int i = 0; i < battle.Fights && battle[i] != fight; i++)
        {
            if (battle[i] is not { } earlier || (earlier.LeftCombatant.ID != bard && earlier.RightCombatant.ID != bard)) continue;
            foreach (var round in earlier.Rounds)
            {
                if (round.AttackType != AttackType.BardSong || round.AttackerID != bard) continue;
                // One that lasts longer than what was left is a new one.
                if (round.BardSongDuration == 0 || remaining < round.BardSongDuration) duration = round.BardSongDuration;
                (quality, remaining) = (round.BardSongQuality, Math.Max(0, round.BardSongDuration - 1));
            }
        }
        return (duration, remaining, quality);
    }
}
