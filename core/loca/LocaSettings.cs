namespace VantorGames.Core.Loca;

/// <summary>How one text is looked up.</summary>
public sealed record LocaSettings
{
    /// <summary>Parts of a text stand on both sides of it; in a whole text it breaks the line.</summary>
    public const char Separator = '|';

    public static readonly LocaSettings None = new() { PartIndex = -1 };
    public static readonly LocaSettings NoBreaks = new() { PartIndex = -1, IgnoreBreaks = true };
    public static readonly LocaSettings FirstPart = new() { PartIndex = -1, OnlyFirstPart = true };
    public static readonly LocaSettings SecondPart = new() { PartIndex = 1 };

    public bool IgnoreBreaks { get; init; }
    /// <summary>The rest is dropped before the values are filled in.</summary>
    public bool OnlyFirstPart { get; init; }
    /// <summary>The part that is kept once the values are filled in; below 0 the whole text.</summary>
    public int PartIndex { get; init; }
    /// <summary>Changes the stored text before the values are filled in.</summary>
    public Func<string, string>? PreProcess { get; init; }
    /// <summary>Changes the finished text.</summary>
    public Func<string, string>? PostProcess { get; init; }

    public static LocaSettings WithPreProcess(Func<string, string> process) => new() { PreProcess = process };
    public static LocaSettings WithPostProcess(Func<string, string> process) => new() { PostProcess = process };
}
