/*
 * Plays the tavern and the places around it (quest giver, city guard, barkeeper, toilet) through a
 * whole running game. A test builds its own game with Road.WithHero, opens a screen with a
 * command, acts by key or click, and then reads the static Road.Top and Road.Model, which show the
 * screen on top and the state behind it. Tests about lost answers name a request in
 * game.Outage.Loses and call Mend before they go on. Tests about what is remembered restart the
 * game and read the saved player through PlayerPrefHandling.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Animations;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

public sealed class TavernTests
{
    [Fact]
    public void A_quest_is_chosen_walked_and_given_up()
    {
        using var game = Road.WithHero();
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.QuestGiver, Road.Top);
        // The key moves the choice from the first quest to the second, which is Quests[1] here but
        // quest 2 in CurrentQuest below.
        game.Stage.Press(Key.Right);
        game.Stage.Frame();
        var chosen = Road.Model.Tavern.Quests[1];
        // A full measure of 6000 counts as 100%, so 60 units of duration cost one percent: a quest
        // of 330 leaves 94.5%. The invariant format keeps the decimal point whatever the culture
        // of the machine.
        Assert.Contains(FormattableString.Invariant($"{100 - chosen.Duration / 60.0:0.##}% will be left"), game.Stage.Texts);

        game.Click("Set out");
        Assert.Equal((ScreenType.Adventure, 2), (Road.Top, Road.Model.GameStateMachine.CurrentQuest));

        game.Click("Turn back");
        Assert.Equal((ScreenType.Tavern, ActionStatus.None), (Road.Top, Road.Model.GameStateMachine.ActionStatus));
        // Giving up returns the time that setting out took. The tolerance of 5 allows for what
        // passes between the two clicks.
        Assert.Equal(6000, Road.Model.Tavern.AdventureTime, 5d);
    }

    [Fact]
    public void Whoever_turns_back_from_his_last_quest_has_as_much_thirst_as_before()
    {
        using var game = Road.WithHero();
        // So little thirst is left that this quest uses up the rest, which makes it the last one.
        game.Arrange(hero => hero.Thirst = 9);
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Press(Key.Return);
        game.Click("Set out");
        game.Click("Turn back");
        Assert.Equal(ScreenType.Tavern, Road.Top);
        // The lower bound catches thirst that is lost by turning back, the upper one a refund of
        // more than the 9 he had.
        Assert.InRange(Road.Model.Tavern.AdventureTime, 1, 9);
    }

    [Fact]
    public void Without_a_mushroom_the_barkeeper_has_words_instead_of_a_beer()
    {
        using var game = Road.WithHero();
        game.Arrange(hero =>
        {
            // Spends exactly what he owns, so that none is left, however many the hero starts
            // with.
            hero.TrySpend(Resource.Mushrooms, hero[Resource.Mushrooms]);
            hero.Thirst = 0;
        });
        game.Run(new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: true)));
        game.Press(Key.Return);
        Assert.Contains("No mushrooms, no beer", game.Stage.Texts);
        // The words alone would not prove the refusal; the count shows that no beer was booked
        // either.
        Assert.Equal(0, Road.Model.Tavern.BeerBought);
    }

    [Fact]
    public void Whoever_has_not_met_the_witch_reads_that_her_days_are_not_for_him()
    {
        // One level below the one at which the witch opens, and on a fixed day, so that the result
        // does not hang on the date of the test run.
        using var game = Road.WithHero(OpensAt.Witch - 1, new(2026, 10, 2, 12, 0, 0, default));
        game.Run(new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: true)));
        string days = LocaProvider.Localize("event_name_witch"), condition = LocaProvider.Localize("event_restriction_witch");
        // Name and condition must stand in the same text; finding them in two different places
        // would not do.
        Assert.Contains(game.Stage.Texts, text => text.Contains(days) && text.Contains(condition));
    }

    [Theory]
    [InlineData("PlayerAdventureStart", ScreenType.QuestGiver, ScreenType.Adventure)]
    [InlineData("PlayerWorkStart", ScreenType.CityGuard, ScreenType.Work)]
    public void Who_sets_out_again_after_a_lost_answer_is_on_his_way_and_not_refused(string request, ScreenType from, ScreenType to)
    {
        using var game = Road.WithHero();
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Run(new OpenDialogAction<NullScreenProperties>(from, NullScreenProperties.Properties));
        // The first attempt gets no answer and leaves him where he was. After Mend the same key
        // must bring him on his way, even if the world has already taken the first attempt as a
        // start.
        game.Outage.Loses = request;
        game.Press(Key.Return);
        Assert.Equal(from, Road.Top);
        game.Outage.Mend();
        game.Press(Key.Return);
        Assert.Equal(to, Road.Top);
    }

    /// <param name="from">Where he begins a quest or a shift.</param>
    /// <param name="ending">The button by which he ends it; nothing, when he goes on until it is over.</param>
    [Theory]
    [InlineData(ScreenType.QuestGiver, "Turn back")]
    [InlineData(ScreenType.QuestGiver, null)]
    [InlineData(ScreenType.QuestGiver, null, "PlayerAdventureFinished")]
    [InlineData(ScreenType.CityGuard, "Leave the post")]
    [InlineData(ScreenType.CityGuard, null)]
    public void At_the_next_start_a_hero_is_busy_only_with_what_he_has_not_ended(ScreenType from, string? ending, string? lost = null)
    {
        using var game = Road.WithHero();
        string name = Road.Model.Players.Own.Name;
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Run(new OpenDialogAction<NullScreenProperties>(from, NullScreenProperties.Properties));
        game.Press(Key.Return);
        // Makes sure that the saved player was busy at all; otherwise the last check could pass
        // without anything having been ended.
        Assert.NotEqual(PlayerAction.None, PlayerPrefHandling.FindPlayer(name)!.ActionType);

        // Stays null in the cases that lose nothing. Only the case with PlayerAdventureFinished
        // ends its quest without hearing the answer.
        game.Outage.Loses = lost;
        // Without a button the game runs for twelve hours, long enough for the quest or shift to
        // be over.
        if (ending != null) game.Click(ending);
        else game.Wait(12 * 3600);
        if (Road.Top == ScreenType.Dialog) game.Click("Yes");
        game.Stage.Advance(2);
        game.Outage.Mend();
        // Asks the world once more after the outage, so that an ending whose answer was lost can
        // still reach the saved player before the restart.
        game.Run(new PollAction());
        // Without a logout.
        game.Restart();
        // Read after the restart, so the value comes from what was saved and not from the memory
        // of the game before.
        Assert.Equal(PlayerAction.None, PlayerPrefHandling.FindPlayer(name)!.ActionType);
    }

    [Theory]
    [InlineData("")]
    [InlineData("success:")]
    public void Who_sets_out_and_hears_nothing_of_it_is_on_his_way_all_the_same(string answer)
    {
        using var game = Road.WithHero();
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        // This key leads from the tavern to the quest giver; only the second one, under the
        // outage, sets out.
        game.Press(Key.Return);
        (game.Outage.Loses, game.Outage.Page) = ("PlayerAdventureStart", answer);
        game.Press(Key.Return);
        game.Outage.Mend();
        game.Press(Key.Escape);
        // He does not try again: the poll alone has to bring the news that the quest is running,
        // and the screen has to follow it.
        game.Run(new PollRequest());
        Assert.Equal((ScreenType.Adventure, ActionStatus.Questing), (Road.Top, Road.Model.GameStateMachine.ActionStatus));
    }

    [Fact]
    public void A_hero_who_has_ended_his_quest_on_another_device_is_not_busy_here()
    {
        using var game = Road.WithHero();
        string name = Road.Model.Players.Own.Name;
        game.Run(new TavernStartAdventureCommand(1, ignoreFullBackpack: true, followCommand: null));
        // Ends the quest in the world behind the back of the client, whose saved player still says
        // that he is busy.
        game.Realm.Find(name)!.EndAction();
        game.Restart();
        // Entering the game with the hero is what lets the client hear the truth. The second
        // restart then shows that it was also saved.
        game.Click(name);
        game.Restart();
        Assert.Equal(PlayerAction.None, PlayerPrefHandling.FindPlayer(name)!.ActionType);
    }

    [Fact]
    public void The_toilet_takes_a_thing_and_gives_one_back_when_it_is_full()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenToiletCommand());
        var (tavern, inventory) = (Road.Model.Tavern, Road.Model.Players.Own.OwnInventory);
        // Empty slots and potions are passed over. The index counts from 0 but ThrowIntoToilet
        // takes a slot from 1, so a thing at index 3 goes in as slot 4.
        int slot = Array.FindIndex(inventory.BaseBackpack, item => item.Type is not (ItemType.None or ItemType.Potion));
        ItemActionHelper.ThrowIntoToilet(DragDropArea.Backpack, slot + 1, inventory.BaseBackpack[slot]);
        game.Stage.Settle();
        Assert.True(tavern.ToiletFull);

        tavern.FlushToilet();
        game.Stage.Settle();
        Assert.Equal((false, 11L), (tavern.ToiletFull, tavern.Aura));
        Assert.Contains("11", game.Stage.Texts);
        Assert.Contains("Enough for today", game.Stage.Texts);
        // Once a day has gone by, the toilet takes things again; the further tenth of a second
        // gives the open screen time to show it.
        game.Wait(24 * 3600);
        game.Wait(0.1);
        Assert.Contains("Drop an item here", game.Stage.Texts);
    }

    [Fact]
    public void The_tank_of_the_toilet_tells_how_full_it_is_whenever_it_is_asked()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Two values, because a text that was made once and kept would pass with the first and
        // still say 20 at the second.
        foreach (int filled in (int[])[20, 45])
        {
            game.Arrange(hero => hero.ArcaneExp = filled);
            game.Run(new OpenToiletCommand());
            // Picks the tooltip whose text comes from a function, not a fixed one. It appears only
            // after the pointer has rested, hence the second that follows.
            game.Stage.PointAt(ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<ToolTip>().First(tip => tip.GetText != null));
            game.Stage.Advance(1);
            Assert.Contains(game.Stage.Texts, text => text.Contains($"{filled} of", StringComparison.Ordinal));
            // Leaves the toilet, so that the next round opens its screen anew.
            game.Run(new OpenTavernCommand(forceOpenTavern: true));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_key_of_the_toilet_is_won_in_a_dungeon(bool isAnswerLost)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero =>
        {
            // Without aura the toilet is still locked, which the dialog below confirms.
            hero.Aura = 0;
            // The loop variable is a reference, so the product is written into the hero's own
            // attributes. Twenty times the strength is there to win the fight, as the key comes
            // only with a victory.
            foreach (ref long attribute in hero.Attribut) attribute *= 20;
        });
        game.Run(new OpenToiletCommand());
        Assert.Equal(ScreenType.Dialog, Road.Top);
        game.Press(Key.Return);

        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.CircusOfTerror, DungeonScreenMode.Default));
        game.Click("Fight");
        game.WaitFor(() => Road.Top == ScreenType.Fight);
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        Assert.True(Road.Model.Players.Own.OwnInventory.HasItemOfType(new(ItemType.Key, ItemPictures.ToiletKey)));
        if (isAnswerLost) game.Outage.Loses = "PlayerToilettOpenWithKey";
        game.Run(new OpenToiletCommand());
        game.Outage.Mend();
        // If the first answer was lost, opening the toilet again must end in the same celebration
        // as an undisturbed first try.
        if (isAnswerLost) game.Run(new OpenToiletCommand());
        Assert.Equal((ScreenType.FeatureUnlock, true), (Road.Top, Road.Model.Tavern.IsToiletUnlocked));
    }

    [Fact]
    public void A_new_place_is_celebrated_and_entered()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenFeatureUnlockedCommand(UnlockType.Toilet, -1));
        Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
        game.Click("Continue");
        Assert.Equal(ScreenType.Toilet, Road.Top);
    }
}
