/*
 * Turns a number into one of four painted creatures. The number seeds both the studio and the
 * dice, and its remainder by four chooses the body. Paint draws the skin colour, casts the shadow
 * and hands skin and dice on to the chosen method. Each of these works from back to front, since
 * later paint covers earlier paint, and ends with Face, which spends further draws on eyes and
 * mouth.
 */
namespace VantorGames.Art.Monsters;

/// <summary>A small trial of the toolkit on living things: four bodies that share eyes, teeth and horns.</summary>
public static class Critter
{
    public static SKImage Render(int number, int size) => Studio.Figure(size, number, ink => Paint(ink, number));

    private static void Paint(Ink ink, int number)
    {
        // Draws are taken in a fixed order: skin here, then the measures of the body, then the
        // face. One that is added or moved changes how existing numbers look.
        var dice = new Dice(number * 7919);
        Tone skin = dice.Pick(Palette.Moss, Palette.Plum, Palette.Teal, Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Rose, Palette.Leaf);
        ink.CastShadow(270, 452, 190, 34, 0.5f);
        // Number 6 leaves 2 and becomes a toadstool. A negative remainder, as -1 gives, falls to
        // the newt with the 3.
        switch (number % 4)
        {
            case 0: Slime(ink, skin, dice); break;
            case 1: Furball(ink, skin, dice); break;
            case 2: Toadstool(ink, skin, dice); break;
            default: Newt(ink, skin, dice); break;
        }
    }

    /// <summary>
    /// Everything is measured in size around x, y. At size 118 the left eye sits 52 to the left
    /// with a radius of 35, the right one 40 to the right with 45, and the mouth 73 below.
    /// </summary>
    private static void Face(Ink ink, float x, float y, float size, Tone skin, Dice dice)
    {
        SKColor iris = dice.Pick(Palette.Ochre, Palette.Brick, Palette.Leaf, Palette.Denim);
        float lid = dice.Range(0.08f, 0.42f), lean = dice.Range(-16, 22);
        bool slit = dice.Chance(0.4f);
        // The single eye gets no lean, because lean is mirrored between a pair and has no partner
        // here.
        if (dice.Chance(0.25f)) ink.Eye(x - size * 0.1f, y, size * 0.5f, iris, skin, lid, 0, slit: slit);
        else
        {
            ink.Eye(x - size * 0.44f, y, size * 0.3f, iris, skin, lid, lean, slit: slit);
            ink.Eye(x + size * 0.34f, y + size * 0.02f, size * 0.38f, iris, skin, lid, -lean, slit: slit);
        }
        // Since y grows downwards, a positive grin lifts the corners above the middle m and a
        // negative one lets them hang. With a grin of 30 the left corner rises by 18 and the right
        // one by 30, which makes the smile crooked.
        float w = size * dice.Range(0.5f, 0.85f), m = y + size * 0.62f, grin = dice.Range(-0.05f, 0.3f) * size;
        ink.Maw(Form.Blob(x - w, m - grin * 0.6f, x - w, m - grin * 0.6f, x, m, x + w, m - grin, x + w, m - grin, x + w * 0.5f, m + size * 0.4f, x - w * 0.5f,
            m + size * 0.42f), dice.Whole(3, 7), dice.Whole(1, 5), size * 0.2f);
    }

    private static void Slime(Ink ink, Tone skin, Dice dice)
    {
        // Only the top follows h; the foot stays on the ground. At 170 the crown is at 80 and the
        // shoulders near 200, at 90 they are at 160 and about 222, so the face at 290 fits either
        // way.
        float h = dice.Range(90, 170);
        var body = Form.Blob(74, 440, 90, 350, 130, 250 - h * 0.3f, 240, 250 - h, 350, 240 - h * 0.2f, 420, 350, 452, 440, 340, 462, 270, 446, 170, 466);
        ink.Paint(body, skin, new(6, 34, 7, 0.6f));
        ink.Fill(Form.Blob(134, 320, 150, 250, 200, 200, 190, 240, 160, 310), Palette.Fade(Palette.Cream, 0.55f));
        ink.Spots(Form.Oval(350, 400, 90, 50), 6, 13, Palette.Fade(skin.Light, 0.6f));
        Face(ink, 234, 290, 118, skin, dice);
    }

    private static void Furball(Ink ink, Tone skin, Dice dice)
    {
        // Horns and feet come before the body, which hides their roots: a horn starts at 180, just
        // inside the oval, whose edge is at about 167 there.
        foreach (int side in new[] { -1, 1 })
            ink.Horn(Form.Line(262 + side * 78, 180, 262 + side * 128, 130, 262 + side * 112, 62), 26, Palette.Bone);
        foreach (float x in new[] { 180f, 330f }) ink.Paint(Form.Blob(x - 46, 452, x - 30, 412, x + 34, 412, x + 44, 452), skin.Darker(0.5f), new(5, 12, 3, 0));
        var body = Form.Oval(262, 300, 168, 150).Tufts(dice.Whole(0, 99), 46, 30, 0.1f, 0.7f);
        ink.Paint(body, skin, new(6, 30, 6, 0.5f));
        // Each hair turns 2.4 radians further and sits 3.1 further out, so they spread evenly
        // without forming rows. The last is 147.5 from the middle, still within the body's 168.
        for (int i = 0; i < 26; i++)
        {
            float a = i * 2.4f, d = 70 + i * 3.1f, x = 270 + MathF.Cos(a) * d, y = 300 + MathF.Sin(a) * d * 0.85f;
            ink.AddStroke(Form.Line(x, y - 12, x + 5, y + 4, x - 2, y + 20), 6);
        }
        ink.FlushStrokes(Palette.Fade(skin.Dark, 0.85f));
        Face(ink, 240, 270, 120, skin, dice);
    }

    private static void Toadstool(Ink ink, Tone skin, Dice dice)
    {
        Tone stem = Palette.Linen;
        foreach (int side in new[] { -1, 1 }) ink.Paint(Form.Ribbon(Form.Line(256 + side * 80, 350, 256 + side * 136, 372, 256 + side * 142, 420), t => 19 - 5 * t),
            stem.Darker(0.3f), new(5, 10, 3, 0));
        ink.Paint(Form.Blob(176, 230, 340, 230, 344, 340, 366, 440, 260, 462, 152, 440, 170, 340), stem, new(6, 30, 5, 0.6f));
        var cap = Form.Blob(50, 250, 70, 150, 150, 64 + dice.Range(-20, 30), 270, 44, 390, 84, 452, 170, 468, 254, 468, 254, 360, 282, 250, 290, 140, 280, 50, 250);
        ink.Paint(cap, skin, new(6, 34, 7, 0.7f));
        ink.Spots(Form.Oval(250, 160, 190, 92), 11, 30, Palette.Cream);
        // The spots may run over the rim, so the cap's outline is drawn again on top of them.
        ink.Contour(cap, 6);
        // The face belongs to the stem and takes its tone for the lids. Size 84 keeps the widest
        // mouth, 71 to each side, on the stem.
        Face(ink, 240, 332, 84, stem, dice);
    }

    private static void Newt(Ink ink, Tone skin, Dice dice)
    {
        // The tail goes under the body and thins from 40 at the root to 2.8 at the tip.
        ink.Paint(Form.Ribbon(Form.Line(330, 420, 430, 440, 474, 370, 430, 300, 452, 250), t => 40 * (1 - t * 0.93f)), skin.Darker(0.2f), new(6, 18, 4, 0.6f));
        foreach (float x in new[] { 180f, 342f }) ink.Paint(Form.Blob(x - 50, 456, x - 24, 400, x + 40, 396, x + 46, 456, x + 46, 456, x + 18, 444, x, 458, x, 458,
            x - 22, 444), skin.Darker(0.3f), new(5, 14, 3, 0));
        var body = Form.Blob(120, 250, 130, 150, 230, 90, 340, 120, 376, 220, 392, 340, 360, 436, 250, 452, 160, 430, 136, 340);
        // The spikes follow the back, from 318, 118 tilted by 28 degrees to 394, 326 tilted by 84.
        // The body is painted after them and covers their feet.
        for (int i = 0; i < 5; i++)
            using (ink.Posed(318 + i * 19, 118 + i * 52, 28 + i * 14)) ink.Paint(Form.Blob(-26, 14, -26, 14, 6, -52, 6, -52, 28, 14, 28, 14), Palette.Ochre, new(5,
                10, 3, 0));
        ink.Paint(body, skin, new(6, 32, 6, 0.6f));
        var belly = Form.Blob(150, 330, 250, 316, 300, 360, 280, 440, 190, 440);
        ink.Fill(belly, Palette.Fade(Palette.Parchment, 0.85f));
        for (int i = 0; i < 4; i++) ink.Stroke(Form.Line(160 + i * 4, 350 + i * 24, 224, 360 + i * 24, 290 - i * 3, 350 + i * 24), 4.5f, Palette.Fade(skin.Dark, 0.8f));
        ink.Scales(Form.Oval(330, 260, 50, 120), 24, skin);
        Face(ink, 218, 190, 108, skin, dice);
    }
}
