using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.Road.Tests;

public sealed class DungeonTests
{
    [Fact]
    public void The_way_leads_from_the_mountain_into_a_fight_and_back()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsOverviewCommand(DungeonCardType.Light));
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        Assert.Contains("6. The Tree That Drips", game.Stage.Texts);

        game.Click("Fight");
        Assert.Equal(ScreenType.Fight, Road.Top);
        game.Stage.Press(Key.Return);
        game.Stage.Advance(3);
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        Assert.Equal(DungeonState.Done, DungeonHelper.GetDungeonState(Road.Model, DungeonType.ToxicTree, isShadow: false));

        game.Click("Next dungeon");
        Assert.Contains("7. Lower Lava", game.Stage.Texts);
        // The next one costs a mushroom or an hour.
        Assert.Contains(game.Stage.Texts, text => text.StartsWith("Free fight in", StringComparison.Ordinal));
    }

    [Fact]
    public void A_key_is_shown_flies_into_its_lock_and_opens_the_dungeon()
    {
        using var game = Road.WithHero();
        var own = Road.Model.Players.Own;
        own.IncompleteSessionUnlocks.Add(new Unlock(UnlockType.Dungeon, 1));
        Road.Model.Dungeons.DungeonProgressLight[DungeonType.DesecratedCatacombs] = 0;
        Road.Model.Dungeons.CurrentLightEnemies[DungeonType.DesecratedCatacombs] = new(1, DungeonType.DesecratedCatacombs, 12,
            HarnockAndZindle.PlayerModel.Class.Warrior, ElementalType.None);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
        Assert.Equal(ScreenType.ElementUnlock, Road.Top);

        game.Click("Continue");
        game.Stage.Advance(4);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        Assert.Empty(own.IncompleteSessionUnlocks);
        Assert.Contains("1. The Crowded Crypt", game.Stage.Texts);
    }

    [Fact]
    public void The_mountain_is_shut_to_beginners()
    {
        using var game = Road.WithHero();
        game.Run(new OpenDungeonsOverviewCommand());
        Assert.Contains("The mountain is shut", game.Stage.Texts);
        Assert.DoesNotContain("Shadow world", game.Stage.Texts);
    }
}
