/*
 * Dresses a hero's body in layers, choosing the garments by class and taking most tones from the
 * Outfit. Behind paints what hangs at the back, Torso the chest, Belt the waist and Collar the
 * neck, all in the body's own space, where up is negative. Skirt differs: it follows the legs, so
 * it takes the waist through body.Tailor into the space of the figure and builds its outline
 * there. Within a method later strokes cover earlier ones, and a class without a case gets
 * nothing, except in Torso, which has a default.
 */
namespace VantorGames.Art.Heroes;

/// <summary>Clothes of the body: 0, 0 is the waist, shoulders are at -150, x = 80 to both sides.</summary>
internal static partial class HeroFigure
{
    /// <summary>
    /// The lower corners at x = -66 and 72 are also where Skirt begins, so the two have to be
    /// changed together.
    /// </summary>
    private static readonly Form Trunk = Form.Blob(-66, 12, -66, 12, -62, -50, -84, -120, -70, -166, 0, -184, 76, -166, 92, -118,
        70, -50, 72, 12, 72, 12);

    /// <summary>
    /// Mage, Berserker and Druid have no case and carry nothing on their backs.
    /// </summary>
    private static void Behind(Ink ink, HeroLook look, Outfit outfit)
    {
        switch (look.Class)
        {
            case HeroClass.Warrior: // a cape in the colours of the tunic
                ink.Paint(Form.Blob(-40, -160, 80, -160, 130, -40, 176, 130, 176, 130, 120, 110, 70, 140, 20, 112, -20, 60), Palette.Wine,
                    new(5.5f, 18, 4, 0.4f));
                break;
            case HeroClass.Scout:
                // Four arrows fan out, each moved by 14 and turned 5 degrees further than the
                // last. The quiver is painted after them to hide the lower ends of the shafts.
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(74 + i * 14, -150, 16 + i * 5))
                    {
                        ink.Paint(Form.Box(-3, -70, 3, 30), Palette.Pine, new(3.6f, 3, 0, 0));
                        ink.Paint(Form.Blob(0, -96, 0, -96, 13, -84, 12, -54, 0, -44, -12, -54, -13, -84),
                            i % 2 == 0 ? Palette.Brick : Palette.Linen, new(4, 6, 2, 0));
                    }
                using (ink.Posed(70, -90, 22))
                    ink.Paint(Form.Box(-26, -60, 34, 90, 12), Palette.Walnut, new(5.5f, 14, 4, 0.4f));
                break;
            case HeroClass.Assassin:
                ink.Paint(Form.Blob(30, -160, 30, -160, 130, -170, 210, -130, 240, -150, 240, -150, 226, -90, 150, -96, 60, -120), Palette.Wine,
                    new(5.5f, 12, 4, 0.3f));
                // The factor s turns both the place and the tilt, so the grips mirror each other.
                // The guard follows the wrapping and covers its lower end.
                foreach (int s in Sides)
                    using (ink.Posed(s * 70, -150, s * 38))
                    {
                        ink.Wrapping(-92, -20, 10, Palette.Wine, 14, 3.4f);
                        ink.Paint(Form.Box(-26, -26, 26, -12, 5), Palette.Silver, new(4.4f, 6, 2, 0));
                    }
                break;
            case HeroClass.DemonHunter: // the tails of a long coat
                ink.Paint(Form.Blob(-50, -40, -50, -40, 90, -40, 90, -40, 128, 90, 140, 170, 140, 170, 80, 150, 30, 172, -30, 150, -90, 168, -90, 168,
                    -80, 80), Palette.Wine, new(5.5f, 18, 4, 0.4f));
                break;
            case HeroClass.Bard:
                // Neck, head and body of the instrument share one tilt. The neck reaches down to
                // -40 and the body begins at -60, so painting the body last hides the joint.
                using (ink.Posed(90, -60, 26))
                {
                    ink.Paint(Form.Box(-11, -210, 11, -40), Palette.Walnut, new(4.8f, 8, 3, 0));
                    ink.Paint(Form.Blob(-15, -206, 15, -206, 15, -206, 24, -258, -8, -264), Palette.Oak, new(4.8f, 8, 3, 0));
                    ink.Paint(Form.Blob(0, -60, 56, -20, 62, 50, 0, 84, -62, 50, -56, -20), Palette.Oak, new(5.5f, 18, 5, 0.3f));
                }
                break;
            case HeroClass.BattleMage:
                ink.Paint(Form.Blob(-40, -160, 80, -160, 120, -40, 150, 140, 150, 140, 60, 120, 0, 60), Palette.Royal, new(5.5f, 18, 4, 0.4f));
                break;
        }
    }

    private static void Torso(Ink ink, HeroLook look, Outfit outfit, Tone skin)
    {
        // The breastplate has the tone of the cuffs, so armour on the chest and at the wrists
        // matches.
        Tone plate = outfit.Cuff;
        switch (look.Class)
        {
            case HeroClass.Warrior or HeroClass.BattleMage:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                ink.Metal(Form.Blob(-60, -10, -60, -10, -74, -100, -56, -152, 0, -136, 62, -152, 82, -100, 64, -10, 64, -10, 0, 6), plate,
                    new(5.5f, 22, 6, 0.4f));
                ink.Stroke(Form.Line(0, -134, -6, -70, 0, 0), 5);
                ink.Stroke(Form.Line(-58, -76, -26, -60, 0, -66, 30, -58, 66, -78), 5);
                // The number handed to Rune is 6 on the left and 74 on the right, so the two runes
                // are not asked for with the same one.
                if (look.Class == HeroClass.BattleMage)
                    foreach (float x in new[] { -34f, 34f })
                        ink.Rune(x, -106, 30, (int)x + 40, Palette.Mix(Palette.Arcane, Palette.Cream, 0.5f), Palette.Arcane);
                break;
            // This case has to stand before the plain Berserker, which would otherwise take the
            // women too; the compiler rejects the reverse order.
            case HeroClass.Berserker when look.Female: // a buttoned jerkin
                ink.Paint(Trunk, skin, new(6, 28, 6, 0));
                ink.Paint(Form.Blob(-82, -132, -82, -132, -40, -134, -6, -116, 40, -134, 90, -130, 90, -130, 70, -50, 72, 12, 72, 12, -66, 12,
                    -66, 12, -68, -60), Palette.Leather, Large);
                for (int i = 0; i < 3; i++)
                    ink.Rivet(-8, -96 + i * 28, 6, Palette.Bone);
                break;
            case HeroClass.Berserker:
                ink.Paint(Trunk, skin, new(6, 28, 6, 0.5f));
                ink.Stroke(Form.Line(-60, -100, -30, -84, 0, -94, 36, -82, 70, -102), 6, Palette.Fade(skin.Dark, 0.95f));
                ink.Stroke(Form.Line(0, -130, -4, -60, 0, -12), 5, Palette.Fade(skin.Dark, 0.8f));
                for (int i = 0; i < 2; i++)
                    ink.Stroke(Form.Line(-34, -58 + i * 24, 0, -54 + i * 24, 38, -60 + i * 24), 4.4f, Palette.Fade(skin.Dark, 0.7f));
                ink.Stroke(Form.Line(34, -150, 56, -110, 36, -76, 62, -46), 8, Palette.Fade(Palette.Royal, 0.75f), 0.8f, 0.2f);
                break;
            case HeroClass.Bard:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                for (int i = -2; i <= 2; i++)
                    ink.Paint(Form.Blob(i * 26, -130, i * 28 + 9, -80, i * 26, -12, i * 28 - 9, -80), Palette.Ochre, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.DemonHunter:
                ink.Paint(Trunk, Palette.Hex(0x7A6A54), new(6, 24, 5, 0.4f));
                // The fronts of the coat go over the lighter trunk and leave a strip of it open in
                // the middle, where the garlic hangs.
                foreach (int s in Sides)
                    ink.Paint(Form.Blob(s * 92, -140, s * 92, -140, s * 30, -150, s * 22, -60, s * 40, 14, s * 40, 14, s * 76, 14, s * 76, 14),
                        outfit.Cloth, new(5.5f, 14, 4, 0.3f));
                // The string runs aslant, from -48, -136 near one shoulder to 48, -56 near the
                // waist on the other side.
                for (int i = -2; i <= 2; i++)
                    using (ink.Posed(i * 24, -96 + i * 20, 40))
                        ink.Paint(Form.Blob(0, -18, 0, -18, 13, 2, 8, 14, -8, 14, -13, 2), Palette.Linen, new(3.8f, 5, 2, 0)); // garlic
                break;
            default:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                // The remainder is taken before the product, so the folds start at -110 and -96 in
                // turn. AddStroke is given no colour; the folds get theirs together in
                // FlushStrokes.
                for (int i = 0; i < 4; i++)
                    ink.AddStroke(Form.Line(-46 + i * 30, -110 + i % 2 * 14, -42 + i * 28, -60, -46 + i * 30, -8), 5, 0.2f, 0.7f);
                ink.FlushStrokes(Palette.Fade(outfit.Cloth.Dark, 0.7f));
                break;
        }
        // The strap is painted after the switch because it has to lie over the tunic, which both
        // classes get from the default. It starts at the shoulder where the Scout's quiver hangs.
        if (look.Class is HeroClass.Scout or HeroClass.Assassin)
            ink.Paint(Form.Ribbon(Form.Line(70, -156, 10, -80, -62, -20), _ => 11), look.Class == HeroClass.Scout ? Palette.Walnut : Palette.Soot,
                new(4.8f, 7, 3, 0));
    }

    /// <summary>What hangs from the belt. Its hem is spread by the legs, so it is drawn in the space of the whole figure.</summary>
    private static void Skirt(Ink ink, HeroLook look, Outfit outfit, Skeleton body)
    {
        bool robe = outfit.Sleeves == Sleeves.Wide;
        // Here front means the leg whose joint is further left, be it the near or the far one.
        // Sorting them keeps the outline from crossing itself when the legs change places in a
        // stride.
        var (front, back) = body.FarLeg.Joint.X < body.NearLeg.Joint.X ? (body.FarLeg, body.NearLeg) : (body.NearLeg, body.FarLeg);
        SKPoint a = body.Tailor(new(-66, 0)), b = body.Tailor(new(72, 0));
        SKPoint knee = Beside(front, robe ? 1 : outfit.Hem / 2, -1), seat = Beside(back, robe ? 0.5f : outfit.Hem / 2, 1);
        // Even with a Hem of 0 the corners lie at 0.3 of the thigh, which gives the seat of the
        // trousers its size.
        SKPoint left = Beside(front, MathF.Max(0.3f, outfit.Hem), -1), right = Beside(back, MathF.Max(0.3f, outfit.Hem), 1);
        // A robe reaches down to the ends of the legs instead. Its corners stay at least 44 and 50
        // outside the outermost ends, and also outside the points at the knee, so a wide step
        // cannot push a leg through the cloth at the side.
        if (robe)
        {
            left = new(MathF.Min(knee.X - 8, MathF.Min(front.End.X, back.End.X) - 44), front.End.Y + 4);
            right = new(MathF.Max(seat.X + 16, MathF.Max(front.End.X, back.End.X) + 50), back.End.Y + 12);
        }
        // Lies 16 below the lower corner, so the hem always bows downwards: corners at 100 and 90
        // give 116.
        var middle = new SKPoint((left.X + right.X) / 2, MathF.Max(left.Y, right.Y) + 16);
        var skirt = Form.Blob(a.X, a.Y, a.X, a.Y, b.X, b.Y, b.X, b.Y, seat.X, seat.Y, right.X, right.Y, right.X, right.Y, middle.X, middle.Y,
            left.X, left.Y, left.X, left.Y, knee.X, knee.Y);
        if (outfit.Hem == 0) // only the seat of the trousers
        {
            ink.Paint(skirt, outfit.Trousers, Part);
            return;
        }
        // With fur, tufts are allowed just where the outline is more than 40 below the hips, so
        // the waist stays smooth under the belt.
        ink.Paint(outfit.Fur == null ? skirt : skirt.Tufts(3, 26, 12, 0, 0.8f, p => p.Y > body.Hips.Y + 40), outfit.Cloth, new(6, 20, 5, 0.4f));
        // Each fold joins the same share of the waist and of the hem, so the folds spread as the
        // skirt does.
        foreach (float t in new[] { 0.2f, 0.48f, 0.76f })
            ink.AddStroke(Form.Line(float.Lerp(a.X, b.X, t), a.Y + 20, float.Lerp(left.X, right.X, t), float.Lerp(left.Y, right.Y, t)), 8, 0.1f,
                0.8f);
        ink.FlushStrokes(Palette.Fade(outfit.Cloth.Dark, 0.8f));
        // The trim runs 7 to 10 units inside the hem. Fur has its own edge and people with a Garb
        // go without.
        if (outfit.Fur == null && look.Garb == null)
            ink.Stroke(Form.Line(left.X + 7, left.Y - 8, middle.X, middle.Y - 10, right.X - 7, right.Y - 8), robe ? 13 : 9,
                outfit.Plate == null ? outfit.Cuff.Base : Palette.Ochre, 1, 1);

        // A point just outside a thigh, by the share of its length.
        SKPoint Beside(Limb leg, float share, int side)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(leg.UpperAngle));
            // Clearance from the middle of the thigh, signed by side. At an angle of 90 degrees
            // and a girth of 1 it moves the point 47 sideways, or 39 for trousers, and not up or
            // down.
            float clear = (outfit.Hem == 0 ? 39 : 47) * body.Girth * side;
            // Lerp does not stop at 1, so a Hem above 1 goes on in the line of the thigh beyond
            // its joint.
            float x = float.Lerp(leg.Root.X, leg.Joint.X, share) + sin * clear, y = float.Lerp(leg.Root.Y, leg.Joint.Y, share) - cos * clear * 0.5f;
            // However close the legs are, the point stays outside the waist, and further so the
            // lower it lies; otherwise the skirt would narrow towards the hem.
            return new(side < 0 ? MathF.Min(x, a.X - 10 * share) : MathF.Max(x, b.X + 24 * share), y + 6);
        }
    }

    private static void Belt(Ink ink, HeroLook look)
    {
        bool sash = look.Class == HeroClass.Mage;
        ink.Paint(Form.Ribbon(Form.Line(-70, -4, 0, 6, 76, -4), _ => 13), sash ? Palette.Gold : Palette.Walnut, Part);
        // A sash has neither buckle nor purse, so the mage is finished here.
        if (sash)
            return;
        ink.Paint(Form.Box(-34, -13, 4, 23, 7), Palette.Brass, Part);
        ink.Fill(Form.Box(-23, -3, -7, 13, 3), Palette.Bog);
        ink.Paint(Form.Blob(40, 8, 40, 8, 66, 4, 66, 4, 76, 36, 56, 50, 36, 40), Palette.Leather, Small); // a purse
    }

    /// <summary>What lies round the neck, below the chin.</summary>
    private static void Collar(Ink ink, HeroLook look, Outfit outfit)
    {
        // Warrior and BattleMage have no case; their breastplates reach up to the neck.
        switch (look.Class)
        {
            case HeroClass.Mage:
                ink.Paint(Form.Blob(-74, -160, -74, -160, 0, -128, 80, -164, 80, -164, 86, -136, 86, -136, 0, -94, -80, -132, -80, -132),
                    Palette.Gold, new(5.2f, 9, 4, 0));
                ink.Gem(-2, -112, 17, Palette.Arcane, 1.15f);
                break;
            case HeroClass.Scout or HeroClass.Assassin:
                Tone scarf = look.Class == HeroClass.Scout ? Palette.Moss : Palette.Wine;
                ink.Paint(Form.Blob(-88, -156, -60, -184, 0, -190, 70, -186, 96, -158, 60, -128, 0, -116, -60, -126), scarf, new(5.5f, 14, 4, 0.3f));
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(-70, -156 + i * 10, 0, -134 + i * 7, 78, -158 + i * 10), 4.4f, Palette.Fade(scarf.Dark, 0.9f));
                break;
            case HeroClass.Berserker:
                // The teeth hang on a curve: the middle one at -128, the outer ones at -128 - 27 =
                // -155. The tilt grows with the distance, so their points spread outwards.
                for (int i = -3; i <= 3; i++)
                    using (ink.Posed(i * 19, -128 - i * i * 3, -i * 8))
                        ink.Paint(Form.Blob(-7, -6, 7, -6, 6, 12, 0, 27, 0, 27, -6, 12), Palette.Bone, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.Druid:
                // The second row lies 24 higher and half a step to the side, and overlaps the
                // first like shingles. The 9 in the choice of colour keeps the index from going
                // negative: i = -5 in row 0 gives 4 % 4 = 0.
                for (int row = 0; row < 2; row++)
                    for (int i = -5; i <= 5; i++)
                        using (ink.Posed(i * 18 + row * 9, -136 - i * i * 1.6f - row * 24, -i * 7))
                            ink.Paint(Form.Blob(0, -20, 0, -20, 15, -2, 0, 30, 0, 30, -15, -2),
                                new[] { Palette.Leaf, Palette.Moss, Palette.Fir, Palette.Ochre }[(i + 9 + row) % 4], new(4, 6, 3, 0));
                break;
            case HeroClass.Bard:
                // Thirteen pleats make the ruff. The square of i lifts the outermost by 32.4, to
                // about -182, so that it rises at the sides of the neck.
                for (int i = -6; i <= 6; i++)
                    using (ink.Posed(i * 14, -150 - i * i * 0.9f, -i * 8))
                        ink.Paint(Form.Blob(-7, -20, 7, -20, 13, 6, 8, 18, -8, 18, -13, 6), Palette.Linen, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.DemonHunter:
                // The two wings of the upright collar start 20 from the middle on either side,
                // which leaves the throat open.
                foreach (int s in Sides)
                    ink.Paint(Form.Blob(s * 20, -130, s * 20, -130, s * 50, -210, s * 94, -206, s * 94, -206, s * 88, -140),
                        Palette.Wine, new(5.2f, 10, 4, 0));
                break;
        }
    }
}
