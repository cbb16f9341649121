/*
 * Paints the limbs of a figure from three joints each, with the flesh or cloth first and what is
 * worn over it afterwards. Flesh and Tube build the outlines; Leg, Arm and Hand place them. For
 * worn pieces the origin is moved to the ankle or hand and turned with the lower bone, so negative
 * x leads back to the knee or elbow. The shade argument darkens the limbs on the far side and is 0
 * for the near ones. The caller paints arm and hand separately, since other things may have to
 * come between them.
 */
namespace VantorGames.Art.Heroes;

/// <summary>Arms and legs. What is worn on a bone is drawn along the x axis, which runs from the body outwards.</summary>
internal static partial class HeroFigure
{
    private const float FarShade = 0.22f;
    private static readonly Finish Large = new(5.5f, 16, 4, 0), Part = new(5, 9, 3, 0), Small = new(4, 5, 2, 0);

    /// <summary>One bone with its flesh: round at both ends, swelling in between.</summary>
    private static Form Flesh(SKPoint from, SKPoint to, float first, float last, float swell)
    {
        // The outline is built lying along the x axis, then turned and moved to its bone. It
        // overruns both joints by the radius there, so neighbouring bones overlap. Radii of 31 and
        // 25 with a swell of 2 give a belly of 30.
        var way = to - from;
        float length = way.Length, belly = (first + last) / 2 + swell;
        return Form.Blob(-first, 0, -first * 0.55f, -first * 0.84f, length * 0.42f, -belly, length + last * 0.5f, -last * 0.86f, length + last, 0,
                length + last * 0.5f, last * 0.86f, length * 0.42f, belly, -first * 0.55f, first * 0.84f)
            .Turn(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), 0, 0).Move(from.X, from.Y);
    }

    /// <summary>A piece of tube whose open ends bulge outwards: a cuff, a sleeve, the shaft of a boot.</summary>
    private static Form Tube(float from, float to, float first, float last) =>
        Form.Blob(from, -first, from, -first, to, -last, to, -last, to + 6, 0, to, last, to, last, from, first, from, first, from - 6, 0);

    private static void Leg(Ink ink, Limb leg, float girth, Outfit outfit, float shade)
    {
        var (hip, knee, ankle) = leg;
        Tone boot = outfit.Boot.Darker(shade);
        float shin = SKPoint.Distance(knee, ankle), calf = 29 * girth;
        // Thigh and shin both use calf as their radius at the knee, so the merged forms meet there
        // without a step.
        ink.Merge(outfit.Trousers.Darker(shade), Large, Flesh(knee, ankle, calf, 21 * girth, 2), Flesh(hip, knee, 38 * girth, calf, 3));
        // A foot that has left the ground hangs from its shin.
        float hang = Math.Clamp((-ankle.Y - 48) / 30, 0, 1) * (leg.LowerAngle - 90);
        // The turn starts once the ankle is more than 48 above the ground and is complete at 78.
        // An ankle at y = -63 with a shin at 120 degrees gives 0.5 * 30 = 15 degrees. Only the
        // foot's length follows girth, and less strongly than the leg; its height stays, which
        // keeps the sole at the ground.
        using (ink.Posed(ankle.X, ankle.Y, hang, 0.3f + 0.7f * girth, 1))
        {
            ink.Paint(Form.Blob(-22, -12, -22, -12, 24, -12, 24, -12, 31, 18, 28, 42, 28, 42, -66, 42, -66, 42, -78, 26, -62, 8, -34, 6), boot,
                Large);
            ink.Paint(Form.Poly(-74, 36, 31, 36, 31, 47, 2, 47, -2, 43, -16, 47, -70, 47), boot.Darker(0.9f), Finish.Flat);
        }
        using var _ = ink.Posed(ankle.X, ankle.Y, leg.LowerAngle);
        ink.Paint(Tube(-shin * 0.55f, 2, calf + 1, 24 * girth), boot, Part);
        if (outfit.Plate is { } plate)
            ink.Paint(Form.Oval(-shin, 5, 27 * girth, calf), plate.Darker(shade), Part);
        // This band straddles the top of the boot shaft and hides its edge. On a shin of 100 the
        // shaft starts at -55 and the band runs from -68 to -42.
        ink.Paint(Tube(-shin * 0.68f, -shin * 0.42f, calf + 7, calf + 4), outfit.Fur?.Darker(shade) ?? boot.Lighter(0.35f), Part);
    }

    private static void Arm(Ink ink, Limb arm, float girth, Outfit outfit, Tone skin, float shade)
    {
        var (shoulder, elbow, hand) = arm;
        float bone = SKPoint.Distance(elbow, hand), thick = 25 * girth;
        bool bare = outfit.Sleeves is Sleeves.None or Sleeves.Rolled;
        Tone cloth = outfit.Sleeve.Darker(shade);
        var wrist = new SKPoint(float.Lerp(elbow.X, hand.X, 0.8f), float.Lerp(elbow.Y, hand.Y, 0.8f));
        // The forearm's flesh stops at four fifths of the way to the hand, because its round end
        // adds another radius beyond that point.
        ink.Merge(bare ? skin.Darker(shade) : cloth, Large, Flesh(shoulder, elbow, 31 * girth, thick, bare ? 6 : 2),
            Flesh(elbow, wrist, thick, 18 * girth, 3));
        using (ink.Posed(shoulder.X, shoulder.Y, arm.UpperAngle, girth))
            UpperSleeve(ink, outfit, shade);
        using var _ = ink.Posed(hand.X, hand.Y, arm.LowerAngle);
        // Rolled sleeves end above the elbow and get no cuff. Sleeves.None does reach the last
        // branch, so a bare forearm still wears the cuff as a band.
        if (outfit.Sleeves == Sleeves.Wide)
        {
            ink.Paint(Tube(-bone + 8, -32, thick, thick + 15), cloth, Part);
            ink.Paint(Tube(-42, -29, thick + 14, thick + 17), outfit.Cuff.Darker(shade), Small);
        }
        else if (outfit.Sleeves != Sleeves.Rolled)
            ink.Paint(Tube(-bone * 0.62f, -22, thick + 4, 21 * girth), outfit.Cuff.Darker(shade), Part);
    }

    /// <summary>What caps the shoulder turns with the upper arm.</summary>
    private static void UpperSleeve(Ink ink, Outfit outfit, float shade)
    {
        // The first match wins: plate, then fur, then the sleeve's shape. Long, wide or missing
        // sleeves without plate or fur add nothing. Sizes are for a girth of 1, as Arm has already
        // scaled the drawing.
        var cap = Form.Blob(30, -42, 30, -42, -12, -40, -38, 0, -12, 40, 30, 42, 30, 42, 38, 0);
        if (outfit.Plate is { } plate)
        {
            ink.Paint(Tube(20, 52, 38, 35), plate.Darker(shade + 0.15f), Part);
            ink.Paint(cap, plate.Darker(shade), Large);
            ink.Stroke(Form.Line(25, -38, 32, 0, 25, 38), 7, Palette.Brass, 1, 1);
            ink.Rivet(2, 0, 7, Palette.Brass);
        }
        else if (outfit.Fur is { } fur)
            ink.Paint(cap.Tufts(4, 22, 10, 0.6f), fur.Darker(shade), Part);
        else if (outfit.Sleeves == Sleeves.Puffed)
        {
            ink.Paint(Form.Oval(14, 0, 48, 42), outfit.Sleeve.Darker(shade), Large);
            foreach (float y in new[] { -22f, 0, 22 })
                ink.Stroke(Form.Line(-20, y * 0.6f, 14, y * 1.1f, 50, y * 0.7f), 11, outfit.Trousers.Darker(shade).Base);
        }
        else if (outfit.Sleeves == Sleeves.Rolled)
        {
            ink.Paint(Form.Blob(58, -35, 58, -35, -8, -34, -33, 0, -8, 34, 58, 35, 58, 35), outfit.Sleeve.Darker(shade), Large);
            ink.Paint(Form.Box(50, -38, 72, 38, 10), outfit.Sleeve.Lighter(0.3f).Darker(shade), Part);
        }
    }

    /// <summary>The palm lies behind what it holds, and the fingers close over it. An empty hand is open or a fist.</summary>
    private static void Hand(Ink ink, Limb arm, float girth, Tone tone, Action<Ink>? held, float heldAngle, bool open, bool mirrored = true)
    {
        var (x, y) = (arm.End.X, arm.End.Y);
        float size = 0.4f + 0.6f * girth;
        if (held == null && open)
        {
            ink.Hand(x, y, 31 * size, tone, arm.LowerAngle - 180);
            return;
        }
        float angle = held == null ? arm.LowerAngle - 180 : heldAngle;
        // The palm is mirrored when the forearm points along the held thing's positive x axis, so
        // that the fingers curl on the side away from the wrist. An empty fist is turned by
        // exactly 180 degrees, has a cosine of -1 and is not mirrored.
        float wristSide = MathF.Cos(float.DegreesToRadians(arm.LowerAngle - angle)) > 0 ? -size : size;
        using (ink.Posed(x, y, angle, wristSide, size))
            ink.Paint(Form.Blob(-14, -26, 14, -29, 33, -14, 34, 12, 16, 28, -14, 26), tone, Part);
        if (held != null) // weapons are drawn with their edge to the right, and the foe is on the left
            using (ink.Posed(x, y, angle, mirrored ? -1 : 1, 1))
                held(ink);
        using var _ = ink.Posed(x, y, angle, wristSide, size);
        // The lowest finger goes first, and the ones above overlap it by 2 units: each is 18 high
        // but only 16 from the next.
        for (int finger = 2; finger >= 0; finger--)
            ink.Paint(Form.Box(-27 + finger * 2, -20 + finger * 16, 14 - finger * 2, -2 + finger * 16, 9), tone, Small);
        ink.Paint(Form.Blob(30, -14, 22, -32, 0, -35, -13, -26, -4, -17, 12, -14), tone, Small);
    }
}
