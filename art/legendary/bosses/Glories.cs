/*
 * Paints the backdrop that BossFamily puts behind a master. Each public method sets its ornaments
 * in a ring, starting them inside the radius of 188, and then calls Disc, which covers their inner
 * ends. Ornaments meant to lie on the disc have to come after that call.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The disc behind a master, round 0, 0 and lit in his colour. Each dungeon has its own rim.</summary>
internal static class Glories
{
    private const float Radius = 188;

    public static void Peppermint(Ink ink, SKColor glory)
    {
        ink.Paint(Form.Oval(0, 0, 216, 216).Tufts(1, 52, 14, round: true), Cream, Finish.Small);
        for (int i = 0; i < 18; i++)
            ink.Fill(Form.Poly(-26, -180, -6, -214, 26, -212, 6, -180).Turn(i * 20, 0, 0), Brick);
        Disc(ink, glory, Rose);
    }

    public static void Geode(Ink ink, SKColor glory)
    {
        // Fifteen crystals, 17 degrees apart, fan from -119 to 119 and leave the bottom open,
        // where the master stands.
        for (int i = -7; i <= 7; i++)
        {
            float tip = i % 2 == 0 ? -244 : -222;
            ink.Metal(Form.Poly(-18, -160, -23, tip + 28, 0, tip, 23, tip + 28, 18, -160).Turn(i * 17, 0, 0),
                Mix(glory, Dusk, i % 2 == 0 ? 0.2f : 0.6f), Finish.Small);
        }
        Disc(ink, glory, Slate);
    }

    public static void Orrery(Ink ink, SKColor glory)
    {
        for (int i = -3; i <= 3; i++)
            using (ink.Posed(0, 0, i * 36 + 8))
            {
                ink.Paint(Form.Box(-3, -222, 3, -180), Brass, Finish.Flat);
                ink.Rivet(0, -224, i % 2 == 0 ? 18 : 12, i % 2 == 0 ? glory : Moon);
            }
        Disc(ink, glory, Brass);
        // These sparks come after the disc because they lie on it, spiralling out from 100 to 160.
        for (int i = 0; i < 16; i++)
            ink.Spark(MathF.Cos(i * 2.4f) * (100 + i * 4), MathF.Sin(i * 2.4f) * (100 + i * 4), 9, Cream);
    }

    public static void Rosette(Ink ink, SKColor glory)
    {
        SKColor[] pennants = [Brick, Ochre, Teal];
        // Twenty-one pennants at 13.5 degrees run from -135 to 135.
        for (int i = 0; i < 21; i++)
            ink.Paint(Form.Poly(-27, -180, 0, -238, 27, -180).Turn(i * 13.5f - 135, 0, 0), pennants[i % 3], Finish.Small);
        Disc(ink, glory, Gold);
    }

    private static void Disc(Ink ink, SKColor glory, Tone rim)
    {
        var disc = Form.Oval(0, 0, Radius, Radius);
        ink.Metal(disc, rim, Finish.Small);
        ink.Paint(disc.Grow(-14), Mix(glory, Stonework.Gloom, 0.66f), Finish.Flat);
        // The glow reaches 220, further than the disc, so it is clipped to stay off the rim.
        using (ink.Within(disc.Grow(-16)))
            ink.Glow(0, -20, 220, glory, 0.6f);
    }
}
