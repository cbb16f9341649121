using VantorGames.Core.Loca;
using VantorGames.Core.UI.Animations;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;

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
        game.Stage.Press(Key.Right);
        game.Stage.Frame();
        var chosen = Road.Model.Tavern.Quests[1];
        Assert.Contains(FormattableString.Invariant($"{100 - chosen.Duration / 60.0:0.##}% will be left"), game.Stage.Texts);

        game.Click("Set out");
        Assert.Equal((ScreenType.Adventure, 2), (Road.Top, Road.Model.GameStateMachine.CurrentQuest));

        game.Click("Turn back");
        Assert.Equal((ScreenType.Tavern, ActionStatus.None), (Road.Top, Road.Model.GameStateMachine.ActionStatus));
        Assert.Equal(6000, Road.Model.Tavern.AdventureTime, 5d);
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("tablet")]
    public void Dice_are_thrown_kept_and_thrown_again(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenDiceGameCommand());
        game.Click("Throw");
        game.Stage.Advance(5);
        var tavern = Road.Model.Tavern;
        Assert.Equal((5, 0, 9), (tavern.DiceStatusFirstRoll.Length, tavern.DiceStatusSecondRoll.Length, tavern.DiceRollToday));

        game.Click("Reroll 5 dice");
        game.Stage.Advance(5);
        Assert.Equal(5, tavern.DiceStatusSecondRoll.Length);
        Assert.DoesNotContain("Reroll 5 dice", game.Stage.Texts);
    }

    [Fact]
    public void The_toilet_takes_a_thing_and_gives_one_back_when_it_is_full()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenToiletCommand());
        var (tavern, inventory) = (Road.Model.Tavern, Road.Model.Players.Own.OwnInventory);
        int slot = Array.FindIndex(inventory.BaseBackpack, item => item.Type is not (ItemType.None or ItemType.Potion));
        ItemActionHelper.ThrowIntoToilet(DragDropArea.Backpack, slot + 1, inventory.BaseBackpack[slot]);
        game.Stage.Settle();
        Assert.True(tavern.ToiletFull);

        tavern.FlushToilet();
        game.Stage.Settle();
        Assert.Equal((false, 11L), (tavern.ToiletFull, tavern.Aura));
        Assert.Contains("11", game.Stage.Texts);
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

    [Fact]
    public void The_cups_are_shuffled_to_the_end_and_the_ball_lies_where_the_world_has_decided()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Run(new OpenShellGameCommand(forceShellGamer: true));
        var table = game.Stage.Loop.Scene.Root.GetBelow<AnimationController>()!;
        var (chosen, ball) = (table.AnimationViews[0], table.AnimationViews[^1]);
        for (int round = 0; round < 4; round++)
        {
            long before = Road.Model.Ressources.Coins;
            EventBus.Instance!.OnSetShellGamerBet(1, 0);
            game.Click(LocaProvider.Localize("place_bet"));
            game.WaitFor(() => chosen.Node.Get<Button>()!.Interactable, seconds: 12);
            game.Click(chosen);
            game.Wait(1);
            Assert.True(ball.Shown);
            Assert.Equal(Road.Model.Ressources.Coins > before, ball.Rect.LocalPosition.X == chosen.Rect.LocalPosition.X);
            game.Click(LocaProvider.Localize("reset_gamble"));
        }
    }
}
