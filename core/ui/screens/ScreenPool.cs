/*
 * Makes screens on demand from registered recipes and hands a hidden one out again where it can.
 * GetScreen picks or builds a screen without showing it; ScreenHelper does that later. What was
 * built stays listed until RemoveScreen or Clear takes it out. CheckIntegrity runs once a screen
 * other than a pane has been made visible, and compares the full screens in sight with the
 * manager's current and previous ones.
 */
namespace VantorGames.Core.UI.Screens;

/// <summary>Builds each screen when it is first needed, and keeps it for the next time.</summary>
public sealed class ScreenPool
{
    private readonly Dictionary<ScreenType, Func<AScreen>> _recipes = [];
    private readonly List<AScreen> _instantiatedScreens = [];

    public IReadOnlyList<AScreen> InstantiatedScreens => _instantiatedScreens;
    public IReadOnlyCollection<ScreenType> Types => _recipes.Keys;

    /// <summary>How a screen is made. The first recipe of a type counts.</summary>
    public void Add(ScreenType type, Func<AScreen> make) => _recipes.TryAdd(type, make);

    public bool Has(ScreenType type) => _recipes.ContainsKey(type);

    internal AScreen? GetScreen(ScreenType type, ScreenPosition position)
    {
        // FindAll returns a list of its own, so RemoveScreen can shorten the pool's list
        // meanwhile. An outdated screen that is visible stays until a later call finds it hidden.
        _instantiatedScreens.FindAll(screen => screen.Type == type && !screen.Visible && screen.IsOutdated).ForEach(RemoveScreen);
        // A screen that is visible, or was last shown at another place, is passed over, so one
        // type can have several instances here.
        if (_instantiatedScreens.Find(screen => screen.Type == type && screen.Position == position && !screen.Visible) is { } hidden) return hidden;
        if (!_recipes.TryGetValue(type, out var make)) return null;
        var made = make();
        made.Build();
        ScreenManager.ScreenContainer.AddChild(made);
        _instantiatedScreens.Add(made);
        return made;
    }

    public void RemoveScreen(AScreen? screen)
    {
        // A screen that the pool does not list is left alone, so removing one twice does no more
        // than once.
        if (screen == null || !_instantiatedScreens.Remove(screen)) return;
        screen.Remove();
    }

    public void Clear()
    {
        foreach (var screen in _instantiatedScreens) screen.Remove();
        _instantiatedScreens.Clear();
    }

    /// <summary>At most the current screen and the one before it are shown; any other is reported and closed.</summary>
    internal void CheckIntegrity(ScreenManager manager)
    {
        var shown = _instantiatedScreens.FindAll(screen => screen is { Visible: true, IsSubscreen: false, IsDialog: false, IsPopup: false });
        // With the current, the previous and one other screen visible this is 1: all three are
        // logged and the other one is closed.
        int unexpected = shown.Count(screen => screen != manager.CurrentScreen && screen != manager.PreviousScreen);
        if (unexpected == 0) return;
        Log.Error($"ScreenPool: Invalid State, bad active screens = {unexpected}");
        Log.Error($"ScreenPool: Transition State: {manager.Transition.Current}, progress: {manager.Transition.Progress}");
        foreach (var screen in shown)
        {
            string name = screen.GetType().Name;
            if (screen == manager.CurrentScreen) Log.Error($"ScreenPool: ({name} - CURRENT)");
            else if (screen == manager.PreviousScreen) Log.Error($"ScreenPool: ({name} - PREVIOUS)");
            else
            {
                Log.Error($"ScreenPool: {name} - unexpected! Closing...");
                ScreenHelper.CloseScreen(screen);
            }
        }
    }
}
