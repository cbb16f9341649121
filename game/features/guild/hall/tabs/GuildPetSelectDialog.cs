/*
 * Runs the choice of the guild's pet. Opening shows the current one and sets a tab; keys and
 * swipes change the tab as well, and a change reaches ShowPets, which rebuilds the list for that
 * type. A click on a pet sends its ID, and the screen closes on the answer.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The leader chooses which of his grown pets belongs to everybody.</summary>
public sealed partial class GuildPetSelectDialog : AHZScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.GuildPetSelect;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(PetMediumSprites))];

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Hands the preloaded sprites over before any pet is drawn.
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        int petID = GameModel.Guilds.Own?.PetID ?? 0;
        // IDs count from 1: pet 1 is FirstMonster itself, and 0, also used without a guild, means
        // no pet.
        ShowGuildPet(petID > 0 ? Pet.FirstMonster + petID - 1 : null);
        _tabController.Tab = (int)PetType.Shadow;
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentDown(Key.Left)) OnPetsScrollerChanged(-1);
        else if (Keys.WentDown(Key.Right)) OnPetsScrollerChanged(1);
    }

    /// <summary>
    /// Adding Elements first keeps a step back from 0 positive, since % keeps the sign: with five,
    /// (0 - 1 + 5) % 5 is 4, and 4 + 1 wraps to 0.
    /// </summary>
    private void OnPetsScrollerChanged(int step) => _tabController.Tab = (_tabController.Tab + step + Pets.Elements) % Pets.Elements;

    private void ShowGuildPet(int? monster)
    {
        _guildPet.Shown = _guildPetBackground.Shown = monster != null;
        if (monster is not { } id) return;
        MonsterSprites.LoadMediumPet(_guildPet, id);
        MonsterBackgroundSprites.Load(_guildPetBackground, id, GameModel, 0, FightType.None, 0, isReplay: false);
    }

    private void ShowHabitat(PetType type)
    {
        var (show, place) = (_habitat.Expect(), ContentIdentifierHelper.GetPetBackground(type));
        ContentManager.LoadContent(place, () => show(ContentManager.GetContent<Sprite>(place)));
    }

    private List<Pet> CandidatesOf(int type) => GameModel.Pets.Own.GetGuildPetCandidates((PetType)type);

    private void ShowPets(int type)
    {
        ShowHabitat((PetType)type);
        // Without this the pets of the former tab would stay in the grid.
        _pets.Node.DestroyChildren();
        var pets = CandidatesOf(type);
        foreach (var pet in pets)
            _pets.With(new GuildPetView(pet, isChosen: pet.ID == GameModel.Guilds.Own?.PetID).OnClick(() => OnPetSelected(pet.ID)));
        (_nothing.Shown, _petsScrollRect.Shown) = (pets.Count == 0, pets.Count > 0);
        _petsScrollRect.ScrollToTop();
    }

    /// <summary>The answer closes the dialog, whatever it is.</summary>
    private void OnPetSelected(int petID) => Ask(new SetGuildPetCommand(petID), _ => Close());
}
