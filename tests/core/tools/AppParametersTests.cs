/*
 * Feeds AppParameters arguments as a command line or an address would hold them, and reads them
 * back by type.
 */
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class AppParametersTests
{
    [Fact]
    public void Parameters_are_read_by_their_key_in_lower_case()
    {
        // Leading dashes are dropped, and only the first equals sign divides: "--Link=abc=d" gives
        // link the value "abc=d".
        foreach (string param in new[] { "--Link=abc=d", "-nopoll", "HD=TRUE", "sd=yes", "cid=12" }) AppParameters.ParseParameter(param);
        Assert.Equal("abc=d", AppParameters.GetString("link", ""));
        Assert.True(AppParameters.HasParam("nopoll"));
        Assert.True(AppParameters.GetBool("hd", false));
        // A value that is there but not "true" is false, whatever the fallback. A number that
        // cannot be read does give the fallback.
        Assert.False(AppParameters.GetBool("sd", true));
        Assert.True(AppParameters.GetBool("absent", true));
        Assert.Equal(12, AppParameters.GetInt("cid", 0));
        Assert.Equal(3, AppParameters.GetInt("link", 3));
    }
}
