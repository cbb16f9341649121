/*
 * Sends a long run of random requests from RandomRequest into a played world, and checks that no
 * purse falls below zero and that the client's picture of the world is still right at the end.
 * Describe turns the model into text, once after the run and once after a new login.
 */
namespace VantorGames.World.Tests;

public sealed class RobotTests
{
    private const int Requests = 20_000;
    /// <summary>
    /// In seconds, like the time that Pass takes.
    /// </summary>
    private const int Week = 7 * 86_400;

    [Theory]
    [InlineData(HeroStart.New)]
    [InlineData(45)]
    [InlineData(HeroStart.Grown)]
    public void After_a_week_of_random_requests_the_books_balance(int start)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = start }).Begin();
        Log.Enabled = false;
        try
        {
            var robot = new RandomRequest(new Random(5), game.Model);
            int allowed = 0;
            for (int i = 0; i < Requests / 2; i++)
            {
                // The loop runs 10,000 times and passes 60.48 seconds each time, which makes one
                // week.
                game.Pass(2.0 * Week / Requests);
                if (game.Ask(robot.Next()).Success) allowed++;
                Assert.True(game.Model.Ressources is { Coins: >= 0, Mushrooms: >= 0, HourGlassCount: >= 0 }, "He has spent what he did not have.");
            }
            // At least 1,000 of the 10,000 must succeed, or the run would prove little.
            Assert.InRange(allowed, Requests / 20, Requests);
            game.Do(new PollRequest());
            // Kept as text before Enter, so that the new login cannot change what it is compared
            // with.
            string known = Describe(game.Model);
            game.Enter("Anna", login: 2);
            Assert.Equal(Describe(game.Model), known);
        }
        finally
        {
            // The switch is static, so it must be set back even when an assertion fails.
            Log.Enabled = true;
        }
    }

    /// <summary>What the client knows after all the changes that it was told must be what the world has.</summary>
    private static string Describe(GameModel model)
    {
        var (own, purse) = (model.Players.Own, model.Ressources);
        var things = own.OwnInventory.BaseBackpack.Concat(own.Inventory.ItemsEquipped).Concat(model.WeaponShop.Items).Concat(model.MagicShop.Items);
        return $"""
            {own.Character.Level} {own.XP} {own.Honor} {own.Description}
            {purse.Coins} {purse.Mushrooms} {purse.HourGlassCount} {purse.Wood} {purse.Stone} {purse.Metal} {purse.Arcane} {purse.Souls}
            {string.Join(' ', things.Select(thing => $"{thing.Type}:{thing.RawPicIndex}:{thing.Coins}"))}
            {string.Join(' ', model.Tavern.Quests.Select(quest => quest.Duration))}
            {model.Guilds.Own?.Name} {model.Dungeons.Status} {model.Dungeons.Room} {model.GameStateMachine.AdventureState}
            """;
    }
}
