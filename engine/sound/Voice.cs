namespace VantorGames.Engine.Sound;

/// <summary>One clip on its way through the mixer. Its loudness glides, so that nothing clicks where it begins, ends or changes.</summary>
internal sealed class Voice(SoundSource source, SoundClip clip, float volume)
{
    private const float LongestGlideSeconds = 0.004f;
    private const float Slope = 1 / (LongestGlideSeconds * SoundClip.Rate);

    private readonly SoundTake _take = clip.NextTake();
    private readonly short[] _samples = new short[SoundTake.PageSamples];
    private int _page = -1;
    private float _gain;

    public SoundSource Source => source;
    /// <summary>Where it plays, in samples of one side.</summary>
    public double At { get; set; }
    /// <summary>Fades to silence and leaves the mixer, to rest there or for good.</summary>
    public bool IsEnding { get; set; }

    /// <summary>Adds itself to left and right in turn, and tells whether it goes on.</summary>
    public bool Mix(Span<float> output)
    {
        int length = _take.Count / 2;
        if (length == 0) return false;
        float goal = IsEnding ? 0 : Math.Max(0, source.Volume * volume * clip.Gain);
        double step = Math.Max(0, source.Pitch);
        bool loops = source.Loop && source.Owns(this);
        for (int i = 0; i < output.Length; i += 2)
        {
            if (At >= length)
            {
                if (!loops) return false;
                At %= length;
            }
            _gain = _gain < goal ? Math.Min(goal, _gain + Slope) : Math.Max(goal, _gain - Slope);
            if (_gain == 0 && IsEnding) return false;
            int here = (int)At, next = here + 1 < length ? here + 1 : loops ? 0 : here;
            float part = (float)(At - here), scale = _gain / 32768;
            var both = Vector2.Lerp(SamplesAt(here), SamplesAt(next), part) * scale;
            output[i] += both.X;
            output[i + 1] += both.Y;
            At += step;
        }
        return true;
    }

    /// <summary>Left and right.</summary>
    private Vector2 SamplesAt(int place)
    {
        var (page, at) = Math.DivRem(2 * place, SoundTake.PageSamples);
        if (page != _page) _take.Read(_page = page, _samples);
        return new(_samples[at], _samples[at + 1]);
    }
}
