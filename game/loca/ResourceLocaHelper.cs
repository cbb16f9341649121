/*
 * Builds the rich text for amounts of the game's resources: a number, a sprite tag for its sign,
 * and red where the caller says that the player has too few. The public methods mostly just choose
 * the sign, its index, the order of sign and number, and whether amounts below 1 vanish. The work
 * is done by the private helpers at the end: IsShown decides on hiding, Cost on the colour, and
 * IconFirst joins sign and number. Values held as double go through HugeNumbers instead and are
 * shown even at zero.
 */
namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Amounts with the signs of what they count. What the player cannot afford is red.</summary>
public static partial class ResourceLocaHelper
{
    /// <summary>
    /// Widens the gap between sign and number. IconFirst adds it to the plain space there, not in
    /// place of it.
    /// </summary>
    private const string Spacing = "<space=0.2em>";

    public static string ToCostNumberString(long number, bool hasEnoughResources) => Cost(number, hasEnoughResources);

    /// <summary>
    /// Zero counts as a gain and reads +0 in green. A loss gets no sign here, since the negative
    /// number brings its own. The suffix stays outside the colour.
    /// </summary>
    public static string ToWinLossString(long number, string suffix) =>
        $"{(number < 0 ? number.ToNumberString().MakeRed() : $"+{number.ToNumberString()}".MakeGreen())} {suffix}";

    /// <summary>Millions and billions with one decimal.</summary>
    public static string LocalizeAndShorten(long number) => Math.Abs(number) switch
    {
        < 1_000_000 => number.ToNumberString(),
        < 1_000_000_000 => LocaProvider.Localize("million", (number / 1e6f).ToNumberStringOptionalDecimals("0.#")),
        _ => LocaProvider.Localize("billion", (number / 1e9f).ToNumberStringOptionalDecimals("0.#")),
    };

    public static string LocalizeXP(long xp) => IconFirst("xp", 0, xp);

    /// <summary>
    /// Below 1 the result is empty, without even the sign, unless showZero is set. The small
    /// mushroom has index 1, whereas for wood and stone the small sign is index 0.
    /// </summary>
    public static string LocalizeMushrooms(long amount, bool showZero = false, bool hasEnoughResources = true, bool useSmallIcon = false) =>
        IsShown(amount, showZero) ? Cost(amount, hasEnoughResources) + Icon("mushroom", useSmallIcon ? 1 : 0) : "";
    /// <summary>Red when the player has fewer.</summary>
    public static string ToMushroomCost(long amount, bool showZero = false, bool useSmallIcon = false) =>
        LocalizeMushrooms(amount, showZero, GameModelManager.CurrentGameModel.Ressources.Mushrooms >= amount, useSmallIcon);
    public static string LocalizeMushroomsIconFirst(long amount, bool showZero = false) =>
        IsShown(amount, showZero) ? IconFirst("mushroom", 0, amount) : "";
    /// <summary>
    /// Takes no showZero and does not ask IsShown, so an amount of zero is shown here.
    /// </summary>
    public static string LocalizeMushroomsGuildTournament(long amount, bool useSpacingTag = false) => IconFirst("mushroom", 2, amount, useSpacingTag);

    public static string LocalizeSouls(long amount, bool showZero = false, bool hasEnoughResources = true, bool useSpacingTag = false) =>
        IsShown(amount, showZero) ? IconFirst("souls", 0, amount, useSpacingTag, hasEnoughResources) : "";
    /// <summary>
    /// The plus is only for amounts above zero: 5 reads +5, but a zero let through by showZero has
    /// no sign. Number and sign are joined before Colorize, so that both get the colour; a red
    /// number is already red inside it.
    /// </summary>
    public static string LocalizeBonusSouls(long amount, bool showZero = false, bool hasEnoughResources = true) => IsShown(amount, showZero)
        ? ((amount > 0 ? "+" : "") + Cost(amount, hasEnoughResources) + Icon("souls", 0)).Colorize(ColorProvider.FontColors.EpicQuote)
        : "";

    /// <summary>
    /// Puts the sign first, just as LocalizeMetalIconFirst does. The two differ in their options:
    /// this one can turn red, the other can widen the gap. The arcane pair below is split the same
    /// way.
    /// </summary>
    public static string LocalizeMetal(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        IsShown(amount, showZero) ? IconFirst("metal", 0, amount, hasEnoughResources: hasEnoughResources) : "";
    public static string LocalizeMetalIconFirst(long amount, bool showZero = false, bool useSpacingTag = false) =>
        IsShown(amount, showZero) ? IconFirst("metal", 0, amount, useSpacingTag) : "";
    public static string LocalizeArcane(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        IsShown(amount, showZero) ? IconFirst("arcane", 0, amount, hasEnoughResources: hasEnoughResources) : "";
    public static string LocalizeArcaneIconFirst(long amount, bool showZero = false, bool useSpacingTag = false) =>
        IsShown(amount, showZero) ? IconFirst("arcane", 0, amount, useSpacingTag) : "";
    /// <summary>
    /// Here the pair does differ in order: this one puts the number before the sign, the next one
    /// after it. Both can turn red.
    /// </summary>
    public static string LocalizeHourglass(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        IsShown(amount, showZero) ? Cost(amount, hasEnoughResources) + Icon("hourglass", 0) : "";
    public static string LocalizeHourglassIconFirst(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        IsShown(amount, showZero) ? IconFirst("hourglass", 0, amount, hasEnoughResources: hasEnoughResources) : "";

    /// <summary>
    /// Index 1 is the normal sign of wood and stone, and index 0 the one that the small and cost
    /// variants use.
    /// </summary>
    public static string LocalizeWood(long amount, bool useSpacingTag = false) => IconFirst("wood", 1, amount, useSpacingTag);
    public static string LocalizeStone(long amount, bool useSpacingTag = false) => IconFirst("stone", 1, amount, useSpacingTag);
    public static string LocalizeWoodSmall(long amount) => IconFirst("wood", 0, amount);
    public static string LocalizeStoneSmall(long amount) => IconFirst("stone", 0, amount);
    /// <summary>
    /// A cost below 1 gives an empty text and there is no showZero to override it, so a building or
    /// trade without wood simply has no wood entry.
    /// </summary>
    public static string LocalizeWoodCost(long amount, bool hasEnoughResources) =>
        amount < 1 ? "" : IconFirst("wood", 0, amount, hasEnoughResources: hasEnoughResources);
    public static string LocalizeStoneCost(long amount, bool hasEnoughResources) =>
        amount < 1 ? "" : IconFirst("stone", 0, amount, hasEnoughResources: hasEnoughResources);

    public static string LocalizeLuckyCoins(long amount) => IconFirst("luckycoins", 0, amount);
    public static string LocalizeLuckyCoinsSmall(long amount, bool useSpacingTag = false) => IconFirst("luckycoins", 1, amount, useSpacingTag);

    public static string LocalizeTournamentTicket(long amount, bool useSpacingTag = false) => IconFirst("gt_ticket", 0, amount, useSpacingTag);
    /// <summary>
    /// Formats the number directly instead of through Cost, so it has no red form. The number comes
    /// first, with a plain space before the sign.
    /// </summary>
    public static string LocalizeTournamentTicketCost(long amount) => $"{amount.ToNumberString()} {Icon("gt_ticket", 0)}";
    public static string LocalizeTournamentPoints(long amount, bool useSpacingTag = false) => IconFirst("gt_points", 0, amount, useSpacingTag);

    public static string LocalizeFruitApple(long amount, bool useSpacingTag = false) => IconFirst("fruit_apple", 0, amount, useSpacingTag);
    public static string LocalizeFruitBlackberry(long amount, bool useSpacingTag = false) => IconFirst("fruit_blackberry", 0, amount, useSpacingTag);
    public static string LocalizeFruitLemon(long amount, bool useSpacingTag = false) => IconFirst("fruit_lemon", 0, amount, useSpacingTag);
    public static string LocalizeFruitPlum(long amount, bool useSpacingTag = false) => IconFirst("fruit_plum", 0, amount, useSpacingTag);
    public static string LocalizeFruitStrawberry(long amount, bool useSpacingTag = false) => IconFirst("fruit_strawberry", 0, amount, useSpacingTag);
    /// <summary>The same amount of every fruit.</summary>
    public static string LocalizeFruitBasket(long amount, string separator, bool useSpacingTag = false) => string.Join(separator,
        LocalizeFruitBlackberry(amount, useSpacingTag), LocalizeFruitLemon(amount, useSpacingTag), LocalizeFruitApple(amount, useSpacingTag),
        LocalizeFruitStrawberry(amount, useSpacingTag), LocalizeFruitPlum(amount, useSpacingTag));

    public static string LocalizeHugeNumber(double value) => HugeNumbers.Localize(value);
    /// <summary>
    /// Notes have a space between number and sign, but runes in the next method have none.
    /// </summary>
    public static string LocalizeNotes(double value) => $"{HugeNumbers.Localize(value)} {Icon("notes", 0)}";
    public static string LocalizeRunes(double value) => HugeNumbers.Localize(value) + Icon("rune", 0);
    public static string LocalizeNotesIconFirst(double value) => $"{Icon("notes", 0)} {HugeNumbers.Localize(value)}";
    public static string LocalizeRunesIconFirst(double value) => $"{Icon("rune", 0)} {HugeNumbers.Localize(value)}";

    /// <summary>For a place that has no room for the name of the unit.</summary>
    public static string ShortenNotes(double value, bool hasEnoughResources = true) =>
        $"{Icon("notes", 0)} {(hasEnoughResources ? HugeNumbers.Shorten(value) : HugeNumbers.Shorten(value).MakeRed())}";

    /// <inheritdoc cref="ShortenNotes"/>
    public static string ShortenRunes(double value) => $"{Icon("rune", 0)} {HugeNumbers.Shorten(value)}";

    /// <summary>
    /// The sprite asset is found by the name with symbol_ before it, and the index picks the
    /// picture within it. PostProcessMushroomValue searches texts for exactly this string, so a
    /// change to the format must also hold for the texts it is given. TimeLocaHelper takes its
    /// clock from here too.
    /// </summary>
    internal static string Icon(string name, int index) => $"<sprite=\"symbol_{name}\" index={index}>";

    /// <summary>
    /// Negative amounts are hidden like zero, and showZero lets both through.
    /// </summary>
    private static bool IsShown(long amount, bool showZero) => amount >= 1 || showZero;
    /// <summary>
    /// Only the digits are wrapped in red; callers add the sign outside, so it keeps its own look.
    /// </summary>
    private static string Cost(long amount, bool hasEnough) => hasEnough ? amount.ToNumberString() : amount.ToNumberString().MakeRed();
    private static string IconFirst(string name, int index, long amount, bool useSpacingTag = false, bool hasEnoughResources = true) =>
        $"{Icon(name, index)}{(useSpacingTag ? Spacing : "")} {Cost(amount, hasEnoughResources)}";
}
