namespace VantorGames.Engine.Scene;

/// <summary>What a routine yields: when it goes on.</summary>
public readonly record struct Wait
{
    internal enum Kind { Frame, EndOfFrame, Seconds, RealSeconds, Until }

    internal Kind For { get; private init; }
    internal double Delay { get; private init; }
    internal Func<bool>? Test { get; private init; }

    public static Wait Frame => new() { For = Kind.Frame };
    /// <summary>Until this frame has been drawn.</summary>
    public static Wait EndOfFrame => new() { For = Kind.EndOfFrame };
    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(double seconds) => new() { For = Kind.Seconds, Delay = seconds };
    public static Wait RealSeconds(double seconds) => new() { For = Kind.RealSeconds, Delay = seconds };
    /// <summary>Until the condition holds; it is asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new() { For = Kind.Until, Test = condition };
}
