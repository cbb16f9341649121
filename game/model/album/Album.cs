namespace VantorGames.HarnockAndZindle.AlbumModel;

public sealed class Album(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>One flag for each entry the player may have met or owned.</summary>
    public bool[]? FoundThings { get; set; }
    public bool[]? FoundLegendaries { get; set; }
    public bool HasAlbumHelper { get; set; }

    public override void ResetModel()
    {
        FoundThings = FoundLegendaries = null;
        HasAlbumHelper = false;
    }
}
