using System.Globalization;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What things bring beside what they cost. No click makes a hero rich by being repeated, and no level makes him poorer.</summary>
public sealed class WorthTests : IDisposable
{
    private const string UsualDay = "2027-03-15", DayOfAnvil = "2027-03-17", DayOfBuilders = "2027-05-01";

    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    private Hero Hero => _game.World.Realm.Find("Anna")!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(UsualDay)]
    [InlineData(DayOfAnvil)]
    public void Nobody_gets_more_metal_out_of_a_ring_than_he_has_put_in(string date)
    {
        GoTo(date);
        Assert.True(Forge(upgrades: 8) <= Forge(upgrades: 0));

        // What is left of the metal after all of it.
        long Forge(int upgrades)
        {
            long metal = Hero[Resource.Metal];
            Hero.Gain(Resource.Arcane, 1_000_000);
            Hero.Stored(0).Put(Wares.Make(Hero, ItemType.Ring, Quality.Good, new Random(1)));
            for (int i = 0; i < upgrades; i++) Work(DragDropArea.BlacksmithUpgradeItem);
            var told = Blacksmith.GetDismantleReward(_game.Model, Hero.Stored(0).ToItem());
            long before = Hero[Resource.Metal];
            Work(DragDropArea.BlacksmithDismantle);
            Assert.Equal(told.Metal, Hero[Resource.Metal] - before);
            return Hero[Resource.Metal] - metal;
        }

        void Work(DragDropArea place) => _game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 1, place, 1, Hero.Stored(0).ToItem()));
    }

    private void GoTo(string date)
    {
        _game.Pass(DateTimeOffset.Parse($"{date}T00:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds() - _game.World.Realm.Now);
        _game.Do(new PollRequest());
    }
}
