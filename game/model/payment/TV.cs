namespace VantorGames.HarnockAndZindle.Common.Models.Config;

/// <summary>The videos that the player may watch for a reward.</summary>
public sealed class TV(GameModel root) : AModel<GameModel>(root)
{
    private const string PermissionKey = "tvPermission";

    /// <summary>The placement of the last video that ended with a reward. The screen that uses it clears it.</summary>
    public string RewardedPlacementID { get; set; } = "";
    public double RewardedTime { get; set; }
    public bool HasWebVideo { get; set; }
    public long NextRequest { get; set; }
    public long LastView { get; set; }

    /// <summary>The player has agreed to what the videos come with.</summary>
    public static bool HasUserPermission
    {
        get => GameLoop.Current.Preferences.Get(PermissionKey, 0) == 1;
        set
        {
            GameLoop.Current.Preferences.Set(PermissionKey, value ? 1 : 0);
            GameLoop.Current.Preferences.Save();
        }
    }

    public override void ResetModel()
    {
        HasWebVideo = false;
        NextRequest = LastView = 0;
    }
}
