/*
 * Checks that the panes beside the hall of fame and the inbox follow the selection, come back
 * after a detour and neither lose nor double a letter. Each test has a game of its own, because
 * xUnit builds a new instance for each case and disposes it afterwards. The static helpers look up
 * the current screen on every call, so they work only while that game runs and give the new panes
 * after a command has changed them.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.RankingModel;

namespace VantorGames.Road.Tests;

public sealed class PaneTests : IDisposable
{
    private readonly Road _game = Road.WithHero(HeroStart.Grown);

    private static AScreen Screen => ScreenManager.Instance!.CurrentScreen!;
    /// <summary>
    /// Keeps the order of the subscreens, so the equality checks below also fix which pane comes
    /// first.
    /// </summary>
    private static ScreenType[] Panes => [.. Screen.Subscreens.Select(pane => pane.Type)];
    /// <summary>
    /// Needs a mail pane on the current screen; without one the access throws instead of giving
    /// null.
    /// </summary>
    private static MailScreenProperties Letter => Screen.GetSubScreen<MailScreen>(ScreenType.Mail)!.Properties;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Beside_the_hall_of_fame_stands_only_what_is_chosen_now()
    {
        _game.Run(new OpenRankingCommand(RankingType.Guilds, rank: 1));
        Assert.Equal([ScreenType.GuildInfo], Panes);
        _game.Click(LocaProvider.Localize("halloffame_heroes"));
        Assert.Equal([ScreenType.CharacterPortrait, ScreenType.CharacterStats], Panes);

        // Both key presses come before the line opens, and the answers are then asked for in
        // reverse order. The pane must end on the hero two ranks above the own one, not on the one
        // that the first press passed.
        var line = new SlowLine(_game);
        _game.Press(Key.Up);
        _game.Press(Key.Up);
        line.Open(lastFirst: true);
        var shown = Screen.GetSubScreen<CharacterPortraitScreen>(ScreenType.CharacterPortrait)!.Properties.Player!;
        Assert.Equal(Road.Model.Ranking.Hero.GetRank(Road.Model.Players.Own.HeroRank - 2)!.PlayerName, shown.Name);

        // The pane is the same as for the hero before, and hears of this one.
        shown.GuildName = "The Late Arrivals";
        shown.Changed();
        Assert.Contains(_game.Stage.Texts, text => text.Contains("The Late Arrivals", StringComparison.Ordinal));
    }

    [Fact]
    public void The_letter_beside_the_inbox_is_the_one_that_is_selected()
    {
        var messages = Road.Model.Messages;
        _game.Run(new OpenInboxCommand());
        // Copied before anything is deleted, because the check below needs the old count and the
        // old ID.
        long[] ids = [.. messages.MessageList.Select(message => message.ID)];
        MailScreen.OpenMessage(messages.MessageList[1]);
        _game.Stage.Settle();
        _game.Press(Key.Delete);
        _game.Click(LocaProvider.Localize("mail_delete"));
        Assert.Null(messages.GetMessageFromID(ids[1]));
        // With one letter gone, the last index is the old count minus two. Of five letters, Min(1,
        // 3) gives 1, the one that moved up; of two, Min(1, 0) gives 0, the only one left.
        Assert.Equal(messages.MessageList[Math.Min(1, ids.Length - 2)].ID, Letter.Message!.ID);

        _game.Run(new DeleteMessageCommand(Letter.Message.ID));
        // This deletion goes past the keys and buttons of the screen. The pane may be empty
        // afterwards or show another letter, but not one that has left the list.
        Assert.True(Letter.Message == null || messages.MessageList.Contains(Letter.Message));
    }

    [Fact]
    public void The_way_back_from_a_sender_leads_to_his_letter()
    {
        _game.Run(new OpenInboxCommand());
        long letter = Letter.Message!.ID;
        _game.Run(new ShowPlayerCommand(Road.Model.Players.Own.Name, ScreenPosition.Right, CharacterScreenMode.Other));
        Assert.DoesNotContain(ScreenType.Mail, Panes);
        // The first Escape undoes only the look at the player and must bring back the same letter
        // by its ID; the second leaves the inbox for the town.
        _game.Press(Key.Escape);
        Assert.Equal((ScreenType.Inbox, letter), (Road.Top, Letter.Message!.ID));
        _game.Press(Key.Escape);
        Assert.Equal(ScreenType.Town, Road.Top);
    }

    [Fact]
    public void A_companion_comes_with_his_values_and_a_bare_portrait_without()
    {
        _game.Run(new OpenInboxCommand());
        // The name goes in upper case, so the portrait has to open even when the spelling differs
        // from the stored one.
        _game.Run(new ShowPlayerPortraitCommand(Road.Model.Players.Own.Name.ToUpperInvariant(), ScreenPosition.Right));
        Assert.Equal([ScreenType.CharacterPortrait], Panes);
        _game.Run(new OpenInboxCommand());
        _game.Run(new ShowCompanionCommand(CompanionType.Vida));
        Assert.Contains(ScreenType.CharacterStats, Panes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_letter_goes_out_once_and_stays_on_the_table_when_the_line_is_cut(bool isCut)
    {
        _game.Run(new OpenInboxCommand());
        _game.Run(new OpenMailCommand(MailScreenMode.Create, Road.Model.Players.Own.Name));
        // Single throws if the pane ever gets a second multi-line field, so a change of layout
        // shows up here.
        var text = Screen.Subscreens[0].Node.GetAllBelow<Field>().Single(field => field.IsMultiLine);
        var send = Screen.Subscreens[0].Node.GetBelow<MainButton>()!;
        _game.Click(text);
        _game.Stage.Type("Dear goblin");
        // Set only after the screens are open and the text is typed, so that the cut touches
        // nothing but the sending.
        _game.Outage.IsCut = isCut;
        var line = new SlowLine(_game);
        _game.Click(send);
        // The second click falls before the line opens, while the first request has no answer yet.
        // The log must still hold one send request, whether the line is cut or not.
        _game.Click(send);
        line.Open();
        Assert.Single(_game.Stage.LogLines, entry => entry.Contains("Send Request: PlayerMessageSend", StringComparison.Ordinal));
        Assert.Equal((ScreenType.Inbox, isCut ? MailScreenMode.Create : MailScreenMode.Sent), (Road.Top, Letter.Mode));
        // After a failure the writer must be able to try again: the text is still there and the
        // button can be pressed.
        if (isCut) Assert.Equal(("Dear goblin", true), (text.Value, send.IsInteractable));
    }

    [Fact]
    public void Write_keeps_what_is_being_written()
    {
        _game.Run(new OpenInboxCommand());
        _game.Run(new OpenMailCommand(MailScreenMode.Create));
        var text = Screen.Subscreens[0].Node.GetAllBelow<Field>().Single(field => field.IsMultiLine);
        _game.Click(text);
        _game.Stage.Type("Dear goblin");
        // The pane is already in Create mode here, so the same command must not empty the field.
        _game.Run(new OpenMailCommand(MailScreenMode.Create));
        Assert.Equal("Dear goblin", text.Value);
    }

    [Fact]
    public void A_long_letter_arrives_as_it_stood_on_the_table()
    {
        _game.Run(new OpenInboxCommand());
        _game.Run(new OpenMailCommand(MailScreenMode.Create, Road.Model.Players.Own.Name));
        // The receiver is left out because the command has filled it in. The remaining fields must
        // come in the order subject, text, as they are compared with the letter below.
        Field[] fields = [.. Screen.Subscreens[0].Node.GetAllBelow<Field>().Where(field => field.HintID != "mail_receiver_hint")];
        foreach (var field in fields)
        {
            _game.Click(field);
            // 13 characters times 130 make 1690 for each field. What the field really holds is
            // read back afterwards, so if it takes less, the shorter text is what has to arrive.
            _game.Stage.Type(string.Concat(Enumerable.Repeat("Dear goblin, ", 130)));
        }
        string[] written = [.. fields.Select(field => field.Value)];
        _game.Click(Screen.Subscreens[0].Node.GetBelow<MainButton>()!);
        string[] arrived = [];
        // The hero writes to himself, so the letter with the highest ID among his own is the one
        // just sent. If there is none, the empty array makes the comparison fail.
        _game.Arrange(hero => arrived = hero.Letters.MaxBy(letter => letter.ID) is { } letter ? [letter.Subject, letter.Text] : []);
        Assert.Equal(written, arrived);
    }
}
