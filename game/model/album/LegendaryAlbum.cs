namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>Legendary items, picture by picture: the weapons of all classes, and what the own class wears.</summary>
public sealed class LegendaryAlbum(GameModel root) : AItemAlbum
{
    public const int PicturesOfType = 16;

    private const int Classes = 3;

    // Each event has two pictures, four apart, which the book shows together.
    private static readonly int[] Pictures = [0, 4, 1, 5, 2, 6, 3, 7];

    private readonly List<(int Index, ItemIdentifier Item)> _entries = [];
    private Class _wearer;

    public override int StartIndex => 0;
    public override int LastIndex => 383;

    public override IReadOnlyList<(int Index, ItemIdentifier Item)> Entries
    {
        get
        {
            var wearer = ClassValues.Get(root.Players.Own.Character.Class).ArmorClass;
            if (_wearer != wearer) ListItems(wearer);
            return _entries;
        }
    }

    /// <summary>
    /// The flag of a legendary item. The weapons and clothes have a stretch for each class, the jewellery behind them one for all.
    /// </summary>
    public static int GetIndex(ItemIdentifier item)
    {
        int stretch = item.Type < ItemType.Necklace
            ? Classes * (item.Type - ItemType.Weapon) + (item.Class - Class.Warrior)
            : Classes * (ItemType.Necklace - ItemType.Weapon) + (item.Type - ItemType.Necklace);
        return stretch * PicturesOfType + (int)item.Index - ItemPictures.FirstLegendary;
    }

    protected override PageType KindOf(ItemIdentifier item) => PageType.Legendary;

    protected override IEnumerable<Page> LayPages() => Page.Lay(PageType.Legendary, Entries.Select(entry => entry.Item));

    private void ListItems(Class wearer)
    {
        _wearer = wearer;
        _entries.Clear();
        foreach (int picture in Pictures)
        {
            for (var owner = Class.Warrior; owner <= Class.Scout; owner++) Add(ItemType.Weapon, owner, picture);
            Add(ItemType.Shield, Class.Warrior, picture);
            for (var type = ItemType.Armor; type <= ItemType.Belt; type++) Add(type, wearer, picture);
            for (var type = ItemType.Necklace; type <= ItemType.Talisman; type++) Add(type, Class.Warrior, picture);
        }
    }

    private void Add(ItemType type, Class owner, int picture)
    {
        var item = new ItemIdentifier(type, ItemPictures.FirstLegendary + picture, 1, owner);
        _entries.Add((GetIndex(item), item));
    }
}
