/*
 * Holds a table of body armour drawings and the small builders they share. Each entry pairs a
 * number with a function that takes a grade and returns a list of layers, so creating the table
 * draws nothing and the tones in g are read only when that function runs. Layers are listed back
 * to front: capes, skirts and sleeves come ahead of the breastplate, and straps, gems and emblems
 * follow it. The private builders work in the same coordinates, with x = 0 down the middle of the
 * body and y growing downwards, so their pieces meet without being moved. They keep no state
 * between calls.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What is worn on the body, seen from the front. The shoulders are at y = -190.</summary>
internal static partial class ArmourDesigns
{
    /// <summary>
    /// Entries 1 to 10 and 100 to 107 give no tone of their own, while those from 50 to 68 name one
    /// before the function. A named tone does not cut an entry off from the grade: Girdle(g) still
    /// takes its fitting and gem from there. Some rows are computed from a zero-based index. In
    /// number 66, i = 0 gives a band from -176 to 176 at y 140 to 210, and i = 6 one from about -90
    /// to 90 at y -196 to -126; bands are 70 high but 56 apart, so each overlaps the last by 14.
    /// </summary>
    public static readonly Design[] Warriors =
    [
        // Barrel
        new(1, g =>
        [
            Keg(g.Metal), Solid(g.Cloth, Form.Poly(-118, 200, 118, 200, 140, 296, 16, 300, 0, 256, -16, 300, -140, 296),
                Heart(Scarlet).At(0, 0, 0.26f).Strewn(-84, 254, 84, 254))
        ]),
        // Fishmonger's Coat
        new(2, g =>
        [
            Skirt(g.Cloth), Cuirass(g.Metal, Scales(g.Metal.Darker(0.3f))), Girdle(g), Fish(Palette.Sky).At(156, -160, 0.8f, 30).Paired()
        ]),
        // Museum Piece
        new(3, g =>
        [
            Tassets(g.Metal.Darker(0.2f)), Cuirass(g.Metal, Line(g.Metal.Dark, 7, 30, -180, 14, 180).Strewn(0, 0, 40, 0, 80, 0).Paired()),
            Pauldron(g.Metal).Paired(),
            Box(Brass, -13, 30, 13, 240).Strewn(-210, 0, 210, 0), Ball(Brass, 210, 20, 24).Paired(), Rod(g.Cloth, 17, -200, 60, 0, 150, 200, 60),
            Box(Cream, -54, -70, 54, 10, 3).At(0, 0, 1, -7), Line(null, 6, -34, -44, 30, -50).Strewn(0, 0, 4, 22, 4, 42)
        ]),
        // Scrap Plate
        new(4, g =>
        [
            Skirt(g.Cloth), Cuirass(g.Metal, Patch(Rust).At(-60, -40, 1.5f, -10), Patch(Iron).At(70, 50, 1.3f, 14)), Girdle(g), Pauldron(g.Metal),
            Thing(Belongings.Teacup).At(-170, -200, 1.1f, -20)
        ]),
        // Knitted Mail
        new(5, g =>
        [
            All(Rod(Pine, 9, 0, 60, 0, -150), Ball(Brick, 0, -160, 18)).At(90, -180, 1, 40).Paired(), Sleeves(g.Cloth.Lighter(0.3f)),
            Cuirass(g.Cloth.Lighter(0.3f), Knitting(g.Metal.Light)), Ribbing(g.Cloth).At(0, 180), Ribbing(g.Cloth).At(0, -180, 0.5f),
            Rod(g.Cloth, 7, 70, 200, 130, 240, 180, 220), Yarn(g.Cloth).At(190, 170)
        ]),
        // Sunday Armour
        new(6, g =>
        [
            Poly(g.Cloth, 0, 100, 140, 100, 216, 270, 90, 220).Paired(), Cuirass(g.Metal), Pauldron(g.Metal).Paired(),
            Solid(Snow, Mirrored(0, -180, 64, -190, 64, -190, 70, 0, 0, 90), Line(Moon, 6, 30, -180, 34, 60).Paired()),
            Stud(g.Fitting, 10).Strewn(0, -60, 0, -14, 0, 32), Poly(Snow, 6, -226, 84, -200, 50, -130).Paired(), Ribbon(g.Cloth).At(0, -130, 0.8f),
            Bloom(Pink, Candle).At(-110, -80, 0.4f)
        ]),
        // Lucky Cuirass
        new(7, g =>
        [
            Tassets(g.Metal), Cuirass(g.Metal),
            Solid(g.Cloth, Form.Oval(176, -130, 74, 70), Line(null, 7, 110, -190, 240, -70),
                Dot(Soot, 0, 0, 13).Strewn(150, -100, 210, -150, 200, -90,
                160, -170)).Paired(),
            Rod(g.Fitting, 27, -56, 90, -80, 0, -50, -80, 0, -104, 50, -80, 80, 0, 56, 90),
            Dot(Hollow, 0, 0, 8).Strewn(-66, 50, -72, -10, -44, -64, 44, -64, 72, -10, 66, 50), Emblem(Sign.Luck).At(0, 10, 0.5f), Girdle(g)
        ]),
        // Parade Plate
        new(8, g =>
        [
            Feather(g.Cloth.Lighter(0.3f)).Fanned(3, 26).At(170, -170, 0.6f, 20).Paired(), Tassets(g.Metal), Cuirass(g.Metal,
                Rod(g.Cloth, 30, 130, -200, 0, -40, -170, 110), Line(Gold, 8, 96, -206, -30, -50, -200, 90)), Epaulettes(Gold),
            Medal(Scarlet).Strewn(36, -40, 90, -40), Medal(Azure).At(63, 30), Girdle(g)
        ]),
        // Brewmaster's Plate
        new(9, g =>
        [
            Skirt(g.Cloth), Pauldron(g.Metal).Paired(), Plated(g.Metal, Form.Oval(0, 10, 186, 180)),
            Rod(g.Fitting, 13, -176, -60, 0, -30, 176, -60), Rod(g.Fitting, 13, -170, 90, 0, 126, 170, 90),
            Cloud(Snow).Strewn(-90, -170, 90, -170, 0, -160), Emblem(Sign.Tavern).At(0, 36, 0.7f), Rod(Brass, 15, 150, 110, 216, 110, 222, 160),
            Box(g.Cloth, 180, 66, 214, 100), Drop(Honey).At(224, 204, 0.28f)
        ]),
        // Duke's Mail
        new(10, g =>
        [
            Cape(g.Cloth.Darker(0.3f)), Woolly(Snow, Form.Box(-240, 200, 240, 250, 20)), Sleeves(g.Metal), Cuirass(g.Metal, Scales(g.Metal, 44)),
            Solid(Gold, Mirrored(0, -130, 84, -150, 84, -150, 100, 220, 100, 220, 0, 236),
                Stain(g.Cloth.Base, Form.Box(0, -200, 200, 50)), Stain(g.Cloth.Base, Form.Box(-200, 50, 0, 300)), Line(null, 6, 0, -200, 0, 260)),
            Lion.At(0, 50, 0.62f), Mantle(Snow).At(0, -10), Drop(Soot).At(0, 0, 0.16f).Strewn(-140, -160, -70, -130, 70, -130, 140, -160),
            Gem(g.Gem, 0, -110, 34), Pauldron(Gold).At(0, -20, 0.9f).Paired()
        ]),
        // The Vintage Barrel
        new(50, Violet, g =>
        [
            Keg(Plum), Box(Cream, -84, -30, 84, 100), Grapes.At(0, 34, 0.7f), Sprig(Lime).At(130, -120, 0.7f, 40), Grapes.At(176, -50, 0.8f)
        ]),
        // The Sea Captain's Second Skin
        new(51, Blue, g =>
        [
            Coat(Royal, Gold, Solid(Snow, Form.Poly(-70, -220, 70, -220, 40, 240, -40, 240), Stripes(Azure, 44))), Epaulettes(Gold),
            Thing(Belongings.Anchor).At(0, 30, 0.85f)
        ]),
        // The Smouldering Cuirass
        new(52, Amber, g =>
        [
            Steam(Stone).At(170, -170, 0.7f).Paired(), Tassets(Charcoal),
            Cuirass(Charcoal, Line(Ember, 14, 0, 20, 60, -30, 60, -30, 70, -90, 140, -130).Paired(),
                Line(Ember, 12, 0, 20, 50, 70, 50, 70, 130, 80).Paired(), Blaze.At(0, -10, 0.8f)),
            Pauldron(Rust).Paired(), Girdle(g)
        ]),
        // The Bog King's Vest
        new(53, Green, g =>
        [
            All(Rod(Leaf, 7, 120, -140, 190, -200, 206, -250), Oval(Walnut, 208, -250, 16, 40)).Paired(), Skirt(Bog),
            Cuirass(Moss, Dot(Fir, 0, 0, 14).Tiled(90)), Oval(Lime, 160, -150, 84, 34).Paired(), Girdle(g), Frog(Lime).At(0, 0, 0.95f),
            Crown.At(0, -56, 0.6f)
        ]),
        // The Chain Letter
        new(54, Golden, g =>
        [
            Sleeves(Silver), Skirt(Steel), Cuirass(Silver, Scales(Steel, 30)), Girdle(g),
            Chain(Gold, 11, -140, -180, -110, -50, 0, 0, 110, -50, 140, -180), Emblem(Sign.Mail).At(0, 30, 0.8f),
            Emblem(Sign.Mail).At(166, -140, 0.5f, 30).Paired()
        ]),
        // The Red Retreat
        new(55, Red, g =>
        [
            Rod(Oak, 9, 90, -100, 130, -290),
            Blob(Snow, 130, -290, 130, -290, 190, -270, 250, -280, 250, -280, 236, -196, 236, -196, 170, -190, 116, -210, 116, -210), Cape(Wine),
            Skirt(Linen), Cuirass(Scarlet, Ball(Snow, 0, -10, 90), Ball(Scarlet, 0, -10, 60), Ball(Snow, 0, -10, 28)), Pauldron(Scarlet).Paired(),
            Girdle(g)
        ]),
        // The Opera Singer's Plate
        new(56, Violet, g =>
        [
            Cape(Plum), Wing(Snow).At(130, -160, 0.75f, -10).Paired(), Tassets(Gold), Cuirass(Lilac),
            All(Orb(Gold).At(76, -50, 0.86f), Hoop(Bronze, 76, -50, 40, 40, 4), Gem(Witch, 76, -50, 20)).Paired(), Girdle(g),
            Rosebud.At(0, 140, 0.5f)
        ]),
        // The Ice Merchant's Apron
        new(57, Blue, g =>
        [
            Icicles.At(0, 190, 1.2f), Sleeves(Steel), Cuirass(Steel), Rod(Azure, 10, 60, -100, 70, -200).Paired(),
            Solid(Snow, Mirrored(0, -110, 76, -110, 76, -110, 84, 10, 140, 60, 136, 210, 136, 210, 0, 216), Stripes(Azure, 56, 90)),
            Shards.At(0, 60, 0.6f), Box(Snow, -70, 90, 70, 170)
        ]),
        // The Chimney Sweep's Sunday Best
        new(58, Amber, g =>
        [
            Thing(Belongings.Ladder).At(130, -110, 1.25f, 20), Furry(Soot, Form.Oval(-170, -210, 56, 56)), Coat(Charcoal, Slate),
            Stud(Gold, 15).Strewn(50, -40, 50, 30, 50, 100).Paired(), Ribbon(Scarlet).At(0, -170, 0.8f), Emblem(Sign.Luck).At(-110, -90, 0.4f)
        ]),
        // The Moth's Defeat
        new(61, Green, g =>
        [
            Sleeves(Leaf), Cuirass(Lime, Stripes(Cream, 110), Scales(Leaf, 34)), Box(Leaf, -140, 130, 140, 190, 20),
            Box(Leaf, -80, -226, 80, -150, 30), All(Oval(Linen, 56, -24, 56, 38), Oval(Parchment, 40, 30, 36, 28), Dot(Walnut, 66, -26, 13),
                Line(null, 5, 4, -50, 26, -84)).Paired().At(0, 10),
            Oval(Oak, 0, 10, 18, 56)
        ]),
        // The Crow Count's Cape
        new(62, Violet, g =>
        [
            Feather(Dusk).At(0, 0, 1.4f, 180).Fanned(7, 15).At(0, -90), Poly(Wine, 30, -150, 170, -280, 150, -130).Paired(),
            Cuirass(Charcoal).At(0, -10, 0.82f), Frond(Night).Fanned(4, 26).At(110, -170, 0.8f, 130).Paired(), Bird(Dusk, Night).At(0, -10, 0.85f)
        ]),
        // The Crocodile Handler's Shirt
        new(63, Green, g =>
        [
            Furry(Linen, Form.Oval(160, -130, 44, 64)).Paired(), Furry(Linen, Form.Box(-130, 100, 130, 200)),
            Cuirass(Leaf, Scales(Lime, 50), Solid(Parchment, Form.Oval(0, 70, 70, 170), Stripes(Pine, 40))),
            Spike(Cream).At(0, 0, 0.9f, 180).Along(Form.Line(-130, -170, -80, -90, 0, -66, 80, -90, 130, -170), 7),
            Rod(Walnut, 7, -130, -180, -80, -94, 0, -70, 80, -94, 130, -180)
        ]),
        // The Steam Cook's Harness
        new(64, Amber, g =>
        [
            Steam(Snow).At(226, -150, 0.8f), Hoop(Bog, -170, -20, 66, 90, 22), Taper(g.Metal, 36, 120, 60, 200, 0, 226, -150), Skirt(Linen),
            Cuirass(g.Metal), Dial.At(0, -20, 0.75f), Girdle(g), Oval(Brass, 0, -190, 100, 30), Ball(Bog, 0, -226, 24)
        ]),
        // The Moss Marshal's Coat
        new(65, Green, g =>
        [
            Coat(Stone, Gold, Woolly(Lime, Form.Oval(-90, 190, 110, 70)), Rod(Scarlet, 22, 130, -190, 0, -20, -140, 90)),
            Cloud(Lime).At(150, -170, 0.9f).Paired(), Emblem(Sign.Mushroom).At(160, -236, 0.5f, 14), Emblem(Sign.Honour).At(-70, -60, 0.45f),
            Bloom(Snow, Honey).At(-160, -200, 0.36f)
        ]),
        // The Beekeeper's Regret
        new(66, Golden, g =>
        [
            Sleeves(Linen), Each(7, i => Box(i % 2 == 0 ? Honey : Ochre, -176 + i * i * 2.4f, 140 - i * 56, 176 - i * i * 2.4f, 210 - i * 56, 34)),
            Oval(Hollow, 0, 100, 44, 52), Eyes(Hollow, 18, 15, 14).At(0, 96), Bee.At(166, -210, 0.65f), Bee.At(-70, -40, 0.55f, 20)
        ]),
        // The Crimson Cummerbund, Large
        new(67, Red, g =>
        [
            Skirt(Soot), Pauldron(Steel).Paired(),
            Each(6, i => Box(i % 2 == 0 ? Scarlet : Brick, -150, -38, 150, 38, 34).At(0, 130 - i * 58, 1, i % 2 * 12 - 6)),
            Ribbon(Scarlet).At(120, 100, 1.25f, -16), Gem(Candle, 120, 100, 26)
        ]),
        // The Emperor's Old Clothes
        new(68, Violet, g =>
        [
            Cape(Wine), Skirt(Linen), Cuirass(Lilac, Patch(Ochre).At(60, 50, 1.1f, 12), Patch(Teal).At(-70, 10, 1, -14)), Girdle(g), Mantle(Snow),
            Drop(Soot).At(0, 0, 0.16f).Strewn(-140, -150, -70, -120, 0, -104, 70, -120, 140, -150)
        ]),
        // The Golden Barrel
        new(100, g =>
        [
            Keg(Gold), Sun.At(0, 30, 0.9f), Rod(Brass, 18, 150, 90, 220, 90, 232, 140), Box(Wine, 186, 44, 226, 76), Drop(Honey).At(232, 186, 0.3f)
        ]),
        // The Iceberg
        new(101, g =>
        [
            Shards.At(150, -180, 1.05f, 30).Paired(),
            Solid(Frost, Form.Poly(-150, -170, -60, -200, 0, -140, 70, -210, 150, -160, 170, 20, 200, 150, 0, 250, -200, 150, -160, 0),
                Stain(Fade(Azure, 0.5f), Form.Poly(0, -140, 200, -200, 200, 200, 40, 100, 70, -30)), Woolly(Azure, Form.Box(-260, 110, 260, 300))),
            Fish(Ember).At(-20, 170, 0.45f)
        ]),
        // The Furnace
        new(102, g =>
        [
            All(Blaze.At(150, -250, 0.6f), Box(Iron, 116, -226, 184, -120), Box(Charcoal, 104, -236, 196, -204)).Paired(), Tassets(Charcoal),
            Cuirass(Charcoal), Solid(Wine, Form.Box(-96, -100, 96, 90, 44), Blaze.At(0, 0, 1.1f)),
            Box(Iron, -8, -100, 8, 90, 3).Strewn(-50, 0, 0, 0, 50, 0), Girdle(g)
        ]),
        // The Emerald Tortoise
        new(103, g =>
        [
            Oval(Moss, 0, 0, 64, 44).At(180, -120, 1, 30).Paired(), Oval(Moss, 120, 190, 46, 54).Paired(), Oval(Gold, 0, 10, 190, 210),
            Solid(Leaf, Form.Oval(0, 10, 164, 184),
                All(Gem(Fel, 0, 0, 76, 1), Gem(Lime, 0, 0, 76, 1).At(0, -130, 1, 30).Around(6).At(0, 0, 1, 30)).At(0, 10)),
            Oval(Hollow, 0, -186, 70, 26)
        ]),
        // The Sleepwalker's Mail
        new(104, g =>
        [
            Sleeves(Lilac), Skirt(Snow), Cuirass(Snow, Stripes(Lilac, 60, 90), Scales(Plum, 34)), Girdle(g),
            Twin(Snow, 0, -40, 76, -56, 76, -56, 66, 0, 76, 56, 76, 56, 0, 44).At(160, -160, 1, 24).Paired(),
            Thing(Belongings.Teddy).At(60, 70, 0.9f, 14)
        ]),
        // The Full Moon Plate
        new(105, g =>
        [
            Furry(Slate, Form.Oval(160, -140, 80, 74)).Paired(), Furry(Slate, Form.Box(-130, 100, 130, 216, 30)), Cuirass(Denim),
            FullMoon.At(0, -6, 1.35f), Spike(Bone).Fanned(3, 30).At(190, -180, 1, 36).Paired()
        ]),
        // The Red Carpet
        new(106, g =>
        [
            Pauldron(Gold).Paired(), Cuirass(Gold),
            Solid(Scarlet, Mirrored(0, -170, 70, -170, 70, -170, 84, 60, 160, 190, 160, 190, 0, 190),
                Line(Gold, 10, 50, -170, 62, 60, 130, 190).Paired(), Poly(Gold, 0, -34, 26, 0, 0, 34, -26, 0).Strewn(0, -100, 0, -10, 0, 80)),
            Box(Scarlet, -180, 160, 180, 240, 38), Hoop(Wine, 146, 200, 20, 24, 6)
        ]),
        // The Starless Armour
        new(107, g =>
        [
            Cape(Night), Taper(Dusk, 30, 150, -160, 220, -200, 226, -280).Paired(), Tassets(Dusk), Cuirass(Dusk), Pauldron(Night).Paired(),
            Girdle(g), Dot(g.Magic, 0, -14, 92), Ball(Hollow, 0, -14, 76), Shot.At(50, -50, 1, 40)
        ])
    ];

    /// <summary>
    /// The origin is the lower end of the ribbon, which narrows from 36 wide at y = -40 to 20 at y
    /// = 0. The star sits 10 below that and is painted second, so it covers the join. Callers place
    /// the medal by this point, not by its top.
    /// </summary>
    private static Layer Medal(Tone ribbon) => All(Poly(ribbon, -18, -40, 18, -40, 10, 0, -10, 0), Twinkle(Gold).At(0, 10, 0.3f));

    /// <summary>
    /// One light strand is repeated at three offsets, each 18 lower and slightly further right, to
    /// suggest winding; the 0, 0 pair is the strand in its own place. The loose end is left to the
    /// caller. Knitted Mail draws it first, ending at 180, 220, about 51 from the ball's centre at
    /// 190, 170, so the ball of radius 56 hides the end.
    /// </summary>
    private static Layer Yarn(Tone wool) =>
        All(Ball(wool, 0, 0, 56), Line(wool.Light, 6, -44, 10, -6, -34, 40, -20).Strewn(0, 0, 4, 18, 6, 36), Line(wool.Dark, 6, -34, 30, 10, 46));

    /// <summary>
    /// Each stitch is a V, 36 wide with its point downwards, and the step of 38 leaves just 2
    /// between neighbours, less than the stroke width of 8, so rows read as joined. The tiling
    /// knows nothing of the garment's shape; pass it as a Cuirass pattern to have it cut to the
    /// body.
    /// </summary>
    private static Layer Knitting(SKColor wool) => Line(wool, 8, -18, -12, 0, 12, 18, -12).Tiled(38);

    /// <summary>
    /// Nine ribs stand 32 apart, and subtracting 128 centres them: i = 0 gives -128, i = 4 gives 0
    /// and i = 8 gives 128, leaving 18 to each side of the box. Change the count or the step and
    /// the 128 must change too. The ribs run from -30 to 40, beyond the band's -24 to 28, so they
    /// reach both edges and rely on Solid to trim them.
    /// </summary>
    private static Layer Ribbing(Tone wool) =>
        Solid(wool, Form.Box(-146, -24, 146, 28, 18), Each(9, i => Line(wool.Dark, 7, i * 32 - 128, -30, i * 32 - 128, 40)));

    /// <summary>
    /// An arrow without a head, with its feathers towards the top and its origin near the lower end
    /// of the shaft. The Starless Armour tilts it by 40 so that this bare end falls within the dark
    /// ball and looks buried there. The feather is drawn on the right only and mirrored.
    /// </summary>
    private static Layer Shot => All(Box(Pine, -6, -130, 6, 20, 2), Poly(Scarlet, 0, -90, 26, -120, 26, -160, 0, -130).Paired());

    /// <summary>
    /// The straps are painted before the barrel, so the barrel lies over them where they meet. They
    /// stay Leather whatever wood is passed. The barrel is drawn straight onto the ink by a lambda,
    /// which All accepts as a layer beside the ready-made ones, and its shadow is switched off
    /// explicitly.
    /// </summary>
    private static Layer Keg(Tone wood) =>
        All(Rod(Leather, 13, 112, -110, 112, -190, 84, -226, 56, -190, 54, -140).Paired(),
            ink => Props.Barrel(ink, 0, 210, 330, 350, wood, shadow: false));

    /// <summary>
    /// The breastplate that many designs build on. Patterns use the same coordinates as the body
    /// and may run past its edge, as the sash from 130, -200 to -170, 110 does in Parade Plate,
    /// because they are clipped here. With no pattern given, the array is empty and a plain plate
    /// remains. Anything meant to stick out must be a separate layer in the design.
    /// </summary>
    private static Layer Cuirass(Tone metal, params Layer[] pattern)
    {
        // Only the right half is listed, from the neck at 0, -140 round to the hem at 0, 176; both
        // ends lie on x = 0 so that the mirrored halves close. The shoulder point 150, -190 and
        // the hem point 134, 150 are each given twice, so move both copies together. The same form
        // serves as plate, clip and outline, which keeps the three aligned.
        var body = Mirrored(0, -140, 44, -160, 70, -206, 150, -190, 150, -190, 172, -60, 140, 60, 134, 150, 134, 150, 0, 176);
        // The darker oval spans y -212 to -140 and goes first, so it shows only above the dip of
        // the neckline, like the inside of the back plate. The contour goes last because a clipped
        // pattern reaches right up to the edge and would otherwise cover the inner part of the
        // outline.
        return All(Oval(metal.Darker(1), 0, -176, 76, 36), Plated(metal, body), All(pattern).Inside(body), ink => ink.Contour(body, 5.5f));
    }

    /// <summary>
    /// This is the right shoulder alone; callers add Paired for both, and Scrap Plate leaves it out
    /// to wear just one. The offsets paint a copy 44 lower first and the unmoved one second, so the
    /// upper plate overlaps the lower. Swapping the pairs would reverse that overlap.
    /// </summary>
    private static Layer Pauldron(Tone metal) =>
        Plated(metal, Form.Blob(96, -196, 96, -196, 176, -200, 232, -120, 226, -70, 226, -70, 136, -100)).Strewn(0, 44, 0, 0);

    /// <summary>
    /// Five tassels, each 18 wide, stand 24 apart, leaving gaps of 6, and the middle ones hang up
    /// to 6 lower to follow the oval that covers their tops. The piece is built around the origin,
    /// then moved and tilted, and mirrored last so the left side leans the other way. It is already
    /// a pair, so callers must not add Paired.
    /// </summary>
    private static Layer Epaulettes(Tone braid) =>
        All(Box(braid, -9, 0, 9, 62, 6).Strewn(-48, 0, -24, 4, 0, 6, 24, 4, 48, 0), Oval(braid, 0, 0, 68, 26)).At(160, -176, 1, 16).Paired();

    /// <summary>
    /// The waist edge at y = 110 lies above the breastplate's hem, which is at 150 to 176, so list
    /// the skirt before Cuirass to keep that edge hidden. The hem falls from 214 in the middle to
    /// 236 at the sides.
    /// </summary>
    private static Layer Skirt(Tone cloth) => Twin(cloth, 0, 110, 110, 110, 110, 110, 150, 236, 150, 236, 0, 214);
    /// <summary>
    /// The plate is drawn 100 to 330 below the origin so that fanning swings it about a point above
    /// its top. Five plates at steps of 13 reach 26 to either side: they overlap near the waist and
    /// part at the tips. The shift of -96 must follow the fanning, since it moves the pivot too;
    /// the middle plate then spans y 4 to 234.
    /// </summary>
    private static Layer Tassets(Tone metal) => Plated(metal, Form.Box(-32, 100, 32, 330, 24)).Fanned(5, 13).At(0, -96);
    /// <summary>
    /// At up to 240 from the centre it is wider than the breastplate's 172, so it shows on both
    /// sides when listed before it. The hem rises and falls between 206 and 236 to form folds.
    /// </summary>
    private static Layer Cape(Tone cloth) => Twin(cloth, 0, -190, 150, -176, 210, 20, 240, 236, 240, 236, 150, 206, 80, 230, 0, 206);
    /// <summary>
    /// Covers the neckline and shoulders of the breastplate, so it belongs after Cuirass. The dark
    /// spots are not included: designs that want them scatter their own over it, and must shift
    /// them if the mantle moves.
    /// </summary>
    private static Layer Mantle(Tone fur) => Furry(fur, Mirrored(0, -160, 60, -212, 160, -196, 196, -130, 70, -96, 0, -76));
    /// <summary>
    /// Takes the whole grade because it needs both the fitting and the gem. The strap sags by 26 in
    /// the middle, close to the curve of the breastplate's hem, and the gem covers its lowest
    /// point. List it after Cuirass, or the plate hides it.
    /// </summary>
    private static Layer Girdle(Grade g) => All(Rod(g.Fitting, 20, -142, 136, 0, 162, 142, 136), Gem(g.Gem, 0, 160, 28));
}
