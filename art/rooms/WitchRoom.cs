/*
 * Paints the witch's kitchen as two scenes that share one room. A private method builds the empty
 * kitchen from two callbacks: one paints the cave chamber and then its fittings from back to
 * front, the other sets the lights. The scene with the witch copies that room and replaces just
 * the painting, so both have the same lights. The empty room's field must stay above the other,
 * because static fields are set in written order and the copy reads it at once.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The kitchen of the witch.</summary>
internal static class WitchRoom
{
    public static readonly RoomScene Kitchen = WitchKitchen();

    /// <summary>With the witch and her cauldron in it.</summary>
    public static readonly RoomScene AtWork = Kitchen with
    {
        Paint = ink =>
        {
            Kitchen.Paint(ink);
            // Comes after the room, so that she stands in front of it.
            using (ink.Posed(830, 90, 0, 1.4f, 1.4f))
                Pastimes.Brewing.Whole(ink);
        }
    };

    private static RoomScene WitchKitchen()
    {
        // Made once and captured by the callback, which also takes the colour of the rock overhead
        // from it.
        var chamber = new Chamber(Walls.Cave, Palette.Hex(0x8A7E86), Floors.Earth, Palette.Hex(0x7A6A64)) { Posts = [], Beams = false, Sway = 1.6f };
        return new(54, Palette.Hex(0x5A587E), chamber, ink =>
        {
            chamber.Paint(ink);
            // Roots hold the roof, and hold what she hangs on them.
            foreach (var (x, r) in new[] { (120f, 70f), (700f, 40f), (1480f, 46f), (2440f, 80f) })
                ink.Paint(Form.Ribbon(Form.Line(x - 60, -40, x, 180, x - 30, 420, x + 40, 640, x + (x < 1280 ? -40 : 40), 900),
                    t => r * (1 - 0.72f * t)), Palette.Hex(0x6A4A38), Large);
            // The cross root comes after the upright ones and before the goods, so it passes over
            // the first and behind the second.
            ink.Paint(Form.Ribbon(Form.Line(-40, 130, 500, 190, 1200, 140, 1900, 200, 2600, 120).Resample(40), t => 36),
                Palette.Hex(0x6A4A38), Large);
            foreach (var (x, size, goods) in new[]
            {
                (330f, 150f, Pantry.Herbs), (450f, 130f, Pantry.Onions), (880f, 140f, Pantry.Herbs), (1060f, 120f, Pantry.Pan),
                (1330f, 150f, Pantry.Herbs), (2260f, 140f, Pantry.Sausages), (2360f, 130f, Pantry.Herbs)
            })
                Props.Hanging(ink, x, 220, size, goods);
            foreach (var (y, a, b) in new[] { (520f, 210f, 620f), (700f, 190f, 640f), (560f, 2140f, 2450f), (740f, 2120f, 2460f) })
            {
                // A place every 82 units, clear of both ends: the shelf from 210 to 620 gets five,
                // at 260, 342, 424, 506 and 588. The vessels reach 2 units below the shelf line,
                // and the shelf painted after them covers their feet.
                for (float x = a + 50; x < b - 30; x += 82)
                    if (ink.Dice.Chance(0.62f))
                        Jar(ink, x, y + 2, ink.Dice.Range(88, 120),
                            ink.Dice.Pick(Palette.Fel, Palette.Witch, Palette.Ochre, Palette.Rose, Palette.Teal), ink.Dice.Whole(0, 5));
                    else
                        Props.Bottle(ink, x, y + 2, 100, ink.Dice.Pick(Palette.Brick, Palette.Leaf, Palette.Plum), ink.Dice.Whole(0, 6));
                Shelf(ink, a, b, y, Palette.Hex(0x7A5440));
            }
            // The crag and its root have negative y, so they lie over the top edge of the picture.
            ink.Above(() =>
            {
                Land.Crag(ink, Form.Box(-40, -500, 2600, -30), chamber.Colour, null, 1.2f);
                ink.Paint(Form.Ribbon(Form.Line(-40, -90, 600, -66, 1300, -104, 2000, -70, 2600, -110).Resample(40), _ => 42),
                    Palette.Hex(0x6A4A38), Large);
                CloseBy.Rocks(ink, chamber.Colour, -150);
            });
            Window(ink, 1180, 470, 190, 190, true, Palette.Hex(0x6A4A38), round: true);
            Props.SleepingCat(ink, 420, 1110, 240, Palette.Hex(0x3A3442));
            ink.Paint(Form.Ribbon(Form.Line(2330, 1030, 2410, 560), _ => 11), Palette.Oak, Medium); // the good broom
            ink.Paint(Form.Blob(2300, 1000, 2370, 1010, 2390, 1160, 2340, 1200, 2260, 1190, 2250, 1140), Palette.Ochre, Large);
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(2330, 1020, 2270 + i * 22, 1170), 5, Palette.Fade(Palette.Ink, 0.6f));
            // The remainders scatter the mushrooms the same way each time: number 5 stands at 770,
            // 1025 with size 84.
            for (int i = 0; i < 7; i++)
                GameIcon.On(ink, Sign.Mushroom, 760 + i * 30 % 140, 1000 + i * 17 % 60, 52 + i % 3 * 16);
        }, light =>
        {
            light.Lamp(1130, 900, 1150, Palette.Hex(0x88C058), 0.75f, 0.8f);
            light.Lamp(1130, 1080, 520, Palette.Hex(0xE08A40), 0.85f, 0.6f);
            light.Lamp(1840, 520, 640, Palette.Hex(0xA898A0), 0.55f);
            light.Lamp(400, 560, 560, Palette.Hex(0xA87898), 0.55f);
            light.Lamp(2300, 640, 560, Palette.Hex(0xB08858), 0.55f);
            light.Haze(1130, 760, 460, Palette.Fel, 0.26f);
            // Centred on the round window; move both together.
            light.Haze(1180, 470, 200, Palette.Hex(0x7A8CC8), 0.3f);
        });
    }
}
