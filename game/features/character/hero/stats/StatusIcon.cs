/*
 * Draws a square sign that is either filled or empty. Show gives it a word, a rim colour and a
 * tooltip, and ShowEmpty goes back to the faded sign. Neither method sets the sprite of the
 * picture, so the caller loads that through Picture.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A small picture with a word on it: a rank, a mount, a potion that works.</summary>
internal sealed class StatusIcon : VantorButton
{
    private const float Size = 112;

    private readonly Image _frame = Artwork.Frame("slot_empty"), _picture = new() { PreserveAspect = true };
    private readonly Image _plate = new DyedWood("tray");
    private readonly Icon _empty;
    private readonly Caption _text = new("", 28);
    /// <summary>
    /// Half of 112 plus 8 shifts the tip 64 units from the middle, just past the edge of the icon.
    /// </summary>
    private readonly ToolTip _tip = new() { DynamicMode = false, Offset = new(0, Size / 2 + 8) };

    /// <param name="empty">The sign of what could be here.</param>
    public StatusIcon(Sign empty)
    {
        _empty = new Icon(empty, 52) { IsFaded = true };
        Transition = Transition.None;
        NoChildDisabledState = true;
        this.With(_frame.Fill(), _empty, _picture.Fill(16, 10, 16, 38), _plate.Fill(0, Size - 38, 0, -2).With(_text.Fill(0, 0, 0, 2)))
            .Sized(Size, Size);
        Node.Add(_tip);
    }

    public SKColor Rim { get; init; } = Rarity.Plain;
    public Image Picture => _picture;

    /// <summary>Something is there, and tells about itself.</summary>
    public void Show(string text, Func<string>? explain)
    {
        (_text.Text, _plate.Shown) = (text, text.Length > 0);
        (_empty.Shown, _picture.Shown, _frame.Sprite) = (false, true, Artwork.Part("slot", Rim));
        _tip.Enabled = explain != null;
        _tip.GetText = explain;
        // Runs after GetText has been replaced, so that the tip takes its words from the new
        // function.
        _tip.UpdateText();
    }

    public void ShowEmpty(Func<string>? explain = null)
    {
        // The old word stays in _text behind the hidden plate until the next Show overwrites it.
        _plate.Shown = false;
        (_empty.Shown, _picture.Shown, _frame.Sprite) = (true, false, Artwork.Part("slot_empty"));
        _tip.Enabled = explain != null;
        _tip.GetText = explain;
    }
}
