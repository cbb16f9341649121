namespace VantorGames.HarnockAndZindle.Common.Models.Config;

public sealed class Tracking(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The campaign that brought the player.</summary>
    public string CID { get; set; } = "";

    public override void ResetModel() => CID = "";
}
