/*
 * Draws headgear, one public method to a hat, in coordinates where y grows downwards, so what
 * rises above the brow has negative y. The methods share the signature of an Action<Ink>, and the
 * role tables hand them over by name as values, so an added parameter would break those tables. A
 * hat is built up in call order, with later shapes covering the joins of earlier ones. Dome, Band
 * and Brim supply the parts that several hats share, and nothing is remembered between calls.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What monsters wear on their heads. The brow is at 0, 0 and 160 units wide; few are higher than 124.</summary>
internal static class Hats
{
    /// <summary>
    /// Shared by nearly all the hats, so a change here shows everywhere. Headcloth repeats Felt's
    /// 5.5 as a literal for its contour and has to be changed along with it.
    /// </summary>
    private static readonly Finish Felt = new(5.5f, 16, 5, 0.3f), Trim = new(4.6f, 7, 3, 0);

    public static void TopHat(Ink ink)
    {
        ink.Paint(Form.Blob(-54, 0, -54, 0, -54, -60, -68, -112, -68, -112, 0, -122, 70, -110, 70, -110, 54, -60, 56, 0, 56, 0), Dusk, Felt);
        Band(ink, 54, -22, 13, Brick);
        // Comes after the band, because the brim reaches up to y -12 and has to cover the foot of
        // the crown.
        Brim(ink, 104, Dusk);
    }

    public static void Bowler(Ink ink)
    {
        ink.Paint(Dome(66, 84), Slate, Felt);
        Band(ink, 64, -16, 9, Ochre);
        Brim(ink, 96, Slate);
    }

    public static void Cap(Ink ink)
    {
        ink.Paint(Form.Blob(-70, 0, -70, 0, -92, -58, -30, -74, 90, -54, 74, 2, 74, 2), Denim, Felt);
        Band(ink, 72, -8, 10, Brick);
        ink.Paint(Form.Blob(-70, -4, -70, -4, 20, 0, 20, 0, -40, 20, -116, 20, -116, 20), Soot, Trim);
        ink.Rivet(-34, -42, 14, Gold);
    }

    public static void Beret(Ink ink)
    {
        // The stalk goes first so that the body of the beret covers its lower end.
        ink.Stroke(Form.Line(6, -54, 14, -82), 11, null, 1, 0.7f);
        ink.Paint(Form.Blob(-66, 4, -88, -26, -30, -62, 60, -54, 116, -6, 90, 16, 50, 0), Brick, Felt);
    }

    public static void Bonnet(Ink ink)
    {
        ink.Paint(Dome(78, 80), Rose, Felt);
        ink.Paint(Form.Oval(0, -4, 100, 18).Tufts(2, 26, 9, round: true), Cream, Trim);
        ink.Paint(Form.Oval(46, -46, 28, 28).Tufts(3, 20, 10, round: true), Cream, Trim);
        ink.Rivet(46, -46, 11, Gold);
    }

    public static void Bow(Ink ink)
    {
        foreach (int side in Sides)
            ink.Paint(Form.Blob(0, -26, 0, -26, side * 60, -84, side * 92, -50, side * 74, 2), Rose, Felt);
        // The knot is last, as it hides the point at 0, -26 where both loops start.
        ink.Paint(Form.Oval(0, -28, 20, 22), Brick, Trim);
    }

    public static void Nightcap(Ink ink)
    {
        var cap = Form.Blob(-72, 0, -72, 0, -44, -78, 30, -104, 104, -70, 128, 0, 128, 0, 80, -40, 72, 0, 72, 0);
        ink.Paint(cap, Denim, Felt);
        ink.Spots(cap, 8, 11, Cream);
        Band(ink, 76, -2, 13, Linen);
        // Centred just below the tip of the cap at 128, 0; move the two together.
        ink.Paint(Form.Oval(128, 10, 20, 20).Tufts(3, 12, 5, round: true), Linen, Trim);
    }

    public static void Toque(Ink ink)
    {
        ink.Paint(Form.Oval(4, -78, 84, 38).Tufts(1, 54, 14, round: true), Cream, Felt);
        ink.Paint(Form.Box(-58, -52, 60, 6, 8), Cream, Felt);
        ink.Strands(Form.Line(-40, -46, -40, -4), Form.Line(40, -46, 40, -4), 5, 4, ParchmentDark);
    }

    public static void Mortarboard(Ink ink)
    {
        ink.Paint(Dome(64, 64), Night, Felt);
        ink.Paint(Form.Poly(-118, -52, -6, -90, 118, -58, 8, -28), Royal, Felt);
        ink.Stroke(Form.Line(0, -60, 86, -48, 96, 0), 7, Gold, 1, 1);
        // The tassel's point is at 96, -10, ten units above the end of the cord, so the two
        // overlap.
        ink.Paint(Form.Poly(96, -10, 110, 28, 82, 28), Gold, Trim);
    }

    public static void PartyHat(Ink ink)
    {
        var cone = Form.Blob(-52, 0, -52, 0, 12, -108, 12, -108, 54, 0, 54, 0, 0, 10);
        ink.Paint(cone, Teal, Felt);
        ink.Spots(cone, 7, 11, Candle);
        ink.Paint(Form.Oval(12, -106, 17, 17).Tufts(1, 11, 6), Brick, Trim);
    }

    public static void PitHelmet(Ink ink)
    {
        ink.Metal(Dome(76, 78), Ochre, Felt);
        Brim(ink, 96, Ochre);
        ink.Paint(Form.Oval(-38, -42, 28, 30), Iron, Trim);
        ink.Paint(Form.Oval(-42, -42, 18, 21), Cream, Finish.Small);
    }

    public static void Fez(Ink ink)
    {
        ink.Paint(Form.Blob(-56, 2, -56, 2, -40, -82, -40, -82, 42, -82, 42, -82, 58, 2, 58, 2, 0, 10), Brick, Felt);
        ink.Stroke(Form.Line(0, -84, 56, -78, 74, -30), 7, Gold, 1, 1);
        ink.Paint(Form.Poly(74, -40, 88, -2, 62, -2), Gold, Trim);
    }

    public static void Headband(Ink ink)
    {
        // The ends of the cloth both start at 70, 4, inside the band's half width of 78, and are
        // painted first so that the band covers their roots. The middle point follows the end: -44
        // gives -18.8 and 22 gives -5.6.
        foreach (float end in new[] { -44f, 22f })
            ink.Paint(Form.Ribbon(Form.Line(70, 4, 110, end * 0.2f - 10, 156, end), t => 8 + 9 * t), Brick, Trim);
        Band(ink, 78, 4, 14, Brick);
    }

    public static void Wig(Ink ink)
    {
        ink.Paint(Dome(80, 66).Tufts(2, 32, 10, round: true), Silver, Felt);
        // Three curls hang down each side, each 5 further out and 30 lower than the last: x 86,
        // 91, 96 and y -6, 24, 54.
        for (int i = 0; i < 3; i++)
            foreach (int side in Sides)
                ink.Paint(Form.Oval(side * (86 + i * 5), -6 + i * 30, 25, 19), Silver, Trim);
    }

    public static void Halo(Ink ink) => ink.Hoop(Form.Oval(0, -56, 70, 18), 21, 12, Candle);

    public static void Laurel(Ink ink)
    {
        // Counts down so that the inner leaves lie over the outer ones. Leaf 4 is posed at x 78, y
        // -12 and leaf 0 at x 10, y 4, mirrored by side. Each pose ends with its using block, so
        // the offsets don't add up.
        foreach (int side in Sides)
            for (int i = 4; i >= 0; i--)
                using (ink.Posed(side * (10 + i * 17), 4 - i * i, side * (i * 13 - 6)))
                    ink.Paint(Form.Blob(0, 0, 0, 0, -15, -28, 0, -62, 0, -62, 15, -28), i % 2 == 0 ? Gold : Brass, Trim);
    }

    public static void Tiara(Ink ink)
    {
        ink.Metal(Form.Poly(-68, 2, -74, -40, -38, -26, 0, -92, 38, -26, 74, -40, 68, 2), Silver, Trim);
        ink.Gem(0, -34, 20, Rose, 1.3f);
        Band(ink, 68, 0, 8, Gold);
    }

    public static void Crown(Ink ink)
    {
        ink.Paint(Dome(70, 92), Wine, Felt);
        ink.Metal(Form.Poly(-72, 0, -98, -88, -46, -44, 0, -108, 46, -44, 98, -88, 72, 0), Gold, Felt);
        foreach (var (x, y) in new[] { (-98f, -90f), (0f, -110f), (98f, -90f) })
            ink.Rivet(x, y, 13, Cream);
        ink.Gem(0, -46, 19, Brick, 1.3f);
        Band(ink, 80, -2, 15, Cream);
        // Must follow the band, or it would cover the spots. The square term bends the row along
        // the band: y is -8 in the middle, where Band's -2 - 6 also lands, then -6.5 and -2
        // outwards. Move both together.
        for (int i = -2; i <= 2; i++)
            ink.Fill(Form.Oval(i * 30, -8 + i * i * 1.5f, 4, 7), Soot);
    }

    public static void IceCrown(Ink ink)
    {
        // Ordered from the outside in, so that the middle crystal ends up on top. At 3 the crystal
        // stands at x 81, y -25 with a fifth argument of 1.8; at 0 it stands at y -52 with 3.
        foreach (int i in new[] { -3, 3, -2, 2, -1, 1, 0 })
            ink.Gem(i * 27, -52 + Math.Abs(i) * 9, 22, i % 2 == 0 ? Arcane : Moon, 3 - Math.Abs(i) * 0.4f, i * 11);
        Band(ink, 80, 0, 12, Silver);
    }

    public static void FireCrown(Ink ink)
    {
        ink.Flames(0, -16, 130, 108);
        ink.Metal(Form.Poly(-74, 6, -96, -76, -50, -30, -30, -64, 0, -28, 30, -64, 50, -30, 96, -76, 74, 6), Iron, Felt);
        ink.Gem(0, -10, 15, Ember);
    }

    public static void Antlers(Ink ink)
    {
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(side * 66, -44, side * 50, -80, side * 58, -118), 11, Bone, 0);
            ink.Horn(Form.Line(side * 100, -62, side * 98, -92, side * 108, -120), 10, Bone, 0);
            // The main beam comes after the two tines because it passes over their roots.
            ink.Horn(Form.Line(side * 36, 0, side * 76, -52, side * 136, -70, side * 160, -104), 17, Bone, 2);
        }
        ink.Foliage(Form.Oval(0, -6, 84, 22), Leaf, 22, Trim);
        ink.Gem(0, -10, 18, Brick);
    }

    public static void HornedHelm(Ink ink)
    {
        // The horns start at x 56, within the dome's half width of 78, so the dome has to be
        // painted afterwards to hide their roots.
        foreach (int side in Sides)
            ink.Horn(Form.Line(side * 56, -30, side * 122, -48, side * 126, -120), 25, Bone);
        ink.Metal(Dome(78, 88), Steel, Felt);
        ink.Paint(Form.Box(-14, -92, 10, 0, 6), Brass, Trim);
        Band(ink, 80, -2, 13, Brass);
        for (int i = -2; i <= 2; i++)
            ink.Rivet(i * 30, -8 + i * i * 1.5f, 6, Steel);
    }

    public static void PlumedHelm(Ink ink)
    {
        ink.Paint(Form.Blob(-66, -84, -10, -116, 80, -104, 128, -30, 110, 10, 60, -40).Tufts(4, 22, 9), Brick, Felt);
        ink.Metal(Dome(76, 76), Gold, Felt);
        ink.Paint(Form.Poly(-96, 8, -30, -44, 80, -6, 80, 10, -20, -6), Brass, Trim);
    }

    public static void Bicorne(Ink ink)
    {
        var hat = Form.Blob(-140, 10, -140, 10, -84, -44, 0, -104, 84, -44, 140, 10, 140, 10, 0, 0);
        ink.Paint(Form.Blob(20, -70, 40, -116, 104, -118, 104, -118, 70, -70).Tufts(2, 18, 7), Cream, Trim);
        ink.Paint(hat, Gold, Felt);
        // The same outline at 0.84 of the width, its tips at 117.6 instead of 140, leaves the gold
        // beneath showing as a border.
        ink.Paint(hat.Scale(0.84f, 0.82f, 0, -2), Royal, Felt);
        ink.Paint(Form.Oval(0, -44, 24, 24).Tufts(1, 14, 5, round: true), Brick, Trim);
        ink.Rivet(0, -44, 10, Cream);
    }

    public static void Mitre(Ink ink)
    {
        ink.Paint(Form.Blob(-60, 2, -60, 2, -74, -60, 0, -124, 0, -124, 74, -60, 60, 2, 60, 2), Cream, Felt);
        ink.Paint(Form.Box(-12, -110, 12, 0, 3), Brick, Trim);
        Band(ink, 64, -4, 13, Gold);
        ink.Gem(0, -58, 20, Teal, 1.2f);
    }

    public static void Turban(Ink ink)
    {
        ink.Paint(Form.Blob(-76, 4, -100, -44, -40, -92, 50, -92, 102, -44, 76, 4, 0, -4), Teal, Felt);
        // The folds of both sides start at x -10, where the feather and then the gem cover the
        // place they meet.
        foreach (int side in Sides)
            ink.Strands(Form.Line(-10, -14, side * 50, -24, side * 92, -28), Form.Line(-10, -40, side * 20, -70, side * 50, -86), 3, 5, Fir);
        ink.Paint(Form.Blob(-12, -40, -34, -88, 0, -124, 0, -124, 10, -80), Cream, Trim);
        ink.Gem(-12, -32, 21, Brick, 1.2f);
    }

    public static void Headcloth(Ink ink)
    {
        var cloth = Form.Blob(-122, 84, -122, 84, -112, -10, -60, -76, 60, -76, 116, -10, 132, 100, 132, 100, 84, 100, 84, 100, 70, 6, 70, 6,
            -76, 6, -76, 6, -88, 84, -88, 84);
        ink.Paint(cloth, Gold, Felt);
        // The stripes run to 140 either way, wider than the cloth, and rely on the clip to trim
        // them. Steps of 32 from -60 give five, the last at 68. The contour waits until the clip
        // has ended, since the stripes run over the painted edge.
        using (ink.Within(cloth))
            for (int y = -60; y < 100; y += 32)
                ink.Stroke(Form.Line(-140, y + 16, 0, y - 4, 140, y + 16), 14, Royal, 1, 1);
        ink.Contour(cloth, 5.5f);
        ink.Gem(-6, -30, 20, Brick, 1.5f);
    }

    /// <summary>
    /// Stands on y 0 with its top at -height. Dome(66, 84) has its shoulders at x 51.48 either way
    /// and y -60.48.
    /// </summary>
    private static Form Dome(float halfWidth, float height) => Form.Blob(-halfWidth, 0, -halfWidth, 0, -halfWidth * 0.78f, -height * 0.72f,
        0, -height, halfWidth * 0.78f, -height * 0.72f, halfWidth, 0, halfWidth, 0);

    /// <summary>
    /// Arches 9 units: for y -22 the ends lie at -19 and the middle at -28. Here y is thus neither
    /// the top nor the centre of the band.
    /// </summary>
    private static void Band(Ink ink, float halfWidth, float y, float thickness, Tone tone) =>
        ink.Paint(Form.Ribbon(Form.Line(-halfWidth, y + 3, 0, y - 6, halfWidth, y + 3), _ => thickness), tone, Trim);

    /// <summary>
    /// Only the width scales; the heights stay between -12 and 12, so a wider brim looks flatter.
    /// </summary>
    private static void Brim(Ink ink, float halfWidth, Tone tone) =>
        ink.Paint(Form.Blob(-halfWidth, -12, -halfWidth * 0.5f, -8, halfWidth * 0.5f, -8, halfWidth, -12, halfWidth * 0.8f, 8, 0, 12,
            -halfWidth * 0.8f, 8), tone, Trim);
}
