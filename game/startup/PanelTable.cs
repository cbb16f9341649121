namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The panels that stay around the screens.</summary>
public static class PanelTable
{
    /// <param name="window">Holds the panels, and fits them into the window.</param>
    public static PanelManager Make(Node window) => new();
}
