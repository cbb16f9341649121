using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class FightScreenTests : IDisposable
{
    private const int Hero = TestScreens.Hero, Rival = 9, OwnGuild = 5;

    private readonly TestScreens _game = new(("fight_to_the_end", "Skip"), ("fight_next", "Next"), ("fight_go_on", "On"), ("lists_won", "Won!"),
        ("lists_lost", "Lost"), ("fight_gold", "Gold"));

    public FightScreenTests()
    {
        ScreenManager.ScreenPool.Add(ScreenType.Fight, () => new FightScreen());
        TestScreens.AddPage<TavernScreenProperties>(ScreenType.Tavern);
        TestScreens.AddPage<NullScreenProperties>(ScreenType.Arena);
    }

    private TestStage Stage => _game.Stage;
    private GameModel Model => _game.Model;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_fight_plays_to_its_end_by_itself_and_leads_on()
    {
        Begin(FightType.PVP, won: true, gold: 1200, Duel("7,0,60,9,3,100,7,1,10,9,4,100,7,0,0"));
        Assert.Contains("100 / 100", Stage.Texts);
        Stage.Advance(6);
        Assert.Contains("10 / 100", Stage.Texts);
        Assert.DoesNotContain("Won!", Stage.Texts);
        Stage.Advance(6);
        Assert.Contains("Won!", Stage.Texts);
        Assert.Contains("+12", Stage.Texts);

        Stage.Click("On");
        Stage.Click("On");
        _game.Answer();
        Assert.Equal(ScreenType.Arena, _game.Screens.CurrentScreenType);
    }

    [Fact]
    public void What_was_won_arrives_when_it_has_been_seen()
    {
        Model.PostponedResponses.AddPostponedMessageType("resources");
        Begin(FightType.Quest, won: false, gold: 0, Duel("9,0,50,7,0,90,9,1,0"));
        Stage.Advance(1);
        Assert.True(Model.PostponedResponses.IsPostponed("resources"));
        Stage.Press(Key.Return);
        Assert.Contains("Lost", Stage.Texts);
        // He is told how little was missing.
        Assert.Contains("90 / 100", Stage.Texts);
        Assert.False(Model.PostponedResponses.IsPostponed("resources"));
        Stage.Press(Key.Return);
        _game.Answer();
        Assert.Equal(ScreenType.Tavern, _game.Screens.CurrentScreenType);
    }

    [Theory]
    [InlineData(FightType.Battle, 3, OwnGuild, "Rival,Hero")]       // the own guild defends
    [InlineData(FightType.Battle, OwnGuild, 3, "Hero,Rival")]
    [InlineData(FightType.PVP, 3, OwnGuild, "Hero,Rival")]          // numbers that only look like guilds
    public void The_own_side_stands_at_the_left_with_its_own_life(FightType type, int leftGuild, int rightGuild, string order)
    {
        Model.Players.Own.GuildID = OwnGuild;
        var battle = Begin(type, won: true, gold: 0, Duel("7,0,40,9,0,80,7,0,0"));
        (battle.LeftGuildID, battle.RightGuildID) = (leftGuild, rightGuild);
        _game.Screens.OpenScreen(ScreenType.Fight, new FightScreenProperties { FightType = type });
        Stage.Settle();
        Stage.Press(Key.Return);
        string[] names = [.. order.Split(',')];
        var boards = _game.Screens.CurrentScreen!.Node.GetAllBelow<FighterBoard>(hidden: true).OrderBy(board => board.Rect.WorldPosition.X).ToArray();
        Assert.Equal(names, boards.Select(board => board.Name));
        Assert.Equal(names[0] == "Hero" ? [80, 0] : [0, 80], boards.Select(board => board.Life.TargetLife));
    }

    [Fact]
    public void Skipping_stops_where_an_opponent_rises_again()
    {
        Begin(FightType.PVP, won: true, gold: 0, Duel("7,0,0,7,100,90,9,0,70,7,0,0"), Duel("7,0,0"));
        Stage.Advance(0.2);
        Stage.Click("Next");
        Stage.Advance(0.2);
        Assert.DoesNotContain("Won!", Stage.Texts);
        Stage.Click("Skip");
        Stage.Settle();
        Assert.Contains("Won!", Stage.Texts);
    }

    public static TheoryData<FightScreenProperties, bool, Type> Ways { get; } = new()
    {
        { new() { FightType = FightType.PVP, FightOrigin = FightOrigin.Tavern, IsReplay = true }, true, typeof(OpenInboxCommand) },
        { new() { FightType = FightType.Quest }, true, typeof(PollAction) },
        { new() { FightOrigin = FightOrigin.HallOfFameHeroes }, true, typeof(OpenRankingForPlayerCommand) },
        { new() { FightOrigin = FightOrigin.HallOfFameHeroes }, false, typeof(OpenRankingCommand) },
        { new() { FightType = FightType.ClassicDungeon, DungeonType = DungeonType.DesecratedCatacombs }, true, typeof(OpenDungeonsCommand) },
        { new() { FightType = FightType.Tower, DungeonType = DungeonType.Tower }, true, typeof(OpenPreDungeonScreenCommand) },
        { new() { FightType = FightType.GuildTournament }, false, typeof(StartGuildTournamentCommand) },
        { new() { FightType = FightType.PetsDungeon }, false, typeof(OpenPetsCommand) },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void Every_fight_leads_back_to_where_it_began_even_without_its_battle(FightScreenProperties fight, bool hasBattle, Type way)
    {
        if (hasBattle) Prepare(FightType.PVP, won: true, gold: 0, Duel("7,0,0"));
        Assert.IsType(way, FightScreenHelper.GetAfterCloseAction(Model, fight));
    }

    private static Fight Duel(string rounds)
    {
        var fight = new Fight { LeftCombatant = Fighter(Hero, "Hero"), RightCombatant = Fighter(Rival, "Rival"), WinnerID = Hero };
        fight.AddRounds(rounds);
        return fight;
    }

    private static Combatant Fighter(int id, string name) => new()
    {
        ID = id, Name = name, Level = 3, LifeMax = 100, LifeStart = 100, Race = Race.Human, Gender = Gender.Female, Class = Class.Warrior,
        Portrait = new() { Mouth = 1 }
    };

    private Battle Prepare(FightType type, bool won, long gold, params Fight[] fights)
    {
        var battle = Model.Battles.GetBattle(1);
        (battle.Won, battle.Gold) = (won, gold);
        for (int i = 0; i < fights.Length; i++) (battle[i] = fights[i])!.FightType = type;
        Model.Battles.CurrentBattleID = 1;
        return battle;
    }

    private Battle Begin(FightType type, bool won, long gold, params Fight[] fights)
    {
        var battle = Prepare(type, won, gold, fights);
        _game.Screens.OpenScreen(ScreenType.Fight, new FightScreenProperties { FightType = type });
        Stage.Settle();
        Stage.Advance(0.1);
        return battle;
    }
}
