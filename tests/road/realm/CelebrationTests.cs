/*
 * Plays the game through its screens and checks which dialog lies on top when rewards, levels,
 * keys and mounts come together or answers get lost. Each test starts a game of its own, changes
 * the hero with Arrange, acts by commands, clicks or keys, and then compares Road.Top, the texts
 * on the stage or the client's model. Time passes only when a test advances it, so the short
 * advances before a click or a check are part of the scene. Where something must not appear, time
 * is given first in which it could have appeared.
 */
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Road.Tests;

public sealed class CelebrationTests
{
    [Fact]
    public void Rewards_come_one_after_the_other_without_the_empty_pair_and_the_odd_end()
    {
        using var game = Road.WithHero();
        // After the leading 1 the numbers are read in pairs: (4, 20), (0, 7), (2, 2) and (13,
        // 863). The pair that begins with 0 is left out and the last 9 has no partner, so three
        // rewards remain and the counter runs from 1/3 to 3/3.
        game.Run(new OpenRewardCommand([1, 4, 20, 0, 7, 2, 2, 13, 863, 9]));
        foreach (string[] says in (string[][])[["1/3", "20"], ["2/3", "28 days", "Griffin"], ["3/3", "Matchbox"]])
        {
            game.Stage.Advance(0.6);
            Assert.All(says, words => Assert.Contains(words, game.Stage.Texts));
            game.Click("Continue");
        }
        Assert.NotEqual(ScreenType.Reward, Road.Top);
    }

    [Fact]
    public void Every_reward_has_its_own_name_whatever_was_won_before()
    {
        // One game shows the whole list, so that a name left over from an earlier reward would be
        // noticed at a later one.
        using var game = Road.WithHero();
        (long[] Reward, string Says)[] rewards =
            [([1, 2, 2], "Griffin"), ([1, 13, 863], "A new pet"), ([1, 12, 3], "Fruit basket"), ([1, 3, 5], "Lucky coins")];
        foreach (var (reward, says) in rewards)
        {
            game.Run(new OpenRewardCommand(reward));
            game.Stage.Advance(0.6);
            // Looks for every name in the list, not just the right one: the own name must be there
            // and the other three must be absent.
            foreach (var other in rewards)
                Assert.Equal(other.Says == says, game.Stage.Texts.Any(text => text.StartsWith(other.Says, StringComparison.Ordinal)));
            game.Click("Continue");
        }
    }

    [Fact]
    public void A_reward_that_comes_with_a_new_level_is_shown_after_it()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // One point short of the next level and with the daily quest fulfilled, so that taking the
        // reward also brings the level. Both dialogs are then due at once.
        game.Arrange(hero => (hero.Exp, hero.DailyQuestCounter) = (hero.ExpNext - 1, hero.DailyQuestTarget));
        game.Run(new OpenTavernCommand());
        game.Run(new OpenDailyQuestCommand(userTriggered: true));
        game.Click("Take reward");
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        game.Stage.Advance(0.6);
        game.Click("Continue");
        game.Stage.Advance(0.6);
        Assert.Contains("Lucky coins", game.Stage.Texts);
    }

    [Fact]
    public void What_is_celebrated_in_a_lost_answer_is_celebrated_with_the_next_one()
    {
        using var game = Road.WithHero(HeroStart.Grown, new(2026, 4, 10, 12, 0, 0, TimeSpan.Zero));
        game.Arrange(hero => (hero.TrackPoints, hero.TrackClaimed) = (500, 300));
        game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false)));
        // The world carries out the claim but its answer never arrives. The reward must therefore
        // come with the poll that follows once the line is mended.
        game.Outage.Loses = "RewardTrackClaim";
        game.Click("Claim");
        game.Outage.Mend();
        game.Run(new PollAction());
        game.WaitFor(() => Road.Top == ScreenType.Reward);
        game.WaitFor(() => game.Stage.Texts.Contains("Scruffy"));
        game.Click("Continue");

        // Forgets which achievements the client has shown, so that the second half begins afresh.
        // This time it is the answer to a poll that gets lost while the achievement is won.
        Road.Model.Achievements.DisplayedUnlock.Clear();
        game.Outage.Loses = "Poll";
        game.Arrange(hero => World.Features.AchievementRules.Advance(hero, HarnockAndZindle.AlbumModel.AchievementType.DICE5));
        game.Outage.Mend();
        game.Run(new PollAction());
        game.WaitFor(() => Road.Top == ScreenType.Achievement);
    }

    [Fact]
    public void What_has_been_celebrated_is_not_celebrated_again_when_a_later_request_gets_lost()
    {
        using var game = Road.WithHero(HeroStart.Grown, new(2026, 4, 10, 12, 0, 0, TimeSpan.Zero));
        game.Arrange(hero => (hero.TrackPoints, hero.TrackClaimed) = (100, 0));
        game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false)));
        game.Click("Claim");
        game.WaitFor(() => game.Stage.Texts.Contains("Continue"));
        game.Click("Continue");
        // The reward has been shown and closed by now. A failed poll must not make the client take
        // it for uncelebrated, so the next good poll has to leave the screen alone.
        game.Outage.IsCut = true;
        game.Run(new PollAction());
        game.Outage.Mend();
        game.Run(new PollAction());
        game.Stage.Advance(1);
        Assert.NotEqual(ScreenType.Reward, Road.Top);
    }

    [Fact]
    public void A_new_level_stays_until_the_player_goes_on_though_a_key_arrives_meanwhile()
    {
        using var game = Road.WithHero();
        // A hero of level 9 with 23 doors behind him has door 24 next, and a next date of 1 lies
        // long past, so it may be opened. The change of level brings a dialog of its own, which is
        // put away before the calendar is opened.
        game.Arrange(hero => (hero.Level, hero.CalendarDoors, hero.NextCalendarDate) = (9, 23, 1));
        game.WaitFor(() => Road.Top == ScreenType.LevelUp);
        game.Click("Continue");
        game.Run(new OpenCalendarAction());
        game.Click("Open door 24");
        // Waits until the key has reached the client's model. Only then does it mean something
        // that the new level is still on top, as the key could already have pushed it aside.
        game.WaitFor(() => Road.Model.Players.Own.FeatureUnlocks.Length > 0);
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        game.Stage.Advance(0.6);
        game.Click("Continue");
        Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
    }

    [Fact]
    public void A_key_of_which_the_world_told_twice_is_used_once()
    {
        using var game = Road.WithHero(OpensAt.Dungeons);
        game.Arrange(hero => hero.AddUnlock(UnlockType.Dungeon, 1));
        game.Run(new OpenTownCommand(checkCalendar: false));
        // Loses the answer to the first Continue, so the world tells of the key again and the
        // dialog comes a second time. The predicate is cleared within the first round, and the
        // second Continue gets its answer.
        game.Outage.LosesIf = line => line.Contains("UnlockFeature", StringComparison.Ordinal);
        for (int time = 0; time < 2; time++)
        {
            game.WaitFor(() => Road.Top == ScreenType.FeatureUnlock);
            game.Stage.Advance(0.6);
            game.Click("Continue");
            game.Outage.LosesIf = null;
        }
        // On the first visit the key opens the dungeon, which the button in the dialog confirms.
        // The second visit must find plain dungeons, or the key told twice would have been used
        // twice.
        foreach (bool hasKey in (bool[])[true, false])
        {
            game.Run(new OpenTownCommand(checkCalendar: false));
            game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
            game.Stage.Advance(3);
            Assert.Equal(hasKey ? ScreenType.ElementUnlock : ScreenType.Dungeons, Road.Top);
            if (hasKey) game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
            game.Stage.Advance(5);
        }
    }

    [Theory]
    [InlineData(UnlockType.Underworld)]
    [InlineData(UnlockType.WheelOfFortune)]
    [InlineData(UnlockType.Doll)]
    [InlineData(UnlockType.SinglePortal)]
    public void What_is_new_is_celebrated_once_though_the_player_is_on_his_way_there(UnlockType feature)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.AddUnlock(feature, 0));
        game.WaitFor(() => Road.Top == ScreenType.FeatureUnlock);
        // Sends the player to the place that the new feature belongs to while its dialog is still
        // up. The last arm serves SinglePortal.
        game.Run(feature switch
        {
            UnlockType.Underworld => new OpenFortressCommand(),
            UnlockType.WheelOfFortune => new OpenWheelCommand(ScreenType.Wheel),
            UnlockType.Doll => new OpenCharacterCommand { ForceCharacter = true },
            _ => new OpenDungeonsOverviewCommand()
        });
        game.Stage.Advance(1);
        game.Click("Continue");
        game.Stage.Advance(4);
        // Counts in the log of the whole game, so a dialog that came up again and vanished before
        // the end would be found too.
        Assert.Single(game.Stage.LogLines, line => line.Contains($"Shown: {ScreenType.FeatureUnlock}", StringComparison.Ordinal));
        Assert.Equal(Road.Screen, Road.Top);
    }

    [Fact]
    public void What_is_new_is_celebrated_once_though_the_world_takes_its_time_to_note_that()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.AddUnlock(UnlockType.Doll, 0));
        game.WaitFor(() => Road.Top == ScreenType.FeatureUnlock);
        game.Stage.Advance(0.6);
        // Holds the answers back until Open is called. Continue has been clicked by then, but the
        // world's note of it is still under way when the character screen opens, and the client
        // must not celebrate again meanwhile.
        var line = new SlowLine(game);
        game.Stage.Click("Continue");
        new OpenCharacterCommand { ForceCharacter = true }.Execute();
        game.Stage.Advance(2);
        Assert.Equal(ScreenType.Character, Road.Top);
        line.Open();
        Assert.Equal((ScreenType.Character, 0), (Road.Top, Road.Model.Players.Own.FeatureUnlocks.Length));
    }

    [Fact]
    public void A_key_that_comes_with_a_level_from_the_wheel_waits_until_the_wheel_stands()
    {
        using var game = Road.WithHero();
        game.Arrange(hero => hero.Level = 9);
        game.WaitFor(() => Road.Top == ScreenType.LevelUp);
        game.Click("Continue");
        game.Run(new OpenWheelCommand(ScreenType.Wheel));
        var (wheel, own) = (game.Stage.Loop.Scene.Root.GetBelow<WheelSpinner>()!, Road.Model.Players.Own);
        // Turns the wheel until a prize brings the level, so the number of turns is open. The
        // first turn starts with no experience; later ones start one point short, where any
        // experience won is enough. Resetting the two lucky values before each turn keeps the
        // turns coming. The loop reads own again each time, which works because the model is
        // updated in place.
        for (int turn = 0; own.Character.Level == 9; turn++)
        {
            game.Arrange(hero => (hero.Exp, hero.LuckyTurnsToday, hero.LuckyNextFreeTurn) = (turn == 0 ? 0 : hero.ExpNext - 1, 0, 0));
            game.Press(Key.Return);
            game.WaitFor(() => !wheel.IsSpinning);
        }
        Assert.DoesNotContain(game.Stage.LogLines, line => line.Contains($"Shown: {ScreenType.FeatureUnlock}", StringComparison.Ordinal));
        // The key has arrived but waits behind the new level, and it is shown after Continue.
        Assert.Equal((ScreenType.LevelUp, 1), (Road.Top, own.FeatureUnlocks.Length));
        game.Stage.Advance(0.6);
        game.Click("Continue");
        Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
    }

    [Fact]
    public void The_stable_hires_after_a_question_and_gives_no_better_mount_back()
    {
        using var game = Road.WithHero();
        game.Arrange(hero => hero.Gain(World.Players.Resource.Silver, 100_000));
        game.Press(Key.S);
        var stable = (StablesScreen)ScreenManager.Instance!.CurrentScreen!;
        // Two steps to the left choose mount 3, the first Return brings the question and the
        // second one hires. The check before each key shows that nothing is hired until the
        // question is answered.
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Return, Key.Return])
        {
            Assert.Equal(0, Road.Model.Players.Own.Mount);
            game.Stage.Advance(0.5);
            game.Press(key);
        }
        Assert.Equal((3, StableButtonState.Extend), (Road.Model.Players.Own.Mount, stable.CurrentButtonState));
        game.Stage.Advance(0.2);
        // One step further stands a lesser mount than the hired one. Its button state is None, so
        // Return changes nothing and the stable stays on top.
        game.Press(Key.Left);
        game.Press(Key.Return);
        Assert.Equal((ScreenType.Stable, StableButtonState.None), (Road.Top, stable.CurrentButtonState));
    }

    [Fact]
    public void With_an_empty_purse_Return_in_the_stable_leads_to_the_dealer()
    {
        using var game = Road.WithHero();
        game.Arrange(hero =>
        {
            // Silver is plentiful and the mushrooms are all spent, so it can only be mushrooms
            // that the chosen mount lacks.
            hero.Gain(World.Players.Resource.Silver, 100_000_000);
            hero.TrySpend(World.Players.Resource.Mushrooms, hero[World.Players.Resource.Mushrooms]);
        });
        game.Press(Key.S);
        game.Stage.Advance(0.5);
        game.Press(Key.Left);
        game.Pay();
        game.Pay();
        Assert.Equal((ScreenType.NEMDialog, 0), (Road.Top, Road.Model.Players.Own.Mount));
    }

    [Fact]
    public void On_a_phone_that_mount_is_for_hire_which_a_finger_brings_to_the_middle()
    {
        using var game = Road.WithHero(device: "phone");
        game.Run(new OpenStableCommand());
        var stable = (StablesScreen)ScreenManager.Instance!.CurrentScreen!;
        game.Stage.Advance(3);
        Assert.Equal(1, stable.CurrentSelectedMount);
        game.Stage.Drag(new System.Numerics.Vector2(400, 0), new System.Numerics.Vector2(-400, 0));
        game.Stage.Advance(3);
        string[] names = ["Cow", "Horse", "Tiger", "Griffin"];
        // How far the drag carries is left open, as long as it leaves mount 1. The range also
        // guards the index below, which counts from 0 while mounts count from 1: mount 2 is
        // "Horse".
        Assert.InRange(stable.CurrentSelectedMount, 2, names.Length);
        Assert.Contains(names[stable.CurrentSelectedMount - 1], game.Stage.Texts);
    }

    [Fact]
    public void A_mount_that_goes_home_takes_no_new_level_off_the_screen()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The mount's time runs out after three seconds, within the five that pass below, while
        // the new level is on the screen.
        game.Arrange((hero, realm) =>
            (hero.Exp, hero.DailyQuestCounter, hero.MountDurationTo) = (hero.ExpNext - 1, hero.DailyQuestTarget, realm.Now + 3));
        game.Run(new OpenTavernCommand());
        game.Run(new PlayerCollectDailyQuestRequest());
        game.Stage.Advance(5);
        Assert.Equal((ScreenType.LevelUp, 0), (Road.Top, Road.Model.Players.Own.Mount));
        // Escape takes off one dialog at a time, so the reward and the notice must have queued up
        // behind the level in this order.
        foreach (var next in (ScreenType[])[ScreenType.Reward, ScreenType.MountEnded])
        {
            game.Press(Key.Escape);
            Assert.Equal(next, Road.Top);
            game.Stage.Advance(0.6);
        }
        game.Click("To the stables");
        Assert.Equal(ScreenType.Stable, Road.Top);
    }

    [Fact]
    public void A_mount_that_has_gone_home_has_left_the_stables_when_the_notice_leads_there()
    {
        using var game = Road.WithHero();
        game.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (3, realm.Now + 2));
        // After this the game asks for no news for five seconds.
        PollingSystem.Poll(force: true);
        // Four seconds are less than the five without news, so the client has to notice the end of
        // the hire by itself. The stable must then offer Buy and not Extend.
        game.WaitFor(() => Road.Top == ScreenType.MountEnded, seconds: 4);
        game.Click("To the stables");
        Assert.Equal(StableButtonState.Buy, ((StablesScreen)ScreenManager.Instance!.CurrentScreen!).CurrentButtonState);
    }

    [Fact]
    public void A_mount_goes_home_when_its_time_is_up_and_the_hero_is_told_once()
    {
        using var game = Road.WithHero();
        game.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (4, realm.Now + 600));
        Assert.Contains(ScreenType.MountEnded, ComeBack(TimeSpan.FromHours(1)));
        Assert.Equal(0, Road.Model.Players.Own.Mount);
        Assert.DoesNotContain(ScreenType.MountEnded, ComeBack(TimeSpan.FromHours(1)));

        // Starts the game again after the given time, enters with the hero and notes each dialog
        // before closing it with Escape. It stops when no dialog is left, or after five, so one
        // that will not close cannot hold the test for ever.
        List<ScreenType> ComeBack(TimeSpan later)
        {
            game.Restart(later: later);
            game.Click("Brunhilde");
            List<ScreenType> shown = [];
            for (game.Stage.Advance(3); ScreenManager.Instance!.CurrentDialog is { } dialog && shown.Count < 5; game.Stage.Advance(1))
            {
                shown.Add(dialog.Type);
                game.Press(Key.Escape);
            }
            return shown;
        }
    }
}
