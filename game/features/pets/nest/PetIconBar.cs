/*
 * Shows the state of one habitat and opens its dungeon with the chosen pet. The constructor
 * arranges the parts as a large panel or as a low board. After that UpdateHabitat must run for
 * each change of pet or progress: it stores the pet, which the tooltip and the click read later,
 * and refreshes all that is shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How far the hero has come in a habitat, who waits there next, and the way in.</summary>
internal sealed class PetIconBar : Component
{
    private const float Inset = 36, Face = 184, Beside = Inset + Face + Gap.Group, LargeFace = 420, LargeInset = 56;
    private const float BesideLarge = LargeInset + LargeFace + Gap.Group, LargeWidth = Upright.Pane - BesideLarge - LargeInset, FighterFace = 158;

    private readonly PetPortrait _enemy = new();
    // Only where there is room for both.
    private readonly PetPortrait? _fighter;
    private readonly Icon _cleared = new(Sign.Check, 110);
    private readonly Caption _habitatText = new Caption().ToLeft();
    private readonly Label _story;
    private readonly SmallBar _progress = new(Dye.Brick) { Max = Pets.OfElement };
    private readonly MainButton _habitatButton = new("pets_enter");

    /// <param name="isLarge">It has half a page, where otherwise it is a board at the foot.</param>
    public PetIconBar(bool isLarge = false)
    {
        _enemy.With(_cleared);
        _habitatButton.OnClick(OnHabitatClicked);
        // Floor is read when the tooltip is asked for and needs CurrentPet, so UpdateHabitat has
        // to come first.
        _progress.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize("pets_habitat_popup", Floor.ToNumberString(), $"{Pets.OfElement}") });
        if (isLarge)
        {
            (_story, _fighter) = (new Paragraph { MinSize = Sizes.Note }, new PetPortrait());
            // The story gets no place here, because ShowFighter sets it on each update according
            // to the room that is left.
            this.With(new Panel(
                _enemy.At(LargeInset, LargeInset, LargeFace, LargeFace), _habitatText.At(BesideLarge, 64, LargeWidth, 56), _story,
                _fighter.At(BesideLarge, 250, FighterFace, FighterFace), _progress.At(BesideLarge, 416, LargeWidth, 52),
                _habitatButton.At(LargeInset, 512, Upright.Pane - 2 * LargeInset, 124)).Fill());
            return;
        }
        _story = new Note();
        this.With(new Board(
            _enemy.At(Inset, Inset, Face, Face), _habitatText.At(Beside, 30, 660, 48), _story.At(Beside, 74, 668, 40),
            _progress.At(Beside, 148, 300, 48), _habitatButton.At(Upright.Pane - Inset - 344, 116, 344, 116)).Fill());
    }

    /// <summary>The one that will fight.</summary>
    public Pet? CurrentPet { get; private set; }

    /// <summary>
    /// Fetched at each use and not kept, so a replaced game model is picked up.
    /// </summary>
    private static OwnPetsData Own => GameModelManager.CurrentGameModel.Pets.Own;
    /// <summary>
    /// The floor to fight next, one above those beaten: 3 beaten gives 4. In a cleared habitat it
    /// stays at the last floor instead of running past it.
    /// </summary>
    private int Floor => Math.Min(Own.GetProgress(CurrentPet!.Type) + 1, Pets.OfElement);

    public void UpdateHabitat(Pet pet)
    {
        CurrentPet = pet;
        int beaten = Own.GetProgress(pet.Type);
        bool isCleared = beaten >= Pets.OfElement;
        // Only the part before the first comma is kept, as the name of the habitat. A text without
        // a comma is shown whole.
        _habitatText.Text = LocaProvider.Localize(PetsLocaHelper.GetHabitatFightTitleTextID(pet.Type), "").Split(',')[0];
        // In a cleared habitat nobody is left to fight, so the portrait is shown as unknown with
        // level 0, under the check mark.
        _enemy.Show(Own.GetNextEnemy(pet.Type), isCleared ? 0 : Own.GetEnemyLevel(pet.Type), isKnown: !isCleared);
        if (_fighter != null) ShowFighter(pet, !isCleared && pet.Level > 0);
        _cleared.Shown = isCleared;
        // Cleared is tested first, so it is reported even when the pet has no level yet. Only the
        // last case names both opponents.
        _story.Text = isCleared ? LocaProvider.Localize("pets_habitat_cleared")
            : pet.Level < 1 ? LocaProvider.Localize("pets_habitat_nobody")
            : LocaProvider.Localize("pets_habitat_waits", PetsLocaHelper.GetName(Own.GetNextEnemy(pet.Type)), PetsLocaHelper.GetName(pet.MonsterID));
        _progress.Value = beaten;
        _progress.Text.Text = LocaProvider.Localize("pets_habitat_floor", Floor.ToNumberString(), $"{Pets.OfElement}");
        // The same action decides here and runs on a click, so the button follows the action's own
        // conditions.
        _habitatButton.Interactable = new OpenPetDungeonAction(pet).CanExecute;
    }

    private void ShowFighter(Pet pet, bool isShown)
    {
        // With a fighter the story ends at 132 + 114 = 246, just above his portrait at 250.
        // Without him it may reach down to 392, short of the progress bar at 416.
        _story.At(BesideLarge, 132, LargeWidth, isShown ? 114 : 260);
        _fighter!.Shown = isShown;
        if (isShown) _fighter.Show(pet.MonsterID, pet.Level);
    }

    private void OnHabitatClicked() => new OpenPetDungeonAction(CurrentPet!).Execute();
}
