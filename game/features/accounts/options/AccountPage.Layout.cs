/*
 * Builds the account page once, with every button already in place; Refresh later shows those that
 * fit the state of the account. Portrait, name and state stand at the top, followed by the account
 * buttons, the single sign-on section and the shop code, all in one scroller.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class AccountPage
{
    private const float Top = 248;

    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Caption _name = new Caption("", 54).ToLeft();
    private readonly Label _about = new();
    private readonly Paragraph _state = new("", 34);
    private readonly MainButton _save = new("options_save_account", Sign.Save);
    private readonly WoodButton _setBoth = new("set_mail_and_password"), _changeMail = new("change_email"), _changePassword = new("change_password"),
        _validate = new("options_validate");
    private readonly Columns _buttons = new() { Narrowest = SsoButton.Narrowest };
    /// <summary>
    /// Starts empty, because UpdateSsoButton fills it and clears it again when the methods or the
    /// connection change.
    /// </summary>
    private readonly Column _ssoButtons = new();
    private readonly Column _ssoSection, _code;
    private readonly Field _codeField = new() { IsReadOnly = true };

    public AccountPage()
    {
        // Read only here, so sizes, gaps and placing keep to the orientation that held when the
        // page was made.
        bool isUpright = ScreenManager.IsPortrait;
        float face = isUpright ? 240 : 340;
        var card = new Card().Holding(_state);
        var who = new Column(_name.High(76), _about.High(50)).Apart(0);
        var head = new Line(_portrait.Sized(face, face), new Column(who, card).Grows());
        _buttons.With(
            _save.OnClick(OnSaveAccountClicked),
            _setBoth.OnClick(() => Change(ChangeAccountMode.SetMailAndPassword)),
            _changeMail.OnClick(() => Change(ChangeAccountMode.ChangeMail)),
            _changePassword.OnClick(() => Change(ChangeAccountMode.ChangePassword)),
            _validate.OnClick(OnResendEmailValidationClicked));
        _ssoSection = new Section("options_heading_sso", _ssoButtons);
        _code = new Section("options_shop_code",
            new Line(_codeField.High(88).Grows(), new WoodButton("options_copy").OnClick(OnCopyShopCodeClicked)));
        var parts = new Column(head, _buttons, _ssoSection, _code).Apart(isUpright ? Gap.Row : Gap.Group);
        var page = new Column(new Panel().Holding(new Scroller(parts)));
        // Upright, the page reaches from Top down to the bottom of the stage grid; otherwise it is
        // placed by columns.
        this.Fill().With(isUpright ? page.OnPage(Top, StageGrid.Bottom) : page.OnColumns(0, 8, Top));
    }
}
