/*
 * Draws the runes for sockets and offers the same pictures again under numbered names for texts.
 * Pebble, Ward and Shard each choose an outline and a mark, and Stone paints what they have in
 * common. InTexts does not draw anew but pairs the pictures in All with numbers by their place.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>Runes as they lie in a socket: round pebbles for adventures, shields against elements, shards with the power of one.</summary>
internal static class RuneStones
{
    /// <summary>
    /// Number of the first entry in All; the rest count on from it, so the twelve runes become
    /// "symbol_rune31" to "symbol_rune42".
    /// </summary>
    private const int FirstNumber = 31;

    /// <summary>
    /// The order carries meaning: a rune put in between would renumber those after it. This leans
    /// on the dictionary giving its entries back as they were added, which holds as long as none is
    /// removed.
    /// </summary>
    public static readonly Dictionary<string, Picture> All = new()
    {
        ["adventure_gold_bonus_rune"] = Pebble(Palette.Hex(0xE0B040), Sign.Gold), ["find_epic_chance_rune"] = Pebble(Palette.Hex(0xB77BE0),
            Sign.Chest), ["better_item_quality_rune"] = Pebble(Palette.Hex(0xE08A3A), Sign.Hammer),
        ["adventure_xp_bonus_rune"] = Pebble(Palette.Hex(0x5CBFC0), Sign.Experience),
        ["adventure_health_bonus_rune"] = Pebble(Palette.Hex(0xD05A54), Sign.Friend),
        ["resistance_fire_rune"] = Ward(Palette.Hex(0xE0663A), Element.Fire), ["resistance_ice_rune"] = Ward(Palette.Hex(0x6CB6DC), Element.Ice),
        ["resistance_thunder_rune"] = Ward(Palette.Hex(0xD8B83A), Element.Lightning),
        ["resistance_all_rune"] = Ward(Palette.Hex(0xB98AD8), Element.Fire, Element.Lightning, Element.Ice),
        ["damage_fire_rune"] = Shard(Palette.Hex(0xE0663A), Element.Fire), ["damage_ice_rune"] = Shard(Palette.Hex(0x6CB6DC), Element.Ice),
        ["damage_thunder_rune"] = Shard(Palette.Hex(0xD8B83A), Element.Lightning)
    };

    /// <summary>Texts name a rune by its number, and the table above is in that order.</summary>
    public static IEnumerable<KeyValuePair<string, Picture>> InTexts =>
        All.Values.Select((stone, i) => KeyValuePair.Create($"symbol_rune{FirstNumber + i}", stone));

    private static Picture Stone(SKColor light, Form form, Action<Ink> mark) => Painted(128, ink =>
    {
        ink.Paint(form, Palette.Mix(Palette.Slate, light, 0.22f), Large);
        ink.Contour(form.Grow(-9), 4, Palette.Fade(Palette.Mix(light, Palette.Cream, 0.25f), 0.9f));
        mark(ink);
    });

    private static Picture Pebble(SKColor light, Sign sign) =>
        Stone(light, Form.Blob(64, 8, 104, 20, 120, 62, 104, 106, 64, 120, 22, 108, 8, 66, 24, 20), ink => GameIcon.On(ink, sign, 64, 64, 66));

    private static Picture Ward(SKColor light, params Element[] elements) =>
        Stone(light, Form.Blob(14, 18, 14, 18, 64, 6, 114, 18, 114, 18, 108, 76, 64, 122, 64, 122, 20, 76), ink =>
    {
        // A single element sits at (64, 58) in size 66. Three shrink to 40 and form a triangle at
        // x 39, 64 and 89, the middle one 24 lower.
        for (int i = 0; i < elements.Length; i++)
            Elements.Paint(ink, elements[i], 64 + (elements.Length > 1 ? (i - 1) * 25 : 0), 58 + (elements.Length > 1 && i == 1 ? 24 : 0),
                elements.Length > 1 ? 40 : 66);
    });

    private static Picture Shard(SKColor light, Element element) =>
        Stone(light, Form.Poly(64, 4, 108, 34, 122, 78, 88, 108, 58, 124, 26, 104, 6, 62, 26, 26), ink =>
    {
        // Eight short rays, 45 degrees apart and starting at 20, from 38 to 47 off the centre,
        // which leaves the middle to the element.
        for (int i = 0; i < 8; i++)
            using (ink.Posed(64, 64, i * 45 + 20))
                ink.AddStroke(Form.Line(0, -38, 0, -47), 6, 1, 0.4f);
        ink.FlushStrokes(light);
        Elements.Paint(ink, element, 64, 64, 64);
    });
}
