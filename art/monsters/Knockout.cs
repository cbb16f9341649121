/*
 * Turns the painting of a standing monster into one of the same monster lying beaten under a ring
 * of stars. Render measures it upright, measures it again toppled at a trial scale, and works out
 * from that second extent how large it may be and where it must lie. Toppled serves both the trial
 * and the real picture, so the measurements hold for what is drawn. The painter passed in is run
 * for measuring as well as for drawing, so it has to paint the same thing each time.
 */
namespace VantorGames.Art.Monsters;

/// <summary>A beaten monster: it lies on its back and sees stars.</summary>
internal static class Knockout
{
    /// <summary>
    /// The stars share the full circle evenly, so a change here spaces them anew.
    /// </summary>
    private const int Stars = 4;
    /// <summary>
    /// Ground is the height at which the lying body ends; Longest and Highest are the width and
    /// height it may fill. OnBack and LegsUp are angles in degrees.
    /// </summary>
    private const float Ground = 480, Longest = 410, Highest = 250, OnBack = 82, LegsUp = 170;
    /// <summary>The ground is seen at a slant, and so is who lies on it.</summary>
    private const float Slant = 0.72f;

    public static SKImage Render(int size, int seed, float outline, Action<Ink> standing)
    {
        // The upright extent gives the proportions for choosing the angle and the middle about
        // which the body turns.
        var upright = Extent.Of(seed, standing);
        // A body more than 1.2 times as wide as it is high is rolled almost upside down, since a
        // quarter turn would stand it on end. One of 300 by 200 gets 170 degrees, one of 200 by
        // 200 gets 82.
        float turn = upright.Width > upright.Height * 1.2f ? LegsUp : OnBack;
        // A trial at scale 0.7 around (256, 256). The turn and the slant are already in it, so its
        // width and height can be compared with the limits directly.
        var lying = Extent.Of(seed, ink => Toppled(ink, 256, 256, 0.7f));
        // The tighter limit decides, and the cap of 1 keeps a small monster from growing beyond
        // the size it was painted at. A trial of 328 by 125 allows factors of 1.25 and 2, so scale
        // becomes 0.875 and grown, the ratio to the trial, 1.25. The multiplications below by
        // grown turn trial measures into final ones.
        float scale = Math.Min(0.7f * Math.Min(Longest / lying.Width, Highest / lying.Height), 1), grown = scale / 0.7f;
        return Studio.Figure(size, seed, ink =>
        {
            // The shadow is cast here, sized for the lying body, and before Toppled switches
            // shadows off on the same ink.
            ink.CastShadow(256, Ground - lying.Height * grown * 0.28f, lying.Width * grown * 0.6f, lying.Height * grown * 0.38f);
            // The trial shows how far the body's middle and bottom lie from the point it was
            // placed at; that distance grows with the scale and is taken off. With a trial bottom
            // of 356 and grown 1.25, y is 480 - 125 = 355, and the body ends at 480 again.
            Toppled(ink, 256 - (lying.MidX - 256) * grown, Ground - (lying.Bottom - 256) * grown, scale);
            // On its back the monster has its head to the right, so the stars move that way by 16
            // percent of the width; with its legs up they stay in the middle. They hover 14 above
            // the body's top.
            SeeStars(ink, turn == OnBack ? 256 + lying.Width * grown * 0.16f : 256, Ground - lying.Height * grown - 14);
        }, 512, outline);

        // The poses work from the last to the first: the body's middle moves to the origin, is
        // turned there, and is then scaled and placed. The flattening has to apply after the turn,
        // or it would squash the monster along its own height and not along the picture's.
        void Toppled(Ink ink, float x, float y, float by)
        {
            // The painter may cast a shadow for a standing figure, which would be turned along
            // with the body.
            ink.CastsShadows = false;
            using var place = ink.Posed(x, y, 0, by, by * Slant);
            using var turned = ink.Posed(0, 0, turn);
            using var middle = ink.Posed(-upright.MidX, -upright.MidY);
            standing(ink);
        }
    }

    private static void SeeStars(Ink ink, float x, float y)
    {
        for (int i = 0; i < Stars; i++)
        {
            // The stars sit on a flat ellipse, 74 wide and 20 high from its middle, starting at
            // 0.5 radians. A positive sine means lower and nearer, hence larger: the first star is
            // about 65 to the right and 10 down at a scale of 0.9, while those at the back shrink
            // towards 0.6.
            var (sin, cos) = MathF.SinCos(0.5f + i * MathF.Tau / Stars);
            using var _ = ink.Posed(x + cos * 74, y + sin * 20, i * 25, 0.8f + sin * 0.2f);
            // Eight points, alternately 22 out along an axis and 7 by 7 between the axes, make a
            // star with four tips.
            ink.Paint(Form.Poly(0, -22, 7, -7, 22, 0, 7, 7, 0, 22, -7, 7, -22, 0, -7, -7), Palette.Candle, Finish.Bare);
        }
    }
}
