namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The switches of developers. They count only on worlds that are not live.</summary>
public sealed partial class DebugPanel
{
    /// <summary>While the panel is shown, screens show numbers and tools that players never see.</summary>
    public static bool IsEnabled { get; set; }

    /// <summary>Levels, achievements and new features are not celebrated.</summary>
    public static bool LessPopups { get; set; }

    public static bool SuppressesPopups(GameModel model) => LessPopups && !model.Server.IsLive;
}
