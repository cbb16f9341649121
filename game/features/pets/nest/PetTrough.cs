/*
 * Shows the chosen pet's portrait, name and feeding count beside the fruit of its habitat. A fruit
 * reaches the pet in two ways, through the fruit's own callback or by a drop on the portrait, and
 * both end in PetSlot.Feed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Upright, below the tiles: the one fruit that the shown habitat eats, and the pet that is chosen.</summary>
internal sealed class PetTrough : Component
{
    private const float Inset = 36, Face = 184, Words = Inset + Face + Gap.Group, FruitWidth = 250;

    private readonly PetPortrait _pet = new();
    private readonly Caption _name = new Caption().ToLeft();
    private readonly Paragraph _hint = new("", Sizes.Note) { Role = Role.Quiet };
    private readonly PetFruitComponent _fruit;
    private readonly PetSlot _petSlot = new();

    public PetTrough(Func<Pet?> getChosen)
    {
        // The pet is asked for when the fruit is used, not when the trough is built, so a later
        // choice is respected.
        _fruit = new PetFruitComponent(FruitWidth, 150, fruit => PetSlot.Feed(getChosen(), fruit));
        _pet.Node.Add(_petSlot);
        this.With(new Board(
            _pet.At(Inset, Inset, Face, Face), _name.At(Words, 36, 400, 52), _hint.At(Words, 92, 400, 130),
            _fruit.At(Upright.Pane - Inset - FruitWidth, 53)).Fill());
    }

    public void Show(Pet pet)
    {
        var model = GameModelManager.CurrentGameModel;
        // The slot on the portrait keeps its own reference, so it has to be renewed with every pet
        // shown or a drop would feed the previous one.
        _petSlot.Pet = pet;
        _pet.Show(pet.MonsterID, pet.Level, isKnown: pet.Level > 0);
        _name.Text = pet.Level > 0 ? PetsLocaHelper.GetName(pet.MonsterID) : LocaProvider.Localize("pets_nest_empty");
        _hint.Text = LocaProvider.Localize("pets_feed_hint", $"{pet.Status}", $"{model.Pets.MaxFruitFeedCount}");
        _fruit.SetFruitType(pet.Type, model);
    }
}
