/*
 * Paints one wide meadow with a full basket, loose eggs, a goose and a hare behind a bush. Paint
 * goes from the sky to the foreground. Basket, Egg and Hare draw around an origin of their own,
 * and Posed puts them in place and scales them.
 */
namespace VantorGames.Art.Tavern;

/// <summary>
/// A meadow on which all eggs have been found. The one who hid them is not amused. A wide dialog shows the band in the middle of its
/// height, an upright one the middle of its width.
/// </summary>
internal static class EggHunt
{
    private const int Width = 1640, Height = 676;
    /// <summary>
    /// Middle is not the centre of the width, which is 820. The basket and most of the eggs are
    /// measured from it and move with it, while the goose, the house and the fence stay.
    /// </summary>
    private const float Horizon = 312, Middle = 340;

    private static readonly Finish Large = new(5, 14, 4, 0.3f), Fine = new(3.6f, 7, 2, 0);

    public static Picture Picture =>
        new(Width, Height, () => Studio.Background(Width, Height, 15, Palette.Hex(0x8A8276), Paint, Width)) { IsOpaque = true };

    private static void Paint(Ink ink, LightMap light)
    {
        (Sky.Noon with { Sun = new(Middle + 150, 206) }).Paint(ink, Horizon, 5, Width);
        Tone grass = Palette.Hex(0x86A850);
        ink.Paint(Form.Blob(-60, 312, 140, 292, 500, 272, 760, 322, 980, 298, 1160, 262, 1400, 318, Width + 60, 272, Width + 60, 430, -60, 430),
            Palette.Hex(0xA3BC7A), Fine);
        Plants.Tree(ink, 120, 336, 170, Palette.Hex(0x7E9C58), haze: 0.2f);
        Plants.Tree(ink, Middle + 846, 322, 150, Palette.Hex(0x7E9C58), haze: 0.2f);
        House.Paint(ink, 1420, 344, new(72, 52, Palette.Hex(0xD2B07C), Palette.Hex(0x9A5A48)) { Depth = 40, Flowers = true });
        ink.Paint(Form.Blob(-60, 372, 260, 362, 560, 344, 860, 362, 1100, 338, 1400, 368, Width + 60, 348, Width + 60, 760, -60, 760), grass, Fine);
        Land.Fence(ink, 1250, Width + 20, 410, 54, Palette.Pine);
        Hare(ink, Middle + 742, 384);
        // Comes after the hare and hides what Hare leaves out, everything below the eyes.
        Plants.Bush(ink, Middle + 744, 452, 170, Palette.Hex(0x5E8444));
        // Keeps plants out of the place of the basket, 610 to 950, down to a height of 560. A foot
        // at 780, 500 is refused, but one at 780, 600 may grow in front.
        Plants.Meadow(ink, new(0, 392, Width, Height), 460, grass, 15, foot => Math.Abs(foot.X - Middle - 440) > 170 || foot.Y > 560);
        // The basket ends at 484 on its own ground, which becomes 174 + 484 * 0.72 = 522 here, the
        // height of the shadow.
        ink.CastShadow(Middle + 446, 522, 170, 24, 0.5f);
        using (ink.Posed(Middle + 270, 174, 0, 0.72f))
            Basket(ink);
        foreach (var (x, y, size, shell, degrees) in new[]
        {
            (Middle + 176, 478f, 0.62f, Palette.Witch, 24f), (Middle + 248, 498f, 0.56f, Palette.Sky, -18f),
            (Middle + 640, 500f, 0.6f, Palette.Ochre, 70f), (1440f, 482f, 0.5f, Palette.Rose, -30f), (1500f, 496f, 0.56f, Palette.Fel, 12f),
            (Middle + 560, 610f, 0.62f, Palette.Rose, -34f), (Middle + 330, 622f, 0.6f, Palette.Fel, 14f)
        })
            Egg(ink, x, y, size, shell, degrees);
        // One of them was not hidden by the hare.
        Egg(ink, 290, 504, 0.5f, Palette.Linen, 80);
        // Stands next to the linen egg, which lies almost on its side. Move the two together.
        Features.Put(ink, Farmyard.Goose, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Startled }, 180, 530, 0.42f);
        light.Lamp(Middle + 200, 160, 1200, Palette.Hex(0xB89A68), 0.5f);
    }

    /// <summary>On a ground of 512.</summary>
    private static void Basket(Ink ink)
    {
        // The handle and the eggs come first, then the body and the rim. The front eggs reach down
        // to about 330 and the rim starts at 294, so they seem to lie inside.
        ink.Paint(Form.Ribbon(Form.Line(90, 320, 120, 110, 256, 40, 392, 110, 422, 320).Resample(30), _ => 14), Palette.Oak, Large);
        foreach (var (x, y, shell) in new[] { (206f, 220f, Palette.Sky), (310f, 216f, Palette.Ochre), (150f, 276f, Palette.Rose),
            (256f, 272f, Palette.Fel), (362f, 276f, Palette.Witch) })
            Egg(ink, x, y, 1, shell);
        var basket = Form.Blob(64, 310, 64, 310, 448, 310, 448, 310, 400, 460, 256, 484, 112, 460);
        ink.Paint(basket, Palette.Pine, Large);
        // Two hatchings at opposite angles make the weave.
        ink.Hatch(basket, 50, 34, 6, Palette.Walnut);
        ink.Hatch(basket, -50, 34, 6, Palette.Walnut);
        ink.Paint(Form.Box(52, 294, 460, 334, 18), Palette.Oak, Large);
    }

    private static void Egg(Ink ink, float x, float y, float size, SKColor shell, float degrees = 0)
    {
        // Poses add up: an egg of size 1 in the basket is also shrunk by the 0.72 of the basket.
        using var _ = ink.Posed(x, y, degrees, size);
        ink.Paint(Form.Blob(0, -76, 48, -16, 40, 54, -40, 54, -48, -16), shell, Large);
        ink.Stroke(Form.Line(-42, -14, -16, -2, 14, -20, 42, -8), 10, Palette.Cream, 1, 1);
    }

    /// <summary>From the ears down to the eyes.</summary>
    private static void Hare(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y);
        Tone fur = Palette.Hex(0xC9A27A);
        foreach (int side in Sides)
        {
            // The ears start at -84 and the head, painted later, reaches up to -104, so it covers
            // their roots.
            ink.Paint(Form.Blob(side * 12, -84, side * 18, -170, side * 44, -206, side * 58, -160, side * 40, -84), fur, Large);
            ink.Fill(Form.Blob(side * 24, -100, side * 28, -160, side * 42, -180, side * 46, -150, side * 34, -100),
                Palette.Fade(Palette.Rose, 0.8f));
        }
        ink.Paint(Form.Oval(0, -50, 62, 54), fur, Large);
        foreach (int side in Sides)
            ink.Eye(side * 25, -64, 18, Palette.Walnut, fur, 0.45f, side * -14);
    }
}
