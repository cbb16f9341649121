namespace VantorGames.Art.Tavern;

/// <summary>A meadow on which all eggs have been found. The one who hid them is not amused.</summary>
internal static class EggHunt
{
    private const int Width = 960, Height = 432;
    private const float Horizon = 190;

    private static readonly Finish Large = new(5, 14, 4, 0.3f), Fine = new(3.6f, 7, 2, 0);

    public static Picture Picture =>
        new(Width, Height, () => Studio.Background(Width, Height, 15, Palette.Hex(0x8A8276), Paint, Width)) { IsOpaque = true };

    private static void Paint(Ink ink, LightMap light)
    {
        (Sky.Noon with { Sun = new(150, 84) }).Paint(ink, Horizon, 3, Width);
        Tone grass = Palette.Hex(0x86A850);
        ink.Paint(Form.Blob(-60, 230, 160, 150, 420, 200, 640, 176, 820, 140, 1040, 210, 1040, 300, -60, 300), Palette.Hex(0xA3BC7A), Fine);
        Plants.Tree(ink, 846, 200, 150, Palette.Hex(0x7E9C58), haze: 0.2f);
        ink.Paint(Form.Blob(-60, 262, 220, 222, 520, 240, 760, 216, 1040, 250, 1040, 520, -60, 520), grass, Fine);
        Hare(ink, 742, 262);
        Plants.Bush(ink, 744, 330, 170, Palette.Hex(0x5E8444));
        Plants.Meadow(ink, new(0, 270, Width, 440), 190, grass, 15, foot => Math.Abs(foot.X - 440) > 170);
        ink.CastShadow(446, 400, 170, 24, 0.5f);
        using (ink.Posed(270, 52, 0, 0.72f))
            Basket(ink);
        Egg(ink, 176, 372, 0.62f, Palette.Witch, 24);
        Egg(ink, 248, 398, 0.56f, Palette.Sky, -18);
        Egg(ink, 640, 402, 0.6f, Palette.Ochre, 70);
        light.Lamp(200, 40, 900, Palette.Hex(0xB89A68), 0.5f);
    }

    /// <summary>On a ground of 512.</summary>
    private static void Basket(Ink ink)
    {
        ink.Paint(Form.Ribbon(Form.Line(90, 320, 120, 110, 256, 40, 392, 110, 422, 320).Resample(30), _ => 14), Palette.Oak, Large);
        foreach (var (x, y, shell) in new[] { (206f, 220f, Palette.Sky), (310f, 216f, Palette.Ochre), (150f, 276f, Palette.Rose),
            (256f, 272f, Palette.Fel), (362f, 276f, Palette.Witch) })
            Egg(ink, x, y, 1, shell);
        var basket = Form.Blob(64, 310, 64, 310, 448, 310, 448, 310, 400, 460, 256, 484, 112, 460);
        ink.Paint(basket, Palette.Pine, Large);
        ink.Hatch(basket, 50, 34, 6, Palette.Walnut);
        ink.Hatch(basket, -50, 34, 6, Palette.Walnut);
        ink.Paint(Form.Box(52, 294, 460, 334, 18), Palette.Oak, Large);
    }

    private static void Egg(Ink ink, float x, float y, float size, SKColor shell, float degrees = 0)
    {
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
            ink.Paint(Form.Blob(side * 12, -84, side * 18, -170, side * 44, -206, side * 58, -160, side * 40, -84), fur, Large);
            ink.Fill(Form.Blob(side * 24, -100, side * 28, -160, side * 42, -180, side * 46, -150, side * 34, -100),
                Palette.Fade(Palette.Rose, 0.8f));
        }
        ink.Paint(Form.Oval(0, -50, 62, 54), fur, Large);
        foreach (int side in Sides)
            ink.Eye(side * 25, -64, 18, Palette.Walnut, fur, 0.45f, side * -14);
    }
}
