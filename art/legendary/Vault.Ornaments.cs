/*
 * Paints what hangs on either side of the gate in Hall, one kind for each wing. Hall calls
 * Ornament, which chooses by Wing, and Banner, Ancestor or Window then places itself around the
 * given x. The side is a sign, -1 for left and 1 for right, that mirrors, tilts or tells apart the
 * pair. All of it is painted after Shell, so it lies upon the finished wall.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What hangs on the walls of a hall.</summary>
internal sealed partial record Vault
{
    private void Ornament(Ink ink, LightMap light, float x, int side)
    {
        if (Wing == Wing.Carpenters)
            Ancestor(ink, x, side);
        else if (Wing == Wing.Monks)
            Window(ink, light, x, side);
        else
            Banner(ink, x, side);
    }

    private void Banner(Ink ink, float x, int side)
    {
        // As horizontal scale the side mirrors the cloth, so the longest corner of its hem, 480
        // deep, faces the gate on both sides.
        using var _ = ink.Posed(x, 250, 0, side, 1);
        var cloth = Form.Poly(-96, 0, 96, 0, 96, 440, 50, 410, 40, 460, 0, 400, -96, 480);
        ink.Drape(cloth, Runner ?? Palette.Wine, Form.Line(-70, 0, -76, 440), Form.Line(70, 0, 74, 410), 4, Large);
        ink.Contour(cloth.Grow(-16), 5, Palette.Brass);
        Setting.Skull(ink, 0, 250, 110);
        ink.Metal(Form.Box(-124, -14, 124, 8, 8), Palette.Brass, Medium);
    }

    /// <summary>One of them keeps an eye on the visitor, the other has seen too many.</summary>
    private void Ancestor(Ink ink, float x, int side)
    {
        Tone skin = Palette.Mix(Glow, Palette.Linen, 0.55f), coat = Runner ?? Palette.Wine;
        // The cord is drawn in room coordinates before the pose. Its ends at 330 vanish behind the
        // frame, whose top lies near 480 - 164 = 316.
        ink.Stroke(Form.Line(x - 70, 330, x, 262, x, 262, x + 70, 330), 6, null, 1, 1);
        ink.Rivet(x, 262, 12, Palette.Brass);
        using var _ = ink.Posed(x, 480, side * 3);
        ink.Metal(Form.Box(-122, -164, 122, 164, 10), Palette.Brass, Large);
        var canvas = Form.Box(-94, -136, 94, 136);
        ink.Paint(canvas, Palette.Mix(Gloom, Wall, 0.45f), Medium);
        // The shoulders reach 100 to each side and the canvas only 94, so without the clip they
        // would spill over the frame.
        using (ink.Within(canvas))
        {
            ink.Paint(Form.Blob(-100, 150, -100, 150, -84, 60, 0, 34, 84, 60, 100, 150, 100, 150), coat, Medium);
            ink.Paint(Form.Poly(-30, 44, 30, 44, 0, 110), Palette.Linen, Fine);
            ink.Paint(Form.Oval(0, -16, 56, 66, 0.2f), skin, Medium);
            foreach (int eye in Sides)
                ink.Eye(eye * 25, -28, 18, Palette.Teal, skin, side < 0 ? 0.2f : 0.78f, eye * -10, -side * 0.5f, 0.3f);
            ink.Paint(Form.Oval(side * -6, 2, 13, 17), skin.Toward(Palette.Rose, 0.3f), Fine);
            foreach (int half in Sides)
                ink.Paint(Form.Blob(0, 18, half * 28, 14, half * 66, 32, half * 66, 32, half * 26, 38), Palette.Linen, Fine);
            // Headgear comes after the face to cover its top: the face begins at -82, and the left
            // one's cap reaches down to -64.
            if (side < 0)
                ink.Paint(Form.Blob(-66, -64, -66, -64, -50, -112, 0, -124, 50, -112, 66, -64, 66, -64), coat.Darker(0.3f), Medium);
            else
                ink.Paint(Form.Oval(0, -72, 62, 26).Tufts(3, 22, 10, 0, -0.5f), Palette.Linen, Fine);
        }
        ink.Contour(canvas, 5);
    }

    /// <summary>Whoever lives outside looks in by the right one.</summary>
    private void Window(Ink ink, LightMap light, float x, int side)
    {
        using (ink.Posed(x, 690))
        {
            var pane = Wing.Opening(92, 420);
            ink.Fill(pane, Palette.Mix(Glow, Gloom, 0.5f), Palette.Lit(Glow), new(0, -420), new(0, 0));
            // The hide is up to 130 wide to each side and the pane 92, so it must be clipped. The
            // bars follow later and keep it outside.
            if (side > 0)
                using (ink.Within(pane))
                {
                    Tone hide = Palette.Mix(Palette.Plum, Wall, 0.35f);
                    ink.Paint(Form.Blob(-130, 40, -120, -330, -30, -390, 130, -350, 130, 40), hide, Large);
                    ink.Eye(-6, -212, 74, Palette.Ochre, hide, 0.24f, 0, -0.4f, 0.3f, slit: true);
                }
            foreach (float y in new[] { -270f, -140 })
                ink.Stroke(Form.Line(-92, y, 92, y), 9, null, 1, 1);
            ink.Stroke(Form.Line(0, -414, 0, 0), 9, null, 1, 1);
            Wing.Frame(ink, 92, 420, 34, Dressed, Timber, 17, Stripes);
            ink.Paint(Form.Box(-150, -4, 150, 32, 6), Dressed.Lighter(0.2f), Medium);
        }
        light.Lamp(x, 500, 420, Palette.Shade(Glow, 0.6f), 0.6f);
        light.Haze(x, 500, 260, Glow, 0.3f, 1.3f);
        // The light leans towards the middle of the room: for x = 710 and side -1 it lands between
        // 670 and 1050.
        light.Shaft(Form.Poly(x - 90, 690, x + 90, 690, x - side * 150 + 190, 1220, x - side * 150 - 190, 1220), Glow, 0.18f, 30, inAir: false);
    }
}
