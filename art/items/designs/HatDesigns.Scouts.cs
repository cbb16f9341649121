/*
 * Draws the hats of scouts, which Design keeps under type 6 and calling 3 and picks by picture
 * number. Painting calls the entry's function with the Grade and puts its layers on in order, so a
 * goose or a feather listed before Cap rises from behind it, and eyes listed after it look out at
 * the front. Cap draws a base chosen by its first argument, and several epics and legends hand it
 * a copied Grade with another Cloth. Symmetrical pieces are mostly written once, for the right
 * side, and doubled by Paired, so that one change alters both sides.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class HatDesigns
{
    /// <summary>
    /// A missing number from 50 up, such as 60, goes on to the warriors' hats, and one below 50
    /// yields no drawing; a repeated number would hide the later entry. In 6 and 55 the parts of
    /// one side are joined by All before Paired, so that they mirror together. In 61 the stripes
    /// are fanned about the origin and only then moved to the tent's tip at 0, -190, or they would
    /// not spread from it. They are 440 long, more than the 340 from tip to hem, and rely on Solid
    /// to keep them within the canvas.
    /// </summary>
    public static readonly Design[] Scouts =
    [
        // Feathered Hat
        new(1, g => [Cap(0, g)]),
        // Forest Hood
        new(2, g =>
        [
            Taper(Oak, 13, -60, -140, -100, -200, -80, -250), Cap(1, g), Glare(Candle).At(-20, 50, 0.9f),
            Sprig(Lime).At(0, 0, 0.6f).Strewn(60, -150, 170, -80), Sprig(Leaf).At(-120, -60, 0.6f, -40), Emblem(Sign.Mushroom).At(140, 130, 0.6f, 10)
        ]),
        // Former Pet
        new(3, g => [Cap(2, g), Cat(g.Cloth.Lighter(0.3f)).At(-40, -10, 1.1f, -10)]),
        // Spotted Scarf
        new(4, g =>
        [
            Blob(g.Cloth.Darker(0.2f), 130, 40, 130, 40, 240, -20, 250, 50, 250, 50, 190, 60, 230, 160, 230, 160, 160, 150),
            Solid(g.Cloth, Mirrored(0, -160, 110, -130, 176, -20, 170, 90, 170, 90, 0, 130), Dot(Cream, 0, 0, 22).Tiled(76)),
            Rod(g.Cloth.Darker(0.3f), 24, -176, 80, 0, 120, 160, 70), Ball(g.Cloth, 160, 60, 30)
        ]),
        // Tracker's Hat
        new(5, g => [Cap(4, g), Emblem(Sign.Druid).At(-40, -44, 0.46f, -14), Emblem(Sign.Search).At(-170, 60, 0.8f)]),
        // Fly Goggles
        new(6, g =>
        [
            Frond(Fade(Frost, 0.9f)).Fanned(2, 30).At(100, -60, 1.1f, 50).Paired(), Line(null, 9, 30, -150, 50, -210, 90, -230).Paired(), Cap(5, g),
            All(Ball(g.Fitting, 80, -40, 92), Solid(Scarlet, Form.Oval(80, -40, 74, 74), Dot(Wine, 0, 0, 8).Tiled(28),
                Shine.At(80, -40, 0.7f))).Paired()
        ]),
        // Nobody's Mask
        new(7, g => [Cap(6, g)]),
        // Laurel Salad
        new(8, g => [Cloud(Lime).Strewn(-100, 0, 100, 0, 0, -30), Cap(7, g), Orb(Scarlet).At(0, 0, 0.4f).Strewn(-90, -50, 70, -66)]),
        // Deer Me
        new(9, g => [Deer(g.Cloth).At(0, 0, 1.6f), Rod(g.Fitting, 12, -130, -70, 0, -90, 130, -70)]),
        // Rain Roof
        new(10, g =>
        [
            Steam(Snow).At(110, -170, 0.7f), Box(Brick, 80, -190, 140, -40),
            Solid(g.Cloth, Form.Poly(0, -180, 60, -160, 230, 90, -230, 90, -60, -160), Scales(g.Cloth.Lighter(0.3f), 46)),
            Rod(Gold, 15, -70, -164, 0, -180, 70, -164), Rod(Gold, 17, -240, 96, 0, 106, 226, 96, 232, 170),
            Drop(Arcane).At(0, 0, 0.32f).Strewn(232, 220, -190, 150, -100, 170), Gem(g.Gem, 0, 30, 30)
        ]),
        // The Duke's Goose
        new(50, Violet, g => [Goose(Snow).At(-50, -70, 1.05f), Wing(Snow).At(30, -70, 0.9f), Cap(0, g).At(0, 40)]),
        // The Blue Hood of the Bridge
        new(51, Blue, g =>
        [
            Cap(1, g with { Cloth = Azure }), Glare(Candle).At(-16, 20),
            Solid(Stone, Mirrored(0, 130, 110, 150, 200, 190, 200, 190, 200, 260, 200, 260, 100, 260, 100, 260, 60, 206, 0, 190),
                Line(null, 5, 0, 0, 0, -130).Fanned(7, 22).At(0, 250, 1.6f))
        ]),
        // The Ember Cat
        new(52, Amber, g =>
        [
            Blaze.At(190, -110, 0.7f, 16), Rod(Pumpkin, 22, 130, 60, 200, 20, 186, -70), Furry(Pumpkin, Dome).At(0, 70, 0.95f),
            Line(Rust, 16, 60, -100, 110, -40).Strewn(0, 0, 30, 60, -40, -20), Cat(Pumpkin).At(-50, 0, 1.35f),
            Oval(Snow, -10, 130, 40, 28).Strewn(0, 0, -100, 0)
        ]),
        // The Pirate's Washing Day
        new(53, Blue, g =>
        [
            Cap(3, g with { Cloth = Scarlet }), Cloud(Snow).At(-10, -150, 1.3f),
            Orb(Frost).At(0, 0, 0.34f).Strewn(-160, -170, 130, -210, 170, -110), Skull.At(0, -30, 0.55f),
            Drop(Arcane).At(0, 0, 0.24f).Strewn(-110, 150, 40, 170)
        ]),
        // The Violet Ranger
        new(54, Violet, g => [Cap(6, g with { Cloth = Charcoal }).At(0, 150, 0.75f), Cap(4, g with { Cloth = Lilac }).At(20, -50, 1.2f)]),
        // The Bumblebee Goggles
        new(55, Golden, g =>
        [
            Oval(Frost, 0, -80, 44, 90).Fanned(2, 44).At(130, -60, 1, 56).Paired(),
            All(Line(null, 9, 40, -160, 60, -220, 96, -240), Ball(Honey, 100, -240, 20)).Paired(),
            Cap(5, g with { Cloth = Honey, Gem = Palette.Sky }), Line(Soot, 22, -100, -136, 0, -156, 100, -136),
            Line(Soot, 22, 104, 0, 160, -6).Strewn(0, 70, 0, 120).Paired()
        ]),
        // The Masked Ball's Last Guest
        new(56, Violet, g =>
        [
            Feather(Pink).Fanned(5, 26).At(0, -30, 0.95f), Rod(Gold, 9, 170, 60, 200, 250), Mask(Silver), Gem(Witch, 0, -20, 30)
        ]),
        // The Blue Bird's Nest
        new(57, Blue, g =>
        [
            Oval(Frost, 110, -10, 40, 52), Bird(Azure, Royal).At(-20, -70, 1.3f),
            Solid(Oak, Form.Blob(-210, 0, 0, 30, 210, 0, 150, 130, 0, 160, -150, 130).Tufts(2, 30, 18)),
            Line(Pine, 9, -90, -10, 0, 14, 90, 0).Strewn(-80, 60, 80, 66, 0, 110)
        ]),
        // The Stag Party
        new(58, Amber, g =>
        [
            Antlers.At(0, 30), Solid(Pumpkin, Dome).At(0, 120, 0.9f), Rim(Gold).At(0, 120, 0.9f), Worn(Hats.PartyHat).At(0, -40, 1.4f, 10),
            Emblem(Sign.Tavern).At(200, -80, 0.55f, 20)
        ]),
        // The Green Tent
        new(61, Green, g =>
        [
            Rod(Oak, 8, 0, -150, 0, -260), Poly(Scarlet, 4, -260, 100, -232, 4, -204),
            Solid(Lime, Form.Poly(0, -190, 236, 150, -236, 150), Line(Leaf, 22, 0, 0, 0, 440).Fanned(4, 20).At(0, -190)),
            Poly(Hollow, 0, -50, 80, 150, -80, 150), Eyes(Hollow, 24, 20).At(0, 80)
        ]),
        // The Purple Plume
        new(62, Violet, g =>
        [
            Furry(Witch, Form.Blob(30, 90, -50, -80, 0, -240, 150, -250, 230, -130, 130, -150, 80, -60)),
            Line(Plum, 7, 30, 80, 10, -110, 70, -210, 190, -170), Cap(0, g).At(-20, 130, 0.8f)
        ]),
        // The Whispering Hood
        new(63, Blue, g =>
        [
            Blob(Flesh, 120, 0, 170, -90, 240, -70, 230, 40, 160, 90).Paired(), Line(Clay, 8, 176, 30, 210, -10, 196, -50).Paired(), Cap(1, g),
            Grin.At(-16, 90, 0.9f), Glare(Arcane).At(-16, 10)
        ]),
        // The Red Squirrel
        new(64, Red, g =>
        [
            Furry(Scarlet, Form.Blob(80, 100, 70, -80, 120, -240, 230, -220, 250, -120, 190, -110, 200, 40)), Furry(Brick, Dome).At(-20, 90, 0.9f),
            Cat(Scarlet).At(-50, -20, 1.15f), Box(Cream, -62, 30, -38, 64, 3), Oval(Pine, -50, 126, 32, 40), Oval(Walnut, -50, 98, 38, 20)
        ]),
        // The Ferryman's Kerchief
        new(65, Blue, g =>
        [
            Rod(Oak, 10, -200, 130, 130, -190), Oval(Oak, 0, 0, 36, 80).At(160, -220, 1, 46), Cap(3, g with { Cloth = Teal }),
            Coin.At(190, 130, 1.5f)
        ]),
        // The Poacher's Sunday Hat
        new(66, Green, g =>
        [
            Rabbit(Pine).At(70, -130, 0.85f, 16), Feather(Rust).At(-60, -40, 0.9f, -30), Cap(4, g).At(20, 30, 1.15f),
            Bloom(Snow, Honey).At(-90, 70, 0.45f)
        ]),
        // The Mad Pilot
        new(67, Amber, g =>
        [
            Blob(Scarlet, 100, 150, 200, 110, 260, 140, 260, 140, 220, 170, 250, 220, 250, 220, 110, 200), Rod(Steel, 9, 0, -170, 0, -230),
            Oval(Pine, 84, -232, 80, 20).Paired(), Ball(Gold, 0, -232, 20), Cap(5, g with { Cloth = Leather }), Eyes(Leather, 66, 34).At(0, -56)
        ]),
        // The Golden Stranger
        new(68, Golden, g =>
        [
            Spike(Gold).At(0, -120, 1.8f).Fanned(7, 24).At(0, -20), Plated(Gold, Mirrored(0, -170, 130, -130, 150, 20, 80, 170, 0, 210)),
            Glare(Hollow).At(0, -30, 1.7f), Line(Bronze, 8, 0, -20, -14, 56, 12, 60), Taper(Bronze, 14, 0, 90, 60, 100, 110, 60).Paired(),
            Smile.At(0, 140)
        ]),
        // The Sunbird's Feather
        new(100, g =>
        [
            Feather(Ember).At(40, 40, 1.35f, 8), Feather(Candle).At(50, 40, 1.05f, 44), Cap(0, g).At(-10, 110, 0.9f), Sun.At(50, 130, 0.55f)
        ]),
        // The Hood of the Cold Trail
        new(101, g =>
        [
            Cap(1, g with { Cloth = Frost }), Glare(Arcane).At(-16, 70), Icicles.At(-16, -60, 0.75f),
            Woolly(Snow, Form.Blob(-140, -90, -30, -190, 110, -190, 40, -130)),
            Emblem(Sign.Druid).At(0, 0, 0.24f).Strewn(130, 130, 126, 50, 130, -30)
        ]),
        // The Lynx Who Stayed
        new(102, g =>
        [
            Furry(Pine, Form.Oval(130, 130, 50, 100)).Paired(), Taper(Soot, 12, 150, -190, 160, -270).Paired(),
            Furry(Linen, Form.Oval(0, 30, 196, 100)), Cat(Honey).At(0, -10, 1.8f),
            Dot(Walnut, 0, 0, 10).Strewn(0, -100, -40, -90, 40, -90, 126, -10, -126, -10)
        ]),
        // The Captain Nobody Buried
        new(103, g =>
        [
            Taper(Lime, 20, 0, 0, 14, 70, -8, 150).Strewn(-130, 10, 130, 10), Skull.At(0, 80, 1.35f), Glare(Fel).At(0, 74, 1.05f),
            Worn(Hats.Bicorne).At(0, -10, 1.8f)
        ]),
        // The Hat of a Thousand Campfires
        new(104, g =>
        [
            Cap(4, g with { Cloth = Leather }).At(24, 100, 1.15f), Thing(Belongings.Bonfire).At(0, -110, 1.15f), Patch(Lilac).At(-130, 200, 0.6f)
        ]),
        // The Eagle's Reading Glasses
        new(105, g =>
        [
            Furry(Snow, Mirrored(0, -190, 140, -130, 180, 60, 150, 170, 0, 210)), Eyes(Snow, 66, 36, 22).At(0, -40),
            Twin(Honey, 0, -20, 50, 20, 36, 110, 0, 170, 0, 170), Hoop(Gold, 72, -24, 60, 56, 10).Paired(),
            Chain(Gold, 5, 134, -10, 200, 70, 190, 170)
        ]),
        // The Red Mask
        new(106, g =>
        [
            Taper(Gold, 30, 110, -30, 180, -100, 150, -220).Paired(), Taper(Wine, 24, 180, 30, 220, 110, 190, 220).Paired(), Mask(Scarlet),
            Glare(Candle).At(0, 20, 1.9f), Twin(Scarlet, 0, 0, 30, 40, 0, 190, 0, 190)
        ]),
        // The Raven's Laurels
        new(107, g => [Bird(Dusk, Night).At(0, -70, 1.45f), Worn(Hats.Laurel).At(0, 150, 2.4f)])
    ];
}
