/*
 * Gives a setting by its number from a fixed table of lazy entries: a setting is built when Of
 * first asks for it, and the same instance is handed out from then on.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>The thirty dungeons of the two worlds, in the order of their numbers.</summary>
internal static partial class Dungeons
{
    private static readonly SKColor Torchlight = Palette.Hex(0xD08848), Ghostly = Palette.Hex(0x78B8A0), Cold = Palette.Hex(0x88A8D0),
        Hot = Palette.Hex(0xE06A38);

    private static readonly Lazy<Setting>[] All =
    [
        new(Catacombs), new(Mines), new(Ruins), new(Grotto), new(SnakeAltar), new(ToxicTree), new(Magma), new(FrostTemple), new(Pyramid),
        new(SkullFortress), new(Circus), new(Hell), new(Office), new(IcyThrone), new(Whirlwind),
        new(Academy), new(RingRoad), new(Stage), new(Longhouse), new(Acropolis), new(BirthdayRoom), new(Hoards), new(Mansion), new(Rooftops),
        new(Dojo), new(GiantTown), new(ThroneByDay), new(Laboratory), new(RingTower), new(Cellar)
    ];

    public static int Count => All.Length;
    /// <summary>
    /// A number outside the table wraps round. The second remainder serves negative numbers, whose
    /// first remainder is negative too: -1 stays -1, then becomes 29, the last of the thirty.
    /// </summary>
    public static Setting Of(int number) => All[((number % All.Length) + All.Length) % All.Length].Value;
}
