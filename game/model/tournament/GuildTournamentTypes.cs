/*
 * Defines the numbered kinds that the tournament's values use. Zero is the default of each: it
 * means nothing chosen for type, area, snack currency, snack and reward, but is an ordinary choice
 * for amount type and rarity.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public enum GuildTournamentType { None = 0, LustAnger = 1 }

public enum GuildTournamentArea
{
    None = 0, AreaLust = 1, AreaAnger = 2, AreaTreason = 3, AreaFraud = 4, AreaGluttony = 5, AreaGreed = 6,
}

public enum GuildTournamentAmountType { Fixed = 0, Level = 1 }

public enum GuildTournamentSnackRarity { Normal = 0, Epic = 1 }

public enum GuildTournamentSnackCurrency { None = 0, Tickets = 1, Mushrooms = 2 }

/// <summary>
/// Based on long, so a cast from a long cuts nothing off, as it could with an int.
/// </summary>
public enum GuildTournamentSnackType : long
{
    Invalid = 0, ChocoChillis = 1, PeppermintChocolate = 2, ElectroShock = 3, ChiliIce = 4, MagicGum = 5,
    MintGum = 6, BeerBiscuits = 7, GingerBreadHeart = 8, FortuneCookie = 9, Spinach = 10, StoneBuiscuit = 11,
    GranolaBar = 12, ChocolateCoin = 13, ProteinShake = 14,
}

public enum GuildTournamentRewardType
{
    Void = 0, RankingPoints = 1, Tickets = 2, Mushrooms = 3, Gold = 4, LuckyCoins = 5, Wood = 6, Stone = 7,
    Arcane = 8, Metal = 9, Souls = 10, Fruit1 = 11, Fruit2 = 12, Fruit3 = 13, Fruit4 = 14, Fruit5 = 15,
    LegendaryGem = 16, ShadowGold = 17, ShadowSilver = 18, ShadowBronze = 19, GemSmall = 20, GemMedium = 21,
    GemBig = 22,
}
