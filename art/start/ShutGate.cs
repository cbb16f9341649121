/*
 * Builds the closed gate and the pieces that belong to it: two shopkeepers, banners, the glow of
 * the lanterns and the beam of the timer. StartFamily puts them into its bundles. Background hands
 * Paint to a Setting, and Paint works from the sky forward to the goods before the door, so the
 * order of its calls decides what hides what. Lights paints the lantern glow alone, in the
 * coordinates of the whole background, and reads the same Lanterns as Paint, so the two match when
 * one is laid over the other.
 */
using VantorGames.Art.ClassicDungeons;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Start;

/// <summary>The shut gate of a world that has not opened yet, an hour before sunrise, and what hangs and waits before it.</summary>
internal static class ShutGate
{
    /// <summary>
    /// The tags are 200 wide, so a pitch of 220 leaves 20 between them. Four of them span 860, and
    /// a timer has to be at least that wide.
    /// </summary>
    private const float Middle = 1280, Foot = 1120, DoorHalf = 370, DoorTop = 400, TagPitch = 220;
    private const int TimerHeight = 380, KeeperHeight = 900;

    private static readonly Tone Stone = Palette.Hex(0xA89A94), Oak = Palette.Hex(0x8A5834);
    private static readonly SKPoint[] Lanterns = [new(Middle - 900, 810), new(Middle + 900, 810)];

    public static Picture Background => new Setting(95, Palette.Hex(0x746C90), Paint).Whole;

    /// <summary>He is left-handed, in his shop too.</summary>
    public static Picture Harnock =>
        Keeper(Shops.Harnock, "watch", facesRight: true, null, null, hand => WeaponIcon.InHand(hand, WeaponKind.Sword, 24, 0.66f));
    public static Picture Zindle => Keeper(Shops.Zindle, "present", facesRight: false, Shops.ZindleHat, Tools.Flask, null);

    /// <summary>What the two lanterns throw on the wall.</summary>
    public static Picture Lights
    {
        get
        {
            // Leaves 10 to spare around a glow of 210 at either lantern: 380 - 210 = 170 on the
            // left, 2180 + 210 = 2390 on the right, 600 to 1020 in height. Move a lantern or widen
            // the glow, and this area must follow.
            var area = new SKRectI(160, 590, 2400, 1030);
            return Picture.Part(area, Setting.Width, Setting.Height, () => Studio.Layer(area, 4, SKColors.Gray, ink =>
            {
                foreach (var lantern in Lanterns)
                    ink.Glow(lantern.X, lantern.Y, 210, Palette.Candle, 0.5f);
            }, _ => { }));
        }
    }

    public static Picture Flag(Tone cloth, Sign sign) =>
        new(200, 460, () => Studio.Figure(200, 460, 6, ink => Banner(ink, 100, 24, 140, 390, cloth, sign), 200, 4));

    /// <summary>A beam with four tags for the time that is left. A clockwork at its ends turns them.</summary>
    public static Picture Timer(int width, bool hasClockwork) => new(width, TimerHeight, () => Studio.Figure(width, TimerHeight, 8, ink =>
    {
        float middle = width / 2f;
        if (hasClockwork)
            foreach (int side in Sides)
            {
                // The teeth reach 1.14 times the radius, so this cog needs 41 of the 50 it has to
                // the edge, and the bigger one 59 of its 74.
                Cog(ink, middle + side * (middle - 50), 128, 36, Palette.Bronze);
                Cog(ink, middle + side * (middle - 74), 64, 52, Palette.Brass);
            }
        // The centres lie at -330, -110, 110 and 330 from the middle. The beam comes after the
        // tags and covers the upper ends of their chains, which then seem to hang from beneath it.
        for (int i = 0; i < 4; i++)
            Tag(ink, middle + (i - 1.5f) * TagPitch, i);
        // With a clockwork the beam stops short to leave room for the cogs. At a width of 1080 it
        // runs from 110 to 970, just as far as the four tags do.
        float end = hasClockwork ? 110 : 10;
        ink.Board(new(new(end, 34), new(width - end, 30), new(width - end, 88), new(end, 92)), Oak, Large, 2);
        for (int i = 0; i < 4; i++)
            foreach (float aside in (float[])[-56, 56])
                ink.Rivet(middle + (i - 1.5f) * TagPitch + aside, 62, 10, Palette.Brass);
    }, width, 4));

    /// <summary>
    /// Hat and ware change places on the way to Render. Both are of the same type, so the compiler
    /// would not notice a mix-up.
    /// </summary>
    private static Picture Keeper(HeroLook look, string pose, bool facesRight, Action<Ink>? hat, Action<Ink>? ware, Action<Ink>? inOtherHand) =>
        new(HeroFigure.WidthAt(KeeperHeight), KeeperHeight,
            () => HeroFigure.Render(look, HeroPose.Of(pose), KeeperHeight, facesRight, ware, hat, inOtherHand));

    /// <summary>
    /// The number goes into Wobble alone, to give each tag its own outline. No digit is drawn here.
    /// </summary>
    private static void Tag(Ink ink, float x, int number)
    {
        const float top = 136;
        ink.Paint(Form.Box(x - 100, top, x + 100, 366, 18).Wobble(number, 3, 40), Palette.Hex(0x5A3A28), Large);
        ink.Contour(Form.Box(x - 88, top + 12, x + 88, 354, 12).Wobble(number, 2, 40), 4, Palette.Fade(Palette.Brass, 0.8f));
        // The same 56 to either side as the rivets on the beam in Timer, so each chain hangs below
        // its rivet.
        foreach (float aside in (float[])[-56, 56])
        {
            // Links are 28 high but only 21 apart, so they overlap by 7. Wide and narrow ones take
            // turns, as a chain shows its links from the front and from the side. The last reaches
            // down to 152, over the edge of the tag at 136.
            for (int link = 0; link < 3; link++)
                ink.Contour(Form.Oval(x + aside, 96 + link * 21, link % 2 == 0 ? 8 : 4, 14), 6, Palette.Brass);
            ink.Rivet(x + aside, top + 18, 7, Palette.Iron);
        }
    }

    private static void Cog(Ink ink, float x, float y, float radius, Tone metal)
    {
        // Ten teeth, 36 degrees apart, close the circle. Each is a bar from the centre outwards,
        // and the disc painted next hides all but the outer 0.26 of the radius.
        for (int tooth = 0; tooth < 10; tooth++)
            using (ink.Posed(x, y, tooth * 36))
                ink.Paint(Form.Box(-radius * 0.17f, -radius * 1.14f, radius * 0.17f, 0, 2), metal, Fine);
        ink.Paint(Form.Oval(x, y, radius * 0.88f, radius * 0.88f), metal, Medium);
        ink.Contour(Form.Oval(x, y, radius * 0.56f, radius * 0.56f), 4, metal.Dark);
        ink.Rivet(x, y, radius * 0.24f, Palette.Iron);
    }

    private static void Paint(Ink ink, LightMap light)
    {
        (Sky.Evening with { Sun = new(2110, 330) }).Paint(ink, 760, 9);
        // The roofs stand on 800, and the wall that follows begins at 680, so it hides their feet.
        Roofs(ink);
        Wall(ink, -20, 2580, 680, Stone.Darker(0.25f), 6);
        Wall(ink, Middle - 560, Middle + 560, 190, Stone, 12);
        // Comes after the walls, which reach 10 below Foot, and covers their lower edge. The
        // towers and the door stand on the ground and have to follow it.
        Ground(ink);
        foreach (int side in Sides)
            House.Tower(ink, Middle + side * 690, Foot + 14, 300, 820, Stone, Palette.Hex(0x9A4A44), side * 0.12f, lit: true);
        Door(ink);
        foreach (var lantern in Lanterns)
        {
            House.Lantern(ink, lantern.X, lantern.Y, 34, lit: true);
            light.Lamp(lantern.X, lantern.Y, 900, Palette.Hex(0xD89050), 0.75f);
        }
        Camp(ink);
        // Sits where the sun was put in the sky above. Move both together.
        light.Lamp(2110, 330, 1100, Palette.Hex(0xB08870), 0.4f);
        light.Gloom(100, 1480, 800, 0.5f);
        light.Gloom(2460, 1480, 800, 0.5f);
    }

    private static void Roofs(Ink ink)
    {
        foreach (var (x, height, roof) in new[]
        {
            (90f, 330f, 0x6A4A78u), (330f, 250f, 0x4A5A8Cu), (2200f, 240f, 0x7A5070u), (2440f, 340f, 0x4A5A8Cu)
        })
            House.Tower(ink, x, 800, 150, height, Palette.Hex(0x9A86A0), Palette.Hex(roof), 0, lit: true);
    }

    private static void Wall(Ink ink, float left, float right, float top, Tone stone, int rows)
    {
        // This counts the gaps, and the loop paints one merlon more. The pitch is stretched so
        // that the last one ends flush with the wall: 1120 / 190 gives 5 gaps of 202, and 5 * 202
        // + 110 = 1120. A wall narrower than 190 would divide by zero.
        int merlons = (int)((right - left) / 190);
        float pitch = (right - left - 110) / merlons;
        for (int i = 0; i <= merlons; i++)
            ink.Paint(Form.Box(left + i * pitch, top - 76, left + i * pitch + 110, top + 10, 6).Wobble(i, 3, 40), stone.Lighter(0.15f), Large);
        ink.Masonry(new(new(left, top), new(right, top), new(right, Foot + 10), new(left, Foot + 10)), stone, rows, 140, Medium);
        ink.Paint(Form.Box(left - 14, top - 8, right + 14, top + 24, 6), stone.Lighter(0.3f), Large);
    }

    private static void Ground(Ink ink)
    {
        Tone earth = Palette.Hex(0xB8966A);
        ink.Paint(Form.Box(-30, Foot, 2590, 1470), Palette.Hex(0x6E8450), Large);
        var road = Form.Poly(Middle - 460, Foot, Middle + 460, Foot, Middle + 980, 1470, Middle - 980, 1470).Wobble(3, 8, 60);
        ink.Paint(road, earth, Medium);
        // Holds until the method ends. The patches are strewn from 320 to 2240, but at the gate
        // the road is only 820 to 1740 wide, so the rest must be cut off.
        using var _ = ink.Within(road);
        for (int i = 0; i < 150; i++)
        {
            // Patches grow towards the viewer, from about 21 at the gate to 46 at the lower edge.
            float y = ink.Dice.Range(Foot + 14, 1450), size = 20 + (y - Foot) * 0.08f;
            ink.Fill(Form.Oval(ink.Dice.Range(320, 2240), y, size, size * 0.34f), Palette.Fade(i % 2 == 0 ? earth.Dark : earth.Light, 0.45f));
        }
    }

    /// <summary>Two leaves, a bar across them, and a lock that would do for a giant.</summary>
    private static void Door(Ink ink)
    {
        const float spring = DoorTop + DoorHalf * 0.8f, left = Middle - DoorHalf, right = Middle + DoorHalf;
        var opening = Form.Blob(left, Foot, left, Foot, left, spring, Middle - DoorHalf * 0.7f, DoorTop + 84, Middle, DoorTop,
            Middle + DoorHalf * 0.7f, DoorTop + 84, right, spring, right, Foot, right, Foot);
        using (ink.Within(opening))
        {
            // Ten planks of 78 run from 890 to 1670, 20 beyond the opening on either side, and the
            // clip trims them. The sixth starts at 1280, so a joint falls where the leaves meet.
            for (int plank = 0; plank < 10; plank++)
            {
                float x = left - 20 + plank * (DoorHalf + 20) / 5, next = x + (DoorHalf + 20) / 5;
                ink.Board(new Patch(new(x, DoorTop - 20), new(next, DoorTop - 20), new(next, Foot + 10), new(x, Foot + 10)).Turned,
                    Oak.Darker(plank % 3 * 0.12f), Medium, 3);
            }
            foreach (float y in (float[])[690, 1030])
            {
                ink.Paint(Form.Box(left - 20, y - 20, right + 20, y + 20), Palette.Slate, Medium);
                for (float x = left + 34; x < right; x += 74)
                    ink.Rivet(x, y, 9, Palette.Iron);
            }
            // It is already light in the town.
            ink.Stroke(Form.Line(Middle, DoorTop, Middle, Foot), 16, null, 1, 1);
            ink.Stroke(Form.Line(Middle, DoorTop, Middle, Foot), 6, Palette.Candle, 1, 1);
        }
        // Thirteen stones, 15 degrees apart, from the left over the top to the right. Height grows
        // downwards, so the negative sine of the angles past PI lifts them: the seventh stands
        // upright at 1280, 374.
        for (int i = 0; i <= 12; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + i * MathF.PI / 12);
            using (ink.Posed(Middle + cos * (DoorHalf + 30), spring + sin * (spring - DoorTop + 26), i * 15 - 90))
                ink.Paint(Form.Box(-50, -40, 50, 40, 10).Wobble(i, 3, 24), Stone.Lighter(0.25f + i % 2 * 0.2f), Large);
        }
        // The first stone of the arch lies on its side and ends 50 below the spring, and here the
        // jamb takes over. Stones of 92 every 90 leave no gap.
        foreach (int side in Sides)
            for (int i = 0; i < 5; i++)
            {
                float x = Middle + side * (DoorHalf + 30), y = spring + 50 + i * 90;
                ink.Paint(Form.Box(x - 42, y, x + 42, y + 92, 10).Wobble(i, 3, 24), Stone.Lighter(0.25f + i % 2 * 0.2f), Large);
            }
        // Outside the clip, so the bar lies on the door. The clamps go over the bar, and the lock
        // over it all.
        ink.Board(new(new(left + 30, 826), new(right - 30, 812), new(right - 30, 876), new(left + 30, 890)), Palette.Pine, Large, 2);
        foreach (float x in (float[])[Middle - 240, Middle + 240])
            ink.Paint(Form.Box(x - 20, 800, x + 20, 906, 6), Palette.Slate, Medium);
        GameIcon.On(ink, Sign.Lock, Middle, 900, 190);
    }

    /// <summary>The wares have come early too.</summary>
    private static void Camp(Ink ink)
    {
        Plants.Bush(ink, 150, 1170, 220, Palette.Hex(0x5E7A3C));
        Plants.Bush(ink, 2400, 1170, 240, Palette.Hex(0x5E7A3C));
        // The crate is 170 high and stands on 1190, so its top is at 1020, where the cat lies. The
        // barrel below carries the two bottles in the same way; move them together.
        House.Crate(ink, 400, 1190, 170, Palette.Oak);
        Props.SleepingCat(ink, 404, 1022, 130, Palette.Pumpkin);
        Props.Barrel(ink, 2170, 1190, 150, 180, Palette.Oak);
        Props.Bottle(ink, 2150, 1020, 90, Palette.Plum, 2);
        Props.Bottle(ink, 2204, 1024, 74, Palette.Teal, 1);
    }
}
