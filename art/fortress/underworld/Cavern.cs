/*
 * Paints the cave of the underworld as a whole scene, as the reception before the heart, and as a
 * small plot for one site. The scenes go from the far pillars to the near shore, as later paint
 * covers earlier paint. The table of sites ties scene and plots together: the scene takes its
 * rings and lights from it, and a plot is cut out of the same coordinates, with the same ambient
 * light and Shine, to match the cave around it.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The cave of the underworld: two storeys of ledges at each side, a rock for the heart, and a shore before the lake of lava.</summary>
internal static class Cavern
{
    /// <summary>
    /// The lava's upper edge in the whole scene, and the end of the backdrop's gradient. The
    /// reception starts its lake at 880 but keeps this gradient.
    /// </summary>
    private const float Shore = 1010;

    public static readonly Tone Top = Palette.Hex(0x9C7C74);
    private static readonly Tone Rock = Palette.Hex(0x66505E);
    private static readonly Tone Lava = new(Palette.Hex(0xE8702C), Palette.Hex(0xFFC860), Palette.Hex(0xB03A24));

    private static readonly SKColor Ambient = Palette.Hex(0x6E6672);

    /// <summary>As the game counts the buildings: where each stands, its light on the rock, and what its plan shows.</summary>
    private static readonly (float X, float Y, SKColor Colour, Action<Ink> Plan)[] Sites =
    [
        (1280, 832, Palette.Ember, Of(Sign.Life)), (2060, 542, Palette.Witch, Of(Sign.Portal)), (860, 1196, Palette.Gold, Of(Sign.Gold)),
        (560, 888, Palette.Arcane, Of(Sign.Soul)),
        (850, 532, Palette.Fel, ink => PitParts.Face(ink, 0, 0, 0.54f, Guards.GoblinSkin, ears: 64)),
        (2020, 888, Palette.Rose, ink => Schools.Feather(ink, -15, 25, 30, 0.38f, 0)), (1700, 1200, Palette.Ember, Of(Sign.Arena)),
        (1710, 540, Palette.Candle, ink => PitParts.Face(ink, 0, 0, 0.7f, Guards.TrollSkin, ears: 46, nose: 20)),
        (500, 530, Palette.Arcane, Of(Sign.Clock)), (1280, 1204, Palette.Ember, Of(Sign.Key))
    ];

    public static Picture Whole => Picture.Scene(new(0, 0, 2560, 1440), area => Studio.Background(area, 207, Ambient, Paint));

    private static void Paint(Ink ink, LightMap light)
    {
        Depth(ink);
        Lake(ink, Shore, 2560, 1460);
        Ledge(ink, -60, 1050, 530, 190);
        Ledge(ink, 1510, 2620, 540, 190);
        // The gaps between the lower ledges run from 800 to 950 and from 1610 to 1760. The bridges
        // reach 110 to each side of 880 and 1680, and the ledges painted next cover their ends.
        foreach (int side in Sides)
            Bridge(ink, 1280 + side * 400, 868);
        Ledge(ink, -60, 800, 880, 200);
        Ledge(ink, 1760, 2620, 880, 200);
        Ledge(ink, 950, 1610, 830, 260);
        // Kept in a variable, because the ground beneath the picture continues the same outline.
        var shore = Form.Blob(-40, 1460, -40, 1460, -40, 1130, 400, 1110, 760, 1150, 1000, 1140, 1280, 1120, 1560, 1140, 1800, 1150, 2160, 1110,
            2600, 1130, 2600, 1460, 2600, 1460).Wobble(4, 8, 70);
        ink.Paint(shore, Top, Large);
        ink.Below(() =>
        {
            const float foot = 1440 + Picture.Beyond + 20;
            // The box starts at 1430, 10 inside the picture, so that it overlaps the shore and
            // leaves no seam.
            ink.Extend(shore, Form.Box(-40, 1430, 2600, foot), Top);
            ink.Cuts(new(0, 1480, 2560, foot), 60, 60, Top.Dark);
            foreach (var (x, y, size) in new[] { (380f, 1990f, 330f), (2260f, 2010f, 290f) })
                Setting.Crystal(ink, x, y, size, Palette.Arcane);
            foreach (var (x, y, size) in new[] { (640f, 1900f, 96f), (1990f, 1880f, 84f), (1900f, 1920f, 104f) })
                Setting.Skull(ink, x, y, size);
        });
        ink.Cuts(new(0, 1170, 2560, 1440), 40, 40, Top.Dark);
        foreach (var (x, y, size) in new[] { (340f, 876f, 84f), (470f, 1200f, 130f), (2180f, 1200f, 110f), (130f, 530f, 150f), (2440f, 540f, 140f) })
            Setting.Crystal(ink, x, y, size, Palette.Arcane);
        foreach (var (x, y) in new[] { (2000f, 1200f), (2050f, 1212f), (590f, 1210f) })
            Setting.Skull(ink, x, y, 56);
        // The same 18 above the site's foot as in Plot, so that ring and plan share one place.
        foreach (var site in Sites)
            Ring(ink, site.X, site.Y - 18);
        Stalactites(ink, 2560);
        ink.Above(() =>
        {
            // As light as the roots of the rocks that hang behind its edge.
            var root = Rock.Darker(0.7f);
            // The lower edge at -18 overlaps the roots of the stalactites at -20. Both darken Rock
            // by 0.7 and have to change together.
            var ceiling = Form.Box(-40, -Picture.Beyond, 2600, -18).Wobble(5, 7, 60);
            ink.Fill(ceiling, root.Base, Palette.Mix(root.Base, root.Light, 0.45f), new(0, -340), new(0, -14));
            ink.Contour(ceiling, 6);
            ink.Cuts(new(0, -300, 2560, -30), 46, 50, Palette.Fade(root.Dark, 0.7f));
            CloseBy.Rocks(ink, Rock, -26);
        });
        // Plot uses Shine too; the gloom and the dimming after it belong to the whole scene only.
        Shine(light);
        foreach (var site in Sites)
            light.Gloom(site.X, site.Y, 200, 0.5f, 0.2f);
        light.Gloom(0, 1440, 600);
        light.Gloom(2560, 1440, 600);
        light.Dim(0.3f, 0.45f);
    }

    /// <summary>The shore before the heart, where heroes who drop in are received.</summary>
    public static Setting Reception => new(206, Ambient, (ink, light) =>
    {
        // The middle has to stay 1280, since Bridge uses that number itself to find its higher
        // end.
        const float middle = 1280, foot = 800, size = 860;
        // The heart becomes an image of its own, which must live until DrawImage; the using
        // releases it when the callback ends.
        using var heart = WorksFamily.OfUnderworld(WorksFamily.Heart, level: 8).Paint();
        Depth(ink);
        Lake(ink, 880, 2560, 1460);
        // The side ledges span 20 to 740 and 1820 to 2540. The bridges lead from them to the
        // middle ledge, which is painted later over their inner ends.
        foreach (int side in Sides)
        {
            Ledge(ink, middle + side * 900 - 360, middle + side * 900 + 360, foot + 30, 160);
            Bridge(ink, middle + side * 480, foot + 36);
            Setting.Crystal(ink, middle + side * 1010, foot + 20, 170, Palette.Arcane);
        }
        Ledge(ink, 880, 1680, foot, 200);
        // Pits.Foot / Pits.Side is how far down its picture the heart stands. Scaled by size, it
        // places the image so that this foot lands 20 below the ledge's line at 800.
        ink.Canvas.DrawImage(heart, SKRect.Create(middle - size / 2, foot - size * Pits.Foot / Pits.Side + 20, size, size), ink.Sampling);
        ink.Paint(Form.Blob(-40, 1460, -40, 1460, -40, 1010, 400, 990, 900, 1010, 1280, 1020, 1700, 1004, 2160, 990, 2600, 1010, 2600, 1460, 2600,
            1460).Wobble(4, 8, 70), Top.Darker(0.2f), Large);
        ink.Cuts(new(0, 1050, 2560, 1440), 50, 40, Top.Dark);
        // The queue for the night shift.
        for (int i = 0; i < 6; i++)
            GameIcon.On(ink, Sign.Soul, 1800 + i * 92, 1010 - i % 2 * 22, 92 - i * 4);
        Setting.Skull(ink, 420, 1040, 70);
        Stalactites(ink, 2560);
        light.Lamp(middle, 500, 1200, Palette.Hex(0xE08068), 0.6f);
        light.Haze(middle, 460, 620, Palette.Ember, 0.26f);
        light.Haze(middle, 960, 1500, Palette.Ember, 0.2f, 0.14f);
        light.Lamp(middle, 1240, 1300, Palette.Hex(0xC08868), 0.5f, 0.4f);
        light.Gloom(0, 1440, 700, 0.5f);
        light.Gloom(2560, 1440, 700, 0.5f);
    });

    /// <summary>A peg with a plan, until somebody builds there.</summary>
    /// <param name="building">From 1.</param>
    public static Picture Plot(int building)
    {
        // Sites has ten entries and counts from 0, so building runs from 1 to 10; any other number
        // throws an IndexOutOfRangeException.
        var (x, y, _, plan) = Sites[building - 1];
        // The area keeps the cave's coordinates, so that Shine lights the plot from the same
        // places as in the whole scene.
        var area = SKRectI.Create((int)x - FortressScene.PlotWidth / 2, (int)y - FortressScene.PlotAbove, FortressScene.PlotWidth,
            FortressScene.PlotHeight);
        return new(area.Width, area.Height, () => Studio.Layer(area, building, Ambient, ink => FortressScene.Plan(ink, x, y - 18, plan), Shine));
    }

    /// <summary>
    /// Makes a plan that is drawn about 0, 0, like the faces in the table; the site's place is
    /// handed to FortressScene.Plan separately.
    /// </summary>
    private static Action<Ink> Of(Sign sign) => ink => GameIcon.On(ink, sign, 0, 0, 58);

    private static void Shine(LightMap light)
    {
        light.Lamp(1280, 1060, 1500, Palette.Hex(0xD08048), 0.6f, 0.3f);
        light.Lamp(1280, 520, 620, Palette.Hex(0xE06858), 0.8f);
        light.Haze(1280, 520, 460, Palette.Ember, 0.3f);
        light.Haze(1280, Shore, 1400, Palette.Ember, 0.2f, 0.14f);
        foreach (var site in Sites)
            light.Haze(site.X, site.Y - 130, 240, site.Colour, 0.26f);
    }

    /// <summary>Pillars behind pillars, paler the farther they stand in the glow.</summary>
    private static void Depth(Ink ink)
    {
        ink.Fill(Form.Box(-20, -20, 2580, 1100), Palette.Hex(0x3A2C48), Palette.Hex(0xA85440), new(0, 0), new(0, Shore));
        // The rows start at 90 and 260 with 340 between pillars. The nearer row leaves out 940,
        // 1280 and 1620, which keeps the middle open. The feet at 1040 lie below the lake's edge,
        // so the lake must be painted afterwards.
        for (int row = 0; row < 2; row++)
            for (float x = 90 + row * 170; x < 2600; x += 340)
            {
                if (row == 1 && MathF.Abs(x - 1280) < 420)
                    continue;
                Pillar(ink, x, ink.Dice.Range(300, 620), ink.Dice.Range(24, 46) + row * 16, 1040, 0.3f + row * 0.35f);
            }
    }

    /// <summary>
    /// Reaches half to each side at the waist and twice that some 240 above and below. The outline
    /// needs waist - 240 to lie below the top at -20 and waist + 260 above the foot; waists from
    /// 300 to 620 with a foot at 1040 keep to this.
    /// </summary>
    public static void Pillar(Ink ink, float x, float waist, float half, float foot, float darkness)
    {
        var pillar = Form.Blob(x - 170, -20, x - 170, -20, x - half * 2, waist - 240, x - half, waist, x - half * 2, waist + 260,
            x - 150, foot, x - 150, foot, x + 150, foot, x + 150, foot, x + half * 2, waist + 240, x + half, waist, x + half * 2, waist - 220,
            x + 170, -20, x + 170, -20);
        ink.Fill(pillar.Wobble((int)x, 9, 60), Palette.Fade(Palette.Hex(0x2C1E40), darkness));
    }

    public static void Lake(Ink ink, float top, float width, float bottom)
    {
        ink.Paint(Form.Box(-20, top, width + 20, bottom), Lava, Finish.Bare);
        // One streak for each 42 of width, so 2560 gives 61, of which every third is dark.
        for (int i = 0; i < width / 42; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, width), top + ink.Dice.Range(10, 140), ink.Dice.Range(30, 90), 6),
                i % 3 == 0 ? Lava.Dark : Lava.Light);
    }

    public static void Stalactites(Ink ink, float width)
    {
        // The lengths follow from i alone, 70, 167, 134, 101 and so on, so the row is the same in
        // each picture. The roots are 132 wide and 112 apart, and so overlap.
        for (int i = 0; i < width / 110; i++)
        {
            float x = i * 112 - 10, length = 70 + i * 97 % 130;
            ink.Paint(Form.Poly(x - 66, -20, x + 66, -20, x + 24, length * 0.5f, x + 4, length, x - 26, length * 0.4f), Rock.Darker(0.7f), Medium);
        }
    }

    /// <summary>A ring of chalk, which shows where to build and is hidden by what is built.</summary>
    private static void Ring(Ink ink, float x, float y)
    {
        ink.Fill(Form.Oval(x, y, 104, 20).Wobble((int)x, 3), Palette.Fade(Top.Dark, 0.6f));
        var ring = Form.Oval(x, y, 96, 17).Resample(32).Points;
        // Points are joined in pairs, 0 to 1 and 2 to 3, and the stretch between pairs stays open,
        // which gives dashes. Testing i + 1 keeps an odd count from running past the end.
        for (int i = 0; i + 1 < ring.Length; i += 2)
            ink.AddStroke(Form.Line(ring[i].X, ring[i].Y, ring[i + 1].X, ring[i + 1].Y), 5, 0.8f, 0.8f);
        ink.FlushStrokes(Palette.Linen);
    }

    private static void Ledge(Ink ink, float left, float right, float y, float depth)
    {
        float middle = (left + right) / 2, half = (right - left) / 2;
        // The back row goes first, darker and shifted by 50, about half the spacing of 104, to
        // fill the gaps in the front row.
        for (int row = 1; row >= 0; row--)
            for (float x = left + 70 + row * 50; x < right - 50; x += 104)
            {
                // Rocks hang longest at the middle of the ledge. In front, a depth of 200 gives
                // 200 * 0.5 * 1.15 = 115 there, which the dice turn into 86 to 132; the back row
                // takes 0.9 in place of 0.5.
                float fall = depth * (0.5f + row * 0.4f) * ink.Dice.Range(0.75f, 1.15f) * (1.15f - 0.5f * MathF.Abs(x - middle) / half);
                ink.Paint(Form.Poly(x - 66, y, x + 66, y, x + 50, y + fall * 0.6f, x + 8, y + fall + 30, x - 46, y + fall * 0.7f),
                    Rock.Darker(row * 0.6f), new(5, 22, 4, 0.5f));
            }
        // The top comes last, to cover the upper edges of the rocks.
        ink.Paint(Form.Oval(middle, y - 6, half, 46, 0.5f).Wobble((int)y, 7, 60), Top, Large);
    }

    private static void Bridge(Ink ink, float x, float y)
    {
        // The end nearer the middle of the cave is the higher one: left of 1280 the slope is -24,
        // so the rope runs from y - 64 at the outer post to y - 112 at the inner one. At 1280
        // itself Sign gives 0 and the bridge is level.
        float slope = MathF.Sign(x - 1280) * 24;
        ink.Stroke(Form.Line(x - 110, y - 88 - slope, x, y - 50, x + 110, y - 88 + slope), 7, Palette.ParchmentDark, 1, 1);
        foreach (int end in Sides)
            ink.Paint(Form.Box(x + end * 110 - 7, y - 100 + end * slope, x + end * 110 + 7, y - 10 + end * slope, 3), Palette.Walnut, Fine);
        for (int plank = -4; plank <= 4; plank++)
        {
            // Four planks at 6 each make up the 24 of the posts. With the curve added, the middle
            // lies at y + 4, the outer end at y + 2.4 and the inner end at y - 45.6.
            float sag = y + 4 - plank * plank * 1.6f + plank * MathF.Sign(x - 1280) * 6;
            ink.Paint(Form.Box(x + plank * 26 - 12, sag - 20, x + plank * 26 + 12, sag + 16, 3), Palette.Oak, Fine);
        }
    }
}
