/*
 * Plays fights on the fight screen and checks figures, life bars, texts, rewards and the way out.
 * Duel builds a fight from a string of rounds, Prepare stores fights as the current battle with
 * outcome and gold, and Begin also opens the screen, which needs the battle in the model by then.
 * From there a test moves time on by frames or seconds and skips with Return or a button. Parts
 * then finds components of the current screen from left to right, so index 0 is the left side.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class FightScreenTests : IDisposable
{
    /// <summary>
    /// The strings of rounds write these IDs out: 7 is the hero and 9 the rival.
    /// </summary>
    private const int Hero = TestScreens.Hero, Rival = 9, OwnGuild = 5;

    private readonly TestScreens _game = new(("fight_to_the_end", "Skip"), ("fight_next", "Next"), ("fight_go_on", "On"), ("lists_won", "Won!"),
        ("lists_lost", "Lost"), ("fight_gold", "Gold"), ("level", "Level %1"), ("portal_single_bonus_reward", "+%1 life"));

    public FightScreenTests()
    {
        ScreenManager.ScreenPool.Add(ScreenType.Fight, () => new FightScreen());
        // Closing a fight leads to the tavern or the arena in these tests, so both need a page to
        // arrive at.
        TestScreens.AddPage<TavernScreenProperties>(ScreenType.Tavern);
        TestScreens.AddPage<NullScreenProperties>(ScreenType.Arena);
    }

    private TestStage Stage => _game.Stage;
    private GameModel Model => _game.Model;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_fight_plays_to_its_end_by_itself_and_leads_on()
    {
        // The hero's blows take the rival from 100 to 60, 10 and 0, while the rival's two attacks
        // leave the hero at 100.
        Begin(FightType.PVP, won: true, gold: 1200, Duel("7,0,60,9,3,100,7,1,10,9,4,100,7,0,0"));
        Assert.Contains("100 / 100", Stage.Texts);
        Stage.Advance(6);
        Assert.Contains("10 / 100", Stage.Texts);
        Assert.DoesNotContain("Won!", Stage.Texts);
        // The limit of 1000 frames turns a fight that does not end into a failed assertion instead
        // of an endless loop.
        for (int frame = 0; frame < 1000 && !Stage.Texts.Contains("Won!"); frame++) Stage.Frame();
        Assert.Equal(["100 / 100", "0 / 100"], Lives);
        // One more frame must leave the bars as they were when the result appeared.
        Stage.Frame();
        Assert.Equal(["100 / 100", "0 / 100"], Lives);
        // The battle's 1200 gold is shown as 12, a hundredth of the stored number.
        Assert.Contains("+12", Stage.Texts);

        Stage.Click("On");
        // The second click falls before the answer and must not get in the way of leaving.
        Stage.Click("On");
        _game.Answer();
        Assert.Equal(ScreenType.Arena, _game.Screens.CurrentScreenType);
    }

    [Fact]
    public void What_was_won_arrives_when_it_has_been_seen()
    {
        // Messages of this type are held back while the fight runs, so that the reward does not
        // show before the outcome. The first Return skips to the result, which has to release
        // them; the second one leaves.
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

    /// <summary>
    /// In a guild battle the sides are swapped if the own guild is the right one: the rival, who is
    /// the right combatant, then stands at the left. The rounds end with 80 for the hero and 0 for
    /// the rival, and these lives have to move along with the names.
    /// </summary>
    [Theory]
    [InlineData(FightType.Battle, 3, OwnGuild, "Rival,Hero")]       // the own guild defends
    [InlineData(FightType.Battle, OwnGuild, 3, "Hero,Rival")]
    [InlineData(FightType.PVP, 3, OwnGuild, "Hero,Rival")]          // numbers that only look like guilds
    public void The_own_side_stands_at_the_left_with_its_own_life(FightType type, int leftGuild, int rightGuild, string order)
    {
        Model.Players.Own.GuildID = OwnGuild;
        var battle = Begin(type, won: true, gold: 0, Duel("7,0,40,9,0,80,7,0,0"));
        (battle.LeftGuildID, battle.RightGuildID) = (leftGuild, rightGuild);
        // Begin opened the screen before the guilds were set, so it is opened again to lay out the
        // sides by them.
        _game.Screens.OpenScreen(ScreenType.Fight, new FightScreenProperties { FightType = type });
        Stage.Settle();
        Stage.Press(Key.Return);
        string[] names = [.. order.Split(',')];
        var boards = Parts<FighterBoard>();
        Assert.Equal(names, boards.Select(board => board.Name));
        Assert.Equal(names[0] == "Hero" ? [80, 0] : [0, 80], boards.Select(board => board.Life.TargetLife));
    }

    [Fact]
    public void Skipping_stops_where_the_hero_rises_again_and_then_goes_to_the_end()
    {
        // The hero falls to 0 in the fourth round and is back at 90 in the fifth, while the rival
        // stands at 40. The first skip has to stop there; the second goes on over 20 to 0.
        Begin(FightType.PVP, won: true, gold: 0, Duel("7,0,50,9,0,80,7,0,40,9,0,0,9,100,90,7,0,20,7,0,0"));
        Stage.Advance(0.5);
        Stage.Click("Skip");
        Stage.Advance(1.2);
        Assert.Equal([90, 40], Parts<FighterBoard>().Select(board => board.Life.TargetLife));
        Stage.Click("Skip");
        Assert.Contains("Won!", Stage.Texts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_the_hero_was_attacked_it_is_still_the_winner_who_cheers(bool won)
    {
        // Swapping the combatants puts the rival at the left. After a win he lies there, after a
        // defeat the hero lies at the right, so in both cases IsLeft of the lying figure equals
        // won.
        var fight = Duel(won ? "9,0,40,7,0,0" : "7,0,30,9,0,0");
        (fight.LeftCombatant, fight.RightCombatant) = (fight.RightCombatant, fight.LeftCombatant);
        Begin(FightType.PVP, won, gold: 0, fight);
        Stage.Press(Key.Return);
        Assert.Equal(won, Parts<FightFigure>().Single(figure => figure.Motion == figure.Motions.Lie).IsLeft);
        if (!won) Assert.Contains("30 / 100", Stage.Texts);
    }

    [Fact]
    public void Of_two_with_the_same_number_the_one_who_has_no_life_left_lies_on_the_ground()
    {
        var fight = Duel("7,0,60,7,0,0");
        // With equal IDs the number of the striker or the winner no longer tells the sides apart.
        // The left one keeps 100 and the right one ends at 0, so the life has to decide who lies
        // down.
        fight.RightCombatant.ID = Hero;
        Begin(FightType.PVP, won: true, gold: 0, fight);
        Stage.Press(Key.Return);
        Assert.False(Parts<FightFigure>().Single(figure => figure.Motion == figure.Motions.Lie).IsLeft);
        Assert.Equal([100, 0], Parts<FighterBoard>().Select(board => board.Life.TargetLife));
    }

    [Fact]
    public void A_fallen_unit_is_followed_by_one_of_its_kind_on_his_feet_and_with_his_own_level()
    {
        // The first unit falls at one blow. In the second fight three rounds that leave the hero
        // at 100 come before the deadly one, so that it is still going on when the checks are made
        // after 4.5 seconds.
        Fight[] fights = [Duel("7,0,0"), Duel("9,3,100,9,3,100,9,3,100,7,0,0")];
        foreach (var (i, fight) in fights.Index()) (fight.RightCombatant.Portrait, fight.RightCombatant.Level) = (new() { Mouth = -710 }, 41 + i);
        Begin(FightType.FortAttack, won: true, gold: 0, fights);
        Assert.Contains("Level 41", Stage.Texts);
        Stage.Advance(4.5);
        Assert.Contains("Level 42", Stage.Texts);
        // The fallen unit's figure may still be there in its falling motion. Besides it, exactly
        // one other has to stand at the right.
        Assert.Equal(1, Parts<FightFigure>().Count(figure => !figure.IsLeft && figure.Motion != figure.Motions.Fall));
        Assert.Equal(100, Parts<FighterBoard>()[1].Life.TargetLife);
    }

    [Fact]
    public void After_skipping_a_lost_battle_the_last_opponent_is_shown_with_his_own_life()
    {
        // The number lies above 2^24, beyond which a float cannot hold every whole number; kept in
        // one, 50,000,001 would come out as 50,000,000. The hero falls at the only blow of the
        // second fight, so this opponent must end with his full life.
        Fight[] fights = [Duel("7,0,0"), Duel("9,0,0")];
        (fights[1].RightCombatant.LifeMax, fights[1].RightCombatant.LifeStart) = (50_000_001, 50_000_001);
        Begin(FightType.PVP, won: false, gold: 0, fights);
        Stage.Press(Key.Return);
        Assert.Contains("50,000,001 / 50,000,001", Stage.Texts);
    }

    [Fact]
    public void What_a_portal_has_given_stays_the_same_when_the_fight_is_watched_again()
    {
        var own = Model.Players.Own;
        (own.Character.Level, own.Stats.Constitution) = (99, 100);
        var fight = Duel("7,0,0");
        fight.RightCombatant.Portrait.Mouth = -Portals.FirstDemon;
        // Prepare is enough here, because the statistics are shown on their own, without the fight
        // screen around them.
        var battle = Prepare(FightType.PlayerPortal, won: true, gold: 0, fight);
        var stats = Stage.Show(new FightResultStats());
        stats.SetStats(battle, Model, isReplay: false, unlockItem: null);
        string gift = Stage.Texts.Single(text => text.EndsWith(" life", StringComparison.Ordinal));
        // The bonus changes between the two calls, as it may before a fight is watched again. The
        // replay has to show the first gain and not one worked out from the new bonus.
        own.Stats.PlayerPortalBonus = 7;
        stats.SetStats(battle, Model, isReplay: true, unlockItem: null);
        Assert.Contains(gift, Stage.Texts);
    }

    [Fact]
    public void A_monster_that_was_a_bear_is_a_monster_again()
    {
        var figure = Stage.Show(new FightFigure(isLeft: false));
        figure.ShowMonster(1, isUnit: false);
        figure.IsBear = true;
        // Ending the bear form has to restore what ShowMonster had set, not the form of an
        // ordinary fighter.
        figure.IsBear = false;
        Assert.True(figure.IsLargeMonster);
    }

    [Fact]
    public void A_fireball_does_not_fly_on_into_the_next_fight()
    {
        Fight[] fights = [Duel($"7,{(int)AttackType.BattleMageAttack},0"), Duel("9,0,0")];
        fights[0].LeftCombatant.Class = Class.Warlock;
        Begin(FightType.PVP, won: false, gold: 0, fights);
        var ball = Parts<FightSide>().Single(side => side.IsLeft).FireballImage;
        for (int frame = 0; frame < 300 && ball.Color.Alpha == 0; frame++) Stage.Frame();
        // Makes sure the ball was visible when the loop ended. Without this, the last check would
        // also pass for a ball that was never thrown.
        Assert.NotEqual(0, ball.Color.Alpha);
        Stage.Click("Next");
        Stage.Frame();
        Assert.Equal(0, ball.Color.Alpha);
    }

    /// <summary>
    /// Each row gives the screen properties, whether a battle is in the model, and the command
    /// expected after closing. A replay leads to the inbox even though its origin is the tavern.
    /// The same origin in the hall of fame leads to a player's ranking with a battle and to the
    /// plain ranking without one.
    /// </summary>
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
        // The stored battle is the same PVP duel wherever there is one, so the differences between
        // those rows come from the properties alone.
        if (hasBattle) Prepare(FightType.PVP, won: true, gold: 0, Duel("7,0,0"));
        Assert.IsType(way, FightScreenHelper.GetAfterCloseAction(Model, fight));
    }

    /// <summary>
    /// The query runs anew on each use, so two assertions with a frame between them read the bars
    /// twice. Bars without a maximum are left out.
    /// </summary>
    private IEnumerable<string> Lives => Parts<LifeBar>().Where(bar => bar.Maximum > 0).Select(bar => bar.Node.GetBelow<Caption>()!.Text);

    /// <summary>
    /// Hidden parts are included, and the order follows the position on the stage, not the place in
    /// the tree. The array is a snapshot, so take it again once the screen may have changed its
    /// parts.
    /// </summary>
    private T[] Parts<T>() where T : Component =>
        [.. _game.Screens.CurrentScreen!.Node.GetAllBelow<T>(hidden: true).OrderBy(part => part.Rect.WorldPosition.X)];

    /// <summary>
    /// A round is three numbers: the ID of the striker, the attack, and the life left to the one
    /// who is struck. Thus 7,0,60 means that the hero strikes and the rival keeps 60. WinnerID
    /// names the hero whatever the rounds say; a test sets the outcome of the battle through won.
    /// </summary>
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

    /// <summary>
    /// Returns the battle so that a test can still change it after the screen has opened.
    /// </summary>
    private Battle Begin(FightType type, bool won, long gold, params Fight[] fights)
    {
        var battle = Prepare(type, won, gold, fights);
        _game.Screens.OpenScreen(ScreenType.Fight, new FightScreenProperties { FightType = type });
        Stage.Settle();
        Stage.Advance(0.1);
        return battle;
    }
}
