/*
 * Lays out the guild's pet on the left and the hydra on the right, each with a face, a name and
 * details below, and the training button under both. The constructor also ties the clicks to their
 * handlers. A second group of the same size explains the requirements and is meant for the same
 * place.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildPetTabView
{
    /// <summary>
    /// Two columns of 262 with 16 between them make 540 in all. Below is 180 + 78 + 6 = 264, where
    /// the details under the names begin.
    /// </summary>
    private const float Right = 278, Width = 262, Face = 180, Height = 512, NameHeight = 78, Below = Face + NameHeight + 6;

    private readonly Image _content = new() { Enabled = false }, _requirements = new() { Enabled = false };
    private readonly Image _guildPet = new() { PreserveAspect = true }, _guildPetBackground = new(), _hydra = new() { PreserveAspect = true },
        _hydraBackground = new();
    /// <summary>
    /// Name is static because a field initialiser cannot call an instance method.
    /// </summary>
    private readonly Label _guildPetName = Name(), _hydraName = Name();
    private readonly ToolTip _guildPetToolTip = new(), _hydraToolTip = new() { ToolTipTextID = "guild_hydra_hint" };
    private readonly Note _guildPetSkillText = new Note("guild_pet_skill").Centered(), _fightsToday = new Note("guild_hydra_fights").Centered(),
        _guildPetCompleted = new Note("guild_pet_completed").Centered(), _wait = new Note().Centered();
    private readonly SmallButton _guildPetUpgradeButton = new("guild_pet_train");
    private readonly Tool _petSelectButton = new(Sign.Swap, 72);
    /// <summary>
    /// The constructor sets its range from 0 to 100, so the life has to be given on that scale.
    /// </summary>
    private readonly SmallBar _hydraLifeBar = new(Dye.Brick);
    private readonly SmallButton _attackButton = new("fight_free");

    public GuildPetTabView()
    {
        // The skill's text passes through this helper before it is shown.
        _guildPetSkillText.Settings = LocaSettings.None with { PreProcess = GuildTabHelper.AdjustPetsText };
        // The hydra's hint belongs to the fight button and not to her picture.
        _attackButton.Node.Add(_hydraToolTip);
        (_hydraLifeBar.Min, _hydraLifeBar.Max) = (0, 100);
        var pet = new Hotspot().With(_guildPetBackground.Fill(10), new Icon(Sign.Pet, 90) { IsFaded = true }, _guildPet.Fill(10),
            Artwork.Frame("rim", Dye.Brass).Fill());
        // The whole face can be pressed and does the same as the small swap button in its corner.
        pet.OnClick(OnPetSelectClicked).Node.Add(_guildPetToolTip);
        // Faces are centred in their columns: (262 - 180) / 2 puts the pet at 41 and the hydra at
        // 319. Downwards the fight button covers 360 to 432 and the training row 440 to 512, so
        // only 8 are free between them.
        _content.With(
            pet.At((Width - Face) / 2, 0, Face, Face), _petSelectButton.Tip("guild_pet_choose").OnClick(OnPetSelectClicked).At(Width - 62, Face - 62),
            _guildPetName.At(0, Face + 2, Width, NameHeight), _guildPetSkillText.At(0, Below, Width, 46),
            _guildPetCompleted.At(0, Below + 50, Width, 44),
            new Image { Enabled = false }.With(_hydraBackground.Fill(10), _hydra.Fill(10), Artwork.Frame("rim", Dye.Wine).Fill())
                .At(Right + (Width - Face) / 2, 0, Face, Face), _hydraName.At(Right, Face + 2, Width, NameHeight),
            _hydraLifeBar.At(Right, Below, Width, 46), _fightsToday.At(Right, Below + 50, Width, 44),
            _wait.At(0, Below + 110, Width, 44), _attackButton.OnClick(OnPetsBattleClicked).At(Right, Below + 96, Width, 72),
            new Column(_guildPetUpgradeButton.OnClick(OnUpgradePetSkillClicked)).At(0, Height - 72, Right + Width, 72));
        // Both parts are centred on 270, half of the full width: 195 + 75 and 30 + 240.
        _requirements.With(new Icon(Sign.Pet, 150) { IsFaded = true }.At(195, 50),
            new Paragraph("guild_pet_requirements") { Role = Role.Quiet }.Centered().At(30, 230, 480, 220));
        // Both groups get the same fixed size, so changing from one to the other does not alter
        // the room they need.
        this.With(new Panel(_content.Sized(Right + Width, Height), _requirements.Sized(Right + Width, Height)).Fill());
    }

    private static Label Name() => new Label("", Sizes.Note) { Wraps = true }.Centered();
}
