/*
 * Builds the scene of a smithy once, as a static value: a painter for the room, one for its light,
 * and parts by name that are painted apart from it, such as the smith, the fire and the sword. The
 * smith and what he wears come from one look and one pose, so that the finery sits on his joints.
 * Hearth, coals, sword and firelight are all placed by Fire and Table. The areas of the parts are
 * plain numbers, and have to be changed by hand when something moves.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The forge in town, and its smith.</summary>
internal static class ForgeRoom
{
    // At this height a unit of the figure is one of the room.
    private const int SmithX = 1950, SmithFoot = 790, SmithHeight = 900;
    // Hearth and smith stand on a platform, and so look out above the panels.
    private const float Fire = 1490, Table = 530, FireWidth = 280;

    private static readonly HeroLook SmithLook = Guests.Look(HeroClass.Berserker, HeroRace.Dwarf, false, 1, 12, 2, 7, 6, 4, 3, 2, 0)
        .Wearing(Cut.Apron, Palette.Denim, Palette.Leather, Palette.Brick);
    private static readonly HeroPose AtWork = HeroPose.Of("hammer");
    /// <summary>
    /// Built from the same look and pose as the painted figure; with others the joints would lie
    /// elsewhere than the hands and head one sees.
    /// </summary>
    private static readonly Skeleton Smith = new(SmithLook, AtWork);
    private static readonly SKRectI SmithArea = new(1380, 0, 2400, 900), FireArea = new(1300, 300, 1720, 570);

    /// <summary>
    /// Must stay below the fields above. Static fields are set in the order of the text, and Forge
    /// reads the skeleton's joints and both areas at once.
    /// </summary>
    public static readonly RoomScene Smithy = Forge();

    private static void Hearth(Ink ink, float x, float foot, float width, Tone stone)
    {
        // The table of the hearth is 240 above its foot. Forge passes Table + 240, which brings it
        // back to Table, where coals and sword expect it.
        float w = width / 2, table = foot - 240;
        ink.Masonry(new(new(x - w * 0.62f, -30), new(x + w * 0.62f, -30), new(x + w * 0.9f, table - 250), new(x - w * 0.9f, table - 250)),
            stone.Darker(0.15f), 5, 110, Medium);
        ink.Above(() => ink.Board(new(new(x - w * 0.8f, -72), new(x + w * 0.8f, -72), new(x + w * 0.76f, -16), new(x - w * 0.76f, -16)),
            Palette.Hex(0x5E3B26), Large, 3));
        // Covers the lower edge of the chimney, which ends 12 below the top of this beam.
        ink.Board(new(new(x - w, table - 262), new(x + w, table - 262), new(x + w + 12, table - 216), new(x - w - 12, table - 216)),
            Palette.Hex(0x5C3924), Large, 4);
        ink.Fill(Form.Box(x - w * 0.9f, table - 216, x + w * 0.9f, table + 10), Palette.Hex(0x3A1F1C));
        ink.Masonry(new(new(x - w, table), new(x + w, table), new(x + w, foot), new(x - w, foot)), stone, 3, 120, Medium);
        // Lies over the seam between the dark opening and the masonry beneath it.
        ink.Board(new(new(x - w - 14, table - 16), new(x + w + 14, table - 16), new(x + w + 20, table + 22), new(x - w - 20, table + 22)),
            stone.Lighter(0.2f), Large, 2);
        // At a width of 400 the pillars leave 300 between them, a little more than FireWidth.
        foreach (int side in Sides)
            ink.Masonry(new(new(x + side * w * 0.92f - 34, table - 216), new(x + side * w * 0.92f + 34, table - 216),
                new(x + side * w * 0.92f + 34, table - 10), new(x + side * w * 0.92f - 34, table - 10)), stone, 3, 70, Fine);
    }

    private static void Coals(Ink ink, float x, float y, float width, int frame)
    {
        // Two rows of 13, since i / 13 is 0 or 1; the second lies 18 higher and 14 to the right,
        // over the gaps of the first. With each frame a coal takes the colour that its right
        // neighbour had, so the glow wanders to the left.
        for (int i = 0; i < 26; i++)
            ink.Paint(Form.Oval(x - width / 2 + i % 13 * width / 12 + i / 13 * 14, y - i / 13 * 18 - 4, width * 0.05f, width * 0.038f)
                .Wobble(i, 3, 14),
                (i + frame) % 3 == 0 ? Palette.Candle : (i + frame) % 3 == 1 ? Palette.Ember : Palette.Hex(0x8A3424), Fine);
        // Every second frame shows the flames mirrored, and their height changes as well: 1, 1.07,
        // 0.93 and 1 over the four frames.
        using (ink.Posed(x, y - 16, 0, frame % 2 == 0 ? 1 : -1, 1 + 0.08f * MathF.Sin(frame * 2.1f)))
            ink.Flames(0, 0, width * 0.86f, width * 0.44f);
    }

    /// <summary>
    /// Sword and glow share this pose, or the glow would slip off the blade. It turns the point,
    /// 226 from the guard, down to about 1400, 506, among the coals. Whoever calls it has to
    /// dispose of it.
    /// </summary>
    private static Ink.Scope AlongSword(Ink ink) => ink.Posed(Fire + 110, Table - 130, -118);

    /// <summary>It lies with its point in the coals.</summary>
    private static void Sword(Ink ink, int frame)
    {
        using (AlongSword(ink))
        {
            // The blade comes first, as guard and grip cover its base.
            ink.Metal(Blade, Palette.Steel, Medium);
            ink.Paint(Form.Box(-8, 4, 8, 56, 4), Palette.Leather, Fine);
            ink.Paint(Form.Box(-38, -6, 38, 10, 6), Palette.Brass, Medium);
            ink.Paint(Form.Oval(0, 62, 12, 12), Palette.Brass, Fine);
        }
    }

    private static Form Blade => Form.Poly(-17, 0, -17, -190, 0, -226, 17, -190, 17, 0);

    private static void SwordGlow(Ink ink, int frame)
    {
        using (AlongSword(ink))
        {
            for (int i = 0; i < 4; i++)
                ink.Glow(0, -70 - i * 40, 46, Palette.Ember, 0.5f);
            // Keeps 4 inside the edges of the blade, so that a rim of steel remains. The brighter
            // wedge on top widens towards the point, which lies deepest in the fire.
            ink.Fill(Form.Poly(-13, -20, -13, -188, 0, -216, 13, -188, 13, -20), Palette.Ember);
            ink.Fill(Form.Poly(0, -40, -8, -186, 0, -208, 8, -186), Palette.Candle);
        }
    }

    private static RoomScene Forge()
    {
        var chamber = new Chamber(Walls.Stone, Palette.Hex(0x9A8A7E), Floors.Flags, Palette.Hex(0x7C7068)) { Posts = [-5.1f, 0.1f, 5.1f] };
        return new(53, Palette.Hex(0x5C5472), chamber, ink =>
        {
            // The room comes first, and all that follows is painted over its walls and floor.
            chamber.Paint(ink);
            ink.Masonry(new(new(1230, 766), new(2330, 766), new(2350, 1000), new(1210, 1000)), Palette.Hex(0x7C6E68), 3, 150, Medium);
            Hearth(ink, Fire, Table + 240, 400, Palette.Hex(0x8C7C74));
            // Bellows, as tall as the boy who works them.
            foreach (var (foot, top) in new[] { (960f, 1010f), (1190f, 1130f) })
                BuildingParts.Beam(ink, foot, 990, top, 640, 13, Palette.Walnut);
            using (ink.Posed(1070, 640, -12))
            {
                // The whole bellows tilts by 12 degrees, which brings the nozzle to about 1285,
                // 594, right beside the hearth that begins at 1290.
                ink.Paint(Form.Blob(-150, -50, -150, -50, 70, -110, 70, -110, 130, -10, 130, 10, 70, 110, 70, 110, -150, 50, -150, 50),
                    Palette.Leather, Large);
                // The folds grow from 46 to 82 on either side of the middle, as the leather widens
                // towards the nozzle.
                for (int i = 0; i < 4; i++)
                    ink.Stroke(Form.Line(-120 + i * 52, -46 - i * 12, -110 + i * 52, 0, -120 + i * 52, 46 + i * 12), 7,
                        Palette.Fade(Palette.Ink, 0.7f), 1, 1);
                ink.Paint(Form.Box(126, -14, 220, 14, 6), Palette.Iron, Medium);
                ink.Paint(Form.Box(-210, -16, -146, 12, 8), Palette.Oak, Medium);
            }
            // Tongs, hammers and files on a rail.
            ink.Paint(Form.Box(590, 330, 940, 346, 5), Palette.Iron, Medium);
            // Hammers and tongs take turns. The last hangs at 910, so another would need a longer
            // rail, which ends at 940.
            for (int i = 0; i < 6; i++)
            {
                float x = 620 + i * 58;
                if (i % 2 == 0)
                {
                    ink.Paint(Form.Box(x - 6, 344, x + 6, 520, 4), Palette.Oak, Fine);
                    ink.Metal(Form.Box(x - 30, 500, x + 30, 540, 6), Palette.Iron, Medium);
                }
                else
                    foreach (int side in Sides)
                        ink.Paint(Form.Ribbon(Form.Line(x - side * 10, 346, x + side * 14, 470, x - side * 16, 560), _ => 5), Palette.Steel, Fine);
            }
            foreach (var (x, y, name, size, turn) in new[]
            {
                (2400f, 360f, "itm1_11_3_1", 220f, 20f), (380f, 460f, "itm2_6_2_1", 170f, 0f), (2440f, 600f, "itm1_7_2_1", 190f, -20f)
            })
                Item(ink, name, x, y, size, turn);
            // the trough hisses
            ink.Paint(Form.Blob(2130, 860, 2130, 860, 2480, 860, 2480, 860, 2460, 1010, 2460, 1010, 2150, 1010, 2150, 1010), Palette.Oak, Large);
            ink.Paint(Form.Oval(2305, 862, 172, 26), Palette.Hex(0x6EA6AC), Medium);
            for (int i = 0; i < 5; i++)
                using (ink.Posed(1010 + i * 26, 1120 - i % 2 * 18, 84 + i * 4))
                    ink.Metal(Form.Box(-12, -120, 12, 120, 3), Palette.Iron, Medium);
            HangingLamp(ink, 1120, 270, 44);
        }, light =>
        {
            // The lights repeat the places of fire and lamp: whoever moves the hanging lamp at
            // 1120 has to move its light and haze too.
            light.Lamp(Fire, Table - 40, 1350, Palette.Hex(0xE07A3C), 0.7f, 0.85f);
            light.Haze(Fire, Table - 80, 320, Palette.Ember, 0.25f);
            light.Lamp(SmithX, 400, 760, Palette.Hex(0xA88868), 0.45f);
            light.Lamp(1120, 290, 700, Palette.Hex(0xB88850), 0.6f);
            light.Haze(1120, 280, 190, Palette.Candle, 0.3f);
        })
        {
            Parts = new Dictionary<string, RoomPart>
            {
                ["smith"] = new(SmithArea, (ink, _) =>
                {
                    // The anvil stands before the smith in the order of painting, so that hammer
                    // and tongs come out on top of it.
                    Anvil(ink, SmithX - 200, SmithFoot + 40, 290);
                    HeroFigure.Place(ink.Canvas, SmithLook, AtWork, SmithX, SmithFoot, SmithHeight, false, Tools.Hammer(Palette.Iron, Palette.Oak),
                        offHand: Tools.Tongs);
                }),
                ["fire_underlay"] = new(FireArea, (ink, frame) => Coals(ink, Fire, Table - 10, FireWidth, frame)) { Frames = 4 },
                ["sword"] = new(FireArea, Sword),
                ["sword_glow"] = new(FireArea, SwordGlow) { Shines = true },
                ["golden_hammer"] = Finery(Smith.NearArm.End, AtWork.WeaponAngle,
                    ink => ink.Metal(Form.Box(-56, -152, 56, -86, 10), Palette.Gold, Medium)),
                ["bracelet"] = Finery(Smith.FarArm.End, Smith.FarArm.LowerAngle,
                    ink => ink.Metal(Form.Box(-54, -28, -30, 28, 8), Palette.Gold, Medium)),
                ["ring_beard"] = Finery(Smith.Head, Smith.HeadTilt, ink => Ring(ink, Form.Oval(-30, 136, 22, 13))),
                ["ring_nose"] = Finery(Smith.Head, Smith.HeadTilt, ink => Ring(ink, Form.Oval(-40, 60, 12, 14))),
                ["arcane_crystals"] = new(new(2120, 420, 2320, 640), (ink, _) =>
                {
                    // The gems climb in two runs of three, 24 at a step, while size and colour
                    // change with every second one. Together they lean from -30 to 40 degrees.
                    for (int i = 0; i < 6; i++)
                        ink.Gem(2170 + i * 20, 560 - i % 3 * 24, 32 - i % 2 * 6, i % 2 == 0 ? Palette.Arcane : Palette.Witch, 1.7f, i * 14 - 30);
                })
                { Rare = true },
                ["hat"] = Finery(Smith.Head, Smith.HeadTilt, ink =>
                {
                    // Finery has already moved to the head and tilted with it; scale and then the
                    // bend of the skull are laid on top, and undone in reverse order at the end.
                    using var _ = ink.Posed(0, 0, 0, Smith.HeadScale);
                    using var skull = ink.Bent(HeroPortrait.SkullOf(SmithLook).Bend);
                    Headwear.TopHat(Palette.Leaf, Palette.Gold)(ink);
                })
            }
        };
    }

    /// <summary>What the smith wears only at times, painted round one of his joints.</summary>
    private static RoomPart Finery(SKPoint joint, float degrees, Action<Ink> paint) => new(SmithArea, (ink, _) =>
    {
        // Joints are measured from the foot of the smith, in units of the figure. They can be
        // added as they are only because SmithHeight makes such a unit one of the room; at another
        // height they would need scaling. What is painted has the joint as its origin.
        using (ink.Posed(SmithX + joint.X, SmithFoot + joint.Y, degrees))
            paint(ink);
    })
    { Rare = true };

    private static void Ring(Ink ink, Form ring) => ink.Hoop(ring, 13, 6, Palette.Gold);
}
