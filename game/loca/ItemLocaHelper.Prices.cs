namespace VantorGames.HarnockAndZindle.Loca;

public static partial class ItemLocaHelper
{
    private const string Gap = "  ", Break = "<br>";

    /// <summary>What the thing is worth to the shops, to the witch and to the blacksmith.</summary>
    /// <param name="forceShowBlacksmithValues">Also for things that the player does not own yet.</param>
    public static string GetPriceLine(Item item, bool forceShowBlacksmithValues)
    {
        var model = GameModelManager.CurrentGameModel;
        var text = new StringBuilder(GetCoinsLine(item, model));
        if (item.Mushrooms > 0) text.Append(ResourceLocaHelper.LocalizeMushrooms(item.Mushrooms)).Append(Gap);
        if (!forceShowBlacksmithValues && !ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true)) return Trimmed(text);

        var upgrades = PriceCalculations.GetArcaneMetalSellPrice(item);
        if (upgrades.Metal > 0) text.Append(ResourceLocaHelper.LocalizeMetal(upgrades.Metal)).Append(Gap);
        if (upgrades.Arcane > 0) text.Append(ResourceLocaHelper.LocalizeArcane(upgrades.Arcane)).Append(Gap);
        if (Restrictions.BlacksmithUnlocked(model)) AppendDismantling(text, item, model);
        return Trimmed(text);
    }

    /// <summary>" (gold, mushrooms, ...)" behind the word for selling.</summary>
    /// <param name="factor">The witch pays twice as much.</param>
    public static string GetSellValueString(Item item, int factor)
    {
        var upgrades = PriceCalculations.GetArcaneMetalSellPrice(item);
        string[] parts =
        [
            item.Coins > 0 ? ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins * factor, showSilver: true) : "",
            ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms),
            ResourceLocaHelper.LocalizeMetalIconFirst(upgrades.Metal),
            ResourceLocaHelper.LocalizeArcaneIconFirst(upgrades.Arcane)
        ];
        string worth = string.Join(", ", parts.Where(part => part.Length > 0).Select(part => part.NoBreak()));
        return worth.Length > 0 ? $" ({worth})" : "";
    }

    public static string GetPriceString(Item item)
    {
        string coins = item.Coins > 0 ? ResourceLocaHelper.LocalizeCoins(item.Coins, showSilver: true) : "";
        return $" ( {coins}{(coins.Length > 0 && item.Mushrooms > 0 ? " " : "")}{ResourceLocaHelper.LocalizeMushrooms(item.Mushrooms)})";
    }

    private static string GetCoinsLine(Item item, GameModel model)
    {
        bool isForWitch = ItemHelper.IsCurrentWitchItemType(item.Type, item.Coins, model);
        var screen = ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
        if (screen == ScreenType.Witch && !isForWitch) return LocaProvider.Localize("attribute_line_witch_undesired_type") + Break;
        if (item.Coins < 1) return item.IsToiletFlushed ? LocaProvider.Localize("attribute_line_toilet_item") + Break : "";

        bool isOwned = ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true);
        string label = LocaProvider.Localize(!isOwned && screen == ScreenType.Shop ? "item_price" : "item_worth");
        string coins = InColumns(label, ResourceLocaHelper.LocalizeCoins(item.Coins, showSilver: true)) + Gap;
        bool isNearby = isOwned || screen is ScreenType.Tavern or ScreenType.Fight;
        return isForWitch && isNearby && Restrictions.WitchUnlocked(model)
            ? coins + Break + InColumns(LocaProvider.Localize("give_to_witch"), ResourceLocaHelper.LocalizeCoins(2 * item.Coins, showSilver: true))
                + Break
            : coins;
    }

    private static void AppendDismantling(StringBuilder text, Item item, GameModel model)
    {
        var (metal, arcane) = PriceCalculations.GetBlacksmithDismantleReward(item);
        if (metal <= 0 && arcane <= 0) return;
        if (text.Length > 0 && !text.ToString().HasSuffix(Break)) text.Append(Break);
        string title = LocaProvider.Localize("blacksmith_dismantle_confirmation_title");
        string gain = string.Join("\u00A0\u00A0",
            new[] { ResourceLocaHelper.LocalizeMetal(metal), ResourceLocaHelper.LocalizeArcane(arcane) }.Where(part => part.Length > 0));
        var color = ColorProvider.FontColors.BlacksmithActionColor;
        text.Append(model.Settings.Language == "el"
            ? $"{title}:{Break}{gain}".Colorize(color)
            : InColumns(title.Colorize(color), gain.Colorize(color)));
        text.Append(Break);
    }

    /// <summary>The amount ends below the numbers of the attributes.</summary>
    private static string InColumns(string label, string amount) =>
        $"{label} {ColumnEnd(ScreenManager.IsPortrait ? NumbersEndUpright : NumbersEnd)}{amount}";

    private static string Trimmed(StringBuilder text) => text.Replace(Gap + Break, Break).ToString().TrimEnd(' ');
}
