/*
 * Paints flags from short texts, so that a new flag is mostly a new line in a table. Render splits
 * the text at the spaces: Bands reads the first word as stripes, and Charge paints every further
 * word on top, in the order written. The whole is drawn on a flat cloth of W by H while a bend
 * makes it wave and a clip keeps it within the edge. All joins countries, languages and a few
 * special flags under their own prefixes or names, and a language borrows the text of its country.
 */
using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>
/// Flags that wave a little. Each is written in a line: "|" or "-" for upright or level bands, their colours as letters (a letter twice is
/// a band twice as broad), and what lies on them.
/// </summary>
internal static class Flags
{
    private const int Width = 180, Height = 132;
    /// <summary>
    /// The cloth in drawing units, apart from the picture's size above. Most positions in the texts
    /// and in Charge are plain numbers that fit 120 by 80, so changing these alone would not move
    /// them.
    /// </summary>
    private const float W = 120, H = 80;

    /// <summary>
    /// A word may carry values after a colon. For star and gold they are x, y and radius; for the
    /// others the first is a colour letter, and disc adds its radius and its x. "disc:r,9,40" is a
    /// red disc of radius 9 at x 40.
    /// </summary>
    private static readonly Dictionary<string, string> Countries = new()
    {
        ["ae"] = "-gwk hoist:r", ["at"] = "-rwr", ["au"] = "-b union star:36,56,13 star:94,14,7 star:108,32,7 star:94,66,7 star:82,38,7",
        ["be"] = "|kyr", ["br"] = "-g rhomb:y disc:b,18", ["bg"] = "-wgr", ["ca"] = "|rwwr leaf",
        ["ch"] = "-r plus", ["cl"] = "-wr canton:b star:20,20,11", ["cn"] = "-r gold:22,22,14 gold:48,10,5 gold:56,22,5 gold:56,36,5 gold:46,46,5",
        ["cz"] = "-wr wedge:b", ["de"] = "-kry", ["dk"] = "-r cross:w", ["es"] = "-ryyr disc:r,9,40",
        ["fi"] = "-w cross:b", ["fr"] = "|bwr", ["gb"] = "-b jack", ["gr"] = "-bwbwbwbwb canton:b small", ["hu"] = "-rwg", ["in"] = "-owg disc:b,10",
        ["it"] = "|gwr", ["jp"] = "-w disc:r,22", ["kr"] = "-w taeguk", ["lt"] = "-ygr",
        ["mx"] = "|gwr disc:n,9", ["nl"] = "-rwb", ["pe"] = "|rwr", ["ph"] = "-br wedge:w gold:16,40,9", ["pl"] = "-wr",
        ["pt"] = "|ggrrr disc:y,14,48", ["ro"] = "|byr", ["ru"] = "-wbr", ["sa"] = "-g palm", ["se"] = "-b cross:y",
        ["sk"] = "-wbr arms", ["th"] = "-rwbbwr", ["tr"] = "-r moon", ["ua"] = "-by", ["us"] = "-rwrwrwrwrwrwr canton:b stars",
        ["vn"] = "-r gold:60,40,24"
    };

    /// <summary>Languages are shown by a country where they are spoken.</summary>
    private static readonly Dictionary<string, string> Languages = new()
    {
        ["en"] = "gb", ["cs"] = "cz", ["da"] = "dk", ["de"] = "de", ["el"] = "gr", ["es"] = "es", ["fr"] = "fr", ["hu"] = "hu", ["it"] = "it",
        ["ja"] = "jp", ["ko"] = "kr", ["nl"] = "nl", ["pl"] = "pl", ["pt"] = "pt", ["br"] = "br",
        ["ro"] = "ro", ["ru"] = "ru", ["sk"] = "sk", ["sv"] = "se", ["tr"] = "tr", ["zh"] = "cn"
    };

    /// <summary>
    /// Static fields are filled from top to bottom, so both tables must stand above this one. A
    /// language that names a country missing from Countries throws here, when the class is first
    /// used.
    /// </summary>
    public static readonly Dictionary<string, Picture> All = Countries.Select(flag => ("country/" + flag.Key, flag.Value))
        .Concat(Languages.Select(language => ("language/" + language.Key, Countries[language.Value])))
        .Append(("country_fallback", "-w world")).Append(("no_country_flag", "-w none")).Append(("region_eu", "-b ring"))
        .Append(("dev_world", "-o tools"))
        .ToDictionary(flag => flag.Item1, flag => new Picture(Width, Height, () => Render(flag.Item2)));

    /// <summary>
    /// Any letter not listed gives brown, which is how "n" works; a mistyped letter therefore shows
    /// as brown and raises no error.
    /// </summary>
    private static SKColor ColourOf(char letter) => letter switch
    {
        'k' => Palette.Hex(0x2E2830),
        'w' => Palette.Hex(0xF6F0E2),
        'r' => Palette.Hex(0xC23A34),
        'g' => Palette.Hex(0x3E8A4E),
        'b' => Palette.Hex(0x2F559C),
        'y' => Palette.Hex(0xF0C03C),
        'o' => Palette.Hex(0xE88C3A),
        _ => Palette.Hex(0x8A6A3C)
    };

    private static SKImage Render(string flag) => Studio.Figure(Width, Height, flag.Length, ink =>
    {
        using var _ = ink.Posed(9, 10.5f);
        // One wave takes 2π * 19, about 119 units, so the cloth of 120 goes through one full rise
        // and fall of 4 units.
        using var wave = ink.Bent(p => new(p.X, p.Y + 4 * MathF.Sin(p.X / 19)));
        string[] words = flag.Split(' ');
        var cloth = Form.Box(0, 0, W, H).Resample(60);
        // The first word needs a direction and at least one colour; with less, this index throws.
        ink.Fill(cloth, ColourOf(words[0][1]));
        // Bands and charges run past the edge on purpose and are cut off here.
        using (ink.Within(cloth))
        {
            Bands(ink, words[0]);
            foreach (string word in words.Skip(1))
                Charge(ink, word);
            // Painted after the charges, so that light and shade fall across them as well: dark,
            // light, dark.
            for (int i = 0; i < 3; i++)
                ink.Fill(Form.Box(14 + i * 38, -4, 30 + i * 38, H + 4), Palette.Fade(i == 1 ? Palette.Cream : Palette.Dusk, 0.13f)); // folds
        }
        // The outline waits until the clip has ended, or its outer half would be cut away.
        ink.Contour(cloth, 4);
    }, 142, 4, grain: false);

    private static void Bands(Ink ink, string bands)
    {
        // The first character is the direction, so "-ryyr" has four steps of 20 units: red to 20,
        // yellow to 60, red to 80. Anything but "|" means level.
        float step = 1f / (bands.Length - 1);
        for (int i = 1; i < bands.Length; i++)
        {
            // The extra hundredth slips each band under the next, so that no seam shows between
            // them.
            float from = (i - 1) * step, to = i * step + 0.01f;
            ink.Fill((bands[0] == '|' ? Form.Box(from * W, -2, to * W, H + 2) : Form.Box(-2, from * H, W + 2, to * H)).Resample(40),
                ColourOf(bands[i]));
        }
    }

    private static void Charge(Ink ink, string word)
    {
        string[] parts = word.Split(':');
        string[] values = parts.Length > 1 ? parts[1].Split(',') : [];
        SKColor colour = values.Length > 0 ? ColourOf(values[0][0]) : Palette.Cream, white = ColourOf('w'), red = ColourOf('r'), blue = ColourOf('b');
        // Gives the value at i, or the fallback if the text stops earlier: "disc:b,18" has no x
        // and sits in the middle. The invariant culture keeps the point as decimal sign on every
        // machine.
        float At(int i, float otherwise) => values.Length > i ? float.Parse(values[i], CultureInfo.InvariantCulture) : otherwise;
        // There is no default: a word that is not known draws nothing and raises no error.
        switch (parts[0])
        {
            case "disc":
                ink.Fill(Form.Oval(At(2, W / 2), H / 2, At(1, 20), At(1, 20)), colour);
                break;
            case "wedge":
                ink.Fill(Form.Poly(-2, -2, 56, H / 2, -2, H + 2), colour);
                break;
            case "hoist":
                ink.Fill(Form.Box(-2, -2, 32, H + 2), colour);
                break;
            case "canton":
                ink.Fill(Form.Box(-2, -2, 44, H * 0.54f), colour);
                break;
            case "rhomb":
                ink.Fill(Form.Poly(10, H / 2, W / 2, 7, W - 10, H / 2, W / 2, H - 7), colour);
                break;
            case "cross":
                ink.Fill(Form.Box(34, -2, 50, H + 2), colour);
                ink.Fill(Form.Box(-2, 32, W + 2, 48), colour);
                break;
            case "plus":
                ink.Fill(Form.Box(52, 14, 68, 66), white);
                ink.Fill(Form.Box(34, 32, 86, 48), white);
                break;
            case "small":
                // A white cross sized for the canton of 44 by 43.2, so the word must follow
                // "canton" in the text.
                ink.Fill(Form.Box(17, -2, 26, 43), white);
                ink.Fill(Form.Box(-2, 17, 44, 26), white);
                break;
            case "star" or "gold":
                Star(ink, At(0, 0), At(1, 0), At(2, 9), parts[0] == "gold" ? ColourOf('y') : white, default);
                break;
            case "stars":
                for (int i = 0; i < 12; i++)
                    Star(ink, 7 + i % 4 * 10, 7 + i / 4 * 14, 4.6f, white, default);
                break;
            case "ring":
                for (int i = 0; i < 12; i++)
                {
                    var (s, c) = MathF.SinCos(i * MathF.Tau / 12);
                    Star(ink, W / 2 + c * 26, H / 2 + s * 26, 6, ColourOf('y'), default);
                }
                break;
            case "moon":
                ink.Fill(Form.Oval(48, 40, 20, 20), white);
                // The crescent is a white disc with a red one over it, so it needs a red cloth.
                ink.Fill(Form.Oval(54, 40, 16, 16), red);
                Star(ink, 76, 40, 9, white, default, degrees: -18);
                break;
            case "leaf":
                // The right half only. It starts at 59.5, half a unit past the middle, so that it
                // overlaps its mirror image and leaves no gap.
                var half = Form.Poly(59.5f, 14, 65, 24, 70, 22, 67, 38, 74, 31, 76, 35, 83, 34, 81, 43, 84, 45, 71, 55, 72, 60, 61.5f, 58,
                    61.5f, 69, 59.5f, 69);
                ink.Fill(half, red);
                ink.Fill(half.Mirror(W / 2), red);
                break;
            case "palm": // the emblem in place of the holy words, which are not for simplifying
                Emblems.Palm(ink, white);
                break;
            case "arms":
                // White under a smaller red shield leaves a white border; the blue hills and the
                // double cross go on top.
                ink.Fill(Form.Blob(20, 18, 20, 18, 58, 18, 58, 18, 56, 50, 39, 66, 22, 50), white);
                ink.Fill(Form.Blob(24, 22, 24, 22, 54, 22, 54, 22, 52, 48, 39, 60, 26, 48), red);
                ink.Fill(Form.Blob(27, 51, 33, 46, 39, 44, 45, 46, 51, 51, 39, 60), blue);
                ink.Fill(Form.Box(37, 25, 41, 47), white);
                ink.Fill(Form.Box(33, 29, 45, 32.5f), white);
                ink.Fill(Form.Box(30, 36, 48, 39.5f), white);
                break;
            case "taeguk":
                Emblems.Taeguk(ink, W / 2, H / 2, red, blue);
                break;
            case "union":
            case "jack":
                // "union" is the same flag at half size in the upper corner. The clip is set
                // inside the pose and shrinks with it; without it the diagonals would run out over
                // the rest of the cloth.
                using (ink.Posed(0, 0, 0, parts[0] == "jack" ? 1 : 0.5f))
                using (ink.Within(Form.Box(-2, -2, W, H + 1)))
                {
                    // Both white diagonals come before the red ones, so that no white crosses a
                    // red line. The upright cross then covers the middle, again white first.
                    foreach (var (width, tone) in new[] { (16f, white), (6f, red) })
                        foreach (int side in new[] { 0, 1 })
                            ink.Stroke(Form.Line(-10, side == 0 ? -7 : H + 7, W + 10, side == 0 ? H + 7 : -7), width, tone, 1, 1);
                    ink.Fill(Form.Box(46, -2, 74, H + 2), white);
                    ink.Fill(Form.Box(-2, 27, W + 2, 53), white);
                    ink.Fill(Form.Box(52, -2, 68, H + 2), red);
                    ink.Fill(Form.Box(-2, 33, W + 2, 47), red);
                }
                break;
            case "world":
                GameIcon.On(ink, Sign.World, W / 2, H / 2, 66);
                break;
            case "none":
                ink.Stroke(Form.Line(20, 12, 100, 68), 7, Palette.Fade(Palette.Brick, 0.8f), 1, 1);
                break;
            case "tools":
                GameIcon.On(ink, Sign.Hammer, W / 2, H / 2, 66);
                break;
        }
    }
}
