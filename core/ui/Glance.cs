namespace VantorGames.Core.UI;

/// <summary>
/// The moment in which a player sees what has come up. What he presses sooner was meant for what was there before. Whoever goes on pressing has
/// not looked up, and for him it begins anew.
/// </summary>
public struct Glance(double seconds)
{
    /// <summary>For a price or a question.</summary>
    public const double AtWords = 0.4;
    /// <summary>For a scene that comes out of the dark, or a dialog that comes while somebody writes.</summary>
    public const double AtScene = 0.7;

    private double _since = double.NegativeInfinity;

    public readonly bool IsOver => SecondsOver > 0;
    /// <summary>How long it has been over.</summary>
    public readonly double SecondsOver => Now - _since - seconds;
    public readonly bool BeginsNow => Now == _since;
    private static double Now => GameLoop.Current.Clock.RealTime;

    public void Begin() => _since = Now;

    /// <summary>Asked at a press. One that comes too soon makes the moment begin anew.</summary>
    public bool IsTooSoon()
    {
        if (IsOver) return false;
        Begin();
        return true;
    }
}
