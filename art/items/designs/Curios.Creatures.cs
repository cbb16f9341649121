using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Faces look at us, whole animals to the left.</summary>
internal static partial class Curios
{
    public static Layer Dozing => All(Line(null, 7, 11, -10, 26, 0, 41, -10).Paired(), Line(null, 7, -20, 24, 0, 36, 22, 22));
    public static Layer Smile => Line(null, 7, -34, -8, 0, 10, 36, -10);
    public static Layer Grin => ink => ink.Maw(Form.Blob(-60, -20, -60, -20, 0, -8, 60, -20, 60, -20, 34, 30, -34, 30), 4, 2, 18);

    public static Layer Eye(SKColor iris, Tone skin, float radius, float lid = 0.25f, bool slit = false) =>
        ink => ink.Eye(0, 0, radius, iris, skin, lid, 0, -0.15f, 0.05f, slit);

    /// <summary>Lids that lean inwards are cross.</summary>
    public static Layer Eyes(Tone skin, float apart = 32, float radius = 20, float lean = 0) => ink =>
    {
        ink.Eye(-apart, 0, radius, Walnut, skin, lean > 0 ? 0.35f : 0.15f, lean);
        ink.Eye(apart, 0, radius, Walnut, skin, lean > 0 ? 0.35f : 0.15f, -lean);
    };

    /// <summary>Eyes in the dark.</summary>
    public static Layer Glare(SKColor light) => Stain(light, Form.Blob(16, 8, 16, 8, 40, -12, 68, -14, 68, -14, 50, 14)).Paired();

    public static Layer Bear(Tone fur) => All(All(Ball(fur, 62, -60, 30), Dot(fur.Dark, 62, -60, 14)).Paired(), Oval(fur, 0, 0, 86, 74),
        Eyes(fur, 34, 17, 10).At(0, -16), Snout(Parchment).At(0, 30));

    public static Layer Lion => All(Furry(Rust, Form.Oval(0, 0, 112, 108)), Bear(Honey).At(0, 4, 0.86f));

    public static Layer Deer(Tone fur) => All(Antlers.At(0, 10, 0.54f), Frond(fur).At(60, -24, 0.62f, 80).Paired(),
        Solid(fur, Mirrored(0, -84, 62, -68, 86, -12, 50, 50, 44, 104, 0, 132), Stain(Parchment, Form.Oval(0, 128, 62, 50)),
            Dot(Parchment, 0, -62, 7).Strewn(0, 0, -22, 10, 22, 10)), Eyes(fur, 44, 22).At(0, -14), Oval(Soot, 0, 82, 27, 17),
        Oval(Hollow, 0, 113, 10, 9));

    public static Layer Badger => All(Ball(Charcoal, 64, -56, 24).Paired(), Solid(Snow, Mirrored(0, -72, 70, -50, 84, 10, 30, 74, 0, 90),
        Stain(Soot, Form.Poly(18, -90, 66, -90, 50, 30, 14, 70)).Paired()), Eyes(Soot, 36, 15, 14).At(0, -6), Oval(Soot, 0, 70, 20, 14));

    public static Layer Fox(Tone fur) => All(Ears(fur), Solid(fur, Mirrored(0, -62, 60, -50, 104, 22, 104, 22, 44, 56, 0, 94),
        Blob(Snow, 120, 16, 50, 12, 14, 60, 0, 110, 80, 80).Paired()), Eyes(fur, 36, 17, 16).At(0, -6), Oval(Soot, 0, 82, 16, 12));

    public static Layer Cat(Tone fur) => All(Ears(fur), Oval(fur, 0, 0, 90, 70), Eyes(fur, 36, 20, 12).At(0, -10), Snout(Snow).At(0, 30, 0.8f),
        All(Line(null, 4, 40, 28, 112, 16), Line(null, 4, 40, 38, 108, 46)).Paired());

    public static Layer Rabbit(Tone fur) => All(All(Oval(fur, 0, -70, 26, 72), Stain(Pink, Form.Oval(0, -70, 11, 48))).At(26, -36, 1, 14).Paired(),
        Oval(fur, 0, 0, 72, 62), Eyes(fur, 30, 17).At(0, -10), Box(Cream, -12, 36, 12, 66, 3), Snout(Snow).At(0, 24, 0.7f));

    public static Layer Sheep(Tone wool) => All(Woolly(wool, Form.Oval(0, -6, 84, 72)), Oval(Charcoal, 0, 0, 36, 15).At(70, 0, 1, 24).Paired(),
        Twin(Charcoal, 0, -40, 48, -24, 36, 50, 0, 78), Eyes(Charcoal, 22, 16).At(0, 2), Smile.At(0, 52, 0.4f), Cloud(wool).At(0, -42, 0.5f));

    public static Layer Goat(Tone fur) => All(Taper(Ochre, 20, 26, -50, 56, -110, 104, -116, 120, -76).Paired(),
        Frond(fur).At(40, -24, 0.5f, 100).Paired(), Taper(Linen, 24, 0, 60, 4, 100, -10, 140), Twin(fur, 0, -70, 54, -46, 36, 50, 0, 82),
        Eyes(fur, 27, 17, 16).At(0, -14), Smile.At(0, 56, 0.5f), Dot(Soot, 10, 40, 5).Paired());

    public static Layer RamHorn => ink => ink.Horn(Form.Line(0, 0, 56, -44, 112, -4, 96, 66, 44, 64, 50, 22), 32, Ochre, 7);

    public static Layer Owl => All(Poly(Oak, 30, -60, 92, -98, 82, -20).Paired(), Oval(Oak, 0, 0, 92, 76), Ball(Linen, 40, -4, 42).Paired(),
        Eyes(Oak, 40, 28, 8).At(0, -4), Poly(Honey, -15, 20, 15, 20, 0, 62));

    public static Layer Pig => All(Ears(Pink).At(0, 0, 0.85f), Oval(Pink, 0, 0, 80, 68), Eyes(Pink, 34, 14).At(0, -18), Oval(Rose, 0, 24, 36, 26),
        Dot(Wine, 13, 24, 7).Paired());

    public static Layer Imp(Tone skin) => All(Taper(Bone, 18, 44, -50, 78, -86, 64, -130).Paired(), Poly(skin, 60, -20, 126, -40, 66, 30).Paired(),
        Twin(skin, 0, -76, 70, -50, 66, 36, 0, 88), Eyes(skin, 30, 20, 18).At(0, -16), Grin.At(0, 38, 0.66f));

    public static Layer Frog(Tone skin) => All(Oval(skin.Darker(0.2f), 74, 44, 36, 30).Paired(), Oval(skin, 0, 14, 86, 58),
        Stain(Parchment, Form.Oval(0, 46, 48, 20)), Ball(skin, 44, -42, 32).Paired(), Eyes(skin, 44, 22).At(0, -44),
        Line(null, 7, -62, 4, 0, 22, 62, 4), Oval(skin, 44, 72, 28, 12).Paired());

    public static Layer Bat(Tone fur) => All(BatWing(fur).At(14, 24, 0.5f).Paired(), Ears(fur).At(0, 0, 0.5f), Oval(fur, 0, 6, 40, 42),
        Eyes(fur, 17, 13, 12).At(0, -4), Spike(Cream).At(11, 22, 0.3f, 180).Paired());

    public static Layer Ghost => All(Blob(Snow, 0, -90, 60, -56, 70, 30, 96, 86, 96, 86, 40, 66, 14, 92, -18, 68, -62, 88, -62, 88, -66, -40),
        Stain(Hollow, Form.Oval(22, -32, 11, 16)).Paired(), Stain(Hollow, Form.Oval(0, 14, 14, 20)));

    public static Layer Bird(Tone coat, Tone wing) =>
        All(Frond(wing).Fanned(3, 16).At(50, 20, 0.6f, 74), Rod(Ember, 5, 0, 50, -4, 88).Strewn(-14, 0, 16, 0),
            Poly(Honey, -72, -62, -124, -40, -70, -28), Blob(coat, -44, -88, -4, -60, 20, -22, 76, 4, 44, 56, -30, 60, -72, 6, -80, -54),
            Frond(wing).At(-22, 4, 0.62f, 98), Eye(Walnut, coat, 15, 0.1f).At(-48, -52));

    /// <summary>Its neck grows from 0, 0.</summary>
    public static Layer Goose(Tone coat) =>
        All(Rod(coat, 25, 0, 0, 24, -60, 14, -120, -20, -146), Blob(Ember, -60, -166, -134, -140, -134, -140, -58, -120),
            Oval(coat, -28, -146, 46, 36), Eye(Walnut, coat, 14, 0.4f).At(-34, -154));

    public static Layer Bee => All(Oval(Frost, 0, -50, 24, 42).Fanned(2, 50).At(10, -20), Poly(Soot, 60, -10, 108, 6, 60, 20),
        Solid(Honey, Form.Oval(6, 4, 66, 48), Stripes(Soot, 42, 90)), Ball(Honey, -62, 0, 34), Eye(Walnut, Honey, 15).At(-68, -4));

    public static Layer Fish(Tone skin) =>
        All(Poly(skin.Darker(0.3f), 50, 0, 122, -50, 106, 0, 122, 50), Poly(skin.Darker(0.3f), -30, -36, 20, -70, 36, -24),
            Blob(skin, -110, 4, -110, 4, -40, -46, 30, -34, 76, 0, 30, 34, -40, 44), Line(null, 5, -44, -34, -32, 0, -44, 34),
            Eye(Walnut, skin, 14).At(-70, -6));

    public static Layer SnakeHead(Tone skin) => All(Line(Scarlet, 9, -70, 12, -110, 18, -132, 6), Line(Scarlet, 8, -108, 18, -128, 34),
        Blob(skin, 44, -20, 0, -44, -60, -24, -84, 8, -40, 34, 34, 30), Line(null, 5, -80, 10, -30, 14, -4, 4),
        Eye(Honey, skin, 17, 0.35f, true).At(-20, -18));

    public static Layer Horse(Tone coat, Tone mane) => All(Furry(mane, Form.Blob(0, -96, 70, -70, 104, 20, 96, 96, 40, 60)),
        Frond(coat).At(6, -64, 0.42f, 10), Blob(coat, 0, -80, 50, -40, 70, 100, 70, 100, -26, 100, -26, 100, -16, 24, -76, 46, -104, 14, -56, -50),
        Eye(Ember, coat, 15, 0.4f).At(-26, -32), Dot(Hollow, -84, 14, 7));

    private static Layer Ears(Tone fur) =>
        All(Poly(fur, 20, -54, 84, -116, 82, -16), Stain(fur.Dark, Form.Poly(46, -56, 74, -88, 72, -40))).Paired();

    private static Layer Snout(Tone tone) =>
        All(Oval(tone, 0, 0, 38, 28), Oval(Soot, 0, -10, 15, 10), Line(null, 5, 0, -4, 4, 10, 20, 10).Paired());
}
