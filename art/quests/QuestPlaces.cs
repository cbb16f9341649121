/*
 * Builds the table that gives a job number its place, as a pair of a tuned Land and the method
 * that paints it. Of wraps the number into the table and returns a Setting whose callback carries
 * both parts of the pair, so a place is painted when that callback runs and not before. Static
 * fields initialise from top to bottom, so the base lands must stay above All, which copies them.
 */
using static VantorGames.Art.Quests.Skyline;
using static VantorGames.Art.Quests.Undergrowth;

namespace VantorGames.Art.Quests;

/// <summary>Where jobs lead: 21 places, each with a stage in front on which people can stand and fight.</summary>
internal static partial class QuestPlaces
{
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Braces set further properties after the constructor; Green and Dawn have none, so they keep
    /// the Ambient, Light and Leaf that Land gives itself. A colour changed here shows in the rows
    /// of All that start from that base and don't override it.
    /// </summary>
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

    /// <summary>
    /// The position is the job number less one, so a row inserted in the middle moves the later
    /// places to other numbers. An override stays in its row: StoneCircle takes a morning sky but
    /// keeps Dusk's ambient and leaf colours.
    /// </summary>
    private static readonly (Land Land, Action<Ink, LightMap, Land> Paint)[] All =
    [
        (Green with { Skyline = Downs, Undergrowth = Flowers }, Mill),
        (Dark with { Skyline = Forest }, DeepWood),
        (Dawn with { Near = Palette.Hex(0x94946C), Path = Palette.Hex(0xBCAC98) }, Pass),
        (Mist with { Skyline = Plain, Undergrowth = Reeds, Path = Palette.Hex(0xA88858) }, Swamp),
        (Green, Coast),
        (Sand with { Skyline = Mesas }, Desert),
        (Frost with { Skyline = Needles }, IceCave),
        (Dark with { Skyline = Downs, Undergrowth = Thorns, Path = Palette.Hex(0x787470) }, Graveyard),
        (Dusk with { Skyline = Sea, Path = Palette.Hex(0xA08C78) }, Ruin),
        (Dawn with { Skyline = Downs, Undergrowth = Flowers, Path = Palette.Hex(0xBCA488) }, Village),
        (Dusk with { Skyline = Mesas, Near = Palette.Hex(0x8C7060), Path = Palette.Hex(0xA88C78) }, Mine),
        (Green with { Skyline = Forest, Near = Palette.Hex(0x749852), Path = Palette.Hex(0xA8A27C) }, Waterfall),
        (Dusk with { Skyline = Plain, Undergrowth = Corn, Near = Palette.Hex(0x8C7C48) }, Fields),
        (Dusk with { Skyline = Needles, Near = Palette.Hex(0x54444A), Far = Palette.Hex(0x7A5E6A), Path = Palette.Hex(0x806860) }, Volcano),
        (Dawn with { Skyline = Forest, Undergrowth = Toadstools, Near = Palette.Hex(0x62906C), Path = Palette.Hex(0xB89C88) }, MushroomWood),
        (Dawn, Harbour),
        (Green with { Skyline = Downs, Undergrowth = Reeds }, TrollBridge),
        (Mist with { Skyline = Mesas, Undergrowth = Thorns, Near = Palette.Hex(0x787050) }, Battlefield),
        (Frost, Hermit),
        (Dusk with { Skyline = Sea, Undergrowth = Flowers, Sky = Sky.Morning }, StoneCircle),
        (Green with { Skyline = Forest, Near = Palette.Hex(0x9C9448), Path = Palette.Hex(0xC89C68) }, TreeTown)
    ];

    public static int Count => All.Length;

    /// <summary>Numbers count from 1; higher ones begin anew.</summary>
    public static Setting Of(int number)
    {
        // Number 21 gives index 20, TreeTown, and 22 begins again at Mill. Max lifts 0 and
        // negative numbers to 1, since a negative remainder would be an invalid index.
        var (land, paint) = All[(Math.Max(1, number) - 1) % All.Length];
        // The number goes in unwrapped, so 1 passes 41 and 22 passes 62 though both lead to Mill.
        return new(number + 40, land.Ambient, (ink, light) => paint(ink, light, land));
    }
}
