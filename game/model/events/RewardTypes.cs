/*
 * Numbers the sources and kinds of rewards; the kinds don't match CalendarRewardType, where Gold
 * is 1 and not 5, so they can't be cast into each other.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>The first entry of the reward data.</summary>
public enum RewardSource { Unknown = 0, Coupon = 1, RewardTrack = 2 }

public enum RewardType
{
    None = 0, Hourglasses = 1, Mount4 = 2, LuckyCoins = 3, Mushrooms = 4, Gold = 5, Wood = 6, Stone = 7, Souls = 8, Arcane = 9,
    Metal = 10, GTTickets = 11,
    PetFruitBasket = 12, PetEgg = 13, LifePotion = 50, ItemRewardBackpack = 1000, ItemRewardFortressChest = 1001,
}
