namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class AccountPage
{
    private readonly Panel _panel;
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Caption _name = new Caption("", 54).ToLeft();
    private readonly Label _about = new();
    private readonly Paragraph _state = new("", 34);
    private readonly MainButton _save = new("options_save_account", Sign.Save);
    private readonly WoodButton _setBoth = new("set_mail_and_password"), _changeMail = new("change_email"), _changePassword = new("change_password"),
        _validate = new("options_validate");
    private readonly Image _code = new() { Enabled = false };
    private readonly Field _codeField = new() { IsReadOnly = true };
    private readonly Card _card = new();
    private readonly Heading _codeTitle = new("options_shop_code");
    private readonly WoodButton _copy = new("options_copy");

    public AccountPage() => this.Fill().With(_panel = new Panel(
        _portrait.At(54, 54, 420, 420),
        _name.At(510, 62, 700, 76),
        _about.At(512, 140, 700, 50),
        _card.With(_state.Fill(32, 26, 32, 20)).At(508, 212, 710, 262),
        _save.OnClick(SaveAccount).At(436, 530, 400, 124),
        _setBoth.OnClick(() => Change(ChangeAccountMode.SetMailAndPassword)).At(336, 540, 600, 100),
        _changeMail.OnClick(() => Change(ChangeAccountMode.ChangeMail)).At(54, 540, 570, 100),
        _changePassword.OnClick(() => Change(ChangeAccountMode.ChangePassword)).At(648, 540, 570, 100),
        _validate.OnClick(ResendValidationMail).At(648, 540, 570, 100),
        _code.With(
            _codeTitle.At(0, 0),
            _codeField.At(0, 66, 880, 88),
            _copy.OnClick(CopyCode).At(904, 60, 260, 100)).At(54, 700, 1164, 170)).OnColumns(0, 8, top: 248));

    private void FitPanel(bool isLoggedIn, bool hasCode)
    {
        if (ScreenManager.IsPortrait) _panel.OnPage(248, !isLoggedIn ? 940 : hasCode ? StageGrid.Bottom : 1180);
        else _panel.OnColumns(0, 8, top: 248, bottom: !isLoggedIn ? 780 : hasCode ? 1180 : 960);
    }

    /// <summary>All in one column below the face.</summary>
    public void StandUpright()
    {
        const float inset = 54, inner = Upright.Pane - 2 * inset;
        _portrait.At(inset, inset, 300, 300);
        _name.At(380, 110, 514, 76);
        _about.At(382, 190, 512, 50);
        _card.At(inset, 380, inner, 250);
        foreach (var first in (Component[])[_save, _setBoth, _changeMail]) first.At(inset, 656, inner, first.Rect.Height);
        foreach (var second in (Component[])[_changePassword, _validate]) second.At(inset, 772, inner, 100);
        _code.At(inset, 916, inner, 170);
        _codeField.At(0, 66, inner - 284, 88);
        _copy.At(inner - 260, 60);
    }
}
