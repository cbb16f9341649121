using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Sound;

namespace VantorGames.Art.Tests;

/// <summary>What comes back from the disk is as good as what was made.</summary>
public sealed class CacheTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("cache");

    public void Dispose() => _folder.Delete(recursive: true);

    [Theory]
    [InlineData("sounds/ambient/tavern", "tavern")]
    [InlineData("sounds/ambient/town_day", "town_day")]
    public void Music_takes_little_more_than_a_quarter_and_its_noise_stays_far_below_it(string bundle, string asset)
    {
        var (made, read, file) = MakeTwice<SoundClip>(bundle, asset);
        Assert.True(made.GetSamples().SequenceEqual(read.GetSamples()));
        // A little softer, none of its samples lies on a step of the packing any more.
        short[] music = [.. made.GetSamples().Select(sample => (short)(sample * 0.9))];
        double signal = music.Sum(sample => (double)sample * sample);
        double noise = music.Zip(PackedSound.Pack(music).ToArray(), (one, other) => Math.Pow(one - other, 2)).Sum();
        Assert.InRange(10 * Math.Log10(signal / noise), 40, 120);
        Assert.InRange(file.Length, 1, 0.27 * sizeof(short) * music.Length);
    }

    [Fact]
    public void A_large_picture_keeps_its_opacity_exactly_and_its_colours_nearly()
    {
        var (made, read, _) = MakeTwice<Sprite>("icons", "weapon_shop@600");
        using SKBitmap first = SKBitmap.FromImage(made.Texture.Image), second = SKBitmap.FromImage(read.Texture.Image);
        int[] differences = [.. first.Bytes.Zip(second.Bytes, (one, other) => Math.Abs(one - other))];
        Assert.DoesNotContain(differences.Where((_, i) => i % 4 == 3), difference => difference > 0);
        Assert.InRange(differences.Average(), 0.01, 2);
    }

    private (T Made, T Read, FileInfo File) MakeTwice<T>(string bundle, string asset)
    {
        var made = Make();
        // The file is written beside the game; until it is whole, its name has an ending.
        Assert.True(SpinWait.SpinUntil(() => Kept() != null, TimeSpan.FromMinutes(5)));
        return (made, Make(), Kept()!);

        T Make() => (T)new PaintedAssets(_folder.FullName, quickMilliseconds: 0).Make(bundle, asset, typeof(T))!;
        FileInfo? Kept() => _folder.EnumerateFiles("*", SearchOption.AllDirectories).FirstOrDefault(file => file.Extension == "");
    }
}
