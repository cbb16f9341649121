/*
 * Checks how logins are noted as lines in a text that the player may also have written in.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class TestWorldLoginsTests
{
    private const string Anna = "Login UTC 2026-03-01 09:00 anna", Bert = "Login UTC 2026-03-01 11:00 bert";

    private static readonly DateTime Noon = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void The_latest_of_the_others_is_found()
    {
        Assert.Equal("bert", TestWorldLogins.FindOther($"{Bert}\n{Anna}\nHello", "Carl")?.User);
        // Bert's own line is skipped although the case differs, and a line without a readable time
        // is ignored.
        Assert.Equal("anna", TestWorldLogins.FindOther($"{Bert}\n{Anna}\nLogin UTC yesterday", "Bert")?.User);
        Assert.Null(TestWorldLogins.FindOther("Hello", "Bert"));
    }

    [Fact]
    public void A_new_login_replaces_the_own_line_and_then_the_oldest_but_never_what_the_player_wrote()
    {
        Assert.Equal($"Hello\n{Bert}\nLogin UTC 2026-03-01 12:00 anna", TestWorldLogins.Note($"Hello\n{Anna}\n{Bert}", "anna", Noon));
        // Each login takes 32 characters with its line break. Two make 1484 and fit; a third would
        // make 1516, so Anna's goes. Below, 1480 + 32 is already too much, and the text stays as
        // it is.
        string story = new('x', 1420);
        Assert.Equal($"{story}\n{Bert}\nLogin UTC 2026-03-01 12:00 carl", TestWorldLogins.Note($"{story}\n{Anna}\n{Bert}", "carl", Noon));
        string novel = new('x', 1480);
        Assert.Equal(novel, TestWorldLogins.Note(novel, "carl", Noon));
    }
}
