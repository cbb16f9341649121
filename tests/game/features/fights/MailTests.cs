/*
 * Plays through the inbox, the mail screen, the news dialog and the HTML dialog by clicking shown
 * texts and answering the pending server requests by hand. The constructor registers a factory for
 * each screen type and puts three letters into the model, which most scenarios start from through
 * OpenInbox. Requests stay open until the test answers them, so the order of clicks and answers is
 * itself what several tests check. Two theories skip the screens and compare the reply subject and
 * the HTML conversion directly.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class MailTests : IDisposable
{
    /// <summary>
    /// The right-hand texts are what the tests click and search for, so changing one here means
    /// changing the clicks as well.
    /// </summary>
    private readonly TestScreens _game = new(("reply_prefix", "Re:"), ("no_subject", "No subject"), ("guild", "Guild"), ("mail_send", "Send"),
        ("mail_write", "Write"), ("mail_answer", "Answer"),
        ("mail_receiver_hint", "To whom?"), ("mail_content_hint", "Dear reader"), ("mail_join_guild", "Join"), ("mail_sent", "On its way"),
        ("member_singular", "%1 member"), ("mail_next", "Next"), ("system_message_subject_05", "Come to us"), ("system_message_body_05", "%2"),
        ("message_send_error_text", "%1 is unknown"), ("ok", "Yes"), ("mail_tab_fights", "Fights"));

    public MailTests()
    {
        ScreenManager.ScreenPool.Add(ScreenType.Inbox, () => new InboxScreen());
        ScreenManager.ScreenPool.Add(ScreenType.Mail, () => new MailScreen());
        ScreenManager.ScreenPool.Add(ScreenType.Dialog, () => new DialogScreen());
        ScreenManager.ScreenPool.Add(ScreenType.NewSystemMessage, () => new NewSystemMessageDialog());
        ScreenManager.ScreenPool.Add(ScreenType.HTML, () => new HTMLDialog());
        // Bodo's letter is an invitation in disguise: its subject 5 is shown through
        // system_message_subject_05 as "Come to us", and its body "Spoons" is the name of the
        // inviting guild.
        Model.Messages.SetMessages([Letter(1, "Anna", "Boots", "Mine?"), Letter(2, "Bodo", "5", "Spoons"), Letter(3, "Carl", "Soup", "Yours.")]);
        Model.Messages.Capacity = 100;
    }

    private GameModel Model => _game.Model;
    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The new number is the old count plus one. "Re: Re:Soup" holds two prefixes and so becomes
    /// 3x, and a missing blank after the colon is put back. A count as long as 12345 is not read as
    /// one: the whole subject is kept and gets a plain "Re: " in front.
    /// </summary>
    [Theory]
    [InlineData("Soup", "Re: Soup")]
    [InlineData("Re: Soup", "2xRe: Soup")]
    [InlineData("2xRe: Soup", "3xRe: Soup")]
    [InlineData("2xRe:Soup", "3xRe: Soup")]
    [InlineData("Re: Re:Soup", "3xRe: Soup")]
    [InlineData("12345xRe: Soup", "Re: 12345xRe: Soup")]
    public void Answers_are_counted_in_the_subject(string subject, string answer) => Assert.Equal(answer, ReplySubject.AddReplyPrefix(subject));

    [Fact]
    public void A_letter_goes_to_several_and_stays_for_those_who_were_not_found()
    {
        OpenInbox();
        Stage.Click("Write");
        Stage.Settle();
        // The blank entry between the commas yields no receiver, and the slash inside "B/odo" has
        // to go. Sent splits a request at colons and slashes, so a slash left in the name would
        // show up there as "B".
        Stage.Type("Anna, , B/odo,Carl");
        Stage.Click("Dear reader");
        Stage.Type("Soup is ready");
        Stage.Click("Send");
        Assert.Equal(["Anna", "Bodo", "Carl"], Sent());
        _game.Server.Answer("success:");
        // Answers are matched to the requests in the order they were sent, so this error belongs
        // to Bodo, the second receiver.
        _game.Server.Answer("error:player not found");
        _game.Server.Answer("success:");
        Stage.Settle();
        Assert.Contains("Bodo is unknown", Stage.Texts);
        Stage.Click("Yes");
        Stage.Settle();
        // Sent again without typing a name: the receiver field must by now hold the one who
        // failed, while text and subject are still there.
        Stage.Click("Send");
        Assert.Equal("Bodo", Sent()[^1]);
        _game.Answer();
        Assert.Contains("On its way", Stage.Texts);
        // The stored draft is dropped once nobody is left to send to.
        Assert.Null(Model.Messages.NewMessageData);
    }

    [Fact]
    public void What_was_begun_waits_while_another_letter_is_read()
    {
        OpenInbox();
        Stage.Click("Write");
        Stage.Settle();
        Stage.Click("Dear reader");
        Stage.Type("About the soup");
        // Clicking a sender in the list leaves the half-written letter for another one, with no
        // explicit save in between.
        Stage.Click("Carl");
        _game.Answer();
        Assert.Contains("Yours.", Stage.Texts);
        Stage.Click("Write");
        Stage.Settle();
        // The text was not typed again, so it can only have come from the kept draft.
        Assert.Contains("About the soup", Stage.Texts);
    }

    [Fact]
    public void An_invitation_that_is_known_late_does_not_get_onto_another_letter()
    {
        OpenInbox();
        Stage.Click("Come to us");
        Stage.Settle();
        // The guild is not in the model yet, so opening the invitation has to ask the server for
        // it by name.
        Assert.Contains(ARequest.Requests, request => request.ToString().Contains("Spoons"));
        // Moving on before the guild request is answered sets up the race: the reply arrives while
        // Carl's letter is on screen.
        Stage.Click("Soup");
        Stage.Settle();
        // Adds the guild by hand before the answer, so the lookup by name can succeed from here
        // on. With MemberCount 2 and Invitees 1 the count shown is 1, which picks the singular
        // text.
        Model.Guilds.AddGuild(new Guild(Model) { ID = 9, Name = "Spoons", TimeStamp = 1000, MemberCount = 2, Invitees = 1 });
        _game.Answer();
        Assert.DoesNotContain("Join", Stage.Texts);
        // Going back proves that the late answer was not lost: the guild is now known and the
        // button appears.
        Stage.Click("Come to us");
        Stage.Settle();
        Assert.Superset(new HashSet<string> { "Join", "1 member" }, new HashSet<string>(Stage.Texts));
    }

    [Fact]
    public void News_are_shown_one_after_the_other()
    {
        Model.Messages.SetMessages([.. new[] { 11, 12, 13 }.Select(id => Letter(id, "admin_news", "News", $"Number {id}"))]);
        new OpenNewSystemMessageCommand(11).Execute();
        Stage.Settle();
        // One of them is gone before its turn comes.
        foreach (int id in new[] { 12, 99, 13, 98 }) NewSystemMessageDialog.AddMessageID(id);
        // 99 and 98 have no message in the model and must be passed over. 99 sits between two real
        // ones, and 98 comes last, where the dialog has to close instead of waiting for it.
        foreach (int id in new[] { 11, 12, 13 })
        {
            Assert.Contains(Stage.Texts, text => text.Contains($"Number {id}"));
            Stage.Click("Yes");
            Stage.Settle();
        }
        Assert.False(NewSystemMessageDialog.IsOpen);
    }

    /// <summary>
    /// A bare name is trimmed, put in lower case and appended to the news folder below ContentPath.
    /// A full address keeps its host and has its file name put in lower case. A blank name leads to
    /// no picture request.
    /// </summary>
    [Theory]
    [InlineData("Hello <link=image: Banner.PNG >there", "https://content.test/res/hzgame3/news/banner.png")]
    [InlineData("<link=image:https://a.net/News.png>", "https://a.net/news.png")]
    [InlineData("<link=image: >Nothing to see", null)]
    public void News_ask_for_the_picture_that_they_name(string text, string? address)
    {
        WebConstants.ContentPath = "https://content.test/";
        Model.Messages.SetMessages([Letter(11, "admin_news", "News", "")]);
        // The message starts with an empty text, so it is read from the server first; the command
        // passed along then opens the dialog with the text that arrived.
        new ReadMessageCommand(11, new OpenNewSystemMessageCommand(11)).Execute();
        _game.Answer($"messagetext.s:{text}");
        Stage.Settle();
        Assert.True(NewSystemMessageDialog.IsOpen);
        // The last request tells the cases apart: if it still went to /req.php, no picture was
        // asked for, and that counts as null.
        Assert.Equal(address, _game.Server.Requests[^1].Address.AbsolutePath == "/req.php" ? null : $"{_game.Server.Requests[^1].Address}");
    }

    [Fact]
    public void A_page_that_is_missing_is_replaced_and_one_that_comes_too_late_is_not_shown()
    {
        // The second address is the fallback. The 404 for the first makes the dialog request the
        // second, which the next answer then serves.
        new OpenHTMLDialogAction("https://a.net/harnock/terms_el.html", "https://a.net/harnock/terms_en.html").Execute();
        Stage.Settle();
        _game.Server.End(Engine.Web.WebOutcome.Refused, 404, "");
        _game.Server.Answer("<h1>Terms</h1>\nBe nice.");
        Stage.Settle();
        Assert.Contains("Terms", Stage.Texts);
        new OpenHTMLDialogAction("https://a.net/harnock/privacy_en.html", "").Execute();
        Stage.Settle();
        // Closes the dialog while its page is still being loaded, so that the privacy request
        // outlives the dialog that made it.
        _game.Screens.CloseCurrentDialog(callRefocus: false);
        new OpenHTMLDialogAction("https://a.net/harnock/imprint_en.html", "").Execute();
        Stage.Settle();
        // This answer reaches the older privacy request first, although the imprint dialog is the
        // one now open. The following answer is the imprint's own.
        _game.Server.Answer("<h1>Privacy</h1>");
        Assert.DoesNotContain("Privacy", Stage.Texts);
        _game.Server.Answer("<h1>Imprint</h1>");
        Assert.Contains("Imprint", Stage.Texts);
    }

    [Fact]
    public void A_page_that_cannot_be_read_here_can_still_be_printed()
    {
        // The address lies below DirInApp and the fallback is empty, so the 404 leaves nothing
        // else to load; the buttons must stay usable all the same.
        new OpenHTMLDialogAction($"https://a.net{HTMLDialog.DirInApp}terms_en.html", "").Execute();
        Stage.Settle();
        _game.Server.End(Engine.Web.WebOutcome.Refused, 404, "");
        Stage.Settle();
        Assert.All(GameLoop.Current.Scene.Root.GetAllBelow<WoodButton>(), button => Assert.True(button.Interactable));
    }

    /// <summary>
    /// The first heading is taken out of the body and a later one becomes large coloured text,
    /// while an upper-case tag passes through unchanged. Outer ordered lists count in Roman
    /// numerals and nested ones in Arabic, each level 2% further in. A link to the mail protection
    /// page becomes a mailto link if its text is an address, and plain text otherwise. A data
    /// attribute wins over href and is put in lower case.
    /// </summary>
    [Theory]
    [InlineData("<h1>One</h1>\n<H1>x\n<h1>Two</h1>", "<H1>x\n<br><size=150%><b><color=#1>Two</color></b><size=100%>\n\n")]
    [InlineData("<ol>\n<li>a</li>\n<ol>\n <li>b</li>\n</ol>\n<li>c</li>\n</ol>\nend",
        "\n<indent=2%>I. <indent=7%>a</indent></indent>\n<indent=4%>1. <indent=9%>b</indent></indent>\n"
        + "<indent=2%>II. <indent=7%>c</indent></indent>\nend\n")]
    [InlineData("<ul>\n<li>a\n</li>\n</ul>", "\n<indent=2%>• <indent=4%>a\n</indent></indent>")]
    [InlineData("<a href=\"/cdn-cgi/l/email-protection#1\"> a@b.de </a>", "<link=\"url:mailto:a@b.de\"><color=#7A3A12>a@b.de</color></link>\n")]
    [InlineData("<a href=\"/cdn-cgi/l/email-protection#1\">hidden</a>", "hidden\n")]
    [InlineData("<a href=\"https://a.net\">A</a> and <a data=\"TOS\" href=\"x\">B</a>",
        "<link=\"url:https://a.net\"><color=#7A3A12>A</color></link> and <link=\"tos\"><color=#7A3A12>B</color></link>\n")]
    public void Pages_become_texts(string html, string text) => Assert.Equal(text, PageText.FromHtml(html, "#1").Body);

    [Fact]
    public void A_pin_that_was_refused_is_taken_out_again()
    {
        Model.CombatLog.SetCombatLogs([new() { ID = 5, Enemy = "Anna", FightType = FightType.PVP, Date = 900 }]);
        OpenInbox();
        Stage.Click("Fights");
        Stage.Settle();
        // Takes the first hotspot in the first visible row, since inactive rows can be in the tree
        // as well.
        Stage.Click(GameLoop.Current.Scene.Root.GetAllBelow<CombatItem>().First(row => row.Node.ActiveInTree).Node.GetAllBelow<Hotspot>().First());
        // The mark is set at once, before the server has replied, and an error answer must undo
        // it.
        Assert.True(Model.CombatLog.GetCombatLogFromID(5)!.IsMarked);
        _game.Answer("error:no");
        Assert.False(Model.CombatLog.GetCombatLogFromID(5)!.IsMarked);
    }

    private static Message Letter(long id, string sender, string subject, string text) =>
        new() { ID = id, Sender = sender, Subject = subject, Text = text, Date = 900 };

    /// <summary>To whom letters went.</summary>
    private static string[] Sent() =>
    [
        .. ARequest.Requests.Where(request => request.RequestName == "PlayerMessageSend").Select(request => request.ToString().Split(':', '/')[1])
    ];

    /// <summary>
    /// Opens the inbox and answers the server before returning, so that callers can click on a
    /// filled list straight away.
    /// </summary>
    private void OpenInbox()
    {
        _game.Open(ScreenType.Inbox, new InboxScreenProperties(InboxScreenMode.Inbox));
        _game.Answer();
    }
}
