/*
 * Voice actions are executed, and the tests compare the paths of the recordings that TestBundles
 * notes as taken. The language is set to one without recordings, so what is heard comes from the
 * English folder. VoiceCounts and the language are static, which is why Dispose puts them back for
 * other tests.
 */
using VantorGames.Core.Tests;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class VoiceTests : IDisposable
{
    private const string Folder = "sounds/voice/en/";

    private readonly TestBundles _bundles = new();

    public VoiceTests()
    {
        GameModelManager.CurrentGameModel.Settings.LoadFromPreferences();
        // Swedish has no recordings of its own.
        LocaProvider.CurrentLanguage = "sv";
        PlayVoiceAction.VoiceCounts = new([new("en", "witch", 2)], [new("en", "smith", 0, 1, 1, 1, 1), new("en", "keeper", 3, 0, 0, 0, 0)]);
    }

    public void Dispose()
    {
        PlayVoiceAction.VoiceCounts = null;
        LocaProvider.CurrentLanguage = "en";
        _bundles.Dispose();
    }

    [Theory]
    [InlineData(3, "night01")]
    [InlineData(6, "morning01")]
    [InlineData(16, "day01")]
    [InlineData(17, "generic01")]
    [InlineData(21, "evening01")]
    [InlineData(23, "night01")]
    public void A_greeting_suits_the_hour(int hour, string file)
    {
        // The half hour keeps the time away from the borders. At 17:30 it is neither day nor
        // evening, so a general greeting is expected.
        _bundles.Game.Start = new DateTime(2026, 5, 4, hour, 30, 0, DateTimeKind.Local);
        Assert.Equal(["smith/" + file], Hear(1, () => new PlayGreetingVoiceAction("smith", "")));
    }

    [Fact]
    public void Nobody_says_the_same_twice_in_a_row_or_a_line_that_is_kept_from_him()
    {
        // With two recordings, eight calls have to alternate. The keeper has three general lines,
        // but the limit of 2 keeps the third from being heard in twelve calls.
        string[] lines = Hear(8, () => new PlayVoiceAction("witch", "cackle"));
        Assert.All(lines.Zip(lines.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(["keeper/generic01", "keeper/generic02"],
            Hear(12, () => new PlayGreetingVoiceAction("keeper", "") { GenericVariants = 2 }).Distinct().Order());
    }

    [Fact]
    public void A_speaker_keeps_quiet_for_five_minutes_unless_he_was_muted()
    {
        // A greeting that was muted must not start the five minutes. Of the next two only one is
        // heard, and 301 seconds later, just over the 300, the speaker talks again.
        SoundPlayer.IsVoiceEnabled = false;
        Assert.Empty(Hear(1, Greeting));
        SoundPlayer.IsVoiceEnabled = true;
        Assert.Single(Hear(2, Greeting));
        _bundles.Game.Frame(seconds: 301);
        Assert.Single(Hear(1, Greeting));

        static AUIAction Greeting() => new PlayGreetingVoiceAction("keeper", "rationed keeper");
    }

    private string[] Hear(int times, Func<AUIAction> speech)
    {
        _bundles.Taken.Clear();
        for (int i = 0; i < times; i++)
        {
            speech().Execute();
            // Loading is finished after each speech, so the paths are noted in the order of the
            // calls.
            _bundles.Game.Settle();
        }
        return [.. _bundles.Taken.Select(path => path.Replace(Folder, ""))];
    }
}
