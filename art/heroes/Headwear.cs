/*
 * Paints hats, helmets and hoods straight onto a head that is already in place. Wear chooses by
 * calling and shape between the cuts made here and the items' own Headgear, which it shrinks and
 * tilts to fit. The other public hats are for people without such an item: two paint at once,
 * while FlatCap and TopHat return a painter that remembers its colours. Dome and Brow are shared
 * by several of them, and parts are painted from the far side to the near one.
 */
namespace VantorGames.Art.Heroes;

/// <summary>
/// Headgear as it is worn, on the standard head of <see cref="HeroSkull"/>. The items' pictures of helmets and hoods are seen from the front and
/// are closed, so these have a cut of their own that ends above the brows.
/// </summary>
internal static class Headwear
{
    private const int Warrior = 1, Mage = 2, Scout = 3;
    private static readonly Finish Large = new(5.5f, 22, 5, 0), Part = new(4.8f, 9, 3, 0);
    /// <summary>
    /// The lower edge of Dome keeps within about 4 units of Brow, so that a band along Brow hides
    /// it. Change the two together.
    /// </summary>
    private static readonly Form Dome = Form.Blob(-114, -72, -114, -72, -92, -146, 6, -186, 104, -150, 136, -48, 136, -48, 60, -66, -36, -78);
    private static readonly Form Brow = Form.Line(-118, -74, -36, -82, 60, -70, 139, -48);

    /// <summary>Calling and shape are numbered as those of the items.</summary>
    public static void Wear(Ink ink, int hero, int shape, Grade grade)
    {
        // Every pair not named here, with whatever numbers, ends in the last branch. There a
        // mage's hat sits 36 higher than the others.
        if (hero == Warrior)
            Helmet(ink, shape, grade);
        else if ((hero, shape) is (Mage, 3) or (Scout, 1))
            Hood(ink, grade.Cloth);
        else if ((hero, shape) is (Scout, 2))
            FurCap(ink, grade.Cloth);
        else
            using (ink.Posed(8, hero == Mage ? -172 : -136, 5, 0.72f))
                Headgear.Paint(ink, hero, shape, grade);
    }

    /// <summary>The watch's iron hat.</summary>
    public static void KettleHat(Ink ink)
    {
        ink.Metal(Dome, Palette.Steel, Large);
        Brim(ink, Palette.Steel, 1);
        // The rivets sink from about -128 on the left to -115 on the right, in keeping with the
        // slant of the brow.
        foreach (float x in new[] { -70f, -20, 36, 88 })
            ink.Rivet(x, -122 + x * 0.08f, 7, Palette.Brass);
    }

    public static void StrawHat(Ink ink)
    {
        Tone straw = Palette.Ochre;
        ink.Paint(Dome, straw, Large);
        ink.Hatch(Dome, 70, 18, 3, Palette.Fade(straw.Dark, 0.6f));
        // The band is Brow made narrower, to stay on the dome, and lifted by 38, to stay clear of
        // the brim.
        ink.Paint(Form.Ribbon(Brow.Scale(0.88f, 1, 6, 0).Move(0, -38), _ => 13), Palette.Brick, Part);
        Brim(ink, straw, 1.16f);
    }

    public static Action<Ink> FlatCap(Tone cloth) => ink =>
    {
        ink.Paint(Form.Blob(-112, -84, -128, -128, -40, -176, 90, -166, 152, -100, 130, -52, 130, -52, 20, -84), cloth, Large);
        ink.Paint(Form.Blob(-176, -72, -176, -72, -112, -104, -20, -104, 44, -80, 44, -80, -70, -70), cloth.Darker(0.35f), Part);
        ink.Rivet(10, -174, 10, cloth);
    };

    /// <summary>
    /// The brim goes on last because it covers the lower edge of the crown.
    /// </summary>
    public static Action<Ink> TopHat(Tone felt, Tone band) => ink =>
    {
        ink.Paint(Form.Blob(-92, -90, -92, -90, -84, -180, -96, -270, -96, -270, 24, -280, 138, -252, 138, -252, 114, -170, 114, -70, 114, -70),
            felt, Large);
        ink.Paint(Form.Ribbon(Form.Line(-89, -130, 14, -124, 114, -110), _ => 20), band, Part);
        Brim(ink, felt, 0.9f);
    };

    /// <summary>
    /// Width stretches the brim sideways and leaves its height alone: 1 is the shape as written,
    /// 1.16 the straw hat, 0.9 the top hat.
    /// </summary>
    private static void Brim(Ink ink, Tone tone, float width) => ink.Paint(
        Form.Blob(-176, -76, -110, -106, 10, -106, 130, -84, 196, -40, 120, -48, 10, -72, -100, -70).Scale(width, 1, 8, 0), tone.Darker(0.15f), Part);

    /// <summary>
    /// Shape 1 is the bare dome with its bands. Shapes 2 and 5 add horns, 3, 6 and 7 a plume, 4 and
    /// 6 a visor, and those above 7 a spike; from 2 on there is a cheek plate. Shape 6 thus has
    /// both plume and visor, which is why the visor is tested apart from the plume.
    /// </summary>
    private static void Helmet(Ink ink, int shape, Grade grade)
    {
        if (shape is 2 or 5)
            ink.Horn(Form.Line(-80, -120, -140, -146, -146, -216), 24, Palette.Bone);
        else if (shape is 3 or 6 or 7)
            ink.Paint(Form.Blob(0, -176, 0, -176, 0, -232, 90, -240, 176, -176, 190, -80, 190, -80, 120, -150).Tufts(shape, 36, 14, 0.3f, 0.4f),
                grade.Cloth, Large);
        else if (shape > 7)
            ink.Paint(Form.Poly(-12, -178, 6, -246, 26, -178), grade.Fitting, Part);
        if (shape > 1) // the cheek plate hangs behind the near eye
            ink.Paint(Form.Blob(66, -68, 66, -68, 136, -50, 136, -50, 132, 30, 74, 92, 74, 92, 76, 20), grade.Metal.Darker(0.15f), Large);
        ink.Metal(Dome, grade.Metal, Large);
        ink.Paint(Form.Ribbon(Form.Line(4, -186, -30, -140, -38, -84), _ => 9), grade.Fitting, Part);
        ink.Paint(Form.Ribbon(Brow, _ => 13), grade.Fitting, Part);
        foreach (float along in new[] { 0.1f, 0.32f, 0.54f, 0.76f, 0.92f })
        {
            var (point, _) = Brow.Along(along);
            ink.Rivet(point.X, point.Y, 6, grade.Fitting.Lighter(0.5f));
        }
        // This horn comes after the dome and stands before it, while the first was painted earlier
        // and is partly hidden.
        if (shape is 2 or 5)
            ink.Horn(Form.Line(92, -112, 160, -136, 170, -214), 27, Palette.Bone);
        else if (shape is 4 or 6) // a visor, pushed up
        {
            ink.Metal(Form.Blob(104, -92, 104, -92, 0, -160, -150, -164, -150, -164, -120, -104, -10, -96), grade.Metal.Lighter(0.2f), Large);
            ink.Stroke(Form.Line(-112, -138, -50, -134, 10, -124), 10, null, 0.8f, 0.6f);
            ink.Rivet(92, -96, 11, grade.Fitting);
        }
    }

    private static void Hood(Ink ink, Tone cloth)
    {
        // The same points return in reverse at the end of the outline below, which leaves the face
        // free. Change them in both places, or the trim no longer lies on the edge of the cloth.
        var opening = Form.Line(-84, 140, -120, 40, -112, -66, -44, -112, 50, -84, 92, 10, 70, 110, 6, 168);
        ink.Paint(Form.Blob(-84, 140, -84, 140, -138, 50, -136, -90, -50, -182, 80, -186, 206, -170, 206, -170, 166, -80, 168, 50, 136, 160, 6, 186,
            6, 168, 6, 168, 70, 110, 92, 10, 50, -84, -44, -112, -112, -66, -120, 40), cloth, Large);
        ink.Paint(Form.Ribbon(opening, _ => 10), cloth.Lighter(0.35f), Part);
        ink.Stroke(Form.Line(90, -140, 132, -40, 118, 90), 7, cloth.Dark);
    }

    private static void FurCap(Ink ink, Tone cloth)
    {
        Tone fur = Palette.Oak;
        // The flap is 12 to either side at the top, about 28 in the middle and 14 at the end. It
        // comes first so that dome and fur band cover where it begins.
        ink.Paint(Form.Ribbon(Form.Line(120, -70, 168, -10, 164, 90), t => 12 + 16 * MathF.Sin(t * 3)).Tufts(2, 22, 8, 0, 0.6f), fur, Part);
        ink.Paint(Dome, cloth, Large);
        ink.Paint(Form.Ribbon(Brow.Move(0, -14), _ => 24).Tufts(3, 22, 8), fur, Part);
    }
}
