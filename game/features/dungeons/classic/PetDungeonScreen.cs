using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A pet visits the wild ones of a habitat, one after the other.</summary>
public sealed class PetDungeonScreen : AHZScreen<PetDungeonScreenProperties>
{
    private const int PetsOfHabitat = 20;

    private readonly Image _place = new(), _pet = new() { PreserveAspect = true };
    private readonly Ribbon _titleText = new();
    private readonly Caption _monsterNameText = new("", 42), _petName = new("", 54);
    private readonly MonsterStage _enemy = new();
    private readonly Paragraph _descriptionText = new("", 34), _coolDownText = new("", 28);
    private readonly MainButton _okButton = new("fight_free");
    private long _shownRest;

    public override ScreenType Type => ScreenType.PetDungeon;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    public override ACommand AfterCloseClickedAction => new OpenPetsCommand(GameModel.Pets.Own.GetPet(Properties.PetID));
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Habitat];

    private ContentIdentifier Habitat => ContentIdentifierHelper.GetPetBackground(Properties.PetType);
    private int Beaten => GameModel.Pets.Own.Dungeon.ElementAtOrDefault((int)Properties.PetType);
    private int EnemyID => Math.Min(Beaten, PetsOfHabitat - 1) + (int)Properties.PetType * PetsOfHabitat + MonsterSprites.PetStartIndex;
    private bool CanFight => !DungeonGameActionHelper.IsUnderWay && Beaten < PetsOfHabitat
        && (GameModel.Dungeons.HasFreePetTry || GameModel.Ressources.Mushrooms > 0);

    /// <summary>The own pet stands at the left and looks at the one in the picture.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        return new Stage(
            new Backdrop(_place.Fill()) { Shade = 0.15f },
            new FloatingThing(_pet, new(0, 14), 1.1f).At(714, 420, 720, 720), _petName.At(674, 1180, 800, 80),
            new Panel(
                _enemy.At(54, 122), _titleText.At(14, 26, 920, 104), _monsterNameText.At(60, 600, 828, 60),
                new Card(new Scroller(_descriptionText).Fill(32, 26, 54, 26)).At(54, 680, 840, 330),
                _coolDownText.At(60, 1084, 420, 110), _okButton.OnClick(Fight).At(494, 1068, 400, 124)).OnColumns(6, 6),
            new Signboard(Sign.Pet, "pet_dungeon_title"),
            new CloseButton().OnClick(OnCloseClicked));
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _shownRest = -1;
        _place.Sprite = ContentManager.GetContent<Sprite>(Habitat);
        _enemy.Show(EnemyID, Habitat, GameModel);
        MonsterSprites.Load(_pet, Properties.PetID + MonsterSprites.PetStartIndex - 1);
        _pet.IsMirrored = true;
        Describe();
        UpdateFightButton();
    }

    public override void OnRefocusScreen() => Describe();
    public override void OnCloseScreen() => _place.Sprite = null;

    public override void Frame()
    {
        UpdateFightButton();
        base.Frame();
    }

    protected override void OnLocalize() => Describe();

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) Fight();
    }

    private void Describe()
    {
        string pet = NameOf(Properties.PetID + MonsterSprites.PetStartIndex - 1);
        int level = Math.Max(1, GameModel.Pets.Own.DungeonEnemyLevels.ElementAtOrDefault((int)Properties.PetType));
        _petName.Text = pet;
        _titleText.Text.Text = LocaProvider.Localize(PetsLocaHelper.GetHabitatFightTitleTextID(Properties.PetType),
            Math.Min(Beaten + 1, PetsOfHabitat).ToNumberString());
        _monsterNameText.Text = LocaProvider.Localize("own_fort_attack_unit_label", NameOf(EnemyID), level.ToNumberString());
        _descriptionText.Text = LocaProvider.Localize("pet_dungeon_text", PetsLocaHelper.GetPetTabName(Properties.PetType), pet);
    }

    private static string NameOf(int pet) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(pet), LocaSettings.FirstPart);

    private void UpdateFightButton()
    {
        bool isFree = GameModel.Dungeons.HasFreePetTry;
        _okButton.Interactable = CanFight;
        _okButton.Price = isFree ? Price.Free : Price.OneMushroom;
        if (_coolDownText.Node.ActiveSelf == isFree) _coolDownText.Shown = !isFree;
        long rest = isFree ? 0 : Math.Max(0, (long)GameModel.Dungeons.SecondsLeftPet);
        if (rest == _shownRest) return;
        _shownRest = rest;
        _coolDownText.Values = [[TimeLocaHelper.LocalizeDuration(rest)]];
        _coolDownText.TextID = "dungeon_cooldown_notice";
    }

    protected override void OnAskingChanged() => UpdateFightButton();

    private void Fight()
    {
        if (CanFight) Ask(DungeonGameActionHelper.EnterPetDungeon(Properties.PetType, Properties.PetID));
    }
}
