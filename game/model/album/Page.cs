namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>A page of items. A coloured one shows two of them, each in its five colours.</summary>
public sealed record Page(PageType PageType, IReadOnlyList<ItemIdentifier> Items)
{
    public const int Colors = 5;

    public bool IsEmpty => PageType == PageType.None;
    public bool IsEpic => PageType == PageType.Epic;
    public bool HasColors => PageType == PageType.NormalColor;
    public bool IsFull => Items.Count == RoomOf(PageType);

    /// <summary>Something of the upper half was found.</summary>
    public bool TopVisible => Items.Take(Half).Any(Album.HasFoundItem);
    /// <summary>Something of the lower half was found; never where the last page of a kind leaves it empty.</summary>
    public bool BottomVisible => Items.Skip(Half).Take(Half).Any(Album.HasFoundItem);

    private int Half => PageType is PageType.Normal or PageType.Epic ? 1 : Colors;

    /// <summary>Lays items out on pages, and adds an empty page when the next would not begin on the left.</summary>
    internal static IEnumerable<Page> Lay(PageType type, IEnumerable<ItemIdentifier> items)
    {
        int pages = 0;
        foreach (var page in items.Chunk(RoomOf(type)))
        {
            yield return new Page(type, page);
            pages++;
        }
        if (pages % 2 != 0) yield return new Page(PageType.None, []);
    }

    private static int RoomOf(PageType type) => type switch
    {
        PageType.Normal or PageType.Epic => 2,
        PageType.NormalColor => 2 * Colors,
        PageType.Legendary => ScreenManager.IsPortrait ? 2 : 6,
        _ => 0,
    };
}
