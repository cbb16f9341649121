namespace VantorGames.HarnockAndZindle.Common.Models.Config;

/// <summary>The videos that the player may watch for a reward.</summary>
public sealed class TV(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The placement of the last video that ended with a reward. The screen that uses it clears it.</summary>
    public string RewardedPlacementID { get; set; } = "";
    public double RewardedTime { get; set; }
    public bool HasWebVideo { get; set; }
    public long NextRequest { get; set; }
    public long LastView { get; set; }

    public override void ResetModel()
    {
        HasWebVideo = false;
        NextRequest = LastView = 0;
    }
}
