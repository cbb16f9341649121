/*
 * Builds three tables of ready pictures, looked up by text key: doors and what shows in an
 * opening, one special door, and traps. Each entry gives its drawing to Painted, and the private
 * methods supply what entries share, such as the planked leaf, the lock and the pikes. Unlike a
 * drawing with its origin at the foot, these use the plain coordinates of the square, so most
 * places are worked out from Middle and Foot. The tables are filled once, when the class is first
 * set up. Shapes painted later lie over earlier ones.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// Doors that fill an opening, what is behind those that have none, and the traps before them. All stand on the lower edge of a square of 700.
/// </summary>
internal static class Doors
{
    private const int Size = 700;
    /// <summary>
    /// Together these set the opening: sides at x = 154 and 546, crown at y = 70, foot at 690. Some
    /// entries also hold plain numbers that fit these values, such as the pikes' 690, and do not
    /// follow a change here.
    /// </summary>
    private const float Middle = 350, Foot = 690, Half = 196, High = 620;

    /// <summary>
    /// Keys are matched exactly, case included, and indexing with an unlisted one throws. Two equal
    /// keys would not throw here, as the later entry replaces the earlier, so a new key should be
    /// checked against the list.
    /// </summary>
    public static readonly Dictionary<string, Picture> Kinds = new()
    {
        ["door_locked"] = Painted(ink =>
        {
            Leaf(ink, Palette.Oak);
            Lock(ink, 0);
        }), ["door_locked_double"] = Painted(ink =>
        {
            Leaf(ink, Palette.Walnut);
            // The locks sit at y = 340 and 480. Their 140 spacing is a little under the 150 passed
            // as size.
            Lock(ink, -70);
            Lock(ink, 70);
        }), ["door_closed_half"] = Painted(Ajar),
        ["door_locked_epic"] = Painted(ink =>
        {
            Leaf(ink, Palette.Hex(0x7A4A8A));
            Lock(ink, 0);
            ink.Gem(Middle, 240, 40, Palette.Arcane);
            foreach (var (x, y) in new[] { (220f, 180f), (480f, 200f), (470f, 520f) })
                ink.Spark(x, y, 34, Palette.Candle);
        }),
        ["door_hp"] = Painted(ink =>
        {
            Leaf(ink, Palette.Hex(0x8A3A40));
            GameIcon.On(ink, Sign.Friend, Middle, 360, 210);
        }), ["blocked"] = Painted(Blocked), ["monster"] = Painted(ink => Eyes(ink, 430, 250)),
        ["door_curse_left"] = Painted(ink => Curse(ink, false)), ["door_curse_right"] = Painted(ink => Curse(ink, true)),
        ["unknown_left"] = Painted(ink => Mark(ink, -12)), ["unknown_right"] = Painted(ink => Mark(ink, 12)),
        ["boss_door"] = Painted(ink =>
        {
            Leaf(ink, Palette.Hex(0x5A3A44));
            Setting.Skull(ink, Middle, 450, 230);
            // The horns are mirrored about Middle: the right one runs through x = 440, 540 and 530
            // while it climbs from y = 290 to 140.
            foreach (int s in new[] { -1, 1 })
                ink.Horn(Form.Line(Middle + s * 90, 290, Middle + s * 190, 260, Middle + s * 180, 140), 30, Palette.Bone, 5);
        }),
        ["shop_sign"] = Painted(ink =>
        {
            ink.Stroke(Form.Line(Middle - 90, 120, Middle - 90, 250), 9);
            ink.Stroke(Form.Line(Middle + 90, 120, Middle + 90, 250), 9);
            // The board starts at y = 240 and the cords end at 250, so painting it last hides
            // their ends.
            ink.Board(new(new(Middle - 180, 240), new(Middle + 180, 240), new(Middle + 180, 440), new(Middle - 180, 440)), Palette.Oak, Large, 4);
            GameIcon.On(ink, Sign.Gold, Middle, 340, 160);
        })
    };

    public static readonly Dictionary<string, Picture> Special = new()
    {
        ["door_special"] = Painted(ink =>
    {
        GameIcon.On(ink, Sign.Help, Middle, 330, 250);
        // Nine sparks go round an ellipse 200 wide and 230 high from its centre. The steps are 0.7
        // radians, so the last is at 5.6 and the gap back to the first is 0.68, which looks even.
        for (int i = 0; i < 9; i++)
        {
            var (s, c) = MathF.SinCos(i * 0.7f);
            ink.Spark(Middle + c * 200, 340 + s * 230, 34, Palette.Candle);
        }
    })
    };

    public static readonly Dictionary<string, Picture> Traps = new()
    {
        ["spear"] = Painted(ink =>
        {
            // Heights fall from the middle outwards: 300, 280, 260. Pike adds 90 for the point, so
            // the middle one reaches up to y = 300.
            for (int i = -2; i <= 2; i++)
                Pike(ink, Middle + i * 80, 690, 300 - Math.Abs(i) * 20, Palette.Steel);
        }), ["pendulum"] = Painted(ink =>
        {
            // The rod moves 60 sideways over 430 down, close to 8 degrees, which the blade's tilt
            // of -8 matches. Change one and the other must follow.
            ink.Stroke(Form.Line(Middle, 0, Middle + 60, 430), 17, Palette.Iron, 1, 1);
            using (ink.Posed(Middle + 62, 440, -8))
                ink.Metal(Form.Blob(-150, 20, -150, 20, 0, -30, 150, 20, 150, 20, 100, 110, 0, 140, -100, 110), Palette.Steel, Large);
        }),
        ["bucket"] = Painted(ink =>
        {
            ink.Stroke(Form.Line(Middle, 0, Middle, 70), 9);
            using (ink.Posed(Middle, 150, 24))
            {
                ink.Metal(Form.Poly(-100, -80, 100, -80, 74, 90, -74, 90), Palette.Steel, Large);
                // Painted after the pail, with the same half width of 100 as its top edge, so it
                // fills the rim from side to side.
                ink.Paint(Form.Oval(0, -80, 100, 24), Palette.Hex(0x8AB050), Medium);
            }
        }),
        ["beartrap_left"] = Painted(ink => Jaws(ink, 1)), ["beartrap_right"] = Painted(ink => Jaws(ink, -1)), ["cleaver"] = Painted(ink =>
        {
            using (ink.Posed(Middle, 170, 30))
            {
                ink.Metal(Form.Box(-170, -60, 110, 110, 10), Palette.Steel, Large);
                ink.Paint(Form.Box(110, -50, 250, -4, 14), Palette.Walnut, Large);
                ink.Fill(Form.Oval(-130, -24, 15, 15), Palette.Ink);
            }
        }),
        ["hammer"] = Painted(ink =>
        {
            using (ink.Posed(Middle, 0, -12))
            {
                // The handle starts 20 above the pivot at the top edge. It ends at 260, inside the
                // head that begins at 230 and covers it.
                ink.Paint(Form.Box(-15, -20, 15, 260, 6), Palette.Oak, Large);
                ink.Metal(Form.Box(-150, 230, 150, 370, 18), Palette.Iron, Large);
            }
        }), ["tripwire"] = Painted(ink =>
        {
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Box(Middle + s * 200 - 13, 560, Middle + s * 200 + 13, 690, 4), Palette.Oak, Large);
            // The wire joins the two posts at x = 150 and 550 and sags by 12 in the middle.
            ink.Stroke(Form.Line(Middle - 200, 610, Middle, 622, Middle + 200, 610), 7, Palette.Cream, 1, 1);
            GameIcon.On(ink, Sign.Bell, Middle + 110, 640, 90);
        }),
        ["woodspear"] = Painted(ink =>
        {
            for (int i = -2; i <= 2; i++)
                Pike(ink, Middle + i * 80, 690, 280 - Math.Abs(i) * 26, Palette.Pine);
        }), ["shark"] = Painted(ink =>
        {
            ink.Paint(Form.Oval(Middle, 640, 250, 46), Palette.Hex(0x5E98A4), Large);
            // The fin's base is at y = 640, the middle line of the pool, and it is painted after
            // the water so that it seems to rise out of it.
            ink.Paint(Form.Blob(Middle - 70, 640, Middle - 70, 640, Middle - 20, 520, Middle + 80, 440, Middle + 80, 440, Middle + 70, 560,
                Middle + 90, 640, Middle + 90, 640), Palette.Hex(0x6E8CA4), Large);
        })
    };

    private static Picture Painted(Action<Ink> paint) => Picture.Square(Size, size => Studio.Figure(size, 3, paint, Size, 5));

    /// <summary>
    /// A positive grow moves both sides out and lifts the crown, while the foot line stays at 690.
    /// With 0 the shoulders lie near y = 281. Each foot corner is passed twice in a row, so both
    /// copies must be changed together.
    /// </summary>
    private static Form Opening(float grow = 0) =>
        Form.Blob(Middle - Half - grow, Foot, Middle - Half - grow, Foot, Middle - Half - grow, Foot - High * 0.66f, Middle, Foot - High - grow,
            Middle + Half + grow, Foot - High * 0.66f, Middle + Half + grow, Foot, Middle + Half + grow, Foot);

    private static void Leaf(Ink ink, Tone wood)
    {
        using (ink.Within(Opening()))
        {
            // The planking reaches 50 past each side, and the iron bands below do the same. The
            // opening cuts them to shape, so no gap shows at the edges.
            ink.Board(new Patch(new(Middle - Half - 50, Foot - High), new(Middle + Half + 50, Foot - High), new(Middle + Half + 50, Foot),
                new(Middle - Half - 50, Foot)).Turned, wood, Large, 8, 4, 3);
            // Four seams part the 392 wide opening into five planks of about 78, at x = 232, 310,
            // 388 and 466.
            for (int i = 1; i < 5; i++)
                ink.Stroke(Form.Line(Middle - Half + i * 78, Foot - High, Middle - Half + i * 78, Foot), 6, Palette.Fade(Palette.Ink, 0.6f), 1, 1);
            foreach (float y in new[] { 250f, 560 })
            {
                ink.Paint(Form.Box(Middle - Half - 50, y - 20, Middle + Half + 50, y + 20, 4), Palette.Iron, Medium);
                for (int i = 0; i < 5; i++)
                    ink.Rivet(Middle - 160 + i * 80, y, 9, Palette.Steel);
            }
        }
        // Drawn after the limit to the opening has ended; within it, the outer half of the line
        // would be cut away.
        ink.Contour(Opening(), 8);
    }

    private static void Lock(Ink ink, float y) => GameIcon.On(ink, Sign.Lock, Middle, 410 + y, 150);

    private static void Ajar(Ink ink)
    {
        // The whole opening is darkened first; the leaf then covers only x = 154 to 330, and the
        // rest stays dark as the gap.
        ink.Paint(Opening(), Palette.Hex(0x1C1422), Large);
        ink.Board(new Patch(new(Middle - Half, 130), new(Middle - 20, 90), new(Middle - 20, 690), new(Middle - Half, 690)).Turned,
            Palette.Oak, Large, 5, 3, 2);
        ink.Rivet(Middle - 46, 420, 15, Palette.Brass);
    }

    private static void Blocked(Ink ink)
    {
        ink.Paint(Opening(), Palette.Hex(0x1C1422), Large);
        // The remainder gives the column and the whole division the row: i = 5 lands at x = 480, y
        // = 570. The lowest row is painted first, so higher rocks overlap those below, and the
        // crossed planks lie over them all.
        for (int i = 0; i < 9; i++)
            Land.Rock(ink, Middle - 130 + i % 3 * 130, Foot - i / 3 * 120, 190, Palette.Hex(0x8A8088));
        foreach (int s in new[] { -1, 1 })
            using (ink.Posed(Middle, 300, s * 24))
                ink.Board(new(new(-230, -30), new(230, -30), new(230, 30), new(-230, 30)), Palette.Pine, Large, 3);
    }

    private static void Eyes(Ink ink, float y, float size)
    {
        // With size 250 the eyes are centred 85 from the middle. The s * 14 sets each inner corner
        // 14 lower and each outer one 14 higher, so both slant towards the middle.
        foreach (int s in new[] { -1, 1 })
        {
            ink.Fill(Form.Blob(Middle + s * size * 0.34f - 50, y + s * 14, Middle + s * size * 0.34f, y - 40,
                Middle + s * size * 0.34f + 50, y - s * 14, Middle + s * size * 0.34f, y + 30), Palette.Ember);
            ink.Fill(Form.Oval(Middle + s * size * 0.34f, y - 4, 11, 26), Palette.Ink);
        }
        // Seven teeth, 26 wide with gaps of 6. Their tips hang by turns 40 and 54 below the upper
        // edge.
        for (int i = 0; i < 7; i++)
            ink.Fill(Form.Poly(Middle - 110 + i * 32, y + 110, Middle - 84 + i * 32, y + 110, Middle - 97 + i * 32, y + 150 + i % 2 * 14),
                Palette.Cream);
    }

    private static void Curse(Ink ink, bool right)
    {
        Leaf(ink, Palette.Hex(0x4E6A4A));
        // Apart from the number 4 or 6 given to the rune, both sides get the same drawing.
        ink.Rune(Middle, 380, 190, right ? 4 : 6, Palette.Fel, Palette.Fel);
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(Middle - 150 + i * 74, 680, Middle - 130 + i * 70, 560 - i % 2 * 60, Middle - 160 + i * 76, 470), 13,
                Palette.Fade(Palette.Fel, 0.6f));
    }

    private static void Mark(Ink ink, float lean) { using (ink.Posed(Middle, 400, lean)) GameIcon.On(ink, Sign.Help, 0, 0, 330); }

    private static void Pike(Ink ink, float x, float y, float height, Tone tip)
    {
        // The height is that of the shaft alone. The tip overlaps it by 10 and ends 90 above, so
        // the whole pike measures height + 90.
        ink.Paint(Form.Box(x - 10, y - height, x + 10, y, 3), Palette.Oak, Medium);
        ink.Paint(Form.Poly(x - 26, y - height + 10, x, y - height - 90, x + 26, y - height + 10), tip, Large);
    }

    private static void Jaws(Ink ink, int side)
    {
        // The first pass, s = -1, draws the iron bow whose middle sags to y = 690; the second
        // draws the steel one rising to 550.
        foreach (int s in new[] { -1, 1 })
        {
            ink.Paint(Form.Ribbon(Form.Line(Middle - 190, 650, Middle, 650 - s * 70 - 30, Middle + 190, 650), _ => 17),
                s > 0 ? Palette.Steel : Palette.Iron, Large);
            for (int i = 0; i < 7; i++)
            {
                // The cosine lets the teeth follow their bow: in the steel jaw the middle tooth
                // stands at y = 600 and the outer ones near 626. All the teeth point upwards,
                // whichever jaw they sit in.
                float x = Middle - 140 + i * 47, y = 640 - s * 40 * MathF.Cos((i - 3) * 0.4f);
                ink.Paint(Form.Poly(x - 14, y, x + 14, y, x, y - 54), Palette.Steel, Medium);
            }
        }
        // Only this plate depends on side, which moves it 30 to the right for 1 and to the left
        // for -1.
        ink.Paint(Form.Oval(Middle + side * 30, 640, 54, 17), Palette.Brass, Medium);
    }
}
