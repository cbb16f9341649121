using System.Numerics;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class DiceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void A_die_rolls_over_the_table_and_ends_on_its_side(int side)
    {
        var roll = new DieRoll(new(5, 0.3f), new(-2, 1), side, 0.3f);
        for (float passed = 0; passed <= 1; passed += 0.05f)
        {
            var pose = roll.At(passed);
            float lowest = DieRoll.Sides.Min(one => DieRoll.Sides.Min(other => DieRoll.Sides.Min(third =>
                Vector3.Transform((one + other + third) / 2, pose.Rotation) is var corner && (one + other + third).LengthSquared() == 3
                    ? corner.Y
                    : 0)));
            Assert.True(pose.Centre.Y + lowest > -0.001f);
        }
        var end = roll.At(1);
        Assert.Equal(1, Vector3.Transform(DieRoll.Sides[side - 1], end.Rotation).Y, 0.001f);
        Assert.Equal((-2f, 0.5f, 1f), (end.Centre.X, MathF.Round(end.Centre.Y, 3), end.Centre.Z));
    }

    [Theory]
    [InlineData("35326", "35", "35000", "35114", "114")]
    [InlineData("35326", "", "00000", "11111", "11111")]
    [InlineData("44414", "444", "44400", "44444", "44")]
    [InlineData("35326", "35", "35000", "11111", "111")]      // the kept ones are missing
    public void Only_what_is_not_kept_is_thrown_again(string first, string kept, string asked, string second, string thrown)
    {
        Assert.Equal(Dice(asked), DiceDataUtils.ToSecondDiceRollRequestData(Dice(first), Dice(kept)));
        Assert.Equal(Dice(thrown), DiceDataUtils.ToDiceDataWithoutKept(Dice(second), Dice(kept)));
    }

    private static long[] Dice(string sides) => [.. sides.Select(side => (long)(side - '0'))];
}
