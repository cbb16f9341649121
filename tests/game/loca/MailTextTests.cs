/*
 * Checks the words of mails and fight reports: MailLocaHelper turns a sender, subject, body or
 * opponent into text. A few texts are registered in the constructor, and an id without one comes
 * back in brackets, which shows the id that was asked for.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class MailTextTests : IDisposable
{
    private readonly TestWorld _world = new();

    public MailTextTests() => _ = new TestTexts(
        ("game_title", "The game"), ("system_message_subject_05", "<sprite=\"symbol_guild\" index=0> News"),
        ("system_message_body_01", "%1 says: %2"),
        ("system_message_body_05", "%1 invites: %2"), ("system_message_body_12", "Won: %1"), ("monster_name_007", "Rat|of the cellar"));

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The word admin is recognised in capitals and in small letters. A number after it is padded
    /// to two digits, so admin7 asks for 07.
    /// </summary>
    [Theory]
    [InlineData("ADMIN", "The game")]
    [InlineData("admin7", "[promoter_name_07]")]
    [InlineData("Bo", "Bo")]
    public void The_game_and_its_partners_write_under_their_names(string sender, string name) =>
        Assert.Equal(name, MailLocaHelper.LocalizeSender(sender));

    [Theory]
    [InlineData("12", "admin", "rats", "Won: rats")]
    [InlineData("00", "admin", "hello", "Me says: hello")]
    [InlineData("5", "Bo", "<size=99>come</size>", "Bo invites: come")]
    [InlineData("5", "Bo", "<red>come <3", "Bo invites: \uFDD0red>come \uFDD03")]
    [InlineData("-5", "Bo", "<b>hi</b>", "hi")]
    [InlineData("42", "Bo", "hi", "hi")]
    [InlineData("123", "Bo", "hi", "hi")]
    public void A_number_as_its_subject_gives_a_mail_its_words(string subject, string sender, string text, string body)
    {
        _world.Model.Players.Own.Character.Name = "Me";
        // The subject is padded to two digits, so "5" finds body 05. "00" takes the words of 01
        // and names the own character, hence "Me". Negative, unknown or three-digit numbers leave
        // the mail's own text. Tags such as <b> vanish, while a "<" that opens no known tag
        // becomes U+FDD0.
        Assert.Equal(body, MailLocaHelper.LocalizeBody(new Message { Subject = subject, Sender = sender, Text = text }));
    }

    [Fact]
    public void Small_scripts_leave_out_the_sign_of_a_subject()
    {
        Assert.Equal("<sprite=\"symbol_guild\" index=0> News", MailLocaHelper.LocalizeSubject("5"));
        LocaProvider.CurrentLanguage = "ko";
        // Only the sprite tag goes; the space behind it stays.
        Assert.Equal(" News", MailLocaHelper.LocalizeSubject("5"));
    }

    /// <summary>
    /// The same "7" is a monster in a quest but a player's name in PVP. Of the monster's text only
    /// the part before the bar is shown.
    /// </summary>
    [Theory]
    [InlineData("7", FightType.Quest, "Rat")]
    [InlineData("7", FightType.PVP, "7")]
    [InlineData("Bo", FightType.Quest, "Bo")]
    [InlineData("57", FightType.Raid, "[guild_raid_name_007]")]
    public void Opponents_are_players_monsters_or_raids(string opponent, FightType type, string name) =>
        Assert.Equal(name, MailLocaHelper.GetOpponentText(opponent, type));
}
