/*
 * Draws fists, clubs, bones, notes and arrows as layered shapes on an Ink, one picture per method.
 * FightFamily calls the methods through its Square helper, so the numbers belong to a grid 512
 * wide with its middle at 256, 256. No state passes from one method to another. Within a method
 * the order of calls counts, because a later shape lies over the earlier ones, and a pose holds
 * until its using scope ends.
 */
namespace VantorGames.Art.Fights;

/// <summary>What strikes and flies without a blade: fists, clubs, bones, notes and arrows.</summary>
internal static class Blunt
{
    private static readonly Finish Full = new(6, 22, 6, 0.4f), Fine = new(5, 10, 3, 0);

    public static void Fist(Ink ink, Tone tone)
    {
        // The arm comes before the pose, so its numbers are places on the grid. The fist follows
        // in the moved frame, which the -1 mirrors from left to right.
        ink.Limb(tone, 74, 62, 6, 60, 256, 220, 256);
        using var _ = ink.Posed(320, 256, 0, -1, 1);
        ink.Fist(0, 0, 150, tone);
    }

    public static void Club(Ink ink)
    {
        using var _ = ink.Posed(256, 256, 40);
        ink.Paint(Form.Blob(-26, 230, 26, 230, 30, 60, 76, -60, 70, -190, 0, -232, -70, -190, -76, -60, -30, 60), Palette.Walnut, Full);
        foreach (var (x, y) in new[] { (-30f, -150f), (30f, -120f), (-24f, -70f), (26f, -40f) })
            ink.Rivet(x, y, 14, Palette.Iron);
    }

    public static void Bone(Ink ink)
    {
        using var _ = ink.Posed(256, 256, 40);
        ink.Paint(Form.Blob(-70, -130, -82, -190, -36, -214, 0, -186, 36, -214, 82, -190, 70, -130, 28, -110, 24, 0, 28, 110, 70, 130, 82, 190,
            36, 214, 0, 186, -36, 214, -82, 190, -70, 130, -28, 110, -24, 0, -28, -110), Palette.Bone, Full);
    }

    public static void Note(Ink ink, Tone metal)
    {
        // Each corner stands in the list twice in a row, so moving one means changing both pairs.
        ink.Paint(Form.Blob(176, 90, 176, 90, 400, 50, 400, 50, 400, 330, 400, 330, 366, 330, 366, 330, 366, 140, 366, 140, 210, 168, 210, 168,
            210, 380, 210, 380, 176, 380, 176, 380), metal, Fine);
        // The two heads are painted after the frame, so that they cover the lower ends of its
        // stems at y 380 and 330.
        using (ink.Posed(164, 392, -18))
            ink.Paint(Form.Oval(0, 0, 62, 46), metal, Full);
        using (ink.Posed(354, 344, -18))
            ink.Paint(Form.Oval(0, 0, 62, 46), metal, Full);
    }

    /// <summary>An arrow on its way to the right. The better ones have better feathers.</summary>
    public static void Shaft(Ink ink, int index)
    {
        using var _ = ink.Posed(254, 256, 4, 0.94f);
        // The colours go round in sixes and the metal of the head is chosen apart from them: index
        // 10 gives plum feathers and steel, index 50 leaf feathers and gold. The index must not be
        // negative, as the remainder would then fall outside the array.
        Tone feather = new[] { Palette.Brick, Palette.Linen, Palette.Leaf, Palette.Denim, Palette.Plum, Palette.Gold }[index % 6];
        ink.Paint(Form.Box(-190, -14, 150, 14, 5), Palette.Pine, Fine);
        foreach (int side in Sides)
        {
            ink.Paint(Form.Poly(-236, side * 5, -200, side * 74, -76, side * 74, -110, side * 5), feather, Fine);
            // Three slanted quills per feather, starting at x -200, -166 and -132. They run from
            // 14 to 66 off the axis, which keeps them inside the vane's 5 to 74.
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(-200 + i * 34, side * 14, -172 + i * 34, side * 66), 6, feather.Dark);
        }
        ink.Metal(Form.Poly(120, -62, 246, 0, 120, 62, 150, 0), index >= 50 ? Palette.Gold : Palette.Steel, Fine);
    }
}
