using static VantorGames.Art.Items.EpicHues.Hue;

namespace VantorGames.Art.Items;

/// <summary>Epic things take their six colours in turn, except the later clothes, whose names ask for their own.</summary>
internal static class EpicHues
{
    private const int FirstEpic = 50, FirstLater = 61;

    /// <summary>In the order of the themes of <see cref="Grade"/>.</summary>
    internal enum Hue { Violet, Blue, Amber, Green, Gold, Red }

    /// <summary>By type and calling; boots, gloves and belts have the same names for all.</summary>
    private static readonly Dictionary<(int Type, int Hero), Hue[]> Later = new()
    {
        [(3, 2)] = [Green, Violet, Red, Blue, Amber, Green, Violet, Gold],
        [(3, 3)] = [Green, Gold, Red, Violet, Blue, Green, Amber, Gold],
        [(4, 1)] = [Green, Violet, Red, Blue, Amber, Green, Gold, Red],
        [(5, 1)] = [Green, Gold, Red, Violet, Blue, Amber, Green, Gold],
        [(6, 1)] = [Green, Violet, Gold, Blue, Amber, Green, Gold, Red],
        [(6, 2)] = [Green, Violet, Green, Red, Blue, Amber, Gold, Violet],
        [(6, 3)] = [Green, Violet, Blue, Red, Blue, Green, Amber, Gold],
        [(7, 1)] = [Green, Gold, Red, Violet, Blue, Gold, Green, Amber]
    };

    /// <summary>The picture number whose grade has the colour that this thing's name asks for.</summary>
    public static int IndexFor(int type, int hero, int index) =>
        Later.TryGetValue((type, type is 3 or 6 ? hero : 1), out var hues) && index >= FirstLater && index < FirstLater + hues.Length
            ? FirstEpic + (int)hues[index - FirstLater]
            : index;
}
