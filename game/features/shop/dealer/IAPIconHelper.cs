/*
 * Turns the type of an offered content into a sign, a name, an amount and a warning, which the
 * lines of the checkout show. Signs and names come from one table, while amounts and warnings are
 * chosen by switch. Mounts are the exception throughout, as their name depends on the hero and
 * their amount is in days.
 */
using VantorGames.HarnockAndZindle.PaymentModel;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The signs and words for what is in an offer.</summary>
internal static class IAPIconHelper
{
    /// <summary>
    /// BestMount serves both the name and the warning: a hero with mount 1, 2 or 3 is warned that
    /// it will be replaced, one with 0 or 4 is not. An amount of 14 days is shown as 2 weeks.
    /// </summary>
    private const int BestMount = 4, DaysOfWeek = 7;

    /// <summary>
    /// A type without an entry gets the chest as its sign and an empty name. The empty NameID of
    /// the mount is not read, because GetName builds that name itself.
    /// </summary>
    private static readonly Dictionary<OfferContentType, (Sign Sign, string NameID)> Kinds = new()
    {
        [OfferContentType.Mushrooms] = (Sign.Mushroom, "mushrooms"),
        [OfferContentType.Gold] = (Sign.Gold, "gold"),
        [OfferContentType.Mount] = (Sign.Stable, ""),
        [OfferContentType.Wood] = (Sign.Wood, "item_type_12_pic_017"),
        [OfferContentType.Stone] = (Sign.Stone, "item_type_12_pic_018"),
        [OfferContentType.Hourglasses] = (Sign.Hourglass, "hourglasses"),
        [OfferContentType.Souls] = (Sign.Soul, "item_type_12_pic_019"),
        [OfferContentType.Metal] = (Sign.Metal, "item_type_12_pic_021"),
        [OfferContentType.Arcane] = (Sign.Splinter, "item_type_12_pic_020"),
        [OfferContentType.LuckyCoins] = (Sign.LuckyCoin, "item_type_12_pic_022"),
        [OfferContentType.LifePotion] = (Sign.Life, "item_type_12_pic_016"),
        [OfferContentType.LevelUp] = (Sign.Experience, "xp_package"),
    };

    public static Sign GetIcon(OfferContentType type) => Kinds.TryGetValue(type, out var kind) ? kind.Sign : Sign.Chest;

    public static string GetName(OfferContentType type, OwnPlayer player)
    {
        if (type != OfferContentType.Mount) return Kinds.TryGetValue(type, out var kind) ? Localize(kind.NameID, LocaSettings.FirstPart) : "";
        // The side is part of the text id, so a good hero gets mount_name_good_4.
        string side = CharacterHelper.GetAttitude(player.Character) == Attitude.Good ? "good" : "evil";
        return Localize("starterpack_mount", BestMount.ToNumberString(), Localize($"mount_name_{side}_{BestMount}", LocaSettings.FirstPart));
    }

    /// <summary>How much there is of it. A mount is counted in days.</summary>
    public static string GetContentLabel(OfferContent content) => content.Type switch
    {
        OfferContentType.Mount => Localize("weeks", (content.Amount / DaysOfWeek).ToNumberString()),
        OfferContentType.LevelUp => Localize("dealer_one_level"),
        OfferContentType.None => "",
        _ => content.Amount.ToNumberString()
    };

    /// <summary>The id of what the player should know before he buys it; empty when there is nothing.</summary>
    public static string GetWarning(OfferContentType type, OwnPlayer player) => type switch
    {
        OfferContentType.Mount when (int)player.MountType is > 0 and < BestMount => "mount_replace_warning",
        OfferContentType.LifePotion when player.OwnInventory.InventoryFull => "inventory_space_needed",
        _ => ""
    };
}
