/*
 * Composes the battleground settings, outdoors through Outside, indoors through Vaulted, and for
 * the tower top by constructing the Setting directly. Each method hands over a number of its own,
 * base colours and a callback that paints with ink; all but Walls also supply the light. Within a
 * callback the order is from far to near, since later paint covers earlier paint. The lights
 * repeat coordinates from the painting by hand, so a fire that is moved has to be moved in both
 * places. Shared are only the read-only lands and the two fire colours below.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>Where many fight against many, and what guards the way up and down.</summary>
internal static partial class Battlegrounds
{
    /// <summary>
    /// One declaration makes all three lands. What an initializer leaves out, such as Light in
    /// Field, keeps the value that Land itself gives it.
    /// </summary>
    private static readonly Land Field = new(Sky.Evening, Palette.Hex(0x9A84A0), Palette.Hex(0x7E8450), Palette.Hex(0xB08E74))
    {
        Ambient = Palette.Hex(0x7C7078), Leaf = Palette.Hex(0x5E7244), Skyline = Skyline.Downs
    },
        Siege = new(Sky.Morning, Palette.Hex(0xC0B0A8), Palette.Hex(0x96A054), Palette.Hex(0xC0A488))
        {
            Skyline = Skyline.Forest, Undergrowth = Undergrowth.Thorns
        },
        Mire = new(Sky.Storm, Palette.Hex(0x7E9490), Palette.Hex(0x5E7458), Palette.Hex(0x8E8A6C))
        {
            Ambient = Palette.Hex(0x707A80), Light = Palette.Hex(0x88A098), Leaf = Palette.Hex(0x4E6E54), Skyline = Skyline.Needles,
            Undergrowth = Undergrowth.Reeds
        };
    private static readonly SKColor Torch = Palette.Hex(0xD08848), Heat = Palette.Hex(0xE06A38);

    /// <summary>Two camps that share a meadow, for now, and a washing line.</summary>
    public static Setting Meadow() => Outside(201, Field, ink =>
    {
        Field.Knoll(ink, 1960, 690, 800);
        Field.Trail(ink, Paving.Ruts, 34, 1800, 712, 1720, 830, 1460, 990, 1000, 1130, 400, 1210, -200, 1230);
        // The tents are listed from small to large, so that the nearer ones cover the farther
        // ones. The flag starts just under the tip: for size 150 at y 728 that is 602, with the
        // tip at 599.
        foreach (var (x, y, size) in new[] { (1640f, 728f, 150f), (2010f, 706f, 190f), (2220f, 752f, 250f), (2460f, 860f, 370f) })
        {
            Tent(ink, x, y, size, Palette.Brick);
            House.Flag(ink, x, y - size * 0.84f, size * 0.26f, Palette.Brick, 0.06f);
        }
        Field.Trees(ink, 800, [(1230, 190, TreeKind.Poplar), (1310, 230, TreeKind.Poplar), (1010, 200, TreeKind.Oak)]);
        foreach (var (x, y, size) in new[] { (770f, 850f, 240f), (480f, 890f, 360f), (110f, 1010f, 560f) })
        {
            Tent(ink, x, y, size, Palette.Denim);
            House.Flag(ink, x, y - size * 0.84f, size * 0.26f, Palette.Denim, 0.06f);
        }
        // The denim post is the left one, and the denim tents stand to the left of it. Swapping
        // the points would give each camp the other's post.
        WashingLine(ink, new(930, 880), new(1530, 850));
        Logs(ink, 700, 1010);
        // The flames rise from 8 above the centre of the logs and have to follow Logs, or the wood
        // would cover them.
        ink.Flames(700, 1002, 110, 130);
        BuildingParts.Palisade(ink, 2200, 2600, 1010, 130);
        // The glow sits 62 above the foot of the flames at (700, 1002) and has to move with them.
        GameIcon.On(ink, Sign.Catapult, 2160, 980, 220);
    }, light => Burn(light, Heat, 560, (700, 940)), stage: false);

    /// <summary>What a wall is built for. The wall itself is one of those who fight here.</summary>
    public static Setting Walls() => Outside(202, Siege, ink =>
    {
        Tone stone = Palette.Hex(0xBCAE9C);
        Siege.Knoll(ink, 1720, 730, 1000);
        House.Tower(ink, 1860, 800, 150, 300, stone, Palette.Hex(0x5A7A8A), 0.15f, true, 0.16f);
        House.Tower(ink, 1540, 800, 230, 330, stone, Palette.Hex(0x9A4E44), -0.1f, true, 0.1f);
        // The banner hangs on the wider tower and shares its x of 1540, so it is painted after
        // that tower.
        Banner(ink, 1540, 540, 92, 200, Palette.Brick, Sign.Fortress);
        foreach (var (x, y, wall, roof, side) in new[]
        {
            (1236f, 838f, 0xE2CDA0u, 0x5A7A6Au, 1), (1716f, 830f, 0xD8BE94u, 0x7A6C94u, 1), (2120f, 836f, 0xE2CDA0u, 0x9A5A48u, -1)
        })
            House.Paint(ink, x, y, new(180, 130, Palette.Hex(wall), Palette.Hex(roof)) { Gable = 0.8f, Side = side, Lit = true, Flowers = true });
        // The path begins just below the houses and is painted after them, while the tents and the
        // siege tower still come on top.
        Siege.Trail(ink, Paving.Slabs, 70, 1610, 846, 1600, 900, 1540, 1000, 1440, 1120);
        foreach (var (x, y, size) in new[] { (1010f, 822f, 170f), (850f, 850f, 240f) })
        {
            Tent(ink, x, y, size, Palette.Royal);
            House.Flag(ink, x, y - size * 0.84f, size * 0.26f, Palette.Royal, 0.06f);
        }
        // With its foot at 1060 this is the nearest thing in the picture, hence the last. Its
        // merlons reach up to y 462.
        SiegeTower(ink, 440, 1060);
    });

    /// <summary>What is left when a guild has called: half a door, and a flag on what it could not carry.</summary>
    public static Setting Lair() => Vaulted(203, Palette.Hex(0x5C5474),
        new Interior(Bond.Giant, Palette.Hex(0x8A7E8A), Palette.Hex(0x746870), Torch, Exit.Left), ink =>
    {
        Gate(ink, 1240, 966, 250, 680, Palette.Hex(0x241A34), Palette.Hex(0x9A8E98));
        // The eyes belong in the dark of the gate, so they follow it. They are centred on the same
        // 1240.
        foreach (int side in Sides)
            ink.Eye(1240 + side * 84, 610, 44, Palette.Ember, Palette.InkNight, 0.3f, side * 14);
        // This leaf still stands, leaning 7 degrees to the left, and the next board lies on the
        // floor. Both have the same colour and the same plank figures, so that they read as two
        // halves of one door.
        using (ink.Posed(1020, 972, -7))
            ink.Board(new Patch(new(-110, -560), new(90, -590), new(100, 0), new(-100, 0)).Turned, Palette.Hex(0x7A4E34), Large, 5, 4, 2);
        ink.CastShadow(1480, 1070, 240, 26);
        ink.Board(new(new(1300, 1010), new(1640, 1000), new(1720, 1064), new(1340, 1084)), Palette.Hex(0x7A4E34), Large, 5, 4, 2);
        Banner(ink, 1720, 170, 200, 500, Palette.Wine, Sign.Raid);
        House.Flag(ink, 1890, 930, 180, Palette.Royal, 0.08f);
        Hoard(ink, 1860, 1080, 560);
        foreach (var (x, y, size) in new[] { (830f, 1040f, 84f), (900f, 1064f, 62f), (1560f, 1130f, 66f) })
            Skull(ink, x, y, size);
        // The x also goes into the weapon's number as a remainder of 7, so moving a weapon can
        // change it: 700 and 1260 both give 20, while 705 would give 25.
        foreach (var (x, y, kind, turn) in new[] { (700f, 1110f, WeaponKind.Axe, 104f), (1260f, 1130f, WeaponKind.Sword, -82f) })
            using (ink.Posed(x, y, turn))
                WeaponIcon.InHand(ink, kind, 20 + (int)x % 7, 0.5f);
        foreach (float x in new[] { 850f, 1570f })
            Stables.Torch(ink, x, 520);
    }, light =>
    {
        // The two glows lie 60 above the torches painted at y 520, and the lamp after them is
        // centred on the gate.
        Burn(light, Torch, 950, (850, 460), (1570, 460));
        light.Lamp(1240, 620, 420, Heat, 0.5f);
    });

    /// <summary>Many heads have grown here, and one swimmer did not read the sign.</summary>
    public static Setting Lake() => Outside(204, Mire, ink =>
    {
        Tone rock = Palette.Hex(0x7E8A88), hide = Palette.Hex(0x4E8A70);
        Land.Water(ink, 740, 1040, new(Palette.Hex(0x3E6E70), Palette.Hex(0x9CB4A8), default));
        // What comes up between the waves belongs to one animal.
        foreach (var (x, size) in new[] { (420f, 0.7f), (600f, 1f), (810f, 0.8f), (980f, 0.5f) })
            using (ink.Posed(x, 850, 0, size))
            {
                // Each hump is drawn around its own waterline at 0, and the pose scales it. All
                // four stand at y 850, so they rise from one surface.
                ink.Paint(Form.Blob(-120, 0, -120, 0, -70, -86, 0, -112, 70, -86, 120, 0, 120, 0), hide, Medium);
                // The squares let the spikes follow the curve of the back: the middle one stands
                // on -104 and the outer ones on -56. Each base lies a little inside the hide, so
                // there is no gap.
                for (int i = -2; i <= 2; i++)
                    ink.Paint(Form.Poly(i * 40 - 18, -104 + i * i * 12, i * 40 + 10, -150 + i * i * 14, i * 40 + 20, -100 + i * i * 12),
                        hide.Darker(0.4f), Fine);
                // The foam goes over the flat lower edge of the hump and hides the cut.
                ink.Stroke(Form.Line(-150, 4, 0, 10, 150, 2), 12, Palette.Fade(Palette.Cream, 0.6f));
            }
        Land.Crag(ink, Form.Poly(1380, 930, 1420, 800, 1530, 690, 1600, 520, 1760, 430, 1990, 380, 2200, 250, 2420, 200, 2600, 230, 2600, 960,
            1900, 950)
            .Wobble(4, 12, 60), rock, Palette.Hex(0x6E8E52));
        // Three openings, each smaller and darker than the one before, give the cave its depth.
        // Half widths are 210, 184 and 158, so the order cannot be turned round without the
        // largest covering the rest.
        for (int depth = 0; depth < 3; depth++)
            ink.Paint(CutStone.Opening(1900 + depth * 14, 948 - depth * 8, 210 - depth * 26, 400 - depth * 44).Wobble(depth + 3, 12, 60),
                Palette.Mix(rock.Dark, Palette.InkNight, 0.3f + depth * 0.34f), depth == 0 ? Large : Finish.Bare);
        // Five pairs of eyes, with the distance within a pair growing with the size: 12 puts them
        // 15.6 to either side of x.
        foreach (var (x, y, size) in new[] { (1790f, 760f, 12f), (1900f, 690f, 16f), (2010f, 770f, 13f), (1850f, 860f, 10f), (1980f, 870f, 9f) })
            foreach (int side in Sides)
                ink.Eye(x + side * size * 1.3f, y, size, Palette.Fel, Palette.InkNight, 0.3f);
        // The near bank is painted over the water and the foot of the crag, so what stands on the
        // bank has to come after it.
        ink.Paint(Form.Blob(-40, 1480, -40, 1480, -40, 1010, 500, 980, 1100, 1030, 1700, 950, 2600, 930, 2600, 1480, 2600, 1480).Wobble(4, 10, 130),
            Mire.Near, Medium);
        Plants.Meadow(ink, new(20, 1050, 2540, 1430), 180, Mire.Near, 24);
        // The stones begin just below the cave's mouth at 1900 and lead out over the left edge.
        Mire.Trail(ink, Paving.SteppingStones, 60, 1860, 966, 1760, 1060, 1300, 1170, 700, 1240, -100, 1270);
        Nest(ink, 2270, 1090);
        Notice(ink, 330, 1090);
        for (int i = 0; i < 15; i++)
        {
            // The reeds stand in two clumps, nine from x 40 to 256 and six from 1400 to 1550; the
            // second formula already counts from i = 9.
            float x = i < 9 ? 40 + i * 27 : 1130 + i * 30, height = ink.Dice.Range(110, 230);
            ink.Stroke(Form.Line(x, 1040, x + 6, 1040 - height * 0.6f, x + ink.Dice.Around(0, 30), 1040 - height), 10, Palette.Hex(0x4A6A44), 1,
                0.2f);
            // Every other reed carries a head, which starts 20 above the end of the stalk and is
            // 60 long.
            if (i % 2 == 0)
                ink.Paint(Form.Box(x - 4, 1020 - height, x + 14, 1080 - height, 8), Palette.Walnut, Fine);
        }
    }, light =>
    {
        // The wide haze lies over the whole lake, the small one over the cave with the eyes.
        light.Haze(1280, 860, 1600, Palette.Hex(0x9AC0B0), 0.24f, 0.14f);
        light.Haze(1900, 800, 260, Palette.Fel, 0.2f);
    }, stage: false);

    /// <summary>High up, with a view that nobody has time for, although there is a telescope.</summary>
    public static Setting TowerTop() => new(205, Palette.Hex(0x7E7684), (ink, light) =>
    {
        var stone = (Tone)Palette.Hex(0xA89AA0);
        Sky.Evening.Paint(ink, 860, 9);
        Distance.Mountains(ink, 900, 230, Palette.Hex(0x8A7CA4), true, 3);
        // Others have built towers too, lower ones.
        House.Tower(ink, 620, 1000, 130, 330, stone, Palette.Hex(0x7A5A78), 0.1f, true, 0.3f);
        House.Tower(ink, 1330, 1000, 100, 240, stone, Palette.Hex(0x5A6A8E), -0.1f, true, 0.4f);
        for (int i = 0; i < 46; i++)
        {
            // The f matters, as i / 46 in whole numbers would always be 0. Low grows from 0 to
            // 0.98, so the later clouds lie lower and are larger, up to a radius of 148, and they
            // veil the feet of the far towers.
            float x = ink.Dice.Range(-60, 2620), low = i / 46f, r = 60 + 90 * low;
            ink.Fill(Form.Oval(x, 800 + 130 * low, r * 1.7f, r * 0.7f), Palette.Mix(Palette.Hex(0xC89AAC), Palette.Hex(0xF8CDB4), ink.Dice.Unit()));
        }
        // The wall hides the lower edge of the clouds. Its merlons begin at x 0 and repeat every
        // 128, which the birds further down rely on.
        Rampart(ink, -20, 2580, 880, 1010, stone);
        // The interior is made only to paint its floor, so the walls and the exit are left at
        // default or none.
        using (ink.Bent(Interior.Bend))
            new Interior(Bond.Ashlar, default, stone.Darker(0.35f).Base, default, Exit.None).PaintFloor(ink);
        House.Tower(ink, 2130, 1040, 640, 930, stone, null, 0, true);
        Gate(ink, 2060, 1046, 130, 360, Palette.Hex(0x3A2C40), stone.Lighter(0.2f));
        // The lower step is 40 wider on each side and is painted second, overlapping the upper one
        // by 4. Both are centred on the gate at 2060.
        for (int step = 0; step < 2; step++)
            ink.Paint(Form.Box(1870 - step * 40, 1040 + step * 26, 2250 + step * 40, 1070 + step * 26, 6), stone.Lighter(0.3f - step * 0.1f),
                Medium);
        House.Lantern(ink, 1860, 800, 34, true);
        Banner(ink, 2330, 420, 150, 360, Palette.Plum, Sign.Dungeons);
        Telescope(ink, 360, 1110);
        House.Flag(ink, 1120, 900, 200, Palette.Plum, 0.08f);
        // Each bird sits on a merlon: those from 768 and 896 are 74 wide, so their middles are 805
        // and 933. Their tops are at 824, and the birds' feet at 828. A change to Rampart's
        // spacing or to the wall's ends leaves them in the air.
        foreach (var (x, size) in new[] { (805f, 0.28f), (933f, 0.24f) })
            Features.Put(ink, Wildlife.Bird(Palette.Slate, Palette.Silver, isHooked: false), new Beast(0, Mood.Calm, ink.Dice), x, 828, size);
        // The lamp and the haze share one point and act as the low sun behind the far towers.
        light.Lamp(900, 420, 1500, Palette.Hex(0xC89070), 0.7f);
        light.Haze(900, 420, 600, Palette.Candle, 0.16f);
        light.Lamp(1280, 1200, 1100, Palette.Hex(0xA88878), 0.5f, 0.5f);
        // This is the light of the lantern at (1860, 800).
        Burn(light, Torch, 420, (1860, 810));
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
        // The dark strip runs along the foot of the wall at 1010 and sets it on the floor.
        light.Shadow(Form.Box(-20, 1000, 2580, 1040), 0.4f, 14);
    });

    /// <summary>The cavern in which souls are employed.</summary>
    public static Setting Underworld() => Vaulted(206, Palette.Hex(0x5E4A68),
        new Interior(null, Palette.Hex(0x76586A), Palette.Hex(0x6A4850), Heat, Exit.Right), ink =>
    {
        Tone rock = Palette.Hex(0x8A6478);
        QuestPlaces.Lava(ink, Form.Blob(-340, 990, -340, 990, 200, 950, 700, 960, 1100, 930, 1320, 940, 1320, 940, 1180, 990, 900, 1030, 300, 1050,
            -340, 1130, -340, 1130).Wobble(2, 8, 80), 90);
        ink.Paint(CaveRock.Hole(900, 966, 240, 560), Palette.Hex(0x2A1020), Large);
        // The teeth are given the same outline as the hole above, so the two calls have to keep
        // equal figures.
        CaveRock.Teeth(ink, CaveRock.Hole(900, 966, 240, 560), rock.Base);
        foreach (int side in Sides)
            ink.Horn(Form.Line(900 + side * 70, 350, 900 + side * 220, 330, 900 + side * 250, 190), 36, Palette.Bone, 5);
        Skull(ink, 900, 450, 220);
        foreach (int side in Sides)
            ink.Eye(900 + side * 60, 700, 26, Palette.Ember, Palette.InkNight, 0.3f, side * 12);
        foreach (float x in new[] { 500f, 1300f })
        {
            ink.CastShadow(x, 1040, 110, 18);
            // The bowl's rim is at 880, which is also where the flames begin.
            ink.Metal(Form.Poly(x - 84, 880, x + 84, 880, x + 34, 1036, x - 34, 1036), Palette.Iron, Large);
            ink.Flames(x, 880, 150, 190);
        }
        // The queue for the night shift.
        for (int i = 0; i < 6; i++)
            GameIcon.On(ink, Sign.Soul, 1420 + i * 92, 1010 - i % 2 * 22, 92 - i * 4);
    }, light =>
    {
        // The glows lie 60 above the bowls' rims, and the lamp after them lights the lava on the
        // left.
        Burn(light, Heat, 900, (500, 820), (1300, 820));
        light.Lamp(400, 1010, 1300, Heat, 0.7f, 0.4f);
        // The souls stand from x 1420 to 1880, and 1650 is the middle of the queue.
        light.Lamp(1650, 980, 420, Palette.Hex(0x68B8B8), 0.7f);
    });
}
