/*
 * Decides what the smith can do with an item, and keeps the count of dismantlings left today.
 * CanPerformAction is the gate for each action; it looks at the item, the unlocked smith and that
 * count, but not at whether the player can pay. For runes it searches the player's holdings
 * through GetRuneItems, which also fills the list of partners in FindRuneItems. The smith's event
 * raises both the daily maximum and the reward for dismantling.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Blacksmith(GameModel root) : AModel<GameModel>(root)
{
    public const int SwitchRunesMushroomPrice = 20;
    public const int ChangeLookMushroomPrice = 10;
    public const int MaxDailyDismantle = 5;
    public const int MaxDailyDismantleEvent = 15;

    /// <summary>
    /// CanPerformAction refuses an attribute upgrade as soon as the item's level reaches this.
    /// </summary>
    public int MaxUpgradeLevel { get; set; } = Smithy.TopUpgrade;
    /// <summary>How many items he still takes apart today.</summary>
    public long SmithSpendCountToday { get; set; }
    public long SmithDateLastSpend { get; set; }

    public static int GetMaxDailyDismantle(GameModel gameModel) =>
        gameModel.Tavern.IsBlacksmithEvent ? MaxDailyDismantleEvent : MaxDailyDismantle;

    /// <summary>In the event of the smith every item gives more.</summary>
    public static BlacksmithPrice GetDismantleReward(GameModel gameModel, Item item) => PriceCalculations.GetBlacksmithDismantleReward(item,
        gameModel.Tavern.IsBlacksmithEvent ? SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Blacksmith) : 1);

    public bool CanPerformAction(Item? item, BlacksmithAction action)
    {
        // Holds for all actions, so the cases below can rely on an equippable item.
        if (item == null || !item.Type.IsEquippable() || !Restrictions.BlacksmithUnlocked(Root)) return false;
        // Dismantling needs as much left of today's count as Smithy asks for this type and class:
        // with 1 left, an item that takes 2 is refused.
        return action switch
        {
            BlacksmithAction.SocketUpgrade => !item.HasSocket && item.Type != ItemType.Shield,
            BlacksmithAction.AttributeUpgrade => item.UpgradeLevel < MaxUpgradeLevel,
            BlacksmithAction.Dismantling => SmithSpendCountToday >= Smithy.DismantlesFor(item.Type, item.Class),
            BlacksmithAction.GemExtraction => item.HasGem,
            BlacksmithAction.ChangeLook => CanChangeLook(Root, item),
            BlacksmithAction.SwitchRunes => item.HasRune && HasOtherRuneItems(Root, item),
            _ => false,
        };
    }

    /// <summary>Only who collects looks can change them.</summary>
    public static bool CanChangeLook(GameModel gameModel, Item item) => (item.IsEpic || item.IsLegendary) && gameModel.Players.Own.HasAlbum;

    /// <summary>
    /// The search is lazy and ends at the first partner.
    /// </summary>
    public static bool HasOtherRuneItems(GameModel gameModel, Item originalItem) => GetRuneItems(gameModel, originalItem).Any();

    /// <summary>Everything that can swap runes with an item, by its place.</summary>
    public static Dictionary<ItemPosition, Item> FindRuneItems(GameModel gameModel, Item originalItem) =>
        new(GetRuneItems(gameModel, originalItem));

    public override void ResetModel()
    {
        SmithSpendCountToday = SmithDateLastSpend = 0;
        MaxUpgradeLevel = Smithy.TopUpgrade;
    }

    /// <summary>
    /// Yields one pair for each match while the caller iterates. Area and slot together must be
    /// unique, because FindRuneItems puts them into a dictionary, which throws on a repeated key.
    /// The slot is the array index plus 1.
    /// </summary>
    private static IEnumerable<KeyValuePair<ItemPosition, Item>> GetRuneItems(GameModel gameModel, Item original)
    {
        foreach (var (area, items) in gameModel.Players.Own.Holdings)
            for (int i = 0; i < items.Length; i++)
                if (CanAdd(original, items[i])) yield return new(new ItemPosition(area, i + 1), items[i]);
    }

    /// <summary>
    /// Weapons swap only with weapons, and other items only with others. The item itself is left
    /// out by reference, so a second item with equal values still counts.
    /// </summary>
    private static bool CanAdd(Item original, Item item) =>
        !ReferenceEquals(item, original) && item.HasRune && item.Type == ItemType.Weapon == (original.Type == ItemType.Weapon);
}
