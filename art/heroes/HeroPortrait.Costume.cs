/*
 * Paints what surrounds a portrait's face: the ground behind it and the clothes of the hero's
 * class. Dress supplies the class colours for both. Ground renders a backdrop alone, from a class
 * number or the name of a prize, while CostumeBehind and Costume add the clothing in two layers,
 * split so that something can be painted between them. Costume lays down a torso first and then
 * calls the helpers for folds, fur, leaves and the like. Most widths are multiplied by the skull's
 * Shoulders and measured from ChestX, so the clothes follow the build.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    /// <summary>
    /// HeroFigure reads this too, so a change here recolours the coat of the full figure as well.
    /// </summary>
    public static readonly SKColor HuntersCoat = Palette.Hex(0x8A5434);

    /// <summary>
    /// The axis from which the costumes are measured. Several shapes reach further to the right of
    /// it than to the left, as on a body that is slightly turned.
    /// </summary>
    private const float ChestX = 272;

    /// <summary>
    /// The last arm is the bard's and also catches values outside the enum, so that a ground is
    /// found for any number.
    /// </summary>
    private static (SKColor Cloth, SKColor Trim, SKColor Ground) Dress(HeroClass hero) => hero switch
    {
        HeroClass.Warrior => (Palette.Brick, Palette.Steel, Palette.Hex(0xB98F5E)),
        HeroClass.Mage => (Palette.Royal, Palette.Gold, Palette.Hex(0x7E78A8)),
        HeroClass.Scout => (Palette.Moss, Palette.Leather, Palette.Hex(0x8FA67A)),
        HeroClass.Assassin => (Palette.Hex(0x4A3F52), Palette.Wine, Palette.Hex(0x8C6C77)),
        HeroClass.BattleMage => (Palette.Plum, Palette.Arcane, Palette.Hex(0x6F9AA0)),
        HeroClass.Berserker => (Palette.Leather, Palette.Bone, Palette.Hex(0xC07B55)),
        HeroClass.DemonHunter => (HuntersCoat, Palette.Silver, Palette.Hex(0x8E8A74)),
        HeroClass.Druid => (Palette.Leaf, Palette.Oak, Palette.Hex(0xA9A86A)),
        _ => (Palette.Wine, Palette.Ochre, Palette.Hex(0xCFA05A))
    };

    /// <summary>What is behind a face: that of a class by its number, or a prize.</summary>
    public static SKImage Ground(string name, int size)
    {
        // Class numbers in names start at 1: "3" becomes the class with value 2. A name that is
        // neither a metal nor a number falls back to the class with value 0.
        var color = name switch
        {
            "gold" => Palette.Gold,
            "silver" => Palette.Silver,
            "bronze" => Palette.Bronze,
            _ => GroundOf((HeroClass)(int.TryParse(name, out int number) ? number - 1 : 0))
        };
        // Length tells prizes from classes: "3" gets a plain ground, "gold" gets rays and laurel.
        // The second callback is empty, because nothing stands in front of this ground.
        return Studio.Portrait(size, Dice.Seed(name), ink => Backdrop(ink, color, Dice.Seed(name), isPrize: name.Length > 1), _ => { });
    }

    private static SKColor GroundOf(HeroClass hero) => Dress(hero).Ground;

    private static void Backdrop(Ink ink, SKColor ground, int seed, bool isPrize = false)
    {
        ink.Paint(Form.Box(-4, -4, 516, 516), ground, Finish.Bare);
        // The sunburst has to come before the light, which then softens its middle where the face
        // will be.
        if (isPrize)
            Sunburst(ink, ground);
        // Light behind the face, and an engraver's rays round it.
        ink.Fill(Form.Oval(206, 190, 230, 214).Wobble(seed, 4, 60), Palette.Fade(Palette.Cream, 0.2f));
        // The smaller oval lies on the larger one, so the light is strongest behind the face. Its
        // seed differs by one, which keeps the two wobbling edges from running alike.
        ink.Fill(Form.Oval(196, 176, 168, 158).Wobble(seed + 1, 4, 60), Palette.Fade(Palette.Cream, 0.2f));
        for (int i = 0; i < 64; i++)
        {
            // The rays stand 360 / 64, or about 5.6 degrees, apart, each a little off its place.
            // With i = 16, no jitter, near = 240 and far = 400, a ray runs straight down from
            // (206, 430) to (206, 590), past the backdrop's edge at 516.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 64 + ink.Dice.Around(0, 0.02f));
            float near = ink.Dice.Range(236, 262), far = ink.Dice.Range(330, 420);
            ink.AddStroke(Form.Line(206 + c * near, 190 + s * near, 206 + c * (near + far) / 2, 190 + s * (near + far) / 2, 206 + c * far,
                190 + s * far), 7, 0.05f, 0.9f);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Shade(ground), 0.55f));
    }

    /// <summary>Broad rays and a laurel, for those who have won something.</summary>
    private static void Sunburst(Ink ink, SKColor metal)
    {
        // Each ray is a wedge about 15 degrees wide, repeated at steps of 30, so rays and gaps are
        // about equal. A length of 620 carries it beyond the farthest corner, which is about 450
        // away.
        for (int i = 0; i < 12; i++)
            using (ink.Posed(206, 190, i * 30))
                ink.Fill(Form.Poly(0, 0, 620, -80, 620, 80), Palette.Fade(Palette.Shade(metal), 0.5f));
        // Both branches start 18 degrees from the lowest point of a circle with radius 222 and
        // climb in steps of 14. The eleventh leaf stands at 18 + 140 = 158 degrees, which leaves
        // the wreath open at the top. The inner pose tilts the leaf by 62 degrees against its
        // radius, mirrored for the other branch.
        for (int side = -1; side <= 1; side += 2)
            for (int i = 0; i < 11; i++)
                using (ink.Posed(256, 250, 90 + side * (18 + i * 14)))
                using (ink.Posed(222, 0, side * 62))
                    ink.Paint(Form.Blob(0, 0, 0, 0, 26, -15, 62, 0, 62, 0, 26, 15), Palette.Mix(metal, Palette.Fir, 0.45f), new(4, 7, 3, 0));
    }

    private static Form Torso(HeroSkull skull)
    {
        // Only the shoulders widen with s; the two points beside the neck are fixed, so that the
        // neck fits any build. With s = 1 the torso spans 76 to 502. It ends at y = 540, below the
        // backdrop's edge, which keeps its lower outline out of the picture.
        float s = skull.Shoulders;
        return Form.Blob(ChestX - 196 * s, 540, ChestX - 196 * s, 540, ChestX - 182 * s, 456, ChestX - 112 * s, 420,
            ChestX - 50, 398, ChestX + 64, 394, ChestX + 150 * s, 412, ChestX + 212 * s, 452, ChestX + 230 * s, 540, ChestX + 230 * s, 540);
    }

    private static void CostumeBehind(Ink ink, HeroLook look, HeroSkull skull, float headY)
    {
        var (cloth, trim, _) = Dress(look.Class);
        float s = skull.Shoulders;
        // Warrior, battle mage, berserker and druid carry nothing on their backs and match no
        // case.
        switch (look.Class)
        {
            case HeroClass.Mage: // the tall collar
                ink.Paint(Form.Blob(ChestX - 168 * s, 306, ChestX - 168 * s, 306, ChestX - 110 * s, 380, ChestX - 50 * s, 450,
                    ChestX + 90 * s, 450, ChestX + 150 * s, 370, ChestX + 206 * s, 272, ChestX + 206 * s, 272,
                    ChestX + 214 * s, 390, ChestX + 170 * s, 480, ChestX - 150 * s, 480, ChestX - 186 * s, 400),
                    Palette.Mix(cloth, Palette.Night, 0.3f), new(5, 16, 3, 0));
                break;
            case HeroClass.Scout: // arrows over the shoulder
                // The arrows fan out: each stands 25 * s further right than the one before and
                // leans 7 degrees more, from 14 to 28.
                for (int i = 0; i < 3; i++)
                    using (ink.Posed(ChestX + (150 + i * 25) * s, 400, 14 + i * 7))
                    {
                        ink.Paint(Form.Box(-4, -90, 4, 60), Palette.Pine, new(4, 4, 0, 0));
                        ink.Paint(Form.Blob(0, -132, 0, -132, 18, -116, 18, -66, 0, -50, 0, -50, -18, -66, -18, -116),
                            i == 1 ? Palette.Linen : Palette.Brick,
                            new(4.4f, 9, 2, 0));
                        ink.Stroke(Form.Line(0, -126, 0, -50), 3);
                    }
                break;
            case HeroClass.Assassin: // two hilts
                // The lean has the sign of the side, so the hilts spread outwards. With s = 1 the
                // right pommel, 120 up the hilt, ends near (497, 311). The guard is painted last
                // and covers the lower end of the wrapping.
                for (int side = -1; side <= 1; side += 2)
                    using (ink.Posed(ChestX + side * 158 * s, 410, side * 34))
                    {
                        ink.Wrapping(-112, -30, 11, Palette.Wine, 16, 3.6f);
                        ink.Paint(Form.Oval(0, -120, 15, 14), Palette.Silver, new(4.6f, 7, 2, 0));
                        ink.Paint(Form.Box(-32, -36, 32, -20, 6), Palette.Silver, new(4.6f, 8, 2, 0));
                    }
                break;
            case HeroClass.DemonHunter: // a crossbow on the back
                using (ink.Posed(ChestX + 150 * s, 372, 28))
                {
                    ink.Paint(Form.Box(-14, -120, 14, 120, 5), Palette.Walnut, new(4.8f, 9, 3, 0));
                    ink.Stroke(Form.Line(-112, -60, 0, -40, 112, -60), 4.5f, Palette.Linen, 0.9f, 0.9f);
                    // The bow is 11 thick in the middle, where t is 0.5, and thins to 4 at both
                    // tips. It is painted after the string and so covers the string's ends.
                    ink.Paint(Form.Ribbon(Form.Line(-116, -62, -60, -98, 0, -108, 60, -98, 116, -62), t => 11 - 7 * MathF.Abs(t * 2 - 1)),
                        Palette.Iron, new(4.8f, 8, 3, 0));
                }
                break;
            case HeroClass.Bard: // neck of a lute
                using (ink.Posed(ChestX + 176 * s, 420, 24))
                {
                    ink.Paint(Form.Box(-13, -190, 13, 60), Palette.Walnut, new(4.8f, 9, 3, 0));
                    ink.Paint(Form.Blob(-18, -190, 18, -190, 18, -190, 30, -262, 30, -262, -6, -268, -6, -268), Palette.Oak, new(4.8f, 10, 3, 0));
                    for (int i = 0; i < 3; i++)
                    {
                        // The pegs move 3 to the right for each 20 they rise, following the slant
                        // of the lute's head.
                        ink.Paint(Form.Oval(-22 + i * 3, -206 - i * 20, 9, 6), Palette.Bone, new(3.6f, 4, 0, 0));
                        ink.Paint(Form.Oval(35 + i * 3, -206 - i * 20, 9, 6), Palette.Bone, new(3.6f, 4, 0, 0));
                    }
                    for (int i = -1; i <= 1; i++)
                        ink.Stroke(Form.Line(i * 6, -200, i * 6, 40), 2.4f, Palette.Cream, 0.9f, 0.9f);
                }
                break;
        }
    }

    private static void Costume(Ink ink, HeroLook look, HeroSkull skull, float headY, Tone skin)
    {
        var (cloth, trim, _) = Dress(look.Class);
        float s = skull.Shoulders;
        // The outline is shared, but each case paints it itself, because its colour differs: the
        // berserker's is bare skin. It has to come first in a case, or it would cover the details.
        Form torso = Torso(skull);
        switch (look.Class)
        {
            case HeroClass.Warrior or HeroClass.BattleMage:
                ink.Paint(torso, cloth, Finish.Full);
                Tone plate = look.Class == HeroClass.Warrior ? Palette.Steel : Palette.Hex(0x6E7390);
                // The breastplate keeps its size whatever the build, while the pauldrons below
                // move outwards with s. They are painted after it and lie over its edges.
                ink.Metal(Form.Blob(ChestX - 120, 436, ChestX - 60, 424, ChestX + 10, 446, ChestX + 90, 420, ChestX + 140, 436,
                    ChestX + 150, 540, ChestX + 150, 540, ChestX - 130, 540, ChestX - 130, 540), plate, Finish.Full);
                ink.Stroke(Form.Line(ChestX + 4, 450, ChestX - 2, 530), 5);
                Collar(ink, plate, 20);
                // A negative size mirrors the pauldron, and the smaller amount makes the left
                // shoulder look further away than the right.
                Pauldron(ink, ChestX - 168 * s, 470, -0.86f, plate, look);
                Pauldron(ink, ChestX + 186 * s, 466, 1.08f, plate, look);
                break;
            case HeroClass.Mage:
                ink.Paint(torso, cloth, Finish.Full);
                Folds(ink, cloth, s);
                ink.Paint(Form.Blob(ChestX - 92, 416, ChestX - 92, 416, ChestX - 10, 462, ChestX + 108, 408, ChestX + 108, 408,
                    ChestX + 124, 440, ChestX + 124, 440, ChestX - 4, 506, ChestX - 112, 444, ChestX - 112, 444), trim, new(5, 12, 3, 0));
                ink.Gem(ChestX - 4, 486, 25, Palette.Arcane, 1.15f);
                // The sparks zigzag between y = 500 and 478. With s = 1 they stand at x = 124,
                // 208, 292, 376 and 460.
                for (int i = 0; i < 5; i++)
                    ink.Spark(ChestX + (i - 2) * 84 * s + 20, 500 - i % 2 * 22, 13, Palette.Gold);
                break;
            case HeroClass.Scout or HeroClass.Assassin:
                ink.Paint(torso, look.Class == HeroClass.Scout ? Palette.Leather : cloth, Finish.Full);
                // The strap starts at a height that the scarf covers, so it must be painted before
                // the scarf to seem to come out from under it.
                ink.Paint(Form.Ribbon(Form.Line(ChestX + 130, 420, ChestX + 20, 490, ChestX - 60, 550), _ => 17),
                    look.Class == HeroClass.Scout ? Palette.Walnut : Palette.Soot, new(4.8f, 10, 3, 0));
                Scarf(ink, look.Class == HeroClass.Scout ? cloth : trim, s);
                break;
            case HeroClass.Berserker:
                ink.Paint(torso, skin, Finish.Full);
                ink.Stroke(Form.Line(ChestX - 8, 470, ChestX - 4, 530), 5);
                Fur(ink, Palette.Hex(0x7C5B44), s);
                // Seven teeth hang in an arc: the middle one at y = 462, the outer ones 9 * 3.4,
                // or about 31, higher. The lean of 7 degrees for each step makes them fan
                // outwards.
                for (int i = -3; i <= 3; i++)
                    using (ink.Posed(ChestX + i * 31, 462 - i * i * 3.4f, -i * 7))
                        ink.Paint(Form.Blob(-9, -6, 9, -6, 8, 14, 0, 35, 0, 35, -8, 14), Palette.Bone, new(4.2f, 7, 2, 0));
                break;
            case HeroClass.DemonHunter:
                ink.Paint(torso, cloth, Finish.Full);
                // Multiplying by side mirrors the lapel about ChestX. It takes no s, so lapels
                // stay the same on any build.
                for (int side = -1; side <= 1; side += 2) // turned-up lapels
                    ink.Paint(Form.Blob(ChestX + side * 34, 540, ChestX + side * 34, 540, ChestX + side * 20, 476, ChestX + side * 84, 376,
                        ChestX + side * 136, 318, ChestX + side * 136, 318, ChestX + side * 152, 410, ChestX + side * 106, 500,
                        ChestX + side * 84, 540, ChestX + side * 84, 540), Palette.Wine, Finish.Full);
                // The same kind of arc as the berserker's teeth, but steeper: the middle bulb sits
                // at y = 484 and the outer ones 45 higher, leaning by 33 degrees.
                for (int i = -3; i <= 3; i++) // garlic, to be on the safe side
                    using (ink.Posed(ChestX - 2 + i * 25, 484 - i * i * 5, -i * 11))
                    {
                        ink.Paint(Form.Blob(0, -24, 0, -24, 7, -10, 17, 4, 10, 18, -10, 18, -17, 4, -7, -10), Palette.Linen, new(4.2f, 7, 2, 0));
                        ink.Stroke(Form.Line(0, -12, 1, 14), 2.6f, Palette.Plum);
                    }
                break;
            case HeroClass.Druid:
                ink.Paint(torso, Palette.Walnut, Finish.Full);
                Leaves(ink, s);
                break;
            default: // the bard's ruff and slashed sleeves
                ink.Paint(torso, cloth, Finish.Full);
                // The three middle places are skipped, since they belong to the chest and not to
                // the sleeves. That leaves four slashes on each side, from i = 2 to 5.
                for (int i = -5; i <= 5; i++)
                    if (Math.Abs(i) > 1)
                        ink.Paint(Form.Blob(ChestX + i * 40 * s, 428 + Math.Abs(i) * 5, ChestX + i * 42 * s + 11, 470, ChestX + i * 43 * s, 540,
                        ChestX + i * 42 * s - 11, 470), trim, new(4, 6, 2, 0));
                Ruff(ink);
                break;
        }
    }

    private static void Folds(Ink ink, SKColor cloth, float s)
    {
        // The folds are placed evenly about the axis, at -2.5 to 2.5, and spread downwards because
        // 74 is more than 66. With s = 1 the outermost right one runs from x = 437 to 457.
        for (int i = 0; i < 6; i++)
            ink.AddStroke(Form.Line(ChestX + (i - 2.5f) * 66 * s, 440 + Math.Abs(i - 2.5f) * 7, ChestX + (i - 2.5f) * 74 * s, 530), 7, 0.1f, 0.8f);
        ink.FlushStrokes(Palette.Fade(Palette.Shade(cloth), 0.9f));
    }

    /// <summary>
    /// The value of thick is added to the lower edge alone, so a thicker collar grows downwards and
    /// leaves the neck free.
    /// </summary>
    private static void Collar(Ink ink, Tone plate, float thick) =>
        ink.Paint(Form.Blob(ChestX - 96, 396, ChestX - 96, 396, ChestX - 20, 432, ChestX + 100, 386, ChestX + 100, 386,
            ChestX + 112, 400 + thick, ChestX + 112, 400 + thick, ChestX - 14, 440 + thick, ChestX - 108, 408 + thick, ChestX - 108,
            408 + thick), plate, new(5, 11, 4, 0));

    private static void Pauldron(Ink ink, float x, float y, float size, Tone plate, HeroLook look)
    {
        // The sign of size mirrors the width, and the height takes its absolute value; with a
        // negative height the plates would stand upside down.
        using var _ = ink.Posed(x, y, 0, size, Math.Abs(size));
        // The lowest plate comes first, so that each one above overlaps it. The rivets or runes
        // then sit on the top plate.
        for (int layer = 2; layer >= 0; layer--)
            ink.Paint(Form.Blob(-92, 10 + layer * 26, -60, -44 + layer * 28, 0, -62 + layer * 30, 56, -38 + layer * 30, 82, 22 + layer * 30,
                82, 22 + layer * 30, 20, 6 + layer * 34, -50, 16 + layer * 32), plate, new(5, 14, 4, layer == 0 ? 0.5f : 0));
        if (look.Class == HeroClass.Warrior)
            for (int i = -1; i <= 1; i++)
                ink.Rivet(i * 44 - 2, -14 + i * i * 14, 8, Palette.Brass);
        else
            for (int i = -1; i <= 1; i++)
                ink.Rune(i * 40 - 2, -24 + i * i * 14, 30, i + 5, Palette.Mix(Palette.Arcane, Palette.Cream, 0.5f), Palette.Arcane);
    }

    private static void Scarf(Ink ink, SKColor cloth, float s)
    {
        var wrap = Form.Blob(ChestX - 156 * s, 436, ChestX - 120 * s, 396, ChestX - 50, 388, ChestX + 70, 378, ChestX + 150 * s, 386,
            ChestX + 188 * s, 430, ChestX + 130 * s, 476, ChestX + 10, 498, ChestX - 110 * s, 480);
        ink.Paint(wrap, cloth, Finish.Full);
        // The guide lines start and end outside the wrap, so the strands run right up to its edges
        // and the clip cuts them off. The light ones are laid over the dark.
        using (ink.Within(wrap))
        {
            Form upper = Form.Line(ChestX - 170 * s, 400, ChestX - 80 * s, 446, ChestX + 20, 462, ChestX + 120 * s, 436, ChestX + 196 * s, 390),
                lower = Form.Line(ChestX - 160 * s, 452, ChestX - 60 * s, 486, ChestX + 20, 496, ChestX + 110 * s, 480, ChestX + 190 * s, 440);
            ink.Strands(upper, lower, 9, 6.5f, Palette.Fade(Palette.Shade(cloth), 0.95f));
            ink.Strands(upper, lower, 4, 5, Palette.Fade(Palette.Lit(cloth), 0.55f));
        }
        // The loose end.
        ink.Paint(Form.Blob(ChestX - 96 * s, 462, ChestX - 96 * s, 462, ChestX - 44 * s, 474, ChestX - 44 * s, 474, ChestX - 52 * s, 548,
            ChestX - 52 * s, 548, ChestX - 112 * s, 548, ChestX - 112 * s, 548), cloth, Finish.Full);
    }

    private static void Fur(Ink ink, SKColor color, float s)
    {
        // The mantle is two separate pieces, which leaves throat and chest bare between them. The
        // right one reaches further out, 250 against 214.
        var mantle = Form.Blob(ChestX - 214 * s, 540, ChestX - 200 * s, 440, ChestX - 110 * s, 396, ChestX - 60, 398,
            ChestX - 90, 440, ChestX - 130 * s, 540).Tufts(3, 34, 15, 0, 0.6f);
        ink.Paint(mantle, color, Finish.Full);
        ink.Paint(Form.Blob(ChestX + 250 * s, 540, ChestX + 224 * s, 430, ChestX + 140 * s, 380, ChestX + 70, 388, ChestX + 100, 440,
            ChestX + 150 * s, 540).Tufts(4, 36, 17, 0, 0.6f), color, Finish.Full);
        for (int i = 0; i < 26; i++)
        {
            // A hair picks its side first and then a distance of 120 to 216 from the axis, which
            // keeps the bare middle free. With side -1, a distance of 150 and s = 1, x is 272 -
            // 150 + 12 = 134.
            float x = ChestX + ink.Dice.Pick(-1, 1) * ink.Dice.Range(120, 216) * s + 12, y = ink.Dice.Range(420, 520);
            ink.AddStroke(Form.Line(x, y, x + 3, y + 10, x - 2, y + 22), 4.4f);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Shade(color), 0.95f));
    }

    private static void Leaves(Ink ink, float s)
    {
        // The rows go from the bottom up, 38 apart, so that each overlaps the one below it like
        // shingles.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 12; i++)
            {
                // The value t runs across the chest from -1 on the left to 1 on the right. The odd
                // row is shifted by half a leaf to cover the gaps: rows 0 and 2 span -1 to 0.91,
                // row 1 spans -0.91 to 1. The term with t * t lets the ends hang up to 46 lower
                // than the middle, over the shoulders.
                float t = (i + row % 2 * 0.5f) / 11.5f * 2 - 1, x = ChestX + 14 + t * (214 - row * 6) * s, y = 512 - row * 38 + t * t * 46;
                Tone tone = ink.Dice.Pick(Palette.Leaf, Palette.Moss, Palette.Fir, Palette.Leaf, Palette.Ochre);
                using var _ = ink.Posed(x, y, ink.Dice.Around(-t * 26, 16));
                ink.Paint(Form.Blob(0, -30, 0, -30, 23, -4, 15, 24, 0, 42, 0, 42, -15, 24, -23, -4), tone, new(4.4f, 9, 3, 0));
                ink.Stroke(Form.Line(0, -22, 1, 34), 3.2f, Palette.Fade(tone.Dark, 0.95f));
            }
    }

    private static void Ruff(Ink ink)
    {
        // Two rows of pleats; the openings of the lower row look at us.
        for (int row = 0; row < 2; row++)
            for (int i = -7; i <= 7; i++)
            {
                // The lower row is shifted by half a pleat and painted over the upper one. Its
                // middle pleat, i = 0, has t = 0.067 and sits near (286, 449). Towards the sides t
                // * t raises the pleats by up to 54, and they lean outwards with t.
                float t = (i + row * 0.5f) / 7.5f;
                using var _ = ink.Posed(ChestX + 4 + t * (138 + row * 14), 428 + row * 22 - t * t * 54 - t * 8, -t * 54);
                ink.Paint(Form.Blob(-9, -30, 9, -30, 19, 8, 12, 30, -12, 30, -19, 8),
                    row == 0 ? Palette.Hex(0xCDBFA4) : Palette.Linen, new(4, 8, 2, 0));
                if (row == 1)
                    ink.Fill(Form.Blob(-8, 20, 0, 4, 8, 20, 0, 26), Palette.Hex(0x8F7E78));
            }
    }
}
