/*
 * Draws a portrait of a bard in a plum coat in front of a wall hung with frames. Render hands two
 * callbacks to Studio.Portrait: one paints the wall, the other the figure, the fists and the gold
 * bar before him. Both work in coordinates from 0 to 512, whatever size is asked for, and within
 * each the later shapes cover the earlier ones.
 */
namespace VantorGames.Art.Rooms;

/// <summary>He sells frames of gold. That some of them once held other pictures is slander.</summary>
internal static class FrameSeller
{
    public static HeroLook Look { get; } = Guests.Look(HeroClass.Bard, HeroRace.Human, false, 2, 1, 5, 5, 13, 3, 7, 4, 10)
        .Wearing(Cut.Tailcoat, Palette.Linen, Palette.Plum, Palette.Gold);

    public static SKImage Render(int size) => Studio.Portrait(size, 8, ink =>
    {
        ink.Fill(Form.Box(0, 0, 512, 512), Palette.Hex(0x7E3A44));
        // Stripes are 30 wide and 72 apart; the last begins at 504 and runs past the edge at 512.
        for (int i = 0; i < 8; i++)
            ink.Fill(Form.Box(i * 72, 0, i * 72 + 30, 512), Palette.Fade(Palette.Wine, 0.7f));
        foreach (var (x, y, w, h, turn) in new[]
        {
            (90f, 110f, 110f, 130f, -6f), (420f, 90f, 130f, 100f, 8f), (440f, 300f, 100f, 130f, -4f), (60f, 330f, 90f, 110f, 5f)
        })
            using (ink.Posed(x, y, turn))
            {
                ink.Paint(Form.Box(-w / 2, -h / 2, w / 2, h / 2, 4), Palette.Gold, new(5, 10, 4, 0));
                // An inset of 18 leaves a gold rim, so a frame of 110 by 130 holds a picture of 74
                // by 94.
                ink.Paint(Form.Box(-w / 2 + 18, -h / 2 + 18, w / 2 - 18, h / 2 - 18, 2), Palette.Hex(0xC8A878), new(4, 8, 0, 0));
            }
    }, ink =>
    {
        using var bust = HeroPortrait.WideBust(Look, 430, Guests.Hat(3, 4, 5, 3));
        ink.Canvas.DrawImage(bust, -66, -84, new SKSamplingOptions(SKFilterMode.Linear));
        foreach (int s in Sides)
            ink.Fist(256 + s * 205, 420, 40, Palette.Hex(0xE0AC84), s * 20);
        ink.Paint(Form.Box(30, 436, 482, 500, 6), Palette.Gold, new(5, 14, 5, 0)); // the lower edge of a very large frame
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Oval(62 + i * 49, 468, 17, 15), Palette.Hex(0xF4D070), new(3.6f, 6, 2, 0));
    });
}
