/*
 * Converts between a dungeon and the number of its key. The two methods mirror each other, so an
 * offset or exception changed in one has to change in the other.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

public static partial class DungeonHelper
{
    /// <summary>
    /// Shadow keys are numbered from here up by dungeon value: 3 becomes 54, and 54 goes back to 3.
    /// </summary>
    private const int FirstShadowKey = 51;

    /// <summary>The picture of the key that opens a dungeon.</summary>
    public static int DungeonTypeToKeyIndex(DungeonType type, bool isShadow) => type switch
    {
        _ when isShadow => (int)type + FirstShadowKey,
        DungeonType.CircusOfTerror => 14,
        DungeonType.Easteros => 11,
        < DungeonType.Greek => (int)type + 1,
        < DungeonType.Academy_B => (int)type + 3,
        _ => (int)type + 16,
    };

    /// <summary>The dungeon of a key, whatever its world.</summary>
    public static DungeonType KeyIndexToDungeonType(int index) => index switch
    {
        20 or 21 => DungeonType.None,
        11 => DungeonType.Easteros,
        14 => DungeonType.CircusOfTerror,
        <= 19 => (DungeonType)(index - 1),
        <= 29 => (DungeonType)(index - 3),
        < FirstShadowKey => (DungeonType)(index - 16),
        _ => (DungeonType)(index - FirstShadowKey),
    };
}
