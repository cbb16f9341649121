namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Which hints the player has seen: one bit for each step.</summary>
public sealed class Tutorial(GameModel root) : AModel<GameModel>(root)
{
    public const long AllTutorialsCompletetd = 268_435_455;

    public long Status { get; set; }
    public bool IsEnabled => Status < AllTutorialsCompletetd;

    public override void ResetModel() => Status = 0;
}
