namespace VantorGames.Art.Sound.Mixing;

/// <summary>
/// Where a layer stands: level in dB, left (-1) to right (1), and distance from 0 (at the ear) to 1 (across the room),
/// which dulls it and hands it over to the space.
/// </summary>
internal readonly record struct Place(float Decibels = 0, float Pan = 0, float Distance = 0.2f);

/// <summary>Fills a mono buffer with sound.</summary>
internal delegate void Paint(Span<float> sound);

/// <summary>The canvas on which layers are put together. On a loop, whatever runs over the end goes on at the beginning.</summary>
internal sealed class Mixdown
{
    private const float BedOverlap = 1.5f;
    private readonly float[] _left, _right;
    private readonly Scratch _sendLeft, _sendRight;
    private readonly Space _space;

    public Mixdown(float seconds, Space space, bool loops = false)
    {
        Length = Audio.WholeTicks(Audio.Samples(seconds));
        (_left, _right) = (new float[Length], new float[Length]);
        (_sendLeft, _sendRight) = (new Scratch(Length), new Scratch(Length));
        (_space, Loops) = (space, loops);
    }

    public int Length { get; }

    public bool Loops { get; }

    public float Seconds => (float)Length / Audio.Rate;

    /// <summary>Paints a layer that starts at a time and lasts for a time.</summary>
    public void Add(float at, float seconds, Place place, Paint paint)
    {
        using var layer = Scratch.Seconds(seconds);
        paint(layer.Span);
        Add(at, place, layer.Span);
    }

    public void Add(float at, Place place, Span<float> sound)
    {
        Dull(place, sound);
        Lay(at, place, sound);
    }

    /// <summary>Air and walls take the top off what comes from afar.</summary>
    private static void Dull(Place place, Span<float> sound)
    {
        if (place.Distance > 0.25f)
            Blur.Run(sound, 15000 * MathF.Pow(0.12f, place.Distance));
    }

    private void Lay(float at, Place place, ReadOnlySpan<float> sound)
    {
        float gain = Audio.Gain(place.Decibels), angle = (place.Pan + 1) * MathF.PI / 4;
        float left = gain * MathF.Cos(angle) * 1.414f, right = gain * MathF.Sin(angle) * 1.414f;
        float direct = 1 - 0.75f * place.Distance, sent = 0.06f + 0.6f * place.Distance;
        int start = Audio.Samples(at);
        Lay(sound, start, _left, left * direct);
        Lay(sound, start, _right, right * direct);
        Lay(sound, start, _sendLeft.Span, left * sent);
        Lay(sound, start, _sendRight.Span, right * sent);
    }

    /// <summary>Paints a layer that never stops. On a loop its end melts into its beginning.</summary>
    public void AddBed(Place place, Paint paint)
    {
        using var layer = Scratch.Seconds(Seconds + (Loops ? BedOverlap : 0));
        paint(layer.Span);
        var sound = layer.Span;
        Dull(place, sound);
        if (Loops)
        {
            var rest = sound[Length..];
            for (int i = 0; i < rest.Length; i++)
            {
                float angle = (i + 0.5f) / rest.Length * MathF.PI / 2;
                sound[i] = sound[i] * MathF.Sin(angle) + rest[i] * MathF.Cos(angle);
            }
        }
        Lay(0, place, sound[..Length]);
    }

    /// <summary>Lets the space answer, then brings the whole to its loudness. A stage is used up by this.</summary>
    public Clip Finish(Finish finish)
    {
        var reverb = new Reverb(_space);
        if (Loops)
        {
            // The space must still be ringing with the end of the loop when the loop begins.
            int ringing = Math.Min(Length, Audio.WholeTicks(Audio.Samples(_space.Seconds * 1.3f)));
            using Scratch left = new(ringing), right = new(ringing);
            reverb.Run(_sendLeft.Span[^ringing..], _sendRight.Span[^ringing..], left.Span, right.Span);
        }
        reverb.Run(_sendLeft.Span, _sendRight.Span, _left, _right);
        _sendLeft.Dispose();
        _sendRight.Dispose();
        return finish.Apply(new Clip(_left, _right, Loops));
    }

    private void Lay(ReadOnlySpan<float> sound, int start, Span<float> target, float gain)
    {
        if (!Loops)
        {
            Lanes.AddScaled(target[Math.Clamp(start, 0, Length)..], sound, gain);
            return;
        }
        start = ((start % Length) + Length) % Length;
        while (sound.Length > 0)
        {
            int count = Math.Min(sound.Length, Length - start);
            Lanes.AddScaled(target.Slice(start, count), sound[..count], gain);
            sound = sound[count..];
            start = 0;
        }
    }
}
