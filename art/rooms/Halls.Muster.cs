using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Where new heroes are looked over: a banner and a weapon for each calling, and a podium in the light.</summary>
internal static partial class Halls
{
    private static RoomScene MusterHall()
    {
        const float middle = 1280;
        (Tone Cloth, string Weapon)[] callings =
        [
            (Palette.Brick, "itm1_3_2_1"), (Palette.Royal, "itm1_6_3_2"), (Palette.Fir, "itm1_9_4_3"), (Palette.Soot, "itm1_10_5_1"),
            (Palette.Denim, "itm1_7_2_1"), (Palette.Wine, "itm1_23_3_1"), (Palette.Plum, "itm1_21_4_3"), (Palette.Moss, "itm1_24_5_2"),
            (Palette.Ochre, "itm1_27_2_2")
        ];
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0xC4AC88), Floors.Flags, Palette.Hex(0x9A8670))
        {
            Panels = 0.8f, Posts = [-5.1f, 5.1f]
        };
        return new(63, Palette.Hex(0x6E6078), chamber, ink =>
        {
            chamber.Paint(ink);
            foreach (var (i, (cloth, weapon)) in callings.Index())
            {
                float x = middle + (i - callings.Length / 2) * 246;
                Banner(ink, x, 236, 150, 290, cloth, Sign.Warrior + i);
                Trophy(ink, x, 660, cloth, weapon);
            }
            Podium(ink, middle, 1078);
            foreach (float x in new[] { 130f, 2430f })
                Stables.Torch(ink, x, 560);
            Props.Barrel(ink, 2250, 1090, 170, 210, Palette.Hex(0x8A5530));
            Props.Stool(ink, 2020, 1120, 140, Palette.Hex(0x8A5530));
            Props.SleepingCat(ink, 660, 1110, 150, Palette.Hex(0xC8803C));
        }, light =>
        {
            light.Lamp(middle, 860, 1000, Palette.Hex(0xC09860), 0.7f, 0.8f);
            light.Shaft(Form.Poly(1100, -20, 1460, -20, 1740, 1090, 820, 1090), Palette.Hex(0xFFE8B0), 0.1f, 18, true);
            foreach (float x in new[] { 130f, 2430f })
            {
                light.Lamp(x, 500, 900, Palette.Hex(0xD08848), 0.7f);
                light.Haze(x, 500, 180, Palette.Ember, 0.35f);
            }
        });
    }

    /// <summary>A weapon on a plaque of wood and cloth; x, y is its middle.</summary>
    private static void Trophy(Ink ink, float x, float y, Tone cloth, string weapon)
    {
        ink.Fill(Plaque(x + 8, y + 12, 96), Palette.Fade(Palette.Ink, 0.28f));
        ink.Paint(Plaque(x, y, 96), Palette.Hex(0x8A5530), Large);
        ink.Paint(Plaque(x, y - 2, 78), Palette.Mix(cloth.Base, Palette.Linen, 0.45f), Fine);
        Item(ink, weapon, x, y - 4, 176);
        foreach (int side in Sides)
            ink.Paint(Form.Oval(x + side * 82, y - 84, 7, 7), Palette.Brass, Fine);

        static Form Plaque(float x, float y, float r) =>
            Form.Blob(x - r, y - r, x - r, y - r, x, y - r * 1.08f, x + r, y - r, x + r, y - r, x + r * 0.94f, y + r * 0.4f,
                x, y + r * 1.2f, x, y + r * 1.2f, x - r * 0.94f, y + r * 0.4f);
    }

    /// <summary>Two round steps of stone under a red cloth; x, y is where the feet stand.</summary>
    private static void Podium(Ink ink, float x, float y)
    {
        ink.Fill(Form.Oval(x + 10, y + 50, 510, 72), Palette.Fade(Palette.Ink, 0.3f));
        Step(y + 22, 480, 66);
        Step(y - 8, 410, 56);
        ink.Paint(Form.Oval(x, y - 10, 366, 46), Palette.Wine, Medium);
        ink.Contour(Form.Oval(x, y - 10, 336, 38), 6, Palette.Gold);

        void Step(float top, float width, float depth)
        {
            const float rise = 24;
            ink.Paint(Form.Oval(x, top + rise, width, depth), Palette.Hex(0x8E7E70), Large);
            for (int joint = -4; joint <= 4; joint++)
            {
                float angle = joint * 0.31f, across = x + width * MathF.Sin(angle), down = top + depth * MathF.Cos(angle);
                ink.Stroke(Form.Line(across, down, across, down + rise), 4, Palette.Fade(Palette.Ink, 0.6f), 1, 1);
            }
            ink.Paint(Form.Oval(x, top, width, depth), Palette.Hex(0xBCAA92), Large);
        }
    }
}
