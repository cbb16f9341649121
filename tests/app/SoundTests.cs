/*
 * Runs the whole game on a test stage, with settings and cache in a temporary folder, and looks at
 * the samples it would send to the speakers. The constructor brings the game to its first scene
 * and sets the volumes. Each test then starts a sound, lets the stage settle and asks Loudest for
 * the peak of the next stretch.
 */
using VantorGames.Core.Sounds;
using VantorGames.Engine.Sound;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.Tests;

namespace VantorGames.App.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();
    private readonly TestStage _stage = new();
    private readonly GameHost _host;

    public SoundTests()
    {
        _host = new GameHost(_stage.Loop, Path.Combine(_folder.Path, "settings"), Path.Combine(_folder.Path, "cache"));
        GameScenes.Open(_stage.Loop.Scenes);
        _stage.Settle();
        // The curtain of the beginning goes up.
        _stage.Advance(1.5);
        // Those of a new player, but without music.
        (Settings.MasterVolume, Settings.AmbientVolume) = (50, 0);
    }

    private static Settings Settings => GameModelManager.CurrentGameModel.Settings;

    public void Dispose()
    {
        // The player is static and would carry its music into the next test. The host goes before
        // the stage whose loop it runs on, and the folder last, when its files are no longer
        // needed.
        SoundPlayer.StopAmbient();
        _host.Dispose();
        _stage.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void A_click_is_heard_in_the_running_game()
    {
        new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute();
        _stage.Settle();
        // Silence beforehand proves that what is heard next comes from the click.
        Assert.Equal(0, Loudest(0.5));
        _stage.Click("OK");
        Assert.InRange(Loudest(0.1), 0.01f, 0.5f);
    }

    [Fact]
    public void The_music_of_a_place_is_heard_until_it_is_switched_off()
    {
        (Settings.MasterVolume, Settings.AmbientVolume) = (100, 50);
        SoundPlayer.LoadAndStartAmbient("sounds/ambient/toilet/toilet");
        _stage.Settle();
        _stage.Advance(1);
        Assert.InRange(Loudest(2), 0.05f, 0.9f);
        Settings.AmbientVolume = 0;
        _stage.Advance(0.1);
        // This stretch is mixed and dropped, since the end of the music may still be in it; after
        // it there must be exact silence.
        Loudest(0.1);
        Assert.Equal(0, Loudest(1));
    }

    [Fact]
    public void A_strange_room_is_heard_where_the_narrator_would_speak()
    {
        DotSounds.PlayRoomSounds(DungeonStep.Special_Pigs, GameModelManager.CurrentGameModel.Dungeons, null);
        _stage.Settle();
        Assert.InRange(Loudest(0.3), 0.01f, 0.9f);
    }

    /// <summary>What the speakers get in the next moments.</summary>
    private float Loudest(double seconds)
    {
        // Two samples belong to each step of time. The cast comes before the doubling, so the
        // length is always even.
        float[] heard = new float[2 * (int)(seconds * SoundClip.Rate)];
        _stage.Loop.Sound.Mix(heard);
        // Swings below zero count as well. The stretch must not be empty, or Max throws.
        return heard.Max(Math.Abs);
    }
}
