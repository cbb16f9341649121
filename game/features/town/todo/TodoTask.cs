namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that one can do every day.</summary>
/// <param name="IsShown">It concerns the player at all.</param>
/// <param name="Go">Leads to where it is done.</param>
public sealed record TodoTask(Func<GameModel, string> TextID, Sign Sign, Func<GameModel, bool> IsShown,
    Func<GameModel, bool> IsDone, Func<ACommand> Go)
{
    public TodoTask(string textID, Sign sign, Func<GameModel, bool> isShown, Func<GameModel, bool> isDone, Func<ACommand> go)
        : this(_ => textID, sign, isShown, isDone, go) { }

    /// <summary>How often it has been done today, and how often it can be.</summary>
    public Func<GameModel, (long Done, long Most)>? Progress { get; init; }
    /// <summary>It is done in the tavern, which has to be open first.</summary>
    public bool IsInTavern { get; init; }
}
