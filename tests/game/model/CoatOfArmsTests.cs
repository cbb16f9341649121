/*
 * Tests the three ways to build a coat of arms: from the id of a guild, from a text and from
 * single numbers. Each result is compared through ToString, which writes eleven values as two
 * hexadecimal digits each.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class CoatOfArmsTests
{
    /// <summary>
    /// int.MinValue is included because it has no positive counterpart, so taking its absolute
    /// value would overflow.
    /// </summary>
    [Theory]
    [InlineData(1, "0102030405060708090A0B")]
    [InlineData(1000, "0D83079513925E5741AD10")]
    [InlineData(int.MinValue, "02180503050B31010A010A")]
    public void The_id_of_a_guild_gives_it_a_coat_of_arms(int guildID, string text) => Assert.Equal(text, new COA(guildID).ToString());

    /// <summary>
    /// The text is read in pairs and a bad pair becomes 00 without moving the others: "ZZ-102"
    /// splits into ZZ, -1 and 02, giving 0, 0 and 2. Missing pairs become 00 as well.
    /// </summary>
    [Theory]
    [InlineData("0d1b0f07170f3f0a090807", "0D83079513925E5741AD10")]
    [InlineData("01021703", "0102000300000000000000")]                    // there is no shield 23
    [InlineData("0102030405060708090D0B0C", "010203040506070809000B")]   // nor a colour 13, nor a twelfth value
    [InlineData("0102Z", "0102000000000000000000")]
    [InlineData("ZZ-102", "0000020000000000000000")]
    [InlineData("", "0000000000000000000000")]
    public void Broken_values_of_the_text_become_the_first_variant(string text, string read) => Assert.Equal(read, new COA(text).ToString());

    /// <summary>
    /// Ten numbers fill eleven values, as the eighth, here 5, is written twice in a row.
    /// </summary>
    [Fact]
    public void The_first_colour_of_the_shield_counts_twice() =>
        Assert.Equal("0102030405060705050608", new COA(1, 2, 3, 4, 5, 6, 7, 5, 6, 8).ToString());
}
