/*
 * Lays out the small dialog for removing a hero, where the switch decides through
 * OnTogglRemoveFromServer whether the field is needed, and the field submits through the OK
 * button, which leads to OnOkClicked.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RemoveLoginScreen
{
    private readonly Ribbon _title = new();
    private readonly StoredPortrait _portrait = new();
    private readonly Paragraph _text = new();
    private readonly Switch _everywhere = new("account_remove_everywhere");
    private readonly Field _input = new() { WaitsForButton = true };
    private readonly MainButton _ok = new("account_remove_ok", Sign.Bin) { Destroys = true };

    protected override Node BuildLayout() => Dialog.Small(_title,
        [_text, _everywhere.OnChange(_ => OnTogglRemoveFromServer()), _input.Submits(_ok)],
        new WoodButton("cancel").OnClick(OnCloseClicked), _ok.OnClick(OnOkClicked)).About(_portrait);
}
