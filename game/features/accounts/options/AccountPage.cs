/*
 * Fills the account page from the current game model and starts the commands behind its buttons.
 * Refresh is the way in: it sets the portrait, name and shop code, then has the sign-on buttons
 * and the account buttons follow the login state. The page keeps no copy of the account, so a
 * change shows only after another Refresh.
 */
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who is playing, how safe he is, and what can be changed about that.</summary>
internal sealed partial class AccountPage : Component
{
    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static Server Server => Model.Server;

    public void Refresh(bool isLoggedIn)
    {
        var own = Model.Players.Own;
        _portrait.SetPlayer(isLoggedIn ? own : null, ScreenType.Options);
        _name.Text = isLoggedIn ? own.Name : LocaProvider.Localize("options_nobody");
        string world = WorldSelectLocaHelper.GetLocalizedWorldName(Server.CurrentServerDomain);
        _about.Text = isLoggedIn ? $"{CharacterLocaHelper.LocalizeCalling(own.Character)}, {world}" : "";
        UpdateSsoButton(isLoggedIn);
        UpdateAccountManagementButtons(isLoggedIn);
        _code.Shown = isLoggedIn && Server.ShopID.Length > 0;
        _codeField.SetSilently(Server.ShopID);
    }

    private void UpdateAccountManagementButtons(bool isLoggedIn)
    {
        // Unsaved, hasNothing and isPlain exclude each other, and without a login none of them
        // holds. So saving, setting both, and changing the mail are never offered together.
        bool isUnsaved = isLoggedIn && PlayerPrefHandling.IsUnsaved(Model), isConfirmed = Server.EmailValid == EmailValidationState.Validated;
        // Somebody else vouches for him, and he has no way in of his own.
        bool hasNothing = isLoggedIn && !isUnsaved && !isConfirmed
            && Server.SSOValidated is ValidationState.ConnectedNoMail or ValidationState.NotValidated;
        bool isPlain = isLoggedIn && !isUnsaved && !hasNothing;
        // Comes after hasNothing, which asks about the mail alone. With an unconfirmed mail but a
        // validated sign-on, hasNothing is false and isPlain true, and this line then offers the
        // change of password instead of the validation.
        isConfirmed |= Server.SSOValidated == ValidationState.Validated;
        _buttons.Shown = isLoggedIn;
        _save.Shown = isUnsaved;
        _setBoth.Shown = hasNothing;
        _changeMail.Shown = isPlain;
        _changePassword.Shown = isPlain && isConfirmed;
        _validate.Shown = isPlain && !isConfirmed;
        // The first case that fits wins, so the home world is only compared for a confirmed
        // account.
        _state.TextID = !isLoggedIn ? "options_nobody_text"
            : isUnsaved ? "options_account_unsaved"
            : hasNothing ? "options_account_vouched"
            : !isConfirmed ? "options_account_unconfirmed"
            : Server.HomeWorld?.Domain == Server.CurrentServerDomain ? "options_account_home" : "options_account_safe";
    }

    private static void Change(ChangeAccountMode mode) =>
        new ChangeAccountCommand(new ChangeAccountScreenProperties(Server.CurrentServerDomain, Model.Players.Own.Name, mode)).Execute();

    private void OnCopyShopCodeClicked()
    {
        GameLoop.Current.Window.Clipboard.Text = Server.ShopID;
        _codeField.Remark("options_copied");
    }

    private static void OnSaveAccountClicked() => new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
    private static void OnResendEmailValidationClicked() => new ResendValidationMailCommand().Execute();
}
