/*
 * Plays the account dialogs through simulated clicks, keys and typing, then checks which screen is
 * in front and what the preferences have kept. xUnit builds a new instance for each test case, so
 * the constructor creates a fresh hero and Dispose ends that game. A test opens a dialog by a
 * command, fills it either with keys (Enter) or by setting values directly (Fill), and reads
 * Road.Top and Road.Screen. The two are equal when no dialog is open.
 */
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.Road.Tests;

/// <summary>The dialogs in which a player writes who he is, and the ways to lose them.</summary>
public sealed class FormTests : IDisposable
{
    private const string Name = "Hilda Kettlefist", Mail = "hilda@kettle.test", Password = "kettle";

    private readonly Road _road = new();

    /// <summary>
    /// Leaves a hero called Name whose account has not been saved. Tests that need a saved one call
    /// Save first.
    /// </summary>
    public FormTests()
    {
        _road.Click("Next");
        _road.Click("Hero's name");
        _road.Stage.Type(Name);
        _road.Stage.Advance(2);
        _road.Click("Create hero");
    }

    public void Dispose() => _road.Dispose();

    /// <summary>
    /// Looks the fields up anew at each call, so it needs an open dialog. An index is the place in
    /// the form: in the form that saves a hero, 0 and 1 take the password and 2 and 3 the mail.
    /// </summary>
    private static List<TextInput> Fields => ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<TextInput>();

    [Fact]
    public void Return_leads_through_the_forms_from_what_is_missing_to_the_end()
    {
        _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
        Enter(Password, Password, Mail, Mail);
        Assert.False(PlayerPrefHandling.IsUnsaved(Road.Model));
        // This Return has no text before it: it answers what the save has put in front, before the
        // next form opens.
        _road.Press(Key.Return);

        Change(ChangeAccountMode.ChangePassword);
        Enter(Password, "saucepan", "saucepan");
        Assert.Equal("saucepan", PlayerPrefHandling.FindPlayer(Name)?.Password);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Whoever_clicks_too_often_on_the_way_to_a_form_still_writes_in_its_first_field(int clicks)
    {
        _road.CloseDialogs();
        _road.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        _road.Click("Account");
        var button = _road.Stage.Find("Save hero").Rect;
        // Worked out once before the first click, so that the later clicks hit the same spot even
        // when the form already lies over the button.
        var place = button.LocalToWorld(button.Center);
        for (int click = 0; click < clicks; click++)
        {
            _road.Stage.Click(place);
            _road.Stage.Advance(0.15);
        }
        // No field is clicked first. The text arrives only if the form has given its first field
        // the focus and the surplus clicks have not taken it away.
        _road.Stage.WriteOn("magic gruel");
        Assert.Equal((ScreenType.SaveAccount, "magic gruel"), (Road.Top, Fields[0].Value));
    }

    [Theory]
    [InlineData(PointerButton.Left, "The dealer sells only")]
    [InlineData(PointerButton.Right, "The dealer sells only")]
    [InlineData(PointerButton.Left, "E-mail")]
    [InlineData(PointerButton.Left, "Google Play Games", "E-mail")]
    public void Whoever_clicks_beside_the_field_of_a_form_goes_on_writing_there(PointerButton button, params string[] clicked)
    {
        _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
        _road.Stage.WriteOn("magic ");
        foreach (string text in clicked)
        {
            var place = _road.Stage.Find(text).Rect;
            _road.Stage.Click(place.LocalToWorld(place.Center), button);
            _road.Stage.Settle();
        }
        // The first field reads "magic gruel" only if the caret is still behind "magic ". Lost
        // focus would leave "magic ", and a reselected text would be replaced by "gruel". The tab
        // then leads to the second field.
        _road.Stage.WriteOn("gruel\tmagic gruel");
        Assert.Equal((ScreenType.SaveAccount, "magic gruel", "magic gruel"), (Road.Top, Fields[0].Value, Fields[1].Value));
    }

    [Fact]
    public void A_mistake_leads_back_to_the_form_and_a_success_does_not()
    {
        Save();
        // The mail comes first because that change leaves the password as it is. In the other
        // order "kettle" would no longer be the right old password in the second round.
        foreach (var mode in (ChangeAccountMode[])[ChangeAccountMode.ChangeMail, ChangeAccountMode.ChangePassword])
        {
            bool isMail = mode == ChangeAccountMode.ChangeMail;
            Change(mode);
            // The wrong password "spoon" stands last in the mail form and first in the password
            // form.
            Fill(isMail ? [Mail, "hilda@ladle.test", "spoon"] : ["spoon", "saucepan", "saucepan"]);
            _road.Click("Save");
            Assert.Contains("Wrong password", _road.Stage.Texts);
            _road.Press(Key.Escape);
            Assert.Equal(ScreenType.ChangeAccount, Road.Top);
            Fill(isMail ? [Mail, "hilda@ladle.test", Password] : [Password, "saucepan", "saucepan"]);
            _road.Click("Save");
            _road.Click("OK");
            Assert.Equal(Road.Screen, Road.Top);
        }
    }

    [Fact]
    public void Who_cancels_the_sign_in_can_still_save_his_hero()
    {
        _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
        // The first round cancels and must end on the form again. The second signs in, after which
        // no dialog may be left.
        foreach (string text in (string[])["Google Play Games", "Connect", "Cancel", "OK"]) _road.Click(text);
        Assert.Equal(ScreenType.SaveAccount, Road.Top);
        foreach (string text in (string[])["Google Play Games", "Connect", "Sign in", "OK"]) _road.Click(text);
        Assert.Equal((Road.Screen, false), (Road.Top, PlayerPrefHandling.IsUnsaved(Road.Model)));
    }

    [Theory]
    [InlineData(PopupType.Automatic)]
    [InlineData(PopupType.Queueable)]
    public void A_form_comes_back_after_what_the_game_has_to_say(PopupType popupType)
    {
        _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
        DialogScreen.Open("mail_title", "mail_too_young", popupType);
        _road.Stage.Settle();
        Assert.Equal(ScreenType.Dialog, Road.Top);
        // The first Escape closes the message and uncovers the form, the second closes the form
        // itself.
        _road.Press(Key.Escape);
        Assert.Equal(ScreenType.SaveAccount, Road.Top);
        _road.Press(Key.Escape);
        Assert.Equal(Road.Screen, Road.Top);
    }

    [Fact]
    public void What_is_written_at_the_dealers_outlives_the_beginning_of_an_event()
    {
        _road.Run(new OpenDealerCommand());
        _road.Wait(1);
        _road.Stage.Type(Password);
        StartEvent();
        Assert.Equal(Password, Fields[0].Value);
        Fill(Password, Password, Mail, Mail);
        _road.Click("Save hero");
        _road.CloseDialogs();
        // While the form was open the event could not rebuild it. Once the dialogs are closed, the
        // payment data must have caught up.
        Assert.False(Road.Model.Payment.IsOutdated);

        PanelManager.Instance!.ChatPanel.IsVisible = true;
        StartEvent();
        Assert.True(PanelManager.Instance.ChatPanel.IsVisible);

        void StartEvent()
        {
            // Adding one makes the end differ from whatever it was, and the two seconds give the
            // client time to notice.
            Road.Model.Tavern.SpecialEnd++;
            _road.Stage.Advance(2);
        }
    }

    [Fact]
    public void A_form_ends_with_the_session()
    {
        _road.Run(new OpenSaveAccountCommand(PopupType.UserTriggered));
        Fill(Password, Password, Mail, Mail);
        // Replaces the reply to the save. It is taken back right after the click, so that later
        // requests get true answers.
        _road.Outage.Rewrites = _ => "Error:sessionid invalid";
        _road.Click("Save hero");
        _road.Outage.Rewrites = null;
        Assert.Equal((ScreenType.PlayerSelect, ScreenType.Dialog), (Road.Screen, Road.Top));
        _road.Press(Key.Escape);
        Assert.Equal(ScreenType.PlayerSelect, Road.Top);
    }

    [Fact]
    public void Whoever_has_forgotten_the_old_password_gets_a_new_one()
    {
        Save();
        Change(ChangeAccountMode.ChangePassword);
        Fill("spoon", "saucepan", "saucepan");
        _road.Click("Save");
        // The wrong old password brings up a message with exactly one link. Assert.Single checks
        // that and hands it over, and the handler is called directly instead of clicking the
        // words.
        var link = Assert.Single(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Paragraph>()!.Links);
        LinkHandler.HandleLinkClick(link.Id, link.Text);
        _road.Stage.Settle();
        _road.Click("Let me in");
        _road.Wait(1);
        // The same hero is back in town with the save form open, so a new password can be set
        // without knowing the old one.
        Assert.Equal((ScreenType.Town, ScreenType.SaveAccount, Name), (Road.Screen, Road.Top, Road.Model.Players.Own.Name));
        Fill("saucepan", "saucepan", Mail, Mail);
        _road.Click("Save hero");
        Assert.Equal("saucepan", PlayerPrefHandling.FindPlayer(Name)?.Password);
    }

    /// <summary>
    /// Saves the account without going through the form and clears the dialogs, so that the test
    /// starts from a bare screen.
    /// </summary>
    private void Save()
    {
        _road.Run(new SaveAccountWithMailAction(Mail, Password));
        _road.CloseDialogs();
    }

    private void Change(ChangeAccountMode mode) => _road.Run(new ChangeAccountCommand(new(Road.Model.Server.CurrentServerDomain, Name, mode)));

    /// <summary>
    /// Sets the values without focus or keys. Zip stops at the shorter list, so surplus texts are
    /// dropped silently and surplus fields keep what they hold.
    /// </summary>
    private static void Fill(params string[] texts)
    {
        foreach (var (field, text) in Fields.Zip(texts)) field.Value = text;
    }

    /// <summary>
    /// Relies on the focus: Return after a text must lead to the next field, and after the last one
    /// it must send the form.
    /// </summary>
    private void Enter(params string[] texts)
    {
        foreach (string text in texts)
        {
            _road.Stage.Type(text);
            _road.Press(Key.Return);
        }
    }
}
