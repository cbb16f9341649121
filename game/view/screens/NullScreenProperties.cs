namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>For screens that need nothing to open.</summary>
public sealed class NullScreenProperties : IScreenProperties
{
    public static NullScreenProperties Properties { get; } = new();

    private NullScreenProperties() { }
}
