namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>Two monsters, the second below the first.</summary>
public sealed class MonsterPage(int index, int[] monsters)
{
    public const int Nobody = -1;

    /// <summary>The flag of the upper monster. The lower one has the next.</summary>
    public int Index => index;
    public IReadOnlyList<int> Monsters => monsters;
    public bool TopVisible { get; init; }
    public bool BottomVisible { get; init; }
}

public sealed class MonsterAlbum : AAlbum
{
    // The order of the pages: the first flag, how many monsters follow each other, and the first of them.
    private static readonly (int Index, int Count, int Monster)[] Chapters =
    [
        (0, 192, 1), (262, 20, 1130), (242, 10, 243), (282, 10, 1150), (699, 10, 1100), (749, 10, 1200), (599, 10, 600),
        (292, 10, 1160), (719, 10, 1120), (609, 10, 610), (709, 10, 1110), (779, 10, 1400), (759, 10, 1210), (252, 10, 253),
        (789, 10, 1410), (302, 10, 1170), (499, 100, 500), (399, 100, 400), (769, 10, 1320), (619, 10, 1330), (629, 1, 1340),
        (192, 50, 193),
    ];

    public MonsterAlbum() => GeneratePages([]);

    public override int Items { get; } = Chapters.Sum(chapter => chapter.Count);
    public IReadOnlyList<MonsterPage> Pages { get; private set; } = [];

    public void GeneratePages(bool[] foundThings)
    {
        List<MonsterPage> pages = [];
        foreach (var (index, count, monster) in Chapters)
            for (int i = 0; i < count; i += 2)
            {
                bool hasSecond = i + 1 < count;
                pages.Add(new MonsterPage(index + i, [monster + i, hasSecond ? monster + i + 1 : MonsterPage.Nobody])
                {
                    TopVisible = IsSet(foundThings, index + i),
                    BottomVisible = hasSecond && IsSet(foundThings, index + i + 1),
                });
            }
        Pages = pages;
        Found = pages.Count(page => page.TopVisible) + pages.Count(page => page.BottomVisible);
    }
}
