/*
 * Builds the room scenes for the guild, the hall of fame, the engine room, the portrait studio and
 * the hero's bedroom, and keeps them in static fields beside those for the post and the muster.
 * Each scene method makes a Chamber and returns a RoomScene with a number, a colour, that chamber
 * and two callbacks, one for paint and one for light. The paint callbacks start with the chamber
 * and work forward, so moving a call changes what covers what. Lights are placed by their own
 * numbers, which repeat the positions of lamps, candles and windows in the paint callback. The
 * smaller methods draw furniture and ornaments in the coordinates of the room, whose middle is at
 * x = 1280.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Rooms in which one reads, counts, boasts and sleeps. Their middle is calm, since lists and pages lie there.</summary>
internal static partial class Halls
{
    /// <summary>
    /// These two stand before the scenes because static fields are filled in the order of the text.
    /// A scene method that read them directly would otherwise find empty colours.
    /// </summary>
    private static readonly SKColor Warm = Palette.Hex(0xC08848), Daylight = Palette.Hex(0xB8A888);

    /// <summary>
    /// The scenes are built once, when the class is first initialised, and then shared. Two of them
    /// come from the same method with another cloth, another number and, for the fort, no arms over
    /// the fire. Inside this class the plain name Studio means the scene in this field.
    /// </summary>
    public static readonly RoomScene GuildHall = Guild(Palette.Royal, 57), GuildFort = Guild(Palette.Wine, 58, hasArms: false), Fame = HallOfFame(),
        Post = PostOffice(), Engine = EngineRoom(), Studio = PortraitStudio(), Muster = MusterHall(), Bedroom = HeroRoom();

    private static void Chandelier(Ink ink, float x, float y, float radius)
    {
        ink.Stroke(Form.Line(x, -20, x, y - 60), 13, null, 1, 1);
        // The chains are spaced unevenly, and they end at the height of the rim. The hoop is
        // painted after them and covers their lower ends.
        foreach (float side in new[] { -1f, -0.3f, 0.45f, 1 })
            ink.Stroke(Form.Line(x, y - 92, x + side * radius * 0.92f, y), 7, null, 1, 1);
        var rim = Form.Oval(x, y, radius, radius * 0.2f);
        ink.Hoop(rim, 34, 24, Palette.Hex(0x7A4C2C));
        // Candles follow the front curve of the flat rim, so the outer two stand higher than the
        // three between. With a radius of 150 they are 64.5 apart, the outer ones 9 below the
        // middle of the rim and the others 27.
        for (int i = 0; i < 5; i++)
            Props.Candle(ink, x - radius * 0.86f + i * radius * 0.43f, y + (i is 0 or 4 ? 0.06f : 0.18f) * radius, 84);
    }

    /// <param name="hasArms">Over the fire. Where a guild hangs up its own, there are no others.</param>
    private static RoomScene Guild(SKColor cloth, int seed, bool hasArms = true)
    {
        var chamber = new Chamber(Walls.Stone, Palette.Hex(0xA8968A), Floors.Boards, Palette.Hex(0x8A5C3C))
        {
            Panels = 0.8f, Posts = [-5.1f, -2.9f, 2.9f, 5.1f]
        };
        return new(seed, Palette.Hex(0x665A78), chamber, ink =>
        {
            // The chamber fills the background, so it has to come before everything that stands in
            // it.
            chamber.Paint(ink);
            // The fire that has to warm everybody, and does not.
            ink.Masonry(new(new(1060, 60), new(1500, 60), new(1560, 560), new(1000, 560)), Palette.Hex(0x96867C), 6, 110, Medium);
            ink.Board(new(new(1022, 30), new(1538, 30), new(1530, 96), new(1030, 96)), Palette.Hex(0x5E3B26), Large, 3);
            ink.Masonry(new(new(980, 600), new(1580, 600), new(1580, 985), new(980, 985)), Palette.Hex(0xA69688), 5, 120, Medium);
            // The dark opening lies over the masonry and under the flames; painted later, it would
            // put the fire out.
            ink.Paint(Form.Blob(1090, 985, 1090, 985, 1090, 760, 1180, 690, 1380, 690, 1470, 760, 1470, 985, 1470, 985),
                Palette.Hex(0x1E1216), Large);
            ink.Flames(1280, 968, 300, 140);
            // The chimney ends at 560 and the hearth begins at 600. This board covers the 40
            // between them, where the wall would otherwise show through, so it has to follow both.
            ink.Board(new(new(950, 560), new(1610, 560), new(1620, 616), new(940, 616)), Palette.Hex(0x6E4529), Large, 5);
            if (hasArms)
                HouseArms(ink, cloth);
            // The banners mirror each other about 1280: 280 with 2280, and 520 with 2040. The left
            // pair bears the sign of attack, the right pair that of defence.
            foreach (float x in new[] { 280f, 520f, 2040f, 2280f })
                Banner(ink, x, 270, 150, 430, cloth, x < 1280 ? Sign.Attack : Sign.Defend);
            // The long table, for plans and for those asleep under them.
            foreach (float x in new[] { 330f, 700f, 1860f, 2230f })
                Props.Stool(ink, x, 1150, 150, Palette.Hex(0x8A5530));
            foreach (int s in Sides)
            {
                // The two tables stand at 510 and 2050. Their stools were painted before them and
                // so end up behind. Top, front edge and legs meet at 1070 and 1100, so a change in
                // one height has to be carried into the next.
                float x = 1280 + s * 770;
                ink.Board(new(new(x - 320, 1010), new(x + 320, 1010), new(x + 350, 1070), new(x - 350, 1070)), Palette.Hex(0xA06A3C), Large, 5);
                ink.Board(new(new(x - 350, 1070), new(x + 350, 1070), new(x + 350, 1100), new(x - 350, 1100)), Palette.Hex(0x8A5530), Large, 3);
                foreach (int k in Sides)
                    ink.Paint(Form.Box(x + k * 290 - 22, 1100, x + k * 290 + 22, 1240, 4), Palette.Hex(0x7A4A2C), Large);
                Props.Mug(ink, x - 180, 1056, 84, Palette.Pine);
                Props.Candle(ink, x + 60, 1046, 96);
                Props.Mug(ink, x + 220, 1062, 78, Palette.Iron);
                ink.Sheet(new(new(x - 110, 1024), new(x + 10, 1020), new(x + 20, 1060), new(x - 120, 1062)), 4, Fine);
            }
            Rug(ink, 1280, 1180, 760, cloth);
            Chandelier(ink, 800, 240, 150);
            Chandelier(ink, 1760, 240, 150);
        }, light =>
        {
            light.Lamp(1280, 880, 1300, Palette.Hex(0xE08848), 0.9f, 0.8f);
            light.Haze(1280, 880, 380, Palette.Ember, 0.26f);
            // These are the candles on the tables, at 510 + 60 and 2050 + 60. If a table or its
            // candle moves, its light has to be moved here by hand.
            foreach (float x in new[] { 570f, 2110f })
            {
                light.Lamp(x, 960, 700, Warm, 0.6f);
                light.Haze(x, 950, 130, Palette.Candle, 0.35f);
            }
            light.Lamp(1280, 330, 700, Warm, 0.4f);
        });
    }

    private static void HouseArms(Ink ink, SKColor cloth)
    {
        ink.Paint(Form.Blob(1150, 180, 1150, 180, 1410, 180, 1410, 180, 1410, 380, 1280, 500, 1150, 380), cloth, Large);
        // The gold line runs 24 inside the edge of the shield at the top and the sides, and 30
        // above its point.
        ink.Contour(Form.Blob(1174, 204, 1174, 204, 1386, 204, 1386, 204, 1386, 370, 1280, 470, 1174, 370), 8, Palette.Gold);
        GameIcon.On(ink, Sign.Guild, 1280, 318, 170);
        // The sign of s chooses the weapon, its side and its tilt together, so the two hang at
        // 1050 and 1510 and lean in opposite directions. They come after the shield and lie over
        // its edges.
        foreach (int s in Sides)
            Item(ink, s < 0 ? "itm1_7_4_1" : "itm1_22_4_1", 1280 + s * 230, 330, 260, s * 24);
    }

    private static RoomScene HallOfFame()
    {
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0xB8A692), Floors.Tiles,
            Palette.Hex(0xA89482))
        { Posts = [], Beams = false, Sway = 0.6f };
        return new(59, Palette.Hex(0x74687C), chamber, ink =>
        {
            chamber.Paint(ink);
            ink.Board(new(new(-40, 40), new(2600, 40), new(2600, 150), new(-40, 150)), Palette.Hex(0xC9B698), Large, 2);
            // With a foot at 985 and a height of 815 the shaft ends at 170, and its capital begins
            // at 148, just inside the beam that ends at 150. A shorter column would leave a gap
            // below the beam.
            foreach (float x in new[] { 110f, 670f, 1890f, 2450f })
                Column(ink, x, 985, 815);
            for (int i = 0; i < 26; i++)
                ink.Paint(Form.Poly(i * 100 + 8, 150, i * 100 + 80, 150, i * 100 + 44, 190), i % 2 == 0 ? Palette.Wine : Palette.Ochre, Fine);
            // One index ties together the place of a niche, the sign on its plate and the face
            // above it. Both small arrays below hold four entries, so a fifth niche needs both of
            // them longer as well as a higher limit.
            for (int i = 0; i < 4; i++)
            {
                float x = new[] { 400f, 940f, 1620f, 2160f }[i];
                ink.Paint(Form.Blob(x - 170, 830, x - 170, 830, x - 170, 420, x - 100, 290, x + 100, 290, x + 170, 420, x + 170, 830, x + 170, 830),
                    Palette.Hex(0x6A5062), Large);
                ink.Paint(Form.Box(x - 110, 690, x + 110, 960, 5), Palette.Hex(0xD2C2A8), Large);
                ink.Paint(Form.Box(x - 136, 664, x + 136, 704, 5), Palette.Hex(0xE0D2B8), Large);
                ink.Paint(Form.Box(x - 136, 930, x + 136, 975, 5), Palette.Hex(0xE0D2B8), Large);
                ink.Paint(Form.Box(x - 76, 750, x + 76, 830, 6), Palette.Gold, Medium);
                GameIcon.On(ink, new[] { Sign.Honour, Sign.Level, Sign.Gold, Sign.Raid }[i], x, 790, 70);
                // The bust comes last so that it stands in front of the niche and on the slab,
                // which spans 664 to 704.
                Marble(ink, x, 684, i);
            }
            // The carpet widens from 240 at the wall to 720 at the front, which makes it lie on
            // the floor. The gold lines keep to the same slant: they run 16 inside the edge at the
            // back and 40 inside it at the front.
            ink.Paint(Form.Poly(1160, 975, 1400, 975, 1640, 1470, 920, 1470), Palette.Wine, Large);
            foreach (int s in Sides)
                ink.Stroke(Form.Line(1280 + s * 104, 975, 1280 + s * 320, 1470), 14, Palette.Gold, 1, 1);
            ink.Paint(Form.Box(1180, 860, 1380, 975, 5), Palette.Hex(0xD2C2A8), Large);
            GameIcon.On(ink, Sign.HallOfFame, 1280, 738, 320);
        }, light =>
        {
            light.Lamp(1280, 600, 1300, Palette.Hex(0xC8A068), 0.75f);
            light.Haze(1280, 700, 420, Palette.Candle, 0.24f);
            // One small light for each niche; the positions repeat those in the paint callback and
            // have to be changed along with them.
            foreach (float x in new[] { 400f, 940f, 1620f, 2160f })
                light.Lamp(x, 520, 340, Palette.Hex(0xB89870), 0.45f);
            light.Shaft(Form.Poly(797, -1220, 878, -1220, 1500, 1100, 1000, 1150), Palette.Hex(0xFFE2A0), 0.14f, 20, true);
        });
    }

    /// <summary>
    /// This field is filled after the scenes, which stand higher in the text. HallOfFame reaches it
    /// only through Marble in its paint callback; read directly in a scene method's body, it would
    /// still hold its default.
    /// </summary>
    private static readonly Garb Toga = new(Cut.Shawl, Palette.Linen, Palette.Cream, Palette.Linen);

    /// <summary>The great of the past, in stone: the face of a hero without its colours.</summary>
    private static void Marble(Ink ink, float x, float y, int number)
    {
        // The numbers 0 to 3 become rolls 3, 10, 17 and 24, which keeps each niche to its own
        // roll. The with expression makes a changed copy, so the rolled look itself keeps its
        // garb.
        using var bust = HeroPortrait.Statue(Cast.Roll(number * 7 + 3) with { Garb = Toga }, 495);
        // Each of red, green and blue becomes 0.3 red + 0.5 green + 0.2 blue, and alpha passes
        // through. The weights add up to 1, so white stays white.
        using var grey = SKColorFilter.CreateColorMatrix([0.3f, 0.5f, 0.2f, 0, 0, 0.3f, 0.5f, 0.2f, 0, 0, 0.3f, 0.5f, 0.2f, 0, 0, 0, 0, 0, 1, 0]);
        // A table that maps each value to itself, since the filter below takes alpha first and the
        // outline of the bust must not change.
        byte[] opacity = [.. Enumerable.Range(0, 256).Select(alpha => (byte)alpha)];
        // For a lightest value of 250, shade 0 becomes 40, shade 70 becomes about 153 and shade
        // 255 becomes 246. The curve climbs steeply up to 70 and slowly after it, and it stays
        // below the lightest value, so the cast to a byte cannot overflow.
        using var tint = SKColorFilter.CreateTable(opacity, Tint(Palette.Cream.Red), Tint(Palette.Cream.Green), Tint(Palette.Cream.Blue));
        // The second filter is applied first: grey, then tint. The other way round, the matrix
        // would take the warm tint out again and leave plain grey.
        using var marble = SKColorFilter.CreateCompose(tint, grey);
        using var paint = new SKPaint { ColorFilter = marble };
        ink.Canvas.DrawImage(bust, x - 252, y - 487, ink.Sampling, paint);

        // Lines stay dark, and whatever had a colour is nearly white.
        static byte[] Tint(byte lightest) =>
            [.. Enumerable.Range(0, 256).Select(shade => (byte)(lightest * (shade < 70 ? 0.16f + shade * 0.0065f : 0.615f + (shade - 70) * 0.002f)))];
    }

    public static void Column(Ink ink, float x, float y, float height, SKColor? colour = null)
    {
        // Without a colour the column is of pale stone. Here x, y is the middle of its foot, and
        // the shaft narrows from 104 at the foot to 84 at the top.
        Tone stone = colour ?? Palette.Hex(0xD6C8B0);
        ink.Paint(Form.Blob(x - 52, y, x - 52, y, x - 46, y - height * 0.5f, x - 42, y - height, x - 42, y - height, x + 42, y - height,
            x + 42, y - height, x + 46, y - height * 0.5f, x + 52, y, x + 52, y), stone, new(6, 30, 6, 0.3f));
        // The three grooves are only gathered here. They get their colour from the flush after the
        // loop, which therefore has to come before any other strokes are added.
        for (int i = -1; i <= 1; i++)
            ink.AddStroke(Form.Line(x + i * 20, y - height + 30, x + i * 22, y - 40), 6, 0.8f, 0.8f);
        ink.FlushStrokes(Palette.Fade(stone.Dark, 0.6f));
        // The same two boxes serve as capital and base. The test against y - 50 tells which end
        // this is: at the top the narrow band hangs below the slab, at the foot it sits above it.
        // The column has to be higher than 50 for the two to be told apart.
        foreach (float at in new[] { y - height, y - 10 })
        {
            ink.Paint(Form.Box(x - 74, at - 22, x + 74, at + 18, 7), stone.Lighter(0.15f), Large);
            ink.Paint(Form.Box(x - 62, at + (at < y - 50 ? 16 : -44), x + 62, at + (at < y - 50 ? 38 : -20), 6), stone, Medium);
        }
    }

    /// <summary>Levers and wheels behind everything that can be set.</summary>
    private static RoomScene EngineRoom()
    {
        var chamber = new Chamber(Walls.Brick, Palette.Hex(0x9A6A58), Floors.Flags, Palette.Hex(0x7A6E6C)) { Posts = [-5.1f, 5.1f] };
        return new(61, Palette.Hex(0x605A72), chamber, ink =>
        {
            chamber.Paint(ink);
            // Gears later in the list lie over earlier ones where they meet, so the order decides
            // which wheel is in front.
            foreach (var (x, y, r, teeth, tone) in new[]
            {
                (420f, 520f, 200f, 16, Palette.Brass), (700f, 690f, 120f, 11, Palette.Iron), (230f, 760f, 110f, 10, Palette.Bronze),
                (2160f, 500f, 230f, 18, Palette.Iron), (1870f, 640f, 110f, 10, Palette.Brass), (2400f, 760f, 140f, 12, Palette.Bronze),
                (1270f, 380f, 150f, 13, Palette.Bronze)
            })
                Gear(ink, x, y, r, teeth, tone);
            ink.Paint(Form.Ribbon(Form.Line(-20, 300, 900, 290, 960, 330, 970, 640, 1040, 700, 1560, 700, 1620, 640, 1630, 320, 1700, 280, 2600, 290)
                .Resample(80), _ => 24), Palette.Hex(0xB8743C), Large);
            // The clamps follow the pipe by hand. Between 1000 and 1600 it runs low, at 700, and
            // elsewhere along the top near 290; so the clamp at 1300 spans 664 to 736 and the one
            // at 820 spans 254 to 326. A new bend in the pipe needs a new range here.
            foreach (float x in new[] { 140f, 820f, 1300f, 1760f, 2300f })
                ink.Paint(Form.Box(x - 20, (x is > 1000 and < 1600 ? 700 : 290) - 36, x + 20, (x is > 1000 and < 1600 ? 700 : 290) + 36, 6),
                    Palette.Brass, Medium);
            for (int i = 0; i < 5; i++) // levers, one of them forbidden
            {
                // The levers stand from 1060 to 1500, each with its own tilt in degrees. The last
                // one has a tilt of 0 and is also the one given the red knob.
                float x = 1060 + i * 110, a = new[] { -26f, 20, -14, 28, 0 }[i];
                ink.Paint(Form.Box(x - 34, 820, x + 34, 985, 8), Palette.Iron, Large);
                ink.Paint(Form.Box(x - 8, 836, x + 8, 960, 5), Palette.Ink, Fine);
                // Inside the pose the origin is the pivot at the foot of the slot, so rod and knob
                // are drawn upwards from 0 and swing about that point together.
                using (ink.Posed(x, 930, a))
                {
                    ink.Paint(Form.Box(-8, -190, 8, 0, 4), Palette.Steel, Medium);
                    ink.Paint(Form.Oval(0, -196, 26, 26), i == 4 ? Palette.Brick : Palette.Walnut, Medium);
                }
            }
            foreach (float x in new[] { 1120f, 1420f })
            {
                ink.Paint(Form.Oval(x, 560, 66, 66), Palette.Brass, Large);
                ink.Paint(Form.Oval(x, 560, 50, 50), Palette.Cream, Medium);
                for (int i = 0; i < 8; i++)
                {
                    // 0.785 is nearly an eighth of a turn in radians, so eight marks go once
                    // round. They lie between 34 and 44 from the middle, inside the cream face of
                    // 50.
                    var (s, c) = MathF.SinCos(i * 0.785f);
                    ink.Stroke(Form.Line(x + c * 34, 560 + s * 34, x + c * 44, 560 + s * 44), 4, null, 1, 1);
                }
                ink.Stroke(Form.Line(x, 560, x + (x < 1300 ? 26 : -18), 536), 7, Palette.Brick, 1, 0.4f);
            }
            Clockwork.Tools(ink);
            Props.SleepingCat(ink, 620, 1370, 250, Palette.Pumpkin);
            Props.Barrel(ink, 2260, 1130, 170, 200, Palette.Oak);
            HangingLamp(ink, 900, 270, 42);
            HangingLamp(ink, 1690, 270, 42);
        }, light =>
        {
            // These two match the hanging lamps painted at 900 and 1690, and have to move with
            // them.
            foreach (float x in new[] { 900f, 1690f })
            {
                light.Lamp(x, 300, 950, Warm, 0.75f);
                light.Haze(x, 280, 200, Palette.Candle, 0.35f);
            }
            light.Lamp(1280, 900, 800, Palette.Hex(0xB08058), 0.5f);
            light.Haze(1280, 200, 500, Palette.Cream, 0.1f, 0.4f);
            light.Lamp(1640, 150, 520, Warm, 0.55f);
            light.Lamp(1280, 1330, 1100, Warm, 0.4f);
        })
        { Parts = new Dictionary<string, RoomPart> { ["clockwork"] = Clockwork.OnTheBeam } };
    }

    /// <param name="turn">In radians.</param>
    public static void Gear(Ink ink, float x, float y, float radius, int teeth, Tone metal, float turn = 0, int holes = 5)
    {
        // A tooth has four corners, and each corner takes two floats: 16 teeth make 64 points and
        // 128 floats.
        var points = new float[teeth * 8];
        for (int i = 0; i < teeth * 4; i++)
        {
            // Odd corners are pushed on by a fifth of a step. A tooth is therefore flat for 1.2
            // steps and slopes for 0.8, which gives it slanted sides. Of each four corners the
            // first two lie on the full radius and the other two at 82 percent of it.
            var (s, c) = MathF.SinCos(turn + (i + 0.2f * (i % 2)) * MathF.Tau / (teeth * 4));
            float r = i % 4 < 2 ? radius : radius * 0.82f;
            (points[i * 2], points[i * 2 + 1]) = (x + c * r, y + s * r);
        }
        ink.Metal(Form.Poly(points), metal, new(7, 14, 5, 0));
        ink.Contour(Form.Oval(x, y, radius * 0.66f, radius * 0.66f), 5, Palette.Fade(metal.Dark, 0.9f));
        // The holes take the same turn as the teeth, so the whole wheel moves as one. They reach
        // from 0.27 to 0.57 of the radius and stay inside the ring at 0.66; with holes = 0 none
        // are drawn.
        for (int i = 0; i < holes; i++)
        {
            var (s, c) = MathF.SinCos(turn + i * MathF.Tau / holes);
            ink.Paint(Form.Oval(x + c * radius * 0.42f, y + s * radius * 0.42f, radius * 0.15f, radius * 0.15f), Palette.Hex(0x4A3430), Fine);
        }
        ink.Rivet(x, y, radius * 0.14f, metal.Lighter(0.3f));
    }

    /// <summary>Where heroes are made, first on paper.</summary>
    private static RoomScene PortraitStudio()
    {
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0xC2AE8E), Floors.Boards,
            Palette.Hex(0xA07650))
        { Panels = 0.7f, Posts = [-5.1f, 0, 5.1f] };
        return new(62, Palette.Hex(0x827870), chamber, ink =>
        {
            chamber.Paint(ink);
            Window(ink, 900, 430, 360, 380, false, Palette.Hex(0x8A5C38));
            for (int i = 0; i < 7; i++)
            {
                var (x, y, s) = new[]
                {
                    (230f, 380f, 200f), (460f, 360f, 170f), (340f, 610f, 180f), (1500f, 380f, 190f), (2270f, 380f, 210f),
                    (2450f, 640f, 180f), (1480f, 630f, 160f)
                }[i];
                // Tilts run through -3, 0 and 3 degrees. The frame is turned as a shape and the
                // face below by turning the canvas, so both must use the same angle and middle or
                // the picture slips out of its frame. For s = 200 the frame is 232 by 248 and the
                // picture 200 by 216, which leaves a rim of 16.
                ink.Paint(Form.Box(x - s * 0.58f, y - s * 0.62f, x + s * 0.58f, y + s * 0.62f, 8).Turn(i % 3 * 3 - 3, x, y),
                    i % 2 == 0 ? Palette.Gold : Palette.Walnut, Large);
                using var face = HeroPortrait.Render(Cast.Roll(i * 5 + 11), (int)s);
                // Save and Restore enclose the rotation. Without the Restore, everything painted
                // afterwards would be tilted too, and each picture would add its own angle.
                ink.Canvas.Save();
                ink.Canvas.RotateDegrees(i % 3 * 3 - 3, x, y);
                ink.Canvas.DrawImage(face, SKRect.Create(x - s / 2, y - s * 0.54f, s, s * 1.08f), ink.Sampling);
                ink.Canvas.Restore();
            }
            // The easel, with a hero that is not finished.
            foreach (int s in new[] { -1, 0, 1 })
                ink.Paint(Form.Ribbon(Form.Line(1900 + s * 20, 300, 1900 + s * 190, 1110), _ => 14), Palette.Oak, Large);
            // The canvas covers the middle of the three legs, which spread from 40 at the top to
            // 380 at the floor. The board after it lies along its lower edge at 860.
            ink.Paint(Form.Box(1690, 400, 2110, 860, 5), Palette.Cream, Large);
            ink.Board(new(new(1660, 860), new(2140, 860), new(2140, 892), new(1660, 892)), Palette.Oak, Large, 2);
            ink.Contour(Form.Blob(1800, 560, 1830, 470, 1930, 450, 2000, 520, 1990, 640, 1930, 720, 1850, 700), 6,
                Palette.Fade(Palette.Leather, 0.8f));
            ink.Stroke(Form.Line(1760, 850, 1800, 760, 1890, 730, 1990, 760, 2040, 850), 6, Palette.Fade(Palette.Leather, 0.8f), 1, 1);
            foreach (float x in new[] { 1850f, 1910f })
                ink.Contour(Form.Oval(x, 575, 14, 10), 4, Palette.Fade(Palette.Leather, 0.8f));
            ink.Stroke(Form.Line(1870, 640, 1900, 650, 1930, 636), 5, Palette.Fade(Palette.Leather, 0.8f));
            ink.Fill(Form.Blob(1800, 540, 1830, 470, 1930, 450, 1996, 520, 1960, 500, 1880, 500), Palette.Fade(Palette.Brick, 0.8f));
            Props.Stool(ink, 1560, 1130, 190, Palette.Hex(0x9A6236));
            ink.Paint(Form.Oval(1560, 950, 74, 26), Palette.Pine, Medium);
            foreach (var (dx, c) in new[] { (-40f, Palette.Brick), (-12f, Palette.Ochre), (18f, Palette.Royal), (44f, Palette.Leaf) })
                ink.Fill(Form.Oval(1560 + dx, 944, 12, 7), c);
            Dummy(ink, 560, 1110, 430, 1, 5, 3);
            Chest(ink, 1130, 1160, 300, true);
            foreach (var (x, c) in new[] { (2290f, Palette.Brick), (2360f, Palette.Royal), (2430f, Palette.Ochre) })
            {
                // The remainder only serves to set the pots unevenly: 2290, 2360 and 2430 give 1,
                // 2 and 0, so they stand at 1162, 1174 and 1150. The paint uses the same term and
                // stays 88 above the foot of its pot.
                Props.Barrel(ink, x, 1150 + x % 3 * 12, 90, 90, Palette.Pine);
                ink.Fill(Form.Oval(x, 1062 + x % 3 * 12, 34, 8), c);
            }
            ink.Fill(Form.Oval(2000, 1200, 120, 18).Wobble(3, 14, 40), Palette.Royal);
            ink.Fill(Form.Oval(1800, 1240, 70, 12).Wobble(5, 10, 30), Palette.Brick);
        }, light =>
        {
            // The daylight starts from the middle of the window at 900, 430, so the two have to be
            // moved together.
            light.Lamp(900, 430, 1300, Daylight, 0.8f);
            light.Shaft(Form.Poly(730, 300, 1070, 290, 2000, 1200, 1320, 1330), Palette.Hex(0xFFEEC0), 0.2f, 14, true);
            light.Lamp(1900, 640, 640, Palette.Hex(0xA89878), 0.45f);
        });
    }

    /// <summary>A rented room above the tavern: a bed, a chest, and a mirror that flatters.</summary>
    private static RoomScene HeroRoom()
    {
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0xB29878), Floors.Boards,
            Palette.Hex(0x8C5C38))
        { Panels = 0.8f, Posts = [-5.1f, -0.9f, 5.1f] };
        return new(64, Palette.Hex(0x665E7C), chamber, ink =>
        {
            chamber.Paint(ink);
            Window(ink, 620, 450, 300, 320, true, Palette.Hex(0x7A4C2C));
            ink.Paint(Form.Oval(1130, 520, 130, 190), Palette.Gold, Large);
            // The glass is smaller than the gold oval by 22 at the sides and 24 above and below,
            // which leaves the frame. The pale streak goes over it as a reflection.
            ink.Paint(Form.Oval(1130, 520, 108, 166), Palette.Hex(0xA8C8CC), Medium);
            ink.Fill(Form.Poly(1050, 600, 1160, 380, 1200, 400, 1090, 640), Palette.Fade(SKColors.White, 0.4f));
            Item(ink, "itm2_9_3_1", 1740, 346, 230);
            Item(ink, "itm1_9_3_1", 1980, 352, 240, 20);
            Shelf(ink, 1560, 2110, 620, Palette.Oak);
            Books(ink, 1580, 1770, 620, 100);
            Props.Candle(ink, 1840, 620, 90);
            GameIcon.On(ink, Sign.HallOfFame, 1960, 560, 110);
            Props.Mug(ink, 2060, 622, 60, Palette.Pine, false);
            // Bed is written in coordinates of its own, and this pose moves it 220 to the left:
            // its posts, from 1560 to 2430, end up between 1340 and 2210. The pose has to end
            // before the next piece, or that would be shifted as well.
            using (ink.Posed(-220, 0))
                Bed(ink);
            Dummy(ink, 260, 1090, 450, 1, 2, 3);
            Chest(ink, 940, 1110, 320, true);
            Rug(ink, 1260, 1240, 820, Palette.Fir);
        }, light =>
        {
            // Light and haze belong to the candle on the shelf at 1840, and the blue light after
            // them to the window at 620, 450.
            light.Lamp(1840, 560, 900, Warm, 0.85f);
            light.Haze(1840, 540, 150, Palette.Candle, 0.4f);
            light.Lamp(620, 450, 600, Palette.Hex(0x7088C0), 0.6f);
            light.Shaft(Form.Poly(480, 340, 760, 330, 1260, 1200, 800, 1300), Palette.Hex(0x8098D0), 0.14f, 14, true);
            light.Lamp(1260, 900, 900, Palette.Hex(0xA88058), 0.5f);
        });
    }

    /// <summary>Whoever owns it is out. Somebody else is not.</summary>
    private static void Bed(Ink ink)
    {
        // Head and foot come first, then the blanket over them, then patches, pillow and cat. The
        // blanket would hide the last three if it were painted after them.
        ink.Board(new(new(1560, 738), new(1640, 738), new(1640, 1080), new(1560, 1080)), Palette.Hex(0x7A4A2C), Large, 3);
        ink.Board(new(new(2360, 764), new(2430, 764), new(2430, 1130), new(2360, 1130)), Palette.Hex(0x7A4A2C), Large, 3);
        ink.Paint(Form.Blob(1630, 830, 1630, 830, 1980, 800, 2370, 850, 2370, 850, 2380, 1060, 2380, 1060, 1630, 1040, 1630, 1040),
            Palette.Brick, Large);
        // The patches alternate between two heights 50 apart, and the colours repeat after three,
        // so the fourth is ochre again.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Box(1720 + i * 130, 880 + i % 2 * 50, 1800 + i * 130, 950 + i % 2 * 50, 6),
                new[] { Palette.Ochre, Palette.Denim, Palette.Leaf }[i % 3], Fine);
        ink.Paint(Form.Blob(1640, 820, 1680, 760, 1820, 770, 1850, 830, 1740, 860), Palette.Linen, Large);
        Props.SleepingCat(ink, 2120, 850, 190, Palette.Hex(0x5A5058));
    }
}
