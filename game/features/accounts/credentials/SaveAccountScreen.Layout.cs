/*
 * Builds the dialog in which a guest saves his account, with one area for mail and password and
 * another shared by all sign-on methods. Both areas exist from the start, and ShowTab switches
 * between them and their buttons. ShowMethods must run before a tab is shown, because it makes the
 * row of choices that ShowTab marks.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class SaveAccountScreen
{
    private const float SealSize = 200;

    private readonly Paragraph _text = new(), _ssoInfo = new();
    private readonly Field _mail = new("mail_hint") { Mode = InputMode.Mail }, _mailAgain = new("mail_again_hint") { Mode = InputMode.Mail };
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };
    private readonly Field _passwordAgain = new("password_again_hint") { Mode = InputMode.Password };
    private readonly PasswordQuality _quality = new();
    private readonly MainButton _save = new("save_account_ok", Sign.Check), _connect = new("sso_connect", Sign.Key);
    private readonly Caption _ssoTitle = new();
    private readonly SideBySide _seal = new();
    private readonly Column _methods = new();
    private readonly PortraitComponent _portrait = new();
    private readonly Columns _mailTab = new() { Narrowest = 420 };
    private readonly Column _ssoTab = new() { Along = Align.Center };
    /// <summary>
    /// Null until ShowMethods has run for the first time.
    /// </summary>
    private Choice? _choice;

    protected override Node BuildLayout() => Dialog.Middle("save_account_title",
        [
            _text,
            _methods,
            _mailTab.With(
                new Section("confirm_password", Checked(_password), Checked(_passwordAgain), _quality.High(40)),
                new Section("email", Checked(_mail), Checked(_mailAgain))),
            SsoTab()
        ],
        new WoodButton("save_account_later").OnClick(OnCloseClicked),
        _connect.OnClick(OnSsoConnectClicked), _save.OnClick(OnSetMailAndPasswordClicked)).About(_portrait);

    /// <summary>As high as the form, so that the row of methods stays under the pointer.</summary>
    private Column SsoTab() => ScreenManager.IsPortrait
        ? _ssoTab.With(_seal.High(SealSize), _ssoTitle, _ssoInfo.Centered()).High(552)
        : _ssoTab.With(new Line(_seal.Sized(SealSize, SealSize), new Column(_ssoTitle.ToLeft(), _ssoInfo).Grows())).High(284);

    /// <summary>
    /// One check serves all four fields, because a change in one can break its match with another.
    /// </summary>
    private Field Checked(Field field) => field.OnChange(_ => UpdateEmailButtonState()).Submits(_save);

    private void ShowMethods(ASsoMethod[] methods)
    {
        // This runs at each opening, so the old row has to go before a new one is added.
        _methods.Node.DestroyChildren();
        _methods.Shown = methods.Length > 0;
        // The order must be that of _tabs: mail at 0, methods from 1. Two methods give the choices
        // 0 to 2.
        _choice = new Choice(["save_account_by_mail", .. methods.Select(method => $"social_network_popup_{method.LocaName}")]);
        _methods.With(_choice.OnChange(OnMethodClicked).High(88));
    }

    private void ShowTab(int tab)
    {
        // The tab can also change by the arrow keys, so the row is told here.
        _choice?.SetSelectionOption(tab);
        (_mailTab.Shown, _save.Shown, _ssoTab.Shown, _connect.Shown) = (tab == 0, tab == 0, tab > 0, tab > 0);
        // The area is shared, so the seal of the previous method is removed first. Tab 0 holds
        // null and gets no new one.
        _seal.Node.DestroyChildren();
        if (_tabs[tab] is { } method) _seal.With(new SsoSeal(method.MethodName, SealSize));
    }
}
