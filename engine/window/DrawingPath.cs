namespace VantorGames.Engine.Window;

/// <summary>How pictures get into the window.</summary>
public enum DrawingPath
{
    /// <summary>Through a real graphics card where there is one, else in memory.</summary>
    Best,
    Memory,
    /// <summary>Also through a driver that only acts as a graphics card.</summary>
    OpenGl
}
