namespace VantorGames.Engine.Sound;

/// <summary>One recording of a sound: stereo samples, left and right in turn. It is read page by page, so it may be kept in any form.</summary>
public abstract class SoundTake
{
    public const int PageSamples = 4096;

    /// <summary>The samples of both sides.</summary>
    public abstract int Count { get; }

    /// <summary>Fills the room of a page; the last one may leave some of it as it is.</summary>
    internal abstract void Read(int page, Span<short> samples);

    public short[] ToArray()
    {
        short[] samples = new short[Count];
        for (int start = 0; start < Count; start += PageSamples)
            Read(start / PageSamples, samples.AsSpan(start, Math.Min(PageSamples, Count - start)));
        return samples;
    }
}

/// <summary>The samples as they are.</summary>
public sealed class PlainSound(short[] all) : SoundTake
{
    public override int Count => all.Length;

    internal override void Read(int page, Span<short> samples) =>
        all.AsSpan(page * PageSamples, Math.Min(PageSamples, Count - page * PageSamples)).CopyTo(samples);
}
