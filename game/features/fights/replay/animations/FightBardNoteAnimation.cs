/*
 * Keeps nine notes for the whole fight and reuses them for every song. PlaySpawnNotes and
 * SetNotesInstantly lay out a song, the first with a flight into the row; TryPlay sends the last
 * remaining note at the opponent, and Hide clears the row. Spawn and Attack share _routine, so
 * starting one stops the other where it is. OriginalSongDuration fixes the width of the row while
 * NoteCount says what is left of it, so SetNotes has to run before a position is asked for.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The song of a bard: a row of notes above him. Every round one of them flies at his opponent.</summary>
public sealed class FightBardNoteAnimation : Component
{
    private const float NotePaddingFactor = 0.05f, NoteSize = 104, SwaySpeed = 13, SwayIntensity = 5;
    private const int MostNotes = 9, BestQuality = 3;
    private static readonly Vector2 SpawnPosition = new(60, 420), TopPosition = new(60, 790);

    private readonly FightBardNote[] _notes = [.. Enumerable.Range(0, MostNotes).Select(_ => new FightBardNote(NoteSize))];
    private readonly bool _isFlipped;
    private Routine? _routine;

    /// <param name="isFlipped">The whole side is mirrored, and the notes are to be read all the same.</param>
    public FightBardNoteAnimation(bool isFlipped)
    {
        _isFlipped = isFlipped;
        foreach (var note in _notes) Node.AddChild(note);
        this.Sized(0, 0);
        Node.SetActive(false);
    }

    /// <summary>The portrait that has the instrument.</summary>
    public PortraitComponentFight? Portrait { get; set; }
    public float SpeedModifier { get; set; } = 1;
    /// <summary>Notes that have not been played.</summary>
    public int NoteCount { get; private set; }
    public int OriginalSongDuration { get; private set; }
    public int NoteQuality { get; private set; }

    /// <summary>
    /// Progress for one frame. At 60 frames a second and a modifier of 1 it is 0.025, so a flight
    /// from 0 to 1 takes 40 frames, two thirds of a second.
    /// </summary>
    private float Speed => Clock.Delta * 1.5f * SpeedModifier;
    /// <summary>
    /// Seconds are divided by the modifier where progress is multiplied by it, so fades keep pace
    /// with flights: at 2 this is 0.05.
    /// </summary>
    private float FadeOutDuration => 0.1f / SpeedModifier;
    private float GlowFadeDuration => 0.5f / SpeedModifier;

    /// <summary>A new song: the instrument swells, and its notes fly into their row.</summary>
    public void PlaySpawnNotes(int duration, int quality)
    {
        NoteCount = duration;
        SetNotes(duration, quality);
        // SetNotes has just shown the notes of the song. They are hidden again so that Spawn can
        // fade them in; with quality 0 there is no Spawn and they stay hidden.
        foreach (var note in _notes) note.Shown = false;
        _routine?.Stop();
        if (quality > 0) _routine = Run(Spawn(duration));
    }

    /// <summary>Plays the last note of so many.</summary>
    public void TryPlay(int duration, Action? onEnd = null)
    {
        NoteCount = duration;
        // With no note left the row goes away, and onEnd is not called.
        if (duration < 1)
        {
            Hide();
            return;
        }
        Node.SetActive(true);
        _routine?.Stop();
        // The row is used up from its far end: with 3 left, the note at index 2 flies. Counts
        // above nine take the ninth.
        _routine = Run(Attack(_notes[Math.Min(duration, MostNotes) - 1], onEnd));
    }

    public void SetNotesInstantly(int duration, int remaining, int quality)
    {
        _routine?.Stop();
        SetNotes(duration, quality);
        // The row keeps the width of the full song, so the remaining notes stay where they were: 2
        // left of 5 are the first two places of five, not a centred pair.
        NoteCount = remaining;
        for (int i = 0; i < MostNotes; i++)
        {
            _notes[i].Position = GetNotePosition(i);
            if (i >= remaining) _notes[i].Shown = false;
        }
    }

    public void Hide()
    {
        NoteCount = OriginalSongDuration = 0;
        foreach (var note in _notes) note.Shown = false;
        Node.SetActive(false);
        ResetInstrument();
    }

    /// <summary>The row is centred, however long it is.</summary>
    public Vector2 GetNotePosition(int index)
    {
        const float Gap = NotePaddingFactor * NoteSize;
        // For 3 notes the gap is 5.2 and the width 322.4, so their centres lie at x = -49.2, 60
        // and 169.2, around the 60 of TopPosition.
        float width = NoteSize * OriginalSongDuration + Gap * (OriginalSongDuration - 1);
        return TopPosition + new Vector2(-width / 2 + NoteSize / 2 + index * (NoteSize + Gap), 0);
    }

    private void SetNotes(int duration, int quality)
    {
        OriginalSongDuration = duration;
        for (int i = 0; i < MostNotes; i++)
        {
            _notes[i].Shown = i < duration;
            // This sprite stays if the quality is 0 or too high, as SetNoteSprites then assigns
            // none.
            _notes[i].Sprite = SpriteProvider.DefaultSprite;
            _notes[i].ResetNote(_isFlipped);
        }
        SetNoteSprites(quality);
        Node.SetActive(true);
    }

    private void SetNoteSprites(int quality)
    {
        // A quality that is too high is logged and leaves NoteQuality at its former value.
        if (quality > BestQuality)
        {
            Log.Error($"invalid song quality: {quality}");
            return;
        }
        NoteQuality = quality;
        if (quality <= 0) return;
        FightSprites.LoadFightSpriteMapping(mapping =>
        {
            // Qualities count from 1 and the sprites from 0.
            foreach (var note in _notes) note.Sprite = mapping.BardNotes.At(quality - 1);
        });
    }

    private IEnumerator<Wait> Spawn(int count)
    {
        // The count is used as an index into the notes below, so it is forced into their range.
        if (count is < 0 or > MostNotes)
        {
            Log.Error($"unexpected note count: {count}, max is {MostNotes}");
            count = Math.Clamp(count, 0, MostNotes);
        }
        // First the instrument swells and brightens; light climbs from 0 towards 1 while t goes to
        // 0.5.
        for (float t = 0; t < 0.5f; t = Math.Min(t + Speed, 0.5f))
        {
            PoseInstrument(t, Ease.Arc(t), 2 * t);
            yield return Wait.Frame;
        }
        var starts = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(Chance * MathF.Tau);
            // The notes start at random points spread evenly over a disc of one and a half note
            // sizes around SpawnPosition.
            starts[i] = SpawnPosition + new Vector2(cos, sin) * MathF.Sqrt(Chance) * 1.5f * NoteSize;
            _notes[i].FadeIn((1 + Chance) * 0.1f / SpeedModifier);
        }
        for (float t = 0; t < 1; t = Math.Min(t + Speed * 1.2f, 1))
        {
            for (int i = 0; i < count; i++) _notes[i].Position = Vector2.Lerp(starts[i], GetNotePosition(i), Ease.Smooth(t));
            // The swell takes over at 1 for t = 0 and is back to 0 at t = 0.5, while the light
            // needs the whole flight to fade.
            PoseInstrument(t, MathF.Max(0, MathF.Sin(MathF.PI * Math.Min(1, t + 0.5f))), 1 - t);
            yield return Wait.Frame;
        }
        // The loop ends before it draws t = 1, so the exact places are set here.
        for (int i = 0; i < count; i++) _notes[i].Position = GetNotePosition(i);
        ResetInstrument();
    }

    private IEnumerator<Wait> Attack(FightBardNote note, Action? onEnd)
    {
        var start = note.Position;
        bool isFading = false;
        note.Glow(new(1, 0, 0), GlowFadeDuration);
        for (float t = 0; t < 1;)
        {
            note.Position = Vector2.Lerp(start, FightSide.Opponent, t);
            // Progress is capped at 1, so even a long frame that jumps over 0.9 still starts the
            // fade; the flag keeps it from starting again.
            t = Math.Min(t + Speed, 1);
            if (t >= 0.9f && !isFading)
            {
                isFading = true;
                note.FadeOut(FadeOutDuration);
            }
            yield return Wait.Frame;
        }
        for (int i = 0; i < 5; i++) CreateGlowParticle(new(1, 0.6f * Chance, 0), Rect.LocalToWorld(FightSide.Opponent));
        // Reached when the flight is complete. If another routine takes over before that, onEnd is
        // not called.
        onEnd?.Invoke();
    }

    private void PoseInstrument(float time, float swell, float light)
    {
        if (Portrait is not { } portrait) return;
        (portrait.ClassSpecialContainer.Rect.Scale, portrait.ClassSpecialContainer.Rect.Turn) =
            (new(1 + 0.5f * swell), GetInstrumentRotation(time, swell));
        portrait.ClassSpecialImage.Color = PortraitComponentFight.InstrumentDefaultColor.Mix(SKColors.White, Math.Clamp(light, 0, 1));
    }

    private void ResetInstrument()
    {
        if (Portrait is not { } portrait) return;
        (portrait.ClassSpecialContainer.Rect.Scale, portrait.ClassSpecialContainer.Rect.Turn) = (Vector2.One, 0);
        portrait.ClassSpecialImage.Color = PortraitComponentFight.InstrumentDefaultColor;
    }

    private void CreateGlowParticle(SKColorF color, Vector2 place)
    {
        if (UIParticleManager.SpawnGlow(Node.Parent ?? Node, place + Scatter.Around(0.3f, 0.3f) * UIParticleManager.World) is not { } spark) return;
        (spark.Color, spark.Rect.SizeDelta, spark.Velocity) = (color, new(15 + 4 * Chance), Scatter.Around(3, 3) * UIParticleManager.World);
        (spark.ScaleSpeed, spark.AlphaFadeoutSpeed) = (300 + 200 * Chance, 1.5f + Chance);
    }

    /// <summary>
    /// The sway is scaled by the swell, so the instrument stands straight again when the swell is
    /// gone.
    /// </summary>
    private static float GetInstrumentRotation(float time, float intensity) => MathF.Sin(time * SwaySpeed) * SwayIntensity * intensity;

    private static float Chance => GameLoop.Current.Chance.NextSingle();
}
