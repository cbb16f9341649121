/*
 * Makes the pictures for the screens round a run: markers, frames, rays, a pedestal, a chain, bars
 * and horned skulls. Fixed pictures are static fields made once, while those with variants are
 * methods that make a new Picture on each call. Apart from the three tokens they all go through
 * Figure, which puts off the painting until the Picture needs it. Those meant to be stretched also
 * carry Edges, which must be wide enough for their corners. Skull is the one head behind the
 * crests, the badges and the boss marks, and the doorman of PartyPalace wears it too.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The small things that the screens of the legendary dungeon are built from.</summary>
internal static class Regalia
{
    public static readonly Picture Socket = Token.Painted(140, ink => Token.Disc(ink, Palette.Hex(0x2A2030), Palette.Brass));

    /// <summary>
    /// Marker and Arrow are both drawn about 64 although their sizes are 120 and 200, so the
    /// coordinates do not change with the size.
    /// </summary>
    public static readonly Picture Marker = Token.Painted(120,
        ink => ink.Paint(Form.Poly(14, 14, 64, 34, 114, 14, 64, 114), Palette.Gold, Token.Large));

    public static readonly Picture Arrow = Token.Painted(200,
        ink => ink.Paint(Form.Poly(10, 46, 62, 46, 58, 16, 118, 64, 58, 112, 62, 82, 10, 82, 22, 64), Palette.Gold, Token.Large));

    /// <summary>Thorns reach in from its corners. White, and clear in its middle, it can be tinted and stretched round a scene.</summary>
    public static readonly Picture Border = Figure(1000, 1000, ink =>
    {
        const int haze = 130;
        for (int inset = 0; inset < haze; inset += 3)
        {
            float depth = 1 - (float)inset / haze;
            // Src replaces what lies below, so each smaller rectangle leaves a ring with its own
            // strength; blended normally, the 44 layers would add up towards the middle. The
            // strength falls with the square: 0.45 at the rim, about 0.11 halfway in.
            using var paint = new SKPaint { Color = Palette.Fade(SKColors.White, 0.45f * depth * depth), BlendMode = SKBlendMode.Src };
            ink.Canvas.DrawRoundRect(SKRect.Create(inset, inset, 1000 - 2 * inset, 1000 - 2 * inset), inset * 0.5f, inset * 0.5f, paint);
        }
        // The middle is cleared before the thorns are painted, as they reach beyond the haze and
        // would be cut off.
        ink.Cut(Form.Box(haze, haze, 1000 - haze, 1000 - haze));
        foreach (int x in Sides)
            foreach (int y in Sides)
                using (ink.Posed(500 + x * 500, 500 + y * 500, 0, -x, -y))
                {
                    Thorns(ink, Form.Line(-20, 130, 70, 50, 190, 66, 310, 30, 450, 48), 23);
                    Thorns(ink, Form.Line(130, -20, 50, 70, 70, 190, 34, 310, 50, 450), 23);
                }
    }, outline: 0) with
    { Edges = new(460, 460, 460, 460) };

    /// <summary>A hollow with a carved edge under what has been chosen. Grey, so that it can be tinted.</summary>
    public static readonly Picture Chosen = Figure(160, 160, ink =>
    {
        Tone wood = Palette.Hex(0xD8D4D0);
        ink.Fill(Form.Box(0, 0, 160, 160, 14), wood.Base);
        ink.Contour(Form.Box(9, 9, 151, 151, 10), 6, wood.Darker(1).Base);
        ink.Contour(Form.Box(14, 14, 146, 146, 8), 3, SKColors.White);
    }, outline: 0) with
    { Edges = new(60, 60, 60, 60) };

    public static readonly Picture Rays = Figure(700, 700, ink =>
    {
        const int count = 14;
        for (int i = 0; i < count; i++)
        {
            float degrees = i * 360f / count;
            // Turn rotates only the wedge, so the end of its gradient has to be worked out for the
            // same angle. It fades out at 344, just before the edge at 350.
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            ink.Fill(Form.Poly(350, 350, 700, 312, 700, 388).Turn(degrees, 350, 350), Palette.Cream, Palette.Fade(Palette.Cream, 0),
                new(350, 350), new(350 + cos * 344, 350 + sin * 344));
        }
    }, outline: 0);

    public static readonly Picture Pedestal = Figure(440, 420, ink =>
    {
        Tone stone = Palette.Hex(0xB0A4AE);
        // The origin is the middle of the upper edge, so x can be mirrored. From here the parts go
        // from the column up to the cushion, each covering the joint with the last.
        using var _ = ink.Posed(220, 0);
        ink.Paint(Form.Poly(-104, 150, 104, 150, 116, 420, -116, 420), stone.Darker(0.3f), new(6, 30, 6, 0));
        // The grooves spread from 38 to 41 apart, as the column widens downwards from 104 to 116.
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(i * 38, 196, i * 41, 410), 11, stone.Darker(1).Base, 0.8f, 1);
        ink.Paint(Form.Poly(-160, 130, 160, 130, 116, 184, -116, 184), stone.Darker(0.2f), Large);
        ink.Paint(Form.Box(-180, 96, 180, 140, 8), stone, Large);
        ink.Paint(Form.Blob(-176, 84, -176, 84, -130, 30, 0, 22, 130, 30, 176, 84, 176, 84, 100, 108, -100, 108),
            Palette.Hex(0xA03444), new(6, 20, 6, 0));
        ink.Stroke(Form.Line(-170, 82, -90, 76, 0, 80, 90, 76, 170, 82), 7, Palette.Gold, 1, 1);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Poly(s * 182, 90, s * 202, 156, s * 166, 156), Palette.Gold, Fine);
            ink.Rivet(s * 181, 88, 13, Palette.Gold);
        }
    });

    public static readonly Picture Chain = Figure(240, 44, ink =>
    {
        // The pattern repeats every 60 and the picture is 240 wide, so its two ends match and
        // lengths can be joined. The loops start early and end late to fill in the links cut by
        // the edges.
        for (int i = -1; i <= 4; i++)
            ink.Hoop(Form.Oval(i * 60 + 30, 22, 23, 13), 14, 7, Palette.Steel);
        for (int i = 0; i <= 4; i++)
            ink.Metal(Form.Box(i * 60 - 18, 16, i * 60 + 18, 28, 6), Palette.Steel, Finish.Flat);
    }, outline: 0);

    /// <summary>Bars before a floor that has not been reached.</summary>
    public static readonly Picture Portcullis = Figure(640, 640, ink =>
    {
        foreach (float y in new[] { 90f, 270, 450 })
            ink.Metal(Form.Box(-10, y, 650, y + 26), Palette.Iron, Medium);
        // Six uprights, from 50 to 590. Bars run past the frame so that their ends do not show,
        // and the rivets sit on the crossings, at the middle of each crossbar: 90 + 13 = 103.
        for (float x = 50; x < 640; x += 108)
        {
            ink.Metal(Form.Poly(x - 13, -10, x + 13, -10, x + 13, 560, x + 22, 566, x, 630, x - 22, 566, x - 13, 560), Palette.Iron, Medium);
            foreach (float y in new[] { 103f, 283, 463 })
                ink.Rivet(x, y, 12, Palette.Steel);
        }
        ink.Hoop(Form.Oval(320, 452, 40, 48), 28, 16, Palette.Steel);
        ink.Metal(Form.Box(256, 462, 384, 570, 18), Palette.Brass, Large);
        ink.Fill(Form.Oval(320, 502, 15, 15), Palette.Ink);
        ink.Fill(Form.Poly(320, 496, 334, 546, 306, 546), Palette.Ink);
    }, outline: 3);

    /// <summary>A plate with a rim of this metal, to be stretched.</summary>
    public static Picture Plate(SKColor metal) => Figure(132, 88, ink =>
    {
        // The rim is the 7 that the inner box leaves free, 11 - 4. Edges of 36 hold the whole
        // rounded corner, which ends at 4 + 18 = 22.
        ink.Metal(Form.Box(4, 4, 128, 84, 18), metal, new(0, 5, 2, 0));
        ink.Paint(Form.Box(11, 11, 121, 77, 12), Palette.Hex(0x33202C), new(3, 0, 0, 0));
    }, outline: 3) with
    { Edges = new(36, 36, 36, 36) };

    /// <summary>A horned skull that looks over the upper edge of a banner.</summary>
    public static Picture Crest(bool isUltimate) => Figure(680, 290, ink =>
    {
        using var _ = ink.Posed(340, 186);
        foreach (int s in Sides)
        {
            if (isUltimate)
                ink.Horn(Form.Line(s * 70, 50, s * 200, 80, s * 320, 20), 30, Palette.Gold, 4);
            // The horns start at 70 and are painted before the skull, which is about 100 to each
            // side at this size and hides their roots. Badge does the same with 50.
            ink.Horn(Form.Line(s * 70, -10, s * 220, -20, s * 250, -166), 44, isUltimate ? Palette.Gold : Palette.ParchmentDark, 6);
        }
        Skull(ink, 1.16f, Palette.Bone, isUltimate ? Palette.Ember : Palette.Arcane);
    }, outline: 7);

    /// <summary>The sign of a mode.</summary>
    public static Picture Badge(bool isUltimate) => Figure(256, 256, ink =>
    {
        using var _ = ink.Posed(128, 140);
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 50, -30, s * 100, -60, s * 92, -128), 26, isUltimate ? Palette.Gold : Palette.ParchmentDark, 3);
        Skull(ink, 0.96f, isUltimate ? Palette.Hex(0xD06058) : Palette.Bone, isUltimate ? Palette.Candle : Palette.Arcane);
    }, outline: 7);

    /// <summary>The end of a floor's bar. A beaten boss is gilded, and has crosses for eyes.</summary>
    public static Picture BossMark(bool isBeaten) => Figure(220, 220, ink =>
    {
        using var _ = ink.Posed(110, 108);
        // Passing null for the eyes is what asks Skull for crosses.
        Skull(ink, 1, isBeaten ? Palette.Gold : Palette.Bone, isBeaten ? null : Palette.Hex(0xFF5A3C));
    }, outline: 7);

    /// <summary>Round 0, 0, about 180 wide and 200 high.</summary>
    public static void Skull(Ink ink, float size, Tone bone, SKColor? eyes)
    {
        // Adds to the pose of the caller, so the caller chooses the place and the turn, and size
        // scales about the middle of the head.
        using var _ = ink.Posed(0, 0, 0, size);
        ink.Paint(Form.Blob(-86, -20, -62, -82, 0, -98, 62, -82, 86, -20, 78, 30, 50, 50, 46, 92, 46, 92, -46, 92, -46, 92, -50, 50, -78, 30),
            bone, Large);
        foreach (int s in Sides)
        {
            // With a colour, each eye is a dark socket with a glowing dot. Without one, t runs
            // over both signs and draws the two strokes of a cross, 20 to each side of its middle.
            if (eyes is { } glow)
            {
                ink.Fill(Form.Blob(s * 12, -8, s * 12, -8, s * 64, -30, s * 66, 8, s * 38, 26, s * 16, 16), Palette.Ink);
                ink.Fill(Form.Oval(s * 40, 3, 11, 11), glow);
            }
            else
                foreach (int t in Sides)
                    ink.Stroke(Form.Line(s * 38 - 20, -4 - t * 20, s * 38 + 20, -4 + t * 20), 13, null, 1, 1);
        }
        ink.Fill(Form.Poly(0, 22, 13, 48, -13, 48), Palette.Ink);
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(i * 23, 64, i * 23, 92), 6, null, 0.5f, 1);
        ink.Stroke(Form.Line(22, -94, 14, -70, 28, -58), 5);
    }

    /// <summary>
    /// An outline of 0 also turns off the grain, which leaves a plain image for tinting and
    /// overlays.
    /// </summary>
    public static Picture Figure(int width, int height, Action<Ink> paint, float outline = 5) =>
        new(width, height, () => Studio.Figure(width, height, 5, paint, width, outline, grain: outline > 0));

    /// <summary>A shoot that grows thinner, with thorns on both sides.</summary>
    private static void Thorns(Ink ink, Form shoot, float half)
    {
        const int count = 9;
        Tone bark = Palette.Hex(0xE8E4EA);
        for (int i = 1; i < count; i++)
        {
            // Eight thorns, none at either end. With half = 23 they shrink from about 65 to 38
            // along the shoot, and the sign of the last scale puts them on alternate sides.
            float at = i / (float)count, length = half * (3 - 1.5f * at);
            var (root, degrees) = shoot.Along(at);
            using var _ = ink.Posed(root.X, root.Y, degrees, 1, i % 2 == 0 ? 1 : -1);
            ink.Paint(Form.Blob(-half * 0.8f, 0, -half * 0.8f, 0, half * 0.1f, -length * 0.5f, half * 0.9f, -length, half * 0.9f, -length,
                half * 0.7f, -length * 0.4f, half * 0.8f, 0, half * 0.8f, 0), bark, Fine);
        }
        // The shoot is painted last to cover the roots of the thorns; its width value falls from
        // 0.9 to 0.2 of half.
        ink.Paint(Form.Ribbon(shoot.Resample(60), t => half * (0.9f - 0.7f * t)), bark, Medium);
    }
}
