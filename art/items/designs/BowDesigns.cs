using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Bows shoot to the right and are held at 80, 0; crossbows shoot upwards.</summary>
internal static class BowDesigns
{
    public static readonly Design[] Table =
    [
        // Bent Branch
        new(1, g => [Taper(Oak, 12, 50, -130, 100, -160, 116, -200), Frond(Lime).At(110, -186, 0.4f, 40), Bow(Dyed(Oak, g), Round, 17), Shot(g)]),
        // Poacher's Bow, with supper
        new(2, g => [Bow(Dyed(Walnut, g), Recurve, 21), Shot(g), Line(Linen, 7, 60, 110, 120, 96), Rabbit(Pine).At(132, 120, 0.72f, -45)]),
        // Nervous Bow
        new(3, g =>
        [
            Bow(Dyed(Oak, g), Form.Line(-40, -260, -60, -210, 20, -196, 10, -130, 84, -110, 70, -50, 92, 0), 19, 250), Shot(g),
            Eyes(Dyed(Oak, g), 25, 25, -18).At(88, -74, 1, -45),
            Drop(Arcane).At(130, -130, 0.2f), Line(Cream, 8, 110, 80, 130, 110).Strewn(0, 0, -26, 26, -52, 52)
        ]),
        // Sunday Bow
        new(4, g =>
        [
            Stock(Oak, g), Prod(g.Metal), Ribbon(g.Gem).At(0, -150, 1.1f), Bloom(Snow, Honey).At(0, -150, 0.42f),
            Quarrel(g).At(0, 60, 0.7f)
        ]),
        // Ranger's Bow: it was a stag's
        new(5, g =>
        [
            All(Taper(Dyed(Bone, g), 17, 30, -180, 84, -196, 110, -244), Taper(Dyed(Bone, g), 17, 60, -116, 124, -124, 156, -164)).Flipped(),
            Bow(Dyed(Bone, g), Round, 23), Shot(g), Frond(Leaf).At(76, 44, 0.42f, 130)
        ]),
        // Very Cross Bow
        new(6, g => [Bow(Brick, Recurve, 22), Shot(g), Eyes(Brick, 27, 26, 26).At(80, -84)]),
        // Moustache Bow
        new(7, g =>
        [
            Cord, Taper(Dyed(Walnut, g, 0.3f), 40, 84, -4, 74, -90, 0, -160, -50, -240, -4, -268, 14, -230).Flipped(),
            Line(Oak, 6, 84, -30, 66, -96, 0, -160).Flipped(), Shot(g)
        ]),
        // Sharp Remark
        new(8, g =>
        [
            Stock(Walnut, g), Prod(g.Metal), Oval(Scarlet, 0, -150, 92, 62), Grin.At(0, -146, 1.35f), Quarrel(g)
        ]),
        // Distant Greeting: it looks first
        new(9, g =>
        [
            Stock(Walnut, g), Prod(g.Metal), Quarrel(g), Box(g.Cloth, -32, -100, 32, 60, 10), Box(Brass, -44, -200, 44, -96, 10),
            Ball(Frost, 0, -200, 42), Shine.At(0, -196, 0.5f), Box(Brass, -40, 44, 40, 66)
        ]),
        // Duchess's Crossbow
        new(10, g =>
        [
            Feather(g.Cloth.Lighter(0.6f)).Fanned(5, 24).At(0, -130, 0.72f), Stock(Charcoal, g), Prod(Gold),
            Ball(Snow, 0, 0, 12).Along(Form.Line(-170, -60, -90, 10, 0, 30, 90, 10, 170, -60), 15),
            Worn(Hats.Tiara).At(0, -96, 0.95f), Gem(g.Gem, 0, -80, 27)
        ]),
        // The Thorny Question
        new(50, Violet, g => [Spike(Bone).At(0, -12, 0.8f).Along(Round, 6).Flipped(), Bow(Plum, Round, 20), Rosebud.At(-40, -244, 0.46f),
            Shot(g)]),
        // The Icy Stare
        new(51, Blue, g =>
        [
            Shards.At(66, -130, 0.8f, 60).Flipped(), Bow(Frost, Angular, 22), Shot(g), Eye(Azure, Frost, 50, 0.4f).At(84, 0, 1, -45)
        ]),
        // The Hot Tip
        new(52, Amber, g =>
        [
            Bow(Charcoal, Recurve, 22), Line(Ember, 8, -6, -168, 70, -100, 82, -40).Flipped(), Blaze.At(186, 0, 0.95f, -45), Shot(g)
        ]),
        // The Nettle Harp
        new(53, Green, g =>
        [
            Each(3, i => Line(Candle, 5, -20 + i * 30, -200 + i * 44, -20 + i * 30, 200 - i * 44)),
            Solid(Lime, Form.Oval(0, -44, 22, 44).Tufts(1, 18, 9)).Along(Round, 4).Flipped(), Bow(Gold, Round, 19),
            Hoop(Gold, -50, -250, 24, 24, 14), Shot(g)
        ]),
        // The Long-Range Farewell: it waves a handkerchief
        new(54, Golden, g =>
        [
            Solid(Snow, Form.Blob(10, -196, 10, -196, 80, -230, 130, -206, 130, -206, 130, -150, 176, -110, 176, -110, 90, -116),
                Dot(Azure, 0, 0, 9).Tiled(50)),
            Bow(Gold, Form.Line(-56, -292, 6, -190, 60, -90, 78, 0), 16, 292), Shot(g)
        ]),
        // The Cross Examiner
        new(55, Red, g =>
        [
            Bow(Scarlet, Angular, 21), Ball(Snow, 0, -8, 27).Along(Form.Line(-10, -214, 60, -110), 4).Flipped(), Shot(g),
            Emblem(Sign.Search).At(116, 22, 0.8f)
        ]),
        // Cupid's Elder Brother
        new(56, Violet, g => [Wing(Stone).At(50, -110, 0.72f).Flipped(), Bow(Pink, Recurve, 21), Shot(g), Heart(Plum).At(200, 0, 0.5f, -90)]),
        // The Blue Postman
        new(57, Blue, g => [Stock(Azure, g), Wing(Snow).At(30, -110, 0.9f, 34).Paired(), Prod(Gold), Emblem(Sign.Mail).At(0, -200, 0.72f)]),
        // The Ember Wasp
        new(58, Amber, g =>
        [
            Oval(Frost, 0, -80, 34, 76).Fanned(2, 40).At(80, -30, 1, 34).Flipped(), Bow(Honey, Round, 24),
            Box(Soot, -11, -23, 11, 23, 2).Along(Round, 5).Flipped(), Shot(g), Bee.At(100, 0, 0.85f)
        ]),
        // The Hedge Lawyer
        new(59, Green, g =>
        [
            Stock(Oak, g), Prod(Walnut), Cloud(Lime).At(0, 0, 0.56f).Strewn(-136, -104, 136, -104, -70, -140, 70, -140), Quarrel(g),
            Worn(Hats.Wig).At(0, -100, 0.6f)
        ]),
        // The Golden Goodnight
        new(60, Golden, g =>
        [
            Stock(Royal, g), Strung, Twin(Gold, 0, -206, 110, -176, 176, -70, 176, -70, 90, -122, 0, -130), Quarrel(g), Dozing.At(0, -172, 1.1f),
            Twinkle(Cream).At(140, -10, 0.34f).Paired()
        ]),
        // The Red Line
        new(61, Red, g =>
        [
            Bow(Snow, Angular, 19), Line(Scarlet, 20, -56, -250, -58, 250), Box(Scarlet, -130, -17, 170, 17, 3),
            Poly(Pine, 170, -17, 236, 0, 170, 17), Poly(Scarlet, 208, -7, 238, 0, 208, 7), Box(Gold, -140, -18, -108, 18, 3),
            Ribbon(Scarlet).At(-50, -244, 0.5f).Flipped()
        ]),
        // The Serpent's Whisper
        new(62, Green, g =>
        [
            Cord, Taper(Lime, 27, -20, -236, 40, -200, 30, -130, 96, -70, 70, 0, 96, 70, 30, 130, 30, 200, -70, 270),
            Dot(Fir, 0, 0, 11).Strewn(40, -190, 40, -120, 92, -64, 92, 64, 40, 120, 32, 180), SnakeHead(Lime).At(-20, -240, 0.85f), Shot(g)
        ]),
        // Blue Monday
        new(63, Blue, g =>
        [
            Bow(Azure, Round, 22), Shot(g),
            All(Drop(Arcane).At(0, 0, 0.22f).Strewn(-50, 84, 0, 104, 50, 84), Cloud(Steel), Eyes(Steel, 28, 19, -18)) .At(70, -150, 0.95f, -45)
        ]),
        // The Fox's Regards
        new(64, Amber, g => [Bow(Pumpkin, Recurve, 22), Tail.At(60, -100, 0.9f, -24).Flipped(), Shot(g), Fox(Pumpkin).At(90, 0, 0.75f, -45)]),
        // The Green Room: a stage with its curtains
        new(65, Green, g =>
        [
            Solid(Leaf, Form.Blob(-50, -244, -50, -244, 40, -170, 84, -40, 84, -40, 0, -90, -54, -110, -54, -110), Stripes(Fir, 34, 60)).Flipped(),
            Bow(Gold, Round, 18), Orb(Candle).At(0, -24, 0.18f).Along(Round, 5).Flipped(), Shot(g)
        ]),
        // The Honeycomb
        new(66, Golden, g =>
        [
            Bow(Oak, Round, 18), Comb.Strewn(34, -170, 66, -116, 128, -116, 96, -62).Flipped(), Shot(g), Bee.At(140, -190, 0.5f),
            Drop(Honey).At(150, 170, 0.3f, -45)
        ]),
        // The Short Notice
        new(67, Red, g =>
        [
            Bow(Scarlet, Form.Line(-56, -170, 30, -150, 90, -80, 84, 0), 28, 170), Shot(g),
            All(Box(Cream, -52, -62, 52, 62, 2), Line(Scarlet, 18, 0, -42, 0, 12), Dot(Scarlet, 0, 38, 11)).At(150, 0, 1, -45)
        ]),
        // The Violet Violinist
        new(68, Violet, g =>
        [
            Stock(Charcoal, g), Twin(Lilac, 0, -30, 62, -10, 66, 50, 66, 50, 44, 84, 80, 120, 80, 120, 80, 200, 0, 240), Prod(Gold),
            Line(Hollow, 8, 44, 110, 32, 140, 44, 180).Paired(), Line(Cream, 4, 8, -100, 8, 190).Paired(), Box(Soot, -22, 176, 22, 200), Quarrel(g)
        ]),
        // Noon, Sharp
        new(100, g => [Stock(Wine, g), Spike(Ember).At(0, -60, 1.4f).Fanned(7, 26).At(0, -120), Prod(Gold), Quarrel(g), Dial.At(0, -116, 0.72f)]),
        // The Whistling Draught
        new(101, g =>
        [
            Taper(Snow, 15, 50, -110, 120, -130, 150, -180, 116, -204, 100, -170).Flipped(), Bow(g.Metal, Recurve, 22), Shot(g),
            All(Cloud(Snow), Dozing.At(0, -12), Ball(Royal, 0, 20, 14)).At(84, 0, 0.8f, -45)
        ]),
        // Shooting Star
        new(102, g =>
        [
            Bow(g.Metal, Angular, 22), Twinkle(Candle).At(-50, -250, 0.42f).Flipped(), Taper(Ember, 50, 170, 0, 40, -8, -140, 0),
            Taper(Candle, 24, 170, 0, 60, 4, -80, 0), Twinkle(Cream).At(176, 0, 0.8f, 20)
        ]),
        // The Forest's Revenge
        new(103, g =>
        [
            Stock(Oak, g), Strung,
            All(Taper(Oak, 24, 0, -120, 90, -146, 176, -80), Taper(Oak, 14, 70, -140, 96, -190, 84, -240),
                Sprig(Lime).At(130, -130, 0.5f, 40)) .Paired(),
            Quarrel(g), Box(Oak, -56, -166, 56, -30, 30), Glare(Fel).At(0, -120, 0.8f), Grin.At(0, -70, 0.66f)
        ]),
        // The Long Dream of Falling
        new(104, g =>
        [
            Cord, Feather(Lilac).At(84, -10, 1.15f, -32).Flipped(), Cloud(Snow).At(-40, -240, 0.55f).Flipped(), Shot(g),
            Cloud(Snow).At(84, 0, 0.6f, -45), Dozing.At(84, 0, 0.66f, -45)
        ]),
        // The Moonbeam, Sharpened
        new(105, g =>
        [
            Cord,
            Solid(Moon, Form.Blob(-70, -262, -70, -262, 70, -190, 136, 0, 70, 190, -70, 262, -70, 262, 20, 150, 50, 0, 20, -150),
                Oval(Steel, 0, 0, 17, 21).Strewn(66, -120, 96, -56, 76, 110)),
            Poly(Candle, -130, -14, 170, -18, 260, 0, 170, 18, -130, 14),
            Poly(Snow, -170, -44, -110, -44, -60, -8, -130, -8).Flipped()
        ]),
        // The Broken Heart
        new(106, g =>
        [
            Bow(Gold, Recurve, 20),
            Blob(Scarlet, 20, -22, 20, -22, 0, -90, 70, -134, 150, -90, 200, -20, 200, -20, 150, -36, 150, -36, 110, -14, 110, -14, 70, -40, 70,
                -40).Flipped(),
            Shine.At(80, -66, 0.6f), Shot(g)
        ]),
        // The Dark Horse
        new(107, g =>
        [
            Furry(Witch, Form.Blob(10, -200, 80, -170, 126, -60, 80, -60)).Flipped(), Bow(Dusk, Round, 23), Shot(g),
            Horse(Dusk, Witch).Stretched(-1, 1).At(96, -10, 0.95f, -45)
        ])
    ];

    private static Form Round => Form.Line(-56, -250, 10, -196, 66, -100, 80, 0);
    private static Form Recurve => Form.Line(-30, -276, -56, -240, -6, -168, 78, -96, 76, 0);
    private static Form Angular => Form.Line(-56, -250, 50, -150, 50, -150, 84, -60, 78, 0);
    private static Layer Cord => Line(Linen, 6, -56, -246, -58, 246);
    private static Layer Strung => Line(Linen, 6, 168, -80, 0, 32).Paired();

    private static Layer Tail => Solid(Pumpkin, Form.Oval(0, -90, 42, 100).Tufts(1, 36, 12, 0, -0.6f), Furry(Snow, Form.Oval(0, -190, 70, 50)));

    private static Layer Bow(Tone wood, Form limb, float thick, float reach = 246) => All(Line(Linen, 6, -56, -reach, -58, reach),
        Solid(wood, Form.Ribbon(limb.Resample(30), t => thick * (0.45f + 0.75f * MathF.Sin(t * 1.9f)))).Flipped());

    private static Layer Shot(Grade g) => All(Box(g.Cloth, 50, -38, 108, 38, 12), ink => WeaponIcon.Arrow(ink, 80, g));

    private static Layer Stock(Tone wood, Grade g) => All(Twin(wood, 0, -190, 22, -186, 24, 60, 28, 180, 46, 270, 46, 270, 0, 276),
        ink => ink.Wrapping(104, 168, 30, g.Cloth, 20, 3.6f), Box(g.Fitting, -48, 252, 48, 280));

    private static Layer Prod(Tone tone) => All(Strung, Taper(tone, 22, 0, -140, 96, -132, 180, -70).Paired());

    private static Layer Quarrel(Grade g) => g.HasShot
        ? _ => { }
    : All(Box(Pine, -7, -230, 7, 36, 2), Poly(g.Metal, 0, -300, 28, -220, 0, -232, -28, -220));
}
