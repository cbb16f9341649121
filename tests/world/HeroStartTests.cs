/*
 * Begins a hero at several levels and checks that the stores hold no more than their limits and
 * that the client has as many letters as it is told.
 */
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class HeroStartTests
{
    [Theory]
    [InlineData(12)]
    [InlineData(50)]
    [InlineData(60)]
    [InlineData(100)]
    [InlineData(HeroStart.Grown)]
    public void Whoever_begins_at_a_later_level_has_no_more_than_there_is_room_for(int level)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = level }).Begin();
        var hero = game.World.Realm.Find("Anna")!;
        // Each resource is measured against its own limit, and a store that is exactly full is
        // allowed.
        foreach (var (resource, room) in ((Resource, long)[])
            [(Resource.Wood, hero.WoodMax), (Resource.Stone, hero.StoneMax),
             (Resource.SafeWood, hero.SafeWoodLimit), (Resource.SafeStone, hero.SafeStoneLimit)])
            Assert.True(hero[resource] <= room, $"{resource}: {hero[resource]} of {room}");
        Assert.Equal(game.Model.Messages.StoredMessages, game.Model.Messages.MessageCount);
    }
}
