/*
 * Turns a monster's number into a kind of guard and a rank, and holds the painting of the goblin.
 * Paint is the way in: it picks one of three painters and hands it a new beast whose variant is
 * the rank. The painters share the skins and finishes kept here, and compare the rank with fixed
 * thresholds to choose weapons, armour and expression. Has tells which numbers belong here, and
 * callers are expected to ask it first, as Paint does no check of its own.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>
/// The guards of the underworld: goblins from 900, trolls from 920 and keepers from 940. The variant of a beast is its rank,
/// and the higher that is, the more it has been given.
/// </summary>
internal static partial class Guards
{
    private const int FirstGoblin = 900, FirstTroll = 920, FirstKeeper = 940;

    /// <summary>
    /// The numbers in use for each kind, both ends included. As ranks they are 0 to 10 for goblins,
    /// 1 to 16 for trolls and 1 to 15 for keepers.
    /// </summary>
    public static readonly (int First, int Last)[] Numbers = [(FirstGoblin, 910), (FirstTroll, 935), (FirstKeeper, 954)];
    public static readonly Tone GoblinSkin = Palette.Hex(0x9CB84C), TrollSkin = Palette.Hex(0x7CA4A0);

    private static readonly Finish Trunk = new(6, 26, 6, 0.5f), Part = new(5, 10, 3, 0);

    /// <summary>
    /// Wider than the ranges above: it also accepts the gaps between them and everything up to 999.
    /// Such numbers still get a picture, since 915 is painted as a goblin and 960 as a keeper.
    /// </summary>
    public static bool Has(int number) => number is >= FirstGoblin and < 1000;

    public static void Paint(Ink ink, MonsterName name)
    {
        int number = name.Number;
        // The largest bound is tested first, because a keeper's number would also pass as a
        // troll's. Goblins count from 0, the others from 1: 900 is rank 0, 920 is rank 1 and 925
        // is rank 6. The cast gives the tuple its delegate type, to which the other two method
        // names then convert.
        var (paint, rank) = number switch
        {
            >= FirstKeeper => ((Body)Keeper, number - FirstKeeper + 1),
            >= FirstTroll => (Troll, number - FirstTroll + 1),
            _ => (Goblin, number - FirstGoblin)
        };
        // The limit of 16 holds growth with rank within the picture for numbers beyond the listed
        // ranges: 960 would be rank 21 and is painted as 16.
        paint(ink, new Beast(Math.Min(rank, 16), name.Mood, ink.Dice) { IsBeaten = name.IsBeaten });
    }

    /// <summary>So damp that a toadstool grows on him, and armed with whatever the kitchen could spare.</summary>
    private static void Goblin(Ink ink, Beast b)
    {
        int rank = b.Variant;
        var skin = rank >= 7 ? GoblinSkin.Toward(Palette.Leaf, 0.35f) : GoblinSkin;
        float arm = rank >= 8 ? 24 : 15, muscle = rank >= 8 ? 12 : 2;
        ink.CastShadow(266, 470, 124, 20, 0.5f);
        // The cloak is painted before the limbs and belly, so that it hangs behind him.
        if (rank >= 10)
            ink.Paint(Form.Blob(200, 270, 330, 262, 410, 440, 410, 440, 360, 424, 320, 452, 250, 430, 170, 448, 170, 448), Palette.Wine, Trunk);
        ink.Limb(skin.Darker(0.3f), arm, 13, muscle, 214, 306, 160, 344, 114, 324);
        foreach (var (hip, heel) in new[] { (232f, 218f), (298f, 322f) })
        {
            ink.Limb(skin.Darker(0.2f), 17, 12, 2, hip, 392, heel - 14, 424, heel, 458);
            ink.Paw(heel + 8, 470, 48, skin.Darker(0.1f), Palette.Bone);
        }
        var belly = Form.Blob(214, 282, 266, 266, 318, 286, 336, 350, 314, 404, 260, 414, 204, 392, 194, 340);
        ink.Paint(belly, skin, Trunk);
        if (rank >= 6)
            Breastplate(ink, Form.Blob(208, 290, 266, 276, 324, 292, 338, 372, 338, 372, 262, 386, 196, 368, 196, 368), rank >= 10);
        else
            ink.Stroke(Form.Line(240, 352, 246, 358, 252, 352), 5);
        ink.Paint(Form.Blob(196, 372, 196, 372, 262, 388, 334, 372, 334, 372, 326, 420, 296, 410, 270, 438, 240, 412, 206, 422).Wobble(rank, 3, 14),
            Palette.Plum, Part);
        ink.Limb(skin, arm + 2, 13, muscle, 318, 304, 376, 330, 388, 368);
        // The pose puts zero into the palm, so whatever he holds is drawn about its grip. The fist
        // follows outside the pose and closes over it.
        using (ink.Posed(390, 372, 16))
            GoblinOtherArm(ink, rank);
        ink.Fist(390, 372, 28, skin, 20);
        // Rank 0 is startled, 1 to 6 are mad and 7 and up scowl. The change is made to a copy.
        GoblinHead(ink, b with { Temper = rank >= 7 ? Temper.Scowling : rank == 0 ? Temper.Startled : Temper.Mad }, skin);
        // This weapon comes after the head, so that a long blade passes in front of the ear,
        // although the arm that carries it was painted behind the belly.
        using (ink.Posed(108, 318, -14))
            GoblinArm(ink, rank);
        ink.Fist(108, 318, 27, skin.Darker(0.15f), 10);
    }

    private static void GoblinHead(Ink ink, Beast b, Tone skin)
    {
        foreach (int side in Sides)
        {
            // Scaling by side mirrors one ear to make both, with the left one darker. The pose
            // ends with each pass, before the head is painted over the roots.
            using var _ = ink.Posed(256 + side * 82, 190, 0, side, 1);
            ink.Paint(Form.Blob(0, -30, 60, -48, 116, -22, 142, 52, 142, 52, 92, 20, 46, 34, 0, 24), skin.Darker(side < 0 ? 0.25f : 0), Part);
            ink.Fill(Form.Blob(22, -14, 64, -26, 104, -2, 56, 10), Palette.Fade(Palette.Rose, 0.75f));
        }
        ink.Paint(Form.Blob(154, 196, 170, 136, 224, 108, 296, 110, 346, 146, 354, 212, 322, 272, 250, 292, 184, 266), skin, Trunk);
        ink.Spots(Form.Oval(312, 150, 26, 22), 4, 6, skin.Dark);
        b.Eye(ink, 200, 186, 26, skin, Palette.Ember, -1);
        b.Eye(ink, 278, 184, 32, skin, Palette.Ember, 1);
        ink.Maw(Form.Blob(190, 240, 190, 240, 256, 246, 326, 224, 326, 224, 302, 266, 244, 278), 4, 2, 12);
        ink.Paint(Form.Blob(226, 190, 244, 200, 240, 228, 200, 240, 150, 236, 150, 236, 186, 214), skin.Toward(Palette.Brick, 0.2f), Part);
        // The height at which the toadstool stands: on the bare head at 116, or on the colander at
        // 78.
        float top = 116;
        if (b.Variant >= 5)
        {
            if (b.Variant >= 10)
                foreach (int side in Sides)
                    ink.Horn(Form.Line(258 + side * 70, 116, 258 + side * 122, 88, 258 + side * 118, 30), 20, Palette.Bone);
            // A colander.
            ink.Metal(Form.Blob(166, 146, 166, 146, 186, 96, 258, 72, 330, 94, 352, 146, 352, 146, 258, 134), Palette.Steel, Part);
            // Nine holes in a zigzag, bent to the dome by the sine: nothing is taken off at both
            // ends and 10 in the middle, so hole 4 lies at 112 instead of 122.
            for (int i = 0; i < 9; i++)
                ink.Fill(Form.Oval(196 + i * 16, (i % 2 == 0 ? 122 : 104) - MathF.Sin(i * MathF.PI / 8) * 10, 4, 4), Palette.Ink);
            ink.Paint(Form.Ribbon(Form.Line(152, 150, 258, 136, 366, 150), _ => 7), Palette.Iron, Fine);
            top = 78;
        }
        using var crown = ink.Posed(268, top, 14);
        ink.Paint(Form.Box(-9, -30, 9, 4, 4), Palette.Linen, Fine);
        ink.Paint(Form.Blob(-38, -24, -38, -24, -26, -52, 0, -62, 26, -52, 38, -24, 38, -24, 0, -20), Palette.Witch, Part);
        ink.Spots(Form.Oval(0, -42, 24, 12), 4, 5, Palette.Cream);
    }

    private static void GoblinArm(Ink ink, int rank)
    {
        switch (rank)
        {
            case 0:
                BuildingParts.Beam(ink, 0, 40, 0, -70, 7, Palette.Pine);
                ink.Paint(Form.Oval(0, -96, 24, 34), Palette.Pine, Part);
                ink.Fill(Form.Oval(1, -96, 13, 22), Palette.Oak);
                break;
            case 1 or 2:
                // The width is a function of the way along the stick. At rank 2 it stays 10 for
                // the first five sixths and then runs to a point, being 6 at t = 0.9; at rank 1 it
                // stays 10 to the end.
                ink.Paint(Form.Ribbon(Form.Line(2, 130, -4, 0, 4, -150), t => rank == 2 ? 10 * Math.Min(1, 6 - 6 * t) : 10), Palette.Oak, Part);
                BuildingParts.Beam(ink, 0, -70, -30, -104, 5);
                ink.Paint(Form.Oval(-40, -114, 10, 16).Turn(-40, -40, -114), Palette.Leaf, Fine);
                break;
            default:
                // From rank 3 on he has a cleaver. It widens once, at rank 7, but lengthens by 5
                // with every rank: its tip is at -165 for rank 3 and at -200 for rank 10.
                float blade = rank >= 7 ? 54 : 32;
                BuildingParts.Beam(ink, 0, 44, 0, -30, 10, Palette.Walnut);
                ink.Metal(Form.Blob(10, -30, 10, -30, 12, -150 - rank * 5, 12, -150 - rank * 5, -blade * 0.8f, -130, -blade, -36, -blade, -36),
                    Palette.Steel, Part);
                break;
        }
    }

    /// <summary>
    /// Ranks 8 and 9 are tested before the general case, which would otherwise give them the fork
    /// too. The fork thus belongs to 4 to 7 and to 10 and up; below 4 the hand is empty.
    /// </summary>
    private static void GoblinOtherArm(Ink ink, int rank)
    {
        if (rank == 8)
        {
            BuildingParts.Beam(ink, -60, 0, 60, 0, 7, Palette.Steel);
            foreach (int side in Sides)
                ink.Paint(Form.Oval(side * 62, 0, 28, 34), Palette.Slate, Part);
        }
        else if (rank == 9)
            ink.Sheet(new(new(-14, -100), new(84, -106), new(80, 14), new(-12, 10)), 5, Part);
        else if (rank >= 4)
        {
            BuildingParts.Beam(ink, 0, 50, 0, -70, 7, Palette.Silver);
            foreach (float prong in new[] { -20f, 0, 20 })
                ink.Horn(Form.Line(prong * 0.4f, -64, prong, -88, prong, -136), 7, Palette.Silver, 0);
        }
    }

    private static void Breastplate(Ink ink, Form plate, bool isGilded)
    {
        ink.Metal(plate, isGilded ? Palette.Gold : Palette.Iron, Part);
        // Placed from the bounds of the plate, so the skull follows if the plate's shape is
        // changed.
        Setting.Skull(ink, plate.Bounds.MidX - 8, plate.Bounds.MidY + 26, 52);
    }
}
