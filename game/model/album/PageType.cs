/*
 * Page derives its room and its halves from these kinds.
 */
namespace VantorGames.HarnockAndZindle.AlbumModel;

public enum PageType { None = 0, Normal = 1, NormalColor = 2, Epic = 3, Legendary = 4 }
