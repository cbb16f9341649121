using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What is told from its like by more than its size, round 0, 0 and about 440 units large.</summary>
internal static class SundryDesigns
{
    public static Layer Hourglass(int number)
    {
        var glass = Emblem(Sign.Hourglass);
        return number switch
        {
            1 => glass.At(0, 0, 1.8f),
            // with good sand
            2 => All(glass.At(0, 0, 1.9f), Ribbon(Scarlet).At(0, -4, 0.8f), Twinkle(Candle).At(130, -110, 0.5f),
                Twinkle(Candle).At(-136, 90, 0.4f)),
            // a large one
            3 => All(Rod(Gold, 15, 128, -190, 128, 190).Paired(), glass.At(0, 0, 2), Box(Gold, -160, -222, 160, -176, 14).Flipped(),
                Crown.At(0, -214, 0.8f)),
            // a crate of them
            _ => All(glass.At(0, 0, 1.1f, -12).At(-110, -60), glass.At(0, 0, 1.1f, 12).At(110, -60), glass.At(0, -84, 1.2f),
                Box(Pine, -220, 10, 220, 84).Strewn(0, 0, 0, 70, 0, 140), Box(Oak, 170, 0, 226, 230).Paired())
        };
    }

    /// <summary>The leg of whoever is in the egg.</summary>
    public static Layer Kick => All(Poly(Hollow, 20, -40, 60, -76, 90, -30, 136, -44, 120, 20, 140, 70, 80, 56, 40, 84, 44, 20),
        Rod(Ember, 15, 84, 10, 150, 30, 196, -30), Taper(Ember, 20, 190, -24, 240, -60, 262, -110),
        Taper(Ember, 20, 190, -24, 200, -90, 190, -140), Taper(Ember, 20, 194, -20, 250, -10, 290, -40));

    /// <summary>It is dark in there, but not empty.</summary>
    public static Layer DarkHeart => All(Solid(Hex(0x6A4E96), Oddments.Heart(200)), Solid(Hex(0x2E2246), Oddments.Heart(146)),
        Glare(Candle).At(0, -14, 1.4f),
        Twinkle(Witch).At(-190, -170, 0.36f), Twinkle(Witch).At(196, -130, 0.3f), Twinkle(Witch).At(150, 150, 0.36f));
}
