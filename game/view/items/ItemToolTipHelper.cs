namespace VantorGames.HarnockAndZindle.View;

/// <summary>Writes on a tooltip what an item is, what it does and what it is worth.</summary>
public static class ItemToolTipHelper
{
    /// <summary>An upright window has larger tooltips, and an item has too much to tell for their letters.</summary>
    public static string GetSizePrefix => ScreenManager.IsPortrait ? "<size=85%>" : "";

    /// <param name="equippedClass">Of the wearer, where the item is shown on somebody.</param>
    /// <param name="compare">Beside what is worn in its place.</param>
    /// <param name="forceShowBlacksmithValues">Also for items that the player does not own yet.</param>
    public static void SetItemToolTip(ToolTip toolTip, GameModel model, Item item, Class equippedClass = Class.None, bool showPrice = true,
        bool compare = true, Item? compareWith = null, bool forceShowBlacksmithValues = false)
    {
        var (textID, selection) = ItemLocaHelper.GetItemTextID(item, showEpicSubtitle: true);
        toolTip.ToolTipTextID = textID;
        toolTip.Enabled = item.Type != ItemType.None;
        toolTip.IndexSelection = selection;
        string sizePrefix = GetSizePrefix;
        toolTip.Settings = LocaSettings.None with { PostProcess = text => sizePrefix + text };
        toolTip.GetValues = () => GetValues(model, item, equippedClass, showPrice, compare, compareWith, forceShowBlacksmithValues);
    }

    /// <summary>The same as a finished text.</summary>
    public static string GetItemInfo(GameModel model, Item item, Class equippedClass, bool showPrice, bool compare, Item? compareWith = null,
        bool forceShowBlacksmithValues = false)
    {
        var (textID, selection) = ItemLocaHelper.GetItemTextID(item, showEpicSubtitle: true);
        return LocaProvider.Localize(textID, selection,
            GetValues(model, item, equippedClass, showPrice, compare, compareWith, forceShowBlacksmithValues));
    }

    private static string[] GetValues(GameModel model, Item item, Class equippedClass, bool showPrice, bool compare, Item? compareWith,
        bool forceShowBlacksmithValues) =>
    [
        ItemLocaHelper.GetName(item),
        ItemLocaHelper.GetQuote(item),
        ItemLocaHelper.GetAttributeLines(item, model, equippedClass, compare, compareWith, ItemActionHelper.ShownCompanion)
            + ItemLocaHelper.GetRuneLines(item),
        showPrice ? ItemLocaHelper.GetPriceLine(item, forceShowBlacksmithValues) : ""
    ];
}
