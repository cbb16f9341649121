using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A line of the context menu. Without an action it cannot be chosen.</summary>
/// <param name="ButtonColor">Of the caption while the line can be chosen. The usual one, when nothing is given.</param>
/// <param name="NeedsConfirmation">The first click only asks whether the player is sure.</param>
public sealed record ContextEntry(string ButtonCaption, Action? Action, SKColorF? ButtonColor = null, bool NeedsConfirmation = false)
{
    /// <summary>Stands before the caption.</summary>
    public Sign? Sign { get; init; }

    /// <summary>Follows the caption, and stays in sight while the player is asked.</summary>
    public string Price { get; init; } = "";

    /// <summary>The same price for what the player buys, so that the line tells whether he can pay it.</summary>
    public Price Cost { get; init; } = View.Price.Free;

    /// <summary>Sign, caption and price.</summary>
    public string Words => Complete(ButtonCaption);

    /// <summary>The same while the player is asked whether he is sure.</summary>
    public string Question => Complete(LocaProvider.Localize("button_confirm"));

    /// <summary>With an item, the line is a row of buttons for all who can wear it.</summary>
    public Item? EquipItem { get; init; }
    public DragDropArea EquipArea { get; init; }
    public int EquipSlot { get; init; }

    /// <summary>A small gap between two groups of lines.</summary>
    public static ContextEntry Padding { get; } = new("", null);

    internal bool IsGap => ButtonCaption.Length == 0 && EquipItem == null;

    private string Complete(string caption) => $"{(Sign is { } sign ? Artwork.InText(sign) + " " : "")}{caption}{Price}";
}

/// <summary>A click beside the menu closes it.</summary>
internal sealed class ContextMenuCloseButton : Component, IPointerClick, IHitArea
{
    public void OnPointerClick(PointerEvent pointer) => VantorContextMenu.Close();
    public bool IsHit(System.Numerics.Vector2 worldPoint) => true;
}

/// <summary>What can be done with the thing under the pointer.</summary>
public sealed partial class VantorContextMenu : SingletonBehaviour<VantorContextMenu>
{
    private const float Padding = 32, LeastWidth = 380, ButtonHeight = 72, ButtonSpacing = 5, SpacingEntryHeight = 10;

    private readonly List<(ContextEntry Entry, WordButton Button)> _lines = [];
    private Component? _box;
    private IFocusTarget? _opener;

    public VantorContextMenu()
    {
        this.Fill().With(new ContextMenuCloseButton().Fill());
        Node.SetActive(false);
    }

    public static bool IsOpen => Instance is { Node.ActiveSelf: true };

    /// <summary>An upright window has room to show what it is about: an item, or else a picture and a title.</summary>
    public static void OpenContextMenu(IReadOnlyList<ContextEntry> entries, Item? item = null, Sprite? sprite = null, string title = "") =>
        Instance?.Show(entries, item, sprite, title);

    public static void Close() => Instance?.Node.SetActive(false);

    private void Show(IReadOnlyList<ContextEntry> entries, Item? item, Sprite? sprite, string title)
    {
        ItemCompareMenu.Close();
        _box?.Node.Destroy();
        _lines.Clear();
        var focus = GameLoop.Current.Focus;
        _opener = focus.IsVisible ? focus.Selected : null;
        Node.AddChild(_box = ScreenManager.IsPortrait ? Page(entries, item, sprite, title) : Box(entries));
        Node.ToFront();
        Node.SetActive(true);
        focus.Area = Node;
        if (_opener != null) focus.Select(_lines.Find(line => line.Button.Interactable).Button);
    }

    private Board Box(IReadOnlyList<ContextEntry> entries)
    {
        var box = new Board();
        float top = Padding, width = LeastWidth;
        foreach (var entry in entries)
        {
            if (!entry.IsGap)
            {
                var line = Line(entry, new SmallButton()).At(Padding, top);
                // Signs stand in a column.
                if (entry.Sign != null) line.Text!.ToLeft().Margins = new(Gap.Group, 0, 0, 0);
                box.With(line);
                width = Math.Max(width, line.Preferred(Axis.Horizontal));
            }
            top += (entry.IsGap ? SpacingEntryHeight : ButtonHeight) + ButtonSpacing;
        }
        foreach (var (_, line) in _lines) line.Rect.PlaceAt(Padding, -line.Rect.OffsetMax.Y, width, ButtonHeight);
        box.Sized(width + 2 * Padding, top - ButtonSpacing + Padding);
        AdjustContextBox(box.Rect, _opener?.Node.Rect.WorldCenter ?? GameLoop.Current.Pointer.Position);
        return box;
    }

    private WordButton Line(ContextEntry entry, WordButton button)
    {
        _lines.Add((entry, button));
        button.Wood = FramedButton.DarkWood;
        return ItemContextMenuHelper.SetButtonValues(button, entry, ResetButtonCaptions, Close);
    }

    protected override void OnHidden()
    {
        var focus = GameLoop.Current.Focus;
        if (focus.Area == Node) focus.Area = null;
        if (_opener is { Node.IsGone: false }) focus.Select(_opener);
        _opener = null;
    }

    private void ResetButtonCaptions()
    {
        foreach (var (entry, button) in _lines) button.Text!.Text = entry.Words;
    }

    /// <summary>
    /// Below the pointer, or what the keyboard has chosen, in the upper half of the window, above it in the lower half, and never beyond the
    /// edge.
    /// </summary>
    private void AdjustContextBox(LayoutRect box, System.Numerics.Vector2 pointer)
    {
        const float margin = 25, rightMargin = 75;
        var free = (Rect.Size - box.Size) / 2 - new System.Numerics.Vector2(margin);
        float y = pointer.Y + (pointer.Y > 0 ? -box.Height : box.Height) / 2;
        box.Position = new(Math.Clamp(pointer.X, -free.X, Math.Max(-free.X, free.X + margin - rightMargin)),
            Math.Clamp(y, -free.Y, Math.Max(-free.Y, free.Y)));
    }
}
