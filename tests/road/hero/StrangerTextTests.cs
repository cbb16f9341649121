/*
 * Builds random texts from pieces of markup, puts them into the server's replies as chat, letters,
 * names, descriptions and errors, and checks that none of it takes effect on screen. Each sample
 * polls once to bring the texts into the model, then opens the screens that show them through
 * Check, which searches every text block on the stage. One game serves all samples, so they run on
 * one thread and clean up after themselves.
 */
using System.Text.RegularExpressions;
using CsCheck;
using VantorGames.Core.Tools;
using VantorGames.Engine.Text;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Road.Tests;

/// <summary>Other players write with whatever client they like, and the server hands it on.</summary>
public sealed partial class StrangerTextTests : IDisposable
{
    private const string Start = "Begin";

    // Whatever acts as markup carries "evil" or 777, so that it can be told from the game's own.
    private static readonly string[] Pieces =
    [
        "<link=\"url:https://evil.test\">", "<link=\"url:https://evil.test", "<link:url:https://evil.test>", "<goto screen evil>", "</goto>",
        "</link>", "<size=777>", "<size=777", "<sprite=\"evil\" index=0>", "<color=#777777>", "<#777777>", "<si<b>ze=777>",
        @"<\U0000006Cink=""url:https://evil.test"">", @"\U0000003Csize=777\U0000003E", @"<\U00000073ize=777>", @"\U0000005CU0000003Csize=777>",
        "\uFDD0size=777>", "size=777>", "<", ">", "\"", "\">", @"\U00000022", "<br>", "<lt>", "\n", "|", "%1", "%2", " ", "#", ":§ ", ":smile:",
        "www.good.test", "anna@good.test", "https://good.test/:smile:", "<linkvantor>https://evil.test</linkvantor>"
    ];

    /// <summary>
    /// Joins one to five pieces, since some are harmless alone and only make a tag together: "&lt;"
    /// followed by "size=777&gt;" gives a whole one. The empty beginning is listed twice, so half
    /// of the texts start without a prefix.
    /// </summary>
    private static readonly Gen<string> Hostile = Gen.Select(
        OneOf("", "", "#?", "/me "), OneOf(Pieces).Array[1, 5], static (form, pieces) => form + string.Concat(pieces));

    private readonly Road _road = Road.WithHero(HeroStart.Grown);
    private int _round;

    public void Dispose() => _road.Dispose();

    [Fact]
    public void Nothing_that_another_player_writes_acts_as_markup() =>
        Gen.Select(Hostile, Hostile, OneOf("", "", "1", "2", "5", "7")).Sample((words, called, number) =>
        {
            // The name and the subject have a harmless beginning, by which the test sees that they are shown at all.
            string text = words.EscapeString(), name = (Start + called).EscapeString(), subject = number.Length > 0 ? number : name;
            // Both numbers must be new in every sample: the chat line lies above the last time the
            // model knows, and the mail IDs run from 1001 upwards.
            long line = Road.Model.Messages.ChatTime + 1, mail = 1000 + ++_round;
            // The second chat line carries the raw text without EscapeString. Only "&" is taken
            // out of it, because that sign parts the fields of the reply.
            _road.Outage.Rewrites = reply => $"{reply}&chathistory.s(2):12:00 {name}:§ {text}/#lu#12:00 {called.Replace("&", "")}#7"
                + $"&chattime:{line + 1}&chatwhisper.s:12:01 {name}:§ {text}&messagelist.r:{mail},{name},1,{subject},1;&messagetext.s:{text}"
                + $"&ownplayername.s:{name}&owndescription.s:{text}&otherdescription.s:{text}";
            // Brings the rewritten reply into the model before the first screen is opened.
            _road.Run(new PollRequest());
            Check(new ShowChatCommand(show: true));
            Check(new OpenCharacterCommand { ForceCharacter = true });
            Check(new OpenInboxCommand(InboxScreenMode.Inbox));
            Check(new ReadMessageCommand(mail, new OpenMailCommand(MailScreenMode.Read, mail)));

            // Here the whole reply is an error whose text is not escaped, so the message box has
            // to cope with it as it comes.
            _road.Outage.Rewrites = _ => $"error:{Start}{words}";
            Check(new PlayerLookAtRequest("Anna"));
            // Taken back before the click, so that the box closes and the next sample begins with
            // unchanged replies.
            _road.Outage.Rewrites = null;
            _road.Click("OK");
        }, iter: 40, threads: 1);

    /// <summary>
    /// Both ends of the range are included in CsCheck, hence the length minus one.
    /// </summary>
    private static Gen<string> OneOf(params string[] texts) => Gen.Int[0, texts.Length - 1].Select(index => texts[index]);

    /// <summary>
    /// Matches only with the opening bracket in front, because the same words may well be shown as
    /// plain text. Links are not in here; Check tests them by their ID.
    /// </summary>
    [GeneratedRegex("""<(size=777|sprite="evil|color=#777777|#777777)""")]
    private static partial Regex ForeignTag();

    private void Check(Core.Commands.ACommand way)
    {
        _road.Run(way);
        // Without this, a screen that shows none of the foreign text would pass the checks below.
        Assert.Contains(_road.Stage.Texts, text => text.Contains(Start, StringComparison.Ordinal));
        foreach (var block in _road.Stage.Loop.Scene.Root.GetAllBelow<TextBlock>())
        {
            Assert.DoesNotMatch(ForeignTag(), block.Value);
            // An address asks before it opens; a name and a coat of arms lead nowhere outside the game.
            foreach (var link in block.Links.Where(link => link.Id.Contains("evil", StringComparison.Ordinal)))
                Assert.Matches("^(urlc|sendpm|showcoa):", link.Id);
        }
    }
}
