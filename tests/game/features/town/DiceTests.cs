/*
 * Rolls the dice game's simulated dice many times and checks where they come to rest, then checks
 * how dice data is converted between the server's form and the local one. The roll test steps the
 * stage's clock by hand, so no real time passes.
 */
using SkiaSharp;
using VantorGames.HarnockAndZindle.Tests.View;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class DiceTests
{
    [Fact]
    public void Every_throw_comes_to_rest_soon_on_the_wanted_faces_with_the_dice_apart_and_in_sight()
    {
        using var stage = new TestStage();
        Artwork.Source = new BlankArtwork();
        var board = new DiceGameComponent();
        stage.Loop.Scene.Root.AddChild(board);
        var dice = board.Node.GetAllBelow<DiceGameDiceComponent>(hidden: true).ToArray();
        var view = SKRect.Create(80, 200, DiceCamera.Width - 160, DiceCamera.Height - 240);
        for (int round = 0; round < 60; round++)
        {
            // The number thrown runs from 1 to 5 as the rounds go on, and the rest is kept. Thrown
            // dice always come first in the array, which the index checks below rely on.
            int[] all = DiceDataUtils.GetRandomRiceData(), kept = all[(1 + round % 5)..], thrown = all[..^kept.Length];
            board.SimulateDiceRoll(thrown, kept, skipPlayback: false);
            Assert.True(board.IsPlaying);
            stage.Advance(seconds: 6);

            Assert.False(board.IsPlaying);
            Assert.Equal(all, dice.Select(die => die.ShownFace));
            Assert.Equal(kept, board.GetKeptResults());
            foreach (var (i, die) in dice.Index())
            {
                var seen = DiceCamera.See(die.Body.Position);
                // Thrown dice must lie inside the visible area and kept ones outside it.
                Assert.Equal(i < thrown.Length, view.Contains(seen.X, seen.Y));
                // Hovering expects fractions of the screen with y counted from the bottom, hence
                // the 1 - y.
                Assert.Equal(i, board.GetHoveredDice(new(seen.X / DiceCamera.Width, 1 - seen.Y / DiceCamera.Height)));
            }
        }
    }

    /// <summary>
    /// A zero asks for a new throw, with kept sides moved to the front. If the reply lacks the kept
    /// sides, as many dice as were thrown are still returned.
    /// </summary>
    [Theory]
    [InlineData("35326", "35", "35000", "35114", "114")]
    [InlineData("35326", "", "00000", "11111", "11111")]
    [InlineData("44414", "444", "44400", "44444", "44")]
    [InlineData("35326", "35", "35000", "11111", "111")]      // the kept ones are missing
    public void Only_what_is_not_kept_is_thrown_again(string first, string kept, string asked, string second, string thrown)
    {
        Assert.Equal(Dice(asked), DiceDataUtils.ToSecondDiceRollRequestData(Dice(first), Local(kept)));
        Assert.Equal(Local(thrown), DiceDataUtils.ToLocalDiceDataWithoutKept(Dice(second), Local(kept)));
    }

    private static int[] Local(string sides) => DiceDataUtils.ToLocalDiceData(Dice(sides));

    private static long[] Dice(string sides) => [.. sides.Select(side => (long)(side - '0'))];
}
