/*
 * Draws headgear as stacks of simple shapes, each design being a number, sometimes a colour, and a
 * function that turns a Grade into layers. Nothing is painted when the table is built: the
 * function runs once a caller hands it a Grade, and a layer paints only when it is given an ink.
 * The helpers below the table return shared parts, such as dome, cheek plates and rim, fitted to
 * one set of coordinates with x = 0 down the middle and y growing downwards. Layers stand from
 * back to front, so the order inside a list is part of the picture.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What is worn on the head. Most are the common shape of their kind, with what their name adds.</summary>
internal static partial class HatDesigns
{
    /// <summary>
    /// The number is not the index: it runs 1 to 10, 50 to 58, 61 to 68 and 100 to 107, so index 10
    /// holds number 50. Tones read from g follow the grade, named ones such as Gold stay put, and a
    /// with expression recolours a copy for one part alone. In Old Brush, bristle i = 5 is Pine,
    /// stands at x = 5 * 24 - 144 = -24, leans by 1 * 9 - 14 = -5 and is 70 + 185 % 50 = 105 high;
    /// the Walnut bar drawn next hides the feet.
    /// </summary>
    public static readonly Design[] Warriors =
    [
        // Saucepan
        new(1, g =>
        [
            Rod(g.Metal.Darker(0.4f), 17, 140, -40, 250, -130), Hoop(g.Metal.Darker(0.4f), 258, -138, 17, 17, 9),
            Solid(g.Metal, Form.Box(-160, -130, 160, 100, 46), Dot(Cream, 0, 0, 7).Tiled(52)), Box(g.Cloth.Darker(0.3f), -186, 76, 186, 116),
            Rod(Candle, 8, -110, 100, -120, 150, -90, 180, -110, 230).Strewn(0, 0, 40, -16), Rod(Candle, 8, 90, 100, 104, 150, 76, 190)
        ]),
        // Nutshell
        new(2, g =>
        [
            Solid(g.Cloth, Dome, Oval(g.Cloth.Darker(0.6f), 0, 0, 26, 14).At(0, 0, 1, 30).Strewn(54, -140, 60, -80, 120, -60, 56, -16, 124,
                0).Paired()),
            Rod(g.Cloth.Lighter(0.3f), 17, 0, -206, 0, 60), Rim(Walnut)
        ]),
        // Rusty Horns: one of them has given up
        new(3, g =>
        [
            Taper(Rust, 36, -120, -50, -210, -90, -236, -170, -196, -250), Taper(Rust, 36, 120, -50, 210, -60, 240, 30, 200, 120),
            Box(Linen, 186, -50, 250, -10).At(0, 0, 1, 10), Cheeks(g.Metal), Plated(g.Metal, Dome),
            Splash(Rust).Strewn(-80, -90, 70, -40, 0, -136), Rim(g.Cloth)
        ]),
        // Old Brush
        new(4, g =>
        [
            Each(13, i => Rod(i % 3 == 0 ? Ochre : Pine, 9, 0, 0, i % 4 * 9 - 14, -70 - i * 37 % 50).At(i * 24 - 144, -190)),
            Box(Walnut, -176, -210, 176, -150, 16), Cheeks(g.Metal).At(0, 20), Plated(g.Metal, Dome.Move(0, 20)), Rim(g.Cloth).At(0, 20),
            Orb(Frost).At(0, 0, 0.3f).Strewn(-200, -230, 196, -200, 226, -256)
        ]),
        // Bucket with a View
        new(5, g =>
        [
            Bucket(g.Metal), Box(Pine, -116, -104, 116, 70),
            Solid(Azure, Form.Box(-98, -86, 98, 56), Cloud(Snow).At(30, -40, 0.4f), Ball(Leaf, 60, 90, 70), Ball(Lime, -50, 96, 70)),
            Box(Pine, -7, -86, 7, 56, 2), Poly(g.Cloth, 20, -96, 110, -96, 110, 60, 76, 60, 70, -20).Paired(), Box(Walnut, -124, 62, 124, 110),
            Bloom(Pink, Candle).At(0, 0, 0.32f).Strewn(-80, 54, -26, 48, 30, 54, 84, 50)
        ]),
        // Chicken Helmet
        new(6, g =>
        [
            Woolly(Scarlet, Form.Oval(0, -206, 34, 50)), Helmet(5, g), Eyes(g.Metal, 50, 26).At(0, -80), Poly(Honey, -36, -40, 36, -40, 0, 30)
        ]),
        // Nosy Helmet
        new(7, g => [Helmet(6, g), Emblem(Sign.Search).At(-140, -90, 0.95f)]),
        // Broom Helmet
        new(8, g =>
        [
            Solid(Ochre, Mirrored(0, -370, 130, -350, 210, -280, 210, -280, 120, -150, 0, -150).Tufts(2, 30, 22, 0, 0, point => point.Y < -270),
                Line(Bronze, 7, 0, -150, 0, -380).Fanned(11, 9).At(0, 60)),
            Helmet(7, g with { Cloth = Ochre }), Rod(g.Cloth, 14, -124, -186, 0, -230, 124, -186).Strewn(0, 0, 0, 34)
        ]),
        // Spiky Circlet
        new(9, g =>
        [
            Hoop(g.Fitting.Darker(0.4f), 0, -20, 190, 80, 36),
            Each(7, i => Spike(g.Fitting).Stretched(1.7f, 3.2f).At(i * 58 - 174, 66 - (i - 3) * (i - 3) * 8, 1, i * 10 - 30)),
            Rod(g.Metal, 30, -200, -10, -130, 50, 0, 76, 130, 50, 200, -10), Gem(g.Gem, 0, 76, 34), Gem(g.Gem, 110, 58, 22).Paired(),
            Bloom(Pink, Candle).At(110, -100, 0.5f, 14)
        ]),
        // Onion Helmet
        new(10, g =>
        [
            Taper(Lime, 16, 0, 0, 8, -60, -6, -120).Fanned(3, 28).At(0, -200),
            Solid(g.Metal, Mirrored(0, -240, 0, -240, 60, -170, 180, -70, 160, 70, 160, 70, 0, 90),
                All(Line(g.Metal.Dark, 6, 0, -230, 60, -80, 50, 80), Line(g.Metal.Dark, 6, 10, -220, 126, -70, 110, 80)).Paired()),
            Rim(g.Cloth)
        ]),
        // The Chef's Revenge
        new(50, Violet, g =>
        [
            Rod(Silver, 10, 120, 40, 210, -150), Ball(Silver, 220, -180, 44), Worn(Hats.Toque).At(0, -90, 1.7f), Helmet(0, g).At(0, 50, 0.95f)
        ]),
        // The Thinking Cap
        new(51, Blue, g =>
        [
            Emblem(Sign.Options).At(170, -150, 0.9f), Emblem(Sign.Options).At(-180, -120, 0.7f), Helmet(1, g), Taperlight.At(0, -190, 0.8f),
            Oval(Gold, 0, -190, 56, 16)
        ]),
        // The Patient Hunter
        new(52, Amber, g => [Antlers.At(0, -50), Helmet(1, g).At(0, 20, 0.9f), Bird(Stone, Slate).At(0, -220, 0.65f)]),
        // The Proud Hedgehog
        new(53, Green, g =>
        [
            Solid(Oak, Form.Oval(0, -60, 170, 150).Tufts(1, 40, 70, 0, 0, point => point.Y < 20)), Cheeks(g.Metal),
            Solid(Parchment, Form.Oval(0, -20, 120, 96)), Eyes(Parchment, 46, 26).At(0, -50), Ball(Soot, 0, 0, 22), Rim(Gold),
            Thing(Belongings.Apple).At(70, -250, 0.6f, 14)
        ]),
        // The Silent Bucket
        new(54, Golden, g => [Bucket(g.Metal), Patch(Snow).Stretched(2, 0.8f).At(0, 90, 1, -8), Emblem(Sign.Lock).At(130, 160, 0.55f, -14)]),
        // The Winged Messenger's Spare
        new(55, Red, g =>
        [
            Wing(Snow).At(130, -40, 1.1f, -20), Wing(Snow).At(130, -20, 0.8f, 80).Stretched(-1, 1), Cheeks(g.Metal), Plated(g.Metal, Dome),
            Patch(Flesh).At(-60, -100, 1.1f, -30), Rim(Gold)
        ]),
        // The Parrot Knight's Visor
        new(56, Red, g =>
        [
            Feather(Azure).At(60, -130, 0.9f, 60), Feather(Honey).At(40, -150, 0.8f, 30), Feather(Lime).At(10, -150, 0.65f, 0),
            Plated(Scarlet, Form.Oval(30, 0, 150, 180)), Blob(Soot, -60, 60, -150, 90, -90, 150, -30, 130),
            Plated(Gold, Form.Blob(-50, -80, -170, -60, -226, 30, -190, 130, -190, 130, -140, 70, -30, 70)), Ball(Snow, 20, -40, 56),
            Eye(Honey, Snow, 34).At(16, -40)
        ]),
        // The Blue Brush of Glory
        new(57, Blue, g =>
        [
            Box(Azure, -17, -250, 17, 0, 6).Fanned(11, 10).At(0, -60), Helmet(7, g with { Metal = Silver, Cloth = Royal }).At(0, 30, 0.85f)
        ]),
        // The Paper Crown, Iron
        new(58, Amber, g =>
        [
            Cheeks(Iron), Plated(Iron, Dome),
            Solid(Pink, Form.Poly(-170, 10, -196, -210, -100, -110, -60, -250, 10, -120, 90, -250, 110, -110, 200, -190, 166, 10),
                Dot(Candle, 0, 0, 17).Tiled(84)).At(0, -10, 1, -6),
            Rim(Iron)
        ]),
        // The Cabbage Baron
        new(61, Green, g =>
        [
            Cheeks(Steel), Ball(Fel, 0, -80, 130),
            All(Woolly(Lime, Form.Oval(0, -100, 80, 110)), Line(Fel, 9, 0, 0, -10, -90, 6, -180),
                Line(Fel, 6, -8, 0, 20, -10, 46, -36).Strewn(0, -40, 0, -80, 0, -120).Paired()).Fanned(3, 56).At(0, 50),
            Rim(Gold), Crown.At(0, -190, 0.7f)
        ]),
        // The Thunder Pot
        new(62, Violet, g =>
        [
            Hoop(Gold, 180, 0, 40, 34, 16).Paired(), Helmet(0, g with { Metal = Charcoal }).At(0, 50),
            Drop(Arcane).At(0, 0, 0.24f).Strewn(-110, -70, 110, -60), Cloud(Slate).At(0, -170, 1.6f), Eyes(Slate, 40, 25, 22).At(0, -176),
            Grin.At(0, -120, 0.7f)
        ]),
        // The Ram's Reply
        new(63, Golden, g =>
        [
            Cheeks(Silver), Plated(Silver, Dome), Cloud(Snow).At(0, -170, 1.2f), Rim(Gold), RamHorn.At(90, -110, 1.45f).Paired()
        ]),
        // The Owl's Admiral Hat
        new(64, Blue, g => [Owl.At(0, 60, 1.8f), Worn(Hats.Bicorne).At(0, -50, 2)]),
        // The Roasted Bucket
        new(65, Amber, g => [Blaze.At(0, -230, 1.1f), Bucket(Charcoal), Glare(Ember).At(0, -40, 1.6f), Blaze.At(120, 170, 0.5f).Paired()]),
        // The Green Goose
        new(66, Green, g =>
        [
            Wing(Lime).At(130, -30, 0.8f).Paired(), Goose(Lime).At(0, -150, 1.05f), Cheeks(g.Metal), Plated(g.Metal, Dome), Rim(Gold)
        ]),
        // The Golden Beak
        new(67, Golden, g =>
        [
            Helmet(6, g).At(60, 0), Plated(Gold, Form.Blob(40, 0, 40, 0, -120, 0, -290, 120, -290, 120, -100, 116, 30, 136, 30, 136)),
            Line(null, 7, -270, 112, -110, 70, 30, 80)
        ]),
        // The Red Centurion's Comb
        new(68, Red, g =>
        [
            Box(Scarlet, -9, -290, 9, -190, 6).Strewn(-160, 0, -120, 0, -80, 0, -40, 0, 0, 0, 40, 0, 80, 0, 120, 0, 160, 0),
            Box(Scarlet, -180, -216, 180, -166, 18), Helmet(1, g with { Metal = Brass }).At(0, 16, 0.92f), Cheeks(Brass)
        ]),
        // The Golden Saucepan
        new(100, g =>
        [
            Rod(Wine, 20, 150, -50, 290, -110), Steam(Snow).At(-110, -110), Plated(Gold, Form.Box(-170, -110, 170, 150, 40)),
            Box(Brass, -200, 116, 200, 160), Sun.At(0, 10, 0.85f), Oval(Cream, 0, -114, 150, 26), Ball(Wine, 0, -150, 28)
        ]),
        // The Icebreaker: the bow of a ship
        new(101, g =>
        [
            Steam(Snow).At(40, -230, 0.6f), Box(Scarlet, 0, -240, 76, -120), Cheeks(g.Metal), Plated(g.Metal, Dome),
            Solid(Royal, Form.Poly(-260, -90, 190, -50, 170, 80, -150, 80), Stain(Snow, Form.Box(-300, 30, 300, 50))),
            Hoop(Gold, 0, 0, 17, 17, 7).Strewn(-90, -14, 0, -8, 90, -2), Shards.At(-200, 60, 0.75f, -30)
        ]),
        // The Devil's Sunday Hat
        new(102, g =>
        [
            Taper(Scarlet, 12, 140, 100, 230, 60, 220, -40), Spike(Scarlet).Stretched(2, 1).At(220, -30),
            Taper(Bone, 34, 90, -20, 180, -80, 170, -200).Paired(), TopHat(g with { Cloth = Wine }), Blaze.At(0, 20, 0.7f)
        ]),
        // The Wild Hunt's Helmet
        new(103, g => [Antlers.At(0, -40), Furry(Fir, Form.Oval(0, 60, 186, 150)), Helmet(7, g).At(0, 30, 0.8f), Glare(Candle).At(0, 44, 1.2f)]),
        // The Dreaming Knight
        new(104, g =>
        [
            Cloud(Snow).At(110, 190, 1.1f).Paired(), Plated(g.Metal, Form.Box(-150, -130, 150, 200, 70)), Dozing.At(0, 30, 2.4f),
            Worn(Hats.Nightcap).At(0, -90, 1.9f)
        ]),
        // The Swan's Last Flight
        new(105, g =>
        [
            Wing(Snow).At(110, -50, 1.2f, -14).Paired(), Cheeks(Gold), Plated(g.Metal, Dome), Goose(Snow).At(10, -110, 1.15f), Rim(Gold)
        ]),
        // The Blushing Visor
        new(106, g =>
        [
            Heart(Scarlet).At(150, -220, 0.5f, 20), Plated(Pink, Form.Box(-160, -190, 160, 200, 120)), Box(Hollow, -130, -70, 130, 10, 30),
            Eyes(Pink, 56, 30, -18).At(0, -30), Oval(Scarlet, 96, 70, 44, 32).Paired(), Line(null, 8, 0, 100, 0, 160).Strewn(-30, 0, 0, 6, 30, 0),
            Stud(Gold, 22).At(160, -30).Paired()
        ]),
        // The Helmet of the Unknown Hero
        new(107, g =>
        [
            Stain(Hollow, Form.Box(-130, -40, 130, 200, 40)), Helmet(7, g with { Cloth = Lilac }), Glare(Arcane).At(0, 16, 1.4f),
            Worn(Hats.Laurel).At(0, -70, 1.9f)
        ])
    ];

    /// <summary>
    /// Lists the right half from the top at 0, -200 to the middle of the lower edge at 0, 76;
    /// Mirrored supplies the left. The point 168, 60 stands twice where the side turns into the
    /// lower edge, so change both together. Cheeks and Rim are measured against this outline: where
    /// Old Brush moves the dome down by 20, it moves them by 20 too.
    /// </summary>
    private static Form Dome => Mirrored(0, -200, 94, -176, 170, -80, 168, 60, 168, 60, 0, 76);
    /// <summary>
    /// Hands the drawing to Headgear.Paint as kind 1; the designs above use shapes 0, 1, 5, 6 and
    /// 7. The call itself paints nothing: it returns a lambda that keeps shape and g until an ink
    /// arrives, so the helmet can be moved and scaled with At like other layers. The numbers have
    /// to agree with Headgear.Paint.
    /// </summary>
    private static Layer Helmet(int shape, Grade g) => ink => Headgear.Paint(ink, 1, shape, g);
    /// <summary>
    /// Works like Helmet but as kind 2, with the grade passed on unaltered. Kind and shape stand
    /// side by side as bare numbers, so mind their order.
    /// </summary>
    private static Layer Hat(int shape, Grade g) => ink => Headgear.Paint(ink, 2, shape, g);
    /// <summary>
    /// Kind 3, with the tier held to 5 at most: tier 3 stays 3, while tier 8 is painted as 5. The
    /// with expression makes a changed copy, so the caller's g keeps its real tier for the other
    /// layers of the design.
    /// </summary>
    private static Layer Cap(int shape, Grade g) => ink => Headgear.Paint(ink, 3, shape, g with { Tier = Math.Min(g.Tier, 5) });

    /// <summary>
    /// Outlines the right plate, x 64 to 168 and y 40 to 210, and Paired adds the left one. The
    /// plates begin at y = 40 while the dome's side reaches down to 60, so listing Cheeks before
    /// the dome tucks their straight top beneath it. The Red Centurion's Comb lists it last
    /// instead, which lays Brass plates over the finished helmet.
    /// </summary>
    private static Layer Cheeks(Tone metal) =>
        Plated(metal, Form.Blob(168, 40, 168, 40, 72, 40, 72, 40, 64, 130, 94, 210, 94, 210, 154, 170)).Paired();

    /// <summary>
    /// The bar ends ten units past the dome's corners and sags from y = 44 to 66, following the
    /// lower edge, so it belongs after the dome in a list. The stud positions are written out and
    /// follow the same sag: a new curve needs new stud heights as well.
    /// </summary>
    private static Layer Rim(Tone tone) =>
        All(Rod(tone, 24, -178, 44, 0, 66, 178, 44), Stud(tone.Lighter(0.6f), 10).Strewn(-130, 52, -66, 62, 0, 66, 66, 62, 130, 52));

    /// <summary>
    /// The brim comes first, an oval from y = 90 to 182, so that the crown, whose foot lies between
    /// 130 and 152, stands on it. Of g only Cloth and Fitting are read: The Devil's Sunday Hat
    /// passes a copy with Cloth = Wine, which recolours crown and brim together and leaves the band
    /// alone.
    /// </summary>
    private static Layer TopHat(Grade g) =>
        All(Oval(g.Cloth.Darker(0.25f), 0, 136, 210, 46), Twin(g.Cloth, 0, -130, 126, -116, 126, -116, 110, 130, 110, 130, 0, 152),
            Rod(g.Fitting, 19, -114, 92, 0, 112, 114, 92));

    /// <summary>
    /// The handle comes first and the body covers its upper part; the hoop reaches down to y = 250,
    /// the body to 180. The dark slit comes last, centred on y = -42, and designs are placed by it:
    /// The Roasted Bucket sets its Glare at y = -40, and the Pine frame in Bucket with a View spans
    /// the same -116 to 116, so it just covers the slit. If the slit moves, both have to follow.
    /// </summary>
    private static Layer Bucket(Tone metal) =>
        All(Hoop(Iron, 0, 130, 176, 120, 10), Plated(metal, Mirrored(0, -190, 120, -180, 120, -180, 166, 150, 166, 150, 0, 180)),
            Rod(metal.Darker(0.3f), 13, -172, 150, 0, 180, 172, 150), Box(Hollow, -116, -70, 116, -14, 12));

    /// <summary>
    /// Moving the dome down by 70 puts its top at y = -130 and its lower edge between 130 and 146.
    /// The other parts are fixed numbers fitted to that: the woolly band from 116 to 156 hides the
    /// edge, and the tuft at -146 sits on the top. The taper on the left and the hoop on the right
    /// come first so that the wool covers their inner ends.
    /// </summary>
    private static Layer Cosy(Tone wool, Tone trim) =>
        All(Taper(Moon, 32, -130, 80, -200, 40, -226, -70), Hoop(Moon, 180, 20, 50, 66, 18),
            Solid(wool, Dome.Move(0, 70), Stripes(trim.Base, 80), Scales(wool, 34)), Woolly(trim, Form.Box(-176, 116, 176, 156, 16)),
            Cloud(trim).At(0, -146, 0.5f));

    /// <summary>
    /// The outline is 440 units wide and narrower in the middle, where it runs from y = -40 to 66.
    /// The eye holes are the same Glare that gives other designs bright eyes, here in Hollow; it
    /// comes last and is scaled by 2.3 to suit the width, so a wider or narrower mask calls for a
    /// new scale.
    /// </summary>
    private static Layer Mask(Tone tone) =>
        All(Solid(tone, Mirrored(0, -40, 110, -70, 220, -60, 220, -60, 180, 70, 90, 106, 0, 66)), Glare(Hollow).At(0, 20, 2.3f));
}
