/*
 * Checks how the chat panel turns incoming lines into marked-up text, when it blinks, how it keeps
 * its log and what the input line does with commands, names and old lines. Lines arrive either
 * straight through the panel or as events on the EventBus, and the tests mostly read the end of
 * the console's log. Lines that begin with # are news of the guild, and those of players have the
 * form "time name:§ text". Typing, shown texts and pixels go through the stage, which needs the
 * chat to be visible. One test uses a ConsoleController alone.
 */
using System.Text.RegularExpressions;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.Engine.Text;

namespace VantorGames.HarnockAndZindle.Tests.View.Panels;

public sealed class ChatTests : IDisposable
{
    private readonly TestPanels _game = new();

    /// <summary>
    /// Runs after the field has built TestPanels, which sets texts too, so these come last. The tag
    /// between the # signs completes the key: "lu" finds chat_message_type_lu, "r+" finds
    /// chat_message_type_rplus, and a lone "#" the key that ends in the underscore.
    /// </summary>
    public ChatTests() => _ = new TestTexts(
        ("chat_message_type_lu", "%1 reaches %2."), ("chat_message_type_rplus", "<color=#77BFCF>Raid %1</color>"), ("guild_raid_name_001", "Mice"),
        ("chat_message_type_ra", "%1: %2"), ("rank_action_3", "threw out %1"), ("rank_action_1", "lifted up %1"),
        ("chat_message_type_dg", "%1 gives %2 at %3"), ("chat_message_type_sr", "Again at %1"), ("time_format_server_start", "hh:ii"),
        ("chat_message_type_", "Something"), ("error_no_guild_chat", "No guild."), ("chat_blink_setting_3", "all"));

    private ChatPanel Chat => _game.Panels.ChatPanel;
    private GameModel Model => _game.Model;
    private string LastLine => Chat.Console.Log[^1];

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The parts after the tag fill %1, %2 and so on. A number that cannot be read becomes 0, an
    /// amount of 0 in "dg" leaves its place empty, and a time that is far too large becomes 00:00.
    /// Action 3 is told in red and action 1 in green.
    /// </summary>
    [Theory]
    [InlineData("#lu#12:05 Tom#7", "<link=\"sendpm:Tom\"><b>Tom</b></link> reaches <b>7</b>.")]
    [InlineData("#lu#12:05 Tom#abc", "<link=\"sendpm:Tom\"><b>Tom</b></link> reaches 0.")]
    [InlineData("#r+#51", "<color=#2DDC03FF>Raid Mice</color>")]
    [InlineData("#ra#Tom#3#Ann", "<link=\"sendpm:Tom\"><b>Tom</b></link>: <color=#CD1116FF>threw out <b>Ann</b></color>")]
    [InlineData("#ra#Tom#1#Ann", "<link=\"sendpm:Tom\"><b>Tom</b></link>: <color=#2DDC03FF>lifted up <b>Ann</b></color>")]
    [InlineData("#dg#12:05 Tom#0", "<link=\"sendpm:Tom\"><b>Tom</b></link> gives  at <color=#FFFFFF>12:05</color>")]
    [InlineData("#sr#4600", "Again at <color=#FFFFFF>13:00</color>")]      // an hour after the server's 1000, which is the player's noon
    [InlineData("#sr#9999999999999999", "Again at <color=#FFFFFF>00:00</color>")]
    [InlineData("#", "Something")]
    public void News_of_the_guild_are_told_in_words(string line, string text)
    {
        Chat.AddSpecialLine(line);
        Assert.Equal(text, LastLine);
    }

    [Fact]
    public void What_players_say_is_shown_with_their_names_and_nothing_that_they_write_is_markup()
    {
        // The link carries Tom#X while the shown name keeps its underscore. The size tag has to
        // vanish from the text, and the face becomes a sprite.
        Chat.AddChatLine("12:05 Tom_X:§ <size=999>Hello :smile:");
        Assert.StartsWith("<color=#FFFFFF>12:05<pos=86></color><color=#FFD960><link=\"sendpm:Tom#X\"><b>Tom_X</b></link></color>", LastLine,
            StringComparison.Ordinal);
        Assert.EndsWith("<color=#F0C042>Hello <sprite=\"emote_smile\" index=0></color>", LastLine, StringComparison.Ordinal);
        Chat.IsVisible = true;
        // In this verbatim string the escapes reach the chat as typed. The full ones turn into
        // characters, and the link they spell must appear as text on the stage; the last one has
        // no valid hex digits and stays as it is.
        Chat.AddChatLine(@"12:06 Tom:§ \U0001F600 \U0000003Clink=""url:https://evil.example""\U0000003Ehere \U0000003Z");
        _game.Stage.Advance(0.5);
        Assert.Contains(_game.Stage.Texts,
            static text => text.Contains(@"😀 <link=""url:https://evil.example"">here \U0000003Z", StringComparison.Ordinal));
        // Without the form of a player's line, the text goes into the log unchanged.
        Chat.AddChatLine("no line of a player");
        Assert.Equal("no line of a player", LastLine);
    }

    /// <summary>
    /// "&lt;30" begins like a heart and "list:(one" holds a sad face, yet both stay because other
    /// characters touch them. A leading "/me" is dropped.
    /// </summary>
    [Theory]
    [InlineData(":) ;-) <3 :'( :party:", "[smile] [wink] [love] [cry] [party]")]
    [InlineData("(10:30) Level <30, list:(one, two) now:*two*", "(10:30) Level <30, list:(one, two) now:*two*")]
    [InlineData("/me is :(", "is [sad]")]
    public void Faces_are_painted_and_nothing_else_that_looks_like_one(string text, string shown)
    {
        Chat.AddChatLine($"12:05 Tom:§ {PlainText.From(text)}");
        // Turns each sprite tag into its bare name in brackets, so that the rows stay readable.
        string line = Regex.Replace(LastLine, "<sprite=\"emote_(.*?)\" index=0>", "[$1]");
        Assert.EndsWith($">{PlainText.From(shown)}</color>", line, StringComparison.Ordinal);
    }

    [Fact]
    public void A_new_line_comes_with_its_whole_bubble()
    {
        Chat.IsVisible = true;
        Chat.AddChatLine("12:05 Tom:§ One");
        _game.Stage.Advance(1);
        Chat.AddChatLine("12:06 Tom:§ Two");
        _game.Stage.Advance(1);
        // Counted after the second line was added to a chat already on show, to be compared with a
        // full redraw.
        int shown = CountGround();
        // Another window is drawn from scratch.
        _game.Stage.Resize(1280, 721);
        // Back to the first size, since only then can the two counts be compared.
        _game.Stage.Resize(1280, 720);
        _game.Stage.Advance(1);
        // A grain of the wood may have the same colour.
        Assert.Equal(CountGround(), shown, tolerance: 10d);
    }

    [Fact]
    public void New_lines_call_as_the_player_wants_it_and_the_oldest_comes_first()
    {
        // The history has the newest line first and the event says that two are new. They are
        // logged oldest first, so One ends up second to last and Old is left out.
        Model.Messages.ChatHistory = ["12:07 Tom:§ Two", "12:06 Tom:§ One", "12:01 Tom:§ Old"];
        Model.Settings.ChatBlink = ChatAlertLevel.PrivateMessages;
        EventBus.Instance!.OnChatMessagesReceived(isInitial: false, 2);
        Assert.Contains("One", Chat.Console.Log[^2], StringComparison.Ordinal);
        // At this setting lines of the guild stay quiet, and only the whisper below makes the chat
        // blink.
        Assert.False(Chat.IsBlinking);
        EventBus.Instance.OnWhisperMessage("12:08", "Ann", "Psst");
        Assert.True(Chat.IsBlinking);
        // Showing the chat ends the blinking, and hiding it again must not bring it back.
        Chat.IsVisible = true;
        Chat.IsVisible = false;
        Assert.False(Chat.IsBlinking);
        Model.Settings.ChatBlink = ChatAlertLevel.ChatMessages;
        EventBus.Instance.OnChatMessagesReceived(isInitial: false, 1);
        Assert.True(Chat.IsBlinking);
    }

    [Fact]
    public void The_first_line_of_a_guild_takes_back_nothing_but_that_there_is_none()
    {
        // An empty line already stands in the log and must survive the first message, which makes
        // two.
        Chat.Console.AppendLogLine("");
        Model.Messages.ChatHistory = ["12:06 Tom:§ One"];
        EventBus.Instance!.OnChatMessagesReceived(isInitial: false, 1);
        Assert.Equal(2, Chat.Console.Log.Length);

        // Switching the player clears the log down to the notice, and the first real line then
        // replaces that notice.
        EventBus.Instance.OnPlayerSwitched(Model.Players.Own);
        Assert.Equal(["No guild."], Chat.Console.Log);
        EventBus.Instance.OnChatMessagesReceived(isInitial: false, 1);
        Assert.Contains("One", Assert.Single(Chat.Console.Log), StringComparison.Ordinal);
    }

    [Fact]
    public void The_player_opens_the_chat_writes_commands_and_gets_old_lines_back()
    {
        Chat.IsVisible = true;
        _game.Stage.Advance(0.5);
        // 9 is above the highest mode, so it ends at 3.
        Say("/chatblink 9");
        Assert.Equal((ChatAlertLevel.AllMessages, "Chat blinking mode is 3 (all)"), (Model.Settings.ChatBlink, LastLine));
        Assert.Equal("", Chat.Input);
        Say("");
        Say("/HELP");
        Assert.Contains("Command \"/HELP\" is not available.", LastLine, StringComparison.Ordinal);
        Say("Is anybody there?");
        Assert.Contains("No guild.", LastLine, StringComparison.Ordinal);
        // The first press brings back the last line sent and the second the one before it, in the
        // case in which it was typed.
        _game.Stage.Press(Key.Up);
        _game.Stage.Press(Key.Up);
        Assert.Equal("/HELP", Chat.Input);
    }

    [Fact]
    public void A_name_is_completed_and_a_whisper_without_words_stays_to_be_finished()
    {
        Model.Messages.AddAutoCompleteName("Tom Smith");
        Chat.IsVisible = true;
        _game.Stage.Advance(0.5);
        // Return completes the name instead of sending: Tom Smith is found by "to" and written in
        // lower case, with an underscore for the space and a blank after it.
        Say("@to");
        Assert.Equal("@tom_smith ", Chat.Input);
        // Nothing follows the name, so a second Return leaves the input alone.
        _game.Stage.Press(Key.Return);
        Assert.Equal("@tom_smith ", Chat.Input);
    }

    [Fact]
    public void The_console_forgets_the_oldest_lines_and_runs_registered_commands()
    {
        var console = new ConsoleController();
        // 151 lines go in, from 0 to 150, but 150 are kept, so "0" drops out and "1" leads.
        for (int i = 0; i <= 150; i++) console.AppendLogLine($"{i}");
        Assert.Equal((150, "1"), (console.Log.Length, console.Log[0]));
        string[] heard = [];
        console.RegisterCommand("say", words => heard = words, "says it");
        // The command is found whatever its case and is not among the words. Quotes hold "two
        // three" together as one word.
        console.RunCommandString("SAY one \"two three\" four");
        Assert.Equal(["one", "two three", "four"], heard);
        console.RunCommandString("sing");
        Assert.Equal("Unknown command 'sing', type 'help' for list.", console.Log[^1]);
    }

    /// <summary>Pixels of the bubbles, between the letters.</summary>
    private int CountGround()
    {
        using var picture = _game.Stage.Picture();
        using var bitmap = SKBitmap.FromImage(picture);
        // Only the exact colour counts, so letters and blended edges are left out.
        return bitmap.Pixels.Count(static pixel => pixel == new SKColor(0xFF4E372B));
    }

    private void Say(string line)
    {
        _game.Stage.Type(line);
        _game.Stage.Press(Key.Return);
        // Gives the panel a moment to handle the Return before the test reads the result.
        _game.Stage.Advance(0.1);
    }
}
