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
        if (response.Success)
        {
            var own = GameModel.Players.Own;
            (own.Character.Class, own.Character.Race, own.Character.Gender, own.Character.Portrait) =
                (character.Class, character.Race, character.Gender, character.Portrait);
            response.AddDirtyModel(own);
            // The choice of characters shows him too.
            PlayerPrefHandling.SavePlayer(GameModel);
        }
        base.OnResponse(response);
    }
}
