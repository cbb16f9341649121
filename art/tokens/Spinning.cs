/*
 * Draws animations as numbered frames: coins that turn over and a whirl of light for portals. Coin
 * and Whirl work out every frame from its index alone, so frames can be drawn in any order. Coins
 * is built first and then shared, by CoinSides for its two ends and by Overlays for the full set.
 * The static fields therefore have to keep their order.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What turns: the coins that lead from the fortress to the underworld and from the arena to the band, and the whirls in portals.</summary>
internal static class Spinning
{
    /// <summary>
    /// With eleven coin frames the first and last face the viewer squarely and frame 5 stands on
    /// edge.
    /// </summary>
    private const int CoinFrames = 11, WhirlFrames = 12;
    private static readonly SKRectI Ring = new(1000, 320, 1560, 880);

    /// <summary>One side is the fortress, the other what lies below it.</summary>
    private static readonly Dictionary<string, Picture> Coins = Coin("coin_frame", Sign.Fortress, Sign.Soul);

    /// <summary>
    /// The last key is written without padding, which matches "coin_frame/10" only while that index
    /// has two digits.
    /// </summary>
    public static readonly Dictionary<string, Picture> CoinSides = new()
    {
        ["coin_above"] = Coins["coin_frame/00"], ["coin_below"] = Coins[$"coin_frame/{CoinFrames - 1}"]
    };

    public static readonly Dictionary<string, Picture> Overlays = Coins
        .Concat(Coin("band_coin_frame", Sign.Bard, Sign.Arena)).Concat(Whirl("blue_portal_frame", SKColors.White, 0.34f)).ToDictionary();

    /// <summary>Turns from its face to its back.</summary>
    private static Dictionary<string, Picture> Coin(string name, Sign face, Sign back) => Enumerable.Range(0, CoinFrames)
        .ToDictionary(i => $"{name}/{i:00}", i => Painted(180, ink =>
    {
        // Half a turn over the frames: wide is the visible width, kept at 0.1 or more, and edge
        // the visible thickness, 0 when flat and 11 at frame 5.
        float turn = i / (CoinFrames - 1f) * MathF.PI, wide = MathF.Max(0.1f, MathF.Abs(MathF.Cos(turn))), edge = 11 * MathF.Sin(turn);
        bool front = i * 2 < CoinFrames;
        Tone metal = front ? Palette.Gold : Palette.Hex(0xA4707C);
        // The darker oval, moved to the right, is the coin's thickness and must lie under the
        // face.
        ink.Paint(Form.Oval(64 + edge / 2, 64, 56 * wide + edge / 2, 56), metal.Darker(0.5f), Large);
        ink.Paint(Form.Oval(64 - edge / 2, 64, 56 * wide, 56), metal, new(3, 9 * wide, 3, 0));
        // Only frame 5 stops here; frame 4 still has a width of about 0.31.
        if (wide < 0.25f)
            return;
        ink.Contour(Form.Oval(64 - edge / 2, 64, 44 * wide, 44), 3, Palette.Fade(metal.Dark, 0.9f));
        using (ink.Posed(64 - edge / 2, 64, 0, wide, 1))
            GameIcon.On(ink, front ? face : back, 0, 0, 78);
    }));

    /// <summary>Arms of light that turn over the ring of a portal, whatever its colour.</summary>
    private static IEnumerable<KeyValuePair<string, Picture>> Whirl(string name, SKColor light, float strength) =>
        Enumerable.Range(0, WhirlFrames).Select(frame => KeyValuePair.Create($"{name}/{frame:00}",
        Picture.Part(Ring, Setting.Width, Setting.Height, () => Studio.Figure(Ring.Width, Ring.Height, 3, ink =>
        {
            float middle = Ring.Width / 2f, radius = middle * 0.95f;
            for (int arm = 0; arm < 5; arm++)
            {
                // Twelve frames carry each arm a fifth of a turn, to where the next one began.
                float turn = (arm + frame / (float)WhirlFrames) * MathF.Tau / 5;
                var line = Form.Line([.. Enumerable.Range(0, 12).SelectMany(k =>
                {
                    var (s, c) = MathF.SinCos(turn + k * 0.4f);
                    // Twelve points wind outwards from 0.08 to 0.85 of the radius.
                    float r = radius * (0.08f + k * 0.07f);
                    return new[] { middle + c * r * 0.84f, middle + s * r * 0.96f };
                })]);
                ink.Fill(Form.Ribbon(line.Resample(40), t => radius * 0.056f * MathF.Sin(0.1f + t * 2.9f)),
                    Palette.Fade(light, strength * (arm % 2 == 0 ? 0.75f : 0.5f)));
            }
            for (int i = 0; i < 16; i++)
            {
                // Each spark moves inwards as t grows, then starts again outside. Its size is 0 at
                // both ends of t, which hides the jump, and 0.618 spreads the starting points.
                float t = (i * 0.618f + frame / (float)WhirlFrames) % 1;
                var (s, c) = MathF.SinCos(i * 2.4f + t * 1.8f);
                ink.Spark(middle + c * radius * 0.8f * (1 - t), middle + s * radius * 0.92f * (1 - t), 15 * MathF.Sin(t * MathF.PI), SKColors.White);
            }
        }, Ring.Width, 0, grain: false))));
}
