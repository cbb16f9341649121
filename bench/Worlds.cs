/*
 * Measures the client against a LocalWorld in the same process, and lets others enter such a world
 * and send to it. Enter points the static state of the client at the world, then creates an
 * account and logs in; only after that can Send be used for other requests. Send runs frames of
 * the current game loop until the answer has come.
 */
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Common.Helper;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Network.Responses;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.World;

namespace VantorGames.Bench;

/// <summary>The world that the game plays in by itself.</summary>
internal static class Worlds
{
    private const string Name = "Anna", Password = "pineapple7";

    /// <summary>
    /// Enter takes the domain, the key and the salt for the client from here, not from the world
    /// that it is given. A world with settings of its own must keep these values.
    /// </summary>
    internal static readonly WorldSettings Settings = new()
    {
        Domain = "s1.game.net", ConfigDomain = "cfg.game.net", ContentDomain = "content.game.net",
        Key = new byte[16], IV = new byte[16], PasswordSalt = "salt", Start = HeroStart.Grown
    };

    /// <summary>Until somebody can be looked up among all who live there.</summary>
    public static Figure Ready() => Figure.Milliseconds(static () =>
    {
        // Building the world, creating the account and logging in all lie inside the measured
        // action, so each run begins with a new world.
        using var world = new LocalWorld(Settings);
        Enter(world);
    }, times: 20);

    /// <summary>From the request of a grown hero to the changed model.</summary>
    public static Figure Request()
    {
        using var world = new LocalWorld(Settings);
        Enter(world);
        return Figure.Milliseconds(static () => Send(new PollRequest()));
    }

    public static Figure PollBytes()
    {
        using var world = new LocalWorld(Settings);
        Enter(world);
        return Figure.Bytes(static () => Send(new PollRequest()), times: 100, onAllThreads: true);
    }

    private static void Enter(LocalWorld world)
    {
        // Send needs a current game loop. The public overload makes none, so whoever calls that
        // one must have a loop already.
        _ = new GameLoop(TimeProvider.System, new BitmapDisplay(64, 36));
        Enter(world, Class.Warrior);
    }

    public static void Enter(LocalWorld world, Class type)
    {
        Log.Enabled = false;
        ARequest.Transport = new LocalWeb(world.Hosts);
        Server.AesDefaultKey = Server.AesDefaultIV = Settings.Key;
        RequestHelper.PasswordSalt = Settings.PasswordSalt;
        var model = GameModelManager.CurrentGameModel;
        model.ResetModel();
        // Set after the reset, so that the reset cannot undo it.
        model.Server.CurrentServerDomain = Settings.Domain;
        Send(new AccountCreateRequest(Name, Password, "", Gender.Female, Race.Elf, type, new FaceData(), 0, "", "en"));
        Send(new AccountLoginRequest(Name, RequestHelper.HashPassword(Password, 1), 1, "bench", "", 0));
        model.Server.IsConnected = true;
    }

    public static void Send(ARequest request)
    {
        // Null means that no answer has come yet. The callback may run within Execute or in one of
        // the frames, and the loop ends in both cases. A refused request throws, so no figure is
        // given for something that did not work.
        Response? answer = null;
        request.ResponseAction = response => answer = response;
        request.Execute();
        while (answer == null) GameLoop.Current.Frame();
        if (!answer.Success) throw new InvalidOperationException($"{request}: {answer.ErrorMessage}");
    }
}
