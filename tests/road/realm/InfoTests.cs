/*
 * Checks the pages that explain the rules of the game: when one opens by itself, how it is reached
 * again and which numbers stand on it. Each test starts its own game with a hero and disposes of
 * it at the end, while the model and the open screens are reached through static members. The two
 * tests of page contents go through Read, which opens a subject, collects its texts and closes it
 * again.
 */
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

public sealed class InfoTests
{
    /// <summary>
    /// Class and level decide together: the druid of level 10 is told, the bard of level 11 and the
    /// warrior of level 1 are not.
    /// </summary>
    [Theory]
    [InlineData(Class.Druid, 10, true)]
    [InlineData(Class.Bard, 11, false)]
    [InlineData(Class.Warrior, 1, false)]
    public void A_young_hero_gets_an_odd_calling_explained_once(Class calling, int level, bool isExplained)
    {
        using var game = Road.WithHero();
        var hero = Road.Model.Players.Own.Character;
        (hero.Class, hero.Level) = (calling, level);
        Assert.Equal(isExplained, new OpenCharacterTutorialAction().TryExecute());
        // False in each of the three cases, either because the page has just been shown or because
        // it was not due at all.
        Assert.False(new OpenCharacterTutorialAction().CanExecute);
    }

    [Fact]
    public void The_empty_hand_of_a_druid_explains_the_calling_again()
    {
        using var game = Road.WithHero();
        game.Arrange(hero => hero.Class = Class.Druid);
        game.Press(Key.C);
        Assert.Equal(ScreenType.Info, Road.Top);
        game.Press(Key.Escape);
        // The icon is recognised by its sprite, but the click goes to its parent node. Single
        // makes the test fail if a second such icon turns up.
        game.Click(ScreenManager.ScreenContainer.GetAllBelow<Icon>().Single(icon => icon.Sprite == Artwork.Of(Sign.Info)).Node.Parent!);
        Assert.Contains("The druid", game.Stage.Texts);
    }

    [Fact]
    public void Every_subject_shows_the_numbers_of_its_rules()
    {
        (InfoType Subject, string[] Says)[] subjects =
        [
            (InfoType.Druid, ["25% of the time", "evade 35%", "+360%", "+77.5%", "33.33%", "200%"]),
            (InfoType.Bard, ["Every 4 rounds", "25% are bad, 50% are decent", "1 to 4 rounds", "112.5%"]),
            (InfoType.Battlemage, ["11.11% more", "more than 33%", "500%"]),
            (InfoType.Dot, ["100 rooms, 4 floors", "4 floors with 100 rooms", "20% of your life", "24 hours"]),
            (InfoType.GuildTournament, ["500 floors", "a whole day, and you wake up 20", "30 minutes, until you have 10", "loses 5%"])
        ];
        using var game = Road.WithHero();
        foreach (var (subject, says) in subjects)
        {
            // The line break keeps a phrase from being found across the end of one text and the
            // beginning of the next.
            string page = string.Join('\n', Read(game, subject));
            Assert.All(says, words => Assert.Contains(words, page, StringComparison.Ordinal));
        }
    }

    [Fact]
    public void The_tables_follow_the_numbers_of_the_hero()
    {
        using var game = Road.WithHero();
        var own = Road.Model.Players.Own;
        // The third number is the longest duration the bard's table may name. With intelligence
        // 100, constitution 75 still gives 4 rounds, 74 gives 3 and 49 gives 2. The bonuses are
        // set to zero so that only these values count.
        foreach (var (intelligence, constitution, longest) in ((int, int, int)[])[(100, 75, 4), (100, 74, 3), (100, 49, 2), (1, 0, 4)])
        {
            (own.Stats.Intelligence, own.Stats.Constitution, own.Stats.IntelligenceBonus, own.Stats.ConstitutionBonus) =
                (intelligence, constitution, 0, 0);
            Assert.Equal($"{longest} rounds", Read(game, InfoType.Bard).Last(text => text.EndsWith(" rounds", StringComparison.Ordinal)));
        }
        own.Stats.Constitution = 1000;
        Assert.Equal(10_000, own.LifeBarValue);
        // Picks texts such as "1,000" by their length and comma. They are 10%, 20% and 25% of the
        // 10,000 life asserted above, which has six characters and is passed over.
        Assert.Equal(["1,000", "2,000", "2,500"], Read(game, InfoType.Battlemage).Where(text => text.Length == 5 && text[1] == ','));
    }

    private static List<string> Read(Road game, InfoType subject)
    {
        game.Run(new OpenInfoCommand(subject, PopupType.UserTriggered, AccordionState.AllOpen, Road.Model.Players.Own));
        // The list is filled before Escape closes the dialog, so callers get plain strings and no
        // live nodes.
        List<string> texts = [.. ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<Engine.Text.TextBlock>().Select(text => text.Letters)];
        game.Press(Key.Escape);
        return texts;
    }
}
