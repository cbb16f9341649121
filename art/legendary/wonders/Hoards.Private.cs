/*
 * Builds three scenes, a changing room, a quilted web and a grave, as Wonder objects made of
 * tableaux. A tableau takes one painter for the still picture and a list of moving parts with
 * their own anchors, and a part's painter draws around its anchor. Where a scene has a shut and an
 * open state, one painter with an isOpen flag serves both tableaux. Within a painter, later calls
 * cover earlier ones, so the order of statements is the order of depth, and y grows downward.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The hoards that belong to somebody: a changing room, a grave and a bedspread.</summary>
internal static partial class Hoards
{
    private const int LockedGrave = 2;
    /// <summary>
    /// Vertical squash shared by Cabins and Neighbour, which paint the same booths in two passes.
    /// With different values the right curtain and the rail would no longer meet the posts.
    /// </summary>
    private const float CabinHeight = 0.86f;

    private static readonly Tone Tomb = Palette.Hex(0xA8A4B0), Troll = Palette.Hex(0x8CA860), Spider = Palette.Hex(0x7A5490);

    /// <summary>
    /// Neighbour is listed after Fitting so that the right-hand curtain and the rail cover the
    /// troll's lower half. Both tableaux use the same numbers for them, so opening the left cabin
    /// leaves the right one unchanged.
    /// </summary>
    public static Wonder ChangingRoom { get; } = new(1030, 1070,
        new Tableau(ink => Cabins(ink, isOpen: false), new(Stir.Sway, 190, -630, Fitting), new(Stir.Still, 0, 0, Neighbour)),
        new Tableau(ink => Cabins(ink, isOpen: true), new(Stir.Sway, 190, -630, Fitting), new(Stir.Still, 0, 0, Neighbour),
            Glint(-260, -500, 40, Palette.Cream)));

    /// <summary>The web, and she who wants it back; then what hangs in it.</summary>
    public static Wonder Bedspread { get; } = new(1030, 1070,
        new Tableau(Quilt), new Tableau(_ => { }, new MovingPart(Stir.Bob, -230, -690, Granny)))
    {
        Choices = [ink => CaughtKeys(ink, 1), ink => CaughtKeys(ink, 2), ink => CaughtKeys(ink, 3)]
    };

    /// <summary>
    /// The padlock's tone depends on the variant, so each call builds a new Wonder. Its anchor
    /// (-20, -236) is the point where Lid crosses its two chains, and the fires stand at -430 and
    /// 436, the x of the candles that Sarcophagus paints unlit. Move such pairs together.
    /// </summary>
    public static Wonder Grave(int variant) => new(1030, 1070,
        new Tableau(ink => Sarcophagus(ink, isOpen: false), new(Stir.Wag, 270, -290, WhiteFlag), new(Stir.Still, 0, 0, Lid),
            new(Stir.Sway, -20, -236, ink => ink.Padlock(0, 0, 170, variant == LockedGrave ? Palette.Gold : Palette.Rust)),
            Fire(-430, -160, 30, 60), Fire(436, -118, 30, 60)),
        new Tableau(ink => Sarcophagus(ink, isOpen: true), new(Stir.Sway, -40, -300, Riser), Fire(-430, -160, 30, 60), Fire(436, -118, 30, 60)))
    {
        Lamp = (-60, -380, 900, Palette.Hex(0x98A8A0))
    };

    private static void Cabins(Ink ink, bool isOpen)
    {
        using var _ = ink.Posed(0, 0, 0, 1, CabinHeight);
        ink.CastShadow(10, -14, 500, 44);
        ink.Paint(Form.Box(-420, -700, 420, -30), Palette.Bog, Large);
        ink.Glow(-210, -420, 300, Palette.Candle, 0.8f);
        if (isOpen)
        {
            ink.Paint(Form.Oval(-190, -420, 130, 220), Palette.Gold, Large);
            ink.Paint(Form.Oval(-190, -420, 104, 194), Palette.Sky, Medium);
            // The last customer is still in the mirror.
            ink.Ribs(-190, -250, 130);
            ink.LiveSkull(-190, -380, 130, Palette.Arcane);
            ink.Paint(Form.Blob(-290, -490, -290, -490, -240, -550, -140, -550, -90, -490, -90, -490), Palette.Rose, Medium);
        }
        // Shut, the curtain is 380 wide and hides the cabin. Open, it is gathered to 90 and ends
        // at -310, just over the mirror frame, whose left edge is -190 - 130 = -320.
        Curtain(ink, -400, isOpen ? -310 : -20, Palette.Wine);
        ink.Paw(160, -30, 104, Troll, Palette.Bone);
        using (ink.Posed(260, -30, 0, -1, 1))
            ink.Paw(0, 0, 104, Troll, Palette.Bone);
        foreach (float x in new[] { -420f, 0 })
            ink.Plank(x - 24, -740, x + 24, -14, Palette.Oak, 1);
        ink.Plank(396, -740, 444, -14, Palette.Oak);
    }

    /// <summary>
    /// Hangs cloth between two edges, with a hem that swings between y -112 and -134. A positive
    /// belly pushes both sides outward at mid-height, and the guide lines of the folds shift by the
    /// same amount to stay inside the outline.
    /// </summary>
    private static void Curtain(Ink ink, float left, float right, Tone cloth, float belly = 0)
    {
        float middle = (left + right) / 2;
        var curtain = Form.Blob(left, -680, left, -680, right, -680, right, -680, right + belly, -380, right, -130, right, -130,
            (middle + right) / 2, -112, middle, -134, (middle + left) / 2, -112, left, -130, left, -130, left - belly, -380);
        ink.Drape(curtain, cloth, Form.Line(left + 20, -670, left + 16 - belly, -380, left + 20, -140),
            Form.Line(right - 20, -670, right - 16 + belly, -380, right - 20, -140), 7, Bold);
        // Rings sit 56 apart from left + 20 and stop short of the right edge: the shut curtain
        // from -400 to -20 gets seven, the open one ending at -310 gets two.
        for (float x = left + 20; x < right; x += 56)
            ink.Contour(Form.Oval(x, -690, 11, 17), 7, Palette.Brass);
    }

    private static void Neighbour(Ink ink)
    {
        // Both poses last to the end of the method and the second nests in the first, so the
        // squash reaches the hanging figure too. Curtain and rail come before the second pose
        // because they use the cabin's coordinates.
        using var cabin = ink.Posed(0, 0, 0, 1, CabinHeight);
        Curtain(ink, 24, 400, Palette.Teal, 34);
        ink.Plank(-460, -744, 476, -700, Palette.Walnut, 2);
        // One that did not fit hangs over the rail.
        using var _ = ink.Posed(-110, -730);
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Denim, 20, 15, 0, s * 50, 0, s * 70, 90, s * 62, 190);
            ink.Hand(s * 62, 204, 26, Flesh, -90);
        }
        ink.Paint(Form.Box(-64, -30, 64, 60, 24), Palette.Denim, Medium);
        ink.Paint(Form.Oval(0, 96, 48, 54), Flesh, Medium);
        ink.Eyes(0, 104, 15, Flesh, 0.5f);
        ink.Stroke(Form.Line(-16, 68, 16, 70), 5);
    }

    /// <summary>The troll holds the next one up against the light.</summary>
    private static void Fitting(Ink ink)
    {
        ink.Limb(Troll, 44, 32, 5, 60, 90, 110, -20, 110, -110);
        ink.Paint(Form.Oval(-40, -50, 100, 90), Troll, Smooth);
        ink.Eyes(-40, -84, 24, Troll, 0.35f, 0, 0.4f, -0.2f);
        foreach (int s in Sides)
            ink.Horn(Form.Line(-40 + s * 66, -110, -40 + s * 104, -140, -40 + s * 100, -190), 19, Palette.Bone, 2);
        foreach (int s in Sides)
        {
            ink.Limb(Blood, 17, 13, 0, 120 + s * 6, -130, 170 + s * 10, -160 + s * 30, 230, -150 + s * 50);
            using (ink.Posed(236, -150 + s * 50, -90))
                ink.Boot(0, 44, 40, Palette.Leather);
        }
        ink.Fist(112, -126, 46, Troll);
    }

    /// <summary>
    /// Paints the upright back panel, then the box in front of it. The open state has a stronger
    /// glow and a chain at the foot of the box; in the shut state the chains come from Lid.
    /// </summary>
    private static void Sarcophagus(Ink ink, bool isOpen)
    {
        ink.CastShadow(10, -14, 520, 54);
        ink.Glow(-20, -440, 440, Palette.Fel, isOpen ? 0.6f : 0.3f);
        ink.Paint(Form.Blob(-230, -300, -230, -300, -240, -640, -150, -790, 0, -830, 150, -790, 240, -640, 230, -300, 230, -300),
            Tomb.Darker(0.3f), Bold);
        ink.Contour(Form.Blob(-186, -300, -192, -630, -120, -750, 0, -784, 120, -750, 192, -630, 186, -300), 5, Tomb.Dark);
        foreach (int s in Sides)
            using (ink.Posed(s * 44, -630, s * 14, s, 1))
                ink.Wing(Tomb, 120);
        Setting.Skull(ink, 0, -590, 150);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(-120 + i * 24, -530 + i * 40, 0, -526 + i * 40, 120 - i * 24, -532 + i * 40).Wobble(i, 5, 14), 9, Tomb.Dark, 1, 1);
        ink.Paint(Form.Box(-400, -70, 400, -10, 8), Tomb.Darker(0.45f), Large);
        ink.Paint(Form.Poly(-320, -350, 320, -350, 366, -280, -366, -280), Dark, Large);
        ink.Paint(Form.Poly(-366, -284, 366, -284, 340, -66, -340, -66), Tomb.Darker(0.15f), Bold);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Blob(i * 130 - 44, -96, i * 130 - 44, -96, i * 130 - 42, -200, i * 130, -246, i * 130, -246, i * 130 + 42, -200,
                i * 130 + 44, -96, i * 130 + 44, -96), Tomb.Darker(0.6f), Fine);
        Props.Candle(ink, -430, -20, 190, lit: false);
        Props.Candle(ink, 436, -16, 136, lit: false);
        if (isOpen)
            ink.Chain(20, -330, -10, -160, 14, 60, -4, 240, 16);
    }

    private static void WhiteFlag(Ink ink)
    {
        ink.LongBone(10, -30, 10, 70, -6, 130, -70);
        ink.Rod(Palette.Pine, 6, 126, -40, 150, -290);
        ink.Paint(Form.Blob(150, -286, 150, -286, 210, -296, 270, -270, 270, -270, 250, -230, 266, -186, 266, -186, 200, -204, 142, -190, 142, -190),
            Palette.Cream, Medium);
        ink.Fist(132, -84, 28, Palette.Bone);
    }

    private static void Lid(Ink ink)
    {
        // The turn of -2.5 degrees lifts the right end by about 768 * sin 2.5 = 33, which makes
        // the gap the flag arm reaches through. The pose ends before the chains, which use the
        // scene's coordinates.
        using (ink.Posed(-380, -280, -2.5f))
        {
            ink.Paint(Form.Poly(60, -116, 700, -116, 764, -44, -4, -44), Tomb.Lighter(0.3f), Large);
            ink.Paint(Form.Box(-8, -48, 768, 0, 8), Tomb, Large);
        }
        // The chains mirror each other except at (-20, -236), which has no s in it, so they cross
        // there.
        foreach (int s in Sides)
            ink.Chain(22, s * 230, -404, s * 250, -330, s * 150, -260, -20, -236, -s * 180, -160, -s * 320, -70);
    }

    private static void Riser(Ink ink)
    {
        ink.Ribs(0, 14, 190);
        foreach (int s in Sides)
        {
            ink.LongBone(12, s * 86, -140, s * 190, -200);
            ink.LongBone(11, s * 190, -200, s * 230, -320);
            ink.Fist(s * 232, -340, 32, Palette.Bone);
        }
        ink.LiveSkull(0, -170, 200, Palette.Fel);
        ink.Nightcap(0, -340, 180, Palette.Brick);
    }

    private static void Quilt(Ink ink)
    {
        const int spokes = 10, rings = 4;
        SKColor[] patches = [Palette.Rose, Palette.Linen, Palette.Sky, Palette.Ochre, Palette.Cream, Palette.Moss, Palette.Witch];
        ink.Glow(40, -440, 520, Palette.Moon, 0.35f);
        for (int i = 0; i < spokes; i++)
            ink.Stroke(Stonework.Through(At(i, 1), At(i, 1.24f)), 6, Palette.Moon, 1, 0.3f);
        for (int ring = rings; ring > 0; ring--)
            for (int i = 0; i < spokes; i++)
            {
                // The cast keeps ring / rings from being an integer division, which would give 0
                // for rings 1 to 3. Ring 3 covers the shares 0.5 to 0.75.
                float outer = ring / (float)rings, inner = (ring - 1f) / rings;
                // The middle outer point is pulled in to 0.88 of the radius, so the edge sags
                // between two spokes. In ring 1 the inner share is 0 and both inner points fall on
                // the centre.
                var patch = Form.Of([At(i, inner), At(i, outer), At(i + 0.5f, outer * 0.88f), At(i + 1, outer), At(i + 1, inner)], true);
                // Neighbours in a ring are 3 steps apart and neighbours across rings 2, out of 7
                // colours, so patches side by side differ. The seam holds as well: spokes 9 and 0
                // are 27 steps apart, which leaves 6.
                ink.Paint(patch, patches[(i * 3 + ring * 2) % patches.Length], Medium);
                var middle = At(i + 0.5f, outer - 0.17f);
                if ((i + ring) % 3 == 0 && ring > 1)
                    ink.Fill(Heart(6 * ring).Move(middle.X, middle.Y), Palette.Fade(Palette.Wine, 0.7f));
                else if ((i + ring) % 3 == 1)
                    ink.Spots(patch, 7, 6, Palette.Fade(Palette.Plum, 0.5f));
            }
        // A guest has been tucked in.
        using var _ = ink.Posed(270, -230, -24);
        ink.LiveSkull(0, -90, 96, Palette.Arcane);
        ink.Paint(Form.Oval(0, 10, 60, 116), Palette.Moon, Large);
        ink.Strands(Form.Line(-50, -60, 0, -50, 48, -70), Form.Line(-44, 80, 0, 92, 44, 70), 7, 4, Palette.Dusk);

        static SKPoint At(float spoke, float share)
        {
            // The extra 0.3 of a spoke turns the web so that no spoke lies level. At(0, 1) has an
            // angle of 10.8 degrees and gives about (462, -369).
            var (sin, cos) = MathF.SinCos((spoke + 0.3f) * MathF.Tau / spokes);
            return new(40 + cos * 430 * share, -440 + sin * 380 * share);
        }
    }

    private static void CaughtKeys(Ink ink, int count)
    {
        ink.Glow(70, -400, 190, Palette.Candle);
        // Fans the keys around x 70 so the group stays centred. One key has turn 8; two stand at
        // 30 and 110 with turns 20 and -4. Dividing by 2f keeps the half step that an even count
        // needs.
        for (int i = 0; i < count; i++)
            ink.Key(70 + (i - (count - 1) / 2f) * 80, -480, 190, (i - (count - 1) / 2f) * -24 + 8);
    }

    private static void Granny(Ink ink)
    {
        ink.Stroke(Form.Line(0, -800, 0, -100), 6, Palette.Moon, 1, 1);
        foreach (int s in Sides)
            for (int i = 0; i < 4; i++)
                ink.Limb(Spider.Darker(0.3f), 15, 8, 0, s * 60, i * 16, s * (170 + i * 6), -110 + i * 66, s * (230 - i * 34), -10 + i * 66);
        ink.Paint(Form.Oval(0, -50, 124, 116).Tufts(2, 22, 8), Spider, Bold);
        ink.Paint(Form.Oval(0, 60, 96, 80), Spider.Lighter(0.3f), Smooth);
        // Five patches on an arc: i * i sets the outer ones 24 lower than the middle. The colours
        // alternate for negative i too, since -1 % 2 is -1 and so not 0.
        for (int i = -2; i <= 2; i++)
            using (ink.Posed(i * 36, -22 + i * i * 6, i * 14))
                ink.Paint(Form.Box(-16, -26, 16, 16, 12), i % 2 == 0 ? Palette.Rose : Palette.Sky, Fine);
        ink.Eyes(0, 46, 29, Spider.Lighter(0.3f), 0.36f, 20, 0.3f, 0.2f);
        foreach (int s in Sides)
        {
            ink.Contour(Form.Oval(s * 35, 48, 35, 33), 6, Palette.Gold);
            ink.Eye(s * 76, 82, 11, Blood, Spider, 0);
            ink.Horn(Form.Line(s * 26, 108, s * 32, 140, s * 14, 172), 12, Palette.Bone, 0);
            ink.Rod(Palette.Steel, 4, s * 150, 170, -s * 70, 250);
        }
        ink.Paint(Form.Blob(-40, 214, -40, 214, 40, 214, 40, 214, 36, 290, -10, 330, -70, 310, -36, 280), Blood, Medium);
    }
}
