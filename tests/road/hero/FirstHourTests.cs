/*
 * Plays a young hero through the early game with commands, clicks, drags and key presses on a
 * stage whose clock the tests move. Arrange bends the hero's values first, and the assertions then
 * check which windows come up and in which order. GoOnQuest plays one whole quest and ends in
 * WatchFight, which returns what Celebrate saw while closing the windows over the screen. These
 * helpers act on the game, so calling them inside an assertion moves it on as well.
 */
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.RankingModel;
using VantorGames.HarnockAndZindle.ShopsModel;

namespace VantorGames.Road.Tests;

public sealed class FirstHourTests : IDisposable
{
    private const int SecondsToRead = 5;

    private readonly Road _road = Road.WithHero();

    private static OwnPlayer Own => Road.Model.Players.Own;
    private Engine.Scene.Node Root => _road.Stage.Loop.Scene.Root;

    public void Dispose() => _road.Dispose();

    [Fact]
    public void A_new_hero_grows_shops_dresses_fights_in_the_arena_and_opens_a_dungeon()
    {
        double start = _road.Stage.Loop.Clock.RealTime;
        long silver = Road.Model.Ressources.Coins;
        // The spreads run from left to right, so two quests are played here, and the level-up may
        // come in either.
        Assert.Contains(ScreenType.LevelUp, (ScreenType[])[.. GoOnQuest(), .. GoOnQuest()]);
        long wages = Road.Model.Ressources.Coins - silver;

        _road.Run(new OpenShopCommand(ShopType.Weapon));
        // Only what the two quests earned may be spent, not the coins held before; First throws if
        // no ware without mushrooms is that cheap.
        Wear(Slots(DragDropArea.WeaponShop).First(ware => ware.Item!.Mushrooms == 0 && ware.Item.Coins <= wages));
        _road.Run(new OpenCharacterCommand());
        Wear(Slots(DragDropArea.Backpack)[0]);

        _road.Run(new OpenArenaCommand());
        _road.Click(Root.GetAllBelow<MainButton>()[0]);
        Assert.Equal(Road.Model.Arena.Enemies.Length, _road.Stage.Texts.Count(text => text == "Strength"));
        _road.Pay();
        WatchFight();

        while (Own.Character.Level < 10) GoOnQuest();
        _road.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
        Celebrate();
        _road.Stage.Advance(4);
        _road.Stage.Settle();
        Assert.Contains("1. The Crowded Crypt", _road.Stage.Texts);
        // Everything above, up to level 10, has to fit into 40 * 60 = 2400 on the stage's clock.
        Assert.InRange(_road.Stage.Loop.Clock.RealTime - start, 0, 40 * 60);
    }

    [Fact]
    public void The_tip_of_the_tavern_waits_for_a_visit_without_a_celebration()
    {
        _road.Run(new OpenQuestGiverCommand());
        _road.Click("Set out");
        // One point short of the next level, so the quest's reward lifts him. The status is reset
        // after the click, because a hero who sets out with 0 meets a tip on the road.
        _road.Arrange(hero => (hero.TutorialStatus, hero.Exp) = (0, hero.ExpNext - 1));
        _road.Wait(Road.Model.GameStateMachine.ActionSecondsLeft);
        _road.WaitFor(() => Road.Top == ScreenType.Fight);
        Assert.Equal([ScreenType.LevelUp], WatchFight());
        _road.Run(new OpenArenaCommand());
        Celebrate();
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        Assert.Equal([ScreenType.Tutorial], Celebrate());
    }

    [Theory]
    [InlineData(true, ScreenType.Town)]
    [InlineData(false, ScreenType.Tutorial)]
    public void Only_who_has_not_been_in_the_hall_of_fame_is_sent_there(bool hasBeenThere, ScreenType seen)
    {
        _road.Arrange(hero => hero.TutorialStatus = 1);
        var stored = HarnockAndZindle.PlayerPreferences.PlayerPrefHandling.GetPlayers()[0];
        _road.Run(new HarnockAndZindle.Models.GameActions.LogoutCommand("test"));
        _road.Run(new LoginCommand(stored.Name, stored.Password, new OpenArenaCommand()));
        if (hasBeenThere) _road.Run(new OpenRankingCommand(RankingType.Heroes, Own.HeroRank));
        _road.Run(new OpenTownCommand());
        Assert.Equal(seen, Road.Top);
    }

    [Fact]
    public void A_tip_that_is_closed_by_the_way_back_does_not_come_again()
    {
        _road.Arrange(hero => hero.TutorialStatus = 0);
        _road.Run(new OpenArenaCommand());
        Assert.Equal(ScreenType.Tutorial, Road.Top);
        _road.Press(Key.Escape);
        // Going to the inbox makes the second arena visit a new one, on which the tip could
        // return.
        _road.Run(new OpenInboxCommand(InboxScreenMode.Inbox));
        _road.Run(new OpenArenaCommand());
        Assert.Equal(ScreenType.Arena, Road.Top);
    }

    [Fact]
    public void The_tip_beside_the_road_keeps_nobody_from_arriving()
    {
        _road.Run(new OpenQuestGiverCommand());
        _road.Arrange(hero => hero.TutorialStatus = 0);
        _road.Click("Set out");
        Assert.Equal(ScreenType.Tutorial, Road.Top);
        // The tip is left open here, so the fight has to reach the top in spite of it.
        _road.Wait(Road.Model.GameStateMachine.ActionSecondsLeft);
        _road.WaitFor(() => Road.Top == ScreenType.Fight);
    }

    [Fact]
    public void The_album_lies_by_the_road_so_that_this_level_asks_for_no_mail()
    {
        // With 0 of 1 point at level 5, one quest leads to level 6. Celebrate clears whatever this
        // change brings up, so that it is not counted with the quest's windows.
        _road.Arrange(hero => (hero.TutorialStatus, hero.Level, hero.ExpNext, hero.Exp) = (0, 5, 1, 0));
        Celebrate();
        HarnockAndZindle.PlayerPreferences.PlayerPrefHandling.SetCurrentPlayerBool("unsaved", Road.Model, true);
        Assert.Equal([ScreenType.LevelUp, ScreenType.FeatureUnlock, ScreenType.Tutorial], GoOnQuest());
        Assert.Equal((6, true), (Own.Character.Level, Own.HasAlbum));
        Assert.Empty(GoOnQuest());
        _road.Arrange(hero => hero.Level = 10);
        Assert.DoesNotContain(Road.Model.MagicShop.Items, ware => ware.Type == ItemType.Album);
    }

    [Fact]
    public void An_album_is_not_lost_with_the_answer_that_tells_of_it()
    {
        _road.Arrange(hero => (hero.Level, hero.ExpNext, hero.Exp) = (5, 1, 0));
        Celebrate();
        _road.Run(new OpenQuestGiverCommand());
        _road.Click("Set out");
        // Set before the wait, so the answer due on arrival is lost; Mend lets later ones through.
        // The test then waits for a celebration, not for the fight that WatchFight insists on.
        _road.Outage.Loses = "PlayerAdventureFinished";
        _road.Wait(Road.Model.GameStateMachine.ActionSecondsLeft);
        _road.Outage.Mend();
        _road.WaitFor(() => Road.Top is ScreenType.LevelUp or ScreenType.FeatureUnlock);
        Assert.Contains(ScreenType.FeatureUnlock, Celebrate());
        Assert.True(Own.HasAlbum);
    }

    private List<ScreenType> GoOnQuest()
    {
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        Celebrate();
        _road.Press(Key.Return);
        _road.Wait(SecondsToRead);
        Assert.All(Road.Model.Tavern.Quests, quest => Assert.InRange(quest.Duration, 15, 120));
        _road.Click("Set out");
        // With a full inventory, setting out needs one more click before the journey starts.
        if (Own.OwnInventory.InventoryFull) _road.Click("OK");
        _road.Wait(Road.Model.GameStateMachine.ActionSecondsLeft);
        _road.WaitFor(() => Road.Top == ScreenType.Fight);
        return WatchFight();
    }

    /// <summary>To its end, and tells what was celebrated afterwards.</summary>
    private List<ScreenType> WatchFight()
    {
        Assert.Equal(ScreenType.Fight, Road.Top);
        string goOn = Core.Loca.LocaProvider.Localize("fight_go_on");
        _road.WaitFor(() => _road.Stage.Texts.Contains(goOn), seconds: 90);
        _road.Stage.Advance(SecondsToRead);
        _road.Click(goOn);
        return Celebrate();
    }

    /// <summary>
    /// A window is open as long as Top differs from Screen. Each round notes it, gives it time and
    /// clicks it away: a level-up followed by a tip returns two entries in that order. The limit of
    /// five ends the loop when a window does not close.
    /// </summary>
    private List<ScreenType> Celebrate()
    {
        List<ScreenType> seen = [];
        for (_road.Stage.Advance(1); Road.Top != Road.Screen && seen.Count < 5; _road.Stage.Advance(1))
        {
            seen.Add(Road.Top);
            _road.Stage.Advance(SecondsToRead);
            _road.Click(Road.Top == ScreenType.Tutorial ? "OK" : "Continue");
        }
        return seen;
    }

    private void Wear(Slot slot)
    {
        // Kept before the drag, because the slot may hold something else afterwards. The widest
        // portrait is the target, since several can be on the screen.
        var thing = slot.Item!;
        _road.Stage.Drag(slot, Root.GetAllBelow<PortraitComponent>().MaxBy(face => face.Rect.Size.X)!.Rect.WorldCenter);
        _road.Wait(SecondsToRead);
        Assert.Contains(Slots(DragDropArea.Inventory), worn => worn.Item?.Identifier == thing.Identifier);
    }

    private List<Slot> Slots(DragDropArea area) => [.. Root.GetAllBelow<Slot>().Where(slot => slot.Area == area && slot.Active)];
}
