namespace VantorGames.HarnockAndZindle.AlbumModel;

public sealed partial class Achievements(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>What each adds to every attribute.</summary>
    public const int Worth = 5;

    /// <summary>How many there are in the newest worlds.</summary>
    public const int Newest = 103;

    private const int AchievementsOnPage = 5;

    // The numbers in the order of the album.
    private static readonly int[] Order =
    [
        38, 1, 17, 42, 12, 21, 44, 11, 4, 14, 34, 35, 45, 27, 36, 29, 30, 49, 32, 28, 22, 23, 24, 25, 26, 15, 47, 46, 13, 43, 41, 48, 10, 40,
        39, 37, 20, 19, 33, 18, 5, 6, 7, 8, 9, 16, 31, 2, 3, .. Enumerable.Range(50, 26), 93, 76, 77, 79, 80, 81, 82, 78,
        .. Enumerable.Range(83, 10), .. Enumerable.Range(94, 10),
    ];

    /// <summary>The done values of all achievements, then their progress values, then one more.</summary>
    public long[]? ListOfAchievements { get; set; }
    /// <summary>Announced by the server and not yet looked at in the album.</summary>
    public HashSet<int> NewAchievements { get; } = [];
    /// <summary>Already celebrated by a pop-up.</summary>
    public HashSet<int> DisplayedUnlock { get; } = [];

    public static IEnumerable<AchievementType> InAlbumOrder => Order.Select(number => (AchievementType)number);

    /// <summary>How many there are in this world. Until it has told, its version does.</summary>
    public int AmountOfAchievements => ListOfAchievements != null
        ? (ListOfAchievements.Length - 1) / 2
        : Root.Server switch
        {
            { Version: > 1984 } or { IsDev: true } or { IsTest: true } => Newest,
            { Version: > 1882 } => 93,
            _ => 90,
        };

    /// <summary>Filled up to whole tens, so that the book ends with a right page.</summary>
    public int Pages => (AmountOfAchievements + 2 * AchievementsOnPage - 1) / (2 * AchievementsOnPage) * 2;

    public int Completed
    {
        get
        {
            int completed = 0;
            for (int id = 1; id <= AmountOfAchievements; id++)
                if (IsFinished(id)) completed++;
            return completed;
        }
    }

    public AchievementType GetAchievementFromIndex(int index) =>
        index < AmountOfAchievements ? (AchievementType)Order.ElementAtOrDefault(index) : AchievementType.None;

    public bool IsFinished(int id) => Exists(id) && ListOfAchievements?.ElementAtOrDefault(id - 1) > 0;

    public override void ResetModel()
    {
        ListOfAchievements = null;
        NewAchievements.Clear();
        DisplayedUnlock.Clear();
    }

    private bool Exists(int id) => id >= 1 && id <= AmountOfAchievements;
}
