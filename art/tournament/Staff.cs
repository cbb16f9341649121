/*
 * Paints the lift boy and the six hosts by dressing one shared figure, Devil, whose sizes and
 * colours each painter sets. Hosts lists the six as delegates, and Standing turns such a delegate
 * into a square picture; the lobby calls LiftBoy itself. The order of calls gives the depth: an
 * arm painted before Body goes behind the trunk, one painted after it lies in front, and a hand
 * follows its arm. What belongs to the face goes into the callback of Head, which runs in the
 * tilted head frame, after the eyes and before the nose.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>The lift boy, and the six who welcome a hero to their floors.</summary>
internal static class Staff
{
    private const int Size = 1000;

    /// <summary>By their areas, from the first.</summary>
    public static readonly Action<Ink>[] Hosts = [Suitor, Brawler, Traitor, Swindler, Cook, Miser];

    /// <summary>
    /// host is captured here and runs when the picture's delegate is called.
    /// </summary>
    public static Picture Standing(Action<Ink> host) => new(Size, Size, () => Studio.Figure(Size, Size, 64, ink =>
    {
        // The feet stand at 500, 960. At a scale of 1.08 that leaves 960 / 1.08, or about 889
        // units, for the figure with its hat or horns.
        using var _ = ink.Posed(Size / 2f, Size - 40, 0, 1.08f);
        host(ink);
    }, Size, 6));

    /// <summary>He has seen it all, and shows the way to the right.</summary>
    public static void LiftBoy(Ink ink)
    {
        var boy = new Devil(Palette.Hex(0xD4604A), Palette.Royal) { Lids = 0.52f };
        ink.CastShadow(0, 0, 190, 34);
        boy.Arm(ink, 1, 160, -320, 236, -360);
        ink.Hand(256, -376, 44, Palette.Cream, 130);
        boy.Body(ink);
        for (int row = 0; row < 4; row++)
        {
            ink.Stroke(Form.Line(-34, -376 + row * 52, 14, -368 + row * 52, 60, -376 + row * 52), 7, Palette.Gold, 1, 1);
            foreach (float x in (float[])[-36, 62])
                ink.Rivet(x, -376 + row * 52, 11, Palette.Gold);
        }
        boy.Arm(ink, -1, -160, -300, -104, -240);
        ink.Fist(-92, -236, 32, Palette.Cream);
        ink.Paint(Form.Oval(-88, -410, 44, 18).Tufts(2, 14, 14, 0, 1), Palette.Gold, Fine);
        // The cap's using ends with the callback, so the nose that Head paints next is back in the
        // head's frame and not in the cap's.
        boy.Head(ink, 5, () =>
        {
            Devil.Goatee(ink);
            ink.Maw(Form.Blob(-40, 66, -40, 66, 14, 72, 72, 52, 72, 52, 46, 90, -6, 92), 3, 0, 15);
            using var cap = ink.Posed(-14, -92, -12);
            ink.Paint(Form.Blob(-62, 4, -62, 4, -56, -74, -56, -74, 0, -84, 56, -74, 56, -74, 62, 4, 62, 4, 0, 14), boy.Coat, Large);
            ink.Stroke(Form.Line(-58, -14, 0, -4, 58, -14), 13, Palette.Gold, 1, 1);
            ink.Rivet(0, -46, 13, Palette.Gold);
        });
    }

    /// <summary>One hand keeps what he has, the other asks for more.</summary>
    private static void Miser(Ink ink)
    {
        // Frown bends the brows: at 12 the inner ends sink by 9.6 to -40.4 and the outer ones rise
        // by 8.4 to -60.4.
        var miser = new Devil(Palette.Hex(0x93A456), Palette.Hex(0x4A3E5C), 100) { Frown = 12, Jowl = 82, Lids = 0.36f };
        miser.Arm(ink, 1, 170, -300, 280, -320);
        ink.Hand(304, -324, 52, miser.Skin, 172, Palette.Bone);
        GameIcon.On(ink, Sign.Gold, 340, -420, 86);
        miser.Body(ink);
        Waistcoat(ink, Palette.Ochre);
        ink.Paint(Form.Blob(-170, -350, -250, -260, -256, -130, -150, -90, -44, -140, -60, -270, -122, -350), Palette.Pine, new(7, 26, 6, 0.4f));
        ink.Paint(Form.Poly(-170, -346, -206, -412, -146, -396, -92, -414, -122, -346), Palette.Pine, Medium);
        GameIcon.On(ink, Sign.Lock, -146, -336, 76);
        GameIcon.On(ink, Sign.Gold, -150, -160, 96);
        miser.Arm(ink, -1, -250, -320, -190, -240);
        ink.Fist(-166, -240, 36, miser.Skin);
        miser.Head(ink, -6, () =>
        {
            Devil.Grin(ink, 6);
            ink.Paint(Form.Poly(30, 62, 54, 58, 46, 86), Palette.Gold, Finish.Flat);
            // The ring is centred on the right eye, which Head puts at 10 + 44 = 54, -11.
            ink.Contour(Form.Oval(54, -11, 38, 38), 8, Palette.Gold);
            ink.Stroke(Form.Line(88, 6, 120, 80, 86, 160), 5, Palette.Gold, 1, 1);
            ink.Paint(Form.Poly(-58, -88, -76, -290, 78, -290, 60, -88), Palette.Soot, Large);
            ink.Paint(Form.Poly(-60, -100, -64, -142, 66, -142, 62, -100), Palette.Gold, Fine);
            ink.Paint(Form.Oval(0, -88, 112, 17), Palette.Soot, Medium);
        });
    }

    private static void Cook(Ink ink)
    {
        var cook = new Devil(Palette.Hex(0xE08A5C), Palette.Linen, 236) { Shoulder = 150, Jowl = 142, Horns = 0.7f, Lids = 0.14f };
        cook.Body(ink);
        // The belly reaches down to -84 and the trunk ends near -158, so the clip leaves just the
        // upper part, as bare skin at the hem of the jacket.
        using (ink.Within(cook.Trunk))
        {
            ink.Paint(Form.Oval(0, -160, 210, 76), cook.Skin, Medium);
            ink.Spots(Form.Box(-200, -380, 200, -240), 9, 15, Palette.Fade(Palette.Rust, 0.6f));
        }
        ink.Stroke(Form.Line(-8, -196, 6, -186, 16, -198), 7);
        var bib = Form.Poly(-120, -430, 130, -430, 10, -250);
        ink.Paint(bib, Palette.Brick, Medium);
        // Two hatches at 40 and 140 degrees cross to a check, and the clip stops them at the edge
        // of the bib.
        using (ink.Within(bib))
            foreach (float slant in (float[])[40, 140])
                ink.Hatch(bib, slant, 42, 14, Palette.Fade(Palette.Cream, 0.55f));
        cook.Arm(ink, 1, 280, -340, 310, -430);
        GameIcon.On(ink, Sign.Constitution, 346, -550, 230);
        // Painted after what it holds, so the fingers close over it; the fork gets its fist last
        // for the same reason.
        ink.Fist(308, -450, 40, cook.Skin);
        cook.Arm(ink, -1, -280, -330, -316, -410);
        ink.Paint(Form.Box(-328, -610, -310, -350, 6), Palette.Steel, Fine);
        // Prongs start 34 apart and end 38 apart, so they spread a little; the middle one runs on
        // the handle's axis at -319.
        for (int prong = -1; prong <= 1; prong++)
            ink.Horn(Form.Line(-319, -590, -319 + prong * 34, -620, -319 + prong * 38, -740), 10, Palette.Steel, 0);
        ink.Fist(-318, -430, 40, cook.Skin);
        cook.Head(ink, 4, () =>
        {
            ink.Maw(Form.Blob(-84, 48, -84, 48, 10, 58, 104, 42, 104, 42, 64, 108, -40, 110), 6, 3, 18);
            ink.Paint(Form.Blob(50, 84, 84, 40, 116, 34, 108, 76, 76, 102), Palette.Rose, Fine);
            ink.Paint(Form.Oval(0, -196, 104, 66).Tufts(4, 60, 20, round: true), Palette.Cream, Large);
            ink.Paint(Form.Poly(-66, -84, -70, -156, 70, -156, 66, -84, 0, -94), Palette.Cream, Medium);
        });
    }

    /// <summary>His halo is on a wire, and his better face on a stick.</summary>
    private static void Swindler(Ink ink)
    {
        var cheat = new Devil(Palette.Hex(0xA478C0), Palette.Teal, 108) { Frown = 14, Lids = 0.5f, Jowl = 84 };
        cheat.Body(ink);
        using (ink.Within(cheat.Trunk))
            ink.Hatch(cheat.Trunk, 90, 40, 13, Palette.Fade(Palette.Cream, 0.45f));
        Waistcoat(ink, Palette.Wine);
        cheat.Arm(ink, -1, -190, -290, -230, -350);
        // The five cards share one pivot and are turned by -58, -39, -20, -1 and 18 degrees; their
        // boxes start 30 above it, which opens the fan. The fist afterwards hides the pivot.
        for (int card = 0; card < 5; card++)
            using (ink.Posed(-238, -360, card * 19 - 58))
            {
                ink.Paint(Form.Box(-36, -160, 36, -30, 7), Palette.Cream, Fine);
                GameIcon.On(ink, Sign.Luck, -8, -128, 44);
            }
        ink.Fist(-236, -366, 34, Palette.Cream);
        cheat.Head(ink, -8, () =>
        {
            Devil.Goatee(ink);
            Devil.Grin(ink);
            foreach (int side in (int[])[-1, 1])
                ink.Stroke(Form.Line(24, 46, 24 + side * 60, 50, 24 + side * 104, 22, 24 + side * 86, 6), 14, null, 1);
            // The wire ends at -70, -214, by the halo's left rim at 6 - 80 = -74, so the two have
            // to move together.
            ink.Stroke(Form.Line(-10, -100, -34, -160, -70, -214), 6, Palette.Iron, 1, 1);
            ink.Hoop(Form.Oval(6, -226, 80, 22), 26, 15, Palette.Gold);
        });
        // This arm follows the head, so that the stick and the mask lie in front of whatever they
        // meet there.
        cheat.Arm(ink, 1, 180, -290, 250, -330);
        ink.Paint(Form.Poly(250, -290, 276, -500, 290, -498, 264, -288), Palette.Oak, Fine);
        ink.Fist(260, -344, 34, Palette.Cream);
        using var mask = ink.Posed(294, -570, 10);
        ink.Paint(Form.Oval(0, -56, 88, 60).Tufts(5, 30, 12, round: true), Palette.Gold, Medium);
        ink.Paint(Form.Oval(0, 6, 76, 90), Palette.Hex(0xF6D8BC), Large);
        foreach (int side in (int[])[-1, 1])
        {
            ink.Stroke(Form.Line(side * 14, -6, side * 32, -20, side * 50, -6), 8);
            ink.Fill(Form.Oval(side * 44, 26, 17, 12), Palette.Rose);
        }
        ink.Stroke(Form.Line(-24, 48, 0, 62, 24, 48), 8, Palette.Wine);
    }

    /// <summary>Flowers in one hand. The other is behind his back.</summary>
    private static void Traitor(Ink ink)
    {
        // A Frown below 0 works the other way: -12 lifts the inner ends of the brows by 9.6, for
        // an innocent look.
        var friend = new Devil(Palette.Hex(0x86A8D0), Palette.Hex(0x3E3A6A), 124) { Frown = -12, Lids = 0.1f, Horns = 1.2f };
        ink.Paint(Form.Blob(-90, -430, -90, -430, 90, -430, 90, -430, 170, -260, 210, -50, 210, -50, 0, -70, -200, -50, -200, -50, -170, -260),
            Palette.Wine, new(7, 26, 6, 0.4f));
        // Cloak, sword and this arm come before Body, so the trunk hides the wrist and whatever of
        // the sword lies behind it.
        using (ink.Posed(-120, -260, -34))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 47, 1.05f);
        friend.Arm(ink, -1, -190, -310, -100, -250);
        friend.Body(ink);
        ink.Paint(Form.Ribbon(Form.Line(-84, -400, 10, -290, 104, -200), _ => 20), Palette.Gold, Fine);
        GameIcon.On(ink, Sign.Friend, 0, -290, 84);
        ink.Paint(Form.Oval(0, -420, 128, 40).Tufts(6, 24, 12, round: true), Palette.Cream, Medium);
        friend.Arm(ink, 1, 180, -300, 262, -330);
        // The stems start from one point, 270, -280, and part higher up; the fist comes after them
        // and closes over the bundle.
        foreach (var (x, y, petals) in new[] { (236f, -500f, Palette.Cream), (372, -470, Palette.Rose), (312, -550, Palette.Moon) })
        {
            ink.Paint(Form.Ribbon(Form.Line(270, -280, 282, -380, x, y), _ => 7), Palette.Leaf, Finish.Flat);
            ink.Paint(Form.Oval(x, y, 42, 42).Tufts(7, 30, 16, round: true), petals, Fine);
            ink.Rivet(x, y, 16, Palette.Gold);
        }
        ink.Fist(276, -340, 34, friend.Skin);
        friend.Head(ink, 9, () =>
        {
            Devil.Grin(ink, 8);
            GameIcon.On(ink, Sign.Tournament, 4, -136, 140);
        });
    }

    /// <summary>It is his foot that somebody has stepped on.</summary>
    private static void Brawler(Ink ink)
    {
        Tone skin = Palette.Hex(0xC8402E);
        var brute = new Devil(skin, skin, 150) { Shoulder = 176, Jowl = 124, Frown = 26, Horns = 1.5f };
        ink.Flames(6, -590, 230, 270);
        brute.Body(ink);
        foreach (int side in (int[])[-1, 1])
        {
            ink.Stroke(Form.Line(side * 8, -370, side * 24, -316, side * 110, -322), 8);
            // Limb is called directly because these arms are thicker, 56 to 38, than the 32 to 25
            // that Devil.Arm has built in.
            ink.Limb(skin, 56, 38, 12, side * 160, -380, side * 296, -380, side * 320, -510);
            ink.Paint(Form.Box(side * 318 - 48, -520, side * 318 + 48, -478, 8), Palette.Iron, Medium);
            ink.Fist(side * 320, -566, 60, skin);
        }
        ink.Paint(Form.Box(-148, -226, 148, -170, 12), Palette.Bog, Medium);
        Setting.Skull(ink, 0, -160, 84);
        // The bandaged foot covers the right hoof that Body has painted, and the same outline
        // clips its hatching.
        var foot = Form.Oval(110, -56, 104, 58, 0.2f);
        ink.Paint(foot, Palette.Linen, Large);
        using (ink.Within(foot))
            ink.Hatch(foot, 66, 30, 5, Palette.InkSoft);
        foreach (var (x, y) in new[] { (246f, -120f), (270, -50), (196, -156) })
            Token.Star(ink, x, y, 22, Palette.Gold, Finish.Flat);
        // The corners lie at 112 and 110, below the upper lip's 50, so the mouth turns down.
        brute.Head(ink, 0, () => ink.Maw(Form.Blob(-72, 112, -72, 112, -50, 58, 14, 50, 78, 58, 98, 110, 98, 110, 14, 134), 5, 4, 24));
    }

    /// <summary>He has brought a box for the heart.</summary>
    private static void Suitor(Ink ink)
    {
        var suitor = new Devil(Palette.Hex(0xE08898), Palette.Hex(0x8E2E5A), 112) { Lids = 0.58f, Frown = -8, Horns = 0.8f };
        // The wings are drawn before the body so that it covers their roots; the negative scale
        // mirrors the left one.
        foreach (int side in (int[])[-1, 1])
            using (ink.Posed(side * 60, -296, 0, side, 1))
                ink.Wing(Palette.Plum, 290);
        suitor.Body(ink);
        Waistcoat(ink, Palette.Cream);
        suitor.Arm(ink, -1, -160, -290, -50, -320);
        ink.Hand(-30, -326, 38, suitor.Skin, 160);
        suitor.Arm(ink, 1, 160, -270, 250, -250);
        ink.Paint(Form.Poly(226, -350, 250, -460, 390, -460, 376, -350), Palette.Wine, Medium);
        ink.Paint(Form.Poly(246, -356, 264, -442, 372, -442, 360, -356), Palette.Cream, Fine);
        ink.Paint(Form.Box(216, -356, 380, -270, 10), Palette.Wine, Medium);
        GameIcon.On(ink, Sign.Friend, 312, -318, 62);
        ink.Fist(262, -262, 40, suitor.Skin);
        suitor.Head(ink, -10, () =>
        {
            ink.Paint(Form.Blob(-84, -66, -70, -126, 10, -170, 96, -156, 124, -196, 124, -196, 116, -104, 30, -78), Palette.Soot, Large);
            ink.Maw(Form.Blob(-44, 62, -44, 62, 14, 70, 70, 54, 70, 54, 44, 92, -8, 94), 5, 0, 13);
            // The stem comes after the mouth so that it runs across the teeth.
            ink.Paint(Form.Ribbon(Form.Line(-110, 96, 10, 80, 130, 66), _ => 6), Palette.Leaf, Finish.Flat);
            ink.Paint(Form.Oval(146, 62, 34, 30).Tufts(8, 26, 9, round: true), Palette.Brick, Fine);
            ink.Stroke(Form.Line(134, 66, 146, 50, 160, 64, 146, 72), 5);
        });
    }

    /// <summary>
    /// Has to come after Body, which would cover it. The outline is fixed, from -50 to 62, and
    /// doesn't follow Girth, so it suits trunks about as narrow as those of its three callers, 100
    /// to 112.
    /// </summary>
    private static void Waistcoat(Ink ink, Tone cloth)
    {
        ink.Paint(Form.Poly(-50, -424, 62, -424, 52, -200, 8, -166, -38, -200), cloth, Medium);
        for (int button = 0; button < 3; button++)
            ink.Rivet(8, -320 + button * 48, 9, Palette.Gold);
    }
}
