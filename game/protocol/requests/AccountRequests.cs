namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Reaches the server without a session, and carries what proves who the player is.</summary>
public abstract class AAccountRequest(string requestName, params object?[] parameters) : ARequest(requestName, parameters)
{
    protected override bool NeedsSessionID => false;
    protected override bool HasSecrets => true;
}

/// <summary>Succeeds only with a session and a hero. A proxy or a maintenance page also answers without an error.</summary>
public abstract class ALoginRequest(string requestName, params object?[] parameters) : AAccountRequest(requestName, parameters)
{
    protected override void OnResponse(string text)
    {
        var response = Response.Parse(text, Group);
        if (!response.Success || HasSession(response) && HasHero(response))
        {
            // The world names the dice of an open game only. A prize may still be shown.
            if (response.Success && GameModel.Tavern.DiceStatusSecondRoll.Length == 0) GameModel.Tavern.ResetDiceState();
            HandleResponse(response);
        }
        else HandleLoss(WebReply.None(WebOutcome.Unusable, "The reply to the login has no session or no hero."));
    }

    private static bool HasSession(Response response) => response.TryGetMessage("sessionid", out var id) && id.AsString() is { Length: > 0 };

    private static bool HasHero(Response response) =>
        response.TryGetMessage("ownplayersave", out var save) && save is playersaveDataType { playerid: > 0 };
}

public sealed class AccountCheckRequest(string name) : AAccountRequest("AccountCheck", name);

/// <summary>Makes an account with its character. The only request that carries the password itself.</summary>
public sealed class AccountCreateRequest(
    string name, string password, string mail, Gender gender, Race race, Class @class,
    FaceData faceData, int recruitmentID, string cid, string language)
    : AAccountRequest("AccountCreate", name, password, mail, gender, race, @class, faceData, recruitmentID, cid, language);

/// <param name="hashedPassword">See <see cref="RequestHelper.HashPassword"/>, as everywhere with a login count.</param>
public sealed class AccountDeleteRequest(string name, string hashedPassword, int loginCount, string mail)
    : AAccountRequest("AccountDelete", name, hashedPassword, loginCount, mail);

public sealed class AccountLoginRequest(
    string name, string hashedPassword, long loginCount, string deviceName, string deviceToken, long clientVersion, string ssoTokenPassword = "")
    : ALoginRequest(RequestNames.AccountLogin, name, hashedPassword, loginCount, deviceName, deviceToken, clientVersion, ssoTokenPassword);

/// <summary>Enters a world with the session of a single sign-on.</summary>
public sealed class AccountLoginSSOClientRequest(
    string sessionID, int playerID, string deviceName, string deviceToken, long clientVersion, string cid)
    : ALoginRequest("AccountLoginSSOClient", sessionID, playerID, deviceName, deviceToken, clientVersion, cid);

public sealed class AccountMailChangeRequest(string oldMail, string newMail, string playerName, string hashedPassword, int loginCount)
    : AAccountRequest("AccountMailChange", oldMail, newMail, playerName, hashedPassword, loginCount);

/// <param name="newPassword">See <see cref="RequestHelper.HashPasswordSaltOnly"/>.</param>
public sealed class AccountPasswordChangeRequest(string playerName, string hashedPassword, int loginCount, string newPassword)
    : AAccountRequest("AccountPasswordChange", playerName, hashedPassword, loginCount, newPassword, "");

public sealed class AccountPasswordForgetRequest(string name, string mail) : AAccountRequest("AccountPasswordForget", name, mail);

public sealed class AccountLoginSSORequest(int parameter1, int parameter2) : AAccountRequest("AccountLoginSSO", parameter1, parameter2);
public sealed class AccountVerifySSORequest(int parameter1, int parameter2) : AAccountRequest("AccountVerifySSO", parameter1, parameter2);
public sealed class AccountPasswordUpdateRequest(int parameter1, int parameter2, int parameter3)
    : AAccountRequest("AccountPasswordUpdate", parameter1, parameter2, parameter3);

/// <summary>Turns a guest's account into one with a mail address and a password.</summary>
/// <param name="hashedPassword">See <see cref="RequestHelper.HashPasswordSaltOnly"/>.</param>
public sealed class AccountSaveRequest(string mail, string hashedPassword) : ARequest("AccountSave", mail, hashedPassword)
{
    protected override bool HasSecrets => true;
}

/// <summary>The same for an account of a single sign-on.</summary>
public sealed class PlayerSetPasswordSSORequest(string mail, string sha1SaltedPassword) : ARequest("PlayerSetPasswordSSO", mail, sha1SaltedPassword)
{
    protected override bool HasSecrets => true;
}

/// <summary>Tells by which link the player came.</summary>
public sealed class AccountDeepLinkRequest(string url) : ARequest("AccountDeeplink", url.EscapeString())
{
    protected override bool HasSecrets => true;
}

public sealed class AccountLogoutRequest(int parameter1) : ARequest("AccountLogout", parameter1);
public sealed class AccountSetLanguageRequest(string language) : ARequest("AccountSetLanguage", language);
/// <summary>Asks for another mail that validates the address.</summary>
public sealed class AccountValidationAgainRequest() : ARequest("AccountValidationAgain");
public sealed class PlayerValidateRequest(string validationLink) : ARequest("PlayerValidate", validationLink);
public sealed class PlayerValidateMailAgainRequest() : ARequest("PlayerValidateMailAgain");
public sealed class PlayerResetAccountRequest() : ARequest("PlayerResetAccount");

/// <summary>The token with which the support chat knows the player.</summary>
public sealed class GetSupportChatTokenRequest() : AAccountRequest("PlayerHelpshiftAuthtoken");
