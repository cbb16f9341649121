/*
 * Turns a blacksmith's work and an item into the title, description and counter shown for it.
 * Describe gets the price in metal and arcane splinters, lets GetTextID choose the wording by it,
 * and fills price and mushroom cost into the localized text. Nothing is stored here, so callers
 * must ask again when the item or the model changes.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the blacksmith says about his works and their prices.</summary>
internal static class SmithTexts
{
    private const string Start = "blacksmith_label_";

    /// <summary>What each work costs in mushrooms, for those who have no metal.</summary>
    public static int GetMushrooms(BlacksmithAction action) => action switch
    {
        BlacksmithAction.SocketUpgrade => 25,
        BlacksmithAction.GemExtraction => 10,
        BlacksmithAction.ChangeLook => Blacksmith.ChangeLookMushroomPrice,
        BlacksmithAction.SwitchRunes => Blacksmith.SwitchRunesMushroomPrice,
        _ => 0
    };

    /// <summary>
    /// Dismantling gives a reward in the same type as the prices, which is why Describe turns off
    /// the red marking for it. ChangeLook and SwitchRunes end in the default, zero metal and zero
    /// splinters.
    /// </summary>
    public static BlacksmithPrice GetPrice(BlacksmithAction action, Item item) => action switch
    {
        BlacksmithAction.SocketUpgrade => PriceCalculations.GetBlacksmithAddingGemSocketPricing(item),
        BlacksmithAction.GemExtraction => PriceCalculations.GetBlacksmithRemoveStonePricing(item),
        BlacksmithAction.AttributeUpgrade => PriceCalculations.GetBlacksmitUpgradePricing(item),
        BlacksmithAction.Dismantling => PriceCalculations.GetBlacksmithDismantleReward(item),
        _ => default
    };

    /// <summary>A title, and below it what there is to say.</summary>
    public static string Describe(BlacksmithAction action, Item? item, GameModel model)
    {
        // Without an item there is nothing to price; GetTextID then picks a "no_item" text before
        // it looks at the zero price.
        var price = item == null ? default : GetPrice(action, item);
        string textID = GetTextID(action, item, price, model);
        int mushrooms = GetMushrooms(action);
        string cost = mushrooms > 0 ? ResourceLocaHelper.ToMushroomCost(mushrooms) : "";
        // The rune text takes the mushroom cost as its first value. The others take metal and
        // splinters first, an empty second value and the mushrooms third, so the order must match
        // the placeholders of the texts.
        return action == BlacksmithAction.SwitchRunes ? LocaProvider.Localize(Start + textID, cost)
            : LocaProvider.Localize(Start + textID, Localize(price, model, isPaid: action != BlacksmithAction.Dismantling), "", cost);
    }

    /// <summary>
    /// The upgrade counter names the level that the next upgrade reaches: level 3 with a maximum of
    /// 20 reads "4 / 20". At the maximum the guard fails and the counter stays empty.
    /// </summary>
    public static string GetCounter(BlacksmithAction action, Item? item, GameModel model) =>
        item == null || !item.Type.IsEquippable() ? "" : action switch
        {
            BlacksmithAction.AttributeUpgrade when item.UpgradeLevel < model.Blacksmith.MaxUpgradeLevel =>
                $"{item.UpgradeLevel + 1} / {model.Blacksmith.MaxUpgradeLevel}",
            BlacksmithAction.Dismantling => $"{model.Blacksmith.SmithSpendCountToday} / {Blacksmith.GetMaxDailyDismantle(model)}",
            _ => ""
        };

    /// <summary>Metal and arcane splinters; what the player lacks is red.</summary>
    public static string Localize(BlacksmithPrice price, GameModel model, bool isPaid = true) => string.Join("  ", new[]
    {
        ResourceLocaHelper.LocalizeMetal(price.Metal, hasEnoughResources: !isPaid || model.Ressources.Metal >= price.Metal),
        ResourceLocaHelper.LocalizeArcane(price.Arcane, hasEnoughResources: !isPaid || model.Ressources.Arcane >= price.Arcane)
    }.Where(part => part.Length > 0));

    private static string GetTextID(BlacksmithAction action, Item? item, BlacksmithPrice price, GameModel model)
    {
        // A price of zero in both counts as a work that cannot be done, and leads to the
        // "impossible" texts below.
        bool hasPrice = price.Metal > 0 || price.Arcane > 0;
        // The order of the tests decides the wording: an item with a socket reads "has_socket"
        // whatever its price, and a dismantling without reward reads "impossible" before the count
        // of the day is looked at.
        return action switch
        {
            BlacksmithAction.SocketUpgrade =>
                "addsocket_" + (item == null ? "no_item" : item.HasSocket ? "has_socket" : hasPrice ? "paid" : "impossible"),
            BlacksmithAction.GemExtraction =>
                "removestone_" + (item == null ? "no_item" : !item.HasGem ? "no_stone" : hasPrice ? "paid" : "impossible"),
            BlacksmithAction.AttributeUpgrade =>
                "upgradeitem_" + (item == null ? "no_item" : item.UpgradeLevel >= model.Blacksmith.MaxUpgradeLevel ? "maxed_out"
                    : hasPrice ? "possible" : "impossible"),
            BlacksmithAction.Dismantling =>
                "dismantle_" + (item == null ? "no_item" : !hasPrice ? "impossible"
                    : model.Blacksmith.SmithSpendCountToday > 0 ? "possible" : "max_today"),
            BlacksmithAction.ChangeLook => "look_" + (item == null ? "no_item" : item.IsEpic || item.IsLegendary ? "possible" : "impossible"),
            _ => "rune_" + (item == null ? "no_item" : item.HasRune ? "possible" : "impossible")
        };
    }
}
