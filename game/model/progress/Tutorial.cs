namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Which hints the player has seen: one bit for each step.</summary>
public sealed class Tutorial(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>As if all had been seen.</summary>
    public const long AllTutorialsCompletetd = 268_435_455;

    public long Status { get; set; }
    public bool IsEnabled => Status < AllTutorialsCompletetd;

    public bool HasTutorial(TutorialCategory category) => ReturnUncompletedTutorial(category) != null;

    /// <summary>The first hint of a feature that the player has not seen.</summary>
    public TutorialItem? ReturnUncompletedTutorial(TutorialCategory category)
    {
        foreach (var item in TutorialConfig.GetTutorials(category))
            if (((uint)Status & (1u << (item.Step - 1))) == 0) return item;
        return null;
    }

    public override void ResetModel() => Status = 0;
}
