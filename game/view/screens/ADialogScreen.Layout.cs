/*
 * Lays out the dialog from widgets that live as long as the screen, and ties the buttons and the
 * toggle to the handlers of the class. Opening the screen later only fills these widgets with
 * content.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ADialogScreen<T>
{
    private readonly Ribbon _titleText = new();
    private readonly Paragraph _contentText = new();
    private readonly Switch _toggle = new();
    private readonly WoodButton _cancelButton = new();
    private readonly MainButton _okButton = new();
    private readonly Showcase _picture = new();
    private readonly SideBySide _toggleRow = new();
    /// <summary>
    /// Null until BuildLayout has run, so OnOpenScreen, which sets its CanClose, needs the layout
    /// first.
    /// </summary>
    private Dialog _dialog = null!;

    protected override Node BuildLayout() => _dialog = Dialog.Small(_titleText,
        [.. BuildBody(new Scroller(_contentText)), _toggleRow.With(_toggle.OnChange(OnToggleChanged))],
        _cancelButton.OnClick(OnCancelClicked), _okButton.OnPress(OnOkPointerDownClicked).OnClick(OnOkClicked)).About(_picture);

    /// <summary>For a dialog that shows more than its words. The first part stands beside the picture.</summary>
    protected virtual Node[] BuildBody(Scroller words) => [words];
}
