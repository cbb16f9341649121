/*
 * Paints strongholds and the road through the ring, from the far towers and crags to the dark
 * stakes, trunk or rock fringe at the front. Grim is the common land, and the scenes that use it
 * change a copy of it by a with expression. Parts of a building are placed relative to a local x,
 * while the light callbacks name the same spots as plain numbers, so a building that is moved
 * needs its lights moved by hand. Rampart and Palisade draw the walls and stakes that more than
 * one scene needs.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>The walls and gates of the grim lands.</summary>
internal static partial class Dungeons
{
    private static readonly Tone Lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24));

    /// <summary>
    /// A change here reaches only the scenes that do not replace the value. Leaf serves
    /// SkullFortress, Hell and RingTower, but Hell and RingTower set a Sky of their own, Hell its
    /// own Near and Light, and RingTower its own Ambient.
    /// </summary>
    private static readonly Land Grim = new(Sky.Night with { High = Palette.Hex(0x2E1E3A), Low = Palette.Hex(0xA04A48) }, Palette.Hex(0x5E4258),
        Palette.Hex(0x4E3E48), Palette.Hex(0x7A6460))
    {
        Leaf = Palette.Hex(0x4A4848), Ambient = Palette.Hex(0x6A5A70), Light = Palette.Hex(0xA86858)
    };

    private static Setting SkullFortress() => Outside(110, Grim with { Skyline = Skyline.Needles }, ink =>
    {
        const float x = 980;
        Tone stone = Palette.Hex(0x746880), bone = Palette.Hex(0xD0C4AC);
        House.Tower(ink, 2000, 800, 130, 330, stone.Darker(0.3f), Palette.Wine, 0, true, 0.3f);
        // The far wall and the near one share the corner at x 1300. The tower at 1400 is painted
        // after both and covers the seam.
        Rampart(ink, new(new(1300, 440), new(1960, 610), new(1960, 810), new(1300, 890)), stone.Darker(0.35f), 8);
        Rampart(ink, new(new(200, 430), new(1300, 440), new(1300, 890), new(190, 900)), stone, 9);
        House.Tower(ink, 1400, 910, 210, 560, stone, Palette.Wine, 0, true);
        House.Tower(ink, 420, 940, 270, 640, stone, Palette.Wine, 0, true);
        var skull = Form.Blob(x, 230, x + 230, 300, x + 290, 520, x + 220, 650, x + 200, 900, x + 200, 900, x - 200, 900, x - 200, 900, x - 220, 650,
            x - 290, 520, x - 230, 300);
        // The stones are laid on a rectangle larger than the skull, 330 to each side against 290,
        // and Within cuts them to its shape. Shade and contour follow, or the stones would cover
        // them.
        using (ink.Within(skull))
            CutStone.Lay(ink, new(new(x - 330, 170), new(x + 330, 170), new(x + 330, 910), new(x - 330, 910)), bone, Bond.Giant, 110);
        ink.ShadeInside(skull, Form.Oval(x + 400, 560, 220, 460), Palette.Fade(Palette.Plum, 0.4f));
        ink.Contour(skull, 10);
        foreach (int side in Sides)
        {
            // The sockets lie 120 to either side of 980. The light callback burns at 860 and 1100
            // for them.
            ink.Paint(Form.Oval(x + side * 120, 490, 84, 72).Turn(side * -18, x + side * 120, 490), Palette.Hex(0x3A1620), Large);
            ink.Flames(x + side * 116, 545, 60, 84);
        }
        ink.Fill(Form.Poly(x, 560, x + 34, 630, x - 34, 630), Palette.Ink);
        ink.Maw(Form.Blob(x - 210, 640, x - 210, 640, x, 690, x + 210, 640, x + 210, 640, x + 150, 880, x - 150, 880), 7, 0, 62, 8);
        // The drawbridge is a tongue.
        ink.Paint(Form.Blob(x - 60, 830, x - 60, 830, x + 60, 830, x + 60, 830, x + 140, 900, x + 200, 1010, x + 30, 1060, x - 150, 1010,
            x - 124, 900), Palette.Rose, Large);
        ink.Stroke(Form.Line(x, 850, x + 20, 1010), 9, Palette.Wine);
        Palisade(ink, 2120, Palette.Hex(0x2A1E2C));
    }, light => Burn(light, Hot, 700, (860, 500), (1100, 500)), rocky: true, ground: 820, road: new(Paving.Cobbles, 1000, 960, 150));

    private static Setting Hell() => Outside(112, Grim with
    {
        Skyline = Skyline.Needles,
        Near = Palette.Hex(0x6A3A3C),
        Light = Palette.Hex(0xD06A48),
        Sky = new(Palette.Hex(0x4A1420), Palette.Hex(0xF07A3A)) { Cloud = Palette.Hex(0xB04A38), CloudShade = Palette.Hex(0x6A2430) }
    }, ink =>
    {
        const float x = 960;
        Tone rock = Palette.Hex(0x5E3844);
        ink.Paint(Form.Blob(1700, 790, 2000, 800, 1900, 860, 2600, 930, 2600, 1060, 1900, 980, 1560, 880), Lava, Large);
        foreach (var (at, foot, height) in new[] { (1620f, 820f, 260f), (2120f, 880f, 420f) })
            Land.Crag(ink, Form.Poly(at - 110, foot, at - 30, foot - height, at + 40, foot - height * 0.8f, at + 120, foot).Wobble(2, 10, 50), rock);
        Land.Crag(ink, Form.Poly(-40, 960, -40, -30, 1100, -30, 1340, 200, 1380, 520, 1520, 930).Wobble(4, 16, 70), rock, size: 1.5f);
        foreach (int side in Sides)
            ink.Horn(Form.Line(x + side * 190, 380, x + side * 360, 310, x + side * 380, 130), 52, Palette.Bone, 5);
        Gate(ink, x, 940, 210, 620, Palette.Wine, Palette.Hex(0x94606A));
        // The opening is 6 narrower and 8 lower than the gate just painted, so fire and bars leave
        // a rim of the gate visible.
        using (ink.Within(CutStone.Opening(x, 940, 204, 612)))
        {
            ink.Flames(x, 950, 420, 440);
            // The bars end at 640, far above the sill at 940: the grating is drawn up, and the
            // fire shows below it.
            for (int i = -3; i <= 3; i++)
                BuildingParts.Beam(ink, x + i * 56, 300, x + i * 56, 640, 9, Palette.Soot);
            BuildingParts.Beam(ink, x - 210, 570, x + 210, 570, 10, Palette.Soot);
        }
        Skull(ink, x, 300, 150);
        ink.Paint(Form.Poly(x - 150, 950, x + 150, 950, x + 190, 1010, x - 170, 1010), Palette.Ochre, Medium);
        // The queue: posts and a rope, and one who has waited too long.
        for (int i = 0; i < 4; i++)
        {
            // The gaps widen towards the viewer: posts stand at 1280, 1416, 1604 and 1844. next is
            // the same formula for i + 1, with 136 = 110 + 26, so the rope meets the following
            // post. The rope is painted before the posts at its two ends, which cover them.
            float post = 1280 + i * (110 + i * 26), foot = 970 + i * 34, next = 1280 + (i + 1) * (136 + i * 26);
            if (i < 3)
                ink.Paint(Form.Ribbon(Form.Line(post, foot - 120, (post + next) / 2, foot - 50, next, foot - 90), _ => 8), Palette.Brick, Fine);
            BuildingParts.Beam(ink, post, foot, post, foot - 130 - i * 6, 8, Palette.Brass);
            ink.Rivet(post, foot - 136 - i * 6, 17, Palette.Gold);
        }
        Skull(ink, 1500, 1060, 70);
        CaveRock.Fringe(ink, Palette.Hex(0x2C141E));
    }, light =>
    {
        light.Lamp(960, 800, 1100, Hot, 0.8f);
        light.Haze(2000, 900, 700, Palette.Ember, 0.25f, 0.3f);
    }, rocky: true, ground: 800, road: new(Paving.Slabs, 960, 940, 200));

    /// <summary>The road goes through a ring that somebody very large has lost.</summary>
    private static Setting RingRoad() => Outside(117, new Land(Sky.Evening, Palette.Hex(0x94748C), Palette.Hex(0x76744C), Palette.Hex(0xB89C7C))
    {
        Skyline = Skyline.Mesas, Ambient = Palette.Hex(0x786C7C), Undergrowth = Undergrowth.Thorns
    }, ink =>
    {
        const float x = 1000, y = 590;
        Land.Crag(ink, Form.Poly(1500, 800, 1720, 560, 1820, 400, 1930, 410, 2040, 580, 2300, 800).Wobble(4, 10, 60), Palette.Hex(0x6E5468));
        ink.Paint(Form.Ribbon(Form.Line(1870, 404, 1850, 520, 1900, 620, 1860, 760), t => 34 - 26 * t), Palette.Hex(0xC8B08C), Fine);
        // The ring is an arc from 1.9 to 7.54 radians, about 0.64 short of a full turn, with the
        // gap at the bottom. Its ends lie near y 950 and the box cuts at 930, so the gap is never
        // seen and the ring looks sunk into the road. Bronze goes first, 54 to the right, as the
        // thickness behind the gold.
        using (ink.Within(Form.Box(0, 0, 2560, 930)))
            foreach (var (aside, metal) in new[] { (54f, (Tone)Palette.Bronze), (0f, Palette.Gold) })
                ink.Metal(Form.Ribbon(Form.Line([.. Enumerable.Range(0, 25).SelectMany(i => new[]
                {
                    x + aside + 300 * MathF.Cos(1.9f + i * 0.235f), y + 380 * MathF.Sin(1.9f + i * 0.235f)
                })]).Resample(80), _ => 46), metal, Large with { Hatch = 0 });
        ink.Paint(Form.Poly(x - 110, 150, x + 130, 150, x + 90, 260, x - 70, 260), Palette.Brass, Large);
        ink.Gem(x + 10, 130, 104, Palette.Teal);
        foreach (var (at, size) in new[] { (770f, 190f), (660f, 110f), (1250f, 210f), (1370f, 100f) })
            Land.Rock(ink, at, 950, size, Palette.Stone);
        ink.Foliage(Form.Oval(716, 740, 50, 120), Palette.Moss, 30, Medium);
        Plants.Tree(ink, 2080, 980, 380, Palette.Moss, TreeKind.Dead);
        Trunk(ink, 2480, Palette.Hex(0x30242C));
    }, light => Burn(light, Palette.Hex(0xC8A060), 900, (1010, 150)), rocky: true, ground: 780, road: new(Paving.Ruts, 960, 780, 20));

    /// <summary>It wears its ring like a finger, and looks out of a telescope.</summary>
    private static Setting RingTower() => Outside(129, Grim with { Sky = Sky.Storm, Ambient = Palette.Hex(0x746C80) }, ink =>
    {
        const float x = 980;
        Tone stone = Palette.Hex(0x746C84);
        House.Tower(ink, 1980, 800, 100, 230, stone, Palette.Slate, 0, true, 0.4f);
        Rampart(ink, new(new(1200, 640), new(1940, 700), new(1940, 806), new(1200, 890)), stone.Darker(0.4f), 9);
        Land.Crag(ink, Form.Poly(200, 940, 420, 620, 640, 540, 860, 940).Wobble(1, 12, 60), Palette.Hex(0x5A505A));
        // The front runs from 790 to 1130, so its middle is x - 20 = 960. Both gates, the
        // telescope and the two flames in the light callback keep to that line.
        Block(ink, x - 190, x + 150, 150, 920, 110, stone, Bond.Banded, 70);
        ink.Paint(Form.Poly(x - 250, 170, x + 30, -90, x + 320, 190), Palette.Slate, Large);
        ink.Metal(Form.Blob(x - 230, 470, x - 230, 470, x + 30, 510, x + 300, 470, x + 300, 470, x + 300, 560, x + 300, 560,
            x + 30, 604, x - 230, 560, x - 230, 560), Palette.Gold, Large with { Hatch = 0 });
        ink.Gem(x, 552, 78, Palette.Brick);
        Gate(ink, x - 20, 400, 60, 170, Palette.Candle, stone.Lighter(0.4f));
        // Three tubes, each 150 long, start at 250, 120 and 0 and so overlap by 20 and 30. The
        // thinnest comes last and lies on top. The shaft of light below begins just beyond the far
        // end.
        using (ink.Posed(x - 20, 330, 10))
            foreach (var (from, half) in new[] { (250f, 46f), (120f, 34f), (0f, 24f) })
                ink.Metal(Form.Box(from, -half, from + 150, half, 6), Palette.Brass, Medium);
        Gate(ink, x - 20, 920, 80, 230, Palette.Hex(0xD0602C), stone.Lighter(0.4f));
        Palisade(ink, 2160, Palette.Hex(0x282030));
    }, light =>
    {
        Burn(light, Torchlight, 800, (960, 320), (960, 820));
        light.Shaft(Form.Poly(1380, 360, 1370, 440, 2560, 900, 2560, 400), Palette.Candle, 0.14f, 14, true);
    }, rocky: true, ground: 820, road: new(Paving.Cracks, 960, 916, 80));

    private static void Rampart(Ink ink, Patch wall, Tone stone, int merlons)
    {
        // A merlon fills 0.6 of its share of the wall and leaves 0.4 as a gap: with 8 of them the
        // first spans 0 to 0.075 and the second starts at 0.125. The cast prevents whole-number
        // division, which would put them all at 0. They reach 0.02 into the wall, and the masonry
        // laid afterwards hides their feet.
        for (int i = 0; i < merlons; i++)
            ink.Paint(wall.Part((float)i / merlons, -0.13f, (i + 0.6f) / merlons, 0.02f).Form, stone.Lighter(0.1f), Medium);
        CutStone.Lay(ink, wall, stone, Bond.Ashlar, 56);
    }

    /// <summary>Dark stakes at the right, just before the viewer.</summary>
    private static void Palisade(Ink ink, float left, Tone wood)
    {
        for (int i = 0; i < 5; i++)
            using (ink.Posed(left + i * 120, 1500, i * 3 - 16))
            {
                // The heights are 380, 580, 640, 840 and 900, rising unevenly to the right. The
                // feet at 1500 stay below the picture.
                float height = 380 + i * 130 + i % 2 * 70;
                ink.Paint(Form.Poly(-52, 0, -46, 110 - height, 0, -height, 46, 110 - height, 52, 0), wood.Lighter(i % 2 * 0.1f), Large);
            }
    }
}
