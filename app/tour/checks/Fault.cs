using System.Text.Json.Serialization;

namespace VantorGames.App.Tour;

[JsonConverter(typeof(JsonStringEnumConverter<FaultKind>))]
internal enum FaultKind
{
    Exception,
    LoggedError,
    /// <summary>The way did not lead to the screen.</summary>
    NotOpened,
    /// <summary>The screen opened, and a later step of its stop could not be done.</summary>
    Stuck,
    MissingText,
    /// <summary>A "%1" that got no value.</summary>
    RawValue,
    Unpainted,
    CutText,
    TextOutside,
    TextOverText,
    /// <summary>A button that could be pressed, and nothing would come of it.</summary>
    DeadButton,
    /// <summary>A button whose presses something else takes.</summary>
    CoveredButton,
    /// <summary>The second visit shows something else than the first.</summary>
    OtherwiseAgain
}

/// <summary>Something that a player should never meet.</summary>
/// <param name="Screen">The screen or panel that it belongs to, which may be another than the one that was visited.</param>
/// <param name="Subject">What tells it from others of its kind there: a text's id, a picture's name, a line of the log.</param>
internal sealed record Fault(string Screen, FaultKind Kind, string Subject, string Detail = "")
{
    /// <summary>The first picture that shows it, or else its stop.</summary>
    public string SeenIn { get; init; } = "";
    public bool IsKnown { get; init; }

    /// <summary>As the list of known faults writes it.</summary>
    public override string ToString() => $"{Screen} | {Kind} | {Subject}";
}
