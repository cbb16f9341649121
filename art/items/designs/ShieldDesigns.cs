/*
 * Holds the shield drawings as a table of designs, each with a number, in some cases a hue, and a
 * function that turns g into a list of layers. The functions only put layers together; paint flows
 * when a layer is run with an Ink, from the first in the list to the last, so later ones cover
 * earlier ones. Disc, Heater and Arch supply the common outlines, and Rimmed makes a metal plate
 * with a patterned field from an outline. Coordinates are centred on 0, 0 with y growing
 * downwards, and the methods share no changing state.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Shields seen from the front, about 460 units high.</summary>
internal static class ShieldDesigns
{
    /// <summary>
    /// Numbers 1 to 10 take colours from g, the others use fixed tones, and only 50 to 68 name a
    /// hue. The order of chained calls counts: in 61 the dot at 18, 18 is paired, flipped and then
    /// moved up by 20, which gives holes at x -18 and 18 and y -38 and -2; moved first, it would be
    /// mirrored about another line. Loops place parts by index: in 54 book 7 stands at -72, 60, in
    /// Ochre. In 55 the half width 106 at height 220 is the tangent of 180 / 7 degrees, so seven
    /// wedges close the circle.
    /// </summary>
    public static readonly Design[] Table =
    [
        // Barrel Lid
        new(1, g =>
        [
            Plated(g.Metal, Disc), Solid(Oak, Form.Oval(0, 0, 176, 176), Planks(Oak)), Box(g.Cloth, -150, -26, 150, 26),
            Stud(Iron, 13).At(120, 0).Paired(), Box(Pine, -26, 50, 26, 130), Rod(Pine, 17, -50, 60, 50, 60), Drop(g.Gem).At(0, 166, 0.3f)
        ]),
        // Two Planks
        new(2, g =>
        [
            Solid(Oak, Form.Box(-150, -220, -4, 200, 4), Planks(Oak).Stretched(3, 1)), Solid(Pine, Form.Box(4, -196, 150, 226, 4)),
            All(Box(g.Cloth, -170, -26, 170, 26), Stud(Iron, 12).At(80, 0).Paired()).At(0, 0, 1, -5).Strewn(0, -110, 0, 110)
        ]),
        // Bread Board
        new(3, g =>
        [
            Box(Pine, -40, -250, 40, -100, 36), Dot(Hollow, 0, -210, 15), Box(Pine, -160, -140, 160, 230, 50),
            Box(g.Cloth, -120, -60, 120, 170, 4).At(0, 0, 1, 8), Oval(Ochre, 0, 50, 110, 66),
            Line(Cream, 11, 14, -30, -14, 26).Strewn(-54, 46, 0, 46, 54, 46)
        ]),
        // Hedge Shield
        new(4, g =>
        [
            Woolly(Leaf, Heater), Frond(Lime).At(0, 0, 0.4f, 30).Strewn(-110, -90, 70, -120, 100, 30, -70, 90, 0, 180),
            Berries(g.Gem).At(0, -10, 0.9f)
        ]),
        // Tavern Door
        new(5, g =>
        [
            Rimmed(g.Metal, Oak, Arch, Planks(Oak)), Box(Iron, -150, -20, 20, 14).Strewn(0, -96, 0, 160),
            Solid(Candle, Form.Oval(0, -116, 60, 56), Line(Bog, 9, -70, 0, 70, 0).At(0, -116), Line(Bog, 9, 0, -70, 0, 70).At(0, -116)),
            Hoop(g.Metal, 0, -116, 60, 56, 13),
            Box(g.Cloth, -104, -14, 104, 134).At(0, 0, 1, -6), Emblem(Sign.Tavern).At(4, 58, 0.66f), Stud(Gold, 20).At(124, 30)
        ]),
        // Mushroom Buckler: seen as a worm sees it, from above
        new(6, g =>
        [
            Plated(g.Metal, Disc), Solid(Mix(Scarlet, g.Cloth.Base, 0.35f), Form.Oval(0, 0, 184, 184)), Oval(Snow, 0, -124, 44, 30).Around(6),
            Oval(Snow, 0, -72, 17, 15).Around(5).At(0, 0, 1, 30), Ball(g.Metal, 0, 0, 52), Stud(g.Fitting, 28)
        ]),
        // Squire's Shield: he has painted the hero himself, and it is him
        new(7, g =>
        [
            Rimmed(g.Metal, Linen, Heater, Stain(g.Cloth.Base, Form.Poly(-220, -260, 220, -260, 220, -116, -220, -96))),
            Ball(g.Gem, -30, -46, 32), Line(g.Cloth.Base, 15, -30, -10, -30, 70), Line(g.Cloth.Base, 15, -86, 10, -30, 20, 30, -10),
            Line(g.Cloth.Base, 15, -70, 130, -30, 70, 6, 130), Line(Slate, 13, 20, 20, 50, -70), Line(Slate, 11, 10, -20, 60, 0),
            Rod(Pine, 12, 96, 96, 186, -16), Taper(g.Gem, 19, 100, 90, 56, 132)
        ]),
        // Winner's Shield
        new(8, g =>
        [
            Rimmed(g.Fitting, g.Cloth, Heater, Line(Fade(Cream, 0.5f), 34, 0, -20, 0, -340).Around(12)),
            Frond(Lime).At(0, 0, 0.42f, 60).Along(Form.Line(20, 150, 110, 90, 130, -60), 6).Paired(),
            Emblem(Sign.HallOfFame).At(0, -6, 1.05f), Ribbon(g.Gem).At(0, 140, 0.9f)
        ]),
        // Brewer's Crest
        new(9, g =>
        [
            Rimmed(g.Fitting, g.Cloth, Mirrored(0, -200, 60, -228, 170, -220, 170, -220, 196, -60, 150, 60, 190, 160, 190, 160, 90, 196, 0, 246,
                0, 246), Stain(Ochre, Form.Poly(0, -300, 300, -300, 300, 0, -300, 0, -300, 300, 0, 300))),
            Frond(Honey).At(0, 0, 0.34f, 30).Along(Form.Line(40, 170, 130, 90, 140, -70), 7).Paired(), Emblem(Sign.Tavern).At(8, -4, 1.15f)
        ]),
        // Bank Door
        new(10, g =>
        [
            Box(g.Fitting, -216, -130, -150, -50).Flipped(), Plated(g.Metal, Form.Box(-180, -226, 190, 226, 36)),
            Stud(g.Fitting, 15).Strewn(-146, -190, 156, -190, -146, 190, 156, 190), Ball(g.Cloth, 4, 0, 146), Hoop(g.Fitting, 4, 0, 146, 146, 18),
            All(Box(Gold, -11, -112, 11, 0), Ball(Gold, 0, -112, 21)).Around(6).At(4, 0), Ball(Gold, 4, 0, 46),
            Gem(g.Gem, 4, 0, 30)
        ]),
        // The Round Table, Small
        new(50, Violet, g =>
        [
            Solid(Oak, Disc, Planks(Oak)), Woolly(Lilac, Form.Oval(0, 0, 150, 150)), Ball(Snow, 0, 0, 90),
            Emblem(Sign.Constitution).At(0, 0, 0.65f), Emblem(Sign.Tavern).At(120, -130, 0.5f), Rod(Silver, 9, -124, -60, -124, 80),
            Oval(Silver, -124, -76, 20, 32)
        ]),
        // The Cold Front
        new(51, Blue, g =>
        [
            Icicles.At(110, 110, 0.9f).Paired(), Rimmed(Frost, Azure, Heater, Stars), Cloud(Snow).At(0, -130, 2.3f),
            Eyes(Snow, 56, 32, 20).At(0, -150), Ball(Royal, 0, -76, 24)
        ]),
        // The Fireplace Screen
        new(52, Amber, g =>
        [
            Blaze.At(0, -150, 1.6f), Box(Brass, 110, 180, 190, 230).Paired(),
            Rimmed(Brass, Wine, Arch, Blaze.At(0, 60, 1.7f),
                Line(Soot, 7, 0, -300, 0, 300).Strewn(-140, 0, -70, 0, 0, 0, 70, 0, 140, 0).At(0, 0, 1, 40).Paired())
        ]),
        // The Prickly Neighbour: a cactus
        new(53, Green, g =>
        [
            Spike(Cream).At(0, 0, 0.8f).Along(Form.Oval(0, -20, 176, 190), 16),
            Solid(Lime, Form.Oval(0, -20, 180, 196), Hoop(Leaf, 0, -20, 110, 200, 2)), Eyes(Lime, 56, 34, 22).At(0, -60),
            Smile.At(0, 30, 1.4f, 180), Poly(Clay, -150, 120, 150, 120, 116, 240, -116, 240), Bloom(Pink, Honey).At(90, -200, 0.6f)
        ]),
        // The Library Door
        new(54, Golden, g =>
        [
            Rimmed(Walnut, Bog, Arch,
                Each(18,
                    i => Box(new[] { Brick, Teal, Ochre, Lilac, Denim }[i % 5], -22, i * 7 % 26 - 100, 22, 0, 3).At(i % 6 * 48 - 120,
                        i / 6 * 120 - 60)),
                Box(Oak, -200, 0, 200, 16, 0).Strewn(0, -60, 0, 60)),
            Hoop(Gold, 150, 40, 28, 32, 11)
        ]),
        // The Wheel of Misfortune
        new(55, Red, g =>
        [
            Rimmed(Gold, Scarlet, Disc,
                Each(7, i => Poly(new[] { Teal, Ochre, Plum }[i % 3], 0, 0, -106, -220, 106, -220).At(0, 0, 1, i * 360f / 7)),
                Skull.At(0, -124, 0.36f).Around(7)),
            Stud(Gold, 36), Poly(Silver, -36, -256, 36, -256, 0, -170)
        ]),
        // The Velvet Wall
        new(56, Violet, g =>
        [
            Twin(Gold, 0, 0, 16, 10, 26, 66, 26, 66, 0, 70).At(190, 180).Paired(),
            Rimmed(Gold, Plum,
                Form.Poly(-190, -230, -110, -230, -110, -170, -44, -170, -44, -230, 44, -230, 44, -170, 110, -170, 110, -230, 190, -230, 190, 200,
                    -190, 200),
                All(Line(Lilac, 5, -50, -50, 50, 50).Paired(), Stud(Gold, 11)).Tiled(100))
        ]),
        // The Polite Refusal
        new(57, Blue, g =>
        [
            Spike(Steel).At(0, -200, 1.1f).Around(12), Rimmed(Steel, Scarlet, Disc), GloveDesigns.Glove(Snow).At(10, 50, 0.85f),
            Ribbon(Soot).At(10, 130, 0.7f), Worn(Hats.TopHat).At(100, -170, 1, 24)
        ]),
        // The Burnt Biscuit
        new(58, Amber, g =>
        [
            Steam(Slate).At(130, -170, 0.8f),
            Solid(Ochre, Disc.Tufts(1, 70, 18, round: true), Splash(Walnut).At(90, -70, 3), Splash(Soot).At(110, -90, 2),
                Dot(Bog, 0, 0, 13).Tiled(100))
        ]),
        // The Garden Gate
        new(59, Green, g =>
        [
            Box(Oak, -200, -20, 200, 20).Strewn(0, -80, 0, 140),
            Each(5, i => Poly(Snow, -32, 230, -32, -160, 0, -210, 32, -160, 32, 230).At(i * 80 - 160, Math.Abs(i - 2) * 14 - 20)),
            Cloud(Lime).At(130, 210, 0.9f).Paired(), Bloom(Scarlet, Honey).At(-140, 170, 0.5f), Box(Candle, -84, -60, 84, 80),
            Bear(Oak).At(0, 14, 0.66f)
        ]),
        // The Honorary Plate
        new(60, Golden, g =>
        [
            Rimmed(Gold, Snow, Disc, Bloom(Azure, Snow).At(0, -146, 0.26f).Around(10)), Hoop(Azure, 0, 0, 112, 112, 4),
            Emblem(Sign.HallOfFame).At(0, 0, 0.8f), Ribbon(Scarlet).At(0, 190, 0.9f)
        ]),
        // The Tailor's Shield
        new(61, Red, g =>
        [
            Rimmed(Candle, Brick, Heater, Patch(Teal).At(-90, -100, 2, -8), Patch(Ochre).At(80, 60, 2, 10), Patch(Lilac).At(-60, 110, 1.4f)),
            Ball(Linen, 0, -20, 64), Dot(Hollow, 18, 18, 9).Paired().Flipped().At(0, -20), Taper(Silver, 13, 210, -240, 60, -60)
        ]),
        // The Widow's Window
        new(62, Violet, g =>
        [
            Rimmed(Walnut, Night, Arch, Eyes(Night, 40, 30, 14).At(0, 60), Blob(Lilac, 10, -240, 190, -240, 190, 200, 120, 200, 130, 20).Paired(),
                Box(Oak, -200, -50, 200, -32, 0)),
            Box(Oak, -206, 190, 206, 236), Taperlight.At(110, 196, 0.75f)
        ]),
        // The Thorn Hedge
        new(63, Green, g =>
        [
            Spike(Bone).Along(Disc, 16), Woolly(Fir, Disc), Sprig(Leaf).At(0, -70, 0.7f).Around(7),
            Rosebud.At(0, 0, 0.55f).Strewn(-110, -90, 120, -50, -30, 130), Crown.At(0, 30, 0.9f)
        ]),
        // The Tombstone
        new(64, Amber, g =>
        [
            Solid(Stone, Arch.Wobble(2, 4), Line(null, 6, 110, -200, 80, -140, 110, -100)), Skull.At(0, -80, 0.8f),
            Line(Slate, 13, -90, 0, 90, 0).Strewn(0, 40, 0, 84, 0, 128), Cloud(Moss).Strewn(-110, 210, 110, 216),
            Bloom(Snow, Honey).At(140, 160, 0.42f)
        ]),
        // The Roulette
        new(65, Green, g =>
        [
            Rimmed(Walnut, Soot, Disc, Poly(Scarlet, 0, 0, -34, -220, 34, -220).Around(10)), Ball(Leaf, 0, 0, 110),
            All(Rod(Gold, 9, 0, 0, 0, -70), Ball(Gold, 0, -76, 17)).Around(6), Stud(Gold, 28), Orb(Snow).At(100, -100, 0.28f)
        ]),
        // The Purple Patch
        new(66, Violet, g =>
        [
            Patch(Lilac).At(0, 0, 4.8f, -6), Line(Cream, 9, 0, -26, 0, 26).Along(Form.Box(-176, -156, 176, 156).Turn(-6, 0, 0), 18),
            Emblem(Sign.Luck).At(0, 0, 0.9f)
        ]),
        // The Barbed Compliment
        new(67, Red, g =>
        [
            Spike(Steel).At(0, 0, 1).Along(Oddments.Heart(200), 16), Rimmed(Steel, Pink, Oddments.Heart(210)), Rosebud.At(0, 0, 0.85f),
            Ribbon(Scarlet).At(0, 100, 0.6f)
        ]),
        // The Closed Shop
        new(68, Blue, g =>
        [
            Rimmed(Walnut, Steel, Form.Box(-180, -170, 180, 230, 14), Stripes(Iron, 40)),
            Each(6, i => Box(i % 2 == 0 ? Scarlet : Snow, -36, -230, 36, -100, 30).At(i * 70 - 175, 0)), Emblem(Sign.Lock).At(0, 100, 0.9f)
        ]),
        // The Noonday Disc
        new(100, g =>
        [
            Frond(Ember).Around(14).At(0, 0, 1.6f), Rimmed(Gold, Candle, Form.Oval(0, 0, 176, 176)), Box(Soot, 10, -66, 110, 4, 26).Paired(),
            Line(null, 11, -130, -52, 130, -52), Smile.At(0, 70, 1.8f)
        ]),
        // The Frozen Lake
        new(101, g =>
        [
            Woolly(Snow, Form.Oval(0, 0, 200, 220)),
            Solid(Azure, Form.Oval(0, 0, 160, 180).Wobble(2, 10, 80), Fish(Ember).At(0, 40, 1, 14), Stain(Fade(Frost, 0.45f), Disc),
                Line(Snow, 7, -150, -110, -40, -70, -40, -70, 0, -130), Line(Snow, 7, -40, -70, 60, -30, 60, -30, 160, -70)),
            Shards.At(120, -170, 0.7f, 30)
        ]),
        // The Gate of Embers
        new(102, g =>
        [
            Blaze.At(120, -170, 1, 14).Paired(),
            Rimmed(Charcoal, Ember, Arch, Blaze.At(0, 70, 1.8f), Box(Soot, -10, -240, 10, 240, 0).Strewn(-100, 0, -34, 0, 34, 0, 100, 0),
                Box(Soot, -200, -10, 200, 10, 0).Strewn(0, -70, 0, 110)),
            Imp(Scarlet).At(0, -180, 0.75f)
        ]),
        // The Old Oak's Pardon
        new(103, g =>
        [
            Sprig(Lime).At(130, -140, 0.85f, 40).Paired(), Solid(Walnut, Disc.Tufts(1, 50, 12)),
            Solid(Pine, Form.Oval(0, 0, 176, 176), Each(3, i => Hoop(Oak, 0, 0, 140 - i * 44, 140 - i * 44, 1))),
            Eyes(Pine, 62, 36, 24).At(0, -36), Smile.At(0, 76, 1.7f, 180)
        ]),
        // The Locked Dream
        new(104, g =>
        [
            Rimmed(Silver, Lilac, Arch, Planks(Lilac), Stars), Ball(Gold, 0, -10, 84), Keyhole.At(0, -16, 1.6f),
            Cloud(Snow).At(120, 200, 1.1f).Paired(), Cloud(Snow).At(-130, -170, 0.8f)
        ]),
        // The Moon's Back
        new(105, g =>
        [
            FullMoon.At(0, 0, 2.25f), Rod(Brick, 15, 110, -184, 0, -10, -90, 196).Paired(), Patch(Denim).At(130, 30, 1, 14),
            Stud(Gold, 24).At(0, -10)
        ]),
        // The Heart of the Guard
        new(106, g =>
        [
            Rimmed(Gold, Scarlet, Oddments.Heart(210).Move(0, 30), Line(Gold, 13, -90, 0, 90, 0).Strewn(0, -10, 0, 40, 0, 90),
                Stud(Gold, 15).Strewn(90, -10, 90, 40, 90, 90).Paired()),
            Crown.At(0, -110, 1.4f)
        ]),
        // The Wall of Night
        new(107, g =>
        [
            Rimmed(Dusk, Night,
                Form.Poly(-190, -236, -110, -236, -110, -176, -44, -176, -44, -236, 44, -236, 44, -176, 110, -176, 110, -236, 190, -236, 180, 90,
                    0, 246, -180, 90),
                Scales(Dusk, 80), Stars),
            Crescent(Candle).At(0, -20, 0.9f)
        ])
    ];

    /// <summary>
    /// A circle of radius 212. Like the two outlines below it is a property, made anew on each use;
    /// a static field declared here would still be unset while the initialiser of Table runs, since
    /// fields are set in the order of the text. Rimmed leaves a field of about 178 by 182 in it, so
    /// wedges drawn out to 220, as in 55 and 65, are cut off by the field's edge. Spikes are
    /// painted before the disc: in 57 they are placed at 200 from the middle, within the 212, so
    /// the plate covers where they join.
    /// </summary>
    private static Form Disc => Form.Oval(0, 0, 212, 212);
    /// <summary>
    /// A shield with broad shoulders and a tip. Only the right half is written, from top to bottom;
    /// Mirrored adds the left half in reverse and leaves out points with x = 0, so these six points
    /// become nine and the middle ones are not doubled by the mirroring. The shoulder 186, -196 and
    /// the tip 0, 244 are deliberately listed twice, being the places where the outline turns
    /// hardest, so keep each pair equal when moving it. In Rimmed the shoulder of the field lies at
    /// about 156, -169 and its tip at 0, 210, which is the room a pattern has.
    /// </summary>
    private static Form Heater => Mirrored(0, -230, 186, -196, 186, -196, 176, 60, 0, 244, 0, 244);
    /// <summary>
    /// A door or window with a round top and a flat foot. The foot's corner 176, 226 is listed
    /// twice, like the shoulder of Heater, and mirroring turns the six points into ten. The field
    /// in Rimmed reaches about 148 to each side, from -203 to 194, and the patterns are measured to
    /// fit: the books in 54 are 44 wide at steps of 48 from -120 to 120, so the row ends at 142,
    /// just inside. The sill in 62 is a separate later layer from 190 to 236, which covers the
    /// lower rim. Changing these points means checking such numbers too.
    /// </summary>
    private static Form Arch => Mirrored(0, -236, 124, -196, 176, -80, 176, 226, 176, 226, 0, 226);

    /// <summary>
    /// The field is the outline shrunk towards 0, 0, not towards its own centre, so the outline
    /// must lie round 0, 0 and the rim is only even if it is centred there: the box in 68, from
    /// -170 to 230, gets about 24 of rim above and 32 below. The pattern is not shrunk with it but
    /// clipped, so it may be drawn too large, like the quarters in 9 that run out to 300. The
    /// field's contour is drawn over the pattern. With no pattern, as in 57, field and contour
    /// remain. What should overlap the rim has to be a later layer.
    /// </summary>
    private static Layer Rimmed(Tone rim, Tone field, Form outline, params Layer[] pattern) =>
        All(Plated(rim, outline), Solid(field, outline.Scale(0.84f, 0.86f, 0, 0), pattern));
}
