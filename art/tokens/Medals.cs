/*
 * Draws achievement medals from a table in which a deed's place is its number. Small goes through
 * the numbers and calls Large at 192 pixels, so both sizes share one way of drawing. Large picks
 * the deed, renders its subject as an image of its own and lets Paint lay ribbons, rim, enamel,
 * subject and mark over each other. The short factory methods below the painting code make the
 * deeds and differ in where the subject comes from. Static fields are set from top to bottom, so
 * the metals must stand above Deeds, and Deeds above Small.
 */
using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The medals of achievements. Each shows what its deed was about, and its metal how hard that was.</summary>
internal static class Medals
{
    /// <param name="Mark">Tells the steps of a series apart.</param>
    private sealed record Deed(Func<int, SKImage> Subject, SKColor Metal, string Mark = "")
    {
        /// <summary>It was done in the shadow world.</summary>
        public bool IsDark { get; init; }
    }

    /// <summary>
    /// Side of the subject's square in the medal's 128 units. Large uses it to choose the pixels to
    /// render and Paint to place the result, so the two stay in step.
    /// </summary>
    private const float SubjectSize = 84;

    // Landmarks, as the map of the dungeons counts them.
    private const int Crypt = 0, Pyramid = 8, Circus = 10, Hoard = 12, Manor = 13, Tower = 14, Rooftops = 15, Dojo = 19, Cake = 20, Throne = 21,
        Laboratory = 22, Longhouse = 23, Spire = 24, Summit = 26, Foot = 27;

    /// <summary>
    /// Deeds takes these while it is being filled; moved below it, they would still be empty
    /// colours then. Paint also compares with Gold to choose the rim.
    /// </summary>
    private static readonly SKColor Bronze = Palette.Bronze, Silver = Palette.Silver, Gold = Palette.Gold, Dusk = Palette.Hex(0x3A2858);

    /// <summary>
    /// Taken in turn by number, so neighbouring medals differ; dark deeds use Dusk instead.
    /// </summary>
    private static readonly SKColor[] Enamels =
    [
        Palette.Hex(0x8A3A40), Palette.Hex(0x3E5E8A), Palette.Hex(0x4E7A4E), Palette.Hex(0x7A5A90), Palette.Hex(0x3E7E7A)
    ];

    /// <summary>By their numbers, from 1; five to a line where there is room.</summary>
    private static readonly Deed[] Deeds =
    [
        Place(Pyramid, Bronze), Of(Sign.Guild, Bronze), Of(Sign.Guild, Silver), Of(Sign.Raid, Gold, "100"), Place(Tower, Gold),
        Place(Throne, Silver), Of(Sign.Portal, Gold, "50"), Shadow(Throne), Of(Sign.Evasion, Gold) with { IsDark = true }, Of(Sign.Mushroom, Bronze),
        Of(Sign.Mushroom, Gold, "100"), Of(Sign.Cups, Bronze), Thing("itm1_53_1_1", Silver), Of(Sign.Arena, Silver, "10"), Of(Sign.Gem, Silver),
        Of(Sign.Guard, Bronze, "10"), Of(Sign.Stable, Bronze), Of(Sign.Pet, Silver, "50"), Of(Sign.Egg, Silver, "100"), Of(Sign.Fruit, Bronze, "15"),
        Of(Sign.Wheel, Bronze, "20"), Rank(Sign.HallOfFame, 1000), Rank(Sign.HallOfFame, 100), Rank(Sign.HallOfFame, 1),
        Of(Sign.Level, Silver, "100"),
        Of(Sign.Level, Gold, "200"), Of(Sign.Album, Gold), Of(Sign.Tavern, Bronze, "10"), Of(Sign.Clock, Bronze, "7"), Of(Sign.Clock, Silver, "30"),
        Of(Sign.Guild, Gold, "1"), Of(Sign.Catapult, Bronze), Of(Sign.Attack, Bronze), Of(Sign.Hammer, Bronze), Of(Sign.Smithy, Gold),
        Of(Sign.Calendar, Gold, "365"), Of(Sign.Egg, Bronze), Of(Sign.Level, Bronze, "18"), Shadow(Crypt), Of(Sign.Hourglass, Silver),
        Of(Sign.Mirror, Silver), Of(Sign.Guard, Silver, "24"), Thing("itm6_52_1_1", Silver), Of(Sign.LuckyCoin, Silver), Of(Sign.Gem, Gold, "100"),
        Of(Sign.Armour, Bronze), Thing("itm15_34_1", Silver), Of(Sign.Witch, Silver, "9"), Of(Sign.Friend, Bronze, "10"), Of(Sign.Pet, Gold, "100"),
        Thing("itm18_1_1", Gold, "15"), Thing("itm18_1_1", Silver, "10"), Thing("itm18_1_1", Bronze, "5"), Of(Sign.Gold, Gold), Of(Sign.Soul, Gold),
        Rank(Sign.Lure, 1), Rank(Sign.Lure, 100), Rank(Sign.Lure, 1000), Of(Sign.Raid, Gold, "1000"), Of(Sign.Raid, Bronze, "25"),
        Shadow(Laboratory), Shadow(Spire), Shadow(Circus), Of(Sign.Tournament, Gold), Of(Sign.Stone, Gold, "50"),
        Of(Sign.List, Silver, "100"), Thing("itm4_3_2_1", Bronze), Of(Sign.Wheel, Gold), Of(Sign.World, Bronze, "2"), Of(Sign.Dealer, Bronze),
        Goblin(0, Bronze), Goblin(2, Bronze), Goblin(5, Silver), Goblin(7, Silver), Goblin(8, Gold),
        Of(Sign.Bard, Bronze, "25"), Thing("itm17_4_1", Gold), Of(Sign.Calendar, Silver, "20"), Place(Longhouse, Silver), Shadow(Longhouse),
        Place(Summit, Silver), Shadow(Summit), Of(Sign.Dice, Silver, "5"), Of(Sign.Backpack, Bronze), Thing("itm1_100_1_1", Silver),
        Thing("itm1_101_1_1", Gold, "10"), Thing("itm20_1_1", Silver), Of(Sign.Strength, Bronze, "100"), Of(Sign.Strength, Silver, "1000"),
        Of(Sign.Strength, Gold, "10000"),
        Place(Cake, Silver), Shadow(Cake), Goblin(9, Gold), Place(Hoard, Silver), Shadow(Hoard),
        Place(Manor, Silver), Shadow(Manor), Place(Rooftops, Silver), Shadow(Rooftops), Place(Dojo, Silver),
        Shadow(Dojo), Place(Foot, Silver), Shadow(Foot)
    ];

    /// <summary>
    /// The format keeps "ach_" as it is and pads to three digits, so 7 becomes "ach_007". Putting a
    /// deed into the middle of Deeds would shift the number, and so the key, of those after it.
    /// </summary>
    public static readonly Dictionary<string, Picture> Small = Enumerable.Range(1, Deeds.Length)
        .ToDictionary(number => number.ToString("ach_000", CultureInfo.InvariantCulture), number => Large(number, 192));

    /// <summary>"achievements/ach_icon_007" holds one large medal with ribbons.</summary>
    public static Picture Large(int number, int size = 320) => Picture.Square(size, pixels =>
    {
        // Numbers start at 1 and indexes at 0, so 7 takes Deeds[6], the portal with "50", on
        // enamel 7 % 5 = 2. Zero falls back to the first deed, and numbers past the end start
        // over.
        var deed = Deeds[Math.Max(0, number - 1) % Deeds.Length];
        // Rendered at the pixels it will cover: 192 * 84 / 128 = 126 for a small medal, 210 for a
        // large one. It is disposed on return, after Studio.Sign has made its image.
        using var subject = deed.Subject((int)(pixels * SubjectSize / 128));
        return Studio.Sign(pixels, 7, ink => Paint(ink, deed, deed.IsDark ? Dusk : Enamels[number % Enamels.Length], subject));
    });

    private static void Paint(Ink ink, Deed deed, SKColor enamel, SKImage subject)
    {
        const float middle = 56;
        // One ribbon is written to the right of x = 64, where it spans 72 to 110, and side as
        // horizontal scale mirrors it. Ribbons come first so that the disc covers their upper
        // ends.
        foreach (int side in Sides)
            using (ink.Posed(64, 0, 0, side, 1))
                ink.Paint(Form.Poly(8, 84, 40, 76, 46, 124, 28, 112, 14, 126), enamel, Token.Large);
        var rim = Form.Oval(64, middle, 50, 50);
        // Only gold gets the tufted rim. Large alone would mean this class's method, hence
        // Token.Large.
        ink.Paint(deed.Metal == Gold ? rim.Tufts(7, 15, 3, round: true) : rim, deed.Metal, Token.Large);
        ink.Paint(Form.Oval(64, middle, 41, 41), enamel, new(3, 8, 0, 0));
        ink.Glow(64, middle, 40, deed.IsDark ? Palette.Witch : Palette.Candle, 0.55f);
        // The image goes straight to the canvas, so the pose has to be applied there first. Its
        // square starts at (22, 12), which puts its centre 2 above that of the disc.
        using (ink.CanvasInPose())
            ink.Canvas.DrawImage(subject, SKRect.Create(64 - SubjectSize / 2, middle - 2 - SubjectSize / 2, SubjectSize, SubjectSize),
                new SKSamplingOptions(SKFilterMode.Linear));
        if (deed.Mark.Length == 0)
            return;
        // The plate grows by 12 for each character: "100" gives a half width of 27, from 37 to 91,
        // and "10000" gives 39.
        float half = 9 + 6 * deed.Mark.Length;
        ink.Paint(Form.Box(64 - half, 87, 64 + half, 111, 8), deed.Metal, Medium);
        using (ink.CanvasInPose())
            Lettering.Caption(ink, deed.Mark, 64, 106, 21, Palette.Cream);
    }

    /// <summary>
    /// The metal and mark are kept beside the subject, which is only drawn when Large asks for it
    /// in a size.
    /// </summary>
    private static Deed Of(Sign sign, SKColor metal, string mark = "") =>
        new(size => Studio.Sign(size, 7, ink => GameIcon.On(ink, sign, 64, 67, 104)), metal, mark);

    /// <summary>
    /// A smaller rank is the harder deed: 1 is gold, 100 silver and the rest, here 1000, bronze.
    /// The rank is also the mark.
    /// </summary>
    private static Deed Rank(Sign sign, int rank) =>
        Of(sign, rank switch { 1 => Gold, 100 => Silver, _ => Bronze }, rank.ToString(CultureInfo.InvariantCulture));

    private static Deed Thing(string item, SKColor metal, string mark = "") => new(size => ItemFamily.Render(item, size), metal, mark);

    private static Deed Goblin(int player, SKColor metal) => new(size => Band.Render(player, size), metal);

    private static Deed Place(int landmark, SKColor metal) => new(size => Landmarks.Render(landmark, size), metal);

    /// <summary>
    /// Makes a changed copy of the record from Place; the flag turns the enamel to Dusk and the
    /// glow to the witch's colour.
    /// </summary>
    private static Deed Shadow(int landmark) => Place(landmark, Gold) with { IsDark = true };
}
