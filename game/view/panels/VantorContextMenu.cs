using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A line of the context menu. Without an action it cannot be chosen.</summary>
/// <param name="ButtonColor">The usual one, when nothing is given.</param>
/// <param name="NeedsConfirmation">The first click only asks whether the player is sure.</param>
public sealed record ContextEntry(string ButtonCaption, Action? Action, SKColorF? ButtonColor = null, bool NeedsConfirmation = false)
{
    /// <summary>The price that the caption ends with. It stays in sight while the player is asked.</summary>
    public string Price { get; init; } = "";
}

/// <summary>What can be done with the thing under the pointer.</summary>
public sealed partial class VantorContextMenu : SingletonBehaviour<VantorContextMenu>, IPointerClick, IHitArea
{
    private const float Padding = 24, Width = 420, Step = 77;

    private readonly List<(ContextEntry Entry, WordButton Button)> _lines = [];
    private Component? _box;
    private IFocusTarget? _opener;

    public VantorContextMenu()
    {
        Rect.Stretch();
        Node.SetActive(false);
    }

    public static bool IsOpen => Instance is { Node.ActiveSelf: true };

    /// <summary>An upright window has room to show what it is about: an item, or else a picture and a title.</summary>
    public static void OpenContextMenu(IReadOnlyList<ContextEntry> entries, Item? item = null, Sprite? sprite = null, string title = "") =>
        Instance?.Show(entries, item, sprite, title);

    public static void Close() => Instance?.Node.SetActive(false);

    /// <summary>A click beside the menu closes it.</summary>
    public void OnPointerClick(PointerEvent pointer) => Close();

    public bool IsHit(System.Numerics.Vector2 worldPoint) => true;

    private void Show(IReadOnlyList<ContextEntry> entries, Item? item, Sprite? sprite, string title)
    {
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
        var box = new Board().Sized(Width + 2 * Padding, entries.Count * Step + 2 * Padding);
        for (int i = 0; i < entries.Count; i++) box.With(Line(entries[i], new SmallButton()).At(Padding, Padding + i * Step, Width, 72));
        Place(box.Rect, _opener?.Node.Rect.WorldCenter ?? GameLoop.Current.Pointer.Position);
        return box;
    }

    private WordButton Line(ContextEntry entry, WordButton button)
    {
        button.Interactable = entry.Action != null;
        _lines.Add((entry, button));
        Write(entry, button);
        return button.OnClick(() => Choose(entry, button));
    }

    protected override void OnHidden()
    {
        var focus = GameLoop.Current.Focus;
        if (focus.Area == Node) focus.Area = null;
        if (_opener is { Node.IsGone: false }) focus.Select(_opener);
        _opener = null;
    }

    private void Choose(ContextEntry entry, WordButton button)
    {
        string confirm = LocaProvider.Localize("button_confirm") + entry.Price;
        if (entry.NeedsConfirmation && button.Text!.Text != confirm)
        {
            foreach (var (other, line) in _lines) Write(other, line);
            button.Text.Text = confirm;
            return;
        }
        Close();
        entry.Action?.Invoke();
    }

    private static void Write(ContextEntry entry, WordButton button)
    {
        button.Text!.Text = entry.ButtonCaption;
        if (entry is { ButtonColor: { } color, Action: not null }) button.Text.Color = Dye.Pale((SKColor)color);
    }

    /// <summary>
    /// Below the pointer, or what the keyboard has chosen, in the upper half of the window, above it in the lower half, and never beyond the
    /// edge.
    /// </summary>
    private void Place(LayoutRect box, System.Numerics.Vector2 pointer)
    {
        const float margin = 25;
        var free = (Rect.Size - box.Size) / 2 - new System.Numerics.Vector2(margin);
        float y = pointer.Y + (pointer.Y > 0 ? -box.Height : box.Height) / 2;
        box.Position = new(Math.Clamp(pointer.X, -free.X, Math.Max(-free.X, free.X)), Math.Clamp(y, -free.Y, Math.Max(-free.Y, free.Y)));
    }
}
