/*
 * Sends one pet of the player against the next enemy of a habitat. Opening the screen loads the
 * habitat, shows both figures and fills the texts; after that Frame keeps the button and its price
 * current. When the pet data change, the enemy and the texts are renewed, but only if another
 * enemy is next. The button, the key and the click all depend on CanFight.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A pet visits the wild ones of a habitat, one after the other.</summary>
public sealed partial class PetDungeonScreen : AHZScreen<PetDungeonScreenProperties>
{
    /// <summary>
    /// The enemy now on the page. OnPetsChanged compares it with EnemyID, so that other changes of
    /// the pet data do not start the entrance again.
    /// </summary>
    private int _shownEnemy;

    public override ScreenType Type => ScreenType.PetDungeon;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    public override ACommand AfterCloseClickedAction => new OpenPetsCommand(Fighter);
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Habitat, MonsterSprites.GetIdentifier(EnemyID)];

    private OwnPetsData Own => GameModel.Pets.Own;
    private Pet Fighter => Own.GetPet(Properties.PetID);
    private ContentIdentifier Habitat => ContentIdentifierHelper.GetPetBackground(Properties.PetType);
    private int Beaten => Own.GetProgress(Properties.PetType);
    private int EnemyID => Own.GetNextEnemy(Properties.PetType);
    /// <summary>
    /// Three things must hold: no fight is being entered, the habitat is not finished, and there is
    /// a free try or at least one mushroom to pay with.
    /// </summary>
    private bool CanFight => !DungeonGameActionHelper.IsUnderWay && Beaten < Pets.OfElement
        && (GameModel.Dungeons.HasFreePetTry || GameModel.Ressources.Mushrooms > 0);

    protected override void RegisterEvents() => Listen(GameModel.Pets.Own, OnPetsChanged);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _place.Sprite = ContentManager.GetContent<Sprite>(Habitat);
        BgOverlayProvider.SetupOverlay(Habitat, _bgOverlayContainer.Node);
        ShowEnemy();
        _pet.Show(Fighter.MonsterID, GameModel);
        Describe();
        UpdateFightButton();
    }

    public override void OnRefocusScreen() => Describe();

    public override void OnCloseScreen()
    {
        _place.Sprite = null;
        BgOverlayProvider.ClearOverlay(_bgOverlayContainer.Node);
    }

    public override void Frame()
    {
        // A try can become free just by the passing of time, so this is asked in every frame.
        // ShowPrice renews its text only when the remaining seconds have changed.
        UpdateFightButton();
        base.Frame();
    }

    protected override void OnLocalize() => Describe();

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_offer.OkButton)) Fight();
    }

    /// <summary>A fight whose answer was lost may have been won.</summary>
    private void OnPetsChanged()
    {
        // A screen that is closing keeps its old enemy, so that no new one steps in during the way
        // out.
        if (IsBeingLeft || _shownEnemy == EnemyID) return;
        ShowEnemy();
        Describe();
    }

    /// <summary>
    /// The argument also stores the ID, which keeps _shownEnemy in step with the figure.
    /// </summary>
    private void ShowEnemy() => _enemy.Show(_shownEnemy = EnemyID, GameModel);

    private void Describe()
    {
        // The floor is the one to be fought next: with 0 beaten it is 1. Once all are beaten it
        // stays at the last floor, while the progress bar gets the full count.
        string floor = Math.Min(Beaten + 1, Pets.OfElement).ToNumberString();
        _petName.Text.Text = WithLevel(Fighter.MonsterID, Fighter.Level);
        _titleText.Text.Text = LocaProvider.Localize(PetsLocaHelper.GetHabitatFightTitleTextID(Properties.PetType), floor);
        _monsterNameText.Text.Text = WithLevel(EnemyID, Own.GetEnemyLevel(Properties.PetType));
        _offer.ShowProgress(Beaten, Pets.OfElement, LocaProvider.Localize("pets_habitat_floor", floor, $"{Pets.OfElement}"));
        _descriptionText.Text = LocaProvider.Localize("pet_dungeon_text", PetsLocaHelper.GetPetTabName(Properties.PetType),
            PetsLocaHelper.GetName(Fighter.MonsterID));
    }

    private static string WithLevel(int monster, int level) =>
        LocaProvider.Localize("own_fort_attack_unit_label", PetsLocaHelper.GetName(monster), level.ToNumberString());

    private void UpdateFightButton()
    {
        _offer.OkButton.Interactable = CanFight;
        _offer.ShowPrice(GameModel.Dungeons.HasFreePetTry, GameModel.Dungeons.SecondsLeftPet);
    }

    private void Fight()
    {
        // The button's state dates from the last frame, and a key may come in between, so the
        // condition is asked once more before the request goes out.
        if (CanFight) Ask(DungeonGameActionHelper.EnterPetDungeon(Properties.PetType, Properties.PetID));
    }
}
