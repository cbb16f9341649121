/*
 * Plays the life of the pets: hatching, feeding, fights in the habitat, against other players and
 * for the guild, and the barn at nightfall. Tests arrange the hero's state, move through the nest
 * by key, click and drag, and compare the model with what is shown. Hatch, Feed and LeaveFight
 * carry the steps that recur, and each expects a certain screen to be open when it is called.
 * Several tests turn on whether a fight is free or costs a mushroom, so the balance is read before
 * the first action.
 */
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PetsModel;

namespace VantorGames.Road.Tests;

public sealed class PetTests
{
    private static OwnPetsData Own => Road.Model.Pets.Own;
    /// <summary>
    /// Looked up anew at each use and cast to the nest, so it throws when another screen is open.
    /// </summary>
    private static PetsScreen Nest => (PetsScreen)ScreenManager.Instance!.CurrentScreen!;

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void From_the_new_nest_to_the_first_pet_that_is_won(string device)
    {
        using var game = Road.WithHero(device: device);
        // Level 75 brings the nest, and the celebrations that follow are awaited before the egg is
        // hatched.
        game.Arrange(hero => (hero.Level, hero.GetProgress(isShadow: false)[0]) = (75, 0));
        game.WaitFor(() => Road.Top == ScreenType.LevelUp || Road.Top == ScreenType.FeatureUnlock);
        Hatch(game, 1);

        for (int meal = 0; meal < 3; meal++) Feed(game, 1);
        // Three meals raise the pet from level 1 to 4, and three fruits are left at index 0.
        Assert.Equal((4, 3, 3), (Own.GetPet(1).Level, Own.GetPet(1).Status, Road.Model.Ressources.Fruits[0]));

        // The second floor has the egg of the second pet.
        game.Arrange(hero => (hero.Pets.PetLevel[0], hero.Pets.Dungeon[0]) = (60, 1));
        // The lists on the server side start at 0, so index 0 is the pet with the number 1. The
        // portrait is forced open so that its button can be clicked.
        Nest.ToggleAttackPortrait(forceOpen: true);
        game.Click("Enter");
        Assert.Contains("Pickpocket, level 2", game.Stage.Texts);
        game.Click("Fight");
        LeaveFight(game);
        Assert.Equal(2, Own.GetProgress(PetType.Shadow));
        Hatch(game, 2);
    }

    [Theory]
    [InlineData(PetFightHotkeyMode.Habitat)]
    [InlineData(PetFightHotkeyMode.PvP)]
    public void Whoever_goes_from_one_fight_of_the_pets_to_the_next_with_Return_pays_a_mushroom_only_after_a_look(PetFightHotkeyMode kind)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // They lose, since a victory is celebrated.
        game.Arrange(hero => (hero.Pets.PetLevel[0], hero.Pets.Dungeon[0], hero.Pets.DungeonEnemyLevel[0]) = (1, 15, 200));
        game.Run(new OpenPetsCommand(Own.GetPet(1)));
        // Tells the nest which kind of fight Return goes on with. The mode is a static member, so
        // it is set for each case.
        PetsScreen.HotkeyMode = kind;
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // Twenty presses, 0.6 seconds apart, use up the free fight but must not reach into the
        // mushrooms.
        Press(0.6, times: 20);
        Assert.Equal((false, mushrooms), (kind == PetFightHotkeyMode.PvP ? Own.HasFreePvPTry : Road.Model.Dungeons.HasFreePetTry,
            Road.Model.Ressources.Mushrooms));
        // What a fight takes is told when its end has been seen.
        Press(1, times: 3);
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);

        // Lets time pass before each press and settles only after the last, so the presses stay
        // exactly one pause apart.
        void Press(double pause, int times)
        {
            for (int press = 0; press < times; press++)
            {
                game.Stage.Advance(pause);
                game.Stage.Press(Key.Return);
            }
            game.Stage.Settle();
        }
    }

    [Fact]
    public void The_barn_grows_dark_round_whoever_stands_in_it_at_nightfall()
    {
        // The game begins ten seconds before 18:00, so the light changes while the hero is already
        // in the barn and not on entering it.
        using var game = Road.WithHero(begin: new(2026, 6, 1, 17, 59, 50, TimeSpan.Zero));
        game.Press(Key.S);
        game.WaitFor(() => Road.Top == ScreenType.Stable);
        var barn = ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<Backdrop>()!;
        Assert.Equal("background", barn.Picture.Sprite?.Name);
        game.WaitFor(() => barn.Picture.Sprite?.Name == "dealer_night");
    }

    [Fact]
    public void Who_has_a_pet_before_he_has_a_nest_is_told_of_the_nest_all_the_same()
    {
        using var game = Road.WithHero();
        // The pet comes in a step of its own before the level, since the order is what the test is
        // about.
        game.Arrange(hero => hero.Pets.PetLevel[55] = 1);
        game.Arrange(hero => hero.Level = 75);
        Assert.Contains(Road.Model.Players.Own.FeatureUnlocks, unlock => unlock.Type == UnlockType.PetNest);
    }

    [Fact]
    public void Each_element_attacks_once_and_Return_offers_the_next_for_a_mushroom()
    {
        using var game = OpenNest();
        long mushrooms = Road.Model.Ressources.Mushrooms;
        game.Click($"{Own.ShadowPetsTotalLevel}");
        game.Click("Fight");
        Assert.Contains(game.Stage.Texts, text => text.StartsWith($"{Road.Model.Players.Own.Name} against ", StringComparison.Ordinal));
        LeaveFight(game);
        // The first attack was free, so the balance is as before. The Light pets further down cost
        // one mushroom.
        Assert.Equal((true, mushrooms), (Own.ShadowAttackStatus, Road.Model.Ressources.Mushrooms));

        game.Wait(1);
        game.Stage.Advance(0.2);
        game.Press(Key.Return);
        Assert.Contains(game.Stage.Texts, text => text.Contains("your Light pets", StringComparison.Ordinal));
        game.Pay();
        LeaveFight(game);
        Assert.Equal((true, mushrooms - 1), (Own.LightAttackStatus, Road.Model.Ressources.Mushrooms));
    }

    [Fact]
    public void Fruit_leads_to_those_who_eat_it_comes_from_the_backpack_first_and_is_refused_by_the_grown()
    {
        using var game = OpenNest();
        Feed(game, 1);
        Assert.Contains("Fully grown", game.Stage.Texts);
        game.Press(Key.Escape);

        game.Arrange(hero => hero.TryAddItem(new World.Players.Slot { Type = ItemType.Egg, PicIndex = 35 }));
        // Read after the egg has gone into the backpack, whose fruit this number does not include.
        var (plums, level) = (Road.Model.Ressources.Fruits[(int)PetType.Water], Own.GetPet(82).Level);
        game.Click(Fruit(PetType.Water));
        Feed(game, 82);
        // The count over stock and backpack has fallen back to the number in stock, so the fruit
        // that was eaten came from the backpack.
        Assert.Equal((plums, level + 1), (PetHelper.CountFruit(Road.Model, PetType.Water), Own.GetPet(82).Level));
        Assert.Equal(plums, Road.Model.Ressources.Fruits[(int)PetType.Water]);
    }

    [Fact]
    public void Two_eggs_hatch_in_turn_though_a_dialog_cuts_the_first_short()
    {
        using var game = OpenNest(eggs: [14, 15]);
        // The dialog opens while the first egg is hatching. Half a second later it is on top, and
        // pet 14 is still the current one beneath it.
        game.Run(new OpenPlayerLevelUpCommand());
        game.Stage.Advance(0.5);
        Assert.Equal((ScreenType.LevelUp, 14), (Road.Top, Nest.CurrentPet!.ID));
        game.Press(Key.Escape);
        Hatch(game, 15);
        Feed(game, 15);
        // Looks at the level written on the pet's own view, which must have been refreshed
        // although the hatching before it was cut short.
        Assert.Contains("2", Nest.FindPetView(15)!.Node.GetAllBelow<Caption>().Select(caption => caption.Text));
    }

    [Fact]
    public void An_egg_whose_answer_is_lost_locks_nothing()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.AddUnlock(UnlockType.Pet, 14));
        // Loses the answer to the unlocking of the egg, so the nest has to go on without it.
        game.Outage.Loses = "UnlockFeature";
        game.Press(Key.K);
        // At most five dialogs are closed on the way to the nest; if it is not reached by then,
        // the last assertion fails.
        for (int dialogs = 0; dialogs < 5 && Road.Top != ScreenType.Pets; dialogs++)
        {
            game.Press(Key.Escape);
            game.Stage.Advance(3);
        }
        game.Outage.Mend();
        int level = Own.GetPet(2).Level;
        Feed(game, 2);
        Assert.Equal((ScreenType.Pets, level + 1), (Road.Top, Own.GetPet(2).Level));
    }

    [Fact]
    public void A_pet_that_was_fed_to_level_100_fights_the_hydra_for_the_guild()
    {
        using var game = OpenNest();
        // Shows the Light pets first, since Feed needs the view of pet 21 to be there.
        game.Click("Light");
        for (int meal = 0; meal < 3; meal++) Feed(game, 21);
        game.Run(new OpenOwnGuildCommand());
        game.Click("Pets");
        game.Click(GuildInfoScreen.Current!.Node.GetBelow<GuildPetTabView>()!.Node.GetBelow<Tool>()!);
        game.Stage.Advance(0.5);
        game.Click("Light");
        game.Click("Lop");
        Assert.Equal(21, Road.Model.Guilds.Own!.PetID);
        game.Click(GuildInfoScreen.Current.Node.GetBelow<GuildPetTabView>()!.Node.GetAllBelow<SmallButton>()
            .First(button => button.TextID == "fight_free"));
        game.WaitFor(() => Road.Top == ScreenType.Fight);
        Assert.Contains("Lop", game.Stage.Texts);
    }

    /// <summary>
    /// The eggs are added before the nest is opened, so they are waiting when it appears. The
    /// caller disposes of the game.
    /// </summary>
    private static Road OpenNest(params int[] eggs)
    {
        var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => Array.ForEach(eggs, egg => hero.AddUnlock(UnlockType.Pet, egg)));
        game.Press(Key.K);
        return game;
    }

    private static void Continue(Road game)
    {
        game.Stage.Advance(0.6);
        game.Click("Continue");
    }

    /// <summary>After whatever else there is to celebrate.</summary>
    private static void Hatch(Road game, int pet)
    {
        while (Road.Top != ScreenType.ElementUnlock) Continue(game);
        // The loop stops at the hatching without leaving it. This click does that, and
        // achievements which come up afterwards are clicked away too.
        Continue(game);
        game.Stage.Advance(3);
        while (Road.Top == ScreenType.Achievement) Continue(game);
        Assert.Equal((pet, 1), (Nest.CurrentPet!.ID, Nest.CurrentPet.Level));
    }

    private static PetFruitComponent Fruit(PetType type) =>
        ScreenManager.ScreenContainer.GetAllBelow<PetFruitComponent>().Single(fruit => fruit.Fruit == type);

    /// <summary>
    /// Drags the fruit of the pet's own element onto its view. Fruit and pet must both be on the
    /// screen, so callers change to the right element first.
    /// </summary>
    private static void Feed(Road game, int pet)
    {
        game.Stage.Advance(0.6);
        game.Stage.Drag(Fruit(Own.GetPet(pet).Type), Nest.FindPetView(pet)!);
        game.Stage.Settle();
    }

    private static void LeaveFight(Road game)
    {
        game.WaitFor(() => Road.Screen == ScreenType.Fight);
        // Escape may be needed more than once, for the fight and for what follows it. Twenty
        // presses are the limit, and the assertion below reports a fight that was not left.
        for (int presses = 0; presses < 20 && Road.Screen != ScreenType.Pets; presses++)
        {
            game.Stage.Advance(1);
            game.Press(Key.Escape);
        }
        Assert.Equal(ScreenType.Pets, Road.Screen);
    }
}
