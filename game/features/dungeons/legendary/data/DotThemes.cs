/*
 * Builds, for a dungeon theme, its scene settings and its list of ambient noises. InfoOf picks the
 * tints, the fire colours and the place of the middle torch, and hands them to Info, which adds
 * the torch places common to the themes and the list of bosses. NoisesOf joins six common noises
 * with those of the theme. Both build new objects at each call and hold no state.
 */
using System.Numerics;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonAmbientSoundType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The colours, fires and noises of the four themes. The places are those of the paintings.</summary>
internal static class DotThemes
{
    /// <summary>
    /// Flame repeats one place this many times, so the five entries of a torch array are alike.
    /// Flame(1391, 695, 0.66f) asks for y 734.6, width 158.4 and height 198.
    /// </summary>
    private const int TorchLayouts = 5;
    private const string Misc = "sounds/dot/misc/";

    private static readonly (float, float) Fire = (0, 1), Pink = (-0.17f, 0.8f), Red = (-0.05f, 1.1f), Green = (0.3f, 0.85f), Blue = (0.48f, 0.9f),
        Violet = (-0.3f, 0.85f);

    /// <summary>
    /// A theme without a case of its own takes the last one, so no value of the enum makes this
    /// throw.
    /// </summary>
    public static DotInfo InfoOf(IADungeonType theme) => theme switch
    {
        IADungeonType.Gloria =>
            Info(theme, [0xFFF2E2, 0xDCF0F0, 0xF0E4F4, 0xFFDCD0, 0xFFDCD0], [Fire, Green, Fire, Red], Flame(1391, 695, 0.66f)),
        IADungeonType.Wizard =>
            Info(theme, [0xF6E8FA, 0xFFF0DC, 0xE2F6DC, 0xE0E6FF, 0xE0E6FF], [Violet, Fire, Green, Blue], Flame(1280, 826, 0.62f)),
        IADungeonType.Birthday =>
            Info(theme, [0xF8E8E8, 0xF0E0FF, 0xFFF4E0, 0xFFECF0, 0xF0E0D8], [Fire, Pink, Fire, Fire], Flame(1280, 730, 0.5f)),
        _ => Info(theme, [0xFFF0DC, 0xF0E0F0, 0xFFECCC, 0xFFDCC8, 0xFFDCC8], [Fire, Pink, Fire, Red], Flame(1400, 540, 0.6f)),
    };

    /// <summary>
    /// The rate ranges must neither overlap nor leave gaps: the common noises cover 0 to 79 and the
    /// extra ones 80 to 100. Other themes add nothing, which leaves 80 to 100 without a noise.
    /// </summary>
    public static DotAmbientSoundInfo NoisesOf(IADungeonType theme) => new(
    [
        Noise(Drip, Misc + "drip_", 5, 0, 19), Noise(Knock, Misc + "knock_", 5, 20, 34), Noise(Rustle, Misc + "rustle_", 5, 35, 49),
        Noise(Bat, Misc + "bat_", 5, 50, 61), Noise(Scratch, Misc + "scratch_", 3, 62, 71), Noise(Creak, Misc + "creaking_", 1, 72, 79),
        .. theme switch
        {
            IADungeonType.Gloria => (DotAmbientSound[])
            [
                Noise(Gloria_Bells, "sounds/dot/misc_gloria/bells_", 2, 80, 93), Noise(Gloria_Hohoho, "sounds/dot/misc_gloria/hohoho_", 1, 94, 100)
            ],
            IADungeonType.Wizard =>
            [
                Noise(Wizard_Bells, "sounds/dot/misc_wizard/bells_", 1, 80, 87), Noise(Wizard_Egg, "sounds/dot/misc_wizard/egg_", 1, 88, 93),
                Noise(Wizard_Bunny, "sounds/dot/misc_wizard/bunny_", 1, 94, 100)
            ],
            _ => [],
        }
    ]);

    private static DotAmbientSound Noise(DungeonAmbientSoundType type, string path, int variants, int rateMin, int rateMax) =>
        new(type, path, variants, rateMin, rateMax) { VolumeMin = 0.5f, VolumeMax = 0.9f, PitchMin = 0.88f, PitchMax = 1.12f };

    /// <summary>
    /// Needs at least five tints, or the indexing throws; the last two are the two variants of
    /// level four. The bosses come in order, ordinary ones before ultimate ones.
    /// </summary>
    private static DotInfo Info(IADungeonType theme, uint[] tints, (float, float)[] fires, Vector4[] middleTorch) => new()
    {
        TintLevel01 = Tint(tints[0]), TintLevel02 = Tint(tints[1]), TintLevel03 = Tint(tints[2]),
        TintLevel04a = Tint(tints[3]), TintLevel04b = Tint(tints[4]),
        HsvLevels = fires,
        DoorLeftTorchPos = Flame(440, 526), DoorCenterTorchPos = middleTorch, DoorRightTorchPos = Flame(2120, 526),
        CorridorLeftTorchPos = Flame(480, 460, 1.16f), CorridorRightTorchPos = Flame(2104, 466, 1.16f),
        RoomLeftTorchPos = Flame(440, 526), RoomRightTorchPos = Flame(2120, 526),
        Bosses =
        [
            .. DotMonsters.Bosses(theme, isUltimate: false).Concat(DotMonsters.Bosses(theme, isUltimate: true))
                .Select(id => new DotBossOverviewInfo(id, new(400), Vector2.Zero))
        ],
    };

    /// <summary>
    /// The tints are written without alpha, so it is put in here: 0xFFF2E2 becomes the opaque
    /// 0xFFFFF2E2.
    /// </summary>
    private static SKColorF Tint(uint colour) => new SKColor(0xFF000000 | colour);

    /// <summary>A flame by its foot, which is a little above the lower edge of its picture.</summary>
    private static Vector4[] Flame(float x, float y, float size = 1) =>
        [.. Enumerable.Repeat(DotAnchors.Of(x, y + 60 * size, 240 * size, 300 * size), TorchLayouts)];
}
