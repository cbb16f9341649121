/*
 * Tests of the lists of text that reach the player: mail, the combat log and the names offered for
 * whispers. Each test fills a list through the model and then reads it back by ID or by position.
 * What is missing is answered with null or -1, except that the message after an unknown one is the
 * first.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class MessageTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Messages Messages => _world.Model.Messages;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_message_that_is_gone_is_followed_by_the_first()
    {
        Messages.SetMessages([new Message { ID = 5 }, new Message { ID = 9 }]);
        Assert.Equal((9, null, null), (Messages.GetNextMessage(5)?.ID, Messages.GetNextMessage(9), Messages.GetPreviousMessage(5)));
        Assert.Equal((5, null), (Messages.GetNextMessage(77)?.ID, Messages.GetPreviousMessage(77)));
    }

    /// <summary>
    /// The sender has to begin with admin in any case, and the message has to be unread. A subject
    /// of 12 is refused where 123 passes.
    /// </summary>
    [Theory]
    [InlineData("Admin_News", MessageStatus.Unread, "123", true)]
    [InlineData("administrator", MessageStatus.Unread, "123", true)]
    [InlineData("admin", MessageStatus.Unread, "12", false)]
    [InlineData("admin", MessageStatus.Read, "123", false)]
    [InlineData("Bo", MessageStatus.Unread, "123", false)]
    public void The_staff_of_the_game_is_heard(string sender, MessageStatus status, string subject, bool isAnnounced)
    {
        var events = new EventBus();
        // The bus has to be in the current scene before the check, as CheckForNewSystemMessage is
        // not handed one.
        GameLoop.Current.Scene.Root.AddChild(events);
        long? announced = null;
        events.NewSystemMessageEvent += id => announced = id;
        Messages.SetMessages([new Message { ID = 1, Sender = "Di" }, new Message { ID = 2, Sender = sender, Status = status, Subject = subject }]);
        Messages.CheckForNewSystemMessage();
        Assert.Equal(isAnnounced ? 2 : null, announced);
    }

    [Fact]
    public void Pinned_fights_come_first_and_the_newest_before_the_old()
    {
        var log = _world.Model.CombatLog;
        // Marked entries form a group of their own at the top, and both groups run from the newest
        // date to the oldest.
        log.SetCombatLogs([Entry(5), Entry(4, isMarked: true), Entry(3), Entry(2), Entry(1, isMarked: true)]);
        Assert.Equal([4, 1, 5, 3, 2], Order());
        // ChangeMark toggles: 3 gains a mark, 4 loses it, and the unknown 99 is ignored. That
        // leaves 3 and 1 on top, and 4 returns to its place by date at index 3.
        log.ChangeMark(3);
        log.ChangeMark(4);
        log.ChangeMark(99);
        Assert.Equal([3, 1, 5, 4, 2], Order());
        Assert.Equal((3, -1, null), (log.GetIndexFromID(4), log.GetIndexFromID(99), log.GetCombatLogFromIndex(5)));

        long[] Order() => [.. Enumerable.Range(0, log.Count).Select(index => log.GetCombatLogFromIndex(index)!.ID)];
        static CombatLogEntry Entry(int date, bool isMarked = false) => new() { ID = date, Date = date, IsMarked = isMarked };
    }

    [Fact]
    public void Whispers_offer_everybody_but_the_player_himself()
    {
        _world.Model.Players.Own.Character.Name = "Me";
        var guild = new Guild(_world.Model) { MemberCount = 5 };
        // The player's own name is dropped whatever its case, and so is the empty one. The rest is
        // kept in lower case.
        foreach (string name in new[] { "Bo", "ME", "", "Di" }) guild.AddMember(guild.SlotCount, new GuildMember(1) { Name = name });
        Messages.AddGuildMembersToChatCache(guild);
        Assert.Equal(["bo", "di"], Messages.ChatAutoCompleteNames.Order());
    }
}
