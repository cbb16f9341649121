/*
 * Tests the album, in which one row of flags says which monsters and items were found and a second
 * row does so for legendary items. The tests build rows with Flags, assign them to FoundThings or
 * FoundLegendaries, and read back pages, counts and single items. They fix the place of each flag,
 * the layout of the pages, the counting of new finds and the behaviour on rows of any length.
 */
using CsCheck;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class AlbumTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Album Album => _world.Model.Album;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Pages are counted from 0, so a left page has an even index. Amulets with colours end on page
    /// 10, page 11 is an empty filler, and epic amulets start on page 12. They end on page 21, so
    /// rings begin on 22 without a filler.
    /// </summary>
    [Fact]
    public void Every_collection_begins_its_kinds_on_a_left_page()
    {
        _world.Model.Players.Own.Character.Class = Class.Scout;
        Assert.Equal((312, 70, 122, 96, 96), (Album.MonsterAlbum.Pages.Count, Album.GeneralItemAlbum.Pages.Count,
            Album.WarriorAlbum.Pages.Count, Album.MageAlbum.Pages.Count, Album.ScoutAlbum.Pages.Count));
        Assert.Equal(2283, Album.AlbumItems);
        Assert.Equal(16, Album.LegendaryAlbum.Pages.Count);
        // LastIndex is one past the last flag of a collection: the last talisman is flag 1342 and
        // the last belt of the scout 4202.
        Assert.Equal((1343, 2523, 3363, 4203),
            (Album.GeneralItemAlbum.LastIndex, Album.WarriorAlbum.LastIndex, Album.MageAlbum.LastIndex, Album.ScoutAlbum.LastIndex));

        var jewellery = Album.GeneralItemAlbum.Pages;
        Assert.Equal((PageType.NormalColor, 5), (jewellery[10].PageType, jewellery[10].Items.Count));
        Assert.Equal(PageType.None, jewellery[11].PageType);
        Assert.Equal((PageType.Epic, 1), (jewellery[21].PageType, jewellery[21].Items.Count));
        Assert.Equal(ItemType.Ring, jewellery[22].Items[0].Type);
    }

    /// <summary>
    /// Items with colours take five flags for each picture, starting at 800 for amulets. Flag 805
    /// is therefore picture 2 in colour 1, after the five colours of picture 1. Epic items take one
    /// flag each, as armor 58 and 61 show with flags 1952 and 1955.
    /// </summary>
    [Theory]
    [InlineData(805, ItemType.Necklace, 2, 1, Class.Warrior)]
    [InlineData(1250, ItemType.Talisman, 1, 0, Class.Warrior)]
    [InlineData(1342, ItemType.Talisman, 68, 0, Class.Warrior)]
    [InlineData(1952, ItemType.Armor, 58, 1, Class.Warrior)]
    [InlineData(1955, ItemType.Armor, 61, 1, Class.Warrior)]
    [InlineData(2548, ItemType.Weapon, 1, 5, Class.Mage)]
    [InlineData(4202, ItemType.Belt, 68, 1, Class.Scout)]
    public void A_flag_stands_for_an_item(int flag, ItemType type, int picture, int color, Class owner)
    {
        var item = new ItemIdentifier(type, picture, color, owner);
        Album.FoundThings = Flags(4224);
        // Asking before the flag is set proves that this flag, and nothing else, makes the item
        // count as found.
        Assert.False(Album.HasFoundItem(item));
        Album.FoundThings = Flags(4224, flag);
        Assert.True(Album.HasFoundItem(item));
        Assert.Equal(1, Album.AlbumCount);
    }

    /// <summary>
    /// A page with colours holds two pictures of five flags, one for each half. Flags 800 to 804
    /// are the top of page 0 and 805 to 809 its bottom. Picture 21 has flags 900 to 904 and fills
    /// only the top of page 10.
    /// </summary>
    [Theory]
    [InlineData(804, 0, true, false)]
    [InlineData(805, 0, false, true)]
    [InlineData(904, 10, true, false)] // the last amulet has its page to itself
    [InlineData(1011, 12, false, true)]
    public void A_half_of_a_page_shows_once_one_of_its_items_is_found(int flag, int page, bool top, bool bottom)
    {
        Album.FoundThings = Flags(4224, flag);
        var shown = Album.GeneralItemAlbum.Pages[page];
        Assert.Equal((top, bottom), (shown.TopVisible, shown.BottomVisible));
        // GetItem turns the flag back into an item, which has to be on the page that the flag made
        // visible.
        Assert.Contains(Album.GeneralItemAlbum.GetItem(flag), shown.Items);
        Assert.Equal((shown.IsEpic, shown.HasColors), (Album.GeneralItemAlbum.IsEpic(flag), Album.GeneralItemAlbum.HasColors(flag)));
    }

    /// <summary>
    /// No single offset leads from flag to monster. The difference is 1 for flag 100, 868 for flag
    /// 262 and 711 for flags 619 and 629, so the ranges have to be mapped one by one.
    /// </summary>
    [Theory]
    [InlineData(100, 101)]
    [InlineData(262, 1130)]
    [InlineData(619, 1330)]
    [InlineData(629, 1340)]
    [InlineData(699, 1100)]
    [InlineData(749, 1200)]
    [InlineData(769, 1320)]
    [InlineData(779, 1400)]
    public void A_flag_stands_for_a_monster(int flag, int monster)
    {
        Album.FoundThings = Flags(4224, flag);
        // Single also fails when the flag shows no page or more than one. A page has its top
        // monster at 0 and its bottom one at 1.
        var page = Album.MonsterAlbum.Pages.Single(page => page.TopVisible || page.BottomVisible);
        Assert.Equal(monster, page.Monsters[page.TopVisible ? 0 : 1]);
    }

    /// <summary>
    /// The class of the player decides which legendary items count. Flag 96, armor of the warrior,
    /// counts for a berserker but not for a mage, whose own armor with the same picture has flag
    /// 112. A berserker may also count a weapon whose owner is the scout.
    /// </summary>
    [Theory]
    [InlineData(Class.Mage, 96, ItemType.Armor, 100, Class.Warrior, false)]
    [InlineData(Class.Mage, 112, ItemType.Armor, 100, Class.Mage, true)]
    [InlineData(Class.Berserker, 96, ItemType.Armor, 100, Class.Warrior, true)]
    [InlineData(Class.Berserker, 33, ItemType.Weapon, 101, Class.Scout, true)]
    [InlineData(Class.Bard, 373, ItemType.Talisman, 105, Class.Warrior, true)]
    public void Legendary_clothes_count_for_their_wearer(Class own, int flag, ItemType type, int picture, Class owner, bool counts)
    {
        _world.Model.Players.Own.Character.Class = own;
        Album.FoundLegendaries = Flags(384, flag);
        Assert.Equal(counts, Album.HasFoundItem(new ItemIdentifier(type, picture, 1, owner)));
        Assert.Equal(counts ? 1 : 0, Album.LegendaryAlbum.Found);
    }

    [Fact]
    public void Only_what_comes_after_the_first_report_is_new()
    {
        // After a reset the next row is only the starting point, so the two items in it are not
        // new.
        Album.ResetFoundNewItems();
        Album.FoundThings = Flags(4224, 805, 806);
        Assert.Equal(0, Album.FoundNewItems);
        // Two more flags are set, 807 and 0, yet the count rises by one, and the same row given
        // again adds nothing.
        Album.FoundThings = Flags(4224, 805, 806, 807, 0);
        Album.FoundThings = Flags(4224, 805, 806, 807, 0);
        Assert.Equal(1, Album.FoundNewItems);

        Assert.False(Album.NeedsUpdate);
        // An album that was just reported is fresh; after 16 seconds it has to ask for an update.
        _world.Pass(seconds: 16);
        Assert.True(Album.NeedsUpdate);
        Album.FoundThings = Flags(4224, 805);
        Album.ResetModel();
        Assert.Equal((true, 0, 0), (Album.NeedsUpdate, Album.AlbumCount, Album.FoundNewItems));
        Assert.False(Album.HasFoundItem(new ItemIdentifier(ItemType.Necklace, 2, 1, Class.Warrior)));
        // A key counts as found even in an empty album, unlike the necklace above.
        Assert.True(Album.HasFoundItem(new ItemIdentifier(ItemType.Key, 2)));
    }

    /// <summary>
    /// Rows may be shorter or longer than the flags the album knows, and none may throw. The count
    /// can stay below the number of set flags, but never exceeds it or AlbumItems. One thread is
    /// used because all samples write to the same album.
    /// </summary>
    [Fact]
    public void Any_row_of_flags_can_be_read() => Gen.Bool.Array[0, 5000].Sample(flags =>
    {
        Album.FoundThings = flags;
        Album.FoundLegendaries = flags;
        Assert.InRange(Album.AlbumCount, 0, Math.Min(flags.Count(flag => flag), Album.AlbumItems));
    }, iter: 200, threads: 1);

    private static bool[] Flags(int count, params int[] set)
    {
        bool[] flags = new bool[count];
        foreach (int flag in set) flags[flag] = true;
        return flags;
    }
}
