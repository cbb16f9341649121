/*
 * Checks the sign-in with outside accounts: how values are encoded, which heroes are offered for
 * import, how declined ones are stored and where the access token is kept. SsoManager holds its
 * lists statically, while preferences and secrets are reached through GameLoop.Current.
 */
using VantorGames.HarnockAndZindle.Sso;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class SsoTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>
    /// A space becomes %2B and a plus %2b, so the case of the digits counts here. Letters outside
    /// ASCII are escaped byte by byte as UTF-8: ö gives %c3%b6.
    /// </summary>
    [Theory]
    [InlineData("Anna-1_2.3~*()", "Anna-1_2.3~*()")]
    [InlineData("a b+c", "a%2Bb%2bc")]
    [InlineData("Jörg\n\u007f", "J%c3%b6rg%0a%7f")]
    [InlineData("@&;:<>=?\"'/\\!#%$,{}|^[]`", "%40%26%3b%3a%3c%3e%3d%3f%22%27%2f%5c%21%23%25%24%2c%7b%7d%7c%5e%5b%5d%60")]
    public void Values_are_encoded_as_the_server_reads_them(string text, string encoded) => Assert.Equal(encoded, SsoRequest.Encode(text));

    [Theory]
    [InlineData("12,Ann,3", "12 Ann 3")]
    [InlineData("12,Ann;;x,Bo,4,more;", "0 Bo 4")]      // too short, empty, and an id that is no number
    [InlineData("34,Cy,56;34,Cy,57", "34 Cy 57")]       // declined in one world only
    public void Found_heroes_are_queued(string list, string queued)
    {
        // Hero 34 of world 56 is declined, so only the entry of world 57 remains in the last case.
        SsoManager.IgnoredAccounts.Parse("34:56,");
        SsoAccount.Parse(Response.Parse($"facebookssoaccounts.s:{list}", ""), "facebookssoaccounts");
        var account = Assert.Single(SsoManager.ImportableAccounts);
        Assert.Equal((queued, "facebook"), ($"{account.PlayerID} {account.PlayerName} {account.ServerID}", account.SsoMethod));
    }

    /// <summary>
    /// A later world replaces the earlier one of the same hero, and an empty list stores nothing,
    /// so the fallback comes back.
    /// </summary>
    [Theory]
    [InlineData("1:2,,34:56,7:x,ab,", "1:2,34:56,")]
    [InlineData("1:2,1:3,", "1:3,")]
    [InlineData("", "absent")]
    public void The_declined_are_stored_without_what_cannot_be_read(string read, string written)
    {
        SsoManager.IgnoredAccounts.Parse(read);
        SsoManager.IgnoredAccounts.Persist();
        Assert.Equal(written, GameLoop.Current.Preferences.Get("ignoreimport", "absent"));
    }

    [Fact]
    public void A_token_of_an_older_installation_moves_to_the_secrets()
    {
        var (game, key) = (GameLoop.Current, SsoFacebook.PrefKeyAccessToken);
        game.Preferences.Set(key, "old");
        new SsoFacebook().Init();
        Assert.Equal((false, "old"), (game.Preferences.Has(key), game.Secrets.Get(key, "")));
    }

    public void Dispose() => _world.Dispose();
}
