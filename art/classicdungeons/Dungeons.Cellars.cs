/*
 * Builds a laboratory, a cask cellar and a stage, each from one callback that paints and one that
 * lights. The first two go through Vaulted, while the stage uses Inside and does without beams and
 * posts. Depth comes from the order of calls, so bands, shelves and curtains are drawn after what
 * they should overlap. Lights repeat the coordinates of their objects as plain numbers, so the two
 * must be moved together.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>Rooms without a window.</summary>
internal static partial class Dungeons
{
    private static Setting Laboratory() =>
        Vaulted(128, Palette.Hex(0x525C74), new Interior(Bond.Brick, Palette.Hex(0x8C7468), Palette.Hex(0x707478), Palette.Witch, Exit.Left), ink =>
    {
        // Axis of the tank, its pipes and its bands. The lighting callback cannot see this
        // constant and repeats 1000.
        const float x = 1000;
        foreach (var pipe in new[] { Form.Line(x, 300, x + 20, 170, x + 420, 180, x + 480, 300, x + 470, 760), Form.Line(x - 60, 300, x - 90, -30) })
            ink.Metal(Form.Ribbon(pipe.Resample(40), _ => 20), Palette.Bronze, Large);
        var tank = Form.Box(x - 170, 340, x + 170, 900, 50);
        ink.Paint(tank, Palette.Hex(0x78B058), new(8, 40, 12, 0));
        Statue(ink, 18, x, 840, 400, Palette.Fel);
        // i * 149 % 420 is worked out before it is added, so the bubbles jump about between 400
        // and 752: 400, 549, 698, 427 and so on.
        for (int i = 0; i < 9; i++)
            ink.Contour(Form.Oval(x - 130 + i * 33, 400 + i * 149 % 420, 8 + i % 3 * 5, 8 + i % 3 * 5), 4, Palette.Cream);
        ink.Fill(Form.Box(x - 140, 390, x - 112, 820, 14), Palette.Fade(SKColors.White, 0.35f));
        // The bands close the tank above and below, and the upper one hides the pipe ends at y =
        // 300. The test y > 500 only tells the taller lower band from the upper.
        foreach (float y in new[] { 290f, 880 })
        {
            ink.Metal(Form.Box(x - 200, y, x + 200, y + (y > 500 ? 120 : 76), 16), Palette.Bronze, Large);
            for (int i = -2; i <= 2; i++)
                ink.Rivet(x + i * 76, y + 38, 12, Palette.Brass);
        }
        foreach (float y in new[] { 440f, 620 })
        {
            // The cast applies to y alone, so the last argument runs 2, 3, 4 on the upper shelf
            // and 3, 4, 0 on the lower.
            for (int i = 0; i < 3; i++)
                Jar(ink, 1590 + i * 96, y + 2, 116, new[] { Palette.Fel, Palette.Witch, Palette.Ochre }[i], (i + (int)y / 200) % 5);
            Shelf(ink, 1530, 1850, y, Palette.Oak);
        }
        // The top lies at 1070 - 210 = 860, and the cauldron and bottle are set down around that
        // height.
        Counter(ink, 1290, 1810, 1070, 210, Palette.Hex(0x8A5A44), 3);
        Cauldron(ink, 1470, 850, 170, Palette.Witch);
        Props.Bottle(ink, 1660, 862, 130, Palette.Arcane, 1);
    }, light =>
    {
        Burn(light, Palette.Hex(0x88B858), 1000, (1000, 620));
        light.Lamp(1470, 780, 600, Palette.Witch, 0.5f);
    });

    /// <summary>The noise is kept in casks, and a hatch leads further down still.</summary>
    private static Setting Cellar() =>
        Vaulted(130, Palette.Hex(0x565070), new Interior(Bond.Giant, Palette.Hex(0x7A8A88), Palette.Hex(0x84787C), Ghostly, Exit.Left), ink =>
    {
        // Rows of 4, 3 and 2. Half a step of 125 across and 216 up is again about 250 from centre
        // to centre, so each cask rests in the hollow between two below.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
                Props.Cask(ink, 940 + row * 125 + i * 250, 870 - row * 216, 124, ((Tone)Palette.Oak).Darker((i + row) % 3 * 0.15f));
        ink.Board(new(new(800, 980), new(1830, 980), new(1836, 1014), new(794, 1014)), Palette.Walnut, Large, 3);
        ink.Paint(Form.Poly(560, 1060, 860, 1060, 880, 1170, 480, 1170), Palette.Hex(0x201828), Large);
        foreach (float x in new[] { 660f, 716 })
            ink.Fill(Form.Oval(x, 1120, 14, 9), Palette.Candle);
        Web(ink, 1880, 60, 460, -1);
        HangingLamp(ink, 900, 330, 44);
    }, light => Burn(light, Torchlight, 1100, (900, 340)));

    /// <summary>A stage whose only scenery is a mirror.</summary>
    private static Setting Stage() => Inside(118, Palette.Hex(0x645478), new(Walls.Cloth, Palette.Royal, Floors.Boards, Palette.Hex(0xA87850))
    {
        Beams = false, Posts = [], Wood = Palette.Dusk
    }, ink =>
    {
        for (int i = 0; i < 12; i++)
        {
            float x = 420 + i * 156, y = 300 + i * 131 % 260;
            ink.Stroke(Form.Line(x, 0, x, y), 4, null, 1, 1);
            ink.Spark(x, y, 44, Palette.Candle);
        }
        // Each step rises 44 but is 50 high, so neighbours overlap by 6 and leave no gap.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Box(900 + i * 70, 990 - i * 44, 1660 - i * 70, 1040 - i * 44, 10), i % 2 == 0 ? Palette.Wine : Palette.Brick, Large);
        // The frame is painted whole. The glass laid over it leaves a rim about 64 wide, and the
        // bulbs follow along the middle of that rim.
        ink.Metal(Form.Oval(1280, 570, 270, 350).Tufts(1, 70, 22, round: true), Palette.Gold, Large);
        var glass = Form.Oval(1280, 570, 206, 286);
        ink.Fill(glass, Palette.Moon, Palette.Witch, new(1180, 300), new(1380, 860));
        // The streaks run from 260 to 880, past both ends of the glass, and are trimmed to it
        // here.
        using (ink.Within(glass))
            foreach (var (x, width) in new[] { (1160f, 70f), (1270f, 24f) })
                ink.Fill(Form.Poly(x + 160, 260, x + 160 + width, 260, x - 160 + width, 880, x - 160, 880), Palette.Fade(SKColors.White, 0.4f));
        ink.Contour(glass, 8);
        for (int i = 0; i < 14; i++)
            ink.Paint(Form.Oval(1280 + 240 * MathF.Cos(i * MathF.Tau / 14), 570 + 320 * MathF.Sin(i * MathF.Tau / 14), 17, 17), Palette.Cream, Fine);
        ink.Drape(Form.Blob(-30, -30, -30, -30, 760, -30, 760, -30, 600, 480, 330, 900, 330, 900, 440, 1480, 440, 1480, -30, 1480, -30, 1480),
            Palette.Wine, Form.Line(60, 0, 50, 900, 50, 1440), Form.Line(680, 0, 290, 880, 380, 1440), 8, Large);
        ink.Drape(Form.Poly(2590, -30, 2200, -30, 2280, 1480, 2590, 1480), Palette.Shade(Palette.Wine), Form.Line(2240, 0, 2320, 1440),
            Form.Line(2540, 0, 2540, 1440), 5, Large);
        // The swags are 500 wide and 420 apart, so they overlap by 80. Coming last, they cover the
        // tops of both curtains.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(i * 420 + 20, 0, 250, 130), Palette.Wine, Large);
    }, light =>
    {
        light.Lamp(1280, 600, 1000, Palette.Hex(0xC8A070), 0.8f);
        light.Shaft(Form.Poly(1900, -20, 2040, -20, 1700, 1160, 860, 1160), Palette.Cream, 0.16f, 16, true);
    });
}
