/*
 * Builds the pet tab from two GuildCards side by side, the guild's pet to train and the hydra to
 * attack, and a board of requirements. The constructor wires buttons and tooltips once; the cards
 * place their own parts.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildPetTabView
{
    // Training costs the most of all.
    private const float ButtonWidth = 470;

    private readonly Image _guildPet = new() { PreserveAspect = true }, _guildPetBackground = new();
    private readonly ToolTip _guildPetToolTip = new();
    private readonly Note _guildPetSkillText = new("guild_pet_skill"), _guildPetCompleted = new Note("guild_pet_completed").Centered();
    private readonly SmallBar _guildPetSkillBar = new(Dye.Ochre);
    private readonly SmallButton _guildPetUpgradeButton = new("guild_pet_train");
    private readonly Tool _petSelectButton = new(Sign.Swap, 72);

    private readonly Image _hydra = new() { PreserveAspect = true }, _hydraBackground = new();
    /// <summary>
    /// Two with the same hint, because picture and button each carry their own.
    /// </summary>
    private readonly ToolTip[] _hydraToolTips = [new() { ToolTipTextID = "guild_hydra_hint" }, new() { ToolTipTextID = "guild_hydra_hint" }];
    private readonly Note _fightsToday = new("guild_hydra_fights");
    private readonly SmallBar _hydraLifeBar = new(Dye.Brick) { Max = 100 };
    private readonly SmallButton _attackButton = new("fight_free", Sign.Attack) { IsRare = true };

    private readonly GuildCard _petCard, _hydraCard;
    private readonly Board _content, _requirements = new(new EmptyNote(Sign.Pet, "guild_pet_requirements").Fill(Gap.Section));

    public GuildPetTabView()
    {
        _guildPetSkillText.Settings = LocaSettings.None with { PreProcess = GuildTabHelper.AdjustPetsText };
        _petCard = new GuildCard([new Icon(Sign.Pet) { IsFaded = true }, _guildPetBackground, _guildPet], _guildPetSkillText, _guildPetSkillBar,
            _guildPetUpgradeButton.OnClick(OnUpgradePetSkillClicked))
        {
            // The left name is the card's property, the right one this view's 470. It replaces the
            // card's default of 400, and the progress bar loses those 70.
            ButtonWidth = ButtonWidth
        };
        _petCard.WithTool(_petSelectButton.Tip("guild_pet_choose").OnClick(OnPetSelectClicked)).WithNote(_guildPetCompleted);
        // The hotspot covers the whole picture, so a click there does the same as the small tool
        // on its corner.
        _petCard.Face.With(new Hotspot().OnClick(OnPetSelectClicked).Fill()).Node.Add(_guildPetToolTip);
        _hydraCard = new([_hydraBackground, _hydra], _fightsToday, _hydraLifeBar, _attackButton.OnClick(OnPetsBattleClicked))
        {
            ButtonWidth = ButtonWidth
        };
        _hydraCard.Face.Node.Add(_hydraToolTips[0]);
        _attackButton.Node.Add(_hydraToolTips[1]);
        _content = GuildCard.Pair(_petCard, _hydraCard);
        // The requirements are added last, so they lie in front of the cards when shown.
        this.With(_content, _requirements.Fill());
    }
}
