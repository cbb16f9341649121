using VantorGames.Core.Sounds;
using VantorGames.Engine.Sound;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.HarnockAndZindle.View.UIActions;
using VantorGames.Tests;

namespace VantorGames.App.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    private readonly TestStage _stage = new();
    private readonly Rooms _rooms;

    public SoundTests() => _rooms = new Rooms(_stage.Loop, Path.Combine(_folder.FullName, "settings"), Path.Combine(_folder.FullName, "cache"));

    public void Dispose()
    {
        SoundPlayer.StopAmbient();
        _rooms.Dispose();
        _stage.Dispose();
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void A_click_is_heard_in_the_running_game()
    {
        GameScenes.Open(_stage.Loop.Scenes);
        _stage.Settle();
        SoundPlayer.IsAmbientEnabled = false;
        new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute();
        _stage.Settle();
        // The curtain of the beginning goes up.
        _stage.Advance(1.5);
        Assert.Equal(0, Loudest(0.5));
        _stage.Click("Very well");
        Assert.InRange(Loudest(0.1), 0.01f, 0.5f);
    }

    /// <summary>What the speakers get in the next moments.</summary>
    private float Loudest(double seconds)
    {
        float[] heard = new float[2 * (int)(seconds * SoundClip.Rate)];
        _stage.Loop.Sound.Mix(heard);
        return heard.Max(Math.Abs);
    }
}
