/*
 * Plays the underworld from first building to lured heroes through a complete game driven by
 * clicks and keys. Each test prepares the hero with Arrange, goes to the underworld screen, acts
 * as a player would, and then compares the static Road.Model or the texts on the stage with
 * amounts it copied beforehand. GoDown must come before a building is clicked there;
 * FillTimeMachine calls it itself and leaves the screen open with time in the store. Road.Screen
 * can name the underworld while Road.Top names a dialog lying over it, so the tests choose between
 * the two with care.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.UnderworldModel;
using static VantorGames.HarnockAndZindle.UnderworldModel.UnderworldBuildingType;

namespace VantorGames.Road.Tests;

public sealed class UnderworldTests : IDisposable
{
    private const int Hour = 3600;

    /// <summary>
    /// xUnit creates a new instance for each test and each theory row, so every case has its own
    /// hero and Dispose ends it.
    /// </summary>
    private readonly Road _road = Road.WithHero(HeroStart.Grown);

    /// <summary>
    /// Read from the model at each access, so an earlier amount must be copied to a local before
    /// acting.
    /// </summary>
    private static Underworld Underworld => Road.Model.Underworld;
    private static Ressources Own => Road.Model.Ressources;

    public void Dispose() => _road.Dispose();

    [Fact]
    public void A_new_underworld_is_built_up_until_its_first_hero_is_beaten()
    {
        _road.Arrange(hero =>
        {
            hero.Tower.BuildingLevel.Clear();
            // The sum asked for is the whole balance, so no souls from the prepared hero are left
            // over.
            hero.TrySpend(World.Players.Resource.Souls, hero[World.Players.Resource.Souls]);
            hero.AddUnlock(UnlockType.Underworld, 0);
        });
        // The unlock may already have brought up its own screen, and then the click on the
        // fortress is left out.
        if (Road.Top != ScreenType.FeatureUnlock) _road.Click("Fortress");
        _road.Wait(1);
        ClickMainButton();
        // Waits for Screen, not Top, because a tutorial may cover the underworld; the loop after
        // it closes those one by one.
        _road.WaitFor(() => Road.Screen == ScreenType.Underworld);
        while (Road.Top == ScreenType.Tutorial) _road.Press(Key.Escape);
        // CanLure is checked before each of the three buildings, so it must still be false when
        // only the gate is missing. The hour after each order lets the construction finish.
        foreach (var building in (UnderworldBuildingType[])[GoblinPit, HeartOfDarkness, UnderworldGate])
        {
            Assert.False(Underworld.CanLure);
            Click(building);
            ClickMainButton();
            _road.Wait(Hour);
        }
        // An untrained goblin loses about one fight in six.
        _road.Arrange(hero => hero.Tower.Companion(0).UnitUpgrade = 50);
        // Taken only after the building is done, so that its costs do not disturb the comparison.
        long souls = Own.Souls;

        _road.Click("Lure");
        Assert.Equal(ScreenType.PvPPrefightDialog, Road.Top);
        _road.Click("Fight");
        // The souls must be unchanged while the fight is shown; the gain may appear only once it
        // is over.
        Assert.Equal((ScreenType.Fight, souls), (Road.Top, Own.Souls));
        PressReturnUntil(ScreenType.Underworld);
        Assert.Contains("1 of 1", _road.Stage.Texts);
        Assert.True(Own.Souls > souls);
    }

    [Fact]
    public void Souls_and_gold_are_harvested_and_spent_on_the_guards()
    {
        GoDown();
        _road.Wait(Hour);
        // What is owned plus what lies in store is the least to expect. The stores may go on
        // filling until the clicks, hence >= below.
        var (souls, coins) = (Own.Souls + Underworld.SoulsInStoreCalculated, Own.Coins + Underworld.GoldInStoreCalculated);
        var line = new SlowLine(_road);
        Click(SoulExtractor);
        Click(GoldPit);
        // Both stores have been clicked by now, so neither harvest is checked before the line is
        // opened.
        line.Open();
        Assert.True(Own.Souls >= souls && Own.Coins >= coins && Road.Top == ScreenType.Underworld);

        int attribute = Underworld.GetUnit(UnderworldUnitType.Goblin).Attribute;
        _road.Click(
            ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<HarnockAndZindle.View.Board>()!.Node.GetBelow<HarnockAndZindle.View.Tool>()!);
        _road.Click("Upgrade");
        // The new value must be on display, grouped as in 1,234. This alone would also pass with
        // an unchanged value, so the next assertion demands growth.
        Assert.Contains(Underworld.GetUnit(UnderworldUnitType.Goblin).Attribute.ToString("n0", System.Globalization.CultureInfo.InvariantCulture),
            _road.Stage.Texts);
        Assert.True(Underworld.GetUnit(UnderworldUnitType.Goblin).Attribute > attribute);
    }

    [Fact]
    public void The_time_machine_is_filled_and_pays_after_its_fight()
    {
        FillTimeMachine();
        long coins = Own.Coins;
        Click(TimeMachine);
        Assert.Equal((ScreenType.Fight, coins), (Road.Top, Own.Coins));
        PressReturnUntil(ScreenType.Underworld);
        // Coins were still unchanged when the fight began, so the payment and the emptied store
        // show up only here.
        Assert.True(Own.Coins > coins && Underworld.AdventureTimeInStore == 0);
    }

    [Fact]
    public void The_arrow_of_a_full_store_leads_to_its_improvement_and_empties_nothing()
    {
        FillTimeMachine();
        // Info boxes are indexed by the enum value itself, whereas BuildingLevel is indexed by the
        // value minus one.
        var box = ((UnderworldScreen)ScreenManager.Instance!.CurrentScreen!).BuildingInfoBoxes[(int)TimeMachine];
        _road.Click(box.Node.GetAllBelow<HarnockAndZindle.View.Hotspot>()[^1]);
        Assert.Equal(ScreenType.UnderworldBuildingInfoDialog, Road.Top);
        Assert.True(Underworld.AdventureTimeInStore > 0);
    }

    [Fact]
    public void A_time_machine_that_refuses_holds_nothing_back()
    {
        FillTimeMachine();
        _road.Outage.Rewrites = _ => "Error:unknown";
        Click(TimeMachine);
        _road.Outage.Mend();
        _road.Outage.Rewrites = null;
        // Read after the refusal. If the failed request still held back changes of the balance,
        // the gain of 7 would not show: 20 must become 27.
        long mushrooms = Own.Mushrooms;
        _road.Arrange(hero => hero.Gain(World.Players.Resource.Mushrooms, 7));
        Assert.Equal(mushrooms + 7, Own.Mushrooms);
    }

    [Fact]
    public void A_hero_is_picked_from_the_hall_of_fame_and_lured()
    {
        GoDown();
        _road.Click("Lure");
        string offered = Underworld.NextHeroToLure!.Name;
        _road.Click("Find another");
        // The page that opens must belong to the hero who was on offer before the click.
        Assert.Equal(offered, Road.Model.Players.CurrentPlayer!.Name);
        _road.Click("Lure");
        _road.Click("OK");
        PressReturnUntil(ScreenType.Underworld);
        // Screen is the underworld again, yet Top is already the dialog for the next fight.
        Assert.Equal((1L, ScreenType.PvPPrefightDialog), (Underworld.BattlesToday, Road.Top));
    }

    /// <summary>
    /// Lured equals gate in the second and third rows, so the third proves that a missing gate is
    /// named before a used-up day.
    /// </summary>
    [Theory]
    [InlineData(0, 5, true, "lure_hero_button")]
    [InlineData(5, 5, false, "underworld_lure_done")]
    [InlineData(0, 0, false, "underworld_lure_needs_gate")]
    public void The_page_of_a_hero_says_why_he_cannot_be_lured(int lured, int gate, bool canLure, string tip)
    {
        _road.Arrange(hero => (hero.Tower.BattlesToday, hero.Tower.BuildingLevel[(int)UnderworldGate - 1]) = (lured, gate));
        _road.Run(new ShowPlayerCommand(Road.Model.Guilds.Own!.Item(1)!.Name, ScreenPosition.Right, CharacterScreenMode.Other));
        _road.Stage.Advance(0.2);
        _road.Press(Key.Keypad7);
        Assert.Contains(_road.Stage.Loop.Scene.Root.GetAllBelow<Core.UI.Components.VantorButton>(),
            tile => tile.Interactable == canLure && tile.Node.Get<Core.UI.Components.ToolTip>()?.ToolTipTextID == tip);
    }

    [Fact]
    public void A_hero_who_was_lured_counts_although_the_answer_was_lost()
    {
        GoDown();
        _road.Click("Lure");
        _road.Outage.Loses = "UnderworldAttack";
        _road.Pay();
        _road.Outage.Mend();
        // The answer was lost, so the count can only be right if the game learns of the lure in
        // another way.
        _road.WaitFor(() => _road.Stage.Texts.Any(text => text.EndsWith("Lured today: 1 of 5", StringComparison.Ordinal)));
    }

    /// <summary>
    /// In the first row pit and heart are both at 3, so the next level, 4, is above the heart. The
    /// second and third rows differ only in the pit's level, 15 or 14, which changes the reason.
    /// </summary>
    [Theory]
    [InlineData(GoblinPit, 3, 3, "First the heart must reach level 4.")]
    [InlineData(GoldPit, 15, 15, "First everything else must be as good as it gets.")]
    [InlineData(GoldPit, 14, 15, "You cannot afford that yet.")]
    [InlineData(Keeper, 15, 15, "")]
    public void A_building_that_cannot_grow_says_why(UnderworldBuildingType building, int level, int heart, string reason)
    {
        // Index 0 is the heart. It is assigned last, so it would win if the building were the
        // heart itself.
        _road.Arrange(hero => (hero.Tower.BuildingLevel[(int)building - 1], hero.Tower.BuildingLevel[0]) = (level, heart));
        Assert.Equal(reason, UnderworldBuildingInfoScreen.GetHindranceReason(Underworld, building));
        Assert.False(Restrictions.CanUpgradeBuilding(Underworld, building));
    }

    private void GoDown()
    {
        _road.Press(Key.U);
        _road.WaitFor(() => Road.Top == ScreenType.Underworld);
    }

    private void FillTimeMachine()
    {
        // An empty store makes the click on the machine offer to pour some in; with time inside,
        // the same click starts the fight.
        _road.Arrange(hero => hero.Tower.TimeInStore = 0);
        GoDown();
        Click(TimeMachine);
        _road.Click("Pour some in");
        // Closes the dialog, so that the next click reaches the building.
        _road.Press(Key.Escape);
    }

    /// <summary>
    /// Needs an open dialog, as CurrentDialog is not checked for null.
    /// </summary>
    private void ClickMainButton() => _road.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<HarnockAndZindle.View.MainButton>()!);

    private void Click(UnderworldBuildingType building) =>
        _road.Click(_road.Stage.Loop.Scene.Root.GetAllBelow<UnderworldBuildingComponent>().Find(found => found.BuildingType == building)!);

    /// <summary>
    /// Looks at the screen before each Return, so that no key press goes to the screen it was
    /// waiting for. It compares Screen, so a dialog on top does not keep it going.
    /// </summary>
    private void PressReturnUntil(ScreenType screen) => _road.WaitFor(() =>
    {
        _road.Wait(1);
        if (Road.Screen != screen) _road.Press(Key.Return);
        return Road.Screen == screen;
    }, seconds: 120);
}
