/*
 * Draws the objects that Costume can set beside a monster: it moves the origin to the ground,
 * casts a shadow and then calls the role's Prop with the Ink. The methods here keep no state of
 * their own and draw around 0, 0, with y negative upwards and the rearmost form first. Some only
 * place an icon through Emblem or reuse a drawing from Props or Features, while the others build
 * the object from forms. Pole and Writing supply shafts and lines of script, and the finishes Mass
 * and Part are shared by the whole partial class.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Large things that tell who a monster is. They stand on 0, 0, at most 200 units wide and 330 high.</summary>
internal static partial class Belongings
{
    /// <summary>
    /// Mass goes on the main body of an object and Part on its smaller pieces. A change to either
    /// shows in many drawings at once.
    /// </summary>
    private static readonly Finish Mass = new(5.5f, 18, 5, 0.4f), Part = new(4.6f, 8, 3, 0);

    /// <summary>
    /// The methods from here to Egg borrow the icon of a sign, so redrawing that icon changes the
    /// belonging too. The names need not match: Roast shows Sign.Constitution and Letter shows
    /// Sign.Mail.
    /// </summary>
    public static void Key(Ink ink) => Emblem(ink, Sign.Key);
    public static void Bell(Ink ink) => Emblem(ink, Sign.Bell);
    public static void Clock(Ink ink) => Emblem(ink, Sign.Clock);
    public static void Hourglass(Ink ink) => Emblem(ink, Sign.Hourglass);
    public static void Letter(Ink ink) => Emblem(ink, Sign.Mail);
    public static void Mug(Ink ink) => Emblem(ink, Sign.Tavern);
    public static void Lens(Ink ink) => Emblem(ink, Sign.Search);
    public static void Trophy(Ink ink) => Emblem(ink, Sign.HallOfFame);
    public static void Roast(Ink ink) => Emblem(ink, Sign.Constitution);
    public static void Lute(Ink ink) => Emblem(ink, Sign.Bard);
    public static void Potion(Ink ink) => Emblem(ink, Sign.MagicShop);
    public static void Padlock(Ink ink) => Emblem(ink, Sign.Lock);
    public static void Heart(Ink ink) => Emblem(ink, Sign.Friend);
    public static void Cog(Ink ink) => Emblem(ink, Sign.Options);
    public static void Logs(Ink ink) => Emblem(ink, Sign.Wood);
    public static void Egg(Ink ink) => Emblem(ink, Sign.Egg);
    /// <summary>
    /// Its own shadow is off because Costume casts one before it calls a prop; otherwise there
    /// would be two.
    /// </summary>
    public static void Barrel(Ink ink) => Props.Barrel(ink, 0, 0, 150, 190, Oak, shadow: false);

    /// <summary>
    /// The tilt of 176 degrees turns the sword nearly upside down, so it is hung from a point 280
    /// above the ground.
    /// </summary>
    public static void LongSword(Ink ink) => Features.Put(ink, Gear.Sword, -14, -280, 1.28f, 176);

    /// <summary>Houses that show how large their visitor is.</summary>
    public static void Hamlet(Ink ink)
    {
        // Width is half the width of the walls. The tower stands first, hence at the back, and the
        // low house last, in front. With eaves the row runs from -54 - 32 - 9 = -95 to 58 + 30 + 9
        // = 97, just inside the 200 units allowed.
        foreach (var (x, height, width, roof) in new[]
        {
            (6f, 130f, 18f, Teal), (-54f, 62f, 32f, Brick), (58f, 54f, 30f, Rust), (0f, 38f, 28f, Wine)
        })
        {
            ink.Paint(Form.Box(x - width, -height, x + width, 0), Linen, Part);
            // The eaves stick out 9 on both sides and the ridge sits 3 right of the middle. The
            // last house, 38 high, gets its ridge at 3, -80.
            ink.Paint(Form.Poly(x - width - 9, -height, x + 3, -height - 42, x + width + 9, -height), roof, Part);
            foreach (int side in Sides)
                ink.Fill(Form.Box(x + side * width * 0.45f - 5, 10 - height, x + side * width * 0.45f + 5, 25 - height), Walnut);
        }
    }

    public static void Tombstone(Ink ink)
    {
        // A using block rather than a declaration, so that the tilt ends before the moss, which
        // has to lie level on the ground.
        using (ink.Posed(0, 0, -5))
        {
            ink.Paint(Form.Blob(-74, 0, -74, 0, -76, -150, -46, -206, 46, -206, 76, -150, 74, 0, 74, 0).Wobble(2, 3), Stone, Mass);
            GameIcon.On(ink, Sign.Raid, 0, -146, 76);
            Writing(ink, 44, -88, 3);
        }
        ink.Foliage(Form.Oval(0, -6, 86, 16), Moss, 20, Part);
    }

    public static void Pickaxe(Ink ink)
    {
        Pole(ink, 250);
        ink.Metal(Form.Blob(-100, -196, -100, -196, -56, -254, 0, -270, 56, -254, 100, -196, 100, -196, 0, -228), Steel, Mass);
        // The rock comes after the pole and hides its foot; the nuggets then go on top of the
        // rock.
        ink.Paint(Form.Blob(-84, 0, -84, 0, -64, -58, 6, -78, 70, -50, 84, 0, 84, 0).Wobble(1, 6), Slate, Mass);
        ink.Gem(-30, -40, 19, Gold);
        ink.Gem(32, -28, 14, Gold);
    }

    public static void Crystals(Ink ink)
    {
        ink.Gem(-44, -72, 36, Witch, 2.1f, -20);
        ink.Gem(48, -66, 32, Witch, 2.1f, 22);
        // The middle crystal is last, so it stands in front of the two that lean outwards.
        ink.Gem(0, -112, 48, Arcane, 2.4f);
    }

    public static void Lantern(Ink ink)
    {
        ink.Limb(Walnut, 11, 9, 0, 44, 4, 48, -160, 40, -290, -10, -316, -40, -286);
        ink.Stroke(Form.Line(-36, -290, -36, -250), 7, null, 1, 1);
        // Glass, flame, roof and base share the middle x of -36, below the hook; shift them
        // together. The roof and base come last to cover the glass edges at -226 and -136.
        ink.Paint(Form.Poly(-78, -226, 6, -226, -4, -136, -68, -136), Candle, Part);
        ink.Flames(-36, -146, 34, 60);
        ink.Paint(Form.Poly(-90, -222, -36, -264, 18, -222), Iron, Part);
        ink.Paint(Form.Box(-76, -142, 4, -124, 4), Iron, Part);
    }

    public static void Moneybag(Ink ink)
    {
        ink.Paint(Form.Blob(-26, -150, -52, -204, 0, -190, 50, -206, 26, -150), Plaster, Part);
        ink.Paint(Form.Blob(-24, -156, 24, -156, 80, -84, 76, -12, 0, 0, -76, -12, -80, -84), Plaster, Mass);
        // The band from -164 to -146 covers the seam where the neck ends at -150 and the sack
        // begins at -156.
        ink.Paint(Form.Box(-34, -164, 34, -146, 8), Brick, Part);
        GameIcon.On(ink, Sign.Gold, -2, -74, 92);
        // The coins rise 13 at a time but are 20 high, so each overlaps the one below by 7; the
        // middle one is shifted 5 to the right.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(62 + i % 2 * 5, -8 - i * 13, 28, 10), Gold, Part);
    }

    public static void Drum(Ink ink)
    {
        ink.Paint(Form.Box(-82, -136, 82, 0, 16), Brick, Mass);
        ink.Stroke(Form.Line(-76, -116, -76, -116, -40, -20, -40, -20, 0, -112, 0, -112, 40, -20, 40, -20, 76, -116), 7, Cream, 1, 1);
        // This band starts at -24 and hides the lower bends of the cord at -20, so it must follow
        // the stroke.
        ink.Paint(Form.Box(-86, -24, 86, 0, 8), Gold, Part);
        ink.Paint(Form.Oval(0, -134, 86, 26), Linen, Part);
        foreach (int side in Sides)
        {
            // Each stick starts 14 across the middle from the side where it ends, so the two cross
            // above the drumhead.
            ink.Limb(Pine, 7, 7, 0, side * -14, -138, side * 24, -186, side * 58, -228);
            ink.Rivet(side * 58, -228, 17, Cream);
        }
    }

    public static void Scroll(Ink ink)
    {
        ink.Paint(Form.Blob(-66, -256, -66, -256, 62, -256, 62, -256, 54, -130, 72, -16, 72, -16, -58, -16, -58, -16, -74, -130), Parchment, Mass);
        // The rollers are painted over the sheet to hide its cut edges at -256 and -16.
        ink.Paint(Form.Box(-82, -278, 78, -244, 16), ParchmentDark, Part);
        ink.Paint(Form.Box(-72, -32, 86, 0, 16), ParchmentDark, Part);
        Writing(ink, 44, -216, 5);
        ink.Paint(Form.Oval(22, -72, 27, 27).Wobble(1, 3, 12), Brick, Part);
    }

    public static void Spyglass(Ink ink)
    {
        foreach (float foot in new[] { -62f, 62f, 6f })
            ink.Limb(Walnut, 9, 8, 0, 0, -190, foot / 2, -92, foot, 4);
        using var _ = ink.Posed(0, -204, 24);
        // Counts down so that the thin end is painted first and each wider section overlaps it by
        // 10: half heights 16, 24 and 32, with the widest on the left, where the lens goes.
        for (int i = 2; i >= 0; i--)
            ink.Metal(Form.Box(-88 + i * 58, -32 + i * 8, -20 + i * 58, 32 - i * 8, 6), i == 1 ? Wine : Brass, Part);
        ink.Paint(Form.Oval(-86, 0, 12, 31), Arcane, Part);
    }

    public static void Balance(Ink ink)
    {
        ink.Paint(Form.Blob(-50, 0, -50, 0, -10, -34, -8, -256, 8, -256, 10, -34, 50, 0, 50, 0), Brass, Part);
        // These points lie on the beam, which climbs 20 in 70: at 58 from the middle that is about
        // 16 either way from -240. If the beam gets another slope, change both y values, or the
        // pans come loose. The beam is painted last and covers the cord tops.
        foreach (var (x, y) in new[] { (-58f, -224f), (58f, -256f) })
        {
            ink.Stroke(Form.Line(x - 32, y + 96, x, y, x, y, x + 32, y + 96), 5, null, 1, 1);
            ink.Paint(Form.Blob(x - 38, y + 94, x - 38, y + 94, x + 38, y + 94, x + 38, y + 94, x, y + 124), Gold, Part);
        }
        ink.Limb(Gold, 9, 9, 0, -70, -220, 0, -240, 70, -260);
    }

    public static void Cauldron(Ink ink)
    {
        ink.Limb(Pine, 9, 11, 0, 0, -120, -26, -190, -52, -254);
        ink.Paint(Form.Oval(0, -146, 66, 24).Tufts(2, 30, 12, round: true), Fel, Part);
        ink.Metal(Form.Oval(0, -80, 86, 68), Slate, Mass);
        ink.Paint(Form.Box(-82, -148, 82, -124, 12), Iron, Part);
        // The fire is last, so it licks up in front of the pot.
        ink.Flames(0, 0, 110, 66);
    }

    public static void Bonfire(Ink ink)
    {
        ink.Flames(0, -24, 150, 220);
        foreach (int side in Sides)
            ink.Limb(Walnut, 17, 17, 0, side * 84, -8, 0, -26, side * -66, -48);
    }

    public static void Anchor(Ink ink)
    {
        ink.Hoop(Form.Oval(0, -250, 25, 25), 23, 13, Steel);
        ink.Metal(Form.Box(-13, -230, 13, -20, 6), Steel, Part);
        ink.Paint(Form.Box(-58, -208, 58, -182, 10), Oak, Part);
        // The arms cover the lower end of the shank at -20, as the shank covers the foot of the
        // ring.
        ink.Metal(Form.Blob(-90, -124, -90, -124, -46, -84, -46, -84, -58, -74, 0, -38, 58, -74, 46, -84, 46, -84, 90, -124, 90, -124, 76, -40,
            0, 2, 0, 2, -76, -40), Steel, Mass);
    }

    public static void Signpost(Ink ink)
    {
        Pole(ink, 296);
        foreach (var (y, side) in new[] { (-250f, -1), (-176f, 1) })
        {
            // A side of -1 mirrors the board, so its point at 92 looks left. The tilt changes sign
            // as well, which keeps the two boards alike.
            using var _ = ink.Posed(0, y, side * 7, side, 1);
            ink.Paint(Form.Poly(-66, -28, 56, -28, 92, 0, 56, 28, -66, 28), Pine, Part);
            Writing(ink, 46, -9, 2);
        }
    }

    public static void Balloons(Ink ink)
    {
        foreach (var (x, y, tone) in new[] { (-46f, -220f, Teal), (46f, -236f, Ochre), (-6f, -282f, Brick) })
        {
            ink.Stroke(Form.Line(0, -20, x * 0.3f, y * 0.5f, x, y), 3, Linen, 1, 1);
            ink.Paint(Form.Oval(x, y, 42, 50), tone, Mass);
            ink.Fill(Form.Oval(x - 16, y - 20, 8, 13), Fade(Cream, 0.8f));
        }
        // The strings meet at 0, -20, behind this weight, so it has to be painted after them.
        ink.Paint(Form.Poly(-20, -40, 20, -40, 32, 0, -32, 0), Iron, Part);
    }

    public static void Tuba(Ink ink)
    {
        ink.Limb(Brass, 15, 24, 0, 40, -170, 72, -90, 50, -22, -20, -22, -30, -130);
        ink.Metal(Form.Blob(-52, -90, -52, -90, -56, -190, -96, -256, -96, -256, 50, -256, 50, -256, 4, -190, -4, -90, -4, -90), Gold, Mass);
        // The oval is centred on -23 because the bell's mouth runs from -96 to 50.
        ink.Paint(Form.Oval(-23, -256, 74, 19), Bronze, Part);
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Box(4 + i * 17, -140, 18 + i * 17, -66, 5), Silver, Finish.Small);
    }

    public static void Tooth(Ink ink)
    {
        ink.Paint(Form.Blob(0, -180, 54, -196, 82, -140, 62, -70, 42, 0, 20, -30, 0, -74, -20, -30, -42, 0, -62, -70, -82, -140, -54, -196),
            Cream, Mass);
        ink.Spark(-40, -156, 26, Gold);
    }

    public static void Apple(Ink ink)
    {
        ink.Limb(Walnut, 8, 7, 0, 0, -130, 2, -164, 14, -192);
        ink.Paint(Form.Blob(8, -166, 8, -166, 40, -198, 80, -190, 80, -190, 50, -160), Leaf, Part);
        ink.Paint(Form.Blob(0, -138, 52, -152, 84, -90, 46, -4, 0, -10, -46, -4, -84, -90, -52, -152), Brick, Mass);
        ink.Fill(Form.Oval(-44, -108, 12, 22), Fade(Cream, 0.7f));
    }

    public static void Banner(Ink ink)
    {
        using var _ = ink.Posed(0, 0, -3);
        Pole(ink, 316);
        ink.Paint(Form.Poly(-68, -290, 68, -290, 68, -100, 0, -140, -68, -100).Wobble(1, 4), Royal, Mass);
        ink.Paint(Form.Box(-84, -302, 84, -284, 8), Gold, Part);
        GameIcon.On(ink, Sign.Honour, 0, -214, 100);
    }

    public static void Coffin(Ink ink)
    {
        var box = Form.Poly(-40, -284, 34, -284, 74, -206, 44, 0, -44, 0, -78, -206);
        ink.Paint(box, Walnut, Mass);
        // The lining is the same outline shrunk around 0, -146, near the middle of the box, not
        // around the ground. Its top moves from -284 to about -267 and its foot from 0 to about
        // -17, which leaves a rim at both ends.
        ink.Paint(box.Scale(0.74f, 0.88f, 0, -146), Wine, Part);
        ink.Paint(Form.Box(-34, -244, 30, -200, 16), Cream, Part);
    }

    public static void Bomb(Ink ink)
    {
        ink.Limb(Linen, 6, 6, 0, 10, -160, 6, -196, -34, -212);
        ink.Flames(-40, -204, 44, 62);
        ink.Paint(Form.Box(-14, -172, 34, -130, 5), Brass, Part);
        // The ball comes after the fuse and cap and covers the cap's lower edge, since its top
        // reaches -152.
        ink.Metal(Form.Oval(0, -76, 78, 76), Dusk, Mass);
    }

    public static void Weight(Ink ink)
    {
        ink.Hoop(Form.Oval(0, -160, 32, 32), 26, 16, Steel);
        ink.Metal(Form.Poly(-56, -140, 56, -140, 88, 0, -88, 0), Slate, Mass);
        GameIcon.On(ink, Sign.Strength, 0, -68, 96);
    }

    public static void Column(Ink ink)
    {
        ink.Paint(Form.Poly(-48, -20, -46, -250, -16, -222, 8, -244, 46, -196, 48, -20), Linen, Mass);
        // The grooves start about 20 below the broken edge, so they don't run out past the stone.
        // Lower them if you lower the edge.
        ink.Strands(Form.Line(-28, -214, -28, -34), Form.Line(28, -196, 28, -34), 4, 6, ParchmentDark);
        ink.Paint(Form.Box(-70, -32, 70, 0, 6), Linen, Part);
        ink.Foliage(Form.Oval(-40, -52, 26, 40), Leaf, 18, Part);
    }

    private static void Emblem(Ink ink, Sign sign) => GameIcon.On(ink, sign, 0, -92, 216);

    /// <summary>
    /// Height is positive and is measured up from the ground. The pole stands upright at x = 0, so
    /// a caller that wants it tilted must pose the ink first, as Banner does.
    /// </summary>
    private static void Pole(Ink ink, float height) => ink.Paint(Form.Box(-10, -height, 10, 0, 6), Oak, Part);

    /// <summary>
    /// Top is the y of the first line, and further lines follow every 22 units. Odd ones stop 18
    /// short on the right: for 44, -216 and 5 the lines lie from -216 to -128 and end at 44, 26,
    /// 44, 26, 44.
    /// </summary>
    private static void Writing(Ink ink, float halfWidth, float top, int lines)
    {
        for (int i = 0; i < lines; i++)
            ink.AddStroke(Form.Line(-halfWidth, top + i * 22, 0, top + i * 22 - 3, halfWidth - i % 2 * 18, top + i * 22), 6, 0.8f, 0.6f);
        // The loop only adds strokes; this call paints them together in one colour, so it must
        // come after the loop.
        ink.FlushStrokes(InkSoft);
    }
}
