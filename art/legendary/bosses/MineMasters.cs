/*
 * Paints the bodies of the mine's masters, one method each, which BossFamily names in its table
 * and runs through Costume. A method opens a Standing scope that lasts until it returns, then lays
 * shapes from back to front, with x = 0 as the middle line, y growing downwards and the ground
 * near 470. Later shapes hide the ends of earlier ones, so the order of the statements is part of
 * the drawing. The beast brings the mood to the face; the remaining shapes are mostly fixed
 * numbers.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The masters of the mine.</summary>
internal static class MineMasters
{
    private static readonly Tone Rock = Hex(0x6C6480);

    /// <summary>He rides in a tub, since walking is for the workers.</summary>
    public static void Foreman(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // The helmet and variant go on a copy, so the caller's beast keeps its own. He is painted
        // whole and the tub comes later, hiding his legs.
        Put(ink, Person.Who(Visage.Goblin, Physique.Hulk, Attire.Overalls, Rust, Gear.Whip, Traits.Moustache),
            b with { Hat = Hats.PitHelmet, Variant = 4 }, 0, 450, 0.94f);
        ink.Metal(Form.Poly(-40, 146, -120, 146, -120, 164, -70, 164), Gold, Trim);
        ink.Metal(Form.Oval(-112, 168, 22, 22), Gold, Trim);
        Puff(ink, -150, 112, 22, Cream);
        // Skipping -1, 0 and 1 leaves gems at x = -138, -92, 92 and 138, with the middle kept free
        // for him.
        for (int i = -3; i <= 3; i++)
            if (Math.Abs(i) > 1)
                ink.Gem(i * 46, 328, 26, Gold, 1, i * 20);
        ink.Metal(Form.Poly(-176, 340, 176, 340, 144, 452, -144, 452), Iron, Mass);
        ink.Metal(Form.Box(-188, 330, 188, 356, 6), Rust, Detail);
        for (int i = -4; i <= 4; i++)
            ink.Rivet(i * 40, 343, 5, Steel);
        foreach (int s in Sides)
            BuildingParts.Wheel(ink, s * 92, 430, 34, Steel);
    }

    public static void Drowned(Ink ink, Beast b)
    {
        Tone water = Hex(0x5C9CA4);
        using var _ = Standing(ink, 220);
        Put(ink, Person.Who(Visage.Zombie, Physique.Stout, Attire.Overalls, Ochre, Gear.Pick, Traits.Beard, Hex(0x88B0B4), Leaf), b, 0, 470);
        var glass = Form.Oval(-4, 132, 112, 112);
        // The water is clipped to the helmet's glass and starts at y = 84, below the top of the
        // glass at 20, so some air is left. It is see-through to keep the face visible, and the
        // brass hoop then covers the clipped edge.
        using (ink.Within(glass))
            ink.Fill(Form.Box(-130, 84, 130, 260).Wobble(1, 5, 40), Fade(water.Base, 0.34f));
        ink.Hoop(glass, 26, 16, Brass);
        // Ten steps of 0.628 radians make one full turn, so the rivets sit evenly on the hoop.
        for (int i = 0; i < 10; i++)
            ink.Rivet(-4 + 112 * MathF.Cos(i * 0.628f), 132 + 112 * MathF.Sin(i * 0.628f), 6, Bronze);
        ink.Stroke(Form.Line(-94, 110, -76, 68, -40, 44), 9, Fade(Cream, 0.8f));
        ink.Paint(Form.Blob(20, 62, 44, 50, 62, 60, 78, 48, 78, 48, 76, 76, 76, 76, 62, 66, 42, 76), Pumpkin, Trim);
        foreach (var (x, y) in new[] { (-110f, 250f), (84f, 236f), (110f, 300f) })
            ink.Limb(Leaf, 12, 5, 1, x, y, x + 14, y + 36, x - 6, y + 70, x + 8, y + 104);
        // Only points above y = 450 are ruffled, which gives the pool waves on its far edge and a
        // smooth near one. It comes last to hide his feet.
        ink.Paint(Form.Oval(0, 452, 214, 22).Tufts(2, 44, 22, 0.5f, -0.6f, p => p.Y < 450), water, Detail);
    }

    /// <summary>A serpent of crystal that has come out of the rock.</summary>
    public static void Vein(Ink ink, Beast b)
    {
        Tone ice = Hex(0x64B8D4);
        using var _ = Standing(ink, 210);
        // The spine runs from the ground up to the head, so a fraction of 0 is the foot and 1 the
        // neck's top. The back shards, the neck and its plates are all placed along it.
        var spine = Form.Line(60, 430, 120, 360, 140, 270, 70, 170, 0, 140).Resample(30);
        // The back shards come before the neck, which hides their roots. They sit from 2 / 7.5 =
        // 0.27 to 6 / 7.5 = 0.8 of the way up, 116 long for even i and 138 for odd.
        for (int i = 2; i < 7; i++)
        {
            var (at, angle) = spine.Along(i / 7.5f);
            Shard(ink, at.X, at.Y, angle + 180, 116 + i % 2 * 22, i % 2 == 0 ? ice : Witch);
        }
        // The ribbon narrows from 74 at the foot to 56 at the head.
        var neck = Form.Ribbon(spine, t => 74 - 18 * t);
        ink.Paint(neck, Rock, Mass);
        using (ink.Within(neck))
            for (int i = 0; i < 9; i++)
            {
                var (at, angle) = spine.Along(i / 9f);
                // Declared inside the loop body, so the pose ends with each round; otherwise the
                // plates would be placed relative to one another.
                using var ring = ink.Posed(at.X, at.Y, angle);
                ink.Paint(Form.Poly(-22, -84, 24, -84, 30, -28, 4, -14, -22, -30), ice.Darker(0.2f), Trim);
                ink.Stroke(Form.Line(24, -20, 10, 16, 10, 16, 28, 40, 28, 40, 16, 76), 5);
                ink.Gem(-4, 26, 8, Arcane);
            }
        // The boulders cover the foot of the neck, so it seems to come out of the ground.
        foreach (var (x, size) in new[] { (-120f, 96f), (130f, 110f), (0f, 120f) })
            Land.Rock(ink, x, 470, size, Rock);
        for (int i = 0; i < 4; i++)
            Shard(ink, -60 + i * 34, 110 + i * i * 4, -6 + i * 26, 108 + i % 3 * 14, i % 2 == 0 ? Witch : ice);
        // In any mood but Calm the front of the lower jaw drops by 22, for instance from 270 to
        // 292. The mouth's lower corner takes the same amount, so no gap opens between the two.
        float gape = b.Mood == Mood.Calm ? 0 : 22;
        ink.Maw(Form.Poly(-212, 196, -80, 186, 30, 180, -20, 262, -176, 276 + gape), 6, 5, 36);
        Facets(ice.Darker(0.3f), new(-40, 280), -190, 270 + gape, -30, 252, 30, 176, 66, 200, 20, 296, -150, 312 + gape);
        Facets(ice, new(-56, 130), -226, 200, -214, 146, -140, 122, -96, 66, 10, 62, 76, 124, 56, 196, -70, 196);
        ink.Fill(Form.Poly(-196, 164, -170, 152, -174, 172), Palette.Ink);
        // The scowl replaces the temper the beast came with, while its mood still counts.
        Eyes(ink, b with { Temper = Temper.Scowling }, -46, 132, 27, ice, Witch);
        Shard(ink, -168, 140, -20, 72, Witch);

        // Paints a cut stone: each edge of the outline makes a triangle with the peak. The corners
        // are x, y pairs in one flat list, so their count has to be even, and the remainder joins
        // the last corner to the first. With eight corners, 16 numbers, edges at i = 0 to 6 are
        // lightened with Cream and those at 8 to 14 shaded with Royal, alternating between 0.16
        // and 0.4.
        void Facets(Tone tone, SKPoint peak, params ReadOnlySpan<float> corners)
        {
            ink.Paint(Form.Poly(corners), tone, Detail);
            for (int i = 0; i < corners.Length; i += 2)
            {
                int next = (i + 2) % corners.Length;
                ink.Fill(Form.Poly(peak.X, peak.Y, corners[i], corners[i + 1], corners[next], corners[next + 1]),
                    Fade(i < corners.Length / 2 ? Cream : Royal, i % 4 == 0 ? 0.16f : 0.4f));
            }
            ink.Contour(Form.Poly(corners), 5);
        }
    }

    public static void Pump(Ink ink, Beast b)
    {
        Tone iron = Hex(0x4C7C68);
        using var _ = Standing(ink, 220);
        BuildingParts.Wheel(ink, 140, 366, 88, Brick);
        Rod(ink, Steel, 8, 206, 150, 170, 340);
        ink.Limb(Iron, 15, 12, 0, 0, 44, 110, 40, 170, 90, 214, 160);
        ink.Rivet(214, 160, 21, Brass);
        ink.Metal(Form.Box(-14, 30, 14, 90), Steel, Detail);
        ink.Metal(Form.Poly(-84, 300, 84, 300, 124, 470, -124, 470), iron.Darker(0.2f), Mass);
        ink.Metal(Form.Box(-106, 90, 106, 350, 36), iron, Mass);
        // The bands come after the body and its base because they cover the edges: the one at 342
        // spans 328 to 356 and hides the body's lower edge at 350.
        foreach (var (y, half) in new[] { (84f, 120f), (342f, 116f), (456f, 140f) })
        {
            ink.Metal(Form.Box(-half, y - 14, half, y + 14, 9), Brass, Detail);
            for (int i = -2; i <= 2; i++)
                ink.Rivet(i * 46, y, 5, Iron);
        }
        Contraptions.Dial(ink, 0, 398, 32, -80);
        Eyes(ink, b, -4, 168, 31, iron, Ember);
        ink.Maw(Form.Blob(-50, 280, -50, 280, 20, 272, 86, 254, 86, 254, 60, 314, -20, 320), 5, 4, 16);
        // The spout comes after the eyes and mouth since it sticks out in front of them. Its
        // mouthpiece ends at 318 and the drop begins just below, at 332.
        ink.Metal(Form.Ribbon(Form.Line(-10, 228, -110, 226, -176, 246, -190, 306).Resample(20), t => 25 + 5 * t), Brass, Detail);
        ink.Metal(Form.Box(-230, 296, -150, 318, 8), Bronze, Trim);
        ink.Paint(Form.Blob(-190, 332, -190, 332, -172, 374, -190, 390, -208, 374), Arcane, Trim);
    }

    /// <summary>A mole, half out of its hill.</summary>
    public static void Digger(Ink ink, Beast b)
    {
        Tone fur = Hex(0x60546C), pink = Hex(0xE8A098);
        using var _ = Standing(ink, 230);
        ink.Paint(Form.Blob(-150, 440, -150, 440, -140, 240, -96, 110, 0, 76, 100, 116, 146, 250, 156, 440, 156, 440).Tufts(2, 28, 8, 0, 0.6f), fur,
            Mass);
        ink.Fill(Form.Oval(-10, 370, 86, 84).Tufts(3, 22, 9), fur.Light);
        foreach (int s in Sides)
        {
            ink.Limb(fur, 44, 34, 3, s * 100, 280, s * 160, 320, s * 170, 270);
            ink.Hand(s * 172, 256, 54, pink, 90 + s * 8, Steel, 4);
        }
        Eyes(ink, b, -12, 158, 21, fur, Ochre);
        // The goggles are centred on x = -12 like the eyes, at -41 and 17, so the two have to be
        // moved together.
        foreach (int s in Sides)
            ink.Hoop(Form.Oval(s * 29 - 12, 158, 29, 29), 13, 7, Brass);
        // The muzzle and nose painted next cover the top of this oval, leaving an open mouth below
        // them.
        ink.Maw(Form.Oval(-16, 256, 56, 36), 2, 0, 36);
        ink.Paint(Form.Oval(-22, 214, 58, 30), fur.Lighter(0.6f), Detail);
        ink.Paint(Form.Oval(-34, 206, 27, 21).Tufts(1, 15, 13), pink, Trim);
        Put(ink, Hats.PitHelmet, 0, 104, 1.05f, 3);
        // The hill is painted last to bury the mole's lower half. Only points above y = 460 are
        // ruffled, which keeps its base flat.
        var hill = Form.Blob(-240, 470, -240, 470, -170, 404, 0, 424, 170, 400, 240, 470, 240, 470)
            .Tufts(4, 36, 9, where: p => p.Y < 460, round: true);
        ink.Paint(hill, Walnut, Mass);
        ink.Spots(hill, 14, 9, Stone);
    }

    /// <summary>Mostly beard, on a heap of what he has counted.</summary>
    public static void King(Ink ink, Beast b)
    {
        Tone skin = Hex(0x9C94A8), beard = Hex(0xE8C060);
        using var _ = Standing(ink, 230);
        ink.Paint(Form.Blob(-150, 190, 0, 150, 150, 190, 200, 430, 200, 430, -200, 430, -200, 430), Wine, Mass);
        var heap = Form.Blob(-244, 470, -244, 470, -180, 400, 0, 376, 180, 400, 244, 470, 244, 470);
        ink.Paint(heap, Brass, Mass);
        // The remainders scatter the coins without dice, so the heap looks the same each time. For
        // i = 1 the tilt is 31 - 25 = 6, x is (83 - 200) * 0.92, about -108, and y is 434. Lower
        // rows spread wider, as the heap does.
        for (int i = 0; i < 34; i++)
            ink.Paint(Form.Oval(0, 0, 17, 9).Turn(i * 31 % 50 - 25, 0, 0).Move((i * 83 % 400 - 200) * (0.76f + i % 3 * 0.16f), 412 + i % 3 * 22),
                Gold, Trim);
        foreach (int s in Sides)
        {
            ink.Limb(Wine, 40, 32, 3, s * 120, 210, s * 190, 290, s * 180, 340);
            ink.Paint(Form.Oval(s * 124, 206, 66, 44).Tufts(s, 22, 8, round: true), Linen, Detail);
            ink.Spots(Form.Oval(s * 124, 206, 50, 30), 6, 5, Soot);
        }
        // The staff goes in before the fists, so that a hand closes over it.
        Put(ink, Gear.Staff, 186, 290, 0.86f, 3);
        foreach (int s in Sides)
        {
            ink.Fist(s * 182, 344, 38, skin);
            ink.Gem(s * 182 - 16, 344, 11, s < 0 ? Brick : Arcane);
        }
        // Head, beard, face, nose and crown have to follow in this order: the beard covers the
        // chin, and the face must stay on top of the beard.
        ink.Paint(Form.Oval(-4, 156, 88, 80, 0.2f), skin, Mass);
        ink.Paint(Form.Blob(-92, 160, -4, 190, 86, 160, 110, 270, 60, 380, -8, 430, -8, 430, -76, 380, -118, 270).Tufts(2, 34, 13, 0, 0.9f), beard,
            Mass);
        ink.Strands(Form.Line(-80, 220, -84, 300, -30, 390), Form.Line(74, 220, 76, 300, 16, 390), 7, 6, beard.Dark);
        Face(ink, b, -10, 146, 24, skin, Gold);
        ink.Paint(Form.Oval(-14, 174, 29, 22), skin.Toward(Brick, 0.3f), Detail);
        Put(ink, Hats.Crown, -2, 102, 0.86f);
    }

    /// <summary>
    /// The crystal stands on x, y and points up before it is turned. Its shoulders lie 32 below the
    /// tip, so the length must be well over 32: the shortest one here, 72, has its tip at -72 and
    /// its shoulders at -40.
    /// </summary>
    private static void Shard(Ink ink, float x, float y, float degrees, float length, Tone tone)
    {
        using var _ = ink.Posed(x, y, degrees);
        ink.Paint(Form.Poly(-18, 0, -25, 32 - length, 0, -length, 25, 32 - length, 18, 0), tone, Detail);
        ink.Fill(Form.Poly(-14, 0, -20, 34 - length, 0, 6 - length, -2, 0), Fade(Cream, 0.4f));
    }
}
