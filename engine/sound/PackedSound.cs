using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Sound;

/// <summary>
/// Stereo samples in a little over four bits each. Each is guessed from the two before it on its side, and only the error is written, in
/// steps that fit its block. A block is one byte (the guess and the step) and 32 errors of one side; the sides take turns.
/// A page begins with the two samples before it on each side, so that it can be read by itself.
/// </summary>
public sealed class PackedSound : SoundTake
{
    private const int Block = 32, BlockBytes = 1 + Block / 2, Header = sizeof(int);
    private const int PageBlocks = PageSamples / Block, PastBytes = 4 * sizeof(short), PageBytes = PastBytes + PageBlocks * BlockBytes;

    /// <summary>Weights of the last sample and the one before, in 64ths: for hiss, for noise, for bright and for deep tones.</summary>
    private static readonly (int Last, int Before)[] Guesses = [(0, 0), (60, 0), (110, -52), (126, -63)];
    private static readonly int[] Steps = [.. Enumerable.Range(0, 64).Select(i => Math.Max(i + 1, (int)Math.Pow(2, i / 5.0)))];

    private readonly byte[] _bytes;

    private PackedSound(byte[] bytes) => _bytes = bytes;

    public override int Count => BinaryPrimitives.ReadInt32LittleEndian(_bytes);
    /// <summary>For a file.</summary>
    public ReadOnlySpan<byte> Bytes => _bytes;

    public static PackedSound Pack(short[] samples)
    {
        byte[] packed = new byte[SizeOf(samples.Length)];
        BinaryPrimitives.WriteInt32LittleEndian(packed, samples.Length);
        Span<Past> pasts = stackalloc Past[2];
        Span<int> block = stackalloc int[Block];
        for (int number = 0, at = Header; at < packed.Length; number++, at += BlockBytes)
        {
            if (number % PageBlocks == 0)
            {
                MemoryMarshal.AsBytes(pasts).CopyTo(packed.AsSpan(at));
                at += PastBytes;
            }
            for (int i = 0, from = StartOf(number); i < Block; i++, from += 2)
                block[i] = from < samples.Length ? samples[from] : block[Math.Max(0, i - 1)];
            PackBlock(block, ref pasts[number % 2], packed.AsSpan(at, BlockBytes));
        }
        return new(packed);
    }

    /// <summary>Nothing, when they are not those of a whole sound.</summary>
    public static PackedSound? FromBytes(byte[] bytes) =>
        bytes.Length >= Header && new PackedSound(bytes) is { Count: >= 0 } sound && SizeOf(sound.Count) == bytes.Length ? sound : null;

    internal override void Read(int page, Span<short> samples)
    {
        var bytes = Bytes.Slice(Header + page * PageBytes, PageBytes);
        Span<Past> pasts = stackalloc Past[2];
        bytes[..PastBytes].CopyTo(MemoryMarshal.AsBytes(pasts));
        for (int number = 0; number < PageBlocks; number++)
        {
            var packed = bytes.Slice(PastBytes + number * BlockBytes, BlockBytes);
            var (guess, step) = (Guesses[packed[0] >> 6], Steps[packed[0] & 63]);
            ref var past = ref pasts[number % 2];
            for (int i = 0, to = StartOf(number); i < Block && to < samples.Length; i++, to += 2)
                samples[to] = past.Add(past.Guess(guess) + ((packed[1 + i / 2] >> i % 2 * 4 & 15) - 8) * step);
        }
    }

    private static long SizeOf(long samples) => Header + (samples + PageSamples - 1) / PageSamples * PageBytes;

    private static int StartOf(int block) => block / 2 * 2 * Block + block % 2;

    private static void PackBlock(ReadOnlySpan<int> block, ref Past past, Span<byte> packed)
    {
        int best = 0, least = int.MaxValue, size = 0;
        for (int guess = 0; guess < Guesses.Length; guess++)
            if (LargestError(block, past, Guesses[guess]) is var error && error < least)
                (best, least) = (guess, error);
        while (size < Steps.Length - 1 && Steps[size] * 7 < least)
            size++;
        packed[0] = (byte)(best << 6 | size);
        for (int i = 0; i < Block; i++)
        {
            int guessed = past.Guess(Guesses[best]), steps = Math.Clamp((int)MathF.Round((block[i] - guessed) / (float)Steps[size]), -8, 7);
            past.Add(guessed + steps * Steps[size]);
            packed[1 + i / 2] |= (byte)(steps + 8 << i % 2 * 4);
        }
    }

    private static int LargestError(ReadOnlySpan<int> block, Past past, (int Last, int Before) guess)
    {
        int largest = 0;
        foreach (int sample in block)
        {
            largest = Math.Max(largest, Math.Abs(sample - past.Guess(guess)));
            past.Add(sample);
        }
        return largest;
    }

    private struct Past
    {
        private short _last, _before;

        public readonly int Guess((int Last, int Before) weights) => _last * weights.Last + _before * weights.Before + 32 >> 6;

        public short Add(int sample)
        {
            (_before, _last) = (_last, short.CreateSaturating(sample));
            return _last;
        }
    }
}
