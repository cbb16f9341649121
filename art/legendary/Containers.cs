/*
 * Draws square pictures of things to loot, chosen by a number and an open flag. Of hands Paint to
 * the studio, and Paint switches on the number; Trunk and Bones hold the drawing that several
 * numbers share. No state is kept between calls. Coordinates are fixed for the 700 square, with
 * the ground near y = 650. Later shapes cover earlier ones, so the order of the calls is part of
 * the picture.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What may be opened, kicked or robbed; shut first, then open. A mimic is never open, only honest.</summary>
internal static class Containers
{
    private const int Size = 700;

    /// <summary>
    /// The hundreds part the families and the rest picks the look, except that 400 goes through the
    /// barrel branch. A new number above 2 needs its own case in Paint, or it comes out as the
    /// default trunk.
    /// </summary>
    public static readonly int[] Kinds = [0, 1, 2, 100, 101, 102, 200, 201, 202, 300, 301, 400, 500, 600, 601];

    /// <summary>
    /// The second argument is built from kind alone, so the shut and open pictures of one kind
    /// share it; kind 0 passes 1.
    /// </summary>
    public static Picture Of(int kind, bool open) =>
        Picture.Square(Size, size => Studio.Figure(size, kind + 1, ink => Paint(ink, kind, open), Size, 6));

    private static void Paint(Ink ink, int kind, bool open)
    {
        const float X = 350, Foot = 650;
        switch (kind)
        {
            // This takes any number up to 2, but the index needs 0 to 2, so a negative kind
            // throws.
            case <= 2:
                Trunk(ink, open, new[] { Palette.Bronze, Palette.Silver, Palette.Gold }[kind], Palette.Oak, null);
                break;
            case >= 100 and <= 102:
                ink.CastShadow(X, Foot, 260, 34, 0.5f);
                if (open)
                    ink.Paint(Form.Poly(140, 420, 560, 410, 540, 470, 160, 476), Palette.Hex(0x2A1C1C), Large);
                // Each look is 40 smaller than the one before: 380, 340, 300. The dark patch is
                // painted before the crate, the loose lid and the yellow strokes after it, so
                // these lie on top.
                House.Crate(ink, X, Foot, 380 - (kind - 100) * 40, new[] { Palette.Oak, Palette.Pine, Palette.Hex(0x8A6A5A) }[kind - 100]);
                if (open)
                {
                    using (ink.Posed(520, 330, 40))
                        ink.Board(new(new(-170, -24), new(170, -24), new(170, 24), new(-170, 24)), Palette.Oak, Large, 3);
                    for (int i = 0; i < 5; i++)
                        ink.Stroke(Form.Line(220 + i * 60, 330, 200 + i * 66, 270 - i % 2 * 30), 11, Palette.Hex(0xE0C060));
                }
                break;
            // "and" binds tighter than "or": this reads as 200 to 202, or else 400.
            case >= 200 and <= 202 or 400:
                // 400 has to be sorted out before the array is indexed, since 400 - 200 would run
                // far past its three entries.
                Tone wood = kind == 400 ? Palette.Hex(0x6A5A9A) : new[] { Palette.Oak, Palette.Walnut, Palette.Hex(0x9A7A5A) }[kind - 200];
                if (!open)
                {
                    Props.Barrel(ink, X, Foot, 330, 430, wood);
                    if (kind == 400)
                        GameIcon.On(ink, Sign.Experience, X, 440, 190);
                    return;
                }
                // Seven staves fan out from the middle one, i = 3. The first stands at x = 128,
                // tilted by -51, with its left top corner at -152 instead of -230; the last
                // mirrors its place and tilt at x = 572.
                for (int i = 0; i < 7; i++)
                    using (ink.Posed(X + (i - 3) * 74, Foot, (i - 3) * 17))
                        ink.Board(new Patch(new(-30, -230 + Math.Abs(i - 3) * 26), new(30, -210), new(34, 0), new(-34, 0)).Turned, wood, Medium, 3);
                ink.Contour(Form.Oval(X, Foot - 30, 230, 54), 22, Palette.Iron);
                break;
            case 300 or 301:
                Bones(ink, open, kind == 301);
                break;
            case 500:
                // The inner shift works in the scaled outer frame, so the mimic's own point (256,
                // 470) lands on (350, 650). The open flag plays no part here.
                using (ink.Posed(350, 650, 0, 1.24f))
                using (ink.Posed(-256, -470))
                    Oddities.Mimic(ink, new(0, Mood.Angry, new Dice(5)));
                break;
            case 600:
                Trunk(ink, open, Palette.Hex(0xC84A54), Palette.Hex(0x7A3038), Sign.Friend);
                break;
            // Reached by 601, and also by unlisted numbers above 2, such as 3 or 302.
            default:
                Trunk(ink, open, Palette.Fel, Palette.Hex(0x4A5A44), Sign.Raid);
                break;
        }
    }

    private static void Trunk(Ink ink, bool open, Tone metal, Tone wood, Sign? mark)
    {
        ink.CastShadow(350, 650, 270, 36, 0.55f);
        if (open)
        {
            ink.Paint(Form.Blob(120, 400, 120, 400, 130, 180, 350, 120, 570, 180, 580, 400, 580, 400), wood.Darker(0.3f), Large);
            ink.Paint(Form.Box(140, 350, 560, 440, 8), Palette.Hex(0x2A1C1C), Large);
            // The heights are scattered without chance: i * 37 % 46 gives 0, 37, 28, 19 for the
            // first four, so they sit at 410, 373, 382 and 391. Every third piece is cream.
            for (int i = 0; i < 16; i++)
                ink.Paint(Form.Oval(170 + i * 24, 410 - i * 37 % 46, 30, 18), i % 3 == 0 ? Palette.Cream : Palette.Gold, Medium);
        }
        else
        {
            var lid = Form.Blob(110, 430, 110, 430, 120, 300, 200, 220, 350, 200, 500, 220, 580, 300, 590, 430, 590, 430);
            ink.Paint(lid, wood, Large);
            // The straps lean inward towards the top by 0.16 of their distance from the middle,
            // 28.8 each. They are held inside the lid, and its outline is drawn afterwards to lie
            // over their ends.
            using (ink.Within(lid))
                foreach (float x in new[] { 170f, 530 })
                    ink.Paint(Form.Blob(x - 26, 440, x - 26, 440, x + (350 - x) * 0.16f - 24, 190, x + (350 - x) * 0.16f + 28, 190, x + 26, 440,
                        x + 26, 440), metal, Medium);
            ink.Contour(lid, 7);
        }
        // The front comes after the lid and the hoard, so it hides whatever reaches below y = 420.
        ink.Board(new(new(110, 420), new(590, 420), new(570, 650), new(130, 650)), wood, Large, 7, 3, 2);
        foreach (float x in new[] { 170f, 530 })
            ink.Paint(Form.Box(x - 26, 420, x + 26, 650, 4), metal, Medium);
        ink.Paint(Form.Box(112, 410, 588, 446, 4), metal, Medium);
        ink.Paint(Form.Oval(350, 460, 64, 64), metal.Lighter(0.2f), Large);
        if (mark is { } sign)
            GameIcon.On(ink, sign, 350, 460, 100);
        else
        {
            ink.Fill(Form.Oval(350, 450, 15, 15), Palette.Ink);
            ink.Fill(Form.Poly(342, 450, 358, 450, 366, 494, 334, 494), Palette.Ink);
        }
    }

    private static void Bones(Ink ink, bool open, bool knight)
    {
        ink.CastShadow(350, 650, 290, 34, 0.5f);
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Ribbon(Form.Line(270 + i * 44, 640, 250 + i * 44, 540, 290 + i * 46, 470), t => 15 - 8 * t), Palette.Bone, Medium);
        Stables.Bone(ink, 520, 620, 230, 8);
        Stables.Bone(ink, 420, 640, 200, -14);
        Setting.Skull(ink, 180, 640, 210);
        if (knight)
            ink.Metal(Form.Blob(80, 560, 80, 560, 90, 430, 180, 390, 270, 430, 284, 550, 284, 550, 180, 530), Palette.Steel, Large);
        else
            ink.Paint(Form.Blob(100, 500, 100, 500, 140, 380, 190, 350, 270, 300, 270, 300, 250, 400, 268, 490, 268, 490), Palette.Plum, Large);
        if (open)
        {
            foreach (var (x, y) in new[] { (470f, 470f), (560f, 530f), (380f, 430f) })
                GameIcon.On(ink, Sign.Gold, x, y, 90);
            // Leaving here keeps the sword for the shut heap only.
            return;
        }
        using (ink.Posed(560, 560, 70))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 12, 0.7f);
    }
}
