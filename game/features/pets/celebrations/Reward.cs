/*
 * Turns the server's flat row of numbers into rewards and gives each its sign, item, name and
 * count for RewardScreen. What Amount means depends on Type: mostly a quantity, but for a pet egg
 * the pet, for item rewards a place in the inventory, and for a mount a number of 14-day spans.
 * Handle it by type before doing sums with it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of the things that the server grants together.</summary>
internal readonly record struct Reward(RewardType Type, long Amount)
{
    /// <param name="data">The <see cref="RewardSource"/>, and then a type and an amount for each.</param>
    public static IReadOnlyList<Reward> ParseRewardData(long[] data)
    {
        List<Reward> rewards = [];
        // Starts at 1 to skip the source. A type of 0 is passed over together with its amount, and
        // a last type without an amount is dropped: [9, 3, 500, 0, 7, 4] gives only (3, 500).
        for (int i = 1; i + 1 < data.Length; i += 2)
            if ((int)data[i] != 0) rewards.Add(new((RewardType)(int)data[i], data[i + 1]));
        return rewards;
    }

    /// <summary>The sign of what is counted; nothing for single things.</summary>
    public Sign? Sign => Type switch
    {
        RewardType.LuckyCoins => View.Sign.LuckyCoin,
        RewardType.Mushrooms => View.Sign.Mushroom,
        RewardType.Gold => View.Sign.Gold,
        RewardType.Wood => View.Sign.Wood,
        RewardType.Stone => View.Sign.Stone,
        RewardType.Souls => View.Sign.Soul,
        RewardType.Arcane => View.Sign.Splinter,
        RewardType.Metal => View.Sign.Metal,
        RewardType.GTTickets => View.Sign.Ticket,
        RewardType.PetFruitBasket => View.Sign.FruitBasket,
        _ => null
    };

    /// <summary>How many coins or logs that is.</summary>
    public long Pieces => Type == RewardType.Gold ? Amount / Money.SilverOfGold : Amount;

    /// <summary>
    /// Only for rewards drawn as a fixed item. Items from the inventory are found by RewardScreen
    /// itself.
    /// </summary>
    public ItemIdentifier? Item => Type switch
    {
        RewardType.Hourglasses => new ItemIdentifier(ItemType.Hourglass, 1),
        RewardType.LifePotion => new ItemIdentifier(ItemType.Potion, ItemPictures.LifePotion),
        _ => null
    };

    /// <summary>
    /// Types without a name here fall back to the item's name, then to "???". Mounts get that too,
    /// until RewardScreen puts in their own name.
    /// </summary>
    public string Name => Type switch
    {
        RewardType.LuckyCoins => Of("starterpack_lucky_coins"),
        RewardType.Mushrooms => Of("steam_product"),
        RewardType.Gold => Of("starterpack_gold"),
        RewardType.Wood => Of("starterpack_wood"),
        RewardType.Stone => Of("starterpack_stone"),
        RewardType.Souls => Of("starterpack_souls"),
        RewardType.Arcane => Of("starterpack_arcane"),
        RewardType.Metal => LocaProvider.Localize("item_type_12_pic_021", LocaSettings.FirstPart),
        RewardType.GTTickets => LocaProvider.Localize("gt_tickets"),
        RewardType.PetFruitBasket => LocaProvider.Localize("fruit_basket"),
        RewardType.PetEgg => PetsLocaHelper.GetName((int)Amount),
        _ => Item is { } item ? LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(item), LocaSettings.FirstPart) : "???"
    };

    /// <summary>
    /// An empty text hides the line and also keeps RewardScreen from laying out a heap. One
    /// hourglass gives "", three give "3". Gold is written with its silver, whereas Pieces counts
    /// whole gold only.
    /// </summary>
    public string Count => Type switch
    {
        RewardType.Gold => ResourceLocaHelper.LocalizeCoinsNoIcon(Amount, showSilver: true),
        RewardType.Hourglasses => Amount > 1 ? Amount.ToNumberString() : "",
        RewardType.PetFruitBasket or RewardType.PetEgg or RewardType.LifePotion => "",
        _ => Sign != null ? Amount.ToNumberString() : ""
    };

    private static string Of(string textID) => LocaProvider.Localize(textID, "").Trim();
}
