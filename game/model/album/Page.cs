namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>A page of items. A coloured one shows two of them, each in its five colours.</summary>
public sealed record Page(PageType PageType, IReadOnlyList<ItemIdentifier> Items)
{
    /// <summary>Lays items out on pages, and adds an empty page when the next would not begin on the left.</summary>
    public static IEnumerable<Page> Lay(PageType type, int itemsOnPage, IEnumerable<ItemIdentifier> items)
    {
        int pages = 0;
        foreach (var page in items.Chunk(itemsOnPage))
        {
            yield return new Page(type, page);
            pages++;
        }
        if (pages % 2 != 0) yield return new Page(PageType.None, []);
    }
}
