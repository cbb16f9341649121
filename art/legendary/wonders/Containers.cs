/*
 * Draws chests, crates, barrels and corpses, shut or open, and the puff of dust from an empty one.
 * Of picks the family by the kind's number and moves the origin to the middle of the foot, so the
 * drawing methods use negative y for up. They paint from back to front, and an open container is a
 * different arrangement of parts, not a shut one with additions. Trough and Lid are public and
 * take their materials from the caller; Chest combines them with Inside, Adorn and Clasp.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What may be opened, kicked or robbed; shut first, then open. A mimic is never open, only honest.</summary>
internal static class Containers
{
    public const int Mimic = 500, DustFrames = 6;
    /// <summary>
    /// The figure is laid out on a square of 800 with the ground at 740. Blessed is drawn as a
    /// barrel, Biting and Cursed as chests, whatever their hundreds suggest.
    /// </summary>
    private const int Size = 800, Foot = 740, Blessed = 400, Biting = 600, Cursed = 601;

    /// <summary>
    /// The kinds that Of knows. A new one needs a case there as well, or it comes out as an oak
    /// chest with gold fittings.
    /// </summary>
    public static readonly int[] Kinds = [0, 1, 2, 100, 101, 102, 200, 201, 202, 300, 301, Blessed, Mimic, Biting, Cursed];

    public static Picture Of(int kind, bool open) => Picture.Square(Size, size => Studio.Figure(size, kind + 1, ink =>
    {
        using var _ = ink.Posed(Size / 2, Foot);
        switch (kind)
        {
            case >= 100 and <= 102:
                // Crate takes 0 to 2 and uses it as an index, so the range of this case must match
                // its array of woods.
                Crate(ink, kind - 100, open);
                break;
            // "and" binds tighter than "or": this is 200 to 202, or else Blessed.
            case >= 200 and <= 202 or Blessed:
                Barrel(ink, kind, open);
                break;
            case 300 or 301:
                Corpse(ink, isKnight: kind == 300, open);
                break;
            // Takes the plain chests 0 to 2, Mimic, Biting and Cursed, and also a number that
            // nobody has defined.
            default:
                Chest(ink, kind, open);
                break;
        }
    }, Size, 5));

    /// <summary>The dust of a container with nothing else in it, and the moth that lived there.</summary>
    public static Picture Dust(int frame) => Picture.Square(600, size => Studio.Figure(size, 1, ink =>
    {
        // Runs from 1/6 in frame 0 to 1 in the last one.
        float passed = (frame + 1f) / DustFrames;
        for (int i = 0; i < 9; i++)
        {
            // The puffs swell and then shrink: the sine is 0.78 in frame 0, 0.99 in frame 2 and
            // 0.24 in frame 5. A frame of 6 would already make the radius negative, so frame must
            // stay below DustFrames.
            float radius = (50 + i % 3 * 16) * MathF.Sin(0.5f + passed * 2.4f);
            // Nine directions, 0.7 radians apart, go almost once round. The puffs drift outwards
            // with time and rise by up to 110.
            ink.Paint(Form.Oval(300 + MathF.Cos(i * 0.7f) * passed * 210, 380 - passed * 110 + MathF.Sin(i * 0.7f) * passed * 130,
                radius, radius * 0.8f)
                .Tufts(i, 30, 9, round: true), Palette.Linen, Fine);
        }
        // The moth climbs from 295 to 70 and flutters 30 sideways in odd frames. The puffs above
        // are finished before this pose begins.
        using var _ = ink.Posed(300 + frame % 2 * 30, 340 - passed * 270);
        // In odd frames the wings are 10 higher and only 12 instead of 20 tall, which makes the
        // beat.
        foreach (int s in Sides)
            ink.Paint(Form.Oval(s * 26, frame % 2 * -10, 28, 20 - frame % 2 * 8), Palette.Parchment, Fine);
        ink.Paint(Form.Oval(0, 4, 9, 20), Palette.Walnut, Fine);
    }, 600, 0));

    /// <summary>The lower half of a chest, 520 wide, on 0, 0.</summary>
    public static void Trough(Ink ink, Tone wood, Tone metal)
    {
        // Three planks of 66 from -210 to -12, narrower by 5 on both sides and darker with each
        // row down.
        for (int i = 0; i < 3; i++)
            ink.Plank(-256 + i * 5, -210 + i * 66, 256 - i * 5, -144 + i * 66, wood.Darker(i * 0.12f), i % 2);
        foreach (int s in Sides)
        {
            ink.Metal(Form.Poly(s * 150, -212, s * 200, -212, s * 194, -8, s * 146, -8), metal, Medium);
            ink.Metal(Form.Poly(s * 262, -70, s * 262, 4, s * 190, 4), metal, Medium);
            for (int i = 0; i < 3; i++)
                ink.Rivet(s * 173, -170 + i * 62, 8, metal);
        }
        // The rim is last, to cover the upper ends of the straps at -212. Its top at -226 is where
        // Chest sets the lid.
        ink.Metal(Form.Box(-268, -226, 268, -194, 8), metal, Medium);
    }

    /// <summary>Its lid, whose lower edge lies on 0, 0.</summary>
    public static void Lid(Ink ink, Tone wood, Tone metal)
    {
        var dome = Form.Blob(-260, 0, -260, 0, -250, -110, -180, -178, 0, -192, 180, -178, 250, -110, 260, 0, 260, 0);
        ink.Paint(dome, wood.Lighter(0.15f), Bold);
        // The seams shorten as the dome narrows: y is negative, so the half width is about 245 at
        // -70 and 235 at -132.
        foreach (float y in new[] { -70f, -132 })
            ink.Stroke(Form.Line(-256 - y * 0.16f, y, 0, y - 10, 256 + y * 0.16f, y), 5, null, 1, 1);
        foreach (int s in Sides)
            ink.Metal(Form.Blob(s * 150, 0, s * 150, 0, s * 146, -110, s * 116, -190, s * 116, -190, s * 164, -186, s * 164, -186, s * 196, -110,
                s * 200, 0, s * 200, 0), metal, Medium);
        ink.Metal(Form.Box(-270, -28, 270, 4, 8), metal, Medium);
    }

    private static void Chest(Ink ink, int kind, bool open)
    {
        // Mimic has no entry of its own and gets oak with gold from the last line, while the plain
        // chest 0 has bronze.
        var (wood, metal) = kind switch
        {
            0 => (Palette.Oak, Palette.Bronze),
            1 => (Palette.Denim, Palette.Silver),
            2 => (Palette.Wine, Palette.Gold),
            Biting => (Palette.Hex(0xA84848), Palette.Soot),
            Cursed => (Palette.Plum, Palette.Iron),
            _ => (Palette.Oak, Palette.Gold)
        };
        // How far the biting chest's jaws stand apart. It shows a gap of 70 even when shut; other
        // chests have none.
        float gap = kind != Biting ? 0 : open ? 210 : 70;
        // What is seen inside comes before the trough and the lid, whose edges then cover its
        // border. The maw reaches from the trough up to the raised lid, from -210 to -440 when
        // open.
        if (kind == Biting)
            ink.Maw(Form.Box(-246, -230 - gap, 246, -210), 8, 7, open ? 76 : 44, 6);
        else if (open)
            Inside(ink, wood, metal, kind == Cursed ? Palette.Fel : Palette.Candle);
        Trough(ink, wood, metal);
        // Other chests have this lid only while shut, as Inside draws the one thrown back. Only
        // Biting can get here open, and then its lid is flattened to 0.7.
        if (kind == Biting || !open)
            using (ink.Posed(0, -226 - gap, kind == Biting ? -3 : 0, 1, open ? 0.7f : 1))
            {
                Lid(ink, wood, metal);
                // Shares the lid's pose, so eyes, horns and gems move with it, and an open chest
                // of kind 2 or Cursed shows none of them.
                Adorn(ink, kind, wood, open);
            }
        Clasp(ink, kind, metal, open);
    }

    /// <summary>The lid is thrown back, and one looks into it and over the rim.</summary>
    private static void Inside(Ink ink, Tone wood, Tone metal, SKColor shine)
    {
        var lid = Form.Blob(-214, -290, -214, -290, -262, -580, -262, -580, -170, -640, 0, -656, 170, -640, 262, -580, 262, -580,
            214, -290, 214, -290);
        ink.Metal(lid, metal, Large);
        // The lid's inside is the same shape shrunk around 0, -460, which leaves a metal border of
        // about 31 at the widest points.
        ink.Paint(lid.Scale(0.88f, 0.84f, 0, -460), wood.Darker(0.6f), new(5, 26, 0, 0));
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(-198 - i * 12, -380 - i * 76, 0, -392 - i * 80, 198 + i * 12, -380 - i * 76), 5, null, 1, 1);
        // Rim and opening widen towards the viewer, from 222 to 268 and from 202 to 236, as seen
        // from above. The trough, painted next by Chest, covers their front edge.
        ink.Metal(Form.Poly(-222, -300, 222, -300, 268, -224, -268, -224), metal, Medium);
        ink.Paint(Form.Poly(-202, -284, 202, -284, 236, -222, -236, -222), Dark, Medium);
        // Has to follow the dark opening, or the shine would be painted over.
        ink.Glow(0, -290, 260, shine, 1, 0.7f);
        foreach (var (x, y, size) in new[] { (-110f, -370f, 26f), (30, -450, 36), (130, -350, 22) })
            ink.Spark(x, y, size, shine);
    }

    private static void Adorn(Ink ink, int kind, Tone wood, bool open)
    {
        if (kind == Biting)
            ink.Eyes(0, -104, 44, wood, open ? 0 : 0.4f, 20);
        else if (kind == Cursed)
            Curse(ink);
        else if (kind == 2)
            for (int i = -1; i <= 1; i++)
                ink.Gem(i * 80, -104, i == 0 ? 36 : 22, i == 0 ? Palette.Arcane : Blood);
    }

    private static void Curse(Ink ink)
    {
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 200, -140, s * 290, -180, s * 290, -290), 32, Palette.Bone);
        // The chain precedes the runes, which sit on top of it at -76, 0 and 76.
        ink.Chain(20, -270, -90, -120, -20, 0, 0, 120, -20, 270, -90);
        for (int i = -1; i <= 1; i++)
            ink.Rune(i * 76, -120, 48, i + 2, Palette.Fel, Palette.Fel);
    }

    private static void Clasp(Ink ink, int kind, Tone metal, bool open)
    {
        // Drawn on the trough in scene order after the lid, so the lock overlaps both and stays
        // when the chest is open. Cursed has a skull for a lock and Biting a tongue; the others
        // get a plate with a keyhole.
        if (kind == Cursed)
            ink.LiveSkull(0, -90, 150, Palette.Fel);
        else if (kind == Biting)
        {
            ink.Paint(Heart(54).Move(0, -110), Blood, Large);
            // Somebody has not counted his fingers.
            ink.Hand(300, -16, 36, Palette.Bone, 170);
        }
        else
        {
            ink.Metal(Form.Blob(-56, -230, -56, -230, 56, -230, 56, -230, 52, -130, 0, -90, 0, -90, -52, -130), metal, Large);
            ink.Fill(Form.Oval(0, -180, 14, 14), Dark);
            ink.Fill(Form.Poly(-5, -176, 5, -176, 11, -136, -11, -136), Dark);
        }
        // Only the tip of its tongue gives it away.
        if (kind == Mimic && !open)
            ink.Paint(Form.Blob(84, -226, 84, -226, 136, -226, 136, -226, 134, -176, 110, -160, 88, -178), Palette.Rose, Fine);
    }

    private static void Crate(Ink ink, int number, bool open)
    {
        Tone wood = new[] { Palette.Oak, Palette.Pine, Palette.Hex(0x8A7A6A) }[number];
        // The upper edge of the front: broken off at about -250 when open, otherwise 430 high.
        float top = open ? -250 : -430;
        // The filling or the lid goes behind the front planks, which hide the lower half of the
        // heap.
        if (open)
            ink.Paint(Form.Oval(0, -250, 210, 70).Tufts(2, 26, 30), Palette.Gold, Medium);
        else
            ink.Paint(Form.Poly(-190, -490, 190, -490, 240, -430, -240, -430), wood.Lighter(0.5f), Large);
        // Five planks of 96. When open, the remainder makes a jagged edge: the tops lie at -220,
        // -273, -236, -289 and -252.
        for (int i = 0; i < 5; i++)
            ink.Plank(-240 + i * 96, top - (open ? i * 53 % 90 - 30 : 0), -144 + i * 96, 0, wood.Darker(0.1f + i % 2 * 0.2f), i % 2);
        // The upper crossbar exists only while the crate is shut, since there is nothing left to
        // carry it at -430.
        foreach (float y in open ? [-60] : new[] { -430f, -60 })
        {
            ink.Plank(-250, y, 250, y + 60, wood.Lighter(0.2f));
            foreach (int s in Sides)
                ink.Rivet(s * 214, y + 30, 9, Palette.Iron);
        }
        if (open)
        {
            foreach (int s in Sides)
                using (ink.Posed(s * 290, -90, s * 58))
                    ink.Plank(-110, -26, 110, 26, wood);
            // What follows, the marking and the rat, belongs to the shut crate.
            return;
        }
        if (number == 0)
            ink.Paint(Form.Poly(0, -100, 90, -210, 34, -210, 34, -330, -34, -330, -34, -210, -90, -210), Palette.Brick, Finish.Flat);
        else if (number == 1)
        {
            ink.Paint(Form.Box(-130, -270, 130, -190, 30), Dark, Medium);
            ink.Eyes(0, -230, 27, Dark, 0.1f, -10, 0.4f);
        }
        else
            Setting.Skull(ink, 0, -130, 200);
        // Crate 1 already has somebody looking out of its hole and gets no rat.
        if (number != 1)
            ink.Rat(100, -456, 170);
    }

    private static void Barrel(Ink ink, int kind, bool open)
    {
        // Blessed must be tested first: 400 - 200 would be far outside the array, which holds the
        // woods of 200 to 202.
        Tone wood = kind == Blessed ? Palette.Teal : new[] { Palette.Oak, Palette.Walnut, Palette.Hex(0x9A7A5A) }[kind - 200];
        if (open)
        {
            ink.Paint(Form.Oval(0, -24, 360, 44).Wobble(1, 9), kind == Blessed ? Palette.Arcane : Palette.Bog, Medium);
            // The staves fan out from -39 to 39 degrees, with uneven lengths between 225 and 330.
            // The darkening uses i & 1 because i % 2 would be -1 for negative odd numbers.
            for (int i = -3; i <= 3; i++)
                using (ink.Posed(i * 54, -24, i * 13))
                    ink.Plank(-32, -330 + (i + 3) * 47 % 130, 32, 0, wood.Darker((i & 1) * 0.25f));
            ink.Rod(Palette.Iron, 16, -226, -110, -120, -76, 0, -66, 120, -76, 226, -110);
            return;
        }
        Props.Barrel(ink, 0, -20, 420, 500, wood, tap: kind is Blessed or 201);
        if (kind == Blessed)
        {
            foreach (int s in Sides)
                using (ink.Posed(s * 200, -320, s * 14, s, 1))
                    Wing(ink);
            ink.Contour(Form.Oval(0, -630, 130, 30), 22, Palette.Gold);
            ink.Spark(0, -330, 80, Palette.Candle);
        }
        else if (kind == 200)
            Props.Mug(ink, 40, -510, 130, Palette.Steel);
        else if (kind == 201)
            Props.SleepingCat(ink, 0, -510, 220, Palette.Pumpkin);
        else
            foreach (int s in Sides)
                using (ink.Posed(s * 70, -650, 180 + s * 12, -s, 1))
                {
                    ink.LongBone(12, 0, -60, 0, -150);
                    ink.Boot(0, 0, 70, Palette.Leather);
                }
    }

    /// <summary>A fan of feathers that opens upwards and to the right from 0, 0.</summary>
    private static void Wing(Ink ink)
    {
        // Goes backwards so that the longest and steepest feather, at -62 degrees, lies on top.
        // Feather 4 is turned to 22 degrees and only 0.52 as long.
        for (int i = 4; i >= 0; i--)
            using (ink.Posed(0, 10, -62 + i * 21, 1 - i * 0.12f, 1))
                ink.Paint(Form.Blob(0, 0, 90, -30, 220, -14, 220, -14, 150, 26, 60, 22), Palette.Cream, Medium);
        // Covers the point where the feathers meet.
        ink.Paint(Form.Oval(24, -10, 46, 50).Tufts(1, 30, 9, round: true), Palette.Cream, Medium);
    }

    /// <summary>He sat down for a moment. Searched, he falls apart.</summary>
    private static void Corpse(Ink ink, bool isKnight, bool open)
    {
        Tone cloth = isKnight ? Palette.Wine : Palette.Royal;
        // The weapon leans behind the boulder and must therefore be painted before it.
        using (ink.Posed(isKnight ? 270 : 220, isKnight ? -520 : -300, isKnight ? 192 : 4))
            WeaponIcon.InHand(ink, isKnight ? WeaponKind.Sword : WeaponKind.Staff, 1, 0.8f);
        Boulder(ink);
        // How far the body sinks once searched. Shoulders take all of it, the chest 0.7, the elbow
        // 0.6, the ribs 0.5 and the wrist 0.3, while the hem stays on the ground, so he folds up
        // instead of sliding down.
        float slump = open ? 190 : 0;
        var coat = Form.Blob(-120, -20, -120, -20, -116, -250 + slump, 0, -330 + slump, 120, -260 + slump, 156, -20, 156, -20);
        ink.Paint(coat.Tufts(3, 44, 20, 0, 1, p => p.Y > -40), cloth, Bold);
        ink.Paint(Form.Oval(6, -200 + slump * 0.7f, 74, open ? 40 : 84).Wobble(1, 8), Dark, Medium);
        ink.Ribs(6, -110 + slump * 0.5f, open ? 100 : 150);
        ink.Paint(Form.Box(-124, -98, 152, -68, 8), Palette.Bog, Medium);
        ink.Metal(Form.Box(-16, -106, 30, -60, 8), Palette.Brass, Medium);
        Leg(ink, -40, open ? 20 : 120);
        Leg(ink, -4, open ? 6 : 30);
        Joined(ink, 12, new(112, -250 + slump), new(186, -160 + slump * 0.6f), new(150, -96 + slump * 0.3f));
        // Hides the bone's knob at the shoulder, so it follows the arm.
        ink.Paint(Form.Oval(104, -256 + slump, 50, 38).Wobble(2, 4), isKnight ? Palette.Steel : cloth, Large);
        // The purse and the hand upon it are missing from the searched corpse.
        if (!open)
        {
            ink.Paint(Form.Blob(100, -100, 140, -100, 196, -26, 120, 6, 44, -26), Palette.Ochre, Large);
            GameIcon.On(ink, Sign.Gold, 120, -32, 56);
            ink.Hand(140, -104, 26, Palette.Bone, 200);
        }
        // The head is either on the shoulders or on the ground beside him. The pose lasts to the
        // end of the method, so helmet or hat goes with it.
        using var _ = open ? ink.Posed(isKnight ? 210 : 170, -14, isKnight ? 34 : 14) : ink.Posed(-10, -300, -16);
        ink.LiveSkull(0, 0, 190, Dark);
        if (isKnight)
            ink.Metal(Form.Blob(-100, -136, -100, -136, -76, -206, 0, -236, 76, -206, 100, -136, 100, -136), Palette.Steel, Large);
        else
            ink.Paint(Form.Blob(-140, -136, -140, -136, -60, -180, -20, -270, 100, -300, 100, -300, 50, -240, 66, -176, 140, -140, 140, -140), cloth,
                Bold);
    }

    private static void Boulder(Ink ink)
    {
        ink.Paint(Form.Poly(-40, -10, -20, -300, 90, -380, 250, -340, 330, -170, 316, -10).Wobble(2, 5), Palette.Slate, Bold);
        ink.Paint(Form.Poly(90, -372, 246, -334, 286, -250, 190, -280), Palette.Stone, Finish.Bare);
        ink.Stroke(Form.Line(318, -170, 262, -140, 272, -90, 236, -50), 5);
        ink.Paint(Form.Oval(130, -362, 84, 26).Tufts(1, 26, 10, round: true), Palette.Moss, Medium);
    }

    /// <summary>From the hip to the boot, with the knee so far drawn up.</summary>
    private static void Leg(Ink ink, float y, float knee)
    {
        // A raised knee pulls the foot in: for 120 the ankle is at -266, for 30 at -284.
        float ankle = -290 + knee * 0.2f;
        // Hip and ankle share one height; the joint lies midway between them and is lifted by
        // knee.
        Joined(ink, 14, new(-70, y - 22), new((ankle - 70) / 2, y - 22 - knee), new(ankle, y - 22));
        using (ink.Posed(ankle - 70, y - 10, 84))
            ink.Boot(-10, 0, 66, Palette.Leather);
    }

    /// <summary>Two straight bones and the knob between them.</summary>
    private static void Joined(Ink ink, float halfWidth, SKPoint from, SKPoint joint, SKPoint to)
    {
        ink.Rod(Palette.Bone, halfWidth, from.X, from.Y, joint.X, joint.Y);
        ink.Rod(Palette.Bone, halfWidth * 0.8f, joint.X, joint.Y, to.X, to.Y);
        // The knobs cover the ends of the rods and so come after them. The far end gets none; Leg
        // puts the boot there.
        foreach (var knob in new[] { from, joint })
            ink.Paint(Form.Oval(knob.X, knob.Y, halfWidth * 1.6f, halfWidth * 1.5f), Palette.Bone, Medium);
    }
}
