/*
 * Leads to the pets and to the stable. OpenPetsCommand fetches the pets first and chooses between
 * screen and hint when the answer is there. OpenStableCommand lets the two screens take turns, and
 * hands over to OpenPetsCommand when it is the turn of the pets.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The pets, or a word on how to get some.</summary>
public sealed class OpenPetsCommand(Pet? pet = null, bool showPortraitAttackOverlay = false) : AUIAction
{
    protected override void DoExecute() => Fetch(new PlayerGetPetsRequest(), OnGotPets);

    private void OnGotPets(Response response)
    {
        // The hint appears when the answer arrived but was refused, or when there are no pets in
        // it; a lost answer proves neither and shows nothing here.
        if (response.Success && Restrictions.HasPets(GameModel))
            Open(ScreenType.Pets, new CharacterScreenProperties(GameModel.Players.Own, GameModel.Guilds.Own,
                CharacterScreenMode.Pets, CompanionType.None)
            {
                Pet = pet,
                ShowPetAttackOverlay = showPortraitAttackOverlay,
            });
        else if (!response.IsLost) Say("no_pets_title", "no_pets_text", PopupType.Automatic);
    }
}

/// <summary>Opens the stable, and the pets of a player who has some, by turns.</summary>
public sealed class OpenStableCommand(bool forceStable = false) : AUIAction
{
    protected override void DoExecute()
    {
        if (Restrictions.HasPets(GameModel) || Restrictions.HasPetNest(GameModel))
        {
            // A nest alone is enough for the turns, so OpenPetsCommand may still end in its hint.
            ScreenType[] screens = forceStable ? [ScreenType.Stable] : [ScreenType.Pets, ScreenType.Stable];
            if (ScreenManager.Choices.Cycle(screens) == ScreenType.Pets)
            {
                new OpenPetsCommand().Execute();
                return;
            }
        }
        Open(ScreenType.Stable);
    }
}
