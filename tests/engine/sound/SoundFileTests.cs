/*
 * Checks that Ogg and wave files are turned into clips of 16 bit samples for two channels, and
 * that damaged ones are refused. The Ogg file lies beside the tests, while Wave builds its files
 * in memory from a format and raw data. One random test alters and cuts both kinds.
 */
using System.Text;
using CsCheck;
using VantorGames.Engine.Sound;

namespace VantorGames.Engine.Tests.Sound;

public sealed class SoundFileTests
{
    /// <summary>A tenth of a second of 440 Hz at half the loudness.</summary>
    private static readonly byte[] Ogg = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "sound", "tone.ogg"));

    [Fact]
    public void Ogg_files_are_read()
    {
        var clip = SoundFile.Read("tone", Ogg);
        Assert.Equal(0.1f, clip.Seconds, 0.001f);
        var left = clip.GetSamples().Chunk(2).Select(both => both[0]).ToArray();
        Assert.InRange(left.Max(), 15000, 17000);
        // Counts where the wave rises through zero, once per turn: 440 Hz for a tenth of a second
        // make 44.
        Assert.InRange(left.Zip(left.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0), 42, 46);
    }

    /// <summary>
    /// Each row holds the same two values, a half and minus a half. In 8 bits zero lies at 128, so
    /// 192 is 64 above it, and 64 * 256 = 16384. Kind 3 holds floats. One channel is doubled to
    /// both sides, so two values become four samples.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 8, new byte[] { 192, 64 })]
    [InlineData(1, 1, 16, new byte[] { 0, 64, 0, 192 })]
    [InlineData(1, 1, 24, new byte[] { 0, 0, 64, 0, 0, 192 })]
    [InlineData(3, 1, 32, new byte[] { 0, 0, 0, 63, 0, 0, 0, 191 })]
    [InlineData(1, 2, 16, new byte[] { 0, 64, 0, 64, 0, 192, 0, 192 })]
    public void Wave_files_of_all_kinds_are_read(short kind, short channels, short bits, byte[] data)
    {
        var clip = SoundFile.Read("wave", Wave(kind, channels, bits, 48000, data));
        Assert.Equal([16384, 16384, -16384, -16384], clip.GetSamples());
        // Slower files are brought to 48000 Hz: at 8000 Hz each sample becomes six, 24 in all.
        Assert.Equal(4 * 48000 / 8000, SoundFile.Read("wave", Wave(kind, channels, bits, 8000, data)).GetSamples().Length);
    }

    [Fact]
    public void A_file_may_be_empty() => Assert.Empty(SoundFile.Read("empty", Wave(1, 2, 16, 48000, [])).GetSamples());

    [Fact]
    public void Damaged_files_are_refused_and_nothing_else_happens() =>
        Gen.Select(Gen.Bool, Gen.Int[0, 600], Gen.Byte).Sample((isOgg, at, value) =>
        {
            // The copy keeps the shared Ogg bytes whole for the other tests and rounds.
            byte[] file = isOgg ? Ogg : Wave(1, 2, 16, 44100, new byte[400]), damaged = [.. file];
            damaged[at % file.Length] = value;
            try
            {
                SoundFile.Read("damaged", damaged);
                SoundFile.Read("damaged", damaged[..(at % file.Length)]);
            }
            catch (InvalidDataException) { }
        });

    private static byte[] Wave(short kind, short channels, short bits, int rate, byte[] data)
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        // Bytes are written as they are, whereas a string would get its length in front. The size
        // after RIFF stays zero, so reading must not depend on it.
        writer.Write("RIFF\0\0\0\0WAVEfmt "u8);
        writer.Write(16);
        writer.Write(kind);
        writer.Write(channels);
        writer.Write(rate);
        // Bytes per second, 176400 for two channels of 16 bits at 44100 Hz, and next the bytes of
        // one sample for all channels, here 4.
        writer.Write(rate * channels * bits / 8);
        writer.Write((short)(channels * bits / 8));
        writer.Write(bits);
        writer.Write("data"u8);
        writer.Write(data.Length);
        writer.Write(data);
        return file.ToArray();
    }
}
