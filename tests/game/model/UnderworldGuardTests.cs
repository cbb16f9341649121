/*
 * Pins the guard count and the picture that UnderworldGuards derives from a unit and its building
 * level.
 */
using VantorGames.HarnockAndZindle.UnderworldModel;
using static VantorGames.HarnockAndZindle.UnderworldModel.UnderworldUnitType;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class UnderworldGuardTests
{
    /// <summary>
    /// The rows sit around the steps: from level 5 to 6 goblins stay at 5 while the picture moves
    /// to 901, and from 12 to 13 trolls gain a guard but keep 931.
    /// </summary>
    [Theory]
    [InlineData(Goblin, 1, 1, 900)]
    [InlineData(Goblin, 5, 5, 900)]
    [InlineData(Goblin, 6, 5, 901)]
    [InlineData(Troll, 8, 1, 927)]
    [InlineData(Troll, 9, 2, 928)]
    [InlineData(Troll, 12, 2, 931)]
    [InlineData(Troll, 13, 3, 931)]
    [InlineData(Troll, 15, 4, 933)]
    [InlineData(Keeper, 15, 1, 954)]
    public void A_higher_building_has_more_guards_and_better_ones(UnderworldUnitType unit, int level, int count, int picture) =>
        Assert.Equal((count, picture), (UnderworldGuards.GetCount(unit, level), UnderworldGuards.GetPicture(unit, level)));
}
