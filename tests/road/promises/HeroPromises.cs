/*
 * Checks the prices of things the hero buys for himself: a point of an attribute, the golden frame
 * and an early fight in the arena. Each row reads the price on the tooltip or button that belongs
 * to the purchase, then buys.
 */
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class HeroPromises
{
    public static readonly Promise[] Rows =
    [
        new("A point of an attribute")
        {
            // The caption "Intelligence" leads to both halves: the last tooltip of its parent has
            // the price, and the first tool below that parent is what gets clicked.
            Opened = game => game.Run(new OpenCharacterCommand { ForceCharacter = true }),
            Said = game => new() { [Good.Silver] = -Read.Gold(Read.Tips(game.Stage.Find("Intelligence").Parent!)[^1]) },
            Taken = game => game.Click(game.Stage.Find("Intelligence").Parent!.GetAllBelow<VantorGames.HarnockAndZindle.View.Tool>()[0]),
        },
        new("The golden frame")
        {
            Arranged = (hero, _) => hero.Gain(Resource.Mushrooms, 1000),
            Opened = game =>
            {
                // The offer comes at the end of a talk, so both answers must be given before there
                // is a button with a price.
                game.Run(new OpenGoldenFrameGuyCommand());
                game.Click("It does");
                game.Click("Tell me more");
                game.Wait(1);
            },
            Said = _ => new() { [Good.Mushrooms] = -Buttons.Number("Buy frame") },
            Taken = game => game.Click(Buttons.Find("Buy frame")),
        },
        new("A fight in the arena before the pause is over")
        {
            Arranged = (hero, realm) => hero.PvpNextFreeFight = realm.Now + 500,
            Opened = game => game.Run(new OpenArenaCommand()),
            Said = _ => new() { [Good.Mushrooms] = -Read.Number(Read.Texts(FirstFight)[0]) },
            Taken = game =>
            {
                // The pause is not over, so the click leads to a payment before the fight can
                // begin.
                game.Click(FirstFight);
                game.Pay();
                game.WaitFor(() => Road.Top == ScreenType.Fight);
            },
        },
    ];

    /// <summary>One of three opponents.</summary>
    private static WordButton FirstFight => Read.Shown<WordButton>(button => button.TextID == "arena_fight");
}
