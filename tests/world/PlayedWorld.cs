/*
 * Lets the client's real requests run against a LocalWorld in the same process. The constructor
 * builds the world and points the client's transport, keys and salt at it, Begin makes a hero, and
 * Ask sends a request and turns one frame to fetch the answer. Do and Refuses wrap Ask and check
 * how it went, while Pass alone moves the clock. Transport, keys, salt and model are static, so
 * the PlayedWorld made last is the one the client talks to.
 */
namespace VantorGames.World.Tests;

/// <summary>The client's own code plays in a local world. Its clock stands still until the test turns it.</summary>
internal sealed class PlayedWorld : IDisposable
{
    private const string Domain = "s1.game.test";
    private const string Password = "pineapple7";
    private const string Mail = "anna@game.test";

    private readonly TestStage _stage = new();

    public PlayedWorld(WorldSettings? settings = null)
    {
        // Other settings apply to the world only, while the client takes its keys and salt from
        // the shared Settings below. Derive them from those by a with expression, and both sides
        // still agree.
        World = new LocalWorld(settings ?? Settings);
        ARequest.Transport = new LocalWeb(World.Hosts);
        (Server.AesDefaultKey, Server.AesDefaultIV) = (Settings.Key, Settings.IV);
        RequestHelper.PasswordSalt = Settings.PasswordSalt;
        Model.ResetModel();
        Model.Server.CurrentServerDomain = Domain;
    }

    /// <summary>
    /// Copies made by a with expression share this one Clock object.
    /// </summary>
    public static WorldSettings Settings { get; } = new()
    {
        Domain = Domain,
        ConfigDomain = "cfg.game.test",
        ContentDomain = "content.game.test",
        Key = "0123456789abcdef"u8.ToArray(),
        IV = "fedcba9876543210"u8.ToArray(),
        PasswordSalt = "salt",
        Clock = new StageTime(),
        Seed = 7,
    };

    public LocalWorld World { get; }
    public GameModel Model { get; } = GameModelManager.CurrentGameModel;

    /// <summary>Makes a hero and enters the world with him.</summary>
    public PlayedWorld Begin(string name = "Anna", Class type = Class.Warrior)
    {
        Do(new AccountCheckRequest(name));
        Do(new AccountCreateRequest(name, Password, Mail, Gender.Female, Race.Elf, type, new FaceData(), 0, "", "en"));
        Enter(name);
        return this;
    }

    /// <param name="login">Counts the logins of this hero.</param>
    public Response Enter(string name, int login = 1)
    {
        // Whatever an earlier login left is cleared first, so what a test reads afterwards has
        // come with this one.
        Model.ResetModel();
        // The login count goes into the hash as well as into the request, so both must be the same
        // number.
        var response = Do(new AccountLoginRequest(name, RequestHelper.HashPassword(Password, login), login, "test", "", 0));
        Model.Server.IsConnected = true;
        return response;
    }

    /// <inheritdoc cref="Enter"/>
    public void Delete(string name, int login) => Do(new AccountDeleteRequest(name, RequestHelper.HashPassword(Password, login), login, Mail));

    /// <summary>A guild where nobody comes in who is not invited.</summary>
    public void FoundClosedGuild(string name)
    {
        Do(new GroupFoundRequest(name));
        var guild = World.Realm.Guilds.Find(name)!;
        for (int place = 0; place < GuildPlaces.Count; place++)
            if (guild.MemberID[place] == GuildPlaces.Open) Do(new GroupSetJoinSlotRequest(place, 0, ""));
    }

    public Response Ask(ARequest request)
    {
        Response? answer = null;
        // The handler is added before Execute, so no answer can be missed. It also marks refusals
        // as handled, since Refuses asks for them on purpose.
        request.ResponseAction += response =>
        {
            response.ErrorHandled = true;
            answer = response;
        };
        request.Execute();
        // A frame of zero seconds delivers the answer without moving the clock.
        _stage.Frame(0);
        return answer ?? throw new TimeoutException($"{request} got no answer.");
    }

    /// <summary>What the world must not refuse.</summary>
    public Response Do(ARequest request)
    {
        var response = Ask(request);
        Assert.True(response.Success, $"{request}: {response.ErrorMessage}");
        return response;
    }

    public void Refuses(ARequest request, string? words = null)
    {
        var response = Ask(request);
        Assert.False(response.Success, $"{request} was allowed.");
        // Without words any refusal will do.
        if (words != null) Assert.Equal(words, response.ErrorMessage);
    }

    public void Pass(double seconds) => _stage.Frame(seconds);

    public void Dispose()
    {
        World.Dispose();
        // Open requests are dropped before the stage whose frames would answer them.
        ARequest.AbortRequests(ignoreResult: true);
        _stage.Dispose();
    }
}
