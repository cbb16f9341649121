namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>A collection of items. Each has a flag of its own in the row that the server sends.</summary>
public abstract class AItemAlbum : AAlbum
{
    public override int Items => Entries.Count;
    /// <summary>Each item with its flag, in the order of the book.</summary>
    public abstract IReadOnlyList<(int Index, ItemIdentifier Item)> Entries { get; }
    public abstract int StartIndex { get; }
    /// <summary>No flag behind it is used.</summary>
    public abstract int LastIndex { get; }
    public IReadOnlyList<Page> Pages { get => field ??= [.. LayPages()]; private set; }

    /// <summary>The item of a flag; one without a type where the flag stands for none.</summary>
    public ItemIdentifier GetItem(int foundIndex) => Entries.FirstOrDefault(entry => entry.Index == foundIndex).Item;

    public bool IndexIsUsed(int index) => !GetItem(index).IsInvalid;
    public bool IsEpic(int foundIndex) => KindOf(foundIndex) == PageType.Epic;
    public bool IsLegendary(int foundIndex) => KindOf(foundIndex) == PageType.Legendary;
    public bool HasColors(int foundIndex) => KindOf(foundIndex) == PageType.NormalColor;

    /// <summary>Lays the pages out and counts what the flags name.</summary>
    public void GeneratePages(bool[] foundItems)
    {
        Pages = [.. LayPages()];
        Found = GetFoundItems(foundItems).Count();
    }

    internal IEnumerable<ItemIdentifier> GetFoundItems(bool[] flags) => from entry in Entries where IsSet(flags, entry.Index) select entry.Item;

    /// <summary>The kind of page that shows an item.</summary>
    protected abstract PageType KindOf(ItemIdentifier item);

    protected abstract IEnumerable<Page> LayPages();

    private PageType KindOf(int index) => GetItem(index) is { IsInvalid: false } item ? KindOf(item) : PageType.None;
}
