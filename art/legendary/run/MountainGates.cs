/*
 * Paints a night mountain with two entrances, a masonry gate about Door and a beast's open mouth
 * about MawMiddle. The paint methods lay down shapes on an Ink from back to front, the light
 * methods put lamps on a LightMap, and Night or Layer joins the two kinds into a Picture. The
 * layers repaint single parts in scene coordinates, so a part and its overlay must keep the same
 * numbers. Mine uses the mountain and the gate again, but with boarded shafts in place of the
 * mouth.
 */
using static VantorGames.Art.Legendary.Entrance;
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The last mountain by night, with the usual gate and the dear one.</summary>
internal static class MountainGates
{
    /// <summary>
    /// The axis of the beast in scene coordinates. The areas of its layers are centred on it, as in
    /// (1270 + 2262) / 2 = 1766 and (1590 + 1942) / 2 = 1766, so moving it means moving those
    /// rectangles too.
    /// </summary>
    private const float MawMiddle = 1766;

    private static readonly Tone Cliff = Palette.Hex(0x686880), Dressed = Palette.Hex(0xA49C9C), Hide = Palette.Hex(0x8A5458);
    /// <summary>
    /// Ambient colours for Layer. Lit is used when a caller names none; Dusk is darker in all three
    /// channels.
    /// </summary>
    private static readonly SKColor Lit = Palette.Hex(0x8C84A0), Dusk = Palette.Hex(0x626080);
    private static readonly SKRectI MawArea = new(1270, 180, 2262, 1180);

    /// <summary>Each gate stands over the middle of its pane.</summary>
    public static Picture Both => Night(Palette.Hex(0x9A78A8), new(1930, 190), (ink, light) =>
    {
        // The mountain brings its pavement and firs with it, so it has to come first or they would
        // cover the gates.
        Mountain(ink);
        Gate(ink);
        Maw(ink);
        LightDoor(light, Palette.Arcane);
        LightMaw(light);
    });

    /// <summary>The dear one by itself, to stand beside the entrance of any theme.</summary>
    public static Picture DearGate => Layer(MawArea, Maw, LightMaw, Dusk);
    /// <summary>
    /// Differs from DearGate only in its ambient: none is given, so Layer takes Lit and the same
    /// beast comes out brighter.
    /// </summary>
    public static Picture LitMaw => Layer(MawArea, Maw, LightMaw);

    /// <summary>Somebody opens the inner door. All themes have theirs in the same place.</summary>
    public static Picture LitDoor => Layer(new(600, 600, 1000, 1048), ink =>
    {
        // The pose lets the openings be given from the middle of the threshold, with negative y
        // upwards. They go from wide to narrow, so the glow builds up towards the middle, and the
        // widest, 112 by 290, stays inside the 180 by 450 passage that Gate paints.
        using var _ = ink.Posed(Door, Foot);
        foreach (var (half, height, light) in new[] { (112f, 290f, 0.52f), (84, 232, 0.3f), (56, 176, 0.4f) })
            ink.Fill(Opening(half, height), Palette.Fade(Palette.Candle, light));
    }, light => light.Lamp(Door, Foot - 160, 700, Palette.Hex(0x786848)));

    public static Picture Pupils => Layer(new(1590, 440, 1942, 520), ink =>
    {
        foreach (int s in Sides)
        {
            // No pose here, so MawMiddle and Foot are added by hand. At 146 to each side and 550
            // up, the iris lies within the outline from Eye, which spans 66 to 228 across and 498
            // to 612 up.
            ink.Paint(Form.Oval(MawMiddle + s * 146, Foot - 550, 26, 27), Palette.Hex(0xE8542C), new(4, 0, 0, 0));
            ink.Fill(Form.Oval(MawMiddle + s * 146, Foot - 550, 7, 23), Palette.Ink);
        }
    }, LightMaw);

    public static Picture Eyelids => Layer(new(1480, 326, 2052, 550), ink =>
    {
        using var _ = ink.Posed(MawMiddle, Foot);
        foreach (int s in Sides)
        {
            // The lid is the very outline that Maw fills for the open eye, so it covers it
            // exactly. It also covers the lower edge of the brow, which is why Brow is painted
            // again after it.
            ink.Paint(Eye(s), Hide, Large);
            ink.Stroke(Form.Line(s * 76, -556, s * 146, -524, s * 222, -570), 8);
            Brow(ink, s);
        }
    }, LightMaw);

    /// <summary>The dwarfs have left in a hurry, and have boarded up all shafts but one.</summary>
    public static void Mine(Ink ink, LightMap light)
    {
        Mountain(ink);
        Gate(ink);
        // Three small shafts up the slope and one of full size on the ground. LightMap knows
        // nothing of the pose, so the lamp is scaled by hand: at size 0.46 it hangs 200 * 0.46 =
        // 92 above the threshold.
        foreach (var (x, y, size) in new[] { (1330f, 600f, 0.46f), (1630, 470, 0.4f), (2050, 620, 0.44f), (1800, Foot, 1) })
        {
            using (ink.Posed(x, y, 0, size))
                BlockedShaft(ink);
            light.Lamp(x, y - 200 * size, 560 * size, Palette.Hex(0xB88848), 0.6f);
        }
        GoldHeap(ink, 1190, 1130, 300);
        Cluster(ink, light, 400, 1120, 170, -10, Palette.Arcane);
        GameIcon.On(ink, Sign.Hammer, 1190, 990, 170);
    }

    /// <summary>Something looks out between the boards.</summary>
    private static void BlockedShaft(Ink ink)
    {
        ink.Paint(Form.Poly(-330, -10, 330, -10, 220, 70, 40, 130, -200, 80), Cliff.Darker(0.4f), Large);
        ink.Paint(Opening(170, 420), Gloom, Large);
        Arch(ink, 170, 420, 60, Dressed, 13);
        // Painted before the boards, at a height that they leave free: the upper board ends at
        // -350 + 32 = -318 and the next begins at -140 - 32 = -172, with the eyes at -236 between
        // them.
        foreach (int s in Sides)
            ink.Eye(s * 62, -236, 44, Palette.Ember, Gloom, 0.3f, -s * 18, slit: true);
        foreach (var (y, lean) in new[] { (-350f, -8f), (-140, 10), (-60, -6) })
        {
            // Turned about its own middle first and moved afterwards; the other way round the lean
            // would also swing it sideways.
            ink.Paint(Form.Box(-250, -32, 250, 32, 5).Turn(lean, 0, 0).Move(0, y), Palette.Oak, Large);
            // The rivets follow the lean. One degree at 210 from the middle is about 3.6 up or
            // down, so a lean of -8 shifts them by 28.8.
            foreach (int s in Sides)
                ink.Rivet(s * 210, y + s * lean * 3.6f, 12, Palette.Steel);
        }
    }

    private static Form Eye(int side) => Form.Blob(side * 66, -560, side * 66, -560, side * 150, -610, side * 228, -612, side * 222, -540,
        side * 150, -498, side * 92, -516);

    private static void Brow(Ink ink, int side) =>
        ink.Paint(Form.Poly(side * 36, -560, side * 60, -622, side * 250, -684, side * 268, -616), Hide.Darker(0.5f), Large);

    /// <summary>
    /// Painting waits inside the lambda until the Picture asks for it. Both calls must get the same
    /// area, and paint and light work in scene coordinates, not from its corner. The ambient is
    /// nullable because Lit is no compile-time constant and cannot be a default value.
    /// </summary>
    private static Picture Layer(SKRectI area, Action<Ink> paint, Action<LightMap> light, SKColor? ambient = null) =>
        Picture.Part(area, Width, Height, () => Studio.Layer(area, 11, ambient ?? Lit, paint, light));

    /// <summary>
    /// Shared by the whole scene and by each layer of the beast, so that an overlay is lit like
    /// what it covers. Give positions in scene coordinates, as no pose applies here.
    /// </summary>
    private static void LightMaw(LightMap light)
    {
        light.Lamp(MawMiddle, Foot - 200, 800, Palette.Hex(0xE07838), 0.85f);
        light.Lamp(MawMiddle, Foot - 620, 480, Palette.Hex(0x987058), 0.6f);
        light.Haze(MawMiddle, Foot - 160, 300, Palette.Ember, 0.45f);
    }

    private static void Mountain(Ink ink)
    {
        ink.Paint(Form.Poly(-20, 560, 150, 400, 330, 540, 1280, 600, 2200, 480, 2370, 330, 2580, 520, 2580, 1100, -20, 1100), Palette.Dusk, Medium);
        var mountain = Form.Poly(-20, 900, 200, 760, 330, 520, 470, 450, 600, 270, 760, 230, 900, 150, 1040, 170, 1180, 40, 1290, -30, 1440, 90,
            1560, 130, 1700, 270, 1960, 330, 2090, 420, 2220, 500, 2340, 740, 2580, 880, 2580, 1100, -20, 1100);
        Rock(ink, mountain, Cliff, 130);
        // The snow is drawn far above the peak, up to -60, and the clip trims it to the outline of
        // the mountain. Only its jagged lower edge is its own.
        using (ink.Within(mountain))
            ink.Paint(Form.Poly(820, -60, 1700, -60, 1600, 220, 1500, 180, 1440, 290, 1390, 230, 1340, 250, 1270, 340, 1200, 230,
                1110, 290, 1040, 220, 960, 244, 900, 196, 790, 240), Palette.Cream, new(5, 30, 0, 0));
        // The boulder is 100 high, so high / 100 stretches it to the height in the list. The f in
        // the first entry makes all of them floats; with integers 420 / 100 would give 4 and not
        // 4.2.
        foreach (var (x, high) in new[] { (1250f, 600f), (1130, 420), (1370, 380), (330, 420), (2250, 440) })
            using (ink.Posed(x, Foot + 10, 0, 1, high / 100))
                ink.Paint(Form.Poly(-170, 0, -120, -56, -60, -70, -20, -100, 60, -88, 90, -52, 140, -40, 170, 0),
                    Cliff.Darker(0.5f), new(3, 14, 3, 0));
        Pavement(ink, Cliff.Darker(0.1f));
        foreach (var (x, size) in new[] { (150f, 520f), (330, 380), (1270, 330), (2290, 420), (2470, 560) })
            for (int tier = 0; tier < 4; tier++)
            {
                // Tiers go from the ground up, each over the one below. With size 520 the half
                // width shrinks from 140 to 62, and as a tier is 0.38 of the size high but the
                // step only 0.22, no gap opens between them.
                float y = Foot + 20 - tier * size * 0.22f, w = size * (0.27f - tier * 0.05f);
                ink.Paint(Form.Poly(x - w, y, x, y - size * 0.38f, x + w, y, x + w * 0.4f, y - 12, x, y + 10, x - w * 0.4f, y - 12),
                    Palette.Fir, Medium);
            }
    }

    private static void Gate(Ink ink)
    {
        using (ink.Posed(Door, Foot))
        {
            ink.Paint(Form.Box(-330, -560, 330, 0), Dressed.Darker(1), Large);
            // Maps block units to the wall at 200 each: u = 3.3 gives -330 + 660 = 330, the right
            // edge, and v = 2.7 gives -20, just above the ground.
            Blocks(ink, (u, v) => new(-330 + u * 200, -560 + v * 200), new(3.3f, 2.7f), new(0.7f, 0.4f), _ => Dressed.Darker(0.5f));
            ink.Paint(Form.Poly(-390, -550, -390, -590, 0, -730, 390, -590, 390, -550), Dressed, Large);
            ink.Paint(Form.Poly(-230, -584, 0, -684, 230, -584), Dressed.Darker(0.6f), Medium);
            GameIcon.On(ink, Sign.Key, 0, -626, 92);
            for (int i = -8; i <= 8; i++)
                ink.Paint(Form.Poly(i * 44 - 16, -556, i * 44, -582, i * 44 + 16, -556), Dressed.Darker(0.6f), Finish.Bare);
            // Passage and Arch must share 180 and 450, and the arch comes second to frame the
            // opening.
            Passage(ink, Opening(180, 450), new(0, -190), Palette.Arcane);
            Arch(ink, 180, 450, 64, Dressed, 13);
            Steps(ink, 330, Dressed);
            ink.Paint(Form.Poly(-120, -6, 120, -6, 136, 18, 136, 34, -136, 34, -136, 18), Palette.Brick, Medium);
        }
        Sconces(ink);
    }

    private static void Maw(Ink ink)
    {
        Finish bold = new(8, 26, 7, 0.6f);
        using (ink.Posed(MawMiddle, Foot))
        {
            foreach (int s in Sides)
            {
                // Horns and spikes go in before the head, which hides their roots.
                ink.Horn(Form.Line(s * 220, -590, s * 390, -610, s * 440, -720, s * 390, -830), 64, Palette.Gold, 6);
                ink.Paint(Form.Poly(s * 280, -520, s * 440, -500, s * 370, -430, s * 430, -350, s * 350, -320, s * 400, -220, s * 300, -200),
                    Hide.Darker(0.5f));
            }
            var head = Form.Blob(-340, 10, -340, 10, -350, -300, -300, -580, -150, -710, 0, -730, 150, -710, 300, -580, 350, -300, 340, 10, 340, 10);
            Rock(ink, head, Hide, 140);
            var mouth = Form.Blob(-230, 10, -230, 10, -266, -220, -236, -380, -110, -372, 0, -356, 110, -372, 236, -380, 266, -220, 230, 10, 230, 10);
            // The lip is the mouth enlarged about its lower edge at y = 10, so it shows at the
            // sides and above but does not sink into the ground.
            ink.Paint(mouth.Scale(1.12f, 1.1f, 0, 10), Hide.Darker(0.4f), Large);
            Passage(ink, mouth, new(0, -150), Palette.Hex(0xFFA83C));
            for (int i = -3; i <= 3; i++)
            {
                // Seven teeth, with fangs of 190 at both ends. The remainder keeps its sign, so i
                // = 1 gives 80, i = -1 gives 64 and even ones 72. The tops rise outwards with the
                // edge of the mouth.
                float at = i * 64, length = Math.Abs(i) == 3 ? 190 : 72 + i % 2 * 8, top = -366 - Math.Abs(i) * 9;
                ink.Paint(Form.Blob(at - 32, top, at - 32, top, at + 32, top, at + 32, top, at + 20, top + length * 0.6f, at - i * 2, top + length,
                    at - i * 2, top + length, at - 22, top + length * 0.6f), i == 1 ? Palette.Gold : Palette.Bone, Medium);
            }
            foreach (int s in Sides)
            {
                ink.Paint(Eye(s), Palette.Candle, new(7, 12, 0, 0));
                Brow(ink, s);
            }
            ink.Paint(Form.Blob(-30, -560, 30, -560, 60, -490, 104, -450, 70, -404, 0, -396, -70, -404, -104, -450, -60, -490),
                Hide.Lighter(0.25f), bold);
            foreach (int s in Sides)
                ink.Fill(Form.Oval(s * 48, -438, 22, 15), Palette.Ink);
            // The tongue follows the teeth and runs down to 124, past the threshold, so it lies
            // out over the ground before the mouth.
            ink.Paint(Form.Blob(-70, -70, -70, -70, 70, -70, 70, -70, 150, 10, 190, 80, 0, 124, -190, 80, -150, 10), Palette.Hex(0xA84450), bold);
            ink.Stroke(Form.Line(0, -60, 4, 20, 0, 90), 8, Palette.Wine);
            foreach (int s in Sides)
            {
                ink.Horn(Form.Line(s * 214, 20, s * 222, -70, s * 190, -150), 36, Palette.Bone, 2);
                GoldHeap(ink, s * 330, 70, 290);
            }
            Setting.Skull(ink, 330, -6, 86);
            ink.Gem(-330, -30, 30, Palette.Witch);
        }
    }
}
