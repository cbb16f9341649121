/*
 * Plays a grown hero's fortress through its screens: building, gathering, training, lessons,
 * attacks, the gem mine and the secret depot. Enter opens the fortress, Find and OpenLessons fetch
 * what is to be clicked, and the results are read from the player's model or, through Arrange,
 * from the hero in the world. Many tests are about a click that is repeated while its answer is
 * late or lost. SlowLine holds answers back until Open, while game.Outage loses them or cuts the
 * line until Mend. What is compared is noted before the click, since the model changes under the
 * test.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.UnderworldModel;

namespace VantorGames.Road.Tests;

public sealed class FortressTests
{
    /// <summary>
    /// In seconds, and long enough for the building, the training and the gem search below to end.
    /// </summary>
    private const int Day = 86_400;

    /// <summary>
    /// Fetched from the model at each use, so a check sees the state after the latest answer.
    /// </summary>
    private static OwnFortress Fortress => Road.Model.Fortresses.Own;

    private static Road Enter()
    {
        var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenFortressCommand(forceFortress: true));
        return game;
    }

    /// <summary>
    /// Searches the whole scene, so the fortress has to be on the screen. Without a match it gives
    /// null in spite of its type.
    /// </summary>
    private static BuildingComponent Find(Road game, BuildingType building) =>
        game.Stage.Loop.Scene.Root.GetAllBelow<BuildingComponent>().Find(found => found.BuildingType == building)!;

    /// <summary>The button that buys one.</summary>
    private static WordButton OpenLessons(Road game, ScreenType place)
    {
        // Raises all buildings to level 20, so that a lack of buildings does not stand in the way
        // of the lessons.
        game.Arrange(hero => hero.BuildingLevel.Fill(20));
        game.Run(place == ScreenType.UnderworldUnitDialog
            ? new OpenUnderworldUnitDialogCommand(UnderworldUnitType.Goblin)
            : new OpenDialogAction<NullScreenProperties>(place, NullScreenProperties.Properties));
        // The dialogs name their button differently, so it is found by either of two text IDs and
        // not by its words.
        return ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<WordButton>().Find(button => button.TextID is "fort_teach" or "improve")!;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_building_is_enlarged_and_stands_when_its_time_has_come(bool isAboutToStop)
    {
        using var game = Enter();
        int level = Fortress.GetBuildingLevel(BuildingType.Barracks);
        game.Click(Find(game, BuildingType.Barracks));
        game.Click("Improve");
        Assert.Equal((ScreenType.Fortress, BuildingType.Barracks), (Road.Top, Fortress.BuildIndex));

        if (isAboutToStop)
        {
            game.Click(Find(game, BuildingType.Barracks));
            game.Click("Stop");
            // The question about stopping stays open while the building is completed in the world,
            // and the cut line keeps that news from the player.
            game.Outage.IsCut = true;
        }
        game.Wait(Day);
        game.Outage.IsCut = false;
        // This "Yes" comes too late. The building must be finished all the same, one level up, and
        // not be taken back.
        if (isAboutToStop) game.Click("Yes");
        game.WaitFor(() => Fortress.BuildIndex == BuildingType.None);
        Assert.Equal((level + 1, BuildingType.None), (Fortress.GetBuildingLevel(BuildingType.Barracks), Fortress.BuildIndex));
    }

    [Fact]
    public void A_store_tells_under_the_pointer_what_it_holds()
    {
        using var game = Enter();
        game.Stage.PointAt(game.Stage.Loop.Scene.Root.GetAllBelow<FortressDepotResourceBar>()[0]);
        // The text appears only after the pointer has rested for a moment.
        game.Stage.Advance(seconds: 1);
        Assert.Contains(game.Stage.Texts,
            text => text.Contains("Wood \n", StringComparison.Ordinal) && text.Contains(" / ", StringComparison.Ordinal));
    }

    [Fact]
    public void A_click_brings_in_the_wood()
    {
        using var game = Enter();
        game.Wait(3600);
        // Both are read before the click: what he owns and what the hut should hold after an hour.
        var (wood, made) = (Road.Model.Ressources.Wood, Fortress.WoodInStoreCalculated);
        game.Click(Find(game, BuildingType.WoodCuttersHut));
        // The hut goes on working between the reading and the click, so up to 5 more are accepted.
        Assert.InRange(Road.Model.Ressources.Wood, wood + made, wood + made + 5);
        // The click must gather the wood and not open a dialog of the building.
        Assert.Equal(ScreenType.Fortress, Road.Top);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // the answers overtake one another
    public void Two_stores_are_emptied_though_the_answer_about_the_first_is_still_on_its_way(bool lastFirst)
    {
        using var game = Enter();
        game.Wait(3600);
        var own = Road.Model.Ressources;
        // The sums expected in the end, taken before the line is slowed: what he owns and what
        // lies in the store.
        var (wood, stone) = (own.Wood + Fortress.WoodInStoreCalculated, own.Stone + Fortress.StoneInStoreCalculated);
        var (line, boxes) = (new SlowLine(game), ((ABuildingScreen)ScreenManager.Instance!.CurrentScreen!).BuildingInfoBoxes);
        foreach (var building in new[] { BuildingType.WoodCuttersHut, BuildingType.WoodCuttersHut, BuildingType.Quarry })
            game.Click(boxes[(int)building]);
        // Three clicks, two requests: the second click on the hut is dropped while its first is on
        // the way, but the quarry need not wait for the hut.
        Assert.Equal(2, ARequest.GetRequestCount("FortressGather"));
        // Lets the answers through, in the second case the last one first. An older answer must
        // not undo what the newer one brought.
        line.Open(lastFirst);
        Assert.InRange(own.Wood, wood, wood + 5);
        Assert.InRange(own.Stone, stone, stone + 5);
    }

    [Fact]
    public void A_click_after_a_lost_answer_brings_in_the_wood_too()
    {
        using var game = Enter();
        game.Wait(3600);
        var (wood, made) = (Road.Model.Ressources.Wood, Fortress.WoodInStoreCalculated);
        // The answer to a plain poll is lost, so the player's side has missed something when the
        // click follows.
        game.Outage.Loses = "Poll";
        game.Run(new PollRequest());
        game.Outage.Mend();
        game.Click(Find(game, BuildingType.WoodCuttersHut));
        Assert.InRange(Road.Model.Ressources.Wood, wood + made, wood + made + 5);
    }

    [Fact]
    public void Soldiers_are_trained_taught_and_sent_to_a_neighbour()
    {
        using var game = Enter();
        int soldiers = Fortress.Soldiers;
        game.Run(new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new(UnitType.Soldier)));
        game.Click("Train");
        // The dialog proposes as many as there is room for, so those at hand and those in training
        // make up the maximum.
        Assert.Equal(soldiers + Fortress.SoldiersInQueue, Fortress.MaxSoldiers);
        game.Wait(Day);
        Assert.Equal((Fortress.MaxSoldiers, 0), (Fortress.Soldiers, Fortress.SoldiersInQueue));

        game.Run(new OpenFortressAttackScreen());
        Assert.Contains("How many may go?", game.Stage.Texts);
        // The choice begins at none, and one step to the right sends a single soldier.
        game.Stage.Press(Key.Right);
        game.Stage.Settle();
        Assert.Contains("1 soldier, level 75", game.Stage.Texts);
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    [Theory]
    [InlineData(ScreenType.HallOfKnightsDialog)]
    [InlineData(ScreenType.FortressUnitUpgradeDialog)]
    [InlineData(ScreenType.UnderworldUnitDialog)]
    public void A_click_too_many_pays_for_no_second_lesson_at_another_price(ScreenType place)
    {
        using var game = Enter();
        var improve = OpenLessons(game, place);
        game.Click(improve);
        var purse = Purse();
        // Comes at once after the first click, when the button already stands for the next lesson
        // at its new price. It must not be paid for by accident.
        game.Click(improve);
        Assert.Equal(purse, Purse());
        // After half a second a click counts as meant, and it has to cost something again.
        game.Wait(0.5);
        game.Click(improve);
        Assert.NotEqual(purse, Purse());

        static (long, long) Purse() => (Road.Model.Ressources.Coins, Road.Model.Ressources.Wood);
    }

    [Theory]
    [InlineData("FortressGroupBonusUpgrade", ScreenType.HallOfKnightsDialog)]
    [InlineData("FortressUpgrade", ScreenType.FortressUnitUpgradeDialog)]
    [InlineData("UnderworldUpgradeUnit", ScreenType.UnderworldUnitDialog)]
    [InlineData(null, ScreenType.HallOfKnightsDialog)]      // the world has not heard it
    public void A_lesson_that_is_asked_for_once_more_after_a_lost_answer_is_one_lesson(string? lost, ScreenType place)
    {
        using var game = Enter();
        var improve = OpenLessons(game, place);
        long before = CountLessons();
        (game.Outage.Loses, game.Outage.IsCut) = (lost, lost == null);
        // The lesson is given in the first three cases and only its answer lost. In the last case
        // the line is cut and the world hears nothing.
        game.Click(improve);
        game.Outage.Mend();
        game.Wait(0.5);
        // The player cannot tell the two apart and clicks again. Either way there must be one
        // lesson: the repetition is recognised, or it is the first to arrive.
        game.Click(improve);
        Assert.Equal(before + 1, CountLessons());
        game.Wait(0.5);
        game.Click(improve);
        // A click after an answer that did arrive is a new wish, so the recognition must not
        // swallow it.
        Assert.Equal(before + 2, CountLessons());

        long CountLessons()
        {
            long count = 0;
            // Counts in the world and not in the player's model, which does not know of a lesson
            // whose answer was lost. The sum covers all three places, though a test raises only
            // one of them.
            game.Arrange(hero => count = hero.HallOfKnights + hero.UnitUpgrade.ToArray().Sum() + hero.Tower.Companion(0).UnitUpgrade);
            return count;
        }
    }

    [Fact]
    public void A_neighbour_who_is_looked_for_once_more_after_a_lost_answer_costs_silver_once()
    {
        using var game = Enter();
        game.Click("Attack");
        game.Wait(1);
        // The price is noted beforehand too, so that both come from the same moment.
        long coins = Road.Model.Ressources.Coins, price = Road.Model.RerollTimes.FortressRerollPrice;
        game.Outage.Loses = "FortressEnemy";
        game.Click("Next");
        game.Outage.Mend();
        game.Wait(1);
        game.Click("Next");
        // Fetches the balance from the world, so that a second charge would show.
        game.Run(new PollRequest());
        Assert.Equal(coins - price, Road.Model.Ressources.Coins);
    }

    [Fact]
    public void Soldiers_are_trained_while_their_barracks_are_enlarged()
    {
        using var game = Enter();
        game.Click(Find(game, BuildingType.Barracks));
        game.Click("Improve");
        // The barracks are still being enlarged at this point, as the day they need has not
        // passed.
        game.Run(new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new(UnitType.Soldier)));
        game.Click("Train");
        Assert.NotEqual(0, Fortress.SoldiersInQueue);
    }

    [Fact]
    public void The_troop_that_was_chosen_for_one_neighbour_is_not_sent_to_the_next()
    {
        using var game = Enter();
        game.Click("Attack");
        long first = Fortress.NextEnemyID;
        // Chooses a soldier for the first neighbour, and the next key goes on to another one.
        game.Press(Key.Right);
        game.Press(Key.Up);
        game.Press(Key.Return);
        Assert.NotEqual(first, Fortress.NextEnemyID);
        // Return sends nobody, because the choice went back to none with the new neighbour. Only
        // after a fresh choice does the fight begin.
        Assert.Equal(ScreenType.FortressAttack, Road.Top);

        game.Click(game.Stage.Loop.Scene.Root.GetBelow<HarnockAndZindle.View.AmountSlider>()!);
        game.Press(Key.Return);
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    [Fact]
    public void Two_clicks_on_a_slow_line_find_one_neighbour()
    {
        using var game = Enter();
        var line = new SlowLine(game);
        game.Click("Attack");
        game.Click("Attack");
        // Both clicks were made before an answer came, and the answers arrive only now.
        line.Open();
        Assert.Equal(ScreenType.FortressAttack, Road.Top);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void A_double_click_and_two_quick_keys_find_one_neighbour(bool isFree, bool byKey)
    {
        using var game = Enter();
        game.Click("Attack");
        // One second more than the time left, so that the free search is surely there.
        if (isFree) game.Wait(Fortress.NextFreeTryTimeLeft + 1);
        // Without the wait the search costs its price, and with it nothing.
        long coins = Road.Model.Ressources.Coins, price = isFree ? 0 : Road.Model.RerollTimes.FortressRerollPrice;
        FindNext();
        FindNext();
        // Two tries in a row count as one: the price is paid once, and after a free search the
        // second try does not cost the price either.
        Assert.Equal((false, coins - price), (Fortress.HasFreeTry, Road.Model.Ressources.Coins));

        void FindNext()
        {
            if (byKey) game.Press(Key.Down);
            else game.Click("Next");
        }
    }

    [Fact]
    public void After_a_search_whose_answer_was_lost_the_next_click_leads_to_the_neighbour()
    {
        using var game = Enter();
        game.Outage.Loses = "FortressEnemy";
        game.Click("Attack");
        game.Outage.Mend();
        // Leaves the lost search a moment to end, so that the next click is taken as a new one.
        game.Wait(1);
        game.Click("Attack");
        Assert.Equal(ScreenType.FortressAttack, Road.Top);
    }

    [Fact]
    public void After_an_attack_whose_answer_was_lost_the_next_neighbour_is_found_for_nothing()
    {
        using var game = Enter();
        game.Click("Attack");
        game.Press(Key.Right);
        // The attack takes place in the world, but the player does not hear of it.
        game.Outage.Loses = "FortressAttack";
        game.Press(Key.Return);
        game.Outage.Mend();
        // The neighbour is used up, and 0 says that none is found at present. Only then is the
        // next search the free one that follows an attack.
        game.WaitFor(() => Fortress.NextEnemyID == 0);
        long coins = Road.Model.Ressources.Coins;
        game.Press(Key.Up);
        game.WaitFor(() => Fortress.NextEnemyID > 0);
        Assert.Equal(coins, Road.Model.Ressources.Coins);
    }

    [Fact]
    public void Mushrooms_finish_a_building_only_at_the_second_click()
    {
        using var game = Enter();
        game.Click(Find(game, BuildingType.Barracks));
        game.Click("Improve");
        long mushrooms = Road.Model.Ressources.Mushrooms;
        game.Click(Find(game, BuildingType.Barracks));
        game.Click("Finish now");
        // The first click only asks, so nothing may be paid yet.
        Assert.Equal(mushrooms, Road.Model.Ressources.Mushrooms);

        // News of the fortress do not take the question back.
        game.Arrange(hero => hero.SetUnits(UnitType.Mage, 1));
        // The answer still belongs to the first question: the building is finished and the
        // mushrooms are gone.
        game.Confirm("Confirm");
        Assert.Equal(BuildingType.None, Fortress.BuildIndex);
        Assert.True(Road.Model.Ressources.Mushrooms < mushrooms);
    }

    [Fact]
    public void A_found_gem_waits_in_the_mine_until_the_backpack_has_room()
    {
        using var game = Enter();
        game.Click(Find(game, BuildingType.GemMine));
        game.Click("Search for gems");
        game.Click("Start search");
        game.Arrange(hero =>
        {
            // Tries as often as there are places. Seeds that differ from place to place give the
            // same potions in each run.
            for (int i = 0; i < hero.StorageSize; i++) hero.TryAddItem(World.Players.Trinkets.Potion(hero.Level, new Random(i)));
        });
        game.Wait(Day);
        // The time of the search is over, but the gem has no place to go and so the search stays
        // open.
        Assert.True(Fortress.IsHarvestingGems);

        game.Arrange(hero => hero.Stored(0).Clear());
        // Leaves the fortress and comes back, and on his return the gem must find the freed place.
        game.Run(new OpenUnderworldCommand());
        game.Wait(2);
        // Waits until the change of screens is over before the way back begins.
        game.WaitFor(() => ScreenManager.Instance!.Transition.Current == ScreenTransition.None);
        game.Run(new OpenFortressCommand(forceFortress: true));
        game.WaitFor(() => !Fortress.IsHarvestingGems);
    }

    /// <param name="floors">Behind the last of the circus, a key lies in the mine.</param>
    [Theory]
    [InlineData(9, ItemType.Gem)]
    [InlineData(10, ItemType.Key)]
    public void What_the_mine_has_dug_up_rises_from_it(int floors, ItemType shown)
    {
        using var game = Enter();
        game.Arrange((hero, realm) =>
        {
            // Sets up a search that began a minute ago and ends this very moment, so that the find
            // appears without a long wait.
            long[] dungeons = hero.GetProgress(isShadow: false);
            (dungeons[(int)DungeonType.CircusOfTerror], dungeons[(int)DungeonType.Easteros]) = (floors, DungeonKeys.Closed);
            (hero.GemSearch, hero.GemStartTime, hero.GemFinishTime) = (1, realm.Now - 60, realm.Now);
        });
        // The find is known by its picture, whose name begins with the number of the item's type.
        // It must also be visible, not just present in the tree.
        game.WaitFor(() => game.Stage.Loop.Scene.Root.GetAllBelow<FloatingText>().Any(text =>
            text.Image.Node.ActiveInTree && text.Image.Sprite?.Name.StartsWith($"itm{(int)shown}_", StringComparison.Ordinal) == true));
    }

    [Fact]
    public void The_secret_depot_gives_only_what_it_has()
    {
        using var game = Enter();
        var own = Road.Model.Ressources;
        var (wood, hidden) = (own.Wood, own.SecretWood);
        game.Run(new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(ScreenType.SecretResourceDepotDialog,
            new(ScreenManager.Instance!.CurrentScreen!)));
        game.Click("How much?");
        // The letter in between is passed over, so "12a345" becomes 12,345.
        foreach (char digit in "12a345") game.Stage.Type($"{digit}");
        game.Stage.Settle();
        Assert.Contains("12,345", game.Stage.Texts);
        Assert.Contains(game.Stage.Texts, text => text is "Not enough wood" or "Not enough stone");
        game.Press(Key.Return);
        game.Stage.Type("7");
        // After Return the next digit starts a new number: 7, not 123,457.
        Assert.Equal("7", Core.UI.Components.VantorInputField.ActiveInputField?.Value);

        // More stone than there is room for does not keep the wood in.
        game.Arrange(hero => hero.Gain(World.Players.Resource.Stone, hero.StoneMax));
        var panel = game.Stage.Loop.Scene.Root.GetAllBelow<FortressSecretDepotAmountSelection>()[0];
        // The small button puts in the whole amount and the next one fetches it, which empties the
        // secret wood.
        game.Click(panel.Node.GetBelow<HarnockAndZindle.View.SmallButton>()!);
        game.Click(panel.Node.GetAllBelow<HarnockAndZindle.View.WoodButton>()[0]);
        Assert.Equal((wood + hidden, 0L), (own.Wood, own.SecretWood));
    }

    [Fact]
    public void The_secret_depot_brings_up_wood_and_stone_together()
    {
        using var game = Enter();
        var own = Road.Model.Ressources;
        var (wood, stone) = (own.SecretWood, own.SecretStone);
        // Empties the open stores first, so that everything hidden has room and the sums are
        // exact.
        game.Arrange(hero =>
        {
            hero.TrySpend(World.Players.Resource.Wood, hero[World.Players.Resource.Wood]);
            hero.TrySpend(World.Players.Resource.Stone, hero[World.Players.Resource.Stone]);
        });
        game.Run(new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(ScreenType.SecretResourceDepotDialog,
            new(ScreenManager.Instance!.CurrentScreen!)));
        var line = new SlowLine(game);
        // Both requests go out before an answer is back, so the second must neither be dropped nor
        // overwritten by the first.
        foreach (var panel in game.Stage.Loop.Scene.Root.GetAllBelow<FortressSecretDepotAmountSelection>())
        {
            game.Click(panel.Node.GetBelow<HarnockAndZindle.View.SmallButton>()!);
            game.Click(panel.Node.GetAllBelow<HarnockAndZindle.View.WoodButton>()[0]);
        }
        line.Open();
        Assert.Equal((wood, stone, 0L, 0L), (own.Wood, own.Stone, own.SecretWood, own.SecretStone));
    }

    [Fact]
    public void On_a_phone_the_depot_stays_above_the_keyboard_and_gives_back_its_line()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenFortressCommand(forceFortress: true));
        game.Run(new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(ScreenType.SecretResourceDepotDialog,
            new(ScreenManager.Instance!.CurrentScreen!)));
        var keyboard = Core.UI.Components.TouchKeyboard.Instance!;
        var panel = game.Stage.Loop.Scene.Root.GetAllBelow<FortressSecretDepotAmountSelection>()[0];
        var field = panel.Node.GetBelow<HarnockAndZindle.View.Field>()!;
        game.Click(field);
        game.Stage.Type("1234");
        game.Stage.Advance(0.5);
        // The number must be seen just once, not a second time in a line of the keyboard.
        Assert.Single(game.Stage.Texts, "1,234");

        // As in a window so low that the keyboard would cover the field.
        float kept = field.Rect.WorldCenter.Y;
        // Pushes the dialog 600 down, so that the field would lie behind the keyboard.
        ScreenManager.Instance.CurrentDialog!.Rect.Position -= new System.Numerics.Vector2(0, 600);
        game.Stage.Advance(0.5);
        // Heights count from the middle of the screen, so the keyboard's upper edge is its height
        // less half the screen: with 500 and 1,200 that would be -100. The field must lie above
        // it, but no higher than it first stood.
        Assert.InRange(field.Rect.WorldCenter.Y, keyboard.Height - game.Stage.Loop.Scene.Root.Rect.Height / 2, kept);

        game.Click("Done");
        game.Stage.Advance(0.5);
        Assert.False(keyboard.HidesInput);
        // Once the keyboard is gone the lift is taken back, and the field is where the push of 600
        // had put it.
        Assert.Equal(kept - 600, field.Rect.WorldCenter.Y, tolerance: 1);
    }
}
