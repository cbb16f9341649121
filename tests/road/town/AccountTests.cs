/*
 * Follows a hero's account through saving, changes of password and address, login, logout and
 * deletion, and through answers that are lost on the way. Three places have to agree in the end:
 * the world that keeps the account, the list of heroes on the device behind PlayerPrefHandling,
 * and the model of the running game. Every test starts from the guest hero that the constructor
 * makes. Most then drive the dialogs by their visible texts, set _road.Outage before the request
 * that is to suffer, and mend it before they look at the outcome.
 */
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.Road.Tests;

/// <summary>
/// xUnit makes a new instance for each case, so every case has its own Road with its own world and
/// device, and Dispose ends it.
/// </summary>
public sealed class AccountTests : IDisposable
{
    private const string Name = "Hilda Kettlefist", Mail = "hilda@kettle.test", ProxyPage = "We are busy.";

    private readonly Road _road = new();

    /// <summary>
    /// Leaves a hero in the game who is on the device's list but not yet saved with an address. The
    /// tests rely on finding him there under Name.
    /// </summary>
    public AccountTests()
    {
        Click("Next");
        Write("Hero's name", Name);
        Click("Create hero");
    }

    public void Dispose() => _road.Dispose();

    /// <summary>
    /// ComeBack removes the hero from the device first, so he gets in only with a password that the
    /// world accepts. The wrong one must lead to a dialog where the right one can still be written.
    /// </summary>
    [Fact]
    public void A_guest_who_was_saved_comes_home_with_his_own_password_and_can_change_it()
    {
        new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
        _road.Stage.Settle();
        Write("hero@example.com", Mail);
        Write("Repeat e-mail", Mail);
        Write("Password", "kettle");
        Write("Repeat password", "kettle");
        Click("Save hero");
        Assert.False(PlayerPrefHandling.IsUnsaved(Road.Model));

        ComeBack("saucepan");
        Assert.Equal(ScreenType.WrongPasswordDialog, ScreenManager.Instance!.CurrentDialogType);
        Write("Password", "kettle");
        Click("Log in");
        Assert.Equal(ScreenType.Town, Road.Screen);

        WritePasswordChange("kettle", "töpfchen");
        Click("Save");
        Click("OK");
        ComeBack("töpfchen");
        Assert.Equal(ScreenType.Town, Road.Screen);
        // ComeBack had deleted the entry, so the login itself must have stored the hero again,
        // with the new password.
        Assert.Equal("töpfchen", PlayerPrefHandling.FindPlayer(Name)?.Password);
    }

    /// <summary>
    /// The world takes the new password, but its answer is lost or a strange page comes instead.
    /// The game then cannot know which password counts. With staysIn the player presses the same
    /// button once more, otherwise he restarts and picks his hero from the list. Both ways must end
    /// with the new password on the device.
    /// </summary>
    [Theory]
    [InlineData("AccountSave", true)]
    [InlineData("AccountSave", false)]
    [InlineData("AccountSave", false, ProxyPage)]
    [InlineData("AccountPasswordChange", true)]
    [InlineData("AccountPasswordChange", false)]
    [InlineData("AccountPasswordChange", false, ProxyPage)]
    public void A_new_password_counts_although_the_world_was_not_heard_to_take_it(string request, bool staysIn, string? page = null)
    {
        bool isChange = request == "AccountPasswordChange";
        if (isChange)
        {
            // A password can be changed here only after the hero was saved, so this case first
            // saves him with another one.
            _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
            Click("OK");
            WritePasswordChange("kettle", "saucepan");
        }
        else
        {
            _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
            Write("hero@example.com", Mail);
            Write("Repeat e-mail", Mail);
            Write("Password", "saucepan");
            Write("Repeat password", "saucepan");
        }
        (_road.Outage.Loses, _road.Outage.Page) = (request, page);
        Click(isChange ? "Save" : "Save hero");
        _road.Outage.Mend();
        if (!staysIn) _road.Restart();
        // Reads as staysIn ? (isChange ? "Save" : "Save hero") : Name. After a restart the click
        // on the name has to log him in with what the device remembers.
        Click(staysIn ? isChange ? "Save" : "Save hero" : Name);
        Assert.True(Road.Model.Server.IsConnected);
        Assert.Equal(("saucepan", false), (PlayerPrefHandling.FindPlayer(Name)!.Password, PlayerPrefHandling.IsUnsaved(Road.Model)));
    }

    /// <summary>
    /// The second click sends a change that the world has already made, so the old address in the
    /// form no longer fits. It must still end in the message that names the new address.
    /// </summary>
    [Fact]
    public void A_new_address_counts_although_the_world_was_not_heard_to_take_it()
    {
        const string Next = "hilda@ladle.test";
        _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
        Click("OK");
        _road.Run(new ChangeAccountCommand(new(Road.Model.Server.CurrentServerDomain, Name, ChangeAccountMode.ChangeMail)));
        var fields = ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<TextInput>();
        // The fields are filled by their order: old address, new address, password.
        foreach (var (field, text) in fields.Zip([Mail, Next, "kettle"])) field.Value = text;
        _road.Outage.Loses = "AccountMailChange";
        Click("Save");
        _road.Outage.Mend();
        Click("Save");
        Assert.Equal(ScreenType.Dialog, Road.Top);
        Assert.Contains(_road.Stage.Texts, text => text.Contains(Next, StringComparison.Ordinal));
        // Asks the world's own record, because the message alone would not prove that the address
        // was stored.
        Assert.Equal(Next, _road.Realm.Find(Name)!.Mail);
    }

    /// <summary>
    /// The answer is lost either to the change itself or to the request after it. A guest has no
    /// entry on the device that could help, so the running game must remember the chosen password
    /// by itself.
    /// </summary>
    [Theory]
    [InlineData("AccountPasswordChange")]
    [InlineData("PlayerLookAt")]
    public void A_guest_stays_in_with_the_password_that_he_has_just_chosen(string lost)
    {
        _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
        // Takes the entry off the device. The guest login must not bring it back, which the empty
        // list at the end proves.
        Leave();
        _road.Run(new LoginCommand(Name, "kettle", new OpenTownCommand()) { IsGuest = true });
        WritePasswordChange("kettle", "saucepan");
        _road.Outage.Loses = lost;
        Click("Save");
        _road.Run(new PlayerLookAtRequest(Name));
        _road.Outage.Mend();
        _road.Run(new PollAction());
        Assert.True(Road.Model.Server.IsConnected);
        Assert.Empty(PlayerPrefHandling.GetPlayers());
    }

    /// <summary>
    /// When the answer is lost, the world has deleted the hero but the device still lists him.
    /// Deleting him a second time must clear the list, although the world no longer knows him.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_deletes_a_hero_from_his_world_sets_his_name_free(bool isAnswerLost)
    {
        if (isAnswerLost)
        {
            _road.Outage.Loses = "AccountDelete";
            Delete();
            // The second attempt starts from the choice of heroes, once the game has given up on
            // the lost answer.
            _road.WaitFor(() => Road.Screen == ScreenType.PlayerSelect);
            _road.Outage.Mend();
        }
        Delete();
        Assert.False(Road.Model.Server.IsConnected);
        Assert.Empty(PlayerPrefHandling.GetPlayers());
        OpenLogin();
        Write("Hero's name", Name);
        // The login form calls the name new only if the world has really let go of it.
        Assert.Contains("A new name! Nobody has ruined it yet.", _road.Stage.Texts);
    }

    /// <summary>
    /// Here the request is stopped before it reaches the world, and a page comes back in its place.
    /// Nothing has happened to the account, so the device must neither take over the new password
    /// nor drop the hero.
    /// </summary>
    [Theory]
    [InlineData("AccountSave")]
    [InlineData("AccountPasswordChange")]
    [InlineData("AccountDelete")]
    public void A_page_that_comes_before_the_world_has_heard_anything_changes_no_account(string request)
    {
        bool isSaved = request == "AccountPasswordChange";
        if (isSaved)
        {
            _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
            Click("OK");
            WritePasswordChange("kettle", "saucepan");
        }
        (_road.Outage.LosesIf, _road.Outage.Page) = (line => line.StartsWith(request, StringComparison.Ordinal), ProxyPage);
        if (isSaved) Click("Save");
        else if (request == "AccountDelete") Delete();
        else _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
        _road.Outage.LosesIf = null;
        // Only the hero of the password case was saved before, so he stays saved, and the other
        // two stay unsaved.
        Assert.Equal(!isSaved, PlayerPrefHandling.FindPlayer(Name)!.Unsaved);
        _road.Restart();
        // Logging in from the list proves that the stored password is still the one the world
        // knows.
        Click(Name);
        Assert.Equal((ScreenType.Town, Name), (Road.Screen, Road.Model.Players.Own.Name));
    }

    /// <summary>
    /// The world forgets all heroes while the device still lists the old one. A new hero may bear
    /// another name or the very same, and in neither case may a name appear twice in the list.
    /// </summary>
    [Theory]
    [InlineData("Greta Ironladle")]
    [InlineData(Name)]
    public void In_a_world_that_was_begun_anew_each_new_hero_is_listed_once(string next)
    {
        _road.Restart(() =>
        {
            // The pattern also takes files whose names go on after world.json, so that no older
            // state is left to load.
            foreach (string file in Directory.GetFiles(_road.SettingsFolder, "world.json*")) File.Delete(file);
        });
        // When next is Name itself, Distinct leaves two heroes to make instead of three.
        foreach (string name in new[] { next, Name, "Third Of Three" }.Distinct())
        {
            Make(name);
            Assert.Equal((ScreenType.Town, name), (Road.Screen, Road.Model.Players.Own.Name));
            var listed = PlayerPrefHandling.GetPlayers();
            Assert.Equal(listed.DistinctBy(player => player.Name), listed);
            // The name alone would not do: the entry must carry the ID of the hero made just now,
            // not that of the lost one.
            Assert.Equal(Road.Model.Players.Own.ID, Assert.Single(listed, player => player.Name == name).PlayerID);
        }
        Assert.DoesNotContain(PlayerPrefHandling.GetPlayers(), player => player.IsNew);
    }

    /// <summary>
    /// The world has deleted the hero without being heard, so his old entry is still listed when a
    /// new one takes the name. The entry must pass to the new hero, or the restart would try to log
    /// in the dead one.
    /// </summary>
    [Fact]
    public void A_new_hero_takes_the_place_of_one_whose_end_was_never_confirmed()
    {
        _road.Outage.Loses = "AccountDelete";
        Delete();
        _road.Outage.Mend();
        Make(Name);
        _road.Restart();
        Click(Name);
        Assert.Equal(Road.Model.Players.Own.ID, Assert.Single(PlayerPrefHandling.GetPlayers()).PlayerID);
        Assert.Equal((ScreenType.Town, Name), (Road.Screen, Road.Model.Players.Own.Name));
    }

    /// <summary>
    /// Two entries share a name and a world and differ in their ID. The dialog for the former hero
    /// must offer no switch for deletion in the world, since that would strike the living one.
    /// Removing him takes only his own entry from the list.
    /// </summary>
    [Fact]
    public void No_hero_is_deleted_in_place_of_one_who_had_his_name_before()
    {
        var former = new PlayerData { PlayerID = 7, Name = Name, Server = Road.Model.Server.CurrentServerDomain, Password = "kettle" };
        PlayerPrefHandling.AddPlayer(former);
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(former)));
        Assert.Null(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Switch>());
        Click("Remove");
        Assert.Equal(Road.Model.Players.Own.ID, Assert.Single(PlayerPrefHandling.GetPlayers()).PlayerID);
    }

    [Fact]
    public void A_saved_hero_is_deleted_only_with_his_password_and_his_address()
    {
        _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
        Click("OK");
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(PlayerPrefHandling.FindPlayer(Name)!)));
        // No field is clicked before the typing, so the switch itself has to lead the keyboard to
        // the password.
        _road.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Switch>()!);
        _road.Stage.Type("saucepan");
        Click("Remove");
        Click("OK");
        Assert.Equal(ScreenType.RemoveLoginDialog, Road.Top);
        Assert.Contains("Wrong password", _road.Stage.Texts);
        // Sets the value instead of typing, so that nothing of the wrong password stays in front
        // of it.
        ScreenManager.Instance.CurrentDialog!.Node.GetBelow<Field>()!.Value = "kettle";
        Click("Remove");
        Click("OK");
        Write("E-mail address", "somebody@else.test");
        Click("Remove");
        Assert.Contains("Wrong e-mail address", _road.Stage.Texts);
        // Neither the wrong password nor the wrong address may have cost the hero his entry.
        Assert.Single(PlayerPrefHandling.GetPlayers());
        ScreenManager.Instance.CurrentDialog!.Node.GetBelow<Field>()!.Value = Mail;
        Click("Remove");
        Assert.Empty(PlayerPrefHandling.GetPlayers());
        Assert.Equal(ScreenType.PlayerSelect, Road.Screen);
    }

    /// <param name="isSaved">Then he has written his password, and Return has come from there. Otherwise it has pressed the button.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_hammers_on_Return_deletes_no_hero(bool isSaved)
    {
        if (isSaved)
        {
            _road.Run(new SaveAccountWithMailAction(Mail, "kettle"));
            Click("OK");
        }
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(PlayerPrefHandling.FindPlayer(Name)!)));
        var dialog = ScreenManager.Instance!.CurrentDialog!.Node;
        // With the switch on, the hero would be deleted from the world too, which is the case
        // worth guarding.
        dialog.GetBelow<Switch>()!.IsOn = true;
        _road.Wait(1);
        if (isSaved) Write("Password", "saucepan");
        else
        {
            _road.Press(Key.Tab);
            _road.Stage.Loop.Focus.Select(dialog.GetBelow<MainButton>());
        }
        // The first Return brings up the question, and the other presses must not answer it. It
        // goes only when Pay is called.
        for (int press = 0; press < 20; press++) _road.Press(Key.Return);
        Assert.Equal(ScreenType.Dialog, Road.Top);
        _road.Pay();
        Assert.NotEqual(ScreenType.Dialog, Road.Top);
    }

    [Fact]
    public void What_was_set_in_the_options_holds_after_a_restart()
    {
        new OpenOptionsCommand(OptionScreenTab.Settings).Execute();
        _road.Stage.Settle();
        var screen = ScreenManager.Instance!.CurrentScreen!.Node;
        // Takes the switch by its place. The third one must stay the red-green setting, or the
        // last line fails.
        _road.Stage.Click(screen.GetAllBelow<Switch>()[2]);
        // Drags the handle to where the text "Chat sound" stands, which is far enough to bring the
        // volume to 100.
        _road.Stage.Drag(screen.GetBelow<AmountSlider>()!.Handle!, "Chat sound");
        _road.Restart();
        Assert.Equal((100, true), (Road.Model.Settings.MasterVolume, Road.Model.Settings.RedGreenAccessibility));
    }

    /// <summary>
    /// The list becomes empty while the choice of heroes is the screen below, and no dialog may
    /// open over it then.
    /// </summary>
    [Fact]
    public void Who_deletes_a_hero_in_the_choice_of_heroes_is_not_asked_to_quit()
    {
        _road.Run(new LogoutCommand("test"));
        _road.Run(new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true));
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(PlayerPrefHandling.FindPlayer(Name)!)));
        ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Switch>()!.IsOn = true;
        Click("Remove");
        Click("OK");
        Assert.Empty(PlayerPrefHandling.GetPlayers());
        Assert.Null(ScreenManager.Instance.CurrentDialog);
    }

    /// <summary>
    /// In the second case a lost answer comes first, so that the refusal meets the game while it is
    /// logging in again. Both times the reason must be shown over the choice of heroes.
    /// </summary>
    [Theory]
    [InlineData("sessionid invalid", null, "Who are you again?")]
    [InlineData("admin lock -1", "PlayerLookAt", "This hero is locked up")]    // while he is logged in again after a lost answer
    public void Whoever_is_sent_out_of_the_world_learns_why_and_can_come_back(string refusal, string? lost, string words)
    {
        _road.Run(new OpenTownCommand());
        _road.Outage.Loses = lost;
        if (lost != null) _road.Run(new PlayerLookAtRequest(Name));
        _road.Outage.Mend();
        _road.Outage.Rewrites = _ => $"Error:{refusal}";
        _road.Run(new PollRequest());
        // The refusal is taken back before the player returns, or his login would get the same
        // answer.
        _road.Outage.Rewrites = null;
        Assert.Equal((ScreenType.PlayerSelect, ScreenType.Dialog), (Road.Screen, Road.Top));
        Assert.Contains(words, _road.Stage.Texts);

        _road.Press(Key.Escape);
        Click(Name);
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    [Fact]
    public void A_logout_keeps_a_language_that_was_never_saved()
    {
        Assert.Equal("en", Road.Model.Settings.Language);
        _road.Run(new LogoutCommand("test"));
        Assert.Equal("en", Road.Model.Settings.Language);
    }

    [Fact]
    public void Return_after_the_name_leads_on_to_the_password_before_the_world_has_answered()
    {
        // Fetched before the profile is deleted, because the password is needed below and the list
        // no longer has it then.
        var stored = PlayerPrefHandling.FindPlayer(Name)!;
        new LogoutCommand("test").Execute();
        PlayerPrefHandling.DeleteProfile(stored.PlayerID, stored.Server);
        OpenLogin();
        // Nothing is clicked between the two texts. If Return did not move on to the password
        // field, the password would land in the name.
        foreach (string text in new[] { Name, stored.Password })
        {
            _road.Stage.Type(text);
            _road.Press(Key.Return);
            _road.Wait(1);
        }
        Assert.True(Road.Model.Server.IsConnected);
    }

    /// <summary>
    /// The "!" must be added to the name, "admin" becoming "admin!", which shows that the field
    /// kept both its text and the keyboard.
    /// </summary>
    [Theory]
    [InlineData("admin")]     // nobody may be called that
    [InlineData(Name)]        // he is on this device already
    public void Return_after_a_name_that_leads_nowhere_lets_the_player_mend_it(string name)
    {
        _road.Run(new LogoutCommand("test"));
        OpenLogin();
        _road.Stage.Type(name);
        _road.Wait(2);
        _road.Press(Key.Return);
        _road.Stage.Type("!");
        Assert.Equal($"{name}!", VantorInputField.ActiveInputField?.Value);
    }

    /// <summary>
    /// Tab leaves the name before the answer is there. When it comes, it must not pull the keyboard
    /// back into the field, so Return reaches the next step.
    /// </summary>
    [Fact]
    public void Whoever_walks_on_from_a_new_name_with_Tab_is_not_called_back_when_the_world_answers()
    {
        _road.Run(new LogoutCommand("test"));
        OpenLogin();
        _road.Stage.Type("Freda Newcomer");
        _road.Press(Key.Tab);
        Assert.Null(VantorInputField.ActiveInputField);
        _road.Press(Key.Return);
        Assert.Equal(ScreenType.RegisterSelectClassScreen, Road.Top);
    }

    /// <summary>
    /// "ladle" must stand alone in the field, not behind the earlier "spoon", and must survive the
    /// answers that come in once the line is open.
    /// </summary>
    [Fact]
    public void After_a_wrong_password_nothing_moves_and_the_next_one_takes_its_place()
    {
        TryToEnter(Name, out float height);
        var line = new SlowLine(_road);
        _road.Press(Key.Escape);
        _road.Stage.Type("ladle");
        Assert.Equal("ladle", VantorInputField.ActiveInputField?.Value);
        // Compares exactly with the height measured before the failed attempt, so an error text
        // that pushes the form down by any amount fails here.
        Assert.Equal(height, _road.Stage.Find("Forgotten password").Rect.WorldCenter.Y);
        line.Open();
        Assert.Equal("ladle", VantorInputField.ActiveInputField?.Value);
    }

    /// <summary>
    /// Both presses come while the line is still slow. The second must not bring back the wrong
    /// password from the attempt before.
    /// </summary>
    [Fact]
    public void The_second_of_two_quick_Returns_after_the_right_password_does_not_send_the_wrong_one_again()
    {
        string password = TryToEnter(Name, out _);
        var line = new SlowLine(_road);
        _road.Stage.Type(password);
        for (int press = 0; press < 2; press++)
        {
            _road.Press(Key.Return);
            _road.Stage.Advance(2);
        }
        line.Open();
        _road.CloseDialogs();
        Assert.Equal((ScreenType.Town, true), (Road.Top, Road.Model.Server.IsConnected));
    }

    /// <summary>
    /// The second Return is pressed without typing again, so it succeeds only if the form has kept
    /// the password whose answer was lost.
    /// </summary>
    [Fact]
    public void When_the_answer_to_the_right_password_was_lost_the_form_has_it()
    {
        string password = TryToEnter(Name, out _);
        _road.Stage.Type(password);
        _road.Outage.Loses = "AccountLogin";
        _road.Press(Key.Return);
        _road.Outage.Mend();
        _road.Wait(2);
        _road.Press(Key.Return);
        Assert.True(Road.Model.Server.IsConnected);
    }

    /// <summary>
    /// These names belong to the world and not to the device. They must be treated as taken, with a
    /// wrong password, and the way for forgotten passwords must not open them either.
    /// </summary>
    [Theory]
    [InlineData("Thekla Tinpot")]
    [InlineData("The dealer")]
    public void A_neighbour_is_there_also_for_those_who_try_to_get_in_as_him(string neighbour)
    {
        TryToEnter(neighbour, out _);
        Assert.Equal(ScreenType.WrongPasswordDialog, Road.Top);
        _road.Click("Forgotten password");
        _road.Click("Let me in");
        Assert.Contains("None of your heroes has that name, and the guard lets nobody in as somebody else.", _road.Stage.Texts);
    }

    /// <summary>With a password that is wrong, and by the keyboard alone.</summary>
    /// <param name="helpHeight">Where the button for forgotten passwords stood.</param>
    /// <returns>The right one of the own hero.</returns>
    private string TryToEnter(string name, out float helpHeight)
    {
        // Must be read before Leave, which deletes the entry that holds it.
        string password = PlayerPrefHandling.FindPlayer(Name)!.Password;
        Leave();
        OpenLogin();
        _road.Stage.Type(name);
        _road.Press(Key.Return);
        // Measured after the name and before the wrong password, so that a test can tell whether
        // the failure moved the form.
        helpHeight = _road.Stage.Find("Forgotten password").Rect.WorldCenter.Y;
        _road.Stage.Type("spoon");
        _road.Press(Key.Return);
        return password;
    }

    /// <summary>
    /// The class and looks are left to chance, and the name is written by hand, so a test may use
    /// the same name twice.
    /// </summary>
    private void Make(string name)
    {
        _road.Run(new RegisterNewPlayerCommand("test", randomize: true, setNameTo: ""));
        Click("Next");
        Write("Hero's name", name);
        Click("Create hero");
    }

    /// <summary>
    /// Leave takes the stored password away, so the given one decides whether he gets in. The
    /// caller checks which screen came of it.
    /// </summary>
    private void ComeBack(string password)
    {
        Leave();
        OpenLogin();
        Write("Hero's name", Name);
        Write("Password", password);
        Click("Log in");
    }

    /// <summary>The device forgets him, too.</summary>
    private void Delete()
    {
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(PlayerPrefHandling.FindPlayer(Name)!)));
        ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Switch>()!.IsOn = true;
        Click("Remove");
        Click("OK");
    }

    /// <summary>
    /// Logs out first and then takes Name off the device, while the world keeps him. Name must
    /// still be listed, or FindPlayer gives null and this throws.
    /// </summary>
    private static void Leave()
    {
        new LogoutCommand("test").Execute();
        PlayerPrefHandling.DeleteProfile(PlayerPrefHandling.FindPlayer(Name)!.PlayerID, Road.Model.Server.CurrentServerDomain);
    }

    /// <summary>
    /// Fills in the old password, the new one and its repetition by the order of the fields, and
    /// leaves the pressing of Save to the caller, who may want to set an outage first.
    /// </summary>
    private void WritePasswordChange(string old, string chosen)
    {
        _road.Run(new ChangeAccountCommand(new(Road.Model.Server.CurrentServerDomain, Name, ChangeAccountMode.ChangePassword)));
        var fields = ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<TextInput>();
        foreach (var (field, text) in fields.Zip([old, chosen, chosen])) field.Value = text;
    }

    /// <summary>
    /// Opens the form with the heroes that are listed at this moment, so changes to the list have
    /// to come before.
    /// </summary>
    private void OpenLogin()
    {
        new OpenScreenAction<LoginScreenProperties>(ScreenType.Login, new(LoginAsGuest: false, PlayerPrefHandling.GetPlayers())).Execute();
        _road.Stage.Settle();
    }

    /// <summary>
    /// Settles afterwards, so that the next line of a test already meets what the click has opened.
    /// </summary>
    private void Click(string text)
    {
        _road.Stage.Click(text);
        _road.Stage.Settle();
    }

    /// <summary>Writes into the field with this hint, and waits until the world has had its say.</summary>
    private void Write(string hint, string text)
    {
        _road.Stage.Click(hint);
        _road.Stage.Type(text);
        _road.Stage.Advance(2);
    }
}
