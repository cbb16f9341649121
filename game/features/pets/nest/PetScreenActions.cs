/*
 * Collects the actions offered for a pet: the context menu with its entries, the page of values,
 * and the two kinds of fight. The menu builds on the other actions or hands over to the pets
 * screen. Both fight actions set PetsScreen.HotkeyMode before they open anything, so the one that
 * ran last decides the mode. The attack on the rival is sent only after its dialog is confirmed,
 * whereas the habitat fight goes on to a screen of its own.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What can be done with a pet.</summary>
public sealed class OpenPetContextMenuAction(Pet pet) : AContextMenuAction
{
    protected override Sprite? Picture => PetMediumSprites.MediumInstance?.GetPet(pet.MonsterID);
    protected override string Title => PetsLocaHelper.GetName(pet.MonsterID);

    /// <summary>
    /// The conditions are checked when the entries are enumerated, so they follow the fruits and
    /// the feeding count of that moment.
    /// </summary>
    protected override IEnumerable<ContextEntry> Entries
    {
        get
        {
            int most = GameModel.Pets.MaxFruitFeedCount;
            // Feeding is offered only with a matching fruit in stock and room for another meal:
            // with a limit of 3, a pet at 2 shows (2/3), and one at 3 has no such entry.
            if (PetHelper.CountFruit(GameModel, pet.Type) > 0 && pet.Status < most)
                yield return new($"{LocaProvider.Localize("feed_this")} ({pet.Status}/{most})",
                    new FeedPetAction(pet.ID, new OpenCanNotFeedDialog()).Execute, ColorProvider.FontColors.Green)
                { Sign = Sign.Fruit };
            if (ScreenManager.IsPortrait) yield return Entry(Sign.Statistics, "attributes", new OpenPetStatsAction(pet));
            // With forceOpen the call never turns back to the pets if the fights are already
            // showing. In a wide window it returns at once, as both are visible there.
            yield return Entry(Sign.Attack, "pets_petfight_confirmation_title",
                () => (ScreenManager.CurrentScreen as PetsScreen)?.ToggleAttackPortrait(forceOpen: true));
        }
    }
}

public sealed class OpenCanNotFeedDialog() : OpenDialogAction("error_pet_is_maxed_out_title", "error_pet_is_maxed_out_text");

/// <summary>Upright, the values of a pet are a page of their own.</summary>
public sealed class OpenPetStatsAction(Pet pet) : AUIAction
{
    protected override void DoExecute() =>
        Open(ScreenType.CharacterStats, new CharacterScreenProperties(null, null, CharacterScreenMode.Pets, CompanionType.None) { Pet = pet });
}

/// <summary>Asks before the pets of an element attack the rival.</summary>
/// <param name="send">Runs the command that starts the fight.</param>
public sealed class OpenPetAttackDialog(PetType petType, Action<ACommand> send) : AUIAction
{
    protected override void DoExecute()
    {
        var own = GameModel.Pets.Own;
        // Built beforehand because the fight command takes it as an argument.
        var replay = new OpenFightScreenCommand(FightType.PetsAttack, isReplay: false, level: 0) { UserTriggered = true };
        PetsScreen.HotkeyMode = PetFightHotkeyMode.PvP;
        // Without a free try the dialog gets the time of the next one as its end time; with one it
        // gets -1. The command goes through send, so the caller decides how it is run.
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "pets_petfight_confirmation_title",
            ContentTextID = "pets_petfight_confirmation_text",
            ContentTextValues = [PetsLocaHelper.GetPetTabName(petType)],
            OkTextID = "fight_free",
            Picture = PetMediumSprites.MediumInstance?.GetPet(own.GetFirstPet(petType).MonsterID),
            ForceShowCancelButton = true,
            EndTime = own.HasFreePvPTry ? -1 : own.NextFreePvPFight,
            OKAction = () => send(new FightPetsPvPCommand(petType, replay))
        }).Execute();
    }
}

/// <summary>Takes a pet to the next wild one of its habitat.</summary>
public sealed class OpenPetDungeonAction(Pet pet) : AUIAction
{
    /// <summary>
    /// The pet must be owned, and its habitat must have a wild one left: once the progress equals
    /// Pets.OfElement there is no next opponent.
    /// </summary>
    public override bool CanExecute => base.CanExecute && pet.Level > 0 && GameModel.Pets.Own.GetProgress(pet.Type) < Pets.OfElement;

    protected override void DoExecute()
    {
        PetsScreen.HotkeyMode = PetFightHotkeyMode.Habitat;
        Open(ScreenType.PetDungeon, new PetDungeonScreenProperties(pet.Type, pet.ID));
    }
}
