/*
 * Paints wide rooms that hold one scene each, chosen by number. Of derives wall, floor and colour
 * from the number, paints the chamber and its torches, and lets Thing add the scene in front. The
 * lights come last, on a separate layer. Folk and Basin serve several scenes, and the scenes share
 * the centre X and the ground line Foot, so moving either shifts nearly everything. The variant
 * alters only scenes 1 and 12.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Rooms in which something waits that is no monster, by their numbers from 1 to 26.</summary>
internal static class Encounters
{
    public const int Count = 26;
    private const float X = 1280, Foot = 1080;

    /// <summary>
    /// The number should be 1 to Count; Thing answers any other with its default chest, though
    /// negative numbers can already fail at the colour index.
    /// </summary>
    public static Picture Of(int number, int variant) => LegendRoom.Framed(400 + number, Palette.Hex(0x6A6478), (ink, light) =>
    {
        // The remainder changes the wall with each number: 4 is a cave, 5 stone, 6 brick, 7
        // planks.
        var (wall, floor) = (number % 4) switch
        {
            0 => (Walls.Cave, Floors.Earth),
            1 => (Walls.Stone, Floors.Flags),
            2 => (Walls.Brick, Floors.Flags),
            _ => (Walls.Planks, Floors.Boards)
        };
        // The colour changes only every fourth number, so 1 to 3 share the first and 4 to 7 the
        // second. Wall and colour together repeat after 16: room 17 has the same pair as room 1.
        SKColor colour = new[] { Palette.Hex(0x8A7E90), Palette.Hex(0x9A8874), Palette.Hex(0x7A8A84), Palette.Hex(0x94707A) }[number / 4 % 4];
        var chamber = new Chamber(wall, colour, floor, Palette.Shade(colour, 0.25f)) { Posts = [], Beams = wall == Walls.Planks };
        // Chamber, torches and scene must share this bend to stay lined up with one another. The
        // chamber comes first because it would cover the rest.
        using (ink.Bent(chamber.Bend))
        {
            chamber.Paint(ink);
            foreach (float x in new[] { 480f, 2080f })
                Stables.Torch(ink, x, 520);
            Thing(ink, number, variant);
        }
        chamber.Air(light);
        // The same two places as the torches above, 800 to either side of X. The lists are
        // separate, so a moved torch needs its light moved too.
        foreach (float x in new[] { 480f, 2080f })
        {
            light.Lamp(x, 450, 900, Palette.Hex(0xD08848), 0.8f);
            light.Haze(x, 450, 180, Palette.Ember, 0.35f);
        }
        light.Lamp(X, 860, 800, Palette.Hex(0xC8A078), 0.6f);
    });

    /// <summary>
    /// Stands a figure on the ground line at x. What it holds is drawn by the optional callback,
    /// and null leaves that out. The hat number comes from the class and stays within 1 to 3.
    /// </summary>
    private static void Folk(Ink ink, HeroClass hero, HeroRace race, string pose, float x, Action<Ink>? holds = null) =>
        HeroFigure.Place(ink.Canvas, Guests.Look(hero, race, false, 2, 3, 1, 4, 5, 4, 5, 2, 3), HeroPose.Of(pose), x, Foot, 640, false, holds,
            Guests.Hat((int)hero % 3 + 1, 3, 4, 2));

    private static void Basin(Ink ink, Tone water, Tone stone)
    {
        ink.Masonry(new(new(X - 330, Foot - 130), new(X + 330, Foot - 130), new(X + 300, Foot + 20), new(X - 300, Foot + 20)), stone, 2, 110, Medium);
        // The rim is 340 from its centre and the water 290, which leaves a ring of stone about 50
        // wide at the sides. The water must therefore come after the rim.
        ink.Paint(Form.Oval(X, Foot - 130, 340, 62), stone.Lighter(0.2f), Large);
        ink.Paint(Form.Oval(X, Foot - 132, 290, 46), water, Medium);
    }

    private static void Thing(Ink ink, int number, int variant)
    {
        // The numbers 6, 10, 13 and 18 have no case and share the default chest. Within a case the
        // order runs from back to front.
        switch (number)
        {
            case 1:
                Basin(ink, variant > 1 ? Palette.Hex(0x8A8A80) : Palette.Hex(0xC84A5A), Palette.Hex(0xB4A8A0));
                GameIcon.On(ink, Sign.Friend, X, Foot - 330, 260);
                // Three streams start 40 apart and end 170 apart at y = 940, just above the
                // basin's rim at 950. The one for i = 0 falls straight.
                for (int i = -1; i <= 1; i++)
                    ink.Stroke(Form.Line(X + i * 40, Foot - 260, X + i * 130, Foot - 250, X + i * 170, Foot - 140), 20,
                        Palette.Hex(0xE88A90), 0.8f, 0.5f);
                break;
            case 2:
                ink.Paint(Form.Oval(X, Foot, 420, 110).Wobble(3, 14, 60), Palette.Hex(0x140E1A), Large);
                // Two pairs of eyes in the dark, each eye 17 from the middle of its pair.
                foreach (var (x, y) in new[] { (-90f, -10f), (70f, 20f) })
                    foreach (int s in new[] { -1, 1 })
                        ink.Fill(Form.Oval(X + x + s * 17, Foot + y, 10, 8), Palette.Candle);
                break;
            case 3:
                // The list is also the painting order: the small rock of 170 comes last and stands
                // in front of the large one.
                foreach (var (x, s) in new[] { (-330f, 260f), (0f, 420f), (330f, 300f), (170f, 170f) })
                    Land.Rock(ink, X + x, Foot + 10, s, Palette.Hex(0x9A8E88));
                break;
            case 4:
                ink.Paint(Form.Blob(300, Foot, 800, Foot - 90, 1280, Foot - 60, 1800, Foot - 100, 2300, Foot, 2000, Foot + 170, 1280, Foot + 130,
                    600, Foot + 180), new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), Large);
                // Five stones cross the glowing stream from x = 700 to 1860, by turns at y = 1100
                // and 1130.
                for (int i = 0; i < 5; i++)
                    ink.Paint(Form.Oval(700 + i * 290, Foot + 20 + i % 2 * 30, 90, 30), Palette.Hex(0x6A5058), Large);
                break;
            case 5:
                ink.Paint(Form.Box(X - 200, 470, X + 200, 720, 20), Palette.Hex(0x5A4050), Large);
                GameIcon.On(ink, Sign.Sound, X, 595, 220);
                GameIcon.On(ink, Sign.Chat, X + 330, 420, 170);
                break;
            case 7:
                Basin(ink, Palette.Hex(0x4E7E94), Palette.Hex(0xA89A90));
                foreach (int s in new[] { -1, 1 })
                    ink.Paint(Form.Box(X + s * 280 - 17, Foot - 560, X + s * 280 + 17, Foot - 120, 4), Palette.Oak, Large);
                // The posts begin at y = 520 and the roof's lower edge is at 560, so the roof,
                // painted after them, hides their top 40.
                ink.Paint(Form.Poly(X - 380, Foot - 520, X, Foot - 720, X + 380, Foot - 520), Palette.Brick, Large);
                GameIcon.On(ink, Sign.Gold, X, Foot - 300, 130);
                break;
            case 8:
                Folk(ink, HeroClass.Bard, HeroRace.Gnome, "serve", X - 40);
                foreach (var (x, sign) in new[] { (-330f, Sign.Stone), (0f, Sign.List), (330f, Sign.Attack) })
                    GameIcon.On(ink, sign, X + x, 400, 170);
                break;
            case 9:
                ink.Paint(Form.Blob(300, Foot + 30, 1280, Foot - 50, 2300, Foot + 30, 2300, Foot + 190, 300, Foot + 190),
                    Palette.Hex(0x7E9A4E), Large);
                Setting.Arch(ink, X, Foot - 60, 520, 480, Palette.Hex(0x1C2420), Palette.Hex(0x8A8E84));
                // Five bars, 90 apart, run from y = 620 down to 1020, the line on which the arch
                // stands.
                for (int i = -2; i <= 2; i++)
                    ink.Stroke(Form.Line(X + i * 90, 620, X + i * 90, Foot - 60), 20, Palette.Iron, 1, 1);
                break;
            case 11:
                for (int i = -1; i <= 1; i++)
                {
                    // Since i starts at -1, the colour index is i + 1. Each curtain is 280 wide
                    // and the step 330, which leaves gaps of 50.
                    ink.Drape(Form.Box(X + i * 330 - 140, 420, X + i * 330 + 140, Foot), new[] { Palette.Brick, Palette.Denim, Palette.Leaf }[i + 1],
                        Form.Line(X + i * 330 - 120, 420, X + i * 330 - 120, Foot),
                        Form.Line(X + i * 330 + 120, 420, X + i * 330 + 120, Foot), 5, Large);
                }
                // The rod is painted last to cover the curtains' upper edge at y = 420.
                ink.Paint(Form.Box(X - 520, 396, X + 520, 424, 8), Palette.Brass, Medium);
                break;
            case 12:
                ink.Paint(Form.Blob(X - 190, Foot - 40, X - 190, Foot - 40, X - 190, 640, X, 520, X + 190, 640, X + 190, Foot - 40,
                    X + 190, Foot - 40), Palette.Hex(0x9A94A0), Large);
                GameIcon.On(ink, variant == 2 ? Sign.Lock : Sign.Raid, X, 740, 200);
                // The earth comes after the stone and hides its lower edge at y = 1040.
                ink.Paint(Form.Oval(X, Foot + 30, 360, 80), Palette.Hex(0x6A5040), Large);
                break;
            case 14:
                for (int row = 0; row < 4; row++)
                    for (int i = 0; i < 5 - row; i++)
                    {
                        // Rows hold 5, 4, 3 and 2, and each row starts half a step further in: row
                        // 0 at x = 960, row 1 at 1040. The division by 2f matters, as whole
                        // numbers would turn 1.5 into 1 and lose that half step. Rows rise by 126
                        // against a height of 136, so they overlap by 10.
                        float x = X + (i - (4 - row) / 2f) * 160, y = Foot - 60 - row * 126;
                        ink.Paint(Form.Oval(x, y, 78, 68), Palette.Pine, Large);
                        ink.Contour(Form.Oval(x, y, 44, 38), 6, Palette.Leather);
                        ink.Contour(Form.Oval(x, y, 20, 17), 6, Palette.Leather);
                    }
                break;
            case 15 or 23:
                // Two rooms share this scene and differ in the trader's race, the counter's colour
                // and the order of the bottles. The trader is drawn first, so the counter covers
                // the legs.
                Folk(ink, HeroClass.Scout, number == 15 ? HeroRace.Gnome : HeroRace.Goblin, "serve", X - 30);
                Counter(ink, X - 480, X + 480, Foot + 60, 260, Palette.Hex(number == 15 ? 0x8A5C38u : 0x5E4460u), 4);
                for (int i = 0; i < 5; i++)
                    Props.Bottle(ink, X - 380 + i * 190, Foot - 206, 150,
                        new[] { Palette.Brick, Palette.Fel, Palette.Denim, Palette.Ochre, Palette.Plum }[(i + number) % 5], i % 3);
                break;
            case 16:
                GameIcon.On(ink, Sign.Wheel, X, 700, 640);
                break;
            case 17:
                Setting.Web(ink, 760, 200, 1000, 1);
                // The inner shift puts the spider's own point (256, 470) at the outer origin, so
                // it stands on the ground at X and grows from there by 1.3.
                using (ink.Posed(X, Foot, 0, 1.3f))
                using (ink.Posed(-256, -470))
                    Animals.Spider(ink, new(2, Mood.Calm, new Dice(4)));
                break;
            case 19:
                // The posts lean inwards, from 380 off the middle at the foot to 200 at the top,
                // and the board painted after them hides where they pass behind it.
                foreach (int s in new[] { -1, 1 })
                    ink.Stroke(Form.Line(X + s * 380, Foot, X + s * 200, 500), 40, Palette.Oak, 1, 1);
                ink.Board(new(new(X - 420, 560), new(X + 420, 540), new(X + 430, 800), new(X - 410, 820)), Palette.Pine, Large, 6);
                GameIcon.On(ink, Sign.Hammer, X - 150, 680, 190);
                GameIcon.On(ink, Sign.Warning, X + 150, 680, 190);
                break;
            case 20:
                ink.Paint(Form.Box(X - 380, 480, X + 380, 980, 40), Palette.Walnut, Large);
                ink.Paint(Form.Box(X - 320, 530, X + 190, 930, 60), Palette.Hex(0x9AC8D0), Large);
                // The slime's standing point is set on the lower edge of the pale pane at y = 930,
                // near its middle, and the scale of 0.74 keeps that point in place.
                using (ink.Posed(X - 70, 930, 0, 0.74f))
                using (ink.Posed(-256, -470))
                    Oddities.Slime(ink, new(1, Mood.Calm, new Dice(4)));
                foreach (float y in new[] { 620f, 740, 860 })
                    ink.Paint(Form.Oval(X + 286, y, 40, 40), Palette.Brass, Large);
                foreach (int s in new[] { -1, 1 })
                    ink.Stroke(Form.Line(X, 480, X + s * 170, 300), 13, Palette.Iron, 1, 1);
                break;
            case 21:
                for (int row = 0; row < 2; row++)
                {
                    Shelf(ink, X - 560, X + 560, 620 + row * 290, Palette.Oak);
                    for (int i = 0; i < 5; i++)
                    {
                        // Five jars stand on each shelf, from x = 840 to 1720, with y as the shelf
                        // line. The lid is painted last and reaches 6 below the jar's top, so no
                        // gap shows.
                        float x = X - 440 + i * 220, y = 620 + row * 290;
                        ink.Paint(Form.Box(x - 70, y - 190, x + 70, y, 24), Palette.Hex(0x9AC0C0), Large);
                        GameIcon.On(ink, Sign.Soul, x, y - 90, 120);
                        ink.Paint(Form.Box(x - 50, y - 220, x + 50, y - 184, 8), Palette.Leather, Medium);
                    }
                }
                break;
            case 22:
                foreach (var (x, s) in new[] { (-470f, 260f), (-170f, 420f), (190f, 340f), (470f, 240f) })
                    Setting.Crystal(ink, X + x, Foot + 20, s, Palette.Witch);
                break;
            case 24:
                // Six arcs from the outside in, with radii 60 apart and strokes 62 wide, so
                // neighbours overlap by 2 and no wall shows between them.
                foreach (var (r, c) in new[]
                {
                    (620f, Palette.Brick), (560f, Palette.Pumpkin), (500f, Palette.Candle), (440f, Palette.Leaf), (380f, Palette.Denim),
                    (320f, Palette.Plum)
                })
                    ink.Stroke(Form.Line([.. Enumerable.Range(0, 25).SelectMany(i =>
                {
                    // Twenty-five points go from pi to two pi, where the sine is not above zero,
                    // so the arc rises over y = 1040. For r = 620 the middle point, i = 12, is
                    // (1280, 420). SelectMany flattens the pairs into the x, y list that Line
                    // takes.
                    var (s, co) = MathF.SinCos(MathF.PI + i * MathF.PI / 24);
                    return new[] { X + co * r, Foot - 40 + s * r };
                })]), 62, Palette.Fade(c, 0.9f), 1, 1);
                // Painted after the arcs, so it stands in front of their right end.
                Cauldron(ink, X + 470, Foot + 40, 260, Palette.Gold);
                break;
            case 25:
                foreach (var (x, c) in new[] { (-480f, Palette.Hex(0xD8B458)), (0f, Palette.Hex(0x9A6A3D)), (480f, Palette.Hex(0xA85C48)) })
                {
                    House.Paint(ink, X + x, Foot - 30, new(250, 180, c, Palette.Shade(c, 0.4f)) { Depth = 70, Lit = true, Lean = 0.3f });
                    // Each boar stands 60 to the right of its house and 80 lower on the picture,
                    // which places it in front.
                    using (ink.Posed(X + x + 60, Foot + 50, 0, 0.44f))
                    using (ink.Posed(-256, -470))
                        Animals.Boar(ink, new(2, Mood.Calm, new Dice(4)));
                }
                break;
            case 26:
                // The hammer is given as a callback and drawn in the coordinates of the hand, with
                // the head above the grip at negative y.
                Folk(ink, HeroClass.Mage, HeroRace.Human, "cheer", X, hand =>
                {
                    ink.Paint(Form.Box(-8, -100, 8, 40, 4), Palette.Walnut, Medium);
                    ink.Paint(Form.Box(-50, -150, 50, -90, 8), Palette.Oak, Medium);
                });
                Counter(ink, X - 260, X + 260, Foot + 70, 330, Palette.Walnut, 2);
                foreach (float x in new[] { -560f, 560 })
                    Chest(ink, X + x, Foot + 30, 260, x > 0);
                break;
            default:
                Chest(ink, X, Foot, 340, true);
                break;
        }
    }
}
