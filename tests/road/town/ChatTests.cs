/*
 * Tests the chat from the keyboard to the log: sending lines and whispers, slash commands, lines
 * lost on the way, Tab and Escape, and where the log stands when new lines arrive. Each test
 * starts a game with a grown hero and opens a screen, then mostly speaks through Say, which uses
 * keys and clicks as a player would. Hear puts a line of somebody else straight into the panel.
 * Results are read from the texts on the stage, from the panel's input and from the model.
 */
using VantorGames.HarnockAndZindle.RankingModel;
using VantorGames.Core.Content;
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.Road.Tests;

public sealed class ChatTests : IDisposable
{
    private readonly Road _road = Road.WithHero(HeroStart.Grown);

    public void Dispose() => _road.Dispose();

    [Fact]
    public void A_whisper_to_nobody_is_refused_in_words()
    {
        _road.Run(new OpenTownCommand());
        Say("@nobody_at_all Hello");
        // The log is one long text, so the line break in front and the match at the end ask for a
        // line of its own that is also the newest.
        Assert.Contains(_road.Stage.Texts, text => text.EndsWith("\nNobody in this world goes by that name.", StringComparison.Ordinal));
    }

    [Fact]
    public void A_line_takes_as_many_letters_as_the_guild_can_hear()
    {
        _road.Run(new OpenTownCommand());
        Say(new string('a', 500));
        // 500 letters are typed, and 400 of them in a row must come out again.
        Assert.Contains(_road.Stage.Texts, text => text.Contains(new string('a', 400), StringComparison.Ordinal));
    }

    [Fact]
    public void Whispers_reach_the_member_of_a_guild_that_has_never_talked()
    {
        Assert.True(Road.Model.Guilds.HasOwnGuild);
        _road.Run(new OpenTownCommand());
        // The ranking has to be fetched before names can be read from it; ranks without an entry
        // are dropped below.
        _road.Run(new PlayerGetHallOfFameRequest { Rank = 1, LowerRanks = 20 });
        // Not all of them are here.
        string[] champions = [.. Enumerable.Range(1, 20).Select(rank => Road.Model.Ranking.Hero.GetRank(rank)?.PlayerName).OfType<string>()];

        foreach (string champion in champions) _road.Run(new SendWhisperMessageCommand(champion, "Hello"));
        _road.Press(Key.Space);
        // As long as it takes to write a line.
        _road.Stage.Advance(12);
        // Counts the champions whose names turn up anywhere on the stage. At least one must be
        // there and at least one must be missing, so the ranking has to yield two names or more.
        Assert.InRange(champions.Count(champion => _road.Stage.Texts.Any(text => text.Contains(champion, StringComparison.Ordinal))),
            1, champions.Length - 1);
    }

    [Fact]
    public void Whoever_talks_is_heard_at_the_hour_of_the_players_clock()
    {
        // The player's clock is set two hours ahead of the road's own zone before anything is
        // said, so a line spoken at 12 there must be stamped 14.
        _road.Stage.Zone = Road.MakeZone(_road.Zone.BaseUtcOffset.TotalHours + 2);
        _road.Run(new OpenTownCommand());
        Say("What time is it?");
        // Assert.All passes on an empty list, so this makes sure that there is a line to look at.
        Assert.NotEmpty(Road.Model.Messages.ChatHistory);
        Assert.All(Road.Model.Messages.ChatHistory, line => Assert.StartsWith("14:", line, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("Is anybody there?")]
    [InlineData("@wanda Are you there?")]
    public void A_line_that_nobody_got_is_there_again(string line)
    {
        _road.Run(new OpenTownCommand());
        // The cut comes after the town has opened, so the line is the only thing that it can stop.
        _road.Outage.IsCut = true;
        Say(line);
        Assert.Equal(line, PanelManager.Instance!.ChatPanel.Input);
    }

    [Fact]
    public void A_line_of_which_only_the_answer_was_lost_need_not_be_sent_again()
    {
        _road.Run(new OpenTownCommand());
        // Here the request itself gets through and just its answer is lost, so the game cannot yet
        // know that the line was heard and keeps it in the input.
        _road.Outage.Loses = "GroupChat";
        Say("Is anybody there? <3");
        Assert.Equal("Is anybody there? <3", PanelManager.Instance!.ChatPanel.Input);
        _road.Outage.Mend();
        // The poll brings the line back from the server. That proves its arrival, so the input
        // must let go of it and the log must show it.
        _road.Run(new PollRequest());
        Assert.Equal("", PanelManager.Instance.ChatPanel.Input);
        Assert.Contains(_road.Stage.Texts, text => text.Contains("Is anybody there?", StringComparison.Ordinal));
    }

    [Fact]
    public void Over_the_shell_game_the_chat_can_be_clicked_and_sets_the_bet()
    {
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        _road.Run(new OpenShellGameCommand(forceShellGamer: true));
        // Say clicks into the input, which works only if the dialog of the game does not lie over
        // the chat. The emptied input shows that the command was taken, and the number on the
        // stage that the bet was set.
        Say("/gold bet 137");
        Assert.Equal("", PanelManager.Instance!.ChatPanel.Input);
        Assert.Contains(_road.Stage.Texts, text => text.Contains("137", StringComparison.Ordinal));
    }

    [Fact]
    public void A_bet_of_any_size_that_is_taken_in_the_chat_is_played()
    {
        _road.Arrange(hero =>
        {
            hero.Gain(World.Players.Resource.Mushrooms, 5000);
            hero.MushroomsBought = 1;
        });
        // Read after the hero has been given his mushrooms, so that the gift does not count as a
        // change.
        long mushrooms = Road.Model.Ressources.Mushrooms;
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        _road.Run(new OpenShellGameCommand(forceShellGamer: true));
        Say("/mushrooms bet 1500");
        // The chat is closed and gets half a second to go, so that the click reaches the button of
        // the game.
        PanelManager.Instance!.ChatPanel.IsVisible = false;
        _road.Stage.Advance(0.5);
        _road.Click(LocaProvider.Localize("place_bet"));
        Assert.Equal(ScreenType.ShellGamer, Road.Top);
        _road.Run(new OpenTownCommand());
        // The game may be won or lost, but either way the balance must differ by the whole bet.
        Assert.Equal(1500, Math.Abs(Road.Model.Ressources.Mushrooms - mushrooms));
    }

    [Fact]
    public void Tab_writes_out_the_name_that_is_offered_and_stays_in_the_line()
    {
        _road.Run(new OpenTownCommand());
        Road.Model.Messages.AddAutoCompleteName("Wanda Crumb");
        _road.Press(Key.Space);
        _road.Stage.Advance(0.5);
        foreach (var (typed, line) in (ReadOnlySpan<(string, string)>)[("@wan", "@wanda_crumb "), ("hi", "@wanda_crumb hi")])
        {
            _road.Stage.Type(typed);
            _road.Press(Key.Tab);
            Assert.Equal((line, line), (PanelManager.Instance!.ChatPanel.Input, VantorInputField.ActiveInputField?.Value));
        }
    }

    [Fact]
    public void Tab_leads_out_of_a_search_and_not_into_the_open_chat()
    {
        _road.Run(new OpenRankingCommand(RankingType.Heroes));
        // With the chat open, its input is a field that Tab could move to; after the key no field
        // at all may be active.
        PanelManager.Instance!.ChatPanel.IsVisible = true;
        _road.Stage.Advance(0.5);
        _road.Click(ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<Field>()!);
        _road.Press(Key.Tab);
        Assert.Null(VantorInputField.ActiveInputField);
    }

    [Theory]
    [InlineData("  ")]
    [InlineData("<b>")]
    [InlineData("/me ")]
    [InlineData("@wanda <b>")]
    public void Nobody_is_heard_who_says_nothing(string line)
    {
        _road.Run(new OpenTownCommand());
        // A copy, so that lines added to the log later do not change what it is compared with.
        string[] before = [.. Chat.Log];
        Say(line);
        // A line that had reached the server after all would come back with this poll and show up
        // in the log.
        _road.Run(new PollRequest());
        Assert.Equal(before, Chat.Log);
    }

    [Fact]
    public void A_language_that_nobody_speaks_is_not_set()
    {
        _road.Run(new OpenTownCommand());
        Say("/setlan ../x");
        Assert.Equal("en", Road.Model.Settings.Language);
    }

    [Fact]
    public void A_language_that_is_set_reaches_all_that_the_open_screen_has_put_together()
    {
        var heroes = new OpenRankingCommand(RankingType.Heroes);
        _road.Run(heroes);
        Say("/setlan de");
        Assert.Contains("Sag etwas", _road.Stage.Texts);
        PanelManager.Instance!.ChatPanel.IsVisible = false;
        _road.Stage.PointAt(System.Numerics.Vector2.Zero);
        _road.Stage.Advance(1);
        // The texts of the screen that was open during the change are compared with those of the
        // same screen opened afresh in German, so a single text left in English fails the test.
        // The chat is closed and the pointer moved away beforehand, so that neither adds texts to
        // just one side.
        var shown = _road.Stage.Texts;
        _road.Run(new OpenTownCommand());
        _road.Run(heroes);
        Assert.Equal(_road.Stage.Texts, shown);
    }

    [Fact]
    public void Smaller_pictures_count_from_the_next_start_so_that_open_screens_keep_theirs()
    {
        _road.Run(new OpenTownCommand());
        Say("/sd 1");
        // The command alone must not disturb the pictures in use. The smaller ones are chosen only
        // by the restart, which also unloads what was loaded.
        Assert.NotNull(ContentManager.GetContent<TownSprites>());

        _road.Run(new RestartGameCommand(unloadAssets: true));
        _road.WaitFor(() => ContentIdentifierHelper.Suffix == "_sd");
    }

    [Fact]
    public void A_language_without_a_file_leaves_the_game_in_the_one_that_it_speaks()
    {
        _road.Run(new OpenTownCommand());
        Say("/setlan fr");
        _road.Wait(1);
        // The format of numbers is checked along with the setting, since both must stay English
        // when the language cannot be loaded.
        Assert.Equal(("en", "1,000"), (Road.Model.Settings.Language, 1000.ToNumberString()));
    }

    [Fact]
    public void An_opened_chat_shows_its_newest_line_whatever_came_while_it_was_closed()
    {
        _road.Run(new OpenTownCommand());
        var chat = PanelManager.Instance!.ChatPanel;
        // The links grow from 20 to 59 letters without a break, so the lines differ in length and
        // the height of the log cannot be guessed from their count.
        for (int i = 0; i < 40; i++) chat.AddChatLine($"12:00 Wanda:§ {i} https://example.test/{new string('a', 20 + i)}");
        _road.Stage.Advance(0.5);
        _road.Press(Key.Space);
        _road.Stage.Advance(0.5);
        // Position 0 is the lower end of the log, where the newest line stands.
        Assert.Equal(0, chat.Node.GetBelow<Scroller>()!.VerticalNormalizedPosition, 0.001f);

        // A link under the pointer does not bring the whole log along in a tooltip.
        _road.Stage.PointAt(chat.Node.GetBelow<Scroller>()!);
        // Long enough for a tooltip to come up if there were one.
        _road.Stage.Advance(1);
        Assert.Empty(ToolTip.VisibleTooltips);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(150)]       // as many as are kept, so that the oldest go
    public void Whoever_reads_what_was_said_before_stays_there_until_he_speaks_himself(int lines)
    {
        _road.Run(new OpenTownCommand());
        _road.Press(Key.Space);
        for (int i = 0; i < lines; i++) Hear($"Number {i}.");
        _road.Stage.Advance(0.5);
        Assert.True(SeesNewest);

        _road.Stage.Scroll(Lines, 12);
        _road.Stage.Advance(0.5);
        // The twentieth line from the end, number 40 or 130, serves as a mark for what is being
        // read.
        string read = $"Number {lines - 20}.";
        float place = PlaceOf(read);
        for (int i = 0; i < 5; i++)
        {
            Hear("And what do you think?");
            _road.Stage.Advance(0.2);
        }
        // New lines make the log longer below, and at the limit old ones vanish above. Neither may
        // move the marked line by more than one unit on the screen.
        Assert.Equal(place, PlaceOf(read), 1f);

        _road.Click(PanelManager.Instance!.ChatPanel.Node.GetBelow<Field>()!);
        _road.Stage.Type("Nothing.");
        _road.Press(Key.Return);
        _road.Stage.Advance(0.5);
        Assert.True(SeesNewest);
        // The window grows and shrinks again before the next line comes, because a change of
        // height must not be taken for the player scrolling away from the end.
        _road.Stage.Resize(1280, 1100);
        _road.Stage.Advance(0.5);
        _road.Stage.Resize(1280, 720);
        Hear("I see.");
        _road.Stage.Advance(0.5);
        Assert.True(SeesNewest);
    }

    [Fact]
    public void What_is_pressed_after_Escape_sends_no_line()
    {
        _road.Run(new OpenTownCommand());
        _road.Press(Key.Space);
        _road.Stage.Advance(0.5);
        _road.Stage.Type("I have never liked you");
        _road.Stage.Press(Key.Escape);
        // Return follows directly on Escape. The line must be neither sent nor lost, so it is
        // looked for in the input as well as in the log.
        _road.Stage.Press(Key.Return);
        _road.Stage.Advance(1);
        Assert.Equal("I have never liked you", PanelManager.Instance!.ChatPanel.Input);
        Assert.DoesNotContain(Chat.Log, line => line.Contains("never liked", StringComparison.Ordinal));
    }

    [Fact]
    public void After_a_click_beside_the_chat_Space_leads_back_to_its_line()
    {
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        _road.Run(new OpenShellGameCommand(forceShellGamer: true));
        _road.Press(Key.Space);
        _road.Stage.Type("one");
        // Also when what it was opened over has gone.
        ScreenManager.Instance!.CurrentDialog!.Close();
        _road.Stage.Advance(0.5);
        _road.Click(new System.Numerics.Vector2(-300, 500));
        Assert.Null(VantorInputField.ActiveInputField);
        // The blank is spent on getting back into the input and is not written, hence "onetwo"
        // without a gap.
        _road.Stage.WriteOn(" two");
        Assert.Equal("onetwo", PanelManager.Instance!.ChatPanel.Input);
    }

    private static ConsoleController Chat => PanelManager.Instance!.ChatPanel.Console;
    private static Scroller Lines => PanelManager.Instance!.ChatPanel.Node.GetBelow<Scroller>()!;
    private static bool SeesNewest => Math.Abs(Lines.VerticalNormalizedPosition) < 0.001f;

    /// <summary>
    /// Goes past the server and the input, so the panel takes it for a line that somebody else has
    /// said.
    /// </summary>
    private static void Hear(string line) => PanelManager.Instance!.ChatPanel.AddChatLine($"12:00 Wanda:§ {line}");

    /// <summary>How far below the upper edge the player sees it.</summary>
    private static float PlaceOf(string words)
    {
        // Takes the top edge of the first letter of the words and subtracts the place of the log
        // itself, so scrolling counts too. The words must be in the log, as there is no letter to
        // measure otherwise; if they occur twice, the first place counts.
        var log = Lines.Content.Get<Label>()!;
        return log.EdgeOf(log.Letters.IndexOf(words, StringComparison.Ordinal)).Top - log.Rect.Position.Y;
    }

    /// <summary>
    /// Expects a closed chat, because Space is what opens it here. The pauses let the screen and
    /// the chat settle before the next key or click. Commands and whispers go the same way as plain
    /// lines.
    /// </summary>
    private void Say(string line)
    {
        _road.Stage.Advance(0.5);
        _road.Press(Key.Space);
        _road.Stage.Advance(0.5);
        _road.Click(PanelManager.Instance!.ChatPanel.Node.GetBelow<Field>()!);
        _road.Stage.Type(line);
        _road.Press(Key.Return);
    }
}
