/*
 * Turns a guild news line such as "#a+#Name#5" into localised, coloured text. Localize splits the
 * line at "#", builds the text ID from the type in the second part, and lets GetValues pick the
 * values that this type needs. Recolor then swaps the neutral colour tag in the finished text for
 * red or green. Part, Read and Number are the way to the later parts: they accept missing or
 * unreadable ones, so a short line gives gaps instead of an exception.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// News of the guild, as the server tells them: parts between "#", the first of which says what has happened. What is missing in a line
/// is an empty text.
/// </summary>
internal sealed class SpecialLine
{
    /// <summary>Begins what harms the guild or one of its members.</summary>
    public const string Bad = "<color=#CD1116FF>";

    private const string SpecialTextLocaPrefix = "chat_message_type_", ColorPrice = "#FFFFFF";
    /// <summary>
    /// SystemColor must match the tag in the localised texts letter by letter, as Recolor searches
    /// for exactly this string.
    /// </summary>
    private const string SystemColor = "<color=#77BFCF>", Good = "<color=#2DDC03FF>";
    /// <summary>
    /// The dungeon number that stands for the tower, which has its own text ID.
    /// </summary>
    private const int TowerNumber = 100;

    private readonly string[] _parts;

    private SpecialLine(string line) => _parts = line.Split('#');

    /// <summary>
    /// Makes the type usable in a text ID: "a+" becomes "aplus". It reads the second part directly,
    /// so Localize has to check the number of parts first.
    /// </summary>
    private string Type => _parts[1].Replace("+", "plus").Replace("-", "minus");
    private string Subject => Part(2);
    /// <summary>
    /// A time may stand before the name. In "12:34 Bob" the colon at index 2 shows this, and the
    /// name starts at index 6. The minimum of 7 leaves at least one letter for it.
    /// </summary>
    private string Player =>
        (Subject.Length >= 7 && Subject[2] == ':' ? Subject[6..] : Subject) is { Length: > 0 } name ? ChatPanel.PlayerNameWithLink(name) : "";
    /// <summary>
    /// The first five characters, "12:34" in the example above. Only types whose subject begins
    /// with a time use it.
    /// </summary>
    private string Time => Subject.Length >= 5 ? ChatPanel.Paint(ColorPrice, Subject[..5]) : "";

    public static string Localize(string line)
    {
        var special = new SpecialLine(line);
        // A line without "#" has no type and is returned unchanged.
        if (special._parts.Length < 2) return line;
        string textID = SpecialTextLocaPrefix + special.Type;
        // With only a type there are no values to fill in, and the text keeps its own colours.
        return special._parts.Length == 2 ? LocaProvider.Localize(textID) : special.Recolor(LocaProvider.Localize(textID, special.GetValues()));
    }

    /// <summary>
    /// Hydras count from 1, so 1 gives FirstHydra itself. Only what stands before the first "|" is
    /// the name.
    /// </summary>
    private static string HydraName(long hydra) =>
        LocaProvider.Localize(QuestLocaHelper.MonsterTextID(GuildFights.FirstHydra + hydra - 1)).Split('|')[0];

    /// <summary>
    /// The order of the values must fit the placeholders of the localised text. Missing ones are
    /// passed as empty text or "0", so that their positions do not shift.
    /// </summary>
    private string[] GetValues() => Type switch
    {
        "aplus" or "aminus" or "dplus" or "dminus" => [Subject.Length > 0 ? Subject.Bold() : "", Number(3, "0")],
        "rplus" or "rminus" => [RaidName()],
        "ra" => [Player, RankAction()],
        "dm" => [Player, Number(3, "0"), Time],
        "dg" =>
        [
            Player, Read(3) is >= 1 and var silver ? ChatPanel.Paint(ColorPrice, ResourceLocaHelper.LocalizeCoins(silver, showSilver: true)) : "",
            Time
        ],
        "lu" => [Player, Number(3, "0")],
        "rv" => [Player, Part(3).Bold()],
        "du" => [Player, Number(4), Dungeon()],
        "po" => [Player, Number(4), Number(5)],
        "sr" => [ServerStart()],
        "pplus" => [Player, Read(3) is { } hydra ? HydraName(hydra) : ""],
        "bd" => [Player, Part(3).Length > 0 ? LocaProvider.Localize($"chat_message_feature_{Part(3).Replace(' ', '_')}") : ""],
        _ => [Player],
    };

    /// <summary>What harms the guild is red, what helps it is green.</summary>
    private string Recolor(string text)
    {
        string type = Type;
        bool Ends(string end) => type.EndsWith(end, StringComparison.Ordinal);
        // The order matters: "fminus" also ends in "minus" and "fplus" in "plus", but they mean
        // the opposite, so they are tested first. "rplus" becomes green and "dminus" red.
        string color = Ends("fminus") ? Good : Ends("fplus") || Ends("minus") ? Bad : Ends("plus") || Ends("pw") ? Good : SystemColor;
        return text.Replace(SystemColor, color);
    }

    /// <summary>
    /// Names repeat after each round: raid RaidsOfRound + 1 gives 001 again. Subtracting 1 before
    /// the remainder keeps the last raid of a round from becoming 000.
    /// </summary>
    private string RaidName() => Read(2) is not { } raid ? ""
        : LocaProvider.Localize(string.Create(CultureInfo.InvariantCulture, $"guild_raid_name_{(raid - 1) % GuildFights.RaidsOfRound + 1:000}"));

    private string RankAction()
    {
        if (_parts.Length < 5 || Part(3).Length == 0) return "";
        string color = Part(3) is "0" or "3" ? Bad : Good;
        return $"{color}{LocaProvider.Localize($"rank_action_{Part(3)}", Part(4).Bold())}</color>";
    }

    /// <summary>
    /// Number 7 looks up "dungeon_07_title", of which only the first line is used.
    /// </summary>
    private string Dungeon() => Read(3) switch
    {
        null => "",
        TowerNumber => LocaProvider.Localize("tower"),
        var dungeon => LocaProvider.Localize(string.Create(CultureInfo.InvariantCulture, $"dungeon_{dungeon:00}_title")).Split('\n')[0],
    };

    private string ServerStart()
    {
        if (Read(2) is not { } start) return "";
        var time = GameModelManager.CurrentGameModel.Server.ToWallClock(start);
        return ChatPanel.Paint(ColorPrice, TimeLocaHelper.LocalizeServerStart(time));
    }

    private string Part(int index) => _parts.ElementAtOrDefault(index) ?? "";
    /// <summary>
    /// Null means missing, not a number, or too large for a long, which callers can thus tell from
    /// a real 0.
    /// </summary>
    private long? Read(int index) =>
        long.TryParse(Part(index), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : null;
    private string Number(int index, string otherwise = "") => Read(index)?.ToNumberString().Bold() ?? otherwise;
}
