namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ChangeAccountScreen
{
    private readonly Ribbon _title = new();
    private readonly Note[] _labels = [new(), new(), new()];
    private readonly Field[] _fields = [new(), new(), new()];
    private readonly MainButton _ok = new("change_account_ok");

    protected override Node BuildLayout() => Dialog.Small(_title,
        [.. _fields.Select((field, i) =>
            new Column(_labels[i], field.OnChange(_ => OnInputValueChanged()).OnSubmit(_ => OnOkClicked())).Apart(Gap.Sign))],
        new WoodButton("cancel").OnClick(OnCloseClicked), _ok.OnClick(OnOkClicked));
}
