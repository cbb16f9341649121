namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ADialogScreen<T>
{
    private readonly Ribbon _titleText = new();
    private readonly Paragraph _contentText = new("", 36);
    private readonly Switch _toggle = new();
    private readonly WoodButton _cancelButton = new();
    private readonly MainButton _okButton = new();
    private readonly Tool _closeButton = new(Sign.Close);

    protected override Node BuildLayout() => Dialog.Small(new Parchment(
        _titleText.At(154, -44, 640, 104),
        _closeButton.At(874, -30).OnClick(OnCloseClicked),
        new Scroller(_contentText.Centered()).At(84, 110, 780, 170),
        new SideBySide(_toggle.OnChange(OnToggleChanged)).At(84, 292, 780, 60),
        _cancelButton.At(74, 396, 370, 100).OnClick(OnCancelClicked),
        _okButton.At(494, 384, 380, 120).OnPress(OnOkPointerDownClicked).OnClick(OnOkClicked)));
}
