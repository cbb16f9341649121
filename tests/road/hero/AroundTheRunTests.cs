/*
 * Plays the way into a run through the legendary dungeon, its choices, deaths and rewards, and the
 * way out again. AtPortal makes a Road, prepares the run on the server and then enters by
 * StartDungeonCommand, so the client picks its screen from what the server says. AtChoice goes on
 * from there, pressing a key until a death or the things of a boss are on top, and if asked on to
 * the gems. FailTwice puts a deed through a cut line and a refusal before it lets it succeed, and
 * the tests then compare prices and progress to see that it counted once.
 */
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.World.Legendary;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>Every request of the screens around a run is first cut off and then refused, and the player must be able to go on by clicks.</summary>
public sealed class AroundTheRunTests
{
    /// <summary>
    /// Asks the model anew at each use. Whoever needs a value from before a deed has to keep it in
    /// a local, as the tests do with mushrooms and coins.
    /// </summary>
    private static Dungeons Run => Road.Model.Dungeons;
    private static long Mushrooms => Road.Model.Ressources.Mushrooms;

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_dear_gate_asks_first_and_opens_the_map_only_with_a_run(string device)
    {
        // Gains the difference, so the hero has exactly 650 whatever he had: with 50 he gains 600,
        // with 700 he loses 50. That is the price of the gate, since nothing is left afterwards.
        using var game = AtPortal((hero, _) => hero.Gain(Resource.Mushrooms, 650 - hero[Resource.Mushrooms]), device);
        game.Click("Enter");
        // The phone shows one way at a time, so the dear one has to be brought up first.
        if (device == "phone") game.Click("Absurd");
        var gate = Shown<MainButton>(button => !button.Price.IsFree);
        // Clicks too many, where "Enter" was, choose nothing.
        for (int click = 0; click < 4; click++)
        {
            game.Click(gate);
            game.Stage.Advance(0.8);
        }
        // Four clicks 0.8 seconds apart must not even bring the button to its question, or the
        // next click would pay.
        Assert.Equal((ScreenType.DotModeSelect, false), (Road.Top, gate.IsAsking));
        // Only after a pause without clicks does the gate take one, and ClickTwice insists that
        // its first click makes it ask.
        game.Wait(2);
        FailTwice(game, ScreenType.DotModeSelect, () => ClickTwice(game, gate));
        // The gate was paid for three times by the player, and the mushrooms went from 650 to 0
        // only once.
        Assert.Equal((true, 0), (Run.IsUltimate, Mushrooms));
        Assert.Equal((ScreenType.DotOverview, ScreenType.Info), (Road.Screen, Road.Top));

        // Escape closes just the explanation, and "Enter" is then pressed on the map below it.
        game.Press(Key.Escape);
        game.Click("Enter");
        Assert.Equal(ScreenType.DungeonDoors, Road.Top);
    }

    [Fact]
    public void The_dead_drink_until_they_may_go_in_and_are_warned_when_it_is_little()
    {
        // He died a moment ago, so no life has come back by waiting and the flask is the only way
        // in.
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 4).Die(realm, hoursAgo: 0));
        long before = Mushrooms;
        Assert.Contains("You need 20% of your life to go in again.", game.Stage.Texts);
        // The button is found by its text ID, because its caption is not what is tested here. The
        // price of 10 below shows that the two failed tries cost nothing.
        FailTwice(game, ScreenType.DungeonContinue, () => game.Click(Shown<WoodButton>(button => button.TextID == "dot_refill")));
        Assert.Equal(before - 10, Mushrooms);

        // Two clicks make one deed. After a failure the player must be back at the first of them,
        // or the next round finds no such button.
        FailTwice(game, ScreenType.DungeonContinue, () =>
        {
            // The run was started with room 4 and the button names the fifth, so it counts the
            // room that comes next.
            game.Click("Continue in room 5/100");
            game.Click("Continue");
        });
        Assert.Equal(ScreenType.DungeonDoors, Road.Top);
        // Life is a share of 1. One drink brings him just over the 20 percent that are asked for,
        // and not to full life.
        Assert.InRange(Run.HealthPercent, 0.2, 0.21);
    }

    [Fact]
    public void A_full_flask_leads_straight_back_in()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 4).Die(realm, hoursAgo: 12));
        long before = Mushrooms;
        // The full refill needs no further click: the deed that succeeds ends at the doors, with
        // 24 mushrooms less and life at 1.
        FailTwice(game, ScreenType.DungeonContinue, () => game.Click(Shown<WoodButton>(button => button.TextID == "dot_refill_full")));
        Assert.Equal((ScreenType.DungeonDoors, before - 24, 1), (Road.Top, Mushrooms, Run.HealthPercent));
    }

    [Fact]
    public void What_a_boss_leaves_is_sold_and_taken_and_his_gem_opens_the_next_floor()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 74).PutInRoom(realm, DungeonStep.Boss, number: 75));
        game.WaitFor(() => game.Stage.Texts.Any(text => text.EndsWith("Fight", StringComparison.Ordinal)));
        PressUntil(game, ScreenType.DotMultiReward);
        // Asks for the cards by their index and keeps their buttons in that order, so sales[0]
        // belongs to the first reward whatever the order in the scene is.
        var sales = Run.PendingItemRewards.Select((_, i) => Shown<DotMultiRewardEntry>(card => card.CardIndex == i).PartButton).ToArray();
        game.Click(sales[1]);
        game.Click(sales[0]);
        // Only the button clicked last may ask. The click on the first has taken the question back
        // from the second.
        Assert.Equal([true, false, false], sales.Select(sale => sale.IsAsking));
        // Moves the question away from the first button again. Otherwise the first click of
        // ClickTwice would meet a button that is asking already.
        game.Click(sales[2]);

        long coins = Road.Model.Ressources.Coins;
        FailTwice(game, ScreenType.DotMultiReward, () => ClickTwice(game, sales[0]));
        Assert.True(Road.Model.Ressources.Coins > coins);
        // One thing is sold after three tries, and the other two are still there for "Take all".
        Assert.Equal([true, false, false], Run.PendingItemRewards.Select(reward => reward.Handled));
        FailTwice(game, ScreenType.DotMultiReward, () => game.Click("Take all"));
        Assert.True(Run.AllItemsCollected);

        game.Stage.Advance(1.2);
        PressUntil(game, ScreenType.DungeonGemOfFateScreen);
        game.Wait(0.2);
        // The gems are explained at the first meeting only, so the button is pressed just when it
        // is there.
        if (game.Stage.Texts.Contains("OK")) game.Click("OK");
        // Whoever goes on pressing Return has not seen them yet.
        for (int press = 0; press < 8; press++)
        {
            game.Stage.Press(Key.Return);
            game.Stage.Advance(0.3);
        }
        Assert.Equal(ScreenType.DungeonGemOfFateScreen, Road.Top);
        // After a pause the keys and clicks count again, and Right moves the choice from the first
        // gem to the second.
        game.Wait(1.5);
        game.Press(Key.Right);
        // Remembered before the gem is taken, because the offer belongs to the run and may change
        // with the answer.
        var chosen = Run.OfferedGemsOfFate[1].Type;
        FailTwice(game, ScreenType.DungeonGemOfFateScreen, () => game.Click("Take this gem"));
        game.WaitFor(() => Road.Top == ScreenType.DotOverview);
        Assert.Equal(chosen, Run.GemsOfFate[0].Type);
        // Lets the map finish its way before "Enter" is clicked. The boss was in room 75, so the
        // doors are those of room 76.
        game.Stage.Advance(4.5);
        game.Click("Enter");
        Assert.Equal((ScreenType.DungeonDoors, 76), (Road.Top, Run.VisualRoom));
    }

    /// <summary>
    /// The middle card, index 1, is in front at the beginning. A swipe to the left leads to 2 and
    /// one to the right to 0, and 300 leads no further than 100.
    /// </summary>
    [Theory]
    [InlineData(-100, 2)]
    [InlineData(-300, 2)]
    [InlineData(100, 0)]
    public void Upright_a_swipe_leafs_through_what_a_boss_has_left(float way, int card)
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 74).PutInRoom(realm, DungeonStep.Boss, number: 75), "phone");
        PressUntil(game, ScreenType.DotMultiReward);
        game.Stage.Advance(1);
        // The drag is centred on zero: for -100 it runs from 50 to -50, which is to the left.
        game.Stage.Drag(new System.Numerics.Vector2(-way / 2, 0), new System.Numerics.Vector2(way / 2, 0));
        game.Stage.Advance(1);
        Assert.Equal(card, ((DotMultiRewardScreen)ScreenManager.Instance!.CurrentDialog!).CurrentCardIndex);
    }

    [Fact]
    public void Upright_each_swipe_leads_to_the_next_thing_however_long_or_quick_it_is()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 74).PutInRoom(realm, DungeonStep.Boss, number: 75), "phone");
        PressUntil(game, ScreenType.DotMultiReward);
        game.Stage.Advance(1);
        Swipe(300, pause: 1);
        Assert.Equal(0, Card());
        // Nearly three times as long as the swipe before, and still it leads from card 0 to card 1
        // and not to card 2.
        Swipe(-880, pause: 1);
        Assert.Equal(1, Card());
        Swipe(880, pause: 1);
        // The long swipe back has led to card 0. Two swipes only 0.1 seconds apart must both
        // count, so 0 becomes 1 and then 2.
        Swipe(-300, pause: 0.1);
        Swipe(-300, pause: 1);
        Assert.Equal(2, Card());

        void Swipe(float way, double pause)
        {
            game.Stage.Drag(new System.Numerics.Vector2(-way / 2, 0), new System.Numerics.Vector2(way / 2, 0));
            game.Stage.Advance(pause);
        }

        // The cast also guards the test: it throws when something else has come to lie on top.
        static int Card() => ((DotMultiRewardScreen)ScreenManager.Instance!.CurrentDialog!).CurrentCardIndex;
    }

    [Theory]
    [InlineData(ScreenType.DotMultiReward, "desktop")]
    [InlineData(ScreenType.DungeonGemOfFateScreen, "desktop")]
    [InlineData(ScreenType.DungeonGemOfFateScreen, "phone")]
    [InlineData(ScreenType.DungeonDeath, "desktop")]
    public void What_alone_leads_on_comes_back_after_all_that_the_game_has_to_say(ScreenType choice, string device)
    {
        using var game = AtChoice(choice, device);
        // Gains as much as the whole next level asks for, so the level rises however much he had
        // collected before.
        game.Arrange(hero => Growth.GainExp(hero, hero.ExpNext));
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        // Escape puts away the celebration only. The choice beneath must still be there, since
        // nothing else leads on from this room.
        game.Press(Key.Escape);
        Assert.Equal(choice, Road.Top);
        // What was explained at the first gems is known by now.
        Assert.DoesNotContain("OK", game.Stage.Texts);

        // An unsaved hero is asked for an address after that, and the next level covers this form as well.
        PlayerPrefHandling.SetCurrentPlayerBool("unsaved", Road.Model, true);
        // The first level is followed by the form for the address. The second is celebrated over
        // that form, which must come back when the celebration is closed.
        for (int level = 0; level < 2; level++)
        {
            game.Arrange(hero => Growth.GainExp(hero, hero.ExpNext));
            game.Press(Key.Escape);
            Assert.Equal(ScreenType.SaveAccount, Road.Top);
        }
        game.Press(Key.Escape);
        Assert.Equal(choice, Road.Top);
    }

    [Theory]
    [InlineData(ScreenType.DungeonGemOfFateScreen)]
    [InlineData(ScreenType.DungeonDeath)]
    public void What_alone_leads_on_comes_back_after_a_look_at_a_link_in_the_chat(ScreenType choice)
    {
        using var game = AtChoice(choice);
        game.Press(Key.Space);
        var chat = PanelManager.Instance!.ChatPanel;
        // The line is put straight into the panel, so the link does not depend on the server or on
        // another player.
        chat.AddChatLine("12:00 Wanda:§ https://example.test/page");
        game.Stage.Advance(0.5);
        var log = chat.Node.GetBelow<Scroller>()!.Content.Get<Label>()!;
        // The last "example" is the one just added. The second letter is taken so that the point
        // lies within the link and not at its border.
        var letter = log.EdgeOf(log.Letters.LastIndexOf("example", StringComparison.Ordinal) + 1);
        // The letter is measured from the upper left corner of the label, downwards, while the
        // scene counts upwards. Its middle is therefore taken off the upper edge.
        game.Click(log.Rect.LocalToWorld(new(log.Rect.Min.X + letter.Left, log.Rect.Max.Y - letter.MidY)));
        Assert.Equal(ScreenType.Dialog, Road.Top);
        game.Press(Key.Escape);
        Assert.Equal(choice, Road.Top);
    }

    [Theory]
    [InlineData(ScreenType.DotMultiReward)]
    [InlineData(ScreenType.DungeonGemOfFateScreen)]
    public void Whoever_puts_a_choice_off_leaves_its_room_also_when_a_notice_has_waited_for_that(ScreenType choice)
    {
        // Both rows begin at the things of the boss, so that in the second one the notice is
        // already waiting when the gems come up.
        using var game = AtChoice(ScreenType.DotMultiReward);
        game.Run(new OpenMountEndedCommand());
        if (choice == ScreenType.DungeonGemOfFateScreen) GoOnToGems(game);
        Assert.Equal(choice, Road.Top);
        // Escape must lead out to the town, where the notice is shown, and must not show the
        // notice over the room.
        game.Press(Key.Escape);
        Assert.Equal((ScreenType.Town, ScreenType.MountEnded), (Road.Screen, Road.Top));
        game.Press(Key.Escape);
        // The choice was only put off: entering again leads back to the same dialog.
        game.Run(new StartDungeonCommand());
        Assert.Equal(choice, Road.Top);
    }

    [Theory]
    [InlineData(0.8, false)]
    [InlineData(1.3, true)]
    public void The_button_of_the_gems_comes_also_to_whoever_tries_it_now_and_then(double pause, bool byMouse)
    {
        using var game = AtChoice(ScreenType.DungeonGemOfFateScreen);
        // Keeps the place and not the button, so each click goes to the same point whatever the
        // button is doing at that moment.
        var place = Shown<MainButton>(button => button.TextID == "gof_take").Rect.WorldCenter;
        // Tries for about four seconds. With a pause of 1.3 the rounds begin at 0, 1.3, 2.6 and
        // 3.9, so one of four clicks has to be taken.
        for (double seconds = 0; seconds < 4 && Road.Top == ScreenType.DungeonGemOfFateScreen; seconds += pause)
        {
            game.Stage.Advance(pause);
            if (byMouse) game.Stage.Click(place);
            else game.Stage.Press(Key.Return);
        }
        Assert.NotEqual(ScreenType.DungeonGemOfFateScreen, Road.Top);
    }

    [Fact]
    public void The_chest_keeps_its_things_while_the_backpack_is_looked_at_and_leads_to_the_next_run()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, isUltimate: true).FinishRun(realm));
        game.Press(Key.Return);
        // A look at the backpack in between must not cost the player the chest, to which Escape
        // leads back.
        game.Click(Shown<WoodButton>(button => button.TextID == "dot_backpack"));
        game.Press(Key.Escape);
        FailTwice(game, ScreenType.DungeonEnd, () => game.Click("Take"));
        // The deed above took the first thing when it succeeded. These two clicks take the others,
        // and Return then leads to the choice of the next run.
        game.Click("Take");
        game.Click("Take");
        game.Press(Key.Return);
        Assert.Equal((ScreenType.DotModeSelect, true), (Road.Top, Road.Model.Album.HasAnyLegendary));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_chest_goes_on_when_the_answer_to_a_taking_is_lost(bool isUltimate)
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, isUltimate: isUltimate).FinishRun(realm));
        game.Press(Key.Return);
        game.Stage.Advance(2);
        // The name of the thing on show, kept to make sure that it is not offered once more.
        string first = Shown<Ribbon>(_ => true).Text.Text;
        // The world moves the thing into the backpack, but the client does not hear of it and
        // learns it only from the poll below.
        game.Outage.Loses = "PlayerItemMove";
        game.Click("Take");
        game.Outage.Mend();
        if (Road.Top == ScreenType.Dialog) game.Press(Key.Escape);
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        game.Stage.Advance(2);
        // The ultimate run has left more things, so its chest stays open. The other has nothing
        // left after this one and leads on.
        Assert.Equal(isUltimate ? ScreenType.DungeonEnd : ScreenType.DotModeSelect, Road.Top);
        Assert.DoesNotContain(first, game.Stage.Texts);
    }

    [Fact]
    public void What_a_run_has_left_when_it_is_gone_is_handed_out_before_the_next_one()
    {
        // Clearing the numbers takes the run away on the server, while the things that it has left
        // are kept.
        using var game = AtPortal((hero, realm) => hero.StartRun(realm).FinishRun(realm).Legendary.Run.Numbers.Clear());
        Assert.Contains("The old dungeon has closed. This was still lying there.", game.Stage.Texts);
        // The run has no rooms any more, so no count of them may be shown.
        Assert.DoesNotContain("0/0", game.Stage.Texts);
        game.Press(Key.Return);
        game.Click("Take");
        Assert.Equal(ScreenType.DotModeSelect, Road.Top);
    }

    [Fact]
    public void A_dungeon_that_has_opened_anew_forgets_no_run()
    {
        using var game = AtPortal((hero, realm) =>
        {
            // The run is finished in room 30 and then taken away. It must still count as one
            // complete run, although no run is left to go on with.
            var all = hero.StartRun(realm, room: 30).Legendary;
            all.Finish();
            all.Run.Numbers.Clear();
        });
        Assert.Equal((ScreenType.DotModeSelect, DungeonStatus.None, 1), (Road.Top, Run.Status, Run.CompleteRuns));
    }

    [Fact]
    public void Whoever_waits_for_his_life_or_reads_the_map_while_the_dungeon_opens_anew_begins_no_run_unasked()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 30, isUltimate: true).Die(realm, hoursAgo: 20));
        // The dungeon opens anew while the player waits before his refill. The screen has lost its
        // run and must give way to the town.
        game.Arrange(hero => hero.Legendary.Run.Numbers.Clear());
        game.Stage.Advance(1);
        Assert.Equal(ScreenType.Town, Road.Top);

        game.Arrange((hero, realm) => hero.StartRun(realm, room: 30));
        game.Run(new OpenDotOverview(DotOverviewMode.Default));
        // Now the run disappears behind an open map. "Enter" may then lead only to the
        // introduction, and the status shows that no run has begun.
        game.Arrange(hero => hero.Legendary.Run.Numbers.Clear());
        game.Click("Enter");
        Assert.Equal((ScreenType.DungeonIntro, DungeonStatus.None), (Road.Top, Run.Status));
    }

    [Fact]
    public void The_map_after_a_death_counts_from_the_last_one_and_not_from_an_earlier_run()
    {
        using var game = AtPortal((hero, realm) =>
        {
            // A finished run comes first, so that there is an earlier one whose rooms the map
            // could mix up with those of the new run.
            hero.StartRun(realm).FinishRun(realm).Legendary.Promise([]);
            hero.StartRun(realm);
        });
        Assert.Equal((1, 7), DieAfter(6));
        // Sets the last try back, so that the hero who has just died can go in again without
        // drinking.
        game.Arrange(hero => hero.LegendaryLastTry -= 86_400);
        game.Click("Enter");
        game.Click("Continue in room 7/100");
        // The first death led the map from 1 to 7. The second must start at 7, where he died last,
        // and end at 12, one room after the 11 he had reached.
        Assert.Equal((7, 12), DieAfter(11));

        (int, int) DieAfter(int room)
        {
            // Both doors cost life and he has 1 left, so the next step is his death whichever door
            // is taken.
            game.Arrange(hero => hero.SetDoors(DungeonStep.DoorHP, DungeonStep.DoorHP).SetLife(1).Legendary.Run.Room = room);
            // A door that costs something takes no key before it can be seen, so the press has to
            // wait.
            game.Wait(0.7);
            game.Press(Key.Left);
            game.WaitFor(() => Road.Top == ScreenType.DungeonDeath);
            game.Stage.Advance(1);
            game.Press(Key.Return);
            game.Stage.Advance(5);
            var (_, _, from, to) = ((DotOverview)ScreenManager.Instance!.CurrentScreen!).Properties;
            return (from, to);
        }
    }

    [Fact]
    public void Every_gem_tells_what_it_gives_and_what_it_takes()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm));
        // None is left out because it is no gem. Gems added to the enumeration later are tested
        // without a change here.
        foreach (var type in Enum.GetValues<DungeonGemOfFate>().Where(type => type != DungeonGemOfFate.None))
        {
            game.Arrange(hero =>
            {
                // Without this the gems would pile up, and the first one in the model would still
                // be that of the round before.
                hero.Legendary.Gems.Clear();
                hero.Legendary.Gems.Take((int)type);
            });
            Assert.Equal(type, Run.GemsOfFate[0].Type);
            // Asks for both sides of the gem. A letter or digit must follow directly after the
            // coloured part, so an effect that is a bare number without its words fails.
            foreach (bool isPositive in (bool[])[true, false])
                Assert.Matches(@"</color>\w", HarnockAndZindle.Loca.DotLocaHelper.GetGemOfFateEffectText(Run.GemsOfFate[0], isPositive));
        }
    }

    [Theory]
    [InlineData(DungeonStep.DoorLockedDouble, false)]
    [InlineData(DungeonStep.DoorHP, false)]
    [InlineData(DungeonStep.DoorCurse, false)]
    [InlineData(DungeonStep.Container, true)]
    public void Only_a_door_that_takes_something_waits_until_it_can_be_seen(DungeonStep door, bool opensAtOnce)
    {
        // Two keys are enough for the door with two locks, so it can be refused only for being too
        // early.
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 3, keys: 2).SetDoors(door, DungeonStep.Dark));
        game.Press(Key.Left);
        // Decision means that no door has been chosen yet. A container costs nothing and opens at
        // the first press, while the others ignore it.
        Assert.Equal(opensAtOnce, Run.Status != DungeonStatus.Decision);
        game.Wait(0.7);
        game.Press(Key.Left);
        Assert.NotEqual(DungeonStatus.Decision, Run.Status);
    }

    [Theory]
    [InlineData(Key.Left)]
    [InlineData(Key.Right)]
    public void Whoever_clicks_on_from_the_doors_chooses_nothing_in_a_room_that_is_still_dark(Key side)
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 3).SetDoors(DungeonStep.Dark, DungeonStep.Dark)
            .SetNextRoom(DungeonStep.Monster));
        // Goes to the stage directly and does not settle, so WaitFor can stop at the first moment
        // in which the room is there.
        game.Stage.Press(side);
        game.WaitFor(() => Road.Screen == ScreenType.DungeonRoom);
        game.Press(side);
        // The press came while the room was dark. "Flee" is still offered, so neither fighting nor
        // fleeing has been chosen.
        Assert.Contains("Flee", game.Stage.Texts);
        game.Wait(0.7);
        game.Press(side);
        Assert.DoesNotContain("Flee", game.Stage.Texts);
    }

    [Fact]
    public void A_hint_that_is_switched_off_fades_and_stays_away()
    {
        using var game = AtPortal((hero, realm) => hero.StartRun(realm, room: 3).SetDoors(DungeonStep.Container, DungeonStep.DoorLocked));
        game.Click("Do not show again");
        // The hint needs a moment to fade, and its text counts as shown until then.
        game.Stage.Advance(0.6);
        Assert.DoesNotContain("Locked", game.Stage.Texts);

        // Leaves the run and comes back to the same locked door, which would bring the hint up
        // again if the choice had not been kept.
        game.Press(Key.Escape);
        game.Run(new StartDungeonCommand());
        Assert.Equal(ScreenType.DungeonDoors, Road.Top);
        Assert.DoesNotContain("Locked", game.Stage.Texts);
    }

    [Theory]
    [InlineData("https://films.example/dungeon.zip", true)]
    [InlineData("http://films.example/dungeon.zip", false)]
    [InlineData("file:///etc/passwd", false)]
    public void Only_a_film_from_a_secure_address_is_offered(string address, bool isOffered)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Changes the settings that the client already has, and must do so before the dungeon
        // screen is opened and looks at them.
        Road.Model.Config!.dungeon_video_url = address;
        game.Run(new StartDungeonCommand());
        // The scheme of the address decides: with https the button with the film icon is there,
        // with http or file it is missing.
        Assert.Equal(isOffered, ScreenManager.ScreenContainer.GetAllBelow<Tool>().Any(tool => tool.Icon!.Sprite == IconProvider.Video));
    }

    /// <summary>
    /// Prepares the run before the dungeon is opened, because StartDungeonCommand chooses its
    /// screen by the state that the poll in Arrange has brought. The caller owns the game and has
    /// to dispose of it.
    /// </summary>
    private static Road AtPortal(Action<Hero, Realm> arrange, string device = "desktop")
    {
        var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Arrange(hero => arrange(hero, game.Realm));
        game.Run(new StartDungeonCommand());
        game.Wait(0.3);
        return game;
    }

    /// <summary>Before a dialog without which there is no way on.</summary>
    private static Road AtChoice(ScreenType choice, string device = "desktop")
    {
        bool isDeath = choice == ScreenType.DungeonDeath;
        var game = AtPortal((hero, realm) =>
        {
            // With 1 life left and two doors that cost life, the first door opened is the last
            // one.
            if (isDeath) hero.StartRun(realm, room: 6).SetDoors(DungeonStep.DoorHP, DungeonStep.DoorHP).SetLife(1);
            else hero.StartRun(realm, room: 49).PutInRoom(realm, DungeonStep.Boss, number: 50);
        }, device);
        // The gems come after the things of the boss, so for them, too, the way leads over that
        // dialog first.
        PressUntil(game, isDeath ? choice : ScreenType.DotMultiReward);
        game.Stage.Advance(1);
        if (choice == ScreenType.DungeonGemOfFateScreen) GoOnToGems(game);
        return game;
    }

    /// <summary>
    /// Needs the things of the boss on top, and takes them all, since the gems are offered only
    /// after that.
    /// </summary>
    private static void GoOnToGems(Road game)
    {
        game.Click("Take all");
        game.WaitFor(() => Road.Top == ScreenType.DungeonGemOfFateScreen);
        if (game.Stage.Texts.Contains("OK")) game.Click("OK");
    }

    /// <summary>The deed meets a dead line, then a refusal, and succeeds the third time.</summary>
    private static void FailTwice(Road game, ScreenType screen, Action deed)
    {
        // The deed runs three times, so it must start from the given screen and be repeatable.
        // Where the third one leads is left to the caller to check.
        game.Outage.IsCut = true;
        Fail();
        // Fail has mended the line, so this poll gets through and the client is in touch with the
        // world again before the refusal.
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        game.Outage.Refuses = true;
        Fail();
        deed();

        void Fail()
        {
            deed();
            game.Outage.Mend();
            // Closes only the general dialog with the message. Escape without it would put off the
            // very choice that is being tested.
            if (Road.Top == ScreenType.Dialog) game.Press(Key.Escape);
            game.Stage.Advance(0.6);
            Assert.Equal(screen, Road.Top);
        }
    }

    private static void PressUntil(Road game, ScreenType screen)
    {
        // Gives up after 40 presses, each with a second of frames behind it, and presses nothing
        // when the screen is there already. Left both chooses a door and goes on in the rooms.
        for (int seconds = 0; seconds < 40 && Road.Top != screen; seconds++)
        {
            game.Stage.Press(Key.Left);
            game.Stage.Advance(1);
        }
        Assert.Equal(screen, Road.Top);
    }

    private static void ClickTwice(Road game, WordButton button)
    {
        game.Click(button);
        // The first click may only ask. Confirm then waits half a second, because a quick second
        // click is not taken for an answer.
        Assert.True(button.IsAsking);
        game.Confirm(button);
    }

    /// <summary>
    /// Takes the first that fits in the order of the scene and throws when there is none, so a
    /// missing button ends the test here.
    /// </summary>
    private static T Shown<T>(Func<T, bool> fits) where T : Component => ScreenManager.ScreenContainer.GetAllBelow<T>().First(fits);
}
