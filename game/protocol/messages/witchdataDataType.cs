/*
 * Takes the state of the witch's cauldron into the magic shop, keeping the old value wherever the
 * message has null, and reports the shop. The shop's items and the witch's price are not part of
 * it; they come with the player's save message.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The cauldron of the witch.</summary>
public sealed class witchdataDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? level { get; set; }
    [MessageOrder(4, 7, 1)] public long? exp { get; set; }
    [MessageOrder(8, 11, 1)] public long? expnext { get; set; }
    [MessageOrder(12, 15, 1)] public long? todayitemtyp { get; set; }
    [MessageOrder(16, 19, 1)] public long? lastdayitemreroll { get; set; }
    [MessageOrder(20, 23, 1)] public long? status { get; set; }
    [MessageOrder(24, 27, 1)] public long? cookingcompletedate { get; set; }
    [MessageOrder(28, 31, 1)] public long? itemcookedcount { get; set; }
    /// <summary>
    /// Nine entries in 108 positions, so twelve for each.
    /// </summary>
    [MessageOrder(32, 139, 9)] public itemcookedDataType?[]? itemscooked { get; set; }

    public override void Handle(GameModel model, Response response)
    {
        var shop = model.MagicShop;
        shop.Level = level ?? shop.Level;
        shop.XP = exp ?? shop.XP;
        shop.NextXP = expnext ?? shop.NextXP;
        shop.Status = status ?? shop.Status;
        // Converted only when sent; a 0 is converted too and does not count as missing.
        shop.TodayItemType = todayitemtyp is { } type ? ModelEnumExtensions.ToItemType(type) : shop.TodayItemType;
        shop.CookingCompletDate = cookingcompletedate ?? shop.CookingCompletDate;
        shop.ItemCookedCount = itemcookedcount ?? shop.ItemCookedCount;
        shop.Scrolls = itemcookedDataType.FromDataType(itemscooked, shop.Scrolls);
        // Kept with the other reroll times and not in the shop.
        model.RerollTimes.Witch = lastdayitemreroll ?? model.RerollTimes.Witch;
        response.AddDirtyModel(shop);
    }
}
