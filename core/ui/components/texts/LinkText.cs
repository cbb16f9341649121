using VantorGames.Engine.Input;
using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>Lets the player follow the links of a text. Everywhere else pointers go through it.</summary>
public sealed class LinkText(TextBlock text) : Component, IHitArea, IPointerOver, IPointerClick, ILateStep
{
    private const float Dimmed = 0.75f;

    private TextLink? _selected;
    private bool _isHovered;

    /// <summary>Follows a link: where it leads, and what is written there.</summary>
    public static Action<string, string>? HandleLinkClick { get; set; }

    public bool TintOnHover { get; set; } = true;

    public bool IsHit(Vector2 worldPoint) => text.Links.Count > 0 && Rect.Contains(worldPoint) && text.LinkAt(worldPoint) != null;

    public void OnPointerEnter(PointerEvent pointer)
    {
        _isHovered = true;
        Select(text.LinkAt(pointer.Position));
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        _isHovered = false;
        Select(null);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left && text.LinkAt(pointer.Position) is { } link) HandleLinkClick?.Invoke(link.Id, link.Text);
    }

    /// <summary>Two links may stand side by side, and the text may change under the pointer.</summary>
    public void LateFrame()
    {
        if (_isHovered) Select(text.LinkAt(GameLoop.Current.Pointer.Position));
    }

    protected override void OnHidden() => Select(null);

    private void Select(TextLink? link)
    {
        // With Shift held a text is only read.
        if (link != null && (GameLoop.Current.Input.IsHeld(Key.LeftShift) || GameLoop.Current.Input.IsHeld(Key.RightShift))) link = null;
        if (link == _selected) return;
        if (_selected != null) text.TintLink(_selected, 1);
        _selected = link;
        if (link == null)
        {
            CursorManager.SetDefault();
            return;
        }
        if (TintOnHover) text.TintLink(link, Dimmed);
        CursorManager.SetHand();
    }
}
