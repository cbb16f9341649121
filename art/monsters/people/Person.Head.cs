/*
 * Paints the head of a Person in its own coordinates, which Paint has already moved, tilted and
 * scaled. Head lays down the hair that belongs behind, picks one painter by Visage, then adds
 * moustache and glasses, and the hat last. Face, Animal, Wrapped, Helm and Tin build whole heads;
 * Eyes, Embers and Nose are parts that they or Head call on. Order is what gives depth, so moving
 * a call changes what is covered. The beast supplies the mood, the hat and the choice among
 * colours.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Heads look to the left, and are about 150 units wide round 0, 0.</summary>
internal sealed partial record Person
{
    private static readonly Finish Cheek = new(6, 18, 5, 0);
    /// <summary>
    /// The darkness inside a hood, behind a helmet's slit and in the empty collar of Nobody.
    /// </summary>
    private static readonly SKColor Hollow = Hex(0x201828);

    /// <summary>
    /// The shape of a face, also used by Wrapped as the clip for its bandages, so both follow a
    /// change here.
    /// </summary>
    private static Form Round => Form.Blob(-70, 6, -68, -44, -34, -76, 22, -78, 66, -48, 74, 6, 56, 54, 6, 78, -42, 70, -66, 42);

    private void Head(Ink ink, Beast b, Tone skin)
    {
        // Has is true if either trait is set, so being old or ghostly is enough for pale hair. A
        // HairColor that was given goes before both.
        Tone hair = HairColor ?? (Has(Traits.Old | Traits.Ghostly) ? Hex(0xE0DCD8) : b.Other(Hex(0x5A3A2A), Rust, Hex(0x3E3644), Ochre));
        if (Has(Traits.Mane))
            ink.Paint(Form.Blob(-76, -30, -30, -90, 50, -82, 94, -10, 116, 92, 70, 96, 30, 40, -50, 20, -88, 56).Tufts(2, 34, 12, 0, 0.8f), hair,
                Cheek);
        // A hat would sit where the bun is, so the bun is left out under one.
        if (Has(Traits.Bun) && b.Hat is null)
            ink.Paint(Form.Oval(34, -96, 38, 32).Tufts(1, 22, 5, round: true), hair, Part);
        // The condition lets spikes grow only above -14, which keeps them off the jaw.
        if (Has(Traits.Spikes))
            ink.Paint(Form.Oval(14, -40, 80, 56).Tufts(4, 44, 50, 0.3f, -0.6f, p => p.Y < -14), hair, Cheek);
        // The kinds without a case, namely Man, Lady, Zombie, Demon and Goblin, go to Face.
        switch (Visage)
        {
            case Visage.Skull:
                Undead.Skull(ink, b, -2, 6, 0.92f, b.Pick(Ember, Arcane, Fel));
                break;
            case Visage.Mummy:
                Wrapped(ink, b, skin);
                break;
            case Visage.Helm:
                Helm(ink, b, skin);
                break;
            case Visage.Tin:
                Tin(ink, b, skin);
                break;
            case Visage.Hood:
                ink.Paint(Form.Blob(50, -118, 50, -118, 78, -40, 88, 50, 10, 88, -78, 60, -76, -30, -30, -88), Cloth.Lighter(0.15f), Cheek);
                ink.Paint(Form.Blob(-20, -52, 36, -20, 42, 44, -14, 66, -62, 40, -58, -16), Hollow, Part);
                Embers(ink, b, 4);
                break;
            case Visage.Nobody:
                // Only the inside of the collar is painted, with two glowing eyes floating above
                // it; Paint leaves out the neck as well.
                ink.Paint(Form.Oval(8, 68, 40, 13), Hollow, Part);
                Embers(ink, b, -10);
                break;
            case Visage.Eyeball:
                ink.Paint(Form.Oval(0, 0, 80, 80), skin, Cheek);
                b.Eye(ink, -10, 0, 58, skin, b.Pick(Teal, Ochre, Brick), 1);
                break;
            // This rests on the order of the enum: a kind listed from Bat on counts as an animal.
            // Nobody stands after them too, so it needs its case above this one.
            case >= Visage.Bat:
                Animal(ink, b, skin);
                break;
            default:
                Face(ink, b, skin, hair);
                break;
        }
        // Runs after whichever painter was chosen, so a skull or a cat can wear glasses too.
        Whiskers(ink, hair);
        // Hats are painted round their own 0, 0; this puts that point on the crown. The pose lasts
        // to the end of the method, so anything added below would move with the hat.
        using var _ = ink.Posed(2, -54, 4, 0.86f);
        b.Hat?.Invoke(ink);
    }

    private void Face(Ink ink, Beast b, Tone skin, Tone hair)
    {
        bool isLady = Visage == Visage.Lady, isPointed = Visage is Visage.Demon or Visage.Goblin;
        // The far ear goes before the face, which covers its root, and is darker for being in the
        // shade.
        if (isPointed)
            ink.Paint(Form.Blob(-56, -22, -112, -44, -112, -44, -90, 4, -58, 22), skin.Darker(0.25f), Part);
        ink.Paint(Round, skin, Cheek);
        if (Visage == Visage.Demon)
            foreach (int side in Sides)
                ink.Horn(Form.Line(side * 44, -54, side * 76, -78, side * 72, -120), 16, Bone, 2);
        // Any one of the three hair traits brings the full fringe, as does being a Lady. Others
        // get a tuft at the temple, except Demon and Goblin, who stay bald.
        if (isLady || Has(Traits.Mane | Traits.Bun | Traits.Spikes))
            ink.Paint(Form.Blob(-74, -22, -74, -22, -62, -68, 0, -90, 64, -64, 82, 14, 82, 14, 52, -20, 30, -46, -14, -56, -14, -56, -46, -44), hair,
                Part);
        else if (!isPointed)
            ink.Paint(Form.Oval(62, -26, 20, 28).Tufts(1, 16, 9, 0.5f), hair, Trim);
        // The near ear comes after the hair so that it lies on top.
        ink.Paint(isPointed ? Form.Blob(58, -16, 128, -48, 128, -48, 104, 8, 62, 28) : Form.Oval(72, 12, 15, 20), skin, Part);
        ink.Fill(Form.Oval(36, 26, 19, 13), Fade(Visage == Visage.Zombie ? Plum : Brick, 0.3f));
        // The mask has no holes; the eyes are painted over it afterwards.
        if (Has(Traits.Masked))
            ink.Paint(Form.Blob(-78, -34, -78, -34, -12, -30, 70, -40, 70, -40, 52, 10, -12, 4, -64, 10), Cloth.Darker(0.8f), Trim);
        Eyes(ink, b, skin, -12);
        Features.Brows(ink, b, -12, -12, 20, isLady ? InkSoft : hair.Dark);
        // It must come before the mouth, which would otherwise vanish under it. Tufts grow only
        // below 44, so the upper edge stays smooth.
        if (Has(Traits.Beard))
            ink.Paint(Form.Blob(-66, 24, -20, 34, 40, 28, 66, 10, 62, 74, 6, 132, -24, 150, -24, 150, -62, 90)
                .Tufts(2, 26, 9, 0, 0.9f, p => p.Y > 44),
                hair, Part);
        var mouth = Form.Blob(-46, 40, -46, 40, -10, 42, 32, 34, 32, 34, 16, 62, -26, 64);
        // Closed lips are for a calm Lady only; in another mood she gets the same mouth as the
        // rest, since that one shows the mood.
        if (isLady && b.Mood == Mood.Calm)
        {
            ink.Paint(Form.Blob(-42, 46, -42, 46, -24, 37, -15, 41, -4, 36, 18, 42, 18, 42, -12, 60), Brick, Trim);
            ink.Stroke(Form.Line(-46, 46, -14, 49, 24, 40), 4);
        }
        else
            b.Mouth(ink, mouth, 4, 2, 9);
        if (isLady)
            ink.Rivet(74, 38, 8, Gold);
        Nose(ink, b, skin, isLady && !Has(Traits.Old));
        // A scar and three stitches. The stitches move 2 to the left for every 11 down, about the
        // slant of the scar, which goes 8 left over 40. An old Zombie gets these and no wrinkles.
        if (Visage == Visage.Zombie)
        {
            ink.Stroke(Form.Line(52, 14, 44, 54), 4);
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(40 - i * 2, 22 + i * 11, 60 - i * 2, 24 + i * 11), 4);
        }
        else if (Has(Traits.Old))
            ink.Strands(Form.Line(8, 14, 24, 17, 38, 10), Form.Line(26, 26, 40, 36, 40, 52), 2, 4, skin.Dark);
    }

    /// <summary>
    /// The first match wins: a red nose beats a small one, and both beat the build. The hooked nose
    /// is for Lanky and Goblin, and for the old if their Variant is even, as &amp;&amp; binds
    /// before ||. Its tip at -92 sticks out past the face, which ends near -70.
    /// </summary>
    private void Nose(Ink ink, Beast b, Tone skin, bool isSmall)
    {
        if (Has(Traits.RedNose))
            ink.Paint(Form.Oval(-24, 16, 22, 21), Brick, Part);
        else if (isSmall)
            ink.Paint(Form.Blob(-14, 0, -8, 20, -24, 28, -42, 20, -26, 8), skin.Toward(Brick, 0.12f), Trim);
        else
            ink.Paint(Physique == Physique.Lanky || Visage == Visage.Goblin || Has(Traits.Old) && b.Variant % 2 == 0
                ? Form.Blob(-14, -8, -2, 22, -34, 28, -92, 38, -92, 38, -58, 4)
                : Form.Blob(-16, -6, 2, 20, -22, 36, -54, 30, -54, 8), skin.Toward(Brick, 0.22f), Part);
    }

    /// <summary>
    /// The left eye is smaller, 17 against 21, because it is on the far side of a head turned left.
    /// The iris is picked once so that both match.
    /// </summary>
    private static void Eyes(Ink ink, Beast b, Tone skin, float y)
    {
        var iris = b.Pick(Teal, Rust, Moss, Denim);
        b.Eye(ink, -39, y, 17, skin, iris, -1);
        b.Eye(ink, 15, y, 21, skin, iris, 1);
    }

    private void Whiskers(Ink ink, Tone hair)
    {
        // One half is drawn and its x multiplied by the side; the move then puts it under the
        // nose, left of the middle.
        if (Has(Traits.Moustache))
            foreach (int side in Sides)
                ink.Paint(Form.Blob(0, -6, side * 30, -6, side * 54, 0, side * 70, -20, side * 70, -20, side * 62, 14, side * 24, 18, 0, 6)
                    .Move(-20, 36), hair, Trim);
        if (!Has(Traits.Glasses))
            return;
        // The lenses sit round the places used by Eyes, with the far one smaller. The arm below
        // starts at 44, the right edge of the near lens (16 + 28).
        foreach (var (x, r) in new[] { (-41f, 24f), (16f, 28f) })
            ink.Hoop(Form.Oval(x, -10, r, r), 9, 4.5f, Gold);
        ink.Stroke(Form.Line(44, -14, 72, -6), 5, null, 1, 1);
    }

    /// <summary>
    /// The inner corners lie 10 lower than the outer ones, which gives a scowl. When hurt, the
    /// opening shrinks from 12 to 3, and with it the height from 20.4 to 5.1.
    /// </summary>
    private static void Embers(Ink ink, Beast b, float y)
    {
        float open = b.Mood == Mood.Hurt ? 3 : 12;
        foreach (var (x, side) in new[] { (-34f, -1), (12f, 1) })
            ink.Fill(Form.Blob(x - 15, y + side * 5, x, y - open * 0.7f, x + 15, y - side * 5, x, y + open), b.Pick(Arcane, Ember, Fel));
    }

    private static void Wrapped(Ink ink, Beast b, Tone linen)
    {
        // The loose end comes first, so that the head covers where it starts.
        ink.Paint(Form.Ribbon(Form.Line(60, -20, 100, 0, 92, 40, 116, 70), t => 10 - 3 * t), linen, Trim);
        ink.Paint(Round, linen, Cheek);
        using (ink.Within(Round))
        {
            // Odd strokes have their left end 14 lower and their right end 14 higher, so they
            // slant against the even ones: the first goes from -70 to -62, the second from -36 to
            // -56.
            for (int i = 0; i < 8; i++)
                ink.AddStroke(Form.Line(-80, -70 + i * 20 + i % 2 * 14, 0, -58 + i * 20, 80, -62 + i * 20 - i % 2 * 14), 4.6f, 1, 1);
            ink.FlushStrokes(linen.Dark);
            // Must follow the flush, or the bandages would run across the gap for the eyes.
            ink.Fill(Form.Blob(-62, -22, -20, -28, 40, -32, 44, 2, -10, 6, -60, 4), linen.Darker(0.9f).Base);
        }
        Eyes(ink, b, linen, -12);
        b.Mouth(ink, Form.Blob(-44, 38, -44, 38, -10, 38, 30, 34, 30, 34, 12, 58, -26, 58), 3, 1, 9);
    }

    private static void Helm(Ink ink, Beast b, Tone steel)
    {
        // The plume stands in for a hat, and goes before the helmet, which hides its foot.
        if (b.Hat is null)
            ink.Paint(Form.Blob(0, -70, 10, -120, 70, -126, 116, -70, 116, -70, 60, -80).Tufts(1, 22, 9, 0.6f), b.Other(Brick, Ochre, Teal), Part);
        ink.Metal(Form.Blob(-68, 70, -68, 70, -72, -30, -40, -74, 30, -78, 70, -36, 74, 70, 74, 70, 0, 84), steel, Cheek);
        ink.Paint(Form.Poly(-72, -28, 50, -30, 50, 6, -72, 8), Hollow, Trim);
        Embers(ink, b, -11);
        // The visor follows the embers, so its upper edge can cut off the lower part of the glow.
        ink.Metal(Form.Poly(-74, 6, 62, 2, 50, 56, -30, 72, -100, 34), steel.Lighter(0.25f), Part);
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(-62 + i * 19, 22, -60 + i * 19, 48), 6, null, 0.8f, 0.8f);
        ink.Rivet(58, 2, 10, Brass);
    }

    private static void Tin(Ink ink, Beast b, Tone tin)
    {
        ink.Metal(Form.Box(60, -22, 90, 26, 8), Iron, Trim);
        ink.Metal(Form.Box(-72, -66, 70, 70, 26), tin, Cheek);
        Eyes(ink, b, tin, -14);
        ink.Metal(Form.Poly(-14, 4, -14, 24, -64, 18), Brass, Trim);
        ink.Paint(Form.Box(-50, 32, 34, 56, 6), Bone, Trim);
        // Five bars, 14 apart, divide the 84 units of the mouth into six equal teeth. They don't
        // change with the mood.
        for (int i = 1; i < 6; i++)
            ink.Stroke(Form.Line(-50 + i * 14, 32, -50 + i * 14, 56), 4, null, 1, 1);
        foreach (float y in new[] { -44f, 4, 48 })
            ink.Rivet(54, y, 5, Brass);
    }

    private void Animal(Ink ink, Beast b, Tone fur)
    {
        // The ears come before the head, which covers their roots. They are drawn for the right
        // and mirrored for the left, where they are also darker. Of the animals only Badger falls
        // through to the last shape.
        foreach (int side in Sides)
        {
            var ear = Visage switch
            {
                Visage.Bat => Form.Blob(16, -60, 60, -120, 96, -140, 96, -140, 96, -70, 66, -20),
                Visage.Cat or Visage.Owl => Form.Blob(18, -68, 74, -112, 74, -112, 72, -30),
                Visage.Pig => Form.Blob(26, -70, 70, -90, 106, -50, 106, -50, 62, -34),
                Visage.Mouse => Form.Oval(68, -72, 42, 42),
                Visage.Ape => Form.Oval(78, -4, 22, 26),
                _ => Form.Oval(56, -64, 22, 22)
            };
            ear = side < 0 ? ear.Mirror(2) : ear;
            ink.Paint(ear, fur.Darker(side < 0 ? 0.25f : 0), Part);
            // The inside is the same ear at 52%, shrunk towards its own middle so that it stays
            // within the edge.
            ink.Fill(ear.Scale(0.52f, 0.52f, ear.Bounds.MidX, ear.Bounds.MidY), Mix(fur.Dark, Rose, 0.5f));
        }
        var head = Form.Oval(0, 0, 80, 72, 0.08f);
        // Fur grows on the lower half only, and a Pig has none.
        ink.Paint(Visage == Visage.Pig ? head : head.Tufts(2, 24, 10, 0, 0.4f, p => p.Y > 0), Visage == Visage.Badger ? Linen : fur, Cheek);
        Tone pale = fur.Lighter(1.3f);
        if (Visage == Visage.Badger)
            foreach (float x in new[] { -40f, 20 })
                ink.Fill(Form.Blob(x + 4, -70, x + 26, -40, x + 22, 14, x * 0.6f - 12, 30, x - 24, -10), Soot);
        else if (Visage is Visage.Owl or Visage.Ape)
            ink.Merge(pale, Trim, Form.Oval(-40, -12, 31, 36), Form.Oval(18, -12, 37, 38));
        Eyes(ink, b, fur, -14);
        Features.Brows(ink, b, -12, -14, 20, fur.Dark);
        // The beak takes the place of muzzle, mouth and nose, so an Owl shows its mood with eyes
        // and brows alone.
        if (Visage == Visage.Owl)
        {
            ink.Paint(Form.Blob(-32, 8, -14, 0, 2, 10, -18, 58, -18, 58), Ochre, Part);
            return;
        }
        ink.Paint(Form.Oval(-18, 38, 54, 33), Visage == Visage.Pig ? fur : pale, Trim);
        b.Mouth(ink, Form.Blob(-54, 38, -54, 38, -18, 42, 26, 34, 26, 34, 8, 62, -34, 62), 4, 2, 11);
        if (Visage is Visage.Pig or Visage.Bat or Visage.Ape)
        {
            // The nostrils are set by the size of the snout: for a Pig they are 30 * 0.38 = 11.4
            // to either side of -26. The return keeps whiskers off these three.
            float size = Visage == Visage.Pig ? 30 : 20;
            ink.Paint(Form.Oval(-26, 18, size, size * 0.7f), fur.Toward(Rose, 0.6f), Part);
            foreach (int side in Sides)
                ink.Fill(Form.Oval(-26 + side * size * 0.38f, 18, size * 0.17f, size * 0.28f), Palette.Ink);
            return;
        }
        // Only Cat, Badger and Mouse get this far.
        ink.Paint(Form.Blob(-46, 12, -26, 8, -10, 14, -28, 32), Visage == Visage.Badger ? Soot : Rose, Trim);
        foreach (int side in Sides)
            ink.Strands(Form.Line(-22 + side * 44, 24, -22 + side * 92, 10), Form.Line(-22 + side * 44, 32, -22 + side * 92, 40), 2, 4, Palette.Ink);
    }
}
