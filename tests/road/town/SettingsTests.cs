/*
 * Spoils, deletes or edits the files of the settings folder between two runs, and checks what the
 * window says and whether Anna still gets in. The constructor makes her account, logs in and sends
 * her description last, so Enter, which compares it, also notices a restored state that is too
 * old. The files are changed in the action given to Restart, between the end of one run and the
 * start of the next. Where an error is part of the test, ExpectError announces it before the step
 * that causes it.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using VantorGames.Core.UI;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

/// <summary>Whatever happens to the settings folder, Anna is not lost. The last thing that she did was to describe herself.</summary>
public sealed class SettingsTests : IDisposable
{
    private const string LastWords = "Still here", NotSaved = "Your game is not being saved";
    private const int AllTipsRead = 268_435_455;

    /// <summary>
    /// Each gets the full path of a file that the last run has written. "cut" keeps the first half,
    /// 50 of 101 bytes. "spoiled" overwrites the nine bytes at 21 to 29 with 0xFE, which no UTF-8
    /// text contains, so the file has to be longer than 21 bytes to be harmed.
    /// </summary>
    private static readonly Dictionary<string, Action<string>> Damages = new()
    {
        ["cut"] = file => File.WriteAllBytes(file, File.ReadAllBytes(file)[..(int)(new FileInfo(file).Length / 2)]),
        ["emptied"] = file => File.WriteAllText(file, ""),
        ["spoiled"] = file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Select((value, at) => at is > 20 and < 30 ? (byte)0xFE : value)]),
        ["holding {}"] = file => File.WriteAllText(file, "{}"),
        ["deleted"] = File.Delete,
    };

    private readonly Road _road = new();

    public SettingsTests()
    {
        _road.Run(new AccountCreateRequest("Anna", "pineapple7", "", Gender.Female, Race.Elf, Class.Warrior, new FaceData(), 0, "", "en"));
        _road.Run(new LoginCommand("Anna", "pineapple7"));
        _road.Run(new PlayerSetDescriptionRequest(LastWords));
    }

    /// <summary>
    /// Every file meets every damage, 25 cases in all. A new damage adds five.
    /// </summary>
    public static MatrixTheoryData<string, string> FilesAndDamages =>
        new(["installation.json", "preferences.json", "secrets.json", "services.json", "world.json"], Damages.Keys);

    private string Shown => string.Join(" | ", _road.Stage.Texts);

    public void Dispose() => _road.Dispose();

    [Theory]
    [MemberData(nameof(FilesAndDamages))]
    public void A_damaged_file_is_restored_and_the_window_says_so(string file, string damage)
    {
        _road.Restart(() => Damages[damage](PathOf(file)));
        Assert.Contains($"{file} was damaged or gone", Shown);
        _road.Click("OK");
        Enter();
    }

    [Fact]
    public void What_is_lost_is_told_before_what_could_be_restored()
    {
        _road.Restart(() =>
        {
            // Without its .good copy, services.json cannot be restored and begins anew. The copy
            // of world.json stays, so that file comes back. The loss is told first, and the second
            // notice waits for the OK.
            Damages["cut"](PathOf("services.json"));
            Delete("services.json.good");
            Delete("world.json");
        });
        Assert.Contains("services.json was damaged and begins anew", Shown);
        _road.Click("OK");
        Assert.Contains("world.json was damaged or gone", Shown);
        _road.Click("OK");
        Enter();
    }

    [Fact]
    public void Whoever_goes_in_by_himself_hears_of_it_too()
    {
        _road.Run(new PlayerTutorialStatusRequest(AllTipsRead));
        _road.Restart(() =>
        {
            // The value is a text, as preferences have to be: a bare number is reported as a
            // mistake, as the case of peakSlot below shows.
            Edit("preferences.json", preferences => preferences["autologin"] = "1");
            Delete("world.json");
        });
        // Nobody clicks on Anna here, so the notice has to find its way over the town instead of
        // the list of heroes.
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
        _road.Wait(2);
        Assert.Contains("world.json was damaged or gone", Shown);
    }

    /// <summary>
    /// Unlike a damaged file, an edited one is not replaced, and the window names the place. A
    /// misspelt field is named as it stands in the file, KontentHost; a value without its quotes
    /// breaks the JSON itself, so there is just a line to name; a list adds the index, Heroes[0].
    /// </summary>
    [Theory]
    [InlineData("installation.json", "\"world.harnock.localhost\"", "null", "field WorldHost")]
    [InlineData("installation.json", "\"config.harnock.localhost\"", "\"https://config.example\"", "field ConfigHost")]
    [InlineData("installation.json", "\"RequestKey\": \"", "\"RequestKey\": \"peer-default-key", "field RequestKey")]
    [InlineData("installation.json", "\"RequestVector\": \"", "\"RequestVector\": \"0123", "field RequestVector")]
    [InlineData("installation.json", "\"ContentHost", "\"KontentHost", "field KontentHost")]
    [InlineData("installation.json", "\"config.harnock.localhost\"", "config.example", "line 3")]
    [InlineData("preferences.json", "\"peakSlot\": \"1\"", "\"peakSlot\": 1", "field peakSlot")]
    [InlineData("services.json", "\"store.key", "\"reminders.list\": \"[{\", \"store.key", "field reminders.list")]
    [InlineData("services.json", "\"store.key", "\"store.orders\": \"[{}]\", \"store.key", "field store.orders")]
    [InlineData("world.json", "\"Heroes\":[", "\"Heroes\":[{},", "field Heroes[0]")]
    public void A_file_that_somebody_has_edited_is_named_and_left_alone(string file, string right, string wrong, string place)
    {
        string edited = "";
        _road.ExpectError(file);
        // Replace changes nothing when the text is not found, so each "right" has to match the
        // file as the game writes it. The result is kept for the comparison after the restart.
        _road.Restart(() => File.WriteAllText(PathOf(file), edited = File.ReadAllText(PathOf(file)).Replace(right, wrong)));
        // Escaped, because the brackets in Heroes[0] would otherwise be read as a set of
        // characters.
        Assert.Matches($"{file} has a mistake in (the )?{Regex.Escape(place)}", Shown);
        _road.Click("Quit");
        Assert.True(((HeadlessWindow)_road.Stage.Loop.Window).IsClosed);

        _road.Restart(() =>
        {
            // Checked before the next start, while the file is still as the game that quit has
            // left it. Once it is deleted, it is restored like any lost file, and Anna gets in.
            Assert.Equal(edited, File.ReadAllText(PathOf(file)));
            File.Delete(PathOf(file));
        });
        _road.Click("OK");
        Enter();
    }

    [Fact]
    public void An_older_folder_without_copies_keeps_its_heroes_also_under_the_salt_of_another_server()
    {
        _road.Restart(() =>
        {
            Delete("*.good");
            Edit("world.json", world => world.Remove("Salt"));
        });
        // The salt changes one start later than the world loses its own. The run in between still
        // has the salt under which Anna's password was made, and she must get in after it has
        // changed.
        _road.Restart(() => Edit("installation.json", installation => installation["PasswordSalt"] = "pepper"));
        Enter();
    }

    [Fact]
    public void Whoever_has_lost_the_password_is_let_in_without_a_letter()
    {
        _road.Run(new PlayerTutorialStatusRequest(AllTipsRead));
        // The star takes the copy along, so the password cannot be restored from it.
        _road.Restart(() => Delete("secrets.json*"));
        _road.Click("Anna");
        _road.Click("Forgotten password");
        _road.Click("Let me in");
        _road.WaitFor(() => Road.Top == ScreenType.SaveAccount);
        // Enter types no password, so being let in once must have been enough to save a new way
        // in.
        _road.Restart();
        Enter();
    }

    [Fact]
    public void A_second_copy_of_the_game_says_so_and_ends()
    {
        SettingsFolder? first = null;
        _road.ExpectError("Another copy");
        // The test itself opens the folder before the game starts, and so plays the first copy.
        // The game is the second, and closes by itself within the 11 seconds below.
        _road.Restart(() => first = new SettingsFolder(_road.SettingsFolder));
        Assert.Contains("The game is open already", Shown);
        _road.Wait(11);
        Assert.True(((HeadlessWindow)_road.Stage.Loop.Window).IsClosed);
        // The folder is let go between the runs, so the next start finds it free.
        _road.Restart(first!.Dispose);
        Enter();
    }

    [Fact]
    public void While_saving_fails_the_window_says_so_and_then_it_is_made_up_for()
    {
        DirectoryInfo? obstacle = null;
        _road.ExpectError("is not saved");
        // A folder of this name stands where a file would have to be written, which makes saving
        // the world fail until it is deleted.
        _road.Restart(() => obstacle = Directory.CreateDirectory(PathOf("world.json.new")));
        // Has to come before the change below, because it expects the old description.
        Enter();
        _road.Run(new PlayerSetDescriptionRequest("Unsaved"));
        WaitUntil(() => Warns);
        obstacle!.Delete();
        // Both are needed: the warning must go, and the change made while saving failed must be in
        // the file.
        WaitUntil(() => !Warns && File.ReadAllText(PathOf("world.json")).Contains("Unsaved", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(365)]
    public void A_clock_that_is_set_back_makes_no_quest_longer(int days)
    {
        _road.Run(new PlayerAdventureStartRequest(1, false));
        double left = Road.Model.GameStateMachine.ActionSecondsLeft;
        // With the clock set back, a quest measured by its end alone would last days longer. What
        // is left must not exceed what it was before, and the quest must not be over either.
        _road.Restart(later: TimeSpan.FromDays(-days));
        Enter();
        Assert.InRange(Road.Model.GameStateMachine.ActionSecondsLeft, 1, left);
        // Now the clock goes on by the time that was left, and the quest must be finished.
        _road.Restart(later: TimeSpan.FromSeconds(left));
        Enter();
        Assert.True(Road.Model.GameStateMachine.ActionSecondsLeft <= 0);
    }

    /// <summary>
    /// Needs the list of heroes with nothing in front of it, so notices are answered with OK
    /// beforehand. The connection is awaited because the description is known only after the login.
    /// </summary>
    private void Enter()
    {
        _road.Click("Anna");
        _road.WaitFor(() => Road.Model.Server.IsConnected);
        Assert.Equal(LastWords, Road.Model.Players.Own.Description);
    }

    private bool Warns => _road.Stage.Texts.Contains(NotSaved);

    /// <summary>The world is written beside the game, so this takes real time.</summary>
    private void WaitUntil(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Moves the game on by half a second a turn, while the limit of five minutes is measured
        // in real time.
        _road.Wait(0.5);
        return condition();
    }, TimeSpan.FromMinutes(5)));

    private string PathOf(string file) => Path.Combine(_road.SettingsFolder, file);

    /// <summary>
    /// Takes a plain name or a pattern such as *.good, which matches the copies of all files. If
    /// nothing matches, nothing happens.
    /// </summary>
    private void Delete(string pattern) => Array.ForEach(Directory.GetFiles(_road.SettingsFolder, pattern), File.Delete);

    /// <summary>
    /// Changes the file as JSON, so it must still be readable and hold an object. It is written
    /// back without the line breaks it had.
    /// </summary>
    private void Edit(string file, Action<JsonObject> edit)
    {
        var content = JsonNode.Parse(File.ReadAllText(PathOf(file)))!.AsObject();
        edit(content);
        File.WriteAllText(PathOf(file), content.ToJsonString());
    }
}
