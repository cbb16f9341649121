namespace VantorGames.HarnockAndZindle.AlbumModel;

public sealed class Achievements(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The done values of all achievements, then their progress values, then one more.</summary>
    public long[]? ListOfAchievements { get; set; }
    /// <summary>Announced by the server and not yet looked at in the album.</summary>
    public HashSet<int> NewAchievements { get; } = [];
    /// <summary>Already celebrated by a pop-up.</summary>
    public HashSet<int> DisplayedUnlock { get; } = [];

    public override void ResetModel()
    {
        ListOfAchievements = null;
        NewAchievements.Clear();
        DisplayedUnlock.Clear();
    }
}
