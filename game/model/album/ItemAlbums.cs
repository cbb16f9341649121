namespace VantorGames.HarnockAndZindle.AlbumModel;

public sealed class GeneralItemAlbum() : AEquipmentAlbum(800, Class.Warrior, (ItemType.Necklace, 21), (ItemType.Ring, 16), (ItemType.Talisman, 37));
public sealed class WarriorAlbum() : AEquipmentAlbum(1364, Class.Warrior, [(ItemType.Weapon, 30), (ItemType.Shield, 10), .. Clothes]);
public sealed class MageAlbum() : AEquipmentAlbum(2544, Class.Mage, [(ItemType.Weapon, 10), .. Clothes]);
public sealed class ScoutAlbum() : AEquipmentAlbum(3384, Class.Scout, [(ItemType.Weapon, 10), .. Clothes]);

/// <summary>
/// The equipment of a class, or the jewellery of all. In the row of flags each kind of item has a stretch for its pictures, colour by
/// colour, with as much room again behind it, and then one for its epic pictures.
/// </summary>
public abstract class AEquipmentAlbum : AItemAlbum
{
    private const int EpicRoom = 40;

    private protected static readonly (ItemType Type, int Pictures)[] Clothes =
        [(ItemType.Armor, 10), (ItemType.Shoes, 10), (ItemType.Gloves, 10), (ItemType.Helmet, 10), (ItemType.Belt, 10)];

    private readonly List<(int Index, ItemIdentifier Item)> _entries = [];

    protected AEquipmentAlbum(int startIndex, Class owner, params (ItemType Type, int Pictures)[] kinds)
    {
        int index = startIndex;
        foreach (var (type, pictures) in kinds)
        {
            bool isColored = type != ItemType.Talisman;
            int colors = isColored ? Page.Colors : 1;
            for (int i = 0; i < pictures * colors; i++)
                _entries.Add((index + i, new ItemIdentifier(type, i / colors + 1, isColored ? i % colors + 1 : 0, owner)));
            index += 2 * pictures * colors;
            for (int i = 0; i < ItemPictures.Epics; i++)
                _entries.Add((index + i, new ItemIdentifier(type, ItemPictures.FirstEpic + i, isColored ? 1 : 0, owner)));
            index += EpicRoom;
        }
        // The epic clothes leave out two numbers.
        _entries.RemoveAll(entry => entry.Item is { Type: >= ItemType.Armor and <= ItemType.Belt, Index: 59 or 60 });
    }

    public override IReadOnlyList<(int Index, ItemIdentifier Item)> Entries => _entries;
    public override int StartIndex => _entries[0].Index;
    public override int LastIndex => _entries[^1].Index + 1;

    protected override PageType KindOf(ItemIdentifier item) =>
        item.Index >= ItemPictures.FirstEpic ? PageType.Epic : item.Type == ItemType.Talisman ? PageType.Normal : PageType.NormalColor;

    protected override IEnumerable<Page> LayPages() =>
        from entry in _entries
        group entry.Item by (entry.Item.Type, Kind: KindOf(entry.Item)) into section
        from page in Page.Lay(section.Key.Kind, section)
        select page;
}
