/*
 * Paints the icons of the events, each a rosette with a picture on it, and names them with the
 * prefix event_icon_. One form of Of takes a sign with an optional mark and hands it to the other,
 * which paints the rosette and then whatever it is given. Sales use Tag, the price tag, as their
 * picture or part of it, with an extra for the season. All of it is drawn in the icon's own
 * coordinates around (64, 64), and helpers that set a pose end it before they return.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What is on today: a rosette in the colour of the event, with the thing that it is about.</summary>
internal static class EventIcons
{
    private const int Size = 160;

    public static readonly Dictionary<string, Picture> All = new Dictionary<string, Picture>
    {
        ["xp"] = Of(Palette.Hex(0x3F6F9A), Sign.Experience), ["gold"] = Of(Palette.Wine, Sign.Gold), ["cleaning_day"] = Of(Palette.Hex(0x6FA8A4),
            Sign.Toilet), ["pet_day"] = Of(Palette.Leaf, Sign.Pet), ["fortress"] = Of(Palette.Hex(0x8A6A4C), Sign.Fortress),
        ["underworld"] = Of(Palette.Hex(0x5A2E3C), Sign.Soul), ["witch"] = Of(Palette.Hex(0x4E7A46), Sign.Witch),
        ["hourglass"] = Of(Palette.Hex(0x4A6E8C), Sign.Hourglass), ["blacksmith"] = Of(Palette.Hex(0xB8562E), Sign.Smithy),
        ["epic_shop"] = Of(Palette.Plum, Sign.Armour, Best), ["epic_adventure"] = Of(Palette.Fir, Sign.Chest, Best),
        ["epic_gamble"] = Of(Palette.Hex(0x8C3A52), Sign.Cups, Best), ["mushroom"] = Of(Palette.Hex(0xE0B462), Sign.Mushroom, Price),
        ["legendary_dungeon"] = Of(Palette.Hex(0x3A3050), Sign.Portal, Best), ["free_beer"] = Of(Palette.Hex(0x3E7A78), Sign.Tavern),
        ["skip_adventure"] = Of(Palette.Hex(0x7A5A9A), Sign.Skip), ["summer"] = Of(Palette.Hex(0x58A8BC), Sun),
        ["lucky_day"] = Of(Palette.Hex(0xE6C25A), Sign.Luck), ["speed_server"] = Of(Palette.Brick, Sign.Speed),
        ["black_friday"] = Of(Palette.Hex(0x3C3440), ink => Tag(ink, Palette.Hex(0x6A5A70))),
        ["sale"] = Of(Palette.Ochre, ink => Tag(ink, Palette.Brick)),
        ["sale_christmas"] = Of(Palette.Fir, ink =>
        {
            Tag(ink, Palette.Brick);
            // Tag's tilt has ended when it returns, so these are upright icon coordinates; the
            // flake sits over the upper right corner of the tag.
            Elements.Paint(ink, Element.Ice, 96, 38, 40);
        }), ["sale_new_year"] = Of(Palette.Royal, ink =>
        {
            Tag(ink, Palette.Ochre);
            Firework(ink, 94, 38);
        }),
        ["group_tournament"] = Of(Palette.Hex(0x7E2B33), Sign.Tournament), ["egg_hunt"] = Of(Palette.Hex(0xA8C860), Sign.Egg),
        ["valentine"] = Of(Palette.Hex(0xE0A0A8), Sign.Friend)
    }.ToDictionary(icon => "event_icon_" + icon.Key, icon => icon.Value);

    private static Picture Of(SKColor colour, Sign sign, Action<Ink>? mark = null) => Of(colour, ink =>
    {
        // At 76 the sign reaches 38 from its middle, just inside the ring of radius 43. The mark
        // comes after it and may overlap it.
        GameIcon.On(ink, sign, 64, 62, 76);
        mark?.Invoke(ink);
    });

    private static Picture Of(SKColor colour, Action<Ink> thing) => Painted(Size, ink =>
    {
        // The shaded star of radius 62 lies under the coloured one of 55, so that its points show
        // as a rim. The thing comes last, over the ring.
        Star(ink, 64, 64, 62, Palette.Shade(colour, 0.5f), Large, 14, 0.84f);
        Star(ink, 64, 64, 55, colour, new(0, 8, 2, 0), 14, 0.86f, 12);
        ink.Contour(Form.Oval(64, 64, 43, 43), 3.4f, Palette.Fade(Palette.Gold, 0.9f));
        thing(ink);
    });

    private static void Best(Ink ink) => Star(ink, 98, 98, 22, Palette.Gold, Medium);

    private static void Price(Ink ink)
    {
        // Tag moves itself to (64, 66), and this pose scales that too: the small tag lands at 48 +
        // 0.46 * 64 = 77.4 and 54 + 0.46 * 66 = 84.4, low on the right.
        using var _ = ink.Posed(48, 54, 0, 0.46f);
        Tag(ink, Palette.Brick);
    }

    internal static void Tag(Ink ink, Tone paper)
    {
        using var _ = ink.Posed(64, 66, -20);
        ink.Paint(Form.Blob(-46, -4, -46, -4, -22, -30, -22, -30, 44, -30, 44, -30, 44, 28, 44, 28, -22, 28, -22, 28), paper, Large);
        ink.Fill(Form.Oval(-28, -1, 6, 6), Palette.Ink);
        // Two rings and the slanting stroke below make a per cent sign.
        foreach (var (x, y) in new[] { (-5f, -14f), (26f, 12f) })
            ink.Contour(Form.Oval(x, y, 7, 7), 7, Palette.Cream);
        ink.Stroke(Form.Line(28, -20, -6, 18), 7, Palette.Cream, 1, 1);
    }

    private static void Sun(Ink ink)
    {
        Star(ink, 64, 62, 42, Palette.Hex(0xF2A03A), Medium, 10, 0.62f);
        ink.Paint(Form.Oval(64, 62, 24, 24), Palette.Hex(0xFFD76A), Medium);
        ink.Paint(Form.Box(42, 54, 62, 66, 5), Palette.Soot, Tiny);
        ink.Paint(Form.Box(66, 54, 86, 66, 5), Palette.Soot, Tiny);
        // The bar bridges the 4 units between the two lenses and sticks out by 2 at either side.
        ink.Stroke(Form.Line(40, 56, 88, 56), 4, Palette.Soot, 1, 1);
        ink.Stroke(Form.Line(54, 74, 64, 78, 74, 73), 3.6f);
    }

    private static void Firework(Ink ink, float x, float y)
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine rays, 40 degrees apart. As nine is odd, the first and the last are neighbours
            // of the same colour.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 9);
            ink.Stroke(Form.Line(x + c * 8, y + s * 8, x + c * 24, y + s * 24), 5, i % 2 == 0 ? Palette.Candle : Palette.Rose, 0.4f, 1);
        }
    }
}
