/*
 * Paints keep, gatehouse and treasury, each around x = 0 with its foot near the ground. Timber is
 * a design of its own and returns early, while stone and grand share one course in which the grand
 * stage adds parts and changes sizes and colours. Within each method the order is the depth: what
 * stands behind comes first, and walls, towers and gates then cover its lower edges. The private
 * helpers paint a whole timber building or one fitting at a fixed place.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>What is built to keep people out: the keep, the gatehouse and the treasury.</summary>
internal static class Defences
{
    public static void Keep(Ink ink, BuildStage stage)
    {
        if (stage == BuildStage.Timber)
        {
            Motte(ink);
            return;
        }
        var stone = WallOf(stage);
        bool isGrand = stage == BuildStage.Grand;
        // Windows, battlements and the flag of the stone stage hang on this height, so they follow
        // when it changes.
        float top = isGrand ? -330 : -310;
        if (isGrand)
        {
            // Rear towers, flag and roof come before the walls, which hide their feet. The ridge
            // is only 8 wide, from 0 to 8, so the roof nearly ends in a point.
            House.Tower(ink, -112, -90, 58, 236, stone, BlueSlate, -0.15f, true);
            House.Tower(ink, 124, -90, 54, 270, stone, BlueSlate, 0.15f, true);
            House.Flag(ink, 4, -450, 38, Palette.Gold);
            Roof(ink, -88, 96, top - 10, -458, 88, BlueSlate);
        }
        else
            House.Flag(ink, 20, top - 20, 56, Palette.Brick);
        // The upper block reaches down to -100, and the lower wall, painted later with its top at
        // -150, covers the seam.
        Wall(ink, -84, 92, -100, top, stage);
        Battlements(ink, -84, 92, top, stone);
        // The middle window is the larger one. The comparison is exact because x comes from the
        // same literal.
        foreach (float x in new[] { -52f, -12, 28 })
            Pane(ink, x, top + 76, x == -12 ? 13 : 9);
        Wall(ink, -190, 200, 0, -150, stage);
        Battlements(ink, -190, 200, -150, stone);
        House.Tower(ink, -186, 6, 88, isGrand ? 210 : 190, stone, BlueSlate, -0.15f, true);
        House.Tower(ink, 190, 6, 84, isGrand ? 190 : 170, stone, isGrand ? BlueSlate : null, 0.15f, true);
        Gate(ink, 0, 46, 108, stage);
        foreach (float x in new[] { -98f, 98 })
            Hanging(ink, x, -124, isGrand ? 100 : 70, isGrand ? Palette.Royal : Palette.Brick);
    }

    public static void Gatehouse(Ink ink, BuildStage stage)
    {
        if (stage == BuildStage.Timber)
        {
            // The fence comes first, then posts up to -230. The guardroom covers them from -124 to
            // -170, and the roof starts at -216, so an open lookout remains between. The gate ends
            // at -120, just under the room.
            Palisade(ink, -210, 210, 0, 130);
            foreach (float x in new[] { -66f, 66 })
                Beam(ink, x, 4, x, -230, 9);
            Wall(ink, -80, 80, -124, -170, stage);
            Roof(ink, -104, 104, -216, -276, 56, Straw);
            Gate(ink, 0, 54, 122, stage);
            return;
        }
        var stone = WallOf(stage);
        bool isGrand = stage == BuildStage.Grand;
        Wall(ink, -220, 220, 0, -130, stage);
        Battlements(ink, -220, 220, -130, stone);
        // The eaves at -226 lie behind the merlons, which rise to -244, so the roof seems to stand
        // inside them.
        if (isGrand)
            Roof(ink, -100, 100, -226, -300, 40, Palette.Brick);
        Wall(ink, -96, 110, 0, -210, stage);
        Battlements(ink, -96, 110, -210, stone);
        foreach (int side in Sides)
            House.Tower(ink, side * 122, 8, 84, isGrand ? 262 : 226, stone, isGrand ? Palette.Brick : null, side * 0.08f, true);
        Portcullis(ink, stone);
        GameIcon.On(ink, Sign.Resistance, 0, -170, 50);
    }

    public static void Treasury(Ink ink, BuildStage stage)
    {
        if (stage == BuildStage.Timber)
        {
            Strongbox(ink);
            return;
        }
        var stone = WallOf(stage);
        if (stage == BuildStage.Grand)
        {
            // The great dome goes up to -210, where the gem sits. Its base at -142 disappears
            // behind the gable, which is painted later and peaks at -164.
            Dome(ink, 0, -142, 74, 68, Palette.Gold);
            ink.Gem(0, -216, 10, Palette.Brick);
            // The brass ring of a small dome reaches 7 below its base, to -115, and so just meets
            // the top of the wall at -116.
            foreach (float x in new[] { -112f, 112 })
                Dome(ink, x, -122, 28, 40, Palette.Gold);
            Wall(ink, -136, 140, 0, -116, stage);
            // The inner columns stand at 72 on each side, which leaves room for the vault door
            // with its radius of 52.
            foreach (float x in new[] { -122f, -72, 72, 122 })
                Beam(ink, x, 0, x, -112, 11, Palette.Cream);
            ink.Paint(Form.Poly(-98, -108, 0, -164, 98, -108), Palette.Cream, Medium);
            ink.Rivet(0, -128, 13, Palette.Gold);
        }
        else
        {
            Roof(ink, -104, 108, -140, -200, 62, Palette.Ochre);
            Wall(ink, -108, 116, 0, -128, stage);
            Battlements(ink, -108, 116, -128, stone);
            // The shade depends on the side: a side of -1 gives 0 and a side of 1 gives 0.4, so
            // the right buttress lies in shadow like the side wall.
            foreach (int side in Sides)
                ink.Paint(Form.Poly(side * 92, 2, side * 92, -90, side * 112, -80, side * 136, 2), stone.Darker(side * 0.2f + 0.2f), Medium);
        }
        // Door, coins and sack come last for both stages because they stand in front of the wall.
        VaultDoor(ink, stage == BuildStage.Grand ? Palette.Brass : Palette.Steel);
        Coins(ink, 96, stage == BuildStage.Grand ? 5 : 3);
        Halls.Sack(ink, -92, 10, 52);
    }

    /// <summary>A tower of logs on a mound, behind a fence.</summary>
    private static void Motte(Ink ink)
    {
        // The mound comes first, and the tower starts at -112 so that it stands in it. The upper
        // storey is 22 wider on each side and overlaps the lower one by 4. Fence and gate follow
        // at ground level, in front of it all.
        ink.Paint(Form.Blob(-200, -10, -200, -10, -120, -110, 0, -140, 130, -104, 204, -10, 204, -10), Palette.Moss, Large);
        House.Flag(ink, 0, -372, 42, Palette.Brick);
        Wall(ink, -62, 66, -112, -240, BuildStage.Timber);
        Wall(ink, -84, 88, -236, -292, BuildStage.Timber);
        Roof(ink, -112, 116, -292, -384, 104, Straw);
        Pane(ink, -14, -248);
        Pane(ink, -10, -170, 12);
        Palisade(ink, -210, 210, 0, 86);
        Gate(ink, 0, 40, 96, BuildStage.Timber);
        foreach (float x in new[] { -48f, 48 })
            Beam(ink, x, 4, x, -124, 8);
        Beam(ink, -66, -108, 66, -112, 8);
    }

    private static void Portcullis(Ink ink, Tone stone)
    {
        // The opening is 54 to each side and goes up to -122.
        var way = CutStone.Opening(0, 2, 54, 124);
        ink.Paint(way, Hollow, Medium);
        using (ink.Within(way))
        {
            // The upright bars end at -24, so the grating looks partly raised. They start at -130,
            // above the opening, and the clip cuts them to the arch.
            for (int i = -2; i <= 2; i++)
            {
                ink.AddStroke(Form.Line(i * 20, -130, i * 20, -24), 6, 1, 0.4f);
                ink.AddStroke(Form.Line(-56, -84 + i * 19, 56, -84 + i * 19), 5, 1, 1);
            }
            ink.FlushStrokes(Palette.Steel);
        }
        // The centre follows the same rule as in Gate: 54 - 124 + 2 is -68. It must change with
        // the size of the opening.
        CutStone.Arch(ink, 0, -68, 54, 18, stone.Lighter(0.3f));
    }

    /// <summary>A log hut with the lid, the bands and the lock of a chest.</summary>
    private static void Strongbox(Ink ink)
    {
        Wall(ink, -92, 100, 0, -92, BuildStage.Timber);
        // The lid begins at -92, exactly where the log wall ends; the lock is later put on that
        // seam.
        ink.Paint(Form.Blob(-106, -92, -106, -92, -90, -146, -50, -164, 60, -164, 98, -144, 112, -92, 112, -92), Palette.Rust, Large);
        foreach (float y in new[] { -116f, -140 })
            ink.Stroke(Form.Line(-96, y, 0, y - 3, 102, y), 3, Palette.Bog, 0.6f, 0.6f);
        foreach (float x in new[] { -64f, 44 })
        {
            // The iron bands run from the ground over wall and lid, which ties the two into one
            // chest. Five rivets, 33 apart, go from -16 to -148.
            Beam(ink, x, 2, x, -164, 8, Palette.Iron);
            for (int i = 0; i < 5; i++)
                ink.Rivet(x, -16 - i * 33, 4, Palette.Brass);
        }
        Gate(ink, -10, 28, 74, BuildStage.Timber);
        GameIcon.On(ink, Sign.Lock, -10, -92, 64);
        Coins(ink, 96, 2);
    }

    private static void VaultDoor(Ink ink, Tone metal)
    {
        // With its centre at -52 and a radius of 52 the door rests on the ground.
        ink.Paint(Form.Oval(0, -52, 52, 52), Palette.Iron, Medium);
        ink.Metal(Form.Oval(0, -52, 41, 41), metal, Fine);
        // Ten rivets, 36 degrees apart, sit at a radius of 46, in the iron rim between 41 and 52.
        for (int i = 0; i < 10; i++)
            using (ink.Posed(0, -52, i * 36))
                ink.Rivet(46, 0, 3.6f, Palette.Gold);
        Wheel(ink, 0, -52, 20, Palette.Gold);
    }

    private static void Coins(Ink ink, float x, int stacks)
    {
        // Stacks alternate around x, thanks to the whole-number division: the offsets are 0, 21,
        // -21, 42, -42. Each one has a coin less than the one before and stands 2 lower, nearer
        // the beholder. From the seventh stack on there would be no coins.
        for (int stack = 0; stack < stacks; stack++)
            for (int i = 0; i < 6 - stack; i++)
                ink.Paint(Form.Oval(x + (stack + 1) / 2 * (stack % 2 == 0 ? -21 : 21) + ink.Dice.Around(0, 3), 4 + stack * 2 - i * 8, 14, 7),
                    Palette.Gold, new(2.6f, 3, 2, 0));
    }
}
