namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A pet that may become everybody's.</summary>
public sealed class GuildPetView : VantorButton, IGround
{
    private readonly Image _face = Artwork.Frame("drawer"), _image = new() { PreserveAspect = true }, _background = new();

    public GuildPetView(int petID)
    {
        int monster = Pet.FirstMonster + petID - 1;
        (Target, Transition) = (_face, Transition.SpriteSwap);
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part("drawer_hover"), Pressed = Artwork.Part("drawer_open"), Disabled = Artwork.Part("drawer_disabled")
        };
        this.With(_face.Fill(), _background.At(42, 24, 216, 216), _image.At(42, 24, 216, 216), Artwork.Frame("rim", Dye.Brass).At(32, 14, 236, 236),
            new Label(QuestLocaHelper.MonsterTextID(monster), 30) { OnlyFirstPart = true }.Centered().At(16, 258, 268, 50));
        MonsterSprites.LoadMediumPet(_image, monster);
        MonsterBackgroundSprites.Load(_background, monster, GameModelManager.CurrentGameModel, 0, FightType.None, 0, isReplay: false);
    }

    public Roles Roles => Roles.OnWood;
}
