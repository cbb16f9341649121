/*
 * Tests of the player's pets: walking through the caught ones, finding eggs and fruits by element,
 * and fetching a pet's values. A pet counts as caught once it has a level, and its ID decides its
 * element. Fetching works as for guilds: the request waits in the transport, and the callback runs
 * when the answer arrives and the values are there.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class PetTests : IDisposable
{
    private readonly TestWorld _world = new();
    private OwnPetsData Own => _world.Model.Pets.Own;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Caught_pets_follow_each_other_in_a_circle()
    {
        // With nothing caught the look-ups still return a pet: a fixed one for the element, or the
        // very pet that was passed in. The highest ID is -1 then.
        Assert.Equal(40, Own.GetFirstPet(PetType.Light).ID);
        Assert.Equal(100, Own.GetNextPet(Own.GetPet(100)).ID);
        Assert.Equal(-1, Own.GetHighestPetId(PetType.Fire));
        // The level is set to the ID, which makes the sums easy to follow: fire has 61 and 75,
        // together 136. Uncaught pets are skipped, and the circle closes from 100 to 3 and
        // backwards from 1 to 100.
        foreach (int id in new[] { 3, 61, 75, 100 }) Own.GetPet(id).Level = id;
        Assert.Equal((3, 61, 75), (Next(100), Next(3), Next(61)));
        Assert.Equal((100, 61), (Own.GetPrevIndex(Own.GetPet(1)).ID, Own.GetFirstPet(PetType.Fire).ID));
        Assert.Equal((75, 136, 2), (Own.GetHighestPetId(PetType.Fire), Own.FirePetsTotalLevel, Own.CaughtPets(PetType.Fire)));
        Assert.Equal([100], Own.GetGuildPetCandidates(PetType.Water).Select(pet => pet.ID));

        int Next(int id) => Own.GetNextPet(Own.GetPet(id)).ID;
    }

    /// <summary>
    /// The order of the elements decides, not that of the unlocks: 45 is earth and wins although 90
    /// is listed first. Without eggs the answer is shadow, and a dungeon unlock is not counted.
    /// </summary>
    [Theory]
    [InlineData(PetType.Earth, 90, 45)]
    [InlineData(PetType.Water, 81)]
    [InlineData(PetType.Shadow)]
    public void Eggs_wait_with_the_first_element(PetType type, params int[] eggs)
    {
        foreach (int id in eggs) Own.GetPet(id);
        _world.Model.Players.Own.FeatureUnlocks = [new(UnlockType.Dungeon, 5), .. eggs.Select(id => new Unlock(UnlockType.Pet, id))];
        Assert.Equal(type, Own.GetPetTypeWithEgg());
        Assert.Equal(eggs.Length, Own.GetPetsWithEgg().Count);
    }

    /// <summary>
    /// Fruits share the item type of eggs and are told apart by the index. 36 is already past the
    /// last fruit.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Egg, 31, PetType.Shadow)]
    [InlineData(ItemType.Egg, 34, PetType.Fire)]
    [InlineData(ItemType.Egg, 36, PetType.None)]
    [InlineData(ItemType.Key, 34, PetType.None)]
    public void A_fruit_feeds_its_element(ItemType type, int picture, PetType element) =>
        Assert.Equal(element, PetHelper.GetPetTypeFromFruit(Items.Of(type, picture)));

    [Fact]
    public void Values_of_one_pet_are_fetched_at_a_time()
    {
        var found = new List<Pet>();
        Own.GetPet(5).Level = 1;
        Assert.False(PetsHelper.TryGetPet(Own, 5, found.Add, out _));
        Assert.False(PetsHelper.TryGetPet(Own, 6, found.Add, out _));
        _world.Transport.Fail();
        Assert.Empty(found);

        Assert.False(PetsHelper.TryGetPet(Own, 5, found.Add, out _));
        // The flag has to be set before the answer, because that is when the callback looks at the
        // pet.
        Own.GetPet(5).HasCurrentStats = true;
        _world.Transport.Answer("");
        Assert.Equal([Own.GetPet(5)], found);
        Assert.True(PetsHelper.TryGetPet(Own, 5, null, out _));
        // One failure and one answer have emptied the transport, so asking for pet 6 while 5 was
        // under way sent nothing.
        Assert.Equal(0, _world.Transport.Waiting);
    }
}
