/*
 * Writes what an item is worth in coins, mushrooms, metal and arcane, in two shapes. GetPriceLine
 * makes the block below the attributes: it collects cells that are each followed by Gap, adds the
 * witch's offer and the reward for dismantling where they apply, and has Trimmed clear the gaps
 * left at the line ends. GetSellValueString and GetPriceString make a single row through InRow and
 * need neither the model nor the current screen.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static partial class ItemLocaHelper
{
    /// <summary>
    /// Trimmed searches for Gap directly before Break and trims the same nonbreaking space at the
    /// end, so it depends on how both are written.
    /// </summary>
    private const string Gap = "\u00A0\u00A0", Break = "<br>";

    /// <summary>What the thing is worth to the shops, to the witch and to the blacksmith.</summary>
    /// <param name="forceShowBlacksmithValues">Also for things that the player does not own yet.</param>
    public static string GetPriceLine(Item item, bool forceShowBlacksmithValues)
    {
        var model = GameModelManager.CurrentGameModel;
        var text = new StringBuilder(GetCoinsLine(item, model));
        if (item.Mushrooms > 0) text.Append(Cell(ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms))).Append(Gap);
        // Coins and mushrooms are already in the text, so they show for things nobody owns yet;
        // metal, arcane and dismantling do not, unless forced.
        if (!forceShowBlacksmithValues && !ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true)) return Trimmed(text);

        var upgrades = PriceCalculations.GetArcaneMetalSellPrice(item);
        if (upgrades.Metal > 0) text.Append(Cell(ResourceLocaHelper.LocalizeMetal(upgrades.Metal))).Append(Gap);
        if (upgrades.Arcane > 0) text.Append(Cell(ResourceLocaHelper.LocalizeArcane(upgrades.Arcane))).Append(Gap);
        if (Restrictions.BlacksmithUnlocked(model)) AppendDismantling(text, item, model);
        return Trimmed(text);
    }

    /// <summary>Gold, mushrooms and so on, behind the word for selling.</summary>
    /// <param name="factor">The witch pays twice as much.</param>
    public static string GetSellValueString(Item item, int factor)
    {
        // The factor applies to the coins alone: with 2, 50 coins become 100, while the other
        // goods keep their amounts.
        var upgrades = PriceCalculations.GetArcaneMetalSellPrice(item);
        return InRow(
        [
            item.Coins > 0 ? ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins * factor, showSilver: true) : "",
            ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms),
            ResourceLocaHelper.LocalizeMetalIconFirst(upgrades.Metal),
            ResourceLocaHelper.LocalizeArcaneIconFirst(upgrades.Arcane)
        ]);
    }

    /// <summary>Behind the word for buying.</summary>
    public static string GetPriceString(Item item) => InRow(
    [
        item.Coins > 0 ? ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins, showSilver: true) : "",
        ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms)
    ]);

    /// <summary>
    /// Empty entries fall out, so callers can pass one for goods that the item lacks. The blank in
    /// front of each remaining one is where the row may wrap.
    /// </summary>
    private static string InRow(string[] goods) => string.Concat(goods.Where(good => good.Length > 0).Select(good => " " + good.NoBreak()));

    private static string GetCoinsLine(Item item, GameModel model)
    {
        bool isForWitch = ItemHelper.IsCurrentWitchItemType(item.Type, item.Coins, model);
        var screen = ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
        // On the witch's screen this replaces the worth altogether, so it has to be asked before
        // the coins are looked at.
        if (screen == ScreenType.Witch && !isForWitch) return LocaProvider.Localize("attribute_line_witch_undesired_type") + Break;
        if (item.Coins < 1) return item.IsToiletFlushed ? LocaProvider.Localize("attribute_line_toilet_item") + Break : "";

        bool isOwned = ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true);
        // Only something on offer in a shop has a price; elsewhere, or once owned, it has a worth.
        string label = LocaProvider.Localize(!isOwned && screen == ScreenType.Shop ? "item_price" : "item_worth");
        string coins = Coins(label, 1) + Gap;
        bool isNearby = isOwned || screen is ScreenType.Tavern or ScreenType.Fight;
        // The offer is a second line below the worth. It needs an item of the type she wants now,
        // near enough to be given, and a witch who is unlocked.
        return isForWitch && isNearby && Restrictions.WitchUnlocked(model)
            ? coins + Break + Coins(LocaProvider.Localize("give_to_witch"), Cauldron.PayFactor) + Break
            : coins;

        string Coins(string name, int factor) =>
            InColumns(name, ResourceLocaHelper.LocalizeCoinsIconFirst(factor * item.Coins, showSilver: true));
    }

    private static void AppendDismantling(StringBuilder text, Item item, GameModel model)
    {
        var (metal, arcane) = Blacksmith.GetDismantleReward(model, item);
        if (metal <= 0 && arcane <= 0) return;
        // After the witch's offer the text can already end in a break, and a second one would
        // leave an empty line.
        if (text.Length > 0 && !text.ToString().HasSuffix(Break)) text.Append(Break);
        string title = LocaProvider.Localize("blacksmith_dismantle_confirmation_title");
        string[] goods = [ResourceLocaHelper.LocalizeMetal(metal), ResourceLocaHelper.LocalizeArcane(arcane)];
        string gain = string.Join(Gap, goods.Where(good => good.Length > 0));
        var color = ColorProvider.FontColors.BlacksmithActionColor;
        // Greek gets the gain on a line of its own below the title. Elsewhere the two are coloured
        // apart, which keeps the column tag between them out of the colour tags.
        text.Append(model.Settings.Language == "el"
            ? $"{title}:{Break}{gain}".Colorize(color)
            : InColumns(title.Colorize(color), gain.Colorize(color)));
        text.Append(Break);
    }

    /// <summary>The amount ends below the numbers of the attributes.</summary>
    private static string InColumns(string label, string amount) =>
        $"{label} {ColumnEnd(ScreenManager.IsPortrait ? NumbersEndUpright : NumbersEnd)}{Cell(amount)}";

    /// <summary>Only what has no blank in it ends at a column as a whole.</summary>
    private static string Cell(string amount) => amount.Replace("> ", ">\u00A0");

    /// <summary>
    /// Gaps before a break go first, then the nonbreaking spaces at the very end. A closing break
    /// stays, since the trimming stops at it.
    /// </summary>
    private static string Trimmed(StringBuilder text) => text.Replace(Gap + Break, Break).ToString().TrimEnd('\u00A0');
}
