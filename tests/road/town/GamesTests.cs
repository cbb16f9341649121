/*
 * Plays dice, cups, the wheel and the guard's shift on a simulated stage, and compares what the
 * screens show with the model and with the requests in the log. Each test makes its own game with
 * Road.WithHero, changes the hero through Arrange where it needs a certain state, and then opens
 * the screen by a command. Time passes only as the test lets it, by Advance, Wait or WaitFor.
 * Outage cuts, loses, delays or rewrites the traffic, and Sent tells whether a click has reached
 * for the world or has merely changed the picture.
 */
using System.Numerics;
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Animations;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.SpecialEventModel;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>Dice, cups, the wheel and the list that leads to them.</summary>
public sealed class GamesTests
{
    /// <summary>
    /// Searches from the root of the scene. The null check is silenced, so a missing component
    /// shows up where the result is first used.
    /// </summary>
    private static T Find<T>(Road game) where T : Component => game.Stage.Loop.Scene.Root.GetBelow<T>()!;

    /// <summary>
    /// Counts over the whole game so far, so a test that is interested in one click has to compare
    /// with an earlier count. The name is matched as a beginning: a longer request name that starts
    /// with it counts too.
    /// </summary>
    private static int Sent(Road game, string request) =>
        game.Stage.LogLines.Count(line => line.Contains($"Send Request: {request}", StringComparison.Ordinal));

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Dice_are_thrown_kept_and_thrown_again_and_Return_only_skips(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenDiceGameCommand());
        var (tavern, board) = (Road.Model.Tavern, Find<DiceGameComponent>(game));
        var dice = board.Node.GetAllBelow<DiceGameDiceComponent>().ToArray();
        game.Click("Throw");
        // The Returns may cut the rolling short, but they must not throw again: one RollDice is in
        // the log afterwards.
        for (int press = 0; press < 3; press++) game.Press(Key.Return);
        game.Stage.Advance(0.2);
        Assert.Equal((false, 1), (board.IsPlaying, Sent(game, "RollDice")));
        // ShownFace counts from 0 and the tavern from 1, hence the added one. Both sides are
        // sorted, because the dice need not lie in the order in which the world names them.
        Assert.Equal(tavern.DiceStatusFirstRoll.Order(), dice.Select(die => die.ShownFace + 1L).Order());

        // Die 1 is clicked twice, which keeps it and gives it back. Dice 0 and 2 stay kept, so
        // three of the five are left for "Reroll 3 dice".
        foreach (int die in (int[])[0, 1, 2, 1])
        {
            game.Click(dice[die].Rect.WorldCenter);
            game.Stage.Advance(0.3);
        }
        Assert.Equal(new[] { dice[0].ShownFace, dice[2].ShownFace }.Order(), board.GetKeptResults().Order());
        game.Click("Reroll 3 dice");
        game.Stage.Advance(8);
        Assert.Equal(tavern.DiceStatusSecondRoll.Order(), dice.Select(die => die.ShownFace + 1L).Order());
        Assert.Equal(2, board.KeepCount);
    }

    [Fact]
    public void Who_wants_to_skip_the_wheel_when_it_has_just_stopped_pays_for_no_turn()
    {
        using var game = Road.WithHero();
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        game.Click("Spin for free");
        // Returns at the moment the wheel stands still, so the click below is one that was meant
        // to skip. It must not send a second request, while the same click a second later does.
        game.WaitFor(() => !Find<WheelSpinner>(game).IsSpinning);
        Spot button = Find<WheelScreen>(game).Node.GetAllBelow<MainButton>().Single(button => button.Price.IsDear);
        game.Click(button);
        Assert.Equal(1, Sent(game, "WheelOfFortune"));
        game.Wait(1);
        game.Click(button);
        Assert.Equal(2, Sent(game, "WheelOfFortune"));
    }

    [Fact]
    public void A_winning_second_throw_names_its_amount_and_pays_it_when_it_is_taken()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Stored dice count from 1, so a 6 is face 5 on the screen. The four sixes are kept and
        // the single 1 is thrown again, which leaves at least four of a kind whatever falls.
        game.Arrange(hero => ((long[])[6, 6, 6, 6, 1]).CopyTo(hero.Dice, 0));
        game.Run(new OpenDiceGameCommand());
        long hourglasses = Road.Model.Ressources.HourGlassCount;
        foreach (var die in Find<DiceGameComponent>(game).Node.GetAllBelow<DiceGameDiceComponent>().Where(die => die.ShownFace == 5).ToArray())
            game.Click(die.Rect.WorldCenter);
        game.Click("Reroll 1 die");
        game.Stage.Advance(8);

        // Read before the prize is taken, because the purse is compared with it afterwards.
        long amount = Road.Model.Tavern.DiceRewardAmount;
        // U+FFFC is the character that stands for an embedded object in a text. Without it and the
        // blanks, the label must be the bare number.
        Assert.Contains(game.Stage.Texts, text => text.Trim('\uFFFC', ' ') == $"{amount}");
        // The second throw alone pays nothing: the hourglasses come with "Take prize".
        Assert.Equal(hourglasses, Road.Model.Ressources.HourGlassCount);
        game.Click("Take prize");
        Assert.Equal(hourglasses + amount, Road.Model.Ressources.HourGlassCount);
    }

    [Fact]
    public void A_throw_that_has_won_is_still_to_be_taken_after_a_new_level()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => ((long[])[3, 3, 3, 3, 1]).CopyTo(hero.Dice, 0));
        // Raised after the dice have been laid, so the throw dates from the old level while the
        // prize is taken at the new one. What is paid must match the amount that the model names
        // after the change.
        game.Arrange(hero => hero.Level++);
        game.Run(new OpenDiceGameCommand());
        var (wood, amount) = (Road.Model.Ressources.Wood, Road.Model.Tavern.DiceRewardAmount);
        game.Click("Take prize");
        Assert.Equal(wood + amount, Road.Model.Ressources.Wood);
    }

    [Fact]
    public void An_epic_prize_waits_until_the_backpack_has_room_for_it()
    {
        using var game = Road.WithHero(HeroStart.Grown, new(2026, 6, 29, 12, 0, 0, TimeSpan.Zero));
        // Three ones win the epic prize on this day. The loop then adds potions until HasRoom is
        // false, so that the prize finds no place.
        game.Arrange(hero =>
        {
            ((long[])[1, 1, 1, 2, 3]).CopyTo(hero.Dice, 0);
            while (hero.HasRoom) hero.TryAddItem(Trinkets.Potion(kind: 1, hero.Level));
        });
        game.Run(new OpenDiceGameCommand());
        // Gathers the words on those buttons of the screen that give a reason why they cannot be
        // used, with the picture character and blanks trimmed off.
        string[] hindered = [.. Find<DiceGameScreen>(game).Node.GetAllBelow<WordButton>().Where(button => button.Hindrance.Length > 0)
            .SelectMany(button => button.Node.GetAllBelow<TextBlock>()).Select(words => words.Letters.Trim('\uFFFC', ' '))];
        Assert.Equal(["Take prize", "Reroll 5 dice"], hindered);
        // Goes past the hindered buttons and sends the request itself, so that the refusal comes
        // from the reply and not from the screen.
        game.Run(new HarnockAndZindle.Network.Requests.RollDiceRequest(Road.Model.Tavern.DiceStatusFirstRoll));
        Assert.Contains("The backpack is full", game.Stage.Texts);

        // Frees a single place, which is enough: the prize then lies first in the backpack.
        game.Arrange(hero => hero.Stored(3).Clear());
        game.Run(new OpenDiceGameCommand());
        game.Click("Take prize");
        Assert.True(Road.Model.Players.Own.OwnInventory.Backpack[0].IsEpic);
    }

    [Fact]
    public void An_epic_prize_that_is_taken_after_its_day_is_no_gold()
    {
        // Five minutes before midnight. The 600 seconds below lead to 00:05 on the next day, when
        // the event is over but the prize won in it still lies on the table.
        using var game = Road.WithHero(HeroStart.Grown, new(2026, 6, 30, 23, 55, 0, TimeSpan.Zero));
        game.Arrange(hero => ((long[])[1, 1, 1, 2, 3]).CopyTo(hero.Dice, 0));
        game.Run(new OpenDiceGameCommand());
        foreach (var die in Find<DiceGameComponent>(game).Node.GetAllBelow<DiceGameDiceComponent>().Where(die => die.ShownFace == 0).ToArray())
            game.Click(die.Rect.WorldCenter);
        game.Click("Reroll 2 dice");
        game.Stage.Advance(8);
        game.Wait(600);
        // Fetches the news of the new day, without which the check of the flag would read
        // yesterday's state.
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        Assert.False(Road.Model.Tavern.SpecialSub.HasFlag(SpecialSubEvent.EpicGamble));
        game.Click("Take prize");
        string[] rising = [.. game.Stage.Loop.Scene.Root.GetAllBelow<FloatingText>().Select(text => text.Text.Letters)];
        // A prize wrongly paid as a sliver of gold would rise as a number with "0.0" in it.
        Assert.DoesNotContain(rising, text => text.Contains("0.0", StringComparison.Ordinal));
    }

    /// <summary>
    /// The columns are the dice on the table, the button whose answer is lost, and the button
    /// expected afterwards. A lost "Throw" has still been rolled by the world, so "Reroll 5 dice"
    /// comes next. A lost reroll or prize ends the round, so "Throw" does. An empty second column
    /// loses the answer to a poll instead, and the dice stay as they were.
    /// </summary>
    [Theory]
    [InlineData(new long[0], "Throw", "Reroll 5 dice")]
    [InlineData(new long[] { 6, 6, 6, 6, 1 }, "Reroll 5 dice", "Throw")]
    [InlineData(new long[] { 6, 6, 6, 6, 1 }, "Take prize", "Throw")]
    [InlineData(new long[] { 6, 6, 6, 6, 1 }, "", "Reroll 5 dice")]
    public void After_a_lost_answer_the_next_click_shows_what_lies_on_the_table(long[] dice, string lost, string next)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // An empty array copies nothing and leaves the hero's dice as they are.
        game.Arrange(hero => dice.CopyTo(hero.Dice, 0));
        game.Run(new OpenDiceGameCommand());
        game.Outage.Loses = lost.Length > 0 ? "RollDice" : "Poll";
        if (lost.Length > 0) game.Click(lost);
        else game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        game.Outage.Mend();
        // Counted after the loss, so the lost request is already in the number.
        int rolls = Sent(game, "RollDice");
        // The first click may only bring the table up to date: the right label appears and no
        // RollDice is sent. The click on that label then sends exactly one.
        game.Click(Find<DiceGameScreen>(game).Node.GetAllBelow<MainButton>().Last());
        Assert.Contains(game.Stage.Texts, text => text.StartsWith(next, StringComparison.Ordinal));
        Assert.Equal(rolls, Sent(game, "RollDice"));
        game.Click(next);
        Assert.Equal(rolls + 1, Sent(game, "RollDice"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_shift_that_ends_without_a_connection_is_paid_when_it_is_back(bool isAboutToLeave)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new HarnockAndZindle.Network.Requests.PlayerWorkStartRequest(1));
        game.Run(new OpenCityGuardCommand());
        Assert.Equal(ScreenType.Work, Road.Screen);
        // Opens the question while the shift is still running. It is answered with "Yes" below,
        // when the hour is over and the connection gone.
        if (isAboutToLeave) game.Click("Leave the post");
        game.Outage.IsCut = true;
        game.Wait(3600);
        if (isAboutToLeave) game.Click("Yes");
        game.Stage.Advance(10);
        // In ten seconds without a connection the client has to try at least once, but may not
        // flood the world: six attempts are the limit.
        Assert.InRange(Sent(game, "PlayerWorkFinished") + Sent(game, "AccountLogin"), 1, 6);
        game.Outage.IsCut = false;
        game.WaitFor(() => Road.Model.GameStateMachine.WorkFinished);
    }

    [Fact]
    public void A_shift_ends_when_the_guard_has_said_though_the_clocks_change_and_one_has_thought_it_over()
    {
        // On this night London goes from 01:00 to 02:00 at 01:00 UTC. An hour's shift from 00:20
        // ends at 01:20 UTC, which the clock shows as 02:20. After 900 seconds of thinking it
        // starts at 00:35 and ends at 02:35. Adding an hour to the local time would give 01:20,
        // which that night does not have.
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 3, 29, 0, 20, 0, TimeSpan.Zero), zone: 0);
        game.Stage.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/London");
        game.Run(new OpenCityGuardCommand());
        Assert.Contains("02:20", game.Stage.Texts);
        game.Wait(900);
        Assert.Contains("02:35", game.Stage.Texts);
        game.Pay();
        Assert.Equal(ScreenType.Work, Road.Top);
        Assert.Contains(game.Stage.Texts, text => text.EndsWith("until 02:35", StringComparison.Ordinal));
    }

    [Fact]
    public void Who_comes_back_to_his_post_before_the_wages_are_there_asks_for_them_once()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new HarnockAndZindle.Network.Requests.PlayerWorkStartRequest(1));
        game.Run(new OpenTownCommand());
        game.Wait(3600);
        // The reply takes 0.7 seconds and the second visit begins after 0.4, so the first request
        // is still under way when the hero returns.
        game.Outage.DelaySeconds = 0.7;
        for (int visit = 0; visit < 2; visit++)
        {
            new OpenCityGuardCommand().Execute();
            game.Stage.Advance(0.3);
            if (visit == 0) new OpenTownCommand().Execute();
            game.Stage.Advance(0.1);
        }
        game.WaitFor(() => Road.Model.GameStateMachine.WorkFinished);
        game.Stage.Advance(3);
        // Both visits found the shift over, yet the wages were asked for once.
        Assert.Equal((ScreenType.Work, 1), (Road.Top, Sent(game, "PlayerWorkFinished")));
    }

    [Fact]
    public void The_cups_are_shuffled_to_the_end_and_the_ball_lies_where_the_world_has_decided()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Run(new OpenShellGameCommand(forceShellGamer: true));
        var table = game.Stage.Loop.Scene.Root.GetBelow<AnimationController>()!;
        // The first view serves as the cup that is picked in all four rounds, the last one is the
        // ball.
        var (chosen, ball) = (table.AnimationViews[0], table.AnimationViews[^1]);
        for (int round = 0; round < 4; round++)
        {
            // Taken before the bet, so more coins at the end mean a win beyond the stake.
            long before = Road.Model.Ressources.Coins;
            EventBus.Instance!.OnSetShellGamerBet(1, 0);
            game.Click(LocaProvider.Localize("place_bet"));
            // The cup can be clicked only when the shuffling is over, for which twelve seconds are
            // allowed.
            game.WaitFor(() => chosen.Node.Get<Button>()!.Interactable, seconds: 12);
            game.Click(chosen);
            game.Wait(1);
            Assert.True(ball.Shown);
            // Compares two truths: the ball lies under the chosen cup exactly when the purse has
            // grown. This checks lost rounds as well as won ones.
            Assert.Equal(Road.Model.Ressources.Coins > before, ball.Rect.LocalPosition.X == chosen.Rect.LocalPosition.X);
            game.Click(LocaProvider.Localize("reset_gamble"));
        }
    }

    [Theory]
    [InlineData(0, "These smell odd")]
    [InlineData(10, "Watch the ball")]
    public void Only_customers_of_the_dealer_may_bet_mushrooms(int bought, string answer)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.MushroomsBought = bought);
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Run(new OpenShellGameCommand(forceShellGamer: true));
        var slider = Find<ShellGamerScreen>(game).Node.GetAllBelow<AmountSlider>().Last();
        game.Click(slider);
        game.Click("Place the bet");
        Assert.Contains(answer, game.Stage.Texts);
        // A refused bet leaves the slider usable and holds nothing back. An accepted one locks the
        // slider and postpones the news about the resources while the ball is in play.
        Assert.Equal((bought == 0, bought > 0), (slider.Interactable, Road.Model.PostponedResponses.IsPostponed("resources")));
    }

    /// <summary>
    /// On the phone 40 degrees in either direction start one turn and 15 are too few. On the
    /// desktop the same drag does nothing.
    /// </summary>
    [Theory]
    [InlineData("phone", 40, 1)]
    [InlineData("phone", -40, 1)]
    [InlineData("phone", 15, 0)]
    [InlineData("desktop", 40, 0)]
    public void Upright_a_finger_turns_the_wheel(string device, float degrees, int turns)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        var wheel = Find<WheelSpinner>(game);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        // Turns 300 units of the wheel's own measure into a distance in the world, so the drag
        // fits the wheel at whatever scale the device shows it.
        var (hub, radius) = (wheel.Rect.WorldCenter, Vector2.Distance(wheel.Rect.WorldCenter, wheel.Rect.LocalToWorld(new(300, 0))));
        // Both ends lie on one circle around the hub. For 40 degrees the finger goes from (r, 0)
        // to about (0.77r, 0.64r).
        game.Stage.Drag(hub + new Vector2(radius, 0), hub + radius * new Vector2(cos, sin));
        game.Stage.Settle();
        Assert.Equal((turns, turns > 0), (Sent(game, "WheelOfFortune"), wheel.IsSpinning));
        game.Stage.Advance(12);
        Assert.Equal((turns, false), (Road.Model.Wheel.LuckyTurnsToday, wheel.IsSpinning));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_mushroom_for_the_wheel_goes_at_the_click_and_comes_back_when_the_turn_is_refused(bool isRefused)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The next free turn is an hour away and there are nine lucky coins, which leaves a
        // mushroom as the price of the turn.
        game.Arrange(hero => (hero.LuckyNextFreeTurn, hero.Row("resources", 0)[(int)Resource.LuckyCoins]) = (hero.LastSeen + 3600, 9));
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // Set after the screen has opened and taken back after the payment, so that the refusal
        // meets only what is sent in between.
        if (isRefused) game.Outage.Rewrites = _ => "Error:no more turns today";
        game.Pay();
        game.Outage.Rewrites = null;
        // A refused turn must give back the mushroom that was taken off at the click.
        Assert.Equal(mushrooms - (isRefused ? 0 : 1), Road.Model.Ressources.Mushrooms);
        Assert.Contains(isRefused ? "The wheel rests until tomorrow" : "Skip", game.Stage.Texts);
    }

    [Fact]
    public void A_turn_of_the_wheel_that_wins_its_own_mushroom_leaves_the_purse_as_it_was()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => (hero.LuckyNextFreeTurn, hero.Row("resources", 0)[(int)Resource.LuckyCoins]) = (hero.LastSeen + 3600, 9));
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // Removes the messages that begin with "resources" from the reply, whose parts are joined
        // by "&". The client is then told of no change in the purse, and must put back the
        // mushroom it took off at the click, although the turn itself goes on.
        game.Outage.Rewrites = reply =>
            string.Join('&', reply.Split('&').Where(message => !message.StartsWith("resources", StringComparison.Ordinal)));
        game.Pay();
        Assert.Equal(mushrooms, Road.Model.Ressources.Mushrooms);
        Assert.Contains("Skip", game.Stage.Texts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_turn_that_had_to_be_asked_for_twice_is_paid_once_and_the_purse_knows(bool hasReachedTheWorld)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => (hero.LuckyNextFreeTurn, hero.Row("resources", 0)[(int)Resource.LuckyCoins]) = (hero.LastSeen + 3600, 9));
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        (game.Outage.IsCut, game.Outage.Loses) = (!hasReachedTheWorld, "WheelOfFortune");
        // With the connection cut, this request does not reach the world. Otherwise the world has
        // done the turn and its answer is lost. Either way the client must ask again, and the two
        // payments together may cost one mushroom.
        game.Pay();
        game.Outage.Mend();
        game.Pay();
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);
    }

    [Theory]
    [InlineData("Throw the dice", ScreenType.DiceGame)]
    [InlineData("Look after the band", ScreenType.IdleGame)]
    [InlineData("Feed the pets", ScreenType.Pets)]
    [InlineData("Lure a hero", ScreenType.PvPPrefightDialog)]
    [InlineData("Empty the time machine", ScreenType.Underworld)]
    [InlineData("Fight with the guild's pet", ScreenType.GuildInfo)]
    [InlineData("Open today's door", ScreenType.Calendar)]
    public void A_thing_to_do_leads_to_where_it_is_done(string title, ScreenType place)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.Idle.Money = 1e30);
        game.Run(new OpenTownCommand(openTodo: true));
        var row = game.Stage.Find(title).GetAbove<TodoScreenEntry>()!;
        // The entry is unticked and moved by hand, and a frame is run so that the click finds it
        // at its new place.
        row.Checked = false;
        row.Node.ToBack();
        game.Stage.Frame();
        game.Click(title);
        game.Stage.Advance(1);
        Assert.Equal(place, Road.Top);
        // The guild screen has more than one view, so its type alone would not show that the entry
        // has led to the pet.
        if (place == ScreenType.GuildInfo) Assert.NotNull(Find<GuildPetTabView>(game));
    }
}
