namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a dialog shows and does. Feature dialogs add their own.</summary>
public interface IDialogScreenProperties : IScreenProperties
{
    string? TitelTextID { get; set; }
    string[]? TitelTextValues { get; set; }
    string? ContentTextID { get; set; }
    string[]? ContentTextValues { get; set; }
    string? CancelTextID { get; set; }
    string? OkTextID { get; set; }
    string[]? OkTextValues { get; set; }
    /// <summary>Shown as it is, in place of the text of the id.</summary>
    string? Title { get; set; }
    /// <summary>Shown as it is, in place of the text of the id.</summary>
    string? Message { get; set; }
    /// <summary>The label of a check box, which is there only with one.</summary>
    string? ToggleTextID { get; set; }
    Action? OKAction { get; set; }
    /// <summary>At each opening, also when the dialog comes back from under another one.</summary>
    Action? AfterOpenAction { get; set; }
    /// <summary>Hears whether the box is checked. It takes the place of <see cref="OKAction"/>.</summary>
    Action<bool>? OKWithToggleAction { get; set; }
    /// <summary>As soon as the button is pressed down; the dialog closes then.</summary>
    Action? OKPointerDownAction { get; set; }
    Action? CancelAction { get; set; }
    Action? CloseAction { get; set; }
    /// <summary>Hears whether the box is checked. It takes the place of <see cref="CancelAction"/>.</summary>
    Action<bool>? CancelWithToggleAction { get; set; }
    bool ForceShowCancelButton { get; set; }
    bool PreventClosing { get; set; }
    /// <summary><see cref="CloseAction"/> runs whichever way the dialog closes.</summary>
    bool AlwaysCallCloseAction { get; set; }
    bool NoOkButton { get; set; }
    /// <summary>Until then, in server time, the OK button counts down.</summary>
    long EndTime { get; set; }
    bool OkayOnlyIfToggleOn { get; set; }
    /// <summary>Stands on the OK button.</summary>
    Price Price { get; set; }
    /// <summary>OK destroys something, and is wine red.</summary>
    bool Destroys { get; set; }
    /// <summary>What it is about, beside the text.</summary>
    Sprite? Picture { get; set; }
    /// <summary>Stands there where it has no picture. Without either, a sign says whether it warns, asks or tells.</summary>
    Sign? Sign { get; set; }
}

public class DialogScreenProperties : IDialogScreenProperties
{
    public string? TitelTextID { get; set; }
    public string[]? TitelTextValues { get; set; }
    public string? ContentTextID { get; set; }
    public string[]? ContentTextValues { get; set; }
    public string? CancelTextID { get; set; }
    public string? OkTextID { get; set; }
    public string[]? OkTextValues { get; set; }
    public string? Title { get; set; }
    public string? Message { get; set; }
    public string? ToggleTextID { get; set; }
    public Action? OKAction { get; set; }
    public Action? AfterOpenAction { get; set; }
    public Action<bool>? OKWithToggleAction { get; set; }
    public Action? OKPointerDownAction { get; set; }
    public Action? CancelAction { get; set; }
    public Action? CloseAction { get; set; }
    public Action<bool>? CancelWithToggleAction { get; set; }
    public bool ForceShowCancelButton { get; set; }
    public bool PreventClosing { get; set; }
    public bool AlwaysCallCloseAction { get; set; }
    public bool NoOkButton { get; set; }
    public long EndTime { get; set; }
    public bool OkayOnlyIfToggleOn { get; set; }
    public Price Price { get; set; } = Price.Free;
    public bool Destroys { get; set; }
    public Sprite? Picture { get; set; }
    public Sign? Sign { get; set; }
}
