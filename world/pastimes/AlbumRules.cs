using System.Buffers.Text;
using System.Numerics;
using System.Runtime.InteropServices;
using VantorGames.HarnockAndZindle.Network.Responses;

namespace VantorGames.World.Features;

/// <summary>The album of all monsters that a hero has met and all things that he has owned.</summary>
internal static class AlbumRules
{
    // In numbers of 64 entries.
    private const int Size = 66;
    private const int LegendarySize = 6;
    private const int Bits = 64;

    // The same book as the players', to know where everything stands in it.
    private static readonly Album Book = new GameModel().Album;
    private static readonly Dictionary<ItemIdentifier, int> Items =
        new AItemAlbum[] { Book.GeneralItemAlbum, Book.WarriorAlbum, Book.MageAlbum, Book.ScoutAlbum }.SelectMany(album => album.Entries)
            .ToDictionary(entry => entry.Item, entry => entry.Index);
    private static readonly Dictionary<(ItemType, Class, bool IsEpic), long[]> Looks =
        Items.Keys.GroupBy(item => (item.Type, item.Class, item.Index >= ItemPictures.FirstEpic))
            .ToDictionary(kind => kind.Key, kind => kind.Select(item => item.Index).Distinct().ToArray());
    private static readonly Dictionary<int, int> Monsters =
        Book.MonsterAlbum.Pages.SelectMany(page => page.Monsters.Select((monster, i) => (monster, Index: page.Index + i)))
            .Where(entry => entry.monster != MonsterPage.Nobody).ToDictionary(entry => entry.monster, entry => entry.Index);

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerPollScrapbook"] = call =>
        {
            call.Say("scrapbook.s", Write(GetFlags(call.Hero), highestFirst: true));
            call.Say("legendaries.s", Write(GetLegendaries(call.Hero), highestFirst: false));
        },
    };

    /// <summary>How many there are to find, without the legendary items.</summary>
    public static int Entries => Book.AlbumItems;

    /// <summary>All pictures that the book has for a kind of thing.</summary>
    /// <param name="maker">The warrior, for what fits everybody.</param>
    public static long[] GetLooks(ItemType type, Class maker, bool isEpic) => Looks[(type, maker, isEpic)];

    public static long CountLegendaries(Hero hero) => GetLegendaries(hero).Sum(static flags => BitOperations.PopCount((ulong)flags));

    /// <summary>The client needs these outside the album too: whoever has one gets no more hints in the legendary dungeon.</summary>
    public static string? ReportLegendaries(Hero hero) =>
        CountLegendaries(hero) == 0 ? null : $"legendaries.s:{Write(GetLegendaries(hero), highestFirst: false)}";

    public static void Open(Hero hero) =>
        hero.Scrapbook = AlbumCounts.Write(GetFlags(hero).Sum(static flags => BitOperations.PopCount((ulong)flags)));

    /// <summary>Somebody has been around: every third thing and the monsters that live nearby are in his book.</summary>
    public static void Discover(Hero hero, int things, int monsters)
    {
        foreach (int entry in Items.Values.Where(entry => entry % 3 == 0).Take(things)) Note(hero, entry);
        foreach (int entry in Monsters.Values.Take(monsters)) Note(hero, entry);
    }

    public static void Note(Hero hero, Slot slot)
    {
        var item = slot.ToItem();
        if (item.IsLegendary) Set(GetLegendaries(hero), LegendaryAlbum.GetIndex(item.Identifier));
        else if (Items.TryGetValue(item.Identifier, out int entry)) Note(hero, entry);
    }

    public static bool Knows(Hero hero, ItemIdentifier item) => new Item(item).IsLegendary
        ? item.Index < ItemPictures.FirstLegendary + LegendaryAlbum.PicturesOfType && Has(GetLegendaries(hero), LegendaryAlbum.GetIndex(item))
        : Items.TryGetValue(item, out int entry) && Has(GetFlags(hero), entry);

    public static void NoteMonster(Hero hero, long monster)
    {
        if (Monsters.TryGetValue((int)monster, out int entry)) Note(hero, entry);
    }

    /// <summary>One of those in his album, or 0.</summary>
    public static int FindMonster(Hero hero, Random chance)
    {
        int[] known = [.. Monsters.Where(monster => Has(GetFlags(hero), monster.Value)).Select(monster => monster.Key)];
        return known.Length > 0 ? known[chance.Next(known.Length)] : 0;
    }

    private static long[] GetFlags(Hero hero) => hero.Row("scrapbook", Size);
    private static long[] GetLegendaries(Hero hero) => hero.Row("legendaries", LegendarySize);

    private static void Note(Hero hero, int entry)
    {
        if (Set(GetFlags(hero), entry) && hero.HasAlbum) hero.Scrapbook++;
    }

    private static bool Has(long[] flags, int entry) => (flags[entry / Bits] >> entry % Bits & 1) > 0;

    /// <summary>Tells whether it is new.</summary>
    private static bool Set(long[] flags, int entry)
    {
        if (Has(flags, entry)) return false;
        flags[entry / Bits] |= 1L << entry % Bits;
        return true;
    }

    /// <summary>The two books disagree on where a byte begins.</summary>
    private static string Write(long[] flags, bool highestFirst)
    {
        byte[] bytes = MemoryMarshal.AsBytes(flags.AsSpan()).ToArray();
        if (highestFirst)
            foreach (ref byte eight in bytes.AsSpan())
                // Turns the byte around.
                eight = (byte)((eight * 0x0202020202UL & 0x010884422010UL) % 1023);
        return Base64Url.EncodeToString(bytes);
    }
}
