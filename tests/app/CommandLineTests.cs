/*
 * Checks that CommandLine.Parse refuses lines that make no sense with a UsageException, and that
 * it finds its own options among foreign parameters.
 */
namespace VantorGames.App.Tests;

public sealed class CommandLineTests
{
    /// <summary>
    /// Each line is cut at its blanks, so "--size 0x0" arrives as two arguments and "--cold=no" as
    /// one.
    /// </summary>
    [Theory]
    [InlineData("--bogus")]
    [InlineData("--tour")]
    [InlineData("--tour --hero late")]
    [InlineData("--size axb")]
    [InlineData("--size 0x0")]
    [InlineData("--date 2026-13-01")]
    [InlineData("--tour here --screens Nowhere")]
    [InlineData("--screens Town")]
    [InlineData("--tour here --screens MonsterPortrait --device phone")]
    [InlineData("--cold=no")]
    [InlineData("--hero new --hero late")]
    [InlineData("--hero 0")]
    [InlineData("--gallery --tour here")]
    public void A_mistake_on_the_command_line_is_explained(string line) => Assert.Throws<UsageException>(() => CommandLine.Parse(line.Split(' ')));

    [Fact]
    public void The_parameters_of_the_game_pass_between_the_options()
    {
        // One value follows a blank, the other an equals sign, and a date without an offset counts
        // as UTC.
        var options = CommandLine.Parse("-nopoll --date 2026-12-20T23:00 --link=guild --size=800x600".Split(' '));
        Assert.Equal((new DateTimeOffset(2026, 12, 20, 23, 0, 0, TimeSpan.Zero), 800), (options.Date, options.Size?.Width));
    }
}
