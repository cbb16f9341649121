/*
 * Tells the weapon shop from the magic shop, with 0 for neither.
 */
namespace VantorGames.HarnockAndZindle.ShopsModel;

public enum ShopType { None = 0, Weapon = 1, Magic = 2 }
