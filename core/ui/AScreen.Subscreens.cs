using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>Panes beside or inside a screen, and pop-ups on it.</summary>
public abstract partial class AScreen
{
    private readonly List<AScreen> _subscreens = [];
    private readonly Stack<AScreen> _popupScreens = new();

    public IReadOnlyList<AScreen> Subscreens => _subscreens;
    public IReadOnlyCollection<AScreen> PopupScreens => _popupScreens;
    public bool HasSubscreens => _subscreens.Count > 0;
    /// <summary>It lies on another screen and belongs to it.</summary>
    public bool IsPopup { get; private set; }

    public bool HasSubscreen(ScreenType type) => _subscreens.Exists(pane => pane.Type == type);

    public T? GetSubScreen<T>(ScreenType type) where T : AScreen => _subscreens.Find(pane => pane.Type == type) as T;

    public AScreen<T>? OpenSubscreen<T>(ScreenType type, T properties, ScreenPosition position) where T : IScreenProperties
    {
        var found = _subscreens.Find(pane => pane.Position == position && pane.Type == type && pane.Visible)
            ?? ScreenManager.Pool.GetScreen(type, position);
        if (found is not AScreen<T> screen) return null;
        (screen.IsSubscreen, screen.PopupType) = (true, PopupType.None);
        if (!_subscreens.Contains(screen)) _subscreens.Add(screen);
        screen.Position = position;
        Open(screen, properties, position);
        return screen;
    }

    public AScreen<T>? OpenPopup<T>(ScreenType type, T properties, ScreenPosition position) where T : IScreenProperties
    {
        var found = _popupScreens.TryPeek(out var top) && top.Type == type ? _popupScreens.Pop() : ScreenManager.Pool.GetScreen(type, position);
        if (found is not AScreen<T> screen) return null;
        screen.IsPopup = true;
        if (!_popupScreens.Contains(screen)) _popupScreens.Push(screen);
        Open(screen, properties, position);
        return screen;
    }

    private static void Open<T>(AScreen<T> screen, T properties, ScreenPosition position) where T : IScreenProperties
    {
        ScreenHelper.PrepareScreen(screen);
        screen.Properties = properties;
        ScreenHelper.SetUpScreen(screen, position);
    }

    /// <summary>Closes the pane of this type on the current full screen, also one inside another pane.</summary>
    public static void CloseSubscreen(ScreenType type)
    {
        if (ScreenManager.Instance?.CurrentScreen is not { } current) return;
        foreach (var pane in current._subscreens)
            foreach (var owner in new[] { current, pane })
            {
                var match = owner == current ? (pane.Type == type ? pane : null) : owner._subscreens.Find(inner => inner.Type == type);
                if (match == null) continue;
                ScreenHelper.CloseScreen(match);
                owner._subscreens.Remove(match);
                return;
            }
    }

    /// <summary>The last one first.</summary>
    public void CloseSubscreens()
    {
        while (_subscreens.Count > 0)
        {
            var pane = _subscreens[^1];
            _subscreens.RemoveAt(_subscreens.Count - 1);
            ScreenHelper.CloseScreen(pane);
        }
    }

    /// <summary>Closes the panes on one side, except for the first, which belongs to the screen itself.</summary>
    public bool CloseSubScreensAtPos(ScreenPosition position)
    {
        bool closed = false;
        for (int i = _subscreens.Count - 1; i > 0; i--)
        {
            if (_subscreens[i].Position != position) continue;
            ScreenHelper.CloseScreen(_subscreens[i]);
            _subscreens.RemoveAt(i);
            closed = true;
        }
        return closed;
    }

    public bool ClosePopupscreen()
    {
        if (!_popupScreens.TryPop(out var popup)) return false;
        ScreenHelper.CloseScreen(popup);
        popup.IsPopup = false;
        return true;
    }
}
