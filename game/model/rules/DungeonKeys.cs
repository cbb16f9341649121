using static VantorGames.HarnockAndZindle.DungeonModel.DungeonType;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Where the key of a dungeon turns up.</summary>
public enum KeyPlace { Earned, Quest, QuestOrMagicShop, QuestOrWeaponShop, GemMine }

/// <summary>What a hero has to do for a key: reach a level, or beat so many foes in each of these dungeons of the same world.</summary>
public readonly record struct KeyTask(int Level, DungeonType First = None, DungeonType Last = None, int Foes = 0)
{
    public bool IsDone(long level, Func<DungeonType, long> beaten)
    {
        if (level < Level) return false;
        for (var dungeon = First; dungeon != None && dungeon <= Last; dungeon++)
            if (beaten(dungeon) < Foes) return false;
        return true;
    }
}

/// <summary>What brings the keys of the classic dungeons. Those of the shadow world turn up once the tower stands open.</summary>
public static class DungeonKeys
{
    /// <summary>In each dungeon on a map.</summary>
    public const int Foes = 10;
    /// <summary>In place of the foes beaten.</summary>
    public const int Closed = -1;
    private const int Half = 5;

    /// <summary>Nothing for the dungeons that open with a whole part of the game.</summary>
    public static KeyPlace? PlaceOf(DungeonType type, bool isShadow) => type switch
    {
        DesecratedCatacombs or DungeonType.Tower or SinglePortal or None => null,
        Academy or >= Easteros_B and <= _13thFloor_B => KeyPlace.Earned,
        _ when isShadow => KeyPlace.GemMine,
        Ring or Easteros or >= Nordic and <= GiantMonsters => KeyPlace.GemMine,
        ToxicTree => KeyPlace.QuestOrMagicShop,
        PyramidsOfMadness => KeyPlace.QuestOrWeaponShop,
        < PyramidsOfMadness => KeyPlace.Quest,
        _ => KeyPlace.Earned,
    };

    public static KeyTask? TaskFor(DungeonType type, bool isShadow) => isShadow ? InShadow(type) : InLight(type);

    private static KeyTask? InLight(DungeonType type) => type switch
    {
        DesecratedCatacombs => new(OpensAt.Dungeons),
        MinesOfGloria => new(20),
        RuinsOfGnark => new(30),
        CutthroatGrotto => new(40),
        EmeraldScaleAltar => new(50),
        ToxicTree => new(70),
        MagmaStream => new(80),
        FrostBloodTemple => new(95),
        PyramidsOfMadness => new(110),
        BlackSkullFortress => Clear(DesecratedCatacombs, PyramidsOfMadness),
        CircusOfTerror => Clear(BlackSkullFortress),
        Hell or Easteros => Clear(CircusOfTerror),
        _13thFloor => Clear(Hell),
        DungeonType.Tower => Clear(DesecratedCatacombs, PyramidsOfMadness) with { Level = OpensAt.Tower },
        Academy or Greek => new(200),
        Ring => Reach(CircusOfTerror),
        Nordic => new(180),
        Birthday => new(270),
        Dragons => new(210),
        Horror => new(240),
        Superheroes => new(280),
        Anime => new(340),
        GiantMonsters => new(480),
        >= Easteros_B and <= _13thFloor_B => Clear(type.MapToAVariantsOnly()),
        _ => null,
    };

    private static KeyTask? InShadow(DungeonType type) => type switch
    {
        DesecratedCatacombs => new(OpensAt.ShadowWorld),
        >= MinesOfGloria and <= Easteros => Reach(type - 1),
        Twister => new(OpensAt.Whirlwind),
        YTDungeon => new(OpensAt.Stage),
        Academy or Birthday or Horror => new(350),
        Ring => Reach(Hell),
        Nordic => new(280),
        Greek => new(300),
        Dragons => new(320),
        Superheroes => new(370),
        Anime => new(500),
        GiantMonsters => new(600),
        >= Easteros_B and <= _13thFloor_B => Clear(type.MapToAVariantsOnly()),
        _ => null,
    };

    private static KeyTask Reach(DungeonType dungeon) => new(0, dungeon, dungeon, Half);
    private static KeyTask Clear(DungeonType dungeon) => Clear(dungeon, dungeon);
    private static KeyTask Clear(DungeonType first, DungeonType last) => new(0, first, last, Foes);
}
