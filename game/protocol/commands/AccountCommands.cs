using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <param name="onResponse">The server may refuse the name or the address.</param>
public sealed class CreateAccountCommand(
    ICharacter character, string password, string mail, int recruitmentID, string language, Action<Response>? onResponse = null)
    : ARequestCommand(
        _ => new AccountCreateRequest(character.Name, password, mail, character.Gender, character.Race, character.Class, character.Portrait,
            recruitmentID, AppParameters.GetString("cid", ""), language),
        onResponse);

/// <summary>Keeps the look that the player has chosen.</summary>
public sealed class SaveCharacterCommand(ICharacter character, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerSetFaceRequest(character.Race, character.Gender, character.Portrait), onResponse)
{
    protected override void OnResponse(Response response)
    {
        if (response.Success) new SaveCharacterToPlayersPrefsCommand(GameModel.Players.Own.Character, character).Execute();
        base.OnResponse(response);
    }
}

/// <summary>Gives the own character another look, in the choice of characters too.</summary>
public sealed class SaveCharacterToPlayersPrefsCommand(ICharacter character, ICharacter characterValues) : AGameAction
{
    protected override void DoExecute()
    {
        (character.Class, character.Race, character.Gender) = (characterValues.Class, characterValues.Race, characterValues.Gender);
        character.Portrait = characterValues.Portrait;
        GameModel.Players.Own.Changed();
        PlayerPrefHandling.SavePlayer(GameModel);
    }
}

/// <summary>This device forgets a character. His world keeps him.</summary>
public sealed class DeleteCharacterFromPlayersPrefsCommand(int playerID, string server) : AGameAction
{
    protected override void DoExecute()
    {
        if (!PlayerPrefHandling.DeleteProfile(playerID, server)) Log.Info($"Prefs: Failed to delete {playerID} @ {server} (not found)");
    }
}
