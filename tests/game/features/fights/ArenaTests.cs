/*
 * Plays the arena and the dialog before a fight through keys, frames and server answers, then
 * looks at the texts on the stage and the requests sent. The constructor registers both screens,
 * adds a page for the fight to lead to, and lists the opponents 11, 12 and 13. Only the first two
 * are known at the start. A test that needs the third calls Meet before it opens the arena.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class ArenaTests : IDisposable
{
    private readonly TestScreens _game = new(("arena_fight", "Fight"), ("arena_nobody", "Nobody"),
        ("arena_free_fight_in", "Free in %1"), ("cancel", "No"),
        ("attack_player_confirmation_text_free", "%1 for free, %3 left"), ("attack_player_confirmation_text_paid", "%1 in %3"));

    public ArenaTests()
    {
        ScreenManager.ScreenPool.Add(ScreenType.Arena, () => new ArenaScreen());
        ScreenManager.ScreenPool.Add(ScreenType.PvPPrefightDialog, () => new PvPPrefightScreen());
        TestScreens.AddPage<FightScreenProperties>(ScreenType.Fight);
        Model.Arena.Enemies = [11, 12, 13];
        Meet(11, "Bodo");
        Meet(12, "Ragna");
    }

    private GameModel Model => _game.Model;
    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_opponent_who_cannot_be_found_keeps_nobody_out()
    {
        // Opponent 13 is unknown here, so the arena has to ask for him. The refusal must fill his
        // card and leave the other two as they are.
        _game.Screens.OpenScreen(ScreenType.Arena, NullScreenProperties.Properties);
        _game.Answer("error:player not found");
        Stage.Settle();
        Assert.Equal(["Bodo", "Ragna", "Nobody"], Stage.Texts.Where(text => text is "Bodo" or "Ragna" or "Nobody"));
    }

    [Fact]
    public void Opponents_who_were_seen_long_ago_are_shown_at_once_and_looked_up_once()
    {
        Meet(13, "Wanda");
        // A time stamp of 0 makes the known data outdated. It has to be shown all the same while
        // newer data is on its way, and three opponents must cause three requests, not more.
        foreach (long id in Model.Arena.Enemies) Model.Players.GetPlayer(id)!.TimeStamp = 0;
        _game.Open(ScreenType.Arena, NullScreenProperties.Properties);
        Assert.Contains("Wanda", Stage.Texts);
        Assert.Equal(3, ARequest.Requests.Count(request => request.RequestName == "PlayerLookAt"));
    }

    [Fact]
    public void The_keyboard_chooses_an_opponent_and_a_refused_fight_can_be_tried_again()
    {
        Meet(13, "Wanda");
        _game.Open(ScreenType.Arena, NullScreenProperties.Properties);
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Left, Key.Return]) Stage.Press(key);
        Stage.Settle();
        // From nobody the way to the left leads to the second card, and from there on over the first to the last.
        Assert.Contains("Wanda for free, 10 left", Stage.Texts);
        Stage.Advance(0.3);
        Stage.Press(Key.Return);
        // This press comes while the first request is still unanswered and must not send a second
        // one. The error then frees the dialog, so that the next press can send again.
        Stage.Press(Key.Return);
        Assert.Single(ARequest.Requests, request => request.RequestName == "PlayerArenaFight");
        _game.Answer("error:wrong");
        Stage.Press(Key.Return);
        _game.Answer();
        Assert.Equal(ScreenType.Fight, _game.Screens.CurrentScreenType);
    }

    [Fact]
    public void Whoever_does_not_want_to_wait_pays_if_he_can()
    {
        Meet(13, "Wanda");
        // This moment still lies ahead on the test's clock, as the countdown checked below shows,
        // so a fight now has its price.
        Model.Arena.PvPNextFreeFight = 1065;
        _game.Open(ScreenType.Arena, NullScreenProperties.Properties);
        Assert.Contains(Stage.Texts, text => text.StartsWith("Free in", StringComparison.Ordinal));
        new OpenDialogAction<PvPPrefightScreenProperties>(ScreenType.PvPPrefightDialog, new(Model.Players.GetPlayer(11), FightType.PVP)).Execute();
        Stage.Settle();
        Stage.Advance(0.7);
        Stage.Press(Key.Return);
        // Return sends nothing as long as he cannot pay. The frame after the mushroom arrives
        // gives the dialog a turn to take up the new amount before the next press.
        Assert.Equal(0, _game.Server.Waiting);
        Model.Ressources.Mushrooms = 1;
        Stage.Frame();
        Stage.Press(Key.Return);
        Assert.Contains("Bodo/1", ARequest.Requests[^1].ToString());
    }

    [Fact]
    public void New_opponents_come_when_their_own_time_has_come()
    {
        Meet(13, "Wanda");
        _game.Open(ScreenType.Arena, NullScreenProperties.Properties);
        // A notice of change alone must not ask for opponents; it takes a new time in ArenaEnemy
        // as well.
        Model.RerollTimes.Changed();
        Assert.DoesNotContain(ARequest.Requests, request => request.RequestName == "PlayerArenaEnemy");
        Model.RerollTimes.ArenaEnemy = 5000;
        Model.RerollTimes.Changed();
        Assert.Single(ARequest.Requests, request => request.RequestName == "PlayerArenaEnemy");
        // The new order is put into the model before the answer, so that the screen finds it when
        // the answer is handled.
        Model.Arena.Enemies = [12, 11, 13];
        _game.Answer();
        Assert.Equal(["Ragna", "Bodo", "Wanda"], Stage.Texts.Where(text => text is "Bodo" or "Ragna" or "Wanda"));
    }

    /// <summary>
    /// Makes a player known to the model, so that his card can show a name without waiting for an
    /// answer. A test that wants him outdated sets his time stamp to 0 afterwards.
    /// </summary>
    private void Meet(long id, string name)
    {
        var player = new Player(Model)
        {
            ID = id, TimeStamp = 1000, Character = new() { Name = name, Level = 5, Race = Race.Human, Gender = Gender.Male, Class = Class.Mage }
        };
        Model.Players.AddPlayer(player);
    }
}
