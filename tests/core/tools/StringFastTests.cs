/*
 * Checks a reusable text builder: how it writes floats, and that its content, its cached string
 * and its memory of the last value behave over repeated use.
 */
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class StringFastTests
{
    /// <summary>
    /// Fractions are rounded to seven digits in all, while a longer whole part such as 20000000
    /// keeps its digits.
    /// </summary>
    [Theory]
    [InlineData(0f, "0")]
    [InlineData(1.5f, "1.5")]
    [InlineData(-0.25f, "-0.25")]
    [InlineData(0.1f, "0.1")]
    [InlineData(100f, "100")]
    [InlineData(3.14159274f, "3.141593")]
    [InlineData(1234567f, "1234567")]
    [InlineData(20000000f, "20000000")]
    public void Numbers_have_seven_digits_and_a_point(float value, string text) => Assert.Equal(text, new StringFast().Append(value).ToString());

    [Fact]
    public void It_is_filled_changed_and_emptied_again_and_again()
    {
        var text = new StringFast(2).Append("aaa").Replace("aa", "b").Append(-12);
        string first = text.ToString();
        Assert.Equal("ba-12", first);
        // Without a change in between, the same string object is handed out again, which saves an
        // allocation.
        Assert.Same(first, text.ToString());
        Assert.Equal("7 of 9", text.Set(7, " of ", 9).ToString());
        Assert.Equal("", text.Clear().ToString());
        Assert.True(text.IsEmpty());
        // Each call compares with the value of the call before and then remembers its own.
        Assert.Equal([true, false, true], new[] { 5, 5, 6 }.Select(text.IsModified));
    }
}
