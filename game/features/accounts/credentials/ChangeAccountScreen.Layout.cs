/*
 * Builds one dialog for all modes of changing an account; its three fields get their headings and
 * input modes at each opening.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ChangeAccountScreen
{
    private readonly Ribbon _title = new();
    private readonly Showcase _picture = new(Sign.Mail);
    private readonly Paragraph _text = new();
    private readonly Field[] _fields = [new(), new(), new()];
    private readonly Section[] _sections;
    private readonly PasswordQuality _quality = new();
    private readonly MainButton _ok = new("change_account_ok", Sign.Check);

    /// <summary>
    /// Section i wraps field i, and OnOpenScreen relies on that. A change in one field checks the
    /// whole form again.
    /// </summary>
    public ChangeAccountScreen() => _sections =
        [.. _fields.Select(field => new Section("", field.OnChange(_ => OnInputValueChanged()).Submits(_ok)))];

    /// <summary>
    /// The grade stands under the third field but judges the second.
    /// </summary>
    protected override Node BuildLayout() => Dialog.Small(_title,
        [_text, _sections[0], _sections[1], _sections[2].With(_quality.High(40))],
        new WoodButton("cancel").OnClick(OnCloseClicked), _ok.OnClick(OnOkClicked)).About(_picture);
}
