namespace VantorGames.Art.Heroes;

/// <summary>The numbered features of a face; every number is taken modulo what there is.</summary>
internal readonly record struct HeroFeatures(int Mouth, int Hair, int HairColor, int Brows, int Eyes, int Beard, int Nose, int Ears, int Special)
{
    /// <summary>Only demons have them.</summary>
    public int Horns { get; init; }

    public static HeroFeatures Roll(Dice dice) =>
        new(dice.Whole(0, 100), dice.Whole(0, 100), dice.Whole(0, 100), dice.Whole(0, 100), dice.Whole(0, 100),
        dice.Whole(0, 100), dice.Whole(0, 100), dice.Whole(0, 100), dice.Whole(0, 100))
        { Horns = dice.Whole(0, 100) };
}

internal sealed record HeroLook(HeroClass Class, HeroRace Race, bool Female, HeroFeatures Features)
{
    /// <summary>How far the eyes are shut, up to 1.</summary>
    public float Lids { get; init; }

    /// <summary>Who lies on the side has the ear below along the ground.</summary>
    public bool Lies { get; init; }

    /// <summary>Worn in place of the calling's costume.</summary>
    public Garb? Garb { get; init; }

    /// <summary>Without the features: when one of them changes, the strokes of the others stay.</summary>
    public int Seed => Dice.Seed((int)Class, (int)Race, Female ? 1 : 0);
}

/// <summary>
/// A bust that looks to the left, into the light. Head parts are drawn on the standard head of
/// <see cref="HeroSkull"/>: x = 0 near the middle, y = 0 at the eyes, the face turned to x = -36.
/// </summary>
internal static partial class HeroPortrait
{
    private const int EarSizes = 5;
    private const float HeadX = 262, HeadY = 214, HeadScale = 1.12f;

    /// <summary>A hat is painted on the standard head, and bent with the skull.</summary>
    public static SKImage Render(HeroLook look, int size, Action<Ink>? hat = null) =>
        Studio.Portrait(size, look.Seed, ink => Backdrop(ink, GroundOf(look.Class), look.Seed), ink => Paint(ink, look, hat));

    /// <summary>The bust without its ground.</summary>
    public static SKImage Bust(HeroLook look, int size, Action<Ink>? hat = null) =>
        Studio.Figure(size, look.Seed, ink => Paint(ink, look, hat), 512, 6);

    /// <summary>
    /// The bust with room for wide shoulders and high hats: the head is as large as on a bust of <paramref name="size"/>, the picture half as
    /// wide again.
    /// </summary>
    public static SKImage WideBust(HeroLook look, int size, Action<Ink>? hat = null) => Studio.Figure(size * 3 / 2, look.Seed, ink =>
    {
        using var _ = ink.Posed(128, 256);
        Paint(ink, look, hat);
    }, 768, 6);

    /// <summary>As a sculptor leaves it: rounded off below the shoulders, on a foot of its own.</summary>
    public static SKImage Statue(HeroLook look, int size) => Studio.Figure(size, look.Seed, ink =>
    {
        using var _ = ink.Posed(128, 180);
        ink.Paint(Form.Blob(190, 490, 190, 490, 226, 530, 166, 576, 166, 576, 358, 576, 358, 576, 298, 530, 334, 490, 334, 490), Palette.Linen,
            new(7, 20, 5, 0.3f));
        using (ink.Within(Form.Blob(-120, -180, -120, -180, 640, -180, 640, -180, 600, 370, 470, 470, 262, 520, 54, 470, -76, 370)))
            Paint(ink, look, null);
    }, 768, 9);

    /// <summary>The bust drawn so much smaller that a high hat fits into the square.</summary>
    public static SKImage BustInHighHat(HeroLook look, int size, Action<Ink> hat) => Studio.Figure(size, look.Seed, ink =>
    {
        using var _ = ink.Posed(50, 128);
        Paint(ink, look, hat);
    }, 620, 6);

    private static void Paint(Ink ink, HeroLook look, Action<Ink>? hat)
    {
        look = Combed(look, hat);
        var skull = SkullOf(look);
        Tone skin = SkinOf(look, skull), hair = HairColor(look);
        float headY = HeadY + skull.Drop + HairRoom(look);

        using (ink.Posed(HeadX, headY, 0, skull.Scale * HeadScale))
            HeadBehind(ink, look, skull, hair);
        if (look.Garb == null)
            CostumeBehind(ink, look, skull, headY);
        Neck(ink, skin, skull, headY, look.Female);
        if (look.Garb is { } garb)
            using (ink.Posed(ChestX, 694, 0, 1.65f * skull.Shoulders, 1.6f))
                HeroFigure.Shoulders(ink, garb);
        else
            Costume(ink, look, skull, headY, skin);
        using (ink.Posed(HeadX, headY, 0, skull.Scale * HeadScale))
            HeadInFront(ink, look, skull, skin, hair, hat);
    }

    /// <summary>Every nose has its own shape of face.</summary>
    internal static HeroSkull SkullOf(HeroLook look) => HeroSkull.Of(look.Race, look.Female).Varied(look.Features.Nose);

    /// <summary>Skin has warmer shadows than other things. Ears come in every complexion of the race.</summary>
    internal static Tone SkinOf(HeroLook look, HeroSkull skull)
    {
        SKColor complexion = skull.Skins[look.Features.Ears / EarSizes % skull.Skins.Length];
        return new(complexion, Palette.Lit(complexion), Palette.Mix(Palette.Shade(complexion), Palette.Brick, 0.22f));
    }

    internal static void HeadBehind(Ink ink, HeroLook look, HeroSkull skull, Tone hair)
    {
        using (ink.Bent(skull.Bend))
            HairBehind(ink, look, hair);
    }

    internal static void HeadInFront(Ink ink, HeroLook look, HeroSkull skull, Tone skin, Tone hair, Action<Ink>? hat = null)
    {
        var f = look.Features;
        if (skull.Ears is not EarKind.Round and not EarKind.Notched)
            Ear(ink, skull, f.Ears, skin, far: true);
        using (ink.Bent(skull.Bend))
        {
            Head(ink, skin, look.Female);
            Marks(ink, look, skin);
            HairBesideFace(ink, look, hair);
            Eyes(ink, look, skull, skin, hair);
            Beard(ink, look, hair, behindMouth: true);
            Nose(ink, look, skull, skin);
            Mouth(ink, look, skull, skin);
            Beard(ink, look, hair, behindMouth: false);
        }
        Ear(ink, skull, f.Ears, skin, far: false, turn: look.Lies ? -56 : 0);
        using (ink.Bent(skull.Bend))
        {
            HairInFront(ink, look, hair);
            Brows(ink, look, hair);
            Special(ink, look, skin, hair);
        }
        if (look.Race == HeroRace.Demon)
            Horns(ink, f.Horns);
        if (hat != null)
            using (ink.Bent(skull.Bend))
                hat(ink);
    }

    private static void Neck(Ink ink, Tone skin, HeroSkull skull, float headY, bool female)
    {
        float w = 62 * skull.Neck * skull.Scale, top = headY + 70, chin = skull.Chin * skull.Scale * HeadScale;
        var neck = Form.Blob(HeadX + 26 - w, top, HeadX + 26 + w, top - 20, HeadX + 26 + w, top - 20, HeadX + 34 + w * 1.05f, 400,
            HeadX + 60 + w * 1.3f, 450, HeadX + 60 + w * 1.3f, 450, HeadX - 20 - w * 1.2f, 450, HeadX - 20 - w * 1.2f, 450,
            HeadX + 12 - w * 1.02f, 400);
        ink.Paint(neck, skin.Darker(0.16f), new(5, 16, 0, 0));
        // The head throws its shadow here.
        ink.ShadeInside(neck, Form.Blob(HeadX - 110, top, HeadX + 120, top - 30, HeadX + 110, headY + 150 * chin,
            HeadX + 10, headY + 186 * chin, HeadX - 80, headY + 168 * chin), Palette.Fade(skin.Dark, 0.85f));
    }

    private static readonly Form HeadForm = Form.Blob(8, -148, 84, -124, 124, -58, 120, 12, 103, 62, 58, 112, -6, 142, -50, 138, -86, 100,
        -102, 48, -108, 4, -98, -32, -105, -66, -72, -126);

    private static void Head(Ink ink, Tone skin, bool female)
    {
        ink.Paint(HeadForm, skin, new(5.5f, female ? 18 : 30, 4, female ? 0 : 0.6f));
        float shade = TouchOf(female).Shade;
        // Planes of the face: cheek, temple and the shadow below the mouth.
        ink.Fill(Form.Blob(40, 30, 84, 10, 108, 30, 84, 84, 46, 104, 34, 74), Palette.Fade(skin.Dark, 0.22f * shade));
        var blush = Palette.Mix(skin.Base, Palette.Brick, 0.5f);
        ink.Fill(Form.Oval(32, 44, 30, 19), Palette.Fade(blush, 0.24f));
        ink.Fill(Form.Oval(34, 45, 19, 12), Palette.Fade(blush, 0.26f));
        ink.Fill(Form.Oval(-88, 44, 13, 15), Palette.Fade(blush, 0.3f));
        ink.Fill(Form.Blob(-52, 112, -22, 108, 6, 112, -12, 122, -40, 122), Palette.Fade(skin.Dark, 0.3f * shade));
    }

    private static void Ear(Ink ink, HeroSkull skull, int number, Tone skin, bool far, float turn = 0)
    {
        float size = 0.85f + number % EarSizes * 0.09f;
        float[] outline = skull.Ears switch
        {
            EarKind.Leaf => [0, -22, 34, -44, 112, -104, 112, -104, 78, -22, 36, 26, 10, 34, -8, 12],
            EarKind.Bat => [0, -24, 40, -60, 88, -56, 92, -10, 58, 34, 14, 38, -8, 12],
            EarKind.Wing => [0, -24, 60, -52, 154, -62, 154, -62, 122, -12, 124, 4, 124, 4, 70, 18, 76, 34, 76, 34, 16, 36, -8, 12],
            EarKind.Notched => [0, -22, 24, -40, 66, -50, 66, -50, 60, -22, 48, -14, 48, -14, 56, -4, 30, 28, 8, 34, -8, 12],
            _ => [0, -22, 16, -36, 38, -28, 40, 2, 26, 26, 10, 36, -6, 20]
        };
        float edge = skull.Bend(new(100, 12)).X;
        using var _ = far ? ink.Posed(skull.Bend(new(-92, 8)).X, 4, 4, -size * 0.8f, size * 0.9f) : ink.Posed(edge - 8, 10, turn, size);
        var ear = Form.Blob(outline);
        ink.Paint(ear, far ? skin.Darker(0.1f) : skin, new(5, 11, 3, 0));
        var hollow = ear.Scale(0.62f, 0.6f, 10, 4);
        ink.Fill(hollow, Palette.Fade(Palette.Mix(skin.Dark, Palette.Brick, 0.25f), 0.75f));
        ink.Stroke(Form.Line(hollow.Points[..(hollow.Points.Length / 2)].SelectMany(p => new[] { p.X, p.Y }).ToArray()), 3.2f);
        if (!far && number % 10 >= 6)
        {
            var lobe = new SKPoint(16, 40);
            ink.Paint(Form.Oval(lobe.X, lobe.Y + 6, 7, 9), Palette.Gold, new(3.4f, 4, 2, 0));
        }
    }

    private static void Horns(Ink ink, int number)
    {
        Tone horn = number % 2 == 0 ? Palette.Bone : Palette.Soot;
        for (int side = -1; side <= 1; side += 2)
        {
            float x = side < 0 ? -72 : 66, reach = side < 0 ? 0.8f : 1;
            Form spine = (number % 3) switch
            {
                0 => Form.Line(x, -112, x + side * 34 * reach, -150, x + side * 44 * reach, -200, x + side * 14 * reach, -236),
                1 => Form.Line(x, -112, x + side * 52 * reach, -132, x + side * 92 * reach, -120, x + side * 104 * reach, -74,
                    x + side * 74 * reach, -54),
                _ => Form.Line(x, -116, x + side * 12 * reach, -166, x + side * 52 * reach, -210)
            };
            var shape = Form.Ribbon(spine, t => 23 * (1 - t * 0.94f));
            ink.Paint(shape, horn, new(5, 13, 4, 0));
            for (int i = 1; i < 6; i++)
            {
                var (p, angle) = spine.Along(i * 0.14f);
                using (ink.Posed(p.X, p.Y, angle))
                    ink.AddStroke(Form.Line(0, -20 * (1 - i * 0.14f), 5, 0, 0, 20 * (1 - i * 0.14f)), 3.4f, 0.5f, 0.5f);
            }
            ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.75f));
        }
    }
}
