/*
 * Checks two rules by which dungeon rooms act out a result that is already known: BossRoom cuts a
 * change of life into blows, and RPSRoom works out the opponent's hand from how the game ended.
 */
using VantorGames.HarnockAndZindle.View.Screens;
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class RoomRulesTests : IDisposable
{
    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The parts add up to after minus before. A loss of 11 gives 3, 3 and the remaining 5. Only
    /// the life that is there gets divided: from 30 to -6 the first two take 10 each and the last
    /// takes 16, so life does not run out before the last blow.
    /// </summary>
    [Theory]
    [InlineData(30, 28, new long[] { -2 })]
    [InlineData(30, 35, new long[] { 5 })]
    [InlineData(30, 19, new long[] { -3, -3, -5 })]
    [InlineData(30, 0, new long[] { -10, -10, -10 })]
    [InlineData(30, -6, new long[] { -10, -10, -16 })]
    public void A_boss_takes_the_life_in_exchanges(long before, long after, long[] exchanges) =>
        Assert.Equal(exchanges, BossRoom.SplitIntoExchanges(before, after));

    [Theory]
    [InlineData(RPSShowRock, RPSShowPaper, RPSShowScissors)]
    [InlineData(RPSShowPaper, RPSShowScissors, RPSShowRock)]
    [InlineData(RPSShowScissors, RPSShowRock, RPSShowPaper)]
    public void The_hermit_shows_the_hand_that_fits_the_outcome(
        DungeonInteractionType own, DungeonInteractionType stronger, DungeonInteractionType weaker)
    {
        var dungeons = _world.Model.Dungeons;
        (dungeons.StepType, dungeons.StepValue) = ([DungeonStep.Special_Rock_Paper_Scissors, DungeonStep.LootItem], [(long)own, 0]);
        dungeons.PlayerHealthLast = dungeons.PlayerHealthMax = 100;
        // A completed room with life lost means defeat, one without loss a draw, and going on to
        // Step2 a win. Shown changes the shared model, so each call sets both status and life.
        Assert.Equal(
            [stronger, own, weaker],
            [Shown(DungeonStatus.RoomCompleted, 90), Shown(DungeonStatus.RoomCompleted, 100), Shown(DungeonStatus.Step2, 100)]);

        DungeonInteractionType Shown(DungeonStatus status, int life)
        {
            (dungeons.Status, dungeons.PlayerHealth) = (status, life);
            return RPSRoom.GetRPSOpponentInteraction(dungeons, out _);
        }
    }
}
