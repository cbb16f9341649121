/*
 * Runs PlayedSounds over a sample of its clips, and over one clip with a folder behind it. The
 * first test makes clips in parallel through the Clip helper and measures their raw samples for
 * loudness, for clicks at the ends and for being the same in a second instance. The second test
 * looks at the files left in a folder and at which clip object is handed out.
 */
using VantorGames.Art.Sound;
using VantorGames.Engine.Sound;

namespace VantorGames.Art.Tests;

public sealed class PlayedSoundsTests
{
    /// <summary>So many of each kind, evenly spread; there are hundreds of weapons.</summary>
    private const int Samples = 40;

    /// <summary>Between the last sample and the first, a loop may not jump more than it does elsewhere.</summary>
    [Fact]
    public void Every_sound_is_heard_begins_and_ends_softly_and_never_changes()
    {
        // Two instances, so that the comparison at the end is not between a held clip and itself.
        var (sounds, again) = (new PlayedSounds(), new PlayedSounds());
        // A kind is the second part of the bundle's path. The step is 1 + count / 40: of 100 names
        // each third is taken, which makes 34, and of fewer than 40 all are.
        var names = from name in sounds.Bundles.SelectMany(bundle => sounds.AssetsOf(bundle).Select(asset => (bundle, asset)))
                    group name by name.bundle.Split('/')[1] into kind
                    from sample in kind.Where((_, i) => i % (1 + kind.Count() / Samples) == 0)
                    select sample;
        Parallel.ForEach(names, name =>
        {
            var clip = Clip(sounds, name);
            var samples = clip.GetSamples();
            int loudest = 0, steepest = 0;
            // The two channels alternate, so i - 2 is the sample before in the same channel, and
            // the loop has to begin at 2.
            for (int i = 2; i < samples.Length; i++)
            {
                // The cast matters: Math.Abs of a short throws for -32768, but not of an int.
                loudest = Math.Max(loudest, Math.Abs((int)samples[i]));
                steepest = Math.Max(steepest, Math.Abs(samples[i] - samples[i - 2]));
            }
            Assert.InRange(loudest, 2000, 30000);
            // A loop runs from its end into its beginning, so these two are compared. Other sounds
            // start from silence and end in it, so each end counts by its distance from zero.
            int seam = name.bundle.Contains("/ambient/", StringComparison.Ordinal)
                ? Math.Abs(samples[0] - samples[^2])
                : Math.Max(Math.Abs((int)samples[0]), Math.Abs((int)samples[^2]));
            Assert.True(seam <= steepest, $"{name} clicks");
            // Only clips under five seconds are made a second time.
            if (clip.Seconds < 5) Assert.True(samples.SequenceEqual(Clip(again, name).GetSamples()), $"{name} changes");
        });
    }

    [Fact]
    public void A_sound_is_kept_on_the_disk_and_shared_while_somebody_holds_it()
    {
        var folder = Directory.CreateTempSubdirectory();
        var click = Clip(new PlayedSounds(folder.FullName), ("sounds/start", "click"));
        Assert.NotEmpty(folder.GetFiles("*", SearchOption.AllDirectories));
        // Another instance over the filled folder has to give equal samples. It has to give the
        // very same object only while kept is still in use.
        var sounds = new PlayedSounds(folder.FullName);
        var kept = Clip(sounds, ("sounds/start", "click"));
        Assert.True(kept.GetSamples().SequenceEqual(click.GetSamples()));
        Assert.Same(kept, Clip(sounds, ("sounds/start", "click")));
        folder.Delete(recursive: true);
    }

    private static SoundClip Clip(PlayedSounds sounds, (string Bundle, string Asset) name) =>
        Assert.IsType<SoundClip>(sounds.Make(name.Bundle, name.Asset, typeof(SoundClip)));
}
