/*
 * Opens the hall of fame and the global one, feeds them ranking lists as server answers, and
 * checks where a list opens, how it is searched and how the last fight is fetched. Send builds a
 * list for a range of ranks, and Search types into the field of the current screen, so a screen
 * has to be open before either is used.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class HallOfFameTests : IDisposable
{
    private readonly TestScreens _game = new(("halloffame_heroes", "Heroes"), ("halloffame_guilds", "Guilds"), ("halloffame_find_me", "Find me"),
        ("halloffame_last_fight", "Last fight"), ("halloffame_search", "Who?"));

    public HallOfFameTests()
    {
        ScreenManager.ScreenPool.Add(ScreenType.HallOfFame, () => new HallOfFameScreen());
        ScreenManager.ScreenPool.Add(ScreenType.GlobalHallOfFame, () => new GlobalHallOfFameScreen());
        TestScreens.AddPage<CharacterScreenProperties>(ScreenType.CharacterPortrait);
        TestScreens.AddPage<FightScreenProperties>(ScreenType.Fight);
        Model.Players.Own.Character.Name = "Anna";
    }

    private GameModel Model => _game.Model;
    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_list_opens_where_it_should_and_is_searched_by_rank_and_by_name()
    {
        // The list is to open at rank 40 while ranks 25 to 55 arrive. Hero 30 is therefore loaded
        // but not shown until the search moves the list to him.
        _game.Open(ScreenType.HallOfFame, new RankingScreenProperties(RankingType.Heroes, 40, ShowLureButton: false));
        Send(25, 55);
        Assert.Contains("Hero 40", Stage.Texts);
        Assert.DoesNotContain("Hero 30", Stage.Texts);

        Search("30");
        Assert.Contains("Hero 30", Stage.Texts);
        // What separates the parts of a request is left out of it.
        Search(" hero/ 52 ");
        Assert.Contains("Hero 52", Stage.Texts);
    }

    [Fact]
    public void The_last_fight_of_the_best_can_be_watched_also_after_a_refusal()
    {
        _game.Open(ScreenType.GlobalHallOfFame, new RankingScreenProperties(RankingType.GlobalHeroes, 1, ShowLureButton: false));
        _game.Answer("ranklistplayerglobal.s:1,Best,w9.game.net,500,9000,1,&timestamp:1000");
        // The first round is refused, the second succeeds. The button has to work again after the
        // error, or the fight would not open.
        foreach (string answer in (string[])["error:gone", "success:"])
        {
            Stage.Click("Last fight");
            Assert.Equal("getLastPlayerFightGlobal:1/w9.game.net", ARequest.Requests[^1].ToString());
            _game.Answer(answer);
        }
        Assert.Equal(ScreenType.Fight, _game.Screens.CurrentScreenType);
    }

    /// <summary>
    /// The field is emptied first, since typing would otherwise add to the text of an earlier
    /// search.
    /// </summary>
    private void Search(string text)
    {
        var field = _game.Screens.CurrentScreen!.Node.GetBelow<Field>()!;
        field.Value = "";
        Stage.Click(field);
        Stage.Type(text);
        Stage.Press(Key.Return);
        Stage.Advance(0.2);
    }

    /// <summary>
    /// Answers with one row for each rank, both ends included. Semicolons part the rows and commas
    /// the fields; the fifth field falls as the rank number grows, such as 960 for rank 40. The
    /// time stamp is the present time, so the list arrives as a current one.
    /// </summary>
    private void Send(int first, int last)
    {
        string rows = string.Join(';', Enumerable.Range(first, last - first + 1).Select(rank => $"{rank},Hero {rank},,5,{1000 - rank},1,"));
        _game.Answer($"ranklistplayer.s:{rows}&maxrank:90&timestamp:{UnixTimestamp.UtcSeconds}");
        Stage.Advance(0.2);
    }
}
