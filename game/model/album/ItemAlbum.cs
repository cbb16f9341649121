namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>
/// The equipment of a class, or the jewellery of all. In the row of flags each kind of item has a stretch for its pictures, colour by
/// colour, with as much room again behind it, and then one for its epic pictures.
/// </summary>
public sealed class ItemAlbum : AAlbum
{
    private const int Colors = 5;
    private const int FirstEpicPicture = 50;
    private const int EpicPictures = 19;
    private const int EpicRoom = 40;

    private readonly List<(int Index, ItemIdentifier Item)> _entries = [];
    private readonly List<Page> _pages = [];

    public ItemAlbum(int index, Class owner, params (ItemType Type, int Pictures)[] kinds)
    {
        foreach (var (type, pictures) in kinds)
        {
            bool isColored = type != ItemType.Talisman;
            int colors = isColored ? Colors : 1;
            Add(isColored ? PageType.NormalColor : PageType.Normal, index, pictures * colors,
                i => new ItemIdentifier(type, i / colors + 1, isColored ? i % colors + 1 : 0, owner));
            index += 2 * pictures * colors;
            Add(PageType.Epic, index, EpicPictures, i => new ItemIdentifier(type, FirstEpicPicture + i, isColored ? 1 : 0, owner));
            index += EpicRoom;
        }
    }

    public override int Items => _entries.Count;
    public IReadOnlyList<Page> Pages => _pages;
    /// <summary>Each item with its flag.</summary>
    public IReadOnlyList<(int Index, ItemIdentifier Item)> Entries => _entries;

    /// <summary>Counts what the flags name, and adds it to the items that were ever found.</summary>
    public void Read(bool[] flags, HashSet<ItemIdentifier> foundItems)
    {
        Found = 0;
        foreach (var (index, item) in _entries)
        {
            if (!IsSet(flags, index)) continue;
            foundItems.Add(item);
            Found++;
        }
    }

    private void Add(PageType type, int start, int count, Func<int, ItemIdentifier> item)
    {
        var entries = Enumerable.Range(0, count).Select(i => (Index: start + i, Item: item(i))).Where(entry => IsPainted(entry.Item)).ToList();
        _entries.AddRange(entries);
        _pages.AddRange(Page.Lay(type, type == PageType.NormalColor ? 2 * Colors : 2, entries.Select(entry => entry.Item)));
    }

    // The epic clothes leave out two numbers.
    private static bool IsPainted(ItemIdentifier item) => item.Type is < ItemType.Armor or > ItemType.Belt || item.Index is not (59 or 60);
}
