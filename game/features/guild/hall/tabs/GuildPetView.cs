/*
 * Builds the button for one pet entirely in its constructor, which lays out the layers and then
 * has the monster's picture loaded into the image already placed. The pet is not kept, so another
 * pet, a new level or a changed choice needs a new view.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A pet that may become everybody's, in its nest.</summary>
public sealed class GuildPetView : VantorButton, IGround
{
    public const float Width = 300, Height = 400;

    private readonly Image _plate = Artwork.Frame("drawer"), _image = new() { PreserveAspect = true };

    /// <param name="isChosen">It is the pet of the guild already.</param>
    public GuildPetView(Pet pet, bool isChosen)
    {
        (Target, Transition) = (_plate, Transition.SpriteSwap);
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part("drawer_hover"), Pressed = Artwork.Part("drawer_open"), Disabled = Artwork.Part("drawer_disabled")
        };
        // The picture stands between the two straw images in this list, and that order is what
        // puts the pet inside its nest.
        this.With(
            PetLook.Shine().At(-30, -10, 360, 330), Straw(0), _image.At(10, 4, 280, 280), Straw(1),
            _plate.At(10, 304, 280, 88),
            new Caption(QuestLocaHelper.MonsterTextID(pet.MonsterID), 34) { OnlyFirstPart = true }.At(26, 314, 248, 64),
            new Badge(Dye.Denim) { Count = pet.Level }.At(8, 262));
        if (isChosen) this.With(new Icon(Sign.Check, 72).At(222, 246)).Tip("guild_pet_current");
        MonsterSprites.LoadMediumPet(_image, pet.MonsterID);

        static Image Straw(int half) => new Image(Artwork.Get("pets", $"nest/{half}")).At(0, 204, Width, 112);
    }

    public Roles Roles => Roles.OnWood;
}
