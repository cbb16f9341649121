/*
 * Plays fights to their end in the whole game and checks what comes up afterwards, in which order,
 * and what is left when an answer is refused or lost. Each test makes a Road with a hero, changes
 * that hero on the server through Arrange, and drives the client with commands, clicks and keys.
 * Arrange ends with a poll, so a change made while the fight screen is open reaches the client
 * before the player goes on. Road.Top, Road.Screen and Road.Model are static and show the running
 * game, so a test holds one Road at a time and disposes of it at its end.
 */
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World.Features;

namespace VantorGames.Road.Tests;

public sealed class AfterFightTests
{
    /// <summary>
    /// The card decides both the way into the fight and the news: Light opens by the list of
    /// dungeons and unlocks an element, Tower opens by its own screen before the fight and brings a
    /// tutorial.
    /// </summary>
    [Theory]
    [InlineData(DungeonCardType.Light, ScreenType.ElementUnlock)]
    [InlineData(DungeonCardType.Tower, ScreenType.Tutorial)]
    public void News_of_a_dungeon_wait_until_the_new_level_has_been_celebrated(DungeonCardType card, ScreenType news)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        long nextLevel = Road.Model.Players.Own.XPNext;
        game.Arrange((hero, realm) =>
        {
            // The loop runs by reference, so it changes the hero's own array. Twentyfold
            // attributes are there to win the fight, without which no experience would come in.
            foreach (ref long attribute in hero.Attribut) attribute *= 20;
            AchievementRules.CatchUp(hero, realm);
            // One point short of the next level, so whatever experience the fight brings is enough
            // to raise it.
            hero.Exp = nextLevel - 1;
        });
        game.Run(card == DungeonCardType.Light
            ? new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default)
            : new OpenPreDungeonScreenCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        // This happens while the fight is still on the screen. The news is then known to the
        // client before the level-up is shown, and the two compete for the first place.
        game.Arrange(hero =>
        {
            if (card == DungeonCardType.Tower) hero.TutorialStatus = 0;
            else hero.AddUnlock(UnlockType.Dungeon, (int)DungeonType.Hell + 1);
        });
        game.Stage.Advance(2);

        game.Press(Key.Return);
        game.Stage.Advance(3);
        // The level comes first. The news may follow only after "Continue", and WaitFor throws if
        // it has not come within five seconds of game time.
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        game.Click("Continue");
        game.WaitFor(() => Road.Top == news, seconds: 5);
    }

    [Fact]
    public void What_a_fight_has_won_waits_for_its_end_also_after_a_change_of_language()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero =>
        {
            foreach (ref long attribute in hero.Attribut) attribute *= 20;
        });
        // The same round is played before and after the change of language, so a client that no
        // longer holds the prize back after the switch fails in the second one.
        Fight();
        game.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        game.Click("English");
        game.Click("Deutsch");
        game.Wait(3600);
        Fight();

        void Fight()
        {
            game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
            // Read before the fight is paid for. If the model says 500 here, it must still say 500
            // on the fight screen, and something else as soon as the town is open.
            long coins = Road.Model.Ressources.Coins;
            game.Pay();
            Assert.Equal((ScreenType.Fight, coins), (Road.Top, Road.Model.Ressources.Coins));
            // Leaving for the town ends the fight for the client, and only then may the prize show
            // up in the model.
            game.Run(new OpenTownCommand(checkCalendar: false));
            Assert.NotEqual(coins, Road.Model.Ressources.Coins);
        }
    }

    /// <summary>
    /// The hero gets the same changes in all rows. What differs is the kind of fight, which decides
    /// where the way on leads and so which of the waiting news is met first.
    /// </summary>
    [Theory]
    [InlineData(FightType.PVP, ScreenType.Tutorial)]
    [InlineData(FightType.Quest, ScreenType.DailyQuest)]
    [InlineData(FightType.FortAttack, ScreenType.Tutorial)]
    [InlineData(FightType.PetsDungeon, ScreenType.Tutorial)]
    [InlineData(FightType.Underworld, ScreenType.PvPPrefightDialog)]
    public void What_the_place_after_a_fight_has_to_say_waits_for_the_new_level(FightType type, ScreenType news)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        game.Stage.Advance(2);
        // Only the way on matters here, so one fight stands in for all kinds.
        ((FightScreen)ScreenManager.Instance!.CurrentScreen!).Properties = new() { FightType = type };
        // Sets up everything that any row needs: a level more, a tutorial not yet seen, and a
        // daily quest that stands at 1 of 1 and is therefore fulfilled.
        game.Arrange(hero =>
        {
            (hero.Level, hero.TutorialStatus) = (hero.Level + 1, 0);
            (hero.DailyQuestType, hero.DailyQuestTarget, hero.DailyQuestCounter) = (RewardTrackTaskType.QuestsDone, 1, 1);
        });

        game.Press(Key.Return);
        game.Stage.Advance(3);
        Assert.Equal(ScreenType.LevelUp, Road.Top);
        game.Click("Continue");
        game.WaitFor(() => Road.Top == news, seconds: 5);
    }

    /// <summary>
    /// The second word is compared with the name of the screen that is reached, so it has to be
    /// spelled like a member of ScreenType.
    /// </summary>
    public static TheoryData<string, string> WaysFromAFight => new()
    {
        { "desktop", "Town" }, { "phone", "Town" }, { "desktop", "Stable" }, { "desktop", "Wheel" }, { "desktop", "IdleGame" },
        { "desktop", "GuildFound" }, { "desktop", "InAppPurchase" }, { "desktop", "Tavern" }, { "desktop", "Adventure" }
    };

    [Theory]
    [MemberData(nameof(WaysFromAFight))]
    public void A_new_level_and_the_fortress_that_it_opens_come_before_the_tips_of_a_place_where_nobody_has_been(string device, string place)
    {
        // One level below the one that opens the fortress, so the level given during the fight
        // brings the celebration and the unlocking together.
        using var game = Road.WithHero(OpensAt.Fortress - 1, device: device);
        // The dealer, too, has something to say to her.
        PlayerPrefHandling.SetCurrentPlayerBool("unsaved", Road.Model, true);
        if (place == "Adventure")
        {
            // With the mirror one fights on the way.
            game.Arrange(hero => hero.Mirror = true);
            game.Run(new PlayerAdventureStartRequest(1, true));
        }
        game.Run(new OpenArenaCommand());
        game.Run(new FightPlayerCommand(Road.Model.Players.GetPlayer(Road.Model.Arena.Enemies[0]), SkipFlag.None,
            new OpenFightScreenCommand(FightType.PVP)));
        game.Press(Key.Return);
        game.Arrange(hero => (hero.Level, hero.TutorialStatus) = (OpensAt.Fortress, 0));
        // "Town" has no arm of its own and takes the last one, as would a misspelled place, which
        // then fails at the comparison of screens. "Adventure" is opened by the command for the
        // tavern, because the quest begun above is still under way.
        game.Run(place switch
        {
            "Stable" => new OpenStableCommand(),
            "Wheel" => new OpenWheelCommand(),
            "IdleGame" => new OpenArenaCommand(ScreenType.IdleGame),
            "GuildFound" => new OpenGuildFinderCommand("en"),
            "InAppPurchase" => new OpenDealerCommand(),
            "Tavern" => new OpenCityGuardCommand(),
            "Adventure" => new OpenTavernCommand(),
            _ => new OpenTownCommand(checkCalendar: false)
        });
        game.Stage.Advance(2);
        // The new place must already lie underneath while the level-up is on top of it, so both
        // are compared at once.
        Assert.Equal((place, ScreenType.LevelUp), (Road.Screen.ToString(), Road.Top));
        game.Click("Continue");
        game.Stage.Advance(1);
        Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
    }

    [Fact]
    public void Whoever_leaves_a_fight_of_the_arena_early_meets_the_next_three_there()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        // Keeps what the model hands out and makes no copy. The comparison below looks at the
        // elements, so it relies on the next three coming in an array of their own.
        long[] before = Road.Model.Arena.Enemies;
        game.Press(Key.Right);
        game.Press(Key.Return);
        game.Wait(0.5);
        game.Press(Key.Return);
        game.WaitFor(() => Road.Screen == ScreenType.Fight);
        // Escape comes as soon as the fight screen is there, so the fight is left before it has
        // been played out.
        game.Press(Key.Escape);
        game.WaitFor(() => Road.Screen == ScreenType.Arena);
        game.Stage.Advance(1);
        Assert.NotEqual(before, Road.Model.Arena.Enemies);
        Assert.DoesNotContain("Nobody came", game.Stage.Texts);
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void A_dungeon_fight_that_was_refused_can_be_asked_for_again(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
        // On the phone the list does not offer the fight itself, and the single dungeon has to be
        // opened first.
        if (device == "phone") game.Run(new OpenDungeonCommand(DungeonType.MagmaStream, false, DungeonScreenMode.Default));
        // A refused request does not reach the world, so the fight has not taken place there and
        // can be asked for again.
        game.Outage.Refuses = true;
        game.Click("Fight");
        game.Stage.Advance(2);
        Assert.NotEqual(ScreenType.Fight, Road.Top);
        game.Outage.Mend();
        // Escape is pressed only when a dialog lies over the screen. Without one it would go to
        // the dungeon screen itself, and "Fight" might be gone.
        if (Road.Top != Road.Screen) game.Press(Key.Escape);
        game.Click("Fight");
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    [Theory]
    [InlineData("We are busy.")]
    [InlineData("success:")]
    public void An_answer_without_a_fight_does_not_show_the_one_before(string answer)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The missing battle is logged as an error, and a logged error ends the test unless its
        // text has been announced before.
        game.ExpectError("battle is null");
        game.Arrange((hero, realm) => hero.DungeonNextFreeTry = realm.Now);
        game.Run(new OpenArenaCommand());
        // This fight leaves a battle behind in the client. It is the one that must not be shown
        // again when the next answer brings none.
        game.Run(new FightPlayerCommand(Road.Model.Players.GetPlayer(Road.Model.Arena.Enemies[0]), SkipFlag.None,
            new OpenFightScreenCommand(FightType.PVP)));
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
        Assert.True(Road.Model.Dungeons.HasFreeTry);
        (game.Outage.Loses, game.Outage.Page) = ("PlayerDungeonBattle", answer);
        // The world gets this request and counts the fight, while the client is handed the page in
        // place of the answer.
        game.Click("Fight");
        game.Outage.Mend();
        // The poll after mending brings the true state: the free try is used up, although the
        // player never saw the fight.
        game.Run(new PollRequest());
        Assert.Equal((ScreenType.Dungeons, false), (Road.Top, Road.Model.Dungeons.HasFreeTry));
    }

    /// <summary>
    /// When refused, no request gets to the world. Otherwise the world answers, and only the reply
    /// to PlayerArenaEnemy is lost.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_got_no_answer_on_the_way_on_from_a_fight_clicks_once_more(bool isRefused)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenArenaCommand());
        var enemy = Road.Model.Players.GetPlayer(Road.Model.Arena.Enemies[0])!;
        game.Run(new FightPlayerCommand(enemy, SkipFlag.None, new OpenFightScreenCommand(FightType.PVP)));
        game.Press(Key.Return);
        (game.Outage.Refuses, game.Outage.Loses) = (isRefused, isRefused ? null : "PlayerArenaEnemy");
        game.Click("Continue");
        game.Stage.Advance(1);
        // Screen is asked here and not Top, because a message about the failure may lie over the
        // fight.
        Assert.Equal(ScreenType.Fight, Road.Screen);
        game.Outage.Mend();
        // Until the world answers again.
        game.Stage.Advance(15);
        game.Click("Continue");
        game.WaitFor(() => Road.Top == ScreenType.Arena, seconds: 5);
    }
}
