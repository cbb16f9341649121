/*
 * Paints animals as stacks of shapes. Later calls cover earlier ones, so the order of statements
 * is the depth of the picture: what lies behind is painted first, and faces and hats come near the
 * end. Each drawing method opens with Standing and holds the result in a using declaration, so
 * that frame lasts until the method returns and shapes can be placed around x = 0, often mirrored
 * through Sides. Bird and Hounds draw nothing themselves but return a Body that draws when it is
 * called. Nothing is stored between drawings; mood, temper and hat are read from the Beast.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Animals that live on one floor of one dungeon.</summary>
internal static class Wildlife
{
    /// <summary>
    /// The six rings run from the tail at x = 204 to the raised front at (-30, 250), each painted
    /// over the one before, so reordering the array changes which ring lies in front.
    /// </summary>
    public static void Caterpillar(Ink ink, Beast b)
    {
        Tone skin = Hex(0x94A044);
        using var _ = Standing(ink, 220);
        (float X, float Y, float R)[] rings = [(204, 410, 40), (150, 404, 50), (84, 408, 56), (14, 400, 62), (-36, 330, 64), (-30, 250, 64)];
        foreach (var (x, y, r) in rings)
        {
            // Height chooses the leg. Rings at 400 to 410 get a boot, always at y 472 however the
            // ring bobs; those at 330 and 250 are lifted and get a thin arm instead. The leg
            // precedes its ring, which then hides the joint.
            if (y > 380)
                ink.Boot(x + 4, 472, 26, Brick);
            else
                ink.Limb(skin.Darker(0.3f), 11, 9, 0, x - 40, y, x - 90, y + 14, x - 108, y - 12);
            // Y grows downwards, so this filter picks the upper right of a ring. On the ring at
            // (204, 410) a point near the top, (204, 373), passes as 0 > -17, while the left edge
            // (164, 410) fails as -40 is not above 20.
            ink.Paint(Form.Oval(x, y, r, r * 0.92f).Tufts((int)x, 20, 9, where: p => p.X - x > p.Y - y + 20), skin, Mass);
            ink.Paint(Form.Oval(x + r * 0.2f, y - r * 0.1f, r * 0.24f, r * 0.24f), Pumpkin, Trim);
        }
        // The feelers mirror about x = -60, the centre of the head, with tips at 14 and -134. The
        // head painted next covers their roots.
        foreach (int s in Sides)
        {
            Rod(ink, Walnut, 5, s * 30 - 60, 90, s * 44 - 60, 40, s * 74 - 60, 22);
            ink.Rivet(s * 74 - 60, 22, 14, Pumpkin);
        }
        ink.Paint(Form.Oval(-60, 156, 102, 88), skin.Lighter(0.3f), Mass);
        Face(ink, b, -72, 136, 27, skin, Rust);
    }

    /// <summary>
    /// The colours and isHooked are captured when Bird is called, while the Beast arrives with each
    /// drawing. One returned Body can therefore serve many beasts of the same plumage.
    /// </summary>
    public static Body Bird(SKColor coat, SKColor crest, bool isHooked) => (ink, b) =>
    {
        Tone down = coat;
        using var _ = Standing(ink, 150);
        // Three tail feathers share the root (60, 340) and fan upwards, with tips at y 462, 416
        // and 370. Only the middle one takes the crest colour.
        for (int i = 0; i < 3; i++)
            ink.Horn(Form.Line(60, 340, 140 + i * 10, 400 - i * 20, 200 + i * 16, 462 - i * 46), 30, i == 1 ? crest : down.Darker(0.3f), 0);
        foreach (int s in Sides)
        {
            Rod(ink, Ochre, 8, s * 36, 380, s * 40, 456);
            ink.Paw(s * 40 + 6, 470, 36, Ochre, Soot);
        }
        ink.Paint(Form.Oval(-10, 84, 56, 44).Tufts(2, 34, 44, 0.8f, -0.5f, p => p.Y < 90), crest, Detail);
        ink.Paint(Form.Blob(-106, 150, -70, 74, 14, 72, 58, 170, 112, 290, 80, 390, -20, 408, -96, 330, -92, 220), down, Mass);
        // The breast, like the wing below, is kept in a variable because its markings need the
        // very outline that was painted.
        var breast = Form.Blob(-88, 250, -30, 232, 10, 310, -16, 394, -80, 336);
        ink.Paint(breast, isHooked ? Ochre : Linen, Trim);
        ink.Scales(breast, 22, Ochre);
        var wing = Form.Blob(10, 240, 70, 210, 130, 270, 160, 380, 160, 380, 60, 350).Tufts(1, 30, 14, 0.4f, 0.8f, p => p.Y > 290);
        ink.Paint(wing, isHooked ? crest : down.Darker(0.3f), Detail);
        ink.Spots(wing, 7, 8, Linen);
        Eyes(ink, b, -40, 138, 23, down, Ochre);
        // Only the lower beak moves: its tip is at y 200 when calm and 220 in any other mood. The
        // upper beak is painted afterwards and stays put, covering the hinge.
        float gape = b.Mood == Mood.Calm ? 0 : 20;
        ink.Paint(Form.Poly(-44, 190, isHooked ? -126 : -210, 200 + gape, -60, 222), Slate, Detail);
        ink.Metal(isHooked ? Form.Blob(-40, 190, -70, 156, -140, 168, -156, 240, -156, 240, -116, 200) : Form.Poly(-40, 192, -66, 160, -236, 190),
            isHooked ? Bone : Steel, Detail);
        Wear(ink, b, -26, 92, 0.8f);
    };

    /// <summary>
    /// The tail goes down first, then a whole Person with a cat's face stands before it, using the
    /// fur colour for both skin and clothes.
    /// </summary>
    public static void Squirrel(Ink ink, Beast b)
    {
        Tone fur = Hex(0xC06C38);
        using var _ = Standing(ink, 190);
        ink.Paint(Form.Blob(60, 450, 190, 400, 206, 270, 170, 190, 226, 150, 200, 50, 110, 40, 60, 130, 96, 280).Tufts(2, 34, 15, 0.3f, -0.5f), fur,
            Mass);
        ink.Strands(Form.Line(110, 400, 130, 280, 100, 120), Form.Line(170, 380, 160, 220, 180, 90), 6, 7, fur.Light);
        Put(ink, Person.Who(Visage.Cat, Physique.Small, Attire.Furs, fur.Base, Gear.Wrench, skin: fur.Base), b, -50, 470);
        // The two teeth span x -106 to -88 and -88 to -70, meeting at one edge. They are placed by
        // hand over the face that Put has drawn, so they must come after it and be shifted along
        // with it.
        foreach (float x in new[] { -106f, -88 })
            ink.Paint(Form.Box(x, 256, x + 18, 292, 4), Bone, Trim);
    }

    /// <summary>A lion at rest: with a hat it is a sphinx, without one it has its mane.</summary>
    public static void Lion(Ink ink, Beast b)
    {
        Tone fur = Hex(0xDCAC58);
        using var _ = Standing(ink, 220);
        ink.Limb(fur, 11, 8, 0, 170, 420, 224, 380, 204, 300, 216, 260);
        ink.Paint(Form.Oval(218, 246, 19, 27).Tufts(1, 16, 9, 0, -1), Rust, Trim);
        ink.Paint(Form.Blob(-110, 260, 0, 230, 120, 300, 190, 390, 160, 456, 160, 456, -90, 452, -90, 452), fur, Mass);
        ink.Paint(Form.Oval(116, 400, 70, 64), fur, Detail);
        ink.Paw(130, 470, 64, fur, Bone);
        foreach (float x in new[] { -104f, -10 })
        {
            // Only the leg at -104 is darkened, which sets it behind the one at -10.
            ink.Limb(fur.Darker(x < -50 ? 0.2f : 0), 38, 28, 3, x + 10, 280, x, 380, x, 456);
            ink.Paw(x, 470, 64, fur, Bone);
        }
        // The ears depend on the missing hat as well as the mane. Both go under the head, whose
        // radii of 94 by 92 leave a rim of the 140 by 138 mane showing.
        if (b.Hat is null)
        {
            ink.Paint(Form.Oval(-46, 186, 140, 138).Tufts(3, 44, 26, 0.1f, 0.4f), Rust, Mass);
            foreach (int s in Sides)
                ink.Paint(Form.Oval(s * 76 - 52, 104, 25, 25), fur, Detail);
        }
        ink.Paint(Form.Oval(-56, 184, 94, 92, 0.1f), fur, Mass);
        Eyes(ink, b, -66, 156, 23, fur, Moss);
        // The cheeks painted next reach down to y 236 and hide the top of this mouth, so mostly
        // its lower part shows. It ends at 270 when calm and at 284 otherwise.
        ink.Maw(Form.Oval(-70, 242, 52, b.Mood == Mood.Calm ? 28 : 42), 4, 4, 18);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Oval(s * 31 - 72, 212, 37, 24), fur.Lighter(1.2f), Trim);
            ink.Spots(Form.Oval(s * 38 - 72, 214, 20, 12), 3, 3, InkSoft);
        }
        ink.Paint(Form.Blob(-96, 186, -72, 180, -48, 186, -72, 208), Bog, Trim);
        Wear(ink, b, -54, 122, 1.15f);
    }

    /// <summary>
    /// Wings are built per side, hind wing before fore wing, with the eye spot on top. The body
    /// follows after both sides and covers the inner ends of the wings.
    /// </summary>
    public static void Moth(Ink ink, Beast b)
    {
        Tone dust = b.Pick(Hex(0xB8A080), Hex(0xA090B0));
        using var _ = Standing(ink, 130);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(s * 30, 270, s * 190, 290, s * 190, 390, s * 110, 420).Tufts(s, 30, 8, round: true), dust.Darker(0.3f), Mass);
            ink.Paint(Form.Blob(s * 30, 220, s * 130, 110, s * 236, 80, s * 230, 220, s * 170, 300, s * 40, 300).Wobble(s, 4), dust, Mass);
            ink.Paint(Form.Oval(s * 168, 186, 38, 42), Ochre, Trim);
            ink.Paint(Form.Oval(s * 168, 186, 18, 21), Plum, Trim);
            ink.Paint(Form.Blob(s * 20, 120, s * 30, 50, s * 90, 14, s * 90, 14, s * 66, 76).Tufts(1, 12, 8), Rust, Trim);
        }
        ink.Paint(Form.Oval(4, 346, 54, 96), dust.Darker(0.2f), Mass);
        ink.Strands(Form.Line(-44, 340, 4, 352, 52, 340), Form.Line(-26, 412, 4, 420, 36, 412), 4, 6, dust.Dark);
        ink.Paint(Form.Oval(0, 262, 82, 46).Tufts(2, 22, 14, 0, 0.5f), Linen, Detail);
        ink.Paint(Form.Oval(-4, 180, 82, 76).Tufts(3, 22, 7), dust.Lighter(0.5f), Mass);
        Face(ink, b, -8, 164, 24, dust, Plum);
        Wear(ink, b, -4, 118, 0.8f);
    }

    public static void Salamander(Ink ink, Beast b)
    {
        Tone skin = Hex(0xE0808C);
        using var _ = Standing(ink, 220);
        // Flames step down along the back, from a tip at (20, 220) to one at (176, 292), with
        // Ember on even steps and Candle on odd ones. The trunk painted later hides their lower
        // ends.
        for (int i = 0; i < 4; i++)
            ink.Horn(Form.Line(10 + i * 46, 340 + i * 12, 30 + i * 50, 280 + i * 16, 20 + i * 52, 220 + i * 24), 30, i % 2 == 0 ? Ember : Candle, 0);
        ink.Limb(skin, 50, 6, 0, 80, 390, 190, 400, 226, 310, 180, 250);
        var trunk = Form.Blob(-130, 280, -40, 270, 40, 320, 140, 340, 140, 430, 0, 440, -110, 400);
        ink.Paint(trunk, skin, Mass);
        ink.Spots(trunk, 11, 15, Candle);
        foreach (float x in new[] { -70f, 96 })
        {
            ink.Limb(skin, 27, 18, 2, x, 380, x + 24, 420, x, 458);
            ink.Paw(x, 470, 50, skin);
        }
        // The gills all start at x = -20, inside the head oval that reaches to x = 22, so the head
        // must be painted after them.
        for (int i = 0; i < 3; i++)
            ink.Horn(Form.Line(-20, 210 + i * 22, 30, 170 + i * 40, 56, 116 + i * 60), 19, Brick, 2);
        ink.Paint(Form.Oval(-100, 236, 122, 88, 0.1f), skin, Mass);
        Face(ink, b, -112, 200, 32, skin, Ember);
    }

    /// <summary>Two or three heads on one pair of shoulders.</summary>
    public static Body Hounds(SKColor fur, int heads) => (ink, b) => Hound(ink, b, fur,
        heads == 2 ? [(40, 170, 0.95f), (-126, 206, 0.95f)] : [(96, 190, 0.8f), (-160, 256, 0.8f), (-44, 166, 0.95f)]);

    /// <summary>
    /// Far legs, trunk, near legs and then heads are painted in that order. Heads follow the order
    /// of the array, so the last entry lies in front; an empty array would give a body without a
    /// head.
    /// </summary>
    public static void Hound(Ink ink, Beast b, Tone fur, (float X, float Y, float Size)[] heads)
    {
        using var _ = Standing(ink, 220);
        ink.Limb(fur, 18, 6, 2, 170, 340, 220, 300, 222, 230);
        foreach (float x in new[] { 110f, -100 })
        {
            ink.Limb(fur.Darker(0.35f), 32, 22, 3, x, 340, x + 8, 410, x - 6, 456);
            ink.Paw(x - 4, 468, 52, fur.Darker(0.35f), Bone);
        }
        ink.Paint(Form.Blob(-130, 250, -20, 200, 100, 260, 186, 300, 184, 386, 70, 390, -30, 410, -124, 360), fur, Mass);
        foreach (float x in new[] { 160f, -20 })
        {
            ink.Limb(fur, 42, 23, 4, x - 6, 310, x + 14, 400, x + 4, 458);
            ink.Paw(x + 6, 472, 58, fur, Bone);
        }
        foreach (var (x, y, size) in heads)
        {
            // The pose ends with each pass of the loop, so heads do not inherit each other's place
            // or size. Everything below is measured from the centre of the head.
            using var head = ink.Posed(x, y, 0, size);
            ink.Paint(Form.Oval(6, 66, 82, 40), Brick, Detail);
            // The square bends the row of studs into an arc: y is 94 in the middle, 90 beside it
            // and 78 at both ends.
            for (int i = -2; i <= 2; i++)
                ink.Rivet(6 + i * 30, 94 - i * i * 4, 7, Gold);
            ink.Paint(Form.Blob(-50, -60, -96, -50, -108, 10, -72, 0), fur.Darker(0.5f), Detail);
            ink.Paint(Form.Oval(0, 0, 84, 80, 0.15f), fur, Mass);
            ink.Paint(Form.Blob(44, -70, 96, -60, 116, 24, 74, 14), fur.Darker(0.5f), Detail);
            // A lone head keeps the temper of the beast. With more heads each takes one from its
            // x: 40 gives 0 and 126 gives 1, while 96, 160 and 44 give 1, 0 and 4. The with
            // expression makes a copy, and only the eyes use it.
            var own = b with { Temper = heads.Length == 1 ? b.Temper : (Temper)(Math.Abs((int)x) % 5) };
            Eyes(ink, own, -10, -26, 21, fur, Ember);
            ink.Maw(Form.Oval(-22, 54, 52, b.Mood == Mood.Calm ? 30 : 42), 0, 4, 22);
            foreach (int s in Sides)
                ink.Paint(Form.Blob(0, 0, s * 44, 0, s * 66, 44, s * 44, 60, 0, 34).Move(-24, 4), fur.Lighter(0.6f), Detail);
            ink.Paint(Form.Oval(-26, 6, 25, 16), Soot, Trim);
            Wear(ink, b, 0, -64, 0.8f);
        }
    }
}
