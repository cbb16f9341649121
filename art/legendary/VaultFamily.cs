/*
 * Hands out the pictures of the legendary dungeon by name. All is filled once, with a set for each
 * floor of Vault.Mountain and a few single figures, and both Contents and Find read it. Pictures
 * of a hand with a weapon are made on request from the rest of the name, so they do not appear in
 * Contents.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The scenes of the legendary dungeon and the things in them. "hand/itm1_12_3_1" is a fist with that weapon.</summary>
internal sealed class VaultFamily : IFamily
{
    private const string Bundle = "dot/vault", InHand = "hand/";

    /// <summary>
    /// Floors count from 0 here, so the first is "doors/0". The sets are merged by a constructor
    /// that throws on a duplicate key, whereas the entries in braces below would overwrite one.
    /// </summary>
    private static readonly Dictionary<string, Picture> All = new(Vault.Mountain.SelectMany((vault, floor) => new Dictionary<string, Picture>
    {
        [$"doors/{floor}"] = vault.Doors, [$"gallery/{floor}"] = vault.Gallery, [$"shrine/{floor}"] = vault.Shrine, [$"niche/{floor}"] = vault.Niche
    }))
    {
        ["portcullis"] = DoorLeaves.Portcullis,
        ["sweep"] = Figure(700, 700, Sweep, outline: 0), ["rays"] = Figure(900, 900, Rays, outline: 0), ["halo"] = Figure(400, 400, Halo, outline: 0)
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, All.Keys)];

    /// <summary>
    /// Another bundle or an unknown name gives null. The prefix is tested before the table, and
    /// "hand/itm1_12_3_1" passes on "itm1_12_3_1".
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => bundle != Bundle ? null
        : asset.Name.StartsWith(InHand, StringComparison.Ordinal) ? Figure(1000, 1400, ink => Hand(ink, asset.Name[InHand.Length..]), 7)
        : All.GetValueOrDefault(asset.Name);

    /// <summary>
    /// An outline of 0 switches off the grain as well.
    /// </summary>
    private static Picture Figure(int width, int height, Action<Ink> paint, float outline = 5) =>
        new(width, height, () => Studio.Figure(width, height, 5, paint, width, outline, grain: outline > 0));

    /// <summary>The hero's own arm, from below the lower left corner.</summary>
    private static void Hand(Ink ink, string weapon)
    {
        using var _ = ink.Posed(240, 0);
        // The weapon goes first so that the fist closes over it. If InHand yields null, the arm is
        // painted empty-handed.
        using (ink.Posed(270, 770, 12, 1.75f))
            ItemFamily.InHand(weapon)?.Invoke(ink);
        ink.Paint(Form.Poly(110, 860, 230, 950, -30, 1400, -240, 1400, -240, 1250), Palette.Brick, new(7, 24, 6, 0.5f));
        ink.Metal(Form.Poly(190, 770, 280, 850, 224, 990, 50, 860), Palette.Steel, new(7, 20, 6, 0));
        ink.Paint(Form.Ribbon(Form.Line(52, 858, 128, 936, 226, 988), _ => 13), Palette.Brass, Medium);
        using (ink.Posed(262, 780, 12, -1, 1))
            ink.Fist(0, 0, 72, Palette.Steel);
    }

    /// <summary>What a blade leaves in the air.</summary>
    private static void Sweep(Ink ink)
    {
        foreach (var (width, colour) in new[] { (84f, Palette.Fade(Palette.Candle, 0.5f)), (36, Palette.Cream) })
            ink.Stroke(Form.Line(40, 50, 300, 130, 520, 340, 650, 660), width, colour, 0.02f, 0.02f);
    }

    private static void Halo(Ink ink)
    {
        // The discs pile up, from 0.002 at radius 196 to 0.088 at 24, so the middle grows
        // brightest.
        for (float radius = 196; radius > 20; radius -= 4)
            ink.Fill(Form.Oval(200, 200, radius, radius), Palette.Fade(Palette.Cream, (200 - radius) / 2000));
    }

    private static void Rays(Ink ink)
    {
        const int count = 14;
        for (int i = 0; i < count; i++)
        {
            float degrees = i * 360f / count;
            var ray = Form.Poly(450, 450, 900, 400, 900, 500).Turn(degrees, 450, 450);
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            // The gradient has to be turned along with its ray; it ends at 440, just before the
            // ray does at 450.
            ink.Fill(ray, Palette.Cream, Palette.Fade(Palette.Cream, 0), new(450, 450), new(450 + cos * 440, 450 + sin * 440));
        }
    }
}
