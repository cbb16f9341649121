/*
 * Draws belts on a plane where y grows downwards and x = 0 is the middle, from a Warriors list and
 * a set of private building blocks. An entry's function returns its layers from back to front.
 * Front and Middle hold the common geometry: Belt fills Front, and studs, gems or stitches are
 * spread along Middle, so the two must change together. Buckles and emblems are then laid over the
 * strap. The blocks are properties and methods that build anew on each use, so they share no state
 * and need no order of initialisation.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>A closed belt seen from a little above; its buckle is at 0, 70.</summary>
internal static partial class BeltDesigns
{
    /// <summary>
    /// Around turns copies about 0, 0, so it comes before the At that moves the result: the Wheel
    /// Belt's spoke, 80 long, is repeated eight times inside a hoop of radius 86 and only then
    /// moved to 0, 70. The Governor's Belt strews the strap at 0, 50 before 0, 0 to keep the lower
    /// one behind; its edge at 118 + 50 = 168 meets the second gold rod at 34 + 134. The Tide
    /// Table's water is 240 wide, so Inside cuts it to the dial's circle of radius 88. The Tie That
    /// Binds raises the strap by 60, hence its heart at 10.
    /// </summary>
    public static readonly Design[] Warriors =
    [
        // Piece of Rope
        new(1, g => [Rope(g.Cloth.Lighter(0.4f)), Knot(g.Cloth.Lighter(0.4f))]),
        // Wheel Belt
        new(2, g => [Belt(g.Cloth), All(Box(Oak, -8, -80, 8, 0, 2).Around(8), Hoop(Oak, 0, 0, 86, 86, 20), Stud(Iron, 24)).At(0, 70)]),
        // Cornered Belt: it fits whoever stands in one
        new(3, g =>
        [
            Poly(g.Cloth.Darker(0.7f), -230, -60, -230, -170, 230, -170, 230, -60, 180, -60, 180, -110, -180, -110, -180, -60),
            Solid(g.Cloth, Form.Poly(-240, -70, -160, -70, -160, 20, 160, 20, 160, -70, 240, -70, 240, 130, -240, 130)),
            Poly(g.Metal, 150, 140, 150, 90, 200, 90, 200, -10, 250, -10, 250, 140).Paired(),
            Stud(g.Fitting, 10).Strewn(-224, 114, 224, 114, -224, 16, 224, 16),
            Box(g.Metal, -84, -10, 84, 156, 2), Box(g.Cloth.Darker(0.5f), -48, 26, 48, 120, 2), Box(g.Fitting, -14, 62, 70, 84, 2)
        ]),
        // Skull Buckle
        new(4, g =>
        [
            Belt(g.Cloth, Stud(g.Fitting, 12).Along(Middle, 8)),
            All(Rod(Bone, 15, -130, -80, 130, 80), Ball(Bone, 0, 0, 24).Strewn(-140, -70, -124, -96, 140, 70, 124, 96)).Paired().At(0, 80),
            Skull.At(0, 70, 1.1f)
        ]),
        // Saw Belt
        new(5, g =>
        [
            Belt(g.Cloth, Stud(g.Fitting, 12).Along(Middle, 8)),
            All(Poly(g.Metal, -34, -80, 34, -80, -30, -140).Around(11), Plated(g.Metal, Form.Oval(0, 0, 98, 98)), Stud(g.Fitting, 24)).At(0, 70)
        ]),
        // Drawer Belt
        new(6, g => [Belt(g.Cloth), Box(Walnut, -110, -10, 110, 150), All(Box(Pine, -94, -30, 94, 30), Stud(Brass, 14)).Strewn(0, 36, 0, 106)]),
        // Plate Belt
        new(7, g =>
        [
            Belt(g.Cloth), Rod(Silver, 10, -150, -20, -150, 180), Rod(Silver, 6, -174, -70, -174, -30, -150, -10, -126, -30, -126, -70),
            Rod(Silver, 6, -150, -70, -150, -10), Poly(Silver, 134, -90, 162, -70, 174, -20, 166, 70, 134, 70), Rod(Walnut, 12, 148, 60, 148, 180),
            Ball(Snow, 0, 70, 114), Hoop(g.Cloth, 0, 70, 92, 92, 6), Ball(Moon, 0, 70, 70), Emblem(Sign.Constitution).At(0, 66, 0.6f)
        ]),
        // Diamond Belt
        new(8, g =>
        [
            Belt(g.Cloth, Gem(g.Gem, 0, 0, 22).Along(Middle, 8)), Poly(Gold, 0, -60, 130, 30, 0, 210, -130, 30),
            Poly(Frost, -60, -30, 60, -30, 104, 26, 0, 176, -104, 26),
            Line(Azure, 6, -104, 26, 104, 26), All(Line(Azure, 6, 44, 26, 0, 170), Line(Azure, 6, 60, -30, 44, 26),
                Line(Azure, 6, 0, -30, 44, 26)).Paired(),
            Twinkle(Snow).At(-80, -30, 0.36f)
        ]),
        // Governor's Belt
        new(9, g =>
        [
            Belt(g.Cloth).Strewn(0, 50, 0, 0), Rod(Gold, 9, -234, -70, -140, 4, 0, 34, 140, 4, 234, -70).Strewn(0, 0, 0, 134),
            Chain(Gold, 7, -190, 40, -90, 180, 90, 180, 190, 40), Plated(Gold, Mirrored(0, -20, 104, -30, 104, -30, 96, 120, 0, 190, 0, 190)),
            Crown.At(0, 50, 0.75f), Gem(g.Gem, 0, 110, 30), Emblem(Sign.Key).At(160, 190, 0.6f, -30)
        ]),
        // Lion Belt
        new(10, g => [Belt(g.Cloth), Lion.At(0, 70)]),
        // The Purple Waistline: a tape measure
        new(50, Violet, g =>
        [
            Belt(Lilac, Line(Cream, 7, 0, -46, 0, -6).Along(Middle, 14)),
            Solid(Lilac, Form.Blob(20, 80, 90, 80, 130, 250, 130, 250, 60, 260, 60, 260), Stripes(Cream, 30)), Buckle(Gold)
        ]),
        // The Diver's Belt
        new(51, Blue, g =>
        [
            Orb(Frost).At(0, 0, 0.3f).Strewn(60, -110, 100, -180, 30, -220), Belt(Denim), Box(Iron, -34, -50, 34, 50).Along(Middle, 4),
            Ball(Brass, 0, 70, 106), Solid(Azure, Form.Oval(0, 70, 72, 72), Fish(Ember).At(0, 70, 0.5f))
        ]),
        // The Hot Buckle
        new(52, Amber, g => [Belt(Charcoal), Blaze.At(0, -50, 1.45f), Buckle(Ember)]),
        // The Frog's Waist
        new(53, Green, g =>
        [
            Rod(Lime, 18, 60, 110, 150, 150, 90, 210, 160, 240).Paired(), Belt(Lime, Dot(Leaf, 0, 0, 13).Tiled(64)), Frog(Lime).At(0, 60, 1.25f)
        ]),
        // The Golden Mean
        new(54, Golden, g =>
        [
            Belt(Wine, Stud(Gold, 12).Along(Middle, 8)), Ball(Cream, 0, 66, 122), Hoop(Gold, 0, 66, 122, 122, 16),
            Thing(Belongings.Balance).At(0, 56, 0.85f)
        ]),
        // The Wrestler's Farewell
        new(55, Red, g =>
        [
            Belt(Scarlet), Ball(Gold, 170, 10, 44).Paired(), Wing(Gold).At(50, 80, 0.7f, 10).Paired(), Woolly(Gold, Form.Oval(0, 66, 104, 116)),
            GloveDesigns.Glove(Flesh, 16).At(4, 84, 0.48f, 14)
        ]),
        // The Diplomat's Belt
        new(56, Violet, g =>
        [
            Belt(Plum, Line(Gold, 8, -240, -50, -130, 40, 0, 66, 130, 40, 240, -50)), Emblem(Sign.Honour).At(140, 120, 0.6f).Paired(),
            Bird(Snow, Moon).At(10, 50, 1.05f), Frond(Lime).At(-110, 10, 0.4f, -150)
        ]),
        // The Tide Table
        new(57, Blue, g =>
        [
            Belt(Teal), Wave.At(-150, 30, 0.8f).Paired(), Dial.At(0, 70, 1.15f),
            All(Stain(Fade(Azure, 0.75f), Form.Box(-120, 96, 120, 200)), Line(Snow, 10, -90, 100, -45, 88, 0, 100, 45, 88, 90, 100))
                .Inside(Form.Oval(0, 70, 88, 88))
        ]),
        // The Coal Baron's Cummerbund
        new(58, Amber, g =>
        [
            Belt(Charcoal).Strewn(0, 60, 0, 0), Chain(Gold, 5, 0, 90, 80, 170, 170, 90),
            Solid(Soot, Form.Poly(-90, 40, -30, -10, 70, 10, 96, 100, 20, 160, -76, 130)), Gem(Ember, 0, 80, 40), Worn(Hats.TopHat).At(0, 10, 1)
        ]),
        // The Ivy Belt
        new(61, Green, g =>
        [
            Rope(Oak), Taper(Leaf, 9, 40, 90, 80, 170, 40, 250),
            Sprig(Lime).At(0, 0, 0.5f, 180).Strewn(-200, -10, -120, 40, 120, 40, 200, -10, 66, 170),
            Sprig(Leaf).At(0, 0, 0.45f).Strewn(-160, 0, 160, 0, -60, -100, 80, -96), Sprig(Fel).At(0, 110, 0.85f)
        ]),
        // The Banker's Tightener
        new(62, Golden, g =>
        [
            Belt(Fir, Dot(Hollow, 0, 0, 11).Along(Middle, 12)), Thing(Belongings.Moneybag).At(150, 130, 0.75f).Paired(),
            Box(Steel, -84, -10, 84, 150, 14), Box(Gold, -7, -58, 7, 0, 3).Around(6).At(0, 70), Stud(Gold, 26).At(0, 70)
        ]),
        // The Red Tape
        new(63, Red, g =>
        [
            Hoop(Scarlet, 0, 0, 210, 80, 26).Fanned(3, 20), Thing(Belongings.Scroll).At(-90, 140, 0.8f, 14), Ribbon(Scarlet).At(30, 80, 1.3f)
        ]),
        // The Hangman's Braces
        new(64, Violet, g =>
        [
            Rod(Plum, 22, 130, 30, 130, -180, 80, -240, 50, -90).Paired(), Belt(Charcoal), Box(Gold, 104, -10, 156, 50).Paired(),
            Skull.At(0, 70, 0.8f)
        ]),
        // The Blue Ribbon
        new(65, Blue, g => [Belt(Azure), Ribbon(Azure).At(0, 110, 1.5f), Bloom(Royal, Gold).At(0, 60, 1.3f), Pig.At(0, 64, 0.8f)]),
        // The Sunflower Buckle
        new(66, Golden, g =>
        [
            Belt(Leaf), Frond(Lime).At(60, 90, 0.95f, 110).Paired(), Frond(Candle).Around(14).At(0, 60, 0.92f),
            Solid(Walnut, Form.Oval(0, 60, 68, 68), Dot(Ochre, 0, 0, 6).Tiled(34))
        ]),
        // The Green Belt: a meadow with trees
        new(67, Green, g =>
        [
            All(Rod(Oak, 11, 0, 0, 0, -70), Woolly(Leaf, Form.Oval(0, -96, 46, 46))).Strewn(-130, -80, 10, -100, 140, -76),
            Belt(Lime, Bloom(Snow, Honey).At(0, 0, 0.24f).Along(Middle, 7)), Sheep(Snow).At(0, 50, 0.85f)
        ]),
        // The Honest Man's Belt
        new(68, Amber, g =>
        [
            Belt(Leather, Line(Linen, 5, -14, 0, 14, 0).Along(Middle, 10)), Patch(Denim).At(-150, 26, 0.9f, 30), Hoop(Candle, 0, -50, 80, 20, 12),
            Heart(Scarlet).At(0, 76, 0.95f)
        ]),
        // The Equator
        new(100, g =>
        [
            Solid(Azure, Form.Oval(0, -10, 186, 186), Woolly(Lime, Form.Blob(-150, -130, -30, -150, -10, -60, -110, -20)),
                Woolly(Lime, Form.Blob(60, -110, 170, -70, 130, 160, 40, 130))),
            Solid(Gold, Front), Sun.At(0, 70, 0.8f)
        ]),
        // The Polar Circle
        new(101, g =>
        [
            Icicles.At(130, 60, 0.8f, -24).Paired(), Belt(Frost), Cloud(Snow).At(180, -40, 0.65f, -36).Paired(), Bear(Snow).At(0, 70, 1.15f)
        ]),
        // The Ring of Fire
        new(102, g =>
        [
            Blaze.At(0, 0, 0.8f).Strewn(-90, -150, 90, -150), Belt(Charcoal), Blaze.At(0, 0, 0.75f).Strewn(-190, -50, 190, -50, -110, 10, 110, 10),
            Hoop(Ember, 0, 76, 66, 66, 28)
        ]),
        // The World Snake's Cousin
        new(103, g =>
        [
            Hoop(Lime, 0, 0, 200, 96, 56), Dot(Fir, 0, 0, 13).Along(Form.Oval(0, 0, 200, 96), 16), Taper(Gold, 26, -130, 76, -50, 100, 10, 96),
            SnakeHead(Lime).At(50, 80, 1.5f)
        ]),
        // The Dreamcatcher
        new(104, g =>
        [
            Belt(Lilac).At(0, -60), Feather(Snow).At(0, 70, 0.65f, 180).Fanned(3, 30).At(0, 30),
            Solid(Night, Form.Oval(0, 20, 90, 90), Hoop(Moon, 0, -46, 44, 50, 1).Around(5).At(0, 20)), Hoop(Pine, 0, 20, 90, 90, 14),
            Gem(Witch, 0, 20, 22)
        ]),
        // The Halo, Worn Low
        new(105, g =>
        [
            Wing(Snow).At(130, 0, 0.95f, -20).Paired(), Hoop(Candle, 0, 50, 196, 86, 40).At(0, 0, 1, 8), Twinkle(Snow).At(-110, 110, 0.6f)
        ]),
        // The Tie That Binds
        new(106, g =>
        [
            Belt(Wine).At(0, -60), Solid(Scarlet, Form.Poly(-24, 30, 24, 30, 66, 200, 0, 270, -66, 200), Dot(Cream, 0, 0, 10).Tiled(44)),
            Heart(Scarlet).At(0, 10, 0.7f)
        ]),
        // The Event Horizon
        new(107, g =>
        [
            Belt(Night, Stars.At(-100, 40), Stars.At(120, 0)), Ball(Lilac, 0, 60, 112), Ball(Hollow, 0, 60, 92),
            Twin(Candle, 0, -15, 110, -20, 200, -40, 200, -40, 110, 8, 0, 17).At(0, 90, 1, -12), Emblem(Sign.Constitution).At(20, 20, 0.4f)
        ])
    ];

    /// <summary>
    /// Path for Along through the middle of Front, worked out by hand from it: at the centre Front
    /// runs from 22 to 118, which gives 70, and near x = 140 from about -8 to 88, which gives 40.
    /// It ends at x = 226, just short of Front's corner at 232, so the outermost ornaments are
    /// still centred on the strap.
    /// </summary>
    private static Form Middle => Form.Line(-226, -30, -140, 40, 0, 70, 140, 40, 226, -30);
    /// <summary>
    /// The near side of the strap, given as its right half from 0, 22 round to 0, 118; Mirrored
    /// supplies the left. The first and last points must stay on x = 0 or the halves would not
    /// meet. The doubled points stand at the two corners of the strap's end. The Equator fills this
    /// outline without Belt, because its globe takes the place of the far side.
    /// </summary>
    private static Form Front => Mirrored(0, 22, 150, -8, 232, -84, 232, -84, 224, 16, 224, 16, 140, 88, 0, 118);

    /// <summary>
    /// The origin lies on the edge between the sloping top, above y = 0, and the cut face, from 0
    /// to 70, so At places that edge. The holes are one dot drawn at 0, 0, which makes the Strewn
    /// pairs their true centres on the face.
    /// </summary>
    private static Layer Cheese =>
        All(Poly(Candle, -90, 0, 60, -60, 90, 0), Solid(Honey, Form.Box(-90, 0, 90, 70, 4), Dot(Bronze, 0, 0, 14).Strewn(-50, 36, 10, 24, 56, 50)));

    /// <summary>
    /// Frame, opening and prong share the centre line y = 70, the buckle's place on an unmoved
    /// Belt, so callers add it without At. The opening is a box painted in Hollow, which hides the
    /// strap and any pattern under it. The prong comes last and runs to x = 80, so that it lies
    /// across the right side of the frame, from 50 to 88.
    /// </summary>
    private static Layer Buckle(Tone metal) =>
        All(Plated(metal, Form.Box(-88, -16, 88, 156, 26)), Box(Hollow, -50, 22, 50, 118, 14), Box(metal, -20, 56, 80, 84));

    /// <summary>
    /// Lays 26 tilted ovals round a closed loop instead of using Front. The loop is roughly 960
    /// units long, so the ovals sit about 37 apart, while each is 64 long; that overlap is what
    /// makes them read as twisted strands. A larger loop or a smaller count would open gaps.
    /// </summary>
    private static Layer Rope(Tone hemp) => Oval(hemp, 0, 0, 32, 21).At(0, 0, 1, 34).Along(Form.Oval(0, -10, 204, 90), 26);

    /// <summary>
    /// Made to fit Rope, whose loop has its lowest point at -10 + 90 = 80, the centre of the oval
    /// here. The two loose ends start at that same point and are drawn first, so the oval hides
    /// where they begin. The crease comes last and passes null as its tone, so its colour does not
    /// follow cloth.
    /// </summary>
    private static Layer Knot(Tone cloth) =>
        All(Rod(cloth, 18, 0, 80, -40, 130, -50, 200), Rod(cloth, 18, 0, 80, 50, 120, 60, 190), Oval(cloth, 0, 80, 50, 42),
            Line(null, 6, -20, 46, 4, 80, -6, 118));

    /// <summary>The loose end of a sash.</summary>
    private static Layer Tail(Tone cloth, params Layer[] pattern) =>
        All(Line(cloth.Light, 9, 0, 130, 0, 174).Strewn(-30, 0, -10, 0, 10, 0, 30, 0),
            Solid(cloth, Form.Poly(-24, 0, 24, 0, 44, 144, -44, 144), [.. pattern, Line(cloth.Dark, 6, -4, 20, 8, 120)]));

    /// <summary>
    /// Drawn around its own origin for the caller to place and scale. The body reaches from y = -20
    /// to 96; the lighter flap, from -34 to 40, is drawn over its upper part and is a little higher
    /// so that no body shows above it. The stud at y = 20 comes last, near the flap's lower edge.
    /// </summary>
    private static Layer Pouch(Tone leather, Tone metal) =>
        All(Twin(leather, 0, -20, 50, -20, 50, -20, 62, 70, 0, 96), Twin(leather.Lighter(0.4f), 0, -34, 56, -34, 56, -34, 48, 24, 0, 40),
            Stud(metal, 11).At(0, 20));

    /// <summary>
    /// Two sets of stripes a quarter turn apart. The tone is faded, so the cloth shows through and
    /// the squares where the stripes cross come out stronger than the single bands; a solid tone
    /// would lose that difference.
    /// </summary>
    private static Layer Chequers => Each(2, i => Stripes(Fade(Cream, 0.45f), 52, i * 90));

    /// <summary>
    /// Draws the far side first, in a darker tone, then the near side over it. The far side's ends
    /// reach down to y = -24 at x = 210, behind the near side's ends, which start at -84, so the
    /// strap closes without a gap. The pattern goes to the near side alone and uses the coordinates
    /// of Front and Middle; with none given the strap is plain.
    /// </summary>
    private static Layer Belt(Tone leather, params Layer[] pattern) =>
        All(Twin(leather.Darker(0.7f), 0, -144, 130, -132, 230, -84, 230, -84, 210, -24, 210, -24, 110, -68, 0, -76),
            Solid(leather, Front, pattern));
}
