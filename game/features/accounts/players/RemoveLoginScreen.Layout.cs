namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RemoveLoginScreen
{
    private readonly Ribbon _title = new();
    private readonly Paragraph _text = new("", 34);
    private readonly Switch _everywhere = new("account_remove_everywhere");
    private readonly Field _input = new();
    private readonly MainButton _ok = new("account_remove_ok", Sign.Bin);

    protected override Node BuildLayout() => Dialog.Middle(new Parchment(
        _title.At(205, -44, 700, 104),
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        _text.Centered().At(104, 110, 902, 190),
        new SideBySide(_everywhere.OnChange(_ => ShowInput())).At(104, 320, 902, 60),
        _input.OnSubmit(_ => Confirm()).At(204, 412, 702, 88),
        new WoodButton("cancel").OnClick(OnCloseClicked).At(84, 566, 390, 100),
        _ok.OnClick(Confirm).At(620, 554, 406, 120)));
}
