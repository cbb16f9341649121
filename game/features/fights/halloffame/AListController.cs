namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A long list of which the player sees a part, whatever it lists.</summary>
public abstract class AListController : Component
{
    /// <summary>Where the selected entry stands, from 1; below that there is none.</summary>
    public abstract long SelectedIndex { get; }
    /// <summary>Its entries are guilds, not players.</summary>
    public bool ListsGuilds { get; init; }

    public event Action? SelectionChanged;

    /// <param name="clickedOnEntry">The player wants to see it; upright, a selection alone opens nothing.</param>
    public abstract void SelectEntry(long index, bool clickedOnEntry);
    public abstract void Next();
    public abstract void Previous();
    /// <summary>By name, or by rank.</summary>
    public abstract void Search(string text);

    protected void OnSelectionChanged() => SelectionChanged?.Invoke();
}
