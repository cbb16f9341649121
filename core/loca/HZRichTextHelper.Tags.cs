/*
 * Holds the tables that say what the tags of the game's markup become for the renderer. MakeTags
 * folds Colors, Signs and some fixed pairs into Tags once; Meaning then looks a tag up through
 * TagsBySpan, and Column reads Columns for the tab stops. A tag is found by its whole text between
 * the brackets, with capitals counting. Static fields are filled in the order they are written, so
 * Colors and Signs must stay above Tags, and Tags above TagsBySpan.
 */
namespace VantorGames.Core.Loca;

public static partial class HZRichTextHelper
{
    /// <summary>
    /// One closing tag does for all colours, since the renderer's colour tag is closed without
    /// naming the colour.
    /// </summary>
    private const string EndOfColor = "</color>";

    /// <summary>
    /// Color is put behind "&lt;color=" as it stands, so it needs its own "#", or quotes for a
    /// colour name. The "#" is added here only to constants that come without one.
    /// </summary>
    private static readonly (string Word, string Color)[] Colors =
    [
        ("white", "\"white\""), ("grey", "#" + GreyColor), ("green", "#" + GreenColor), ("red", "#" + RedColor), ("info", "#" + InfoColor),
        ("epic quote", EpicColor), ("legendary quote", LegendaryColor), ("item upgraded", ItemUpgradeColor), ("toilet item hint", ToiletHintColor),
        ("enchantment", EnchantmentColor), ("ultimate quote", UltimateColor), ("chat sys message", "#" + ChatSysMessageColor),
        ("list grey", "#95792CFF"), ("class hint", "#FFFFFFFF"), ("attribbonus", "#8888FFFF"),
        // The colours of the gems, light enough for dark ground.
        ("attribtmp1", "#FF9E7EFF"), ("attribtmp2", "#9CDC8AFF"), ("attribtmp3", "#8DBDE8FF"), ("attribtmp4", "#F2C640FF"),
        ("attribtmp5", "#C3A6EAFF"), ("attribtmp6", "#F5A3C4FF"), ("attribtmp7", "#F5A3C4FF"), ("attribtmp8", "#6FDCCBFF")
    ];

    /// <summary>
    /// These become a single picture and get no closing entry, so a "&lt;/gold&gt;" in a text would
    /// stay as written.
    /// </summary>
    private static readonly (string Word, string Sprite)[] Signs =
    [
        ("mushroom", "symbol_mushroom"), ("gold", "symbol_coin_gold"), ("stone", "symbol_stone"), ("metal", "symbol_metal"), ("wood", "symbol_wood"),
        ("arcane", "symbol_arcane"), ("souls", "symbol_souls"), ("hourglass", "symbol_hourglass"), ("rune", "symbol_rune"), ("notes", "symbol_notes"),
        ("xp", "symbol_xp"), ("bearmask", "symbol_bearmask"), ("catmask", "symbol_catmask"), ("luckycoins", "symbol_luckycoins"), ("tv", "symbol_tv"),
        ("portraitbg", "symbol_portraitbg_gold"), ("gtpoints", "symbol_gt_points"), ("bardnotebad", "symbol_bard_note_bad"),
        ("bardnotemedium", "symbol_bard_note_medium"), ("bardnotegood", "symbol_bard_note_good"), ("tooltip_arrow", "symbol_tooltip_arrow"),
        ("tooltip_greaterequal", "symbol_tooltip_greaterequal"), ("hp", "symbol_hp"), ("lists guild icon", "symbol_guild"),
        ("lists admin icon", "symbol_admin")
    ];

    /// <summary>Most columns lie at twice their number.</summary>
    private static readonly Dictionary<int, int> Columns = new()
    {
        [5] = 5, [10] = 20, [15] = 30, [42] = 84, [45] = 90, [70] = 140, [90] = 180, [100] = 220, [115] = 235, [120] = 240, [135] = 270, [140] = 280,
        [150] = 300, [160] = 320, [180] = 370, [195] = 390, [200] = 400, [215] = 430, [220] = 400, [280] = 560, [300] = 600, [325] = 650, [345] = 690,
        [400] = 770, [480] = 960
    };

    private static readonly Dictionary<string, string> Tags = MakeTags();
    /// <summary>
    /// Lets a slice of the text be looked up without making a string for each tag.
    /// </summary>
    private static readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> TagsBySpan = Tags.GetAlternateLookup<ReadOnlySpan<char>>();

    private static Dictionary<string, string> MakeTags()
    {
        // An empty meaning differs from a missing one: "<dealer>" vanishes from the text, while an
        // unknown tag is left standing.
        var tags = new Dictionary<string, string>
        {
            ["password recovery"] = "<link=\"passwordrecovery\"><u>",
            ["/password recovery"] = "</u></link>",
            ["import_characters"] = "<link=\"importcharacters\"><u>",
            ["/import_characters"] = "</u></link>",
            ["li"] = BulletPointTagStart,
            ["/li"] = BulletPointTagEnd,
            ["dealer"] = "",
            ["/dealer"] = "",
            ["gt"] = ">"
        };
        foreach (var (word, color) in Colors)
        {
            // "red" becomes "<color=#CD1116FF>" and "white" becomes "<color=\"white\">". Setting
            // by index lets a later entry replace an earlier one of the same word without an
            // error.
            tags[word] = $"<color={color}>";
            tags["/" + word] = EndOfColor;
        }
        foreach (var (word, sprite) in Signs) tags[word] = $"<sprite=\"{sprite}\" index=0>";
        return tags;
    }
}
