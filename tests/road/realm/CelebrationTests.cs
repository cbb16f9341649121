namespace VantorGames.Road.Tests;

public sealed class CelebrationTests
{
    [Fact]
    public void Rewards_come_one_after_the_other_without_the_empty_pair_and_the_odd_end()
    {
        using var game = Road.WithHero();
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
    public void The_stable_hires_after_a_question_and_gives_no_better_mount_back()
    {
        using var game = Road.WithHero();
        game.Arrange(hero => hero.Gain(World.Players.Resource.Silver, 100_000));
        game.Press(Key.S);
        var stable = (StablesScreen)ScreenManager.Instance!.CurrentScreen!;
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Return, Key.Return])
        {
            Assert.Equal(0, Road.Model.Players.Own.Mount);
            game.Stage.Advance(0.2);
            game.Press(key);
        }
        Assert.Equal((3, StableButtonState.Extend), (Road.Model.Players.Own.Mount, stable.CurrentButtonState));
        game.Stage.Advance(0.2);
        game.Press(Key.Left);
        game.Press(Key.Return);
        Assert.Equal((ScreenType.Stable, StableButtonState.None), (Road.Top, stable.CurrentButtonState));
    }

    [Fact]
    public void A_mount_goes_home_when_its_time_is_up_and_the_hero_is_told_once()
    {
        using var game = Road.WithHero();
        game.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (4, realm.Now + 600));
        Assert.Contains(ScreenType.MountEnded, ComeBack(TimeSpan.FromHours(1)));
        Assert.Equal(0, Road.Model.Players.Own.Mount);
        Assert.DoesNotContain(ScreenType.MountEnded, ComeBack(TimeSpan.FromHours(1)));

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
