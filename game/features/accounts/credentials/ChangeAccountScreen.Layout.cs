namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ChangeAccountScreen
{
    private readonly Ribbon _title = new();
    private readonly Note[] _labels = [new(), new(), new()];
    private readonly Field[] _fields = [new(), new(), new()];
    private readonly MainButton _ok = new("change_account_ok");

    protected override Node BuildLayout()
    {
        var sheet = new Parchment(
            _title.At(205, -44, 700, 104),
            new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
            new WoodButton("cancel").OnClick(OnCloseClicked).At(84, 566, 390, 100),
            _ok.OnClick(Send).At(600, 554, 426, 120));
        for (int i = 0; i < _fields.Length; i++)
            sheet.With(_labels[i].At(204, 82 + i * 146, 702, 44),
                _fields[i].OnChange(_ => Check()).OnSubmit(_ => Send()).At(204, 126 + i * 146, 702, 88));
        return Dialog.Middle(sheet);
    }
}
