/*
 * Runs game commands against a fake transport and checks the request line they send and what the
 * answer, or its failure, does to the model. A test executes a command, plays the server through
 * Web.Answer, Web.Fail or the inherited Reply, and then reads the static Model. Follow-up commands
 * are Told objects that append their name to _followed, so that list shows which of them ran and
 * in what order.
 */
namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class CommandTests : ProtocolTest
{
    /// <summary>
    /// The leading 7 is the own player's ID set by the base class, and the 500 ends up as coins.
    /// </summary>
    private const string Spoils = "resources:7/0/500/0/0/0/0/0/0/0/0/0";

    private readonly List<string> _followed = [];

    /// <summary>
    /// Null means that the request list is empty, which is how the rows below express a command
    /// that sends nothing.
    /// </summary>
    private static string? Sent => ARequest.Requests.Count > 0 ? ARequest.Requests[^1].ToString() : null;

    /// <summary>
    /// The functions build their command inside the test, after the base class has reset the model.
    /// The tutorial status is a set of bits: 1 with step 3 added gives 1 + 4 = 5, 5 without step 1
    /// gives 4, and disabling sets the low 28 bits, 268435455. A pet at level 99 is fed, one at 100
    /// is not. Slashes separate the arguments, so a slash inside a text goes out as $s.
    /// </summary>
    public static TheoryData<string?, Func<GameModel, ACommand>> Commands { get; } = new()
    {
        { "FortressGather:2", _ => new FortressGatherCommand(BuildingType.Quarry) },
        { null, _ => new FortressGatherCommand(BuildingType.GemMine) },
        { null, _ => new FightFortressCommand(0, null) },
        { null, _ => new FightPlayerCommand(null, SkipFlag.None, null) },
        { null, _ => new FightViewCombatLogCommand(5, FightType.PVP, null) },
        { "PlayerAttributIncrease:5/0", _ => new PlayerIncreaseAttributeCommand(AttributeType.Luck) },
        { "PlayerTutorialStatus:5", model => Status(model, 1, new SetTutorialStatusAction(TutorialAction.Add, 3)) },
        { "PlayerTutorialStatus:4", model => Status(model, 5, new SetTutorialStatusAction(TutorialAction.Remove, 1)) },
        { "PlayerTutorialStatus:268435455", model => Status(model, 5, new SetTutorialStatusAction(TutorialAction.Disable)) },
        { "PlayerPetFeed:3/0", model => Level(model, 99) },
        { null, model => Level(model, 100) },
        { "PlayerSetDescription:a$sb", _ => new PlayerSaveDescription("<b>a/b</b>") },
        { "PlayerMessageSend:Ben/5./a$sb/0", _ => new SendMessageCommand("Ben", "5", "a/b", false, 0, null, null) },
        { null, _ => new SetFriendStatusCommand(FriendStatus.Friend, 7) },
        { "GroupGetBattle:0", _ => new FightGuildBattleCommand(null) },
    };

    [Theory]
    [MemberData(nameof(Commands))]
    public void A_command_asks_the_server_or_does_nothing(string? line, Func<GameModel, ACommand> make)
    {
        make(Model).Execute();
        Assert.Equal(line, Sent);
    }

    [Fact]
    public void The_spoils_of_a_fight_wait_for_its_screen()
    {
        new FightPlayerPortalCommand(Follow("fight")).Execute();
        // The first fight is still unanswered, so this one is neither sent nor followed up.
        new FightPlayerPortalCommand(Follow("second")).Execute();
        Assert.Equal(1, Web.Waiting);
        Web.Answer(Spoils);
        Assert.Equal(["fight"], _followed);
        // The answer has arrived, but its resources are held back until the postponed types are
        // cleared below.
        Assert.Equal(0, Model.Ressources.Coins);
        Model.PostponedResponses.ClearPostponedMessageTypes(handlePostponedMessages: true);
        Assert.Equal(500, Model.Ressources.Coins);
    }

    [Fact]
    public void A_quest_whose_end_got_lost_can_be_ended_again()
    {
        Model.GameStateMachine.ActionStatus = ActionStatus.Questing;
        new TavernFinishAdventureCommand(SkipFlag.None, Follow("tavern"), Follow("fight")).Execute();
        Web.Fail();
        Assert.Equal(["tavern"], _followed);
        // The status has to survive the failure, because the same command is executed again from
        // it below.
        Assert.Equal(ActionStatus.Questing, Model.GameStateMachine.ActionStatus);
        // These coins apply at once, which shows that the failed request left no postponement of
        // resources behind.
        Reply(Spoils);
        Assert.Equal(500, Model.Ressources.Coins);

        new TavernFinishAdventureCommand(SkipFlag.None, Follow("tavern"), Follow("fight")).Execute();
        Web.Answer("success:");
        Assert.Equal(["tavern", "fight"], _followed);
        Assert.Equal(ActionStatus.None, Model.GameStateMachine.ActionStatus);
    }

    [Fact]
    public void A_refused_description_is_taken_back()
    {
        Model.Players.Own.GuildID = 3;
        var guild = new Guild(Model) { ID = 3, Description = "old", COA = new COA(3) };
        Model.Guilds.AddGuild(guild);
        // The emoji takes two chars, which makes 1501 in all. It is dropped whole, since a cut
        // after 1500 chars would leave half a surrogate pair.
        new GuildChangeDescriptionCommand(new string('x', 1499) + "😀").Execute();
        // The new text is in the model before the server has answered, so a refusal has to put the
        // old one back.
        Assert.Equal(new string('x', 1499), guild.Description);
        Assert.Equal($"GroupSetDescription:{new COA(3)}§{guild.Description}", Sent);
        Web.Answer("error:no");
        Assert.Equal("old", guild.Description);
    }

    [Fact]
    public void After_a_logout_nothing_of_the_old_player_comes_back()
    {
        var departures = new List<long?>();
        Events.OnPreLogoutEvent += player => departures.Add(player.ID);
        Events.OnPlayerSwitchedEvent += player => departures.Add(player?.ID);
        new PollRequest().Execute();
        Reply("error:sessionid invalid");
        // This answer comes after the session has ended and must bring back neither its session ID
        // nor player 7.
        Web.Answer("sessionid:old&playerid:7");
        Assert.Equal([7, null], departures);
        Assert.Equal(("", 0), (Model.Server.SessionID, Model.Players.Own.ID));
    }

    [Fact]
    public void A_hero_to_lure_is_found_by_his_rank()
    {
        bool? isFound = null;
        new UnderworldFindHeroAction(found => isFound = found).Execute();
        // The search takes three answers: the rank to look at, the list entry at that rank, which
        // gives the name, and the player of that name.
        Web.Answer("arenarank:40&timestamp:100");
        Web.Answer("ranklistplayer.s:40,Lured,,5,6,1;&timestamp:100");
        Web.Answer("otherplayer.playerlookat:9&otherplayername.s:Lured");
        Assert.True(isFound);
        Assert.Equal("Lured", Model.Underworld.NextHeroToLure!.Name);
    }

    private static ACommand Status(GameModel model, long status, ACommand command)
    {
        // The command was already built when this line runs, so it has to read the status on
        // execution and not in its constructor.
        model.Tutorial.Status = status;
        return command;
    }

    private static FeedPetAction Level(GameModel model, int level)
    {
        model.Pets.Own.GetPet(3).Level = level;
        return new FeedPetAction(3);
    }

    private Told Follow(string name) => new(() => _followed.Add(name));

    private sealed class Told(Action tell) : ACommand
    {
        public override bool CanExecute => true;
        protected override void DoExecute() => tell();
    }
}
