/*
 * Tests what keys, clicks and the pointer do when screens and dialogs change under the player's
 * hands. Most of the tests press Return too early or too often and then check that nothing was
 * paid, answered or left by it, and often that a deliberate answer still works afterwards. Each
 * test builds its own game, since they need different heroes and devices, and disposes of it at
 * the end. The outcome is read from the top screen together with balances in the model.
 */
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.Road.Tests;

public sealed class ControlTests
{
    [Fact]
    public void A_web_page_shows_painted_pointers_while_the_player_wants_them()
    {
        using var game = Road.WithHero(device: "web");
        game.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        // The label and its switch share a parent, so the way to the switch leads up from the text
        // and down again.
        var wish = game.Stage.Find("Painted mouse pointer").Parent!.GetBelow<Switch>()!;
        // Two clicks take the switch through both its states, whichever it starts in. The shape
        // must be a hand each time, but a picture belongs to it only while the switch is on.
        for (int i = 0; i < 2; i++)
        {
            game.Click(wish);
            game.Stage.PointAt("Account");
            var cursor = game.Stage.Loop.Window.Cursor;
            Assert.Equal((CursorShape.Hand, wish.IsOn), (cursor.Shape, cursor.Picture != null));
        }
    }

    [Fact]
    public void The_second_of_two_quick_Returns_pays_for_nothing_that_the_first_has_brought()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var own = Road.Model.Ressources;
        // Taken before the first key, so that later comparisons show any payment.
        var (mushrooms, hourglasses) = (own.Mushrooms, own.HourGlassCount);
        game.Run(new OpenQuestGiverCommand());
        game.Wait(1);
        PressTwice();
        // The first Return has led to the adventure; the second must not have spent an hourglass
        // to skip it.
        Assert.Equal((ScreenType.Adventure, hourglasses), (Road.Top, own.HourGlassCount));
        game.Wait(0.5);
        // After half a second the player has had time to look, and the same two presses must now
        // lead on.
        PressTwice();
        Assert.NotEqual(ScreenType.Adventure, Road.Top);

        // Nor does it use up the fight that is free.
        foreach (int wait in (int[])[0, 3600])
        {
            // With 0 the free fight is ready, with 3600 it still lies ahead and would cost a
            // mushroom. In both cases two quick presses may get as far as the dialog before the
            // fight but not through it.
            game.Arrange((hero, realm) => hero.PvpNextFreeFight = realm.Now + wait);
            game.Run(new OpenArenaCommand(ScreenType.Arena));
            game.Wait(1);
            game.Press(Key.Right);
            PressTwice();
            Assert.Equal((ScreenType.PvPPrefightDialog, mushrooms), (Road.Top, own.Mushrooms));
            game.Pay();
            Assert.Equal(ScreenType.Fight, Road.Top);
        }

        void PressTwice()
        {
            for (int press = 0; press < 2; press++) game.Press(Key.Return);
        }
    }

    [Fact]
    public void Whoever_goes_from_one_fight_in_the_arena_to_the_next_with_the_keys_pays_a_mushroom_only_after_a_look()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // The presses are 0.6 seconds apart, so they do lead through dialogs and fights until the
        // free try is used up. From then on the remaining ones must stop at the dialog that asks
        // for a mushroom.
        for (int press = 0; press < 15; press++)
        {
            if (Road.Top == ScreenType.Arena) game.Stage.Press(Key.Right);
            game.Stage.Press(Key.Return);
            game.Stage.Advance(0.6);
        }
        Assert.Equal((ScreenType.PvPPrefightDialog, false, mushrooms), (Road.Top, Road.Model.Arena.HasFreeTry, Road.Model.Ressources.Mushrooms));
        game.Pay();
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    [Fact]
    public void The_second_of_two_quick_Returns_does_not_agree_to_a_price_in_gold()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.Mount = 1);
        game.Run(new OpenStableCommand(forceStable: true));
        game.Wait(1);
        game.Press(Key.Right);
        for (int press = 0; press < 2; press++) game.Press(Key.Return);
        // The dialog is open and the mount is still 1, so the second Return opened nothing further
        // and bought nothing; paying on purpose then brings mount 2.
        Assert.Equal((ScreenType.Dialog, 1), (Road.Top, Road.Model.Players.Own.Mount));
        game.Pay();
        Assert.Equal(2, Road.Model.Players.Own.Mount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]    // a click has chosen it, and the keys only answer the celebration
    public void Return_does_not_press_what_was_chosen_before_a_celebration_over_a_new_screen(bool isClicked)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var focus = game.Stage.Loop.Focus;
        game.Run(new OpenArenaCommand());
        // Both ways lead to the stables. Without the click, Tab first goes round until a button of
        // the navigation is selected, so that there is an old choice which Return could press by
        // mistake.
        if (isClicked) game.Stage.Click("Stables");
        else
        {
            while (focus.Selected?.Node.GetAbove<NavigationButton>() == null) game.Stage.Press(Key.Tab);
            new OpenStableCommand().Execute();
        }
        new OpenPlayerLevelUpCommand().Execute();
        game.Stage.Advance(1);
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        game.Stage.Press(Key.Tab);
        game.Stage.Press(Key.Return);
        game.Stage.Advance(1);
        // The celebration is gone and the screen below is on top again with nothing selected, so a
        // further Return has no old button to press.
        Assert.Equal((Road.Screen, null), (Road.Top, focus.Selected));
    }

    [Fact]
    public void Whoever_hammers_on_Return_pays_for_nothing_that_comes_up_meanwhile()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var own = Road.Model.Ressources;
        var (mushrooms, hourglasses) = (own.Mushrooms, own.HourGlassCount);
        foreach (var way in (AUIAction[])[new OpenTavernCommand(forceOpenTavern: true), new OpenDungeonsOverviewCommand()])
        {
            game.Run(way);
            // Each line break is a Return, sixty in a row without a pause, whatever screens and
            // dialogs appear in between.
            game.Stage.WriteOn(new string('\n', 60));
            Assert.Equal((mushrooms, hourglasses), (own.Mushrooms, own.HourGlassCount));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_somebody_goes_on_writing_neither_answers_a_dialog_that_comes_up_nor_leads_anywhere(bool isLetter)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand());
        game.Stage.Advance(0.5);
        // The writer sits either in the large field of a letter or in the line of the chat.
        if (isLetter)
        {
            game.Run(new OpenMailCommand(MailScreenMode.Create));
            game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<VantorInputField>().Single(field => field.IsMultiLine));
        }
        else game.Press(Key.Space);
        game.Stage.Advance(0.5);
        game.Stage.WriteOn("we meet at the ");
        var (screen, isAnswered) = (Road.Screen, false);
        // Both answers set the same flag, so it stays false only if the dialog was neither
        // accepted nor cancelled.
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "ok", ContentTextID = "ok", OKAction = () => isAnswered = true, CancelAction = () => isAnswered = true
        }, PopupType.Automatic).Execute();
        // The tab and the two line breaks are the keys that could move to a button of the dialog
        // and press it.
        game.Stage.WriteOn("tavern\tat eight\nand bring the ogre\n");
        Assert.Equal((screen, ScreenType.Dialog, false), (Road.Screen, Road.Top, isAnswered));

        // Then he looks up.
        game.Stage.Advance(1);
        game.Press(Key.Return);
        Assert.Equal((screen, true), (Road.Top, isAnswered));
        // The chat has to be opened again with Space, while the field of the letter takes up the
        // writing by itself.
        if (!isLetter) game.Press(Key.Space);
        game.Stage.Advance(0.5);
        game.Stage.WriteOn("mill");
        string line = VantorInputField.ActiveInputField!.Value;
        // Only the beginning and the end are checked; what becomes of the words written under the
        // dialog is left open.
        Assert.Equal((true, true), (line.StartsWith("we meet at the ", StringComparison.Ordinal), line.EndsWith("mill", StringComparison.Ordinal)));
    }

    [Fact]
    public void Whoever_goes_on_pressing_Return_gets_past_a_dialog_that_came_while_he_wrote()
    {
        using var game = Road.WithHero();
        game.CloseDialogs();
        game.Press(Key.Space);
        game.Stage.WriteOn("we meet");
        new OpenDialogAction("ok", "ok", PopupType.Automatic).Execute();
        // Four presses, half a second apart, must be enough to be rid of both the line and the
        // dialog.
        for (int press = 0; press < 4; press++)
        {
            game.Stage.Press(Key.Return);
            game.Stage.Advance(0.5);
        }
        Assert.Equal(Road.Screen, Road.Top);
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_speed_of_a_fight_goes_round_with_each_press(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<OpponentComponent>()[1].Node.GetBelow<MainButton>()!);
        // The game asks a question before the fight only in some cases, so it is answered just
        // when it is there.
        if (ScreenManager.Instance!.CurrentDialog is { } question) game.Click(question.Node.GetBelow<MainButton>()!);
        // The button shows the speed before the press and the model holds the one after it: "x1"
        // leads to 3, "x2" to 6, and "x4" back to 1.5.
        foreach (var (shown, speed) in (ReadOnlySpan<(string, float)>)[("x1", 3), ("x2", 6), ("x4", 1.5f)])
        {
            game.Stage.Click(game.Stage.Find(shown));
            Assert.Equal(speed, Road.Model.Settings.FightSpeed);
        }
    }
}
