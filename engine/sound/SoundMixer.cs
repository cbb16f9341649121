namespace VantorGames.Engine.Sound;

/// <summary>
/// Adds up all that plays. A sound device draws from it on a thread of its own; without one, sounds pass unheard at the speed of the frames.
/// </summary>
public sealed class SoundMixer
{
    // Above this, loud moments are rounded off: cut off flat, they would crackle.
    private const float Knee = 0.8f;

    private readonly Lock _gate = new();
    private readonly List<Voice> _voices = [];
    private readonly float[] _unheard = new float[2 * 1024];
    private double _behind;

    internal bool IsHeard { get; set; }

    /// <summary>Fills a buffer with left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (_gate)
        {
            int left = 0;
            for (int i = 0; i < _voices.Count; i++)
                if (_voices[i].Mix(output)) _voices[left++] = _voices[i];
            _voices.RemoveRange(left, _voices.Count - left);
        }
        foreach (ref float sample in output)
            if (Math.Abs(sample) > Knee) sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((Math.Abs(sample) - Knee) / (1 - Knee)), sample);
    }

    internal void NextFrame(double seconds)
    {
        if (IsHeard) return;
        for (_behind += seconds * SoundClip.Rate * 2; _behind >= _unheard.Length; _behind -= _unheard.Length) Mix(_unheard);
    }

    internal void Start(Voice voice)
    {
        lock (_gate)
        {
            voice.IsEnding = false;
            if (!_voices.Contains(voice)) _voices.Add(voice);
        }
    }

    /// <summary>Tells whether it was playing.</summary>
    internal bool End(Voice voice)
    {
        lock (_gate)
        {
            if (voice.IsEnding || !_voices.Contains(voice)) return false;
            return voice.IsEnding = true;
        }
    }

    internal void End(SoundSource source)
    {
        lock (_gate)
            foreach (var voice in _voices)
                if (voice.Source == source) voice.IsEnding = true;
    }

    internal bool Plays(SoundSource source)
    {
        lock (_gate)
            foreach (var voice in _voices)
                if (voice.Source == source && !voice.IsEnding) return true;
        return false;
    }
}
