using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Things that many designs share, about 200 units large and round 0, 0. What grows, grows upwards from there.</summary>
internal static partial class Curios
{
    public static readonly SKColor Scarlet = Hex(0xD8483C), Frost = Hex(0xBFE6F0), Snow = Hex(0xF4F2EA), Lime = Hex(0x86B84E), Pink = Hex(0xEC9AA4),
        Lilac = Hex(0xA67CD0), Azure = Hex(0x5C96D4), Charcoal = Hex(0x57505E), Honey = Hex(0xF2B33A), Hollow = Hex(0x241B2E), Flesh = Hex(0xE3B48C);

    /// <summary>So that the colours of one piece differ at a glance.</summary>
    public static SKColor Dyed(SKColor color, Grade grade, float amount = 0.45f) => Mix(color, grade.Gem, amount);

    public static Layer Emblem(Sign sign) => ink => GameIcon.On(ink, sign, 0, 0, 220);

    /// <summary>One of the <see cref="Belongings"/>.</summary>
    public static Layer Thing(Layer standing) => standing.At(0, 104, 0.85f);

    /// <summary>One of the <see cref="Hats"/>, with its brow at 0, 0.</summary>
    public static Layer Worn(Layer hat) => hat;

    public static Layer Shine => Stain(Fade(Cream, 0.8f), Form.Blob(-62, -10, -46, -54, -8, -68, -32, -38));
    public static Layer Orb(Tone tone) => All(Ball(tone, 0, 0, 90), Shine);
    public static Layer Sun => All(Solid(Ember, Form.Oval(0, 0, 76, 76).Tufts(1, 40, 34)), Ball(Candle, 0, 0, 64), Dozing);
    public static Layer Twinkle(Tone tone) => Poly(tone, 0, -110, 26, -26, 96, 0, 26, 26, 0, 110, -26, 26, -96, 0, -26, -26);
    public static Layer Stars => Glint(Cream, 20).Strewn(-90, -110, 60, -130, -20, -50, 100, -20, -110, 30, 30, 60, -60, 130, 110, 140, 10, 190);
    public static Layer Cloud(Tone tone) => Woolly(tone, Form.Oval(0, 0, 86, 52));
    public static Layer Drop(Tone tone) => All(Twin(tone, 0, -110, 0, -110, 40, -30, 68, 40, 0, 96), Shine.At(4, 44, 0.7f));
    public static Layer Heart(Tone tone) => All(Solid(tone, Oddments.Heart(96)), Shine.At(-26, -18, 0.7f));
    public static Layer Spike(Tone tone) => Poly(tone, -15, 0, 0, -62, 15, 0);
    public static Layer Icicles => Each(4, i => Poly(Frost, -32, 0, 32, 0, 0, 70 + i * 37 % 50).At(i * 50 - 75, 0));

    public static Layer Steam(Tone tone) =>
        All(Ball(tone, -4, -14, 18), Cloud(tone).At(14, -60, 0.36f), Cloud(tone.Lighter(0.6f)).At(-6, -128, 0.66f));

    public static Layer Coin => All(Ball(Gold, 0, 0, 32), Line(Bronze, 6, -12, -14, 10, -12, 14, 8, -6, 16));
    public static Layer Keyhole => All(Dot(Hollow, 0, -12, 19), Stain(Hollow, Form.Poly(0, -20, 17, 40, -17, 40)));

    public static Layer Patch(Tone tone) =>
        All(Box(tone, -40, -36, 40, 36, 4), Line(null, 5, 0, -46, 0, -26).Strewn(-20, 0, 20, 0, -20, 72, 20, 72));

    public static Layer Pocket(Tone tone) => All(Box(tone, -34, -28, 34, 36), Poly(tone.Lighter(0.5f), -38, -32, 38, -32, 0, 4), Stud(Gold, 7));
    public static Layer Bell => Emblem(Sign.Bell);
    public static Layer Skull => Emblem(Sign.Raid);
    public static Layer Crown => Worn(Hats.Crown);
    public static Layer Frond(Tone tone) => All(Twin(tone, 0, -160, 0, -160, 40, -80, 0, 0, 0, 0), Line(tone.Dark, 5, 0, -8, 0, -130));
    public static Layer Sprig(Tone tone) => Frond(tone).Fanned(3, 44);
    public static Layer Bloom(Tone petals, Tone heart) => All(Oval(petals, 0, -58, 27, 42).Around(8), Ball(heart, 0, 0, 36));
    public static Layer Berries(Tone tone) => Orb(tone).At(0, 0, 0.42f).Strewn(0, -40, -38, 22, 38, 22);
    public static Layer BatWing(Tone tone) => ink => ink.Wing(tone, 200);

    public static Layer Splash(SKColor color) =>
        All(Stain(color, Form.Blob(44, 4, 30, 18, 20, 42, -4, 34, -32, 38, -34, 12, -46, -12, -26, -24, -10, -42, 12, -34, 36, -34, 34, -12)),
            Dot(color, 54, -40, 7), Dot(color, -52, 34, 6));
    public static Layer Grapes => Ball(Lilac, 0, 0, 26).Strewn(0, 70, -24, 32, 24, 32, -46, -8, 46, -8, 0, -8, -24, -46, 24, -46);
    public static Layer Planet => All(Orb(Pumpkin).At(0, 0, 0.7f), Taper(Candle, 11, 0, 14, 70, 6, 110, -16).Paired().At(0, 0, 1, -16));

    public static Layer Blaze
    {
        get
        {
            var flame = Form.Blob(14, -116, 14, -116, 30, -56, 48, -30, 48, -30, 68, -62, 68, -62, 84, 20, 50, 74, -40, 76, -82, 26,
                -70, -44, -70, -44, -44, -14, -44, -14, -30, -70);
            return All(Solid(Scarlet, flame), Stain(Ember, flame.Scale(0.76f, 0.76f, 0, 64)), Stain(Candle, flame.Scale(-0.44f, 0.46f, 0, 64)));
        }
    }

    public static Layer Flask(Tone filling, params Layer[] inside) =>
        All(Box(Pine, -22, -104, 22, -70),
            Solid(filling, Mirrored(0, -80, 28, -80, 28, -80, 30, -40, 80, 14, 66, 86, 0, 102), All(inside), Shine.At(-8, 40, 0.75f)),
            Box(Frost, -38, -86, 38, -68));

    public static Layer Antlers => All(Taper(Bone, 15, 110, -150, 84, -210, 96, -260), Taper(Bone, 15, 150, -180, 210, -186, 246, -220),
        Taper(Bone, 23, 50, -40, 100, -140, 160, -200, 176, -290)).Paired();

    public static Layer Crescent(Tone tone) =>
        Blob(tone, 40, -98, 40, -98, -56, -74, -88, 10, -36, 88, 70, 74, 70, 74, -4, 44, -18, -24);

    public static Layer FullMoon => Solid(Moon, Form.Oval(0, 0, 96, 96), Oval(Shade(Moon, 0.4f), 0, 0, 22, 18).Strewn(-36, -30, 44, 10, -14, 54),
        Dot(Shade(Moon, 0.5f), 0, 0, 9).Strewn(24, -54, -62, 22, 4, 4));

    public static Layer Shards => Each(5, i =>
    {
        int place = (i % 2 * 2 - 1) * ((5 - i) / 2);
        return Gem(place % 2 == 0 ? Arcane : Frost, 0, 0, 34 - Math.Abs(place) * 5, 3).At(place * 36, Math.Abs(place) * 22, 1, place * 20);
    });

    public static Layer Feather(Tone tone) => All(Blob(tone, 0, 0, 0, 0, -34, -80, -18, -180, 14, -226, 14, -226, 40, -140, 26, -50),
        Line(tone.Dark, 5, 0, 0, 24, -26).Strewn(4, -60, 6, -100, 8, -140), Line(null, 5, 0, 20, 4, -90, 12, -200));

    /// <summary>It spreads to the upper right.</summary>
    public static Layer Wing(Tone tone) =>
        All(Each(5, i => Frond(i % 2 == 0 ? tone : tone.Darker(0.2f)).At(0, 0, 0.7f + i * 0.12f, 104 - i * 20)), Oval(tone, 20, -16, 38, 32));

    public static Layer Ribbon(Tone tone) => All(Poly(tone, 0, 0, 70, 80, 40, 78, 26, 104).Paired(),
        Blob(tone, 0, 0, 0, 0, 70, -56, 104, -10, 76, 34).Paired(), Ball(tone, 0, 0, 22));

    public static Layer Wave => All(Blob(Azure, -100, 70, -100, 70, -70, -20, 0, -76, 76, -54, 92, -6, 92, -6, 44, -16, 30, 26, 100, 70, 100, 70),
        Woolly(Snow, Form.Blob(-44, -46, 4, -84, 76, -62, 94, -14, 50, -40)));

    public static Layer Dial => All(Ball(Gold, 0, 0, 98), Ball(Cream, 0, 0, 78), Line(null, 6, 0, -72, 0, -58).Around(12),
        Line(null, 10, -30, -26, 0, 0, 0, 0, 4, -54), Stud(Scarlet, 10));

    public static Layer Taperlight => All(Box(Cream, -20, -90, 20, 0), Drop(Ember).At(0, -122, 0.42f), Drop(Candle).At(0, -114, 0.22f));

    public static Layer Lamp =>
        All(Hoop(Brass, 0, -104, 20, 20, 10), Poly(Candle, -62, -50, 62, -50, 46, 76, -46, 76), Drop(Ember).At(0, 20, 0.45f),
            Rod(Brass, 7, 62, -50, 46, 76).Paired(), Poly(Brass, -80, -46, 0, -98, 80, -46), Box(Brass, -58, 72, 58, 94));

    public static Layer Rosebud => All(Woolly(Scarlet, Form.Oval(0, 0, 84, 78)), Oval(Shade(Scarlet, 0.3f), 0, -6, 56, 50),
        Line(Wine, 8, 4, -4, 16, -14, 0, -28, -24, -10, -8, 20, 30, 14, 40, -20));

    public static Layer Comb => Poly(Honey, 0, -36, 31, -18, 31, 18, 0, 36, -31, 18, -31, -18);

    public static Layer Scales(Tone tone, float size = 40) => ink => ink.Scales(Form.Box(-240, -240, 240, 240), size, tone);

    /// <summary>Boards that stand side by side.</summary>
    public static Layer Planks(Tone wood) => Each(7, i => All(Line(null, 6, 0, -260, 0, 260), Line(wood.Dark, 4, 30, i * 53 % 200 - 180, 36,
        i * 53 % 200 - 40)).At(i * 70 - 245, 0));

    public static Layer Chain(Tone metal, int links, params ReadOnlySpan<float> xy) => Hoop(metal, 0, 0, 22, 13, 9).Along(Form.Line(xy), links);
}
