using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>What all the staff of the shaft are made of. 0, 0 is between the hooves, and the head is 530 above it.</summary>
/// <param name="Girth">Half of the belly.</param>
internal sealed record Devil(Tone Skin, Tone Coat, float Girth = 116)
{
    public float Shoulder { get; init; } = 86;
    /// <summary>Half of the face where it is widest.</summary>
    public float Jowl { get; init; } = 96;
    public float Horns { get; init; } = 1;
    /// <summary>How far the eyes are shut.</summary>
    public float Lids { get; init; } = 0.3f;
    /// <summary>Above 0 the brows sink towards the nose.</summary>
    public float Frown { get; init; }

    public Form Trunk => Form.Blob(-Girth * 0.9f, -180, -Girth * 0.9f, -180, -Girth, -290, -Shoulder, -410, 0, -436, Shoulder, -410, Girth, -290,
        Girth * 0.9f, -180, Girth * 0.9f, -180, 0, -158);

    public void Body(Ink ink)
    {
        float hip = Girth * 0.4f;
        ink.Paint(Form.Ribbon(Form.Line(-50, -190, -Girth - 50, -120, -Girth - 120, -170, -Girth - 110, -250), t => 15 - 8 * t), Skin, Medium);
        ink.Paint(Form.Poly(-Girth - 146, -244, -Girth - 100, -316, -Girth - 78, -236), Skin.Darker(0.3f), Medium);
        foreach (int side in Sides)
            using (ink.Posed(side * hip, 0, 0, side, 1))
            {
                ink.Limb(Coat.Darker(0.5f), 26 + Girth * 0.1f, 22, 2, 0, -200, 22, -116, 6, -40);
                ink.Paint(Form.Poly(-28, 0, -18, -50, 34, -50, 56, 0, 20, 0, 14, -20, 6, 0), Palette.Soot, Medium);
            }
        ink.Paint(Trunk, Coat, new(7, 26, 6, 0.3f));
    }

    /// <summary>From a shoulder over the elbow to the wrist.</summary>
    public void Arm(Ink ink, int side, float elbowX, float elbowY, float x, float y)
    {
        ink.Limb(Coat, 32, 25, 2, side * (Shoulder - 6), -388, elbowX, elbowY, x, y);
        // The coat runs on into the sleeve.
        using var _ = ink.Within(Trunk.Grow(-5));
        ink.Paint(Form.Oval(side * (Shoulder + 3), -378, 36, 33), Coat.Lighter(0.1f), Finish.Bare);
    }

    /// <param name="face">Paints the mouth and whatever is worn, around 0, 0 between the eyes.</param>
    public void Head(Ink ink, float degrees, Action face)
    {
        using var _ = ink.Posed(6, -530, degrees);
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(side * 70, -70, side * (70 + 52 * Horns), -70 - 34 * Horns, side * (70 + 46 * Horns), -70 - 100 * Horns),
                22 * Horns, Palette.Bone);
            ink.Paint(Form.Blob(side * 94, -20, side * 190, -34, side * 190, -34, side * 146, 30, side * 96, 44), Skin.Darker(0.15f), Medium);
        }
        ink.Paint(Form.Blob(-108, -10, -76, -84, 0, -104, 78, -84, 110, -10, Jowl, 74, 16, 126, 10 - Jowl, 80), Skin, new(7, 22, 6, 0));
        foreach (int side in Sides)
        {
            float x = 10 + side * 44;
            ink.Fill(Form.Oval(10 + side * (Jowl - 30), 42, 20, 13), Palette.Fade(Palette.Wine, 0.25f));
            ink.Eye(x, -11, 27.5f - side * 1.5f, Palette.Ochre, Skin.Darker(0.3f), Lids, -side * Frown, 0.3f);
            ink.Stroke(Form.Line(x - side * 32, -50 + Frown * 0.8f, x, -60 + Frown * 0.3f, x + side * 36, -52 - Frown * 0.7f), 12);
        }
        face();
        ink.Paint(Form.Blob(4, 0, 36, 12, 58, 36, 32, 48, 2, 38), Skin.Lighter(0.2f), Fine);
    }

    public static void Grin(Ink ink, int teeth = 5) => ink.Maw(Form.Blob(-58, 52, -58, 52, 12, 66, 82, 44, 82, 44, 52, 94, -14, 98), teeth, 0, 17);

    public static void Goatee(Ink ink) => ink.Paint(Form.Poly(-6, 114, 42, 110, 26, 172), Palette.Soot, Fine);
}
