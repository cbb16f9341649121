/*
 * Numbers what an offer can contain and what can restrict it, with None as the default.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public enum OfferContentType
{
    None = 0, Mushrooms = 1, Gold = 2, Mount = 3, Wood = 4, Stone = 5, Hourglasses = 6, Souls = 7, Metal = 8,
    Arcane = 9, LuckyCoins = 10, LifePotion = 11, LevelUp = 12,
}

public enum SpecialOfferRestrictionType { None = 0, Level = 1, Time = 2 }
