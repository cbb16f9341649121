namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>The numbers of those who live nowhere but in one room of the legendary dungeon.</summary>
public static class DotMonsters
{
    public const int RisenKnight = 5000, RisenMiner = 5001, Mimic = 5149;
    public const int Lantern = 5301, Giant = 5302, Prototype = 5303, TV = 5304, Pigs = 5305, Face = 5306;

    /// <summary>0 for a room that has nobody of its own.</summary>
    public static int Of(DungeonStep room) => room switch
    {
        DungeonStep.Special_Lantern_Monster => Lantern,
        DungeonStep.Special_Balrog => Giant,
        DungeonStep.Special_Beta => Prototype,
        DungeonStep.Special_TV => TV,
        DungeonStep.Special_Pigs => Pigs,
        DungeonStep.Special_Karvossa => Face,
        _ => 0,
    };

    /// <summary>0 for what has nobody in it.</summary>
    public static int Of(ContainerType container) => container switch
    {
        ContainerType.Corpse1 => RisenKnight,
        ContainerType.Corpse2 => RisenMiner,
        ContainerType.Mimic => Mimic,
        _ => 0,
    };

    /// <summary>The masters of the four floors: those of the usual dungeon, or of the absurd one.</summary>
    public static int[] Bosses(IADungeonType theme, bool isUltimate) => theme switch
    {
        IADungeonType.Gloria => isUltimate ? [5214, 5215, 5216, 5217] : [5141, 5143, 5145, 5147],
        IADungeonType.Wizard => isUltimate ? [5226, 5227, 5228, 5229] : [5159, 5160, 5172, 5168],
        IADungeonType.Birthday => isUltimate ? [5236, 5237, 5238, 5239] : [5197, 5198, 5199, 5200],
        _ => isUltimate ? [5142, 5144, 5146, 5148] : [5045, 5072, 5044, 5073],
    };
}
