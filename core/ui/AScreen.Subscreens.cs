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

    public bool HasPaneAt(ScreenPosition side)
    {
        // Screens ask in every frame, so there is no closure here.
        foreach (var pane in _subscreens)
            if (pane.Position == side) return true;
        return false;
    }

    /// <summary>The two panes share a side, where otherwise one replaces the other. It is enough when one of them says so.</summary>
    protected virtual bool StandsWith(ScreenType other) => false;

    public T? GetSubScreen<T>(ScreenType type) where T : AScreen => _subscreens.Find(pane => pane.Type == type) as T;

    /// <summary>At the left or right it takes the place of what stood there, and of what was still awaited there.</summary>
    public AScreen<T>? OpenSubscreen<T>(ScreenType type, T properties, ScreenPosition position) where T : IScreenProperties
    {
        if (ScreenManager.ReportIfMissing("screen", type)) return null;
        var found = _subscreens.Find(pane => pane.Position == position && pane.Type == type) ?? ScreenManager.ScreenPool.GetScreen(type, position);
        if (found is not AScreen<T> screen) return null;
        (screen.IsSubscreen, screen.PopupType) = (true, PopupType.None);
        int place = position is ScreenPosition.Left or ScreenPosition.Right ? MakeRoom(screen, position) : _subscreens.Count;
        if (!_subscreens.Contains(screen)) _subscreens.Insert(place, screen);
        screen.Position = position;
        Open(screen, properties, position);
        return screen;
    }

    public AScreen<T>? OpenPopup<T>(ScreenType type, T properties, ScreenPosition position) where T : IScreenProperties
    {
        var found = _popupScreens.TryPeek(out var top) && top.Type == type ? _popupScreens.Pop() : ScreenManager.ScreenPool.GetScreen(type, position);
        if (found is not AScreen<T> screen) return null;
        screen.IsPopup = true;
        if (!_popupScreens.Contains(screen)) _popupScreens.Push(screen);
        Open(screen, properties, position);
        return screen;
    }

    private static void Open<T>(AScreen<T> screen, T properties, ScreenPosition position) where T : IScreenProperties
    {
        ScreenHelper.PrepareScreen(screen);
        screen.Bind(properties);
        ScreenHelper.SetUpScreen(screen, position);
    }

    /// <summary>Closes the pane of this type on the current full screen, also one inside another pane.</summary>
    public static void CloseSubscreen(ScreenType type)
    {
        if (ScreenManager.Instance?.CurrentScreen is not { } current) return;
        var match = current._subscreens.SelectMany(pane => pane._subscreens.Prepend(pane)).FirstOrDefault(pane => pane.Type == type);
        if (match != null) ScreenHelper.GetParentScreen(match)!.ClosePane(match);
    }

    /// <summary>The last one first.</summary>
    public void CloseSubscreens()
    {
        while (_subscreens.Count > 0) ClosePane(_subscreens[^1]);
    }

    /// <summary>Closes the panes on one side, except for the first, which belongs to the screen itself.</summary>
    public bool CloseSubScreensAtPos(ScreenPosition position)
    {
        bool closed = false;
        for (int i = _subscreens.Count - 1; i > 0; i--)
        {
            if (_subscreens[i].Position != position) continue;
            ClosePane(_subscreens[i]);
            closed = true;
        }
        return closed;
    }

    /// <summary>Empties a side, also of what is still awaited there.</summary>
    public void ClosePanesAt(ScreenPosition side)
    {
        ScreenManager.Choices.Drop(side);
        while (_subscreens.FindLast(pane => pane.Position == side) is { } pane) ClosePane(pane);
    }

    /// <summary>Tells where in the order of panes the new one belongs.</summary>
    private int MakeRoom(AScreen pane, ScreenPosition side)
    {
        ScreenManager.Choices.Drop(side);
        var replaced = _subscreens.FindAll(old => old != pane && old.Position == side && !old.StandsWith(pane.Type) && !pane.StandsWith(old.Type));
        int place = replaced.Count > 0 ? _subscreens.IndexOf(replaced[0]) : _subscreens.Count;
        replaced.ForEach(ClosePane);
        return place;
    }

    private void ClosePane(AScreen pane)
    {
        _subscreens.Remove(pane);
        ScreenHelper.CloseScreen(pane);
    }

    public bool ClosePopupscreen()
    {
        if (!_popupScreens.TryPop(out var popup)) return false;
        ScreenHelper.CloseScreen(popup);
        popup.IsPopup = false;
        return true;
    }
}
