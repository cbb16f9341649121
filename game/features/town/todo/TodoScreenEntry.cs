/*
 * Draws a row with icon, title, description and checkbox, and fills it from the delegates handed
 * to its constructor. The owner calls UpdateAndCheckIfDone to refresh it: that decides whether the
 * row is shown, then whether it is ticked, then renews icon and texts. A row made without a text
 * ID needs an UpdateAction that calls SetTextID.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One thing to do. The whole row leads there, until it is ticked off.</summary>
public sealed class TodoScreenEntry : Row
{
    private const int IconSize = 112;

    private const float DoneAlpha = 0.5f;

    private readonly Action<Image> _setIcon;
    private readonly Func<bool> _isVisible, _isDone;
    private readonly Image _icon = new() { PreserveAspect = true };
    private readonly Icon _checkmark = new(Sign.Check, 60);
    private readonly Group _content = new();
    /// <summary>
    /// Title and description share one text ID; their settings pick the first and the second part
    /// of it.
    /// </summary>
    private readonly Caption _title = new Caption("", 34) { Settings = LocaSettings.FirstPart }.ToLeft();

    /// <param name="textID">Of a title and a description. Without one, <see cref="UpdateAction"/> chooses it.</param>
    public TodoScreenEntry(string? textID, Action<Image> setIcon, Func<bool> isVisible, Func<bool> isDone, Action gotoAction) : base(144)
    {
        const float textLeft = IconSize + 2 * Gap.Row, textRight = 96;
        (_setIcon, _isVisible, _isDone) = (setIcon, isVisible, isDone);
        this.With(
            _content.Fill().With(
                _icon.At(Gap.Row, 16, IconSize, IconSize), _title.Fill(textLeft, 10, textRight, 94), Description.Fill(textLeft, 54, textRight, 12)),
            new Line(Flow.Spring(), Artwork.Frame("checkbox").Sized(60, 60).With(_checkmark)).Fill(0, 0, Gap.Group, RowGap));
        Button!.Clicked.Bind(gotoAction);
        if (textID != null) SetTextID(textID);
    }

    /// <summary>Runs whenever the row is looked at anew, for its numbers or its title.</summary>
    public Action<TodoScreenEntry>? UpdateAction { get; init; }

    public Paragraph Description { get; } = new("", Sizes.Note) { Settings = LocaSettings.SecondPart, Role = Role.Quiet };

    public bool Checked
    {
        get => _checkmark.Shown;
        // The tick, the locked button and the faded content change together, so a done row cannot
        // be clicked.
        set => (_checkmark.Shown, Button!.Interactable, _content.Alpha) = (value, !value, value ? DoneAlpha : 1);
    }

    public void SetTextID(string textID) => _title.TextID = Description.TextID = textID;

    public bool UpdateAndCheckIfDone()
    {
        Shown = _isVisible();
        // A hidden row is not asked whether it is done; it reports the tick it already had.
        if (!Shown) return Checked;
        Checked = _isDone();
        _setIcon(_icon);
        UpdateAction?.Invoke(this);
        // Comes after UpdateAction, which may have changed the numbers or the ID.
        Description.Localize();
        return Checked;
    }
}
