/*
 * Paints the things that are no equipment, such as keys, potions, scrolls, gems, eggs and fruit.
 * Paint is the way in: it chooses by type, takes the picture number apart into size, kind or
 * colour by division and remainder, and calls a painter here or in KeyDesigns, SundryDesigns or
 * GameIcon. The painters work round 0, 0 in units of a picture 512 wide and need not fill it
 * exactly, since ItemFamily measures what was drawn, then scales and centres it. They share only
 * fixed tables and finishes, and build up from back to front, so the order of their calls is part
 * of the drawing.
 */
namespace VantorGames.Art.Items;

/// <summary>What is used up, planted, opened or fed, round 0, 0.</summary>
internal static class Sundries
{
    // After the potions come the goods that the legendary dungeon hands over as things.
    private const int FirstResource = 17;
    /// <summary>
    /// In the order of the picture numbers of type 12 from FirstResource on: 17 is wood and 22 the
    /// lucky coin. Paint wraps higher numbers round, so 23 is wood again.
    /// </summary>
    private static readonly Sign[] Resources = [Sign.Wood, Sign.Stone, Sign.Soul, Sign.Splinter, Sign.Metal, Sign.LuckyCoin];
    private const int GrailPicture = 4;

    /// <summary>
    /// Full is for the large body of a thing, Part for pieces joined to it and Fine for small
    /// details; the first three numbers fall in that order.
    /// </summary>
    private static readonly Finish Full = new(5.5f, 26, 6, 0.5f), Part = new(5, 14, 4, 0), Fine = new(4.4f, 8, 3, 0);
    /// <summary>Strength, dexterity, intelligence, constitution, luck, all of them, life.</summary>
    private static readonly SKColor[] Effects =
    [
        Palette.Brick, Palette.Leaf, Palette.Denim, Palette.Ochre, Palette.Plum, Palette.Hex(0xE8A0B4), Palette.Teal
    ];
    /// <summary>Shadow, light, earth, fire, water.</summary>
    private static readonly SKColor[] Elements =
    [
        Palette.Hex(0x6A5484), Palette.Hex(0xE8CC6A), Palette.Hex(0x7F9A4A), Palette.Hex(0xD0603A), Palette.Hex(0x4E8CB0)
    ];

    /// <summary>On the labels of the potions.</summary>
    private static readonly Sign[] Helped = [Sign.Strength, Sign.Dexterity, Sign.Intelligence, Sign.Constitution, Sign.Luck];

    /// <summary>The piece on each scroll, by the type of equipment that it enchants.</summary>
    private static readonly int[] Enchanted = [1, 26, 8, 9, 8, 10, 7, 8, 11, 10, 26];

    /// <summary>Kinds by their numbers: 11 keys to 20 doll.</summary>
    public static void Paint(Ink ink, int type, int index)
    {
        // A guarded case stands before the plain case of the same type, which takes the numbers
        // that are left over.
        switch (type)
        {
            case 11:
                KeyDesigns.Paint(ink, index);
                break;
            case 12 when index >= FirstResource:
                GameIcon.On(ink, Resources[(index - FirstResource) % Resources.Length], 0, 0, 460);
                break;
            case 12:
                // Below 16 the numbers run through five effects for each of three sizes, counted
                // from 1. Number 8 becomes 7, so size 7 / 5 = 1 and effect 7 % 5 = 2,
                // intelligence. Zero is treated like 1, and size cannot pass 2 because 16 is
                // already the heart flask.
                if (index >= 16)
                    HeartFlask(ink);
                else
                    Potion(ink, Math.Max(0, index - 1) / 5, Math.Max(0, index - 1) % 5);
                break;
            case 13:
                GameIcon.On(ink, Sign.Album, 0, 0, 440);
                break;
            case 14:
                // The tens name the type of equipment, so 10 to 109 give 1 to 10, and the ten
                // numbers of one type share a picture.
                Scroll(ink, index / 10);
                break;
            case 15:
                // Tens are the size, at least 1, and units the kind. There are ten units but seven
                // colours, so 27 is size 2, kind 7, and wraps round to the first colour; the cut
                // of the stone then tells it from kind 0.
                Stone(ink, Math.Max(1, index / 10), Effects[index % 10 % Effects.Length], index % 10);
                break;
            case 16:
                // Pictures 31 to 35 become fruits 0 to 4 in the order named at Fruit; 1 to 5 and
                // the nest at 22 are eggs.
                if (index > 30)
                    Fruit(ink, (index - 1) % 10 % 5);
                else
                    Egg(ink, index);
                break;
            case 17 when index == GrailPicture:
                Grail(ink);
                break;
            case 17:
                // Hourglass returns a painter for this number, which is run at once.
                SundryDesigns.Hourglass(index)(ink);
                break;
            case 18:
                SundryDesigns.DarkHeart(ink);
                break;
            case 19:
                GameIcon.On(ink, Sign.Wheel, 0, 0, 440);
                break;
            case 20:
                Doll(ink);
                break;
            default:
                // Reached by types outside 11 to 20 that are no equipment either, for example type
                // 0, which ItemFamily reads from a number that does not parse. A chest is shown
                // instead of an empty picture.
                GameIcon.On(ink, Sign.Chest, 0, 0, 420);
                break;
        }
    }

    /// <summary>
    /// Size must be 0 to 2 and effect 0 to 4, since Helped has only five signs although Effects has
    /// seven colours.
    /// </summary>
    private static void Potion(Ink ink, int size, int effect)
    {
        SKColor liquid = Effects[effect];
        Tone glass = Palette.Hex(0xA9C9C4);
        // Half the width of the flask: 78, 114 or 150, to which the two larger shapes add a belly
        // of their own. Collar and cork hang on top, so they follow the neck when it moves.
        float w = 78 + size * 36, top = size == 0 ? -90 : -140, foot = size == 0 ? 190 : 226;
        var body = size switch
        {
            0 => Form.Blob(-36, top, -36, top, 36, top, 36, top, 40, -30, w, 40, w, foot, w, foot, -w, foot, -w, foot, -w, 40, -40, -30),
            1 => Form.Blob(-46, top, -46, top, 46, top, 46, top, 52, -60, w + 34, 50, w + 20, 190, 0, foot, -w - 20, 190, -w - 34, 50, -52, -60),
            _ => Form.Blob(-50, top, -50, top, 50, top, 50, top, 60, -90, w + 44, -20, w + 40, 120, w - 20, foot, w - 20, foot, -w + 20, foot,
                -w + 20, foot, -w - 40, 120, -w - 44, -20, -60, -90)
        };
        ink.Paint(body, glass, Full);
        // The liquid is drawn far wider than any flask and cut off by a slightly shrunken copy of
        // the body, which leaves a wall of glass visible round it.
        using (ink.Within(body.Scale(0.9f, 0.93f, 0, 60)))
        {
            ink.Fill(Form.Blob(-260, 20, -120, 0, 0, 24, 120, 0, 260, 20, 260, 260, -260, 260), liquid);
            ink.Fill(Form.Blob(-260, 22, -120, 2, 0, 26, 120, 2, 260, 22, 260, 52, 0, 60, -260, 52), Palette.Lit(liquid, 1.2f));
            foreach (var (x, y, r) in new[] { (-40f, 120f, 18f), (50f, 90f, 13f), (20f, 160f, 10f) })
                ink.Fill(Form.Oval(x, y, r, r), Palette.Fade(Palette.Lit(liquid, 1.8f), 0.8f));
        }
        using (ink.Within(body))
            ink.Fill(Form.Blob(-w - 4, 70, -w * 0.8f, 0, -w * 0.6f, 10, -w * 0.8f, 90, -w * 0.8f, 150), Palette.Fade(Palette.Cream, 0.75f));
        // Drawn again because the shine reaches the edge of the body and covers part of the first
        // outline.
        ink.Contour(body, 5.5f);
        // The label grows with the flask, to 1, 1.3 or 1.6 times its size.
        using (ink.Posed(0, 115, 0, 1 + size * 0.3f))
        {
            ink.Paint(Form.Box(-48, -49, 48, 49, 8), Palette.Cream, Fine);
            GameIcon.On(ink, Helped[effect], 0, 0, 88);
        }
        if (size == 2)
        {
            ink.Paint(Form.Ribbon(Form.Line(-56, -100, 0, -88, 56, -100), _ => 12), Palette.Gold, Fine);
            ink.Gem(0, -86, 20, liquid);
        }
        ink.Paint(Form.Box(-60, top - 26, 60, top + 14, 12), size == 2 ? Palette.Gold : Palette.Brass, Part);
        // The cork reaches 10 units below the upper edge of the collar, so no gap shows between
        // them. For the smallest flask it runs from -172 to -106 and the collar from -116 to -76.
        ink.Paint(Form.Box(-40, top - 82, 40, top - 16, 12), Palette.Leather, Part);
    }

    private static void HeartFlask(Ink ink)
    {
        using var _ = ink.Posed(0, 46);
        // The neck goes first so that the heart covers its lower end.
        ink.Paint(Form.Box(-34, -236, 34, -120, 10), Palette.Hex(0xA9C9C4), Part);
        ink.Paint(GameIcon.HeartForm(0, 0, 186), Palette.Hex(0xA9C9C4), Full);
        // Smaller than the glass heart of 186, so a rim of glass stays visible round the liquid.
        ink.Fill(GameIcon.HeartForm(0, 0, 162), Palette.Hex(0xC43A46));
        ink.Fill(Form.Blob(-130, -60, -110, -110, -60, -120, -90, -80, -110, -20), Palette.Fade(Palette.Cream, 0.8f));
        ink.Contour(GameIcon.HeartForm(0, 0, 186), 5.5f);
        ink.Paint(Form.Box(-46, -250, 46, -206, 10), Palette.Gold, Part);
        foreach (var (x, y, r) in new[] { (40f, 30f, 16f), (-10f, 80f, 12f), (70f, -30f, 10f) })
            ink.Fill(Form.Oval(x, y, r, r), Palette.Fade(Palette.Hex(0xF4A0A0), 0.8f));
    }

    private static void Scroll(Ink ink, int type)
    {
        ink.Paint(Form.Blob(-130, -170, -130, -170, 130, -170, 130, -170, 122, 0, 136, 170, 136, 170, -136, 170, -136, 170, -122, 0),
            Palette.Parchment, Full);
        // The rods come after the sheet and hide its upper and lower edges; the knobs come after
        // each rod and cover its ends.
        foreach (int s in Sides)
        {
            ink.Paint(Form.Box(-176, s * 180 - 32, 176, s * 180 + 32, 30), Palette.ParchmentDark, Part);
            foreach (int e in Sides)
                ink.Paint(Form.Oval(e * 186, s * 180, 22, 36), Palette.Walnut, Part);
        }
        // Weapons are turned by 45 degrees, as ItemFamily does for their own pictures. If the
        // table's piece has no design, the scroll keeps its writing and simply shows no picture.
        using (ink.Posed(0, -32, type == 1 ? 45 : 0, 0.42f))
            Design.Of(type, 1, Enchanted[type])?.Paint(ink, Grade.Plain(4, 2));
        // Two lines of writing; the second ends at 40 instead of 90, like the last line of a
        // paragraph.
        for (int i = 0; i < 2; i++)
            ink.Stroke(Form.Line(-90, 98 + i * 24, 20, 100 + i * 24, 90 - i * 50, 98 + i * 24), 6, Palette.InkSoft, 0.9f, 0.7f);
        foreach (var (x, y) in new[] { (-160f, -90f), (170f, 60f), (150f, -110f) })
            ink.Spark(x, y, 24, Palette.Arcane);
    }

    private static void Stone(Ink ink, int size, SKColor color, int kind)
    {
        // Radius 128, 152 or 176; sizes above 3 grow no further.
        float r = 104 + Math.Min(size, 3) * 24;
        // Kinds 0 to 4 get 5, 6, 7, 8 and 5 corners, kinds 5 to 9 get 9, 7, 8, 9 and 7. Kinds 0
        // and 4 share a shape and differ by colour.
        int corners = kind >= 5 ? 7 + kind % 3 : 5 + kind % 4;
        // Corner 0 is at the top and the count runs clockwise, as y points down. The index is a
        // float so that i + 0.5 gives the direction of the middle of an edge; reach is a share of
        // the radius.
        SKPoint Corner(float i, float reach)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            return new(sin * r * reach, -cos * r * reach);
        }
        Form Ring(float reach) => Form.Of([.. Enumerable.Range(0, corners).Select(i => Corner(i, reach))], true);

        // Golden points between the corners, for the upper kinds. They start at 0.75 of the
        // radius, so the stone painted afterwards hides their bases.
        if (kind >= 5)
            for (int i = 0; i < corners; i++)
                using (ink.Posed(0, 0, (i + 0.5f) * 360 / corners))
                    ink.Paint(Form.Poly(-34, -r * 0.75f, 0, -r * 1.3f, 34, -r * 0.75f), Palette.Gold, Part);
        // The setting of the largest stones, 1.14 times the radius, still lets the golden points
        // show, which reach 1.3.
        if (size >= 3)
            ink.Paint(Form.Oval(0, 0, r * 1.14f, r * 1.14f), Palette.Gold, Full);
        Tone stone = color;
        ink.Paint(Ring(1), stone, Part);
        // The facets round the table are lit from the upper left.
        for (int i = 0; i < corners; i++)
        {
            var middle = Corner(i + 0.5f, 1);
            // Runs from about -1 at the lower right to 1 at the upper left, because x + y is at
            // most 1.414 times the radius. The facet is then mixed with up to 55 percent of cream
            // or ink.
            float lit = -(middle.X + middle.Y) / (r * 1.42f);
            // For the last facet, i + 1 is a full turn and lands on corner 0 again, so the ring
            // closes without a remainder.
            ink.Fill(Form.Of([Corner(i, 0.96f), Corner(i + 1, 0.96f), Corner(i + 1, 0.56f), Corner(i, 0.56f)], true),
                Palette.Mix(color, lit > 0 ? Palette.Cream : Palette.Ink, MathF.Abs(lit) * 0.55f));
        }
        // The table fills the 0.56 of the radius that the facets leave open, light towards the
        // upper left to agree with them.
        ink.Fill(Ring(0.56f), stone.Light, color, new(-r * 0.4f, -r * 0.4f), new(r * 0.4f, r * 0.4f));
        ink.Contour(Ring(0.56f), 4, Palette.Fade(Palette.Cream, 0.6f));
        ink.Spark(-r * 0.36f, -r * 0.4f, r * 0.36f, SKColors.White);
    }

    private static void Egg(Ink ink, int index)
    {
        bool nest = index == 22;
        SKColor color = nest ? Palette.Linen : Elements[Math.Max(0, index - 1) % 5];
        // The straw is laid before the shell so that the egg sits in it.
        if (nest)
            for (int i = 0; i < 20; i++)
                ink.Stroke(Form.Line(-210 + i * 9, 150 + i % 4 * 18, i * 8 - 60, 200 - i % 3 * 14, 30 + i * 9, 160 + i % 5 * 12), 12,
                    i % 2 == 0 ? Palette.Oak : Palette.Walnut, 0.9f, 0.9f);
        var shell = Form.Blob(0, -226, 90, -150, 156, 10, 130, 160, 0, 216, -130, 160, -156, 10, -90, -150);
        ink.Paint(shell, Palette.Mix(color, Palette.Linen, 0.35f), Full);
        // The markings overrun the shell and are cut off at its edge. From number 1 on, (index +
        // 4) % 5 equals the place of the colour in Elements, so 1 is shadow with diamonds and 5 is
        // water with waves; the nest takes -1 and gets its own spots.
        using (ink.Within(shell))
            switch (nest ? -1 : (index + 4) % 5)
            {
                case -1:
                    foreach (var (x, y, r) in new[] { (-60f, -70f, 17f), (-96f, 40f, 24f), (-20f, 90f, 20f), (30f, -120f, 13f), (60f, 140f, 22f),
                        (-70f, 150f, 14f) })
                        ink.Fill(Form.Oval(x, y, r, r), Palette.Rose);
                    break;
                case 0:
                    foreach (var (x, y, r) in new[] { (-70f, -60f, 34f), (60f, -90f, 26f), (30f, 60f, 42f), (-90f, 110f, 28f), (100f, 150f, 30f) })
                        ink.Paint(Form.Poly(x, y - r, x + r * 0.4f, y, x, y + r, x - r * 0.4f, y), color, Fine);
                    break;
                case 1:
                    for (int i = 0; i < 8; i++)
                    {
                        var (s, c) = MathF.SinCos(i * MathF.Tau / 8);
                        // A ray is a triangle from the middle to two points 26 units either side
                        // of its axis. For i = 0 these are 260, 26 and 260, -26, well outside the
                        // shell.
                        ink.Fill(Form.Poly(0, 0, c * 260 - s * 26, s * 260 + c * 26, c * 260 + s * 26, s * 260 - c * 26),
                            Palette.Fade(color, 0.9f));
                    }
                    ink.Paint(Form.Oval(0, 0, 60, 60), Palette.Gold, Part);
                    break;
                case 2:
                    // Seven leaves in rows of three, each row 120 lower and 20 further right; the
                    // last, i = 6, stands alone at -70, 130.
                    for (int i = 0; i < 7; i++)
                        using (ink.Posed(-110 + i % 3 * 100 + i / 3 * 20, -110 + i / 3 * 120, i * 40))
                            ink.Paint(Form.Blob(0, 24, 0, 24, -22, -10, 0, -46, 0, -46, 22, -10), Palette.Leaf, Fine);
                    break;
                case 3:
                    ink.Flames(0, 230, 330, 320);
                    break;
                default:
                    for (int i = 0; i < 4; i++)
                        ink.Stroke(Form.Line(-180, -90 + i * 74, -90, -120 + i * 74, 0, -90 + i * 74, 90, -60 + i * 74, 180, -90 + i * 74), 24,
                            color, 1, 1);
                    break;
            }
        ink.Fill(Form.Blob(-100, -20, -80, -110, -30, -160, -40, -110, -74, -40), Palette.Fade(Palette.Cream, 0.75f));
        // The markings and the shine have painted over the inner part of the outline, so it is
        // drawn once more.
        ink.Contour(shell, 6);
        if (nest)
            SundryDesigns.Kick(ink);
    }

    /// <summary>Blackberry, lemon, apple, strawberry, plum.</summary>
    private static void Fruit(Ink ink, int kind)
    {
        // Its foot is at 0, -150, so the fruits call it before their body, which then covers the
        // foot.
        void Leaf(float angle)
        {
            using (ink.Posed(0, -150, angle))
                ink.Paint(Form.Blob(0, 0, 0, 0, -36, -46, 0, -110, 0, -110, 36, -46), Palette.Leaf, Part);
        }
        // The leaf shape points up, and the added 180 degrees fold the five sepals down over the
        // fruit, at 96 to 264 degrees. That is why it is called after the body.
        void Sepals()
        {
            for (int i = -2; i <= 2; i++)
                using (ink.Posed(0, -130, i * 42 + 180))
                    ink.Paint(Form.Blob(0, 0, 0, 0, -24, -50, 0, -100, 0, -100, 24, -50), Palette.Leaf, Part);
        }
        switch (kind)
        {
            case 0:
                ink.Paint(Form.Oval(0, 40, 150, 150), Palette.Hex(0x2E1F44), Full);
                int[] rows = [3, 4, 5, 4, 3];
                for (int row = 0; row < rows.Length; row++)
                    for (int i = 0; i < rows[row]; i++)
                    {
                        // Centres each row on 0: three berries lie at -72, 0 and 72, four at -108,
                        // -36, 36 and 108. Neighbouring rows are thus offset by half a step, and
                        // the dark oval shows in the gaps.
                        float x = (i - (rows[row] - 1) / 2f) * 72, y = -84 + row * 66;
                        ink.Paint(Form.Oval(x, y, 46, 44), Palette.Hex(0x54386A), Part);
                        ink.Fill(Form.Oval(x - 13, y - 13, 9, 8), Palette.Fade(Palette.Cream, 0.7f));
                    }
                Sepals();
                break;
            case 1:
                Leaf(54);
                ink.Paint(Form.Blob(-236, 20, -190, -10, -110, -120, 30, -144, 150, -80, 196, 0, 236, 30, 190, 70, 110, 150, -40, 170, -150, 100)
                    .Turn(-24, 0, 0), Palette.Hex(0xF0CE4E), Full);
                ink.Fill(Form.Blob(-110, 0, -60, -70, 20, -90, -20, -50, -80, 20), Palette.Fade(Palette.Cream, 0.7f));
                // Pores in two rows of four, each 12 units higher than the one to its left, to
                // follow the tilt of the lemon.
                for (int i = 0; i < 8; i++)
                    ink.Fill(Form.Oval(20 + i % 4 * 34, 30 + i / 4 * 50 - i % 4 * 12, 6, 5), Palette.Fade(Palette.Hex(0xA8782A), 0.6f));
                break;
            case 2:
                ink.Paint(Form.Ribbon(Form.Line(0, -120, 10, -180, 40, -226), _ => 11), Palette.Walnut, Fine);
                Leaf(64);
                ink.Paint(Form.Blob(0, -120, 90, -160, 190, -90, 196, 40, 120, 180, 40, 206, 0, 190, -40, 206, -120, 180, -196, 40, -190, -90,
                    -90, -160), Palette.Hex(0xC9402F), Full);
                ink.Fill(Form.Blob(-140, -20, -120, -90, -70, -110, -90, -60, -110, 20), Palette.Fade(Palette.Cream, 0.7f));
                break;
            case 3:
                ink.Paint(Form.Blob(0, -120, 110, -150, 190, -70, 150, 80, 0, 226, 0, 226, -150, 80, -190, -70, -110, -150),
                    Palette.Hex(0xD6453A), Full);
                for (int i = 0; i < 16; i++)
                {
                    // Four rows of four seeds. The step between them shrinks from 80 to 64, 48 and
                    // 32 as the fruit narrows, so the top row spans -120 to 120 and the bottom one
                    // -48 to 48.
                    float y = -70 + i / 4 * 66, x = (i % 4 - 1.5f) * (80 - i / 4 * 16);
                    ink.Paint(Form.Blob(x, y - 13, x + 8, y + 4, x, y + 10, x - 8, y + 4), Palette.Hex(0xF3D28A), new(3, 0, 0, 0));
                }
                Sepals();
                break;
            // Kind 4, the plum. The line down its front is the groove.
            default:
                ink.Paint(Form.Ribbon(Form.Line(0, -130, -10, -190, -40, -230), _ => 10), Palette.Walnut, Fine);
                Leaf(50);
                ink.Paint(Form.Blob(0, -140, 120, -130, 180, 0, 140, 140, 0, 206, -140, 140, -180, 0, -120, -130), Palette.Hex(0x7C4A8E), Full);
                ink.Stroke(Form.Line(10, -130, 50, 0, 20, 190), 8, Palette.Fade(Palette.Hex(0x42265A), 0.8f));
                ink.Fill(Form.Blob(-130, 0, -110, -70, -60, -96, -80, -40, -100, 30), Palette.Fade(Palette.Cream, 0.6f));
                break;
        }
    }

    /// <summary>
    /// Built from the foot up: the bowl reaches down to 44 and covers the top of the stem, which
    /// ends at 0.
    /// </summary>
    private static void Grail(Ink ink)
    {
        ink.Metal(Form.Blob(-120, 206, -120, 206, -70, 160, -24, 120, -24, 0, -24, 0, 24, 0, 24, 0, 24, 120, 70, 160, 120, 206, 120, 206),
            Palette.Gold, Part);
        ink.Paint(Form.Oval(0, 84, 50, 26), Palette.Brass, Fine);
        ink.Metal(Form.Blob(-166, -170, -166, -170, 166, -170, 166, -170, 136, -40, 0, 44, -136, -40), Palette.Gold, Full);
        ink.Paint(Form.Oval(0, -170, 168, 40), Palette.Gold, Part);
        // The smaller, darker oval inside the rim makes the cup look open.
        ink.Fill(Form.Oval(0, -170, 144, 25), Palette.Shade(Palette.Brass, 1));
        ink.Gem(0, -58, 36, Palette.Brick);
        foreach (int side in Sides)
            ink.Gem(side * 96, -78, 20, Palette.Teal);
    }

    /// <summary>A training doll: straw, a sack, and a target that somebody drew with love.</summary>
    private static void Doll(Ink ink)
    {
        Tone sack = Palette.Hex(0xCBA873);
        // Post and crossbar come first so that the sack hides where they cross.
        ink.Paint(Form.Box(-16, 100, 16, 236, 5), Palette.Walnut, Part);
        ink.Paint(Form.Ribbon(Form.Line(-200, -20, 0, -36, 200, -20), _ => 20), Palette.Walnut, Part);
        ink.Paint(Form.Blob(-96, -60, 0, -80, 96, -60, 110, 60, 70, 150, 0, 166, -70, 150, -110, 60), sack, Full);
        ink.Paint(Form.Oval(0, -140, 84, 84), sack, Full);
        // From the largest ring to the smallest, as each covers the middle of the one before.
        foreach (var (r, tone) in new[] { (62f, Palette.Brick), (42f, Palette.Linen), (22f, Palette.Brick) })
            ink.Paint(Form.Oval(0, 40, r, r), tone, Fine);
        foreach (int s in Sides)
        {
            // Two crossing strokes make each eye a sewn cross.
            ink.Stroke(Form.Line(s * 30 - 13, -166, s * 30 + 13, -140), 8, null, 0.9f, 0.9f);
            ink.Stroke(Form.Line(s * 30 + 13, -166, s * 30 - 13, -140), 8, null, 0.9f, 0.9f);
            // Three straws stick out at each end of the crossbar; they start 8 units apart and
            // spread to 26.
            for (int i = -1; i <= 1; i++)
                ink.Stroke(Form.Line(s * 190, -20 + i * 8, s * 232, -20 + i * 26), 9, Palette.Hex(0xE0C060), 0.9f, 0.5f);
        }
        ink.Stroke(Form.Line(-36, -106, 0, -94, 36, -108), 7, null, 0.8f, 0.8f);
        // The cord is tied last, over the seam where head and body overlap.
        ink.Paint(Form.Ribbon(Form.Line(-70, -72, 0, -60, 70, -72), _ => 10), Palette.Leather, Fine);
    }
}
