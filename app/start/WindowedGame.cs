using VantorGames.App.Tour;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.App;

/// <summary>The game or the gallery in a real window, in real time.</summary>
internal static class WindowedGame
{
    /// <summary>HARNOCK_DRAWING=memory or opengl overrules the choice of the engine.</summary>
    public static DrawingPath Drawing =>
        Enum.TryParse(Environment.GetEnvironmentVariable("HARNOCK_DRAWING"), ignoreCase: true, out DrawingPath path) ? path : DrawingPath.Best;

    /// <returns>The exit code of the program.</returns>
    public static int Run(Options options, string settings, string cache)
    {
        HeadStart.Begin();
        using var window = GameWindow.Open(AppInfo.LongName, options.Size ?? options.Device.WindowSize, options.Device.SmallestWindow, Drawing,
            fitsDisplay: options.Size == null);
        if (window == null)
        {
            if (SystemLibraries.HaveX11)
                Log.Warning("Two ways out: a virtual screen (xvfb-run ./play), or no window at all (./play --tour DIR).");
            return 1;
        }
        // A ready-made hero or another time must not touch the player's own heroes.
        using var trial = options is { Hero: null, Date: null } ? null : new TemporaryFolder();
        var clock = options.Date is { } date ? new ShiftedClock(date) : TimeProvider.System;
        using var display = new WindowDisplay(window);
        using var loop = new GameLoop(clock, display, window);
        using var speakers = SoundDevice.Open(loop.Sound);
        using var host = new GameHost(
            loop, trial?.Path ?? settings, cache, world => world with { Clock = clock, Start = options.Hero ?? world.Start }, options.Device);
        options.ApplyTo(loop);
        if (options.Job == Job.Gallery)
        {
            // Sounds come from the bundles of a world, and the gallery enters none.
            Core.Sounds.SoundPlayer.IsEffectEnabled = false;
            loop.Scene.Root.AddChild(new Gallery.Gallery());
        }
        else GameScenes.Open(loop.Scenes);
        if (options is { Job: Job.Play, Hero: not null }) TourHero.EnterAtFirstScreen(loop);
        window.Run(loop);
        return loop.SettingsError == null ? 0 : 1;
    }
}
