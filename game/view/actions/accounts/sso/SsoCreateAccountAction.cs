/*
 * Creating a hero goes from the sign-in at the provider to the mail address, then to
 * CreateAccountCommand with a generated password, and on success to a LoginCommand. The tie itself
 * is left to that login, which gets the method's name and TryConnect for it. A missing permission
 * or an unusable address ends in the dialog for a cancelled sign-in, before any account is made.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Makes a new hero with the mail address that a provider knows, and ties him to it.</summary>
public sealed class SsoCreateAccountAction(ICharacter character, ASsoMethod? method, ACommand? followCommand = null) : AUIAction
{
    private const int PasswordLength = 10;

    private ASsoMethod Method => method!;

    protected override void DoExecute()
    {
        if (method == null) Log.Error("SSO method is null");
        else method.Login(OnSignedIn, OnCancelled);
    }

    private void OnSignedIn()
    {
        if (Method.HasRequiredPermissions) Method.GetEmailAddress(OnMail);
        else OnCancelled();
    }

    private void OnCancelled() => SsoDialogs.ShowCancelled(Method, PopupType.UserTriggered);

    private void OnMail(string? mail)
    {
        if (mail == null || !mail.Contains('@') || !mail.Contains('.'))
        {
            Log.Error($"SSO: Invalid email retrieved via {Method.MethodName}: {mail}");
            OnCancelled();
            return;
        }
        Log.Info($"Received SSO mail for method {Method.MethodName}: {mail}");
        string password = PasswordTools.GeneratePassword(PasswordLength);
        new CreateAccountCommand(character, password, mail, recruitmentID: 0, GameModel.Settings.Language, response =>
        {
            // After a failure nothing is stored on this device and no login follows.
            if (response.Success) LogIn(password, mail);
        }).Execute();
    }

    /// <summary>His password is kept first: until he is tied, nothing else leads back to him.</summary>
    private void LogIn(string password, string mail)
    {
        PlayerPrefHandling.AddNewPlayer(character, GameModel.Server.CurrentServerDomain, password, mail);
        new LoginCommand(character.Name, password, followCommand)
        {
            Email = mail, Sso = Method.MethodName, ConnectMode = SsoConnectMode.TryConnect,
        }.Execute();
    }
}
