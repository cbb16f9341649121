using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Common.Models.Config;

public sealed class Tracking(GameModel root) : AModel<GameModel>(root)
{
    private const string Key = "cid";

    /// <summary>The campaign that brought the player: as the server tells it, as it was kept with him, or as the game was started.</summary>
    public string CID
    {
        get
        {
            if (field.Length == 0) field = PlayerPrefHandling.GetCurrentPlayerString(Key, Root);
            if (field.Length > 0 || !AppParameters.HasParam(Key)) return field;
            field = AppParameters.GetString(Key, "");
            PlayerPrefHandling.SetCurrentPlayerString(Key, Root, field);
            return field;
        }
        set;
    } = "";

    public override void ResetModel() => CID = "";
}
