/*
 * Plays through the inbox: the lists of letters, fights and friends, the portrait beside them, and
 * the writing, sending and burning of letters. Each test starts its own game, opens the inbox by a
 * command and finds what to click by its text or by the type of widget on the current screen.
 * Screen and ShownHero are evaluated at each use and so follow the test from page to page. How
 * often a letter has arrived is counted on the hero in the realm through Arrange, apart from what
 * the page shows.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

public sealed class InboxTests
{
    private static AScreen Screen => ScreenManager.Instance!.CurrentScreen!;
    /// <summary>
    /// Needs a current screen whose portrait is a sub-screen and shows a player; anywhere else the
    /// read throws.
    /// </summary>
    private static string ShownHero => Screen.GetSubScreen<CharacterPortraitScreen>(ScreenType.CharacterPortrait)!.Properties.Player!.Name;

    [Fact]
    public void The_hero_beside_the_list_follows_a_pin_a_deleted_fight_and_a_removed_friend()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var (log, friends) = (Road.Model.CombatLog, Road.Model.Friends);
        game.Run(new OpenInboxCommand(InboxScreenMode.Battles));
        // Both fights are kept as objects, because pinning reorders the log: the siege moves from
        // index 1 to 0 and is found again by its ID.
        var (newest, siege) = (log.GetCombatLogFromIndex(0)!, log.GetCombatLogFromIndex(1)!);
        game.Click(Screen.Node.GetAllBelow<CombatItem>().Single(row => row.Index == 1).Node.GetBelow<Hotspot>()!);
        Assert.Equal((0, siege.Enemy), (log.GetIndexFromID(siege.ID), ShownHero));
        Assert.Contains(LocaProvider.Localize("revenge"), game.Stage.Texts);

        // Tools of hidden tabs are in the tree as well; ActiveInTree leaves the one that can be
        // seen, and Single insists on that.
        game.Click(Screen.Node.GetAllBelow<Tool>().Single(tool => tool.Destroys && tool.Node.ActiveInTree));
        // An index of -1 means that the ID is no longer in the log. The portrait has to move on to
        // the fight that is left at the top.
        Assert.Equal((-1, newest.Enemy), (log.GetIndexFromID(siege.ID), ShownHero));

        game.Click(LocaProvider.Localize("mail_tab_friends"));
        // Read before the removal, after which this friend moves up from index 1 to 0 and the
        // portrait must show him.
        string second = friends.GetFriendByIndex(1)!.Name;
        game.Click(LocaProvider.Localize("mail_remove_friend"));
        Assert.Equal((second, second), (friends.GetFriendByIndex(0)!.Name, ShownHero));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void The_day_of_a_letter_is_readable_in_every_month(string language)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        Road.Model.Settings.SetLanguage(language);
        game.Run(new OpenInboxCommand());
        var row = Screen.Node.GetAllBelow<MessageItem>().First();
        var letter = Road.Model.Messages.GetMessageFromIndex(0)!;
        for (int month = 1; month <= 12; month++)
        {
            // The 28th exists in every month, and noon in UTC keeps the same date at local offsets
            // of up to eleven hours. The seconds, about 1.77 billion at the end of that year,
            // still fit into an int.
            letter.Date = (int)new DateTimeOffset(2025, month, 28, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
            // The same row is filled again for each month, so every date is measured against the
            // same width.
            row.UpdateItem(letter);
            Assert.DoesNotContain(row.Node.GetAllBelow<Label>(), text => text.IsCut);
        }
    }

    [Fact]
    public void A_neighbour_names_a_monster_of_the_album_without_its_story()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Index pairs each letter with its position, and this number is delivered instead of the
        // words.
        int letter = Words.English.NeighbourLetters.Index().First(known => known.Item.Cause == Cause.Album).Index;
        game.Arrange((hero, realm) => MailRules.Deliver(hero, Crowd.GetName(1), $"{letter}", "monster_name_400/45", realm.Now));
        game.Run(new OpenInboxCommand());
        game.Click("Is it true?");
        // The full stop right behind the name matters: if any of the story followed the name, the
        // text would not match.
        Assert.Contains(game.Stage.Texts, text => text.Contains("in your album: The Doorman.", StringComparison.Ordinal));
    }

    [Fact]
    public void Upright_the_way_back_leads_from_the_sender_to_the_letter_and_on_to_the_list()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenInboxCommand());
        game.Click("Found: one boot");
        game.Click(Screen.Node.GetBelow<PortraitComponent>()!);
        // Upright, the portrait, the letter and the list each come to the top as a screen of their
        // own, so each Escape must take off just one.
        Assert.Equal(ScreenType.CharacterPortrait, Road.Top);
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Mail, Road.Top);
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Inbox, Road.Top);
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Who_is_too_young_for_letters_hears_it_before_he_writes_one(string device)
    {
        // Without a level given, the hero starts below 10, the level that the dialog names.
        using var game = Road.WithHero(device: device);
        game.Run(new OpenInboxCommand());
        game.Run(new OpenMailCommand(MailScreenMode.Create, "Thekla Tinpot"));
        Assert.Equal(ScreenType.Dialog, Road.Top);
        Assert.Contains("From level 10 on, the pigeons carry your letters.", game.Stage.Texts);
        game.Click("OK");
        // The dialog only warns; once it is closed, the page for writing is there all the same.
        Assert.Contains("Send", game.Stage.Texts);
    }

    [Fact]
    public void An_emptied_inbox_shows_no_letter_any_more()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenInboxCommand());
        game.Click(LocaProvider.Localize("mail_burn_all"));
        // Burning asks first, and the inbox is emptied only by the main button of the dialog.
        game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
        Assert.Equal(MailScreenMode.Empty, Screen.GetSubScreen<MailScreen>(ScreenType.Mail)!.Properties.Mode);
        Assert.Contains(LocaProvider.Localize("mail_no_letters"), game.Stage.Texts);
    }

    [Fact]
    public void Whose_letter_came_back_and_who_has_to_wait_is_told_one_after_the_other_and_stays_in_the_field()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenInboxCommand());
        string friend = Road.Model.Friends.GetFriendByIndex(0)!.Name;
        // Commas part the receivers. The friend, who can get the letter, is named three times
        // between three others who cannot.
        game.Run(new OpenMailCommand(MailScreenMode.Create, $"{friend}, Nemo, {friend}, Outis, {friend}, Sixtus"));
        game.Click(LocaProvider.Localize("mail_content_hint"));
        game.Stage.Type("Soup is ready.");
        game.Click(LocaProvider.Localize("mail_send"));
        List<string> told = [];
        // The body notes the text before the step of the loop closes the dialog. The next one then
        // becomes the current dialog, until none follows.
        for (; ScreenManager.Instance!.CurrentDialog is { } dialog; game.Click(dialog.Node.GetBelow<MainButton>()!))
            told.Add(dialog.Node.GetBelow<Paragraph>()!.Text);
        foreach (string name in (string[])["Sixtus", "Nemo", "Outis"]) Assert.Single(told, text => text.Contains(name, StringComparison.Ordinal));
        // The friend has got his letter and is gone from the field; those who did not get it stay
        // there for another try.
        Assert.Equal("Nemo, Outis, Sixtus", VantorInputField.ActiveInputField?.Value);
    }

    [Fact]
    public void A_letter_that_is_sent_again_after_a_lost_answer_arrives_once()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenInboxCommand());
        // Written to himself, so that the copies that arrive can be counted among his own letters.
        game.Run(new OpenMailCommand(MailScreenMode.Create, Road.Model.Players.Own.Name));
        game.Click(LocaProvider.Localize("mail_content_hint"));
        game.Stage.Type("Buy milk.");
        game.Outage.Loses = "PlayerMessageSend";
        game.Click(LocaProvider.Localize("mail_send"));
        game.Outage.Mend();
        game.Click(LocaProvider.Localize("mail_send"));
        Assert.Equal(MailScreenMode.Sent, Screen.GetSubScreen<MailScreen>(ScreenType.Mail)!.Properties.Mode);
        game.Arrange(hero => Assert.Single(hero.Letters, letter => letter.Text == "Buy milk."));
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Return_leads_through_a_letter_which_outlives_an_empty_reply_and_goes_out_once(string device)
    {
        const string text = "Dear me, buy milk.";
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenInboxCommand());
        game.Run(new OpenMailCommand(MailScreenMode.Create));
        string own = Road.Model.Players.Own.Name;
        foreach (var (field, line) in new[] { ("mail_receiver_hint", own), ("no_subject", "Milk"), ("mail_content_hint", text) })
        {
            // There the keyboard goes away after each field.
            if (device == "phone") game.Click(LocaProvider.Localize(field));
            game.Stage.Type(line);
            // Return leads on to the next field; after the text there is none, so it is not
            // pressed.
            if (line != text) game.Press(Key.Return);
        }
        // The reply is left empty and the inbox is closed and opened again. The first letter has
        // to outlive both.
        game.Run(new OpenMailCommand(MailScreenMode.Reply, Road.Model.Messages.GetMessageFromIndex(0)!.ID));
        game.Run(new OpenTownCommand());
        game.Run(new OpenInboxCommand { ForceInbox = true });
        game.Run(new OpenMailCommand(MailScreenMode.Create));
        Assert.All((string[])[own, "Milk", text], line => Assert.Contains(line, game.Stage.Texts));

        game.Click(LocaProvider.Localize("mail_send"));
        // Opened once more after sending, the form must be without the old text, or the same
        // letter could go out again.
        game.Run(new OpenMailCommand(MailScreenMode.Create));
        Assert.DoesNotContain(text, game.Stage.Texts);
        game.Arrange(hero => Assert.Single(hero.Letters, letter => (letter.Subject, letter.Text) == ("Milk", text)));
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Tab, Key.Return)]
    public void After_celebrations_a_letter_goes_on_where_it_was_interrupted_though_Tab_has_led_to_it(params Key[] wayOn)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenInboxCommand());
        game.Press(Key.Tab);
        game.Run(new OpenMailCommand(MailScreenMode.Create, "Thekla Tinpot"));
        game.Press(Key.Return);
        game.Stage.Type("The soup ready.");
        // Six steps to the left put the cursor before "ready.", so that "is " typed at the end
        // makes "The soup is ready." This works only if focus, text and cursor all outlive both
        // celebrations.
        for (int i = 0; i < "ready.".Length; i++) game.Press(Key.Left);
        game.Arrange(hero => hero.Level++);
        game.Run(new OpenRewardCommand([1, 4, 20]));
        foreach (var celebration in (ScreenType[])[ScreenType.LevelUp, ScreenType.Reward])
        {
            game.WaitFor(() => Road.Top == celebration);
            game.Wait(1);
            foreach (var key in wayOn) game.Press(key);
        }
        game.Stage.Type("is ");
        Assert.Contains("The soup is ready.", game.Stage.Texts);
    }
}
