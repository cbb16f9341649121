/*
 * Checks the generators for proposed names and for unreadable writing. Names come by chance, so
 * many are drawn and tested against rules; the writing follows from a seed and can be compared
 * directly.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class RandomWordsTests
{
    [Fact]
    public void A_proposed_name_is_one_that_the_world_accepts_and_nobody_blushes_at()
    {
        using var world = new TestWorld();
        for (int i = 0; i < 2000; i++)
        {
            string name = RandomNameGenerator.GetRandomName();
            // Exactly two words, each beginning with a capital from A to Z, and at most 16
            // characters with the space.
            Assert.True(name.Length <= 16 && name.Split(' ') is [[>= 'A' and <= 'Z', ..], [>= 'A' and <= 'Z', ..]], name);
            Assert.Equal("", NameRules.FindFault(name));
            Assert.DoesNotContain("yi", name, StringComparison.OrdinalIgnoreCase);
        }
    }

    [Theory]
    [InlineData("quaro", true)]
    [InlineData("xaryo", false)]      // two rare letters
    [InlineData("strakdo", false)]    // too many consonants in a row
    [InlineData("basexo", false)]
    public void Names_can_be_spoken(string name, bool canBeSpoken) => Assert.Equal(canBeSpoken, RandomNameGenerator.CanBeSpoken(name));

    [Fact]
    public void Unreadable_writing_is_the_same_for_the_same_seed_and_ends_with_its_lines()
    {
        string text = RandomStringGenerator.GetRandomString(7, 10, 4, 1);
        // Two full lines of four, with no shorter rest behind them.
        Assert.Equal([4, 4], text.Split('\n').Select(line => line.Length));
        Assert.Equal(text, RandomStringGenerator.GetRandomString(7, 10, 4, 1));
        Assert.NotEqual(text, RandomStringGenerator.GetRandomString(8, 10, 4, 1));
    }
}
