/*
 * Builds furnished rooms, from an office corridor to a haunted staircase, each by handing Vaulted
 * an Interior, a painting callback and a lighting callback. Painting runs from back to front, so
 * furniture comes before what stands on it, and edges come after what they should hide. Many
 * positions depend on one another only as plain numbers: tops of steps, counters and cake tiers
 * fix where things stand, and lights repeat the places of lamps, torches and candles. Throne
 * serves two rooms, with a flag choosing colours, signs and ice.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    /// <summary>A corridor that no lift should stop at.</summary>
    private static Setting Office() =>
        Vaulted(113, Palette.Hex(0x74727C), new Interior(Bond.Brick, Palette.Hex(0xB8B090), Palette.Hex(0x9A8E88), Hot, Exit.Right), ink =>
    {
        ink.Paint(Form.Box(990, 300, 1570, 985, 6), Palette.Brass, Large);
        // Each door spells out its own edges, because multiplying by side would swap left and
        // right. They end at 1254 and 1306, exactly where the dark gap begins and stops.
        foreach (int s in Sides)
            ink.Metal(Form.Box(1280 + (s < 0 ? -250 : 26), 340, 1280 + (s < 0 ? -26 : 250), 985, 2), Palette.Hex(0x8A8C94), Large);
        ink.Fill(Form.Box(1254, 340, 1306, 985), Palette.Hex(0x240E18));
        ink.Fill(Form.Oval(1280, 640, 8, 13), Palette.Ember);
        ink.Paint(Form.Box(1190, 210, 1370, 292, 10), Palette.Ink, Medium);
        // Thirteen lamps in a row, of which only the last, i = 12, is lit.
        for (int i = 0; i < 13; i++)
            ink.Fill(Form.Oval(1206 + i * 12.4f, 250, 5, 5), i == 12 ? Palette.Ember : Palette.Fade(Palette.Candle, 0.4f));
        ink.Board(new Patch(new(690, 420), new(950, 420), new(950, 985), new(690, 985)).Turned, Palette.Hex(0x8A5C40), Large, 4);
        ink.Rivet(916, 720, 15, Palette.Brass);
        ink.Paint(Form.Box(770, 500, 870, 560, 4), Palette.Brass, Medium);
        GameIcon.On(ink, Sign.Raid, 820, 530, 50);
        Rug(ink, 1280, 1060, 520, Palette.Wine);
        Props.Barrel(ink, 1680, 1020, 130, 150, Palette.Clay);
        // Painted after the tub, so the leaves hang over its rim.
        ink.Foliage(Form.Oval(1680, 820, 100, 90), Palette.Moss, 40, Medium);
        HangingLamp(ink, 960, 200, 42);
        HangingLamp(ink, 1600, 200, 42);
    }, light =>
    {
        Burn(light, Palette.Hex(0xC8B070), 900, (960, 210), (1600, 210));
        light.Lamp(1280, 700, 340, Hot, 0.5f);
    });

    /// <summary>
    /// Both throne rooms share one layout and differ only in the number and the winter flag passed
    /// on, so a change in Throne shows in both.
    /// </summary>
    private static Setting IcyThrone() => Throne(114, true);
    private static Setting ThroneByDay() => Throne(127, false);

    /// <summary>Many have sat here, none for long.</summary>
    private static Setting Throne(int seed, bool winter) => Vaulted(seed, winter ? Palette.Hex(0x66708C) : Palette.Hex(0x746A74),
        winter ? new Interior(Bond.Giant, Palette.Hex(0x848C9C), Palette.Hex(0x8A96A4), Torchlight, Exit.Right)
            : new Interior(Bond.Banded, Palette.Hex(0xB89C84), Palette.Hex(0xA08878), Palette.Sky, Exit.Left), ink =>
    {
        // Each step is 50 higher and 80 narrower on either side. The top one ends at 1000 - 2 * 50
        // = 900, where the chair is placed.
        for (int i = 0; i < 3; i++)
            CutStone.Lay(ink, new(new(860 + i * 80, 1000 - i * 50), new(1700 - i * 80, 1000 - i * 50), new(1730 - i * 80, 1050 - i * 50),
                new(830 + i * 80, 1050 - i * 50)), Palette.Hex(0xB0A8A4), Bond.Banded, 50);
        using (ink.Posed(1280, 900, 0, 1.25f))
            SpikedChair(ink, winter ? Palette.Royal : Palette.Wine, winter ? Palette.Steel : Palette.Gold);
        Banner(ink, 900, 130, 190, 560, winter ? Palette.Soot : Palette.Fir, winter ? Sign.Raid : Sign.Luck);
        Banner(ink, 1660, 130, 190, 560, winter ? Palette.Royal : Palette.Wine, winter ? Sign.Resistance : Sign.Life);
        if (winter)
        {
            // Lengths follow i * 47 % 90, which gives 0, 47, 4, 51, 8: short and long icicles
            // alternate without repeating exactly.
            for (int i = 0; i < 20; i++)
                ink.Paint(Form.Poly(i * 134 + 224, -10, i * 134 + 276, -10, i * 134 + 250, 90 + i * 47 % 90), Palette.Hex(0xD8ECF4), Medium);
            Crystal(ink, 800, 1040, 190, Palette.Hex(0x9CD4F0));
        }
        foreach (float x in new[] { 1070f, 1490f })
            Stables.Torch(ink, x, 380);
    }, light =>
    {
        // The lights hang 60 above the points given to Torch. In winter the flames themselves burn
        // cold.
        Burn(light, winter ? Cold : Torchlight, 950, (1070, 320), (1490, 320));
        light.Lamp(1280, 700, 700, winter ? Cold : Torchlight, 0.5f);
    });

    /// <summary>Magic, first lesson: do not touch anything.</summary>
    private static Setting Academy() =>
        Vaulted(116, Palette.Hex(0x6A6482), new Interior(Bond.Ashlar, Palette.Hex(0xA494A0), Palette.Hex(0x8A6A58), Palette.Witch, Exit.Right), ink =>
    {
        ink.Paint(Form.Box(900, 300, 1660, 700, 8), Palette.Walnut, Large);
        ink.Paint(Form.Box(926, 326, 1634, 674, 4), Palette.Hex(0x3A5648), Medium);
        for (int i = 0; i < 5; i++)
            ink.Rune(1000 + i * 90, 400, 60, i * 3, Palette.Cream);
        // Today's lesson: a pupil, and what will be left of him.
        ink.Contour(Form.Oval(1430, 490, 24, 24), 6, Palette.Cream);
        // These strokes carry no colour. FlushStrokes supplies it for the whole drawing, so it has
        // to follow the last AddStroke.
        ink.AddStroke(Form.Line(1404, 620, 1430, 570, 1430, 570, 1430, 514), 6, 1, 1);
        ink.AddStroke(Form.Line(1456, 620, 1430, 570), 6, 1, 1);
        ink.AddStroke(Form.Line(1396, 520, 1430, 544, 1464, 520), 6, 1, 1);
        ink.AddStroke(Form.Line(1480, 560, 1530, 560, 1530, 560, 1512, 544), 6, 1, 1);
        ink.AddStroke(Form.Line(1530, 620, 1570, 584, 1610, 620), 6, 1, 1);
        ink.FlushStrokes(Palette.Cream);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(980, 500 + i * 50, 1150, 496 + i * 50, 1340 - i * 40, 504 + i * 50), 6, Palette.Fade(Palette.Cream, 0.8f), 1, 1);
        foreach (var (y, a, b) in new[] { (270f, 900f, 1660f), (900f, 720f, 990f), (900f, 1570f, 1840f) })
        {
            // Books keep a small distance from both ends of the shelf, which is painted after
            // them.
            Books(ink, a + 14, b - 16, y, 130);
            Shelf(ink, a, b, y, Palette.Oak);
        }
        // The top is at 1090 - 230 = 860. Whatever stands on it is placed near that height, so a
        // new counter height means moving all of it.
        Counter(ink, 1010, 1550, 1090, 230, Palette.Hex(0x8A5A44), 3);
        Cauldron(ink, 1200, 850, 170, Palette.Witch);
        Props.Bottle(ink, 1380, 862, 110, Palette.Fel, 1);
        Setting.Skull(ink, 1480, 858, 80);
        Props.Candle(ink, 1060, 860, 100);
        foreach (float x in new[] { 790f, 1770 })
            HangingLamp(ink, x, 420, 42);
    }, light =>
    {
        Burn(light, Torchlight, 850, (790, 420), (1770, 420));
        light.Lamp(1200, 800, 420, Palette.Witch, 0.5f);
    });

    private static Setting Longhouse() =>
        Vaulted(119, Palette.Hex(0x665A74), new Interior(Bond.Giant, Palette.Hex(0x8C7864), Palette.Hex(0x8A6848), Cold, Exit.Left), ink =>
    {
        // Reaches down to y = 250. The food further below hangs from 246, just inside the lower
        // edge, and must be painted later.
        ink.Board(new(new(-280, 170), new(1900, 170), new(1900, 250), new(-280, 250)), Palette.Walnut, Large, 6, 4, 4);
        for (int i = 0; i < 2; i++)
        {
            float x = 890 + i * 800;
            ink.Paint(Form.Oval(x, 460, 104, 104), new[] { Palette.Brick, Palette.Royal }[i], Large);
            // The triangle covers the half below the diagonal and sticks out past the shield, so
            // it is clipped to the round.
            using (ink.Within(Form.Oval(x, 460, 100, 100)))
                ink.Fill(Form.Poly(x - 110, 570, x + 110, 350, x + 110, 570), Palette.Ochre);
            ink.Rivet(x, 460, 30, Palette.Iron);
            ink.Contour(Form.Oval(x, 460, 98, 98), 9, Palette.Iron);
        }
        using (ink.Posed(1280, 560, 0, 3))
        {
            // Horns come before the skull, which hides their roots.
            foreach (int s in Sides)
                ink.Horn(Form.Line(s * 40, -70, s * 110, -90, s * 120, -140), 18, Palette.Bone, 4);
            Setting.Skull(ink, 0, 0, 110);
        }
        ink.Masonry(new(new(900, 1060), new(1660, 1060), new(1700, 1130), new(860, 1130)), Palette.Stone, 1, 90, Large);
        ink.Flames(1280, 1076, 480, 230);
        // Middle of the table. The barrels under it are painted first, so that the board covers
        // their tops.
        const float Table = 2030;
        foreach (int side in Sides)
            Props.Barrel(ink, Table + side * 190, 1170, 120, 130, Palette.Walnut);
        ink.Board(new(new(Table - 300, 1020), new(Table + 300, 1020), new(Table + 320, 1080), new(Table - 320, 1080)), Palette.Oak, Large, 4);
        for (int i = 0; i < 4; i++)
            Props.Mug(ink, Table - 220 + i * 140, 1050, 90, Palette.Pine);
        foreach (var (x, size, goods) in new[] { (1050f, 110f, Pantry.Sausages), (1520f, 110f, Pantry.Onions), (1830f, 130f, Pantry.Ham) })
            Props.Hanging(ink, x, 246, size, goods);
    }, light =>
    {
        light.Lamp(1280, 1000, 1500, Torchlight, 0.95f, 0.8f);
        light.Haze(1280, 960, 500, Palette.Ember, 0.28f);
    });

    private static Setting BirthdayRoom() =>
        Vaulted(121, Palette.Hex(0x80748A),
            new Interior(Bond.Banded, Palette.Hex(0xE0A8A0), Palette.Hex(0xD4BC9C), Palette.Candle, Exit.Right), ink =>
    {
        for (int i = 0; i < 15; i++)
        {
            // The string ends at the height the next pass starts from, since both use the same
            // formula, with i + 1 here.
            float x = 60 + i * 176, y = 150 + 46 * MathF.Sin(i * 1.3f);
            ink.Stroke(Form.Line(x, y, x + 176, 150 + 46 * MathF.Sin((i + 1) * 1.3f)), 5, null, 1, 1);
            ink.Paint(Form.Poly(x - 60, y, x + 60, y, x, y + 110),
                new[] { Palette.Brick, Palette.Ochre, Palette.Teal, Palette.Plum, Palette.Leaf }[i % 5], Medium);
        }
        for (int i = 0; i < 12; i++)
        {
            float x = 150 + i * 206, y = 420 + i * 89 % 210;
            // Leaves room for the cake and keeps the right side free. The and binds before the or,
            // so the balloons at 150, 356, 562, 768 and 1798 remain.
            if (x is > 900 and < 1660 or > 1900)
                continue;
            ink.Stroke(Form.Line(x, y + 70, x + 12, y + 190, x - 10, y + 330), 4, null, 1, 1);
            ink.Paint(Form.Blob(x, y - 84, x + 62, y - 40, x + 54, y + 30, x, y + 78, x - 54, y + 30, x - 62, y - 40),
                new[] { Palette.Brick, Palette.Teal, Palette.Ochre, Palette.Witch }[i % 4], Large);
            ink.Fill(Form.Oval(x - 24, y - 36, 12, 18), Palette.Fade(SKColors.White, 0.7f));
        }
        for (int i = 0; i < 3; i++)
        {
            // Tiers are 170 high and set on each other at 980, 810 and 640. The last ends at 470,
            // where the candles stand.
            float w = 330 - i * 90, y = 980 - i * 170;
            ink.Paint(Form.Box(1280 - w, y - 170, 1280 + w, y, 16), i % 2 == 0 ? Palette.Cream : Palette.Rose, Large);
            // Tiers get 12, 9 and 6 dabs of icing. Dividing by one less than that count puts the
            // first and last 30 inside the edges. On the lowest tier the step is 600 / 11, about
            // 55, less than a dab's width of 68, so they overlap.
            for (int k = 0; k < 12 - i * 3; k++)
                ink.Paint(Form.Oval(1280 - w + 30 + k * 2 * (w - 30) / (11 - i * 3), y - 164, 34, 26), Palette.Wine, Fine);
        }
        for (int i = 0; i < 5; i++)
            Props.Candle(ink, 1180 + i * 50, 470, 110);
        for (int i = 0; i < 7; i++)
        {
            // The seventh present is 176 wide around 570 and stands at 950 instead of 1100, on top
            // of the first two, which end at 970 and 939. It has to stay last to be painted over
            // them.
            float x = new[] { 480f, 670f, 850f, 1660f, 1790f, 2480f, 570f }[i], s = 130 + i * 31 % 70, y = i == 6 ? 950 : 1100;
            ink.Paint(Form.Box(x - s / 2, y - s, x + s / 2, y, 4), new[] { Palette.Royal, Palette.Ochre, Palette.Leaf, Palette.Plum }[i % 4], Large);
            ink.Fill(Form.Box(x - 12, y - s, x + 12, y), Palette.Cream);
            foreach (int k in Sides)
                ink.Paint(Form.Oval(x + k * 26, y - s - 14, 28, 17), Palette.Cream, Fine);
        }
    }, light =>
    {
        light.Lamp(1280, 400, 1300, Palette.Hex(0xD0A070), 0.8f);
        light.Haze(1280, 380, 240, Palette.Candle, 0.4f);
    });

    private static Setting Mansion() =>
        Vaulted(123, Palette.Hex(0x565680), new Interior(Bond.Ashlar, Palette.Hex(0x7A7490), Palette.Hex(0x6C5860), Ghostly, Exit.Left), ink =>
    {
        Window(ink, 1700, 440, 240, 420, true, Palette.Hex(0x40303E));
        // Steps rise 44 and are 46 high, so they overlap by 2. The carpet has a loop of its own
        // afterwards and narrows by 9 a step, half as fast as the stairs.
        for (int i = 0; i < 10; i++)
            ink.Board(new(new(900 + i * 18, 1000 - i * 44), new(1660 - i * 18, 1000 - i * 44), new(1670 - i * 18, 1046 - i * 44),
                new(890 + i * 18, 1046 - i * 44)), Palette.Hex(0x6A5058), Large, 2);
        for (int i = 0; i < 10; i++)
            ink.Paint(Form.Box(1060 + i * 9, 1000 - i * 44, 1500 - i * 9, 1046 - i * 44, 6), Palette.Wine, new(4, 16, 6, 0));
        foreach (int side in Sides)
        {
            // Counts down to paint from the top of the stairs to the nearest post, i = 0, which is
            // thicker. The handrail then runs over their upper ends, from 846 at the front to 484
            // at the back.
            for (int i = 9; i >= 0; i--)
                Features.Rod(ink, Palette.Walnut, i == 0 ? 20 : 8, 1280 + side * (366 - i * 18), 1010 - i * 44, 1280 + side * (366 - i * 18),
                    840 - i * 40);
            Features.Rod(ink, Palette.Oak, 13, 1280 + side * 366, 846, 1280 + side * 204, 484);
            Skull(ink, 1280 + side * 366, 846, 84);
        }
        // The rendered picture is disposed at the end of this block, so it must be drawn inside
        // it. The frame goes first and leaves a border of 22 on all sides.
        using (var face = HeroPortrait.Render(Guests.Look(HeroClass.DemonHunter, HeroRace.Human, false, 9, 7, 4, 4, 4, 0, 2, 2, 0), 220))
        {
            ink.Paint(Form.Box(1150, 200, 1410, 490, 6), Palette.Brass, Large);
            ink.Canvas.DrawImage(face, SKRect.Create(1172, 222, 216, 246), ink.Sampling);
        }
        Web(ink, 0, 0, 500, 1);
        Web(ink, 1880, 60, 420, -1);
        Coffin(ink, 2000, 1110, 480, true);
        Props.Candle(ink, 760, 1060, 130);
        Props.Candle(ink, 1800, 1060, 130);
        // The inner pose shifts the ghost by -256 in its own units, so its point (256, 256) lands
        // on (480, 620) at half size. Swapping the two poses would move it.
        using (ink.Posed(480, 620, 0, 0.5f))
        using (ink.Posed(-256, -256))
            Undead.Ghost(ink, new(1, Mood.Calm, new Dice(2)));
    }, light =>
    {
        // One light for each candle: 80 above the foot at 1060.
        Burn(light, Torchlight, 700, (760, 980), (1800, 980));
        light.Lamp(1700, 420, 620, Palette.Hex(0x7088C8), 0.7f);
        // The shaft starts at the window and falls to the lower left, across the stairs.
        light.Shaft(Form.Poly(1590, 260, 1820, 260, 1500, 1300, 1000, 1200), Palette.Hex(0x8098D8), 0.16f, 16, true);
        light.Haze(1280, 1200, 1200, Palette.Hex(0x9098C8), 0.12f, 0.2f);
    });
}
