/*
 * Plays a grown hero on the page of his own guild, opened by command, and compares the guild in
 * the model before and after each click. The model is read afresh through Own each time.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Features;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.View.UIActions;
using VantorGames.World;

namespace VantorGames.Road.Tests;

public sealed class GuildTests
{
    private static Guild Own => PlayedGame.Model.Guilds.Own!;

    [Fact]
    public void The_catapult_asks_before_it_takes_a_mushroom()
    {
        using var game = new PlayedGame(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        Assert.Equal(ScreenType.GuildInfo, PlayedGame.Top);
        int loaded = Own.CatapultMushrooms;
        game.Click("Catapult");
        Assert.Equal(loaded, Own.CatapultMushrooms);
        // The first click only brings up the question; this answer loads the mushroom.
        game.Click("Really?");
        Assert.Equal(loaded + 1, Own.CatapultMushrooms);
        Assert.Contains("Catapult", game.Stage.Texts);
    }

    [Fact]
    public void The_leader_washes_off_one_coat_of_arms_and_hangs_up_another()
    {
        using var game = new PlayedGame(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        var page = GuildInfoScreen.Shown!;
        string before = Own.COA!.ToString();
        // The discarded change comes first. Both rounds compare with the arms from the start, so a
        // discarded change that stuck would fail the first round.
        foreach (var (end, changes) in new[] { ("Wash it off", false), ("Hang it up", true) })
        {
            page.OnCOAClicked();
            page.Node.GetBelow<COAView>()![COAPart.Helm]++;
            game.Click(end);
            Assert.Equal(changes, Own.COA!.ToString() != before);
        }
    }
}
