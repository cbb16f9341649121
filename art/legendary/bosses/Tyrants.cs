/*
 * Paints figures that each need a shape of their own, from an oven to a hat on legs, layered from
 * back to front on the canvas it is given. Apart from Conga, the public methods move the origin to
 * x = 256 and leave y alone, so parts can be mirrored by a sign while heights remain canvas
 * heights. Hats and other borrowed pieces are drawn inside a short nested pose that ends at once.
 * These methods share Glare for their eyes, while Conga sets three ready-made guests on the bare
 * canvas.
 */
namespace VantorGames.Art.Legendary;

/// <summary>The masters of floors for whom no common body would do. Like all bodies, they fill 512 and stand on a ground at 470.</summary>
internal static class Tyrants
{
    /// <summary>
    /// Bold goes to the main mass of a figure and Small to its lesser parts, which keeps the big
    /// shape dominant.
    /// </summary>
    private static readonly Finish Bold = new(5, 22, 5, 0.5f), Small = Finish.Small;

    public static void Oven(Ink ink, Beast beast)
    {
        Tone iron = Palette.Hex(0x5C5468);
        using var _ = ink.Posed(256, 0);
        ink.Flames(96, 52, 70, 56);
        ink.Metal(Form.Poly(68, 56, 124, 50, 116, 150, 70, 150), iron.Darker(0.3f), Small);
        ink.Metal(Form.Box(58, 42, 134, 62, 5), Palette.Brass, Small);
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Brass, 20, 13, 2, s * 110, 410, s * 146, 436, s * 136, 466);
            ink.Limb(iron, 20, 17, 0, s * 140, 240, s * 206, 280, s * 216, 210);
            ink.Paint(Form.Blob(s * 190, 214, s * 176, 160, s * 196, 170, s * 204, 124, s * 244, 132, s * 244, 214), Palette.Brick, Small);
        }
        ink.Metal(Form.Box(-156, 130, 156, 424, 26), iron, Bold);
        ink.Metal(Form.Box(-176, 112, 176, 142, 8), Palette.Brass, Small);
        // The pose sets the hat's origin on the top edge of the brass plate at y 112 and ends
        // after the call, so the tilt and scale do not reach the face.
        using (ink.Posed(-56, 112, -8, 0.8f))
            Hats.Toque(ink);
        Glare(ink, beast, 0, 200, 34, iron, Palette.Ember);
        var door = Form.Blob(-124, 264, -124, 264, 0, 276, 124, 264, 124, 264, 108, 392, 108, 392, -108, 392, -108, 392);
        // The outline grown by 9 is painted first. The door laid over it leaves a brass rim of
        // that width.
        ink.Paint(door.Grow(9), Palette.Brass, Small);
        ink.Fill(door, Palette.Wine);
        using (ink.Within(door))
        {
            ink.Flames(0, 400, 230, 130);
            // Seven upper teeth, at x -102 to 102, begin at 260, above the door's edge, and the
            // clip trims them to its curve.
            for (int i = -3; i <= 3; i++)
                ink.Paint(Form.Poly(i * 34 - 16, 260, i * 34 + 16, 260, i * 34, 312), Palette.Steel, Small);
            // Stopping before 3 gives six lower teeth, centred on -85 to 85, halfway between the
            // upper ones.
            for (int i = -3; i < 3; i++)
                ink.Paint(Form.Poly(i * 34 + 2, 396, i * 34 + 32, 396, i * 34 + 17, 358), Palette.Steel, Small);
        }
        // Even numbers go left, odd ones right. The whole-number division i / 2 gives both of a
        // pair the same height: 170, 244, 318 and 392.
        for (int i = 0; i < 8; i++)
            ink.Rivet(i % 2 == 0 ? -141 : 141, 170 + i / 2 * 74, 5, Palette.Brass);
    }

    public static void Heart(Ink ink, Beast beast)
    {
        Tone rock = Palette.Hex(0x6A4850), ruby = Palette.Hex(0xD03848);
        using var _ = ink.Posed(256, 0);
        foreach (int s in Sides)
        {
            ink.Limb(rock, 30, 38, 6, s * 150, 200, s * 206, 290, s * 196, 390);
            ink.Fist(s * 196, 422, 50, rock, s * 90);
        }
        // The rock precedes the heart, whose tip at y 420 then seems to rest in it.
        Land.Rock(ink, 0, 470, 190, rock);
        var heart = Form.Blob(0, 110, 0, 110, 84, 50, 176, 100, 170, 240, 0, 420, 0, 420, -170, 240, -176, 100, -84, 50);
        ink.Paint(heart, ruby, Bold);
        // The facets run out to x 180, beyond the heart's 176, and rely on this clip for a clean
        // edge.
        using (ink.Within(heart))
            foreach (int s in Sides)
            {
                ink.Fill(Form.Poly(s * 84, 50, s * 180, 110, s * 120, 150), Palette.Fade(ruby.Light, 0.7f));
                ink.Fill(Form.Poly(s * 120, 150, s * 180, 240, 0, 420), Palette.Fade(ruby.Dark, 0.45f));
                ink.Stroke(Form.Line(s * 176, 170, s * 136, 200, s * 136, 200, s * 146, 236, s * 146, 236, s * 100, 270), 8, Palette.Gold, 1, 0.2f);
            }
        Glare(ink, beast, 0, 186, 38, ruby, Palette.Gold);
        beast.Mouth(ink, Form.Blob(-76, 262, -76, 262, 0, 250, 76, 262, 76, 262, 44, 316, 0, 326, -44, 316), 5, 4, 20);
        using (ink.Posed(0, 100, -4, 0.8f))
            Hats.Crown(ink);
    }

    public static void Canary(Ink ink, Beast beast)
    {
        Tone down = Palette.Hex(0xF0C838);
        using var _ = ink.Posed(256, 0);
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Pumpkin, 8, 7, 0, s * 60, 410, s * 64, 460);
            ink.Paw(s * 64 + 14, 470, 30, Palette.Pumpkin, Palette.Bone);
            ink.Paint(Form.Blob(s * 170, 220, s * 244, 170, s * 236, 260, s * 180, 310).Tufts(s, 24, 12), down.Darker(0.25f), Small);
        }
        ink.Paint(Form.Oval(0, 262, 192, 176).Tufts(3, 40, 9), down, Bold);
        ink.Scales(Form.Oval(0, 368, 100, 44), 26, down.Lighter(0.3f));
        // What is left of its cage.
        ink.Metal(Form.Ribbon(Form.Line(-190, 310, 0, 352, 190, 310), _ => 8), Palette.Iron, Small);
        // The squared terms make the broken bars follow the bent ring: they start at y 350 in the
        // middle, 342 at x 80 and 318 at x 160. The added 10 leans their tips to one side.
        for (int i = -2; i <= 2; i++)
            ink.Metal(Form.Ribbon(Form.Line(i * 80, 350 - i * i * 8, i * 86, 316 - i * i * 12, i * 100 + 10, 296 - i * i * 18), _ => 4),
                Palette.Iron, Small);
        Glare(ink, beast, -10, 190, 32, down, Palette.Brick);
        // The lower half of the beak comes first, so that the upper half overlaps it.
        ink.Paint(Form.Poly(-48, 250, 30, 250, -12, 306), Palette.Rust, Small);
        ink.Paint(Form.Blob(-62, 244, -62, 244, -10, 212, 42, 244, 42, 244, -14, 276, -14, 276), Palette.Pumpkin, Small);
        using (ink.Posed(0, 108, 8, 1.1f))
            Hats.PitHelmet(ink);
    }

    public static void HatStand(Ink ink, Beast beast)
    {
        Tone wood = Palette.Walnut, coat = Palette.Plum;
        using var _ = ink.Posed(256, 0);
        foreach (int s in Sides)
        {
            ink.Limb(wood, 15, 10, 2, 0, 390, s * 70, 420, s * 120, 464, s * 146, 450);
            // The tuple type is spelled out because the choice between two hat methods needs a
            // delegate type to convert to. The left side gets Bicorne and Bowler, the right Fez
            // and Bonnet.
            foreach (var (y, reach, hat) in new (float, float, Action<Ink>)[]
            {
                (150, 160, s < 0 ? Hats.Bicorne : Hats.Fez), (290, 196, s < 0 ? Hats.Bowler : Hats.Bonnet)
            })
            {
                // The branch ends 6 above the point where the hat is then set, so the hat covers
                // its tip.
                ink.Limb(wood, 13, 8, 2, s * 20, y + 70, s * reach * 0.7f, y + 64, s * reach, y - 6);
                using (ink.Posed(s * reach, y, s * 16, 0.72f))
                    hat(ink);
            }
        }
        ink.Drape(Form.Blob(-30, 200, 30, 200, 84, 236, 104, 410, 104, 410, 0, 396, -104, 410, -104, 410, -84, 236), coat,
            Form.Line(-50, 240, -80, 400), Form.Line(50, 240, 80, 400), 5, Bold);
        for (int i = 0; i < 3; i++)
            ink.Rivet(0, 290 + i * 38, 8, Palette.Gold);
        ink.Paint(Form.Oval(0, 164, 76, 70), Stonework.Gloom, Small);
        Glare(ink, beast, 0, 150, 24, Stonework.Gloom, Palette.Fel);
        ink.Maw(Form.Blob(-50, 184, -50, 184, 0, 192, 50, 184, 50, 184, 0, 218), 5, 4, 11, 3);
        ink.Paint(Form.Ribbon(Form.Line(-70, 222, 0, 242, 66, 222, 60, 270, 84, 330), _ => 15), Palette.Brick, Small);
        using (ink.Posed(0, 116, -5, 1.05f))
            Hats.TopHat(ink);
    }

    public static void Hat(Ink ink, Beast beast)
    {
        Tone felt = Palette.Hex(0x8C3C7C);
        using var _ = ink.Posed(256, 0);
        // The offsets 14, -10 and 12 are the same for the five legs and not mirrored, so they bend
        // the same way, as if walking.
        for (int i = -2; i <= 2; i++)
            ink.Limb(Palette.Ochre, 15, 6, 2, i * 50, 380, i * 74 + 14, 424, i * 84 - 10, 452, i * 100 + 12, 466);
        ink.Paint(Form.Blob(96, 220, 150, 90, 226, 30, 226, 30, 210, 140).Tufts(2, 22, 10), Palette.Teal, Small);
        ink.Paint(Form.Oval(0, 362, 240, 50).Wobble(2, 6, 60), felt.Darker(0.35f), Bold);
        var crown = Form.Poly(-164, 70, 150, 44, 128, 360, 0, 380, -128, 360).Wobble(3, 4, 70);
        ink.Paint(crown, felt, Bold);
        // The turn of -5 matches the crown's top edge, which rises from 70 on the left to 44 on
        // the right, and (-6, 56) is close to its midpoint. Change them together.
        ink.Paint(Form.Oval(0, 0, 160, 24).Turn(-5, 0, 0).Move(-6, 56), felt.Lighter(0.3f), Small);
        ink.Paint(Form.Poly(-132, 320, 0, 338, 132, 320, 128, 360, 0, 380, -128, 360), Palette.Ochre, Small);
        // The patch is turned about its own centre, (-118, 116), and so stays in place.
        ink.Paint(Form.Box(-140, 98, -96, 134).Turn(10, -118, 116), Palette.Moss, Small);
        Glare(ink, beast, 0, 166, 38, felt, Palette.Candle);
        beast.Mouth(ink, Form.Blob(-112, 226, -112, 226, 0, 240, 112, 222, 112, 222, 66, 296, 0, 312, -66, 296), 7, 6, 24);
        ink.Sheet(new(new(140, 300), new(200, 290), new(208, 334), new(146, 344)), 2, Small);
    }

    /// <summary>Three guests who have not let go of one another for a very long time.</summary>
    public static void Conga(Ink ink, Beast beast)
    {
        (Body Guest, float X, float Lean)[] line =
        [
            (Person.Who(Visage.Mummy, Physique.Lanky, Attire.Tails, Palette.Teal, Gear.Held(Belongings.Balloons)), 396, 9),
            (Person.Who(Visage.Zombie, Physique.Stout, Attire.Gown, Palette.Rose, traits: Traits.Mane), 280, -4),
            (Person.Who(Visage.Skull, Physique.Lanky, Attire.Uniform, Palette.Brick), 140, -8)
        ];
        ink.CastShadow(262, 470, 230, 24, 0.55f);
        // Guests further right are smaller and higher: x 140 gives y 470 and scale 0.92, x 396
        // gives about 454.6 and 0.792. The list begins with the furthest, so nearer guests overlap
        // those behind.
        foreach (var (guest, x, lean) in line)
            Features.Put(ink, guest, beast with { Hat = Hats.PartyHat, Variant = 1 }, x, 470 - (x - 140) * 0.06f, 0.92f - (x - 140) * 0.0005f, lean);
    }

    /// <summary>
    /// Sizes follow from the radius. With 34 at x 0, the eyes lie about 44 to either side, and the
    /// brows climb from 20 above the eye line near the middle to 48 above it outside, which makes
    /// the scowl. Brows come after the eyes so that they cut across them.
    /// </summary>
    private static void Glare(Ink ink, Beast beast, float x, float y, float radius, Tone skin, SKColor iris)
    {
        foreach (int s in Sides)
        {
            beast.Eye(ink, x + s * radius * 1.3f, y, radius, skin, iris, s, 0.28f, 18);
            ink.Stroke(Form.Line(x + s * radius * 0.2f, y - radius * 0.6f, x + s * radius * 2.5f, y - radius * 1.4f), radius * 0.45f, null, 1, 0.3f);
        }
    }
}
