using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

/// <summary>Where jobs lead: 21 places, each with a stage in front on which people can stand and fight.</summary>
internal static partial class QuestPlaces
{
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    private static readonly Land Green = new(Sky.Noon, Palette.Hex(0xA9BCAC), Palette.Hex(0x8FA350), Palette.Hex(0xD9BE88)),
        Dawn = new(Sky.Morning, Palette.Hex(0xC4AEA4), Palette.Hex(0x9AA250), Palette.Hex(0xE0C08A)),
        Dusk = new(Sky.Evening, Palette.Hex(0x8E7A9E), Palette.Hex(0x6E7A4C), Palette.Hex(0xC49A78))
        {
            Ambient = Palette.Hex(0x766C7C), Leaf = Palette.Hex(0x56704A)
        },
        Dark = new(Sky.Night, Palette.Hex(0x5E6A94), Palette.Hex(0x5A6A58), Palette.Hex(0x9A9088))
        {
            Ambient = Palette.Hex(0x5C5C8E), Light = Palette.Hex(0x7C84B4), Leaf = Palette.Hex(0x4E6A58)
        },
        Frost = new(Sky.Winter, Palette.Hex(0x9CB0CE), Palette.Hex(0xDAE2EE), Palette.Hex(0xB8C8E0))
        {
            Ambient = Palette.Hex(0x7C8088), Light = Palette.Hex(0xA0A09C), Leaf = Palette.Hex(0x6A8A80), Snow = true
        },
        Sand = new(Sky.Noon, Palette.Hex(0xDCC4A0), Palette.Hex(0xE0BC7C), Palette.Hex(0xEBCF96)) { Leaf = Palette.Hex(0x7C9A4A) },
        Mist = new(Sky.Storm, Palette.Hex(0x8A9490), Palette.Hex(0x6A7650), Palette.Hex(0x9A8C6C))
        {
            Ambient = Palette.Hex(0x7A7C7C), Light = Palette.Hex(0x8C8C7C), Leaf = Palette.Hex(0x5C6E4A)
        };

    private static readonly (Land Land, Action<Ink, LightMap, Land> Paint)[] All =
    [
        (Green, Mill), (Dark, DeepWood), (Dawn, Pass), (Mist, Swamp), (Green, Coast), (Sand, Desert), (Frost, IceCave), (Dark, Graveyard),
        (Dusk, Ruin), (Dawn, Village), (Dusk, Mine),
        (Green, Waterfall), (Dusk, Fields),
        (Dusk with { Near = Palette.Hex(0x6A5650), Far = Palette.Hex(0x7A5E6A), Path = Palette.Hex(0x8E7468) }, Volcano), (Dawn, MushroomWood),
        (Dawn, Harbour), (Green, TrollBridge),
        (Mist, Battlefield), (Frost, Hermit), (Dusk, StoneCircle), (Green, TreeTown)
    ];

    public static int Count => All.Length;

    /// <summary>Numbers count from 1; higher ones begin anew.</summary>
    public static SKImage Render(int number)
    {
        var (land, paint) = All[(Math.Max(1, number) - 1) % All.Length];
        return Studio.Background(2560, 1440, number + 40, land.Ambient, (ink, light) => paint(ink, light, land));
    }
}
